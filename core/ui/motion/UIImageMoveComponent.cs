namespace VantorGames.Core.UI.Components;

/// <summary>Floats up and down, to and fro, and turns a little. Neighbours do not move in step. Only the gallery uses it.</summary>
public sealed class UIImageMoveComponent : Component, IFrameStep
{
    private const int MostOffset = 180;

    private Vector2 _start;
    private float _offset;

    public float MaxElongation { get; set; } = 30;
    public float Speed { get; set; } = 8;
    public float MaxElongationX { get; set; }
    public float SpeedX { get; set; }
    /// <summary>In degrees.</summary>
    public float MaxRotation { get; set; }
    public float RotationSpeed { get; set; }

    public void SetStartPosition(Vector2 position) => Rect.Position = _start = position;

    public void Frame()
    {
        float time = (float)Clock.GameTime;
        Rect.Position = _start + new Vector2(Swing(time * SpeedX) * MaxElongationX, Swing(time * Speed) * MaxElongation);
        if (RotationSpeed != 0) Rect.Turn = MathF.Sin(_offset + time * RotationSpeed) * MaxRotation;
    }

    protected override void OnStarted() => (_start, _offset) = (Rect.Position, GameLoop.Current.Chance.Next(MostOffset));

    private float Swing(float time) => 0.5f + 0.5f * MathF.Sin(_offset + time);
}

namespace VantorGames.Core.UI.Components;

/// <summary>
/// A ring of things that turns by one of them at a time. It is seen from the side, so those at the back are smaller. Only the gallery uses it.
/// </summary>
public sealed class CreateCarousel(params Node[] carouselObjects) : Component, IFrameStep
{
    private const float Diameter = 360, SpeedOfRotation = 0.1f, BackScale = 0.5f, Tilt = 0.15f, CloseEnough = 0.05f;

    private float _turn, _newAngle;

    public float DistanceFromCenter { get; init; } = 10;
    /// <summary>The one that is in front, or on its way there.</summary>
    public int ChosenObject { get; private set; }
    /// <summary>Degrees between two neighbours.</summary>
    public float Angle => Diameter / carouselObjects.Length;

    public void RotateTheCarouselLeft() => Rotate(-1);
    public void RotateTheCarouselRight() => Rotate(1);

    public void Frame()
    {
        if (_turn == _newAngle) return;
        _turn = Math.Abs(_newAngle - _turn) < CloseEnough ? _newAngle : float.Lerp(_turn, _newAngle, SpeedOfRotation);
        Place();
    }

    protected override void OnCreated()
    {
        foreach (var thing in carouselObjects) Node.AddChild(thing);
        Place();
    }

    private void Rotate(int steps)
    {
        if (carouselObjects.Length == 0) return;
        ChosenObject = (ChosenObject + steps + carouselObjects.Length) % carouselObjects.Length;
        _newAngle -= steps * Angle;
    }

    private void Place()
    {
        foreach (var (i, thing) in carouselObjects.Index())
        {
            var (aside, near) = MathF.SinCos(float.DegreesToRadians(_turn + i * Angle));
            thing.Rect.Position = DistanceFromCenter * new Vector2(aside, -Tilt * near);
            thing.Rect.Scale = new(float.Lerp(BackScale, 1, (near + 1) / 2));
        }
        foreach (var thing in carouselObjects.OrderBy(thing => thing.Rect.Scale.X)) thing.ToFront();
    }
}

/*
 * Drives the alpha of a group with a sine whose phase grows by Speed in each second, and starts
 * again at Max whenever OnShown runs.
 */
namespace VantorGames.Core.UI.Components;

/// <summary>Lets something appear and vanish, softly, without end.</summary>
public sealed class AlphaFlash : Component, IFrameStep
{
    private const float StartValue = 90, FullTurn = 360;

    private Group? _group;
    private float _value;

    public Group? CanvasGroup { get => _group; init => _group = value; }
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public float Speed { get; set; } = 3;

    public void Frame()
    {
        _value = (_value + Clock.Delta * Speed) % FullTurn;
        _group!.Alpha = Math.Clamp(Min + 0.5f + MathF.Sin(_value) * 0.5f * (Max - Min), 0, 1);
    }

    /// <summary>
    /// A group set through CanvasGroup is kept, even if it belongs to another object.
    /// </summary>
    protected override void OnCreated() => _group ??= Node.GetOrAdd<Group>();

    protected override void OnShown() => (_group!.Alpha, _value) = (Max, StartValue);
}

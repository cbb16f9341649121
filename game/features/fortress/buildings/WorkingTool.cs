/*
 * Swings the picture of a tool for as long as IsWorking is set. Each Frame moves a phase from 0
 * towards 1, TurnAt makes an angle of it, and passing Struck sets off the particles. Idle tools
 * are held at phase 0, which is upright.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tool at a building, which is lifted and comes down again while somebody works there.</summary>
internal sealed class WorkingTool : Image, IFrameStep
{
    private const float Period = 1.3f, Struck = 0.62f, Lift = 34, Blow = -26;

    private readonly BuildingInfoAnimationEventComponent _impact;
    private float _phase;

    public WorkingTool() => (PreserveAspect, _impact) = (true, Node.Add(new BuildingInfoAnimationEventComponent()));

    public bool IsWorking { get; set; }

    public ToolType Tool
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Sprite = value == ToolType.None ? null : ContentManager.GetContent<ToolSprites>()?.GetTool(value);
        }
    }

    public void Restart() => _phase = 0;

    public void Frame()
    {
        float before = _phase;
        _phase = IsWorking && Tool != ToolType.None ? (_phase + Clock.SmoothDelta / Period) % 1 : 0;
        // Books only rock a little: the highest lift of 34 becomes 10.2.
        Rect.Turn = (Tool == ToolType.Books ? 0.3f : 1) * TurnAt(_phase);
        // Compares both sides of the step, so a stroke going from 0.61 to 0.63 strikes once and
        // the frames after it do not.
        if (before < Struck && _phase >= Struck) _impact.AnimationEventToolImpact(Tool);
    }

    /// <summary>
    /// The pieces meet at their ends, so nothing jumps: up to 34 at 0.5, down to -26 at 0.62, back
    /// to 0 at 1.
    /// </summary>
    private static float TurnAt(float phase) => phase switch
    {
        < 0.5f => Lift * Ease.OutQuad(phase / 0.5f),
        < Struck => Lift + (Blow - Lift) * Ease.InCubic((phase - 0.5f) / (Struck - 0.5f)),
        _ => Blow * (1 - Ease.OutCubic((phase - Struck) / (1 - Struck)))
    };
}

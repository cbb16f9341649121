using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// The piece of furniture at the left of every screen. Where it has no room beside the stage it is folded to a strip of signs, and
/// slides open over the stage when the pointer rests on it or a finger pulls it.
/// </summary>
public sealed partial class Cabinet : Component, IFitsWindow, IPointerOver, IFrameStep
{
    // A quick click on a sign must not be caught by a drawer that slides under the pointer.
    private const double RestSeconds = 0.4;
    private const float UnfoldSeconds = 0.18f;

    private float _openness = 1;
    private bool _isFoldable, _isWanted = true;
    private double? _opensAt;

    public void Fit(WindowFit window)
    {
        if (ScreenManager.IsPortrait)
        {
            StandUpright(window);
            return;
        }
        _isFoldable = window.IsFolded;
        _height = window.Rect.Height;
        _isWanted = !_isFoldable;
        StopRoutines();
        Show(_isWanted ? 1 : 0);
    }

    public void Unfold() => Slide(open: true);
    public void Fold() => Slide(open: false);

    public void OnPointerEnter(PointerEvent pointer) => _opensAt = pointer.IsTouch ? null : Clock.RealTime + RestSeconds;

    public void OnPointerExit(PointerEvent pointer)
    {
        _opensAt = null;
        if (!pointer.IsTouch) Fold();
    }

    public void Frame()
    {
        if (!_isFoldable) return;
        if (Clock.RealTime >= _opensAt || HasKeyboard) Unfold();
        else if (GameLoop.Current.Input.WentDown(PointerButton.Left) && !Rect.Contains(GameLoop.Current.Pointer.Position)) Fold();
    }

    private bool HasKeyboard => GameLoop.Current.Focus is { IsVisible: true, Selected.Node: var chosen } && chosen.GetAbove<Cabinet>() == this;

    private void Slide(bool open)
    {
        _opensAt = null;
        if (!_isFoldable || open == _isWanted) return;
        _isWanted = open;
        StopRoutines();
        float from = _openness, to = open ? 1 : 0;
        this.Move(UnfoldSeconds, Ease.OutQuad, passed => Show(from + (to - from) * passed));
    }
}

using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// The piece of furniture at the left of every screen. Where it has no room beside the stage it is folded to a strip of signs, and
/// slides open over the stage when the pointer rests on it or a finger pulls it.
/// </summary>
public sealed partial class Cabinet : Component, IFitsWindow, IPointerOver, IFrameStep
{
    // A click on a sign must not be caught by a drawer that slides under the pointer. Whoever presses while it slides meant the sign.
    private const double RestSeconds = 0.7;
    private const float UnfoldSeconds = 0.18f;

    private float _openness = 1;
    private bool _isFoldable, _isWanted = true;
    private bool _isPointedAt;
    private Glance _drawer = new(Glance.AtWords);
    private Button? _sign;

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

    public void OnPointerEnter(PointerEvent pointer) => _isPointedAt = !pointer.IsTouch;

    public void OnPointerExit(PointerEvent pointer)
    {
        _isPointedAt = false;
        if (!pointer.IsTouch) Fold();
    }

    public void Frame()
    {
        if (!_isFoldable) return;
        var (input, pointer) = (GameLoop.Current.Input, GameLoop.Current.Pointer);
        if (HasKeyboard) Unfold();
        else if (_isPointedAt && Clock.RealTime - input.LastInteraction >= RestSeconds)
        {
            _drawer.Begin();
            _sign = pointer.TopAt(pointer.Position)?.GetAbove<Button>();
            Unfold();
        }
        else if (!input.WentDown(PointerButton.Left)) return;
        else if (!Rect.Contains(pointer.Position)) Fold();
        else if (!_drawer.IsOver) PressSign(pointer);
    }

    /// <summary>The drawer that has come under the pointer hears nothing, nor does it take a second click that follows.</summary>
    private void PressSign(PointerEvents pointer)
    {
        pointer.CancelClick();
        pointer.Clicked = _sign?.Node;
        _sign?.Click();
        _sign = null;
    }

    private bool HasKeyboard => GameLoop.Current.Focus is { IsVisible: true, Selected.Node: var chosen } && chosen.GetAbove<Cabinet>() == this;

    private void Slide(bool open)
    {
        _isPointedAt = false;
        if (!_isFoldable || open == _isWanted) return;
        _isWanted = open;
        StopRoutines();
        float from = _openness, to = open ? 1 : 0;
        this.Move(UnfoldSeconds, Ease.OutQuad, passed => Show(from + (to - from) * passed));
    }
}

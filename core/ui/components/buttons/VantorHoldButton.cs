/*
 * Repeats clicks while the left button is held. Pressing arms a timer, Frame clicks whenever it
 * runs out, and releasing, leaving or hiding disarms it. A short press that never reached the
 * timer clicks on release instead, for which _holdClicks tells the two apart.
 */
using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Components;

/// <summary>Clicks again and again while it is held, each time sooner. Only the gallery uses it.</summary>
public class VantorHoldButton : VantorButton, IFrameStep
{
    private const double FirstInterval = 1, ShortestInterval = 0.05, Quickening = 0.15;

    private bool _isDown;
    private double _nextClick;
    private int _holdClicks;

    /// <summary>
    /// Silences the base class's sound on release, because ClickAloud plays its own at full volume.
    /// </summary>
    protected override float ClickVolume => 0;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button == PointerButton.Left) (_isDown, _nextClick, _holdClicks) = (true, Clock.RealTime + FirstInterval, 0);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        _isDown = false;
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        _isDown = false;
    }

    /// <summary>A press that has clicked by itself does not click once more when it ends.</summary>
    public override void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left && _holdClicks == 0) ClickAloud();
    }

    public void Frame()
    {
        if (!_isDown || Clock.RealTime < _nextClick) return;
        // Uses the count before this click: the waits after the first click are 1, 0.85, 0.7 and
        // so on down to 0.1 seconds, and from the eighth click on the clamp holds them at 0.05.
        _nextClick = Clock.RealTime + Math.Clamp(FirstInterval - Quickening * _holdClicks, ShortestInterval, FirstInterval);
        _holdClicks++;
        ClickAloud();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _isDown = false;
    }

    private void ClickAloud()
    {
        if (!IsInteractable) return;
        PlayClick(1);
        Clicked.Raise();
    }
}

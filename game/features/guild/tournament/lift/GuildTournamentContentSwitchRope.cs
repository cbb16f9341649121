/*
 * Turns a drag or a click on the rope into events that its owner binds to. While dragged, the rope
 * follows the pointer; OnEndDrag raises RopePulledEvent unless the drag was cancelled, and lets
 * the rope spring back. A click raises IconClickedEvent only, and the owner starts the dip of the
 * rope itself. The offset Y runs from 0 at rest to -120 when fully pulled.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The rope beside the doors. Its end shows and names what a pull brings.</summary>
public sealed class GuildTournamentContentSwitchRope : Component, IPointerDrag
{
    /// <summary>
    /// A pull goes no further than the 120 units of rope that are hidden above, so that its upper
    /// end stays out of sight.
    /// </summary>
    private const float Width = 140, Height = 590, BossSize = 60, Hidden = 120, PullDistance = Hidden;
    private const float SwitchCooldownSeconds = 0.5f, MaxBounceBackSpeed = 1000, BounceBackSeconds = 0.2f, PullSeconds = 0.1f;

    private readonly Group _rope = new();
    private readonly Caption _name = new("", Sizes.SmallButton);
    private Routine? _bounce;
    private float _initialCursorHeight;
    private double _lastSwitchStartTime = double.MinValue;

    public GuildTournamentContentSwitchRope()
    {
        // The upper part of the rope is out of sight until it is pulled.
        var shaft = new Mask().Fill(0, BossSize / 2, 0, 0);
        this.Sized(Width, Height).With(shaft, new Image(Artwork.Part("knob")).At((Width - BossSize) / 2, 0, BossSize, BossSize));
        shaft.With(_rope.Fill().With(RopeImage.At(0, -Hidden, Width, 390 + Hidden).With(
            new Hotspot().At(0, 240 + Hidden, Width, 180).OnClick(OnIconClicked).With(
                Icon.At(26, 32, 88, 88), Artwork.Frame("plate").At(0, 126, Width, 52).With(_name.Fill(12, 0, 12, 2))))));
        RopeImage.Node.Add(ToolTip);
    }

    public Image RopeImage { get; } = new() { TakesHits = true };
    public Image Icon { get; } = new();
    public ToolTip ToolTip { get; } = new() { ToolTipTextID = "gt_switch_rope_tooltip" };
    public Signal RopePulledEvent { get; } = new();
    public Signal IconClickedEvent { get; } = new();

    private float Y { get => _rope.Rect.Position.Y; set => _rope.Rect.Position = new(0, value); }

    public void Show(Sprite sign, string textID)
    {
        (Icon.Sprite, _name.TextID) = (sign, textID);
        ToolTip.GetValues = () => [LocaProvider.Localize(textID)];
    }

    /// <param name="dragDown">It goes down by itself first.</param>
    /// <param name="onPullUp">It has reached its lowest point.</param>
    public void StartBounceBackAnimation(bool dragDown, Action? onPullUp = null)
    {
        // A bounce under way is kept: a second call neither restarts it nor has its own onPullUp
        // invoked.
        if (_bounce is not { IsRunning: true }) _bounce = Run(BounceBack(dragDown, onPullUp));
    }

    public void StopBounceBackAnimation()
    {
        _bounce?.Stop();
        // The routine takes hits from the rope while it runs, and a stop skips its last lines, so
        // they are given back here.
        Rest();
    }

    public void OnIconClicked()
    {
        // Accepted clicks and finished drags both set this time, but only clicks are held back by
        // it.
        if (Clock.GameTime - _lastSwitchStartTime <= SwitchCooldownSeconds) return;
        IconClickedEvent.Raise();
        _lastSwitchStartTime = Clock.GameTime;
    }

    public void OnBeginDrag(PointerEvent pointer) => _initialCursorHeight = Rect.WorldToLocal(pointer.PressPosition).Y;

    /// <summary>
    /// Heights are taken in the component, which stays put while the rope moves. Pressed at 300 and
    /// now at 250, Y is -50; at 150 the pull of 150 is cut to 120.
    /// </summary>
    public void OnDrag(PointerEvent pointer) => Y = -Math.Clamp(Pulled(pointer), 0, PullDistance);

    public void OnEndDrag(PointerEvent pointer)
    {
        if (Pulled(pointer) < 0 || !IsShown) return;
        if (!pointer.IsCancelled)
        {
            _lastSwitchStartTime = Clock.GameTime;
            RopePulledEvent.Raise();
        }
        // Asked again, because a listener of the event may have hidden the rope.
        if (IsShown) StartBounceBackAnimation(dragDown: false);
    }

    protected override void OnHidden() => StopBounceBackAnimation();

    private float Pulled(PointerEvent pointer) => _initialCursorHeight - Rect.WorldToLocal(pointer.Position).Y;

    private IEnumerator<Wait> BounceBack(bool dragDown, Action? onPullUp)
    {
        _rope.TakesHits = false;
        // The smoothing time is chosen once for the whole run: a rope that goes down by itself
        // uses 0.1 seconds both ways, one let go by hand 0.2.
        float velocity = MaxBounceBackSpeed / 2, smoothSeconds = dragDown ? PullSeconds : BounceBackSeconds;
        if (dragDown)
        {
            while (Y >= 1 - PullDistance) yield return Towards(-PullDistance);
            onPullUp?.Invoke();
        }
        while (Y <= -1) yield return Towards(0);
        // The damping only nears its goal, so the loop ends within one unit of it and the rest is
        // set exactly.
        Rest();

        Wait Towards(float goal)
        {
            Y = Spring.SmoothDamp(Y, goal, ref velocity, smoothSeconds, Clock.Delta, MaxBounceBackSpeed);
            return Wait.Frame;
        }
    }

    private void Rest() => (_rope.TakesHits, Y) = (true, 0);
}

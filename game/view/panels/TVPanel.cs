/*
 * Offers a video as a flying set that moves from screen to screen. OpenPanel hangs the panel into
 * the current screen, Frame decides again and again whether the set shows, and a click asks for
 * permission or plays the film. After consent _awaitedUntil grants thirty seconds in which a film
 * that becomes available starts by itself. ClosePanel returns the panel to the screen container,
 * unless the current, visible screen holds it.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The flying box that offers a video for lucky coins. The tavern, the wheel and the road open it while they are shown.</summary>
public sealed class TVPanel : APanel, IFrameStep
{
    private const float Width = 300, Height = 250, UprightShrink = 0.86f, BelowStory = 690, BelowCalendar = 146;
    private const int EastereggMonster = 216;
    // A film that comes later than that would be a surprise.
    private const double PatienceSeconds = 30;

    private readonly Hotspot _tv = new();
    private readonly Image _set = new() { TakesHits = true }, _easteregg = new() { TakesHits = true, PreserveAspect = true };
    private readonly SpriteFrameAnimation _wings = new() { TimePerSprite = 0.12f, SpeedModifier = 1 };
    /// <summary>
    /// A point in real time, to be compared with Now. 0 means that no film is awaited.
    /// </summary>
    private double _awaitedUntil;

    public TVPanel()
    {
        _set.Node.Add(_wings);
        _easteregg.Rect.Scale = new(-1, 1);
        _tv.Node.Add(new SecondButton(OnTVRightClicked));
        // Set and panel are hidden separately: Show switches the set, OpenPanel and ClosePanel the
        // panel.
        this.With(_tv.Fill().With(_set.Fill(), _easteregg.Fill().Hidden()).Tip("tv_tooltip").OnClick(OnTVClicked).Hidden()).Hidden();
    }

    /// <summary>
    /// The set and everything above it must be active, so a hidden panel gives false even if its
    /// set is on.
    /// </summary>
    public bool IsVisible => _tv.Node.ActiveInTree;

    private TV TV => GameModel!.TV;
    private static double Now => GameLoop.Current.Clock.RealTime;

    public override void OpenPanel()
    {
        // A wait begun on an earlier screen must not start a film on this one.
        _awaitedUntil = 0;
        // A missing model fails the pattern too, so the lines below can rely on one.
        if (GameModel is not { Settings.TVOff: false, Server: { IsPublicBeta: false } server }
            || server is { IsSpeed: true, IsSpeedServerActive: false })
            return;
        if (ScreenManager.Instance?.CurrentScreen is not { } screen) return;
        if (TV.HasUserPermission) new RequestVideosCommand().Execute();
        Show(TV.HasVideo(PlacementType.LuckyCoins));
        screen.Node.AddChild(this);
        Hover(screen.Type);
        Shown = true;
    }

    /// <summary>A screen may close after the next has taken the panel.</summary>
    public override void ClosePanel()
    {
        if (Node.GetAbove<AScreen>() is { } host && host == ScreenManager.Instance?.CurrentScreen && host.Visible) return;
        ScreenManager.ScreenContainer.AddChild(this.Hidden());
    }

    protected override void RegisterEvents() { }
    public override void UnregisterEvents() { }

    public void OnTVClicked()
    {
        if (!TV.HasUserPermission)
        {
            // Consent does not play anything yet. It only sets the deadline, and Frame clicks
            // again once a film is there.
            new AskForVideoPermissionCommand { PermissionGrantedAction = () => _awaitedUntil = Now + PatienceSeconds }.Execute();
            return;
        }
        // Frame calls this method while the wait runs. If the deadline stayed, a later frame could
        // start another film.
        _awaitedUntil = 0;
        Show(false);
        new ShowVideoCommand(PlacementType.LuckyCoins).Execute();
    }

    public void OnTVRightClicked()
    {
        bool showEasteregg = _set.Node.ActiveSelf;
        (_set.Shown, _easteregg.Shown) = (!showEasteregg, showEasteregg);
        if (showEasteregg) MonsterSprites.Load(_easteregg, EastereggMonster);
    }

    /// <summary>
    /// The order matters: a set that is off stays hidden whatever the permission, and films are
    /// looked for only with permission.
    /// </summary>
    public void Frame()
    {
        if (GameModel!.Settings.TVOff || TV.IsOffAir) Show(false);
        // A click on it asks for the permission.
        else if (!TV.HasUserPermission) Show(!DeviceInfo.IsStandalone);
        else
        {
            bool isAvailable = TV.HasVideo(PlacementType.LuckyCoins);
            // Asked for only while no film is there. Without a configuration the interval is 0.
            if (!isAvailable) RequestVideosCommand.ExecuteIfDue(TV, GameModel.Config?.tv_poll_interval_short ?? 0);
            Show(isAvailable);
            // The click that led to the question of consent meant this film.
            if (isAvailable && Now < _awaitedUntil) OnTVClicked();
        }
    }

    private void Show(bool isShown)
    {
        // Frame calls this again and again, so an unchanged state has to end here.
        if (isShown == _tv.Node.ActiveSelf) return;
        _tv.Shown = isShown;
        // The wings are loaded when the set first shows. Missing content gives an empty flight,
        // not null.
        if (isShown && !_wings.HasAnimationSprites)
            ContentManager.LoadContent<TVSprites>(() => _wings.LoadAnimation(ContentManager.GetContent<TVSprites>()?.Flight ?? [], play: true));
    }

    /// <summary>In the upper right of the scene, where none of the three screens has anything to press.</summary>
    private void Hover(ScreenType screen)
    {
        // Upright the set measures 258 by 215.
        const float width = Width * UprightShrink, height = Height * UprightShrink;
        // The upright set is placed by its right edge, hence the width is subtracted.
        if (ScreenManager.IsLandscape) this.At(1990, screen == ScreenType.Wheel ? BelowCalendar : 16, Width, Height);
        else this.At(Upright.Left + Upright.Pane + Gap.Row - width, screen == ScreenType.Adventure ? BelowStory : Gap.Sign, width, height);
    }

    private sealed class SecondButton(Action onClick) : Component, IPointerClick
    {
        public void OnPointerClick(PointerEvent pointer)
        {
            // Other buttons are left alone, as the ordinary click belongs to the Hotspot.
            if (pointer.Button == PointerButton.Right) onClick();
        }
    }
}

/*
 * Runs the daily calendar: it shows which doors are open, sends the claim and presents the reward.
 * OnOpenScreen sets up the doors and calls OnCalendarChanged, which turns Calendar.Bonus, the
 * count of opened doors, into a state for each door. Frame repeats that when CanClaim changes, and
 * otherwise refreshes only the countdown. A click on the button or today's door, or the confirm
 * key, leads to OnClaimClicked, and the response starts the claim animation and the floating
 * reward.
 */
using VantorGames.Core.Helper;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>An inn with a reward behind each of its windows. One may be opened every day.</summary>
public sealed partial class CalendarScreen : AHZScreen<CalendarScreenProperties>
{
    private const int December = 12;
    private const float OverlayFadeSpeed = 2;

    /// <summary>
    /// _openedInAdvent is fixed on opening, so background and stars keep matching if the month
    /// turns meanwhile. _couldClaim holds what the doors last showed, for Frame to compare.
    /// </summary>
    private bool _playerIsLoggingOut, _openedInAdvent, _couldClaim;
    private long _secondsLeft;

    public override ScreenType Type => ScreenType.Calendar;

    public override ACommand? AfterCloseClickedAction => Properties.FollowAction;

    protected override NavigationSection NavigationSection => NavigationSection.Wheel;

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [BackgroundOf(IsAdvent), ContentIdentifierHelper.GetIdentifier(typeof(AdventCalendarSprites))];

    private Calendar Calendar => GameModel.Calendar;

    private bool IsAdvent => GameModel.Server.EstimatedServerDateTime.Month == December;

    private bool CanClaim => Calendar.CanClaimBonus;

    /// <summary>
    /// Reaches 0 one second after NextDate, and never goes below: with NextDate 1000 it is 11 at
    /// 990 and 0 from 1001 on.
    /// </summary>
    private long SecondsLeft => Math.Max(0, Calendar.NextDate + 1 - (long)GameModel.Server.EstimatedServerTime);

    protected override void RegisterEvents() => Listen(Calendar, OnCalendarChanged);

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Removed before it is added, so opening twice without a close doesn't subscribe twice.
        EventBus.Instance?.OnPreLogoutEvent -= OnPreLogout;
        EventBus.Instance?.OnPreLogoutEvent += OnPreLogout;
        _openedInAdvent = IsAdvent;
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(BackgroundOf(_openedInAdvent));
        // Without the sprites no door is set up, and no state may be set either.
        if (ContentManager.GetContent<AdventCalendarSprites>() is not { } sprites) return;
        foreach (var (i, door) in _doors.Index())
        {
            // Worked out anew on each opening, since level and progress can change what a door
            // offers. A day missing from RewardInfo gets the default reward.
            door.Setup(i + 1, sprites, CalendarRewards.Unlocked(Calendar.RewardInfo.ElementAtOrDefault(i), GameModel));
            door.RewardAlpha = 1;
        }
        foreach (var star in _stars) (star.Sprite, star.Shown) = (sprites.Star, !_openedInAdvent);
        (_glowFx.Sprite, _glowFx.Shown) = (sprites.Glow, false);
        _showRewards.SetIsOnSilently(true);
        // Must follow Setup, whose sprites and numbers the door states need.
        OnCalendarChanged();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Aims at the door to open, or else at the one opened last. The clamp covers a Bonus of 0
        // with nothing to claim (-1) and a full calendar (24).
        Focus(Math.Clamp(CanClaim ? Calendar.Bonus : Calendar.Bonus - 1, 0, _doors.Length - 1));
    }

    public override void OnCloseScreen()
    {
        // A logout closes the screen too, and then no unlock screen should follow.
        if (!_playerIsLoggingOut && OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var unlock))
            unlock.Execute();
        EventBus.Instance?.OnPreLogoutEvent -= OnPreLogout;
    }

    public override void OnPlayerLogout()
    {
        // Reset for the next session; otherwise its unlocks would be skipped on closing.
        _playerIsLoggingOut = false;
        base.OnPlayerLogout();
    }

    public override void Frame()
    {
        if (!_openedInAdvent) ImageExtensions.AnimateStars(_stars, (float)Clock.GameTime);
        // At a speed of 2 per second a full fade takes half a second.
        float fade = (_showRewards.IsOn ? OverlayFadeSpeed : -OverlayFadeSpeed) * Clock.Delta;
        foreach (var door in _doors) door.RewardAlpha = Math.Clamp(door.RewardAlpha + fade, 0, 1);
        // Notices a door that becomes claimable without an event from the calendar. A mere tick of
        // the countdown touches only the button.
        if (CanClaim != _couldClaim) OnCalendarChanged();
        else if (SecondsLeft != _secondsLeft) ShowClaimButton();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (!IsConfirmed) return;
        if (CanClaim) OnClaimClicked();
        else OnCloseClicked();
    }

    protected override void OnAskingChanged() => ShowClaimButton();

    /// <param name="number">From 1.</param>
    public static CalendarDoorState StateOf(int number, int opened, bool canClaim) => (number - opened) switch
    {
        < 0 => CalendarDoorState.Claimed,
        0 => canClaim ? CalendarDoorState.Claimed : CalendarDoorState.LastClaimed,
        1 when canClaim => CalendarDoorState.Claimable,
        _ => CalendarDoorState.NotClaimed
    };

    private static ContentIdentifier BackgroundOf(bool isAdvent) =>
        ContentIdentifierHelper.GetIdentifier(isAdvent ? BackgroundType.AdventCalendar : BackgroundType.Calendar, 0);

    private static void OpenWheel() => new OpenWheelCommand().Execute();

    private void OnPreLogout(Player player) => _playerIsLoggingOut = true;

    private void OnCalendarChanged()
    {
        _couldClaim = CanClaim;
        // With 5 opened and a claim possible, doors 1 to 5 are Claimed and 6 is Claimable. Without
        // a claim, 5 is LastClaimed and 6 onwards are NotClaimed.
        foreach (var (i, door) in _doors.Index()) door.State = StateOf(i + 1, Calendar.Bonus, CanClaim);
        // Bonus as an index is the door after the last opened one. Past the end it gives null,
        // which hides the glow.
        if (CanClaim) ShowGlowOn(_doors.ElementAtOrDefault(Calendar.Bonus));
        // After a claim it spreads and goes out by itself.
        else if (!_isClaimPlaying) _glowFx.Shown = false;
        ShowClaimButton();
    }

    private void ShowClaimButton()
    {
        _secondsLeft = SecondsLeft;
        _claimButton.Interactable = CanClaim && !IsAsking;
        // Wraps round, so after 24 opened doors the button names door 1.
        if (CanClaim) _claimButton.Show("calendar_open_door", (Calendar.Bonus % _doors.Length + 1).ToNumberString());
        else _claimButton.Show("calendar_next_door", TimeLocaHelper.LocalizeSpan(_secondsLeft));
    }

    private void OnDoorClicked(CalendarDoor door)
    {
        if (door.State == CalendarDoorState.Claimable) OnClaimClicked();
    }

    private void OnClaimClicked()
    {
        // Checked here because the button, the door and the key all lead to this method.
        if (CanClaim) Ask(new PlayerOpenCalenderRequest(), OnCalendarRewardResponse);
    }

    private void OnCalendarRewardResponse(Response response)
    {
        if (!response.Success || !response.HasMessage("calenderreward")) return;
        SoundPlayer.LoadAndPlay(IsAdvent ? SoundPaths.AdventJingle : SoundPaths.Jingle, SoundType.Effect, singleInstance: true);
        // Bonus is taken to count the new door already, so its index is one less. A Bonus of 0
        // gives no door.
        var door = _doors.ElementAtOrDefault(Calendar.Bonus - 1);
        PlayClaim(door);
        // The content is type/value: "3/250" means type 3 and value 250, and further parts are
        // ignored. The door has opened by now even if the text can't be split.
        if (response.GetContent("calenderreward").Split('/') is not [var type, var value, ..]) return;
        ShowReward((CalendarRewardType)Number(type), Number(value), door);

        static long Number(string text) => long.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out long number) ? number : 0;
    }

    private void ShowReward(CalendarRewardType type, long value, CalendarDoor? door)
    {
        // Without a door the text rises from the centre, and the picture is borrowed from the
        // first door.
        var (place, picture) = (door?.Node ?? FloatingTextManager.Center, (door ?? _doors[0]).ContentSprite);
        var floating = CalendarRewards.Describe(type, value, GameModel) is { Length: > 0 } text
            ? FloatingTextManager.Create(place, text)
            : FloatingTextManager.Create(place, picture);
        if (floating != null) (floating.MoveSpeedFactor, floating.FadeSpeedFactor) = (10, 2);
        // From the sill; it has faded when it comes to the number of the door.
        if (door != null) floating?.Move(new(0, -100));
        if (picture == null || door == null) return;
        // A plain good sends 5, 7 or 9 pieces for an amount of 1, 2 or 3; anything else sends one.
        // What has no sign of its own flies to the backpack.
        Flight.Reward(picture, CalendarRewards.SignOf(door.Reward.Type) ?? Sign.Backpack, door.Rect.WorldCenter,
            CalendarRewards.IsPlain(door.Reward.Type) ? 3 + 2 * door.Reward.Amount : 1);
    }
}

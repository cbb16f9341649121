/*
 * Builds the tavern as a wide painting in a scroller, with fixed controls over it. The constructor
 * places the figures, lights and signs and binds their clicks; BuildLayout then sets the scroller
 * on a stage with signboard, exit button and adventure time bar. Pictures and visibility are not
 * decided here: SetFaceAndBackgroundSprites and OnTavernModelChanged set them on these fields.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class TavernScreen
{
    private readonly Image _room = new(), _dayWindow = new();
    private readonly FlipBook _fire = new(0.09f);
    private readonly TavernDecoration _decoration = new();

    private readonly PaintedPlace
        _barkeeper = new("tavern_barkeeper") { IsOnlyLight = true },
        _shellGamer = new("tavern_shell_gamer") { IsOnlyLight = true },
        _cityGuard = new("tavern_city_guard") { IsOnlyLight = true },
        _toilet = new("tavern_toilet") { IsOnlyLight = true },
        _dailyQuest = new("tavern_daily_quest"),
        _calendar = new("tavern_calendar"),
        _questGiver = new("tavern_quest_giver");

    private readonly Firelight _hearth = new(1100, 0.34f), _chandelier = new(900, 0.2f), _barLamp = new(620, 0.34f);
    /// <summary>
    /// _fullTank and _key lie on the same spot by the toilet. OnTavernModelChanged shows the key
    /// only while the toilet is locked.
    /// </summary>
    private readonly Beckoning _news = new(Sign.News), _fullTank = new(Sign.Toilet), _key = new(Sign.Key);
    private readonly AdventureTime _adventureTimeBar = new();

    private readonly PaintedPlace[] _places;
    private readonly HZScreenScroller _scroller;

    /// <summary>On a painting with bar, window and fire, from the left to the right. The guests stand in their places on it.</summary>
    public TavernScreen()
    {
        // OnTavernModelChanged calls Open on each entry, so a new place has to be added here as
        // well as to the painting.
        _places = [_barkeeper, _shellGamer, _cityGuard, _toilet, _dailyQuest, _calendar, _questGiver];
        // The order runs from back to front: the room lies at the bottom, the decoration is split
        // around the guests, and _decoration.Before has to stay last to cover them.
        _scroller = new HZScreenScroller(new Backdrop(
            _room.Fill(), _dayWindow, _fire, _decoration.Behind,
            _calendar.OnClick(OnAdventCalendarClicked).At(2050, 300, 190, 190),
            _dailyQuest.OnClick(OnDailyQuestClicked).At(896, 430, 130, 130),
            _toilet.OnClick(OnToiletClicked),
            _barkeeper.OnClick(OnBarkeeperClicked),
            _shellGamer.OnClick(OnShellGamerClicked),
            _cityGuard.OnClick(OnGuardClicked),
            _barLamp.At(560, 560), _chandelier.At(1290, 200), _hearth.At(1810, 900),
            _questGiver.OnClick(OnQuestGiverClicked),
            _news.At(690, 350), _key.At(2140, 620), _fullTank.At(2140, 620),
            _decoration.Before));
    }

    protected override Node BuildLayout()
    {
        // Only the left edge depends on the orientation; the top is shared, and WithScene gets the
        // same value.
        _adventureTimeBar.OnNext(GoOn).At(ScreenManager.IsPortrait ? Upright.Left : AdventureTime.Left, AdventureTime.Top);
        _adventureTimeBar.WithScene(AdventureTime.Top);
        return new Stage(_scroller, new Signboard(Sign.Tavern, "tavern_name"), new ExitButton(), _adventureTimeBar);
    }

    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        // Only the upright layout has the time bar follow the bottom bar.
        _adventureTimeBar.Node.Add(new FollowsBottomBar());
    }
}

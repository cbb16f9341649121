/*
 * Declares the widgets of the quest screen and assembles them into one large dialog with the guest
 * as its speaker. BuildLayout also ties input to the handlers: a change of tab runs Choose, a
 * finished swipe runs OnSwiped, and the page follows the finger through Pull.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class QuestGiverScreen
{
    /// <summary>
    /// A reward with this picture number is shown as a chest in an epic frame, and a click on it
    /// opens no comparison.
    /// </summary>
    private const int RandomEpicRawPicIndex = 10000;

    /// <summary>
    /// Button, slot frame, item view and row height all take this size, so they fit each other.
    /// </summary>
    private static float ItemSize => ScreenManager.IsPortrait ? 88 : 124;

    private readonly Tabs _tabs = new("", "", "");
    private readonly SlidingPage _page = new() { Spacing = Gap.Group };
    private readonly Speaker _guestView = new();
    private readonly Caption _title = new Caption("", ScreenManager.IsPortrait ? Sizes.Heading : Sizes.Ribbon).ToLeft();
    private readonly Paragraph _story = new("", ScreenManager.IsPortrait ? 30 : Sizes.Body) { MinSize = 27 };
    private readonly Amount _gold = new(Sign.Gold, "quest_gold"), _experience = new(Sign.Experience, "quest_experience"),
        _way = new(Sign.Clock, "quest_way");
    private readonly VantorButton _item = new VantorButton { Transition = Engine.Widgets.Transition.None }.Sized(ItemSize, ItemSize);
    private readonly ToolTip _itemTip = new();
    private readonly Note _heading = new("choose_a_quest"), _found = new("quest_found"), _travel = new() { Wraps = true };
    private readonly WoodButton _mount = new("quest_hire_mount", Sign.Stable);
    private readonly MainButton _setOut = new("quest_set_out"), _beer = new("tavern_have_beer", Sign.Tavern);
    /// <summary>
    /// It goes without its own button, because this screen has _setOut and _beer for that.
    /// </summary>
    private readonly AdventureTime _adventureThirstBar = new(hasNext: false);

    protected override Node BuildLayout()
    {
        _item.Node.Add(_itemTip);
        Node.Add(new Swipe(OnSwiped) { Pulled = _page.Pull });
        _page.With(
            new Column(new Line(_title.Wide(0).Grows(), _heading), _story.High(ScreenManager.IsPortrait ? 202 : 214)).Apart(Gap.Sign),
            new Column(new Columns(_gold, _experience, _way),
                new Line(_travel.Grows(), _found, _item.OnClick(OnRewardItemClicked)).High(ItemSize)));
        return Dialog.Large(_tabs.OnChange(Choose), [_page],
            _mount.OnClick(OnNoMountClicked), _setOut.OnClick(OnAcceptClicked), _beer.OnClick(OpenBarkeeper)).SpokenBy(_guestView)
            .Over(_adventureThirstBar).OfScene();
    }

    protected override void LayOutUpright(Node stage) => _adventureThirstBar.Node.Add(new FollowsBottomBar());
}

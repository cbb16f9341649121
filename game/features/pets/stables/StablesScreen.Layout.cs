/*
 * Holds the parts of the stables' page and gives them their places. BuildLayout sets the wide
 * arrangement, and LayOutUpright moves the same parts for portrait. The texts, prices and
 * visibility come from Refresh, which writes to these fields.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class StablesScreen
{
    private readonly StableAnimalOverlay _overlay;
    private readonly Caption _name = new("", 44);
    private readonly Tool _previous = new(Sign.Previous, 64), _next = new(Sign.Next, 64);
    private readonly Paragraph _story = new("", 30);
    private readonly NumberRow _travel = new(Sign.Speed, "stable_travel"), _duration = new(Sign.Clock, "stable_duration");
    private readonly MainButton _buy = new();
    private readonly Note _better = new("stable_has_better") { Wraps = true };
    private readonly Image _currentPicture = new() { PreserveAspect = true };
    private readonly Caption _currentTime = new Caption("", 32).ToLeft();
    private readonly Board _current = new(), _offer = new();

    /// <summary>
    /// Made here because a field initializer cannot reach instance methods. The lambda is needed,
    /// as SetMount has an optional second parameter and does not convert to Action&lt;int&gt;;
    /// isSilent stays false, so a click on an animal is heard.
    /// </summary>
    public StablesScreen() => _overlay = new StableAnimalOverlay(mount => SetMount(mount), OnPetsDoorClicked);

    protected override Node BuildLayout()
    {
        // The tooltip gets the method and not a finished text, so Refresh has nothing to keep up
        // to date here.
        _current.Node.Add(new ToolTip { GetText = DescribeOwnMount });
        return new Stage(
            _overlay.Scene,
            new Signboard(Sign.Stable, "navigation_button_stable"),
            _current.At(1980, 28, 400, 136).With(
                _currentPicture.At(30, 26, 96, 84), new Note("stable_yours").At(140, 28, 230, 36), _currentTime.At(140, 60, 230, 44)),
            _offer.AtFoot(0, 12, top: 1136).With(
                _previous.At(46, 34).Tip("stable_previous").OnClick(OnPrevMountClicked), _name.At(118, 34, 736, 60),
                _next.At(862, 34).Tip("stable_next").OnClick(OnNextMountClicked), _story.Centered().At(96, 104, 780, 126),
                _travel.At(936, 62), _duration.At(936, 136),
                _buy.At(1330, 74, 540, 120).OnClick(OnPurchaseButtonClicked), _better.At(1330, 84, 540, 100)),
            new ExitButton());
    }

    /// <summary>The board has three rows: the name between the arrows, the story, and the two numbers beside the button.</summary>
    protected override void LayOutUpright(Node stage)
    {
        const float inset = 46, inner = Upright.Pane - 2 * inset, tool = 88;
        _current.At(Upright.Left + Upright.Pane - _current.Rect.Width, 30);
        _offer.AboveBar(1044);
        // Half of each arrow stands above the board's edge. The left one spans 26 to 114 and the
        // name begins at 134, which leaves 20 between them; the right side mirrors this.
        _previous.At(inset - 20, -tool / 2, tool, tool);
        _next.At(Upright.Pane - inset + 20 - tool, -tool / 2, tool, tool);
        _name.At(inset + tool, 26, inner - 2 * tool, 56);
        _story.At(inset, 80, inner, 118).Size = Sizes.Note;
        _story.VerticalAlign = VerticalAlign.Middle;
        _travel.At(inset, 202);
        _duration.At(inset, 268);
        // A price in coins and mushrooms has to find room beside the numbers.
        _buy.At(inset + 370, 208, inner - 370, 120).Text!.Size = Sizes.Button;
        // Overlaps the button on purpose, with the same left edge and width: ShowOffer shows only
        // one of the two.
        _better.At(inset + 370, 216, inner - 370, 100);
    }
}

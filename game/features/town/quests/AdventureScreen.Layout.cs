using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class AdventureScreen
{
    private readonly Node _overlay = new() { Name = "overlay" };
    private readonly Wanderer _hero = new(760);
    private readonly Image _face = new();
    private readonly Caption _title = new Caption().ToLeft();
    private readonly Paragraph _story = new("", Sizes.Note);
    private readonly AdventureProgress _way = new(1420);
    private readonly WoodButton _turnBack = new("quest_turn_back", Sign.Back), _pay = new("quest_arrive") { Price = Price.OneMushroom };
    private readonly MainButton _skip = new("quest_arrive");

    private Backdrop _scene = null!;

    /// <summary>The land passes by behind the hero. Above him is why he goes, below him how far it is.</summary>
    protected override Node BuildLayout()
    {
        _scene = new Backdrop(_overlay);
        return new Stage(
            _scene,
            _hero.At(1180, 400),
            new Signboard(Sign.Clock, "quest_on_the_road"),
            new Parchment(
                new PictureFrame(_face).At(60, 62, 200, 200), _title.At(284, 54, 680, 48), new Scroller(_story).At(284, 106, 680, 200))
                .At(600, 172, 1030, 356),
            new CloseButton().OnClick(OnCloseClicked),
            new Board(
                _way.At(85, 54),
                _turnBack.At(44, 144, 330, 100).OnClick(TurnBack),
                new SideBySide(_video.Button.Sized(380, 100), _pay.Sized(380, 100).OnClick(Pay), _skip.Sized(420, 116).OnClick(Skip))
                {
                    Along = Align.End
                }.At(700, 136, 850, 120))
                .At(765, 1122, 1590, 276));
    }

    /// <summary>The way back hangs beside the sign, so that the foot has room for the two ways to be there at once.</summary>
    protected override void LayOutUpright(Node stage)
    {
        const float inset = 36;
        var foot = stage.GetBelow<Board>()!;
        stage.AddChild(_turnBack.At(Upright.Left + Upright.Pane - _turnBack.Rect.Width, 36));
        base.LayOutUpright(stage);
        _story.Size = Sizes.Body;
        _story.Node.GetAbove<Parchment>()!.OnPage(StageGrid.Top, 580);
        _story.Node.GetAbove<Scroller>()!.At(284, 106, 600, 270);
        foot.AboveBar(1130);
        _way.At(85, 54, Upright.Pane - 170, 74);
        foot.Node.GetBelow<SideBySide>()!.At(inset, 136, Upright.Pane - 2 * inset, 120).Along = Align.Center;
    }
}

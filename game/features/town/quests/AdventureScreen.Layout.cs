using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class AdventureScreen
{
    private const float PlateHeight = 168, FootTop = 1122;

    private readonly Node _overlay = new() { Name = "overlay" };
    private readonly Wanderer _hero = new(ScreenManager.IsPortrait ? 740 : 820);
    private readonly Image _face = new();
    private readonly Caption _title = new Caption().ToLeft();
    private readonly Paragraph _story = new();
    private readonly Card _description = new();
    private readonly Board _foot = new();
    private readonly AdventureProgress _way = new(1420);
    private readonly WoodButton _turnBack = new("quest_turn_back", Sign.Back), _pay = new("quest_arrive") { Price = Price.OneMushroom };
    private readonly MainButton _skip = new("quest_arrive");
    private readonly ToolTip _skipJourneyToolTip = new() { ToolTipTextID = "hourglass_skip_button_hint" };

    private Backdrop _scene = null!;

    /// <summary>The land passes by behind the hero. Above him is why he goes, below him how far it is.</summary>
    protected override Node BuildLayout()
    {
        _scene = new Backdrop(_overlay);
        _skip.Node.Add(_skipJourneyToolTip);
        var plate = new Board(new PictureFrame(_face).At(0, 0, PlateHeight, PlateHeight), _title.Fill(PlateHeight + 20, 32, 36, 82),
            new Note(DeviceInfo.IsMobile ? "quest_story_tap" : "quest_story_point").Fill(PlateHeight + 20, 88, 36, 36));
        plate.Node.Add(new Unfolding(ChangeDescriptionVisibility, () => _description.Node.ActiveSelf));
        var errand = new Column(plate.High(PlateHeight), _description.Holding(_story)).Apart(Gap.Sign);
        return new Stage(
            _scene,
            _hero.At(StageGrid.Middle - _hero.Rect.Width / 2, 1140 - _hero.Rect.Height).WithScene(FootTop),
            new Signboard(Sign.Clock, "quest_on_the_road"),
            ScreenManager.IsPortrait ? errand.OnPage(StageGrid.Top, 760) : errand.At(600, 164, 786, 700),
            new ExitButton(),
            _foot.With(
                _way.At(85, 54),
                _turnBack.At(44, 144, 330, 100).OnClick(OnCancelClicked),
                new SideBySide(_video.Button.Sized(380, 100), _pay.Sized(380, 100).OnClick(OnSkipPaidClicked),
                    _skip.Sized(420, 116).OnClick(OnSkipClicked))
                {
                    Along = Align.End
                }.At(700, 136, 850, 120))
                .At(765, FootTop, 1590, 276).WithScene(FootTop));
    }

    /// <summary>The way back hangs beside the sign, so that the foot has room for the two ways to be there at once.</summary>
    protected override void LayOutUpright(Node stage)
    {
        const float inset = 36;
        stage.AddChild(_turnBack.At(Upright.Left + Upright.Pane - _turnBack.Rect.Width, 36));
        base.LayOutUpright(stage);
        // Ahead of a mount there is room for the flying box.
        _hero.Rect.Position -= new System.Numerics.Vector2(140, 0);
        _foot.AboveBar(1130);
        _way.At(85, 54, Upright.Pane - 170, 74);
        _foot.Node.GetBelow<SideBySide>()!.At(inset, 136, Upright.Pane - 2 * inset, 120).Along = Align.Center;
    }

    /// <summary>Shows something while the mouse rests on its object. A finger has to tap, and to tap again.</summary>
    private sealed class Unfolding(Action<bool> show, Func<bool> isShown) : Component, IPointerOver, IPointerClick
    {
        public void OnPointerEnter(PointerEvent pointer)
        {
            if (!DeviceInfo.IsMobile) show(true);
        }

        public void OnPointerExit(PointerEvent pointer)
        {
            if (!DeviceInfo.IsMobile) show(false);
        }

        public void OnPointerClick(PointerEvent pointer) => show(!DeviceInfo.IsMobile || !isShown());
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PetDungeonScreen
{
    private const float PanelTop = 1060, Inset = 60;

    private readonly Image _place = new();
    private readonly Group _bgOverlayContainer = new();
    private readonly Ribbon _titleText = new(), _petName = new(cloth: Dye.Royal), _monsterNameText = new(cloth: Dye.Fir);
    private readonly Caption _yours = new("pet_dungeon_yours"), _wild = new();
    private readonly FoeFigure _pet = new() { IsMirrored = true }, _enemy = new();
    private readonly Paragraph _descriptionText = new Paragraph("", 34) { VerticalAlign = VerticalAlign.Middle }.Centered();
    private readonly FightOffer _offer = new(PanelWidth - 2 * Inset);
    private readonly Panel _panel = new();

    private static float PanelWidth => ScreenManager.IsPortrait ? Upright.Pane : StageGrid.Span(8);

    /// <summary>The own pet and the wild one face each other in the habitat, above the way into their fight.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        _offer.OkButton.OnClick(Fight);
        _panel.With(_descriptionText.At(Inset, 48, PanelWidth - 2 * Inset, 130), _offer.At(Inset, 176));
        return new Stage(
            new Backdrop(_place.Fill(), _bgOverlayContainer) { Shade = 0.15f },
            _pet.At(820, 310, 600, 600), _yours.At(820, 890, 600, 52), _petName.At(770, 940, 700, 104),
            _enemy.At(1700, 310, 600, 600), _wild.At(1700, 890, 600, 52), _monsterNameText.At(1650, 940, 700, 104),
            _titleText.At(StageGrid.Middle - 430, 160, 860, 104), _panel.OnColumns(2, 8, PanelTop, StageGrid.Bottom + 8),
            new Signboard(Sign.Pet, "pet_dungeon_title").WideOnly(),
            new ExitButton().OnClick(OnCloseClicked));
    }

    /// <summary>The wild one stands further back, so that both have room.</summary>
    protected override void LayOutUpright(Node stage)
    {
        _titleText.OnPage(28, 132);
        _enemy.At(Upright.Left + 440, 190, 460, 460);
        _wild.At(Upright.Left + 420, 150, 500, 52);
        _monsterNameText.At(Upright.Left + 348, 620, 620, 104);
        _pet.At(Upright.Left - 10, 520, 420, 420);
        _yours.At(Upright.Left + 400, 880, 220, 52).ToLeft();
        _petName.At(Upright.Left - 20, 930, 660, 104);
        _panel.AboveBar(PanelTop);
    }

    protected override void SetBottomContent(FramePanel framePanel) => _offer.FillBar(framePanel, OnCloseClicked);
}

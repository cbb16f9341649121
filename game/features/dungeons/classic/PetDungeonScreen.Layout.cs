/*
 * Builds the page on which two pets face each other, and arranges it for both orientations.
 * BuildLayout places the figures, captions and panel by wide coordinates and ties the fight button
 * to Fight. LayOutUpright gives the same nodes new places on a narrow page, and SetBottomContent
 * puts the button and the way back into the bottom bar.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PetDungeonScreen
{
    /// <summary>
    /// Both layouts start the panel at PanelTop. Inset is kept at both sides, so its content is
    /// PanelWidth - 120 wide.
    /// </summary>
    private const float PanelTop = 1060, Inset = 60;

    private readonly Image _place = new();
    private readonly Group _bgOverlayContainer = new();
    private readonly Ribbon _titleText = new(), _petName = new(cloth: Dye.Royal), _monsterNameText = new(cloth: Dye.Fir);
    private readonly Caption _yours = new("pet_dungeon_yours"), _wild = new("pet_dungeon_wild");
    private readonly FoeFigure _pet = new() { IsMirrored = true }, _enemy = new();
    private readonly Paragraph _descriptionText = new Paragraph("", 34) { VerticalAlign = VerticalAlign.Middle }.Centered();
    private readonly FightOffer _offer = new(PanelWidth - 2 * Inset);
    private readonly Panel _panel = new();

    /// <summary>
    /// It is static because the initializer of _offer needs it before there is an instance. The
    /// orientation at that moment therefore decides the width of the offer.
    /// </summary>
    private static float PanelWidth => ScreenManager.IsPortrait ? Upright.Pane : StageGrid.Span(8);

    /// <summary>The own pet and the wild one face each other in the habitat, above the way into their fight.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        // Fight asks CanFight again, so the click needs no check here.
        _offer.OkButton.OnClick(Fight);
        _panel.With(_descriptionText.At(Inset, 48, PanelWidth - 2 * Inset, 130), _offer.At(Inset, 176));
        return new Stage(
            new Backdrop(_place.Fill(), _bgOverlayContainer) { Shade = 0.15f },
            _pet.At(820, 310, 600, 600), _yours.At(820, 890, 600, 52), _petName.At(770, 940, 700, 104),
            _enemy.At(1700, 310, 600, 600), _wild.At(1700, 890, 600, 52), _monsterNameText.At(1650, 940, 700, 104),
            _titleText.At(StageGrid.Middle - 430, 160, 860, 104), _panel.OnColumns(2, 8, PanelTop, StageGrid.Bottom + 8),
            new Signboard(Sign.Pet, "pet_dungeon_title").WideOnly(),
            new ExitButton());
    }

    protected override void LayOutUpright(Node stage)
    {
        const float half = Upright.Width / 2;
        _titleText.OnPage(28, 132);
        // Each side gets half the page: the own pet ends at the middle, where the wild one begins.
        // The figures are squares with a margin of 10 left and right.
        foreach (var (left, figure, whose, name) in (ReadOnlySpan<(float, FoeFigure, Caption, Ribbon)>)[
            (StageGrid.Middle - half, _pet, _yours, _petName), (StageGrid.Middle, _enemy, _wild, _monsterNameText)])
        {
            figure.At(left + 10, 420, half - 20, half - 20);
            whose.At(left, 890, half, 52);
            name.At(left, 940, half, 104).Text.Fill(64, 8, 64, 24).Size = Sizes.Heading;
        }
        _panel.AboveBar(PanelTop);
    }

    protected override void SetBottomContent(FramePanel framePanel) => _offer.FillBar(framePanel, OnCloseClicked);
}

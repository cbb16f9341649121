/*
 * Assembles the parts of a dungeon card and sets their places, while UpdateCard decides later
 * which of them are shown. The constructor nests them in _body and _body in the card, so the
 * card's own Rect can be turned while _body is scaled. SetAssets supplies the pictures and has to
 * run before UpdateCard, which uses _closedForToday. End sets the height, and the frame follows
 * because it fills the body.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonsOverviewCard
{
    /// <summary>
    /// Width also sets the distance between cards in the row, through Step.
    /// </summary>
    public const float Width = 616, Height = 1200;
    /// <summary>
    /// Ends the card above the enter button, which starts at 1024.
    /// </summary>
    private const float HeightAboveNote = 984;

    private readonly Hotspot _body = new() { NoChildDisabledState = true };
    private readonly Image _cover = new(), _chains = new(), _glow = Artwork.Frame("focus");
    private readonly Ribbon _areaName = new();
    private readonly Caption _levelText = new("", 34), _timerText = new("", 46);
    private readonly Component _levelPlate, _timer, _companions;
    private readonly Panel _frame = new();
    private readonly Icon _done = new(Sign.Check, 260);
    private readonly NumberedNotificationHint _keys = new();
    private readonly Paragraph _description = new("", 36) { VerticalAlign = VerticalAlign.Middle };
    private readonly Column _conditionList = new();
    /// <summary>
    /// Two rows at most: Describe leaves out whatever conditions come after the second.
    /// </summary>
    private readonly DungeonCondition[] _conditions = [new(), new()];
    private readonly MainButton _enter = new("dungeon_enter");
    private readonly Image _allies = new() { PreserveAspect = true };
    private Sprite? _closedForToday;

    public DungeonsOverviewCard(DungeonCardType type, GameModel model)
    {
        (Type, _model) = (type, model);
        _areaName.Cloth = type switch
        {
            DungeonCardType.Shadow => Dye.Plum,
            DungeonCardType.SinglePortal or DungeonCardType.Twister => Dye.Royal,
            DungeonCardType.Tower => Dye.Fir,
            _ => Dye.Wine
        };
        _areaName.Text.Settings = LocaSettings.FirstPart;
        // The type's number is the index into Names, as it is for the sprites in SetAssets, so a
        // new type needs an entry at its own place in each.
        _areaName.Text.TextID = Names[(int)type].TitleID;
        _levelPlate = Plate(_levelText.Fill(16, 0, 16, 4));
        _timer = Plate(_timerText.Fill(70, 0, 16, 4), new Icon(Sign.Clock, 50).At(16, 12));
        _companions = Plate(_allies.At(10, -34, 150, 92), new Caption("dungeon_with_companions", 30).Fill(164, 0, 20, 4));
        // Cover and chains share one rectangle, so the overlay lies exactly on the picture. Body
        // and button lead to the same OnCardClicked, which checks the state itself.
        _body.OnClick(OnCardClicked).Fill().With(
            _frame.Fill(), _cover.At(52, 52, 512, 640), _chains.At(52, 52, 512, 640),
            _levelPlate.At(138, 70, 340, 62), _timer.At(148, 330, 320, 76), _done.At(178, 230),
            _companions.Tip("dungeon_companions").At(98, 574, 420, 60), _areaName.At(4, 640, 608, 104),
            _description.Centered().At(60, 750, 496, 264),
            _conditionList.With(new Note("dungeon_opens_when"), _conditions[0], _conditions[1]).At(80, 758, 466, 240),
            _enter.OnClick(OnCardClicked).At(108, 1024, 400, 120), _glow.Fill(-8).Hidden(), _keys.At(556, 40));
        this.With(_body).Sized(Width, Height);
    }

    public void SetAssets(DungeonsOverviewSprites sprites)
    {
        (_cover.Sprite, _chains.Sprite) = (sprites.CardCovers.At((int)Type), sprites.CardClosedOverlays.At((int)Type));
        (_closedForToday, _allies.Sprite) = (sprites.SinglePortalClosedForToday, sprites.FightWithCompanions);
    }

    /// <param name="aboveNote">What is written across the foot of the screen covers nothing of the card.</param>
    public void End(bool aboveNote) => this.Sized(Width, aboveNote ? HeightAboveNote : Height);

    /// <summary>Their tint is the place's, which dyes the wood.</summary>
    private void SetColor(SKColorF color)
    {
        _frame.Node.SetColorOfChildren(color);
        _areaName.Node.SetColorOfChildren(color);
    }

    private static Component Plate(params ReadOnlySpan<Node> parts) => new Image(Artwork.Part("plate")) { Kind = ImageKind.Sliced }.With(parts);
}

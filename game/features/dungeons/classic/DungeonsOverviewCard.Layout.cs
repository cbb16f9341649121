namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonsOverviewCard
{
    public const float Width = 624, Height = 1220;

    private readonly Component _body = new Group();
    private readonly Image _cover = new(), _chains = new(), _glow = Artwork.Frame("focus");
    private readonly Ribbon _areaName = new();
    private readonly Caption _levelText = new("", 38), _timerText = new("", 46);
    private readonly Component _levelPlate, _timer;
    private readonly Icon _companions = new(Sign.Friend, 92) { TakesHits = true }, _done = new(Sign.Check, 260);
    private readonly NumberedNotificationHint _keys = new();
    private readonly Paragraph _description = new("", 36);
    private readonly Note _conditionsTitle = new("dungeon_opens_when");
    private readonly DungeonCondition[] _conditions = [new(), new()];
    private readonly MainButton _enter = new("dungeon_enter");

    public DungeonsOverviewCard(DungeonCardType type, GameModel model)
    {
        (Type, _model) = (type, model);
        _areaName.Cloth = type switch
        {
            DungeonCardType.Shadow or DungeonCardType.Twister => Dye.Plum,
            DungeonCardType.SinglePortal => Dye.Royal,
            DungeonCardType.Tower => Dye.Fir,
            _ => Dye.Wine
        };
        _areaName.Text.Settings = LocaSettings.FirstPart;
        _areaName.Text.TextID = Names[(int)type].TitleID;
        _levelPlate = Plate(_levelText.Fill(16, 0, 16, 4));
        _timer = Plate(_timerText.Fill(70, 0, 16, 4), new Icon(Sign.Clock, 50).At(16, 12));
        var picture = new VantorButton { Transition = Transition.None };
        picture.With(_cover.Fill(), _chains.Fill());
        _cover.TakesHits = true;
        _body.Fill().With(
            new Panel(
                picture.OnClick(OnCardClicked).At(56, 56, 512, 640),
                _levelPlate.At(202, 76, 220, 66), _timer.At(152, 330, 320, 76), _done.At(182, 230), _companions.Tip("dungeon_companions").At(458, 72),
                _areaName.At(6, 640, 612, 104),
                _description.Centered().At(60, 776, 504, 250),
                _conditionsTitle.Centered().At(60, 776, 504, 40), _conditions[0].At(92, 830, 470, 46), _conditions[1].At(92, 886, 470, 46),
                _enter.OnClick(OnCardClicked).At(112, 1046, 400, 120)).Fill(),
            _glow.Fill(-8).Hidden(), _keys.At(566, 40));
        this.With(_body).Sized(Width, Height);
    }

    public void SetAssets(DungeonsOverviewSprites sprites) =>
        (_cover.Sprite, _chains.Sprite) = (sprites.CardCovers.At((int)Type), sprites.CardClosedOverlays.At((int)Type));

    private static Component Plate(params ReadOnlySpan<Node> parts) => new Image(Artwork.Part("plate")) { Kind = ImageKind.Sliced }.With(parts);
}

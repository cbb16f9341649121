namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ToiletScreen
{
    private readonly Backdrop _scene;
    private readonly Image _liquid = new() { Kind = ImageKind.Filled, FillDirection = FillDirection.FromBottom }, _tank = new(), _topLight = new(),
        _chain = new(), _flash = new();
    private readonly SpriteFrameAnimation _pull = new() { Loop = false, AutoPlay = false, TimePerSprite = 0.08f }, _glow = new()
    {
        Loop = false, AutoPlay = false, TimePerSprite = 0.12f
    };
    private readonly DropPlace _bowl = new(Take);
    private readonly Image _tankPlace = new() { Color = SKColors.Transparent, TakesHits = true };
    private readonly Hotspot _chainPlace = new();
    private readonly Caption _aura = new("", 56);

    public ToiletScreen()
    {
        _chainPlace.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill()).Tip("toilet_chain").OnClick(Flush);
        _chain.Node.Add(_pull);
        _flash.Node.Add(_glow);
        _glow.OnAnimationEnded += Refresh;
        _scene = new Backdrop(_liquid, _tank, _topLight, _chain, _flash, _tankPlace.At(1600, 280, 400, 400),
            _chainPlace.At(2030, 290, 140, 500), _bowl.At(1520, 770, 560, 400));
    }

    protected override Node BuildLayout()
    {
        _tankPlace.Node.Add(new ToolTip
        {
            GetText = () => LocaProvider.Localize("toilet_tank", Tavern.ArcaneXP.ToNumberString(), Tavern.ToiletXPNext.ToNumberString(),
                (Tavern.TankFillAmount * 100).ToNumberStringOptionalDecimals())
        });
        return new Stage(
            _scene,
            new Signboard(Sign.Toilet, "toilet_name"),
            new Card(new Note("toilet_aura").Centered().Fill(20, 14, 20, 90), _aura.Fill(20, 60, 20, 14)).Tip("toilet_aura_hint")
                .At(1610, 170, 262, 150),
            new WoodButton("toilet_to_tavern", Sign.Tavern).At(1610, 360, 262, 100).OnClick(OnCloseClicked).WideOnly(),
            new CloseButton().OnClick(OnCloseClicked));
    }
}

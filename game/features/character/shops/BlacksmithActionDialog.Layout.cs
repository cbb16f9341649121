namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class BlacksmithActionDialog
{
    private readonly Ribbon _title = new();
    private readonly Paragraph _text = new("", 34);
    private readonly Slot _thing = new(190) { CanDrop = false };
    private readonly Label _price = new("", 36), _warning = new("smith_is_worn") { Role = Role.Bad },
        _toilet = new("blacksmith_upgrade_toilet_flush_weapon_info") { Role = Role.Quiet };
    private readonly AmountSlider _count = new();
    private readonly WoodButton _payMushrooms = new("smith_pay");
    private readonly MainButton _go = new("smith_go", Sign.Hammer);

    protected override Node BuildLayout() => Dialog.Middle(new Parchment(
        _title.At(235, -44, 640, 104), new Tool(Sign.Close).At(1036, -30).OnClick(OnCloseClicked),
        _thing.At(84, 120),
        _text.At(310, 116, 716, 190),
        _price.At(310, 316, 716, 52),
        _count.OnChange(_ => ShowPrice()).At(310, 384, 716, 60),
        _warning.At(84, 462, 942, 46), _toilet.At(84, 510, 942, 46),
        _payMushrooms.At(84, 584, 440, 100).OnClick(GoForMushrooms),
        _go.At(626, 572, 400, 120).OnClick(Go))).OfScene();
}

/*
 * Lays out the stall: the background, the bonus sign with its tooltip, the active snack, three
 * cards in a row and the button for new goods. BuildLayout only places these and binds the
 * screen's click handlers. What they show is set later through the same fields.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentShopScreen
{
    private const float CardLeft = 32, CardTop = 400, CardStep = 236;

    private readonly Image _shopBackground = new(), _specialOfferDisplay = new();
    private readonly Caption _dailyBonusText = new("", Sizes.Sign);
    private readonly ToolTip _specialOfferTooltip = new();
    private readonly GuildTournamentShopSnackItem[] _snackSelection = [new(), new(), new()];
    private readonly WoodButton _newGoodsButton = new("gt_new_snacks", Sign.Renew) { Price = Price.OneMushroom };

    protected override Node BuildLayout()
    {
        _specialOfferTooltip.GetText = DescribeBonus;
        _specialOfferDisplay.Node.Add(_specialOfferTooltip);
        var stall = new Stage(
            _shopBackground.Fill(),
            _specialOfferDisplay.At(512, 186, 212, 200).With(
                new Paragraph("gt_special", Sizes.Note) { VerticalAlign = VerticalAlign.Middle }.Centered().At(34, 22, 144, 80),
                _dailyBonusText.At(20, 98, 172, 64)),
            BuildActiveSnack(),
            _newGoodsButton.At(BesideSnack, FootTop + 10, 532, 100).OnClick(OnNewGoodsClicked));
        foreach (var (slot, card) in _snackSelection.Index())
        {
            card.SnackClidkedEvent.Bind(OnSnackClicked);
            // The slot only decides the place here, as each card gets the number it reports from
            // Setup. Cards 224 wide at a step of 236 begin at 32, 268 and 504, with 12 between
            // them.
            stall.With(card.At(CardLeft + slot * CardStep, CardTop));
        }
        return stall;
    }
}

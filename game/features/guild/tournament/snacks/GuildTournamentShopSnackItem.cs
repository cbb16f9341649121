/*
 * Shows one snack with its picture, name, number of fights, price and tooltip, and reports clicks
 * by slot number. Setup comes first and stores the slot and the sprites; SetSnack can then run
 * again for each new offer. The small button and the background both end in OnClicked, which
 * raises SnackClidkedEvent and leaves it to the listener whether anything is bought.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One offer of the stall. The whole card is the button, and its tooltip tells what the snack does.</summary>
public sealed class GuildTournamentShopSnackItem : Component, IGround
{
    private const float Width = 224, Height = 356;

    private readonly Image _background = new(), _mainSnackImage = new(), _rays = new(Artwork.Particle("rays_small")) { Color = Rarity.Epic };
    private readonly Paragraph _name = new Paragraph("", Sizes.Note) { VerticalAlign = VerticalAlign.Middle }.Centered();
    private readonly Note _snackAmountText = new Note().Centered();
    private readonly SmallButton _buy = new();
    private readonly ToolTip _snackTooltip = new();
    private readonly VantorButton _backgroundButton;
    private GTInteractionFrameSprites? _sprites;
    private int _index;

    public GuildTournamentShopSnackItem()
    {
        this.Sized(Width, Height).With(
            _background.Fill(), _rays.At(12, -10, 200, 200), _mainSnackImage.At(43, 12, 138, 138),
            _name.At(12, 149, 200, 80), _snackAmountText.At(12, 231, 200, 36), _buy.Fill(14, 272, 14, 12).OnClick(OnClicked));
        _backgroundButton = Node.Add(new VantorButton { Target = _background, Transition = Transition.SpriteSwap }).OnClick(OnClicked);
        Node.Add(_snackTooltip);
    }

    public Roles Roles => Roles.OnParchment;
    /// <summary>Tells the slot.</summary>
    public Signal<int> SnackClidkedEvent { get; } = new();

    /// <summary>
    /// Has to run before SetSnack, as GetSprites reads _sprites without a test for null. Until then
    /// the card would report slot 0.
    /// </summary>
    public void Setup(int index, GTInteractionFrameSprites sprites) => (_index, _sprites) = (index, sprites);

    public void SetSnack(GuildTournamentSnackPurchaseData data, GTSnackSprites sprites, bool canBuy)
    {
        var snack = data.Snack;
        _mainSnackImage.Sprite = sprites.GetSprite(snack.Type);
        GuildTournamentTools.UpdateSnackMaterial(snack, _mainSnackImage);
        GuildTournamentTools.UpdateSnackMaterial(snack, _background);
        _rays.Shown = snack.IsEpic;
        _name.TextID = GuildTournamentLocaHelper.GetSnackTitleTextID(snack.Type);
        _snackAmountText.Text = GuildTournamentLocaHelper.LocalizeFights(snack.Amount);
        string price = GuildTournamentLocaHelper.GetSnackCurrencyString(data);
        // A price out of reach turns red, but nothing is disabled here: the click still has to
        // reach the screen, which answers it with a complaint.
        _buy.Show("gt_buy_for", canBuy ? price : price.MakeRed());
        // The delegate captures this very snack, so it is replaced with each offer. UpdateText
        // comes after it, so that the text is made from the new snack.
        _snackTooltip.GetText = () => GuildTournamentSnackTooltipHelper.GetSnackTooltip(snack, isInActiveSnackSlot: false);
        _snackTooltip.UpdateText();
        (_background.Sprite, _backgroundButton.Sprites) = GetSprites(canBuy, snack.IsEpic);
    }

    /// <summary>
    /// Picks the set of three by rarity first, then the state by price. An offer out of reach looks
    /// inactive both at rest and under the pointer.
    /// </summary>
    public (Sprite Normal, StateSprites Others) GetSprites(bool canBuy, bool isEpic)
    {
        var (card, hover, inactive) = isEpic
            ? (_sprites!.EpicShopCard, _sprites.EpicShopCardHover, _sprites.EpicShopCardInactive)
            : (_sprites!.ShopCard, _sprites.ShopCardHover, _sprites.ShopCardInactive);
        return (canBuy ? card : inactive, new StateSprites { Highlighted = canBuy ? hover : inactive, Pressed = hover, Disabled = inactive });
    }

    public void OnClicked() => SnackClidkedEvent.Raise(_index);
}

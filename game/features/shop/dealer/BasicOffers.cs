/*
 * Shows the mushroom packages as cards and reports the package of a clicked one. Setup fetches the
 * sprites once and has ShowEach match the packages with the cards in _offerItems, making cards
 * through one function and filling them through the other. A card's constructor builds its parts
 * and wires the clicks, while SetItemInfo brings everything that depends on the package and ends
 * in Arrange, which sets the sizes.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The packages of mushrooms, from the smallest to the largest.</summary>
internal sealed class BasicOffers : Columns
{
    private readonly List<BasicOfferItem> _offerItems = [];
    private readonly Action<PaymentPackage> _onOfferItemClicked;

    public BasicOffers(Action<PaymentPackage> onClick) => (_onOfferItemClicked, Narrowest) = (onClick, 340);

    /// <param name="isAlone">No special offer stands above them, so they fill the panel.</param>
    public void Setup(IReadOnlyList<PaymentPackage> packages, string currencyCode, int bonusPercentage, bool isAlone)
    {
        // The sprites must be there at this point: the ! checks nothing, and every card reads its
        // badge and picture from them.
        var sprites = ContentManager.GetContent<BasicOfferSprites>(ContentIdentifierHelper.GetPaymentAssetsIdentifier(typeof(BasicOfferSprites)))!;
        this.ShowEach(_offerItems, packages, () => new BasicOfferItem(_onOfferItemClicked),
            (item, package, _) => item.SetItemInfo(package, currencyCode, bonusPercentage, sprites, isAlone));
    }
}

/// <summary>One package. The whole card is its button.</summary>
internal sealed class BasicOfferItem : Component
{
    private const float Height = 354, HeightAlone = 566, UprightHeight = 376, Margin = 24, Head = 70, NameHeight = 56, Swell = 0.12f;

    private readonly Caption _payout = new Caption("", Sizes.Ribbon).ToLeft(), _name = new(), _bonus = new("", Sizes.Number);
    private readonly StruckAmount _noBonusPayout = new(Dye.Brick);
    private readonly Image _picture = new() { PreserveAspect = true }, _badge = new();
    private readonly SmallButton _buy = new();
    /// <summary>
    /// Null until SetItemInfo has run. The click handler reads it at the moment of the click, so a
    /// card that is filled again reports its newest package.
    /// </summary>
    private PaymentPackage? _package;

    public BasicOfferItem(Action<PaymentPackage> onClick)
    {
        var whole = new Hotspot().OnClick(OnOfferClicked);
        whole.Node.Add(new Temptation(_picture, Swell));
        this.With(whole.Fill().With(new Card(
            _picture, _name,
            _payout.At(Margin, 14, 220, 60), _noBonusPayout.AtRight(22, 26, 100, 36),
            new Seal().AtRight(22, 62, 100, 100).With(_badge.Fill(), _bonus.Fill()),
            _buy.OnClick(OnOfferClicked)).Fill()));

        void OnOfferClicked() => onClick(_package!);
    }

    public void SetItemInfo(PaymentPackage package, string currencyCode, int bonusPercentage, BasicOfferSprites sprites, bool isAlone)
    {
        _package = package;
        // At 0 the plain amount stands alone and the seal's badge and text are hidden. At 20 the
        // card shows the amount with bonus, the plain one as _noBonusPayout, and "+20%" on the
        // seal.
        bool hasBonus = bonusPercentage >= 1;
        _payout.Text = $"{Artwork.InText(Sign.Mushroom)} {(hasBonus ? package.MushroomsWithBonus : package.Mushrooms).ToNumberString()}";
        _noBonusPayout.Show(hasBonus ? package.Mushrooms : null);
        (_badge.Sprite, _bonus.Text) = (sprites.BonusBadge, $"+{bonusPercentage}%");
        _badge.Shown = _bonus.Shown = hasBonus;
        _picture.Sprite = sprites.GetMushroomGuy(package.Mushrooms);
        _name.TextID = IAPLocaHelper.GetBasicOfferNameKey(package.Mushrooms);
        _buy.Show("dealer_buy", IAPLocaHelper.PriceFor(_buy.Text!, package.Price, currencyCode));
        Arrange(hasName: isAlone && ScreenManager.IsLandscape, hasBonus);
    }

    private void Arrange(bool hasName, bool hasBonus)
    {
        float height = hasName ? HeightAlone : ScreenManager.IsPortrait ? UprightHeight : Height;
        // The foot is what the picture must leave free at the bottom: the button and a gap, and
        // with a name another 56 and a gap. The button is 76 high only on a landscape card without
        // a name.
        float button = ScreenManager.IsPortrait || hasName ? 88 : 76, foot = button + Gap.Row + (hasName ? NameHeight + Gap.Row : 0);
        this.High(height);
        _name.Shown = hasName;
        // The picture stays below the amount. It makes way for the seal: downwards on a high card, to the left on a low one.
        if (hasName) _picture.Fill(Margin, Head + (hasBonus ? Gap.Section : 0), Margin, foot);
        else _picture.Fill(Margin, Head, hasBonus ? Margin + Gap.Section : Margin, foot);
        // Top and bottom margins leave exactly NameHeight: height - (height - foot) - (foot - 56)
        // = 56. In the same way the next line leaves the button its own height.
        _name.Fill(Margin, height - foot, Margin, foot - NameHeight);
        _buy.Fill(Margin, height - button - Gap.Row, Margin, Gap.Row);
    }

    /// <summary>Wax is dark, so what stands on it is light.</summary>
    private sealed class Seal : Component, IGround
    {
        public Roles Roles => Roles.OnWood;
    }
}

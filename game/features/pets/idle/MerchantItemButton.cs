/*
 * Shows one slot of the merchant's stock and hands its texts and picture to the purchase dialog.
 * MerchantScreen first calls SetItemType, which picks between a boost, a time skip and a sold
 * sign, then SetMushrooms for the price. Selected switches the glow and the check mark, and Frame
 * makes the picture of a selected offer wobble. Title, Detail and ItemIcon are read back when the
 * player buys, so they have to agree with what the button shows.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One offer of the merchant: a player as the purchase would make him, or an hourglass.</summary>
public sealed class MerchantItemButton : VantorButton, IFrameStep, IGround
{
    private const int HourglassSize = 260;

    /// <summary>
    /// Both pools come from the screen and serve all of its buttons. The musician borrows a glint
    /// from one of them at most and gives it back when he changes pools.
    /// </summary>
    private readonly MaterialPool _pool, _platinPool;
    private readonly Image _background = new() { Kind = ImageKind.Sliced }, _selection = new(), _priceTagImage = new();
    private readonly Image _hourglass = new() { PreserveAspect = true };
    private readonly Icon _check = new(Sign.Check, 76);
    private readonly Musician _musician = new();
    private readonly Group _item = new();
    private readonly Caption _itemTitleText = new(), _mushroomsText = new();
    private readonly Label _daysText = new Label().Centered();
    private readonly ToolTip _tooltip = new();

    public MerchantItemButton(MaterialPool pool, MaterialPool platinPool)
    {
        (_pool, _platinPool, Target) = (pool, platinPool, _background);
        // The captions' lower insets grow with this size just as the button's height does, so
        // their room stays the same: size + 260 - 28 - (size + 180) leaves 52 for the title in
        // either orientation.
        float size = ScreenManager.IsPortrait ? 220 : 300;
        if (ScreenManager.IsPortrait) _itemTitleText.Size = Sizes.Body;
        Node.Add(_tooltip);
        this.High(size + 260).With(
            _background.Fill(), _selection.Fill(10, 80, 10, 110),
            _itemTitleText.Fill(24, 28, 24, size + 180), _daysText.Fill(24, 78, 24, size + 140),
            new Mask().Fill(16).With(_item.Sized(size, size).With(_musician.Fill(), _hourglass.Fill(16))), _check.AtRight(-18, -22, 76, 76),
            _priceTagImage.AtUpperEdge(-size - 144, 216, 76).With(_mushroomsText.Fill(50, 0, 14, 4)));
    }

    public Roles Roles => Roles.OnWood;

    /// <summary><see cref="MerchantItemType.None"/> once it has been sold.</summary>
    public MerchantItemType Type { get; private set; }

    public string Title => _itemTitleText.Text;

    /// <summary>For whom it is, or for how long.</summary>
    public string Detail => _daysText.Text;

    /// <summary>
    /// Null until a first offer has been shown. A sold slot does not set it, and the buy button is
    /// off for such a slot.
    /// </summary>
    public Sprite? ItemIcon { get; private set; }

    public bool Selected
    {
        get => _selection.Shown;
        set
        {
            // Without the loaded sprites the pictures get null instead of failing. The screen sets
            // Selected again on opening and on each change, which fetches them anew.
            var sprites = ContentManager.GetContent<IdleGameShopSprites>();
            (_selection.Shown, _selection.Sprite, _priceTagImage.Sprite) = (value, sprites?.PackageGlow, sprites?.PriceTag);
            _background.Sprite = value ? sprites?.MerchantItemBackgroundHover : sprites?.MerchantItemBackground;
            _check.Shown = value;
            // Frame stops scaling once the selection is gone, so the picture would otherwise stay
            // at whatever size the wobble had reached.
            if (!value) _item.Rect.Scale = new(1);
        }
    }

    /// <summary>Whom a boost is for, from 0.</summary>
    public static int PlayerOf(MerchantItemType type) => ((int)type - 1) % IdleGameScreen.Players;

    /// <param name="moneyUpgrade">How far the income of that player has been raised already.</param>
    public void SetItemType(MerchantItemType type, long moneyUpgrade)
    {
        // This must come first, because ShowBoost and ShowTimeSkip read Type and not the
        // parameter.
        Type = type;
        // Relies on the order of the enum: boosts lie between None and Jump24Hours, with the speed
        // boosts up to SpeedUpgrade10 before the money boosts.
        bool isBoost = type is > MerchantItemType.None and < MerchantItemType.Jump24Hours;
        Interactable = _tooltip.Enabled = _priceTagImage.Shown = type != MerchantItemType.None;
        (_musician.Shown, _hourglass.Shown) = (isBoost, !isBoost);
        if (isBoost) ShowBoost(moneyUpgrade);
        else if (type == MerchantItemType.None)
            (_itemTitleText.TextID, _daysText.Text, _hourglass.Sprite) = ("idle_game_sold", "", Artwork.Of(Sign.Check));
        else ShowTimeSkip();
        // The values are read when the tooltip asks for them, so they follow later changes of the
        // texts.
        _tooltip.GetValues = () => [Title, Detail];
    }

    public void SetMushrooms(long mushrooms) => _mushroomsText.Text = Price.Mushrooms(mushrooms).NotOwed.ToString();

    public void Frame()
    {
        // The two axes are a quarter of a wave apart, so the picture wobbles instead of growing
        // evenly, and it does not exceed its resting size.
        if (Selected) _item.Rect.Scale = new(Wave.Between(0.9f, 1, 5), Wave.Between(0.9f, 1, 5, MathF.PI / 2));
    }

    private void ShowBoost(long moneyUpgrade)
    {
        bool isSpeed = Type <= MerchantItemType.SpeedUpgrade10;
        // Shows the jacket after the purchase: a money boost at 0 raises gives Gold, at 1 or more
        // Platinum. Musician.JacketOf has other limits, as it tells the jacket for the raises
        // already made.
        var jacket = isSpeed ? Jacket.Own : moneyUpgrade < 1 ? Jacket.Gold : Jacket.Platinum;
        int player = PlayerOf(Type);
        _musician.Show(player, jacket, isHired: true);
        // A speed boost passes null, which returns the glint that an earlier money boost in this
        // slot may have taken.
        _musician.Glint(jacket switch { Jacket.Gold => _pool, Jacket.Platinum => _platinPool, _ => null });
        (_musician.IsFast, ItemIcon) = (isSpeed, BandSprites.Player(player, jacket));
        _itemTitleText.TextID = isSpeed ? "idle_game_speed_boost" : "idle_game_money_boost";
        // Players count from 0 but the text keys from 1, so player 2 is named by idle_game_item_3.
        _daysText.Text = LocaProvider.Localize($"idle_game_item_{player + 1}").CutOffAtSpecialChar();
        // Reads the title's key, so the title has to be set before. A speed boost gets
        // idle_game_speed_boost_info, while Platinum has a text of its own.
        _tooltip.ToolTipTextID = jacket == Jacket.Platinum ? "idle_game_money_platin_boost_info" : _itemTitleText.TextID + "_info";
    }

    private void ShowTimeSkip()
    {
        _hourglass.Sprite = ItemIcon = ItemSprites.Large(new(ItemType.Hourglass, 3), HourglassSize);
        (_itemTitleText.TextID, _tooltip.ToolTipTextID) = ("idle_game_time_skip", "idle_game_time_skip_info");
        _daysText.Text = Type switch
        {
            MerchantItemType.Jump24Hours => LocaProvider.Localize("hour_plural", "24"),
            MerchantItemType.Jump3Days => LocaProvider.Localize("days_plural", "3"),
            MerchantItemType.Jump7Days => LocaProvider.Localize("days_plural", "7"),
            _ => ""
        };
    }
}

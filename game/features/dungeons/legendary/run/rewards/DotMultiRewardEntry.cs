/*
 * Shows one found item with a button to take it and one to part with it. The owner calls Show
 * whenever the reward, the lock or the number of finds changes, and Show derives the whole state
 * of the card from its arguments. Clicks change nothing here: they hand the card itself to one of
 * the two given actions, which can read PendingItem from it. Once the reward is handled, the tick
 * replaces the buttons.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One find on its card, with its two fates, or with a tick once it has met one.</summary>
public sealed class DotMultiRewardEntry : ADungeonsOverviewCard
{
    private const float PictureSize = 360;

    private readonly Group _picture = new();
    private readonly RewardItemUI _rewardItemUI = new(PictureSize);
    private readonly Caption _itemName = new() { Wraps = true };
    private readonly SideBySide _checkMark = new(new Icon(Sign.Check, 150));
    private readonly Column _buttonContainer;
    // Beside others the main button takes them all.
    private readonly SmallButton _pocketOne = new("dot_take", Sign.Backpack);
    /// <summary>
    /// Show makes just one of the two take buttons visible, and PocketButton finds the current one
    /// by this button's visibility.
    /// </summary>
    private readonly MainButton _pocketOnly = new("dot_take", Sign.Backpack);
    /// <summary>
    /// Null until the first item has been drawn by ShowPicture.
    /// </summary>
    private Image? _itemGlow;

    public DotMultiRewardEntry(Action<DotMultiRewardEntry> pocket, Action<DotMultiRewardEntry> partWith)
    {
        _pocketOne.OnClick(() => pocket(this)).High(88);
        _pocketOnly.OnClick(() => pocket(this)).High(104);
        PartButton.OnClick(() => partWith(this)).High(88);
        _buttonContainer = new Column(_pocketOne, _pocketOnly, PartButton).Apart(Gap.Sign);
        _picture.With(_rewardItemUI);
        this.With(new Panel().Holding(new Edges(58, 58, 58, 58),
            Flow.InMiddle(PictureSize, PictureSize, _picture), _itemName.Grows(), _buttonContainer, _checkMark.High(184)).Fill());
    }

    /// <summary>
    /// Also tells Show which item the picture belongs to.
    /// </summary>
    public PendingItemReward? PendingItem { get; private set; }
    public WordButton PocketButton => _pocketOnly.Shown ? _pocketOnly : _pocketOne;
    /// <summary>Sells it, or gives it to the witch when she pays more.</summary>
    public SmallButton PartButton { get; } = new() { Destroys = true, NeedsConfirmation = true };
    public Node ItemTransform => _picture;

    /// <summary>
    /// A click anywhere on the card counts as a click on the take button that is shown.
    /// </summary>
    public override void OnCardClicked() => PocketButton.Click();

    /// <param name="isOnly">Nothing else has been found.</param>
    /// <param name="isLocked">An answer of the server is awaited.</param>
    public void Show(GameModel model, PendingItemReward reward, bool isOnly, bool isLocked)
    {
        (_pocketOne.Shown, _pocketOnly.Shown) = (!isOnly, isOnly);
        var item = reward.Item;
        // The picture is drawn anew only for another item. The comparison needs the former reward,
        // so PendingItem may be replaced only afterwards; at the first call it is null and the
        // picture is drawn.
        if (PendingItem?.Item != item) ShowPicture(model, item);
        PendingItem = reward;
        _itemName.Text = ItemLocaHelper.GetName(item);
        _itemName.Color = reward.Handled ? Roles.OnWood[Role.Disabled] : Dye.Pale(Rarity.Of(item));
        (_picture.Alpha, _checkMark.Shown) = (reward.Handled ? 0.4f : 1, reward.Handled);
        _buttonContainer.Shown = !reward.Handled;
        _itemGlow?.Shown = !reward.Handled;
        // PocketButton depends on which button is shown, so the visibility has to be set before
        // this line. A lock blocks both fates, and so does a reward that has been handled.
        PocketButton.Interactable = PartButton.Interactable = !isLocked && !reward.Handled;
        // A full backpack gives the take button its reason for refusal; an empty text means that
        // nothing stands in the way.
        PocketButton.Hindrance = model.Players.Own.OwnInventory.InventoryFull ? LocaProvider.Localize("error_need_a_free_slot_text") : "";
        // The witch comes first, even if the item could also be sold, and multiplies its coins by
        // PayFactor. What neither she nor a sale takes is given away, and the price still shows
        // the item's own coins.
        bool isForWitch = ItemActionHelper.CanThrowIntoCauldron(item, model);
        PartButton.TextID = isForWitch ? "dot_to_witch" : ItemActionHelper.CanSell(item) ? "sell" : "give_away";
        PartButton.Price = Price.Coins(item.Coins * (isForWitch ? Cauldron.PayFactor : 1)).NotOwed;
    }

    private void ShowPicture(GameModel model, Item item)
    {
        _rewardItemUI.SetItem(model, item);
        _itemGlow = new Image(Artwork.Particle("glow")) { Color = Rarity.Of(item).WithAlpha(128) }.Fill(8);
        // Index 1 puts the glow directly over the frame's first child and under the others.
        _rewardItemUI.Frame?.Node.AddChild(_itemGlow).SiblingIndex = 1;
    }
}

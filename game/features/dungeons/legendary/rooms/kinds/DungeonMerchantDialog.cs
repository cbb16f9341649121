/*
 * Shows the offers of the blessing shop or the curse shop, lets the player mark one and passes the
 * deal to the room. Setup has to run before OnStartMerchant, because texts, card looks and prices
 * depend on the shop type it stores. The marked index is kept in the ShopRoom and read back
 * through Selected, so both must change together. Confirming closes the dialog and calls the
 * room's OnLeftClicked; a reroll asks the server and refills the same cards.
 */
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The offers of either merchant.</summary>
public sealed class DungeonMerchantDialog : RoomDialog
{
    private const string BuffShopNameLoca = "dot_shop_name", DebuffShopNameLoca = "dot_debuff_shop_name", BuffShopChooseLoca = "choose_one",
        DebuffShopChooseLoca = "choose_one_debuff";

    private readonly DungeonShopOffer[] _merchantBuff = [.. Enumerable.Range(0, Places).Select(_ => new DungeonShopOffer())];
    private readonly WoodButton _merchantRerollButton = new("dot_shop_reroll") { Price = Price.OneMushroom };
    private DungeonStep _shopType;
    private bool _isRerolling;

    /// <summary>
    /// Each place takes a card and a gap, and the gap after the last card is taken off again: n
    /// cards need n - 1 gaps.
    /// </summary>
    public DungeonMerchantDialog(DungeonRoomScreen roomScreen) : base(roomScreen) => LayOut(Places * OfferStep - Gap.Sign,
        [.. _merchantBuff.Select((offer, i) =>
            offer.OnClick(() => OnMerchantBuffClicked(i)).At(Inset, BodyTop + i * OfferStep, Inner, DungeonShopOffer.Height).Node)],
        _merchantRerollButton.OnClick(OnMerchantRerollClicked));

    /// <summary>New offers asked for since the last purchase or leave.</summary>
    public int RerollCount { get; set; }

    protected override int Selected => Room?.SelectedMerchantOffer ?? -1;

    private static float OfferStep => DungeonShopOffer.Height + Gap.Sign;

    private ShopRoom? Room => RoomScreen.CurrentRoom as ShopRoom;
    private Dungeons Dungeons => RoomScreen.GameModel.Dungeons;
    private bool SellsBuffs => _shopType == DungeonStep.Special_Merchant;

    public void Setup(DungeonStep shopType)
    {
        (_shopType, _isRerolling) = (shopType, false);
        (Title.Text.TextID, Choose.Text.TextID, Confirm.TextID) =
            SellsBuffs ? (BuffShopNameLoca, BuffShopChooseLoca, "buy") : (DebuffShopNameLoca, DebuffShopChooseLoca, "ok");
        (Title.Cloth, _merchantRerollButton.Shown) = (SellsBuffs ? Dye.Wine : Dye.Plum, SellsBuffs);
        foreach (var offer in _merchantBuff) offer.Init(shopType);
    }

    /// <summary>
    /// Opening twice would repeat the sound and clear the player's mark, so a dialog already shown
    /// is left as it is.
    /// </summary>
    public void OnStartMerchant()
    {
        if (Shown) return;
        SoundPlayer.LoadAndPlay(DotSounds.MerchantOpen, SoundType.Effect, 0.75f);
        MerchantShowOffer();
        Open();
    }

    public void OnCancleMerchant()
    {
        ResetMerchantSelection();
        PutAway();
        RoomScreen.OfferChoicesAgain();
    }

    /// <summary>Not while new offers are on their way: the room could send nothing meanwhile.</summary>
    public override void Cancel()
    {
        if (!_isRerolling || !RoomScreen.Visible) OnCancleMerchant();
    }

    protected override void Select(int index) => OnMerchantBuffClicked(index);
    protected override void OnConfirmed() => OnMerchantBuyButtonClicked();

    /// <summary>
    /// Fills the cards from Dungeons on opening, after a reroll and after a failed one. It also
    /// ends the reroll state, so clicks and the reroll button work again.
    /// </summary>
    private void MerchantShowOffer()
    {
        _isRerolling = false;
        foreach (var (i, slot) in _merchantBuff.Index())
        {
            var item = Dungeons.MerchantItems.ElementAtOrDefault(i);
            // A card without an item is hidden, and OnMerchantBuffClicked ignores hidden cards, so
            // no index without an offer can be marked.
            slot.Shown = item.Type != DungeonBuffType.None;
            if (slot.Shown) slot.Setup(item, Dungeons.Keys, _shopType);
        }
        ResetMerchantSelection();
        _merchantRerollButton.Interactable = true;
        // The gift text needs at least two items, the first two of them free: key prices 0, 0, 5
        // match, while 0, 3, 0 do not.
        _merchantRerollButton.Hindrance = Dungeons.MerchantItems is [{ KeyPrice: 0 }, { KeyPrice: 0 }, ..]
            ? LocaProvider.Localize("dot_shop_gift")
            : "";
    }

    private void ResetMerchantSelection()
    {
        foreach (var offer in _merchantBuff) offer.SetSelectionState(false);
        (Confirm.Interactable, Confirm.Price) = (false, Price.Free);
        Room?.SelectedMerchantOffer = -1;
    }

    /// <summary>
    /// Clicks on the marked card, on a hidden one or during a reroll change nothing. A blessing
    /// puts its key price on the confirm button; a curse puts 0 there, since it pays keys instead.
    /// </summary>
    private void OnMerchantBuffClicked(int index)
    {
        if (index == Selected || _isRerolling || !_merchantBuff[index].Shown) return;
        // The reset must come first, as it writes -1 into the room and would wipe out the new
        // index.
        ResetMerchantSelection();
        Room?.SelectedMerchantOffer = index;
        _merchantBuff[index].SetSelectionState(true);
        (Confirm.Interactable, Confirm.Price) = (true, Price.Of(Good.Keys, SellsBuffs ? Dungeons.MerchantItems[index].KeyPrice : 0));
    }

    /// <summary>
    /// Unlike OnCancleMerchant this does not reset the selection, so the room still holds the index
    /// when OnLeftClicked runs.
    /// </summary>
    private void OnMerchantBuyButtonClicked()
    {
        PutAway();
        Room?.OnLeftClicked();
    }

    private void OnMerchantRerollClicked()
    {
        if (GameLoop.Current.Pointer.IsDoubleClick) return;
        RoomScreen.Release();
        (_isRerolling, Confirm.Interactable, _merchantRerollButton.Interactable) = (true, false, false);
        // Success counts the reroll and shows the new offers. Recovery shows whatever Dungeons
        // holds without counting, which also unlocks the dialog.
        RoomScreen.SendOrRecover(new DungeonInteractRequest(DungeonInteractionType.MerchantReroll), () =>
        {
            RerollCount++;
            MerchantShowOffer();
        }, holdBack: false, recover: _ => MerchantShowOffer());
    }
}

/*
 * Runs the side room of both merchants, with Type deciding which request, warning and report
 * apply. The dialog is opened by OnLeftArrow, and OnInteract then sends the chosen offer with
 * OnBought as the callback. OnBought reports the deal, refreshes keys and buffs in the Hud and
 * leaves, after the health step if a potion was bought. Refusing goes through OnIgnore and
 * SendIgnoreRequest. Both ways out share the dialog's RerollCount, which Report reads before it is
 * set back to 0.
 */
using System.Globalization;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One merchant sells blessings for keys; his brother pays keys to whoever takes a curse.</summary>
public sealed class ShopRoom(DungeonRoomScreen screen, RoomOverlay specialOverlay01, DungeonMerchantDialog merchantDialog) : ASideRoom(screen)
{
    /// <summary>Below 0 while none is chosen.</summary>
    public int SelectedMerchantOffer { get; set; } = -1;

    private bool SellsBuffs => Type == DungeonStep.Special_Merchant;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.RightDoorRoom;
        specialOverlay01.Show(Sprites, 0);
        merchantDialog.Setup(Type);
    }

    public override void OnLeftArrow() => merchantDialog.OnStartMerchant();
    public override void LeaveRoom() => WalkStraightTo(ZoomPoints.SpecialRight, ZoomPoints.SpecialLeft);

    public override void OnInteract()
    {
        // An offer must have been chosen by now: the initial -1 is no index into the offers.
        var offer = Dungeons.MerchantItems[SelectedMerchantOffer];
        Screen.SendFromDialog(SellsBuffs ? BuyBuff(offer) : BuyDebuff(offer), () => OnBought(offer));
    }

    /// <summary>In their first run, heroes are asked whether they mean it.</summary>
    public override void OnIgnore()
    {
        // The warning needs both no complete run and the merchant who sells blessings. Cancelling
        // or closing it leads back to the merchant, and nothing is sent.
        if (Dungeons.CompleteRuns > 0 || !SellsBuffs) SendIgnoreRequest();
        else new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "dot_shop_leave_warning_title",
            ContentTextID = "dot_shop_leave_warning_text",
            OkTextID = "dot_shop_leave",
            CancelTextID = "cancel",
            Sign = Sign.Key,
            OKAction = SendIgnoreRequest,
            CancelAction = merchantDialog.OnCancleMerchant,
            CloseAction = merchantDialog.OnCancleMerchant,
        }).Execute();
    }

    private static DungeonMerchantBuyRequest BuyBuff(DungeonMerchantItem offer) => new(offer.Type, offer.KeyPrice);
    private static DungeonDebuffMerchantBuyRequest BuyDebuff(DungeonMerchantItem offer) => new(offer.Type, offer.KeyPrice);

    private void SendIgnoreRequest()
    {
        Report("ignore");
        merchantDialog.RerollCount = 0;
        // Calls the base method because this class's own OnIgnore would ask the first-run question
        // again.
        base.OnIgnore();
    }

    private void OnBought(DungeonMerchantItem offer)
    {
        LogSelection(offer.Type, offer.KeyPrice);
        SoundPlayer.LoadAndPlay(DotSounds.MerchantBuy, SoundType.Effect, 0.75f);
        Hud.SetKeyValue(Dungeons.Keys, fx: true);
        // What is free leaves the last change of the keys standing in the model.
        if (offer.KeyPrice > 0) DotTools.ShowKeys(ZoomPoints.Center, Dungeons, DungeonInfo, Dungeons.Keys - Dungeons.KeysLast);
        Hud.UpdateBuffs(Dungeons.Buffs, Dungeons.Debuffs);
        if (!LessAnimations) Screen.Run(Hud.HighlightBuff(offer.Type, Dungeons));
        // A potion keeps the hero here until the health step has been shown; other goods let him
        // leave at once.
        if (offer.Type == DungeonBuffType.Potion) Screen.Run(SpecialGetHealth());
        else LeaveRoom();
    }

    private IEnumerator<Wait> SpecialGetHealth()
    {
        SoundPlayer.StopVoice();
        yield return ShowHealthStep();
        LeaveRoom();
    }

    private void LogSelection(DungeonBuffType type, int price)
    {
        // A potion for 3 keys is reported as "potion_3", whatever the culture of the device.
        Report(string.Create(CultureInfo.InvariantCulture, $"{type.ToString().ToLowerInvariant()}_{price}"));
        if (SellsBuffs) merchantDialog.RerollCount = 0;
    }

    private void Report(string choice)
    {
        if (SellsBuffs) HZAnalytics.NewDesignEvent(GAConstants.buff_merchant + choice, merchantDialog.RerollCount);
        else HZAnalytics.NewDesignEvent(GAConstants.debuff_merchant + choice);
    }
}

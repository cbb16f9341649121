/*
 * Lets the player pocket, sell or throw into the cauldron what a dungeon run has left waiting,
 * singly or all at once. The list in Dungeons is the only record: clicks send requests, and when
 * Dungeons reports a change, HandleChanges draws cards and buttons anew from it. Once nothing is
 * left unhandled, a short delay runs and the screen closes itself. OnOpenScreen fills the cards
 * before it lays them out, and HandleChanges relies on the scroll state set there.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What has been found waits here until each thing has been pocketed, sold or given to the witch.</summary>
public sealed partial class DotMultiRewardScreen : ADungeonsOverviewScreen<DotMultiRewardProperties, DotMultiRewardEntry>
{
    private const DragDropArea Area = DragDropArea.DOTMultiRewardScreen;
    private const float ClosingDelay = 1;

    private Sequence? _closing;
    private WordButton? _asking;

    public override ScreenType Type => ScreenType.DotMultiReward;
    public override bool ComesBack => true;
    /// <summary>
    /// Rewards beyond the third have no card, yet they stay in Unhandled, so the buttons for all
    /// cover them too.
    /// </summary>
    protected override int AmountOfCards => Math.Min(Rewards.Count, OverviewCards.Length);
    protected override float ShortPull => float.PositiveInfinity;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(DotModeSprites)), ContentIdentifierHelper.GetIdentifier(typeof(DotUISprites))];

    /// <summary>The run does not go on while something waits, so whoever leaves it lying leaves the room as well.</summary>
    public override ACommand AfterCloseClickedAction =>
        Dungeons.PendingItemsLeft ? new LeaveScreenAction() : new ExecuteActionAction(Properties.OnAllItemsHandled);

    private Dungeons Dungeons => GameModel.Dungeons;
    private List<PendingItemReward> Rewards => Dungeons.PendingItemRewards;
    /// <summary>
    /// A new list at each read, so a caller that needs the state from before a request has to keep
    /// its own copy.
    /// </summary>
    private List<PendingItemReward> Unhandled => Rewards.FindAll(reward => !reward.Handled);
    /// <summary>
    /// What the witch takes counts PayFactor times: things of 10 and 20 coins, the second for her,
    /// make 10 + 20 * PayFactor. With nothing unhandled the sum is 0.
    /// </summary>
    private long SellAllValue => Unhandled.Sum(reward => reward.Item.Coins * (IsForWitch(reward) ? Cauldron.PayFactor : 1));

    protected override void RegisterEvents() => Listen(Dungeons, HandleChanges);

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // A delay still running from an earlier opening would otherwise close the screen that has
        // just been opened.
        _closing?.Stop();
        FloatingTextManager.HideAll();
        PanelManager.Instance?.DungeonUIPanel.DungeonCursor.SetIcon(DotIconType.None);
        string title = LocaProvider.Localize("reward_dialog_title");
        _banner.SetSprites(Dungeons.IsUltimate);
        _banner.SetTitle(Dungeons.IsUltimate ? $"{title} {LocaProvider.Localize(DotLocaConstants.ULTIMATE_MODE_NAME)}" : title);
        _description.Words.TextID = Rewards.Count < 2 ? DotLocaConstants.DOT_REWARD_TEXT : DotLocaConstants.DOT_MULTI_REWARD_TEXT;
        if (Rewards.Count > OverviewCards.Length) Log.Warning("More Rewards than reward entries!");
        var sprites = ContentManager.GetContent<DotUISprites>()!;
        (_shrine.Picture.Sprite, _rays.Sprite) = (sprites.GemOfFateSelectionBackground, sprites.GemOfFateSelectionGlow);
        SetRewards();
        LayOutCards();
        // Integer division picks the card: the middle one of three, the second of two, the only
        // one of one.
        ShowCard(AmountOfCards / 2, atOnce: true);
    }

    public override void OnAfterOpenedScreen()
    {
        if (Properties.Animate) PopIn();
        // If all was handled before the screen opened, no further change may come, so this call is
        // what starts the closing.
        HandleChanges();
    }

    public override void Frame()
    {
        base.Frame();
        KeepOneQuestion();
        TurnRays();
    }

    /// <summary>
    /// Cards and buttons depend on IsAsking, so they are locked while a request is under way and
    /// freed after it.
    /// </summary>
    protected override void OnAskingChanged() => SetRewards();

    protected override void SetBottomContent(FramePanel framePanel) => _backpack.AddTo(framePanel);

    protected override void UpdateCardAlpha(int card, int selected) { }

    /// <summary>
    /// With a single reward the buttons for all are hidden, so the key goes to the first card
    /// instead.
    /// </summary>
    protected override void EnterPressed() => (Rewards.Count > 1 ? _pocketAllButton : OverviewCards[0].PocketButton).Click();

    private void HandleChanges()
    {
        SetRewards();
        if (ScreenManager.IsPortrait) UpdateNavigation();
        // When the card in view has just been handled, the carousel moves on to the first one
        // still waiting. Without the carousel all cards are in view and nothing needs to move.
        if (CardScroll.Horizontal && Rewards.ElementAtOrDefault(CurrentCardIndex) is { Handled: true } && Dungeons.PendingItemsLeft)
            ShowCard(Rewards.FindIndex(reward => !reward.Handled), atOnce: false);
        // Several changes may arrive during the delay. The check for a playing sequence keeps them
        // from starting a second one.
        if (Dungeons.PendingItemsLeft || _closing is { IsPlaying: true }) return;
        _closing = new Sequence().Call(ClosingDelay, Close);
        _closing.Play(this);
    }

    private void SetRewards()
    {
        // Entries without a reward are only hidden. Show must not run for them, since Rewards[i]
        // would be out of range.
        foreach (var (i, entry) in OverviewCards.Index())
        {
            entry.Shown = i < Rewards.Count;
            if (entry.Shown) entry.Show(GameModel, Rewards[i], isOnly: Rewards.Count == 1, IsAsking);
        }
        var unhandled = Unhandled;
        _rays.Shown = Rewards.Take(AmountOfCards).Any(reward => reward.Item.IsEpic);
        _sellAllButton.Shown = _pocketAllButton.Shown = Rewards.Count > 1;
        // Both click handlers read Unhandled[0], so these buttons have to stay locked while
        // nothing is unhandled.
        _sellAllButton.Interactable = _pocketAllButton.Interactable = unhandled.Count > 0 && !IsAsking;
        // After the last thing is gone, text and price stay as they were instead of turning to
        // "dump_all" during the closing delay.
        if (unhandled.Count > 0)
            (_sellAllButton.TextID, _sellAllButton.Price) = (SellAllValue < 1 ? "dump_all" : "sell_all", Price.Coins(SellAllValue).NotOwed);
        // Pocketing all needs a slot for each thing: with three waiting and two slots free the
        // button is hindered, though single cards may still be pocketed.
        bool hasRoom = GameModel.Players.Own.OwnInventory.FreeStorageSlots >= unhandled.Count;
        _pocketAllButton.Hindrance = hasRoom ? "" : LocaProvider.Localize("error_need_a_free_slot_text");
        _backpack.Refresh();
    }

    /// <summary>When another button asks for confirmation, the one before takes its question back.</summary>
    private void KeepOneQuestion()
    {
        if (_asking is { IsAsking: false }) _asking = null;
        foreach (var button in _confirmedButtons)
        {
            if (!button.IsAsking || button == _asking) continue;
            // Setting the text anew, even to the same value, is what takes the question back. If A
            // asks and then B, the loop passes over A as the known one, finds B, resets A and
            // remembers B.
            _asking?.TextID = _asking.TextID;
            _asking = button;
            return;
        }
    }

    /// <summary>
    /// Does nothing if the card holds no reward or the item menu offers no pocket action. The
    /// action itself comes from that menu, not from here.
    /// </summary>
    private void Pocket(DotMultiRewardEntry entry)
    {
        if (entry.PendingItem is not { } reward || !MenuOf(reward).TryGetPocketContextEntry(out var pocket, allowNullAction: false)) return;
        Report(GAConstants.button_decision_pocket, reward, withMode: true);
        Ask(new ExecuteActionAction(pocket.Action));
    }

    private void PartWith(DotMultiRewardEntry entry)
    {
        if (entry.PendingItem is not { } reward) return;
        var menu = MenuOf(reward);
        // The callback must be on the menu before its action runs. Upright, no card is passed, so
        // the gold appears in the centre.
        menu.OnSellResponseCallback = (response, coins) => ShowGold(response, coins, ScreenManager.IsPortrait ? null : entry);
        Report(IsForWitch(reward) ? GAConstants.button_decision_cauldron : GAConstants.button_decision_sell, reward, withMode: true);
        // The witch is tried first; selling or dumping is asked for only if she has no entry for
        // the thing.
        if (menu.TryGetDotWitchContextEntry(out var sale) || menu.TryGetDotSellAndDumpContextEntry(out sale))
            Ask(new ExecuteActionAction(sale.Action));
    }

    private void OnPocketAllClicked()
    {
        Report(GAConstants.button_decision_pocketall, Unhandled[0], withMode: false);
        MoveAll(DragDropArea.Backpack, SoundPaths.Backpack, then: null);
    }

    private void OnSellAllClicked()
    {
        // Both are read before the request goes out. Once the things are handled they drop out of
        // Unhandled, and the sum would be 0 when the answer comes.
        var (unhandled, value) = (Unhandled, SellAllValue);
        // If a single thing is left, the gold rises from its card; with more there is no one card
        // to name, and null means the centre.
        var card = unhandled is [var only] ? Array.Find(OverviewCards, entry => entry.Shown && entry.PendingItem == only) : null;
        string deed = unhandled.Exists(IsForWitch) ? GAConstants.button_decision_sellallcauldron : GAConstants.button_decision_sellall;
        Report(deed, unhandled[0], withMode: false);
        MoveAll(DragDropArea.WeaponShop, SoundPaths.Sale, response => ShowGold(response, value, card));
    }

    private void MoveAll(DragDropArea target, string sound, Action<Response>? then)
    {
        var request = new PlayerItemMoveMultipleRequest(Area, target);
        foreach (var reward in Unhandled) request.AddItem(reward);
        // The sound plays only on success, but then is called with any answer, so it has to check
        // for success itself, as ShowGold does.
        Ask(request, response =>
        {
            if (response.Success) SoundPlayer.LoadAndPlay(sound, SoundType.Effect);
            then?.Invoke(response);
        });
    }

    private static void ShowGold(Response response, long coins, DotMultiRewardEntry? card)
    {
        // Things that were dumped bring no coins, and so no text.
        if (response.Success && coins > 0)
            DotTools.ShowText(card?.ItemTransform ?? FloatingTextManager.Center, ResourceLocaHelper.LocalizeCoinsIconFirst(coins));
    }

    /// <summary>
    /// The name is joined from deed, rarity and, for single things, mode. The buttons for all pass
    /// the first unhandled reward, so that one alone decides between epic and normal.
    /// </summary>
    private void Report(string deed, PendingItemReward reward, bool withMode)
    {
        string mode = !withMode ? "" : Dungeons.IsUltimate ? GAConstants.ultimate : GAConstants.standard;
        HZAnalytics.NewDesignEvent(deed + (reward.Item.IsEpic ? GAConstants.epic : GAConstants.normal) + mode, Dungeons.CompleteRuns);
    }

    private bool IsForWitch(PendingItemReward reward) => ItemActionHelper.CanThrowIntoCauldron(reward.Item, GameModel);

    private static ItemContextMenuHelper MenuOf(PendingItemReward reward) =>
        new(Area, reward.SlotIndex, reward.Item, ItemContextMenuFlags.SellAndDump | ItemContextMenuFlags.Witch);
}

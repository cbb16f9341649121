/*
 * Lets features notify each other without knowing one another: a listener subscribes to an event
 * on the shared instance, and a sender calls the matching On method, which raises it. Handlers run
 * at once, on the sender's thread and in the order in which they subscribed, before that method
 * returns. Nothing is stored, so a late subscriber hears nothing of earlier events.
 */
namespace VantorGames.HarnockAndZindle.Common.Messaging;

/// <summary>What one feature tells all others. Raising an event that nobody listens to does nothing.</summary>
public sealed class EventBus : SingletonBehaviour<EventBus>
{
    /// <summary>
    /// The item can be null, so a listener must check it before use.
    /// </summary>
    public event Action<Item?, DragDropArea, int>? OnActiveItemChangedEvent;
    public event Action<int>? OnGemFoundEvent;
    public event Action<Unlock>? OnUnlockFoundInGemMineEvent;
    public event Action? OnGoldenFrameBoughtEvent;
    public event Action<Item>? OnItemStartDragEvent;
    public event Action<Item, DragDropArea>? OnItemDroppedEvent;
    /// <summary>
    /// Carries a player by its signature, unlike OnPlayerSwitchedEvent, where null has a meaning.
    /// </summary>
    public event Action<Player>? OnPreLogoutEvent;
    /// <summary>Nobody after a logout.</summary>
    public event Action<Player?>? OnPlayerSwitchedEvent;
    /// <summary>Time, player and text.</summary>
    public event Action<string, string, string>? OnWhisperMessageEvent;
    /// <summary>
    /// First whether these are the initial messages, then how many are new.
    /// </summary>
    public event Action<bool, int>? OnChatMessagesReceivedEvent;
    /// <summary>
    /// The text is empty, not null, when the sender gives no additional information.
    /// </summary>
    public event Action<bool, string>? OnIsLoadingEvent;
    public event Action<CompanionType>? OnCompanionChangedEvent;
    public event Action<Pet>? OnPetChangedEvent;
    public event Action? OnPlayerLevelUpEvent;
    /// <summary>
    /// Gold first, then mushrooms.
    /// </summary>
    public event Action<long, int>? OnSetShellGamerBetEvent;
    public event Action<int>? OnAchievementUnlockedEvent;
    public event Action<Unlock[]>? OnNewFeatureUnlockedEvent;
    public event Action? OnFeatureUnlocksChangedEvent;
    public event Action<WebReply>? OnRequestErrorEvent;
    /// <summary>
    /// From here on the events lack the On prefix, and some differ further from their methods:
    /// OnSetWorld raises WorldSetEvent, and OnPaymentSuccess raises PaymentSuccess. Keep this in
    /// mind when searching for senders.
    /// </summary>
    public event Action? MountEndedEvent;
    public event Action<long>? NewSystemMessageEvent;
    public event Action? ChestClickedEvent;
    public event Action<string>? WorldSetEvent;
    /// <summary>
    /// All listeners get the same array, so one that edits it changes what the later ones see; copy
    /// it first.
    /// </summary>
    public event Action<long[]>? RewardReceivedEvent;
    /// <summary>
    /// Buffs come first, then debuffs. Both have the same type, so the compiler does not notice a
    /// swap.
    /// </summary>
    public event Action<DungeonBuffType[], DungeonBuffType[]>? HighlightUsedBuffsEvent;
    public event Action<string>? PaymentSuccess;
    /// <summary>
    /// In order: whether to show an error dialog, whether the user cancelled, the dialog's title
    /// and its text.
    /// </summary>
    public event Action<bool, bool, string, string>? PaymentFailure;

    /// <summary>
    /// C# lets only the declaring class raise an event, so senders need these methods. An exception
    /// in one handler keeps the later ones from running and reaches the sender.
    /// </summary>
    public void OnActiveItemChanged(Item? item, DragDropArea origin, int slot) => OnActiveItemChangedEvent?.Invoke(item, origin, slot);
    /// <param name="slot">In the backpack, from 0.</param>
    public void OnGemFound(int slot) => OnGemFoundEvent?.Invoke(slot);
    public void OnUnlockFoundInGemMine(Unlock unlock) => OnUnlockFoundInGemMineEvent?.Invoke(unlock);
    public void OnGoldenFrameBought() => OnGoldenFrameBoughtEvent?.Invoke();
    public void OnItemStartDrag(Item item) => OnItemStartDragEvent?.Invoke(item);
    public void OnItemDropped(Item item, DragDropArea area) => OnItemDroppedEvent?.Invoke(item, area);
    public void OnPreLogout(Player player) => OnPreLogoutEvent?.Invoke(player);
    public void OnPlayerSwitched(Player? player) => OnPlayerSwitchedEvent?.Invoke(player);
    public void OnWhisperMessage(string timestamp, string player, string message) => OnWhisperMessageEvent?.Invoke(timestamp, player, message);
    public void OnChatMessagesReceived(bool isInitial, int newMessageCount) => OnChatMessagesReceivedEvent?.Invoke(isInitial, newMessageCount);
    public void OnIsLoading(bool start, string additionalInfo = "") => OnIsLoadingEvent?.Invoke(start, additionalInfo);
    public void OnCompanionChanged(CompanionType companion) => OnCompanionChangedEvent?.Invoke(companion);
    public void OnPetChanged(Pet pet) => OnPetChangedEvent?.Invoke(pet);
    public void OnPlayerLevelUp() => OnPlayerLevelUpEvent?.Invoke();
    public void OnSetShellGamerBet(long gold, int mushrooms) => OnSetShellGamerBetEvent?.Invoke(gold, mushrooms);
    public void OnAchievementUnlocked(int achievement) => OnAchievementUnlockedEvent?.Invoke(achievement);
    public void OnNewFeatureUnlocked(Unlock[] unlocks) => OnNewFeatureUnlockedEvent?.Invoke(unlocks);
    public void OnFeatureUnlocksChanged() => OnFeatureUnlocksChangedEvent?.Invoke();
    public void OnRequestError(WebReply reply) => OnRequestErrorEvent?.Invoke(reply);
    public void OnMountEnded() => MountEndedEvent?.Invoke();
    public void OnNewSystemMessage(long messageID) => NewSystemMessageEvent?.Invoke(messageID);
    public void OnChestClicked() => ChestClickedEvent?.Invoke();
    public void OnSetWorld(string server) => WorldSetEvent?.Invoke(server);
    public void OnRewardReceived(long[] reward) => RewardReceivedEvent?.Invoke(reward);
    public void OnHighlightUsedBuffs(DungeonBuffType[] usedBuffs, DungeonBuffType[] usedDebuffs) =>
        HighlightUsedBuffsEvent?.Invoke(usedBuffs, usedDebuffs);
    public void OnPaymentSuccess(string itemNameKey) => PaymentSuccess?.Invoke(itemNameKey);
    public void OnPaymentFailure(bool showErrorDialog, bool isCancelledByUser, string dialogTitle, string dialogText) =>
        PaymentFailure?.Invoke(showErrorDialog, isCancelledByUser, dialogTitle, dialogText);
}

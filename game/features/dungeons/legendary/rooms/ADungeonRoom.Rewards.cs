/*
 * Collects what a room has yielded and replays it before the hero leaves. Loot picks a display by
 * the current step, sends the request, and runs the display once the reply is in. Items take their
 * own path through CollectItem and ShowLoot, which can hand over to the multi reward screen; that
 * screen comes back through LeaveAfterMultiRewardScreen into Loot. The displays run as steps on
 * the screen and lead to LeaveRoom, which each kind of room defines.
 */
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How what a room has yielded is collected and shown. Every display ends with leaving the room.</summary>
public abstract partial class ADungeonRoom
{
    /// <summary>
    /// Compared letter for letter with the error message of the reply; if the two differ, the
    /// backpack dialog does not open.
    /// </summary>
    private const string BackpackFull = "need a free slot";
    private const float RewardSeconds = 0.7f, ReadingSeconds = 1.8f;
    private const int FlyingCoins = 7;

    /// <summary>
    /// Steps that differ only in item type, picture and sound; Loot looks them up here and passes
    /// them to ShowResourceLoot.
    /// </summary>
    private static readonly Dictionary<DungeonStep, (ItemType Type, int Picture, string Sound)> Resources = new()
    {
        [DungeonStep.LootLuckyCoins] = (ItemType.Potion, ItemPictures.LuckyCoins, SoundPaths.HarvestGold),
        [DungeonStep.LootSouls] = (ItemType.Potion, ItemPictures.Souls, SoundPaths.HarvestSouls),
        [DungeonStep.LootMetal] = (ItemType.Potion, ItemPictures.Metal, "sounds/misc/loot_metal"),
        [DungeonStep.LootArcane] = (ItemType.Potion, ItemPictures.Arcane, DotSounds.Arcane),
        [DungeonStep.LootHourglasses] = (ItemType.Hourglass, 1, "sounds/misc/loot_hourglass"),
    };

    /// <summary>The beaten foe still falls, and what he leaves must not cover that.</summary>
    protected virtual bool IsFoeFalling => false;

    /// <summary>In a room that was left right after its fight, the step that announced the things is still to be collected.</summary>
    public void LeaveAfterMultiRewardScreen() => Loot();

    /// <summary>Collects the current step. What is shown is the value that it had before the reply.</summary>
    protected void Loot()
    {
        // Copied before anything is sent, since the reply changes the model.
        var (step, value) = (Dungeons.Step, Dungeons.Value);
        if (step == DungeonStep.LootItem)
        {
            CollectItem(OnItemCollected);
            return;
        }
        // Calling these iterators runs none of their code yet. Arguments such as value are fixed
        // now, while what a display reads from Dungeons itself, such as HealthDiff, is read after
        // the reply.
        var display = step switch
        {
            DungeonStep.Empty => EmptyContainer(),
            DungeonStep.LootGold => ShowGold(value),
            DungeonStep.ReceiveBuffDebuff => ShowReceivedBuff((DungeonBuffType)value),
            DungeonStep.ChangeHealth => ShowHealthChange(),
            _ when Resources.TryGetValue(step, out var resource) => ShowResourceLoot(value, resource.Type, resource.Picture, resource.Sound),
            _ => null,
        };
        // The display starts only on success. Stairs have nothing to show but must still be
        // confirmed to the server; any other step without a display is left without a request.
        if (display != null) SendInteraction(DungeonInteractionType.Proceed, () => screen.Run(display));
        else if (step == DungeonStep.Stairs) SendInteraction(DungeonInteractionType.Proceed, LeaveRoom);
        else LeaveRoom();
    }

    protected void CollectItem(Action onItemCollected) =>
        screen.SendRequest(new DungeonInteractRequest(DungeonInteractionType.ItemCollect), onItemCollected, onFailure: response =>
        {
            // Other failures keep ErrorHandled as it was, so only the full backpack is claimed
            // here.
            if (response.ErrorMessage != BackpackFull) return;
            response.ErrorHandled = true;
            DotTools.OpenBackpackDialog();
        });

    /// <summary>The blessing or curse that the last choice has brought; a pause when there is none.</summary>
    protected Wait ShowLatestBuff(float otherwiseSeconds = 0) => Dungeons.LatestBuffType == DungeonBuffType.None
        ? Wait.Seconds(otherwiseSeconds) : Await(Hud.ShowReceivedBuff(Dungeons.LatestBuffType, Dungeons));

    protected void ShowDamage() => Hud.ShowHealthChange(Dungeons, showBorder: true, immediate: false);

    private void Sparkle() => RoomEffects.Glitter(ZoomPoints.Center.Rect.WorldCenter);

    private void OnItemCollected() => screen.Run(ShowLoot());

    private IEnumerator<Wait> ShowLoot()
    {
        screen.Release();
        // The display holds until the subclass reports that the foe has come down; in rooms that
        // do not override IsFoeFalling nothing is waited for.
        if (IsFoeFalling) yield return Wait.Until(() => !IsFoeFalling);
        // With more items pending, the multi reward screen takes over and its callback leads on.
        // The break keeps LeaveRoom from being called here as well.
        if (!Dungeons.IsLastRoom && Dungeons.PendingItemsLeft)
        {
            new OpenDotMultiRewardScreenCommand(LeaveAfterMultiRewardScreen, animate: true, legendary: false).Execute();
            yield break;
        }
        // In the last room, or without an item, nothing is pictured, but the keys are still
        // updated and the room is left after the same pause.
        if (Dungeons is { IsLastRoom: false, LootItem.Type: not ItemType.None })
        {
            DotTools.ShowLoot(ZoomPoints.Center, Dungeons, DungeonInfo, playSound: true);
            Sparkle();
        }
        Hud.SetKeyValue(Dungeons.Keys, fx: true);
        yield return Wait.Seconds(RewardSeconds);
        LeaveRoom();
    }

    private IEnumerator<Wait> ShowGold(long value)
    {
        DotTools.ShowGold(ZoomPoints.Center, value);
        Flight.Reward(Sign.Gold, ZoomPoints.Center, FlyingCoins);
        screen.Release();
        yield return Wait.Seconds(RewardSeconds);
        LeaveRoom();
    }

    private IEnumerator<Wait> ShowResourceLoot(long value, ItemType type, int itemID, string soundConstant)
    {
        DotTools.ShowResourceLoot(ZoomPoints.Center, Dungeons, DungeonInfo, value, type, itemID, soundConstant);
        Sparkle();
        screen.Release();
        yield return Wait.Seconds(RewardSeconds);
        LeaveRoom();
    }

    private IEnumerator<Wait> ShowReceivedBuff(DungeonBuffType buff)
    {
        screen.Release();
        // Lasts as long as the panel's own animation, not a fixed time as with gold and resources.
        yield return Await(Hud.ShowReceivedBuff(buff, Dungeons));
        LeaveRoom();
    }

    private IEnumerator<Wait> ShowHealthChange()
    {
        screen.Release();
        yield return Wait.Seconds(0.5);
        ShowDamage();
        // The fountain is heard only with effects on, fewer animations set and life gained. The
        // narrator is then cut off and the pause is 1.5 seconds instead of 0.7.
        bool isHeard = SoundPlayer.CanPlaySoundGroup(SoundType.Effect) && LessAnimations && Dungeons.HealthDiff > 0;
        if (isHeard)
        {
            SoundPlayer.StopVoice();
            SoundPlayer.LoadAndPlay(DotSounds.LifeFountain, SoundType.Effect);
        }
        yield return Wait.Seconds(isHeard ? 1.5 : RewardSeconds);
        LeaveRoom();
    }

    private IEnumerator<Wait> EmptyContainer()
    {
        // While this is set, EndRoom answers a Decision without going on, so the next screen does
        // not open over the line. EndRoomZoom, OnError and OnEnterRoom clear it.
        DoingPassThrough = true;
        screen.Release();
        // With voices off or fewer animations no line is written at all, and the room is left at
        // once.
        if (SoundPlayer.CanPlaySoundGroup(SoundType.Voice) && !LessAnimations)
        {
            var line = Hud.SetEmptyContainerText();
            // Null while the recording loads, then true if there is one with a length and false if
            // it is missing or empty.
            bool? isSpoken = null;
            // Recordings are numbered from one with two digits: an Id of 4 asks for the variant
            // name followed by 05.
            LoadVoice(line.BundleName, $"{line.VariantName}{line.Id + 1:00}", length => isSpoken = length != null);
            yield return Wait.Until(() => isSpoken != null);
            // A voice goes on while the hero walks; a line that is only written has to be read here.
            if (isSpoken == false) yield return Wait.Seconds(ReadingSeconds);
        }
        LeaveRoom();
    }
}

using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;
using static VantorGames.HarnockAndZindle.Common.Network.Requests.DungeonInteractionType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the two choices of a step stand for. That decides their signs; what is sent is up to each room.</summary>
public static class DotInteractions
{
    public static DungeonInteractionType GetLeftInteraction(GameModel model) => ChoicesOf(model.Dungeons).Left;
    public static DungeonInteractionType GetRightInteraction(GameModel model) => ChoicesOf(model.Dungeons).Right;

    /// <summary>Sends what a room still owes when it is left before its end, so that the run moves on.</summary>
    public static void FinishRoomInteraction(GameModel gameModel, DungeonRoomScreen roomScreen)
    {
        var dungeons = gameModel.Dungeons;
        if (dungeons.Status is DungeonStatus.RoomCompleted or DungeonStatus.DungeonCompleted
            || dungeons.Status == DungeonStatus.Dead && roomScreen.CurrentRoom is { DeathHandled: false }) roomScreen.SendProceed();
        else if (!dungeons.IsRewardWaiting || dungeons.Step is LootGemOfFate or Stairs) return;
        else if (dungeons.Step == LootItem) roomScreen.SendItemCollect();
        else roomScreen.SendProceed();
    }

    private static (DungeonInteractionType Left, DungeonInteractionType Right) ChoicesOf(Dungeons dungeons) => dungeons.Step switch
    {
        _ when dungeons.Status == DungeonStatus.RoomCompleted => (Proceed, Proceed),
        _ when !dungeons.IsStep => default,
        var step when DungeonRoomScreen.KindOf(step) is { } kind => (kind.Left, kind.Right),
        Trap => (TrapActivate, TrapActivate),
        LootItem or LootGold => (ItemCollect, ItemIgnore),
        LootLuckyCoins or (>= ChangeHealth and <= LootHourglasses) => (ItemCollect, Proceed),
        _ => (Proceed, Proceed),
    };
}

public static class DotStepExtensions
{
    public static bool IsFightStep(this DungeonStep step) => DotTools.HasMonster(step) || DotTools.HasBoss(step);
    public static bool IsCommonMonster(this DungeonStep step) => step is DungeonStep.Monster or MonsterWeak or MonsterStrong;

    extension(Dungeons dungeons)
    {
        /// <summary>The step that gives the room its kind.</summary>
        public DungeonStep FirstStep => dungeons.StepType.ElementAtOrDefault(0);
        public long FirstValue => dungeons.StepValue.ElementAtOrDefault(0);
        /// <summary>The current one; none before the doors and after the room.</summary>
        public DungeonStep Step => dungeons.StepType.ElementAtOrDefault(dungeons.CurrentStep);
        public long Value => dungeons.StepValue.ElementAtOrDefault(dungeons.CurrentStep);
        /// <summary>The room has been dealt with, and what came of it has not been collected.</summary>
        public bool IsRewardWaiting => dungeons is { CurrentStep: > 0, Step: Empty or Stairs or (>= LootItem and <= LootHourglasses) };
    }
}

public static class DotIconHelper
{
    public static DotIconType ToIconType(DungeonInteractionType type) => type switch
    {
        GoLeft or GoLeftWithKey => DotIconType.ArrowLeft,
        GoRight or GoRightWithKey => DotIconType.ArrowRight,
        MonsterFight => DotIconType.Fight,
        MonsterFlee => DotIconType.Flee,
        ContainerOpen or ContainerOpenWithKey or ItemCollect or SpecialUse => DotIconType.Interact,
        ContainerIgnore or SpecialIgnore or Proceed => DotIconType.ArrowForward,
        _ => DotIconType.None,
    };
}

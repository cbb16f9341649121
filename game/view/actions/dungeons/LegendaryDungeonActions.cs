using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The portal of the town, and the way on for those who have died in it.</summary>
public sealed class StartDungeonCommand : AUIAction
{
    public static void PlayGateSound() => SoundPlayer.LoadAndPlay(SoundPaths.DungeonGate, SoundType.Effect, volume: 0.3f);

    protected override void DoExecute()
    {
        var dungeons = GameModel.Dungeons;
        if (OpenClientUpdateDialog.IsNeeded(GameModel)) return;
        bool isOpen = dungeons.OpenDungeonType != IADungeonType.None;
        if (isOpen && GameModel.Players.Own.Character.Level < OpensAt.LegendaryDungeon)
        {
            Refuse("dot_min_level", $"{OpensAt.LegendaryDungeon}");
            return;
        }
        DotPreloader.Preload(dungeons.DungeonType);
        if (DotTools.LegendariesLeftAndAllowToClaim(GameModel)) Enter();
        else if (!isOpen) Refuse("dot_enter_locked");
        else if (dungeons is { Status: DungeonStatus.None, CompleteRuns: <= 0 }) Open(ScreenType.DungeonIntro);
        else if (dungeons.Status is DungeonStatus.None or DungeonStatus.DungeonCompleted) EnterDungeonAction.ShowEnd(dungeons);
        else if (dungeons.Status == DungeonStatus.Dead) Open(ScreenType.DungeonContinue);
        else Enter();
    }

    private static void Enter()
    {
        PlayGateSound();
        // A run that has ended with its event may still have left something to take.
        if (!new EnterDungeonAction().TryExecute()) DotTools.OpenVictoryScreen();
    }
}

/// <summary>Goes on where the run stands.</summary>
public sealed class EnterDungeonAction(bool isRespawn = false, bool openedFromInteraction = false) : AUIAction
{
    public override bool CanExecute => base.CanExecute && GameModel.Dungeons.Status != DungeonStatus.None;

    /// <summary>Rewards first, then the choice of the next run.</summary>
    public static void ShowEnd(Dungeons dungeons)
    {
        if (dungeons.AllItemsCollected) new OpenDotModeSelectCommand(openedFromEndScreen: false).Execute();
        else DotTools.OpenVictoryScreen();
    }

    protected override void DoExecute()
    {
        var dungeons = GameModel.Dungeons;
        switch (dungeons.Status)
        {
            case DungeonStatus.Decision:
                if (dungeons is { CurrentFloor: 0, Room: 0 }) dungeons.ResetDungeonPrevStats();
                if (IsOpen(ScreenType.DungeonRoom) && dungeons.IsBossRoom) new OpenDotOverview(DotOverviewMode.BossVictory).Execute();
                else OpenDoors();
                break;
            case DungeonStatus.RoomCompleted when dungeons.IsLastRoom || !dungeons.PendingItemsLeft:
                Fetch(new DungeonInteractRequest(DungeonInteractionType.Proceed), response =>
                {
                    if (response.Success) OnProceeded(dungeons);
                });
                break;
            case DungeonStatus.DungeonCompleted:
                ShowEnd(dungeons);
                break;
            default:
                Open(ScreenType.DungeonRoom, new DungeonRoomScreenProperties(OpenedFromInteraction: false, DungeonStep.None));
                break;
        }
    }

    private void OnProceeded(Dungeons dungeons)
    {
        if (dungeons.IsLastRoom) ShowEnd(dungeons);
        else OpenDoors();
    }

    private void OpenDoors() => Open(ScreenType.DungeonDoors, new DungeonDoorsScreenProperties(isRespawn, openedFromInteraction));
}

public enum DungeonDoor { Left = 1, Right = 2 }

/// <summary>How a door was tried. One that was neither passed nor locked stands for a request that has failed.</summary>
/// <param name="OpenRoom">Leads into the room behind it, once the door has been shown opening; nothing when it stays shut.</param>
public sealed record DoorResult(bool WentThrough, bool WasLocked, DungeonStep Step, Action? OpenRoom);

/// <param name="afterCommandAction">Shows what happens to the door.</param>
public sealed class EnterDungeonRoomCommand(DungeonDoor door, Action<DoorResult>? afterCommandAction = null) : AUIAction
{
    protected override void DoExecute()
    {
        var step = GameModel.Dungeons.StepType.ElementAtOrDefault(door == DungeonDoor.Left ? 0 : 1);
        bool needsKey = DotTools.IsLockedDoor(step);
        if (step == DungeonStep.Blocked || (needsKey && !DotTools.CanOpenDoor(GameModel.Dungeons, step)))
        {
            afterCommandAction?.Invoke(new DoorResult(WentThrough: false, WasLocked: true, step, null));
            return;
        }
        bool wasLocked = needsKey
            || step is DungeonStep.MiniBoss or DungeonStep.Boss or DungeonStep.DoorLockedHalf or DungeonStep.DoorHP or DungeonStep.DoorCurse;
        var way = door == DungeonDoor.Left ? DungeonInteractionType.GoLeft : DungeonInteractionType.GoRight;
        new DungeonInteractRequest(needsKey ? way | DungeonInteractionType.WithKey : way)
        {
            ResponseAction = response => afterCommandAction?.Invoke(response.Success
                ? new DoorResult(WentThrough: true, wasLocked, step, OpenRoom)
                : new DoorResult(WentThrough: false, WasLocked: false, step, null)),
        }.Execute();

        void OpenRoom() => Open(ScreenType.DungeonRoom, new DungeonRoomScreenProperties(OpenedFromInteraction: true, step));
    }
}

/// <summary>The map of the floors.</summary>
public sealed class OpenDotOverview(DotOverviewMode mode) : AUIAction
{
    protected override void DoExecute()
    {
        var dungeons = GameModel.Dungeons;
        bool isVictory = mode == DotOverviewMode.BossVictory;
        long start = isVictory ? dungeons.VisualRoom - 1 : Math.Max(dungeons.LastBossRoom + 1, dungeons.RunRoomPrev);
        int gem = isVictory ? dungeons.CurrentFloor - 1 : dungeons.CurrentFloor;
        Open(ScreenType.DotOverview, new DotOverviewProperties(mode, gem, (int)Math.Max(1, start), dungeons.VisualRoom));
    }
}

public sealed class OpenDotModeSelectCommand(bool openedFromEndScreen)
    : OpenScreenAction<DotModeSelectScreenProperties>(ScreenType.DotModeSelect, new DotModeSelectScreenProperties(openedFromEndScreen))
{
    public override bool CanExecute => base.CanExecute && GameModel.Dungeons.OpenDungeonType != IADungeonType.None;
}

public sealed class OpenDotMultiRewardScreenCommand(Action? onAllItemsHandled, bool animate, bool legendary)
    : OpenDialogAction<DotMultiRewardProperties>(
        ScreenType.DotMultiReward, new DotMultiRewardProperties(onAllItemsHandled, animate, legendary), PopupType.Automatic);

public enum DotOverviewMode { Default = 0, BossVictory = 1, Death = 2 }

/// <summary>The map of the floors.</summary>
public sealed record DotOverviewProperties(DotOverviewMode Mode, int GemOfFateIndex, int StartRoom, int EndRoom) : IScreenProperties;

public sealed record DotModeSelectScreenProperties(bool OpenedFromEndScreen) : IScreenProperties;

/// <param name="IsRespawn">The run has just gone on after a death.</param>
/// <param name="OpenedFromInteraction">It comes after a finished room, whose effects are still to be shown.</param>
public sealed record DungeonDoorsScreenProperties(bool IsRespawn, bool OpenedFromInteraction) : IScreenProperties;

/// <param name="OpenedFromInteraction">The player has just come through a door.</param>
/// <param name="DoorType">What stood on that door.</param>
public sealed record DungeonRoomScreenProperties(bool OpenedFromInteraction, DungeonStep DoorType) : IScreenProperties;

public sealed record DotMultiRewardProperties(Action? OnAllItemsHandled, bool Animate, bool Legendary) : IScreenProperties;

public enum GemOfFateScreenState { None = 0, Overview = 1, Selection = 2 }

public sealed record DungeonGemOfFateScreenProperties(GemOfFateScreenState State) : IScreenProperties
{
    public bool ShowTutorial { get; init; }
    /// <summary>Runs when the server has agreed to the choice.</summary>
    public Action? OnGemOfFateSelected { get; init; }
}

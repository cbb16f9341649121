namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the own character does at this moment, and until when.</summary>
public sealed class GameStateMachine(GameModel root) : AUpdatableModel<GameModel>(root)
{
    private bool _actionHadEnded;

    public event Action? ActionEndedEvent;

    /// <summary>In coins.</summary>
    public long WagesPerHour { get; set; }
    public long WorkReward { get; set; }
    public long ActionStartTime { get; set; }
    public long ActionEndTime
    {
        get;
        set
        {
            field = value;
            _actionHadEnded = false;
        }
    }
    public ActionStatus ActionStatus { get; set; }
    /// <summary>The hours of work, or the number of the chosen quest.</summary>
    public short ActionIndex { get; set; }
    /// <summary>The work is done, and the wages wait on the work screen.</summary>
    public bool WorkFinished { get; set; }

    public int WorkingHours => ActionStatus == ActionStatus.Working ? ActionIndex : 0;
    public int CurrentQuest => ActionStatus == ActionStatus.Questing ? ActionIndex : 0;
    public WorkState WorkState => WorkingHours != 0 ? WorkState.Working : WorkState.None;
    public AdventureState AdventureState => CurrentQuest != 0 ? AdventureState.Journey : AdventureState.None;

    public double ActionSecondsLeft => ActionEndTime - Root.Server.EstimatedServerTime;
    public bool ActionHasEnded => ActionSecondsLeft < 0;

    // The game model calls once a second, and every call is a step.
    protected override float UpdateInterval => 0;

    public override void ResetModel()
    {
        ActionEndedEvent = null;
        ActionStatus = ActionStatus.None;
        ActionIndex = 0;
        WorkFinished = false;
        WagesPerHour = WorkReward = ActionStartTime = ActionEndTime = 0;
    }

    protected override void DoUpdate()
    {
        if (!_actionHadEnded && ActionHasEnded)
        {
            _actionHadEnded = true;
            ActionEndedEvent?.Invoke();
        }
        EndMount();
    }

    private void EndMount()
    {
        var own = Root.Players.Own;
        // After a logout the old mount is still there, and nobody to tell.
        if (!Root.Server.IsConnected || own.MountHadEnded || own.MountDurationTo < 1 || own.MountSecondsLeft > 0) return;
        own.MountHadEnded = true;
        EventBus.Instance?.OnMountEnded();
    }
}

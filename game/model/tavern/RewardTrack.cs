namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>A seasonal track: tasks give points, and points unlock rewards one after another.</summary>
public sealed class RewardTrack(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The event has opened by itself since the login.</summary>
    public static bool RewardHintShown { get; set; }

    public long OpenTime { get; set; }
    public long CloseTime { get; set; }
    public RewardTrackType RewardTrackType { get; set; }
    public List<RewardTrackReward> Rewards { get; } = [];

    public RewardTrackTaskType[] TaskType { get; set; } = [];
    /// <summary>From 1 to 3.</summary>
    public int[] TaskTier { get; set; } = [];
    public int[] TaskProgress { get; set; } = [];
    public int[] TaskRequiredProgress { get; set; } = [];
    /// <summary>The points that each task gives.</summary>
    public int[] TaskScore { get; set; } = [];
    public long TotalProgress { get; set; }
    /// <summary>The points up to which rewards have been claimed.</summary>
    public long RewardedProgress { get; set; }

    public double SecondsLeft => CloseTime - Root.Server.EstimatedServerTime;
    public bool IsActive => OpenTime != 0 && Root.Server.EstimatedServerTime is var now && now >= OpenTime && now < CloseTime;

    /// <summary>The position of the next reward to claim, counted from 1, or 0.</summary>
    public int ClaimableReward
    {
        get
        {
            if (!IsActive) return 0;
            for (int i = 0; i < Rewards.Count; i++)
                if (Rewards[i].RequiredPoints <= TotalProgress && Rewards[i].RequiredPoints > RewardedProgress) return i + 1;
            return 0;
        }
    }

    public bool CanClaimReward => ClaimableReward > 0 && (RewardTrackType != RewardTrackType.Easter || Restrictions.HasPets(Root));
    public bool AllRewardsClaimed => Rewards.Count == 0 || RewardedProgress >= Rewards[^1].RequiredPoints;

    /// <summary>Whether the tavern shall open the event now: once after each login, and always when the whole track is done.</summary>
    public bool AutoShowEventUI()
    {
        if (!CanClaimReward) return false;
        if (RewardHintShown && TotalProgress < Rewards[^1].RequiredPoints) return false;
        return RewardHintShown = true;
    }

    public bool HasTasks()
    {
        foreach (var task in TaskType)
            if (task != RewardTrackTaskType.None) return true;
        return false;
    }

    public EventIconType RewardTrackIcon() => RewardTrackType switch
    {
        RewardTrackType.Summer => EventIconType.RewardTrackSummer,
        RewardTrackType.Easter => EventIconType.RewardTrackEaster,
        _ => EventIconType.None,
    };

    public override void ResetModel()
    {
        OpenTime = CloseTime = TotalProgress = RewardedProgress = 0;
        RewardTrackType = RewardTrackType.None;
        Rewards.Clear();
        TaskType = [];
        TaskTier = TaskProgress = TaskRequiredProgress = TaskScore = [];
        RewardHintShown = false;
    }
}

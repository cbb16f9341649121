using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tasks bring points, and points bring presents along a way. It lasts for a season.</summary>
internal sealed class RewardTrackPanel : Column, IFrameStep
{
    private const int SecondsCountedSingly = 7200;

    private readonly List<RewardTaskRow> _tasks = [];
    private readonly List<RewardContainer> _rewardIcons = [];
    private readonly Column _taskList = new Column().Apart(0);
    private readonly Bar _progress = new(Dye.Ochre);
    private readonly Group _way = new(), _marks = new();
    private readonly Label _progressLabel = new(), _finishedLabel = new Label("reward_track_done").Centered();
    private readonly Note _timerLabel = new();
    private readonly Image _eventCompletedIcon = new();
    private readonly PictureFrame _finale;
    private readonly SmallButton _claimButton = new("reward_track_claim");
    private RewardTrack? _rewardModel;
    private long _shownTime = -1;

    public RewardTrackPanel()
    {
        const float half = RewardContainer.Size / 2;
        _way.With(_progress.Fill(0, RewardContainer.BarTop, half - 19, 36), _marks.Fill(19, 0, half, 0)).High(RewardContainer.Height);
        _finale = new PictureFrame(_eventCompletedIcon).High(ScreenManager.IsPortrait ? 420 : 360);
        this.With(_taskList, _finale, _finishedLabel, _way,
            new Line(new Column(_progressLabel, _timerLabel).Apart(0).Grows(), _claimButton.OnClick(OnClaimButton).High(88)))
            .Apart(ScreenManager.IsPortrait ? Gap.Group : Gap.Sign);
    }

    /// <summary>What is seen when all presents have been taken.</summary>
    public static ContentIdentifier EndPicture(RewardTrackType type) => type == RewardTrackType.Easter
        ? new(typeof(SpriteArray), "rt/end_easter", "EasterEndIcon")
        : new(typeof(SpriteArray), "rt/end_summer", "SummerEndIcon");

    public void Setup(RewardTrack rewardTrack, OwnPlayer ownPlayer)
    {
        _rewardModel = rewardTrack;
        if (rewardTrack.Rewards is not [.., var last]) return;
        bool finishedEvent = rewardTrack.AllRewardsClaimed;
        if (finishedEvent || rewardTrack.TotalProgress >= last.RequiredPoints && !rewardTrack.HasTasks()) ShowEventCompletedUI(rewardTrack);
        else ShowActiveEventUI(rewardTrack);
        _way.Shown = _claimButton.Shown = _timerLabel.Shown = !finishedEvent;
        _progress.Value = Math.Clamp((float)rewardTrack.TotalProgress / last.RequiredPoints, 0, 1);
        _claimButton.Interactable = rewardTrack.CanClaimReward;
        UpdatePointsLabel(rewardTrack.TotalProgress, last.RequiredPoints, isAlone: finishedEvent);
        UpdateRewardIcons(rewardTrack, ownPlayer);
        (_shownTime, Shown) = (-1, true);
    }

    public void Frame() => UpdateTimerLabel();

    private void ShowActiveEventUI(RewardTrack track)
    {
        (_taskList.Shown, _finishedLabel.Shown, _finale.Shown) = (true, false, false);
        while (_tasks.Count < track.TaskType.Length)
        {
            _tasks.Add(new RewardTaskRow());
            _taskList.With(_tasks[^1]);
        }
        for (int i = 0; i < _tasks.Count; i++)
        {
            bool isShown = track.TaskType.ElementAtOrDefault(i) != RewardTrackTaskType.None;
            _tasks[i].Shown = isShown;
            if (isShown) _tasks[i].Show(track, i);
        }
    }

    private void ShowEventCompletedUI(RewardTrack track)
    {
        (_taskList.Shown, _finishedLabel.Shown) = (false, true);
        _eventCompletedIcon.Sprite = track.AllRewardsClaimed
            ? ContentManager.GetContent<SpriteArray>(EndPicture(track.RewardTrackType))?.Sprites.FirstOrDefault()
            : null;
        _finale.Shown = _eventCompletedIcon.Sprite != null;
    }

    private void UpdatePointsLabel(long currentPoints, long maxPoints, bool isAlone)
    {
        _progressLabel.Text = $"{currentPoints.ToNumberString().Bold()}/{maxPoints.ToNumberString()} {LocaProvider.Localize("points")}";
        _progressLabel.Align = isAlone ? TextAlign.Center : TextAlign.Left;
    }

    private void UpdateRewardIcons(RewardTrack track, OwnPlayer own)
    {
        var rewards = track.Rewards;
        while (_rewardIcons.Count < rewards.Count)
        {
            _rewardIcons.Add(new RewardContainer());
            _marks.With(_rewardIcons[^1]);
        }
        for (int i = 0; i < _rewardIcons.Count; i++) _rewardIcons[i].Shown = i < rewards.Count;
        foreach (var (box, reward) in _rewardIcons.Zip(rewards))
        {
            bool claimed = reward.RequiredPoints <= track.RewardedProgress;
            (box.OwnPlayer, box.IsLast) = (own, reward.RequiredPoints == rewards[^1].RequiredPoints);
            box.Setup(reward, claimable: !claimed && reward.RequiredPoints <= track.TotalProgress, claimed);
            box.SetPosition((float)reward.RequiredPoints / rewards[^1].RequiredPoints);
        }
    }

    private void UpdateTimerLabel()
    {
        if (_rewardModel is not { } track) return;
        long left = Math.Max(0, (long)track.SecondsLeft), time = left > SecondsCountedSingly ? left / 60 : left;
        if (time == _shownTime) return;
        _shownTime = time;
        _timerLabel.Text = TimeLocaHelper.LocalizeTimeLeft(left);
        if (left == 0) _claimButton.Interactable = false;
    }

    private void OnClaimButton()
    {
        if (_rewardModel is not { CanClaimReward: true }) return;
        RewardTrack.RewardHintShown = false;
        Node.GetAbove<BarkeeperScreen>()?.Ask(_claimButton, new RewardTrackClaimCommand());
    }
}

/*
 * Shows the tasks, presents, points and time of a season. Setup is the way in for each change of
 * the model: it chooses between the tasks and the finished view, then sets the bar, the button and
 * the presents. Way, Points, Finale and ClaimButton are placed by the dialog outside this panel,
 * so Setup and Hide must switch them one by one. Frame keeps the time up to date between two calls
 * of Setup, and a claim goes to the screen as a command.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Tasks bring points, and points bring presents along a way. It lasts for a season. The panel itself holds the tasks; its other parts
/// have places of their own in the dialog.
/// </summary>
internal sealed class RewardTrackPanel : Column, IFrameStep
{
    private const int SecondsCountedSingly = 7200;
    private const float PaintingWidth = 1640, PaintingHeight = 676, Rim = 12;

    private readonly float _presentSize = ScreenManager.IsPortrait ? 128 : 96;
    private readonly List<RewardTaskRow> _tasks = [];
    private readonly List<RewardContainer> _rewardIcons = [];
    private readonly Column _taskList = new Column().Apart(0);
    private readonly Bar _progress = new(Dye.Ochre);
    private readonly Group _marks = new();
    private readonly Label _progressLabel = new(), _finishedPoints = new();
    private readonly Column _finished = new Column().Apart(0);
    private readonly Note _timerLabel = new();
    private readonly Image _eventCompletedIcon = new();
    private RewardTrack? _rewardModel;
    /// <summary>
    /// Minus one equals no time that can be shown, so the next frame writes the label anew.
    /// </summary>
    private long _shownTime = -1;

    public RewardTrackPanel()
    {
        float half = _presentSize / 2;
        // The marks stop half a present before the right edge, so the last box, centred on their
        // end, has room. With 96 that is 48, while the bar stops at 29 and so runs 19 past the end
        // of the way, as it does at its start.
        Way.With(_progress.Fill(0, RewardContainer.BarTop(_presentSize), half - 19, 36), _marks.Fill(19, 0, half, 0))
            .High(RewardContainer.HeightOf(_presentSize));
        // Upright the frame takes the full painting, 676 and a rim of 12 above and below, thus
        // 700. Otherwise 450 shows only a part of it.
        Finale.With(new Mask().Fill(Rim).With(_eventCompletedIcon.Sized(PaintingWidth, PaintingHeight)), Artwork.Frame("rim").Fill())
            .High(ScreenManager.IsPortrait ? PaintingHeight + 2 * Rim : 450);
        Points.With(_progressLabel, _timerLabel);
        this.With(_taskList, _finished.With(new Label("reward_track_done"), _finishedPoints));
        ClaimButton.OnClick(OnClaimButton);
    }

    /// <summary>The presents above the bar that leads to them.</summary>
    public Group Way { get; } = new();
    /// <summary>How far it is, and how long there is for the rest.</summary>
    public Column Points { get; } = new Column().Apart(0);
    /// <summary>What is seen when all presents have been taken.</summary>
    public Group Finale { get; } = new();
    public MainButton ClaimButton { get; } = new("reward_track_claim");

    /// <summary>
    /// Each type other than Easter gets the summer picture.
    /// </summary>
    public static ContentIdentifier EndPicture(RewardTrackType type) => type == RewardTrackType.Easter
        ? new(typeof(SpriteArray), "rt/end_easter", "EasterEndIcon")
        : new(typeof(SpriteArray), "rt/end_summer", "SummerEndIcon");

    public void Setup(RewardTrack rewardTrack, OwnPlayer ownPlayer)
    {
        _rewardModel = rewardTrack;
        // The last present sets the length of the way and is the divisor below. Without one, all
        // stays as it was.
        if (rewardTrack.Rewards is not [.., var last]) return;
        bool finishedEvent = rewardTrack.AllRewardsClaimed;
        // && binds before ||. With 500 of 500 points, no tasks and a present still to take, the
        // finished view shows, but the way, points and button stay.
        if (finishedEvent || rewardTrack.TotalProgress >= last.RequiredPoints && !rewardTrack.HasTasks()) ShowEventCompletedUI(rewardTrack);
        else ShowActiveEventUI(rewardTrack);
        Way.Shown = Points.Shown = ClaimButton.Shown = !finishedEvent;
        // The cast keeps the division from cutting to whole numbers; 650 of 500 is held at 1.
        _progress.Value = Math.Clamp((float)rewardTrack.TotalProgress / last.RequiredPoints, 0, 1);
        ClaimButton.Interactable = rewardTrack.CanClaimReward;
        _progressLabel.Text = _finishedPoints.Text = DescribePoints(rewardTrack.TotalProgress, last.RequiredPoints);
        UpdateRewardIcons(rewardTrack, ownPlayer);
        (_shownTime, Shown) = (-1, true);
    }

    /// <summary>
    /// The other four do not lie inside this panel, so hiding it alone would leave them in the
    /// dialog.
    /// </summary>
    public void Hide() => Shown = Way.Shown = Points.Shown = Finale.Shown = ClaimButton.Shown = false;

    public void Frame() => UpdateTimerLabel();

    private void ShowActiveEventUI(RewardTrack track)
    {
        (_taskList.Shown, _finished.Shown, Finale.Shown) = (true, false, false);
        // Rows are only added, never removed; the loop below hides those without a task.
        while (_tasks.Count < track.TaskType.Length)
        {
            _tasks.Add(new RewardTaskRow());
            _taskList.With(_tasks[^1]);
        }
        for (int i = 0; i < _tasks.Count; i++)
        {
            // Past the end of the array this gives the enum's zero value instead of throwing, so
            // hiding surplus rows relies on None being that value.
            bool isShown = track.TaskType.ElementAtOrDefault(i) != RewardTrackTaskType.None;
            _tasks[i].Shown = isShown;
            if (isShown) _tasks[i].Show(track, i);
        }
    }

    private void ShowEventCompletedUI(RewardTrack track)
    {
        (_taskList.Shown, _finished.Shown, _finishedPoints.Shown) = (false, true, track.AllRewardsClaimed);
        // The painting is kept for the time when all is taken. Before that, or if it is not
        // loaded, the finale stays hidden.
        _eventCompletedIcon.Sprite = track.AllRewardsClaimed
            ? ContentManager.GetContent<SpriteArray>(EndPicture(track.RewardTrackType))?.Sprites.FirstOrDefault()
            : null;
        Finale.Shown = _eventCompletedIcon.Sprite != null;
    }

    private static string DescribePoints(long current, long most) =>
        $"{current.ToNumberString().Bold()}/{most.ToNumberString()} {LocaProvider.Localize("points")}";

    private void UpdateRewardIcons(RewardTrack track, OwnPlayer own)
    {
        var rewards = track.Rewards;
        while (_rewardIcons.Count < rewards.Count)
        {
            _rewardIcons.Add(new RewardContainer(_presentSize));
            _marks.With(_rewardIcons[^1]);
        }
        for (int i = 0; i < _rewardIcons.Count; i++) _rewardIcons[i].Shown = i < rewards.Count;
        // Zip ends with the shorter list, so surplus boxes, hidden above, are not touched.
        foreach (var (box, reward) in _rewardIcons.Zip(rewards))
        {
            // With presents at 100, 200 and 300, 250 points and a rewarded progress of 100, the
            // first is claimed, the second can be taken and the third must wait. They stand at a
            // third, two thirds and the end of the way.
            bool claimed = reward.RequiredPoints <= track.RewardedProgress;
            (box.OwnPlayer, box.IsLast) = (own, reward.RequiredPoints == rewards[^1].RequiredPoints);
            box.Setup(reward, claimable: !claimed && reward.RequiredPoints <= track.TotalProgress, claimed);
            box.SetPosition((float)reward.RequiredPoints / rewards[^1].RequiredPoints);
        }
    }

    private void UpdateTimerLabel()
    {
        if (_rewardModel is not { } track) return;
        // Above two hours the time is compared in minutes: 7500 seconds become 125, and the text
        // is written once a minute instead of every second. The text itself always gets the
        // seconds.
        long left = Math.Max(0, (long)track.SecondsLeft), time = left > SecondsCountedSingly ? left / 60 : left;
        if (time == _shownTime) return;
        _shownTime = time;
        _timerLabel.Text = TimeLocaHelper.LocalizeTimeLeft(left);
        // Runs once at zero, as the time then no longer changes. Setup may switch the button on
        // again, but it also resets _shownTime, so the next frame comes back here.
        if (left == 0) ClaimButton.Interactable = false;
    }

    private void OnClaimButton()
    {
        // Does nothing before the first Setup, or when the model no longer has a present to take.
        if (_rewardModel is not { CanClaimReward: true }) return;
        RewardTrack.RewardHintShown = false;
        // The request goes through the screen above this panel; if there is none, nothing is sent.
        Node.GetAbove<BarkeeperScreen>()?.Ask(ClaimButton, new RewardTrackClaimCommand());
    }
}

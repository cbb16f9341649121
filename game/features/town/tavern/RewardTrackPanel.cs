/*
 * Shows the tasks of a season, its rewards along a progress bar, the time left and the button to
 * claim. Setup stores the track and fills rows, boxes and bar; Frame does nothing before that and
 * afterwards only keeps the countdown going. Claim leaves the track's progress alone and hands a
 * command to the BarkeeperScreen above, so Setup has to run again to show what came of it. Rows
 * and boxes are created once and then refilled or hidden.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tasks bring points, and points bring presents along a way. It lasts for a season.</summary>
internal sealed class RewardTrackPanel : Column, IFrameStep
{
    private const int TaskRows = 5, Boxes = 7;
    private const float BoxSize = 84, TaskHeight = 48;

    private readonly TaskRow[] _tasks = [.. Enumerable.Range(0, TaskRows).Select(_ => new TaskRow())];
    private readonly RewardContainer[] _boxes = [.. Enumerable.Range(0, Boxes).Select(i => new RewardContainer(BoxSize, isLast: i == Boxes - 1))];
    private readonly Bar _way = new(Dye.Ochre);
    private readonly Note _time = new();
    private readonly Label _done = new("reward_track_done");
    private readonly SmallButton _claim = new("reward_track_claim");
    private RewardTrack? _track;
    /// <summary>
    /// Holds the last step of the countdown that was written, in minutes or seconds depending on
    /// the time left; -1 forces a new text.
    /// </summary>
    private long _minutes = -1;

    public RewardTrackPanel()
    {
        var presents = new Group().With([.. _boxes]).High(BoxSize);
        this.With(new Column([.. _tasks, _done.Centered()]).Apart(4), new Column(presents, _way).Apart(Gap.Sign),
            new Line(_time.Grows(), _claim.OnClick(Claim).High(88)));
    }

    public void Setup(RewardTrack track, OwnPlayer own)
    {
        _track = track;
        // The last reward sets the length of the way and is the divisor below. Without rewards the
        // display stays as it was, though the track is already stored.
        if (track.Rewards is not [.., var last]) return;
        // && binds more tightly than ||: the season is done when all is claimed, or when the
        // points are full and no task is left.
        bool isOver = track.AllRewardsClaimed || track.TotalProgress >= last.RequiredPoints && !track.HasTasks();
        for (int i = 0; i < TaskRows; i++)
        {
            // The length is checked before the element is read, since a track may have fewer tasks
            // than there are rows.
            bool isShown = !isOver && i < track.TaskType.Length && track.TaskType[i] != RewardTrackTaskType.None;
            _tasks[i].Shown = isShown;
            if (isShown) _tasks[i].Show(track, i);
        }
        _done.Shown = isOver;
        _way.Value = Math.Clamp((float)track.TotalProgress / last.RequiredPoints, 0, 1);
        _way.Text.Text = $"{track.TotalProgress.ToNumberString()} / {((long)last.RequiredPoints).ToNumberString()}";
        for (int i = 0; i < Boxes; i++)
        {
            _boxes[i].Shown = i < track.Rewards.Count && !track.AllRewardsClaimed;
            if (i >= track.Rewards.Count) continue;
            var reward = track.Rewards[i];
            // RewardedProgress is the mark up to which rewards were paid out. With 100 paid and
            // 250 reached, a reward at 100 is claimed, one at 200 can be claimed and one at 300 is
            // still locked.
            bool isClaimed = reward.RequiredPoints <= track.RewardedProgress;
            _boxes[i].Show(reward, own, canClaim: !isClaimed && reward.RequiredPoints <= track.TotalProgress, isClaimed);
            PlaceOnWay(_boxes[i].Rect, (float)reward.RequiredPoints / last.RequiredPoints);
        }
        _way.Shown = !track.AllRewardsClaimed;
        _claim.Shown = !track.AllRewardsClaimed;
        _claim.Interactable = track.CanClaimReward;
        // No step is negative, so the next Frame writes the time again and locks the button if the
        // season has run out.
        _minutes = -1;
    }

    public void Frame()
    {
        if (_track is not { } track) return;
        // Above two hours the text changes by the minute, below by the second: 7260 seconds give
        // step 121, 7200 give step 7200. This spares a new text in each frame.
        long left = Math.Max(0, (long)track.SecondsLeft), step = left > 7200 ? left / 60 : left;
        if (step == _minutes) return;
        _minutes = step;
        _time.Text = TimeLocaHelper.LocalizeTimeLeft(left);
        if (left == 0) _claim.Interactable = false;
    }

    /// <summary>
    /// Anchor and pivot move by the same share, so a box stays within the way at both ends. On a
    /// way 1000 wide, a box of 84 starts at 0 for share 0, at 458 for 0.5 and at 916 for 1.
    /// </summary>
    private static void PlaceOnWay(Engine.Layout.LayoutRect box, float share) =>
        (box.AnchorMin, box.AnchorMax, box.Pivot, box.Position) = (new(share, 0.5f), new(share, 0.5f), new(share, 0.5f), default);

    private void Claim()
    {
        // The pattern covers a missing track as well as one with nothing to claim.
        if (_track is not { CanClaimReward: true }) return;
        RewardTrack.RewardHintShown = false;
        // The button goes along with the command to Ask. If no BarkeeperScreen lies above this
        // panel, nothing is sent.
        Node.GetAbove<BarkeeperScreen>()?.Ask(_claim, new RewardTrackClaimCommand());
    }

    /// <summary>A task with what it brings and how far it is.</summary>
    private sealed class TaskRow : Component, IGround
    {
        private readonly Icon _tick = new(Sign.Check, 36);
        private readonly Label _text = new("", Sizes.Note), _progress = new Label("", Sizes.Note).ToRight();

        public TaskRow() =>
            this.With(Artwork.Frame("checkbox").At(0, 0, 48, 48), _tick.At(6, 6), _text.Fill(60, 0, 110, 0), _progress.Fill(560, 0, 4, 0))
                .High(TaskHeight);

        public Roles Roles => Roles.OnParchment;

        public void Show(RewardTrack track, int task)
        {
            int done = track.TaskProgress[task], needed = track.TaskRequiredProgress[task];
            string text = LocaProvider.Localize(RewardTrackLocaHelper.GetTaskDescriptionKey(track.TaskType[task]), needed.ToNumberString());
            _text.Text = $"{text} (+{track.TaskScore[task]})";
            _progress.Text = $"{done.ToNumberString()} / {needed.ToNumberString()}";
            // A finished task steps back in a quiet colour and gets its tick; both follow from
            // done >= needed.
            _text.Role = _progress.Role = done >= needed ? Role.Quiet : Role.Text;
            _tick.Shown = done >= needed;
        }
    }
}

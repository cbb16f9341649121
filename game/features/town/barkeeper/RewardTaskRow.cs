/*
 * Shows one task as a checkbox, a description with its points, and the progress. A row holds no
 * task of its own: Show reads it from the track by index and sets everything anew, so rows can be
 * reused.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A task of the season with what it brings and how far it is.</summary>
internal sealed class RewardTaskRow : Line
{
    private const float BoxSize = 56;

    private readonly Icon _completionIndicator = new(Sign.Check, BoxSize);
    private readonly Label _description = new(), _progress = new Label().ToRight();

    public RewardTaskRow()
    {
        var box = Artwork.Frame("checkbox").With(_completionIndicator).Sized(BoxSize, BoxSize);
        this.With(box, _description.Wide(0).Grows(), _progress.Wide(110)).High(ScreenManager.IsPortrait ? 100 : 82);
    }

    public void Show(RewardTrack track, int task)
    {
        // The index must be valid in four arrays of the track: progress, required progress, type
        // and score.
        int done = track.TaskProgress[task], needed = track.TaskRequiredProgress[task];
        string text = LocaProvider.Localize(RewardTrackLocaHelper.GetTaskDescriptionKey(track.TaskType[task]), needed.ToNumberString());
        _description.Text = $"{$"{track.TaskScore[task]} {LocaProvider.Localize("points")}:".Bold()} {text}";
        _progress.Text = $"{done.ToNumberString().Bold()}/{needed.ToNumberString()}";
        // More than needed counts as done too: 12 of 10 sets the check, and the text still reads
        // 12/10.
        SetTaskStatus(isDone: done >= needed);
    }

    private void SetTaskStatus(bool isDone)
    {
        // Set both ways, so a reused row loses the quiet look when its new task is still open.
        _description.Role = _progress.Role = isDone ? Role.Quiet : Role.Text;
        _completionIndicator.Shown = isDone;
    }
}

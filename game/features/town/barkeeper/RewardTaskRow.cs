namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A task of the season with what it brings and how far it is.</summary>
internal sealed class RewardTaskRow : Line
{
    private readonly Icon _completionIndicator = new(Sign.Check, 42);
    private readonly Label _description = new("", Sizes.Note), _progress = new Label("", Sizes.Note).ToRight();

    public RewardTaskRow() => this.With(
        Artwork.Frame("checkbox").With(_completionIndicator).Sized(42, 42), _description.Wide(0).Grows(), _progress.Wide(110)).High(48);

    public void Show(RewardTrack track, int task)
    {
        int done = track.TaskProgress[task], needed = track.TaskRequiredProgress[task];
        string text = LocaProvider.Localize(RewardTrackLocaHelper.GetTaskDescriptionKey(track.TaskType[task]), needed.ToNumberString());
        _description.Text = $"{$"{track.TaskScore[task]} {LocaProvider.Localize("points")}:".Bold()} {text}";
        _progress.Text = $"{done.ToNumberString().Bold()}/{needed.ToNumberString()}";
        SetTaskStatus(isDone: done >= needed);
    }

    private void SetTaskStatus(bool isDone)
    {
        _description.Role = _progress.Role = isDone ? Role.Quiet : Role.Text;
        _completionIndicator.Shown = isDone;
    }
}

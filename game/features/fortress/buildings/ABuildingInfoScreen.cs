/*
 * Fills the dialog of one building from a fresh report and sends the player's decision as a
 * command. Opening and refocusing both run SetText, which writes the words, then the costs, then
 * the state of the work. Between those calls Frame only lets Follow move what changes with time,
 * as long as Work is not null. Clicks on build and finish close the dialog before they send; a
 * click on stop closes it and asks first.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the dialog of a building tells about it at one moment.</summary>
public sealed record BuildingReport(string NameID, string DescriptionID, int Level)
{
    /// <summary>Empty for a building that has no numbers.</summary>
    public required (Sign Sign, string Text) Capabilities { get; init; }
    /// <summary>
    /// Empty hides the line. It lies in the section of the capabilities, so it is hidden as well
    /// when those have no text.
    /// </summary>
    public required string EventText { get; init; }
    public required bool IsMaxedOut { get; init; }
    public required bool CanBuild { get; init; }
    public required string Hindrance { get; init; }
    /// <summary>Of the next level, as is the time.</summary>
    public required Price Price { get; init; }
    public required long Seconds { get; init; }
}

/// <summary>Work on a building that has begun, in the time of the server.</summary>
public readonly record struct Construction(double Passed, long Duration, long FinishTime, int SkipCost);

/// <summary>One building above or below ground: what it does, what its next level costs, and the buttons that begin, stop and finish it.</summary>
public abstract partial class ABuildingInfoScreen<T> : AHZScreen<T> where T : IScreenProperties
{
    /// <summary>
    /// Starts at -1 so that the first Follow also writes a cost of 0; starting at 0, it would take
    /// that price for one already shown.
    /// </summary>
    private int _skipCost = -1;

    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Ground, Picture];

    protected abstract ContentIdentifier Ground { get; }
    protected abstract ContentIdentifier Picture { get; }
    /// <summary>Nothing unless this very building is under construction.</summary>
    protected abstract Construction? Work { get; }
    protected abstract ACommand BuildCommand { get; }
    protected abstract ACommand StopBuildCommand { get; }
    protected abstract ACommand FinishBuildCommand { get; }

    protected abstract BuildingReport GetReport();
    protected abstract void SetOwnButton();
    protected abstract void OnOwnButtonClicked();

    public override void OnOpenScreen()
    {
        // New words also take back the question of a first click.
        _finishButton.TextID = "finish_paid";
        SetText();
    }

    public override void OnRefocusScreen() => OnOpenScreen();

    public override void Frame()
    {
        // Moves only the bar, the stop button and the skip price. When work begins or ends,
        // SetText has to run, since that is what switches the buttons.
        if (Work is { } work) Follow(work);
        base.Frame();
    }

    /// <summary>Also runs when the building is finished while somebody reads about it.</summary>
    protected void SetText()
    {
        var report = GetReport();
        string name = LocaProvider.Localize(report.NameID);
        // Level 0 is not built yet and gets the bare name; from level 1 on the title carries the
        // number.
        _sheet.Title.Text.Text = report.Level > 0 ? LocaProvider.Localize("fort_building_title", name, report.Level.ToNumberString()) : name;
        _sheet.Picture.Show(Ground, Picture);
        _sheet.Description.TextID = report.DescriptionID;
        _capabilities.Shown = report.Capabilities.Text.Length > 0;
        _effects.Show(report.Capabilities.Sign, report.Capabilities.Text, report.EventText);
        SetCosts(report, isUnderWay: Work != null);
        SetWork();
        SetOwnButton();
    }

    /// <summary>
    /// The bill speaks of the next level: a building at level 4 shows the costs of 5, or 5 as paid
    /// while work is under way. The build button carries the time, but it is hidden when building
    /// is impossible, so then the time moves beside the heading of the bill.
    /// </summary>
    private void SetCosts(BuildingReport report, bool isUnderWay)
    {
        string next = (report.Level + 1).ToNumberString();
        if (isUnderWay) _sheet.ShowBill(LocaProvider.Localize("fort_level_paid", next), report.Price.NotOwed);
        else
            _sheet.ShowBill(LocaProvider.Localize("fort_level_costs", next), report.Price,
                report.CanBuild ? "" : TimeLocaHelper.LocalizeSpan(report.Seconds));
        _maxedOut.Shown = report.IsMaxedOut;
        _sheet.Hindrance.Text = isUnderWay || report.CanBuild ? "" : report.Hindrance;
        _buildButton.Show(report.Level > 0 ? "improve" : "build", "");
        (_buildButton.Shown, _buildButton.Price) = (report.CanBuild && !isUnderWay, Price.Time(report.Seconds));
        // The last resort. Work shows the finish button, CanBuild the build button, and otherwise
        // the hindrance stands in their place; only when that is empty too, as it may be at the
        // highest level, does this button appear.
        _closeButton.Shown = !isUnderWay && !report.CanBuild && report.Hindrance.Length == 0;
    }

    private void SetWork()
    {
        _cancelButton.Shown = _finishButton.Shown = _sheet.Picture.ShowsProgress = Work != null;
        if (Work is not { } work) return;
        _sheet.Picture.ShowWork(Sign.Hammer, LocaProvider.Localize("fort_ready_at", FortressLocaHelper.GetFinishText(GameModel, work.FinishTime)));
        // Called at once, so that progress and price are right without waiting for the next Frame.
        Follow(work);
    }

    private void Follow(Construction work)
    {
        _sheet.Picture.SetProgress(work.Passed, work.Duration);
        // Work whose time is over can no longer be stopped: at 600 of 600 seconds the button goes
        // dead, though it stays visible until SetText runs again.
        _cancelButton.Interactable = work.Passed < work.Duration;
        // Stands after the progress, which changes in each frame, while price and confirmation are
        // written only when the cost has changed. A cost of 0 asks for no confirmation, a cost of
        // 1 does.
        if (work.SkipCost == _skipCost) return;
        _skipCost = work.SkipCost;
        (_finishButton.Price, _finishButton.NeedsConfirmation) = (Price.Mushrooms(_skipCost), _skipCost > 0);
    }

    private void OnBuildClicked() => CloseAndSend(BuildCommand, SoundPaths.BuildingStart);
    private void OnFinishBuildClicked() => CloseAndSend(FinishBuildCommand, SoundPaths.BuildingFinish);

    private void OnStopBuildClicked()
    {
        // Read before closing and kept for the answer, so that "yes" sends the command of this
        // moment.
        var stop = StopBuildCommand;
        Close();
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "build_cancel_confirmation_title", ContentTextID = "build_cancel_confirmation_text", Sign = Sign.Hammer,
            ForceShowCancelButton = true, OkTextID = "yes", CancelTextID = "no", Destroys = true,
            OKAction = () => Send(stop, SoundPaths.BuildingCancel)
        }).Execute();
    }

    /// <summary>
    /// The command arrives already read, since arguments are evaluated before the call; Close
    /// therefore comes after the property was asked.
    /// </summary>
    private void CloseAndSend(ACommand command, string sound)
    {
        Close();
        Send(command, sound);
    }

    private static void Send(ACommand command, string sound)
    {
        // The sound is played only if the command reports success.
        if (command.TryExecute()) SoundPlayer.LoadAndPlay(sound, SoundType.Effect);
    }
}

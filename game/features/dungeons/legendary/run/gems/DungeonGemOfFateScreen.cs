/*
 * Lets the player pick a gem of fate, or just look at the held ones, depending on
 * Properties.State. The selection lies at the bottom, with the overview and the tutorial over it,
 * and their Shown flags decide what closing and the keys act on. A confirmed gem is sent through
 * Ask, and only a successful answer invokes the callback in Properties and closes the screen.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The choice of a gem of fate after a boss, or a look at those that the run holds.</summary>
public sealed class DungeonGemOfFateScreen : AHZScreen<DungeonGemOfFateScreenProperties>
{
    private readonly DungeonGemOfFateSelection _selectionDialog;
    private readonly DungeonGemOfFateOverview _overviewDialog = new();
    private readonly Dialog _tutorialDialog;
    /// <summary>
    /// Read by AfterCloseClickedAction to tell a finished choice from one that was given up.
    /// </summary>
    private bool _isGemOfFateSelected;
    // The choice may come back after a message, and the player has read by then what it is about.
    private DungeonGemOfFateScreenProperties? _explained;

    public DungeonGemOfFateScreen()
    {
        _selectionDialog = new(OnConfirmSelection, OnShowOverview, OnShowTutorialDialog);
        _tutorialDialog = Dialog.Middle("gof_tutorial_title",
            [new Paragraph("gof_tutorial_lead"), new Paragraph("gof_tutorial_text")], new MainButton("ok").OnClick(OnCloseClicked))
            .About(Sign.Gem).OfScene();
    }

    public override ScreenType Type => ScreenType.DungeonGemOfFateScreen;
    public override bool ComesBack => true;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => DungeonUIPanel.Preloads;

    /// <summary>There is no way on without a gem, so whoever chooses none leaves the room as well.</summary>
    public override ACommand? AfterCloseClickedAction => IsSelection && !_isGemOfFateSelected ? new LeaveScreenAction() : null;

    private bool IsSelection => Properties.State == GemOfFateScreenState.Selection;
    /// <summary>
    /// In the Overview state the overview is the screen itself and covers nothing, so closing it
    /// closes the screen.
    /// </summary>
    private bool IsCovered => _tutorialDialog.Shown || IsSelection && _overviewDialog.Shown;

    protected override Node BuildLayout() => new Stage(_selectionDialog, _overviewDialog, _tutorialDialog);

    /// <summary>
    /// Empty because the selection already arranges itself for portrait in its constructor.
    /// </summary>
    protected override void LayOutUpright(Node stage) { }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Starts with everything hidden, since the dialogs live as long as the screen and may
        // still be open from the last time.
        _isGemOfFateSelected = _selectionDialog.Shown = _overviewDialog.Shown = _tutorialDialog.Shown = false;
        FloatingTextManager.HideAll();
        PanelManager.Instance?.DungeonUIPanel.DungeonCursor.SetIcon(DotIconType.None);
        StopVoiceOnClose = IsSelection;
        if (IsSelection) _selectionDialog.Open(GameModel.Dungeons);
        else if (Properties.State == GemOfFateScreenState.Overview) OnShowOverview();
        else Close();
        // The same Properties object means the same choice coming back, and its tutorial isn't
        // shown again. A new object counts as a new choice, even if its values are equal.
        if (!IsSelection || !Properties.ShowTutorial || ReferenceEquals(Properties, _explained)) return;
        _explained = Properties;
        OnShowTutorialDialog();
        new PlayVoiceAction("dot/tutorial_gof", "tutorial_gof").Execute();
    }

    /// <summary>
    /// The next player starts at the first gem, not where the last one stopped.
    /// </summary>
    public override void OnPlayerLogout() => _selectionDialog.ForgetChoice();

    /// <summary>What lies over the choice goes first.</summary>
    public override void OnCloseClicked()
    {
        if (_tutorialDialog.Shown) SoundPlayer.StopVoice();
        // Closing takes away the cover first and leaves the choice standing. Without a cover the
        // screen closes, but not while a request is out.
        if (IsCovered) _tutorialDialog.Shown = _overviewDialog.Shown = false;
        else if (!IsAsking) Close();
    }

    public override void Frame()
    {
        base.Frame();
        // Begun anew on each covered frame, so the appearance at the confirm button starts over
        // once the player can see the choice again.
        if (IsCovered) _selectionDialog.Appearance.Begin();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (IsSelection) framePanel.AddBottomButton(Artwork.Of(Sign.Help), OnShowTutorialDialog);
    }

    protected override void HandleKeyInput()
    {
        // While something covers the choice, confirming only closes the cover. The arrows and
        // Confirm can't reach the gems underneath.
        if (!IsSelection || IsCovered)
        {
            if (IsConfirmed) OnCloseClicked();
        }
        else if (Keys.WentUp(Key.Left)) _selectionDialog.Step(-1);
        else if (Keys.WentUp(Key.Right)) _selectionDialog.Step(1);
        else if (IsConfirmed) _selectionDialog.Confirm();
    }

    /// <summary>
    /// Keeps the gem that was sent selected until the answer is there, as a locked selection
    /// ignores clicks and arrows.
    /// </summary>
    protected override void OnAskingChanged() => _selectionDialog.IsLocked = IsAsking;

    private void OnShowOverview() => _overviewDialog.Open(GameModel.Dungeons.GemsOfFate);

    private void OnShowTutorialDialog() => (_tutorialDialog.Shown, _overviewDialog.Shown) = (true, false);

    /// <summary>
    /// Chosen is read at this moment, and the lock that follows keeps the display in line with it.
    /// </summary>
    private void OnConfirmSelection() => Ask(new SelectGemOfFateCommand(_selectionDialog.Chosen), OnGemOfFateSelected);

    private void OnGemOfFateSelected(Response response)
    {
        // After a refusal the screen stays open with the same gem selected, so the player can try
        // again.
        if (!response.Success) return;
        // Has to be set before Close. Otherwise AfterCloseClickedAction would still see an open
        // choice and give the action that leaves the room.
        _isGemOfFateSelected = true;
        _selectionDialog.ForgetChoice();
        Properties.OnGemOfFateSelected?.Invoke();
        Close();
    }
}

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Explains a place to those who come to it for the first time, aloud too.</summary>
public sealed class ShowTutorialAction(TutorialCategory category) : AUIAction
{
    private const int LastSpokenStep = 25;

    /// <summary>Runs once the player has answered.</summary>
    public AUIAction? AfterTutorialAction { get; set; }
    public Action? AfterTutorialCallback { get; set; }

    public override bool CanExecute => base.CanExecute && CanShowTutorial(GameModel, category);

    public static bool CanShowTutorial(GameModel model, TutorialCategory category) =>
        model.Server.IsConnected && model.Players.Own.ID > 0 && model.Tutorial.HasTutorial(category)
        // Until the world has answered, the last tip still counts as unread.
        && !ARequest.IsRequestInProgress(RequestNames.PlayerTutorialStatus);

    protected override void DoExecute()
    {
        var item = GameModel.Tutorial.ReturnUncompletedTutorial(category)!;
        var texts = new DialogScreenProperties
        {
            TitelTextID = item.Title,
            ContentTextID = item.Text,
            OKAction = () => Answer(new SetTutorialStatusAction(TutorialAction.Add, item.Step)),
            // Whoever closes one wants to see none.
            CancelAction = () => Answer(new SetTutorialStatusAction(TutorialAction.Disable, item.Step)),
        };
        new OpenDialogAction<DialogScreenProperties>(ScreenType.Tutorial, texts, PopupType.Automatic).Execute();
        PanelManager.Instance?.ButtonPanel?.ForceFlashSection = item.NavSection;
        if (item.Step <= LastSpokenStep)
        {
            string name = $"step{item.Step:00}";
            new PlayVoiceAction($"harnock/tutorial/{name}", name, variantCount: 0).Execute();
        }
        HZAnalyticsHelper.TutorialEvent(GameModel, item.Step);
    }

    private void Answer(ACommand answer)
    {
        answer.Execute();
        AfterTutorialAction?.Execute();
        AfterTutorialCallback?.Invoke();
    }
}

using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The first thing that a new player does: he finds out what his hero is good at.</summary>
public sealed partial class RegisterSelectClassScreen : AHZScreen<RegisterScreenProperties>
{
    private const string PlayerClassUrlParam = "playerclass";

    /// <summary>From then on the player finds the class that he has left there.</summary>
    private static bool _wasOpenedBefore;

    private readonly List<Class> _classes = [];

    public override ScreenType Type => ScreenType.RegisterSelectClassScreen;
    protected override string AmbientSound => "tavern";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(BackgroundType.ClassSelectBg, 0)];

    private static RegistrationPanel Steps => PanelManager.Instance!.RegistrationPanel;
    private Character Hero => GameModel.Players.Own.Character;

    protected override void RegisterEvents() => VantorStorage.AccountsImportedEvent += OnImportPlayers;
    protected override void UnregisterEvents() => VantorStorage.AccountsImportedEvent -= OnImportPlayers;

    public override void OnOpenScreen()
    {
        (PanelManager.Instance!.RegistrationMode, Steps.RegistrationStep) = (true, RegistrationPanel.ClassStep);
        NewHero.Complete(Hero);
        Steps.ShowLook(Hero);
        _classes.Clear();
        _classes.AddRange(Classes.Available(GameModel));
        _ring.Show(_classes);
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        _next.Interactable = false;
        SelectInitialClass();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        _wasOpenedBefore = true;
        if (GameModel.Server.IsPublicBeta) ExplainBeta();
    }

    public override void OnCloseScreen() => PanelManager.Instance!.RegistrationMode = false;

    protected override void HandleKeyInput()
    {
        if (Keys.WentDown(Key.Left)) ChangeSelection(-1);
        else if (Keys.WentDown(Key.Right)) ChangeSelection(1);
        if (IsConfirmed) Continue();
    }

    private void SelectInitialClass()
    {
        var wanted = (Class)AppParameters.GetInt(PlayerClassUrlParam, 0);
        AppParameters.Remove(PlayerClassUrlParam);
        if (!Classes.Exists(wanted)) wanted = _wasOpenedBefore ? Steps.SelectedClass : Classes.Any();
        Select(wanted);
        _ring.Settle();
    }

    private void Select(Class wanted)
    {
        if (!_classes.Contains(wanted))
        {
            ChangeSelection(1);
            return;
        }
        (Steps.SelectedClass, Hero.Class) = (wanted, wanted);
        if (!GameLoop.Current.Focus.IsVisible) GameLoop.Current.Focus.Select(null);
        _ring.Select(wanted);
        _figure.Show(Hero);
        _about.Show(wanted);
        _next.Interactable = true;
    }

    private void ChangeSelection(int step)
    {
        if (Classes.Neighbour(Steps.SelectedClass, step, _classes) is { } next) Select(next);
    }

    private void Continue()
    {
        if (!_next.IsInteractable) return;
        HZAnalyticsHelper.OnboardingFirstScreenContinue();
        new OpenRegisterSelectLookAction(isPortraitNameStep: false).Execute();
    }

    private void ExplainBeta()
    {
        var story = new OpenBetaScenarioDialog();
        new OpenDialogAction(new DialogScreenProperties
        {
            Title = GameModel.Config?.beta_tutorial_title, Message = HZRichTextHelper.CorrectRichText(GameModel.Config?.beta_tutorial ?? ""),
            OKAction = story.Execute, CloseAction = story.Execute
        }, PopupType.Automatic, hideChat: false).Execute();
    }

    private static void OnImportPlayers()
    {
        Log.Info("Account import in RegisterSelectClassScreen - opening player select...");
        new OpenPlayerSelectAction(openAsDialog: false, userTriggered: false).Execute();
    }
}

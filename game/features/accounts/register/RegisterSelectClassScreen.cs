/*
 * Runs the choice of a class at the start of the registration. Opening completes the hero, fills
 * the ring with the offered classes and selects a first one. From then on keys, arrows, swipes and
 * ring buttons all end in SelectClass, which stores the class and then updates ring, figure,
 * banner and text. _classes must be filled before anything is selected, since SelectClass and
 * Neighbour accept only what is in it.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The first screen of a new player: the choice of a class.</summary>
public sealed partial class RegisterSelectClassScreen : AHZScreen<RegisterScreenProperties>
{
    private const string PlayerClassUrlParam = "playerclass";

    /// <summary>From then on the player finds the class that was chosen last.</summary>
    private static bool _wasOpenedBefore;

    private readonly List<Class> _classes = [];

    public override ScreenType Type => ScreenType.RegisterSelectClassScreen;
    protected override string AmbientSound => "tavern";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(BackgroundType.ClassSelectBg, 0)];

    private static RegistrationPanel Steps => PanelManager.Instance!.RegistrationPanel;
    private Character Hero => GameModel.Players.Own.Character;

    /// <summary>
    /// The registration panel and the hero both hold the class. Setting it here keeps them equal
    /// and shows the look only after the hero has changed.
    /// </summary>
    private Class CurrentClass
    {
        get => Steps.SelectedClass;
        set
        {
            (Steps.SelectedClass, Hero.Class) = (value, value);
            Steps.ShowLook(Hero);
        }
    }

    protected override void RegisterEvents() => VantorStorage.AccountsImportedEvent += OnImportPlayers;
    protected override void UnregisterEvents() => VantorStorage.AccountsImportedEvent -= OnImportPlayers;

    public override void OnOpenScreen()
    {
        (PanelManager.Instance!.RegistrationMode, Steps.RegistrationStep) = (true, RegistrationPanel.ClassStep);
        // Fills in only what is missing, so a hero who already has race, gender and face keeps
        // them when the player comes back.
        NewHero.Complete(Hero);
        Steps.ShowLook(Hero);
        _classes.Clear();
        _classes.AddRange(Classes.Available(GameModel));
        _ring.InitClassButtons(_classes);
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        _next.Interactable = false;
        SelectInitialClass();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Set only now, since SelectInitialClass reads it while the screen opens. Any earlier, and
        // the first visit would take CurrentClass instead of a random one.
        _wasOpenedBefore = true;
        if (BetaHelper.IsBeta) ExplainBeta();
    }

    public override void OnCloseScreen() => PanelManager.Instance!.RegistrationMode = false;

    protected override void HandleKeyInput()
    {
        if (Keys.WentDown(Key.Left)) OnPrevClicked();
        else if (Keys.WentDown(Key.Right)) OnNextClicked();
        if (IsConfirmed) OnContinueClicked();
    }

    private void SelectInitialClass()
    {
        var wanted = (Class)AppParameters.GetInt(PlayerClassUrlParam, 0);
        // Counts once. Otherwise it would override the player's own choice at the next visit.
        AppParameters.Remove(PlayerClassUrlParam);
        // A missing or unknown class ends here as well, since Exists accepts only those in
        // InOrder.
        if (!Classes.Exists(wanted)) wanted = _wasOpenedBefore ? CurrentClass : Classes.Any();
        SelectClass(wanted);
        // Jumps to the target that SelectClass has just given the ring, so it has to come after
        // it.
        _ring.Settle();
    }

    private void SelectClass(Class wanted, SelectClassButton? clickSource = null)
    {
        if (!_classes.Contains(wanted))
        {
            // CurrentClass is not changed yet, so the search starts from the class held so far. If
            // that is not in InOrder, its index is -1 and the search begins with the Warrior.
            // Neighbour returns only offered classes, so the second call passes the test above.
            ChangeSelectionOffset(1);
            return;
        }
        // Comes first, because figure and panel read the class from the hero.
        CurrentClass = wanted;
        if (!GameLoop.Current.Focus.IsVisible) GameLoop.Current.Focus.Select(null);
        _ring.Select(wanted, clickSource);
        _figure.Show(Hero);
        _banner.Sprite = Artwork.Get("rooms", $"banner/{(int)wanted}");
        _about.ShowInfoPanel(Hero);
        _next.Interactable = true;
    }

    private void OnPrevClicked() => ChangeSelectionOffset(-1);
    private void OnNextClicked() => ChangeSelectionOffset(1);

    private void ChangeSelectionOffset(int step)
    {
        // Classes that are not offered are skipped: with only Warrior and Scout, a step of 1 from
        // the Warrior passes the Mage and ends at the Scout. With a single class the search goes
        // once around and selects it again.
        if (Classes.Neighbour(CurrentClass, step, _classes) is { } next) SelectClass(next);
    }

    private void OnContinueClicked()
    {
        // The keyboard gets here without the button, so the lock has to be asked for.
        if (!_next.IsInteractable) return;
        HZAnalyticsHelper.OnboardingFirstScreenContinue();
        new OpenRegisterSelectLookAction(isPortraitNameStep: false).Execute();
    }

    private void ExplainBeta()
    {
        // Given to both actions below, so the story follows whether the player confirms the dialog
        // or closes it.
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

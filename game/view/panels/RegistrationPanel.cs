/*
 * Keeps the chosen class and the current step, and shows both on the three drawers. A click is
 * ignored once a login runs or the server is connected; otherwise the step being left is reported,
 * the new one set and its screen opened. Look and name share one screen, so RegistrationStep tells
 * them apart there.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The steps in which a hero is made. They take the place of the menu.</summary>
public sealed partial class RegistrationPanel : APanel
{
    public const int ClassStep = 1, LookStep = 2, NameStep = 3;

    /// <summary>Without one there is nobody to dress.</summary>
    public Class SelectedClass
    {
        get;
        set
        {
            // The field comes first, because ShowClass reads it through the property.
            field = value;
            ShowClass();
            _look.Interactable = _name.Interactable = value != Class.None;
        }
    }

    /// <summary>
    /// The numbers of the steps are also their order: with 2 the class is done, the look is current
    /// and the name is still to come.
    /// </summary>
    public int RegistrationStep
    {
        get;
        set
        {
            field = value;
            (_class.IsCurrent, _look.IsCurrent, _name.IsCurrent) = (value == ClassStep, value == LookStep, value == NameStep);
            (_class.IsDone, _look.IsDone) = (value > ClassStep, value > LookStep);
        }
    }

    /// <summary>What has been chosen besides the class, which has a word of its own for a woman.</summary>
    public void ShowLook(ICharacter hero)
    {
        _look.Detail = hero.Race == Race.None ? ""
            : LocaProvider.Localize(hero.Gender == Gender.Female ? "registration_female" : "registration_male",
                LocaProvider.Localize(CharacterLocaHelper.GetFolkTextID(hero)));
        // The hero may still have another class than the chosen one. Then the plain class name
        // from ShowClass stays.
        if (SelectedClass != Class.None && hero.Class == SelectedClass) _class.Detail = CharacterLocaHelper.LocalizeCalling(hero);
    }

    public override void OpenPanel() { }
    public override void ClosePanel() { }
    protected override void RegisterEvents() { }
    public override void UnregisterEvents() { }

    public override void Localize()
    {
        // ShowClass goes first, as ShowLook may replace its class name with the calling of the
        // hero.
        ShowClass();
        ShowLook(GameModel!.Players.Own.Character);
    }

    private void ShowClass()
    {
        _class.Detail = SelectedClass == Class.None ? "" : CharacterLocaHelper.LocalizeClassName(SelectedClass);
        // Without a class the sign stays as it was, and only the words go.
        if (SelectedClass != Class.None) _class.Sign = Signs.Of(SelectedClass);
    }

    /// <summary>The hero is finished, and on his way into the town. What is changed meanwhile does not concern him.</summary>
    public static bool IsDone => GameModelManager.CurrentGameModel.Server is { IsLoggingIn: true } or { IsConnected: true };

    private static bool IsOn(ScreenType screen) => ScreenManager.Instance!.IsOpen(screen);

    private void OnClassClicked()
    {
        if (IsDone) return;
        if (IsOn(ScreenType.RegisterSelectLookScreen))
        {
            if (RegistrationStep == NameStep) HZAnalyticsHelper.OnboardingThirdScreenNavi();
            else HZAnalyticsHelper.OnboardingSecondScreenNavi();
        }
        // Set after the report, which needs the step that is being left.
        RegistrationStep = ClassStep;
        new OpenRegisterSelectClassAction().Execute();
    }

    private void OnLookClicked() => GoToLook(LookStep, otherStep: NameStep, HZAnalyticsHelper.OnboardingThirdScreenNavi);
    private void OnNameClicked() => GoToLook(NameStep, otherStep: LookStep, HZAnalyticsHelper.OnboardingSecondScreenNavi);

    /// <summary>
    /// From the class screen the first step is reported. On the shared screen only a change from
    /// the other step is: a click on the look while it is current reports nothing, but the action
    /// still runs.
    /// </summary>
    private void GoToLook(int step, int otherStep, Action reportFromOtherStep)
    {
        if (IsDone) return;
        if (IsOn(ScreenType.RegisterSelectClassScreen)) HZAnalyticsHelper.OnboardingFirstScreenNavi();
        else if (RegistrationStep == otherStep) reportFromOtherStep();
        RegistrationStep = step;
        new OpenRegisterSelectLookAction(isPortraitNameStep: step == NameStep).Execute();
    }

    private static void OnLoginClicked()
    {
        if (IsDone) return;
        // Any screen but the shared one counts as the first step.
        if (!IsOn(ScreenType.RegisterSelectLookScreen)) HZAnalyticsHelper.OnboardingFirstScreenLogin();
        else if (PanelManager.Instance?.RegistrationPanel.RegistrationStep == NameStep) HZAnalyticsHelper.OnboardingThirdScreenLogin();
        else HZAnalyticsHelper.OnboardingSecondScreenLogin();
        new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The last steps to a new hero: his race, his face and his name. Then he sets out.</summary>
public sealed partial class RegisterSelectLookScreen : ALoginScreen<RegisterScreenProperties>
{
    private bool _isCreating;
    private long _shownSeconds;

    public override ScreenType Type => ScreenType.RegisterSelectLookScreen;
    protected override string AmbientSound => "tavern";

    private static RegistrationPanel Steps => PanelManager.Instance!.RegistrationPanel;
    private Character Hero { get => GameModel.Players.Own.Character; set => GameModel.Players.Own.Character = value; }

    public override void OnOpenScreen()
    {
        NewHero.Complete(Hero);
        _isCreating = false;
        _name.SetSilently(Hero.Name);
        base.OnOpenScreen();
        PanelManager.Instance!.RegistrationMode = true;
        ShowHero();
        if (ScreenManager.IsPortrait) ShowStep();
        if (Properties.IsPortraitNameStep) _name.Focus();
    }

    public override void OnCloseScreen() => PanelManager.Instance!.RegistrationMode = false;

    public override void Frame()
    {
        Steps.RegistrationStep = (ScreenManager.IsPortrait ? Properties.IsPortraitNameStep : _name.IsEditing)
            ? RegistrationPanel.NameStep
            : RegistrationPanel.LookStep;
        ShowOpening();
        base.Frame();
    }

    /// <summary>A world that only takes registrations so far says how long it is until it opens.</summary>
    private void ShowOpening()
    {
        long opening = GameModel.Config?.SecondsTillServerstart(GameModel.Server.CurrentServerDomain) ?? 0;
        long seconds = Math.Max(0, opening - UnixTimestamp.UtcSeconds);
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _worldTitle.TextID = seconds > 0 ? "" : "registration_world";
        if (seconds == 0) return;
        string wait = LocaProvider.Localize("world_opens_in", TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true));
        _worldTitle.Text = $"{LocaProvider.Localize("registration_world")} {$"({wait})".MakeRed()}";
    }

    protected override void UpdateUI()
    {
        Hero.Name = WrittenName;
        _hint.Show(WrittenName, Answer);
        _create.Interactable = !_isCreating;
    }

    /// <summary>Nothing that is set here counts as a choice of the player.</summary>
    private void ShowHero()
    {
        (_races.OnRaceChanged, _edit.OnGenderChanged, _edit.OnPortraitChanged) = (null, null, null);
        _portrait.Character = Hero;
        _races.Character = _portrait.Character;
        _races.UpdateRacePortraits(randomize: true);
        _races.SetRace(Hero.Race);
        _edit.UpdateButtons();
        _calling.TextID = ClassDescriptions.Get(Hero.Class).Description;
        (_races.OnRaceChanged, _edit.OnGenderChanged, _edit.OnPortraitChanged) = (OnRaceChanged, OnGenderChanged, TakeLook);
        TakeLook();
    }

    private void OnRaceChanged(Race race)
    {
        _portrait.Race = race;
        _portrait.Randomize();
        _edit.UpdateButtons();
        TakeLook();
    }

    private void OnGenderChanged(Gender gender)
    {
        TakeLook();
        _races.SetGender(gender);
    }

    private void TakeLook()
    {
        _portrait.Name = WrittenName;
        Hero = (Character)_portrait.Character;
        Steps.ShowLook(Hero);
    }

    private void RollName()
    {
        _name.Value = RandomNameGenerator.GetRandomName();
        SoundPlayer.LoadAndPlay(SoundPaths.FlipPage, SoundType.Effect);
    }

    /// <summary>Upright, the name is a step of its own.</summary>
    private void OnContinueClicked()
    {
        if (ScreenManager.IsLandscape || Properties.IsPortraitNameStep)
        {
            Create();
            return;
        }
        HZAnalyticsHelper.OnboardingSecondScreenContinue();
        new OpenRegisterSelectLookAction(isPortraitNameStep: true).Execute();
    }

    private void Create()
    {
        if (_isCreating) return;
        if (WrittenName.Length == 0) Complain("found_guild_error_parameter_missing_text");
        else if (NameRules.FindFault(WrittenName).Length > 0 || Answer is NameAnswer.Taken or NameAnswer.Refused)
            Complain("error_name_not_available_title");
        else
        {
            _isCreating = true;
            UpdateUI();
            if (Properties.IsPortraitNameStep) HZAnalyticsHelper.OnboardingThirdScreenCreate();
            else HZAnalyticsHelper.OnboardingSecondScreenCreate();
            new CreateHeroCommand(Hero, OnRefused).Execute();
        }
    }

    private void OnRefused(Response? nameCheck)
    {
        _isCreating = false;
        if (nameCheck != null) TakeAnswer(Hero.Name, nameCheck);
        UpdateUI();
        if (nameCheck == null) return;
        Complain(Answer is NameAnswer.Taken or NameAnswer.Refused ? "error_name_not_available_title" : "add_account_mode_hint_error");
    }

    private void Complain(string textID)
    {
        FloatingTextManager.CreateLocalized(_name, textID)?.Text.Color = ColorProvider.FontColors.Red;
        _name.Focus();
    }

    protected override void OnWorldSelectClicked()
    {
        base.OnWorldSelectClicked();
        if (Properties.IsPortraitNameStep) HZAnalyticsHelper.OnboardingThirdScreenWorldSelect();
        else HZAnalyticsHelper.OnboardingSecondScreenWorldSelect();
    }
}

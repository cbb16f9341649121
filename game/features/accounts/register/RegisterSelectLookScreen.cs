/*
 * Lets the player set race, gender, face and name of a new hero, and then has the hero made.
 * Changes in the race and portrait editors come in through callbacks that pass through
 * OnPortraitChanged, which copies the portrait into the player's own character and shows it in the
 * registration panel; UpdateUI writes the name into the same character. OnContinueClicked either
 * opens the name page or goes on to TryCreateAccount. From there on Server.IsLoggingIn is the
 * lock: it is set before the command runs, blocks a second try and a change of world, and is
 * released in OnRefused.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The last steps to a new hero: race, face and name.</summary>
public sealed partial class RegisterSelectLookScreen : ALoginScreen<RegisterScreenProperties>
{
    /// <summary>
    /// The seconds last written into _worldTitle. It starts at 0, so a world that is already open
    /// leaves the title as it is.
    /// </summary>
    private long _shownSeconds;

    public override ScreenType Type => ScreenType.RegisterSelectLookScreen;
    protected override string AmbientSound => "tavern";

    private static RegistrationPanel Steps => PanelManager.Instance!.RegistrationPanel;
    private Character Hero { get => GameModel.Players.Own.Character; set => GameModel.Players.Own.Character = value; }

    public override void OnOpenScreen()
    {
        NewHero.Complete(Hero);
        _name.SetSilently(Hero.Name);
        base.OnOpenScreen();
        PanelManager.Instance!.RegistrationMode = true;
        ShowHero();
        if (ScreenManager.IsPortrait) ShowStep();
        if (Properties.IsPortraitNameStep) _name.Focus();
    }

    public override void OnCloseScreen() => PanelManager.Instance!.RegistrationMode = false;

    /// <summary>The editor lies on top and closes first. Whoever leaves the screen loses the face that he has made.</summary>
    public override void OnCloseClicked()
    {
        if (ScreenManager.IsLandscape && _edit.Visible) _edit.Visible = false;
        else base.OnCloseClicked();
    }

    public override void Frame()
    {
        // Worked out anew in each frame, so no event has to report a change: upright the page
        // decides, in landscape whether the name field is being edited.
        Steps.RegistrationStep = (ScreenManager.IsPortrait ? Properties.IsPortraitNameStep : _name.IsEditing)
            ? RegistrationPanel.NameStep
            : RegistrationPanel.LookStep;
        SetGameWorldLabel();
        if (ScreenManager.IsLandscape) FollowEditor();
        base.Frame();
    }

    /// <summary>A world that only takes registrations so far says how long it is until it opens.</summary>
    private void SetGameWorldLabel()
    {
        // The opening is compared with the clock as a Unix time. With an opening at 1000 and a
        // clock at 940, 60 seconds remain; past 1000 the difference would be negative and is held
        // at 0. Without a config the opening is 0, which counts as open.
        long opening = GameModel.Config?.SecondsTillServerstart(GameModel.Server.CurrentServerDomain) ?? 0;
        long seconds = Math.Max(0, opening - UnixTimestamp.UtcSeconds);
        // Frame calls this all the time, but the text is built again only when the second has
        // changed.
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _worldTitle.TextID = seconds > 0 ? "" : "registration_world";
        if (seconds == 0) return;
        string wait = LocaProvider.Localize("world_opens_in", TimeLocaHelper.LocalizeSpan(seconds));
        _worldTitle.Text = $"{LocaProvider.Localize("registration_world")} {$"({wait})".MakeRed()}";
    }

    protected override void UpdateUI()
    {
        // The character follows the name field until the registration is done; from then on it is
        // left alone, here as in OnPortraitChanged.
        if (!RegistrationPanel.IsDone) Hero.Name = NameInputText;
        // Whoever got no answer when he made his hero finds the name taken by him.
        var answer = Answer == NameAnswer.Taken && CreateHeroCommand.HasMade(NameInputText) ? NameAnswer.Free : Answer;
        _hint.Show(NameInputText, answer);
        // Null stands for no verdict yet. Of the real answers only Free counts as good.
        _name.Judge(answer == NameAnswer.None ? null : answer == NameAnswer.Free);
        _create.Interactable = !GameModel.Server.IsLoggingIn;
    }

    /// <summary>Nothing that is set here counts as a choice of the player.</summary>
    private void ShowHero()
    {
        (_races.OnRaceChanged, _edit.OnGenderChanged, _edit.OnPortraitChanged) = (null, null, null);
        _portrait.Character = Hero;
        _races.Character = _portrait.Character;
        _races.UpdateRacePortraits(randomize: true);
        _races.SetRace(Hero.Race);
        _edit.Visible = ScreenManager.IsPortrait;
        _edit.UpdateVisibilityInstantly();
        _edit.UpdateButtons();
        ShowCalling(Hero.Class);
        (_races.OnRaceChanged, _edit.OnGenderChanged, _edit.OnPortraitChanged) = (OnRaceChanged, OnGenderChanged, OnPortraitChanged);
        // The callbacks were off while the editors were filled, so this one call passes the
        // finished portrait on to Hero, the calling name and the panel.
        OnPortraitChanged();
    }

    /// <summary>
    /// The order matters: the face is drawn by lot for the race set just before, and
    /// OnPortraitChanged comes last because it copies what the portrait holds at that moment.
    /// Called earlier, it would store the old face.
    /// </summary>
    private void OnRaceChanged(Race race)
    {
        _portrait.Race = race;
        _portrait.RandomizeFriendly();
        _edit.UpdateButtons();
        OnPortraitChanged();
    }

    private void OnGenderChanged(Gender gender)
    {
        OnPortraitChanged();
        _races.SetGender(gender);
    }

    private void OnPortraitChanged()
    {
        // The name goes into the portrait first, because the portrait's character becomes Hero in
        // the next step and would otherwise bring an older name with it.
        _portrait.Name = NameInputText;
        if (!RegistrationPanel.IsDone) Hero = (Character)_portrait.Character;
        _callingName.TextID = CharacterLocaHelper.GetCallingTextID(Hero);
        Steps.ShowLook(Hero);
    }

    private void OnRandomizeNameClicked()
    {
        _name.Value = RandomNameGenerator.GetRandomName();
        SoundPlayer.LoadAndPlay(SoundPaths.FlipPage, SoundType.Effect);
    }

    /// <summary>Upright, the name is a step of its own.</summary>
    private void OnContinueClicked()
    {
        if (ScreenManager.IsLandscape || Properties.IsPortraitNameStep)
        {
            TryCreateAccount();
            return;
        }
        HZAnalyticsHelper.OnboardingSecondScreenContinue();
        new OpenRegisterSelectLookAction(isPortraitNameStep: true).Execute();
    }

    private void TryCreateAccount()
    {
        if (GameModel.Server.IsLoggingIn) return;
        if (NameInputText.Length == 0)
        {
            _name.Complain("found_guild_error_parameter_missing_text");
            return;
        }
        // Set before UpdateUI, which reads it to switch the create button off.
        GameModel.Server.IsLoggingIn = true;
        UpdateUI();
        // Picked now, so that the report names the page on which the player clicked, whatever
        // Properties hold when the answer comes.
        Action report = Properties.IsPortraitNameStep
            ? HZAnalyticsHelper.OnboardingThirdScreenCreate
            : HZAnalyticsHelper.OnboardingSecondScreenCreate;
        new CreateHeroCommand(Hero, OnRefused, nameCheck =>
        {
            // Else the screen would ask about the name once more, and find it taken by him.
            TakeAnswer(Hero.Name, nameCheck);
            report();
        }).Execute();
    }

    /// <summary>
    /// Without a name check the refusal only releases the lock and refreshes the screen. With one,
    /// the answer is taken before UpdateUI, so that the hint already shows it, and the name field
    /// complains: about the name if it is taken or impossible, else with a general error.
    /// </summary>
    private void OnRefused(Response? nameCheck)
    {
        GameModel.Server.IsLoggingIn = false;
        if (nameCheck != null) TakeAnswer(Hero.Name, nameCheck);
        OnPortraitChanged();
        UpdateUI();
        if (nameCheck == null) return;
        bool isAboutName = nameCheck.ErrorMessage is ErrorHandling.NameTaken or ErrorHandling.NameImpossible;
        _name.Complain(isAboutName ? "error_name_not_available_title" : "add_account_mode_hint_error");
    }

    protected override void OnWorldSelectClicked()
    {
        // The world stays as it is while a hero is being made on it.
        if (GameModel.Server.IsLoggingIn) return;
        base.OnWorldSelectClicked();
        if (Properties.IsPortraitNameStep) HZAnalyticsHelper.OnboardingThirdScreenWorldSelect();
        else HZAnalyticsHelper.OnboardingSecondScreenWorldSelect();
    }
}

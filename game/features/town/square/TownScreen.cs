using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The middle of the game, from where all its places are reached.</summary>
public sealed partial class TownScreen : AHZScreen<TownScreenProperties>, IShowsPlaces
{

    public override ScreenType Type => ScreenType.Town;
    protected override string AmbientSound => IsNight ? "town_night" : "town_day";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [.. new[] { typeof(TownSprites), typeof(YellowPortalSprites), typeof(TownAnimationSprites) }.Select(ContentManager.IdentifierHelper)];

    private Daytime CurrentDaytime
    {
        get;
        set
        {
            field = value;
            StartAmbientSound();
            SetSprites();
        }
    }

    protected override void RegisterEvents()
    {
        EventBus.Instance?.OnGoldenFrameBoughtEvent += SendFrameSellerAway;
        Listen(GameModel.Players.Own, UpdateFrameSeller);
    }

    protected override void UnregisterEvents() => EventBus.Instance?.OnGoldenFrameBoughtEvent -= SendFrameSellerAway;

    public override void OnOpenScreen()
    {
        NavigationButtonHighlightHandler.ClearHighlight(Type);
        CurrentDaytime = GameModel.Server.GetDaytime(eventOverride: true);
        UpdateObjects();
        _reminder.Remind();
        if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration)) celebration.Execute();
    }

    protected override void OnLocalize() => _reminder.Localize();

    /// <summary>While a reminder is shown, the way back only closes the reminder.</summary>
    public override void OnCloseClicked()
    {
        if (_reminder.Shown) _reminder.ResetEventReminder();
        else base.OnCloseClicked();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed && _reminder.Shown) _reminder.ResetEventReminder();
    }

    public override void OnRefocusScreen() => UpdateObjects();

    public override void OnAfterOpenedScreen()
    {
        if (!GameModel.Server.IsConnected || GameModel.Players.Own.ID <= 0) return;
        // The pets' screen opens before this painting, which takes long the first time.
        if (_petFigures.Shown) NextPictures.Behind(this, () => ContentManager.LoadContent(
            ContentIdentifierHelper.GetPetBackground(GameModel.Pets.Own.GetPetTypeWithEgg())));
        ShowPlaceOfTip();
        if (Properties.AfterScreenOpenedAction?.TryExecute() != true) Run(WaitForNews());
    }

    /// <summary>Whoever comes for the notice board gets it right after the town, and the news must not be there before.</summary>
    private IEnumerator<Wait> WaitForNews()
    {
        yield return Wait.Frame;
        if (!IsBeingLeft) AfterDialogs(ShowNews);
    }

    /// <summary>Only the first of these steps that has something to show runs.</summary>
    private void ShowNews()
    {
        if (RateAppAction.OnTownVisit()) return;
        if (new ShowTutorialAction(TutorialCategory.Town).TryExecute()) return;
        if (new CheckGuildFightCommand(_reminder.Remind).TryExecute()) return;
        GameModel.Messages.CheckForNewSystemMessage();
    }

    public override void Frame()
    {
        if (GameModel.Server.GetDaytime(eventOverride: true) is var now && now != CurrentDaytime)
        {
            // Every part of the town changes, and some may have to be painted first.
            GameLoop.Current.Presenter.ExpectNewScreen();
            CurrentDaytime = now;
        }
        FollowTheEvents();
        UpdateBars();
        TryReEnableNavigation();
        base.Frame();
    }

    /// <summary>Upright, the town stands still with the place in sight that a tip is about to speak of.</summary>
    private void ShowPlaceOfTip()
    {
        if (!_reminder.Shown && GameModel.Tutorial.ReturnUncompletedTutorial(TutorialCategory.Town) is { } tip
            && BuildingOf(tip.NavSection) is { } place)
            _scroller.FocusChild(place, immediately: true);
    }

    private void FollowTheEvents()
    {
        if (!_portal.IsOutOfDate) return;
        _portal.SetPortalSprites(CurrentDaytime);
        _reminder.Remind();
    }

    private void UpdateObjects()
    {
        foreach (var place in Node.GetAllBelow<TownPlace>(hidden: true)) place.Open();
        bool hasPets = Restrictions.HasPets(GameModel) || Restrictions.HasPetNest(GameModel);
        _pets.Open(hasPets);
        _petFigures.SetupPets(GameModel, hasPets);
        UpdateFrameSeller();
        _gems.Shown = true;
        _portal.Open();
        ShowWeather();
        UpdateBars();
    }

    private void UpdateBars()
    {
        var (state, server, arena, dungeons) = (GameModel.GameStateMachine, GameModel.Server, GameModel.Arena, GameModel.Dungeons);
        double left = state.ActionSecondsLeft, duration = state.ActionEndTime - state.ActionStartTime;
        _questTimer.Show(state.ActionStatus == ActionStatus.Questing, left, duration);
        _workTimer.Show(state.ActionStatus == ActionStatus.Working, left, duration);
        _arenaTimer.Show(!arena.HasFreeTry, arena.SecondsLeft, Pauses.Arena);
        _dungeonTimer.Show(!dungeons.HasFreeTry, dungeons.SecondsLeft, Pauses.Dungeon);
        _portal.UpdateBar(GameModel);
        _speedTimer.Show(server is { IsSpeed: true, IsSpeedServerActive: true }, server.SpeedCloseTime - server.EstimatedServerTime);
    }

    /// <summary>Before a world opens the drawers stay shut, but the hero and his purse are shown.</summary>
    private void TryReEnableNavigation()
    {
        if (PanelManager.Instance is { ButtonPanel.ButtonsEnabled: false } panels && GameModel.Server is { IsConnected: true, AllowsGameplay: false })
            panels.NavigationEnabled = GameModel.Players.Own.ID > 0;
    }

    private void UpdateFrameSeller() =>
        _frameSeller.Shown = !GameModel.Players.Own.HasGoldFrame && GameModel.Ressources.Mushrooms >= Prices.GoldFrame;

    private void SendFrameSellerAway()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        _frameSeller.Shown = false;
    }
}

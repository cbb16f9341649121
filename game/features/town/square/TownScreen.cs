using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The middle of the game, from where all its places are reached.</summary>
public sealed partial class TownScreen : AHZScreen<TownScreenProperties>, IShowsPlaces
{
    private const int RichInMushrooms = 1000;
    private const int ArenaPause = 600, DungeonPause = 3600;

    private Daytime? _daytime;

    public override ScreenType Type => ScreenType.Town;
    protected override string AmbientSound => _daytime == Daytime.Night ? "town_night" : "town_day";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(TownSprites)), ContentManager.IdentifierHelper(typeof(TownAnimationSprites))];

    protected override void RegisterEvents() => EventBus.Instance?.OnGoldenFrameBoughtEvent += SendFrameSellerAway;
    protected override void UnregisterEvents() => EventBus.Instance?.OnGoldenFrameBoughtEvent -= SendFrameSellerAway;

    public override void OnOpenScreen()
    {
        NavigationButtonHighlightCommand.ClearHighlight();
        _daytime = null;
        FollowTheSun();
        OpenPlaces();
        _reminder.Remind();
        if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration)) celebration.Execute();
    }

    public override void SetKeyMappings()
    {
        base.SetKeyMappings();
        KeyInputHandler.Instance?.BindScreenKey(Key.F9, new EnterDevModeCommand());
    }

    public override void OnRefocusScreen() => OpenPlaces();

    /// <summary>The first of these that has something to say keeps the others quiet.</summary>
    public override void OnAfterOpenedScreen()
    {
        if (!GameModel.Server.IsConnected || GameModel.Players.Own.ID <= 0) return;
        if (Properties.AfterScreenOpenedAction?.TryExecute() == true || RateAppAction.OnTownVisit()) return;
        if (new ShowTutorialAction(TutorialCategory.Town).TryExecute()) return;
        if (new CheckGuildFightCommand(_reminder.Remind).TryExecute()) return;
        GameModel.Messages.CheckForNewSystemMessage();
    }

    public override void Frame()
    {
        FollowTheSun();
        FollowTheEvents();
        ShowTimers();
        base.Frame();
    }

    private void FollowTheSun()
    {
        var now = GameModel.Server.GetDaytime(eventOverride: true);
        if (now == _daytime) return;
        _daytime = now;
        StartAmbientSound();
        Paint(now);
    }

    private void FollowTheEvents()
    {
        if (!_portal.IsOutOfDate) return;
        _portal.SetPortalSprites(_daytime!.Value);
        _reminder.Remind();
    }

    private void OpenPlaces()
    {
        foreach (var place in Node.GetAllBelow<TownPlace>(hidden: true)) place.Open();
        bool hasPets = Restrictions.HasPets(GameModel) || Restrictions.HasPetNest(GameModel);
        _pets.Open(hasPets);
        _petFigures.SetupPets(GameModel, hasPets);
        _frameSeller.Shown = !GameModel.Players.Own.HasGoldFrame && GameModel.Ressources.Mushrooms >= RichInMushrooms;
        _gems.Shown = true;
        _portal.Open();
        _snow.Shown = SeasonHelper.IsWinter;
        ShowTimers();
    }

    private void ShowTimers()
    {
        var (state, server, arena, dungeons) = (GameModel.GameStateMachine, GameModel.Server, GameModel.Arena, GameModel.Dungeons);
        double left = state.ActionSecondsLeft, duration = state.ActionEndTime - state.ActionStartTime;
        _questTimer.Show(state.ActionStatus == ActionStatus.Questing, left, duration);
        _workTimer.Show(state.ActionStatus == ActionStatus.Working, left, duration);
        _arenaTimer.Show(!arena.HasFreeTry, arena.SecondsLeft, ArenaPause);
        _dungeonTimer.Show(!dungeons.HasFreeTry, dungeons.SecondsLeft, DungeonPause);
        _portal.UpdateBar(GameModel);
        _speedTimer.Show(server is { IsSpeed: true, IsSpeedServerActive: true }, server.SpeedCloseTime - server.EstimatedServerTime, 0);
    }

    private void SendFrameSellerAway()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        _frameSeller.Shown = false;
    }
}

using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Shows a battle that the server has decided, fight by fight and round by round, and what it brought.</summary>
public sealed partial class FightScreen : AHZScreen<FightScreenProperties>
{
    private static readonly string[] HeldBack = ["ownplayersave", "achievement", "resources"];

    private int _playerLevelOnOpen;
    private bool _playerIsLoggingOut;

    public override ScreenType Type => ScreenType.Fight;
    public override ACommand AfterCloseClickedAction => WayOn;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => Battle?[CurrentFight] is not { } fight ? [] :
    [
        FightSprites.FightSpritesID, ContentManager.IdentifierHelper(typeof(CompanionSprites)),
        .. FightScreenContentHelper.WithOverlay(BackgroundOf(fight))
    ];

    private Battle? Battle => GameModel.Battles.CurrentBattle;

    /// <summary>Whoever has watched a fight never stays in it.</summary>
    private ACommand WayOn => FightScreenHelper.GetAfterCloseAction(GameModel, Properties) ?? new OpenTownCommand();

    protected override void DoLoadData()
    {
        CurrentFight = 0;
        if (Battle is not { } battle) Leave("Fight screen: battle is null, can't open screen!");
        else if (battle[0] == null) Leave("Fight screen: fight[0] is null, can't open screen!");
        else OnLoadedData();
    }

    protected override void RegisterEvents()
    {
        _animations.PlayerDamagedAction += PlayerDamagedFx;
        _animations.TextRises += ShowStrikeText;
        EventBus.Instance?.OnPreLogoutEvent += OnPreLogout;
    }

    protected override void UnregisterEvents()
    {
        _animations.PlayerDamagedAction -= PlayerDamagedFx;
        _animations.TextRises -= ShowStrikeText;
        EventBus.Instance?.OnPreLogoutEvent -= OnPreLogout;
        Release(HeldBack);
    }

    public override void OnStartScreen()
    {
        GameModel.Settings.FightSpeed = FirstSpeed;
        GameModel.Settings.SaveInPreferences();
    }

    public override void OnOpenScreen()
    {
        if (Battle is not { } battle || battle[0] is not { } first)
        {
            ReportMissingBattle();
            return;
        }
        _playerLevelOnOpen = GameModel.Players.Own.Character.Level;
        (_left.ShownID, _right.ShownID, _battleEnded) = (0, 0, false);
        _ok.Interactable = true;
        _fightData.Shown = DebugPanel.IsEnabled;
        _result.Hide();
        StopAnimationsAndFx(clearFollowingAnimations: true);
        bool canBeKept = !Properties.IsReplay && !battle.IsTimeMachineBattle && first.Kind.CanBeKept;
        _keep.Shown = canBeKept;
        _keep.SetIsOnSilently(canBeKept && battle.Won && first.Kind.WayBack == WayBack.Dungeon);
        ShowReplay(battle);
        ShowFestival(first);
        SetFightTitle(battle, first);
        GameLoop.Current.Window.KeepsAwake = true;
        GameModel.Settings.FightSpeed = FirstSpeed;
        ShowSpeed(_animations.FightSpeedSetting?.GetTierFromSpeed(FirstSpeed) ?? 1);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (Battle is { Fights: > 0 } battle) StartBattle(battle);
    }

    public override void OnCloseScreen()
    {
        Release([.. HeldBack, "unlockfeature"]);
        if (!_playerIsLoggingOut) Celebrate();
        StopAnimationsAndFx(clearFollowingAnimations: true);
        ClearStage();
        GameLoop.Current.Window.KeepsAwake = false;
        if (!Properties.IsReplay && FightKind.Of(Properties.FightType).IsOnMap && Battle is { } battle)
            ReportProgress(battle.Won);
    }

    public override void OnCloseClicked()
    {
        if (_ok.Interactable && _keep.Node.ActiveSelf && _keep.IsOn) new SaveLastFightCommand().Execute();
        _ok.Interactable = false;
        Close();
    }

    public override void OnPlayerLogout()
    {
        _playerIsLoggingOut = false;
        base.OnPlayerLogout();
    }

    protected override void HandleKeyInput()
    {
        // A tournament has many fights in a row, and gets through them faster.
        bool isTournament = Battle?.LastFight?.FightType == FightType.GuildTournament;
        if (!(isTournament ? Keys.WentDown(Key.Return) && !InputHandler.IsAltHeld : IsConfirmed)) return;
        if (_battleEnded) OnCloseClicked();
        else if (Battle is { } battle) EndBattle(battle);
    }

    private void OnPreLogout(Player player) => _playerIsLoggingOut = true;

    private void Leave(string error)
    {
        Log.Error(error);
        GameModel.PostponedResponses.ClearPostponedMessageTypes(handlePostponedMessages: true);
        WayOn.Execute();
    }

    private void ReportMissingBattle()
    {
        GameModel.PostponedResponses.ClearPostponedMessageTypes(handlePostponedMessages: true);
        var notice = new DialogScreenProperties
        {
            TitelTextID = "fight_missing_title", ContentTextID = "fight_missing_text", OKAction = OnCloseClicked, ForceShowCancelButton = true
        };
        new OpenDialogAction(notice, PopupType.Automatic, hideChat: false).Execute();
    }

    /// <summary>What came with the fight arrives when the player has seen why.</summary>
    private void Release(IEnumerable<string> messages)
    {
        foreach (string message in messages) GameModel.PostponedResponses.RemovePostponedMessageType(message, handlePostponedMessages: true);
    }

    private void Celebrate()
    {
        var own = GameModel.Players.Own;
        if (_playerLevelOnOpen > 0 && _playerLevelOnOpen < own.Character.Level)
        {
            _playerLevelOnOpen = -1;
            new OpenPlayerLevelUpCommand { ForceOpen = true }.Execute();
        }
        else if (OpenFeatureUnlockedCommand.TryCreate(own.FeatureUnlocks, GameModel, out var unlocked)) unlocked.Execute();
    }

    private void ReportProgress(bool won)
    {
        var (world, dungeon, floor, level) = (Properties.IsShadow ? "shadow" : "light", Properties.DungeonType.ToString(),
            RequestHelper.AsString(Properties.Level - 1), GameModel.Players.Own.Character.Level);
        if (won) HZAnalytics.NewProgressionCompleteEvent(world, dungeon, floor, level);
        else HZAnalytics.NewProgressionFailEvent(world, dungeon, floor, level);
    }
}

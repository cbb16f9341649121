/*
 * Takes a decided battle through checking, replay and outcome. DoLoadData leaves at once without a
 * battle or a first fight; OnOpenScreen resets the outcome and prepares the replay, and
 * OnAfterOpenedScreen begins it. When the replay reports Ended, OnReplayEnded shows the outcome,
 * and OnCloseClicked asks for the way on before OnCloseScreen clears up. Replay and outcome share
 * one scene. The postponed responses of the outcome are released when the replay is over, and also
 * on closing or giving up, in case it never got that far.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Shows a battle that the server has decided, and what it brought, and leads on from there.</summary>
public sealed class FightScreen : AHZScreen<FightScreenProperties>
{
    private readonly FightScene _scene = new();
    private readonly FightReplay _replay;
    private readonly FightOutcome _outcome;
    /// <summary>
    /// The level before the outcome is seen. Celebrate sets it to -1 after a level-up, so that it
    /// is not shown twice.
    /// </summary>
    private int _playerLevelOnOpen;
    private bool _playerIsLoggingOut;

    public FightScreen()
    {
        (_replay, _outcome) = (new(_scene), new(_scene));
        _replay.Ended += OnReplayEnded;
        _outcome.GoOn.OnClick(OnCloseClicked);
        Node.Add(new Engine.Window.FullFrameRate());
    }

    public override ScreenType Type => ScreenType.Fight;
    public override bool KeepsPopupsWaiting => true;
    public override ACommand AfterCloseClickedAction => WayOn;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => Battle?[0] is not { } fight ? [] :
    [
        FightSprites.FightSpritesID, ContentManager.IdentifierHelper(typeof(CompanionSprites)),
        .. FightScreenContentHelper.WithOverlay(FightScreenContentHelper.GetBackgroundIdentifier(fight, GameModel))
    ];

    private Switch Keep => _outcome.Keep;
    /// <summary>
    /// Read anew from the model each time, so it can be null or another one later, and callers have
    /// to allow for that.
    /// </summary>
    private Battle? Battle => GameModel.Battles.CurrentBattle;

    /// <summary>Whoever has watched a fight never stays in it.</summary>
    private ACommand WayOn => FightScreenHelper.GetAfterCloseAction(GameModel, Properties) ?? new OpenTownCommand();

    protected override Node BuildLayout() => new Stage(_scene.Fill(), _replay.Fill(), _outcome.Fill());

    protected override void LayOutUpright(Node stage)
    {
        _scene.LayOutUpright();
        _replay.LayOutUpright();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (!_replay.HasEnded) _replay.AddTools(framePanel, UpdateNavigation);
    }

    protected override void DoLoadData()
    {
        if (Battle is not { } battle) Leave("Fight screen: battle is null, can't open screen!");
        else if (battle[0] == null) Leave("Fight screen: fight[0] is null, can't open screen!");
        else OnLoadedData();
    }

    protected override void RegisterEvents() => EventBus.Instance?.OnPreLogoutEvent += OnPreLogout;

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.OnPreLogoutEvent -= OnPreLogout;
        GameModel.PostponedResponses.Release(PostponedResponses.Outcome);
    }

    public override void OnStartScreen()
    {
        // Each start falls back to the first speed and saves that over a choice made earlier.
        GameModel.Settings.FightSpeed = FightReplay.FirstSpeed;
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
        // OnCloseClicked and OnAskingChanged turn these off, so a screen opened again has to turn
        // them on.
        _outcome.GoOn.Interactable = Keep.Interactable = true;
        _outcome.Hide();
        Keep.Shown = !Properties.IsReplay && !Properties.IsOfOthers && !battle.IsTimeMachineBattle && first.Kind.CanBeKept;
        // Needs Shown from the line above: a hidden switch starts off, and a shown one starts on
        // only for a won fight that leads back to the dungeon.
        Keep.SetIsOnSilently(Keep.Shown && battle.Won && first.Kind.WayBack == WayBack.Dungeon);
        _replay.Prepare(battle, first, Properties);
        GameLoop.Current.Window.KeepsAwake = true;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        _replay.Begin();
    }

    protected override void OnGivenUp() => ReleaseOutcome();

    public override void OnCloseScreen()
    {
        // Comes before Celebrate, which reads the level and the unlocks that the responses may
        // bring.
        ReleaseOutcome();
        if (!_playerIsLoggingOut) Celebrate();
        _replay.Stop();
        _scene.Clear();
        GameLoop.Current.Window.KeepsAwake = false;
        if (!Properties.IsReplay && FightKind.Of(Properties.FightType).IsOnMap && Battle is { } battle) ReportProgress(battle.Won);
    }

    /// <summary>The way on may need an answer first. When that is lost or a refusal, it can be tried again.</summary>
    public override void OnCloseClicked()
    {
        // A second click while the answer is out does nothing.
        if (IsAsking) return;
        // Saves at most once: when the way on fails and is tried again, the switch is no longer
        // interactable and this is passed over.
        if (Keep is { Node.ActiveSelf: true, IsOn: true, Interactable: true })
        {
            new SaveLastFightCommand().Execute();
            Keep.Interactable = false;
        }
        Ask(new ExecuteActionAction(Close));
    }

    protected override void OnAskingChanged() => _outcome.GoOn.Interactable = !IsAsking;

    public override void OnPlayerLogout()
    {
        _playerIsLoggingOut = false;
        base.OnPlayerLogout();
    }

    protected override void HandleKeyInput()
    {
        // A tournament has many fights in a row, and gets through them faster.
        bool isTournament = Battle?.LastFight?.FightType == FightType.GuildTournament;
        // In a tournament only Return counts, and not together with Alt.
        if (!(isTournament ? Keys.WentDown(Key.Return) && !InputHandler.IsAltHeld : IsConfirmed)) return;
        // The same key first ends the replay and, pressed again, closes the screen.
        if (_replay.HasEnded) OnCloseClicked();
        else _replay.End();
    }

    private void OnReplayEnded()
    {
        if (Battle is not { LastFight: { } last } battle) return;
        GameModel.PostponedResponses.Release("unlockfeature");
        if (last.FightType == FightType.DungeonOfTerror)
        {
            // The dungeon shows by itself what became of the hero.
            GameModel.PostponedResponses.Release(PostponedResponses.Outcome);
            OnCloseClicked();
            return;
        }
        if (battle.Won && !Properties.IsReplay && FightScreenHelper.PollScrapbookForFight(Properties.FightType))
            new PlayerPollScrapbookRequest().Execute();
        _replay.StepAside();
        _outcome.Show(battle, last, Properties, _replay.WinnerPlace);
        UpdateNavigation();
        // Only after Show, so that what they bring does not come before the result.
        GameModel.PostponedResponses.Release(PostponedResponses.Outcome);
        GameLoop.Current.Window.KeepsAwake = false;
    }

    /// <summary>
    /// Also lets go what OnReplayEnded would have released, for a screen that closes before the
    /// replay is over.
    /// </summary>
    private void ReleaseOutcome() => GameModel.PostponedResponses.Release([.. PostponedResponses.Outcome, "unlockfeature"]);

    private void OnPreLogout(Player player) => _playerIsLoggingOut = true;

    /// <summary>
    /// Goes on without asking the player, while ReportMissingBattle opens a notice and waits for
    /// his OK. Both have the postponed messages handled first.
    /// </summary>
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
    private void Celebrate()
    {
        var own = GameModel.Players.Own;
        // Opened at 41 and now 42: the level-up opens. An unlocked feature gets its turn only
        // without a new level.
        if (_playerLevelOnOpen > 0 && _playerLevelOnOpen < own.Character.Level)
        {
            _playerLevelOnOpen = -1;
            new OpenPlayerLevelUpCommand { ForceOpen = true }.Execute();
        }
        else if (OpenFeatureUnlockedCommand.TryCreate(own.FeatureUnlocks, GameModel, out var unlocked)) unlocked.Execute();
    }

    private void ReportProgress(bool won)
    {
        // The floor is counted from 0 in the report: level 1 is sent as 0.
        var (world, dungeon, floor, level) = (Properties.IsShadow ? "shadow" : "light", Properties.DungeonType.ToString(),
            RequestHelper.AsString(Properties.Level - 1), GameModel.Players.Own.Character.Level);
        if (won) HZAnalytics.NewProgressionCompleteEvent(world, dungeon, floor, level);
        else HZAnalytics.NewProgressionFailEvent(world, dungeon, floor, level);
    }
}

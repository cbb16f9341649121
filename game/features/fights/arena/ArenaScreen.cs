/*
 * Runs the arena: it loads the opponents, fills their cards and keeps the waiting time, the day's
 * fights and the coin up to date. DoLoadData asks for the players, and the screen opens once none
 * is still awaited; OnOpenScreen then shows what is known. When the reroll time changes,
 * FindNewOpponents requests new ids, and their answer asks for the players again. Answers may come
 * before or after opening, so both paths go through AskForOpponents and SetOpponents. Frame
 * refreshes the countdown and turns the coin.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three opponents to choose from.</summary>
public sealed partial class ArenaScreen : AHZScreen<NullScreenProperties>
{
    // Those whom the server was asked for and has not answered about.
    private readonly HashSet<long> _awaited = [];
    /// <summary>
    /// _offersUntil is the reroll time that the present opponents belong to. _shownSeconds is what
    /// the countdown last showed, with -1 for a free try.
    /// </summary>
    private long _offersUntil, _shownSeconds;

    public override ScreenType Type => ScreenType.Arena;
    public override ScreenTransition Transition =>
        ScreenManager.PreviousScreen?.Type == ScreenType.IdleGame ? ScreenTransition.Crossfade : ScreenTransition.None;
    protected override NavigationSection NavigationSection => NavigationSection.Arena;
    protected override string AmbientSound => "arena";
    protected override TutorialCategory Tip => TutorialCategory.Arena;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [.. FightScreenContentHelper.WithOverlay(Background), ContentManager.IdentifierHelper(typeof(AnimatedOverlaySprites))];

    /// <summary>The number of the card that the keyboard has chosen, from 1; 0 for none.</summary>
    public int FocussedPlayer
    {
        get;
        set
        {
            field = value;
            // The value counts from 1 and the cards from 0, so 0 matches no card and takes the
            // highlight from all of them.
            for (int i = 0; i < _opponents.Length; i++) _opponents[i].IsHighlighted = i + 1 == value;
            if (value > 0 && ScreenManager.IsPortrait) SlideTo(value - 1);
        }
    }

    private ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(IsNight ? BackgroundType.ArenaNight : BackgroundType.ArenaDay, 0);
    private bool IsNight => GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night;

    /// <summary>Opens when all three are known. Whoever cannot be found leaves his card empty.</summary>
    protected override void DoLoadData()
    {
        AskForOpponents();
        CheckPreloadData();
    }

    protected override void CheckPreloadData()
    {
        // An id is done with when its answer has come, even an empty one, or when the player is
        // already known. With nobody awaited, All is true and the screen opens at once.
        if (_awaited.All(GameModel.Players.HasPlayer)) OnLoadedData();
    }

    protected override void RegisterEvents()
    {
        Listen(GameModel.RerollTimes, FindNewOpponents);
        Listen(GameModel.Players.Own, ShowFightsOfToday);
        Listen(GameModel.Tavern, ShowFestival);
    }

    protected override void UnregisterEvents() { }

    /// <summary>
    /// The two remembered values are set first: the current reroll time keeps FindNewOpponents
    /// quiet until it really changes, and long.MinValue equals no countdown, so UpdateSkipText at
    /// the end is sure to write.
    /// </summary>
    public override void OnOpenScreen()
    {
        (_offersUntil, _shownSeconds) = (GameModel.RerollTimes.ArenaEnemy, long.MinValue);
        _place.Sprite = ContentManager.GetContent<Sprite>(Background);
        BgOverlayProvider.SetupOverlay(Background, _overlays);
        ShowFestival();
        // A fight that was left early has told of the next ones only when it closed, a moment ago.
        if (!GameModel.Arena.Enemies.All(id => id == 0 || GameModel.Players.HasPlayer(id))) AskForOpponents();
        SetOpponents();
        ShowFightsOfToday();
        // 0 clears a highlight left from the last visit and, not being above 0, leaves the upright
        // row where it is.
        FocussedPlayer = 0;
        if (ContentManager.GetContent<AnimatedOverlaySprites>() is { } overlays)
            _coinAnimator.LoadAnimation(overlays.BandCoinFrameSprites, play: false);
        _coinAnimator.CurrentAnimationFrame = 0;
        // Upright, the switch in the bar stands for it.
        _coin.Shown = Restrictions.HasIdleGame(GameModel) && ScreenManager.IsLandscape;
        UpdateSkipText();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        FightScreenContentHelper.PaintNext(this);
    }

    public override void OnCloseScreen()
    {
        _place.Sprite = null;
        BgOverlayProvider.ClearOverlay(_overlays);
    }

    public override void Frame()
    {
        UpdateSkipText();
        TurnCoin();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Left)) PrevFocussed();
        if (Keys.WentUp(Key.Right)) NextFocussed();
        // The arrow keys are handled before this, so a confirmation in the same frame goes to the
        // newly chosen card.
        if (FocussedPlayer > 0 && IsConfirmed) _opponents[FocussedPlayer - 1].OnFightOpponentClicked();
    }

    private void ShowFestival() => _festival.Show(GameModel.Tavern.IsXPEvent, IsNight);
    /// <summary>
    /// Adding 1 is the same as going back 2 in a ring of three, so 1 leads to 3, 3 to 2 and 2 to 1;
    /// from 0 it picks 2. This holds for three cards only and must change with their number.
    /// </summary>
    private void PrevFocussed() => FocussedPlayer = (FocussedPlayer + 1) % _opponents.Length + 1;
    /// <summary>
    /// Here 0 leads to 1, and 3 back to 1.
    /// </summary>
    private void NextFocussed() => FocussedPlayer = FocussedPlayer % _opponents.Length + 1;

    private void SetOpponents()
    {
        // A list with fewer than three ids yields 0 for the cards left over, so each card is set
        // anew and none keeps an earlier opponent.
        foreach (var (i, card) in _opponents.Index())
            card.SetOpponent(GameModel.Players.GetPlayer(GameModel.Arena.Enemies.ElementAtOrDefault(i)), GameModel);
    }

    /// <summary>Each is asked for once. His answer opens the screen or, when that is open, fills his card.</summary>
    private void AskForOpponents()
    {
        var players = GameModel.Players;
        // Answers to earlier questions may still arrive. They do no harm, as removing an absent id
        // does nothing and SetOpponents reads the current ids.
        _awaited.Clear();
        foreach (long id in GameModel.Arena.Enemies.Where(id => id != 0))
        {
            players.ClearPlayerRequest(id);
            // An id is awaited only if the player is not at hand at once. The callback also comes
            // with null on an error; without that, an id that cannot be found would stay in
            // _awaited and hold the screen back.
            if (!players.TryGetPlayer(id, _ => OnAnswered(id), out _, invokeWithNullOnError: true, useUpToDatePlayerData: true)) _awaited.Add(id);
        }

        void OnAnswered(long id)
        {
            _awaited.Remove(id);
            if (Visible) SetOpponents();
            // Whoever opens the arena from itself waits for it too.
            CheckPreloadData();
        }
    }

    /// <summary>Other waiting times change as well, and are none of the arena's business.</summary>
    private void FindNewOpponents()
    {
        if (GameModel.RerollTimes.ArenaEnemy == _offersUntil) return;
        // Noted before the request goes out, so that further events with the same time do not send
        // it again.
        _offersUntil = GameModel.RerollTimes.ArenaEnemy;
        new PlayerArenaEnemyRequest { ResponseAction = OnEnemyIDsAvailable }.Execute();
    }

    private void OnEnemyIDsAvailable(Response response)
    {
        // If the arena has been closed meanwhile, nothing is drawn; OnOpenScreen asks for players
        // that are missing then.
        if (!response.Success || !Visible) return;
        // Read once more, since the time may have moved on while the request was under way.
        _offersUntil = GameModel.RerollTimes.ArenaEnemy;
        AskForOpponents();
        // Players already known appear now, and the others when OnAnswered fills their cards.
        SetOpponents();
        UpdateSkipText();
    }

    private void ShowFightsOfToday()
    {
        int done = GameModel.Arena.XPPvPFightsToday;
        _fightsText.Text = LocaProvider.Localize("arena_fights", done.ToNumberString(), Arena.MaxDailyPVPFightsXP.ToNumberString());
        _fightsText.Color = done >= Arena.MaxDailyPVPFightsXP ? Roles.OnWood[Role.Good] : Caption.Cream;
        // With 3 fights done, stars 0 to 2 are bright and the rest faded.
        for (int i = 0; i < _stars.Length; i++) _stars[i].IsFaded = i >= done;
    }

    private void UpdateSkipText()
    {
        bool isFree = GameModel.Arena.HasFreeTry;
        // Free is -1 and not 0, so that the last second of waiting, which is cut down to 0, still
        // differs from a free try.
        long seconds = isFree ? -1 : (long)GameModel.Arena.SecondsLeft;
        // This runs every frame, but texts and prices are written only when the whole second or
        // the free try changes.
        if (seconds == _shownSeconds) return;
        (_shownSeconds, _wait.Shown) = (seconds, !isFree);
        if (!isFree) _premiumText.Text = LocaProvider.Localize("arena_free_fight_in", TimeLocaHelper.LocalizeDuration(seconds));
        foreach (var card in _opponents) card.IsFree = isFree;
    }

    /// <summary>The coin turns over while the arena and the game behind it change places.</summary>
    private void TurnCoin()
    {
        // Without frames the last index would be -1.
        if (!_coin.Node.ActiveSelf || _coinAnimator.FrameCount == 0) return;
        int last = _coinAnimator.FrameCount - 1;
        var transition = ScreenManager.Transition;
        int frame = transition.Current != ScreenTransition.Crossfade ? 0 : (int)MathF.Round(transition.Progress * last);
        // With 9 frames and a crossfade at 0.25, frame is 2. The coin shows 2 if the arena is not
        // open and 8 - 2 = 6 if it is, so the two directions turn opposite ways. Outside a
        // crossfade it rests on 0.
        _coinAnimator.CurrentAnimationFrame = transition.Current == ScreenTransition.Crossfade && ScreenManager.IsOpen(Type) ? last - frame : frame;
    }

    /// <summary>
    /// Reached from the coin in the wide layout and from the switch in the bottom bar of the
    /// upright one.
    /// </summary>
    private void OnCoinClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.FlipCoin, SoundType.Effect);
        new OpenArenaCommand(ScreenType.IdleGame).Execute();
    }
}

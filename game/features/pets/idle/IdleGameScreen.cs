/*
 * Runs the idle game as a screen: it fills the display on opening, follows the arena manager, and
 * sends the player's purchases. OnOpenScreen sets the sprites, the rows and the saved multiplier;
 * OnShown then clears what an earlier visit left, tries a sacrifice that is due, and chooses
 * between the game and its end. After that, OnIdleGameChanged brings changes of the manager to the
 * amounts and rows, while Frame looks after what depends on time. A purchase changes nothing here
 * by itself: it goes out as a request, and the display waits for the manager to change.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The idle game: a band of ten goblins who earn notes by themselves, and whom the player trains with them.</summary>
public sealed partial class IdleGameScreen : AHZScreen<NullScreenProperties>
{
    public const int Players = 10;

    private const int PerFloor = 5;
    private const float IncreaseRequestTimeout = 5, CoinSwitchDelay = 3;
    private const string MultiplierKey = "idleMultiplier";

    /// <summary>
    /// The saved choice is a position in this list, so another order would give players a different
    /// amount from the one they chose.
    /// </summary>
    private static readonly int[] Multipliers = [1, 10, 25, 100, ArenaManager.MaxMultiplier];
    private static readonly ContentIdentifier MerchantPicture = ContentIdentifierHelper.Picture("idlegame/idlegamemerchant", "hz_idle_merchant");

    private int _currentMultiplier, _index, _side;
    /// <summary>
    /// Minus infinity makes the time since the last go infinite, so the first purchase and the
    /// first switch need not wait.
    /// </summary>
    private double _increaseSentTime = double.NegativeInfinity, _lastCoinSwitch = double.NegativeInfinity;
    private long _merchantSeconds;

    public override ScreenType Type => ScreenType.IdleGame;

    public override ScreenTransition Transition =>
        ScreenManager.PreviousScreen?.Type == ScreenType.Arena ? ScreenTransition.Crossfade : ScreenTransition.None;

    /// <summary>
    /// The desks and the players on the closing banner take their glint from the same two pools.
    /// </summary>
    public (MaterialPool Gold, MaterialPool Platin) MaterialPools { get; } =
        (new(MaterialProvider.Glint), new(MaterialProvider.Glint) { GlintSpeed = 0.7f });

    /// <summary>The player whom Return trains.</summary>
    public int FocussedItem => _index + PerFloor * _side;

    protected override NavigationSection NavigationSection => NavigationSection.Arena;

    protected override string AmbientSound => State.IsFinished ? "halloffame" : "arena";
    protected override TutorialCategory Tip => TutorialCategory.ArenaManager;

    /// <summary>
    /// The pictures of the end are listed when the game is finished or one sacrifice away from it,
    /// so the other visits need not load them.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        Background, Stand, .. ScreenManager.IsPortrait ? [Storey] : (ContentIdentifier[])[],
        MerchantPicture, ContentIdentifierHelper.GetIdentifier(typeof(AnimatedOverlaySprites)),
        .. BgOverlayProvider.HasBundledOverlay(Background) ? [BgOverlayProvider.GetOverlayIdentifier(Background)] : (ContentIdentifier[])[],
        .. Enumerable.Range(1, Players).Select(ContentIdentifierHelper.GetIdleIconIdentifier),
        .. State.IsFinished || State.NextSacrificeWillReachMax ? [IdleGameCompletedView.ContentIdentifier] : (ContentIdentifier[])[]
    ];

    private static ContentIdentifier Stand => ContentIdentifierHelper.Picture("idlegame/bandstand", ScreenManager.IsPortrait ? "narrow" : "whole");

    private static ContentIdentifier Storey => ContentIdentifierHelper.Picture("idlegame/bandstand", "storey");

    private ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(
        GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night ? BackgroundType.ArenaNight : BackgroundType.ArenaDay, 0);

    private ArenaManager Manager => GameModel.ArenaManager;

    /// <summary>
    /// Made anew at each reading, so it follows the manager, and a value kept in it would be lost.
    /// </summary>
    private IdleGameState State => new(Manager, GameModel.Achievements, GameModel.Players.Own);

    private bool CanEnterArena => Restrictions.CanAttackPlayer(GameModel);

    private int Multiplier => Multipliers[_currentMultiplier];

    /// <summary>
    /// Runs towards the merchant's leaving while he is here and towards his return while he is not.
    /// A time that has run out stays at 0 and does not go negative.
    /// </summary>
    private long MerchantSeconds => Math.Max(0, Manager.HasMerchant ? Manager.MerchantDuration : Manager.MerchantNextAppearDuration);

    protected override void RegisterEvents()
    {
        Listen(Manager, OnIdleGameChanged);
        EventBus.Instance?.OnAchievementUnlockedEvent += OnAchievementUnlocked;
    }

    protected override void UnregisterEvents() => EventBus.Instance?.OnAchievementUnlockedEvent -= OnAchievementUnlocked;

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        BgOverlayProvider.SetupOverlay(Background, _overlays);
        _stand.Sprite = ContentManager.GetContent<Sprite>(Stand);
        foreach (var storey in _storeys) storey.Sprite = ContentManager.GetContent<Sprite>(Storey);
        _merchantImage.Sprite = ContentManager.GetContent<Sprite>(MerchantPicture);
        (_coin.Shown, _cheat.Shown) = (CanEnterArena && !ScreenManager.IsPortrait, DebugPanel.IsEnabled);
        // The frames are loaded once; at a later opening the count is above 0.
        if (_coinAnimator.FrameCount == 0 && ContentManager.GetContent<AnimatedOverlaySprites>() is { } overlays)
            _coinAnimator.LoadAnimation(overlays.BandCoinFrameSprites, play: false);
        foreach (var (i, row) in _buttons.Index()) InitButton(this, MaterialPools.Gold, MaterialPools.Platin, row, i);
        // Set without SetConfirmMode, because ShowAmounts below redraws the button anyway.
        _inPrestigeConfirmMode = false;
        // Comes after the rows have been given their parent: the setter of their multiplier asks
        // it whether they can be increased.
        UpdateMultiplier(PlayerPrefHandling.GetCurrentPlayerInt(MultiplierKey, GameModel));
        ShowAmounts();
        if (Manager.Level.Length == 0) PollingSystem.Poll();
    }

    protected override void OnShown()
    {
        // Has to come first, since it stops the routines and would end a celebration that
        // ToggleCompletedScreen had just begun.
        ResetState();
        if (State.ShouldTrySacrifice) SendPrestigeRequest(forceRequest: true);
        ToggleCompletedScreen(State.IsFinished, forceRollout: false);
    }

    public override void OnCloseScreen()
    {
        _scene.Picture.Sprite = null;
        BgOverlayProvider.ClearOverlay(_overlays);
        ResetState();
    }

    public override void OnPlayerLogout()
    {
        // ResetState leaves this flag alone when the game is finished, so it is set here for the
        // next login.
        _doRolloutOnOpen = true;
        ResetState();
    }

    public override void Frame()
    {
        TurnCoin();
        if (_inPrestigeConfirmMode && Clock.RealTime - _prestigeConfirmModeStart > ConfirmSeconds) SetConfirmMode(false);
        // Compared with the number shown last, so the text is not made anew in every frame.
        if (MerchantSeconds != _merchantSeconds) ShowMerchant();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        // With two sides, both keys do the same: 1 - 0 = 1 and 1 - 1 = 0.
        if (Keys.WentUp(Key.Left) || Keys.WentUp(Key.Right)) _side = 1 - _side;
        // Adding 5 before taking off 1 keeps the sum from going negative: up from 0 leads to 4.
        if (Keys.WentUp(Key.Up)) _index = (_index + PerFloor - 1) % PerFloor;
        if (Keys.WentUp(Key.Down)) _index = (_index + 1) % PerFloor;
        if (IsConfirmed && !State.IsFinished) IncreaseItem(FocussedItem);
    }

    /// <summary>
    /// Static and public, so that the closing view can set up its own players with it. Index comes
    /// last because its setter already draws the progress.
    /// </summary>
    public static void InitButton(IdleGameScreen parent, MaterialPool pool, MaterialPool platinPool, IdleGameItem row, int index)
    {
        (row.Parent, row.GoldPool, row.PlatinPool, row.Index) = (parent, pool, platinPool, index);
        // Looks up the jacket by Index and the glint in the pools, so all three have to be set
        // before.
        row.UpdateEffects();
    }

    public bool CanIncrease(int index) => Manager.CanIncrease(index, Multiplier);

    /// <summary>One purchase at a time, unless its answer takes too long.</summary>
    public void IncreaseItem(int index)
    {
        if (!CanIncrease(index) || Clock.RealTime - _increaseSentTime < IncreaseRequestTimeout) return;
        _increaseSentTime = Clock.RealTime;
        // The request counts the players from 1. An answer of whatever kind puts the time back to
        // minus infinity and so frees the next purchase.
        new IdleIncreaseRequest(index + 1, Multiplier) { ResponseAction = _ => _increaseSentTime = double.NegativeInfinity }.Execute();
    }

    private void OnIdleGameChanged()
    {
        ShowAmounts();
        ToggleCompletedScreen(State.IsFinished, forceRollout: false);
        // Once the game is finished the rows keep their last state, also while they fade out.
        if (State.IsFinished) return;
        foreach (var row in _buttons)
        {
            row.UpdateProgress();
            row.UpdateEffects();
            row.UpdateIncreaseButtonState();
        }
    }

    private void ShowAmounts()
    {
        _runeBar.RunesAmount = Manager.RunesTotal;
        // Rounded down, so that a note which is not yet full is not shown as owned.
        _moneyText.Text = ResourceLocaHelper.LocalizeHugeNumber(Math.Floor(Manager.Money));
        UpdateMoneyPerSecond();
        ShowPrestigeButton();
        ShowMerchant();
    }

    private void UpdateMoneyPerSecond() => _moneyPerSecondText.Text =
        LocaProvider.Localize("idle_game_per_second", ResourceLocaHelper.LocalizeHugeNumber(Rounded(Manager.TotalMoneyPerSecond)).TrimEnd());

    /// <summary>
    /// 99.456 becomes 99.46, while 250.7 becomes 251, as decimals count for little in larger sums.
    /// </summary>
    private static double Rounded(double notes) => Math.Round(notes, notes < 100 ? 2 : 0);

    private void ShowMerchant()
    {
        _merchantSeconds = MerchantSeconds;
        bool isHere = Manager.HasMerchant;
        _merchantButton.Interactable = isHere && !Manager.IsCompleted;
        _merchantImage.IsGrayscale = !isHere;
        _merchantTimer.Text = LocaProvider.Localize(isHere ? "idle_game_merchant_leaves" : "idle_game_merchant_returns",
            TimeLocaHelper.LocalizeSpan(_merchantSeconds));
        // The drawer of the arena calls until he has been seen.
        if (!isHere || Manager.MerchantOfferSeen == (int)Manager.MerchantOfferValidUntil) return;
        // An offer is known by the time at which it ends. With that stored, later calls return
        // above until an offer with another end comes.
        Manager.MerchantOfferSeen = (int)Manager.MerchantOfferValidUntil;
        PlayerPrefHandling.SetCurrentPlayerInt("merchantSeen", GameModel, Manager.MerchantOfferSeen);
    }

    private void OnMerchantClicked() => new OpenMerchantCommand().Execute();

    private static void OnIdleCheatClicked(int mode) => new IdleCheatRequest(mode).Execute();

    private void OnMultiplierClicked() => ChooseMultiplier(1);

    /// <summary>
    /// A whole round less one is a step back: from position 2, (2 + 4) % 5 = 1.
    /// </summary>
    private void OnMultiplierRightClicked() => ChooseMultiplier(Multipliers.Length - 1);

    private void ChooseMultiplier(int step)
    {
        UpdateMultiplier(_currentMultiplier + step);
        // Saved here and not in UpdateMultiplier, so that opening the screen does not write back
        // what it has just read.
        PlayerPrefHandling.SetCurrentPlayerInt(MultiplierKey, GameModel, _currentMultiplier);
    }

    private void UpdateMultiplier(int choice)
    {
        // Wraps round after the last choice and also brings a saved number into range: -1 becomes
        // 0, and 7 becomes 2.
        _currentMultiplier = Math.Max(0, choice) % Multipliers.Length;
        _multiplierButton.Show("idle_game_amount",
            Multiplier == ArenaManager.MaxMultiplier ? LocaProvider.Localize("idle_game_max") : $"x{Multiplier.ToNumberString()}".MakeWhite());
        foreach (var row in _buttons) row.Multiplier = Multiplier;
    }

    /// <summary>The coin turns over while the band and the arena change places.</summary>
    private void TurnCoin()
    {
        int last = _coinAnimator.FrameCount - 1;
        // Without frames last is -1, and there is nothing to turn.
        if (last < 0) return;
        var transition = ScreenManager.Transition;
        // With 21 frames last is 20, and a progress of 0.25 gives frame 5. Outside a crossfade the
        // turn counts as finished.
        int frame = transition.Current == ScreenTransition.Crossfade ? (int)MathF.Round(transition.Progress * last) : last;
        // With the arena as the current screen the coin turns the other way, so frame 5 of 20
        // becomes 15.
        _coinAnimator.CurrentAnimationFrame = ScreenManager.CurrentScreenType == ScreenType.Arena ? last - frame : frame;
    }

    private void OnCoinClicked()
    {
        // Holds back a second switch for three seconds, and also a switch while the closing view
        // is still coming in.
        if (Clock.GameTime - _lastCoinSwitch <= CoinSwitchDelay || _completedView is { IsInAnimation: true }) return;
        _lastCoinSwitch = Clock.GameTime;
        SoundPlayer.LoadAndPlay(SoundPaths.FlipCoin, SoundType.Effect);
        new OpenArenaCommand().Execute();
    }
}

/*
 * Runs the wheel of fortune screen: it opens the tent, follows the model and keeps the spin
 * button, its price and the turn count up to date. A click, a key or a long enough drag ends in
 * OnSpinClicked, which asks the server; the reply sets _prize and sends the WheelSpinner off, and
 * its WheelStoppedEvent or a skip shows the prize through OnWheelStopped. Until then
 * AwaitingWheelResponse tells UpdateSpinInfo that a turn is running. These steps share _prize:
 * null means there is nothing to skip or to show.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The wheel of fortune with its ten prizes. Its host grieves over each that the player wins.</summary>
public sealed partial class WheelScreen : AHZScreen<NullScreenProperties>
{
    private const int LuckyCoinCost = Prices.WheelTurn;
    private const string LuckyCoinsSprite = "<sprite=\"symbol_luckycoins\" index=1>";

    // The host keeps the mood of the last prize until the next visit.
    private FortuneGuyMood _nextMood;

    public override ScreenType Type => ScreenType.Wheel;

    public FortuneGuyMood CurrentMood { get; private set => ShowHost(WheelSprites?.GetFortuneGuy(field = value)); }

    /// <summary>
    /// Each set paints the icons again, even for the same type, so a reopened screen gets them
    /// anew.
    /// </summary>
    public WheelType CurrentWheelType
    {
        get;
        private set
        {
            field = value;
            SetupWheelIcons(value, GameModel.Tavern);
        }
    }

    public bool IsSpinButtonInteractbale => _spinButton is { IsInteractable: true, Shown: true };

    protected override NavigationSection NavigationSection => NavigationSection.Wheel;

    protected override string AmbientSound => "wheel";

    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(WheelSprites)), Background];

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Wheel, 0);

    private Wheel Wheel => GameModel.Wheel;

    protected override void RegisterEvents()
    {
        Listen(Wheel, OnWheelModelChanged);
        Listen(GameModel.Server, OnWheelModelChanged);
        Listen(GameModel.Tavern, () => SetupWheelIcons(CurrentWheelType, GameModel.Tavern));
        Listen(GameModel.Players.Own, OnWheelModelChanged);
        Listen(GameModel.Ressources, UpdateSpinInfo);
        // The spinner's event is joined by hand, so UnregisterEvents has to leave it, or each
        // registration would add another call.
        _wheel.WheelStoppedEvent += OnWheelStopped;
    }

    protected override void UnregisterEvents() => _wheel.WheelStoppedEvent -= OnWheelStopped;

    public override void OnOpenScreen()
    {
        // A turn that the player has walked away from is over.
        if (_wheel.IsSpinning) _wheel.SetWheelTo(_wheel.TargetIndex);
        // Without a prize OnWheelStopped returns at once, so the abandoned turn shows nothing
        // more.
        _prize = null;
        PaintTent();
        (CurrentMood, CurrentWheelType) = (_nextMood, GameModel.Players.Own.WheelType);
        _wheel.IsAnimated = !GameModel.Settings.SkipWheelAnimation;
        _luckyCoinCost.Text = LocaProvider.Localize("wheel_coin_cost", $"{LuckyCoinCost}");
        UpdateSpinInfo();
        PanelManager.Instance?.TVPanel?.OpenPanel();
        if (!GameModel.Tutorial.HasTutorial(TutorialCategory.Wheel)) WheelAudioHelper.PlayGreetingAudio(Wheel.ReachedMaxTurns);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        AfterDialogs(ShowTipOrUnlock);
    }

    private void ShowTipOrUnlock()
    {
        // The tutorial goes first; only when it does not run is the unlock of the wheel looked for
        // and shown.
        if (!new ShowTutorialAction(TutorialCategory.Wheel).TryExecute()
            && GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(unlock => unlock.Type == UnlockType.WheelOfFortune) is { } wheel)
            new OpenFeatureUnlockedCommand(wheel.Type, wheel.ID).Execute();
    }

    public override void OnRefocusScreen()
    {
        _wheel.IsAnimated = !GameModel.Settings.SkipWheelAnimation;
        // With the animation off the spinner no longer moves the wheel, so a turn under way would
        // not reach its stop. Skipping ends it, and does nothing when no prize is known.
        if (!_wheel.IsAnimated) SkipSpinAnimation();
        OnWheelModelChanged();
    }

    public override void OnCloseScreen() => PanelManager.Instance?.TVPanel?.ClosePanel();

    /// <summary>
    /// Keeps the next player from meeting the mood that the last one left.
    /// </summary>
    public override void OnPlayerLogout() => _nextMood = FortuneGuyMood.Normal;

    public override void Frame()
    {
        base.Frame();
        KeepLabelsUpright();
        if (ScreenManager.IsPortrait) SlideHost();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmedFor(_spinButton) && IsSpinButtonInteractbale) OnSpinClicked();
    }

    protected override void OnAskingChanged() => UpdateSpinInfo();

    private static void OnCalendarClicked() => new OpenCalendarAction().Execute();

    private void OnWheelModelChanged()
    {
        // Setting the type repaints the icons, so it is done only on a change.
        if (CurrentWheelType != GameModel.Players.Own.WheelType) CurrentWheelType = GameModel.Players.Own.WheelType;
        UpdateSpinInfo();
    }

    private void UpdateSpinInfo()
    {
        var own = GameModel.Ressources;
        bool isTurning = AwaitingWheelResponse, isDone = Wheel.ReachedMaxTurns && !isTurning;
        (_spinButton.Shown, _noMoreSpins.Shown) = (!isDone, isDone);
        // Until the reply has set _prize there is no field to jump to, so the skip waits for it.
        _spinButton.Interactable = isTurning ? _prize != null : Wheel.CanSpin;
        _spinButton.TextID = isTurning ? "skip" : Wheel.HasFreeTurn ? "wheel_of_fortune_turn_promo" : "wheel_of_fortune_turn";
        // Same order as the payment in StartSpinning: free turn, then coins, then a mushroom. If
        // the two differed, the button would show another price than the one asked for.
        _spinButton.Price = isTurning || Wheel.HasFreeTurn ? Price.Free
            : own.HasEnoughLuckyCoins ? Price.LuckyCoins(LuckyCoinCost) : Price.OneMushroom;
        _luckyCoins.Amount = own.LuckyCoins.ToNumberString();
        // A running turn is added on top of LuckyTurnsToday: with 3 the text reads 4.
        UpdateCountText(add: isTurning ? 1 : 0);
    }

    private void UpdateCountText(int add)
    {
        string turns = (Wheel.LuckyTurnsToday + add).ToNumberString(), most = ((long)Wheel.MaxTurns).ToNumberString();
        _countText.Text = LocaProvider.Localize("wheel_turns", turns, most);
        _spinToolTip.GetValues = () => [most, turns, most];
    }
}

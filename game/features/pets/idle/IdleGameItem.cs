/*
 * Keeps the display of one player in step with the arena manager, whose arrays it reads by Index.
 * The screen sets the parent, the pools and Index through InitButton and calls the update methods
 * after changes; between those calls, Frame moves the running piece on. A click on the button goes
 * to the parent, which sends the request, so the band itself is not changed here. The remembered
 * start and seconds tell a new piece from the old one and spare needless redraws.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One player of the band over his desk: his level, the piece that he is playing, and the price of more.</summary>
public partial class IdleGameItem : Component, IFrameStep
{
    // Less than this is no price.
    private const double LeastPrice = 0.1;

    /// <summary>
    /// False shows the whole length of the piece, true the time that is left.
    /// </summary>
    private bool _updateTime;
    /// <summary>
    /// Seconds of -1 match no time that ShowCycle draws, and so force the next drawing. A start of
    /// 0 means that no piece has been seen yet.
    /// </summary>
    private long _shownSeconds = -1, _shownCycleStart;

    public IdleGameScreen? Parent { get; set; }

    public MaterialPool? GoldPool { get; set; }

    public MaterialPool? PlatinPool { get; set; }

    /// <summary>Which of the ten, from 0.</summary>
    public int Index
    {
        get;
        set
        {
            (field, _shownCycleStart) = (value, 0);
            // The texts count from 1, so Index 0 takes idle_game_item_1.
            _name.TextID = _iconsTooltip.ToolTipTextID = $"idle_game_item_{value + 1}";
            UpdateProgress();
        }
    }

    public int Multiplier
    {
        get;
        set
        {
            field = value;
            UpdateIncreaseButtonState();
        }
    } = 1;

    public bool BlockInteractable
    {
        get;
        set
        {
            field = value;
            _increaseButton.Interactable = CanIncrease && !value;
        }
    }

    public bool CanIncrease => Parent?.CanIncrease(Index) == true;

    public virtual bool IsCompleted => false;

    private static ArenaManager Manager => GameModelManager.CurrentGameModel.ArenaManager;

    private static double Now => GameModelManager.CurrentGameModel.Server.EstimatedServerTime;

    private long Level => Of(Manager.Level);

    public bool IsItemActive(ArenaManager manager) => Of(manager.Level) > 0;

    public virtual void UpdateProgress()
    {
        bool isActive = IsItemActive(Manager);
        (_hired.Shown, _availableFor.Shown) = (isActive, !isActive);
        UpdateLevel(Manager);
        _moneyRateText.Text = ResourceLocaHelper.ShortenNotes(Of(Manager.MoneyPerCycle));
        long start = Of(Manager.TimerStart);
        // A later start than the one shown last means that a piece has ended. Setting Index puts
        // the remembered start back to 0, so the first sight of a running piece scatters nothing.
        if (isActive && _shownCycleStart > 0 && start > _shownCycleStart) ScatterNotes();
        (_shownCycleStart, _shownSeconds) = (start, -1);
        if (isActive) ShowCycle();
    }

    public void UpdateLevel(ArenaManager manager)
    {
        long level = Of(manager.Level), least = ArenaManager.GetMinLevel(level), most = ArenaManager.GetMaxLevel(level);
        // With least 10, most 25 and level 16 the bar stands at 6 / 15 = 0.4. Where both limits
        // are equal there is nothing to divide by, and the bar is full.
        _levelProgress.FillAmount = most > least ? (float)(level - least) / (most - least) : 1;
        _levelText.Text = $"{level}";
        _levelTooltip.Enabled = most > least;
        _levelTooltip.GetValues = () => [level.ToNumberString(), most.ToNumberString()];
    }

    public void UpdateEffects()
    {
        var jacket = Musician.JacketOf(Of(Manager.MoneyUpgrade));
        // On the closing banner a player counts as hired, whatever his level.
        _musician.Show(Index, jacket, IsCompleted || IsItemActive(Manager));
        _musician.Glint(jacket switch { Jacket.Gold => GoldPool, Jacket.Platinum => PlatinPool, _ => null });
        _musician.IsFast = _speedOverlay.Shown = Of(Manager.SpeedUpgrade) > 0;
        SetBarStyle(jacket);
    }

    public void UpdateIncreaseButtonState()
    {
        _increaseButton.Interactable = CanIncrease && !BlockInteractable;
        UpdatePriceText();
    }

    public void SetTooltipsActive(bool isItemVisible) => _iconsTooltip.Enabled = isItemVisible;

    public void Frame()
    {
        if (IsCompleted || Level == 0) return;
        ShowCycle();
        // From the end of the piece on, this asks in each frame until the manager holds a later
        // TimerEnd.
        if (Now >= Of(Manager.TimerEnd)) PollingSystem.Poll();
        if (_speedOverlay.Shown) MoveSpeedOverlay();
    }

    private void UpdatePriceText()
    {
        double price = Manager.Price(Index, Multiplier);
        string notes = ResourceLocaHelper.ShortenNotes(price, hasEnoughResources: price <= Manager.Money);
        // No price means that nothing can be bought. PriceNext1 then tells whether the top is
        // reached or just the chosen number is too high. While Level is still empty, neither is
        // claimed.
        if (price <= LeastPrice && Manager.Level.Length > 0)
            _increaseButton.Show(Of(Manager.PriceNext1) < 1 ? "maximum_level_reached" : "multiplicator_too_high");
        else if (Level == 0) _increaseButton.Show("idle_game_available_for", notes);
        else if (Multiplier != ArenaManager.MaxMultiplier) _increaseButton.Show("idle_game_train", notes);
        else _increaseButton.Show("idle_game_word_and_amount", LocaProvider.Localize("idle_game_min").MakeYellow(), notes);
        _priceTooltip.Enabled = price > LeastPrice;
    }

    private void ShowCycle()
    {
        long start = Of(Manager.TimerStart), end = Of(Manager.TimerEnd);
        // Start 1000, end 1120 and now 1030 give 30 / 120 = 0.25. Equal times would divide by
        // zero, so they count as a full bar.
        ShowCycleShare(end == start ? 1 : (float)((Now - start) / (end - start)));
        long seconds = _updateTime ? (long)Math.Ceiling(end - Now) : end - start;
        // Less than a second past the end, Ceiling gives 0 and the text is cleared; later the
        // number is negative, and the text stays as it is.
        if (seconds < 0 || seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _timeText.Text = seconds > 0 ? TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true) : "";
    }

    private void OnIncreaseClicked() => Parent?.IncreaseItem(Index);

    /// <summary>
    /// Needs no redraw here: the next Frame calls ShowCycle, which notices that the seconds differ
    /// from those shown.
    /// </summary>
    private void OnTimeClicked() => _updateTime = !_updateTime;

    /// <summary>His entry; 0 until the server has told of the band.</summary>
    private T Of<T>(T[] values) where T : struct => Index < values.Length ? values[Index] : default;
}

/// <summary>A player on the banner at the end. He has no desk any more, and plays for nothing.</summary>
public sealed class IdleGameCompletedItem() : IdleGameItem(hasDesk: false)
{
    public override bool IsCompleted => true;

    /// <summary>
    /// The setter of Index calls this. Being empty, it scatters no notes and fills in no desk, as
    /// none is laid out.
    /// </summary>
    public override void UpdateProgress() { }
}

using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three cups, one ball and a bet. The world has decided before the cups move.</summary>
public sealed partial class ShellGamerScreen : AHZScreen<NullScreenProperties>
{
    private static readonly string[] HeldBack = ["ownplayersave", "achievement", "resources"];

    // Wishes from the chat: whole gold, or mushrooms.
    private (long Gold, int Mushrooms) _wish;
    private long? _result;
    private bool _isOver;

    public override ScreenType Type => ScreenType.ShellGamer;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites))];

    private Ressources Own => GameModel.Ressources;

    protected override void RegisterEvents()
    {
        EventBus.Instance?.OnSetShellGamerBetEvent += TakeWish;
        GameModel.Tavern.GambleResultEvent += OnGambleResult;
    }

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.OnSetShellGamerBetEvent -= TakeWish;
        GameModel.Tavern.GambleResultEvent -= OnGambleResult;
    }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        Reset();
        _dice.Shown = Restrictions.HasDiceGame(GameModel);
        new PlayGreetingVoiceAction("shellgamer/greeting", "gamble").Execute();
    }

    public override void OnRefocusScreen() => Reset();

    private static void PlayDice() => new OpenDiceGameCommand().Execute();

    private void Reset()
    {
        (_wish, _result, _isOver) = (default, null, false);
        PaintTable();
        _cups.Reset();
        _gold.Value = _mushrooms.Value = 0;
        _gold.Interactable = Own.GoldCoins > 0;
        _mushrooms.Interactable = Own.Mushrooms > 0;
        ShowStake(0);
    }

    private void TakeWish(long gold, int mushrooms)
    {
        if (_isOver || _result != null) return;
        _wish = gold >= 1 ? (Math.Min(gold, Own.GoldCoins), 0) : (0, (int)Math.Clamp(mushrooms, 0, Own.Mushrooms));
        ShowStake((int)Math.Min(10, Math.Max(_wish.Gold, _wish.Mushrooms)));
    }

    private void OnGoldSliderChanged(float value)
    {
        _wish = default;
        if (value > 0) _mushrooms.SetSilently(0);
        ShowStake((int)value);
    }

    private void OnMushroomSliderChanged(float value)
    {
        _wish = default;
        if (value > 0) _gold.SetSilently(0);
        ShowStake((int)value);
    }

    private void OnBetButtonClicked()
    {
        if (_isOver)
        {
            Reset();
            return;
        }
        _bet.Interactable = _gold.Interactable = _mushrooms.Interactable = false;
        Ask(new ExecuteActionAction(Bet), holdBack: HeldBack);
    }

    private void Bet()
    {
        var tavern = GameModel.Tavern;
        if (_wish.Gold > 0) tavern.GambleCoins(_wish.Gold, useAbsolutGoldValue: true);
        else if (_wish.Mushrooms > 0) tavern.GambleMushrooms(_wish.Mushrooms, allowMoreThanTen: true);
        else if (_mushrooms.Value > 0) tavern.GambleMushrooms((long)_mushrooms.Value, allowMoreThanTen: false);
        else tavern.GambleCoins((long)_gold.Value, useAbsolutGoldValue: false);
    }

    /// <summary>Without a result there was no bet, and another one can be made.</summary>
    private void OnGambleResult(long? result)
    {
        if (!Visible) return;
        if (result == null)
        {
            ReleaseMessages();
            Reset();
            return;
        }
        _result = result;
        Say("game_start");
        _cups.Play(() => Say("choose_now"));
    }

    private void OnCupClicked(int cup)
    {
        if (_result is not { } result) return;
        bool hasWon = result >= 1;
        (_result, _isOver) = (null, true);
        _cups.CanChoose = false;
        _cups.Reveal(cup, hasWon);
        Say(hasWon ? "game_won" : "game_lost");
        new PlayVoiceAction(hasWon ? "shellgamer/win" : "shellgamer/loss", hasWon ? "win" : "loss").Execute();
        if (hasWon) Pay();
        _bet.Interactable = true;
        _bet.TextID = "reset_gamble";
        ReleaseMessages();
    }
}

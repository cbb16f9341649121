/*
 * Runs a round of the cup game from stake to reveal. The bet button sends Bet through Ask,
 * OnGambleResult stores the answer and starts the show, and once that ends or is skipped a click
 * on a cup reaches OnCupClicked. Responses about the outcome are held back until then, so that
 * nothing gives it away. _result and _isOver tell the phases apart, and ResetScreen returns to the
 * first.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three cups, one ball and a bet. The server has decided before the cups move.</summary>
public sealed partial class ShellGamerScreen : AHZScreen<NullScreenProperties>
{
    private const string BadMushrooms = "you cannot gamble for coins until your first payment";

    // A stake that the chat has set, in place of the sliders'.
    private long _goldBetChatOverride;
    /// <summary>
    /// Zero means that the slider counts. At most one of the two chat stakes is above zero.
    /// </summary>
    private int _mushroomsChatBetOverride;
    /// <summary>
    /// Set from the server's answer until a cup is chosen; 1 or more is a win.
    /// </summary>
    private long? _result;
    /// <summary>
    /// True from the choice of a cup until the reset, and meanwhile the bet button serves as reset
    /// button.
    /// </summary>
    private bool _isOver;

    public override ScreenType Type => ScreenType.ShellGamer;

    protected override NavigationSection NavigationSection => NavigationSection.Tavern;

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites)), ContentIdentifierHelper.GetIdentifier(typeof(GamblingSprites))];

    private static TavernSubScreenSprites? TavernSubScreenSprites => ContentManager.GetContent<TavernSubScreenSprites>();

    private Ressources Own => GameModel.Ressources;

    /// <summary>
    /// A chat stake counts in gold and is turned into silver, while the slider gives a step that is
    /// worked out from the coins owned.
    /// </summary>
    private long SilverStake =>
        _goldBetChatOverride > 0
            ? _goldBetChatOverride * Money.SilverOfGold
            : PriceCalculations.SilverCoinDonateAmount(Own.Coins, (long)_goldSlider.Value);

    /// <summary>
    /// The chat stake was held to the mushrooms owned when it was set; the slider's is held to them
    /// here.
    /// </summary>
    private long MushroomStake => _mushroomsChatBetOverride > 0 ? _mushroomsChatBetOverride : Math.Min((long)_mushroomSlider.Value, Own.Mushrooms);

    protected override void RegisterEvents()
    {
        GameModel.ErrorHandlers.Register(BadMushrooms, ShowBadMushroomsError);
        EventBus.Instance?.OnSetShellGamerBetEvent += OnSetValues;
        GameModel.Tavern.GambleResultEvent += OnGambleResult;
    }

    protected override void UnregisterEvents()
    {
        GameModel.ErrorHandlers.Unregister(BadMushrooms, ShowBadMushroomsError);
        EventBus.Instance?.OnSetShellGamerBetEvent -= OnSetValues;
        GameModel.Tavern.GambleResultEvent -= OnGambleResult;
    }

    public override void OnOpenScreen()
    {
        if (TavernSubScreenSprites is { } things && ContentManager.GetContent<GamblingSprites>() is { } tables) _cups.Paint(things, tables);
        ResetScreen();
        _switchGameButton.Shown = Restrictions.HasDiceGame(GameModel);
        new PlayGreetingVoiceAction("shellgamer/greeting", "gamble").Execute();
    }

    public override void OnRefocusScreen() => ResetScreen();

    /// <summary>A bet that was not sent, refused or lost leaves no result, and another one can be made.</summary>
    protected override void OnAskingChanged() => UpdateControls();

    private static void OnGotoDiceGameClicked() => new OpenDiceGameCommand().Execute();

    private void ResetScreen()
    {
        (_result, _isOver) = (null, false);
        // While a bet is on its way its messages must stay back. Otherwise those of a show that
        // was broken off are let through now.
        if (!IsAsking) ReleaseMessages();
        _cups.Reset();
        SetStake(0, 0);
    }

    private void SetStake(float gold, float mushrooms)
    {
        (_goldBetChatOverride, _mushroomsChatBetOverride) = (0, 0);
        // Set silently, or the slider's own handler would call SetStake again and wipe the other
        // currency.
        _goldSlider.SetValueSilently(gold);
        _mushroomSlider.SetValueSilently(mushrooms);
        // The sum is a size from 0 to 10, since the slider handlers always pass zero for one of
        // the two.
        ShowStake((int)(gold + mushrooms));
    }

    private void OnGoldSliderChanged(float value) => SetStake(value, 0);

    private void OnMushroomSliderChanged(float value) => SetStake(0, value);

    private void OnSetValues(long gold, int mushrooms)
    {
        // A stake from the chat must not disturb a bet under way or a show. After the reveal it
        // may, and starts a new round.
        if (IsAsking || _result != null) return;
        // Has to come first, because it sets both chat stakes to zero.
        ResetScreen();
        // Gold goes before mushrooms, which count only when gold is below 1.
        if (gold >= 1) _goldBetChatOverride = Math.Min(gold, Own.GoldCoins);
        else _mushroomsChatBetOverride = (int)Math.Clamp(mushrooms, 0, Own.Mushrooms);
        // A stake of 250 gold gives size 10, and so the words for a huge bet.
        ShowStake((int)Math.Min(SliderSteps, _goldBetChatOverride + _mushroomsChatBetOverride));
    }

    /// <param name="size">From 0 to 10.</param>
    private void ShowStake(int size)
    {
        _goldValue.Amount = ResourceLocaHelper.LocalizeCoinsNoIcon(SilverStake, showSilver: true);
        _mushroomValue.Amount = MushroomStake.ToNumberString();
        SetGamblePortrait(size);
        UpdateControls();
    }

    private void SetGamblePortrait(int value)
    {
        _gambler.Face.Sprite = TavernSubScreenSprites?.GetShellGamerPortrait(value);
        Say(value switch { 0 => "", <= 2 => "_tiny_bet", <= 5 => "_medium_bet", _ => "_huge_bet" });
    }

    private void Say(string ending) => (_gambler.Name.TextID, _gambler.Words.TextID) = ("shell_gamer_title" + ending, "shell_gamer_text" + ending);

    private void UpdateControls()
    {
        bool takesBets = !IsAsking && _result == null && !_isOver;
        (_goldSlider.Interactable, _mushroomSlider.Interactable) = (takesBets && Own.GoldCoins > 0, takesBets && Own.Mushrooms > 0);
        // After the reveal the button works whatever the stake, as it then only resets.
        _betButton.Interactable = _isOver || takesBets && (SilverStake > 0 || MushroomStake > 0);
        _betButton.TextID = _isOver ? "reset_gamble" : "place_bet";
    }

    private void OnBetButtonClicked()
    {
        // The outcome is held back until ReleaseMessages, which OnCupClicked calls after the
        // reveal.
        if (_isOver) ResetScreen();
        else Ask(new ExecuteActionAction(Bet), holdBack: PostponedResponses.Outcome);
    }

    private void Bet()
    {
        var tavern = GameModel.Tavern;
        // A chat stake is sent as an amount of gold, the slider's as its bare step, and the flag
        // tells the two apart. Only a chat stake may exceed ten mushrooms.
        if (_goldBetChatOverride > 0) tavern.GambleCoins(_goldBetChatOverride, useAbsolutGoldValue: true);
        else if (MushroomStake > 0) tavern.GambleMushrooms(MushroomStake, allowMoreThanTen: _mushroomsChatBetOverride > 0);
        else tavern.GambleCoins((long)_goldSlider.Value, useAbsolutGoldValue: false);
    }

    private void OnGambleResult(long? result)
    {
        // A bet from an earlier visit is settled without a show.
        if (!IsAsking) return;
        _result = result;
        // No result means no show, so there is nothing to hide and the messages go out at once.
        if (result == null)
        {
            ReleaseMessages();
            return;
        }
        Say("_game_start");
        // The callback runs when the show ends or is clicked away, just after the cups become
        // clickable.
        _cups.SetGambleAnimation(() => Say("_choose_now"));
    }

    private void ShowBadMushroomsError(GameModel model, Response response)
    {
        // Goes before Say, because it puts the gambler's plain words back and would overwrite the
        // refusal.
        SetStake(0, 0);
        Say("_bad_mushrooms");
    }

    private void OnCupClicked(int cup)
    {
        // The result is taken once: it is cleared below, so a second click finds none and ends
        // here.
        if (_result is not { } result) return;
        bool hasWon = result >= 1;
        (_result, _isOver) = (null, true);
        _cups.CupsInteractable = false;
        _cups.Reveal(cup, hasWon);
        Say(hasWon ? "_game_won" : "_game_lost");
        new PlayVoiceAction(hasWon ? "shellgamer/win" : "shellgamer/loss", hasWon ? "win" : "loss").Execute();
        if (hasWon)
        {
            SoundPlayer.LoadAndPlay(SoundPaths.Sale, SoundType.Effect);
            Flight.Reward(MushroomStake > 0 ? Sign.Mushroom : Sign.Gold, _cups, pieces: 8);
        }
        UpdateControls();
        ReleaseMessages();
    }
}

using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DiceGameScreen
{
    private readonly Image _face = new();
    private readonly Caption _title = new("", 42);
    private readonly Paragraph _words = new("", Sizes.Note);
    private readonly DiceTable _table = new();
    private readonly DicePrize[] _prizes = [.. Enumerable.Range(1, DiceDataUtils.Sides).Select(side => new DicePrize(side))];
    private readonly Label _games = new(), _nextFree = new();
    private readonly WoodButton _claim = new("dice_claim_reward");
    private readonly MainButton _throw = new("dice_throw_free", Sign.Dice);

    /// <summary>He at the left, the table at the right, and below it what can be won.</summary>
    protected override Node BuildLayout()
    {
        _table.OnChange = Refresh;
        var parchment = new Parchment(
            new PictureFrame(_face).At(74, 66, 340, 340), _title.At(44, 418, 400, 52), _words.Centered().At(64, 478, 360, 220),
            new WoodButton("dice_to_shell_gamer", Sign.Cups).At(74, 704, 340, 100)
                .OnClick(() => new OpenShellGameCommand(forceShellGamer: true).Execute()),
            _table.At(490, 60), _games.At(496, 704, 330, 50), _nextFree.At(496, 756, 330, 50),
            _claim.At(836, 712, 360, 104).OnClick(OnClaimRewardClicked), _throw.At(1216, 704, 424, 116).OnClick(OnDiceClicked),
            new Tool(Sign.Close).At(1660, -30).OnClick(OnCloseClicked));
        for (int i = 0; i < _prizes.Length; i++) parchment.With(_prizes[i].At(490 + i * 193, 570));
        return Dialog.Large(parchment).OfScene();
    }

    private void Refresh()
    {
        var pictures = ContentManager.GetContent<TavernSubScreenSprites>();
        (string title, string text) = (IsBetween, HasWon) switch
        {
            (true, false) => ("dice_rethrow_title", "dice_rethrow_text"),
            (true, true) => ("dice_rethrow_win_title", "dice_rethrow_win_text"),
            (false, true) => ("shell_gamer_title_game_won", "shell_gamer_text_game_won"),
            _ when IsOver => ("shell_gamer_title_game_lost", "shell_gamer_text_game_lost"),
            _ when Tavern.DiceRollToday < 1 => ("dice_limit_title", "dice_limit_text"),
            _ => ("dice_start_title", "dice_start_text")
        };
        _title.TextID = title;
        _words.Values = [[RewardText]];
        _words.TextID = text;
        // The more he loses, the more he frowns.
        _face.Sprite = pictures?.GetShellGamerPortrait(_prize.Count switch { 5 => 6, 4 => 1, 3 => 2, _ => 0 }) ?? SpriteProvider.DefaultSprite;
        foreach (var prize in _prizes) prize.Count = 0;
        if (HasWon) _prizes[_prize.Side - 1].Count = _prize.Count;
        ShowGames();
        ShowButtons();
    }

    private void ShowGames()
    {
        long most = Math.Max(Tavern.GetMaxDiceRolls(GameModel), Tavern.DiceRollToday);
        _games.Text = LocaProvider.Localize("dice_games", (most - Tavern.DiceRollToday).ToNumberString(), most.ToNumberString());
        _games.Role = Tavern.DiceRollToday < 1 ? Role.Disabled : Role.Text;
    }

    private void ShowButtons()
    {
        bool isIdle = !IsAsking && !_table.IsPlaying;
        _claim.Interactable = isIdle && HasWon;
        _claim.Node.Get<Image>()?.SetGlint(_claim.Interactable);
        _table.CanChoose = isIdle && IsBetween;
        int thrown = DiceDataUtils.Dice - _table.Kept.Length;
        if (IsBetween) _throw.Show("dice_throw_again", thrown.ToNumberString());
        else if (Tavern.DiceRollToday < 1) _throw.Show("dice_limit_title");
        else if (IsFreeRollAvailable) _throw.Show("dice_throw_free");
        else _throw.Show("dice_throw_paid", Artwork.InText(GameModel.Ressources.HourGlassCount > 0 ? Sign.Hourglass : Sign.Mushroom));
        _throw.Interactable = isIdle && (IsBetween ? thrown > 0 : !HasWon && Tavern.DiceRollToday > 0);
    }

    private void ShowEvents()
    {
        _shownEvents = Tavern.SpecialSub;
        _table.IsEpic = Tavern.IsEpicGambleEvent;
        foreach (var prize in _prizes) prize.ShowEvents(Tavern);
    }
}

using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DiceGameScreen
{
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
        _gambler.Name.TextID = title;
        _gambler.Words.Values = [[RewardText]];
        _gambler.Words.TextID = text;
        // The more he loses, the more he frowns.
        _gambler.Face.Sprite = pictures?.GetShellGamerPortrait(_prize.Count switch { 5 => 6, 4 => 1, 3 => 2, _ => 0 })
            ?? SpriteProvider.DefaultSprite;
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
        bool canStart = !IsBetween && Tavern.DiceRollToday > 0;
        if (IsBetween) _throw.Show(thrown == 1 ? "dice_throw_again_one" : "dice_throw_again", thrown.ToNumberString());
        else _throw.Show(!canStart ? "dice_limit_title" : IsFreeRollAvailable ? "dice_throw_free" : "dice_throw_paid");
        _throw.Price = !canStart || IsFreeRollAvailable ? Price.Free
            : GameModel.Ressources.HourGlassCount > 0 ? Price.OneHourglass : Price.OneMushroom;
        _throw.Interactable = isIdle && (IsBetween ? thrown > 0 : !HasWon && Tavern.DiceRollToday > 0);
    }

    private void ShowEvents()
    {
        _shownEvents = Tavern.SpecialSub;
        _table.IsEpic = Tavern.IsEpicGambleEvent;
        foreach (var prize in _prizes) prize.ShowEvents(Tavern);
    }
}

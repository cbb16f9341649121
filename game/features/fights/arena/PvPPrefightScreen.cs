/*
 * Asks the player to confirm a fight in the arena or the luring of a hero into the underworld, and
 * sends the command. OnOpenScreen shows both sides and calls CheckState, which works out the
 * UIState and the seconds left and calls SetState only if one of them differs from what is shown.
 * SetState writes price, buttons and text. Frame, a change in asking and the events lead back to
 * these two. The OK button and the video button both end in Ask, with commands that differ in
 * their SkipFlag.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A last look at an opponent, or at the hero who is to be lured below, and what it costs.</summary>
public sealed partial class PvPPrefightScreen : AHZScreen<PvPPrefightScreenProperties>
{
    /// <summary>
    /// None is only the value before the first check. CheckState never yields it, so the first
    /// check after opening has to write everything.
    /// </summary>
    private enum UIState { None, Free, Paid, PaidAndSkip }

    private readonly VideoSkip _video;
    private UIState _state;
    private long _offersUntil, _shownSeconds;

    /// <summary>
    /// Made here because a field initializer cannot refer to the instance method FightForVideo.
    /// </summary>
    public PvPPrefightScreen() => _video = new(PlacementType.SkipArena, "video_fight", FightForVideo)
    {
        Reopen = () => new OpenDialogAction<PvPPrefightScreenProperties>(Type, Properties).Execute()
    };

    public override ScreenType Type => ScreenType.PvPPrefightDialog;
    protected override NavigationSection NavigationSection => NavigationSection.Arena;

    private bool IsArenaFight => Properties.FightType == FightType.PVP;
    /// <summary>
    /// Makes a new command at each use.
    /// </summary>
    private OpenFightScreenCommand OpenFight => new(Properties.FightType, Properties.FightOrigin) { UserTriggered = true };

    protected override void RegisterEvents()
    {
        Listen(GameModel.RerollTimes, CloseWithOffer);
        // How many have been lured today may change without a fight to see, when an answer was lost.
        Listen(GameModel.Underworld, () => SetState(_state, _shownSeconds));
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Everything further on reads the opponent without testing for null, so the dialog ends
        // here if there is none.
        if (Properties.Enemy is not { } enemy)
        {
            Close();
            return;
        }
        (_state, _offersUntil) = (UIState.None, GameModel.RerollTimes.ArenaEnemy);
        // Besides filling the left side, this returns the function that gives its attributes, so
        // that the loop below works for hero and guard alike.
        var getOwn = Properties.FightType == FightType.Underworld ? ShowGuard() : ShowHero();
        _enemy.Show(enemy);
        foreach (var (i, duel) in _stats.Index()) duel.Show(getOwn((AttributeType)i), CalculatedStats.GetShownAttribute(enemy, (AttributeType)i));
        _title.Text.TextID = IsArenaFight ? "attack_player_arena_title" : "dungeon_pull_confirmation_title";
        _findHero.Shown = Properties.FightType == FightType.Underworld;
        ShowNumbers(!ScreenManager.IsOpen(ScreenType.Arena));
        // Comes before CheckState, which asks whether a video is on offer.
        if (IsArenaFight) _video.Open();
        CheckState();
    }

    public override void Frame()
    {
        // Checks while the arena has no free try or something other than Free is shown. The second
        // half is needed when the wait ends: the first is false by then, yet Paid must still turn
        // into Free. A lure stays Free after opening and needs no checks here.
        if (IsArenaFight && !GameModel.Arena.HasFreeTry || _state != UIState.Free) CheckState();
        if (_state == UIState.PaidAndSkip) _video.UpdateMobileVideoSkip(isWorthIt: true, IsAsking);
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmedFor(_ok)) OnOkClicked();
    }

    /// <returns>The attributes of the one who is shown.</returns>
    private Func<AttributeType, long> ShowHero()
    {
        _own.Show(GameModel.Players.Own);
        return attribute => CalculatedStats.GetShownAttribute(GameModel.Players.Own, attribute);
    }

    /// <summary>Below ground the hero only watches, so the mightiest of the guards takes the place.</summary>
    private Func<AttributeType, long> ShowGuard()
    {
        var underworld = GameModel.Underworld;
        // Takes the last kind, in the order of the enum's values, whose building has at least
        // level 1. If there is none, it is the goblin, whose building level is then 0.
        var kind = Enum.GetValues<UnderworldUnitType>().LastOrDefault(kind => underworld.GetBuildingLevel(kind) > 0, UnderworldUnitType.Goblin);
        var guard = underworld.GetUnit(kind);
        _own.ShowGuard(kind, UnderworldGuards.GetPicture(kind, underworld.GetBuildingLevel(kind)), guard.Level);
        // A guard has one number for all attributes but luck.
        return attribute => attribute == AttributeType.Luck ? guard.Luck : guard.Attribute;
    }

    private string ListAttributes() => string.Join('\n', _stats.Select((_, i) => LocaProvider.Localize($"attribute_{i + 1}") + ": "
        + CalculatedStats.GetShownAttribute(Properties.Enemy!, (AttributeType)i).ToNumberString()));

    private void CheckState()
    {
        // A free try comes before the video, and the video before plain payment. Luring is always
        // Free here.
        var state = !IsArenaFight || GameModel.Arena.HasFreeTry ? UIState.Free : VideoSkip.IsOffered ? UIState.PaidAndSkip : UIState.Paid;
        // Set on every call and not just on a new state, since mushrooms and a running request
        // change without one.
        _ok.Interactable = !IsAsking && (state == UIState.Free || GameModel.Ressources.Mushrooms >= 1);
        // Time that has run out counts as 0, so the text shows no negative duration.
        long seconds = state == UIState.Free ? 0 : (long)Math.Max(0, GameModel.Arena.SecondsLeft);
        if (state != _state || seconds != _shownSeconds) SetState(state, seconds);
    }

    /// <summary>
    /// Called directly, it also rewrites texts whose state and seconds are the same; the underworld
    /// event relies on that.
    /// </summary>
    private void SetState(UIState state, long secondsLeft)
    {
        (_state, _shownSeconds) = (state, secondsLeft);
        _ok.Price = state == UIState.Free ? Price.Free : Price.OneMushroom;
        // Must come before the line for _cancel, which looks at whether this button is shown.
        _video.Button.Shown = state == UIState.PaidAndSkip;
        // An upright row has room for two buttons, and the dialog has its close tool.
        _cancel.Shown = ScreenManager.IsLandscape || !(_video.Button.Shown || _findHero.Shown);
        var (name, level) = (Properties.Enemy!.Name, Properties.Enemy.Character.Level.ToNumberString());
        if (IsArenaFight) SetDialogValuesArena(name, level);
        else SetDialogValuesUnderworld(name, level);
    }

    private void SetDialogValuesArena(string name, string level)
    {
        // Never below 0, even if more fights were counted than bring experience. It is the third
        // value in the free text, but the fourth in the others, after the waiting time.
        string left = Math.Max(0, Arena.MaxDailyPVPFightsXP - GameModel.Arena.XPPvPFightsToday).ToNumberString();
        if (_state == UIState.Free) Say("attack_player_confirmation_text_free", name, level, left);
        else Say(_state == UIState.Paid ? "attack_player_confirmation_text_paid" : "attack_player_confirmation_text_skip", name, level,
            TimeLocaHelper.LocalizeArenaDuration(_shownSeconds), left);
    }

    private void SetDialogValuesUnderworld(string name, string level)
    {
        var underworld = GameModel.Underworld;
        Say("dungeon_pull_confirmation_text", name, level, underworld.EnemyLevel.ToNumberString(), underworld.BattlesToday.ToNumberString(),
            underworld.HeroesLuredMax.ToNumberString());
    }

    private void Say(string textID, params string[] values)
    {
        // The brackets make the whole array a single entry of Values.
        _content.Values = [values];
        _content.TextID = textID;
    }

    /// <summary>
    /// Locks the OK button while a request is running and frees it afterwards.
    /// </summary>
    protected override void OnAskingChanged() => CheckState();

    private void OnOkClicked()
    {
        // Clicks and the keyboard both arrive here, and a locked button stops either of them.
        if (!_ok.Interactable) return;
        // In the arena, Paid and PaidAndSkip both pay with a mushroom here; the video goes through
        // FightForVideo instead.
        if (Properties.FightType == FightType.Underworld) Ask(new LurePlayerCommand(Properties.Enemy, OpenFight));
        else Ask(new FightPlayerCommand(Properties.Enemy, _state == UIState.Free ? SkipFlag.None : SkipFlag.Paid, OpenFight));
    }

    private void FightForVideo() => Ask(new FightPlayerCommand(Properties.Enemy, SkipFlag.VideoAd, OpenFight, _video.OnVideoSkipResponse));

    private void OnRankingClicked() => new OpenRankingCommand(RankingType.Heroes, Properties.Enemy!.HeroRank, showLureButton: true).Execute();

    /// <summary>The opponent has gone home.</summary>
    private void CloseWithOffer()
    {
        // Other reroll times raise the same event, so the arena's own is compared with the one
        // noted at opening. While a request is running the dialog stays, and a lure does not
        // depend on this time at all.
        if (IsArenaFight && !IsAsking && GameModel.RerollTimes.ArenaEnemy != _offersUntil) Close();
    }
}

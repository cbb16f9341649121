/*
 * Lets the player choose how many soldiers to send against the current opponent, swap that
 * opponent, and start the fight. Opening the screen and each change of the own fortress run
 * OnFortressModelChanged, which finds the opponent and hands it to SetOpponentData; that fills the
 * enemy's half and ends in OnSoldierSliderChanged, which sets advice and buttons. Frame keeps the
 * reroll countdown current and asks the server for the opponent again at intervals. Attack and
 * reroll go through Ask, and while IsAsking holds, slider and buttons are locked.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Somebody else's fortress, what it holds, and how many soldiers should go and ask for it.</summary>
public sealed partial class FortressAttackScreen : AHZScreen<NullScreenProperties>
{
    private const double FirstUpdate = 1, QuickUpdate = 2, SlowUpdate = 5, PlayerRests = 15;
    private const int Undecided = 2;

    private double _opponentUpdateTimer;
    /// <summary>
    /// The countdown last drawn by ShowReroll, where 0 means no waiting time. ShowReroll never
    /// works out a negative number, so -1 forces it to draw again.
    /// </summary>
    private long _secondsLeft;
    private Player? _currentOpponent;

    public override ScreenType Type => ScreenType.FortressAttack;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(FortressSprites))];

    private OwnFortress Own => GameModel.Fortresses.Own;
    private int Soldiers => (int)_slider.Value;
    /// <summary>
    /// Looked up in the model at each use, so it follows _currentOpponent and fresh data by itself.
    /// It is null without an opponent or while the model has no fortress for that player.
    /// </summary>
    private OtherFortress? Enemy =>
        _currentOpponent != null && GameModel.Fortresses.TryGetFortress(_currentOpponent.ID, out var fortress) ? fortress : null;

    protected override void RegisterEvents() => Own.Register(OnFortressModelChanged);
    protected override void UnregisterEvents() => Own.Unregister(OnFortressModelChanged);

    public override void OnOpenScreen()
    {
        _opponentUpdateTimer = Clock.RealTime + FirstUpdate;
        // With a maximum of 0 the comparison in OnFortressModelChanged fails whenever there are
        // soldiers, so the choice starts at 0 and not where the last visit left it.
        _slider.Max = 0;
        OnFortressModelChanged();
    }

    public override void Frame()
    {
        ShowReroll();
        if (Clock.RealTime >= _opponentUpdateTimer) LookAgain();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Left)) OnMinusClicked();
        if (Keys.WentUp(Key.Right)) OnPlusClicked();
        if (Keys.WentUp(Key.Up) || Keys.WentUp(Key.Down)) OnChangeOpponentClicked();
        if (IsConfirmed) OnAttackClicked();
    }

    private void OnFortressModelChanged()
    {
        // The slider is reset only when the number of soldiers has changed; any other change of
        // the fortress leaves the player's choice alone.
        if ((int)_slider.Max != Own.Soldiers) (_slider.Min, _slider.Max, _slider.Value) = (0, Own.Soldiers, 0);
        _secondsLeft = -1;
        // An ID of 0 or less means there is no opponent. If the player is not at hand, nothing is
        // set here and ShowArrived takes the result.
        if (Own.NextEnemyID <= 0) SetOpponentData(null);
        else if (GameModel.Players.TryGetPlayer(Own.NextEnemyID, ShowArrived, out var opponent)) SetOpponentData(opponent);
    }

    private void ShowArrived(Player? opponent)
    {
        // The player may arrive after the screen has been left.
        if (Visible) SetOpponentData(opponent);
    }

    private void SetOpponentData(Player? opponent)
    {
        // This has to come first, because Enemy reads _currentOpponent and the lines below depend
        // on it.
        _currentOpponent = opponent;
        _portrait.SetPlayer(opponent, ScreenType.Fortress);
        _name.Text = opponent?.Name ?? LocaProvider.Localize("arena_nobody");
        _info.Text = opponent == null || Enemy is not { } fortress
            ? LocaProvider.Localize("error_no_enemy_fortress_found_text")
            : LocaProvider.Localize("fort_attack_player_label",
            opponent.Name, opponent.Character.Level.ToNumberString(), fortress.FortressUpgrade.ToNumberString(),
            opponent.FortressRank.ToNumberString(),
            GameModel.Players.Own.FortressRank.ToNumberString(), Own.FortressUpgrade.ToNumberString(),
            GameModel.Players.Own.Character.Level.ToNumberString());
        (_wood.Value, _stone.Value) = ((Enemy?.Wood ?? 0).ToNumberString(), (Enemy?.Stone ?? 0).ToNumberString());
        ShowDefence(Enemy);
        _advice.Show(Enemy, Own, Own.Soldiers);
        // The slider has not moved, but advice and buttons depend on the opponent too, so they are
        // worked out again by hand.
        OnSoldierSliderChanged(_slider.Value);
    }

    private void ShowDefence(OtherFortress? fortress)
    {
        // Without a fortress every count becomes 0, which hides all three defenders and shows the
        // line about nobody.
        int wall = fortress?.GetBuildingLevel(BuildingType.Fortifications) ?? 0, archers = fortress?.Archers ?? 0, mages = fortress?.Mages ?? 0;
        long archerLevel = fortress?.GetUnitLevel(UnitType.Archer) ?? 0, mageLevel = fortress?.GetUnitLevel(UnitType.Mage) ?? 0;
        // The picture follows the level of the wall as a building, while the level in the text
        // comes from GetUnitLevel with UnitType.None.
        _defenders[0].Show(wall > 0, UnitPictures.OfWall(wall), LocaProvider.Localize("fort_building_name_12"),
            fortress?.GetUnitLevel(UnitType.None) ?? 0);
        _defenders[1].Show(archers > 0, UnitPictures.Of(UnitType.Archer, archerLevel), UnitPictures.Count(UnitType.Archer, archers), archerLevel);
        _defenders[2].Show(mages > 0, UnitPictures.Of(UnitType.Mage, mageLevel), UnitPictures.Count(UnitType.Mage, mages), mageLevel);
        _nobody.Shown = wall + archers + mages == 0;
    }

    private void OnSoldierSliderChanged(float value)
    {
        _attack.Interactable = Soldiers > 0 && _currentOpponent != null && !IsAsking;
        _slider.Interactable = Enemy != null && !IsAsking;
        _change.Interactable = !IsAsking;
        _troop.Text = LocaProvider.Localize("own_fort_attack_unit_label", UnitPictures.Count(UnitType.Soldier, Soldiers),
            Own.GetUnitLevel(UnitType.Soldier).ToNumberString());
        // The grade is -1 when no soldiers are chosen or no enemy fortress is known. A grade of 0
        // or more therefore proves that Enemy is not null, which the call of Advise relies on.
        int grade = Soldiers > 0 ? Enemy?.GetStrategyAdvice(Own, Soldiers, 0) ?? -1 : -1;
        _smileyText.Text = grade < 0 ? LocaProvider.Localize("fort_choose_soldiers") : Advise(Enemy!, grade);
        _smiley.Sprite = ContentManager.GetContent<FortressSprites>()?.GetSmileySprite(grade < 0 ? Undecided : grade);
    }

    private string Advise(OtherFortress enemy, int grade)
    {
        // The last argument picks the question: 0 gives the winning chance, 1 the loot, 2 the loss
        // of soldiers. A loss of 0 adds no sentence, and TrimEnd removes the gap it would leave.
        int tooMany = enemy.GetStrategyAdvice(Own, Soldiers, 2);
        return LocaProvider.Localize($"strategy_advice_popup_{grade}", LocaProvider.Localize($"strategy_advice_winning_chance_{grade}"),
            LocaProvider.Localize($"strategy_advice_possible_loot_{enemy.GetStrategyAdvice(Own, Soldiers, 1)}"),
            tooMany > 0 ? LocaProvider.Localize($"strategy_advice_soldier_loss_{tooMany}") : "").TrimEnd();
    }

    private void OnMinusClicked() => Step(-1);
    private void OnPlusClicked() => Step(1);

    private void Step(int soldiers)
    {
        if (_slider.IsInteractable) _slider.Value += soldiers;
    }

    private void ShowReroll()
    {
        // While a wait is running the value is at least 1: with 0.4 left the cast gives 0, which
        // would read as free, so it is raised to 1 until HasFreeTry turns true.
        long left = Own.HasFreeTry || Own.NextEnemyID <= 0 ? 0 : Math.Max(1, (long)Own.NextFreeTryTimeLeft);
        if (left == _secondsLeft) return;
        _secondsLeft = left;
        _reroll.Text = left == 0 ? "" : LocaProvider.Localize("fort_reroll", TimeLocaHelper.LocalizeDuration(left));
        _change.Price = left == 0 ? Price.Free : Price.Coins(GameModel.RerollTimes.FortressRerollPrice);
    }

    private void LookAgain()
    {
        // The next look is set before the request goes out, so a slow reply does not cause one
        // request per frame. With the last input 10 ago the next look comes after 2, with the last
        // input 20 ago after 5.
        _opponentUpdateTimer = Clock.RealTime + (Clock.RealTime - PollingSystem.LastUserInteraction < PlayerRests ? QuickUpdate : SlowUpdate);
        if (_currentOpponent is not { ID: > 0 and var id }) return;
        new PlayerLookAtRequest(id.ToString(System.Globalization.CultureInfo.InvariantCulture))
        {
            ResponseAction = response =>
            {
                // The reply counts only if the screen is still visible and still shows the player
                // it was sent for; a reroll in between would otherwise bring the old opponent
                // back.
                if (response.Success && Visible && _currentOpponent?.ID == id) SetOpponentData(GameModel.Players.GetPlayer(id) ?? _currentOpponent);
            }
        }.Execute();
    }

    private void OnChangeOpponentClicked() => Ask(new FortressChangeOpponentCommand());

    /// <summary>When the soldiers cannot leave, everything can be tried again.</summary>
    protected override void OnAskingChanged() => OnSoldierSliderChanged(_slider.Value);

    private void OnAttackClicked()
    {
        // The confirm key comes here without passing through the button, so the button's state is
        // checked again.
        if (_attack.IsInteractable)
            Ask(new FightFortressCommand(Soldiers, new OpenFightScreenCommand(FightType.FortAttack) { UserTriggered = true }));
    }
}

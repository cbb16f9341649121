/*
 * Runs the attack on another fortress: it finds the opponent whom the model names as next, lets
 * the player choose soldiers, and sends off the fight or the search for somebody else. DoLoadData
 * fetches the opponent and OnOpenScreen sets up the view. Later, changes of the own fortress and
 * the timer in Frame lead to SetOpponentData, and the slider to OnSoldierSliderChanged; these two
 * write the views from _currentOpponent and the slider. Answers may come late, so callbacks check
 * that they still fit the opponent.
 */
using System.Globalization;
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Somebody else's fortress, what it holds, and how many soldiers should go and ask for it.</summary>
public sealed partial class FortressAttackScreen : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// In seconds. The opponent is looked up 1 after opening, then every 2 while the last input is
    /// less than 15 old, otherwise every 5.
    /// </summary>
    private const float FirstUpdate = 1, QuickUpdate = 2, SlowUpdate = 5, PlayerRests = 15, SearchDelay = 3;

    private double _opponentUpdateTimer;
    /// <summary>
    /// The rest that the reroll line shows now, 0 for free. ShowReroll never computes -1, so
    /// setting that forces it to write again.
    /// </summary>
    private long _secondsToFreeChange;
    private Player? _currentOpponent;
    private bool _waitsToSearch;

    public override ScreenType Type => ScreenType.FortressAttack;
    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(FortressSprites)), .. Battlefield.GetPictures(Enemy, SoldierLevel)];

    private OwnFortress Own => GameModel.Fortresses.Own;
    private int Soldiers => (int)_soldierSlider.Value;
    private long SoldierLevel => Own.GetUnitLevel(UnitType.Soldier);
    private OtherFortress? Enemy =>
        _currentOpponent != null && GameModel.Fortresses.TryGetFortress(_currentOpponent.ID, out var fortress) ? fortress : null;
    /// <summary>While the next opponent is on his way, the last one is still to be seen.</summary>
    private bool ShowsNextEnemy => _currentOpponent?.ID == Own.NextEnemyID;

    protected override void RegisterEvents() => Listen(Own, OnFortressModelChanged);
    protected override void UnregisterEvents() { }

    protected override void DoLoadData()
    {
        // Whoever else has just asked for him keeps the answer to himself.
        GameModel.Players.ClearPlayerRequest(Own.NextEnemyID);
        FindOpponent(opponent =>
        {
            _currentOpponent = opponent;
            OnLoadedData();
        });
    }

    public override void OnOpenScreen()
    {
        (_opponentUpdateTimer, _waitsToSearch, _secondsToFreeChange) = (Clock.RealTime + FirstUpdate, false, -1);
        SetUpSlider();
        SetOpponentData(_currentOpponent);
        ShowReroll();
    }

    public override void Frame()
    {
        ShowReroll();
        if (Clock.RealTime >= _opponentUpdateTimer) LookAgain();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Left)) Step(-1);
        if (Keys.WentUp(Key.Right)) Step(1);
        if ((Keys.WentUp(Key.Up) || Keys.WentUp(Key.Down)) && _opponent.Next.TakesKey()) OnChangeOpponentClicked();
        if (IsConfirmed) OnAttackClicked();
    }

    protected override void SetBottomContent(FramePanel framePanel) => framePanel.AddBottomObject(_attackButton, 2 * FramePanel.SwitchButtonSize);

    protected override void OnAskingChanged() => OnSoldierSliderChanged();

    /// <summary>
    /// Calls take at once with null when there is no next enemy, at once with a player the model
    /// knows, and otherwise hands it to the request for later. Callers must cope with both.
    /// </summary>
    private void FindOpponent(Action<Player?> take)
    {
        if (Own.NextEnemyID <= 0) take(null);
        else if (GameModel.Players.TryGetPlayer(Own.NextEnemyID, take, out var opponent, invokeWithNullOnError: true)) take(opponent);
    }

    private void OnFortressModelChanged()
    {
        // SetUpSlider puts the choice back to 0, so it runs only when the number of soldiers has
        // changed; other changes keep what the player chose.
        if ((int)_soldierSlider.Max != Own.Soldiers) SetUpSlider();
        _secondsToFreeChange = -1;
        long wanted = Own.NextEnemyID;
        FindOpponent(opponent =>
        {
            if (Visible && wanted == Own.NextEnemyID) SetOpponentData(opponent);
        });
        OnSoldierSliderChanged();
    }

    private void SetUpSlider() => (_soldierSlider.Min, _soldierSlider.Max, _soldierSlider.Value) = (0, Own.Soldiers, 0);

    private void SetOpponentData(Player? opponent)
    {
        // Has to come first: Enemy finds the fortress through this field, and the calls below read
        // Enemy.
        _currentOpponent = opponent;
        _opponent.Show(GameModel, opponent, Enemy);
        _field.ShowDefence(Enemy);
        _advice.Show(Enemy, Own, Own.Soldiers);
        OnSoldierSliderChanged();
    }

    private void OnSoldierSliderChanged()
    {
        // While a new opponent is being fetched the old one is still shown, and ShowsNextEnemy
        // keeps the button off, so nobody attacks a fortress he does not see.
        _attackButton.Interactable = Soldiers > 0 && ShowsNextEnemy && !IsAsking;
        _soldierSlider.Interactable = Enemy != null && !IsAsking;
        _opponent.Next.Interactable = !IsAsking && !_waitsToSearch;
        _attackWithText.Text = $"{Artwork.InText(Sign.Soldier)} "
            + LocaProvider.Localize("fort_attack_troop", Soldiers.ToNumberString(), ((int)Own.Soldiers).ToNumberString());
        _field.ShowTroop(Soldiers, SoldierLevel);
        // 3 of 12 soldiers give 0.25. The cast prevents a whole-number division, and an army of
        // none gives 0 instead of dividing by zero.
        _advice.Reached = Own.Soldiers > 0 ? (float)Soldiers / Own.Soldiers : 0;
        _sergeant.Show(Enemy, Own, Soldiers);
    }

    private void Step(int soldiers)
    {
        if (_soldierSlider.IsInteractable) _soldierSlider.Value += soldiers;
    }

    private void ShowReroll()
    {
        // Only a free try or the lack of a next enemy gives 0. A rest below one second would be
        // cut to 0 and look free, so it counts as 1.
        long left = Own.HasFreeTry || Own.NextEnemyID <= 0 ? 0 : Math.Max(1, (long)Own.NextFreeTryTimeLeft);
        if (left == _secondsToFreeChange) return;
        _secondsToFreeChange = left;
        _opponent.NextIsFree.Text = left == 0 ? ""
            : LocaProvider.Localize("fort_reroll", TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true));
        _opponent.Next.Price = left == 0 ? Price.Free : Price.Coins(GameModel.RerollTimes.FortressRerollPrice);
    }

    private void LookAgain()
    {
        // Set before the check for an opponent, so that without one the next look also waits for
        // seconds and not for a frame.
        _opponentUpdateTimer = Clock.RealTime + (Clock.RealTime - PollingSystem.LastUserInteraction < PlayerRests ? QuickUpdate : SlowUpdate);
        if (_currentOpponent is not { ID: > 0 and var id }) return;
        new PlayerLookAtRequest(id.ToString(CultureInfo.InvariantCulture))
        {
            ResponseAction = response =>
            {
                if (response.Success && Visible && _currentOpponent?.ID == id) SetOpponentData(GameModel.Players.GetPlayer(id) ?? _currentOpponent);
            }
        }.Execute();
    }

    /// <summary>Where the server has just found nobody, it is not asked again at once.</summary>
    private void OnChangeOpponentClicked()
    {
        if (!_opponent.Next.IsInteractable || GameLoop.Current.Pointer.IsDoubleClick) return;
        // With no next enemy the command goes out only after SearchDelay, and
        // OnSoldierSliderChanged reads this flag to disable the button until then.
        _waitsToSearch = Own.NextEnemyID <= 0;
        OnSoldierSliderChanged();
        if (_waitsToSearch) new Sequence().Call(SearchDelay, ChangeOpponent).Play(this);
        else ChangeOpponent();
    }

    private void ChangeOpponent()
    {
        _waitsToSearch = false;
        Ask(new FortressChangeOpponentCommand(), response =>
        {
            if (!response.Success) return;
            SetUpSlider();
            _opponent.Next.HoldKeys();
        });
    }

    private void OnAttackClicked()
    {
        // The confirm key calls this as well, whatever state the button is in, so the check has to
        // stand here.
        if (_attackButton.IsInteractable)
            Ask(new FightFortressCommand(Soldiers, new OpenFightScreenCommand(FightType.FortAttack) { UserTriggered = true }));
    }
}

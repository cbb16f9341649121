/*
 * Drives a decided battle from its first blow to its end. Prepare must come before Begin; Begin
 * sets up the first fight and Enter waits for the fighters before the first round. From there
 * StartCurrentRound and OnAnimationsEnded call each other in turn until the rounds run out, and
 * EndFight moves on to the next fight or to End. The position is held in _currentFight and
 * CurrentRound, both counted from zero, and the skipping tools change the same two. Before they
 * jump they call Stop, so that no waiting entrance or animation goes on from the old position.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Plays a battle that the server has decided, fight by fight and round by round. The player may hurry it on.</summary>
public sealed partial class FightReplay : Component
{
    public const float FirstSpeed = 1.5f;

    private const float MostWaitForPictures = 1.5f, EntranceSeconds = 0.7f;

    private static readonly FightSpeedSetting Speeds = new(FirstSpeed, 3, 6);

    private Battle _battle = new();
    private FightScreenProperties _properties = new();
    /// <summary>
    /// Tells SetFight whether the life bars must be filled. Prepare clears it, so the same battle
    /// starts with full bars when it is played again.
    /// </summary>
    private Fight? _shownFight;
    private int _currentFight;
    private Glance _glance = new(Glance.AtWords);
    private Routine? _entrance;

    /// <summary>All has been shown, or skipped.</summary>
    public event Action? Ended;

    public bool HasEnded { get; private set; }

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>
    /// Made anew at each use, so it always fits the current battle and player.
    /// </summary>
    private BattleSides Sides => new(_battle, Model.Players.Own);

    private int CurrentRound
    {
        get;
        set
        {
            field = value;
            _round.Text = LocaProvider.Localize("fight_round", (value + 1).ToNumberString());
        }
    }

    /// <summary>Everything is in its place, but nobody is there.</summary>
    public void Prepare(Battle battle, Fight first, FightScreenProperties properties)
    {
        (_battle, _properties, _shownFight, HasEnded) = (battle, properties, null, false);
        _left.Leave();
        _right.Leave();
        _fightData.Shown = DebugPanel.IsEnabled;
        Stop();
        Place(hasMoreFights: battle.Fights > 1);
        _scene.Reset(properties);
        _scene.ShowFestival(
            isFestival: !properties.IsReplay && first.FightType == FightType.PVP && Model.Tavern.IsXPEvent,
            isNight: Model.Server.GetDaytime(eventOverride: true) == Daytime.Night);
        _title.Text.Text = FightTitle.Of(properties, battle, first, Sides);
        Model.Settings.FightSpeed = FirstSpeed;
        ShowSpeed(_animations.FightSpeedSetting?.GetTierFromSpeed(FirstSpeed) ?? 1);
    }

    public void Begin()
    {
        if (_battle[0] is not { } fight) return;
        (_currentFight, CurrentRound) = (0, 0);
        // Until this glance is over, skipping the whole battle does nothing.
        _glance.Begin();
        SetFight(fight);
        SetClassSpecialImageInitial(fight);
        var (left, right) = Sides.Fighters;
        _left.Units.Show(left);
        _right.Units.Show(right);
        Enter(fight);
    }

    /// <summary>Shows at once how it ends.</summary>
    public void End()
    {
        if (HasEnded || _battle.LastFight is not { } last) return;
        // Set before SetFight, which reads it, and before Ended is raised. It also lets a second
        // call return at once.
        HasEnded = true;
        Stop();
        (_currentFight, CurrentRound) = (_battle.Fights - 1, Math.Max(0, last.Rounds.Length - 1));
        SetFight(last);
        CatchUp(last, CurrentRound);
        Ended?.Invoke();
    }

    /// <summary>Everything stands still.</summary>
    public void Stop()
    {
        // The position stays as it is; the caller decides where to go on.
        _entrance?.Stop();
        _animations.StopAnimations(clearFollowingAnimations: true);
        _animations.AllAnimationsEnded -= OnAnimationsEnded;
        _texts.HideAll();
        StopShaking();
    }

    /// <summary>Those who are new walk in. Nobody strikes before he can be seen.</summary>
    private void Enter(Fight fight)
    {
        _entrance?.Stop();
        _entrance = Run(Wait());

        IEnumerator<Wait> Wait()
        {
            double start = Clock.GameTime;
            // Pictures that do not come hold the fight up for 1.5 seconds at most.
            yield return Engine.Scene.Wait.Until(() =>
                (_left.Figure.IsThere && _right.Figure.IsThere) || Clock.GameTime - start > MostWaitForPictures);
            // The single bar is needed: with a double one the right fighter would not enter
            // whenever the left one is new.
            bool isAnybodyNew = _left.Enter() | _right.Enter();
            // The pause shrinks with the speed: 0.7 seconds at 1.5, but 0.175 at 6.
            if (isAnybodyNew) yield return Engine.Scene.Wait.Seconds(EntranceSeconds * FirstSpeed / Model.Settings.FightSpeed);
            StartCurrentRound(fight);
        }
    }

    private void StartCurrentRound(Fight fight)
    {
        if (fight.Rounds.Length == 0)
        {
            EndFight(0);
            return;
        }
        var round = fight.Rounds[CurrentRound];
        // Settles the blow before this one, because the damage passed on below is reckoned from
        // the life the bar is heading for.
        if (CurrentRound > 0) SetLifeBar(fight, CurrentRound - 1);
        var (left, right) = Sides.Of(fight);
        bool isLeftAttack = round.AttackerID == left.ID;
        var attacker = isLeftAttack ? left : right;
        // Attack types above 9 make an assassin strike with the item in his shield slot.
        bool usesOtherHand = attacker.Class == Class.Assassin && (int)round.AttackType > 9;
        // Chosen again for each round, since a druid's rage or an assassin's hand may have
        // changed.
        SetItems(attacker, isLeftAttack ? FightAnimationController.LeftIndex : FightAnimationController.RightIndex, usesOtherHand);
        // Taking the handler off first keeps it bound only once; bound twice, it would skip a
        // round.
        _animations.AllAnimationsEnded -= OnAnimationsEnded;
        _animations.AllAnimationsEnded += OnAnimationsEnded;
        // Other rounds are settled when the next one starts; the last has none after it.
        Action? last = CurrentRound == fight.Rounds.Length - 1 ? () => SetLifeBar(fight, CurrentRound) : null;
        if (attacker.Class == Class.Druid) (isLeftAttack ? _left : _right).ShowDruid(attacker);
        // With 700 life left and a bar at 1000 this is -300.
        _animations.SetRoundAnimations(fight, CurrentRound, last, isLeftAttack, AnimationClassOf(attacker, usesOtherHand),
            round.DefenderLife - (isLeftAttack ? _right : _left).Board.Life.TargetLife, [left, right]);
        FightDataHelper.ShowFightData(_fightData, _battle, _currentFight, CurrentRound);
    }

    private void OnAnimationsEnded()
    {
        _animations.AllAnimationsEnded -= OnAnimationsEnded;
        _animations.ClearAnimations();
        if (_battle[_currentFight] is not { } fight) return;
        // Must come before the next round starts, which picks the weapon by the rage.
        UpdateDruids(fight, fight.Rounds.ElementAtOrDefault(CurrentRound));
        if (CurrentRound >= fight.Rounds.Length - 1) EndFight(0);
        else
        {
            CurrentRound++;
            StartCurrentRound(fight);
        }
    }

    /// <summary>
    /// Goes to the next fight and starts it at the given round, or ends the battle if there is
    /// none. SetFight fills the bars first, and CatchUp then takes off what the skipped rounds
    /// cost.
    /// </summary>
    private void EndFight(int startWithRound)
    {
        _entrance?.Stop();
        _currentFight++;
        if (_battle[_currentFight] is not { } fight)
        {
            End();
            return;
        }
        CurrentRound = Math.Max(0, startWithRound);
        StopShaking();
        if (LoserOf(_currentFight - 1) is { } beaten) beaten.Leave();
        SetFight(fight);
        if (CurrentRound > 0) CatchUp(fight, CurrentRound - 1);
        // One unit goes for each fight left behind. From fight 0 to 3, GoTo sends twice on the way
        // and this is the third.
        SendNext();
        SetClassSpecialImageInitial(fight);
        Enter(fight);
    }

    /// <summary>Whoever has lost the last fight sends the next one.</summary>
    private void SendNext() => LoserOf(_currentFight - 1)?.Units.RemoveFirst();

    /// <summary>
    /// Null when there is no such fight. The winner is asked of Sides, so the place is right for
    /// mirrored fights too.
    /// </summary>
    private FightPlace? LoserOf(int number) => _battle[number] is { } fight ? Sides.HasRightWon(fight) ? _left : _right : null;
}

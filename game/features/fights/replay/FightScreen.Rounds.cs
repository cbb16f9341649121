/*
 * Runs the battle as a loop over CurrentFight and CurrentRound. StartBattle sets both to 0, and
 * Enter waits for the figures before StartCurrentRound plays a round; when its animations end,
 * OnAnimationsEnded starts the next round or calls EndFight, which enters the next fight or ends
 * the battle. Both skip buttons cut into this loop: they stop the entrance and the animations and
 * drop the handler before they move on, so that nothing old leads on as well.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The way through a battle: its fights, and their rounds.</summary>
public sealed partial class FightScreen
{
    private const float MostWaitForPictures = 1.5f, EntranceSeconds = 0.7f;
    // The second of two quick clicks was meant for the button that has led here.
    private const double DeafSeconds = 0.4;

    private bool _battleEnded;
    private double _startedAt;
    private Routine? _entrance;

    private int CurrentFight { get; set; }
    private int CurrentRound
    {
        get;
        set
        {
            field = value;
            ShowRound();
        }
    }

    /// <summary>
    /// The counters come first, because SetUnitPanels shows the full rows only while CurrentFight
    /// is 0.
    /// </summary>
    private void StartBattle(Battle battle)
    {
        var fight = battle[0]!;
        (CurrentFight, CurrentRound, _startedAt) = (0, 0, Clock.RealTime);
        SetFight(fight);
        SetClassSpecialImageInitial(fight);
        SetUnitPanels(battle);
        Enter(fight);
    }

    /// <summary>Those who are new walk in. Nobody strikes before he can be seen.</summary>
    private void Enter(Fight fight)
    {
        _entrance?.Stop();
        _entrance = Run(Wait());

        IEnumerator<Wait> Wait()
        {
            double start = Clock.GameTime;
            yield return Engine.Scene.Wait.Until(() =>
                (_left.Figure.IsThere && _right.Figure.IsThere) || Clock.GameTime - start > MostWaitForPictures);
            // The single | calls both; with || the right one would not enter when the left one is
            // new.
            bool isAnybodyNew = _left.Enter() | _right.Enter();
            // 0.7 seconds at the first speed, 0.35 at speed 3.
            if (isAnybodyNew) yield return Engine.Scene.Wait.Seconds(EntranceSeconds * FirstSpeed / GameModel.Settings.FightSpeed);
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
        // Brings the bars to the end of the round before, since TargetLife is read below as the
        // life before this blow: from 500 down to a DefenderLife of 380 gives -120.
        if (CurrentRound > 0) SetLifeBar(fight, CurrentRound - 1);
        var (left, right) = SidesOf(fight);
        bool isLeftAttack = round.AttackerID == left.ID;
        var attacker = isLeftAttack ? left : right;
        bool usesOtherHand = attacker.Class == Class.Assassin && (int)round.AttackType > 9;
        SetItems(attacker, isLeftAttack ? FightAnimationController.LeftIndex : FightAnimationController.RightIndex, usesOtherHand);
        // Removed first so that it is bound once; bound twice, it would skip a round.
        _animations.AllAnimationsEnded -= OnAnimationsEnded;
        _animations.AllAnimationsEnded += OnAnimationsEnded;
        // Other rounds have their bars set when the next one starts; the last has no next.
        Action? last = CurrentRound == fight.Rounds.Length - 1 ? () => SetLifeBar(fight, CurrentRound) : null;
        if (attacker.Class == Class.Druid) UpdateDruid(isLeftAttack ? _left : _right, attacker);
        _animations.SetRoundAnimations(fight, CurrentRound, last, isLeftAttack, AnimationClassOf(attacker, usesOtherHand),
            round.DefenderLife - (isLeftAttack ? _right : _left).Board.Life.TargetLife, [left, right]);
        if (Battle is { } battle) FightDataHelper.ShowFightData(_fightData, battle, CurrentFight, CurrentRound);
    }

    private void OnAnimationsEnded()
    {
        _animations.AllAnimationsEnded -= OnAnimationsEnded;
        _animations.ClearAnimations();
        if (Battle?[CurrentFight] is not { } fight) return;
        UpdateDruids(fight, fight.Rounds.ElementAtOrDefault(CurrentRound));
        if (CurrentRound >= fight.Rounds.Length - 1) EndFight(0);
        else
        {
            CurrentRound++;
            StartCurrentRound(fight);
        }
    }

    /// <summary>
    /// startWithRound belongs to the fight that follows, not to the one that ends. Past the last
    /// fight the battle gives null, and that ends it.
    /// </summary>
    private void EndFight(int startWithRound)
    {
        if (Battle is not { } battle) return;
        _entrance?.Stop();
        CurrentFight++;
        if (battle[CurrentFight] is not { } fight)
        {
            EndBattle(battle);
            return;
        }
        CurrentRound = Math.Max(0, startWithRound);
        StopShaking();
        ReplaceBeaten(battle);
        SetFight(fight);
        if (CurrentRound > 0) CatchUp(fight, CurrentRound - 1);
        SetUnitPanels(battle);
        SetClassSpecialImageInitial(fight);
        Enter(fight);
    }

    private void OnSkipFightClicked()
    {
        StopAnimationsAndFx(clearFollowingAnimations: true);
        EndFight(0);
    }

    /// <summary>To the fight of the player, then to where he rises again, and at last to the end.</summary>
    private void OnSkipBattleClicked()
    {
        if (Battle is not { } battle || _battleEnded || Clock.RealTime - _startedAt < DeafSeconds) return;
        StopAnimationsAndFx(clearFollowingAnimations: true);
        bool isOfGuild = battle[0] is { Kind.Honour: FightHonour.Guild };
        long own = GameModel.Players.Own.ID;
        int ownFight = isOfGuild ? battle.FindFightWithPlayer(own) : -1;
        if (ownFight > CurrentFight) GoTo(ownFight, round: 0);
        else if (!battle.TryFindNextReviveAction(CurrentFight, CurrentRound, own, out int fight, out int round)
            || fight < CurrentFight || (fight == CurrentFight && round <= CurrentRound)) EndBattle(battle);
        else if (fight == CurrentFight)
        {
            // Already in the right fight: the round is taken as played, and OnAnimationsEnded goes
            // on to what comes after it.
            CurrentRound = round;
            _left.IsNew = _right.IsNew = false;
            CatchUp(battle[fight]!, round);
            OnAnimationsEnded();
        }
        else GoTo(fight, round);
    }

    private void GoTo(int fight, int round)
    {
        // From fight 2 to 5 the loop counts 3 and 4 and updates the waiting fighters each time;
        // EndFight makes the last step. The target must lie ahead, or EndFight just goes to the
        // next fight.
        while (CurrentFight < fight - 1)
        {
            CurrentFight++;
            if (Battle is { } battle) UpdateUnitPanels(battle);
        }
        EndFight(round);
    }

    private void StopAnimationsAndFx(bool clearFollowingAnimations)
    {
        _entrance?.Stop();
        _animations.StopAnimations(clearFollowingAnimations);
        if (clearFollowingAnimations) _animations.AllAnimationsEnded -= OnAnimationsEnded;
        _texts.HideAll();
        StopShaking();
    }
}

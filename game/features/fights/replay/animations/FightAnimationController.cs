namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Shows what the server has decided, round by round. A round is a table: each row begins when the one before it is over, and the steps of
/// a row begin together.
/// </summary>
public sealed partial class FightAnimationController : AnimationController
{
    public const int LeftIndex = 0, RightIndex = 1;

    private const float UsualSpeed = 1.5f, BerserkMultiAttackSpeedFactor = 2, LastBlowSeconds = 0.5f, OverlayFade = 5;

    private readonly FightSide[] _sides;
    private readonly Group _berserkOverlay;
    private float _fightSpeed;
    private bool _isBerserkMultiAttack;

    // Seconds at the usual speed.
    private const float AttackSoundDelay = 0.3f, HitSoundDelay = FigureMotions.Impact, ShieldSoundDelay = FigureMotions.Impact,
        EvadeDelay = FigureMotions.Impact, CatapultHitSoundDelay = 0.9f, PotionDelay = 0.4f;

    /// <param name="berserkOverlay">Lies over the place while a berserker goes on and on.</param>
    public FightAnimationController(FightSide left, FightSide right, Group berserkOverlay)
    {
        (_sides, _berserkOverlay) = ([left, right], berserkOverlay);
        AnimationViews = [.. left.Views.Zip(right.Views).SelectMany(pair => (AnimationView[])[pair.First, pair.Second])];
        left.Rage.DontWaitForFinish = right.Rage.DontWaitForFinish = true;
    }

    /// <summary>Set before each round.</summary>
    public GameModel? GameModel { get; set; }
    public FightSpeedSetting? FightSpeedSetting { get; set; } = FightSpeedSetting.Default;

    /// <summary>Somebody is hurt: whether it is the left one, how much, and how badly.</summary>
    public event Action<bool, long, bool>? PlayerDamagedAction;

    /// <summary>A number or a word rises: above which side, the text, and its kind.</summary>
    public event Action<FightSide, string, StrikeKind>? TextRises;

    /// <param name="lastRoundAction">For the last round of a fight.</param>
    /// <param name="damage">What it changes in the life of the defender.</param>
    /// <param name="combatants">The left one first.</param>
    public void SetRoundAnimations(Fight fight, int roundNumber, Action? lastRoundAction, bool isLeftAttack, Class attackerAnimationClass,
        long damage, Combatant[] combatants)
    {
        int attacker = isLeftAttack ? LeftIndex : RightIndex;
        var round = fight.Rounds[roundNumber];
        if (roundNumber == 0) BeginFight(fight, combatants);
        AddSongs(fight, roundNumber, combatants);
        float factor = AddRage(fight, roundNumber, combatants[attacker], _sides[attacker]);
        AddBlow(round, new Blow(_sides[attacker], _sides[1 - attacker], combatants[attacker], combatants[1 - attacker], damage,
            _sides[1 - attacker].HitItem.Type.IsSpecialWeapon() ? Class.Warrior : attackerAnimationClass)
        { IsLast = lastRoundAction != null && round.DefenderLife <= 0 });
        if (lastRoundAction != null)
            Array.Find(AnimationViews, view => view.AnimationCount > 0)?.AddAnimation(new FightDelayAnimation(LastBlowSeconds, lastRoundAction, 1));
        FillAnimationViewsWithWaitAnimations();
        LoadCatapultAssets(round.AttackType == AttackType.Catapult);
        SetAnimatorSpeed(factor * (GameModel?.Settings.FightSpeed ?? UsualSpeed) / UsualSpeed);
    }

    public void OnSpeedTierChanged(int tier) =>
        OnSpeedChanged(FightSpeedSetting is { Tiers: { Length: > 0 } tiers } ? tiers[Math.Min(tier, tiers.Length - 1)] : 1);

    public void OnSpeedChanged(float speed)
    {
        GameModel?.Settings.FightSpeed = speed;
        SetAnimatorSpeed(speed / UsualSpeed);
    }

    /// <summary>Everything stops where it is; what was still to sound or to rise is dropped.</summary>
    public void StopAnimations(bool clearFollowingAnimations)
    {
        foreach (var side in _sides) side.StopAll();
        HideOverlay();
        UIParticleManager.ClearAll();
        StopRoutines();
        if (clearFollowingAnimations) ClearAnimations();
    }

    /// <summary>Somebody else stands there.</summary>
    public void ResetPlayer(int index) => _sides[index].BardNotes.Hide();

    public override void Frame()
    {
        base.Frame();
        float alpha = Math.Clamp(_berserkOverlay.Alpha + (_isBerserkMultiAttack ? OverlayFade : -OverlayFade) * Clock.Delta, 0, 1);
        _berserkOverlay.Alpha = alpha;
        _berserkOverlay.Shown = alpha > 0;
        foreach (var side in _sides)
        {
            side.RevivalGlow.Alpha = Math.Max(0, side.RevivalGlow.Alpha - Clock.Delta);
            side.RevivalGlow.Shown = side.RevivalGlow.Alpha > 0;
        }
    }

    private void BeginFight(Fight fight, Combatant[] combatants)
    {
        HideOverlay();
        foreach (var side in _sides) side.RevivalGlow.Alpha = 0;
        ResetBardNotes(fight, combatants);
    }

    /// <summary>A berserker who strikes again at once gets ever faster; his first blow of a series is announced.</summary>
    private float AddRage(Fight fight, int roundNumber, Combatant attacker, FightSide side)
    {
        _isBerserkMultiAttack = false;
        if (attacker is not { ID: >= 1, Class: Class.Berserker }) return 1;
        bool goesOn = fight.GetPrevRound(roundNumber, IsBlow)?.AttackerID == attacker.ID;
        if (!goesOn && fight.GetNextRound(roundNumber, IsBlow)?.AttackerID != attacker.ID) return 1;
        _isBerserkMultiAttack = true;
        if (!goesOn) side.Rage.AddAnimation(new FightAnimation(side.Rage.Animator, Class.None, () => PlaySound(SoundPaths.BerserkerRage)));
        return BerserkMultiAttackSpeedFactor;

        static bool IsBlow(FightRound round) => round.AttackType != AttackType.BardSong;
    }

    private void FillAnimationViewsWithWaitAnimations()
    {
        int rows = AnimationViews.Max(view => view.AnimationCount);
        foreach (var view in AnimationViews)
            while (view.AnimationCount < rows) view.AddWaitAnimation();
    }

    /// <summary>All that waits in the queues takes the speed over, and so do those who fight.</summary>
    private void SetAnimatorSpeed(float speed)
    {
        _fightSpeed = speed;
        foreach (var view in AnimationViews)
        {
            view.SpeedModifier = speed;
            view.Animator?.Speed = speed;
        }
        foreach (var side in _sides)
        {
            side.Figure.Speed = side.BardNotes.SpeedModifier = speed;
            foreach (var film in side.HitAnimations) film.SpeedModifier = speed;
        }
    }

    private void HideOverlay()
    {
        _isBerserkMultiAttack = false;
        _berserkOverlay.Alpha = 0;
        _berserkOverlay.Shown = false;
    }

    /// <param name="delay">Seconds at the usual speed.</param>
    private void RunAction(float delay, Action action)
    {
        if (delay <= 0) action();
        else Run(Delayed(delay / _fightSpeed));

        IEnumerator<Wait> Delayed(float seconds)
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    private static void PlaySound(string path, float volume = 1) => WeaponSounds.LoadAndPlay(path, volume);
}

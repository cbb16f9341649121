/*
 * Turns the outcome of a round into clips on the views of both fighters. AddBlow picks a handler
 * by attack type and class, and the handlers queue a swing on the attacker and a clip on the
 * defender. What is heard and seen hangs on the start action of these clips, which puts sounds,
 * motions and texts off by a delay through RunAction. Damage passes through Fx, which moves the
 * figure and tells the listeners of PlayerDamagedAction and TextRises. The sounds are read from
 * the sides when a clip starts, so the equipment must be set by then.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How much a text in the air matters.</summary>
public enum StrikeKind { Hit, Critical, Remark }

/// <summary>What each kind of attack looks and sounds like.</summary>
public sealed partial class FightAnimationController
{
    /// <summary>How long somebody is in the air.</summary>
    private const float LandingDelay = 0.36f;

    /// <param name="Animation">Whose way of fighting the clips show.</param>
    private sealed record Blow(FightSide Attacker, FightSide Defender, Combatant AttackerData, Combatant DefenderData, long Damage, Class Animation)
    {
        /// <summary>Nobody gets up from it.</summary>
        public bool IsLast { get; init; }
    }

    /// <summary>
    /// The order of the cases matters: those with a condition on the warlock stand before the same
    /// types without one. A type that fits no case adds nothing here.
    /// </summary>
    private void AddBlow(FightRound round, Blow blow)
    {
        bool isWarlock = blow.AttackerData.Class == Class.Warlock;
        switch (round.AttackType)
        {
            case AttackType.NormalHit or AttackType.NormalHitSecondary or AttackType.BerserkerNormalHit:
                AddHit(blow, isCritical: false);
                break;
            case AttackType.CriticalHit or AttackType.CriticialHitSecondary or AttackType.BerserkerCriticalHit:
                AddHit(blow, isCritical: true);
                break;
            // The same attack type means a fireball from a warlock, but from other classes a
            // critical hit with the special mark.
            case AttackType.Special or AttackType.BattleMageAttack when isWarlock:
                HandleBattleMageAttack(blow);
                break;
            case AttackType.Special or AttackType.BattleMageAttack:
                AddHit(blow, isCritical: true, isSpecial: true);
                break;
            // The magic shield needs both a warlock who strikes and a mage who defends. With any
            // other pair the block falls to the next case, with a swing and an ordinary shield.
            case AttackType.Blocked or AttackType.SpecialAttackBlocked or AttackType.CriticalBlocked or AttackType.BlockedSecondary
                or AttackType.BattleMageCounter or AttackType.BerserkerBlocked when isWarlock && blow.DefenderData.Class == Class.Mage:
                HandleBattleMageAttackBlocked(blow);
                break;
            case AttackType.Blocked or AttackType.SpecialAttackBlocked or AttackType.CriticalBlocked or AttackType.BlockedSecondary
                or AttackType.BattleMageCounter or AttackType.BerserkerBlocked:
                AddSwing(blow, () => Attack(blow.Attacker));
                AddClip(blow.Defender.Shield, () => Block(blow.Defender));
                break;
            case var evaded when evaded.IsEvade():
                AddSwing(blow, () => Evade(blow));
                break;
            case AttackType.Catapult:
                AddClip(blow.Attacker.MushroomCatapult, () => Shoot(blow));
                break;
            case AttackType.DemonHunterRevivalPotion:
                AddClip(blow.Defender.Dummy, () => Revive(blow.Defender));
                break;
            // Duration and quality both at zero end a song. The notes go as soon as the round is
            // set up, not in a clip; songs that still sound are queued by AddSong.
            case AttackType.BardSong when round is { BardSongDuration: 0, BardSongQuality: 0 }:
                blow.Attacker.BardNotes.Hide();
                break;
        }
    }

    private void AddHit(Blow blow, bool isCritical, bool isSpecial = false)
    {
        AddSwing(blow, () => Attack(blow.Attacker));
        AddClip(blow.Defender.Hit, () => Hit(blow, isCritical, isSpecial));
    }

    /// <summary>
    /// The swing is played in the manner of blow.Animation, which need not be the attacker's own
    /// class. The other clips go through AddClip with Class.None.
    /// </summary>
    private static void AddSwing(Blow blow, Action start) =>
        blow.Attacker.Weapon.AddAnimation(new FightAnimation(blow.Attacker.Weapon.Animator, blow.Animation, start));

    private static void AddClip(Core.UI.Animations.AnimationView view, Action start) =>
        view.AddAnimation(new FightAnimation(view.Animator, Class.None, start));

    private void Attack(FightSide attacker) => RunAction(AttackSoundDelay, () => PlaySound(attacker.WeaponSound));

    private void Hit(Blow blow, bool isCritical, bool isSpecial)
    {
        var defender = blow.Defender;
        string sound = isCritical ? defender.CriticalHitSound : defender.HitSound;
        Fx(sound, HitSoundDelay, blow, isCritical);
        // Fx already plays the hit sound at this delay, so a rune with the same sound is left out,
        // or it would be heard twice at once.
        if (defender.RuneSound.Length > 0 && defender.RuneSound != sound) RunAction(HitSoundDelay, () => PlaySound(defender.RuneSound));
        // A special attack borrows the marks of the eagle. Otherwise HitItem decides, which SetHit
        // has stored on the side that is struck.
        var (weapon, attack) = isSpecial ? (ItemType.DruidEagle, AttackType.Special) : (defender.HitItem.Type, AttackType.None);
        RunAction(HitSoundDelay, () => PlayCustomHitAnimation(defender, weapon, attack));
    }

    /// <summary>Claws, flames and the like leave marks of their own.</summary>
    private static void PlayCustomHitAnimation(FightSide defender, ItemType weapon, AttackType attack)
    {
        // The index counts from 1 and 0 stands for no marks, so index 3 plays HitAnimations[2].
        if (weapon.IsSpecialWeapon() && ModelEnumExtensions.GetCustomHitAnimationIndex((FightSpecialWeapon)weapon, attack) is > 0 and var number)
            defender.HitAnimations[number - 1].PlayFromStart();
    }

    private void Block(FightSide defender) => TextFx(defender.BlockSound, ShieldSoundDelay, "fight_strike_blocked", defender);

    /// <summary>
    /// The swing is heard as usual, but no hit clip is queued and no damage reported. The dodge
    /// starts at three quarters of the delay, so the figure is already moving when the text rises.
    /// </summary>
    private void Evade(Blow blow)
    {
        Attack(blow.Attacker);
        TextFx("", EvadeDelay, "fight_strike_evaded", blow.Defender);
        RunAction(EvadeDelay * 0.75f, () => blow.Defender.Figure.Play(blow.Defender.Figure.Motions.Dodge));
    }

    /// <summary>
    /// The launch sounds at once, while damage and motion wait for the impact in Fx. A shot never
    /// counts as critical, whatever its damage.
    /// </summary>
    private void Shoot(Blow blow)
    {
        PlaySound(SoundPaths.CatapultLaunch);
        Fx(SoundPaths.CatapultHit, CatapultHitSoundDelay, blow, isCritical: false);
    }

    private void Revive(FightSide defender) => RunAction(PotionDelay, () =>
    {
        PlaySound(SoundPaths.Drink);
        PlaySound(SoundPaths.Crystals, 0.5f);
        defender.RevivalGlow.Alpha = 1.5f;
        defender.RevivalGlow.Shown = true;
        defender.Figure.Play(defender.Figure.Motions.Cheer);
        // The sprite is null until LoadSprites has had its answer. Until then the fighter still
        // glows and cheers, just without the floating potion.
        if (_revivalPotionSprite != null) FloatingTextManager.Create(defender.HitImage, _revivalPotionSprite);
    });

    /// <summary>The moment of a blow: all that it does happens at once.</summary>
    private void Fx(string soundPath, float delay, Blow blow, bool isCritical) => RunAction(delay, () =>
    {
        // Played before the test for damage, so a blow of 0 is heard but moves nobody and shows no
        // number.
        PlaySound(soundPath);
        if (blow.Damage == 0) return;
        var (figure, motions) = (blow.Defender.Figure, blow.Defender.Figure.Motions);
        // The last blow outranks a critical one: a critical hit that ends the fight plays Fall and
        // raises 7 puffs of dust instead of 4, yet its number still rises as Critical. A plain hit
        // that is not the last only reels and raises none.
        figure.Play(blow.IsLast ? motions.Fall : isCritical ? motions.ThrownBack : motions.Reel);
        if (blow.IsLast || isCritical) RunAction(LandingDelay, () => figure.RaiseDust(blow.IsLast ? 7 : 4));
        PlayerDamagedAction?.Invoke(blow.Defender.IsLeft, blow.Damage, isCritical);
        TextRises?.Invoke(blow.Defender, blow.Damage.ToNumberString(), isCritical ? StrikeKind.Critical : StrikeKind.Hit);
    });

    private void TextFx(string soundPath, float delay, string textID, FightSide over) => RunAction(delay, () =>
    {
        PlaySound(soundPath);
        TextRises?.Invoke(over, LocaProvider.Localize(textID), StrikeKind.Remark);
    });
}

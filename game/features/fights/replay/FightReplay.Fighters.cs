/*
 * Puts the two combatants of a fight into their places and keeps life, weapons and druid shapes in
 * step with the rounds. SetFight does the first part for a whole fight; SetItems, SetLifeBar and
 * UpdateDruids then follow single rounds, and CatchUp replaces them where rounds were skipped.
 * Left and right mean the sides as shown, which Sides works out from the server's order, so
 * combatants must be taken from Sides.Of and not straight from the fight.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Who stands where, with what in his hands, and how he is.</summary>
public sealed partial class FightReplay
{
    /// <summary>
    /// Given to the animations in place of a missing weapon or shield, so that they get an item
    /// even for empty hands.
    /// </summary>
    private static readonly Item Nothing = new(new ItemIdentifier(ItemType.None, 0));

    /// <summary>Where the own side stands.</summary>
    private FightPlace OwnPlace => _battle[_currentFight] is { } fight && Sides.IsOwnAtRight(fight) ? _right : _left;

    /// <summary>Where the winner of the last fight stands. Whoever has changed guilds since may find his old one at either side.</summary>
    public FightPlace WinnerPlace => _battle.LastFight is { } last && Sides.HasRightWon(last) ? _right : _left;

    /// <summary>
    /// End calls this for the last fight even when it is already on show. The bars are then not
    /// reset, and CatchUp brings them to the final life.
    /// </summary>
    private void SetFight(Fight fight)
    {
        _scene.ShowPlaceOf(fight, Model);
        var (left, right) = Sides.Of(fight);
        SetCombatants(fight, left, right);
        // At the end of a fight that was watched, nobody is whole again.
        bool isNew = _shownFight != fight;
        _shownFight = fight;
        foreach (var (place, fighter) in (ReadOnlySpan<(FightPlace, Combatant)>)[(_left, left), (_right, right)])
        {
            if (isNew) place.Board.Life.Reset(fighter.LifeMax, fighter.LifeStart);
            place.Board.Stats.Show(fighter);
        }
        SetItems(left, FightAnimationController.LeftIndex, useShieldAsWeapon: false);
        SetItems(right, FightAnimationController.RightIndex, useShieldAsWeapon: false);
    }

    /// <summary>
    /// The order of the cases counts: a left fighter of a HeroOrTroops fight is a troop unless he
    /// has the player's own ID, and a companion is known by an ID below 1. HasEnded must already be
    /// set when End gets here, since it decides whether players are shown as fresh.
    /// </summary>
    private void SetCombatants(Fight fight, Combatant left, Combatant right)
    {
        var kind = fight.Kind;
        bool isLeftTroop = kind.Left == FightParty.Troops || (kind.Left == FightParty.HeroOrTroops && left.ID != Model.Players.Own.ID);
        if (isLeftTroop) _left.ShowUnit(left, Model, _properties, isTroop: true);
        else if (kind.Left == FightParty.HeroOrCompanion && left.ID < 1) _left.ShowCompanion(left);
        else _left.ShowPlayer(left, Model, isFresh: !HasEnded);

        // Beside companions, only the image in the mirror has a face.
        bool isRightHero = kind.Right == FightParty.Hero || (kind.Right == FightParty.HeroOrMonster && right.Portrait.Mouth >= 0
            && (right.ID == 0 || kind.Left != FightParty.HeroOrCompanion));
        if (isRightHero) _right.ShowPlayer(right, Model, isFresh: !HasEnded);
        else _right.ShowUnit(right, Model, _properties, isTroop: kind.Right == FightParty.Troops);

        bool hasClasses = fight.FightType == FightType.PVP;
        _left.Board.ShowClass(hasClasses ? left.Class : null);
        _right.Board.ShowClass(hasClasses ? right.Class : null);
    }

    /// <summary>
    /// The weapon is settled first, because the same item goes to SetWeapon and SetHit. Bear claws
    /// go before the other hand. When the shield slot strikes, SetShield is left out.
    /// </summary>
    private void SetItems(Combatant fighter, int index, bool useShieldAsWeapon)
    {
        _animations.GameModel = Model;
        var (weapon, shield) = (fighter.Weapon ?? Nothing, fighter.Shield ?? Nothing);
        var place = index == FightAnimationController.LeftIndex ? _left : _right;
        place.Side.UsesOtherHand = useShieldAsWeapon;
        if (fighter is { Class: Class.Druid, DruidBearRage: true }) weapon = FightAnimationController.BearClaw;
        else if (useShieldAsWeapon) weapon = shield;
        _animations.SetWeapon(weapon, index, fighter.Class);
        if (fighter.Class == Class.DemonHunter)
        {
            // The default sprite fills the slot until the mapping has been loaded and the callback
            // puts in the potion.
            _animations.SetShieldSprite(SpriteProvider.DefaultSprite, index);
            FightSprites.LoadFightSpriteMapping(mapping => _animations.SetShieldSprite(mapping.RevivalPotion, index));
        }
        else if (!useShieldAsWeapon) _animations.SetShield(shield, index);
        _animations.SetHit(weapon, index, fighter.Class);
    }

    /// <summary>
    /// The movement follows the item that strikes, not its bearer: an assassin using his other hand
    /// gets the class of the item in his shield slot. With that hand empty, his own class counts.
    /// Druids and bards have fixed rules instead.
    /// </summary>
    private static Class AnimationClassOf(Combatant attacker, bool usesOtherHand) => attacker.Class switch
    {
        Class.Druid => Class.Warrior,
        Class.Bard => attacker.Weapon is { Index: > 0 } ? Class.Mage : Class.Warrior,
        _ => (usesOtherHand ? attacker.Shield : attacker.Weapon)?.Class ?? attacker.Class
    };

    /// <summary>Songs hurt nobody.</summary>
    private void SetLifeBar(Fight fight, int number)
    {
        // A round number outside the fight changes nothing. DefenderLife is the life left after
        // the blow, so it goes to the place opposite the attacker.
        if (fight.Rounds.ElementAtOrDefault(number) is not { } round || round.AttackType == AttackType.BardSong) return;
        (round.AttackerID == Sides.Of(fight).Left.ID ? _right : _left).Board.Life.Change(round.DefenderLife);
    }

    /// <summary>Both have the life that the last blow up to a round has left them.</summary>
    private void CatchUp(Fight fight, int round)
    {
        // The given round is included. If the left strikes the right down to 80, is struck to 90
        // and then strikes the right to 55, the bars get 90 and 55. Whoever has not been struck
        // yet keeps his bar as it is.
        var left = Sides.Of(fight).Left;
        foreach (var (place, isHitFromLeft) in (ReadOnlySpan<(FightPlace, bool)>)[(_left, false), (_right, true)])
            if (Array.FindLast(fight.Rounds[..Math.Min(round + 1, fight.Rounds.Length)],
                blow => blow.AttackType != AttackType.BardSong && (blow.AttackerID == left.ID) == isHitFromLeft) is { } last)
                place.Board.Life.Change(last.DefenderLife);
    }

    /// <summary>
    /// Here isLeft names the one who is hit. The bar takes its value from the current round; the
    /// damage only sets how hard things shake.
    /// </summary>
    private void PlayerDamagedFx(bool isLeft, long damage, bool isCritical)
    {
        var place = isLeft ? _left : _right;
        if (_battle[_currentFight] is { } fight) SetLifeBar(fight, CurrentRound);
        float share = Math.Abs(damage) / (float)Math.Max(1, place.Board.Life.Maximum);
        // A share of 0.2 gives 0.5, just like smaller ones, and from 0.6 on it stays at 1.5. A
        // critical blow of 400 against 1000 life gives 0.4 * 2.5 * 1.5 = 1.5, and 2.4 for the
        // ground.
        float strength = (share < 0.2f ? 0.5f : Math.Min(share, 0.6f) * 2.5f) * (isCritical ? 1.5f : 1);
        place.Board.Shake.StartShake(strength);
        // Heavy blows shake the ground.
        if (isCritical || share > 0.3f) _scene.Shake.StartShake(strength * 1.6f);
    }

    private void StopShaking()
    {
        _left.Board.Shake.StopShake();
        _right.Board.Shake.StopShake();
        _scene.Shake.StopShake();
    }

    private void SetClassSpecialImageInitial(Fight fight)
    {
        foreach (var (place, druid) in DruidsOf(fight))
        {
            // The rage is kept on the combatant itself and would otherwise outlast the fight.
            druid.DruidBearRage = false;
            place.ShowDruid(druid);
        }
    }

    /// <summary>A druid gets angry when he has to evade, and strikes as a bear then.</summary>
    private void UpdateDruids(Fight fight, FightRound? round)
    {
        if (round == null) return;
        foreach (var (place, druid) in DruidsOf(fight))
        {
            // Runs after a round and before the next one picks its weapon. A druid who evades in
            // round 3 strikes with claws in round 4, and that blow ends his rage.
            if (round.AttackerID == druid.ID) druid.DruidBearRage = false;
            else if (round.AttackType.IsEvade()) druid.DruidBearRage = true;
            place.ShowDruid(druid);
        }
    }

    private IEnumerable<(FightPlace Place, Combatant Druid)> DruidsOf(Fight fight)
    {
        var (left, right) = Sides.Of(fight);
        if (left.Class == Class.Druid) yield return (_left, left);
        if (right.Class == Class.Druid) yield return (_right, right);
    }
}

/*
 * Puts the two fighters of a fight on their places and keeps figures, weapons, life bars and bear
 * shapes in step with the rounds. SidesOf decides who stands left or right, and the methods that
 * fill or update a place go through it, so data taken straight from LeftCombatant could land on
 * the wrong side. SetFight sets up a fight; SetLifeBar, UpdateDruids and PlayerDamagedFx then
 * follow single rounds, and CatchUp jumps ahead. ShownID on each place remembers who is shown, so
 * that a fighter who stays is not built anew.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Who stands where, with what in his hands, and how he is.</summary>
public sealed partial class FightScreen
{
    /// <summary>
    /// Stands in for a missing weapon or shield, so that the animations get an item and not null.
    /// </summary>
    private static readonly Item Nothing = new(new ItemIdentifier(ItemType.None, 0));

    /// <summary>
    /// The own side is always the left one. The server puts the guild that attacks, or the pet that does, at the left.
    /// Faces, bars and blows all follow this one answer.
    /// </summary>
    private bool IsMirrored(Fight fight) => fight.Kind.OwnSide switch
    {
        OwnSide.OfOwnGuild => GameModel.Players.Own is { GuildID: > 0 and var guild } && Battle?.RightGuildID == guild,
        OwnSide.Swapped => true,
        _ => false
    };

    private (Combatant Left, Combatant Right) SidesOf(Fight fight) =>
        IsMirrored(fight) ? (fight.RightCombatant, fight.LeftCombatant) : (fight.LeftCombatant, fight.RightCombatant);

    /// <summary>Whoever was attacked in the arena or in his fortress stands at the right.</summary>
    private FightPlace OwnSideOf(Fight fight) =>
        fight.Kind.OwnSide == OwnSide.Right || SidesOf(fight).Right.ID == GameModel.Players.Own.ID ? _right : _left;

    private FightPlace OpponentOf(FightPlace place) => place == _left ? _right : _left;

    /// <summary>Two of a kind have the same number as winners, so the deadly blow is asked first.</summary>
    private FightPlace LoserOf(Fight fight)
    {
        var right = SidesOf(fight).Right;
        // The attacker of a deadly blow has won. If the last blow that is no song killed nobody,
        // or there was none, WinnerID decides, which may hold the ID of the right one or the
        // number of his monster.
        bool hasRightWon = Array.FindLast(fight.Rounds, round => round.AttackType != AttackType.BardSong) is { DefenderLife: <= 0 } blow
            ? blow.AttackerID == right.ID
            : fight.WinnerID == right.ID || fight.WinnerID == Math.Abs((long)right.Portrait.Mouth);
        return hasRightWon ? _left : _right;
    }

    /// <summary>The next one walks in, even if he looks just like the one who has fallen.</summary>
    private void ReplaceBeaten(Battle battle)
    {
        // Looks at the fight before the current one, so CurrentFight must have moved on already.
        // Zero is no key of a monster or mirror image, and so IsNew sees a change.
        if (battle[CurrentFight - 1] is { } last) LoserOf(last).ShownID = 0;
    }

    /// <summary>
    /// SetCombatants may reset the animations of a side through IsNew, so the weapons are set after
    /// it.
    /// </summary>
    private void SetFight(Fight fight)
    {
        SetBackground(fight);
        var (left, right) = SidesOf(fight);
        SetCombatants(fight, left, right);
        foreach (var (place, fighter) in (ReadOnlySpan<(FightPlace, Combatant)>)[(_left, left), (_right, right)])
        {
            // Life starts at LifeStart, which can be below the maximum.
            place.Board.Life.Reset(fighter.LifeMax, fighter.LifeStart);
            place.Board.Stats.Show(fighter);
        }
        SetItems(left, FightAnimationController.LeftIndex, useShieldAsWeapon: false);
        SetItems(right, FightAnimationController.RightIndex, useShieldAsWeapon: false);
    }

    private void SetCombatants(Fight fight, Combatant left, Combatant right)
    {
        var kind = fight.Kind;
        // Where hero or troops are possible, anyone but the player himself is shown as troops.
        bool isLeftTroop = kind.Left == FightParty.Troops || (kind.Left == FightParty.HeroOrTroops && left.ID != GameModel.Players.Own.ID);
        if (isLeftTroop) ShowUnit(_left, left, isTroop: true);
        else if (kind.Left == FightParty.HeroOrCompanion && left.ID < 1) ShowCompanion(_left, left);
        else ShowPlayer(_left, left);

        // Beside companions, only the image in the mirror has a face.
        bool isRightHero = kind.Right == FightParty.Hero || (kind.Right == FightParty.HeroOrMonster && right.Portrait.Mouth >= 0
            && (right.ID == 0 || kind.Left != FightParty.HeroOrCompanion));
        // A negative Mouth means a monster, and ShowUnit drops the sign: -45 shows monster 45.
        if (isRightHero) ShowPlayer(_right, right);
        else ShowUnit(_right, right, isTroop: kind.Right == FightParty.Troops);

        bool hasClasses = fight.FightType == FightType.PVP;
        _left.Board.ShowClass(hasClasses ? left.Class : null);
        _right.Board.ShowClass(hasClasses ? right.Class : null);
    }

    private void ShowPlayer(FightPlace place, Combatant player)
    {
        // Without a number of his own he is the player's image in the mirror.
        bool isMirrorImage = place == _right && player.ID == 0;
        long id = isMirrorImage ? GameModel.Players.Own.ID : player.ID;
        // The mirror image borrows the player's ID for the frame, but is remembered as -1 to tell
        // it from the player himself.
        bool isNew = IsNew(place, isMirrorImage ? -1 : id);
        place.Board.ShowPlayer(player, isMirrorImage);
        // Board and frame are refreshed for each fight, the figure only for a new fighter.
        place.Board.Portrait.TrySetFrameAndBgAsync(GameModel, id, useUpToDatePlayerData: !_battleEnded);
        if (isNew) place.Figure.ShowHero(player, player.Weapon, player.Shield);
    }

    private void ShowUnit(FightPlace place, Combatant unit, bool isTroop)
    {
        int monster = Math.Abs(unit.Portrait.Mouth);
        place.Board.ShowUnit(monster, unit, GameModel, Properties);
        // Monsters get negative keys, apart from the IDs of players: 45 becomes -46. The extra 1
        // keeps monster 0 away from 0, which ReplaceBeaten uses for nobody.
        if (IsNew(place, -monster - 1)) place.Figure.ShowMonster(monster, isTroop, dot: Properties.FightType == FightType.DungeonOfTerror);
    }

    private void ShowCompanion(FightPlace place, Combatant companion)
    {
        // Millions keep companions apart from the small keys of monsters: a class with the value 2
        // becomes -2,000,000. Unlike the other two methods, this one leaves the board alone as
        // well when nobody new has come.
        if (!IsNew(place, (int)companion.Class * -1_000_000L)) return;
        place.Board.ShowCompanion(companion, ContentManager.GetContent<CompanionSprites>()?.GetCompanion(companion.Class));
        place.Figure.ShowCompanion(companion);
    }

    /// <summary>
    /// Asking changes the answer: the key is stored and the animations of that side are reset, so a
    /// second call with the same key returns false. Ask once and keep the result.
    /// </summary>
    private bool IsNew(FightPlace place, long id)
    {
        if (place.ShownID == id) return false;
        place.ShownID = id;
        place.IsNew = true;
        _animations.ResetPlayer(place == _left ? FightAnimationController.LeftIndex : FightAnimationController.RightIndex);
        return true;
    }

    private void SetItems(Combatant fighter, int index, bool useShieldAsWeapon)
    {
        _animations.GameModel = GameModel;
        var (weapon, shield) = (fighter.Weapon ?? Nothing, fighter.Shield ?? Nothing);
        var place = index == FightAnimationController.LeftIndex ? _left : _right;
        place.Side.UsesOtherHand = useShieldAsWeapon;
        // The claw goes before everything else, even a shield used as a weapon.
        if (fighter is { Class: Class.Druid, DruidBearRage: true }) weapon = FightAnimationController.BearClaw;
        else if (useShieldAsWeapon) weapon = shield;
        _animations.SetWeapon(weapon, index, fighter.Class);
        if (fighter.Class == Class.DemonHunter)
        {
            // The default sprite fills the time until the mapping is loaded. The shield of a demon
            // hunter is not shown in this hand.
            _animations.SetShieldSprite(SpriteProvider.DefaultSprite, index);
            FightSprites.LoadFightSpriteMapping(mapping => _animations.SetShieldSprite(mapping.RevivalPotion, index));
        }
        else if (!useShieldAsWeapon) _animations.SetShield(shield, index);
        // The hit follows the weapon chosen above, be it claw, shield or the usual one.
        _animations.SetHit(weapon, index, fighter.Class);
    }

    /// <summary>
    /// Decides by what is in the striking hand, and by the fighter's own class if that hand is
    /// empty. Druids and bards are settled first: a bard strikes as a mage only with a weapon whose
    /// Index is above 0.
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
        // A number outside the rounds changes nothing. DefenderLife belongs to the one who was
        // hit, so the bar opposite the attacker moves.
        if (fight.Rounds.ElementAtOrDefault(number) is not { } round || round.AttackType == AttackType.BardSong) return;
        (round.AttackerID == SidesOf(fight).Left.ID ? _right : _left).Board.Life.Change(round.DefenderLife);
    }

    /// <summary>Both have the life that the last blow up to a round has left them.</summary>
    private void CatchUp(Fight fight, int round)
    {
        var (left, right) = SidesOf(fight);
        // Each place is paired with its opponent, whose last blow tells the life left there. The
        // round itself is included and the end capped at the number of rounds; without such a blow
        // the bar keeps its value.
        foreach (var (place, opponent) in (ReadOnlySpan<(FightPlace, Combatant)>)[(_left, right), (_right, left)])
            if (Array.FindLast(fight.Rounds[..Math.Min(round + 1, fight.Rounds.Length)],
                blow => blow.AttackType != AttackType.BardSong && blow.AttackerID == opponent.ID) is { } last)
                place.Board.Life.Change(last.DefenderLife);
    }

    private void PlayerDamagedFx(bool isLeft, long damage, bool isCritical)
    {
        var place = isLeft ? _left : _right;
        if (Battle?[CurrentFight] is { } fight) SetLifeBar(fight, CurrentRound);
        // At least 1, or a maximum of zero would divide by zero.
        float share = Math.Abs(damage) / (float)Math.Max(1, place.Board.Life.Maximum);
        // A share below 0.2 shakes with 0.5, 0.4 gives 1, and from 0.6 on it stays at 1.5. A
        // critical blow adds half again, up to 2.25.
        float strength = (share < 0.2f ? 0.5f : Math.Min(share, 0.6f) * 2.5f) * (isCritical ? 1.5f : 1);
        place.Board.Shake.StartShake(strength);
        // Heavy blows shake the ground.
        if (isCritical || share > 0.3f) _ground.StartShake(strength * 1.6f);
    }

    /// <summary>
    /// A text counts as taken when it stands over the player's own side.
    /// </summary>
    private void ShowStrikeText(FightSide over, string text, StrikeKind kind) =>
        _texts.Show(over.Figure, text, kind, isTaken: Battle?[CurrentFight] is { } fight && OwnSideOf(fight).Side == over);

    private void StopShaking()
    {
        _left.Board.Shake.StopShake();
        _right.Board.Shake.StopShake();
        _ground.StopShake();
    }

    private void SetClassSpecialImageInitial(Fight fight)
    {
        var (left, right) = SidesOf(fight);
        foreach (var (place, fighter) in (ReadOnlySpan<(FightPlace, Combatant)>)[(_left, left), (_right, right)])
        {
            // The rage is kept on the fighter himself, so without this it would carry over from an
            // earlier showing of the fight.
            fighter.DruidBearRage = false;
            if (fighter.Class == Class.Druid) UpdateDruid(place, fighter);
        }
    }

    /// <summary>A druid gets angry when he has to evade, and strikes as a bear then.</summary>
    private void UpdateDruids(Fight fight, FightRound? round)
    {
        if (round == null) return;
        var (left, right) = SidesOf(fight);
        foreach (var (place, fighter) in (ReadOnlySpan<(FightPlace, Combatant)>)[(_left, left), (_right, right)])
        {
            if (fighter.Class != Class.Druid) continue;
            // His own attack ends the rage, even if the other one evades it. Only an evaded attack
            // of the opponent starts it, and other rounds leave it as it was.
            if (round.AttackerID == fighter.ID) fighter.DruidBearRage = false;
            else if (round.AttackType.IsEvade()) fighter.DruidBearRage = true;
            UpdateDruid(place, fighter);
        }
    }

    private static void UpdateDruid(FightPlace place, Combatant druid)
    {
        place.UpdateDruidPawImage(druid.DruidBearRage);
        // The paw is set each time, but shape and dust only when he really changes.
        if (place.Figure.IsBear == druid.DruidBearRage) return;
        place.Figure.IsBear = druid.DruidBearRage;
        // Seven puffs from -180 to 180 across, at heights of 150, 240 and 330 in turn. A puff that
        // could not be spawned is passed over.
        for (int i = 0; i < 7; i++)
            if (UIParticleManager.SpawnDust(place.Side, place.Figure.Body.Rect.LocalToWorld(new(60 * (i - 3), 150 + 90 * (i % 3)))) is { } puff)
                puff.Rect.SizeDelta = new(260);
    }
}

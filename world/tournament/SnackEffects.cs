using static VantorGames.HarnockAndZindle.Common.Models.GuildTournamentSnackType;

namespace VantorGames.World.Tournament;

/// <summary>What a snack does to one fight. The chocolate coin works on the reward instead.</summary>
internal static class SnackEffects
{
    private const int MostProtection = 90;

    /// <param name="power">In percent.</param>
    /// <param name="element">Of the monster: it strikes with it, and does not feel it.</param>
    public static void Apply(GuildTournamentSnackType snack, long power, Duelist hero, Duelist monster, ElementalType element)
    {
        var main = ClassValues.Get(hero.Class).MainAttribute;
        switch (snack)
        {
            case ProteinShake:
                ChangeDamage(hero, power);
                break;
            case ChocoChillis:
                TurnRunes(ElementalType.Fire);
                break;
            case PeppermintChocolate:
                TurnRunes(ElementalType.Ice);
                break;
            case ElectroShock:
                TurnRunes(ElementalType.Lightning);
                break;
            case ChiliIce when element is ElementalType.Fire or ElementalType.Ice:
            case MagicGum when element is ElementalType.Fire or ElementalType.Lightning:
            case MintGum when element is ElementalType.Lightning or ElementalType.Ice:
                ChangeDamage(monster, -power);
                break;
            case BeerBiscuits:
                Raise(main);
                break;
            case GranolaBar:
                for (var attribute = AttributeType.Strength; attribute <= AttributeType.Intelligence; attribute++)
                    if (attribute != main) Raise(attribute);
                break;
            case GingerBreadHeart:
                Raise(AttributeType.Constitution);
                hero.Life = hero.MaxLife = Changed(hero.MaxLife, power);
                break;
            case FortuneCookie:
                Raise(AttributeType.Luck);
                break;
            case Spinach:
                hero.CriticalBonus += power;
                break;
            case StoneBuiscuit:
                hero.Protection = Math.Min(MostProtection, hero.Protection + power);
                break;
        }

        void TurnRunes(ElementalType into)
        {
            hero.Powers = hero.Powers.TurnTo(into);
            if (into != element) ChangeDamage(hero, power);
        }

        void Raise(AttributeType attribute) => hero.Attributes[(int)attribute] = Changed(hero.Attributes[(int)attribute], power);
    }

    private static void ChangeDamage(Duelist fighter, long percent)
    {
        (fighter.DamageMin, fighter.DamageMax) = (Changed(fighter.DamageMin, percent), Changed(fighter.DamageMax, percent));
        fighter.OtherHand = (Changed(fighter.OtherHand.Min, percent), Changed(fighter.OtherHand.Max, percent));
    }

    private static long Changed(long value, long percent) => value * (100 + percent) / 100;
}

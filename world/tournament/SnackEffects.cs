/*
 * Changes the numbers of a duelist before a fight, according to one snack and its power in
 * percent. TournamentRules.Fight calls Apply twice, first with the snack that the hero has eaten
 * and then with the dish of the day, so the second works on numbers that the first may have raised
 * already. Nothing is handed back, since Apply writes straight into the duelist it is given. Kinds
 * without a case, such as the chocolate coin, change nothing.
 */
using static VantorGames.HarnockAndZindle.Common.Models.GuildTournamentSnackType;

namespace VantorGames.World.Tournament;

/// <summary>What a snack does to one fight. The chocolate coin works on the reward instead.</summary>
internal static class SnackEffects
{
    private const int MostProtection = 90;

    /// <param name="power">In percent.</param>
    public static void Apply(GuildTournamentSnackType snack, long power, Duelist hero)
    {
        var main = ClassValues.Get(hero.Class).MainAttribute;
        switch (snack)
        {
            case ProteinShake:
                (hero.DamageMin, hero.DamageMax) = (Changed(hero.DamageMin, power), Changed(hero.DamageMax, power));
                hero.OtherHand = (Changed(hero.OtherHand.Min, power), Changed(hero.OtherHand.Max, power));
                break;
            case ChocoChillis:
                hero.Powers = hero.Powers.TurnTo(ElementalType.Fire, power);
                break;
            case PeppermintChocolate:
                hero.Powers = hero.Powers.TurnTo(ElementalType.Ice, power);
                break;
            case ElectroShock:
                hero.Powers = hero.Powers.TurnTo(ElementalType.Lightning, power);
                break;
            case ChiliIce:
                hero.Powers = hero.Powers.Resist(ElementalType.Fire, ElementalType.Ice, power);
                break;
            case MagicGum:
                hero.Powers = hero.Powers.Resist(ElementalType.Fire, ElementalType.Lightning, power);
                break;
            case MintGum:
                hero.Powers = hero.Powers.Resist(ElementalType.Lightning, ElementalType.Ice, power);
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
                // Life gets the raised maximum too, so the duelist begins the fight unhurt.
                hero.Life = hero.MaxLife = Changed(hero.MaxLife, power);
                break;
            case FortuneCookie:
                Raise(AttributeType.Luck);
                break;
            case Spinach:
                // Added as it is, not as a share of what is there. FillShop gives this snack ten
                // times the usual power, 100 or 250.
                hero.CriticalBonus += power;
                break;
            case StoneBuiscuit:
                // A protection of 80 and a power of 25 give 90, not 105.
                hero.Protection = Math.Min(MostProtection, hero.Protection + power);
                break;
        }

        void Raise(AttributeType attribute) => hero.Attributes[(int)attribute] = Changed(hero.Attributes[(int)attribute], power);
    }

    /// <summary>
    /// Multiplies first and then drops the fraction: 15 raised by 10 percent is 1650 / 100 = 16. A
    /// percent of 0 leaves the value as it is.
    /// </summary>
    private static long Changed(long value, long percent) => value * (100 + percent) / 100;
}

using static VantorGames.HarnockAndZindle.PlayerModel.RuneAttributeType;

namespace VantorGames.World.Fights;

/// <summary>What the runes on everything worn do in a fight, in percent: fire, ice and lightning.</summary>
/// <param name="OtherHand">Of the second weapon alone.</param>
internal sealed record ElementPowers(int[] Damage, int[] OtherHand, int[] Resistance)
{
    private const int Elements = 3;

    public static readonly ElementPowers None = new(new int[Elements], new int[Elements], new int[Elements]);

    public static ElementPowers Of(Item[] worn)
    {
        int all = CalculatedStats.GetRuneBonus(worn, ResistanceAll);
        return new(Sum(worn.AsSpan(..Inventory.SecondWeaponIndex), DamageFire, ElementRunes.Most),
            Sum(worn.AsSpan(Inventory.SecondWeaponIndex..), DamageFire, ElementRunes.Most),
            [.. Sum(worn, ResistanceFire, int.MaxValue).Select(element => ElementRunes.GetResistance(element, all))]);
    }

    /// <summary>All of it in one element, and more, as some snacks do it.</summary>
    public ElementPowers TurnTo(ElementalType element, long more)
    {
        return this with { Damage = Turn(Damage), OtherHand = Turn(OtherHand) };

        int[] Turn(int[] damage) =>
            [.. Enumerable.Range(1, Elements).Select(i => i == (int)element ? (int)Math.Min(ElementRunes.MostOfSnack, damage.Sum() + more) : 0)];
    }

    /// <summary>Other snacks help against two of the elements.</summary>
    public ElementPowers Resist(ElementalType first, ElementalType second, long more) => this with
    {
        Resistance = [.. Resistance.Select((percent, i) =>
            i + 1 == (int)first || i + 1 == (int)second ? ElementRunes.GetResistance(percent, (int)more) : percent)]
    };

    private static int[] Sum(ReadOnlySpan<Item> worn, RuneAttributeType first, int most)
    {
        int[] sums = new int[Elements];
        for (int i = 0; i < Elements; i++) sums[i] = Math.Min(most, CalculatedStats.GetRuneBonus(worn, first + i));
        return sums;
    }
}

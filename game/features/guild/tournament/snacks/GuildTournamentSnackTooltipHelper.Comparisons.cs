/*
 * Writes the part of a tooltip that sets the hero's present numbers beside those with the snack.
 * GetComparisonBlock picks one of three forms by the snack's type: the damage of a weapon, the
 * change of its element, or one line for each effect that GetEffects lists. The damage and effect
 * lines end in GetRichtTextFormatString, which places them in the columns of an Offsets value;
 * element lines flow freely. A caller that shows several blocks passes common columns, otherwise
 * each block uses its own.
 */
using static VantorGames.Core.Loca.LocaProvider;
using static VantorGames.HarnockAndZindle.Common.Models.GuildTournamentSnackType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A number of the hero that a snack raises.</summary>
/// <param name="IsFlat">It is a percentage, and the snack's power is added to it. Other numbers grow by so many percent.</param>
public readonly record struct SnackEffect(string TextID, float Current, bool IsFlat);

public static partial class GuildTournamentSnackTooltipHelper
{
    private const string Arrow = "<sprite=\"symbol_tooltip_arrow\" index=0>";
    /// <summary>
    /// LongDamage is held against the greatest damage of a weapon before the snack. From 1000 on,
    /// the damage text shrinks to SmallerPercent and DamageColumns asks for the long form of its
    /// columns.
    /// </summary>
    private const int LongDamage = 1000, LongWeaponName = 61, SmallerPercent = 85;

    /// <summary>An assassin has two weapons that a snack can work on.</summary>
    /// <param name="columns">Of the whole tip, if it has other lines too.</param>
    public static string GetComparisonBlock(
        GuildTournamentSnack snack, Player player, (bool IsConversion, ElementalType To) conversion, Offsets? columns = null)
    {
        // Only damage and conversion depend on the weapon. Other snacks change numbers of the
        // hero, so a second block would repeat the first.
        bool hasSecond = player.Character.Class == Class.Assassin && (conversion.IsConversion || snack.Type == ProteinShake);
        return "\n" + GetComparisonBlock(snack, player, isSecondary: false, conversion, columns)
            + (hasSecond ? "\n" + GetComparisonBlock(snack, player, isSecondary: true, conversion, columns) : "");
    }

    /// <inheritdoc cref="GetComparisonBlock(GuildTournamentSnack, Player, ValueTuple{bool, ElementalType}, Offsets?)"/>
    public static string GetComparisonBlock(
        GuildTournamentSnack snack, Player player, bool isSecondary, (bool IsConversion, ElementalType To) conversion, Offsets? columns = null)
    {
        // These cases have to leave before GetEffects is asked. It has no entry for them, and its
        // last case would show them as a reduction of fire damage.
        if (snack.Type == ProteinShake) return GetMinMaxDamageComparisonBlock(snack, player, isSecondary, columns);
        if (snack.Type == ChocolateCoin) return "";
        if (conversion.IsConversion) return GetConversionComparisonBlock(snack, player, isSecondary, conversion.To);
        bool protects = snack.Type is ChiliIce or MagicGum or MintGum;
        string comparison = protects ? $"{Localize("damage_reduction")}:\n".MakeYellow() : "";
        var (effects, offsets) = GetEffects(snack.Type, player);
        foreach (var effect in effects)
        {
            // Columns from the caller win over those of the snack, so that lines of different
            // kinds stand below each other. Only the three snacks that protect are capped, at
            // ElementRunes.Most.
            GetComparisonLine(snack, ref comparison, effect, columns ?? offsets, protects ? ElementRunes.Most : float.MaxValue);
            comparison += "\n";
        }
        return comparison;
    }

    public static void GetComparisonLine(GuildTournamentSnack snack, ref string comparison, SnackEffect effect, Offsets offsets, float valueLimit) =>
        comparison += GetComparison(snack, Localize(effect.TextID), effect.Current, effect.IsFlat, offsets, snack.Type == Spinach, valueLimit);

    /// <summary>
    /// A flat increase adds the power, any other multiplies by Factor. With a power of 10, a flat
    /// 20 becomes 30, while an attribute of 200 becomes 220. The limit applies to the raised value
    /// only, so the present one is shown as it is.
    /// </summary>
    public static string GetComparison(
        GuildTournamentSnack snack, string desc, float currentValue, bool isFlatIncrease, Offsets offsets, bool showFloat, float valueLimit)
    {
        float raised = Math.Min(valueLimit, isFlatIncrease ? currentValue + snack.Power : currentValue * Factor(snack));
        return GetRichtTextFormatString(desc, Write(currentValue), Write(raised), ComparisonColors(), offsets);

        // showFloat is tested first, as its value is flat too and would otherwise lose its
        // decimals: the cast to long cuts 12.7 down to 12.
        string Write(float value) => showFloat ? HZRichTextHelper.ToSize(value.ToPercentString(signed: false, "n2"), SmallerPercent)
            : isFlatIncrease ? ((long)value).ToPercentString()
            : value.ToNumberString(makeLong: true);
    }

    public static string GetMinMaxDamageComparisonBlock(GuildTournamentSnack snack, Player player, bool isSecondary, Offsets? columns = null)
    {
        // Without a weapon both ends are 0, so the line still appears with zeros, below the word
        // for fists from GetWeaponNameLine.
        var (min, max) = WeaponOf(player, isSecondary) is { } weapon ? (weapon.MinDamage, weapon.MaxDamage) : (0, 0);
        // Each end is raised and rounded by itself, and the new mean is taken from the rounded
        // ends: 100-200 with a power of 10 becomes 110-220, with a mean of 165.
        var (newMin, newMax) = ((long)MathF.Round(Factor(snack) * min), (long)MathF.Round(Factor(snack) * max));
        // Write sizes both texts by the present maximum, not by the one it is given. A weapon
        // raised from 950 to 1045 keeps full size on both sides of the arrow.
        string current = Write(min, max, (min + max) / 2), raised = Write(newMin, newMax, (long)Math.Round((newMin + newMax) * 0.5));
        string line = GetRichtTextFormatString(Localize("damage"), current, raised, ComparisonColors(), columns ?? DamageColumns(player));
        return GetWeaponNameLine(player, isSecondary) + line + "\n";

        // Only what has no blank in it ends at a column as a whole.
        string Write(long least, long most, long mean) => HZRichTextHelper.ToSize(
            $"{least.ToNumberString()}-{most.ToNumberString()}\u00A0(~{mean.ToNumberString()})", max < LongDamage ? 100 : SmallerPercent);
    }

    /// <summary>The first other element that the weapon has becomes the new one. Without any, the new one grows.</summary>
    public static string GetConversionComparisonBlock(GuildTournamentSnack snack, Player player, bool isSecondary, ElementalType conversionTo)
    {
        // The target element is passed over in the search and serves as the fallback. A weapon
        // with 12 of ice and a snack for fire with a power of 10 gives ice 12 before and fire 22
        // after, if the cap allows. A weapon with only 12 of fire gives fire on both sides.
        var from = Enum.GetValues<ElementalType>().FirstOrDefault(element => element != conversionTo && Bonus(element) > 0, conversionTo);
        return GetWeaponNameLine(player, isSecondary)
            + GetElementalDamageComparison(snack, Name(from), Name(conversionTo), Bonus(from), ElementRunes.MostOfSnack) + "\n";

        long Bonus(ElementalType element) => GuildTournamentTools.GetElementalDamage(player, element, isSecondary);
        static string Name(ElementalType element) => Localize(DungeonLocaHelper.GetElementalDamageTextID(element)!);
    }

    /// <summary>
    /// Each value follows its own element name, without column tags. GetColumns therefore returns
    /// null for the snacks that convert.
    /// </summary>
    public static string GetElementalDamageComparison(GuildTournamentSnack snack, string from, string to, long currentValue, long valueLimit)
    {
        var colors = ComparisonColors();
        string raised = Math.Min(currentValue + snack.Power, valueLimit).ToPercentString().Colorize(colors.New);
        return $"{Fit(from)} {currentValue.ToPercentString().Colorize(colors.Current)} {Arrow} {Fit(to)} {raised}";

        static string Fit(string name) => HZRichTextHelper.ToAdjustedSize(name, (13, 20), (70, 100), ScreenManager.IsPortrait).MakeYellow();
    }

    public static string GetRichtTextFormatString(string desc, string current, string raised,
        (SKColorF Current, SKColorF New) colors, Offsets offsets)
    {
        const int gap = 24;
        var (offset, columnOffset, arrow) = offsets;
        // The arrow stands at the end of the first column, the present value ends 24 before it,
        // and the new value ends one arrow and one column after it. Offsets of (300, 120, 60) put
        // them at 420, 396 and 600, and 600 is also the edge that Offsets.Until works with.
        int sign = offset + columnOffset;
        string name = HZRichTextHelper.ToAdjustedSize(desc, (27, 37), (65, 100), doAdjust: true);
        return ($"{name}<end={sign - gap}>{current.Colorize(colors.Current)}<pos={sign}>{Arrow}"
            + $"<end={sign + arrow + columnOffset}>{raised.Colorize(colors.New)}").MakeYellow();
    }

    public static string GetWeaponNameLine(Player player, bool isSecondary)
    {
        if (WeaponOf(player, isSecondary) is not { } weapon) return Localize("fists").MakeWhite() + "\n";
        string name = Localize(ItemLocaHelper.ItemNameTextID(weapon.Identifier), LocaSettings.FirstPart).MakeWhite();
        // The length is taken after MakeWhite, so whatever that adds to the text counts toward
        // LongWeaponName as well.
        return HZRichTextHelper.ToSize(name, name.Length < LongWeaponName ? 100 : 80) + "\n";
    }

    public static (SKColorF Current, SKColorF New) ComparisonColors() => (ColorProvider.FontColors.Default, ColorProvider.FontColors.Green);

    /// <summary>Those of all lines that compare the hero's numbers; none for a snack without such a line.</summary>
    private static Offsets? GetColumns(GuildTournamentSnack snack, Player player) => snack.Type switch
    {
        ProteinShake => DamageColumns(player),
        ChocolateCoin or ChocoChillis or PeppermintChocolate or ElectroShock => null,
        _ => GetEffects(snack.Type, player).Offsets
    };

    /// <summary>Both weapons of an assassin have those of the stronger one.</summary>
    private static Offsets DamageColumns(Player player) => Offsets.Damage(
        WeaponOf(player, isSecondary: false) is { MaxDamage: >= LongDamage } || WeaponOf(player, isSecondary: true) is { MaxDamage: >= LongDamage });

    /// <summary>
    /// Gives both the lines and their columns, so that GetColumns can ask for the columns before a
    /// line is written. IsFlat has to fit the number: true for percentages, false for attributes
    /// that grow in proportion.
    /// </summary>
    private static (SnackEffect[] Effects, Offsets Offsets) GetEffects(GuildTournamentSnackType type, Player player)
    {
        int edge = ScreenManager.IsPortrait ? 700 : 620;
        // Until comes last because it works out the start from the final widths. With an edge of
        // 620, a column of 100 and an arrow of 60, the line may begin at 360 at most. A width
        // changed afterwards would move the end off the edge.
        var percent = Offsets.Default.WithPercentColumn.Until(edge);
        var large = Offsets.Default.WithSmallOffset.WithLargeValueColumn.WithLargerArrow.Until(edge);
        var others = GranolaBarOffAttributes(player);
        return type switch
        {
            ChiliIce => ([Against(ElementalType.Fire), Against(ElementalType.Ice)], percent),
            MagicGum => ([Against(ElementalType.Fire), Against(ElementalType.Lightning)], percent),
            MintGum => ([Against(ElementalType.Lightning), Against(ElementalType.Ice)], percent),
            BeerBiscuits => ([Total(player.Character.MainAttribute)], large),
            GingerBreadHeart => ([Total(AttributeType.Constitution)], large),
            FortuneCookie => ([Total(AttributeType.Luck)], large),
            Spinach => ([new("critical_hit_damage_bonus", CharacterLocaHelper.GetOwnTotalCricialDamageBonus(player.Root, player), IsFlat: true)],
                Offsets.Default.WithLongPercentColumn.Until(edge)),
            StoneBuiscuit => ([new("max_damage_reduction", CalculatedStats.GetDamageReductionMax(player.Character.Class), IsFlat: true)], percent),
            GranolaBar => ([Total(others.First), Total(others.Second)], large),
            _ => ([Against(ElementalType.Fire)], percent.WithSmallOffset)
        };

        SnackEffect Against(ElementalType element) => new(
            DungeonLocaHelper.GetElementalReductionTextID(element)!, GuildTournamentTools.GetElementalReductionBonus(player, element), IsFlat: true);
        SnackEffect Total(AttributeType attribute) =>
            new(AttributeLocaHelper.GetAttributeTextID(attribute), player.Stats.GetTotalAttribute(attribute), IsFlat: false);
    }

    /// <summary>
    /// A power of 15 gives 1.15. The division has to be in float, or a whole-number power below 100
    /// would be lost.
    /// </summary>
    private static float Factor(GuildTournamentSnack snack) => snack.Power / 100f + 1;

    /// <summary>
    /// Null covers an empty place, a place beyond the end of the list and an item that is no
    /// weapon. Callers treat all three as bare fists.
    /// </summary>
    private static Item? WeaponOf(Player player, bool isSecondary) =>
        player.Inventory.ItemsEquipped.ElementAtOrDefault(isSecondary ? Inventory.SecondWeaponIndex : Inventory.WeaponIndex)
            is { Type: ItemType.Weapon } weapon ? weapon : null;
}

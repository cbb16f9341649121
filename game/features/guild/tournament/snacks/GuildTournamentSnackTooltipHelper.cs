/*
 * Puts together the texts of a snack's tooltip. GetSnackTooltip sends an active snack through
 * GetTooltipValues, which collects title, description, comparison and number of fights for one
 * localized text. If the tournament has a bonus effect, it is treated as a second snack and its
 * description and comparison are appended to the first. Both comparisons share their columns where
 * both have any.
 */
using static VantorGames.Core.Loca.LocaProvider;
using static VantorGames.HarnockAndZindle.Common.Models.GuildTournamentSnackType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells what a snack does, and what the hero's numbers are before and after it.</summary>
public static partial class GuildTournamentSnackTooltipHelper
{
    /// <summary>
    /// A snack that is not active gets the text for a free slot, whatever isInActiveSnackSlot says.
    /// That flag only adds a heading above the title.
    /// </summary>
    public static string GetSnackTooltip(GuildTournamentSnack snack, bool isInActiveSnackSlot) => (snack.IsActive
        ? Localize("gt_snack_tooltip", GetTooltipValues(snack, GameModelManager.CurrentGameModel.Players.Own, isInActiveSnackSlot))
        : Localize("gt_active_snack_slot_free_tooltip")).MakeWhite();

    /// <summary>Its name, its effect, the comparison, and for how many fights it lasts.</summary>
    public static string[] GetTooltipValues(GuildTournamentSnack snack, Player player, bool isActiveSnack)
    {
        string title = Localize(GuildTournamentLocaHelper.GetSnackTitleTextID(snack.Type));
        if (isActiveSnack) title = $"{Localize("gt_active_snack_title").Bold().MakeYellow()}<br>{title}";
        var conversion = GetConversionValues(snack);
        var columns = GetColumns(snack, player);
        string dishOfTheDay = "";
        if (player.Root.GuildTournament is { BonusEffectPower: > 0, BonusEffectType: not Invalid } tournament)
        {
            // The copy keeps the other values of the snack and takes only type and power from the
            // tournament, so the same methods can describe it.
            var bonus = snack with { Type = tournament.BonusEffectType, Power = tournament.BonusEffectPower };
            // The columns are merged before either block is written, as both use the result. (300,
            // 100, 60) and (250, 150, 50) end at 560 and 600 and become (240, 150, 60), which ends
            // at 600. If the snack has no columns, the result stays null and the bonus uses its
            // own.
            if (GetColumns(bonus, player) is { } others) columns = columns?.And(others);
            dishOfTheDay = $"\n{Localize("gt_bonus_effect")}\n".MakeGreen() + GetDescriptionText(bonus, player, GetConversionValues(bonus)) + "\n"
                + GetComparisonBlock(bonus, player, GetConversionValues(bonus), columns);
        }
        string comparison = GetComparisonBlock(snack, player, conversion, columns) + dishOfTheDay;
        // The order is a contract with the localized text, which receives the four values by
        // position.
        return [title, GetDescriptionText(snack, player, conversion).MakeYellow(), comparison.MakeYellow(), Plain(snack.Amount).Bold().MakeYellow()];
    }

    /// <summary>Three snacks turn the damage of runes into an element of their own.</summary>
    public static (bool IsConversion, ElementalType To) GetConversionValues(GuildTournamentSnack snack) => snack.Type switch
    {
        ChocoChillis => (true, ElementalType.Fire),
        PeppermintChocolate => (true, ElementalType.Ice),
        ElectroShock => (true, ElementalType.Lightning),
        _ => (false, ElementalType.None)
    };

    public static string GetDescriptionText(GuildTournamentSnack snack, Player player, (bool IsConversion, ElementalType To) conversion)
    {
        string power = Plain(snack.Power);
        // A snack that protects against two elements passes power and cap once for each. The order
        // and number of values have to match the placeholders of the snack's description.
        string[] values = snack.Type switch
        {
            ChiliIce or MagicGum or MintGum => [power, UpTo(ElementRunes.Most), power, UpTo(ElementRunes.Most)],
            BeerBiscuits => GetBeerBiscuitValues(power, player),
            GranolaBar => GetGranolaBarValues(power, player),
            _ => [power]
        };
        string text = Localize(GuildTournamentLocaHelper.GetSnackDescriptionTextID(snack.Type), values);
        // The cap of a conversion is appended here and is not among the values, so the localized
        // text does not receive it.
        return conversion.IsConversion ? $"{text} {UpTo(ElementRunes.MostOfSnack)}" : text;
    }

    public static string[] GetBeerBiscuitValues(string powerStr, Player player) =>
        [Localize(AttributeLocaHelper.GetMainAttributeTextID(player)), powerStr];

    /// <summary>
    /// Both names come before the power. They are taken from GranolaBarOffAttributes, as are the
    /// lines in GetEffects, so description and comparison name the same attributes in the same
    /// order.
    /// </summary>
    public static string[] GetGranolaBarValues(string powerStr, Player player)
    {
        var (first, second) = GranolaBarOffAttributes(player);
        return [Localize(AttributeLocaHelper.GetAttributeTextID(first)), Localize(AttributeLocaHelper.GetAttributeTextID(second)), powerStr];
    }

    /// <summary>The two attributes that the hero does not fight with.</summary>
    public static (AttributeType First, AttributeType Second) GranolaBarOffAttributes(Player player) => player.Character.MainAttribute switch
    {
        AttributeType.Strength => (AttributeType.Dexterity, AttributeType.Intelligence),
        AttributeType.Dexterity => (AttributeType.Intelligence, AttributeType.Strength),
        AttributeType.Intelligence => (AttributeType.Dexterity, AttributeType.Strength),
        _ => (AttributeType.None, AttributeType.None)
    };

    private static string UpTo(int percent) => $"({Localize("up_to", percent.ToPercentString())})";

    /// <summary>
    /// The invariant culture writes no group separators, so 1500 stays "1500" in every language.
    /// </summary>
    private static string Plain(long number) => number.ToString(System.Globalization.CultureInfo.InvariantCulture);
}

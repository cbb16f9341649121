/*
 * Puts the numbers of a character class into its info texts. AClassInfoHelper.GetText chooses by
 * tab and element and handles the table of basic values itself, while the subclasses supply
 * ClassValues, one paragraph and, where needed, their abilities. The numbers are taken from the
 * rule helpers on each call, so the texts follow the rules. Null tells the caller that a text
 * takes no numbers.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A calling has three chapters: the idea, the tricks and the numbers.</summary>
internal abstract class AClassInfoHelper : AInfoHelper
{
    /// <summary>The paragraph of the first chapter that has numbers.</summary>
    private const int InfoWithValues = 2;

    protected abstract ClassValues ClassValues { get; }

    /// <summary>
    /// Sealed, so that a class can differ only through the members below. An element of tab 2 that
    /// ValueOf does not know falls through to null, whereas an empty class name still counts as a
    /// value.
    /// </summary>
    public sealed override InfoText? GetText(InfoTabContentID id, string textID, GameModel model, Player player) => (id.Tab, id.Element) switch
    {
        (0, InfoWithValues) => GetInfoText(textID),
        (1, _) => GetAbilityText(id.Element, textID, model, player),
        (2, _) when ValueOf(id.Element) is { } value => new(GetValueText(textID, value)),
        _ => null
    };

    protected abstract InfoText GetInfoText(string textID);
    /// <summary>
    /// Stays null for a class whose abilities take no numbers, as with the bard.
    /// </summary>
    protected virtual InfoText? GetAbilityText(int element, string textID, GameModel model, Player player) => null;

    /// <summary>
    /// The element is the position in the list of values, so the order here must match the order of
    /// the texts. Factors are turned into percentages, 1.25 into 125%, while the life multiplier
    /// remains a plain number.
    /// </summary>
    private string? ValueOf(int element) => element switch
    {
        0 => GetLocalizedClassName(ClassValues.WeaponClass),
        1 => GetPercentageFromFactor(ClassValues.WeaponDamageFactor),
        2 => GetLocalizedClassName(ClassValues.ArmorClass),
        3 => GetPercentageFromFactor(ClassValues.DamageReductionFactor),
        4 => ClassValues.LifeMultiplier.ToNumberString(),
        5 => ClassValues.DamageReductionMaxPercentage.ToPercentString(),
        _ => null
    };
}

internal sealed class BardInfoHelper : AClassInfoHelper
{
    public override InfoType Type => InfoType.Bard;
    protected override ClassValues ClassValues => BardHelper.ClassValues;

    /// <summary>
    /// Placeholders are filled by position: the cast rate, all quality chances, then both
    /// durations. With three chances the durations are the fifth and sixth values, so another
    /// chance would shift them and the text has to change too.
    /// </summary>
    protected override InfoText GetInfoText(string textID) =>
        With(textID, [BardHelper.EffectCastRate, .. BardHelper.QualityLevelChances, BardHelper.GetMinDuration, BardHelper.GetMaxDuration]);
}

internal sealed class BattlemageInfoHelper : AClassInfoHelper
{
    /// <summary>
    /// The one ability, counted from 0, whose text takes a number.
    /// </summary>
    private const int Limit = 2;

    public override InfoType Type => InfoType.Battlemage;
    protected override ClassValues ClassValues => BattlemageHelper.ClassValues;

    /// <summary>
    /// With takes whole numbers only, so this bonus is formatted here, with two decimals in the
    /// current culture.
    /// </summary>
    protected override InfoText GetInfoText(string textID) =>
        new(Localize(textID, BattlemageHelper.AttributeClassBonus.ToString("n2", CurrentCultureInfo)));

    protected override InfoText? GetAbilityText(int element, string textID, GameModel model, Player player) =>
        element == Limit ? With(textID, BattlemageHelper.MaxEnemyDamagePercentage) : null;
}

internal sealed class DruidInfoHelper : AClassInfoHelper
{
    /// <summary>
    /// Begins a new grey line and does not end the colour, so everything appended after it is grey
    /// too. Use it only before the last part of a text.
    /// </summary>
    private const string Quiet = "<br><color=#AAAAAAFF>";

    public override InfoType Type => InfoType.Druid;
    protected override ClassValues ClassValues => DruidHelper.ClassValues;

    protected override InfoText GetInfoText(string textID) => With(textID, DruidHelper.DiveAttackChance, DruidHelper.NormalFormEvasionChance);

    /// <summary>
    /// Elements 3, 4 and 10 carry a second text, worked out from the player's or the model's data,
    /// besides the number from the rules. Elements 3 and 4 put the value below its name, and 7 to
    /// 10 put it inside the sentence.
    /// </summary>
    protected override InfoText? GetAbilityText(int element, string textID, GameModel model, Player player) => element switch
    {
        3 => new(GetValueText(textID, DruidHelper.BearMaxCriticalHitChanceRage.ToPercentString()),
            Localize("crit_long") + Quiet + CharacterLocaHelper.GetBearCriticalHitChance(player.Stats.TotalLuck, player.Character.Level,
                DruidHelper.BearMaxCriticalHitChanceRage, DruidHelper.BearCriticalHitChanceBonus)),
        4 => new(GetValueText(textID, DruidHelper.BearCriticalHitDamageRage.ToPercentString(signed: true)),
            CharacterLocaHelper.GetBearCriticalDamage(model, model.Players.Own, DruidHelper.BearCriticalHitDamageRage)),
        7 => new(GetValueTextPlaceHolder(textID, DruidHelper.DiveAttackChance.ToPercentString())),
        8 => new(GetValueTextPlaceHolder(textID, Gain(DruidHelper.DiveIncrease))),
        9 => new(GetValueTextPlaceHolder(textID, DruidHelper.DiveMaxChance.ToPercentString())),
        10 => new(GetValueTextPlaceHolder(textID, Gain(DruidHelper.DiveAttackDamage)), DescribeDive(player)),
        _ => null
    };

    /// <summary>
    /// Expects a percentage and not a factor: 5 becomes +5%, with no multiplication as in
    /// GetPercentageFromFactor.
    /// </summary>
    private static string Gain(float percent) => $"+{percent.ToNumberStringOptionalDecimals()}%";

    private static string DescribeDive(Player player)
    {
        // Kept in a variable because the label is printed and its length is also handed to the
        // damage text that follows it. Both must come from the same translation.
        string dive = Localize("dive_attack_damage");
        return $"{dive} {CharacterLocaHelper.GetDruidEagleDiveDamage(player.Stats, dive.Length, DruidHelper.DiveAttackDamageFactor)}"
            + Quiet + CharacterLocaHelper.GetDruidDamageWithDiveAttack(DruidHelper.DiveAttackDamageFactor);
    }
}

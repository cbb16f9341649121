/*
 * Builds the tooltip values for a companion's attributes and life. The five attribute methods only
 * pick the AttributeType; GetAttributeToolTipValues does the work and asks the companion for each
 * share. The arrays have fixed places, so a bonus below 1 becomes an empty string through
 * LocalizeBonus and is not left out. LocalizeBonus also serves the texts on damage and critical
 * hits.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What makes up the attributes and the life of a companion.</summary>
public static partial class CharacterLocaHelper
{
    /// <summary>
    /// Six values each, in this order: name, explanation, base, potion, equipment, pet.
    /// </summary>
    public static string[] GetStrengthToolTipValues(Companion companion) => GetAttributeToolTipValues(companion, AttributeType.Strength);
    public static string[] GetDexterityToolTipValues(Companion companion) => GetAttributeToolTipValues(companion, AttributeType.Dexterity);
    public static string[] GetIntelligenceToolTipValues(Companion companion) => GetAttributeToolTipValues(companion, AttributeType.Intelligence);
    public static string[] GetConstitutionToolTipValues(Companion companion) => GetAttributeToolTipValues(companion, AttributeType.Constitution);
    public static string[] GetLuckToolTipValues(Companion companion) => GetAttributeToolTipValues(companion, AttributeType.Luck);

    /// <summary>
    /// Seven values: a potion of 0 leaves an empty entry, and those after it keep their index.
    /// </summary>
    public static string[] GetHitPointsToolTipValues(Class character, int lifePotion, int portalBonus, int runeBonus) =>
    [
        Localize("life"),
        Localize("life_attribute_explanation",
            AttributeLocaHelper.LocalizeName(AttributeType.Constitution), $"{CalculatedStats.GetLifeAttributeFactor(character)}"),
        LocalizeBonus("health_potion_bonus", lifePotion),
        LocalizeBonus("health_portal_bonus", portalBonus),
        LocalizeBonus("health_rune_bonus", runeBonus),
        "",
        "",
    ];

    /// <summary>The first three attributes mean something else to those who fight with them.</summary>
    public static string GetAttributeExplanationTextID(AttributeType type, Class character) => $"attribute_explanation_{(int)type + 1}"
        + (type > AttributeType.Intelligence ? "" : Character.GetMainAttribute(character) == type ? "_own" : "_other");

    private static string[] GetAttributeToolTipValues(Companion companion, AttributeType type)
    {
        string equipment = LocalizeBonus("attribute_bonus", companion.EquipmentBonus(type));
        // The class share is a second line under the equipment bonus and does not stand alone:
        // with equipment at 0 it is not even looked up.
        if (equipment.Length > 0 && companion.ItemAttributeBonus(type) is > 0 and var ofClass)
            equipment += $"\n{LocalizeBonus("attribute_battle_mage_bonus", ofClass)}";
        return
        [
            AttributeLocaHelper.LocalizeName(type),
            Localize(GetAttributeExplanationTextID(type, companion.Class)),
            companion.Stats.GetBaseAttribute(type).ToNumberString(),
            LocalizePotion(companion, type),
            equipment,
            LocalizeBonus("attribute_pet_bonus", companion.PetBonus(type)),
        ];
    }

    private static string LocalizePotion(Companion companion, AttributeType type)
    {
        // The size of the bonus comes from the companion, but its end from the potion of the
        // player's own character. If either is missing there is no line, as the text needs both.
        int bonus = companion.PotionBonus(type);
        if (bonus < 1 || companion.Root.Players.Own.GetPotion(type) is not { } potion) return "";
        var end = companion.Root.Server.ToWallClock(potion.Time);
        return Localize("attribute_temporary_bonus", bonus.ToNumberString(), TimeLocaHelper.LocalizeListsTime(end));
    }

    /// <summary>A bonus of nothing is not worth a line.</summary>
    private static string LocalizeBonus(string textID, int bonus) => bonus < 1 ? "" : Localize(textID, bonus.ToNumberString());
}

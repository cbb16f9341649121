/*
 * Supplies the words for pets: tabs, habitats, rarity, where they are found, and the values for
 * the attribute tooltips with their pet bonus. Most ids are a fixed beginning plus the element
 * from ElementName. Rarity and requirements come from the place of a pet within its element,
 * worked out from its id, and Describe joins these with the name.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

public static class PetsLocaHelper
{
    /// <summary>
    /// This and FirstEpic are places within an element, counted from 0, not pet ids.
    /// </summary>
    private const int FirstRare = 14;
    private const int FirstEpic = 18;

    public static string GetTabTextID(PetType type) => OfElement("pets_tab_", type);
    /// <summary>
    /// An element without a name has an empty id, which is caught here so that it is not looked up
    /// as a text.
    /// </summary>
    public static string GetPetTabName(PetType type) => GetTabTextID(type) is { Length: > 0 } textID ? Localize(textID) : "...";
    public static string GetHabitatFightTitleTextID(PetType type) => OfElement("dungeon_enemy_title_pets_", type);

    /// <summary>The attribute that the pets of an element raise.</summary>
    public static string GetPetBonusAttribute(PetType type)
    {
        // The link is only known from attribute to element, so the search goes backwards through
        // it and takes the first match. It needs Strength to Luck to follow each other in the
        // enum.
        for (var attribute = AttributeType.Strength; attribute <= AttributeType.Luck; attribute++)
            if (ModelEnumExtensions.ToPetType(attribute) == type) return AttributeLocaHelper.LocalizeName(attribute);
        return "...";
    }

    /// <summary>
    /// Ids start at 1 and run on from element to element, so 1 is taken off before the remainder.
    /// In the first element, ids 1 to 14 are common, 15 to 18 rare, and those from 19 on epic.
    /// </summary>
    public static string GetRarityTextID(int id) => ((id - 1) % Pets.OfElement) switch
    {
        >= FirstEpic => "pet_rarity_epic",
        >= FirstRare => "pet_rarity_rare",
        _ => "pet_rarity_common",
    };

    /// <summary>Where and when a pet can be found.</summary>
    public static string GetRequirementsTextID(PetType type, int id) =>
        $"pet_requirements_{ElementName(type)}_{((id - 1) % Pets.OfElement + 1).ToLeadingZeroesString(2)}";

    /// <summary>
    /// Takes the MonsterID of a pet and not its ID, since pets have their names among the monsters.
    /// </summary>
    public static string GetName(int monster) => Localize(QuestLocaHelper.MonsterTextID(monster), LocaSettings.FirstPart);

    /// <summary>Its name, unless that is still a secret, how rare it is, and where it is found.</summary>
    public static string Describe(Pet pet, bool isSeen) => Localize("pet_info_popup", isSeen ? GetName(pet.MonsterID) : Localize("pet_unseen"),
        Localize(GetRarityTextID(pet.ID)), Localize(GetRequirementsTextID(pet.Type, pet.ID)));

    public static string PetText(Pet pet) => pet.Level.ToLeadingZeroesString(1);

    // The bonus comes from all pets of the element together.

    public static string[] GetStrengthToolTipValues(Class character, int strength, int packBonus) =>
        GetToolTipValues(AttributeType.Strength, strength, packBonus, character);
    public static string[] GetDexterityToolTipValues(Class character, int dexterity, int packBonus) =>
        GetToolTipValues(AttributeType.Dexterity, dexterity, packBonus, character);
    public static string[] GetIntelligenceToolTipValues(Class character, int intelligence, int packBonus) =>
        GetToolTipValues(AttributeType.Intelligence, intelligence, packBonus, character);
    /// <summary>
    /// Constitution and luck pass Class.None, so their explanation does not depend on the
    /// character.
    /// </summary>
    public static string[] GetConstitutionToolTipValues(int constitution, int packBonus) =>
        GetToolTipValues(AttributeType.Constitution, constitution, packBonus, Class.None);
    public static string[] GetLuckToolTipValues(int luck, int packBonus) => GetToolTipValues(AttributeType.Luck, luck, packBonus, Class.None);

    private static string[] GetToolTipValues(AttributeType type, int value, int packBonus, Class character)
    {
        // The explanation is chosen by attribute and class. On the upright screen only its first
        // comma gets a line break, and only for strength and dexterity.
        string explanation = Localize(CharacterLocaHelper.GetAttributeExplanationTextID(type, character));
        // The upright window has no room for these two in one line.
        if (ScreenManager.IsPortrait && type is AttributeType.Strength or AttributeType.Dexterity)
            explanation = explanation.ReplaceFirst(", ", ", <br>");
        // The result has six places for each attribute, the last two empty, so the five public
        // methods return the same layout.
        return
        [
            AttributeLocaHelper.LocalizeName(type), explanation, value.ToNumberString(),
            Localize("attribute_bonus_pets", packBonus.ToNumberString()), "", "",
        ];
    }

    /// <summary>
    /// Without an element the result is empty rather than a bare beginning, which lets
    /// GetPetTabName tell that there is no text.
    /// </summary>
    private static string OfElement(string baseKey, PetType type) => ElementName(type) is { Length: > 0 } element ? baseKey + element : "";

    /// <summary>
    /// These words become parts of text ids and are never shown, so they must stay as the ids spell
    /// them.
    /// </summary>
    private static string ElementName(PetType type) => type switch
    {
        PetType.Shadow => "shadow",
        PetType.Light => "light",
        PetType.Earth => "earth",
        PetType.Fire => "fire",
        PetType.Water => "water",
        _ => "",
    };
}

using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Names of characters and their values, and tooltips that tell where each value comes from.</summary>
public static partial class CharacterLocaHelper
{
    public static string GetClassNameTextID(Class character) => $"class_name_{(int)character}";
    public static string GetClassNameShortTextID(Class character) => $"class_name_{(int)character}_short";
    public static string LocalizeClassName(Class character) => Localize(GetClassNameTextID(character));

    /// <summary>What this hero is called for the class.</summary>
    public static string GetCallingTextID(ICharacter hero) => GetClassNameTextID(hero.Class) + FormOf(hero.Gender);
    public static string LocalizeCalling(ICharacter hero) => Localize(GetCallingTextID(hero));

    /// <summary>What this hero is called for the folk.</summary>
    public static string GetFolkTextID(ICharacter hero) => $"folk_name_{(int)hero.Race}{FormOf(hero.Gender)}";

    public static string LocalizeGender(Gender gender) => gender switch
    {
        Gender.Male => Localize("gender_male"),
        Gender.Female => Localize("gender_female"),
        _ => "",
    };

    private static string FormOf(Gender gender) => gender == Gender.Female ? "_female" : "";

    // An attribute is worth damage to those who fight with it, and protection to all others.

    public static string GetDefenseTextID(Class character) => GetResultTextID(character, AttributeType.Strength);
    public static string GetEvasionTextID(Class character) => GetResultTextID(character, AttributeType.Dexterity);
    public static string GetResistanceTextID(Class character) => GetResultTextID(character, AttributeType.Intelligence);

    private static string GetResultTextID(Class character, AttributeType attribute) =>
        Character.GetMainAttribute(character) == attribute ? "damage" : ProtectionTextID(attribute);

    private static string ProtectionTextID(AttributeType attribute) => $"attribute_result_{(int)attribute + 1}";
}

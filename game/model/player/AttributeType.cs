/*
 * Numbers the attributes, Strength to Luck from 0 to 4, and the kinds of owner that stats have.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

public enum AttributeType
{
    None = -1, Strength = 0, Dexterity = 1, Intelligence = 2, Constitution = 3, Luck = 4, All = 5, Life = 15,
    StrengthConstitutionLuck = 21, DexterityConstitutionLuck = 22, IntelligenceConstitutionLuck = 23,
}

public enum StatsType { Unknown = 0, Player = 1, Companion = 2, Pet = 3 }

/*
 * Numbers for class, gender, race and attitude; Companion casts classes 1 to 3 straight to
 * CompanionType, so these values must stay aligned.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

public enum Class : short
{
    None = 0, Warrior = 1, Mage = 2, Scout = 3, Assassin = 4, Warlock = 5, Berserker = 6, DemonHunter = 7,
    Druid = 8, Bard = 9,
}

public enum Gender : byte { None = 0, Male = 1, Female = 2 }

public enum Race : short
{
    None = 0, Human = 1, Elf = 2, Dwarf = 3, Gnome = 4, Orc = 5, DarkElf = 6, Goblin = 7, Demon = 8,
}

public enum Attitude { None = -1, Good = 0, Evil = 1 }

namespace VantorGames.Art.Heroes;

public enum HeroClass { Warrior, Mage, Scout, Assassin, BattleMage, Berserker, DemonHunter, Druid, Bard }

public enum HeroRace { Human, Elf, Dwarf, Gnome, Orc, DarkElf, Goblin, Demon }

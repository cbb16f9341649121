/*
 * Classes and races of heroes; HeroSkull.Of picks skulls by race.
 */
namespace VantorGames.Art.Heroes;

internal enum HeroClass { Warrior, Mage, Scout, Assassin, BattleMage, Berserker, DemonHunter, Druid, Bard }

internal enum HeroRace { Human, Elf, Dwarf, Gnome, Orc, DarkElf, Goblin, Demon }

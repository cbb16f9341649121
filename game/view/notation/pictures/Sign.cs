namespace VantorGames.HarnockAndZindle.View;

/// <summary>The small signs of the interface. Each is a picture of its own in the bundle "icons".</summary>
public enum Sign
{
    // sections of the menu
    Tavern, Arena, WeaponShop, MagicShop, Stable, Dungeons, Fortress, Mail, Guild, HallOfFame, Wheel, Dealer, Town,
    // what a player owns and earns
    Gold, Silver, Mushroom, Hourglass, LuckyCoin, Wood, Stone, Soul, Experience, Honour, Key, Egg, Mirror, Metal, Splinter, Level, Album,
    // what a player does
    Close, Previous, Next, Back, Chat, Options, Help, Leave, Search, Write, Bin, Reply, Pin, Lock, Check, Dice, Info, Compare, Backpack, Chest, Swap,
    Plus, Minus, Speed, Skip, Renew, Female, Male, Friend, Ignore, Clock, Warning, World, Brush, Sell, Save, List, Language, Sound, Bell,
    // fighting
    Attack, Defend, Raid, Catapult, Portal, Hammer, Soldier, Archer, Mage,
    // the numbers of a hero
    Strength, Dexterity, Intelligence, Constitution, Luck, Damage, Armour, Evasion, Resistance, Critical, Life,
    // callings
    Warrior, Wizard, Scout, Assassin, BattleMage, Berserker, DemonHunter, Druid, Bard,
    // people and places that the menu has no room for
    Hero, Pet, Cups, Guard, Toilet, Witch, Smithy, Lure, Gem, Workshop, Calendar, Flag, Statistics, Video, Fruit, Tournament, Ticket, FruitBasket,
    OpenLetter, Members, News
}

/*
 * Keeps the paths of sound effects as constants, grouped by where the game uses them. The paths
 * carry no file extension. DiceImpact is the one method: it builds its path from a running number,
 * so that 0 to 3 give the sounds 1 to 4 and 4 starts again at 1. The number must not be negative,
 * because the remainder would then be negative too. Being constants, the paths are compiled into
 * the code that uses them, so other assemblies must be rebuilt after a change.
 */
namespace VantorGames.HarnockAndZindle;

/// <summary>The sound effects that are played by name. Weapons, voices, event jingles and ambience have tables of their own.</summary>
public static class SoundPaths
{
    // Controls
    public const string Click = "sounds/start/click";
    /// <summary>
    /// The folders do not follow the groups: "sounds/start" holds this sound and also the step of
    /// the wheel. A path has to be looked up, not put together from its group.
    /// </summary>
    public const string Chat = "sounds/start/chat";
    public const string MoveItem = "sounds/start/moveitem";
    public const string FlipPage = "sounds/misc/flip_page";
    public const string FlipCoin = "sounds/misc/flip_coin";

    // Rewards
    public const string Jingle = "sounds/misc/jingle";
    /// <summary>
    /// Lies with the jingles, as DungeonJingle does, and not in "misc" like its neighbours here.
    /// </summary>
    public const string AdventJingle = "sounds/jingles/jingle_xmas";
    public const string Sale = "sounds/misc/sale";
    public const string Crystals = "sounds/misc/town_crystals";

    // Items
    public const string Backpack = "sounds/misc/backpack";
    public const string Drink = "sounds/misc/drink";
    public const string Socket = "sounds/misc/socket";
    /// <summary>
    /// Comes from "miscrare", while the other items are in "misc".
    /// </summary>
    public const string Blacksmith = "sounds/miscrare/blacksmith";
    public const string Cauldron = "sounds/misc/drop_cauldron";

    // Town and tavern
    public const string WheelStep = "sounds/start/wheel_step";
    /// <summary>
    /// The three cup sounds share their folder with the dice of DiceImpact.
    /// </summary>
    public const string CupUp = "sounds/shellgamer/cup_up";
    public const string CupDown = "sounds/shellgamer/cup_down";
    public const string CupMove = "sounds/shellgamer/cup_move";
    public const string ToiletDrop = "sounds/toilet/drop";
    public const string ToiletFlush = "sounds/toilet/flush";
    /// <summary>
    /// A sound of its own beside ToiletFlush, so the caller has to choose between the two.
    /// </summary>
    public const string ToiletFlushTry = "sounds/toilet/flush_try";

    // Fights
    public const string BerserkerRage = "sounds/misc/berserker_rage";
    public const string CatapultLaunch = "sounds/catapult/catapult_launch";
    public const string CatapultHit = "sounds/catapult/catapult_hit";
    /// <summary>
    /// Taken from the "dot" folder, as is TreasureOpens.
    /// </summary>
    public const string FightLost = "sounds/dot/boss/all/dot_bossfight_lost";

    // Dungeons
    public const string DungeonGate = "sounds/misc/dungeon_gate";
    public const string DungeonJingle = "sounds/jingles/jingle_dungeon";
    public const string Unlock = "sounds/miscrare/unlock";

    // Guild tournament
    public const string ElevatorBell = "sounds/miscrare/elevator_bell";
    /// <summary>
    /// The file is named differently from the constant, so a search for one does not find the
    /// other.
    /// </summary>
    public const string TreasureOpens = "sounds/dot/map/legendary_open";

    // Fortress and underworld
    public const string BuildingStart = "sounds/building/building_start";
    public const string BuildingCancel = "sounds/building/building_cancel";
    public const string BuildingFinish = "sounds/building/building_finish";
    public const string HarvestWood = "sounds/fortress/harvest_wood";
    public const string HarvestStone = "sounds/fortress/harvest_stone";
    public const string HarvestExperience = "sounds/fortress/harvest_exp";
    public const string GemSearchStart = "sounds/fortress/harvest_gem_start";
    public const string GemFound = "sounds/fortress/harvest_gem_found";
    /// <summary>
    /// Gold and souls are in the underworld's folder; wood, stone and experience are in that of the
    /// fortress.
    /// </summary>
    public const string HarvestGold = "sounds/underworld/harvest_gold";
    public const string HarvestSouls = "sounds/underworld/harvest_souls";
    public const string UseHeart = "sounds/underworld/use_heart";

    // Pets
    public const string OpenEgg = "sounds/pets/open_egg";
    /// <summary>
    /// One sound for each of three sizes. The caller picks the constant; nothing here derives it
    /// from a pet.
    /// </summary>
    public const string FeedSmallPet = "sounds/pets/feed_small";
    public const string FeedMediumPet = "sounds/pets/feed_medium";
    public const string FeedBigPet = "sounds/pets/feed_big";

    /// <summary>One of four, in turn.</summary>
    public static string DiceImpact(int number) => $"sounds/shellgamer/dice_impact{number % 4 + 1}";
}

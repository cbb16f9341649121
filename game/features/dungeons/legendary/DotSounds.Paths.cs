/*
 * Names the clips that code elsewhere plays directly, as compile-time constants, so that one path
 * can be built from another. The folder after sounds/dot/ is also the name of an asset bundle:
 * DotPreloader loads door, misc, special, death and boss/all ahead of time, but its list has no
 * map, buff, monster or container. A path moved to another folder therefore changes whether its
 * clip is loaded early. Paths that depend on a theme, monster or trap are put together at run time
 * by the methods of this class.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The sounds that screens play by name.</summary>
public static partial class DotSounds
{
    public const string DoorWalk = "sounds/dot/door/door_walk";
    public const string DoorLocked = "sounds/dot/door/door_locked";
    public const string DoorBlocked = "sounds/dot/door/door_blocked";
    /// <summary>
    /// PlayUnlockDoor uses this for plain and epic locks alike; a double lock has its own clip
    /// there.
    /// </summary>
    public const string DoorUnlock = "sounds/dot/door/door_unlock";
    public const string DoorOpenWood = "sounds/dot/door/door_open_wood";
    public const string DoorUnlockSacrifice = "sounds/dot/door/door_unlock_sacrifice";

    public const string TorchOff = "sounds/dot/misc/torch_off";
    public const string Drip = "sounds/dot/misc/drip_05";
    public const string Scratch = "sounds/dot/misc/scratch_01";
    public const string GemOfFateReceive = "sounds/dot/misc/gemoffate_receive";
    public const string TrapDisarm = "sounds/dot/misc/trap_disarm";

    public const string MapChainFadeOut = "sounds/dot/map/map_chain_fade_out";
    public const string MapImpact = "sounds/dot/map/map_impact";
    public const string MapUnlockNewArea = "sounds/dot/map/map_unlocknewarea";
    public const string LegendaryOpen = "sounds/dot/map/legendary_open";

    public const string ReceiveBlessing = "sounds/dot/buff/receive_blessing";
    public const string ReceiveCurse = "sounds/dot/buff/receive_curse";

    public const string HoleDrop = "sounds/dot/special/special_hole_drop";
    public const string LavaDrop = "sounds/dot/special/special_lava_drop";
    /// <summary>What <see cref="Water"/> is stopped by.</summary>
    public const string WaterName = "special_water";
    /// <summary>
    /// Built from WaterName, so that the clip that is started and the name by which it is stopped
    /// cannot drift apart.
    /// </summary>
    public const string Water = "sounds/dot/special/" + WaterName;
    public const string LanternOn = "sounds/dot/special/special_monster_lantern_on";
    public const string LanternOff = "sounds/dot/special/special_monster_lantern_off";
    public const string NarratorDrink = "sounds/dot/special/special_narrator_drink";
    public const string Rainbow = "sounds/dot/special/special_rainbow";
    public const string LifeFountain = "sounds/dot/special/special_life_fountain";
    public const string CoffinOpen = "sounds/dot/special/special_coffin_open";
    public const string AuctionHouse = "sounds/dot/special/special_auctionhouse";
    public const string Arcane = "sounds/dot/special/special_arcane";
    public const string MerchantOpen = "sounds/dot/special/special_merchant_open";
    public const string MerchantBuy = "sounds/dot/special/special_merchant_buy";

    public const string ClawAttack = "sounds/dot/monster/claw_attack";
    public const string BossFightWin = "sounds/dot/boss/all/dot_bossfight_win";
    public const string BossFightLost = SoundPaths.FightLost;
    public const string BossLaugh = "sounds/dot/boss/all/boss_laugh";
    public const string Death = "sounds/dot/death/death";

    /// <summary>
    /// Heard in two places: when Box3 or a barrel breaks, and, at a lower pitch, when a crowbar
    /// forces a door.
    /// </summary>
    private const string ContainerBreak = "sounds/dot/container/container_break";
}

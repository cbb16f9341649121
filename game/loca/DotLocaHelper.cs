/*
 * Builds names, descriptions and tooltips for the buffs and debuffs of the legendary dungeon,
 * besides its titles and floor texts. The number of a DungeonBuffType steers most of it: it
 * separates buffs from debuffs, which sets the colour and the word in the text id, and it supplies
 * the number in that id. GetBuffTooltip joins name, description, time left and, for some types, a
 * limitation.
 */
using System.Globalization;
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Texts of the legendary dungeon. What helps or hinders the player lasts for some rooms.</summary>
public static partial class DotLocaHelper
{
    private const string BuffColor = "#10CCFC";
    private const string DebuffColor = "#BF5EFF";
    /// <summary>
    /// Types below 100 are buffs, the others debuffs. The same number is the divisor in Number, so
    /// moving it changes text ids as well as colours.
    /// </summary>
    private const int FirstDebuff = 100;

    /// <summary>
    /// The break matters only in ultimate mode, since the plain title has nothing to separate.
    /// </summary>
    public static string GetModeTitle(bool isUltimate, bool withBreak) =>
        Localize("event_name_dot") + (isUltimate ? (withBreak ? "<br>" : " ") + Localize("ultimate_mode_name") : "");

    /// <summary>Callers append the number of the floor.</summary>
    public static string GetFloorBaseName(IADungeonType type) => type switch
    {
        IADungeonType.Treat => "dot_treat_floor_",
        IADungeonType.Gloria => "dot_gloria_floor_",
        IADungeonType.Wizard => "dot_wizard_floor_",
        IADungeonType.Birthday => "dot_bd_floor_",
        _ => "",
    };

    /// <summary>What the monsters of a floor do to the player.</summary>
    public static string GetFloorDebuffInfo(int floor) => floor switch
    {
        1 => Localize(DotLocaConstants.DOT_DEBUFF_MONSTER_LOCA, GetName(DungeonBuffType.Modesty)),
        2 => Localize(DotLocaConstants.DOT_DEBUFF_MONSTER_LOCA, GetName(DungeonBuffType.Poisoned)),
        3 => Localize(DotLocaConstants.DOT_DEBUFF_MONSTER_LOCA, GetName(DungeonBuffType.BrokenArmor)),
        _ => "",
    };

    /// <summary>
    /// Type 5 gives dot_buff_name_5 and type 105 gives dot_debuff_name_5. The word keeps the two
    /// apart, as their numbers are equal.
    /// </summary>
    public static string GetName(DungeonBuffType type) => Localize($"dot_{(IsDebuff(type) ? "debuff" : "buff")}_name_{Number(type)}");

    public static string GetBuffDescription(DungeonMerchantItem item) => GetDescription(item.Type, item.Power, item.Duration);

    public static string GetTooltipText(DungeonBuff buff) => GetBuffTooltip(buff.Type, buff.Power, buff.Duration, buff.OriginalDuration);

    /// <summary>
    /// Takes both durations: the description states the original one and stays the same, while the
    /// line below it counts down what is left.
    /// </summary>
    public static string GetBuffTooltip(DungeonBuffType type, int power, int duration, int originalDuration)
    {
        bool isDebuff = IsDebuff(type);
        string description = GetDescription(type, power, originalDuration).Colorize(isDebuff ? DebuffColor : BuffColor);
        // Other types get an empty string without a break, so no blank line appears at the end.
        string limit = type is DungeonBuffType.BrokenArmor or DungeonBuffType.OneHitWonder ? Line(Localize("dot_buff_limitation_boss")) : "";
        return $"{GetName(type)}<br>{description}{Line(LocalizeDuration(type, duration))}{limit}";

        static string Line(string text) => $"<br>{text.Italic()}".MakeWhite();
    }

    /// <summary>
    /// The order of the values has to match the placeholders of each text, which is why the types
    /// are grouped by it. OpenShoelace wants strength before rooms, and Potion has no duration at
    /// all.
    /// </summary>
    public static string GetDescription(DungeonBuffType type, int power, int duration)
    {
        string textID = $"dot_{(IsDebuff(type) ? "debuff" : "buff")}_description_{Number(type)}";
        string strength = power.ToNumberString(), rooms = duration.ToNumberString();
        // A debuff without a case of its own falls back to rooms, then strength. A buff without
        // one gets an empty description, so a new buff needs a case here.
        return type switch
        {
            DungeonBuffType.OneHitWonder or DungeonBuffType.TrapDefuser or DungeonBuffType.Crowbar => Localize(textID, rooms),
            DungeonBuffType.Magnet => Localize(textID, rooms, strength, "2"),
            DungeonBuffType.Potion => Localize(textID, strength),
            DungeonBuffType.OpenShoelace => Localize(textID, strength, rooms),
            DungeonBuffType.Greed or DungeonBuffType.Masquerade or DungeonBuffType.HealOverTime => Localize(textID, rooms, strength),
            _ => IsDebuff(type) ? Localize(textID, rooms, strength) : "",
        };
    }

    private static string LocalizeDuration(DungeonBuffType type, int duration)
    {
        // Only three buffs count something other than rooms; everything else, debuffs included,
        // counts rooms.
        string textID = type switch
        {
            DungeonBuffType.TrapDefuser => "dot_buff_active_trap",
            DungeonBuffType.Crowbar => "dot_buff_active_door",
            DungeonBuffType.Magnet => "dot_buff_active_fight",
            _ => "dot_buff_active_room",
        };
        // One room uses dot_buff_active_room without a number, three use dot_buff_active_rooms
        // with "3". Zero takes the plural too.
        return duration == 1 ? Localize(textID) : Localize($"{textID}s", duration.ToNumberString());
    }

    private static bool IsDebuff(DungeonBuffType type) => (int)type >= FirstDebuff;
    /// <summary>
    /// The remainder removes the debuff offset: 103 becomes "3", without leading zeroes.
    /// </summary>
    private static string Number(DungeonBuffType type) => ((int)type % FirstDebuff).ToString(CultureInfo.InvariantCulture);
}

/*
 * Turns the two sides of a gem of fate into labelled, localized text. GetGemOfFateEffectText picks
 * a side, writes its label and finds a text id in one of two tables: Effects for an effect with a
 * value, GenerationEffects for a change to the dungeon. The lookups give an empty id for whatever
 * a table does not list, so a new enum value needs a row here before it can have a text.
 */
using System.Globalization;
using static VantorGames.Core.Loca.LocaProvider;
using Effect = VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateEffect;
using GenerationEffect = VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateGenerationEffect;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Gems of fate, which help and hinder at once.</summary>
public static partial class DotLocaHelper
{
    // Each effect has a text for its good side, its bad side, or both.
    private static readonly Dictionary<Effect, (string Name, bool IsGood, bool IsBad)> Effects = new()
    {
        [Effect.KeyChance] = ("keys", true, true),
        [Effect.FleeChance] = ("flee_chance", true, true),
        [Effect.FleeDamage] = ("flee_damage", true, true),
        [Effect.FleeKeyChance] = ("flee_key", true, false),
        [Effect.FleeDebuffChance] = ("flee_debuff", false, true),
        [Effect.BuffDuration] = ("buff_duration", true, true),
        [Effect.DebuffDuration] = ("debuff_duration", true, true),
        [Effect.DebuffTier2Chance] = ("debuff_tier_chance", false, true),
        [Effect.MonsterDamage] = ("monster_damage", true, true),
        [Effect.MonsterBuffChance] = ("monster_buff_chance", true, false),
        [Effect.MonsterDebuffChance] = ("monster_debuff_chance", false, true),
        [Effect.BarrelBuffChance] = ("barrel_buff", true, true),
        [Effect.BarrelBuffTier2Chance] = ("barrel_buff_tier", true, false),
        [Effect.HPDoorDamage] = ("hp_door_damage", true, true),
        [Effect.HPChestDamage] = ("hp_chest_damage", true, true),
        [Effect.TrapDamage] = ("trap", true, false),
        [Effect.StartLife] = ("hp", true, true),
        [Effect.ContainerExtraBuff] = ("container_extra_buff", true, false),
        [Effect.ItemChance] = ("item_chance", true, true),
        [Effect.HealingPower] = ("heal", true, true),
    };

    /// <summary>
    /// These have neither a value nor a good and a bad variant, so the name alone completes the id:
    /// MoreTraps gives gof_effect_more_traps. The names are written out because they need not match
    /// the enum: CursedTraps uses curse_traps.
    /// </summary>
    private static readonly Dictionary<GenerationEffect, string> GenerationEffects = new()
    {
        [GenerationEffect.WeakerMonster] = "weaker_monster",
        [GenerationEffect.StrongerMonster] = "stronger_monster",
        [GenerationEffect.MoreTraps] = "more_traps",
        [GenerationEffect.MoreHpChests] = "more_hp_chests",
        [GenerationEffect.MoreHpDoors] = "more_hp_doors",
        [GenerationEffect.LessHpDoors] = "less_hp_doors",
        [GenerationEffect.MoreDebuffChests] = "more_debuff_chests",
        [GenerationEffect.MoreDebuffDoors] = "more_debuff_doors",
        [GenerationEffect.LessDebuffDoors] = "less_debuff_doors",
        [GenerationEffect.EpicDoors] = "epic_doors",
        [GenerationEffect.AjarDoors] = "ajar_doors",
        [GenerationEffect.DoubleLockedDoors] = "double_locked_doors",
        [GenerationEffect.MoreUnknownRooms] = "more_unknown_rooms",
        [GenerationEffect.LessUnknownRooms] = "less_unknown_rooms",
        [GenerationEffect.AlwaysTraps] = "always_traps",
        [GenerationEffect.AlwaysLocked] = "always_locked",
        [GenerationEffect.MonsterDoors] = "monster_doors",
        [GenerationEffect.NoEpicChests] = "no_epic_chests",
        [GenerationEffect.CursedTraps] = "curse_traps",
    };

    /// <summary>
    /// The first and the last gem are passed along as bounds, so a gem added after GemOfFate23
    /// needs the upper one moved.
    /// </summary>
    public static string GetGemOfFateNameKey(DungeonGemOfFate type) =>
        LocaHelper.GetTextIDFromBaseKey("gof_name_", (int)type, (int)DungeonGemOfFate.GemOfFate1, (int)DungeonGemOfFate.GemOfFate23, 2);

    /// <summary>One side of a gem. A side without an effect of its own changes the dungeon.</summary>
    public static string GetGemOfFateEffectText(GemOfFateData gem, bool isPositive)
    {
        // Effect and value are taken together, so that a value can't end up beside the effect of
        // the other side.
        var (effect, value) = isPositive ? (gem.PositiveEffect, gem.PositiveValue) : (gem.NegativeEffect, gem.NegativeValue);
        // InfoColor holds the colour code without its leading hash, so it is added here.
        string label = $"{Localize(isPositive ? DotLocaConstants.ADVANTAGE_LOCA : DotLocaConstants.DISADVANTAGE_LOCA)}: ".Bold()
            .Colorize($"#{HZRichTextHelper.InfoColor}");
        // GenEffect belongs to the gem and not to a side. A side whose effect is None takes its
        // text from there, whichever side it is, and its value is not used.
        return label + (effect != Effect.None
            ? GetGemOfFateEffectDescription(effect, isPositive, value)
            : Localize(GetGemOfFateGenerationEffectKey(gem.GenEffect)));
    }

    /// <summary>
    /// The sign is dropped because the id already tells the direction: a value of -15 is passed as
    /// "15" to the text ending in _neg. The flag must suit the effect: FleeKeyChance has no bad
    /// side, so asking for it leads to an empty id.
    /// </summary>
    public static string GetGemOfFateEffectDescription(Effect effect, bool isPositive, int value) => Localize(
        isPositive ? GetGemOfFatePositiveEffectKey(effect) : GetGemOfFateNegativeEffectKey(effect),
        Math.Abs(value).ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// The id carries no _pos or _neg, unlike those of the two methods below.
    /// </summary>
    public static string GetGemOfFateGenerationEffectKey(GenerationEffect type) =>
        GenerationEffects.TryGetValue(type, out string? name) ? $"gof_effect_{name}" : "";

    /// <summary>
    /// KeyChance gives gof_effect_keys_pos. FleeDebuffChance is in the table but has no good side,
    /// so it gives an empty id, just like an effect that is missing.
    /// </summary>
    public static string GetGemOfFatePositiveEffectKey(Effect effect) =>
        Effects.TryGetValue(effect, out var text) && text.IsGood ? $"gof_effect_{text.Name}_pos" : "";

    /// <summary>
    /// KeyChance gives gof_effect_keys_neg, while TrapDamage, which has only a good side, gives an
    /// empty id.
    /// </summary>
    public static string GetGemOfFateNegativeEffectKey(Effect effect) =>
        Effects.TryGetValue(effect, out var text) && text.IsBad ? $"gof_effect_{text.Name}_neg" : "";
}

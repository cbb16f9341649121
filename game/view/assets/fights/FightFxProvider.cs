/*
 * Decides which weapons shine in a fight, and in which colours. The colour ramps feed one table
 * per group of classes; GetFightFx picks the table by the item's class, and GetFightFxFromArray
 * searches it, giving null for a weapon without effects. FightSpeedSetting stands apart and turns
 * a speed into the index of a tier.
 */
namespace VantorGames.HarnockAndZindle.View;

public enum FightEffect { None = 0, Glow = 1, Sparkles = 2, GlowAndSparkles = 3, Smoke = 4 }

/// <summary>What shines around a weapon as it is used.</summary>
/// <param name="Color">From the beginning to the end.</param>
public sealed record FightFx(int ItemIndex, int ItemColor, SKColorF[] Color, FightEffect LaunchEffect, FightEffect FlyEffect,
    FightEffect ImpactEffect);

/// <summary>The weapons that shine when they are used.</summary>
public static class FightFxProvider
{
    /// <summary>
    /// The values are ARGB, and the last has alpha 00, so the shine ends fully transparent. Static
    /// fields are initialised from top to bottom, so the ramps must stay above the tables that use
    /// them.
    /// </summary>
    private static readonly SKColorF[] Fire = [new SKColor(0xFFFFE08A), new SKColor(0xFFF07A2E), new SKColor(0x00B4301E)];
    private static readonly SKColorF[] Ice = [new SKColor(0xFFF2FCFF), new SKColor(0xFF7CC4EE), new SKColor(0x003C78B8)];
    private static readonly SKColorF[] Holy = [new SKColor(0xFFFFFBE0), new SKColor(0xFFFFD36A), new SKColor(0x00D7A23F)];
    private static readonly SKColorF[] Poison = [new SKColor(0xFFEFFFB0), new SKColor(0xFF8FD04E), new SKColor(0x002F6A2C)];
    private static readonly SKColorF[] Arcane = [new SKColor(0xFFF8E6FF), new SKColor(0xFFB58AE8), new SKColor(0x005A2E8C)];

    /// <summary>
    /// Of makes an entry for colour 0 and one for colour 1, so these eight weapons become sixteen
    /// entries.
    /// </summary>
    private static readonly FightFx[] WarriorFx =
        Of((50, Fire), (53, Holy), (55, Ice), (58, Arcane), (100, Holy), (101, Fire), (102, Ice), (103, Poison));
    private static readonly FightFx[] MageFx =
        Of((50, Arcane), (52, Fire), (53, Poison), (55, Ice), (57, Fire), (100, Fire), (101, Fire), (102, Ice), (103, Arcane));
    private static readonly FightFx[] ScoutFx =
        Of((50, Holy), (51, Fire), (55, Ice), (60, Poison), (100, Holy), (101, Poison), (102, Ice), (103, Arcane));
    /// <summary>
    /// Matches index 0 with colour 0 alone, and shows nothing before the impact.
    /// </summary>
    private static readonly FightFx[] SpecialFx = [new(0, 0, Poison, FightEffect.None, FightEffect.None, FightEffect.Sparkles)];

    public static FightFx? GetFightFx(ItemIdentifier identifier) => GetFightFxFromArray(identifier, identifier.Class switch
    {
        Class.Warrior or Class.Assassin or Class.Warlock or Class.Berserker => WarriorFx,
        Class.Scout or Class.DemonHunter => ScoutFx,
        Class.Mage or Class.Bard => MageFx,
        _ => SpecialFx
    });

    /// <summary>
    /// Index and colour must both match, and a null array counts as empty. A mage's weapon 53 in
    /// colour 1 finds Poison; in colour 2 it finds null.
    /// </summary>
    public static FightFx? GetFightFxFromArray(ItemIdentifier identifier, FightFx[]? array) =>
        Array.Find(array ?? [], fx => fx.ItemIndex == identifier.Index && fx.ItemColor == identifier.Color);

    /// <summary>Weapons that come in one colour, which the server calls 0 or 1.</summary>
    private static FightFx[] Of(params (int Index, SKColorF[] Shine)[] weapons) =>
    [
        .. weapons.SelectMany(weapon => Enumerable.Range(0, 2).Select(color =>
            new FightFx(weapon.Index, color, weapon.Shine, FightEffect.Glow, FightEffect.GlowAndSparkles, FightEffect.Sparkles)))
    ];
}

/// <summary>How fast fights may run, from the usual speed up.</summary>
public sealed record FightSpeedSetting(params float[] Tiers)
{
    public static FightSpeedSetting Default { get; } = new(1.5f, 2.5f, 4);

    /// <summary>
    /// The last tier that the speed reaches wins, so Tiers must ascend. By default 3 gives 1 and 4
    /// gives 2. A speed of 1 reaches none, and the resulting -1 is raised to 0.
    /// </summary>
    public int GetTierFromSpeed(float speed) => Math.Max(0, Array.FindLastIndex(Tiers, tier => speed >= tier - float.Epsilon));
}

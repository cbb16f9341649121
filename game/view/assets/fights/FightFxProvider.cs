namespace VantorGames.HarnockAndZindle.View;

public enum FightEffect { None = 0, Glow = 1, Sparkles = 2, GlowAndSparkles = 3, Smoke = 4 }

/// <summary>What shines around a weapon as it is used.</summary>
/// <param name="Color">From the beginning to the end.</param>
public sealed record FightFx(int ItemIndex, int ItemColor, SKColorF[] Color, FightEffect LaunchEffect, FightEffect FlyEffect,
    FightEffect ImpactEffect);

/// <summary>The weapons that shine when they are used.</summary>
public static class FightFxProvider
{
    private static readonly SKColorF[]
        Fire = [new SKColor(0xFFFFE08A), new SKColor(0xFFF07A2E), new SKColor(0x00B4301E)], Ice =
        [
            new SKColor(0xFFF2FCFF), new SKColor(0xFF7CC4EE), new SKColor(0x003C78B8)
        ],
        Holy = [new SKColor(0xFFFFFBE0), new SKColor(0xFFFFD36A), new SKColor(0x00D7A23F)], Fel =
        [
            new SKColor(0xFFEFFFB0), new SKColor(0xFF8FD04E), new SKColor(0x002F6A2C)
        ],
        Arcane = [new SKColor(0xFFF8E6FF), new SKColor(0xFFB58AE8), new SKColor(0x005A2E8C)];

    private static readonly FightFx[]
        WarriorFx =
        [
            .. Of(50, Fire), .. Of(53, Holy), .. Of(55, Ice), .. Of(58, Arcane), .. Of(100, Holy), .. Of(101, Fire), .. Of(102, Ice), .. Of(103, Fel)
        ],
        MageFx =
        [
            .. Of(50, Arcane), .. Of(52, Fire), .. Of(53, Fel), .. Of(55, Ice), .. Of(57, Fire), .. Of(100, Fire), .. Of(101, Fire),
            .. Of(102, Ice), .. Of(103, Arcane)
        ],
        ScoutFx =
        [
            .. Of(50, Holy), .. Of(51, Fire), .. Of(55, Ice), .. Of(60, Fel), .. Of(100, Holy), .. Of(101, Fel), .. Of(102, Ice), .. Of(103, Arcane)
        ],
        SpecialFx = [new(0, 0, Fel, FightEffect.None, FightEffect.None, FightEffect.Sparkles)];

    public static FightFx? GetFightFx(ItemIdentifier identifier) => GetFightFxFromArray(identifier, identifier.Class switch
    {
        Class.Warrior or Class.Assassin or Class.Warlock or Class.Berserker => WarriorFx,
        Class.Scout or Class.DemonHunter => ScoutFx,
        Class.Mage or Class.Bard => MageFx,
        _ => SpecialFx
    });

    public static FightFx? GetFightFxFromArray(ItemIdentifier identifier, FightFx[]? array) =>
        Array.Find(array ?? [], fx => fx.ItemIndex == identifier.Index && fx.ItemColor == identifier.Color);

    /// <summary>A weapon of one colour, which the server calls 0 or 1.</summary>
    private static FightFx[] Of(int index, SKColorF[] color) =>
        [.. new[] { 0, 1 }.Select(number => new FightFx(index, number, color, FightEffect.Glow, FightEffect.GlowAndSparkles, FightEffect.Sparkles))];
}

/// <summary>How fast fights may run, from the usual speed up.</summary>
public sealed record FightSpeedSetting(params float[] Tiers)
{
    public static FightSpeedSetting Default { get; } = new(1.5f, 2.5f, 4);

    public int GetTierFromSpeed(float speed) => Math.Max(0, Array.FindLastIndex(Tiers, tier => speed >= tier - float.Epsilon));
}

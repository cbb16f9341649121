namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Which of two places the button between them shows as the current one. It outlives a logout.</summary>
public static class HZScreenSwitchState
{
    /// <summary>The tavern, and not its toilet.</summary>
    public static bool Tavern { get; set; }
    /// <summary>The weapon shop, and not the blacksmith.</summary>
    public static bool WeaponShop { get; set; }
    /// <summary>The magic shop, and not the witch.</summary>
    public static bool MagicShop { get; set; }
    /// <summary>The arena, and not the idle game.</summary>
    public static bool Arena { get; set; }
}

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Which of two places the button between them shows as the current one. It outlives a logout.</summary>
public static class HZScreenSwitchState
{
    /// <summary>Not the toilet.</summary>
    public static bool Tavern { get; set; }
    /// <summary>Not the blacksmith.</summary>
    public static bool WeaponShop { get; set; }
    /// <summary>Not the witch.</summary>
    public static bool MagicShop { get; set; }
    /// <summary>Not the game that plays itself.</summary>
    public static bool Arena { get; set; }
}

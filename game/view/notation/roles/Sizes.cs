namespace VantorGames.HarnockAndZindle.View;

/// <summary>Heights of letters by role, in layout units.</summary>
public static class Sizes
{
    public const float Sign = 54, Ribbon = 46, Heading = 38, MainButton = 46, Button = 38, SmallButton = 30, Body = 32, Note = 28, Number = 28;
}

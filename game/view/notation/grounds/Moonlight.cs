namespace VantorGames.HarnockAndZindle.View;

/// <summary>The colours that make night of what is painted by day.</summary>
public static class Moonlight
{
    public static readonly SKColorF OnThings = new(0.62f, 0.58f, 0.8f), OnFog = new(0.5f, 0.54f, 0.8f, 0.7f);
}

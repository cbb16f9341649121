namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Server and model count silver coins; players read gold.</summary>
public static class Money
{
    public const int SilverOfGold = 100;

    private const long MostWithSilver = 99_999;

    /// <summary>Whether the coins beyond whole gold are worth a word. Above a thousand gold nobody counts them.</summary>
    public static bool ShowsSilver(long coins) => coins <= MostWithSilver && coins % SilverOfGold != 0;
}

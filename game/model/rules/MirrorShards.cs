namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The magic mirror is found piece by piece. Shards are numbered from 1.</summary>
public static class MirrorShards
{
    public const int Count = 13;
    /// <summary>Their pictures follow one another.</summary>
    public const int FirstPicture = 30;
}

namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>One collection of the album. Its pages are even in number, as the sheets of a book have two sides.</summary>
public abstract class AAlbum
{
    /// <summary>How many entries there are to find.</summary>
    public abstract int Items { get; }
    public int Found { get; protected set; }

    /// <summary>A row of flags may be shorter than the album. What it lacks has not been found.</summary>
    protected static bool IsSet(bool[] flags, int index) => index < flags.Length && flags[index];
}

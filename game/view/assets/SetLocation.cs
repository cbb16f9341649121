namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where a set of pictures or sounds lies. Each member of the set's class is the asset of that name in the bundle.</summary>
/// <param name="Asset">The set's own name, where it is not the last part of the bundle's.</param>
internal sealed record SetLocation(string Bundle, string? Asset = null)
{
    /// <summary>The set has no reduced form.</summary>
    public bool HasOneQuality { get; init; }
}

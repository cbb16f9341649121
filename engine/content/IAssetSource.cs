namespace VantorGames.Engine.Content;

/// <summary>Makes assets by name: sprites, sounds, sets of them. Several threads ask at once.</summary>
public interface IAssetSource
{
    /// <summary>The names of all bundles, written in lower case with slashes.</summary>
    IReadOnlyCollection<string> Bundles { get; }

    /// <summary>The names of what lies in a bundle, as far as they can be counted.</summary>
    IReadOnlyCollection<string> AssetsOf(string bundle);

    /// <summary>One asset of the wanted type, or nothing when the bundle has none of this name.</summary>
    object? Make(string bundle, string asset, Type type);
}

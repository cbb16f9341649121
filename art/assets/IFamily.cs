namespace VantorGames.Art.Assets;

/// <summary>Pictures of one kind, and the names they answer to.</summary>
internal interface IFamily
{
    /// <summary>The bundles it fills, with the names that can be counted.</summary>
    IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents { get; }

    Picture? Find(string bundle, AssetName asset);
}

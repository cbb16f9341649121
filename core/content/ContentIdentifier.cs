namespace VantorGames.Core.Content;

/// <summary>Names an asset: what it is, the bundle that holds it and its name there.</summary>
public readonly record struct ContentIdentifier(Type? Type, string AssetBundle, string AssetName)
{
    public static readonly ContentIdentifier Empty = new(null, "", "");

    /// <summary>For bundles that hold one asset of their own name.</summary>
    public ContentIdentifier(Type type, string name) : this(type, name, name) { }

    public override string ToString() => $"{AssetBundle}/{AssetName} (type: {Type?.Name})";
}

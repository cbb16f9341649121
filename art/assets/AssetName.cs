namespace VantorGames.Art.Assets;

/// <summary>The name of an asset with its wishes: "slot#F2B632" is a slot in that colour, "tavern@64" a sign of 64 pixels.</summary>
internal readonly record struct AssetName(string Name, SKColor? Tint = null, int? Size = null)
{
    public static AssetName Parse(string text)
    {
        int? size = null;
        SKColor? tint = null;
        if (text.LastIndexOf('@') is > 0 and var at && int.TryParse(text.AsSpan(at + 1), out int pixels) && pixels is > 0 and <= 2048)
            (text, size) = (text[..at], pixels);
        if (text.LastIndexOf('#') is > 0 and var hash && SKColor.TryParse(text[hash..], out var color))
            (text, tint) = (text[..hash], color);
        return new(text, tint, size);
    }
}

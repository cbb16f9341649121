/*
 * Lists the picture bundles of monsters and mounts and finds the picture for an asset. Contents
 * names what exists; Find turns a bundle and an asset name into a picture whose painting is handed
 * over as a function of the size. Mounts are recognised by their bundle and a name such as
 * "evil/2", while monsters are recognised by the asset name alone, whichever bundle they are in.
 * What fits neither form gives null.
 */
using System.Globalization;

namespace VantorGames.Art.Monsters;

/// <summary>"monsters/m0012", asset "monster12", and the same for the legendary dungeons ("monsters_dot/m0012_dot").</summary>
internal sealed class MonsterFamily : IFamily
{
    /// <summary>
    /// Contents and Find both go by this name, so what is listed is also found.
    /// </summary>
    private const string MountBundle = "mounts";
    /// <summary>
    /// The side of the square picture when the asset does not ask for a size.
    /// </summary>
    private const int Size = 720;

    /// <summary>First and last number of each kind that the game knows.</summary>
    private static readonly (int First, int Last)[] Numbers =
        [(1, 262), (400, 499), (500, 619), (800, 899), (1100, 1179), (1200, 1219), (1300, 1340), (1400, 1419),
            .. Garrison.Numbers, .. Guards.Numbers];

    /// <summary>
    /// Both ends of a range count, hence the + 1: (1, 262) gives 262 numbers. The bundle's number
    /// is padded to four digits and the asset's is not, so 12 gives "monsters/m0012" with
    /// "monster12". The mounts follow as one bundle, the first half of them named good and the
    /// second evil, each half counted from 0: with eight mounts, index 5 is "evil/1".
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        (from range in Numbers
         from number in Enumerable.Range(range.First, range.Last - range.First + 1)
         select (string.Create(CultureInfo.InvariantCulture, $"monsters/m{number:0000}"), (IEnumerable<string>)[MonsterName.Of(number)]))
        .Append((MountBundle, Enumerable.Range(0, Mounts.Count).Select(i => $"{(i < Mounts.Count / 2 ? "good" : "evil")}/{i % (Mounts.Count / 2)}")));

    /// <summary>
    /// Null means that the asset does not belong here. A result does not prove that the number is
    /// listed in Contents, because the ranges are not checked.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset)
    {
        // The name must be two parts around one slash, the second a whole number; otherwise it is
        // tried as a monster's name below. The index wraps within its half, and "evil" adds that
        // half: with eight mounts, "evil/1" is mount 5 and "good/5" is mount 1. Any kind other
        // than "evil" counts as good.
        if (bundle == MountBundle && asset.Name.Split('/') is [var kind, var index] && int.TryParse(index, out int mount))
            return Picture.Square(asset.Size ?? Size,
                size => Mounts.Render(mount % (Mounts.Count / 2) + (kind == "evil" ? Mounts.Count / 2 : 0), size));
        // Parse gives null unless the name starts with "monster" and a whole number follows, up to
        // the first plus sign.
        if (MonsterName.Parse(asset) is not { } name)
            return null;
        // The first match wins, so the order matters. A prop is asked for first, as it shows the
        // belongings whatever the number; then come the special groups, and Costume takes every
        // number left over. Cubs and guards go through name.Render, which lays a beaten one on its
        // back, with the number as seed and an outline of 6. Garrison and Costume receive the
        // whole name and the size.
        return Picture.Square(asset.Size ?? Size, size => name.IsProp ? Costume.RenderProp(name.Number, size)
            : Cubs.Has(name.Number) ? name.Render(size, name.Number, 6, ink => Cubs.Paint(ink, name.Number, name.Mood, name.IsAlone))
            : Guards.Has(name.Number) ? name.Render(size, name.Number, 6, ink => Guards.Paint(ink, name))
            : Garrison.Has(name.Number) ? Garrison.Render(name, size) : Costume.Render(name, size));
    }
}

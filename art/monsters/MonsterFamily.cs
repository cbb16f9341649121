using System.Globalization;

namespace VantorGames.Art.Monsters;

/// <summary>"monsters/m0012", asset "monster12", and the same for the legendary dungeons ("monsters_dot/m0012_dot").</summary>
internal sealed class MonsterFamily : IFamily
{
    private const string Prefix = "monster";
    private const string MountBundle = "mounts";
    private const int Size = 720;

    /// <summary>First and last number of each kind that the game knows.</summary>
    private static readonly (int First, int Last)[] Numbers =
        [(1, 262), (400, 499), (500, 619), (800, 899), (1100, 1179), (1200, 1219), (1300, 1340), (1400, 1419),
            .. Garrison.Numbers, .. Guards.Numbers];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        (from range in Numbers
         from number in Enumerable.Range(range.First, range.Last - range.First + 1)
         select (string.Create(CultureInfo.InvariantCulture, $"monsters/m{number:0000}"), (IEnumerable<string>)[Prefix + number]))
        .Append((MountBundle, Enumerable.Range(0, Mounts.Count).Select(i => $"{(i < Mounts.Count / 2 ? "good" : "evil")}/{i % (Mounts.Count / 2)}")));

    /// <summary>A mood may follow, and "alone" leaves out its belongings: "monster12+hurt+alone". They are "monster12+prop".</summary>
    public Picture? Find(string bundle, AssetName asset)
    {
        if (bundle == MountBundle && asset.Name.Split('/') is [var kind, var index] && int.TryParse(index, out int mount))
            return Picture.Square(asset.Size ?? Size,
                size => Mounts.Render(mount % (Mounts.Count / 2) + (kind == "evil" ? Mounts.Count / 2 : 0), size));
        string[] parts = asset.Name.Split('+');
        if (!parts[0].StartsWith(Prefix, StringComparison.Ordinal) || !int.TryParse(parts[0].AsSpan(Prefix.Length), out int number))
            return null;
        if (parts is [_, "prop"])
            return Picture.Square(asset.Size ?? Size, size => Costume.RenderProp(number, size));
        var mood = parts.ElementAtOrDefault(1) switch { "hurt" => Mood.Hurt, "angry" => Mood.Angry, _ => Mood.Calm };
        bool isAlone = parts.Contains("alone");
        return Picture.Square(asset.Size ?? Size, size => Cubs.Has(number) ? Cubs.Render(number, size, mood, isAlone)
            : Guards.Has(number) ? Guards.Render(number, size, mood)
            : Garrison.Has(number) ? Garrison.Render(number, size, mood) : Costume.Render(number, size, mood, isAlone: isAlone));
    }
}

/*
 * Turns the name of an asset into a picture of a hero. Find splits the name at the slash into kind
 * and rest, and the rest at plus signs; LookOf reads the first part as a HeroLook, and the kind
 * selects the renderer. The rendering itself sits in a delegate handed to the Picture. KeyOf
 * writes the keys that LookOf reads, so the two must change together.
 */
using System.Globalization;

namespace VantorGames.Art.Heroes;

/// <summary>
/// The bundle "heroes". "portrait/1-3-2-4,512,511,1,501,3,1,1,1" is a face before a ground: class, race and gender as the server numbers
/// them, then the portrait string. "bust/..." has no ground, "ground/1" is that of a class; "figure/..." stands
/// and may carry a pose and what both hands hold behind plus signs: "figure/1-3-2-...+strike+itm1_12_3_1+off_itm2_4_1_1". Behind "+shut" the
/// eyes are. "rider/...+mount+percent of a stride+weapon" rides. "stranger" is a hero without a face yet. Sizes are heights in pixels ("@300").
/// </summary>
internal sealed class HeroFamily : IFamily
{
    private const string Bundle = "heroes", OffHand = "off_", Stranger = "stranger";
    private const int Samples = 48;

    /// <summary>
    /// The 48 samples take turns as portrait, bust and figure, 16 of each. A rider follows for
    /// every mount; the plus at the end of its name stands for an empty weapon and is needed, as
    /// Find wants exactly four parts there.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        (Bundle, Enumerable.Range(0, Samples).Select(i => $"{(i % 3) switch { 0 => "portrait", 1 => "bust", _ => "figure" }}/{KeyOf(Cast.Roll(i))}")
            .Concat(Enumerable.Range(0, Mounts.Count).Select(i => $"rider/{KeyOf(Cast.Roll(i))}+{i}+0+")).Append(Stranger))
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (bundle != Bundle)
            return null;
        int size = asset.Size ?? 512;
        // Tested before the split, since this name has no slash and would be turned away below.
        if (asset.Name == Stranger)
            return new(size, size, () => HeroPortrait.Stranger(size)) { IsOpaque = true };
        if (asset.Name.Split('/') is not [var kind, var rest])
            return null;
        string[] parts = rest.Split('+');
        // Has to come before LookOf, which would return null for a rest such as "1".
        if (kind == "ground")
            return new(size, size, () => HeroPortrait.Ground(rest, size)) { IsOpaque = true };
        if (LookOf(parts[0]) is not { } look)
            return null;
        if (parts.Contains("shut"))
            look = look with { Lids = 1 };
        return kind switch
        {
            "portrait" => new(size, size, () => HeroPortrait.Render(look, size)) { IsOpaque = true },
            "bust" => new(size, size, () => HeroPortrait.Bust(look, size)),
            "figure" => Figure(look, size, parts),
            "rider" when parts is [_, var mount, var stride, var weapon] => new(HeroFigure.WidthAt(size), size,
                () => HeroFigure.Riding(look, Number(mount), Number(stride) / 100f, size, ItemFamily.InHand(weapon))),
            _ => null
        };
    }

    /// <summary>People whom everybody knows by their hats.</summary>
    internal static SKImage Celebrity(int number, int size) =>
        HeroPortrait.BustInHighHat(Cast.Roll(number * 7 + 3), size, Guests.Hat(1 + number % 3, number, 9, number));

    /// <summary>
    /// Text that is no number counts as 0, so a rider with a garbled mount or stride is still
    /// drawn, with mount 0 or at the start of the stride.
    /// </summary>
    private static int Number(string digits) => int.TryParse(digits, out int number) ? number : 0;

    /// <summary>
    /// The parts behind the key may come in any order, as each is recognised by what it says; where
    /// two would fit, the first wins.
    /// </summary>
    private static Picture Figure(HeroLook look, int height, string[] parts)
    {
        string stance = parts.FirstOrDefault(HeroPose.Exists) ?? "";
        string? offHand = parts.FirstOrDefault(part => part.StartsWith(OffHand, StringComparison.Ordinal))?[OffHand.Length..];
        var pose = HeroPose.Of(stance, parts.Select(ItemFamily.HoldOf).FirstOrDefault(hold => hold != null), usesBothHands: offHand != null);
        return new(HeroFigure.WidthAt(height), height,
            () => HeroFigure.Render(look, pose, height, parts.Contains("right"),
                parts.Select(part => ItemFamily.InHand(part, HeroPose.IsAfterShot(stance))).FirstOrDefault(weapon => weapon != null),
            offHand: offHand == null ? null : ItemFamily.InOtherHand(offHand)));
    }

    /// <summary>
    /// Numbers are written one higher than the indices, and the hair colour goes into the hundreds.
    /// Hair 4 in colour 2 becomes 4 + 1 + 300 = 305, which LookOf takes apart again. This holds for
    /// indices up to 98. Garb and Lids are not part of the key.
    /// </summary>
    public static string KeyOf(HeroLook look)
    {
        var f = look.Features;
        int color = 100 * (f.HairColor + 1);
        return string.Create(CultureInfo.InvariantCulture,
            $"{(int)look.Class + 1}-{(int)look.Race + 1}-{(look.Female ? 2 : 1)}-{f.Mouth + 1},{f.Hair + 1 + color},{f.Brows + 1 + color},"
            + $"{f.Eyes + 1},{f.Beard + 1 + color},{f.Nose + 1},{f.Ears + 1},{f.Special + 1},{f.Horns + 1}");
    }

    private static HeroLook? LookOf(string key)
    {
        if (key.Split('-') is ["companion", var calling] && int.TryParse(calling, out int companion))
            return Guests.Companions[Math.Clamp(companion, 1, Guests.Companions.Length) - 1];
        // Four parts and readable numbers for class and race are required; numbers out of range
        // are clamped, so class 12 becomes 9.
        if (key.Split('-', 4) is not [var hero, var race, var gender, var face] || !int.TryParse(hero, out int heroNumber)
            || !int.TryParse(race, out int raceNumber))
            return null;
        int[] numbers = [.. face.Split(',').Select(text => int.TryParse(text, out int number) ? number : 1)];
        // Drops the hundreds and counts from 0. Missing, zero or negative numbers give 0, the
        // first choice.
        int At(int i) => i < numbers.Length ? Math.Max(0, numbers[i] % 100 - 1) : 0;
        // The colour is read from the hair alone; the hundreds in brows and beard are ignored.
        int hair = numbers.Length > 1 ? Math.Max(0, numbers[1] / 100 - 1) : 0;
        return new((HeroClass)(Math.Clamp(heroNumber, 1, 9) - 1), (HeroRace)(Math.Clamp(raceNumber, 1, 8) - 1), gender == "2",
            new HeroFeatures(At(0), At(1), hair, At(2), At(3), At(4), At(5), At(6), At(7)) { Horns = At(8) });
    }
}

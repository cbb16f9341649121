using System.Globalization;

namespace VantorGames.Art.Items;

/// <summary>Everything that lies in a slot, by its identifier: "itm1_12_3_1" is a weapon, picture 12, colour 3, for warriors.</summary>
internal sealed class ItemFamily : IFamily
{
    private const int Size = 200;

    private static readonly string[] Callings = ["warrior", "mage", "scout"];

    /// <summary>Equipment by type: the name of its bundle, how many pictures it has, and whether every calling has its own.</summary>
    private static readonly Dictionary<int, (string Name, int Count, bool ByCalling)> Equipment = new()
    {
        [1] = ("weapons", 10, true), [2] = ("shields", 10, false), [3] = ("armor", 10, true), [4] = ("shoes", 10, true), [5] = ("gloves", 10, true),
        [6] = ("helmets", 10, true), [7] = ("belts", 10, true), [8] = ("necklaces", 21, false), [9] = ("rings", 16, false),
        [10] = ("talismans", 37, false)
    };

    /// <summary>Other things by type: the numbers of their pictures.</summary>
    private static readonly (int Type, int First, int Last)[] Others =
        [(11, 1, 80), (12, 1, 22), (13, 1, 1), (14, 10, 109), (15, 10, 36), (16, 1, 5), (16, 22, 22), (16, 31, 35), (17, 1, 5), (18, 1, 1),
            (19, 1, 1), (20, 1, 1)];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents
    {
        get
        {
            foreach (var (type, (name, count, byCalling)) in Equipment)
                for (int hero = 1; hero <= (byCalling ? Callings.Length : 1); hero++)
                    yield return ($"items/{(byCalling ? Callings[hero - 1] : "")}{name}", Names(type, hero, CountOf(type, hero, count)));
            yield return ("items/miscitems", Others.Where(other => other.Type != 16).SelectMany(Names));
            yield return ("items/petitems", Others.Where(other => other.Type == 16).SelectMany(Names));
        }
    }

    private static int CountOf(int type, int hero, int count) => type == 1 && hero == 1 ? 3 * count : count;

    private static bool IsClothing(int type) => type is >= 3 and <= 7;

    private static IEnumerable<string> Names((int Type, int First, int Last) other) =>
        Enumerable.Range(other.First, other.Last - other.First + 1)
            .Select(index => string.Create(CultureInfo.InvariantCulture, $"itm{other.Type}_{index}_1"));

    /// <summary>Everyday things come in five colours, epic (50 up) and legendary ones (100 up) in their own. Clothes skip 59 and 60.</summary>
    private static IEnumerable<string> Names(int type, int hero, int count) =>
        from index in Enumerable.Range(1, count).Concat(Enumerable.Range(50, 19)).Concat(Enumerable.Range(100, 8))
        where !IsClothing(type) || index is not (59 or 60)
        from color in Enumerable.Range(1, index < 50 ? 5 : 1)
        select string.Create(CultureInfo.InvariantCulture, $"itm{type}_{index}_{color}_{hero}");

    public Picture? Find(string bundle, AssetName asset) =>
        NumbersOf(asset.Name) is [_, _, ..] ? Picture.Square(asset.Size ?? Size, size => Render(asset.Name, size)) : null;

    public static SKImage Render(string name, int size)
    {
        int[] numbers = NumbersOf(name);
        return Render(numbers[0], numbers[1], numbers.ElementAtOrDefault(2), Math.Clamp(numbers.ElementAtOrDefault(3), 1, 3), size);
    }

    private static int[] NumbersOf(string name) =>
        name.StartsWith("itm", StringComparison.Ordinal)
            ? [.. name[3..].Split('_').Select(text => int.TryParse(text, out int number) ? number : 0)]
            : [];

    /// <summary>What a hand holds when it fights with this item; nothing for things that are no weapons.</summary>
    /// <param name="hasShot">A bow is held without its arrow.</param>
    public static Action<Ink>? InHand(string name, bool hasShot = false)
    {
        if (NumbersOf(name) is not [1, var index, ..] numbers)
            return null;
        int hero = Math.Clamp(numbers.ElementAtOrDefault(3), 1, 3);
        var (kind, shape) = WeaponIcon.Of(hero, index);
        var (_, paint) = Drawing(1, index, numbers.ElementAtOrDefault(2), hero, hasShot);
        return ink => WeaponIcon.InHand(ink, WeaponIcon.HoldOf(kind, shape), paint, 0.8f);
    }

    public static Hold? HoldOf(string name)
    {
        if (NumbersOf(name) is not [1, var index, ..] numbers)
            return null;
        var (kind, shape) = WeaponIcon.Of(Math.Clamp(numbers.ElementAtOrDefault(3), 1, 3), index);
        return WeaponIcon.HoldOf(kind, shape);
    }

    /// <summary>What the hand nearer to the enemy holds: a shield, or a second weapon.</summary>
    public static Action<Ink>? InOtherHand(string name)
    {
        if (NumbersOf(name) is not [2, var index, ..] numbers)
            return InHand(name) is not { } weapon ? null : ink =>
            {
                using var _ = ink.Posed(0, 0, -38, 0.86f);
                weapon(ink);
            };
        var (_, paint) = Drawing(2, index, numbers.ElementAtOrDefault(2), 1);
        return ink =>
        {
            using var _ = ink.Posed(0, 0, 0, 0.46f);
            paint(ink);
        };
    }

    private static SKImage Render(int type, int index, int color, int hero, int size)
    {
        if (!Equipment.ContainsKey(type))
            return Sundry(type, index, size);
        var (grade, paint) = Drawing(type, index, color, hero);
        // Weapons lie from the lower left to the upper right, and magic things need room for their glow.
        return Studio.Figure(size, Dice.Seed(type, index, hero),
            ink => Fit(ink, paint, type == 1 ? 45 : 0, grade.Runic ? 28 : 16), 512, 7, grade.Glow,
            grade.Tier == Grade.Legend ? ink => Sparks(ink, grade) : null);
    }

    private static SKImage Sundry(int type, int index, int size)
    {
        using var night = type == 11 ? KeyDesigns.NightOver(index) : null;
        return Studio.Figure(size, Dice.Seed(type, index),
            ink => Fit(ink, thing => Sundries.Paint(thing, type, index), 0, night == null ? 16 : 28, night), 512, 7,
            night == null ? null : new(Palette.Witch, 14, 0.6f));
    }

    /// <summary>A piece of equipment by its own design; a number that no piece has shows another one instead of a hole.</summary>
    private static (Grade Grade, Action<Ink> Paint) Drawing(int type, int index, int color, int hero, bool hasShot = false)
    {
        int count = CountOf(type, hero, Equipment[type].Count);
        var design = Design.Of(type, hero, index);
        if (design == null && type == 1)
        {
            var (weapon, form) = WeaponIcon.Of(hero, index);
            var common = Grade.Of(index, color, count) with { HasShot = hasShot };
            return (common, ink => WeaponIcon.Paint(ink, weapon, form, common));
        }
        design ??= Design.Of(type, hero, 1 + index % count)!;
        var grade = design.GradeOf(color, count) with { HasShot = hasShot };
        return (grade, ink => design.Paint(ink, grade));
    }

    /// <summary>Paints a drawing as large as the margin allows, in the middle of the picture.</summary>
    private static void Fit(Ink ink, Action<Ink> paint, float degrees, float margin, SKPaint? over = null)
    {
        const float Side = 512, MostEnlarged = 1.12f;
        using var recorder = new SKPictureRecorder();
        using var draft = new Ink(recorder.BeginRecording(new(-Side, -Side, Side, Side))) { PixelScale = ink.PixelScale, IsScene = ink.IsScene };
        using (draft.Posed(0, 0, degrees))
            paint(draft);
        using var drawing = recorder.EndRecording();
        var reach = draft.Reach;
        float scale = Math.Min(MostEnlarged, (Side - 2 * margin) / Math.Max(reach.Width, reach.Height));
        ink.Canvas.DrawPicture(drawing, SKMatrix.CreateScaleTranslation(scale, scale, Side / 2 - reach.MidX * scale, Side / 2 - reach.MidY * scale),
            over);
    }

    private static void Sparks(Ink ink, Grade grade)
    {
        var light = Palette.Mix(grade.Magic, Palette.Cream, 0.6f);
        for (int i = 0; i < 7; i++)
        {
            var (s, c) = MathF.SinCos(i * 0.9f + ink.Dice.Range(0, 0.6f));
            float reach = ink.Dice.Range(190, 236);
            ink.Spark(256 + c * reach, 256 + s * reach, ink.Dice.Range(14, 30), light);
        }
    }
}

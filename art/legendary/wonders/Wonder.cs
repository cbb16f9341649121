using System.Globalization;

namespace VantorGames.Art.Legendary;

/// <summary>How the game moves a part. It reads this, and the joint, from the name of the picture.</summary>
internal enum Stir { Still, Sway, Wag, Beat, Breathe, Bob, Drift, Flicker, Twinkle, Blink, Fall, Rise, Peek }

/// <summary>A part that moves round its joint. The joint is measured from the foot of the wonder, and the part is painted round the joint.</summary>
internal sealed record MovingPart(Stir Stir, float X, float Y, Action<Ink> Paint);

/// <summary>A picture that lies over a room, and what moves on it, from back to front.</summary>
internal sealed record Tableau(Action<Ink> Paint, params MovingPart[] Parts);

/// <summary>
/// What stands in a special room, as transparent parts of the scene. Each paints its text word for word, is more than half as high as the
/// room, is the brightest thing in it, and has one joke that the text does not tell.
/// </summary>
/// <param name="X">With <paramref name="Y"/> its foot in the scene; painters work round it.</param>
/// <param name="Layers">Before it is used, afterwards, and a third where a room needs one.</param>
internal sealed record Wonder(float X, float Y, params Tableau[] Layers)
{
    private const int Width = 2560, Height = 1440;

    private static readonly string[] LayerNames = ["overlay", "overlay_2", "overlay_3"];
    private static readonly SKColor Ambient = Palette.Hex(0x726A80);

    public static Picture Nothing { get; } = new(8, 8, () => Studio.Figure(8, 0, _ => { }, 8, 0));

    /// <summary>Of which the room shows one at a time.</summary>
    public Action<Ink>[] Choices { get; init; } = [];
    /// <summary>For a wonder that is a whole room.</summary>
    public Picture? Room { get; init; }
    /// <summary>Its own light, and where that is brightest.</summary>
    public (float X, float Y, float Radius, SKColor Colour) Lamp { get; init; } = (-120, -460, 900, Palette.Hex(0xB09868));

    public Dictionary<string, Func<Picture>> Pictures()
    {
        Dictionary<string, Func<Picture>> pictures = new() { ["room"] = () => Room ?? Nothing };
        foreach (var (index, name) in LayerNames.Index())
        {
            var layer = Layers.ElementAtOrDefault(index);
            pictures[name] = () => layer == null ? Nothing : Cut(0, 0, layer.Paint);
            foreach (var (order, part) in (layer?.Parts ?? []).Index())
            {
                string asset = string.Create(CultureInfo.InvariantCulture, $"moving/{index}_{order}_{part.Stir}_{X + part.X:0}_{Y + part.Y:0}");
                pictures[asset] = () => Cut(part.X, part.Y, part.Paint);
            }
        }
        foreach (var (index, choice) in Choices.Index())
            pictures[$"additional_overlays/{index}"] = () => Cut(0, 0, choice);
        return pictures;
    }

    private Picture Cut(float x, float y, Action<Ink> paint)
    {
        int seed = Dice.Seed((int)x, (int)y);
        var area = Covered(seed, InPlace);
        return area.Width <= 0 || area.Height <= 0 ? Nothing : Picture.Part(area, Width, Height, () => Studio.Layer(area, seed, Ambient, InPlace,
            light => light.Lamp(X + Lamp.X, Y + Lamp.Y, Lamp.Radius, Lamp.Colour, 0.95f)));

        void InPlace(Ink ink)
        {
            using var _ = ink.Posed(X + x, Y + y);
            paint(ink);
        }
    }

    /// <summary>The part of the scene that a painter touches; found by a dry run.</summary>
    private static SKRectI Covered(int seed, Action<Ink> paint)
    {
        using var recorder = new SKPictureRecorder();
        using (var ink = new Ink(recorder.BeginRecording(new(0, -Height, Width, Height), useRTree: true), seed))
            paint(ink);
        using var record = recorder.EndRecording();
        if (record.CullRect.IsEmpty)
            return SKRectI.Empty;
        var area = SKRectI.Ceiling(SKRect.Inflate(record.CullRect, 4, 4), outwards: true);
        // The light is laid over eight pixels at a time.
        area.Right += 7 - (area.Width + 7) % 8;
        return area;
    }
}

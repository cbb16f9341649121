namespace VantorGames.Art.Rooms;

/// <summary>Something in a room that is a picture of its own: it moves, or is there only at times.</summary>
internal sealed record RoomPart(SKRectI Area, Action<Ink, int> Paint)
{
    /// <summary>It is only there at times; other parts are also painted into the room, in their last frame.</summary>
    public bool Rare { get; init; }
    public int Frames { get; init; } = 1;
    /// <summary>It shines by itself: the light of the room does not touch it.</summary>
    public bool Shines { get; init; }
    /// <summary>It turns round the middle of its area: the bend of the room would make it wobble, and a copy in the room would show.</summary>
    public bool Turns { get; init; }
}

/// <summary>A room of 2560 x 1440 and the things in it that have names. Part and room lie on one point, each with its own pivot.</summary>
internal sealed record RoomScene(int Seed, SKColor Ambient, Chamber Chamber, Action<Ink> Paint, Action<LightMap> Light)
{
    public const int Width = 2560, Height = 1440;

    public IReadOnlyDictionary<string, RoomPart> Parts { get; init; } = new Dictionary<string, RoomPart>();

    public Picture Whole => Picture.Scene(new(0, 0, Width, Height), area => Studio.Background(area, Seed, Ambient, (ink, light) =>
    {
        using (ink.Bent(Chamber.Bend))
        {
            Paint(ink);
            foreach (var part in Parts.Values.Where(part => !part.Rare && !part.Shines && !part.Turns))
                part.Paint(ink, part.Frames - 1);
        }
        Chamber.Air(light);
        Light(light);
    }));

    public IEnumerable<string> Names =>
        Parts.SelectMany(part => part.Value.Frames == 1 ? [part.Key] : Enumerable.Range(0, part.Value.Frames).Select(i => $"{part.Key}/{i}"));

    public Picture? Part(string name)
    {
        int slash = name.LastIndexOf('/'), frame = 0;
        if (!Parts.TryGetValue(name, out var part)
            && (slash < 0 || !Parts.TryGetValue(name[..slash], out part) || !int.TryParse(name.AsSpan(slash + 1), out frame)))
            return null;
        void Draw(Ink ink)
        {
            if (part.Turns)
            {
                part.Paint(ink, frame % part.Frames);
                return;
            }
            using (ink.Bent(Chamber.Bend))
                part.Paint(ink, frame % part.Frames);
        }
        return Picture.Part(part.Area, Width, Height, () => part.Shines
            ? Studio.Layer(part.Area, Seed, SKColors.Gray, Draw, _ => { })
            : Studio.Layer(part.Area, Seed, Ambient, Draw, light =>
            {
                Chamber.Air(light);
                Light(light);
            }));
    }
}

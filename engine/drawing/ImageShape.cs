namespace VantorGames.Engine.Drawing;

/// <summary>A part of a texture, in its pixels, and where it goes.</summary>
internal readonly record struct Piece(SKRect From, SKRect To, bool IsMiddle = false)
{
    /// <summary>Where another part of the texture goes.</summary>
    public SKRect Place(SKRect part)
    {
        float across = To.Width / From.Width, down = To.Height / From.Height;
        return SKRect.Create(To.Left + (part.Left - From.Left) * across, To.Top + (part.Top - From.Top) * down, part.Width * across,
            part.Height * down);
    }
}

/// <summary>Cuts a sprite into the pieces that fill an area.</summary>
internal readonly record struct ImageShape(
    Sprite Sprite, SKRect Area, ImageKind Kind = ImageKind.Sliced, float Multiplier = 1, float Fill = 1, FillDirection Direction = default)
{
    // A line of dots may have hundreds; a tile far too small for its area must not bring the frame to a halt.
    private const int MostTiles = 4096;

    /// <summary>A length of the texture, and the length that it fills.</summary>
    private readonly record struct Stretch(float Start, float End, float ToStart, float ToEnd);

    public void Cut(List<Piece> pieces)
    {
        pieces.Clear();
        if (Kind == ImageKind.Sliced && !Sprite.Edges.IsEmpty) Slice(pieces);
        else if (Kind == ImageKind.Tiled) Tile(pieces);
        else if (Kind == ImageKind.Filled) pieces.Add(new(Part(Sprite.Area, Fill, Direction), Part(Area, Fill, Direction)));
        else pieces.Add(new(Sprite.Area, Area));
    }

    private void Slice(List<Piece> pieces)
    {
        var edges = Sprite.Edges;
        float unit = Sprite.UnitsPerPixel / Multiplier;
        // Edges that do not fit shrink together.
        float across = Math.Min(unit, Area.Width / Math.Max(edges.Left + edges.Right, 0.001f));
        float down = Math.Min(unit, Area.Height / Math.Max(edges.Top + edges.Bottom, 0.001f));
        Span<Stretch> columns = stackalloc Stretch[3], rows = stackalloc Stretch[3];
        Divide(columns, Sprite.Area.Left, Sprite.Area.Right, edges.Left, edges.Right, Area.Left, Area.Right, across);
        Divide(rows, Sprite.Area.Top, Sprite.Area.Bottom, edges.Top, edges.Bottom, Area.Top, Area.Bottom, down);
        for (int i = 0; i < 9; i++)
        {
            var ((top, bottom, toTop, toBottom), (left, right, toLeft, toRight)) = (rows[i / 3], columns[i % 3]);
            if (toRight - toLeft > 0.001f && toBottom - toTop > 0.001f && right > left && bottom > top)
                pieces.Add(new(new(left, top, right, bottom), new(toLeft, toTop, toRight, toBottom), IsMiddle: i == 4));
        }
    }

    /// <summary>
    /// Two edges and what lies between them. That is stretched, but never squeezed: where it is too long, only its middle is taken.
    /// </summary>
    private static void Divide(Span<Stretch> parts, float start, float end, float first, float last, float toStart, float toEnd, float scale)
    {
        float toFirst = toStart + first * scale, toLast = toEnd - last * scale;
        float tooLong = Math.Max(0, end - last - (start + first) - (toLast - toFirst) / Math.Max(scale, 0.001f));
        parts[0] = new(start, start + first, toStart, toFirst);
        parts[1] = new(start + first + tooLong / 2, end - last - tooLong / 2, toFirst, toLast);
        parts[2] = new(end - last, end, toLast, toEnd);
    }

    private void Tile(List<Piece> pieces)
    {
        var size = Sprite.Size / Multiplier;
        var (from, unit) = (Sprite.Area, Multiplier / Sprite.UnitsPerPixel);
        for (float y = Area.Top; y < Area.Bottom - 0.001f; y += size.Y)
            for (float x = Area.Left; x < Area.Right - 0.001f; x += size.X)
            {
                if (pieces.Count == MostTiles) return;
                float width = Math.Min(size.X, Area.Right - x), height = Math.Min(size.Y, Area.Bottom - y);
                pieces.Add(new(SKRect.Create(from.Left, from.Top, width * unit, height * unit), SKRect.Create(x, y, width, height)));
            }
    }

    public static SKRect Part(SKRect area, float share, FillDirection direction) => direction switch
    {
        FillDirection.FromLeft => area with { Right = area.Left + area.Width * share },
        FillDirection.FromRight => area with { Left = area.Right - area.Width * share },
        FillDirection.FromTop => area with { Bottom = area.Top + area.Height * share },
        FillDirection.FromBottom => area with { Top = area.Bottom - area.Height * share },
        _ => area
    };
}

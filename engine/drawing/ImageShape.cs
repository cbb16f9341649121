namespace VantorGames.Engine.Drawing;

/// <summary>A part of a texture, in its pixels, and where it goes.</summary>
internal readonly record struct Piece(SKRect From, SKRect To);

/// <summary>Cuts a sprite into the pieces that fill an area.</summary>
internal readonly record struct ImageShape(
    Sprite Sprite, SKRect Area, ImageKind Kind = ImageKind.Sliced, float Multiplier = 1, float Fill = 1, FillDirection Direction = default)
{
    // A line of dots may have hundreds; a tile far too small for its area must not bring the frame to a halt.
    private const int MostTiles = 4096;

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
        var from = Sprite.Area;
        ReadOnlySpan<float> fromX = [from.Left, from.Left + edges.Left, from.Right - edges.Right, from.Right];
        ReadOnlySpan<float> fromY = [from.Top, from.Top + edges.Top, from.Bottom - edges.Bottom, from.Bottom];
        ReadOnlySpan<float> toX = [Area.Left, Area.Left + edges.Left * across, Area.Right - edges.Right * across, Area.Right];
        ReadOnlySpan<float> toY = [Area.Top, Area.Top + edges.Top * down, Area.Bottom - edges.Bottom * down, Area.Bottom];
        for (int y = 0; y < 3; y++)
            for (int x = 0; x < 3; x++)
                if (toX[x + 1] - toX[x] > 0.001f && toY[y + 1] - toY[y] > 0.001f && fromX[x + 1] > fromX[x] && fromY[y + 1] > fromY[y])
                    pieces.Add(new(new(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]), new(toX[x], toY[y], toX[x + 1], toY[y + 1])));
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

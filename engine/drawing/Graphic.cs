namespace VantorGames.Engine.Drawing;

/// <summary>What a graphic draws with: a canvas whose origin is the upper left corner of its rectangle, y downwards, in layout units.</summary>
public readonly ref struct Painter(SKCanvas canvas, SKSize size, float alpha, float pixelsPerUnit)
{
    public SKCanvas Canvas => canvas;
    public SKSize Size => size;
    public SKRect Area => new(0, 0, size.Width, size.Height);
    /// <summary>What the groups above leave of the opacity.</summary>
    public float Alpha => alpha;
    public float PixelsPerUnit => pixelsPerUnit;
}

/// <summary>Something visible.</summary>
public abstract class Graphic : Component
{
    public SKColor Color { get; set => Change(ref field, value); } = SKColors.White;
    /// <summary>Pointers meet it; otherwise they go through to what lies behind.</summary>
    public bool TakesHits { get; set; }

    public abstract void Draw(in Painter painter);

    /// <summary>Whether a point of its rectangle (from the upper left corner, y downwards) belongs to it.</summary>
    public virtual bool IsHit(Vector2 point) => true;

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }
}

/// <summary>Opacity and touch for a whole subtree.</summary>
public sealed class Group : Component
{
    public float Alpha
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    } = 1;

    /// <summary>Controls below react.</summary>
    public bool Interactable { get; set; } = true;
    /// <summary>Pointers meet what is below; otherwise they go through to what lies behind.</summary>
    public bool TakesHits { get; set; } = true;
}

namespace VantorGames.Engine.Drawing;

/// <summary>How a graphic behaves below a <see cref="Mask"/>.</summary>
public enum Masking { Inside, Outside, None }

/// <summary>Something visible.</summary>
public abstract class Graphic : Component
{
    private Material? _drawMaterial;
    private Routine? _fade;

    public SKColorF Color { get; set => Change(ref field, value); } = SKColors.White;
    /// <summary>A second colour over the first: controls tint with it, and <see cref="Color"/> stays what it was set to.</summary>
    public SKColorF Tint { get; set => Change(ref field, value); } = SKColors.White;
    public Masking Masking { get; set => Change(ref field, value); }
    /// <summary>Pointers meet it; otherwise they go through to what lies behind.</summary>
    public bool TakesHits { get; set; }
    /// <summary>Always the same reference, so that a set holds it once.</summary>
    internal WeakReference<Graphic> Weakly => field ??= new(this);

    public Material Material
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            MarkMaterial();
        }
    } = Material.Plain;

    /// <summary>What it is really drawn with: its material as <see cref="GetModifiedMaterial"/> changes it.</summary>
    public Material DrawMaterial => _drawMaterial ??= GetModifiedMaterial(Material);

    /// <summary>Its sprite or its size has changed.</summary>
    public event Action? ShapeChanged;

    public abstract void Draw(in Painter painter);

    /// <summary>Whether a point of its rectangle (from the upper left corner, y downwards) belongs to it.</summary>
    public virtual bool IsHit(Vector2 point) => true;

    /// <summary>The area that it may draw on, in the coordinates of <see cref="Painter"/>. What lies outside the window is left out.</summary>
    public virtual SKRect DrawnArea => new(0, 0, Rect.Width, Rect.Height);

    /// <summary>Asks for <see cref="DrawMaterial"/> anew.</summary>
    public virtual void MarkMaterial()
    {
        _drawMaterial = null;
        Redraw();
    }

    public virtual void MarkShape()
    {
        ShapeChanged?.Invoke();
        Redraw();
    }

    /// <summary>Moves <see cref="Tint"/> to a colour; at once while it is hidden.</summary>
    public void FadeTint(SKColorF tint, float seconds, bool inRealTime = true)
    {
        _fade?.Stop();
        if (seconds <= 0 || !IsShown) Tint = tint;
        else _fade = Run(Fade(Tint, tint, seconds, inRealTime));
    }

    protected virtual Material GetModifiedMaterial(Material baseMaterial) => baseMaterial;

    /// <summary>Its colour and tint with what the groups above leave of the opacity.</summary>
    protected SKColorF DrawnColor(in Painter painter)
    {
        var color = Color.Times(Tint);
        return color.WithAlpha(color.Alpha * painter.Alpha);
    }

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }

    internal override void Resize()
    {
        ShapeChanged?.Invoke();
        base.Resize();
    }

    private IEnumerator<Wait> Fade(SKColorF from, SKColorF to, float seconds, bool inRealTime)
    {
        for (float passed = 0; passed < seconds; passed += inRealTime ? Clock.UnscaledDelta : Clock.Delta)
        {
            Tint = from.Mix(to, passed / seconds);
            yield return Wait.Frame;
        }
        Tint = to;
    }
}

/*
 * Holds the colours, pictures and small builders from which the pages are made. Pictures come from
 * the one shared Paint, by name. The extension methods change the component they are called on and
 * return it in its own type, so that calls can be chained, and children added later in a chain lie
 * over earlier ones. Row, Column and Section then stack the finished parts.
 */
using VantorGames.Art;

namespace VantorGames.App.Gallery;

/// <summary>What the pages of the gallery are put together from.</summary>
internal static class Props
{
    public static readonly SKColor Cream = new(0xFFFBEBC6), Quiet = new(0xFFD9BE92), Ink = new(0xFF2B1A16), Gold = new(0xFFF2B632);

    public static readonly PaintedAssets Paint = new();

    /// <summary>
    /// Nothing is kept here: each call asks Paint again. The null check is silenced, so a null
    /// result would travel on to the caller.
    /// </summary>
    public static Sprite Part(string name) => (Sprite)Paint.Make("ui", name, typeof(Sprite))!;

    public static Sprite Sign(string name) => (Sprite)Paint.Make("icons", name, typeof(Sprite))!;

    /// <summary>
    /// Sliced, so that a frame can be stretched to different sizes without distorting its corners.
    /// </summary>
    public static Image Picture(string part) => new(Part(part)) { Kind = ImageKind.Sliced };

    /// <summary>
    /// Cream stands in for null because a static field cannot be the default of a parameter.
    /// </summary>
    public static TextBlock Text(string text, float size = 32, SKColor? color = null) => new() { Value = text, Size = size, Color = color ?? Cream };

    public static TextBlock Caption(string text, float size) => new()
    {
        Value = text, Size = size, Style = TextStyle.Caption, Color = Cream, Align = TextAlign.Center,
        VerticalAlign = VerticalAlign.Middle, Wraps = false
    };

    /// <summary>A button in one of the painted frames, which has a picture for each state.</summary>
    public static T Framed<T>(this T button, string part, float width, float height) where T : Button =>
        button.Dressed(part, width, height, new StateSprites
        {
            // A framed part needs four pictures: the plain one and those ending in _hover,
            // _pressed and _disabled. Selected shares the hover picture, so keyboard focus looks
            // like the pointer.
            Highlighted = Part(part + "_hover"), Selected = Part(part + "_hover"), Pressed = Part(part + "_pressed"),
            Disabled = Part(part + "_disabled")
        });

    /// <summary>Rows and slots only light up under the pointer.</summary>
    public static T Lit<T>(this T widget, string part, float width, float height) where T : Selectable =>
        widget.Dressed(part, width, height, new StateSprites { Highlighted = Part(part + "_hover"), Selected = Part(part + "_hover") });

    public static T Dressed<T>(this T widget, string part, float width, float height, StateSprites sprites) where T : Selectable
    {
        // The picture goes on the widget's own node, where it is the image whose sprite is
        // swapped.
        widget.Node.Add(Picture(part));
        (widget.Transition, widget.Sprites) = (Transition.SpriteSwap, sprites);
        return widget.Sized(width, height);
    }

    /// <summary>
    /// Adds a new label at each call, so call it once, and after adding whatever should lie beneath
    /// the text.
    /// </summary>
    public static T Labelled<T>(this T widget, string text, float size = 34) where T : Component
    {
        var label = Caption(text, size);
        label.Rect.Stretch(20, 0, 20, 10);
        widget.Node.AddChild(label);
        return widget;
    }

    public static Button Trigger(string name, float width = 260) => new Button().Framed("button", width, 100).Labelled(name);

    /// <summary>
    /// Writes the same Rect as Filling, so a part should get one or the other.
    /// </summary>
    public static T Sized<T>(this T part, float width, float height) where T : Component
    {
        part.Rect.SizeDelta = new(width, height);
        return part;
    }

    public static T Filling<T>(this T part, float inset = 0) where T : Component
    {
        part.Rect.Stretch(inset, inset, inset, inset);
        return part;
    }

    /// <summary>Puts more components on the same object.</summary>
    public static T Having<T>(this T part, params ReadOnlySpan<Component> others) where T : Component
    {
        foreach (var other in others) part.Node.Add(other);
        return part;
    }

    /// <summary>Takes what the others in its row leave.</summary>
    public static T Flexible<T>(this T part) where T : Component
    {
        // The weight is 1 across and 0 down, so the part grows in width alone.
        part.Node.Add(new LayoutSize { Flexible = Vector2.UnitX });
        return part;
    }

    public static Stack Row(params ReadOnlySpan<Node> children) => new(Axis.Horizontal, children) { Spacing = 24 };

    public static Stack Column(params ReadOnlySpan<Node> children) => new(Axis.Vertical, children) { Spacing = 24, Across = Align.Start };

    /// <summary>A heading with what belongs to it below.</summary>
    public static Stack Section(string title, params ReadOnlySpan<Node> children)
    {
        var column = Column([Text(title, 28, Quiet), .. children]);
        // Half of the usual gap, so that a heading stands nearer to its content than one section
        // to the next.
        column.Spacing = 12;
        return column;
    }

    public static ScrollBar Bar(Axis axis)
    {
        var bar = new ScrollBar(axis, Picture("scrollbar_thumb"));
        // The track goes in first so that the handle lies over it. The handle was passed to the
        // constructor, but gets its parent here.
        bar.Node.AddChild(Picture("scrollbar").Filling());
        bar.Node.AddChild(bar.Handle);
        return bar;
    }
}

/// <summary>
/// Runs the given action once per frame for as long as the component is stepped, which spares a
/// class for a single line of work.
/// </summary>
internal sealed class EachFrame(Action step) : Component, IFrameStep
{
    public void Frame() => step();
}

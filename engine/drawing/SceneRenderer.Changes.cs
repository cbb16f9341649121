namespace VantorGames.Engine.Drawing;

internal sealed partial class SceneRenderer
{
    private readonly ChangedAreas _changes = new();
    private GameScene? _scene;
    private Matrix3x2 _windowView;
    private SKSizeI _window;
    private int _picture;

    /// <summary>Brings the picture of the window up to date, and paints only what has changed since the last one.</summary>
    /// <param name="painted">Gets the areas that were painted.</param>
    public void Draw(SKCanvas canvas, GameScene scene, SKSizeI pixels, float pixelsPerUnit, bool isLost, ChangedAreas painted)
    {
        // The world has its origin in the middle and y upwards.
        _view = Matrix3x2.CreateScale(pixelsPerUnit, -pixelsPerUnit) * Matrix3x2.CreateTranslation(pixels.Width / 2f, pixels.Height / 2f);
        isLost |= _view != _windowView || scene != _scene;
        (_windowView, _scene, _window) = (_view, scene, pixels);

        _picture++;
        var window = SKRect.Create(pixels.Width, pixels.Height);
        _changes.Clear();
        _changesBelow.Clear();
        isLost |= ChooseVeil(scene, canvas, isLost);
        foreach (var left in scene.Vacated) Note(left, isAbove: false);
        scene.Vacated.Clear();
        FindChanges(scene.Root, window, isMoved: isLost, isAbove: false);
        if (isLost)
        {
            Note(window, isAbove: false);
            // What still waits to be shown is part of the new picture, and may lie outside a window that has become smaller.
            painted.Clear();
        }

        if (_below != null)
            foreach (var area in _changesBelow.Areas) Repaint(_below.Canvas, SKRect.Intersect(area, window), ground: null);
        foreach (var changed in _changes.Areas)
        {
            var area = SKRect.Intersect(changed, window);
            Repaint(canvas, area, _below);
            if (!area.IsEmpty) painted.Add(SKRectI.Round(area));
        }
    }

    /// <param name="ground">Holds all up to the veil. Without it, the drawing ends at the veil, if there is one.</param>
    private void Repaint(SKCanvas canvas, SKRect area, SKSurface? ground)
    {
        if (area.IsEmpty) return;
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Clear(SKColors.Black);
        if (ground != null) Copy(ground, canvas, SKRectI.Round(area));
        _isSkipping = ground != null;
        Draw(canvas, _scene!.Root, _windowView, area, isWindow: true);
        canvas.Restore();
    }

    private void Note(SKRect changed, bool isAbove)
    {
        _changes.Add(changed);
        if (!isAbove && _veil != null) _changesBelow.Add(changed);
    }

    /// <summary>Notes where an object was and where it is, and gives the latter.</summary>
    private SKRect FindChanges(Node node, SKRect visible, bool isMoved, bool isAbove)
    {
        if (!isMoved && node.DrawnVersion == node.DrawingVersion) return node.DrawnArea;
        bool isFirst = node.HasChanged && !isMoved;
        (isMoved, node.HasChanged, node.DrawnVersion) = (isMoved || node.HasChanged, false, node.DrawingVersion);

        var (area, below) = (SKRect.Empty, visible);
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
        {
            switch (components[i])
            {
                case Group { Enabled: true, Alpha: <= 0 }:
                    visible = below = SKRect.Empty;
                    break;
                case Mask { Enabled: true, Inverted: false } mask:
                    below = below.Cut(ToPixels(node.Rect).Bounds(mask.Area));
                    break;
                case Graphic { Enabled: true } graphic:
                    var drawn = ToPixels(node.Rect).Bounds(graphic.DrawnArea);
                    area = area.With(graphic.Masking == Masking.Inside ? drawn.Cut(visible) : drawn);
                    break;
            }
        }
        var children = node.Children;
        bool isPastVeil = isAbove;
        for (int i = 0; i < children.Count; i++)
        {
            if (children[i].ActiveSelf) area = area.With(FindChanges(children[i], below, isMoved, isPastVeil));
            isPastVeil |= EndsBelow(children[i]);
        }

        if (isFirst)
        {
            Note(node.DrawnArea, isAbove && node.WasAboveVeil);
            Note(area, isAbove);
        }
        node.WasAboveVeil = isAbove;
        return node.DrawnArea = area;
    }
}

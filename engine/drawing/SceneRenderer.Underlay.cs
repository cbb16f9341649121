namespace VantorGames.Engine.Drawing;

/// <summary>Draws a scene with an <see cref="Underlay"/> in two halves. A graphics card is fast enough without.</summary>
internal sealed partial class SceneRenderer
{
    private readonly ChangedAreas _changesBelow = new();
    // The object of the underlay and all above it; the first so many of them lie within its canvas.
    private readonly List<Node> _pathToVeil = [];
    private readonly SKPixmap _ontoPixels = new();
    private int _levelsInCanvas;
    private Node? _veil;
    private SKSurface? _below;
    private bool _isSkipping;

    /// <summary>True, when the kept picture is new and has to be drawn whole.</summary>
    private bool ChooseVeil(GameScene scene, SKCanvas canvas, bool isLost)
    {
        var veil = scene.Underlays is [.., var last] && canvas.Context == null && FindPath(last.Node, scene.Root) ? last.Node : null;
        if (veil == null) _pathToVeil.Clear();
        if (veil == _veil && !isLost) return false;
        _veil = veil;
        _below?.Dispose();
        _below = veil == null ? null : SKSurface.Create(new SKImageInfo(_window.Width, _window.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        return veil != null;
    }

    /// <summary>False, when the veil does not rest, or is part of something that is drawn as one.</summary>
    private bool FindPath(Node veil, Node root)
    {
        _pathToVeil.Clear();
        _levelsInCanvas = 0;
        for (var node = veil; node != null; node = node.Parent)
        {
            // Whatever has moved may have moved past others, and is likely to move on.
            if (node.HasChanged) return false;
            for (int i = 0; i < node.Components.Count; i++)
                if (node.Components[i] is PictureCache or Group { Alpha: < 1 } or Mask { Sprite: not null }) return false;
            if (_levelsInCanvas == _pathToVeil.Count && CanvasOrder.Of(node) == null) _levelsInCanvas++;
            _pathToVeil.Add(node);
        }
        return _pathToVeil[^1] == root;
    }

    /// <summary>Drawing one surface on another would copy all of it first.</summary>
    private void Copy(SKSurface from, SKCanvas onto, SKRectI area)
    {
        if (onto.Surface?.PeekPixels(_ontoPixels) != true) return;
        from.ReadPixels(_ontoPixels.Info.WithSize(area.Size), _ontoPixels.GetPixels(area.Left, area.Top), _ontoPixels.RowBytes, area.Left, area.Top);
    }

    /// <summary>Its later siblings are surely drawn after the veil.</summary>
    private bool EndsBelow(Node node) => _pathToVeil.IndexOf(node) is >= 0 and var level && level < _levelsInCanvas;
}

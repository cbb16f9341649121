namespace VantorGames.Engine.Drawing;

/// <summary>
/// Keeps its object with all below as one picture in the window's own pixels until something in it changes. For what is costly to
/// draw and seldom changes: backgrounds, frames, long texts. Objects above it may move, fade and mask it as a whole; its own
/// changes draw it anew.
/// </summary>
public sealed class PictureCache : Component
{
    private SKImage? _picture;
    private State _state;
    private int _changedIn;
    private SKRectI _covered, _whole;

    /// <summary>All that the picture depends on but its place.</summary>
    internal readonly record struct State(int Version, Vector2 Size, Vector4 Shape, GRRecordingContext? Card);

    protected override void OnHidden() => Forget();

    /// <summary>Whether nothing has changed since the last picture. What changes from one to the next is not worth keeping.</summary>
    internal bool Rests(in State now, int picture)
    {
        if (now == _state) return picture != _changedIn;
        (_state, _changedIn) = (now, picture);
        Forget();
        return false;
    }

    /// <summary>The picture, when it holds all that can be seen. Areas are pixels, seen from the pivot.</summary>
    internal SKImage? Find(SKRectI visible, out SKPointI corner)
    {
        corner = _covered.Location;
        return _covered.Contains(SKRectI.Intersect(_whole, visible)) ? _picture : null;
    }

    internal void Keep(SKImage picture, SKRectI covered, SKRectI whole)
    {
        Forget();
        (_picture, _covered, _whole) = (picture, covered, whole);
    }

    private void Forget()
    {
        _picture?.Dispose();
        _picture = null;
    }
}

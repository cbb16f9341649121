namespace VantorGames.Engine.Drawing;

/// <summary>
/// Keeps its object with all below as one picture in the window's own pixels until something in it changes. For what is costly to
/// draw and seldom changes: backgrounds, frames, long texts. Objects above it may move and fade it; its own changes draw it anew.
/// </summary>
public sealed class PictureCache : Component
{
    private readonly List<(Ingredient Ingredient, int Version)> _ingredients = [];
    private SKImage? _picture;
    private State _state;
    private SKRectI _covered, _whole;

    /// <summary>All that the picture depends on but its place and its materials.</summary>
    internal readonly record struct State(int Version, Vector2 Size, Vector4 Shape, GRRecordingContext? Card);

    /// <summary>Something in it moves by itself.</summary>
    internal bool IsLively { get; set; }

    protected override void OnHidden() => Forget();

    /// <summary>Whether anything has changed since the last drawing. What changes from one to the next is not worth keeping.</summary>
    internal bool Rests(in State now)
    {
        bool rests = now == _state;
        if (!rests) IsLively = false;
        _state = now;
        for (int i = 0; i < _ingredients.Count; i++)
        {
            var (ingredient, version) = _ingredients[i];
            if (ingredient.Version == version) continue;
            _ingredients[i] = (ingredient, ingredient.Version);
            rests = false;
        }
        if (!rests) DropPicture();
        return rests && !IsLively;
    }

    /// <summary>The picture, when it holds all that can be seen. Areas are pixels, seen from the pivot.</summary>
    internal SKImage? Find(SKRectI visible, GameScene? scene, out SKPointI corner)
    {
        corner = _covered.Location;
        if (_picture == null || !_covered.Contains(SKRectI.Intersect(_whole, visible))) return null;
        foreach (var (ingredient, _) in _ingredients) ingredient.SeenIn(scene);
        return _picture;
    }

    internal void Keep(SKImage picture, SKRectI covered, SKRectI whole, List<Ingredient> ingredients)
    {
        Forget();
        (_picture, _covered, _whole) = (picture, covered, whole);
        foreach (var ingredient in ingredients) _ingredients.Add((ingredient, ingredient.Version));
    }

    private void Forget()
    {
        DropPicture();
        _ingredients.Clear();
    }

    private void DropPicture()
    {
        _picture?.Dispose();
        _picture = null;
    }
}

namespace VantorGames.Engine.Drawing;

/// <summary>Something that pictures are made of and that can change by itself: a material, a texture. Scenes that show it are drawn anew.</summary>
public abstract class Ingredient
{
    private GameScene? _seenIn;

    /// <summary>Counts its changes.</summary>
    internal int Version { get; private set; }

    internal virtual void SeenIn(GameScene? scene) => _seenIn = scene ?? _seenIn;

    protected void Changed()
    {
        Version++;
        _seenIn?.MarkPicture();
        _seenIn = null;
    }
}

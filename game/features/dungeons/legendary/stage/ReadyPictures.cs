namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Has pictures ready that will be needed from one frame to the next. Only what the scene shows keeps its pixels, so it shows them unseen.
/// </summary>
internal sealed class ReadyPictures : Component
{
    private readonly List<Image> _images = [];

    /// <summary>In place of those that it has held so far.</summary>
    public void Hold(params ReadOnlySpan<Sprite?> pictures)
    {
        while (_images.Count < pictures.Length)
        {
            _images.Add(new Image { Color = SKColors.White.WithAlpha(0) }.Sized(0, 0));
            Node.AddChild(_images[^1]);
        }
        for (int i = 0; i < _images.Count; i++)
        {
            _images[i].Sprite = i < pictures.Length ? pictures[i] : null;
            _images[i].Sprite?.Texture.Prepare();
        }
    }
}

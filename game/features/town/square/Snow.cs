namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The snow over the town.</summary>
internal sealed class Snow : RawImage
{
    private const float TileSize = 480, Speed = 0.13f;
    // Each step draws the whole town anew.
    private const int StepsPerSecond = 15;

    public Snow()
    {
        Texture = Artwork.Particle("snow").Texture;
        Pace.Add(Node, StepsPerSecond, new SnowLayerMover(this) { Speed = new(6 * Speed, Speed) });
    }

    protected override void OnStarted() => OnResized();
    protected override void OnResized() => UvSize = Rect.Size / TileSize;
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Falls and sways, near flakes faster than far ones.</summary>
internal sealed class Snow : Component, IFrameStep
{
    private const float Tile = 512;

    private readonly (RawImage Flakes, float Size, float Speed)[] _layers = [Layer(0.7f, 0.09f), Layer(1.3f, 0.14f)];

    public Snow()
    {
        foreach (var layer in _layers) Node.AddChild(layer.Flakes.Fill());
    }

    public void Frame()
    {
        float now = (float)Clock.GameTime;
        foreach (var (flakes, size, speed) in _layers)
        {
            flakes.UvSize = Rect.Size / (Tile * size);
            flakes.UvPosition = new(0.05f * MathF.Sin(now * speed * 6), now * speed % 1);
        }
    }

    private static (RawImage, float, float) Layer(float size, float speed) =>
        (new RawImage { Texture = Artwork.Particle("snow").Texture }, size, speed);
}

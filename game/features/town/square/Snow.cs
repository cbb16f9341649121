namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Falls and sways, near flakes faster than far ones.</summary>
internal sealed class Snow : Component
{
    // Each step draws the whole town anew.
    private const int StepsPerSecond = 15;

    public Snow() => this.With(new Flakes(tileSize: 360, speed: 0.09f).Fill(), new Flakes(tileSize: 666, speed: 0.11f).Fill());

    private sealed class Flakes : RawImage
    {
        private readonly float _tileSize;

        public Flakes(float tileSize, float speed)
        {
            (_tileSize, Texture) = (tileSize, Artwork.Particle("snow").Texture);
            Pace.Add(Node, StepsPerSecond, new SnowLayerMover(this) { Speed = new(6 * speed, speed) });
        }

        protected override void OnStarted() => OnResized();
        protected override void OnResized() => UvSize = Rect.Size / _tileSize;
    }
}

namespace VantorGames.HarnockAndZindle.Startup;

public sealed partial class SceneLoader
{
    // Over all layers of the game, except for the notice of a lost connection.
    private const int Order = 100;
    private const float PictureWidth = 2560, PictureHeight = 1440, Closest = 0.06f;

    internal static readonly SKColor Dusk = new(0xFF4A3A66);

    private readonly Group _curtain = new();
    private readonly Image _picture = new() { Tint = SKColors.White.WithAlpha(0) };
    private double _start;
    private readonly Bar _bar = new(Dye.Ochre) { TextVisible = false };

    public SceneLoader()
    {
        Node.Add(new CanvasOrder { Order = Order });
        Node.Add(_curtain);
        Node.Add(new Image { Color = Dusk, TakesHits = true });
        var logo = new Image(SpriteProvider.GameLogoSprite);
        this.Fill().With(_picture.Sized(PictureWidth, PictureHeight),
            IsLandscape ? Across(logo, 1, -30, 1000, 610) : Across(logo, 1, -90, 918, 560),
            IsLandscape ? Across(_bar, 0, 44, 1100, 58) : Across(_bar, 0, 110, 820, 58));
        // A game that cannot use its settings will not begin.
        _bar.Shown = GameLoop.Current.SettingsError == null;
    }

    /// <summary>The window may have any shape; the picture covers it, and comes slowly nearer.</summary>
    private void MoveOn()
    {
        float near = 1 + Closest * (1 - MathF.Exp(-(float)(Clock.RealTime - _start) / 5));
        _picture.Rect.Scale = new(near * Math.Max(Rect.Width / PictureWidth, Rect.Height / PictureHeight));
    }

    private void PaintTitle() => GameLoop.Current.Await(Task.Run(static () => Artwork.Title(SeasonHelper.IsWinter)), painted =>
    {
        if (IsGone || !painted.IsCompletedSuccessfully) return;
        _start = Clock.RealTime;
        _picture.Sprite = painted.Result;
        _picture.FadeTint(SKColors.White, 0.3f);
    });

    private void ShowProgress(float progress)
    {
        if (progress != _bar.Value) _bar.Value = progress;
    }

    /// <summary>In the middle of the upper (1) or the lower (0) edge.</summary>
    private static T Across<T>(T part, float edge, float distance, float width, float height) where T : Component
    {
        part.Rect.AnchorMin = part.Rect.AnchorMax = part.Rect.Pivot = new(0.5f, edge);
        (part.Rect.Position, part.Rect.SizeDelta) = (new(0, distance), new(width, height));
        return part;
    }
}

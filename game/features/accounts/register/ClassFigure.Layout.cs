namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class ClassFigure
{
    private readonly Image _glow = new(Artwork.Particle("glow")) { Color = SKColors.White.WithAlpha(150) };
    private readonly HeroPicture _breathes = new(), _blinks = new(), _acts = new();
    private readonly Node _body = new() { Name = "body" };
    private readonly HeroPicture[] _pictures;
    // They change places with every class, so that the one before can fade out.
    private HeroPicture _stands = new(), _former = new();

    public ClassFigure()
    {
        _pictures = [_former, _stands, _breathes, _blinks, _acts];
        this.With(_glow.Fill(430, 220, 430, 300));
        foreach (var picture in _pictures) this.With(picture.Fill());
        Node.AddChild(_body);
        _body.Rect.Stretch(520, 180, 520, 60);
        Show(_stands);
    }

    /// <param name="share">The rest is the class before.</param>
    private void Show(HeroPicture shown, float share = 1)
    {
        foreach (var picture in _pictures) picture.Tint = new SKColorF(1, 1, 1, picture == shown ? share : picture == _former ? 1 - share : 0);
    }
}

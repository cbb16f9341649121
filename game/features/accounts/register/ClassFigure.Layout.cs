namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class ClassFigure
{
    private readonly Image _glow = new(Artwork.Particle("glow")) { Color = SKColors.White.WithAlpha(150) };
    private readonly HeroPicture _stands = new(), _breathes = new(), _blinks = new(), _acts = new();
    private readonly Node _body = new() { Name = "body" };
    private readonly HeroPicture[] _pictures;

    public ClassFigure()
    {
        _pictures = [_stands, _breathes, _blinks, _acts];
        this.With(_glow.Fill(330, 170, 330, 60));
        foreach (var picture in _pictures) this.With(picture.Fill());
        Node.AddChild(_body);
        _body.Rect.Stretch(560, 200, 560, 60);
        Show(_stands);
    }

    private void Show(HeroPicture shown)
    {
        foreach (var picture in _pictures) picture.Tint = picture == shown ? SKColors.White : SKColors.Transparent;
    }
}

using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The face of the player in a frame of brass.</summary>
internal sealed class HeroFace : Component
{
    private const float Rim = 20;

    private readonly Image _face = new();
    private string _shown = "";

    public HeroFace() => this.With(Artwork.Frame("slot", Dye.Brass).Fill(), _face.Fill(Rim));

    public void SetPlayer(Player? player)
    {
        string key = player?.Character is { } hero
            ? string.Create(CultureInfo.InvariantCulture, $"portrait/{(int)hero.Class}-{(int)hero.Race}-{(int)hero.Gender}-{hero.Portrait}@256") : "";
        if (key == _shown) return;
        _shown = key;
        _face.Shown = key.Length > 0;
        if (key.Length > 0) _face.Sprite = (Sprite?)Artwork.Source?.Make("heroes", key, typeof(Sprite));
    }
}

namespace VantorGames.HarnockAndZindle.View;

/// <summary>One name on a band of cloth, 104 high.</summary>
public sealed class Ribbon : Ground
{
    private readonly Image _band;

    public Ribbon(string textID = "", SKColor? cloth = null) : this(textID, Artwork.Frame("ribbon", cloth ?? Dye.Wine)) { }

    private Ribbon(string textID, Image band) : base(band, [])
    {
        _band = band;
        Node.AddChild(Text = new Caption(textID, Sizes.Ribbon).Fill(90, 8, 90, 24));
    }

    public Caption Text { get; }
    public bool Glints { set => _band.SetGlint(value); }
    public SKColor Cloth { set => _band.Sprite = Artwork.Part("ribbon", value); }

    /// <summary>A title that never changes is given by the id of its text.</summary>
    public static implicit operator Ribbon(string textID) => new(textID);
}

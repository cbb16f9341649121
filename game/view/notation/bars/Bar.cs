namespace VantorGames.HarnockAndZindle.View;

/// <summary>A large bar, 58 high. Its striped part is what an action will use up.</summary>
public sealed class Bar : LiquidBar
{
    private readonly Image _pale, _stripes = new(Artwork.Part("bar_ghost")) { Kind = ImageKind.Tiled };

    public Bar(SKColor liquid) : base("bar", "bar_fill", liquid, new(19, 15, 19, 15))
    {
        _pale = Artwork.Frame("bar_fill", Dye.Pale(liquid));
        Track.AddChild(_pale).ToBack();
        Track.AddChild(_stripes);
        this.Sized(400, 58);
        Ghost = 0;
    }

    public float GhostAlpha { set => _pale.Tint = _stripes.Tint = new(1, 1, 1, value); }

    /// <summary>Where the bar stands before the action that takes it down to its value.</summary>
    public float Ghost
    {
        get;
        set
        {
            field = value;
            Spread(_pale, 0, value);
            Spread(_stripes, Math.Min(Share, value), value);
        }
    }
}

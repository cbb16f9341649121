namespace VantorGames.HarnockAndZindle.View;

/// <summary>A sign by itself. It stands in the middle of its parent until it is placed.</summary>
public sealed class Icon : Image
{
    private const float Faded = 0.3f;

    public Icon(Sign sign, float size = 46) : base(Artwork.Of(sign)) => this.Sized(size, size);

    public Sign Sign { set => Sprite = Artwork.Of(value); }

    /// <summary>For what is not there, or not yet.</summary>
    public bool IsFaded { set => Color = SKColors.White.WithAlpha((byte)(value ? 255 * Faded : 255)); }
}

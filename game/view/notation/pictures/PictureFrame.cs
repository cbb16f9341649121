namespace VantorGames.HarnockAndZindle.View;

/// <summary>A rim of brass round a picture, such as a face.</summary>
public sealed class PictureFrame : Component
{
    private const float RimWidth = 26;

    public PictureFrame(Image picture) => this.With(Artwork.Frame("slot", Dye.Brass).Fill(), picture.Fill(RimWidth));
}

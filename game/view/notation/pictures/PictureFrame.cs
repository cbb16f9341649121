namespace VantorGames.HarnockAndZindle.View;

/// <summary>A rim of brass round a picture, such as a face.</summary>
public sealed class PictureFrame : Component
{
    private const float RimWidth = 12;

    public PictureFrame(Image picture) => this.With(picture.Fill(RimWidth), Artwork.Frame("rim").Fill());
}

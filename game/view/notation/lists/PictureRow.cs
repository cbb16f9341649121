namespace VantorGames.HarnockAndZindle.View;

/// <summary>A name to choose, after its flag or sign.</summary>
public sealed class PictureRow : VantorImageLocaTextItem, IGround
{
    /// <summary>With the gap to the next one.</summary>
    public const float Pitch = 82 + Row.RowGap;

    public PictureRow()
    {
        Row.Dress(this, Pitch - Row.RowGap);
        this.With(Image = new Image { PreserveAspect = true }.At(20, 14, 64, 54), LocaText = new Label());
    }

    public Roles Roles => Roles.OnWood;

    public void Show(Sprite? picture, string name)
    {
        (Image!.Sprite, Image.Enabled) = (picture, picture != null);
        LocaText!.Fill(picture != null ? 100 : 28, 0, 16, 4).Text = name;
    }
}

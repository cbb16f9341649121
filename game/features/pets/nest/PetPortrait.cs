namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A pet before its home, in a rim, with its level at the corner.</summary>
internal sealed class PetPortrait : Component
{
    private readonly Image _background = new() { Color = new SKColorF(0.7f, 0.62f, 0.7f) }, _image = new() { PreserveAspect = true };
    private readonly Badge _level = new(Dye.Denim);

    public PetPortrait()
    {
        (_level.Rect.AnchorMin, _level.Rect.AnchorMax, _level.Rect.Pivot, _level.Rect.Position) = (default, default, default, new(-4));
        this.With(_background.Fill(10), PetLook.Shine().Fill(), _image.Fill(14), Artwork.Frame("rim").Fill(), _level);
    }

    public void Show(int monster, int level, bool isKnown = true)
    {
        MonsterBackgroundSprites.LoadMonsterBackground(_background, monster, (PetType)((monster - MonsterSprites.PetStartIndex) / Pets.OfElement));
        // Only a large frame is worth the large picture.
        if (Rect.Width > 2 * PetView.Width) MonsterSprites.Load(_image, monster);
        else MonsterSprites.LoadMediumPet(_image, monster);
        (_image.Shown, _level.Count) = (isKnown, level);
    }
}

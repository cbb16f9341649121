namespace VantorGames.HarnockAndZindle.View;

/// <summary>A picture whose red, green and blue each stand for a colour that can be chosen.</summary>
public sealed class ColoredImage : Image
{
    public ColoredImage() => Material = new Material("three tints", Effects.ThreeTints);

    public SKColorF Tint1 { get; set => Material.Set("_TintColor1", field = value); } = SKColors.White;
    public SKColorF Tint2 { get; set => Material.Set("_TintColor2", field = value); } = SKColors.White;
    public SKColorF Tint3 { get; set => Material.Set("_TintColor3", field = value); } = SKColors.White;
}

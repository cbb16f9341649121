/*
 * Averages a grid of points from a place's picture and turns the mean brightness into a darkness
 * from 0 to 1, which decides how far the tint leaves white.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>The tint for figures that stand in a painted place: next to none by day, the colour of the place where it is dark.</summary>
public static class SceneLight
{
    private const int Samples = 12;
    private const float Day = 0.66f, Night = 0.3f, MostColour = 0.5f, MostDimming = 0.1f;

    public static SKColorF Of(Sprite place)
    {
        var mean = place.Texture.Read(MeanColour);
        // The floor of 0.01 keeps a wholly black place from dividing by zero in Channel.
        float brightest = Math.Max(0.01f, Math.Max(mean.Red, Math.Max(mean.Green, mean.Blue)));
        float brightness = 0.3f * mean.Red + 0.6f * mean.Green + 0.1f * mean.Blue;
        float darkness = Math.Clamp((Day - brightness) / (Day - Night), 0, 1);
        return new(Channel(mean.Red), Channel(mean.Green), Channel(mean.Blue));

        // A mean of 0.2, 0.1, 0.1 has a brightness of 0.13, so darkness is 1 and the tint about
        // 0.9, 0.675, 0.675.
        float Channel(float value) => (1 - darkness * MostColour * (1 - value / brightest)) * (1 - darkness * MostDimming);
    }

    private static SKColorF MeanColour(SKImage image)
    {
        using var pixels = image.PeekPixels();
        // White counts as full brightness, so a picture whose pixels cannot be reached gives no
        // tint.
        if (pixels == null) return SKColors.White;
        float red = 0, green = 0, blue = 0;
        for (int row = 1; row <= Samples; row++)
            for (int column = 1; column <= Samples; column++)
            {
                SKColorF colour = pixels.GetPixelColor(image.Width * column / (Samples + 1), image.Height * row / (Samples + 1));
                (red, green, blue) = (red + colour.Red, green + colour.Green, blue + colour.Blue);
            }
        const int Count = Samples * Samples;
        return new(red / Count, green / Count, blue / Count);
    }
}

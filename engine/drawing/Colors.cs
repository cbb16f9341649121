/*
 * Arithmetic on all four channels of a colour, alpha included, that does not clamp: a share
 * outside 0 to 1 leads beyond both colours.
 */
namespace VantorGames.Engine.Drawing;

public static class Colors
{
    extension(SKColorF color)
    {
        public SKColorF Times(SKColorF other) =>
            new(color.Red * other.Red, color.Green * other.Green, color.Blue * other.Blue, color.Alpha * other.Alpha);

        /// <summary>0 gives this colour, 1 the other.</summary>
        public SKColorF Mix(SKColorF other, float share) => new(
            float.Lerp(color.Red, other.Red, share), float.Lerp(color.Green, other.Green, share),
            float.Lerp(color.Blue, other.Blue, share), float.Lerp(color.Alpha, other.Alpha, share));
    }
}

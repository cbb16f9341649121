using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tokens;

/// <summary>What the town hangs up in a world that runs faster.</summary>
internal static class SpeedPennants
{
    public static Dictionary<string, Picture> Hurry(bool night) => new()
    {
        ["town_speedserver_overlay_" + (night ? "night" : "day")] = Picture.Part(new(0, 0, TownScene.Width, 330), TownScene.Width, TownScene.Height,
            () => Studio.Figure(TownScene.Width, 330, 33, ink => Pennants(ink, night), TownScene.Width, 0))
    };

    private static void Pennants(Ink ink, bool night)
    {
        for (int rope = 0; rope < 3; rope++)
        {
            var line = Form.Line(rope * 880 - 60, 10, rope * 880 + 380, 150, rope * 880 + 820, 10).Resample(30);
            ink.Stroke(line, 8, Palette.Walnut, 1, 1);
            // Where two ropes meet, the castle and the time that is left are in sight.
            for (int i = 2; i < 6; i++)
            {
                var at = line.Points[i * line.Points.Length / 7];
                Banner(ink, at.X, at.Y + 6, 74, 124, i % 2 == 0 ? Palette.Royal : night ? Palette.Plum : Palette.Brick,
                    i % 2 == 0 ? Sign.Speed : Sign.Hourglass);
            }
        }
    }
}

using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The portal of the town while it leads into the legendary dungeon: horned, and hung with what has come out of it.</summary>
internal static class TownGate
{
    private const float X = TownScene.PortalX, Y = TownScene.PortalY - 126;

    private static readonly SKRectI Area = TownScene.PortalArea;

    public static Picture Of(Entrance theme, bool isNight) => Picture.Part(Area, TownScene.Width, TownScene.Height, () =>
        TownScene.Render(new Piece(Area, (ink, hour) =>
        {
            Street.Portal(ink, hour);
            // The upper ones hang from the horns.
            foreach (int s in Sides)
                ink.Stroke(Form.Line(X + s * 92, Y - 170, X + s * 104, Y - 80), 6, Palette.Walnut, 1, 1);
            foreach (var (i, (x, y)) in new[] { (-112f, 112f), (112, 116), (-104, -50), (104, -56), (66, 134) }.Index())
                using (ink.Posed(X + x, Y + y, i * 23 % 50 - 25, 0.46f))
                    theme.Keepsake(ink, i);
            using (ink.Posed(X, Y - 150, 0, 0.5f))
            {
                foreach (int s in Sides)
                    ink.Horn(Form.Line(s * 60, -10, s * 180, -30, s * 200, -160), 38, Palette.ParchmentDark, 4);
                Regalia.Skull(ink, 1, Palette.Bone, theme.Glow);
            }
        }), new Hour(isNight, Winter: false)));
}

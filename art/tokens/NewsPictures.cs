/*
 * Paints the one picture that stands in for news without their own: a newspaper on a wooden board
 * with things lying about it. Herald works from back to front, so the order of its calls decides
 * what covers what. Everything printed on the page is drawn inside one tilted pose, in coordinates
 * around the middle of the paper. The objects beside it follow in picture coordinates, and the
 * light is set at the end.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tokens;

/// <summary>For news without a picture of their own.</summary>
internal static class NewsPictures
{
    public static readonly Dictionary<string, Picture> News = new()
    {
        ["news_default"] = new(960, 540, () => Studio.Background(960, 540, 31, Palette.Hex(0x9A8A80), Herald, 960)) { IsOpaque = true }
    };

    /// <summary>The paper of the town, with everything that its readers have put on it.</summary>
    private static void Herald(Ink ink, LightMap light)
    {
        // Reaches 10 beyond each side of the 960 by 540 picture, so no bare edge shows; the
        // picture is declared opaque.
        ink.Board(new(new(-10, -10), new(970, -10), new(970, 550), new(-10, 550)), Palette.Hex(0x8A5C3C), Large, 7, 4, 1);
        using (ink.Posed(470, 282, -4))
        {
            // The shadow is the page's box moved 12 to the right and 14 down, and must lie beneath
            // it.
            ink.Fill(Form.Box(-318, -226, 338, 250, 6), Palette.Fade(Palette.Ink, 0.35f));
            ink.Paint(Form.Box(-330, -240, 326, 236, 6).Wobble(3, 4), Palette.Hex(0xEEDDB4), Large);
            ink.Paint(Form.Blob(-240, -214, -240, -214, 240, -214, 240, -214, 262, -186, 240, -158, 240, -158, -240, -158, -240, -158, -262, -186),
                Palette.Brick, Medium);
            foreach (var (x, sign) in new[] { (-150f, Sign.Mail), (-50f, Sign.Town), (50f, Sign.Tavern), (150f, Sign.Gold) })
                GameIcon.On(ink, sign, x, -186, 50);
            // A picture of somebody who was in the way of something.
            ink.Paint(Form.Box(-300, -134, 20, 96, 2), Palette.Hex(0xC8B084), Medium);
            // The hills run past the frame, from x -340 to 60, so they are clipped 4 inside its
            // border.
            using (ink.Within(Form.Box(-296, -130, 16, 92)))
            {
                ink.Paint(Form.Blob(-340, 130, -300, 30, -180, -10, -40, 40, 60, 10, 60, 130), Palette.Hex(0xA08A64), Medium);
                GameIcon.On(ink, Sign.Dungeons, -70, -20, 150);
                Onlooker.Paint(ink, -205, 84, 130, 301, 1);
            }
            for (int column = 0; column < 2; column++)
                for (int i = 0; i < 15; i++)
                {
                    // Columns start at x 44 and 182. Every five lines make a paragraph: the first
                    // is thick like a heading, the last is cut from 116 to 62.
                    float x = 44 + column * 138, y = -128 + i * 23;
                    ink.AddStroke(Form.Line(x, y, x + (i % 5 == 4 ? 62 : 116), y), i % 5 == 0 ? 10 : 5, 1, 1);
                }
            for (int i = 0; i < 5; i++)
                ink.AddStroke(Form.Line(-298, 122 + i * 23, i == 4 ? -120 : 16, 122 + i * 23), 5, 1, 1);
            // Gives the lines gathered above, in the columns and under the picture, their common
            // colour.
            ink.FlushStrokes(Palette.Fade(Palette.Hex(0x5A4438), 0.75f));
            // Drawn after the text, so the faded ring lies over it.
            ink.Contour(Form.Oval(210, 160, 66, 64), 8, Palette.Fade(Palette.Leather, 0.5f));
        }
        GameIcon.On(ink, Sign.Tavern, 838, 160, 190);
        using (ink.Posed(120, 420, 24))
        {
            ink.Paint(Form.Blob(-14, 60, -14, 60, -44, -60, 10, -230, 10, -230, 50, -70, 14, 60, 14, 60), Palette.Cream, Large);
            ink.Stroke(Form.Line(0, 110, 4, -190), 6, Palette.Hex(0x9A8468), 1, 0.4f);
        }
        ink.Paint(Form.Blob(800, 400, 800, 400, 880, 400, 880, 400, 916, 490, 840, 510, 764, 490), Palette.Hex(0x44507E), Large);
        ink.Paint(Form.Oval(840, 398, 44, 14), Palette.Ink, Medium);
        light.Lamp(420, 120, 620, Palette.Hex(0xC8A070), 0.6f);
        light.Gloom(960, 540, 420, 0.5f);
        light.Gloom(0, 540, 320, 0.4f);
    }
}

/*
 * Paints three door pictures once, as static fields: a furred beast filling its doorway, a leaf
 * under chains and a golden lock, and an iron grating. Each passes its drawing to Painted, which
 * moves the origin to the middle of the foot line before running it. Inside the drawings x
 * therefore runs both ways from 0 and heights are negative. Mirrored parts come from loops over s
 * = -1 and 1.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Doors that tell from across the room what is behind them. They stand 10 above the lower edge of a square of 700.</summary>
internal static class DoorLeaves
{
    private const int Size = 700;

    /// <summary>
    /// The side and height of each paw. Arms and paws both read this list, so they stay joined when
    /// a number changes. Static fields are set in textual order, so it must stay above Lair in case
    /// the drawing runs during set-up.
    /// </summary>
    private static readonly (int Side, float Y)[] Grips = [(-1, -230), (1, -290)];

    public static readonly Picture Lair = Painted(ink =>
    {
        Tone fur = Palette.Hex(0x4A3450), paw = Palette.Hex(0x86586C);
        // Everything in this block is held inside the opening, so the body may run past its edges.
        // The order goes from back to front: glow, horns, body, belly, arms, eyes, maw.
        using (ink.Within(Opening()))
        {
            ink.Fill(Opening(), Palette.Hex(0x5A1E2C), Palette.Ember, new(0, -640), new(0, -20));
            foreach (int s in new[] { -1, 1 })
                ink.Horn(Form.Line(s * 70, -440, s * 128, -480, s * 104, -556), 26, Palette.Shade(Palette.Bone));
            ink.Paint(Form.Blob(-104, 40, -150, -220, -124, -420, 0, -484, 124, -420, 150, -220, 104, 40).Tufts(2, 44, 20, 0, 0.4f), fur, Large);
            ink.Paint(Form.Oval(0, -20, 74, 84).Tufts(3, 30, 12, 0, 0.5f), fur.Lighter(0.25f), Finish.Bare);
            foreach (var (s, y) in Grips)
                ink.Limb(fur, 40, 44, 4, s * 100, y + 150, s * 160, y + 110, s * 200, y + 40);
            foreach (int s in new[] { -1, 1 })
            {
                ink.Glow(s * 64, -340, 110, Palette.Ember, 0.5f);
                // The eyes differ in size, 40 on the left and 48 on the right.
                ink.Eye(s * 64, -340, 44 + s * 4, Palette.Ember, fur, 0.3f, -s * 20, 0, 0.15f, slit: true);
            }
            ink.Maw(Form.Blob(-128, -262, -128, -262, 0, -232, 128, -270, 128, -270, 84, -160, 0, -128, -84, -160), 6, 5, 38);
        }
        // The paws come after the opening's limit has ended, so they can lie over the frame at x =
        // -180 and 180. Three toes step down by 44 and spread by -10, 0 and 10 degrees, with s
        // mirroring them. Each claw is drawn before its toe, which covers the root.
        foreach (var (s, y) in Grips)
            for (int i = 0; i < 3; i++)
                using (ink.Posed(s * 180, y + i * 44, s * (i - 1) * 10, s, 1))
                {
                    ink.Horn(Form.Line(50, 0, 84, 4, 108, 30), 15, Palette.Bone, 0);
                    ink.Paint(Form.Oval(20, 0, 46, 23, 0.3f), paw, Medium);
                }
    });

    public static readonly Picture GoldenLock = Painted(ink =>
    {
        Leaf(ink, Palette.Hex(0x8A3A48), Palette.Gold);
        // Two chains cross at -28 and 28 degrees, each of eleven links 42 apart. Even links are 17
        // high and odd ones 5, so they seem to turn face on and edge on by turns.
        foreach (int s in new[] { -1, 1 })
            using (ink.Posed(0, -330, s * 28))
                for (int i = -5; i <= 5; i++)
                {
                    var link = Form.Oval(i * 42, 0, 27, i % 2 == 0 ? 17 : 5, 0.4f);
                    ink.Contour(link, 17);
                    // This narrower line over the 17 wide one leaves 4.5 of the darker rim showing
                    // on both sides.
                    ink.Contour(link, 8, Palette.Steel);
                }
        ink.Glow(0, -250, 260, Palette.Candle, 0.35f);
        // The shackle ends at y = -290, below the body's top at -318, so the body must be painted
        // after it to hide the ends.
        ink.Metal(Form.Ribbon(Form.Line(-56, -290, -56, -360, 0, -410, 56, -360, 56, -290), _ => 16), Palette.Gold, Large);
        var body = Form.Blob(-104, -318, -104, -318, 104, -318, 104, -318, 108, -210, 0, -128, 0, -128, -108, -210);
        ink.Metal(body, Palette.Gold, new(7, 18, 7, 0));
        ink.Contour(body.Scale(0.8f, 0.78f, 0, -236), 4, Palette.Bronze);
        ink.Fill(Form.Oval(0, -256, 22, 22), Palette.Ink);
        ink.Fill(Form.Poly(-8, -250, 8, -250, 18, -192, -18, -192), Palette.Ink);
        foreach (var (x, y, size) in new[] { (-96f, -316f, 44f), (92, -190, 28), (120, -470, 22) })
            ink.Spark(x, y, size, Palette.Cream);
    });

    public static readonly Picture Portcullis = Painted(ink =>
    {
        // Five bars stand from x = -260 to 260 with their points on the foot line. They begin at
        // -700, 10 above the picture's top edge, so no upper end shows.
        for (int i = -2; i <= 2; i++)
            using (ink.Posed(i * 130, 0))
                ink.Metal(Form.Poly(-13, -700, 13, -700, 13, -60, 22, -60, 0, 0, -22, -60, -13, -60), Palette.Iron, Medium);
        foreach (float y in new[] { -560f, -150 })
        {
            ink.Metal(Form.Box(-360, y - 17, 360, y + 17), Palette.Iron, Medium);
            for (int i = -2; i <= 2; i++)
                ink.Rivet(i * 130, y, 11, Palette.Steel);
        }
        GameIcon.On(ink, Sign.Lock, 0, -150, 220);
    });

    private static Picture Painted(Action<Ink> paint) => Picture.Square(Size, size => Studio.Figure(size, 3, ink =>
    {
        // Size / 2 is a whole 350. The foot line lies at y = 690, and the frame is undone once
        // paint returns.
        using (ink.Posed(Size / 2, Size - 10))
            paint(ink);
    }, Size, 4));

    private static void Leaf(Ink ink, Tone wood, Tone metal)
    {
        // Held until the method returns, so boards, bands and shadow are all kept to the opening.
        // The caller can then draw past it again.
        using var _ = ink.Within(Opening());
        for (int i = 0; i < 5; i++)
        {
            // Five boards of 80 cover -200 to 200, and the odd ones are a quarter darker.
            float x = -200 + i * 80;
            ink.Board(new Patch(new(x, -640), new(x + 80, -640), new(x + 80, 10), new(x, 10)).Turned, wood.Darker(i % 2 * 0.25f), Medium, 4, 2, 1);
        }
        foreach (float y in new[] { -490f, -84 })
        {
            ink.Metal(Form.Box(-210, y - 22, 210, y + 22, 4), metal, Medium);
            for (int i = -2; i <= 2; i++)
                ink.Rivet(i * 76, y, 10, metal.Lighter(0.5f));
        }
        // The arch throws its shadow into the opening.
        ink.Stroke(Bow(DoorHalf, DoorHeight).Move(14, 16), 44, Palette.Fade(Gloom, 0.45f), 1, 0.4f);
    }
}

/*
 * Builds the day and night pictures of one gate under the keys portal_day and portal_night. Both
 * run the same Paint and differ in the tint of the layer and the strength of the lamp, so a change
 * of shape belongs in Paint. The positions derive from the portal in TownScene, and the gate
 * follows if that moves.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>The top of the lift, where it has broken through the square of the town in place of the usual portal.</summary>
internal static class TownGate
{
    private const float X = TownScene.PortalX - 8, Y = TownScene.PortalY + 6, Half = 82, Lintel = Y - 244;

    private static readonly SKRectI Area = TownScene.PortalArea;
    private static readonly Tone Iron = Palette.Hex(0x6C6478);

    /// <summary>
    /// Reading this makes a new dictionary and calls Gate twice, each time.
    /// </summary>
    public static Dictionary<string, Picture> All => new() { ["portal_day"] = Gate(isNight: false), ["portal_night"] = Gate(isNight: true) };

    private static Picture Gate(bool isNight) => Picture.Part(Area, TownScene.Width, TownScene.Height,
        () => Studio.Layer(Area, 9, isNight ? LightMap.Moonlight : Palette.Hex(0x8A8276), Paint,
            light => light.Lamp(X, Y - 140, 320, Palette.Ember, isNight ? 0.8f : 0.2f)));

    private static void Paint(Ink ink)
    {
        ink.CastShadow(X, Y, 130, 24, 0.5f);
        ink.Paint(Form.Box(X - Half, Lintel, X + Half, Y), Palette.Hex(0x4A1C2A), Fine);
        for (int bar = -2; bar <= 2; bar++)
            ink.Paint(Form.Box(X + bar * 28 - 4, Lintel, X + bar * 28 + 4, Y), Iron, Finish.Bare);
        foreach (int side in Sides)
            using (ink.Posed(X, 0, 0, side, 1))
            {
                ink.Horn(Form.Line(34, Lintel - 44, 72, Lintel - 60, 76, Lintel - 104), 13, Palette.Bone, 3);
                ink.Paint(Form.Box(Half - 10, Lintel, Half + 16, Y), Iron, Fine);
                foreach (float y in (float[])[Lintel + 44, Y - 40])
                    ink.Paint(Form.Box(Half - 14, y, Half + 20, y + 13, 4), Palette.Gold, Finish.Flat);
            }
        ink.Paint(Form.Oval(X, Lintel - 10, 54, 56), Palette.Gold, Fine);
        ink.Paint(Form.Oval(X, Lintel - 10, 42, 44), Palette.Cream, Finish.Bare);
        ink.Stroke(Form.Line(X, Lintel - 16, X + 26, Lintel - 42), 9, Palette.Wine, 1);
        // The beam covers the middle of the disc and the lower end of the hand, which starts at
        // Lintel - 16, just under the beam's top at Lintel - 18.
        ink.Paint(Form.Box(X - Half - 26, Lintel - 18, X + Half + 26, Lintel + 16, 6), Palette.Wine, Fine);
        for (int rivet = -3; rivet <= 3; rivet++)
            ink.Rivet(X + rivet * 30, Lintel - 1, 6, Palette.Gold);
        for (int i = 0; i < 6; i++)
            ink.Paint(Form.Oval(X - 100 + i * 40, Y + 4 + i % 2 * 9, 23, 14, 0.3f).Wobble(i, 3, 14), Palette.Stone, Fine);
    }
}

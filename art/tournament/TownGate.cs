using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>The top of the lift, where it has broken through the square of the town in place of the usual portal.</summary>
internal static class TownGate
{
    private const float X = 2204, Y = 990, CageScale = 0.27f;

    private static readonly SKRectI GateArea = new(2040, 640, 2370, 1030), BoyArea = new(1990, 850, 2130, 1040);

    public static Dictionary<string, Picture> All => new()
    {
        ["portal_day"] = Part(GateArea, isNight: false, Gate), ["portal_night"] = Part(GateArea, isNight: true, Gate),
        ["special/0"] = Part(BoyArea, isNight: false, Boy), ["special_night/0"] = Part(BoyArea, isNight: true, Boy)
    };

    private static Picture Part(SKRectI area, bool isNight, Action<Ink> paint) => Picture.Part(area, TownScene.Width, TownScene.Height,
        () => Studio.Layer(area, 9, Palette.Hex(isNight ? 0x565688u : 0x8A8276u), paint,
            light => light.Lamp(X, Y - 140, 320, Palette.Ember, isNight ? 0.8f : 0.25f)));

    private static void Gate(Ink ink)
    {
        ink.CastShadow(X, Y, 160, 26, 0.5f);
        using (ink.Posed(X - Lift.Width * CageScale / 2, Y - Lift.Height * CageScale, 0, CageScale))
        {
            ink.Fill(Form.Box(94, 222, 854, 1152), Palette.Hex(0x2E1626));
            for (int bar = 0; bar < 7; bar++)
                ink.Fill(Form.Box(140 + bar * 108, 222, 160 + bar * 108, 1152), Palette.Hex(0x4A2A38));
            Lift.Cage(ink);
        }
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(X - 132 + i * 44, Y + 4 + i % 2 * 9, 24, 14, 0.3f).Wobble(i, 3, 14), Palette.Stone, Fine);
    }

    private static void Boy(Ink ink)
    {
        using var _ = ink.Posed(2062, 1026, 0, 0.21f);
        Staff.LiftBoy(ink);
    }
}

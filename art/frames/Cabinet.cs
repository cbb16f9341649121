namespace VantorGames.Art.Frames;

/// <summary>The piece of furniture at the left of every screen: a recess for the hero, drawers, and a shelf for the tools.</summary>
internal static class Cabinet
{
    public const int Width = 560, Height = 1440;

    public static SKImage Render() => Studio.Background(Width, Height, 7, Palette.Hex(0x7C7278), Paint, Width);

    private static void Paint(Ink ink, LightMap light)
    {
        Tone wood = Palette.Hex(0x5B3A27), moulding = Palette.Hex(0x7A4E30);
        for (int i = 0; i < 5; i++)
            ink.Board(new Patch(new(i * 112, 0), new(i * 112 + 112, 0), new(i * 112 + 112, Height), new(i * 112, Height)).Turned,
                wood.Lighter(i % 2 * 0.08f),
                new(4, 5, 2, 0), 5, 1.5f, i % 2);
        foreach (float y in new[] { 336f, 1254f })
        {
            ink.Board(new(new(0, y), new(548, y), new(548, y + 20), new(0, y + 20)), moulding, new(4, 6, 3, 0), 2, 1);
            ink.Stroke(Form.Line(10, y + 10, 538, y + 10), 3.4f, Palette.Brass, 1, 1);
        }
        // A post with brass bands closes the cabinet towards the stage.
        ink.Board(new Patch(new(534, 0), new(Width, 0), new(Width, Height), new(534, Height)).Turned, moulding, new(5, 7, 3, 0), 3, 1);
        foreach (float y in new[] { 40f, 336f, 796f, 1254f, 1390f })
        {
            ink.Paint(Form.Box(530, y, 564, y + 20, 3), Palette.Brass, new(3.4f, 5, 2, 0));
            ink.Rivet(547, y + 10, 5, Palette.Gold);
        }
        light.Gloom(0, Height, 700, 0.5f);
        light.Gloom(Width, 0, 300, 0.25f);
        light.Lamp(200, 120, 560, Palette.Hex(0xB08858), 0.45f);
    }
}

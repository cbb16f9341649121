namespace VantorGames.Art.Arms;

/// <summary>What only coats of arms bear, on the 128-unit ground of the signs. Only light and dark count: a guild's colour dyes it.</summary>
internal static class Drolleries
{
    private static readonly Finish Large = new(3.6f, 9, 2.8f, 0), Part = new(3.2f, 6, 2, 0);

    /// <summary>It is up all night, so it has its nightcap on.</summary>
    public static void Moon(Ink ink)
    {
        ink.Paint(Form.Blob(78, 22, 46, 18, 20, 40, 14, 74, 32, 106, 66, 120, 100, 112, 100, 112, 80, 104, 74, 92, 82, 84, 74, 78, 94, 66, 94, 66,
            76, 52, 78, 40), Palette.Cream, Large);
        ink.Fill(Form.Oval(62, 56, 5, 7), Palette.Ink);
        ink.Stroke(Form.Line(54, 42, 62, 38, 70, 42), 4, Palette.Ink, 1, 1);
        ink.Stroke(Form.Line(78, 86, 64, 92, 52, 84), 4.4f, Palette.Ink, 1, 1);
        ink.Paint(Form.Blob(16, 46, 16, 46, 26, 16, 54, 4, 86, 6, 114, 24, 114, 24, 94, 24, 86, 34, 86, 34, 48, 30), Palette.Denim, Large);
        ink.Paint(Form.Ribbon(Form.Line(16, 48, 46, 32, 86, 34), _ => 7), Palette.Linen, Part);
        ink.Paint(Form.Oval(115, 30, 10, 10), Palette.Cream, Part);
    }

    public static void Duck(Ink ink)
    {
        ink.Paint(Form.Blob(22, 86, 40, 70, 66, 74, 90, 70, 118, 46, 118, 46, 118, 88, 94, 114, 54, 116, 28, 106), Palette.Gold, Large);
        ink.Paint(Form.Oval(48, 42, 29, 28), Palette.Gold, Large);
        ink.Paint(Form.Blob(26, 42, 12, 42, 4, 52, 12, 60, 30, 58, 34, 50), Palette.Brick, Part);
        ink.Fill(Form.Oval(44, 34, 6, 8), Palette.Ink);
        ink.Paint(Form.Blob(56, 88, 76, 82, 102, 80, 102, 80, 94, 98, 72, 102), Palette.Cream, Part);
    }

    /// <summary>A toe looks out of it.</summary>
    public static void Sock(Ink ink)
    {
        ink.Paint(Form.Blob(50, 16, 50, 16, 100, 16, 100, 16, 100, 62, 108, 92, 88, 114, 44, 120, 14, 112, 10, 90, 34, 78, 52, 62),
            Palette.Linen, Large);
        foreach (float y in (float[])[42, 56])
            ink.Fill(Form.Box(54, y, 98, y + 6), Palette.Wine);
        ink.Fill(Form.Oval(26, 98, 13, 11), Palette.Ink);
        ink.Paint(Form.Oval(21, 98, 10, 8), Palette.Cream, Part);
        ink.Paint(Form.Box(76, 82, 98, 104, 3).Turn(12, 87, 93), Palette.Brick, Part);
        ink.Paint(Form.Box(44, 8, 106, 32, 6), Palette.Brick, Part);
    }

    /// <summary>A hand mirror with a crack. The pale shards of the game's sign would vanish in a single colour.</summary>
    public static void Mirror(Ink ink)
    {
        ink.Paint(Form.Box(54, 84, 74, 122, 8), Palette.Walnut, Part);
        ink.Paint(Form.Oval(64, 50, 44, 44), Palette.Brass, Large);
        ink.Paint(Form.Oval(64, 50, 31, 31), Palette.Slate, Part);
        ink.Stroke(Form.Line(52, 24, 62, 46, 54, 58, 70, 78), 4, Palette.Cream, 1, 1);
    }
}

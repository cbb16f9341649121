namespace VantorGames.Art.Battlefields;

/// <summary>They circle over the arena, and have the best seats.</summary>
internal static class Swallows
{
    public const int Frames = 48;

    private const int SceneWidth = 2560, SceneHeight = 1440, BeatsPerRound = 8;

    private static readonly SKRectI Sky = SKRectI.Create(960, 24, 520, 150);

    /// <summary>The middle and the reach of each round, how far it has come at first, and the size of the bird.</summary>
    private static readonly (float X, float Y, float Reach, float Ahead, float Size)[] Birds =
        [(200, 66, 150, 0, 30), (250, 84, 130, 0.12f, 24), (380, 56, -96, 0.55f, 20)];

    public static Picture Flight(int frame) => Picture.Part(Sky, SceneWidth, SceneHeight, () => Studio.Figure(Sky.Width, Sky.Height, 5, ink =>
    {
        foreach (var bird in Birds)
        {
            float time = frame / (float)Frames + bird.Ahead;
            var (near, side) = MathF.SinCos(time * MathF.Tau);
            using (ink.Posed(bird.X + bird.Reach * side, bird.Y + 26 * near, 18 * side * MathF.Sign(bird.Reach)))
                Paint(ink, bird.Size * (1 + 0.18f * near), MathF.Sin(time * BeatsPerRound * MathF.Tau));
        }
    }, Sky.Width, 0, grain: false));

    /// <param name="beat">From -1, with the wings down, to 1.</param>
    private static void Paint(Ink ink, float size, float beat)
    {
        var feathers = Palette.Hex(0x3A3450);
        foreach (int side in Sides)
        {
            var wing = Form.Line(0, 0, side * size * 0.45f, -size * (0.2f + 0.2f * beat), side * size, -size * 0.45f * beat);
            ink.Fill(Form.Ribbon(wing.Resample(12), along => size * (0.13f - 0.115f * along)), feathers);
            ink.Fill(Form.Poly(0, 0, side * size * 0.2f, size * 0.5f, 0, size * 0.26f), feathers);
        }
        ink.Fill(Form.Oval(0, 0, size * 0.14f, size * 0.22f), feathers);
    }
}

/*
 * Lets 18 scraps of paper fall in an endless loop over the area it fills. Show gives them their
 * pictures, and Frame works out each place from the clock and the index alone, so no state is kept
 * between frames.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Coloured paper that comes down over a painting without end.</summary>
internal sealed class FallingScraps : Component, IFrameStep
{
    private const int Count = 18, StepsPerSecond = 20;
    private const float Left = 420, Width = 1720, Height = 1160, Golden = 0.618034f;

    private static readonly SKColor[] Colours = [new(0xFFE04858), new(0xFF48A8C8), new(0xFFF0B838), new(0xFF78C060), new(0xFFC888E8)];

    private readonly Image[] _scraps = [.. Enumerable.Range(0, Count).Select(i => new Image { Color = Colours[i % Colours.Length] })];

    public FallingScraps() => this.Fill().With([.. _scraps.Select(scrap => scrap.Node)]);

    public void Show(Sprite flat, Sprite curled)
    {
        foreach (var (i, scrap) in _scraps.Index()) scrap.Sprite = i % 3 == 0 ? curled : flat;
    }

    public void Frame()
    {
        // Time moves in steps of 1/20 s, which makes the motion slightly jerky like the other
        // painted effects.
        float time = MathF.Floor((float)Clock.GameTime * StepsPerSecond) / StepsPerSecond;
        for (int i = 0; i < Count; i++)
        {
            // Share of the fall, from 0 at the top to 1, taking 7 to 10 s. Scrap 5 needs 8 s and
            // starts at 0.85, so at time 0 it is at 986 and after 1.2 s it begins again at the
            // top.
            float way = (time / (7 + i % 4) + i * 0.37f) % 1;
            _scraps[i].Around(Left + i * Golden % 1 * Width + 50 * MathF.Sin(time * 1.7f + i), way * Height, i % 3 == 0 ? 56 : 36);
            _scraps[i].Rect.Turn = time * 90 + i * 50;
        }
    }
}

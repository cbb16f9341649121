/*
 * Loops a fixed set of images along the height of a painting, each starting again once its way is
 * done. Frame works out every place from the game time and the index of the thing, so nothing is
 * carried over from step to step. The two factories differ in count, look, speed and the sign of
 * the seconds, which decides between sinking and rising.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Small things that sink or rise over a painting without end.</summary>
internal sealed class Drift : Component, IFrameStep
{
    private const int StepsPerSecond = 20;
    private const float Left = 380, Width = 1800, Height = 1160, Golden = 0.618034f;

    private static readonly SKColor[] Paper = [new(0xFFE04858), new(0xFF48A8C8), new(0xFFF0B838), new(0xFF78C060), new(0xFFC888E8)];

    private readonly Image[] _things;
    private readonly float _seconds, _degreesPerSecond;

    /// <param name="seconds">For the whole way; below 0 they rise.</param>
    private Drift(int count, Func<int, Image> make, float seconds, float degreesPerSecond)
    {
        (_things, _seconds, _degreesPerSecond) = ([.. Enumerable.Range(0, count).Select(make)], seconds, degreesPerSecond);
        this.Fill().With([.. _things.Select(thing => thing.Node)]).Enabled = false;
        Node.Add(new Pace(StepsPerSecond, this));
    }

    /// <summary>It has no pictures until it is shown some.</summary>
    public static Drift Confetti() => new(18, i => new Image { Color = Paper[i % Paper.Length] }.Sized(48, 48), seconds: 7, degreesPerSecond: 90);

    public static Drift Fireflies() =>
        new(10, _ => new Image(Artwork.Particle("glow")) { Color = new SKColor(0xFFFFE8A0) }.Sized(30, 30), seconds: -22, degreesPerSecond: 0);

    public void Show(params Sprite[] pictures)
    {
        // Pictures are dealt out in turn and repeat when there are fewer than things, so at least
        // one must be given.
        foreach (var (i, thing) in _things.Index()) thing.Sprite = pictures[i % pictures.Length];
    }

    public void Frame()
    {
        float time = (float)Clock.GameTime;
        for (int i = 0; i < _things.Length; i++)
        {
            var thing = _things[i];
            // The share of the way done, from 0 up to 1. With 7 seconds the things take 7, 7.98,
            // 8.96 and 9.94 seconds by turns, and 0.37 of a way lies between the starts of
            // neighbours, so they do not move in rows.
            float way = (time / (MathF.Abs(_seconds) * (1 + i % 4 * 0.14f)) + i * 0.37f) % 1;
            // Steps of the golden ratio spread the columns without clumps: things 0, 1, 2 and 3
            // stand at 0, 0.618, 0.236 and 0.854 of the width, before the sway of 50 to either
            // side.
            thing.Around(Left + i * Golden % 1 * Width + 50 * MathF.Sin(time * 1.2f + i), (_seconds < 0 ? 1 - way : way) * Height, thing.Rect.Width);
            (thing.Rect.Turn, thing.Color) = (_degreesPerSecond * (time + i), thing.Color.WithAlpha(Math.Min(1, 4 * Ease.Arc(way))));
        }
    }
}

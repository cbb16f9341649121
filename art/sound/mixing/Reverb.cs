/*
 * Adds reverberation to a stereo pair, one block at a time. Run puts the sends into _left and
 * _right, lets AnswerWalls add single echoes from them and AnswerTank feed the circulating lines,
 * then rewinds every Delay so that the block becomes the past. That past outlives the call, which
 * is how Mixdown.Finish lets a loop begin with its own end still ringing. One instance therefore
 * serves one signal, and its calls must follow the order of time.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Mixing;

/// <summary>
/// A space at work: first answers from the walls, then eight delay lines that feed each other. Every delay is longer than a
/// vector, so eight samples are computed at once, and the walls' dullness is a short average instead of a recursive filter.
/// </summary>
internal sealed class Reverb
{
    private const int Lines = 8, Spreaders = 3, Block = 1024, Reach = 8;
    private static readonly float[] LineShares = [1, 0.917f, 0.841f, 0.763f, 0.689f, 0.617f, 0.551f, 0.479f];
    private static readonly float[] SpreadSeconds = [0.0047f, 0.0033f, 0.0021f];

    private readonly Delay[] _tank = new Delay[Lines], _spread = new Delay[2 * Spreaders];
    private readonly Delay _left, _right;
    private readonly Vector<float>[] _bounce = new Vector<float>[3 * Lines];
    private readonly (int Delay, Vector<float> Left, Vector<float> Right)[] _walls;

    public Reverb(Space space)
    {
        for (int line = 0; line < Lines; line++)
        {
            // Setting the lowest bit makes every length odd, so no two lines share a factor of 2
            // and their echoes coincide less often. In Space.Room at 48 kHz the last line comes to
            // 529 samples, about 11 ms.
            int length = Audio.Samples(space.Longest * LineShares[line]) | 1;
            _tank[line] = new Delay(length);
            // Shares of the average 1 4 6 4 1, which takes the top off without delaying the rest.
            float keep = MathF.Exp(-Audio.DecayRate(space.Seconds) * length / Audio.Rate), dull = space.Dullness * LineShares[line];
            // The five weights of a line sum to keep whatever dull is, so low tones lose only the
            // decay, while the highest frequency is left with keep * (1 - dull). This needs dull
            // between 0 and 1.
            _bounce[3 * line] = Vector.Create(keep * (1 - dull * 10 / 16));
            _bounce[3 * line + 1] = Vector.Create(keep * dull * 4 / 16);
            _bounce[3 * line + 2] = Vector.Create(keep * dull / 16);
        }
        // Even places serve the left side and odd ones the right, matching the stride in Spread.
        // The factor 1.13 keeps the two sides from smearing alike.
        for (int i = 0; i < _spread.Length; i++)
            _spread[i] = new Delay(Audio.Samples(SpreadSeconds[i / 2] * (i % 2 == 0 ? 1 : 1.13f)));
        // The two gains add up to wall.Gain: 0.34 at pan -0.6 gives 0.231 left and 0.109 right.
        _walls = [.. space.Walls.Select(wall => (Audio.Samples(wall.Seconds),
            Vector.Create(0.5f * wall.Gain * (1 - 0.6f * wall.Pan)), Vector.Create(0.5f * wall.Gain * (1 + 0.6f * wall.Pan))))];
        // The tank hears the sends after this many samples, but a wall may look back further, so
        // the memory is sized for the longer of the two. Walls must not be empty, as Max would
        // throw.
        int first = Math.Max(Lanes.Width, Audio.Samples(space.Delay));
        (_left, _right) = (new Delay(first, _walls.Max(wall => wall.Delay)), new Delay(first, _walls.Max(wall => wall.Delay)));
    }

    /// <summary>Adds the answer of the space to what is sent into it. All lengths are whole vectors.</summary>
    public void Run(ReadOnlySpan<float> sendLeft, ReadOnlySpan<float> sendRight, Span<float> left, Span<float> right)
    {
        for (int start = 0; start < sendLeft.Length; start += Block)
        {
            int count = Math.Min(Block, sendLeft.Length - start);
            // The whole block goes in before anything is read, because a wall delay shorter than
            // the block reaches into the block itself.
            sendLeft.Slice(start, count).CopyTo(_left.Next);
            sendRight.Slice(start, count).CopyTo(_right.Next);
            AnswerWalls(left.Slice(start, count), right.Slice(start, count));
            AnswerTank(left.Slice(start, count), right.Slice(start, count));
            _left.Rewind(count);
            _right.Rewind(count);
            foreach (var delay in _tank)
                delay.Rewind(count);
            foreach (var delay in _spread)
                delay.Rewind(count);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AnswerWalls(Span<float> left, Span<float> right)
    {
        foreach (var (delay, gainLeft, gainRight) in _walls)
        {
            ReadOnlySpan<float> fromLeft = _left.Past(delay), fromRight = _right.Past(delay);
            for (int at = 0; at < left.Length; at += Lanes.Width)
            {
                var sound = Lanes.Load(fromLeft, at) + Lanes.Load(fromRight, at);
                Lanes.Store(Vector.MultiplyAddEstimate(sound, gainLeft, Lanes.Load(left, at)), left, at);
                Lanes.Store(Vector.MultiplyAddEstimate(sound, gainRight, Lanes.Load(right, at)), right, at);
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AnswerTank(Span<float> left, Span<float> right)
    {
        // This is 1 / sqrt(8), which makes the three rounds of sums and differences below keep the
        // energy unchanged. The decay then rests on _bounce alone; a larger value could let the
        // tank grow without end.
        var even = Vector.Create(0.35355339f);
        var half = Vector.Create(0.5f);
        for (int at = 0; at < left.Length; at += Lanes.Width)
        {
            // Steps must run in order of time: a line shorter than the block reads back what
            // earlier steps of this same block have written.
            Vector<float> inLeft = Spread(at, 0, _left.Read(at)), inRight = Spread(at, 1, _right.Read(at));
            Vector<float> a = Bounce(at, 0), b = Bounce(at, 1), c = Bounce(at, 2), d = Bounce(at, 3);
            Vector<float> e = Bounce(at, 4), f = Bounce(at, 5), g = Bounce(at, 6), h = Bounce(at, 7);
            Lanes.Store(Vector.MultiplyAddEstimate(a - c + e - g, half, Lanes.Load(left, at)), left, at);
            Lanes.Store(Vector.MultiplyAddEstimate(b - d + f - h, half, Lanes.Load(right, at)), right, at);

            // Every line hears every other one, half of them upside down.
            (a, b, c, d, e, f, g, h) = (a + b, a - b, c + d, c - d, e + f, e - f, g + h, g - h);
            (a, b, c, d, e, f, g, h) = (a + c, b + d, a - c, b - d, e + g, f + h, e - g, f - h);
            // The third round of sums and differences is done inside these eight writes. The left
            // send enters the even lines and the right send the odd ones.
            _tank[0].Write(at, Vector.MultiplyAddEstimate(a + e, even, inLeft));
            _tank[1].Write(at, Vector.MultiplyAddEstimate(b + f, even, inRight));
            _tank[2].Write(at, Vector.MultiplyAddEstimate(c + g, even, inLeft));
            _tank[3].Write(at, Vector.MultiplyAddEstimate(d + h, even, inRight));
            _tank[4].Write(at, Vector.MultiplyAddEstimate(a - e, even, inLeft));
            _tank[5].Write(at, Vector.MultiplyAddEstimate(b - f, even, inRight));
            _tank[6].Write(at, Vector.MultiplyAddEstimate(c - g, even, inLeft));
            _tank[7].Write(at, Vector.MultiplyAddEstimate(d - h, even, inRight));
        }
    }

    /// <summary>Smears a blow into many, without colouring it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Vector<float> Spread(int at, int side, Vector<float> sound)
    {
        var amount = Vector.Create(0.62f);
        for (int i = side; i < 2 * Spreaders; i += 2)
        {
            var old = _spread[i].Read(at);
            // An all-pass step: it spreads energy in time but leaves the level of each frequency
            // alone. A single 1 comes out as -0.62 at once, 0.616 one delay later, then 0.382 and
            // so on. The amount must stay below 1 for this to die away.
            var inside = Vector.MultiplyAddEstimate(amount, old, sound);
            _spread[i].Write(at, inside);
            sound = old - amount * inside;
        }
        return sound;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Vector<float> Bounce(int at, int line)
    {
        var tank = _tank[line];
        // Reading two samples ahead means that a line must be at least two samples longer than a
        // vector, or it would read places not yet written.
        var near = tank.Read(at - 1) + tank.Read(at + 1);
        var far = tank.Read(at - 2) + tank.Read(at + 2);
        return Vector.MultiplyAddEstimate(tank.Read(at), _bounce[3 * line],
            Vector.MultiplyAddEstimate(near, _bounce[3 * line + 1], far * _bounce[3 * line + 2]));
    }

    /// <summary>The recent past of a signal in one straight piece of memory, with room for one block of its future.</summary>
    private sealed class Delay(int length, int longest = 0)
    {
        /// <summary>
        /// _longest is where the current block begins, and _back is the place length samples before
        /// it. Reach keeps _back at 8 or more, so reading at - 2 stays inside the memory.
        /// </summary>
        private readonly int _longest = Math.Max(length, longest) + Reach, _back = Math.Max(length, longest) + Reach - length;
        private readonly float[] _memory = new float[Math.Max(length, longest) + 2 * Reach + Block];

        public Span<float> Next => _memory.AsSpan(_longest);

        public ReadOnlySpan<float> Past(int delay) => _memory.AsSpan(_longest - delay);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Vector<float> Read(int at) => Lanes.Load(_memory, _back + at);

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public void Write(int at, Vector<float> sound) => Lanes.Store(sound, _memory, _longest + at);

        /// <summary>
        /// Keeps the newest _longest samples as the past of the next block. Array.Copy copes with
        /// the overlap, and count must be the length of the block just processed.
        /// </summary>
        public void Rewind(int count) => Array.Copy(_memory, count, _memory, 0, _longest);
    }
}

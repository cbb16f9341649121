/*
 * Draws the parts that join on to a body: TailAt, WingsAt and ShellAt are called by the poses,
 * which give the place and size, while the pet's Tail and Back decide the shape. A kind that has
 * no case draws nothing, so a pose can call them without asking first what the pet has. Each works
 * in its own pose, with 0, 0 at the joint, and the caller's order decides whether the body hides
 * that joint.
 */
namespace VantorGames.Art.Pets;

/// <summary>Tails, wings and shells.</summary>
internal sealed partial class Cubs
{
    /// <summary>It grows from this point to the upper right.</summary>
    private void TailAt(float x, float y, float size = 1, float degrees = 0)
    {
        // A positive angle would tip a fan sideways, so it is turned right over and hangs down:
        // Fly asks for 34 and a fan gets 180.
        using var _ = _ink.Posed(x, y, _cub.Tail == Tail.Fan && degrees > 0 ? 180 : degrees, size);
        // The cord of Flame and Spade, whose width goes from 20 at t = 0 to 9 at t = 1. Its end at
        // 122, -70 is where the flame or the blade is set.
        var cord = Form.Ribbon(Form.Line(-10, 4, 70, 14, 116, -20, 122, -70), t => 20 - 11 * t);
        var brush = Form.Blob(-10, 20, 96, 20, 156, -64, 134, -184, 134, -184, 80, -126, 50, -50);
        switch (_cub.Tail)
        {
            case Tail.Thin:
                _ink.Limb(_coat, 15, 12, 0, -16, 4, 80, 10, 126, -44, 100, -110, 136, -156);
                break;
            case Tail.Flame:
                _ink.Paint(cord, _coat, Part);
                Crests.Fire(_ink, 124, -56, 1);
                break;
            case Tail.Spade:
                _ink.Paint(cord, _coat, Part);
                _ink.Paint(Form.Poly(126, -134, 160, -58, 122, -70, 86, -58), _trim, Part);
                break;
            case Tail.Brush or Tail.Ringed:
                _ink.Paint(brush, _coat, Body);
                using (_ink.Within(brush))
                    for (int i = 0; i < (_cub.Tail == Tail.Ringed ? 3 : 1); i++)
                        _ink.Stroke(Form.Line(30, -190 + i * 66, 110, -156 + i * 66, 190, -150 + i * 78), i == 0 ? 84 : 30, _trim.Base, 1, 1);
                // The bands cover part of the line that came with the brush.
                _ink.Contour(brush, 6);
                break;
            case Tail.Plume:
                _ink.Paint(Form.Blob(-10, 20, 90, 10, 140, -70, 126, -130, 164, -150, 150, -220, 70, -236, 20, -170, 44, -70)
                    .Tufts(_index, 34, 12), _trim, Body);
                _ink.Stroke(Form.Line(60, -10, 90, -90, 72, -160, 116, -190), 9, _trim.Dark);
                break;
            case Tail.Curl:
                _ink.Limb(_coat, 12, 9, 0, -10, 0, 60, -4, 86, -44, 56, -62, 50, -26, 110, -24);
                break;
            case Tail.Puff:
                _ink.Paint(Form.Oval(40, -10, 42, 40).Tufts(2, 24, 10, round: true), _belly, Part);
                break;
            case Tail.Paddle:
                var paddle = Form.Blob(-10, 14, 80, 16, 156, -50, 150, -130, 84, -116, 44, -40);
                _ink.Paint(paddle, _trim, Part);
                // The hatching is kept to a shape 12 smaller, clear of the paddle's edge.
                _ink.Hatch(paddle.Grow(-12), 50, 22, 4, _trim.Dark);
                break;
            case Tail.Sting:
                // From the root upwards, so each joint overlaps the one below, and the sting comes
                // last.
                foreach (var (dx, dy) in ((float, float)[])[(20, -10), (46, -60), (50, -116), (24, -166)])
                    _ink.Paint(Form.Oval(dx, dy, 33, 33), _coat, Part);
                _ink.Horn(Form.Line(8, -180, -40, -200, -84, -168), 24, Palette.Bone, 0);
                break;
            case Tail.Thick:
                _ink.Paint(Form.Ribbon(Form.Line(-20, 0, 70, 0, 124, -50, 134, -130), t => 38 - 34 * t), _coat, Part);
                break;
            case Tail.Fan:
                // Outer feathers first, in pairs, so that the middle one lies over them all. The
                // angles run from -81 to 81 degrees.
                foreach (int i in (int[])[-3, 3, -2, 2, -1, 1, 0])
                    using (_ink.Posed(0, 0, i * 27))
                    {
                        // The remainder of a negative number is negative in C#, -3 % 2 being -1,
                        // so Abs is needed to make both sides match.
                        _ink.Paint(Form.Blob(0, 0, 0, 0, -30, -110, 0, -158, 30, -110), _trim.Lighter(Math.Abs(i % 2) * 0.5f), Part);
                        _ink.Paint(Form.Oval(0, -122, 12, 16), Palette.Teal, Fine);
                    }
                break;
        }
    }

    private void WingsAt(float x, float y, float apart, float size)
    {
        // Wing draws the right one only. Scaling x by side * size mirrors it, and the joints lie
        // at x plus and minus apart: 162 and 330 when Sit passes 246 and 84.
        foreach (int side in Sides)
            using (_ink.Posed(x + side * apart, y, 0, side * size, size))
                Wing();
    }

    /// <summary>The right one.</summary>
    private void Wing()
    {
        switch (_cub.Back)
        {
            case Back.Wings:
                using (_ink.Posed(0, 0, 18))
                    _ink.Wing(_trim, 112);
                break;
            case Back.Feathers:
                // From the lowest feather, at 16 degrees, up to the longest at -50, which comes
                // last and lies on top. Centre and half length shrink almost alike, 74 and 78 down
                // to 50 and 51, so the inner ends stay together at the joint.
                for (int i = 3; i >= 0; i--)
                    using (_ink.Posed(0, 0, i * 22 - 50))
                        _ink.Paint(Form.Oval(74 - i * 8, 0, 78 - i * 9, 24), _trim.Darker(i * 0.14f), Part);
                break;
            case Back.Gauze:
                foreach (var (degrees, length) in ((float, float)[])[(6, 54), (-32, 72)])
                    using (_ink.Posed(0, 0, degrees))
                    {
                        // Centre and half length are equal, so the wing starts exactly at the
                        // joint.
                        _ink.Paint(Form.Oval(length, 0, length, 30), Palette.Hex(0xD8ECF0), Part);
                        _ink.Stroke(Form.Line(20, 0, length, -5, length * 1.7f, 0), 4, Palette.Sky);
                    }
                break;
            case Back.Butterfly:
                _ink.Paint(Form.Blob(0, 0, 0, 0, 90, 10, 116, 74, 56, 92), _trim.Darker(0.3f), Part);
                _ink.Paint(Form.Blob(0, 10, 0, 10, 50, -110, 142, -136, 146, -40, 90, 14), _trim, Part);
                _ink.Paint(Form.Oval(108, -74, 21, 26), Palette.Candle, Fine);
                _ink.Fill(Form.Oval(76, 54, 13, 13), Palette.Candle);
                break;
        }
    }

    /// <summary>Its lower edge lies at this point.</summary>
    private void ShellAt(float x, float y, float size)
    {
        using var _ = _ink.Posed(x, y, 0, size);
        if (_cub.Back == Back.Spiral)
        {
            _ink.Paint(Form.Oval(0, -96, 128, 124), _trim, Body);
            // The quotient is the same one that picks the emblem on the pot in Potted; its value 3
            // gets a line of its own colour.
            SKColor line = _index / OfHome == 3 ? Palette.Ember : _trim.Darker(1).Dark;
            _ink.Stroke(Form.Line(-70, -10, 56, -16, 92, -116, 20, -180, -54, -130, -30, -66, 30, -76, 20, -120), 11, line, 1, 0.4f);
        }
        if (_cub.Back != Back.Shell)
            return;
        var dome = Form.Blob(-136, 0, -136, 0, -110, -110, 0, -164, 110, -110, 136, 0, 136, 0);
        _ink.Paint(dome, _trim, Body);
        // With Spots the plates turn into plain dark dots, like a ladybird's.
        foreach (var (dx, dy) in ((float, float)[])[(-62, -70), (8, -116), (14, -48), (80, -62)])
            if (_cub.Marks == Marks.Spots)
                _ink.Fill(Form.Oval(dx, dy, 21, 20), Palette.Ink);
            else
                _ink.Paint(Form.Oval(dx, dy, 30, 27, 0.3f), _trim.Lighter(0.45f), Fine);
        // The rim is painted last to cover the lower edge of the dome.
        _ink.Paint(Form.Box(-142, -14, 142, 12, 12), _trim.Darker(0.3f), Part);
    }
}

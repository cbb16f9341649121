/*
 * Paints the passage that leads out of a room, and the gate round it. PaintPassage takes the
 * outline from Gate, or a rough hole if the room is a cave, and clips to it while it sets ever
 * smaller copies of that outline into each other, from the dark front to the light beyond. Receded
 * and SizeAt give those copies their perspective. The frame comes last, outside the clip: teeth of
 * rock for a cave, otherwise the masonry of PaintGate, which covers the edge of the hole.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>The way out of a room. Each kind of masonry has its own gate, so that rooms differ in more than their colour.</summary>
internal sealed partial record Interior
{
    private const int GateStones = 17;

    /// <summary>The edge of the gate from its left foot over the top to the right one, round 0, 0 on the sill.</summary>
    private Form Gate => Bond switch
    {
        // Leaning inwards, like everything that is to last for ever.
        Scenery.Bond.Banded => Form.Poly(-MouthHalf, 0, -MouthHalf * 0.78f, 20 - MouthHeight, MouthHalf * 0.78f, 20 - MouthHeight, MouthHalf, 0),
        Scenery.Bond.Ashlar => Form.Line(-MouthHalf, 0, -MouthHalf, -330, -MouthHalf * 0.94f, -400, -MouthHalf * 0.6f, -560, 0, -MouthHeight - 30,
            0, -MouthHeight - 30, MouthHalf * 0.6f, -560, MouthHalf * 0.94f, -400, MouthHalf, -330, MouthHalf, 0),
        Scenery.Bond.Giant => Form.Line([.. Enumerable.Range(0, 21).SelectMany(i =>
        {
            // A circle of radius 290 round 0, -208, left open at the bottom. The extra 0.8 at both
            // ends brings it down to the sill: 290 * sin 0.8 is 208, so it starts at about -202, 0
            // and ends at 202, 0.
            var (sin, cos) = MathF.SinCos(float.Lerp(-0.8f, MathF.PI + 0.8f, i / 20f));
            return new[] { -cos * 290, -208 - sin * 290 };
        })]),
        _ => CutStone.Opening(0, 0, MouthHalf, MouthHeight)
    };

    private void PaintPassage(Ink ink)
    {
        // A cave has a wider mouth, 322 to either side instead of 230.
        float half = Bond == null ? MouthHalf * 1.4f : MouthHalf;
        var mouth = Bond == null ? CaveRock.Hole(Mouth, Foot + 6, half, MouthHeight + 60) : Form.Of(Gate.Move(Mouth, Foot + 6).Points, true);
        var gloom = Palette.Mix(Palette.Shade(Stone), Palette.InkNight, 0.6f);
        using (ink.Within(mouth))
        {
            // From front to back, as each smaller section covers the middle of the one before. Bay
            // 0 is the mouth itself in plain gloom and the last bay has the full colour of Beyond;
            // the power of 1.6 holds the light back, so that bay 1 takes only about 8 percent of
            // it.
            for (int bay = 0; bay <= Bays; bay++)
            {
                var air = Palette.Mix(gloom, Beyond, MathF.Pow((float)bay / Bays, 1.6f));
                // A lambda captures the loop variable itself, so the copy ties this section to its
                // own bay whenever the lambda runs.
                int depth = bay;
                var section = mouth.Warp(p => Receded(p, depth));
                if (Bond != null && bay is > 0 and < Bays)
                    ink.Paint(section.Grow(26 * SizeAt(bay)), Palette.Mix(air, Stone, 0.25f), new(4, 0, 0, 0));
                ink.Paint(section.Wobble(bay, Bond == null ? 16 : 0, 60), air, new(5, 0, 0, 0));
            }
            // The far end of the floor. At bay 5 things have 1 / 2.8 of their size, which lifts
            // the foot from 960 to about 754.
            SKPoint left = Receded(new(Mouth - half, Foot), Bays), right = Receded(new(Mouth + half, Foot), Bays);
            ink.Fill(Form.Poly(left.X, left.Y, right.X, right.Y, Mouth + half, Foot + 8, Mouth - half, Foot + 8),
                Palette.Mix(Floor, Beyond, 0.7f), Floor, new(0, left.Y), new(0, Foot));
            // Joints across the floor at every half bay, thinner with distance. They get their
            // colour from the flush below, which has to come before the clip ends.
            for (float bay = 0.5f; bay < Bays; bay += 0.5f)
            {
                SKPoint from = Receded(new(Mouth - half, Foot), bay), to = Receded(new(Mouth + half, Foot), bay);
                ink.AddStroke(Form.Line(from.X, from.Y, to.X, to.Y), 7 * SizeAt(bay));
            }
            ink.FlushStrokes(Palette.Fade(gloom, Bond == null ? 0.2f : 0.6f));
        }
        if (Bond == null)
            CaveRock.Teeth(ink, mouth, Stone);
        else
            PaintGate(ink, ((Tone)Stone).Lighter(0.35f));
    }

    private void PaintGate(Ink ink, Tone dressed)
    {
        if (Bond is Scenery.Bond.Ashlar or Scenery.Bond.Giant)
        {
            using (ink.Posed(Mouth, Foot + 8))
            {
                Legendary.Stonework.Arch(ink, Gate, Bond == Scenery.Bond.Giant ? 84 : 66, dressed, GateStones, null);
                // A round gate would roll away without it.
                if (Bond == Scenery.Bond.Giant)
                    ink.Paint(Form.Poly(-300, -22, 300, -22, 332, 66, -332, 66), dressed.Lighter(0.1f), Large);
            }
            return;
        }
        if (Bond == Scenery.Bond.Banded)
        {
            // The top of the opening, which has to agree with the Banded case of Gate; the jambs
            // are built outwards from that edge.
            const float upper = MouthHalf * 0.78f, top = 20 - MouthHeight;
            using (ink.Posed(Mouth, Foot + 8))
            {
                foreach (int side in Sides)
                    ink.Paint(Form.Poly(side * MouthHalf, 6, side * upper, top, side * (upper + 76), top, side * (MouthHalf + 84), 6),
                        dressed, Large);
                ink.Paint(Form.Box(-upper - 104, top - 96, upper + 104, top + 4, 6), dressed.Lighter(0.15f), Large);
                ink.Paint(Form.Poly(-upper - 140, top - 134, upper + 140, top - 134, upper + 104, top - 92, -upper - 104, top - 92), dressed, Large);
                // Half way up the lintel, which reaches from top - 96 to top + 4.
                ink.Gem(0, top - 46, 30, Beyond, 1.2f);
            }
            return;
        }
        // The height where the half circle begins: 960 + 6 - 660 + 230 = 536, so that an arch of
        // radius 230 peaks at the full height of the mouth. The two pillars stand below it.
        float springLine = Foot + 6 - MouthHeight + MouthHalf;
        foreach (float x in new[] { Mouth - MouthHalf - 70, Mouth + MouthHalf })
            CutStone.Lay(ink, new(new(x, springLine), new(x + 70, springLine), new(x + 70, Foot + 14), new(x, Foot + 14)), dressed,
                Scenery.Bond.Ashlar, 90);
        CutStone.Arch(ink, Mouth, springLine, MouthHalf, 72, dressed, 11);
    }
}

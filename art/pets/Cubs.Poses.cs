/*
 * Puts whole pets together, one method for a way of sitting, moving or hiding, on a canvas where
 * most feet end near y = 480. The steps are in painting order: tail, wings and far limbs, then the
 * trunk that hides their joints, then near limbs, collar and head. Peek, Potted and Hatch turn
 * this round and paint the head before the thing that covers it. Pet, tones and ink are shared
 * fields, so what a method takes as arguments is mostly place, size and angle; moving a step
 * changes what is in front.
 */
namespace VantorGames.Art.Pets;

/// <summary>The bodies, each from the back to the front.</summary>
internal sealed partial class Cubs
{
    private void Sit()
    {
        TailAt(330, 440);
        WingsAt(246, 360, 84, 0.9f);
        Trunk(Form.Blob(250, 296, 330, 338, 360, 430, 320, 476, 180, 476, 140, 430, 170, 338), Form.Oval(246, 426, 60, 58));
        foreach (int side in Sides)
        {
            Paw(248 + side * 68, 402, side * 30);
            Foot(248 + side * 88, 464, _coat);
        }
        Collar(246, 356, 78);
        // The remainder gives three tilts in turn, -7, 0 and 7 degrees, so that neighbours do not
        // look alike.
        Head(246, 238, 0.94f, _index % 3 * 7 - 7);
    }

    private void Ball()
    {
        // Larger than the body, which is about 160 to each side, so the spikes stand out all round
        // it.
        if (_cub.Back == Back.Spikes)
            _ink.Paint(Form.Oval(258, 296, 190, 168).Tufts(5, 52, 40), _trim, Body);
        WingsAt(250, 370, 132, 0.72f);
        // The head is the body here, so there is no trunk or collar, and the feet are painted over
        // its lower edge.
        Head(250, 306, 1.08f, _index % 3 * 5 - 5, isWhole: true);
        foreach (float x in (float[])[180, 316])
            Foot(x, 466, _cub.Snout == Snout.Beak ? Horny : _coat.Darker(0.2f));
    }

    private void Stand()
    {
        TailAt(404, 340, 0.72f, -24);
        // The far pair is darker and comes first. Both pairs start at 370, above the trunk's lower
        // edge, so the trunk hides their tops.
        foreach (float x in (float[])[236, 404])
            Leg(x, _coat.Darker(0.45f));
        foreach (float x in (float[])[186, 356])
            Leg(x, _coat);
        Trunk(Form.Blob(150, 330, 210, 272, 350, 268, 428, 316, 424, 396, 350, 424, 200, 422), Form.Oval(280, 440, 110, 40));
        ShellAt(318, 384, 1);
        Collar(180, 340, 62);
        Head(166, 242, 0.8f, -6);

        void Leg(float x, Tone tone)
        {
            _ink.Paint(Form.Blob(x - 28, 370, x + 30, 370, x + 26, 440, x + 26, 480, x + 26, 480, x - 36, 480, x - 36, 480, x - 26, 444), tone, Part);
            // The hoof goes a little beyond the leg on both sides and down to 481, so it covers
            // the whole end.
            if (_cub.Snout is Snout.Cow or Snout.Tusks)
                _ink.Paint(Form.Poly(x - 32, 458, x + 27, 458, x + 27, 481, x - 37, 481), Palette.Bog, Fine);
        }
    }

    private void Lie()
    {
        TailAt(410, 420, 0.66f, -14);
        // The condition keeps spikes off the lower part, where the pet lies on the ground.
        if (_cub.Back == Back.Spikes)
            _ink.Paint(Form.Oval(322, 384, 120, 88).Tufts(5, 50, 34, where: point => point.Y < 390), _trim, Part);
        Trunk(Form.Blob(130, 420, 190, 330, 320, 296, 420, 340, 444, 430, 410, 478, 410, 478, 160, 478, 160, 478));
        _ink.Stroke(Form.Line(410, 384, 360, 380, 334, 424, 350, 456), 6);
        Foot(356, 462, _coat);
        Head(176, 336, 0.88f, -10);
        // The forepaws come after the head, so it rests behind them.
        foreach (float x in (float[])[104, 232])
            Foot(x, 460, _coat, 1.08f);
    }

    private void Cheer()
    {
        TailAt(310, 410, 0.95f);
        WingsAt(250, 330, 70, 1);
        _ink.Limb(_coat.Darker(0.2f), 30, 26, 0, 226, 390, 170, 420, 132, 408);
        // The foot is drawn at 0, 0 inside a turned pose, so that it turns about the end of the
        // lifted leg.
        using (_ink.Posed(128, 404, 64))
            Foot(0, 0, _coat.Darker(0.2f), 0.9f);
        _ink.Limb(_coat, 32, 26, 0, 284, 380, 294, 430, 288, 476);
        Foot(280, 464, _coat);
        // Both arms are painted before the trunk, which hides the shoulders.
        _ink.Limb(_coat, 22, 24, 0, 214, 334, 130, 312, 74, 236);
        _ink.Limb(_coat, 22, 24, 0, 290, 330, 378, 316, 432, 246);
        Trunk(Form.Blob(250, 264, 318, 300, 334, 380, 300, 430, 206, 430, 172, 380, 186, 300), Form.Oval(246, 378, 52, 50));
        Collar(250, 312, 66);
        Head(252, 206, 0.84f, 7);
    }

    private void Fly()
    {
        TailAt(290, 390, 0.8f, 34);
        WingsAt(252, 330, 54, 1.32f);
        // The feet trail behind the trunk, while the paws further down are painted over it.
        foreach (int side in Sides)
            Paw(262 + side * 40, 432, side * -14 - 14, 32);
        Trunk(Form.Oval(256, 352, 84, 82), _cub.Marks == Marks.Stripes ? null : Form.Oval(248, 378, 48, 46));
        foreach (int side in Sides)
            Paw(250 + side * 50, 356, side * 44, 30);
        Collar(246, 316, 60);
        Head(244, 222, 0.76f, -9);
    }

    private void Swim()
    {
        // The bubbles come before the pose below and so stay clear of its tilt of 6 degrees.
        foreach (var (x, y, size) in ((float, float, float)[])[(52, 190, 17), (84, 132, 24), (44, 92, 12)])
            _ink.Paint(Form.Oval(x, y, size, size), Palette.Hex(0xC8ECF4), Fine);
        using var _ = _ink.Posed(240, 320, 6);
        _ink.Paint(Form.Blob(150, 10, 190, -70, 256, -130, 256, -130, 236, -20, 262, 80, 262, 80, 196, 54), _trim, Part);
        if (_cub.Back == Back.Fin)
            _ink.Paint(Form.Blob(-50, -116, -10, -190, 70, -226, 70, -226, 60, -160, 90, -90), _trim, Part);
        bool isPuffed = _cub.Back == Back.Spikes;
        var body = isPuffed ? Form.Oval(-14, -10, 166, 152)
            : Form.Blob(-196, 10, -150, -100, -30, -136, 100, -90, 196, -14, 196, 24, 100, 100, -40, 136, -150, 104);
        // The tufted copy goes under the smooth body, so only its spikes show.
        if (isPuffed)
            _ink.Paint(body.Tufts(4, 46, 32), _trim, Part);
        Trunk(body, Form.Oval(-50, 140, 170, 74));
        _ink.Paint(Form.Blob(40, 40, 40, 40, 110, 60, 128, 130, 128, 130, 60, 108), _trim, Part);
        // There is no call to Head: the body is the head, so face and top are placed by hand. The
        // top keeps its own size here, where Head would enlarge it by 1.16.
        using (_ink.Posed(-68, -16, 0, 0.86f))
            Face();
        using (_ink.Posed(-66, -118, -16, 1))
            _cub.Top?.Invoke(_ink);
    }

    private void Coil()
    {
        _ink.Limb(_coat, 34, 10, 0, 370, 444, 452, 410, 462, 340, 490, 300);
        // The wide lower coil first, then the smaller one, then the neck, each covering part of
        // the last.
        Trunk(Form.Oval(266, 430, 158, 52, 0.2f));
        Trunk(Form.Oval(280, 368, 120, 48, 0.2f));
        var neck = Form.Blob(214, 220, 290, 220, 336, 300, 316, 368, 250, 378, 238, 340, 250, 304);
        _ink.Paint(neck, _coat, Part);
        _ink.Fill(Form.Blob(226, 250, 266, 250, 286, 310, 272, 364, 250, 364, 258, 306), _belly.Base);
        Collar(280, 310, 46);
        Head(226, 204, 0.8f, -12);
    }

    private void Drift()
    {
        // The sheet is asked for first, and then the outline: a cloud gets drops, a star has
        // nothing below it, and the rest get five arms or ribbons.
        if (_cub.Back == Back.Sheet)
        {
            foreach (int side in Sides)
                Paw(246 + side * 160, 300, side * 56, 50);
            _ink.Paint(Form.Blob(110, 230, 384, 230, 400, 360, 462, 440, 462, 440, 380, 430, 340, 466, 290, 430, 236, 468, 190, 428,
                128, 456, 128, 456), _coat, Body);
        }
        else if (_cub.Outline == Outline.Cloud)
            foreach (var (x, y) in ((float, float)[])[(150, 424), (250, 446), (350, 420)])
                Homes.Emblem(_ink, 4, x, y, 66);
        else if (_cub.Outline != Outline.Star)
            foreach (int i in (int[])[-2, 2, -1, 1, 0])
            {
                // A swing of 0 would send the middle arm down to 462 and back up to 440 along the
                // same line, so it gets a small curl to the left. For i = 2 the arm starts at x =
                // 350, passes 374 and 430 and ends at 482, 376.
                float x = 250 + i * 50, swing = i == 0 ? -0.5f : i;
                if (_cub.Back == Back.Arms)
                    _ink.Limb(_coat.Darker(0.12f * Math.Abs(i)), 34, 13, 0, x, 290, x + swing * 12, 400, x + swing * 40, 462 - i * i * 8,
                        x + swing * 66, 440 - i * i * 16);
                else
                    _ink.Limb(_trim, 15, 9, 0, x, 300, x - 16, 360, x + 16, 416, x - 6, 478 - i * i * 10);
            }
        // Without a chin the head runs into the sheet, which has the same coat. A star has nothing
        // beneath it and sits lower.
        Head(248, _cub.Outline == Outline.Star ? 284 : 240, 1.04f, -6, hasChin: _cub.Back != Back.Sheet);
    }

    private void Crawl()
    {
        TailAt(340, 340, 1.1f, -20);
        foreach (int side in Sides)
            for (int i = 2; i >= 0; i--)
                _ink.Limb(_trim.Darker(0.15f * i), 17, 11, 0, 252 + side * 80, 400 - i * 14, 252 + side * (128 + i * 34), 384 - i * 30,
                    252 + side * (126 + i * 46), 484);
        ShellAt(296, 350, 1.16f);
        if (_cub.Back == Back.Claws)
            foreach (int side in Sides)
                using (_ink.Posed(250, 0, 0, side, 1))
                {
                    _ink.Limb(_trim, 17, 15, 0, 100, 340, 166, 310, 176, 240);
                    _ink.Paint(Form.Blob(176, 266, 126, 220, 134, 140, 134, 140, 176, 196, 176, 196, 206, 126, 206, 126, 234, 210), _coat, Part);
                }
        // A shell needs room, so the head moves to the left, lower down and smaller.
        bool hasShell = _cub.Back is Back.Shell or Back.Spiral;
        Head(hasShell ? 204 : 250, hasShell ? 354 : 332, hasShell ? 0.76f : 0.9f, -4);
    }

    /// <summary>Snails, and seals, who have flippers in place of a house.</summary>
    private void Creep()
    {
        // A pet without a Back is the seal: its rear rises to 390 instead of lying flat at 466,
        // and it gets the two flippers.
        bool isSeal = _cub.Back == Back.None;
        if (isSeal)
            _ink.Paint(Form.Blob(410, 430, 400, 350, 420, 300, 420, 300, 452, 360, 504, 340, 504, 340, 490, 404), _trim, Part);
        Trunk(Form.Blob(90, 300, 250, 290, 310, 380, 400, 410, 466, isSeal ? 390 : 466, 466, isSeal ? 390 : 466, 400, 474,
            260, 478, 130, 474, 76, 420), Form.Oval(130, 430, 62, 80));
        ShellAt(330, 420, 1.05f);
        if (isSeal)
            _ink.Paint(Form.Blob(210, 400, 262, 400, 300, 480, 300, 480, 220, 476), _trim, Part);
        Collar(166, 356, 70);
        Head(168, 262, 0.78f, -8);
    }

    private void Perch()
    {
        // A fan opens from the middle of the back and is much larger; other tails start at the
        // right.
        TailAt(_cub.Tail == Tail.Fan ? 256 : 330, 390, _cub.Tail == Tail.Fan ? 1.5f : 0.95f);
        // The legs must come before the trunk, which covers their upper ends.
        Shanks(410);
        Trunk(Form.Blob(240, 240, 336, 290, 368, 380, 320, 440, 190, 440, 140, 370, 160, 290), Form.Oval(226, 384, 66, 66));
        _ink.Paint(Form.Blob(170, 310, 110, 300, 56, 250, 56, 250, 70, 330, 150, 380).Tufts(2, 30, 9, round: true), _trim, Part);
        _ink.Paint(Form.Blob(310, 310, 366, 330, 396, 430, 396, 430, 320, 404, 292, 356), _trim, Part);
        Collar(240, 316, 66);
        Head(240, 218, 0.8f, 6);
    }

    /// <summary>A small head on a long neck, over two legs or four.</summary>
    private void Wade()
    {
        // The snout alone decides between bird and beast: two thin legs, a wing and a higher rear,
        // or four legs.
        bool isBird = _cub.Snout is Snout.Beak or Snout.Bill;
        TailAt(390, 340, 0.66f, -20);
        // Shanks has fixed places at 216 and 288; the pose moves them under this body, to 266 and
        // 338.
        if (isBird)
            using (_ink.Posed(50, 0))
                Shanks(390);
        else
            foreach (var (x, dark) in ((float, float)[])[(270, 0.4f), (392, 0.4f), (232, 0), (352, 0)])
                _ink.Limb(_coat.Darker(dark), 22, 18, 0, x, 360, x + 4, 430, x, 486);
        // The neck starts at 380, inside the trunk, which is painted over its foot.
        _ink.Limb(_coat, 44, 32, 0, 250, 380, 196, 300, 200, 170);
        Trunk(Form.Blob(196, 340, 260, 296, 360, 300, 440, isBird ? 280 : 330, 410, 384, 330, 416, 230, 404));
        if (isBird)
            _ink.Paint(Form.Blob(270, 336, 330, 322, 404, 326, 404, 326, 360, 380, 290, 382), _trim, Part);
        Collar(198, 262, 38);
        Head(182, 166, 0.64f, -8);
    }

    private void Peek()
    {
        Head(250, 290, 0.98f, 6);
        Tone soil = Palette.Hex(0x7C5838);
        // The soil covers the lower part of the head, and the paws then go over its edge.
        _ink.Paint(Form.Blob(30, 480, 30, 480, 90, 412, 250, 402, 410, 408, 482, 480, 482, 480).Tufts(3, 40, 12, round: true), soil, Body);
        foreach (var (x, y) in ((float, float)[])[(96, 456), (250, 458), (410, 452), (300, 440)])
            _ink.Paint(Form.Oval(x, y, 17, 11), Palette.Stone, Fine);
        foreach (int side in Sides)
            Foot(250 + side * 104, 410, _trim);
    }

    private void Potted()
    {
        if (_cub.Back == Back.Arms)
            foreach (int side in Sides)
                _ink.Limb(_coat, 30, 30, 0, 252 + side * 90, 310, 252 + side * 186, 290 + side * 14, 252 + side * 196, 170 + side * 30);
        Head(252, 256, 0.94f, -5);
        // The petals already wear the trim, so a flower gets a clay pot.
        Tone pot = _cub.Back == Back.Petals ? Palette.Clay : _trim;
        _ink.Paint(Form.Blob(128, 376, 128, 376, 376, 376, 376, 376, 344, 480, 344, 480, 160, 480, 160, 480), pot, Body);
        // The rim goes over the top of the pot and, from 356 down, over the chin.
        _ink.Paint(Form.Box(110, 356, 394, 398, 14), pot.Lighter(0.25f), Part);
        Homes.Emblem(_ink, _index / OfHome, 248, 440, 60);
    }

    private void Hatch()
    {
        foreach (int side in Sides)
            Paw(250 + side * 156, 306, side * 50, 46);
        Head(250, 256, 0.94f, 8);
        // The broken edge starts at 330 and hides the chin, while the paws at 306 seem to hold on
        // to it.
        _ink.Paint(Form.Blob(98, 330, 98, 330, 148, 380, 148, 380, 196, 344, 196, 344, 250, 388, 250, 388, 304, 346, 304, 346, 354, 380, 354, 380,
            404, 330, 404, 330, 376, 436, 250, 482, 126, 436), Palette.Cream, Body);
    }

    private void Shanks(float top)
    {
        foreach (float x in (float[])[216, 288])
        {
            // The leg starts 10 above the given height, so that a body painted afterwards overlaps
            // it without a gap.
            _ink.Limb(Horny, 11, 10, 0, x, top - 10, x + 4, 444, x, 474);
            _ink.Paint(Form.Blob(x + 16, 462, x - 10, 454, x - 50, 480, x - 50, 480, x + 20, 482, x + 20, 482), Horny, Fine);
        }
    }
}

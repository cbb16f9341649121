/*
 * Draws cheeks, eyes and mouth about the current origin, so the caller must first pose the ink at
 * the middle of the head, as Head and Swim do. Face runs the parts in that order: EyeOf picks the
 * look of one eye from the pet's Eyes and the mood, and Mouth picks by Snout, leaving the plain
 * noses to Nose. Eye, Nostrils and Tooth are the shared pieces. Nothing here changes the pet or
 * the mood.
 */
namespace VantorGames.Art.Pets;

/// <summary>Eyes and snouts, about the middle of the head.</summary>
internal sealed partial class Cubs
{
    private void Face()
    {
        // The pose lasts to the end of the method, so cheeks, eyes and mouth shift 10 to the left
        // together and the pet looks a little that way.
        using var _ = _ink.Posed(-10, 0);
        foreach (int side in Sides)
            _ink.Fill(Form.Oval(side * 98, 52, 24, 15), Palette.Fade(Blush, 0.8f));
        // A single eye skips EyeOf, so it shows no anger. When hurt, the pet goes through EyeOf
        // like the others and gets two shut eyes.
        if (_cub.Eyes == Eyes.One && _mood != Mood.Hurt)
            Eye(0, -16, 1.6f);
        else
            foreach (int side in Sides)
                EyeOf(side);
        Mouth();
    }

    private void EyeOf(int side)
    {
        float x = side * 62;
        if (_mood == Mood.Hurt)
        {
            // The corner points to the nose: on the right the line goes from x = 88 in to 40 and
            // back to 88, and the left mirrors it.
            _ink.Stroke(Form.Line(x + side * 26, -24, x - side * 22, 0, x - side * 22, 0, x + side * 26, 22), 12, null, 0.9f, 0.9f);
            return;
        }
        // Anger replaces the pet's own eyes with grumpy ones, even closed or winking ones. A patch
        // and glasses are kept, since they are things it wears.
        switch (_mood == Mood.Angry && _cub.Eyes is not (Eyes.Patch or Eyes.Glasses) ? Eyes.Grumpy : _cub.Eyes)
        {
            case Eyes.Glad:
            // The condition belongs to Wink alone. Glad eyes take this case on both sides, while
            // the left eye of a wink falls through to the default and stays open.
            case Eyes.Wink when side > 0:
                _ink.Stroke(Form.Line(x - 28, 14, x, -12, x + 28, 14), 12, null, 0.6f, 0.6f);
                break;
            case Eyes.Asleep:
                _ink.Stroke(Form.Line(x - 30, 0, x, 20, x + 30, 0), 11, null, 0.6f, 0.6f);
                _ink.Stroke(Form.Line(x + side * 24, 8, x + side * 40, 16), 7, null, 1, 0.2f);
                break;
            case Eyes.Grumpy:
                Eye(x, 6, 0.84f);
                _ink.Stroke(Form.Line(x + side * 38, -42, x - side * 34, -18), 17, null, 0.7f, 1);
                break;
            case Eyes.Patch when side > 0:
                _ink.Stroke(Form.Line(-30, -92, x, -6, 150, 30), 9, null, 1, 1);
                _ink.Paint(Form.Oval(x, 2, 37, 37), Palette.Soot, Fine);
                break;
            case Eyes.Glasses:
                Eye(x, 2, 0.8f);
                _ink.Contour(Form.Oval(x, 2, 50, 48), 13);
                _ink.Contour(Form.Oval(x, 2, 50, 48), 7, Palette.Gold);
                _ink.Stroke(Form.Line(0, -6, side * 14, -2), 8, Palette.Gold, 1, 1);
                break;
            default:
                Eye(x, _cub.Eyes == Eyes.Huge ? -10 : 2, _cub.Eyes == Eyes.Huge ? 1.32f : 1);
                break;
        }
    }

    /// <summary>Nearly all pupil, and no lid.</summary>
    private void Eye(float x, float y, float size)
    {
        using var _ = _ink.Posed(x, y, 0, size);
        var ball = Form.Oval(0, 0, 35, 39);
        // Eyes drawn larger than 1 get a smaller pupil, so more of the white shows. The x is the
        // eye's place in the face, and a twentieth of it moves the pupil towards the nose: -3.1
        // for an eye at 62, nothing for one in the middle.
        float pupil = size > 1 ? 0.8f : 1, inwards = -x * 0.05f;
        _ink.Fill(ball, Palette.Cream);
        _ink.Fill(Form.Oval(inwards, 1, 28 * pupil, 32 * pupil), Palette.Ink);
        _ink.Fill(Form.Oval(inwards, 18 * pupil, 17 * pupil, 10 * pupil), _coat.Dark);
        // The glints are not mirrored by side, so the light falls from the same direction on both
        // eyes.
        _ink.Fill(Form.Oval(-11, -11, 10, 10), SKColors.White);
        _ink.Fill(Form.Oval(9, 9, 5, 5), SKColors.White);
        _ink.Contour(ball, 5.5f);
    }

    private void Mouth()
    {
        switch (_cub.Snout)
        {
            case Snout.Beak:
                _ink.Paint(Form.Blob(-34, 42, -34, 42, 0, 22, 32, 42, 32, 42, -6, 92, -6, 92), Horny, Part);
                break;
            case Snout.Bill:
                _ink.Paint(Form.Oval(-26, 82, 62, 22), Palette.Pumpkin, Part);
                _ink.Paint(Form.Blob(-110, 62, -50, 44, -6, 28, 46, 50, 40, 74, -50, 82), Horny, Part);
                break;
            case Snout.Trunk:
                _ink.Limb(_coat, 28, 19, 0, 4, 16, -4, 84, -46, 120, -96, 90);
                break;
            case Snout.Pig or Snout.Tusks:
                if (_cub.Snout == Snout.Tusks)
                    foreach (int side in Sides)
                        _ink.Horn(Form.Line(side * 44, 92, side * 70, 78, side * 76, 40), 14, Palette.Cream, 0);
                Nostrils(Form.Oval(0, 60, 42, 30, 0.2f), _coat.Toward(Blush, 0.6f).Lighter(0.3f), 15, 60);
                break;
            case Snout.Cow:
                Nostrils(Form.Oval(-4, 78, 82, 44, 0.2f), _belly.Toward(Blush, 0.3f), 30, 68);
                _ink.Stroke(Form.Line(-30, 96, -2, 104, 26, 96), 6);
                break;
            case Snout.Jaws:
                // The teeth go first, at x = -92, -52, -12 and 28, so that the snout covers their
                // roots.
                for (int i = 0; i < 4; i++)
                    Tooth(-92 + i * 40, 92, 26);
                Nostrils(Form.Blob(-124, 52, -70, 34, 30, 40, 74, 70, 40, 98, -110, 98), _coat.Lighter(0.3f), 18, 58, -70);
                break;
            case Snout.Walrus:
                foreach (int side in Sides)
                {
                    _ink.Horn(Form.Line(side * 34, 80, side * 40, 130, side * 30, 180), 17, Palette.Cream, 0);
                    _ink.Paint(Form.Oval(side * 34, 70, 42, 32), _belly, Part);
                }
                // Last, because the two cheek pads meet in the middle and would cover it.
                _ink.Fill(Form.Blob(-20, 36, 20, 36, 0, 58), Palette.Ink);
                break;
            case Snout.Wide:
                _ink.Maw(Form.Blob(-52, 50, -52, 50, 0, 56, 52, 50, 52, 50, 26, 92, -26, 92), 0, 0, 0);
                break;
            case Snout.Teeth:
                _ink.Maw(Form.Blob(-74, 46, -74, 46, 0, 54, 74, 46, 74, 46, 40, 98, -40, 98), 5, 0, 19);
                break;
            case Snout.Smile or Snout.Fangs:
                if (_cub.Snout == Snout.Fangs)
                    foreach (int side in Sides)
                        Tooth(side * 22, 66, 28);
                _ink.Stroke(Form.Line(-40, 54, 0, 70, 40, 54), 9, null, 0.6f, 0.6f);
                break;
            default:
                // Button, Muzzle and Buck end up here.
                Nose();
                break;
        }
    }

    private void Nose()
    {
        if (_cub.Snout != Snout.Button)
            _ink.Paint(Form.Oval(0, 62, 54, 38), _belly, new(_cub.Snout == Snout.Muzzle ? 4 : 0, 8, 0, 0));
        if (_cub.Snout == Snout.Buck)
            _ink.Paint(Form.Box(-15, 66, 15, 98, 5), Palette.Cream, Fine);
        // The open mouth goes by the pet's own eyes, not by its mood.
        if (_cub.Snout == Snout.Muzzle && _cub.Eyes is not (Eyes.Grumpy or Eyes.Asleep))
            _ink.Paint(Form.Oval(4, 82, 14, 17), Blush, Fine);
        foreach (int side in Sides)
            _ink.Stroke(Form.Line(0, 52, side * 8, 70, side * 24, 72, side * 34, 60), 6, null, 1, 0.5f);
        _ink.Fill(Form.Blob(-16, 38, 16, 38, 0, 57), Palette.Ink);
    }

    /// <summary>
    /// The x moves the nostrils only; the snout must already be in its place. Jaws passes -70 and
    /// 18, which puts them at -88 and -52.
    /// </summary>
    private void Nostrils(Form snout, Tone skin, float apart, float y, float x = 0)
    {
        _ink.Paint(snout, skin, Part);
        foreach (int side in Sides)
            _ink.Fill(Form.Oval(x + side * apart, y, 7, 10), Palette.InkSoft);
    }

    private void Tooth(float x, float y, float length) => _ink.Paint(Form.Poly(x - 11, y - 4, x + 11, y - 4, x, y + length), Palette.Cream, Fine);
}

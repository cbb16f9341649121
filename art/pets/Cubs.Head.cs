/*
 * Builds the head from the pet's Outline and paints everything that moves with it. Head sets one
 * pose, then works from back to front: ruff, ears, skull, belly and markings clipped to the skull,
 * outline, face and whatever is on top. Skull supplies the shape, and the upper edge measured from
 * it places ears, markings and hat, so a new outline carries them along. Ruff and Ear must come
 * before the skull, which hides where they join it.
 */
namespace VantorGames.Art.Pets;

/// <summary>The head, whose middle is 0, 0. It is about 300 wide and 240 high.</summary>
internal sealed partial class Cubs
{
    /// <param name="isWhole">It is the body too.</param>
    /// <param name="hasChin">Otherwise it runs into what is below without a line.</param>
    private void Head(float x, float y, float size, float degrees, bool isWhole = false, bool hasChin = true)
    {
        using var _ = _ink.Posed(x, y, degrees, size);
        var head = Skull();
        // Only the lower half is stretched, so a chin at 116 drops to about 153 to make a body,
        // while the face, ears and hat keep their places.
        if (isWhole)
            head = head.Warp(point => new(point.X, point.Y > 0 ? point.Y * 1.32f : point.Y));
        float top = head.Bounds.Top;
        Ruff();
        foreach (int side in Sides)
            using (_ink.Posed(0, Math.Max(top, -130) + 116, 0, side, 1))
                Ear();
        // Without a chin neither contour nor shadow is drawn, so the head blends into a body of
        // the same coat, as under the sheet in Drift.
        _ink.Paint(head, _coat, hasChin ? Body : Body with { Contour = 0, Shadow = 0 });
        using (_ink.Within(head))
        {
            if (isWhole)
                _ink.Paint(Form.Oval(-4, 160, 104, 62), _belly, Soft);
            Markings(top);
        }
        // Belly and markings reach over the edge of the skull and cover part of its line, so it is
        // drawn once more.
        if (hasChin)
            _ink.Contour(head, 6);
        Face();
        // This becomes the brow, 0, 0 for the hat. With a top at -120 it lies at -96, so the hat
        // sits down over the skull.
        using (_ink.Posed(0, top + 24, 0, 1.16f))
            _cub.Top?.Invoke(_ink);
    }

    private Form Skull()
    {
        var round = Form.Blob(0, -120, 104, -92, 148, 10, 118, 88, 0, 116, -118, 88, -148, 10, -104, -92);
        return _cub.Outline switch
        {
            Outline.Flat => Form.Blob(0, -96, 116, -78, 168, 20, 124, 92, 0, 110, -124, 92, -168, 20, -116, -78),
            Outline.Drop => Form.Blob(14, -196, 14, -196, 80, -100, 146, 10, 118, 92, 0, 116, -118, 92, -146, 10, -84, -90),
            Outline.Block => Form.Oval(0, -2, 138, 118, 0.5f),
            Outline.Star => Form.Blob([.. Enumerable.Range(0, 10).SelectMany(StarPoint)]),
            Outline.Cloud => round.Tufts(_index, 84, 26, round: true),
            Outline.Shaggy => round.Tufts(_index, 40, 22, where: point => Math.Abs(point.X) > 100 && point.Y > -20),
            _ => round
        };

        static float[] StarPoint(int i)
        {
            // Sine for x and minus cosine for y start at the top and go clockwise in steps of 36
            // degrees. Even points are tips, odd ones notches: 0 gives 0, -216 and 1 gives about
            // 79, -98.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            float reach = i % 2 == 0 ? 226 : 134;
            return [sin * reach, 10 - cos * reach];
        }
    }

    private void Ruff()
    {
        if (_cub.Back == Back.Mane)
            _ink.Paint(Form.Oval(6, -2, 176, 150).Tufts(7, 56, 28, round: _index % 2 == 1), _trim, Body);
        if (_cub.Back != Back.Petals)
            return;
        // Eleven petals from -135 to 135 degrees leave a gap below the chin. Every other one is
        // lighter.
        for (int i = 0; i < 11; i++)
            using (_ink.Posed(0, 0, i * 27 - 135))
                _ink.Paint(Form.Blob(-44, -110, -40, -166, 0, -204, 0, -204, 40, -166, 44, -110), _trim.Lighter(i % 2 * 0.4f), Part);
    }

    /// <summary>The right one.</summary>
    private void Ear()
    {
        // Horns, Curls, Gills, Feelers and Stalks have no shape here and are drawn in the second
        // switch; None gets nothing from either.
        var shape = _cub.Ears switch
        {
            Ears.Cat => Form.Blob(40, -100, 84, -148, 126, -172, 126, -172, 140, -110, 126, -40),
            Ears.Fox => Form.Blob(36, -96, 90, -170, 160, -206, 160, -206, 166, -110, 124, -30),
            Ears.Round => Form.Oval(110, -98, 46, 46),
            Ears.Saucers => Form.Oval(150, -56, 76, 82),
            Ears.Long => Form.Blob(36, -96, 44, -196, 98, -256, 128, -196, 100, -76),
            Ears.Lop => Form.Blob(70, -110, 150, -104, 204, 0, 206, 110, 160, 110, 124, -10),
            Ears.Floppy => Form.Blob(80, -104, 150, -108, 200, -40, 196, 20, 196, 20, 146, -4, 110, -50),
            Ears.Tufts => Form.Poly(60, -104, 150, -176, 138, -132, 178, -128, 128, -56),
            Ears.Fins => Form.Blob(120, -60, 220, -116, 220, -116, 196, -56, 236, -30, 236, -30, 192, 0, 206, 44, 206, 44, 130, 30),
            _ => null
        };
        bool isPlain = _cub.Ears is Ears.Lop or Ears.Floppy or Ears.Tufts or Ears.Fins;
        if (shape != null)
        {
            // Plain ears have no inner colour and take the trim. On a woolly pet they are a darker
            // coat instead.
            _ink.Paint(shape, !isPlain ? _coat : _cub.Back == Back.Wool ? _coat.Darker(0.3f) : _trim, Part);
            if (!isPlain)
                _ink.Fill(shape.Scale(0.56f, 0.62f, shape.Bounds.MidX + 6, shape.Bounds.MidY), Blush);
        }
        switch (_cub.Ears)
        {
            case Ears.Horns:
                _ink.Paint(Form.Blob(120, -50, 170, -72, 204, -66, 204, -66, 182, -22, 136, 0), _coat.Darker(0.2f), Part);
                _ink.Horn(Form.Line(80, -80, 122, -122, 122, -180), 28, Palette.Bone, 3);
                break;
            case Ears.Curls:
                _ink.Horn(Form.Line(70, -86, 140, -116, 196, -60, 180, 6, 146, -14), 36, Palette.Bone, 5);
                break;
            case Ears.Feelers or Ears.Stalks:
                bool isThick = _cub.Ears == Ears.Stalks;
                _ink.Paint(Form.Ribbon(Form.Line(56, -96, 72, -146, isThick ? 76 : 112, -176), _ => isThick ? 14 : 8), _coat, Fine);
                _ink.Paint(Form.Oval(isThick ? 76 : 116, -180, 24, 24), isThick ? _coat.Darker(0.3f) : _trim, Part);
                break;
            case Ears.Gills:
                // The three fronds fan out as they go down: -50, -20 and 10 degrees.
                for (int i = 0; i < 3; i++)
                    using (_ink.Posed(126, -70 + i * 34, i * 30 - 50))
                        _ink.Paint(Form.Oval(50, 0, 56, 19).Tufts(i, 16, 6, round: true), _trim, Part);
                break;
        }
    }

    private void Markings(float top)
    {
        switch (_cub.Marks)
        {
            case Marks.Stripes:
                // The stripes start above the skull and rely on the clip in Head. Squaring i
                // shortens both outer ones by 12.
                for (int i = -1; i <= 1; i++)
                    _ink.Stroke(Form.Line(i * 38, top - 4, i * 32 - 4, top + 60 - i * i * 12), 22, _trim.Base, 1, 0.1f);
                foreach (int side in Sides)
                    _ink.Stroke(Form.Line(side * 170, 6, side * 112, 18), 20, _trim.Base, 1, 0.1f);
                break;
            case Marks.Spots:
                _ink.Spots(Form.Oval(24, top + 40, 110, 42), 7, 16, _trim.Base);
                break;
            case Marks.Mask:
                _ink.Fill(Form.Blob(-160, 30, -90, -50, -8, -20, 76, -50, 160, 30, 70, 54, -8, 26, -84, 54), _trim.Base);
                break;
            case Marks.Blaze:
                _ink.Fill(Form.Blob(-40, top - 10, 30, top - 10, 6, -20, 40, 80, -56, 80, -22, -20),
                    _cub.Ears == Ears.Floppy ? _belly.Base : _trim.Base);
                break;
            case Marks.Cheeks:
                foreach (int side in Sides)
                    _ink.Fill(Form.Oval(side * 84 - 6, 74, 92, 62), _belly.Base);
                break;
            case Marks.Patch:
                // It is painted before the face, so the right eye lies on top of it.
                _ink.Fill(Form.Oval(84, -44, 82, 88).Wobble(_index, 8), _trim.Base);
                break;
            case Marks.Heart:
                _ink.Fill(Form.Blob(-8, -34, -8, -34, 56, -68, 118, -10, 88, 84, -8, 112, -104, 84, -132, -10, -72, -68), _belly.Base);
                break;
        }
    }
}

/*
 * Dresses the trunk of a Person. Dress builds its outline from the measures, fills it with skin,
 * linen or cloth, and lets Front paint the garment's details clipped to that outline. It then
 * draws the contour again and calls Over for what may stick out. Front and Over both work from the
 * collar at 0, 0, which lies a little left of the body's middle. A new Attire needs a look at the
 * base colour in Dress and at both switches of detail, as well as at the limbs.
 */
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

internal sealed partial record Person
{
    private void Dress(Ink ink, Measures m, Tone skin)
    {
        // A skirt raises the hip by 36 and narrows it to 90%, so the trunk ends as a waist on top
        // of the skirt painted before it. The belly is widest 60% of the way down: for a Plain
        // build, 200 + 164 * 0.6 = 298.
        float hip = HasSkirt ? m.Hip - 36 : m.Hip, hips = HasSkirt ? m.Hips * 0.9f : m.Hips, middle = m.Neck + (hip - m.Neck) * 0.6f;
        // The belly bulges 6% more on the left, the side the head looks to.
        var trunk = Form.Blob(-m.Shoulders * 0.4f, m.Neck - 12, m.Shoulders * 0.4f, m.Neck - 14, m.Shoulders, m.Neck + 20, m.Belly, middle, hips, hip,
            hips, hip, -6, hip + 14, -hips, hip, -hips, hip, -m.Belly * 1.06f, middle, -m.Shoulders, m.Neck + 24);
        // The coat tails must come before the trunk, which hides where they are joined on.
        if (Attire == Attire.Tails)
            ink.Paint(Form.Blob(0, hip - 30, hips, hip - 40, hips + 30, hip + 20, hips + 52, hip + 70, hips + 52, hip + 70, hips - 10, hip + 40),
                Cloth.Darker(0.25f), Part);
        // This is only the ground colour. Overalls and Stripes start from linen because Front lays
        // the cloth on top of it as a bib or as bands.
        if (Attire == Attire.Plate)
            ink.Metal(trunk, Cloth, Mass);
        else
            ink.Paint(trunk, Attire switch
            {
                Attire.Toga or Attire.Bare or Attire.Wraps => skin,
                Attire.Overalls or Attire.Stripes => Linen,
                _ => Cloth
            }, Mass);
        // Seen from three quarters, the buttons are left of the middle.
        float front = -m.Belly * 0.24f;
        // The clip is set before the origin moves, since the trunk is in body coordinates. Thanks
        // to it Front can draw belts and panels far too wide and let the outline trim them.
        using (ink.Within(trunk.Grow(1)))
        using (ink.Posed(front, m.Neck))
            Front(ink, m.Belly, hip - m.Neck, skin);
        // The details have just covered the inner half of the outline, so it is drawn once more.
        ink.Contour(trunk, 6);
        // The last argument is the body's middle as seen from the collar: with a belly of 72 the
        // origin sits at -17.3, and the middle at 17.3.
        using (ink.Posed(front, m.Neck))
            Over(ink, m, hip - m.Neck, -front);
        if (!Has(Traits.Scarf))
            return;
        // The hanging end goes first, so that the loop round the neck covers its top.
        ink.Paint(Form.Ribbon(Form.Line(20, m.Neck + 14, 34, m.Neck + 60, 22, m.Neck + 120), _ => 15), Brick, Part);
        ink.Paint(Form.Ribbon(Form.Line(-62, m.Neck, -8, m.Neck + 20, 52, m.Neck - 2), _ => 18), Brick, Part);
    }

    /// <summary>What lies flat on the chest, which is 0, 0 at the collar.</summary>
    private void Front(Ink ink, float belly, float length, Tone skin)
    {
        // Apron has no case: its trunk stays plain cloth here, and Over adds the rest.
        switch (Attire)
        {
            case Attire.Tails or Attire.Suit:
                // How far down the shirt shows. At a length of 164, Tails gives 184, past the
                // trunk and cut off by the clip, while a Suit closes at 98.
                float open = Attire == Attire.Tails ? length + 20 : length * 0.6f;
                ink.Paint(Form.Blob(-30, -16, -30, -16, 40, -16, 40, -16, belly * 0.4f, open * 0.5f, 0, open, 0, open, -belly * 0.36f, open * 0.5f),
                    Linen, Trim);
                foreach (int side in Sides)
                    ink.Paint(Form.Poly(side * 32, -12, side * 56, 26, side * 40, 36, side * 48, 48, side * 12, length * 0.62f), Cloth.Lighter(0.3f),
                        Trim);
                Buttons(ink, 0, length * 0.62f, length - 8, Attire == Attire.Tails ? Soot : Brass, 2);
                if (Attire == Attire.Suit)
                    ink.Paint(Form.Poly(-8, 14, 10, 14, 6, 28, 14, length * 0.46f, 0, length * 0.58f, -13, length * 0.46f, -4, 28), Brick, Trim);
                break;
            case Attire.Uniform:
                // The rows stop 44 above the hip to leave room for the belt. A length of 164 gives
                // four, at 34, 61, 88 and 115; the Small build's 118 gives two.
                for (float y = 34; y < length - 44; y += 27)
                {
                    ink.Stroke(Form.Line(-26, y, 2, y + 5, 32, y), 7, Gold, 1, 1);
                    ink.Rivet(-26, y, 7, Gold);
                    ink.Rivet(32, y, 7, Gold);
                }
                Belt(ink, length - 28, Linen);
                break;
            case Attire.Overalls:
                foreach (int side in Sides)
                    ink.Paint(Form.Ribbon(Form.Line(side * 44 + 8, -14, side * belly * 0.42f, length * 0.4f), _ => 9), Cloth, Trim);
                // The bib starts at 34% of the length and the straps end at 40%, so it covers
                // their ends. The buttons below go on those same points, and must follow it.
                ink.Paint(Form.Poly(-belly * 0.55f, length * 0.34f, belly * 0.55f, length * 0.34f, belly * 0.62f, length * 0.68f, 200, length * 0.62f,
                    200, 300, -200, 300, -200, length * 0.62f, -belly * 0.62f, length * 0.68f), Cloth, Mass);
                ink.Paint(Form.Box(-22, length * 0.5f, 24, length * 0.72f, 6), Cloth.Lighter(0.3f), Trim);
                foreach (int side in Sides)
                    ink.Rivet(side * belly * 0.42f, length * 0.4f, 7, Brass);
                break;
            case Attire.Robe:
                ink.Paint(Form.Box(-13, -10, 15, 300), Gold, Trim);
                // The length is already shortened by the skirt here: a Plain build has 128, which
                // makes three lozenges, at 40, 74 and 108.
                for (float y = 40; y < length; y += 34)
                    ink.Fill(Form.Poly(1, y - 9, 8, y, 1, y + 9, -6, y), Cloth.Dark);
                Belt(ink, length - 8, Cloth.Darker(0.6f));
                break;
            case Attire.Gown:
                ink.Paint(Form.Poly(-belly * 0.5f, 20, belly * 0.6f, 20, 4, length + 14), Cloth.Lighter(0.8f), Trim);
                for (float y = 52; y < length - 24; y += 18)
                    ink.Stroke(Form.Line(-13, y, 19, y + 12), 4, Cloth.Dark, 1, 1);
                // The collar comes last, to cover the upper edge of the panel.
                ink.Paint(Form.Oval(6, 2, belly * 0.7f, 32).Tufts(2, 18, 7, round: true), Linen, Trim);
                break;
            case Attire.Tights:
                ink.Paint(Form.Box(-200, length - 30, 200, 300), Cloth.Darker(0.7f), Trim);
                // Lies over the edge at length - 30 where the tights begin.
                Belt(ink, length - 34, Ochre);
                ink.Paint(Form.Oval(0, length * 0.4f, 34, 32), Cream, Trim);
                ink.Gem(0, length * 0.4f, 18, Pumpkin);
                break;
            case Attire.Belted:
                ink.Paint(Form.Poly(-30, -14, 40, -14, 0, length * 0.46f), skin, Trim);
                // Runs down the right edge of the bare V and covers it, then crosses to the belt.
                ink.Paint(Form.Ribbon(Form.Line(44, -10, 4, length * 0.46f, -24, length - 30), _ => 9), Cloth.Lighter(0.5f), Trim);
                Belt(ink, length - 30, Soot);
                break;
            case Attire.Toga:
                // The cloth hangs from the right shoulder only, which leaves the skin on the left
                // of the chest bare.
                ink.Drape(Form.Blob(30, -30, 30, -30, 200, -30, 200, 300, -200, 300, -200, length * 0.66f, -30, length * 0.46f), Cloth,
                    Form.Line(44, 0, 0, length * 0.5f, -belly, length * 0.76f), Form.Line(90, 10, belly, length * 0.7f, 0, length), 6, Part);
                break;
            case Attire.Stripes:
                // Bands 19 thick come every 38, so cloth and linen show in about equal parts.
                for (float y = 20; y < length + 20; y += 38)
                    ink.Stroke(Form.Line(-170, y - 14, 0, y + 6, 190, y - 14), 19, Cloth.Base, 1, 1);
                Belt(ink, length - 14, Walnut);
                break;
            case Attire.Furs:
                // The marks start at 50 because the fur collar from Over reaches down to 52.
                ink.Cuts(new(-belly, 50, belly, length), 7, 20, Cloth.Dark);
                Belt(ink, length - 34, Bog);
                break;
            case Attire.Plate:
                ink.Stroke(Form.Line(4, 0, -6, length * 0.4f, 0, length - 50), 5);
                // Counting from the hip gives three hoops at any length: 52, 30 and 8 above it.
                for (float y = length - 52; y < length; y += 22)
                    ink.Metal(Form.Ribbon(Form.Line(-170, y - 14, 0, y + 10, 190, y - 14), _ => 12), Cloth.Darker(0.15f), Trim);
                break;
            case Attire.Wraps:
                // Both ends get their own throw of the dice, so the bandages slant unevenly. The
                // strokes are gathered here and painted together by the flush.
                for (float y = 0; y < length + 20; y += 22)
                    ink.AddStroke(Form.Line(-170, y + ink.Dice.Range(-20, 20), 0, y + 8, 190, y + ink.Dice.Range(-26, 10)), 5, 1, 1);
                ink.FlushStrokes(skin.Dark);
                break;
            case Attire.Bare:
                foreach (int side in Sides)
                    ink.Stroke(Form.Line(side * 4, length * 0.3f, side * belly * 0.4f, length * 0.42f, side * belly * 0.8f, length * 0.3f), 6);
                ink.Stroke(Form.Line(-6, length * 0.68f, 2, length * 0.71f, 8, length * 0.67f), 5);
                // Below this edge the cloth covers the trunk like the top of a pair of shorts; the
                // legs stay skin.
                ink.Paint(Form.Box(-200, length - 34, 200, 300), Cloth, Part);
                break;
        }
    }

    /// <summary>What hangs over the outline of the body.</summary>
    private void Over(Ink ink, Measures m, float length, float middle)
    {
        // No clip holds here, so widths must fit the body. The fur collar and the toga's girdle
        // are centred on middle and not on 0, as they go round the whole body.
        if (Attire == Attire.Apron)
        {
            // The hem hangs 76 below the hip but not lower than 436 on the body. A Small build has
            // 118 + 76 = 194, which is cut to 436 - 274 = 162.
            float w = m.Belly * 0.72f, hem = Math.Min(length + 76, 436 - m.Neck);
            var apron = Form.Blob(-w * 0.6f, 34, -w * 0.6f, 34, w * 0.7f, 34, w * 0.7f, 34, w * 0.8f, length * 0.6f, w * 1.25f, hem - 14, 0, hem,
                -w * 1.1f, hem - 14, -w * 0.75f, length * 0.6f);
            // The straps go down to 40 and the apron starts at 34, so it hides their ends.
            foreach (int side in Sides)
                ink.Paint(Form.Ribbon(Form.Line(side * 30 + 6, -4, side * w * 0.52f + 3, 40), _ => 6), Linen, Trim);
            ink.Paint(HasSkirt ? apron.Tufts(1, 18, 6, round: true) : apron, Linen, Part);
            ink.Paint(Form.Box(-22, hem - 66, 28, hem - 28, 9), Cloth.Lighter(0.6f), Trim);
        }
        else if (Attire == Attire.Tails)
        {
            // The outline crosses itself to make a bow. Its two long edges meet at 2, 22, just
            // where the knot is put.
            ink.Paint(Form.Poly(-28, 8, 32, 36, 32, 6, -28, 38), Brick, Trim);
            ink.Rivet(2, 22, 7, Brick);
        }
        else if (Attire == Attire.Furs)
            ink.Paint(Form.Oval(middle, 16, m.Shoulders + 6, 36).Tufts(3, 24, 13, 0, 0.7f), Cloth.Lighter(0.7f), Part);
        else if (Attire == Attire.Toga)
            ink.Drape(Form.Poly(middle - m.Hips - 4, length - 8, middle + m.Hips + 4, length - 8, middle + m.Hips + 16, length + 36,
                middle, length + 46,
                    middle - m.Hips - 16, length + 34), Cloth, Form.Line(middle - m.Hips, length, middle - m.Hips, length + 34),
                Form.Line(middle + m.Hips, length, middle + m.Hips, length + 34), 6, Part);
    }

    /// <summary>
    /// The 0.3 keeps the buttons off the upper end and leaves a bigger gap below: two between 100
    /// and 160 land at 109 and 139. A count of 0 paints none.
    /// </summary>
    private static void Buttons(Ink ink, float x, float top, float bottom, Tone tone, int count)
    {
        for (int i = 0; i < count; i++)
            ink.Rivet(x, top + (bottom - top) * (i + 0.3f) / count, 6, tone);
    }

    /// <summary>
    /// It is wider than any trunk and relies on the clip that Dress sets round Front. The right end
    /// goes further out because 0 is left of the body's middle.
    /// </summary>
    private static void Belt(Ink ink, float y, Tone tone)
    {
        ink.Paint(Form.Ribbon(Form.Line(-170, y - 12, 0, y + 6, 190, y - 12), _ => 11), tone, Trim);
        ink.Metal(Form.Box(-15, y - 10, 17, y + 20, 6), Gold, Trim);
    }
}

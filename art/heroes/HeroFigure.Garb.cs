/*
 * Dresses a figure by the cut of its garb, coloured with the garb's own Shirt, Over and Accent
 * tones. OutfitOf translates the garb into the Outfit that the limb code reads, while Chest and
 * Neckwear paint straight onto the trunk. Shoulders strings these together for a portrait; the
 * full figure reaches Chest, Neckwear and Lap through Clothes. On the trunk the belt is y = 0 and
 * negative y lies above it. A cut that one of the painting switches does not name gets no extra
 * layer there.
 */
namespace VantorGames.Art.Heroes;

/// <summary>Working clothes, on the same trunk as the costumes of the callings.</summary>
internal static partial class HeroFigure
{
    /// <summary>
    /// Apron, dungarees and waistcoat share the last arm, and a new cut would land there too:
    /// rolled sleeves, and Walnut trousers unless dungarees lend them the Over tone. Tabard and
    /// shawl keep the default Hem of 0.66.
    /// </summary>
    private static Outfit OutfitOf(Garb garb) => garb.Cut switch
    {
        Cut.Tailcoat => new(garb.Over, Palette.Soot, garb.Over, garb.Accent, Palette.Soot) { Hem = 0.3f },
        Cut.Tabard => new(garb.Shirt, Palette.Walnut, garb.Shirt, Palette.Leather, Palette.Bog),
        Cut.Shawl => new(garb.Shirt, garb.Shirt, garb.Shirt, garb.Over, Palette.Bog, Sleeves.Wide),
        _ => new(garb.Shirt, garb.Cut == Cut.Dungarees ? garb.Over : Palette.Walnut, garb.Shirt, garb.Shirt, Palette.Leather, Sleeves.Rolled)
        {
            Hem = 0
        }
    };

    /// <summary>Chest and upper arms for a portrait; 0, 0 is the belt.</summary>
    public static void Shoulders(Ink ink, Garb garb)
    {
        var outfit = OutfitOf(garb);
        // The arms go first, so that the trunk painted by Chest lies over their inner sides.
        foreach (int side in Sides)
            ink.Paint(Flesh(new(4 + side * 80, -132), new(4 + side * 104, -40), 36, 30, 2), outfit.Sleeve.Darker(0.1f), Large);
        Chest(ink, garb);
        Neckwear(ink, garb);
    }

    private static void Chest(Ink ink, Garb garb)
    {
        // The shirt is laid over the whole trunk, and the cut then adds its cloth on top. A shawl
        // adds nothing here, because Neckwear draws it.
        ink.Paint(Trunk, garb.Shirt, new(6, 26, 5, 0.4f));
        switch (garb.Cut)
        {
            case Cut.Apron or Cut.Dungarees:
                Bib(ink, garb.Over);
                break;
            case Cut.Waistcoat or Cut.Tailcoat:
                OpenFront(ink, garb);
                break;
            case Cut.Tabard:
                Tabard(ink, garb);
                break;
        }
    }

    private static void Bib(Ink ink, Tone cloth)
    {
        // Each strap is a tube along the x axis, turned almost upright and then moved. Its end at
        // x = -110 turns by 84 degrees to about (-11, -109), and the move by -32 brings it to
        // (-43, -109), where the first rivet sits.
        ink.Paint(Tube(-174, -110, 8, 8).Turn(84, 0, 0).Move(-32, 0), cloth.Darker(0.25f), Small);
        ink.Paint(Tube(-174, -110, 8, 8).Turn(98, 0, 0).Move(22, 0), cloth.Darker(0.25f), Small);
        ink.Paint(Form.Blob(-56, -122, -56, -122, 48, -122, 48, -122, 52, -56, 70, 12, 70, 12, -68, 12, -68, 12, -64, -56), cloth, Large);
        ink.Contour(Form.Blob(-32, -84, -32, -84, 20, -84, 20, -84, 16, -48, -6, -40, -28, -48), 4, cloth.Dark);
        ink.Rivet(-43, -110, 6, Palette.Brass);
        ink.Rivet(36, -110, 6, Palette.Brass);
    }

    private static void OpenFront(Ink ink, Garb garb)
    {
        // One panel serves both sides, scaled about x = -8: its outermost point, 90, lands near
        // -85 on the left and 89 on the right. The inner edge at 0 stays on that axis, so the
        // panels meet below y = -76 and part above it.
        foreach (var (side, breadth) in new[] { (-1, 0.86f), (1, 1.08f) })
            using (ink.Posed(-8, 0, 0, side * breadth, 1))
            {
                ink.Paint(Form.Blob(40, -178, 40, -178, 78, -166, 90, -118, 74, -50, 76, 12, 76, 12, 26, 30, 26, 30, 0, 4, 0, 4, 0, -76, 0, -76),
                    garb.Over, Large);
                if (garb.Cut == Cut.Tailcoat)
                    ink.Paint(Form.Poly(38, -178, 66, -150, 48, -138, 56, -122, 0, -72), garb.Accent, Small);
            }
        for (int i = 0; i < 3; i++)
            ink.Rivet(2, -62 + i * 25, 6, Palette.Gold);
        ink.Stroke(Form.Line(4, -36, 28, -18, 52, -42), 5, Palette.Gold, 1, 1); // a watch chain
    }

    /// <summary>The town's colours, and its gate.</summary>
    private static void Tabard(Ink ink, Garb garb)
    {
        ink.Paint(Form.Blob(-62, -170, -62, -170, 0, -156, 60, -172, 60, -172, 58, 12, 58, 12, -60, 12, -60, 12), garb.Over, Large);
        ink.Paint(Form.Poly(-34, -124, -20, -124, -20, -112, -12, -112, -12, -124, 2, -124, 2, -112, 10, -112, 10, -124, 24, -124, 20, -44, -30, -44),
            garb.Accent, Small);
        ink.Fill(Form.Blob(-16, -44, -16, -44, -15, -72, -5, -82, 5, -72, 6, -44, 6, -44), Palette.Ink);
    }

    private static void Neckwear(Ink ink, Garb garb)
    {
        switch (garb.Cut)
        {
            case Cut.Shawl:
                var shawl = Form.Blob(-100, -128, -70, -178, 0, -176, 78, -180, 112, -124, 60, -96, -8, -56, -8, -56, -60, -98);
                // The filter tufts the outline below y = -126 and leaves the edge round the neck
                // smooth.
                ink.Paint(shawl.Tufts(2, 18, 9, 0, 0.8f, p => p.Y > -126), garb.Over, Large);
                ink.Gem(-8, -122, 13, garb.Accent.Base);
                break;
            case Cut.Tailcoat or Cut.Waistcoat: // a bow tie
                ink.Paint(Form.Poly(-42, -164, -8, -150, 28, -166, 28, -128, -8, -142, -42, -128), garb.Accent, Small);
                ink.Paint(Form.Oval(-8, -146, 9, 10), garb.Accent, Small);
                break;
            case Cut.Apron or Cut.Dungarees: // a knotted neckerchief
                ink.Paint(Form.Blob(-44, -180, 0, -168, 48, -182, 46, -160, 0, -146, -42, -158), garb.Accent, Part);
                ink.Paint(Form.Poly(-10, -152, -34, -122, -14, -126, -8, -144, 4, -120, 18, -130), garb.Accent, Small);
                break;
        }
    }

    /// <summary>The part of an apron or tabard that hangs below the belt.</summary>
    private static void Lap(Ink ink, Garb garb, Skeleton body)
    {
        if (garb.Cut is not (Cut.Apron or Cut.Tabard))
            return;
        // The cloth is laid out for hips 240 units above the ground and stretched to the real
        // height. Hips at y = -180 give 0.75, so an apron's hem of 140 ends 105 below the belt.
        using var _ = ink.Posed(body.Hips.X, body.Hips.Y, 0, body.Breadth * body.Waist, -body.Hips.Y / 240);
        float half = garb.Cut == Cut.Apron ? 68 : 56, hem = garb.Cut == Cut.Apron ? 140 : 112;
        ink.Paint(Form.Blob(-half, 0, -half, 0, half, 0, half, 0, half + 8, hem, half + 8, hem, -6, hem + 10, -half - 16, hem, -half - 16, hem),
            garb.Over, Large);
        foreach (float x in new[] { -38f, 2, 36 })
            ink.AddStroke(Form.Line(x, 16, x * 1.1f - 4, hem * 0.5f, x * 1.2f - 4, hem - 12), 6, 0.8f, 0.1f);
        ink.FlushStrokes(Palette.Fade(garb.Over.Dark, 0.7f));
        // The band comes last and hides the upper edge of the cloth.
        ink.Paint(Form.Box(-half - 4, -8, half + 6, 9, 6), garb.Cut == Cut.Apron ? garb.Over.Darker(0.3f) : Palette.Walnut, Small);
    }
}

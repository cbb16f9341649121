namespace VantorGames.Art.Heroes;

/// <summary>Clothes of the body: 0, 0 is the waist, shoulders are at -150, x = 80 to both sides.</summary>
internal static partial class HeroFigure
{
    private static readonly Form Trunk = Form.Blob(-66, 12, -66, 12, -62, -50, -84, -120, -70, -166, 0, -184, 76, -166, 92, -118,
        70, -50, 72, 12, 72, 12);

    private static void Behind(Ink ink, HeroLook look, Outfit outfit)
    {
        switch (look.Class)
        {
            case HeroClass.Warrior: // a cape in the colours of the tunic
                ink.Paint(Form.Blob(-40, -160, 80, -160, 130, -40, 176, 130, 176, 130, 120, 110, 70, 140, 20, 112, -20, 60), Palette.Wine,
                    new(5.5f, 18, 4, 0.4f));
                break;
            case HeroClass.Scout:
                for (int i = 0; i < 4; i++)
                    using (ink.Posed(74 + i * 14, -150, 16 + i * 5))
                    {
                        ink.Paint(Form.Box(-3, -70, 3, 30), Palette.Pine, new(3.6f, 3, 0, 0));
                        ink.Paint(Form.Blob(0, -96, 0, -96, 13, -84, 12, -54, 0, -44, -12, -54, -13, -84),
                            i % 2 == 0 ? Palette.Brick : Palette.Linen, new(4, 6, 2, 0));
                    }
                using (ink.Posed(70, -90, 22))
                    ink.Paint(Form.Box(-26, -60, 34, 90, 12), Palette.Walnut, new(5.5f, 14, 4, 0.4f));
                break;
            case HeroClass.Assassin:
                ink.Paint(Form.Blob(30, -160, 30, -160, 130, -170, 210, -130, 240, -150, 240, -150, 226, -90, 150, -96, 60, -120), Palette.Wine,
                    new(5.5f, 12, 4, 0.3f));
                foreach (int s in new[] { -1, 1 })
                    using (ink.Posed(s * 70, -150, s * 38))
                    {
                        ink.Wrapping(-92, -20, 10, Palette.Wine, 14, 3.4f);
                        ink.Paint(Form.Box(-26, -26, 26, -12, 5), Palette.Silver, new(4.4f, 6, 2, 0));
                    }
                break;
            case HeroClass.DemonHunter: // the coat is longer than he is patient
                ink.Paint(Form.Blob(-50, -40, -50, -40, 90, -40, 90, -40, 128, 90, 140, 170, 140, 170, 80, 150, 30, 172, -30, 150, -90, 168, -90, 168,
                    -80, 80), outfit.Cloth.Darker(0.35f), new(5.5f, 18, 4, 0.4f));
                break;
            case HeroClass.Bard:
                using (ink.Posed(90, -60, 26))
                {
                    ink.Paint(Form.Box(-11, -210, 11, -40), Palette.Walnut, new(4.8f, 8, 3, 0));
                    ink.Paint(Form.Blob(-15, -206, 15, -206, 15, -206, 24, -258, -8, -264), Palette.Oak, new(4.8f, 8, 3, 0));
                    ink.Paint(Form.Blob(0, -60, 56, -20, 62, 50, 0, 84, -62, 50, -56, -20), Palette.Oak, new(5.5f, 18, 5, 0.3f));
                }
                break;
            case HeroClass.BattleMage:
                ink.Paint(Form.Blob(-40, -160, 80, -160, 120, -40, 150, 140, 150, 140, 60, 120, 0, 60), Palette.Royal, new(5.5f, 18, 4, 0.4f));
                break;
        }
    }

    private static void Torso(Ink ink, HeroLook look, Outfit outfit, Tone skin)
    {
        Tone plate = look.Class == HeroClass.Warrior ? Palette.Steel : Palette.Hex(0x6E7390);
        switch (look.Class)
        {
            case HeroClass.Warrior or HeroClass.BattleMage:
                ink.Paint(Trunk, outfit.Cloth, new(6, 26, 5, 0.4f));
                ink.Metal(Form.Blob(-60, -10, -60, -10, -74, -100, -56, -152, 0, -136, 62, -152, 82, -100, 64, -10, 64, -10, 0, 6), plate,
                    new(5.5f, 22, 6, 0.4f));
                ink.Stroke(Form.Line(0, -134, -6, -70, 0, 0), 5);
                ink.Stroke(Form.Line(-58, -76, -26, -60, 0, -66, 30, -58, 66, -78), 5);
                if (look.Class == HeroClass.BattleMage)
                    foreach (float x in new[] { -34f, 34f })
                        ink.Rune(x, -106, 30, (int)x + 40, Palette.Mix(Palette.Arcane, Palette.Cream, 0.5f), Palette.Arcane);
                break;
            case HeroClass.Berserker:
                ink.Paint(Trunk, skin, new(6, 28, 6, 0.5f));
                ink.Stroke(Form.Line(-60, -100, -30, -84, 0, -94, 36, -82, 70, -102), 6, Palette.Fade(skin.Dark, 0.95f));
                ink.Stroke(Form.Line(0, -130, -4, -60, 0, -12), 5, Palette.Fade(skin.Dark, 0.8f));
                for (int i = 0; i < 2; i++)
                    ink.Stroke(Form.Line(-34, -58 + i * 24, 0, -54 + i * 24, 38, -60 + i * 24), 4.4f, Palette.Fade(skin.Dark, 0.7f));
                ink.Stroke(Form.Line(34, -150, 56, -110, 36, -76, 62, -46), 8, Palette.Fade(Palette.Royal, 0.75f), 0.8f, 0.2f);
                break;
            case HeroClass.Bard:
                ink.Paint(Trunk, outfit.Cloth, new(6, 26, 5, 0.4f));
                for (int i = -2; i <= 2; i++)
                    ink.Paint(Form.Blob(i * 26, -130, i * 28 + 9, -80, i * 26, -12, i * 28 - 9, -80), Palette.Ochre, new(3.8f, 5, 2, 0));
                break;
            case HeroClass.DemonHunter:
                ink.Paint(Trunk, Palette.Hex(0x7A6A54), new(6, 24, 5, 0.4f));
                foreach (int s in new[] { -1, 1 })
                    ink.Paint(Form.Blob(s * 92, -140, s * 92, -140, s * 30, -150, s * 22, -60, s * 40, 14, s * 40, 14, s * 76, 14, s * 76, 14),
                        outfit.Cloth, new(5.5f, 14, 4, 0.3f));
                for (int i = -2; i <= 2; i++)
                    using (ink.Posed(i * 24, -96 + i * 20, 40))
                        ink.Paint(Form.Blob(0, -18, 0, -18, 13, 2, 8, 14, -8, 14, -13, 2), Palette.Linen, new(3.8f, 5, 2, 0)); // garlic
                break;
            default:
                ink.Paint(Trunk, outfit.Cloth, new(6, 26, 5, 0.4f));
                for (int i = 0; i < 4; i++)
                    ink.AddStroke(Form.Line(-46 + i * 30, -110 + i % 2 * 14, -42 + i * 28, -60, -46 + i * 30, -8), 5, 0.2f, 0.7f);
                ink.FlushStrokes(Palette.Fade(outfit.Cloth.Dark, 0.7f));
                break;
        }
        if (look.Class is HeroClass.Scout or HeroClass.Assassin)
            ink.Paint(Form.Ribbon(Form.Line(70, -156, 10, -80, -62, -20), _ => 11), look.Class == HeroClass.Scout ? Palette.Walnut : Palette.Soot,
                new(4.8f, 7, 3, 0));
    }

    /// <summary>What hangs from the belt. It follows the legs, so it is drawn in the space of the whole figure.</summary>
    private static void Skirt(Ink ink, HeroLook look, Outfit outfit, Func<float, float, SKPoint> body, HeroPose pose, SKPoint hips)
    {
        float w = 72 * HeroPortrait.SkullOf(look).Shoulders, hem = outfit.Robe ? -34 : look.Class switch
        {
            HeroClass.Berserker => hips.Y * 0.5f,
            HeroClass.Bard => hips.Y * 0.78f,
            HeroClass.Assassin => hips.Y * 0.7f,
            _ => hips.Y * 0.54f
        };
        float left = outfit.Robe ? MathF.Min(-120, pose.FrontFoot.X - 26) : MathF.Min(-w - 14, (hips.X + pose.FrontFoot.X) / 2 - w + 10),
            right = outfit.Robe ? MathF.Max(124, pose.BackFoot.X + 40) : MathF.Max(w + 14, (hips.X + pose.BackFoot.X) / 2 + w - 14);
        SKPoint a = body(-w, -12), b = body(w + 4, -12);
        Tone cloth = look.Class switch { HeroClass.Berserker => Palette.Hex(0x7C5B44), HeroClass.DemonHunter => outfit.Cloth, _ => outfit.Cloth };
        var skirt = Form.Blob(a.X, a.Y, a.X, a.Y, b.X, b.Y, b.X, b.Y, (b.X + right) / 2 + 8, (b.Y + hem) / 2, right, hem, right, hem,
            (left + right) / 2, hem + 16, left, hem, left, hem, (a.X + left) / 2 - 8, (a.Y + hem) / 2);
        if (look.Class == HeroClass.Berserker)
            skirt = skirt.Tufts(3, 26, 12, 0, 0.8f, p => p.Y > hem - 14);
        ink.Paint(skirt, cloth, new(6, 20, 5, 0.4f));
        for (int i = 0; i < 5; i++)
        {
            float t = (i + 0.5f) / 5;
            ink.AddStroke(Form.Line(a.X + (b.X - a.X) * t, a.Y + 24, left + (right - left) * t, hem - 6), 7, 0.1f, 0.8f);
        }
        ink.FlushStrokes(Palette.Fade(cloth.Dark, 0.8f));
        if (look.Class == HeroClass.Mage)
            ink.Stroke(Form.Line(left + 6, hem - 12, (left + right) / 2, hem + 4, right - 6, hem - 12), 13, Palette.Gold, 1, 1);
        SKPoint l = body(-w - 4, -6), m = body(0, 8), r = body(w + 8, -6);
        ink.Paint(Form.Ribbon(Form.Line(l.X, l.Y, m.X, m.Y, r.X, r.Y), _ => 14), look.Class == HeroClass.Mage ? Palette.Gold : Palette.Walnut,
            new(5.2f, 8, 3, 0));
        if (look.Class != HeroClass.Mage)
            ink.Paint(Form.Box(m.X - 24, m.Y - 20, m.X + 16, m.Y + 20, 6), Palette.Brass, new(4.8f, 7, 3, 0));
    }

    /// <summary>What lies round the neck, below the chin.</summary>
    private static void Collar(Ink ink, HeroLook look, Outfit outfit)
    {
        switch (look.Class)
        {
            case HeroClass.Mage:
                ink.Paint(Form.Blob(-74, -160, -74, -160, 0, -128, 80, -164, 80, -164, 86, -136, 86, -136, 0, -94, -80, -132, -80, -132),
                    Palette.Gold, new(5.2f, 9, 4, 0));
                ink.Gem(-2, -112, 17, Palette.Arcane, 1.15f);
                break;
            case HeroClass.Scout or HeroClass.Assassin:
                Tone scarf = look.Class == HeroClass.Scout ? Palette.Moss : Palette.Wine;
                ink.Paint(Form.Blob(-88, -156, -60, -184, 0, -190, 70, -186, 96, -158, 60, -128, 0, -116, -60, -126), scarf, new(5.5f, 14, 4, 0.3f));
                for (int i = 0; i < 3; i++)
                    ink.Stroke(Form.Line(-70, -156 + i * 10, 0, -134 + i * 7, 78, -158 + i * 10), 4.4f, Palette.Fade(scarf.Dark, 0.9f));
                break;
            case HeroClass.Berserker:
                for (int i = -3; i <= 3; i++)
                    using (ink.Posed(i * 19, -128 - i * i * 3, -i * 8))
                        ink.Paint(Form.Blob(-7, -6, 7, -6, 6, 12, 0, 27, 0, 27, -6, 12), Palette.Bone, new(3.8f, 5, 2, 0));
                break;
            case HeroClass.Druid:
                for (int row = 0; row < 2; row++)
                    for (int i = -5; i <= 5; i++)
                        using (ink.Posed(i * 18 + row * 9, -136 - i * i * 1.6f - row * 24, -i * 7))
                            ink.Paint(Form.Blob(0, -20, 0, -20, 15, -2, 0, 30, 0, 30, -15, -2),
                                new[] { Palette.Leaf, Palette.Moss, Palette.Fir, Palette.Ochre }[(i + 9 + row) % 4], new(4, 6, 3, 0));
                break;
            case HeroClass.Bard:
                for (int i = -6; i <= 6; i++)
                    using (ink.Posed(i * 14, -150 - i * i * 0.9f, -i * 8))
                        ink.Paint(Form.Blob(-7, -20, 7, -20, 13, 6, 8, 18, -8, 18, -13, 6), Palette.Linen, new(3.8f, 5, 2, 0));
                break;
            case HeroClass.DemonHunter:
                foreach (int s in new[] { -1, 1 })
                    ink.Paint(Form.Blob(s * 20, -130, s * 20, -130, s * 50, -210, s * 94, -206, s * 94, -206, s * 88, -140),
                        outfit.Cloth.Lighter(0.15f), new(5.2f, 10, 4, 0));
                break;
        }
    }

    /// <summary>What covers the near shoulder.</summary>
    private static void Shoulder(Ink ink, HeroLook look, Outfit outfit)
    {
        if (look.Class is HeroClass.Warrior or HeroClass.BattleMage)
        {
            Tone plate = outfit.Glove;
            for (int layer = 1; layer >= 0; layer--)
                ink.Metal(Form.Blob(34, -132 + layer * 22, 50, -178 + layer * 22, 96, -186 + layer * 22, 130, -150 + layer * 22,
                    136, -108 + layer * 22, 136, -108 + layer * 22, 84, -122 + layer * 24), plate, new(5.5f, 12, 5, 0));
            if (look.Class == HeroClass.Warrior)
                foreach (var (x, y) in new[] { (60f, -150f), (92f, -152f), (118f, -132f) })
                    ink.Rivet(x, y, 6, Palette.Brass);
        }
        else if (look.Class is HeroClass.Berserker)
            ink.Paint(Form.Blob(30, -150, 50, -186, 100, -184, 132, -140, 128, -100, 80, -108, 44, -120).Tufts(4, 24, 11, 0, 0.6f),
                Palette.Hex(0x7C5B44), new(5.5f, 12, 4, 0.3f));
    }
}

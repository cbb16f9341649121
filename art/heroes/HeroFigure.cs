namespace VantorGames.Art.Heroes;

/// <summary>The same heads as on the portraits, on bodies that can fight, with room for the weapon on both sides.</summary>
internal static partial class HeroFigure
{
    private const float Width = 1200, Height = 900, FootX = 610, FootY = 850, ThighLength = 104, ShinLength = 100, ArmLength = 108,
        AnkleHeight = 44, Straight = 0.95f;

    /// <summary>What a calling wears below the chin.</summary>
    private readonly record struct Outfit(Tone Cloth, Tone Trousers, Tone Sleeve, Tone Glove, Tone Boot, bool Robe = false);

    private static Outfit OutfitOf(HeroClass hero, Tone skin) => hero switch
    {
        HeroClass.Warrior => new(Palette.Brick, Palette.Hex(0x6A5648), Palette.Brick, Palette.Steel, Palette.Leather),
        HeroClass.Mage => new(Palette.Royal, Palette.Royal, Palette.Royal, skin, Palette.Plum, true),
        HeroClass.Scout => new(Palette.Moss, Palette.Hex(0x6B5A40), Palette.Leather, Palette.Walnut, Palette.Leather),
        HeroClass.Assassin => new(Palette.Hex(0x4A3F52), Palette.Hex(0x3E3646), Palette.Hex(0x4A3F52), Palette.Wine, Palette.Hex(0x3A3038)),
        HeroClass.BattleMage => new(Palette.Plum, Palette.Hex(0x4C4862), Palette.Plum, Palette.Hex(0x6E7390), Palette.Hex(0x4E5068)),
        HeroClass.Berserker => new(skin, Palette.Walnut, skin, Palette.Leather, Palette.Hex(0x7C5B44)),
        HeroClass.DemonHunter => new(Palette.Hex(0x54433C), Palette.Hex(0x46404A), Palette.Hex(0x54433C), Palette.Walnut, Palette.Soot),
        HeroClass.Druid => new(Palette.Walnut, Palette.Walnut, Palette.Moss, skin, Palette.Leather, true),
        _ => new(Palette.Wine, Palette.Ochre, Palette.Wine, skin, Palette.Leather)
    };

    private static float LegsOf(HeroRace race) => race switch
    {
        HeroRace.Dwarf => 0.74f,
        HeroRace.Gnome => 0.66f,
        HeroRace.Goblin => 0.76f,
        HeroRace.Orc => 1.04f,
        HeroRace.Elf or HeroRace.DarkElf => 1.16f,
        _ => 1
    };

    public static int WidthAt(int height) => (int)(height * Width / Height);

    public static SKImage Render(HeroLook look, HeroPose pose, int height, bool facesRight = false, Action<Ink>? weapon = null,
        Action<Ink>? hat = null, Action<Ink>? offHand = null) => Studio.Figure(WidthAt(height), height, look.Seed, ink =>
    {
        ink.CastShadow(FootX, FootY, pose.Turn != 0 ? 330 : 210 - pose.Lift, 30, 0.55f);
        using var _ = ink.Posed(facesRight ? Width - FootX : FootX, FootY + pose.Lift, 0, facesRight ? -1 : 1, 1);
        using var turned = ink.Posed(0, 0, pose.Turn);
        using var middle = ink.Posed(0, pose.Turn == 0 ? 0 : 260);
        Paint(ink, look, pose, weapon, hat, offHand);
    }, Width, 8);

    /// <summary>Puts a standing figure into a scene, its feet at x, y. The height is that of the whole picture.</summary>
    public static void Place(SKCanvas canvas, HeroLook look, HeroPose pose, float x, float y, int height, bool facesRight = false,
        Action<Ink>? weapon = null, Action<Ink>? hat = null)
    {
        using var figure = Render(look, pose, height, facesRight, weapon, hat);
        float scale = height / Height, foot = facesRight ? Width - FootX : FootX;
        canvas.DrawImage(figure, MathF.Round(x - foot * scale), MathF.Round(y - FootY * scale), Studio.SamplingFor(canvas));
    }

    private static void Paint(Ink ink, HeroLook look, HeroPose pose, Action<Ink>? weapon, Action<Ink>? hat, Action<Ink>? offHand)
    {
        if (pose.Face is var (mouth, brows, eyes))
            look = look with { Features = look.Features with { Mouth = mouth, Brows = brows, Eyes = look.Features.Eyes / 10 * 10 + eyes } };
        var skull = HeroPortrait.SkullOf(look);
        Tone skin = HeroPortrait.SkinOf(look, skull), hair = HeroPortrait.HairColor(look);
        var outfit = OutfitOf(look.Class, skin);
        float legs = LegsOf(look.Race), broad = skull.Shoulders, hipY = -((ThighLength + ShinLength) * Straight - pose.Hips.Y) * legs - AnkleHeight;
        SKPoint hips = new(pose.Hips.X, hipY);
        SKPoint Body(float x, float y) // from the upright body above the hips to the leaning one
        {
            var (sin, cos) = MathF.SinCos(pose.Lean * MathF.PI / 180);
            return new(hips.X + x * cos - y * sin, hips.Y + x * sin + y * cos);
        }
        float rise = (1 - legs) * 220; // hands are where the shoulders of a man would need them
        SKPoint Hand(SKPoint hand) => new(hand.X, hand.Y + rise);
        SKPoint far = Body(-74 * broad, -150), near = Body(84 * broad, -148), neck = Body(0, -176), head = Body(-14, -288 - skull.Drop * 0.1f);
        SKPoint frontHand = Reached(far, Hand(pose.FrontHand)), weaponHand = Reached(near, Hand(pose.WeaponHand));
        float tilt = (pose.Lean + pose.Nod) * 0.6f, headScale = 0.86f * skull.Scale;

        using (ink.Posed(head.X, head.Y, tilt, headScale))
            HeroPortrait.HeadBehind(ink, look, skull, hair);
        using (ink.Posed(hips.X, hips.Y, pose.Lean, broad, 1))
            Behind(ink, look, outfit);
        Arm(ink, far, frontHand, -1, outfit, look, skin, pose.Open);
        if (offHand != null)
            using (ink.Posed(frontHand.X, frontHand.Y, pose.Lean * 0.5f))
                offHand(ink);
        Leg(ink, Body(26, -4), pose.BackFoot, legs, outfit, 0.3f);
        Leg(ink, Body(-28, 0), pose.FrontFoot, legs, outfit, 0);
        using (ink.Posed(hips.X, hips.Y, pose.Lean, broad, 1))
            Torso(ink, look, outfit, skin);
        Skirt(ink, look, outfit, Body, pose, hips);
        using (ink.Posed(neck.X, neck.Y, pose.Lean))
            ink.Limb(skin.Darker(0.2f), 34 * skull.Neck, 32 * skull.Neck, 0, 6, 26, -4, -34);
        using (ink.Posed(hips.X, hips.Y, pose.Lean, broad, 1))
            Collar(ink, look, outfit);
        using (ink.Posed(head.X, head.Y, tilt, headScale))
            HeroPortrait.HeadInFront(ink, look, skull, skin, hair, hat);
        if (pose.Casts)
            Spell(ink, frontHand.X - 74, frontHand.Y - 6, look);
        if (weapon != null)
            using (ink.Posed(weaponHand.X, weaponHand.Y, pose.WeaponAngle))
                weapon(ink);
        Arm(ink, near, weaponHand, 1, outfit, look, skin, false);
        using (ink.Posed(hips.X, hips.Y, pose.Lean, broad, 1))
            Shoulder(ink, look, outfit);
    }

    /// <summary>The joint between two points that are less than both bones apart; farther ones are pulled straight.</summary>
    private static SKPoint Joint(SKPoint a, SKPoint b, float first, float second, float side)
    {
        float dx = b.X - a.X, dy = b.Y - a.Y, d = MathF.Max(1, MathF.Sqrt(dx * dx + dy * dy)), reach = MathF.Min(d, first + second - 1);
        float along = (first * first - second * second + reach * reach) / (2 * reach),
            aside = MathF.Sqrt(MathF.Max(0, first * first - along * along)) * side;
        return new(a.X + (dx * along - dy * aside) / d, a.Y + (dy * along + dx * aside) / d);
    }

    /// <summary>A hand goes no farther than its arm.</summary>
    private static SKPoint Reached(SKPoint shoulder, SKPoint hand)
    {
        float distance = SKPoint.Distance(shoulder, hand), reach = ArmLength * 2.1f;
        return distance <= reach
            ? hand
            : new(shoulder.X + (hand.X - shoulder.X) * reach / distance, shoulder.Y + (hand.Y - shoulder.Y) * reach / distance);
    }

    private static void Leg(Ink ink, SKPoint hip, SKPoint foot, float legs, Outfit outfit, float dark)
    {
        SKPoint ankle = new(foot.X + 4, foot.Y - AnkleHeight);
        var knee = Joint(hip, ankle, ThighLength * legs, ShinLength * legs, 1);
        ink.Limb(outfit.Trousers.Darker(dark), 44, 30, 2, hip.X, hip.Y, knee.X, knee.Y, ankle.X, ankle.Y);
        ink.Boot(foot.X + 4, foot.Y, 62, outfit.Boot.Darker(dark));
    }

    private static void Arm(Ink ink, SKPoint shoulder, SKPoint hand, int side, Outfit outfit, HeroLook look, Tone skin, bool open)
    {
        float dark = side < 0 ? 0.22f : 0;
        var elbow = Joint(shoulder, hand, ArmLength, ArmLength, hand.Y < shoulder.Y - 60 ? side : -side);
        bool bare = look.Class == HeroClass.Berserker;
        ink.Limb(outfit.Sleeve.Darker(dark), bare ? 36 : 34, 24, bare ? 7 : 3, shoulder.X, shoulder.Y, elbow.X, elbow.Y, hand.X, hand.Y);
        float angle = MathF.Atan2(hand.Y - elbow.Y, hand.X - elbow.X) * 180 / MathF.PI;
        if (outfit.Robe) // wide sleeves fall open
            using (ink.Posed(hand.X, hand.Y, angle))
                ink.Paint(Form.Blob(-96, -26, -96, -26, -16, -38, -16, -38, -8, 4, -20, 62, -20, 62, -96, 24, -96, 24), outfit.Sleeve.Darker(dark),
                    new(5.5f, 14, 4, 0.3f));
        else
            using (ink.Posed(hand.X, hand.Y, angle))
                ink.Paint(Form.Blob(-78, -28, -78, -28, -18, -30, -18, -30, -18, 30, -18, 30, -78, 30, -78, 30, -84, 0), outfit.Glove.Darker(dark),
                    new(5.5f, 12, 4, 0));
        Tone fingers = look.Class is HeroClass.Warrior or HeroClass.BattleMage ? outfit.Glove : skin;
        if (open)
            ink.Hand(hand.X, hand.Y, 38, fingers.Darker(dark), angle - 180);
        else
            ink.Fist(hand.X, hand.Y, 38, fingers.Darker(dark), side > 0 ? 10 : angle - 180);
    }

    private static void Spell(Ink ink, float x, float y, HeroLook look)
    {
        SKColor light = look.Class switch
        {
            HeroClass.Druid => Palette.Fel,
            HeroClass.Bard => Palette.Witch,
            HeroClass.Mage => Palette.Arcane,
            _ => Palette.Ember
        };
        foreach (var (r, fade) in new[] { (56f, 0.35f), (40f, 0.7f), (24f, 1f) })
            ink.Fill(Form.Oval(x, y, r, r).Wobble((int)r, 4, 16), Palette.Fade(Palette.Mix(light, Palette.Cream, 1 - r / 56), fade));
    }
}

/*
 * Assembles a whole figure and renders it to an image. Render sets the shadow, the side it faces
 * and its turn, then hands over to Paint; Place draws such an image into a scene, and Riding calls
 * Paint with its own placing. Paint settles the look first, derives skull, skeleton and outfit
 * from it, and then works from back to front, so the order of its calls decides what hides what.
 * Within a figure the ground is y = 0 and up is negative. A look with a Garb is dressed for work,
 * one without by its class.
 */
namespace VantorGames.Art.Heroes;

/// <summary>The same heads as on the portraits, on bodies that can fight, with room for the weapon on both sides.</summary>
internal static partial class HeroFigure
{
    /// <summary>
    /// The drawing space in which poses are laid out, whatever the size of the image. FootX lies 10
    /// right of the middle, so a figure facing right stands at 1200 - 610 = 590.
    /// </summary>
    private const float Width = 1200, Height = 900, FootX = 610, FootY = 850;

    private enum Sleeves { Long, Wide, Puffed, Rolled, None }

    /// <summary>What is worn below the chin. Wide sleeves belong to a robe.</summary>
    private readonly record struct Outfit(Tone Cloth, Tone Trousers, Tone Sleeve, Tone Cuff, Tone Boot, Sleeves Sleeves = Sleeves.Long)
    {
        /// <summary>
        /// Null means no armour. Otherwise it covers shoulders and knees, and Paint gives the hands
        /// its colour as well.
        /// </summary>
        public Tone? Plate { get; init; }
        /// <summary>
        /// Null means none. It trims shoulders and boots, but on the shoulders Plate takes
        /// precedence.
        /// </summary>
        public Tone? Fur { get; init; }
        /// <summary>The share of the thighs that the tunic covers.</summary>
        public float Hem { get; init; } = 0.66f;
    }

    /// <summary>
    /// The last arm dresses the bard and would also catch a class that has no arm of its own. The
    /// hunter's coat is taken from HeroPortrait, so that portrait and figure agree.
    /// </summary>
    private static Outfit OutfitOf(HeroClass hero)
    {
        Tone night = Palette.Hex(0x4A3F52), darkSteel = Palette.Hex(0x7E84A4), pelt = Palette.Hex(0x7C5B44), coat = HeroPortrait.HuntersCoat;
        return hero switch
        {
            HeroClass.Warrior => new(Palette.Brick, Palette.Hex(0x6A5648), Palette.Brick, Palette.Steel, Palette.Leather) { Plate = Palette.Steel },
            HeroClass.Mage => new(Palette.Royal, Palette.Royal, Palette.Royal, Palette.Gold, Palette.Plum, Sleeves.Wide),
            HeroClass.Scout => new(Palette.Moss, Palette.Hex(0x6B5A40), Palette.Leaf, Palette.Walnut, Palette.Leather),
            HeroClass.Assassin => new(night, night.Darker(0.2f), night.Lighter(0.2f), Palette.Wine, Palette.Soot) { Hem = 0.45f },
            HeroClass.BattleMage => new(Palette.Plum, Palette.Hex(0x4C4862), Palette.Plum, darkSteel, Palette.Slate) { Plate = darkSteel },
            HeroClass.Berserker => new(pelt, Palette.Denim, pelt, Palette.Leather, Palette.Walnut, Sleeves.None) { Fur = pelt.Lighter(0.2f) },
            HeroClass.DemonHunter => new(coat, Palette.Slate, coat.Lighter(0.15f), Palette.Leather, Palette.Soot),
            HeroClass.Druid => new(Palette.Walnut, Palette.Walnut, Palette.Moss, Palette.Ochre, Palette.Leather, Sleeves.Wide),
            _ => new(Palette.Wine, Palette.Ochre, Palette.Wine, Palette.Linen, Palette.Leather, Sleeves.Puffed) { Hem = 0.4f }
        };
    }

    /// <summary>
    /// Keeps the ratio of 4 to 3 and cuts off the fraction: a height of 100 gives 133.
    /// </summary>
    public static int WidthAt(int height) => (int)(height * Width / Height);

    public static SKImage Render(HeroLook look, HeroPose pose, int height, bool facesRight = false, Action<Ink>? weapon = null,
        Action<Ink>? hat = null, Action<Ink>? offHand = null) => Studio.Figure(WidthAt(height), height, look.Seed, ink =>
    {
        // Who lies needs room below for ears and scarves, and so lies a little further back.
        ink.CastShadow(FootX, pose.Lies ? FootY - 78 : FootY, pose.Turn != 0 ? 330 : 210 - pose.Lift, 30, 0.55f);
        // The shadow is already cast, so Lift moves the figure without moving the shadow's place
        // on the ground.
        using var _ = ink.Posed(facesRight ? Width - FootX : FootX, FootY + pose.Lift, 0, facesRight ? -1 : 1, 1);
        using var turned = ink.Posed(0, 0, pose.Turn);
        // A turned figure is shifted down by 260 before it is painted, which makes it rotate about
        // a point 260 above its feet rather than about the feet.
        using var middle = ink.Posed(0, pose.Turn == 0 ? 0 : 260);
        Paint(ink, look, pose, weapon, hat, offHand);
    }, Width, 8);

    /// <summary>Puts a standing figure into a scene, its feet at x, y. The height is that of the whole picture.</summary>
    public static void Place(SKCanvas canvas, HeroLook look, HeroPose pose, float x, float y, int height, bool facesRight = false,
        Action<Ink>? weapon = null, Action<Ink>? hat = null, Action<Ink>? offHand = null)
    {
        using var figure = Render(look, pose, height, facesRight, weapon, hat, offHand);
        // At a height of 450 the scale is 0.5, so a figure facing left has its feet at (305, 425)
        // in the image. To stand at (400, 500), the image goes to (95, 75).
        float scale = height / Height, foot = facesRight ? Width - FootX : FootX;
        canvas.DrawImage(figure, MathF.Round(x - foot * scale), MathF.Round(y - FootY * scale), Studio.SamplingFor(canvas));
    }

    private static void Paint(Ink ink, HeroLook look, HeroPose pose, Action<Ink>? weapon, Action<Ink>? hat, Action<Ink>? offHand)
    {
        // A pose may impose an expression. For the eyes it replaces the last digit and keeps the
        // tens: 37 with a pose value of 4 becomes 34. The caller's look stays as it was, since
        // with makes a copy.
        if (pose.Face is var (mouth, brows, eyes))
            look = look with { Features = look.Features with { Mouth = mouth, Brows = brows, Eyes = look.Features.Eyes / 10 * 10 + eyes } };
        // The look has to be final from here on, because skull, skeleton, outfit and colours are
        // all read from it.
        look = HeroPortrait.Combed(look, hat) with { Lies = pose.Lies };
        var skull = HeroPortrait.SkullOf(look);
        var body = new Skeleton(look, pose);
        var outfit = look.Garb is { } garb ? OutfitOf(garb) : OutfitOf(look.Class);
        Tone skin = HeroPortrait.SkinOf(look, skull), hair = HeroPortrait.HairColor(look), fingers = outfit.Plate ?? skin;

        using (ink.Posed(body.Head.X, body.Head.Y, body.HeadTilt, body.HeadScale))
            HeroPortrait.HeadBehind(ink, look, skull, hair);
        // The cloak of somebody short ends on the ground.
        if (look.Garb == null)
            using (ink.Bent(point => new(point.X, MathF.Min(point.Y, -6))))
            using (ink.Bent(body.Tailor))
                Behind(ink, look, outfit);
        Arm(ink, body.FarArm, body.Girth, outfit, skin, FarShade);
        Leg(ink, body.FarLeg, body.Girth, outfit, FarShade);
        Leg(ink, body.NearLeg, body.Girth, outfit, 0);
        // The neck is painted before the clothes, so that collars and neckwear cover its base.
        using (ink.Bent(body.Tailor))
            ink.Paint(Flesh(new(0, -170), new(-6, -220), 30 * skull.Neck, 28 * skull.Neck, 0), skin.Darker(0.3f), Part);
        Clothes(ink, look, outfit, body, skin);
        // An arm that is raised passes behind the head, so that the face stays free.
        bool raised = body.NearArm.End.Y < body.NearArm.Root.Y - 50;
        // Raised means that the hand is more than 50 above the shoulder: with the shoulder at y =
        // -300, it must be above -350. The two tests of raised exclude each other, so the arm is
        // painted once, either before or after the face.
        if (raised)
            NearArm();
        using (ink.Posed(body.Head.X, body.Head.Y, body.HeadTilt, body.HeadScale))
            HeroPortrait.HeadInFront(ink, look, skull, skin, hair, hat);
        if (pose.Casts)
            Spell(ink, body.FarArm.End.X - 70, body.FarArm.End.Y - 30, look);
        // When aiming, the far hand holds the weapon and NearArm passes null in its place, so the
        // weapon appears once; offHand is not drawn then.
        if (pose.Aims)
            Hand(ink, body.FarArm, body.Girth, fingers, weapon, pose.WeaponAngle, false);
        else
            FarHand(ink, body, pose, fingers, offHand, look.Garb != null);
        if (!raised)
            NearArm();

        void NearArm()
        {
            Arm(ink, body.NearArm, body.Girth, outfit, skin, 0);
            Hand(ink, body.NearArm, body.Girth, fingers, pose.Aims ? null : weapon, pose.WeaponAngle, pose.Open);
        }
    }

    /// <summary>A tool shows the fingers round it; a fighter's shield hides them.</summary>
    private static void FarHand(Ink ink, Skeleton body, HeroPose pose, Tone fingers, Action<Ink>? held, bool isTool)
    {
        // A fighter's hand is painted as a fist first and the shield over it, tilted by half the
        // lean. An open hand needs both an open pose and nothing held.
        Hand(ink, body.FarArm, body.Girth, fingers, isTool ? held : null, 0, pose.Open && held == null, mirrored: false);
        if (held != null && !isTool)
            using (ink.Posed(body.FarArm.End.X, body.FarArm.End.Y, pose.Lies ? 34 : pose.Lean * 0.5f))
                held(ink);
    }

    private static void Clothes(Ink ink, HeroLook look, Outfit outfit, Skeleton body, Tone skin)
    {
        // The skirt goes under the trunk and the lap over it. Both stay outside the bend, and Lap
        // finds its place from the hips itself.
        Skirt(ink, look, outfit, body);
        using (ink.Bent(body.Tailor))
            if (look.Garb is { } garb)
            {
                Chest(ink, garb);
                Neckwear(ink, garb);
            }
            else
            {
                Torso(ink, look, outfit, skin);
                Belt(ink, look);
                Collar(ink, look, outfit);
            }
        if (look.Garb != null)
            Lap(ink, look.Garb, body);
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
        // The discs go from large to small, each more opaque and paler than the last: the shares
        // handed to Mix are 0, about 0.29 and about 0.57.
        foreach (var (r, fade) in new[] { (56f, 0.35f), (40f, 0.7f), (24f, 1f) })
            ink.Fill(Form.Oval(x, y, r, r).Wobble((int)r, 4, 16), Palette.Fade(Palette.Mix(light, Palette.Cream, 1 - r / 56), fade));
    }
}

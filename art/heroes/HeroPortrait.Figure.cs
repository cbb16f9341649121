/*
 * Paints whole figures by setting the head and costume of the portrait on a body with limbs, and
 * places them in scenes. A HeroPose gives feet and hands relative to the ground, while torso,
 * shoulders and head are worked out from the hip and the lean. Place calls Standing, which opens a
 * transparent picture, mirrors it if needed and runs PaintStanding. That method paints from back
 * to front with Leg and Arm, so the order of its calls decides what covers what.
 */
namespace VantorGames.Art.Heroes;

/// <summary>
/// Where the limbs of a standing figure are. The ground under the figure is 0, 0; forward is to the left, up is negative.
/// </summary>
public readonly record struct HeroPose(float Lean, float FrontFoot, float BackFoot, float HandX, float HandY, float WeaponAngle, float OtherX, float OtherY,
    float Hop = 0)
{
    /// <summary>
    /// A negative lean tips the body forward, as in Strike, and a positive one back, as in Hurt.
    /// Hop lifts the body off the ground. The weapon angles here stay at 40 or below, so these
    /// poses hold the weapon in front of the body.
    /// </summary>
    public static readonly HeroPose Stand = new(0, -48, 56, -200, -196, -8, 176, -176);
    public static readonly HeroPose Walk = new(-6, -150, 128, -262, -270, -14, 186, -230);
    public static readonly HeroPose Strike = new(-13, -190, 150, -262, -330, -62, 190, -280);
    public static readonly HeroPose Hurt = new(15, -150, 70, -230, -380, 40, 214, -350, 18);
    public static readonly HeroPose Cheer = new(3, -58, 62, -190, -520, -12, 200, -470);
    public static readonly HeroPose Serve = new(0, -44, 52, -190, -270, 0, 176, -200);

    /// <summary>
    /// Matches exact lower-case names. Any other text gives null, which leaves the fallback to the
    /// caller.
    /// </summary>
    public static HeroPose? Named(string name) => name switch
    {
        "stand" => Stand, "walk" => Walk, "strike" => Strike, "hurt" => Hurt, "cheer" => Cheer, "serve" => Serve, _ => null
    };
}

/// <summary>The same heads and clothes as on the portraits, on legs.</summary>
public static partial class HeroPortrait
{
    /// <summary>
    /// Size of the drawing area in its own units, and the point in it where a figure facing left
    /// stands: 680 units lie in front of it, 600 behind, 40 below.
    /// </summary>
    private const float FigureWidth = 1280, FigureHeight = 940, FootX = 680, FootY = 900;

    /// <summary>
    /// Keeps the proportions and cuts off the fraction: a height of 470 gives 640, a height of 100
    /// gives 136.
    /// </summary>
    public static int FigureWidthAt(int height) => (int)(height * FigureWidth / FigureHeight);

    /// <summary>A standing figure about as high as the picture, on a transparent ground. Index 0 means empty hands.</summary>
    public static SKImage Standing(HeroLook look, HeroPose pose, int height, WeaponKind weapon = WeaponKind.Sword, int index = 0, bool facesRight = false) =>
        Studio.Figure(FigureWidthAt(height), height, look.Seed, ink =>
        {
            ink.CastShadow(FootX, FootY - 4, 250, 40, 0.55f);
            // A horizontal scale of -1 mirrors the figure about its foot point, which moves to
            // 1280 - 680 = 600. PaintStanding therefore only needs to know figures facing left.
            using var _ = ink.Posed(facesRight ? FigureWidth - FootX : FootX, FootY, 0, facesRight ? -1 : 1, 1);
            PaintStanding(ink, look, pose, weapon, index);
        }, FigureWidth, 7);

    /// <summary>Puts a standing figure into a scene, its feet at x, y. The height is that of the whole picture; a man fills two thirds of it.</summary>
    public static void Place(SKCanvas canvas, HeroLook look, HeroPose pose, float x, float y, int height, bool facesRight = false,
        WeaponKind weapon = WeaponKind.Sword, int index = 0)
    {
        // A new picture is painted on each call and disposed of on return; to draw the same figure
        // often, keep the result of Standing.
        using var figure = Standing(look, pose, height, weapon, index, facesRight);
        // At height 470 the scale is 0.5 and a left-facing foot lies at 340, 450 in the picture,
        // so feet at 800, 600 put its corner at 460, 150. Rounding keeps it on whole units and
        // avoids a blur.
        float scale = height / FigureHeight, foot = facesRight ? FigureWidth - FootX : FootX;
        canvas.DrawImage(figure, MathF.Round(x - foot * scale), MathF.Round(y - FootY * scale), SKSamplingOptions.Default);
    }

    /// <summary>
    /// Factor on a leg of 190 units: about 137 for a dwarf, 224 for an elf. Hands are given from
    /// the ground, so a shorter race keeps the same hand positions and only its shoulders come
    /// lower.
    /// </summary>
    private static float LegsOf(HeroRace race) => race switch
    {
        HeroRace.Dwarf => 0.72f, HeroRace.Gnome => 0.62f, HeroRace.Goblin => 0.72f, HeroRace.Orc => 1.05f, HeroRace.Elf or HeroRace.DarkElf => 1.18f, _ => 1
    };

    /// <summary>
    /// Works out colours and joints first, then paints from the back: back of head and costume,
    /// legs, torso, skirt, near arm, chest, belt, head, weapon and weapon arm.
    /// </summary>
    private static void PaintStanding(Ink ink, HeroLook look, HeroPose pose, WeaponKind weapon, int index)
    {
        var f = look.Features;
        var skull = HeroSkull.Of(look.Race, look.Female).Varied(f.Nose + 2 * f.Ears + 3 * f.Eyes);
        // The ears number also picks the skin: 0 to 6 take the first, 7 to 13 the second, wrapping
        // at the end of the list.
        SKColor complexion = skull.Skins[f.Ears / 7 % skull.Skins.Length];
        var skin = new Tone(complexion, Palette.Lit(complexion), Palette.Mix(Palette.Shade(complexion), Palette.Brick, 0.22f));
        Tone hair = HairColor(look);
        var (cloth, trim, _) = Dress(look);
        float s = skull.Shoulders, leg = 190 * LegsOf(look.Race), hipY = -leg - pose.Hop, lean = pose.Lean;
        bool robe = look.Class is HeroClass.Mage or HeroClass.Druid, plate = look.Class is HeroClass.Warrior or HeroClass.BattleMage;
        Tone metal = look.Class == HeroClass.Warrior ? Palette.Steel : Palette.Hex(0x6E7390);
        Tone trousers = look.Class switch { HeroClass.Bard => Palette.Ochre, HeroClass.Berserker => Palette.Walnut, HeroClass.Scout => Palette.Hex(0x6B5A40),
            HeroClass.Warrior => Palette.Hex(0x6A5648), _ => Palette.Mix(cloth, Palette.Ink, 0.35f) };
        Tone boots = look.Class is HeroClass.Warrior ? Palette.Leather : Palette.Walnut;
        // Turns a point given from the hip by the lean and moves it to the hip height. For a human
        // in Strike, leaning -13, the neck at 0, -258 lands near -58, -441.
        SKPoint Up(float x, float y) // from the upright body to the leaning one
        {
            var (sin, cos) = MathF.SinCos(lean * MathF.PI / 180);
            float dy = y + 0;
            return new(x * cos - dy * sin, hipY + x * sin + dy * cos);
        }

        SKPoint neck = Up(0, -258), farShoulder = Up(-118 * s, -196), nearShoulder = Up(128 * s, -192), head = Up(-10, -390 - skull.Drop * 0.1f);
        // The head takes only half the lean and stays more upright than the body. HeadInFront must
        // use the same pose, or the two halves of the head come apart.
        using (ink.Posed(head.X, head.Y, lean * 0.5f, skull.Scale)) HeadBehind(ink, look, skull, hair);
        if (look.Class is HeroClass.Scout or HeroClass.DemonHunter or HeroClass.Bard or HeroClass.Mage)
            using (ink.Posed(neck.X, neck.Y, lean, 0.74f)) using (ink.Posed(-ChestX, -400)) CostumeBehind(ink, look, skull, 200);

        // The hop is taken off hands and hip alike, so the upper body rises as a whole.
        SKPoint hand = new(pose.HandX, pose.HandY - pose.Hop);
        // Past 50 degrees the weapon is painted here, behind legs and body; otherwise it waits
        // until after the head.
        bool shouldered = pose.WeaponAngle > 50;
        if (index > 0 && shouldered) using (ink.Posed(hand.X, hand.Y, pose.WeaponAngle)) WeaponIcon.InHand(ink, weapon, index, 0.86f);
        // The back foot rises by only 0.4 of the hop: in Hurt, 7.2 against 18 for the front one.
        // Darker tones set this leg back.
        Leg(ink, Up(46, -6), pose.BackFoot, -pose.Hop * 0.4f, trousers.Darker(0.3f), boots.Darker(0.25f), leg);
        Leg(ink, Up(-40, -2), pose.FrontFoot, -pose.Hop, trousers, boots, leg);

        // Belly and skirt, then the chest of the portrait on top.
        SKPoint a = Up(-116 * s, -196), b = Up(122 * s, -196), c = Up(106, 26), d = Up(-104, 26);
        Tone lower = look.Class == HeroClass.Berserker ? skin : look.Class is HeroClass.Druid ? Palette.Walnut : cloth;
        ink.Paint(Form.Blob(a.X, a.Y, a.X, a.Y, b.X, b.Y, b.X, b.Y, (b.X + c.X) / 2 + 12, (b.Y + c.Y) / 2, c.X, c.Y, c.X, c.Y, d.X, d.Y, d.X, d.Y, (a.X + d.X)
            / 2 - 12, (a.Y + d.Y) / 2), lower, Finish.Full);
        if (robe || plate || look.Class is HeroClass.DemonHunter or HeroClass.Druid)
        {
            // Hems of robes and of the demon hunter are measured from the ground, those of plate
            // from the hip, so the latter rise with longer legs.
            float hem = robe ? -26 : look.Class == HeroClass.DemonHunter ? -70 : hipY + 74;
            // A robe widens to cover the stride: in Walk it reaches from -184 to 158, while in
            // Stand the minimum of -120 to 124 holds. Other skirts keep a fixed width.
            float spreadL = Math.Min(-120, pose.FrontFoot - 34), spreadR = Math.Max(124, pose.BackFoot + 30);
            var skirt = Form.Blob(d.X + 6, d.Y - 46, d.X + 6, d.Y - 46, c.X - 6, c.Y - 46, c.X - 6, c.Y - 46, c.X + 26, (c.Y + hem) / 2, robe ? spreadR : 140,
                hem, robe ? spreadR : 140, hem, 0, hem + 14,
                robe ? spreadL : -136, hem, robe ? spreadL : -136, hem, d.X - 22, (d.Y + hem) / 2);
            ink.Paint(skirt, plate ? cloth : lower, Finish.Full);
            // The folds fan out from 34 to 50 units apart. They are only collected here and get
            // their colour together in the flush.
            for (int i = -2; i <= 2; i++) ink.AddStroke(Form.Line(i * 34, d.Y - 10, i * 44, (d.Y + hem) / 2, i * 50, hem - 8), 7, 0.2f, 0.8f);
            ink.FlushStrokes(Palette.Fade(lower.Dark, 0.85f));
            if (look.Class == HeroClass.Mage) ink.Stroke(Form.Line(spreadL + 8, hem - 14, 0, hem, spreadR - 8, hem - 14), 13, trim, 1, 1);
        }
        // Painted before the chest, so that the costume covers the top of the sleeve.
        Arm(ink, nearShoulder, new(pose.OtherX, pose.OtherY - pose.Hop), skin, look, cloth, metal, near: true);
        // The two poses together lay the portrait point ChestX, 400 on the neck at 0.74 of its
        // size. CostumeBehind above uses the same pair, and both must change together.
        using (ink.Posed(neck.X, neck.Y, lean, 0.74f))
        using (ink.Posed(-ChestX, -400))
        {
            ink.Paint(Form.Blob(ChestX - 60, 330, ChestX + 60, 320, ChestX + 70, 430, ChestX - 66, 430), skin.Darker(0.16f), new(5, 16, 0, 0));
            // Cuts the costume off at 532, which is 132 below the neck point and about 98 at this
            // scale. Beneath that the torso painted earlier shows.
            using (ink.Within(Form.Poly(ChestX - 320, 200, ChestX + 320, 200, ChestX + 320, 532, ChestX - 320, 532))) Costume(ink, look, skull, 200, skin);
        }
        SKPoint l = Up(-120 * s, -114), m = Up(0, -98), r = Up(126 * s, -114);
        ink.Paint(Form.Ribbon(Form.Line(l.X, l.Y, m.X, m.Y, r.X, r.Y), _ => 17), Palette.Walnut, new(5, 9, 3, 0));
        ink.Paint(Form.Box(m.X - 24, m.Y - 24, m.X + 20, m.Y + 22, 6), Palette.Brass, new(4.6f, 8, 3, 0));

        using (ink.Posed(head.X, head.Y, lean * 0.5f, skull.Scale)) HeadInFront(ink, look, skull, skin, hair);

        // Comes before the weapon arm, whose fist then closes over the grip.
        if (index > 0 && !shouldered) using (ink.Posed(hand.X, hand.Y, pose.WeaponAngle)) WeaponIcon.InHand(ink, weapon, index, 0.86f);
        Arm(ink, farShoulder, hand, skin, look, cloth, metal, near: false);
    }

    /// <summary>
    /// Joins hip and foot through a knee set 18 forward of the middle. Nothing holds the leg to a
    /// fixed length; it stretches to wherever the pose puts the foot.
    /// </summary>
    private static void Leg(Ink ink, SKPoint hip, float footX, float lift, Tone trousers, Tone boot, float length)
    {
        SKPoint foot = new(footX, lift), ankle = new(footX + 4, lift - 34), knee = new((hip.X + ankle.X) / 2 - 18, (hip.Y + ankle.Y) / 2 - 4);
        ink.Paint(Form.Ribbon(Form.Line(hip.X, hip.Y, knee.X, knee.Y, ankle.X, ankle.Y), t => 48 - 13 * t), trousers, new(5, 15, 4, 0));
        // Boots stop at 96 units or 0.52 of the leg, whichever is less: a human gets 96, a gnome
        // about 61, so short legs still show some trouser.
        float top = lift - Math.Min(96, length * 0.52f);
        ink.Paint(Form.Blob(footX - 36, top, footX - 36, top, footX + 44, top - 4, footX + 44, top - 4, footX + 42, lift - 8, footX + 42, lift, footX + 42,
            lift, footX - 84, lift + 2, footX - 84, lift + 2,
            footX - 84, lift - 32, footX - 44, lift - 50), boot, new(5, 15, 4, 0));
        ink.Paint(Form.Box(footX - 42, top - 10, footX + 49, top + 14, 7), boot.Lighter(0.35f), new(4.6f, 7, 3, 0));
        ink.Stroke(Form.Line(foot.X - 82, lift - 9, foot.X + 40, lift - 10), 5, null, 1, 1);
    }

    private static void Arm(Ink ink, SKPoint shoulder, SKPoint hand, Tone skin, HeroLook look, Tone cloth, Tone metal, bool near)
    {
        // The bend fades with the reach: 36 at a distance of 200, 0 from 500 on, where the arm is
        // nearly straight. The minimum of 1 prevents a division by zero when hand and shoulder
        // coincide.
        float dx = hand.X - shoulder.X, dy = hand.Y - shoulder.Y, reach = MathF.Max(1, MathF.Sqrt(dx * dx + dy * dy)), bend = MathF.Max(0, 60 - reach * 0.12f)
            * (near ? 1 : -1);
        SKPoint elbow = new((shoulder.X + hand.X) / 2 - dy / reach * bend * (near ? 1 : -1), (shoulder.Y + hand.Y) / 2 + dx / reach * bend * (near ? 1 : -1)
            + 14);
        Tone sleeve = look.Class switch { HeroClass.Berserker => skin, HeroClass.Warrior or HeroClass.BattleMage => cloth, HeroClass.Scout => Palette.Leather,
            HeroClass.Druid => Palette.Walnut, _ => cloth };
        var line = Form.Line(shoulder.X, shoulder.Y, elbow.X, elbow.Y, hand.X, hand.Y);
        ink.Paint(Form.Ribbon(line, t => 36 - 10 * t), sleeve, new(5, 13, 4, 0));
        // The cuff sits at 0.8 of the way to the hand and turns with the arm there.
        var (wrist, angle) = line.Along(0.8f);
        using (ink.Posed(wrist.X, wrist.Y, angle))
            ink.Paint(Form.Blob(-46, -34, -46, -34, 26, -28, 26, -28, 26, 28, 26, 28, -46, 34, -46, 34),
                look.Class is HeroClass.Warrior or HeroClass.BattleMage ? metal : Palette.Leather, new(4.8f, 10, 4, 0));
        // The hand goes last, over the end of the sleeve. Its finger lines do not turn with the
        // arm, unlike the cuff.
        ink.Paint(Form.Oval(hand.X, hand.Y, 37, 34, 0.2f), look.Class is HeroClass.Warrior ? metal : skin, new(5, 12, 4, 0));
        using (ink.Posed(hand.X, hand.Y))
            for (int i = -1; i <= 1; i++) ink.Stroke(Form.Line(-30, i * 14 - 4, -10, i * 14 - 2), 4.4f, null, 0.9f, 0.2f);
    }
}

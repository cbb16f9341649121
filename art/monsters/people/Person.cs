/*
 * Paints a two-legged monster from a handful of choices. Who turns them into a Person and hands
 * back its Paint method, which can run for any number of beasts because nothing in the Person
 * changes. Paint looks up the measures and the skin once, passes them down, and works from back to
 * front: cape, wings and tail, the far arm, the lower body, neck, trunk, near arm with tool, and
 * head. Coordinates have x = 0 on the body's middle and y growing downwards, with the ground near
 * 470. Dress and Head are the two big steps; the rest is done here.
 */
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>
/// The order matters: Head treats the kinds from Bat on as animals, apart from Nobody. A new animal
/// goes after Bat, any other kind before it.
/// </summary>
internal enum Visage { Man, Lady, Skull, Zombie, Mummy, Helm, Tin, Hood, Demon, Goblin, Eyeball, Bat, Cat, Badger, Pig, Ape, Mouse, Owl, Nobody }

internal enum Physique { Plain, Lanky, Stout, Hulk, Small }

internal enum Attire { Tails, Suit, Uniform, Overalls, Apron, Robe, Gown, Tights, Belted, Toga, Stripes, Furs, Plate, Wraps, Bare }

/// <summary>
/// The values are single bits, so that they can be joined with | and tested together by Has. A new
/// one takes the next power of two, 16384.
/// </summary>
[Flags]
internal enum Traits
{
    None = 0, Moustache = 1, Beard = 2, Glasses = 4, Masked = 8, Mane = 16, Bun = 32, Spikes = 64, Cape = 128, Wings = 256, Ghostly = 512,
    Old = 1024, RedNose = 2048, Scarf = 4096, Gloves = 8192
}

/// <summary>A monster that goes on two legs and has a trade: a head, a build and clothes, and its tool in its hand.</summary>
/// <param name="Tool">Painted with the fist at 0, 0.</param>
internal sealed partial record Person(Visage Visage, Physique Physique, Attire Attire, Tone Cloth, Action<Ink>? Tool = null,
    Traits Traits = Traits.None)
{
    /// <summary>Heights from the top, and half widths.</summary>
    private readonly record struct Measures(float Head, float HeadSize, float Neck, float Shoulders, float Belly, float Hip, float Hips, float Limb);

    /// <summary>
    /// Mass is for the big shapes, Part for middling ones and Trim for details.
    /// </summary>
    private static readonly Finish Mass = new(6, 26, 6, 0.5f), Part = new(5, 10, 3, 0), Trim = new(4, 6, 2, 0);
    private static readonly Tone Spectre = Hex(0xC4DCE0), Bandage = Hex(0xDCCBA0);

    /// <summary>In place of the colour that its kind has.</summary>
    public SKColor? Complexion { get; init; }
    /// <summary>
    /// Null leaves the choice to Head, which goes by age, ghostliness and the beast.
    /// </summary>
    public SKColor? HairColor { get; init; }

    /// <summary>
    /// Only the upper body differs in height: the legs end at 458 for all builds, so a Small one
    /// has its head lower, at 186 against 124, and still stands on the ground. The clothes count on
    /// Neck being above Hip, as their length is the difference.
    /// </summary>
    private Measures Size => Physique switch
    {
        Physique.Lanky => new(104, 0.92f, 184, 54, 46, 326, 48, 16),
        Physique.Stout => new(136, 1.06f, 204, 78, 124, 398, 100, 24),
        Physique.Hulk => new(122, 0.9f, 158, 132, 96, 366, 70, 36),
        Physique.Small => new(186, 1.24f, 274, 54, 70, 392, 62, 18),
        _ => new(124, 1.02f, 200, 70, 72, 364, 66, 21)
    };

    /// <summary>
    /// &amp;&amp; binds before ||: a Robe or Gown has a skirt on anyone, an Apron only on a Lady or
    /// Tin that isn't a Hulk. Dress shortens the trunk by the same test, so trunk and skirt agree.
    /// </summary>
    private bool HasSkirt =>
        Attire is Attire.Robe or Attire.Gown || Attire == Attire.Apron && Visage is Visage.Lady or Visage.Tin && Physique != Physique.Hulk;
    /// <summary>
    /// Wraps are missing here; Arm and Legs add them on their own. Stripes bare the arms but not
    /// the legs.
    /// </summary>
    private bool HasBareArms => Attire is Attire.Toga or Attire.Furs or Attire.Bare or Attire.Stripes;

    /// <summary>
    /// The result is the Paint method bound to the new Person, so the choices are made once and the
    /// painting happens when the delegate is called.
    /// </summary>
    public static Body Who(Visage visage, Physique physique, Attire attire, SKColor cloth, Action<Ink>? tool = null, Traits traits = Traits.None,
        SKColor? skin = null, SKColor? hair = null) =>
        new Person(visage, physique, attire, cloth, tool, traits) { Complexion = skin, HairColor = hair }.Paint;

    /// <summary>
    /// True if at least one of the bits asked for is set, not all of them; for None it is false.
    /// </summary>
    private bool Has(Traits trait) => (Traits & trait) != 0;

    /// <summary>
    /// A given Complexion goes first, then ghostliness, then the kind. The colour also serves for
    /// hands, bare limbs, wings and tail. A Helm worn with Plate takes the colour of the cloth so
    /// that it matches the armour.
    /// </summary>
    private Tone SkinOf(Beast b) => Complexion ?? (Has(Traits.Ghostly) ? Spectre.Base : Visage switch
    {
        Visage.Skull => Bone,
        Visage.Zombie => b.Pick(Hex(0x9DAE7C), Hex(0x8FA3A6), Hex(0xA8B090)),
        Visage.Mummy => Bandage.Base,
        Visage.Helm => Attire == Attire.Plate ? Cloth.Base : Steel,
        Visage.Tin => b.Pick(Steel, Brass, Hex(0x7CA898)),
        Visage.Hood or Visage.Nobody => Hex(0x8C8498),
        Visage.Demon => b.Pick(Hex(0xC4503C), Hex(0xA8486C), Hex(0xD0703C)),
        Visage.Goblin => b.Pick(Hex(0x86A04C), Hex(0x6C9468)),
        Visage.Eyeball or Visage.Bat => b.Pick(Hex(0x7C6494), Hex(0x8C6858)),
        Visage.Cat => Pumpkin,
        Visage.Badger or Visage.Mouse => Hex(0x948C90),
        Visage.Pig => Hex(0xE8A498),
        Visage.Ape or Visage.Owl => Hex(0x8C6848),
        _ => b.Pick(Hex(0xE4AC84), Hex(0xD8A478), Hex(0xECBC9C), Hex(0xDCC0A0))
    });

    public void Paint(Ink ink, Beast b)
    {
        var m = Size;
        Tone skin = SkinOf(b);
        // The shadow is laid before the pose and the bend, so it is in picture coordinates and
        // stays flat on the ground. A belly of 72 makes it 152 to either side.
        ink.CastShadow(262, 470, m.Belly + 80, 22, Has(Traits.Ghostly) ? 0.3f : 0.55f);
        using var _ = ink.Posed(256, 0);
        // The old stoop, the stout lean back.
        float lean = Has(Traits.Old) ? -0.12f : Physique == Physique.Stout ? 0.04f : -0.04f;
        // Points above 400 move sideways in proportion to their height, and those below stay, so
        // the feet don't slide. At y = 124 the usual lean is 0.04 * 276 = 11 to the left, and for
        // the old 33. Age goes before Stout.
        using var bent = ink.Bent(p => new(p.X + lean * Math.Max(0, 400 - p.Y), p.Y));
        Behind(ink, m, skin);
        FarArm(ink, b, m, skin);
        // A ghost has neither legs nor skirt, whatever it wears.
        if (Has(Traits.Ghostly))
            Wisp(ink, m);
        else if (HasSkirt)
            Skirt(ink, m);
        else
            Legs(ink, m, skin);
        // The neck goes before the trunk, which covers its lower end, and later the head covers
        // the upper one.
        if (Visage != Visage.Nobody)
            ink.Limb(skin.Darker(0.3f), Visage == Visage.Skull ? 12 : 24, Visage == Visage.Skull ? 12 : 24, 0, -4, m.Neck + 20, -10, m.Head + 20);
        Dress(ink, m, skin);
        NearArm(ink, b, m, skin);
        // The head comes last so that it overlaps collar and shoulders. When hurt it is tilted by
        // 12, otherwise by one of three small turns.
        using (ink.Posed(-14, m.Head, b.Mood == Mood.Hurt ? 12 : b.Pick(-5, 4, -1), m.HeadSize))
            Head(ink, b, skin);
    }

    private void Behind(Ink ink, Measures m, Tone skin)
    {
        if (Has(Traits.Wings))
            foreach (int side in Sides)
                using (ink.Posed(side * m.Shoulders * 0.4f, m.Neck + 70, 0, side, 1))
                    ink.Wing(skin.Darker(0.4f), 150);
        if (Has(Traits.Cape))
        {
            float far = m.Belly + 120;
            // The cape must stand out from the clothes: if the cloth's red exceeds its blue by
            // more than 50 the cape is Royal, if not, Brick.
            ink.Drape(Form.Blob(-m.Shoulders, m.Neck, m.Shoulders, m.Neck - 8, far - 40, 310, far, 420, far, 420, far - 60, 416, far - 100, 446,
                    far - 100, 446, 0, 430, -m.Belly - 40, 440, -m.Belly - 40, 440), Cloth.Base.Red > Cloth.Base.Blue + 50 ? Royal : Brick,
                Form.Line(0, m.Neck + 30, 0, 420), Form.Line(m.Shoulders, m.Neck + 20, far - 20, 410), 6, Mass);
        }
        if (Visage is Visage.Demon or Visage.Cat or Visage.Mouse)
            ink.Limb(skin.Darker(0.2f), 11, Visage == Visage.Cat ? 14 : 5, 0, m.Hips - 20, m.Hip, m.Hips + 60, 440, m.Hips + 104, 410,
                m.Hips + 92, 360);
        // The tip is turned and moved onto the end of the tail, which stops at Hips + 92, 360.
        if (Visage == Visage.Demon)
            ink.Paint(Form.Poly(-18, 12, 0, -26, 20, 6).Turn(-18, 0, 0).Move(m.Hips + 90, 356), skin.Darker(0.2f), Trim);
    }

    private void Legs(Ink ink, Measures m, Tone skin)
    {
        // && binds before ||, so this holds for Toga, Furs, Bare and Wraps.
        bool isBare = HasBareArms && Attire != Attire.Stripes || Attire == Attire.Wraps;
        Tone legs = isBare ? skin : Attire switch
        {
            Attire.Overalls or Attire.Tights or Attire.Belted or Attire.Plate or Attire.Stripes => Cloth,
            _ => Cloth.Toward(Soot, 0.6f)
        };
        // The knee is halfway from the hip to 450, which is 407 for a hip of 364. Bare bones get a
        // width of 10 whatever the build.
        float width = isBare && Visage == Visage.Skull ? 10 : m.Limb + 5, knee = (m.Hip + 450) / 2, foot = 30 + m.Limb * 0.8f;
        foreach (int side in Sides)
        {
            float x = side * m.Hips * 0.52f, shade = side < 0 ? 0.28f : 0;
            // The leg starts 44 above the hip so that the trunk, painted later, hides the top. The
            // knee shift of side * 12 - 12 is -24 on the left and 0 on the right, which bends both
            // towards the front.
            ink.Limb(legs.Darker(shade), width + 4, width * 0.75f, 2, x, m.Hip - 44, x + side * 12 - 12, knee - 8, x + side * 20, 458);
            if (Attire == Attire.Plate)
                ink.Metal(Form.Oval(x + side * 12 - 14, knee - 6, width + 2, width - 2), legs.Lighter(0.3f), Trim);
            // Belted goes barefoot although its legs are covered.
            if (isBare || Attire == Attire.Belted)
                ink.Paw(x + side * 20 + 2, 470, foot, skin.Darker(shade));
            else
                ink.Boot(x + side * 20, 470, foot, Attire switch { Attire.Plate => legs, Attire.Tights => Ochre, _ => Bog });
        }
    }

    private void Skirt(Ink ink, Measures m)
    {
        // The waist is 60 above the hip and the trunk of a skirt wearer ends about 22 above it, so
        // the two overlap. Hips of 66 give a hem of 158 for a Gown and 110 otherwise.
        float hem = m.Hips + (Attire == Attire.Gown ? 92 : 44), waist = m.Hip - 60;
        // The boot goes before the cloth, so only its toe peeps out under the hem.
        ink.Boot(-hem * 0.45f, 472, 38, Bog);
        if (Attire != Attire.Robe)
            ink.Paint(Form.Oval(0, 450, hem + 4, 17).Tufts(2, 24, 8, round: true), Linen, Trim);
        ink.Drape(Form.Blob(-m.Hips * 0.8f, waist, m.Hips * 0.8f, waist, hem * 0.86f, (waist + 450) / 2, hem, 446, hem, 446, 0, 458, -hem, 446,
                -hem, 446, -hem * 0.86f, (waist + 450) / 2), Cloth, Form.Line(-m.Hips * 0.6f, waist + 20, -hem * 0.8f, 444),
            Form.Line(m.Hips * 0.6f, waist + 20, hem * 0.8f, 444), 6, Mass);
    }

    private void Wisp(Ink ink, Measures m)
    {
        Tone veil = Cloth.Toward(Spectre.Base, 0.4f);
        // Stout and Small have hips at 398 and 392, which would leave the veil hardly any height
        // above its tail at 416; hence the limit of 380.
        float w = m.Hips + 22, hip = Math.Min(m.Hip, 380);
        ink.Drape(Form.Blob(-w + 26, hip - 70, w - 26, hip - 70, w, hip, w + 30, 416, w + 96, 404, w + 96, 404, w + 40, 446, w + 60, 458,
                w + 60, 458, 0, 452, -w * 0.8f, 410, -w, hip - 10), veil, Form.Line(-w * 0.7f, hip, -w * 0.4f, 420, 30, 446),
            Form.Line(w * 0.6f, hip, w * 0.8f, 414, w + 50, 428), 5, Mass);
    }

    private void FarArm(Ink ink, Beast b, Measures m, Tone skin)
    {
        SKPoint shoulder = new(-m.Shoulders + 18, m.Neck + 26);
        // A calm beast gets one of three poses by its Variant. A hurt one raises the hand (0), and
        // any other mood holds it out in front (1). The points are offsets from the shoulder.
        var (elbow, wrist, turn) = (b.Mood == Mood.Calm ? b.Variant % 3 : b.Mood == Mood.Hurt ? 0 : 1) switch
        {
            0 => (new SKPoint(-66, 26), new SKPoint(-94, -30), 66),
            1 => (new SKPoint(-52, 42), new SKPoint(-90, 26), 14),
            _ => (new SKPoint(-56, 48), new SKPoint(-82, 98), -52)
        };
        // A Hulk's shoulder is already at -114, so its arm reaches less far sideways: the raised
        // hand gets to -176 and not to -208. Heights are kept.
        float reach = Physique == Physique.Hulk ? 0.66f : 1;
        wrist = shoulder + new SKPoint(wrist.X * reach, wrist.Y);
        Arm(ink, m, skin, 0.25f, shoulder, shoulder + new SKPoint(elbow.X * reach, elbow.Y), wrist);
        if (Has(Traits.Gloves))
            Mitt(ink, wrist, m);
        else
            ink.Hand(wrist.X, wrist.Y, 18 + m.Limb * 0.55f, skin.Darker(0.12f), turn);
    }

    /// <summary>It holds up the tool, or rests on the hip.</summary>
    private void NearArm(Ink ink, Beast b, Measures m, Tone skin)
    {
        SKPoint shoulder = new(m.Shoulders - 22, m.Neck + 22);
        // A big belly pushes the arm out: Stout has 124 - 20 = 104 against shoulders of 78.
        float side = Math.Max(m.Shoulders, m.Belly - 20);
        bool isRaised = Tool != null || Has(Traits.Gloves) || b.Mood != Mood.Calm;
        // The limits keep the tool in the picture: 184 at most, plus the 60 that a tool may reach,
        // is 244 right of the middle at 256, or 500 before lean and turn.
        SKPoint wrist = isRaised ? new(Math.Clamp(side + 84, 156, 184), m.Neck + (b.Mood == Mood.Angry ? 36 : 52)) : new(m.Belly + 2, m.Hip - 44);
        // When raised, the elbow at Neck + 88 is lower than the wrist, so the forearm points up.
        Arm(ink, m, skin, 0, shoulder, new(side + (isRaised ? 36 : 56), m.Neck + (isRaised ? 88 : 72)), wrist);
        if (Attire == Attire.Plate)
            ink.Metal(Form.Oval(shoulder.X + 14, shoulder.Y + 6, m.Limb + 20, m.Limb + 12), Cloth.Lighter(0.25f), Part);
        else if (Attire == Attire.Uniform)
            ink.Paint(Form.Oval(shoulder.X + 14, shoulder.Y - 2, 30, 13).Tufts(1, 11, 13, 0, 1, p => p.Y > shoulder.Y - 2), Gold, Trim);
        // Poles end on the ground, however short their bearer is.
        using (ink.Within(Form.Box(-400, -400, 400, 470)))
        using (ink.Posed(wrist.X, wrist.Y, b.Mood == Mood.Angry ? -14 : 6))
            Tool?.Invoke(ink);
        // The hand follows the tool, so that it closes round the handle.
        if (Has(Traits.Gloves))
            Mitt(ink, wrist, m);
        else
            ink.Fist(wrist.X, wrist.Y, 14 + m.Limb * 0.55f, skin, isRaised ? 10 : -30);
    }

    private void Arm(Ink ink, Measures m, Tone skin, float shade, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        bool isBare = HasBareArms || Attire == Attire.Wraps;
        Tone sleeve = isBare ? skin : Attire == Attire.Overalls ? Linen : Cloth;
        float width = isBare && Visage == Visage.Skull ? 10 : m.Limb + 3;
        // A Robe's sleeve widens towards the wrist and the others narrow: a width of 24 ends as 31
        // or 18.
        ink.Limb(sleeve.Darker(shade), width, width * (Attire == Attire.Robe ? 1.3f : 0.75f), Physique == Physique.Hulk ? 7 : 2,
            shoulder.X, shoulder.Y, elbow.X, elbow.Y, wrist.X, wrist.Y);
        if (isBare)
            return;
        // The cuff is placed 62% of the way from elbow to wrist, short of the hand, and turned
        // with the forearm. It stands out 2 beyond the sleeve's full width on both sides.
        var (cuff, angle) = Form.Line(elbow.X, elbow.Y, wrist.X, wrist.Y).Along(0.62f);
        using var _ = ink.Posed(cuff.X, cuff.Y, angle);
        ink.Paint(Form.Box(-7, -width - 2, 8, width + 2, 5), Attire is Attire.Uniform or Attire.Robe or Attire.Tights ? Gold : sleeve.Lighter(0.9f),
            Trim);
    }

    /// <summary>
    /// The glove grows with the limb: 22 + 21 * 0.6 = 34.6 for a Plain build. It sits 12 above the
    /// wrist, and the thumb is painted second so that it lies across the palm.
    /// </summary>
    private static void Mitt(Ink ink, SKPoint at, Measures m)
    {
        float r = 22 + m.Limb * 0.6f;
        ink.Paint(Form.Oval(at.X, at.Y - 12, r, r * 1.08f, 0.1f), Brick, Part);
        ink.Paint(Form.Oval(at.X - r * 0.7f, at.Y, r * 0.42f, r * 0.55f), Brick, Trim);
    }
}

namespace VantorGames.Art.Heroes;

/// <summary>
/// Where a standing figure has its parts. It looks to the left; the ground below it is 0, 0 and up is negative. "Front" is the side towards
/// the enemy, the weapon lies in the other hand, the one nearer to us. Each hand is measured from its own shoulder, and reaches 188.
/// </summary>
internal sealed record HeroPose
{
    /// <summary>Degrees by which the body leans back (or, when negative, forward), and the head on top of that.</summary>
    public float Lean { get; init; }
    public float Nod { get; init; }
    public SKPoint Hips { get; init; } = new(0, 0);
    public SKPoint FrontFoot { get; init; } = new(-56, 0);
    public SKPoint BackFoot { get; init; } = new(64, 0);
    public SKPoint FrontHand { get; init; } = new(-44, 172);
    public SKPoint WeaponHand { get; init; } = new(50, 150);
    public float WeaponAngle { get; init; } = 12;
    /// <summary>Empty hands are open, not fists.</summary>
    public bool Open { get; init; }
    /// <summary>Another face than usual: numbers of mouth, brows and eyes.</summary>
    public (int Mouth, int Brows, int Eyes)? Face { get; init; }
    /// <summary>The whole figure is turned by these degrees, and lifted.</summary>
    public float Turn { get; init; }
    public float Lift { get; init; }
    public bool Lies => Turn > 60;
    /// <summary>What the far hand sends out.</summary>
    public bool Casts { get; init; }
    /// <summary>The far hand holds the weapon out, and the near one draws its string.</summary>
    public bool Aims { get; init; }

    private static readonly (int, int, int) Shouting = (2, 1, 4), Aching = (6, 4, 8), Happy = (2, 3, 6), Grim = (0, 1, 4);

    private static readonly Dictionary<string, HeroPose> Poses = new()
    {
        ["stand"] = new() { FrontHand = new(-40, 174), WeaponHand = new(74, 142), WeaponAngle = 20 },
        ["breathe"] = new() { FrontHand = new(-43, 172), WeaponHand = new(76, 139), WeaponAngle = 19, Hips = new(0, -6), Nod = -1.5f },
        ["ready"] = new()
        {
            Lean = -5, Hips = new(4, 16), FrontFoot = new(-112, 0), BackFoot = new(104, 0), FrontHand = new(-104, 96),
            WeaponHand = new(-34, 132), WeaponAngle = -64
        },
        ["ready2"] = new()
        {
            Lean = -4, Hips = new(2, 6), FrontFoot = new(-112, 0), BackFoot = new(104, 0), FrontHand = new(-102, 92),
            WeaponHand = new(-32, 128), WeaponAngle = -61
        },
        ["walk"] = new()
        {
            Lean = -7, Hips = new(0, 10), FrontFoot = new(-132, -6), BackFoot = new(120, -26), FrontHand = new(10, 168),
            WeaponHand = new(70, 120), WeaponAngle = 26
        },
        ["walk_past"] = new()
        {
            Lean = -6, Nod = 1, Hips = new(0, -8), FrontFoot = new(-6, 0), BackFoot = new(44, -70), FrontHand = new(-36, 168),
            WeaponHand = new(78, 124), WeaponAngle = 30
        },
        ["walk_on"] = new()
        {
            Lean = -7, Hips = new(0, 10), FrontFoot = new(124, -26), BackFoot = new(-126, -6), FrontHand = new(-100, 130),
            WeaponHand = new(92, 122), WeaponAngle = 34
        },
        ["walk_back"] = new()
        {
            Lean = -6, Nod = 1, Hips = new(0, -8), FrontFoot = new(44, -70), BackFoot = new(-6, 0), FrontHand = new(-50, 164),
            WeaponHand = new(78, 124), WeaponAngle = 30
        },
        ["windup"] = new()
        {
            Lean = 14, Nod = -6, Hips = new(30, 18), FrontFoot = new(-96, 0), BackFoot = new(130, 0), FrontHand = new(-130, 70),
            WeaponHand = new(104, -50), WeaponAngle = 38, Face = Grim
        },
        ["strike"] = new()
        {
            Lean = -19, Nod = 8, Hips = new(-46, 28), FrontFoot = new(-200, 0), BackFoot = new(150, 0), FrontHand = new(-30, 150),
            WeaponHand = new(-164, 50), WeaponAngle = -78, Face = Shouting
        },
        ["shoot"] = new()
        {
            Lean = 2, Hips = new(10, 10), FrontFoot = new(-110, 0), BackFoot = new(110, 0), FrontHand = new(-186, -6), WeaponHand = new(-56, 4),
            WeaponAngle = -2, Aims = true, Face = Grim
        },
        ["draw"] = new()
        {
            Lean = 4, Hips = new(14, 12), FrontFoot = new(-110, 0), BackFoot = new(116, 0), FrontHand = new(-170, 14), WeaponHand = new(-176, 22),
            WeaponAngle = -6, Aims = true, Face = Grim
        },
        ["loose"] = new()
        {
            Lean = 8, Nod = -4, Hips = new(20, 14), FrontFoot = new(-110, 0), BackFoot = new(122, 0), FrontHand = new(-186, -12),
            WeaponHand = new(96, -20), WeaponAngle = -8, Aims = true, Open = true, Face = Shouting
        },
        ["gather"] = new()
        {
            Lean = 12, Nod = -8, Hips = new(26, 20), FrontFoot = new(-96, 0), BackFoot = new(126, 0), FrontHand = new(-96, 30),
            WeaponHand = new(104, 60), WeaponAngle = 20, Open = true, Casts = true, Face = Grim
        },
        ["jab"] = new()
        {
            Lean = -16, Nod = 6, Hips = new(-40, 26), FrontFoot = new(-190, 0), BackFoot = new(140, 0), FrontHand = new(-184, 10),
            WeaponHand = new(70, 120), WeaponAngle = 40, Face = Shouting
        },
        ["block"] = new()
        {
            Lean = 10, Nod = -2, Hips = new(18, 42), FrontFoot = new(-120, 0), BackFoot = new(132, 0), FrontHand = new(-116, -16),
            WeaponHand = new(60, 124), WeaponAngle = 36, Face = Grim
        },
        ["spell"] = new()
        {
            Lean = -8, Nod = -4, Hips = new(-10, 10), FrontFoot = new(-130, 0), BackFoot = new(110, 0), FrontHand = new(-176, -14),
            WeaponHand = new(112, 10), WeaponAngle = 10, Open = true, Casts = true, Face = Shouting
        },
        ["hurt"] = new()
        {
            Lean = 22, Nod = 14, Hips = new(44, 24), FrontFoot = new(-90, -30), BackFoot = new(126, 0), FrontHand = new(-140, 30),
            WeaponHand = new(90, 130), WeaponAngle = 30, Open = true, Face = Aching
        },
        ["dodge"] = new()
        {
            Lean = 34, Nod = -22, Hips = new(60, 52), FrontFoot = new(-140, 0), BackFoot = new(140, 0), FrontHand = new(-130, 20),
            WeaponHand = new(-50, 130), WeaponAngle = -56, Open = true, Face = (5, 3, 1)
        },
        ["fall"] = new()
        {
            Lean = 6, Nod = 12, Hips = new(0, 0), FrontFoot = new(-120, -60), BackFoot = new(60, -24), FrontHand = new(-110, 110),
            WeaponHand = new(-40, 110), WeaponAngle = -150, Open = true, Turn = 84, Lift = -236, Face = (8, 0, 3)
        },
        ["cheer"] = new()
        {
            Lean = 3, Nod = -5, Hips = new(0, -6), FrontFoot = new(-74, 0), BackFoot = new(84, 0), FrontHand = new(-128, -124),
            WeaponHand = new(104, -70), WeaponAngle = 42, Lift = -24, Face = Happy
        },
        ["crouch"] = new()
        {
            Lean = -4, Nod = 3, Hips = new(0, 46), FrontFoot = new(-84, 0), BackFoot = new(94, 0), FrontHand = new(-100, 70),
            WeaponHand = new(92, 70), WeaponAngle = 22, Face = Happy
        },
        ["flying"] = new()
        {
            Lean = 30, Nod = 18, Hips = new(40, 10), FrontFoot = new(-170, -70), BackFoot = new(40, -30), FrontHand = new(-150, -40),
            WeaponHand = new(110, 60), WeaponAngle = 10, Open = true, Turn = 34, Lift = -290, Face = Aching
        },
        ["weary"] = new()
        {
            Lean = -16, Nod = -14, Hips = new(-6, 70), FrontFoot = new(-96, 0), BackFoot = new(110, 0), FrontHand = new(-20, 176),
            WeaponHand = new(20, 156), WeaponAngle = -80, Open = true, Face = (6, 2, 1)
        },
        ["serve"] = new() { FrontHand = new(-130, 80), WeaponHand = new(56, 128), Open = true },
        ["polish"] = new() { Nod = -3, FrontHand = new(-84, 44), WeaponHand = new(-120, 66), WeaponAngle = -20 },
        ["watch"] = new() { Lean = 2, FrontHand = new(-104, 70), WeaponHand = new(6, 128) },
        ["present"] = new() { Lean = 3, FrontHand = new(-150, -10), WeaponHand = new(100, 20), WeaponAngle = 14, Open = true },
        ["hammer"] = new()
        {
            Lean = -3, Nod = -6, FrontFoot = new(-90, 0), BackFoot = new(100, 0), FrontHand = new(-100, 84), WeaponHand = new(116, -60),
            WeaponAngle = 10
        },
        ["sit"] = new()
        {
            Lean = -8, Hips = new(30, 84), FrontFoot = new(-96, 0), BackFoot = new(-30, 0), FrontHand = new(-140, 60), WeaponHand = new(-90, 110),
            Open = true
        }
    };

    /// <summary>An unknown name stands. "windup~strike~40" is on its way from one to the other.</summary>
    public static HeroPose Of(string name, Hold? hold = null, bool usesBothHands = false) => name.Split('~') is [var from, var to, var percent]
        ? Between(Of(from, hold, usesBothHands && !IsLow(to)), Of(to, hold, usesBothHands && !IsLow(from)),
            int.TryParse(percent, out int share) ? share / 100f : 0.5f)
        : (Poses.GetValueOrDefault(name) ?? Poses["stand"]).Holding(hold, usesBothHands, name);

    /// <summary>From here a weapon comes back below the face, not past it.</summary>
    private static bool IsLow(string name) => name is "strike" or "dodge";

    public static bool Exists(string name) => Poses.ContainsKey(name.Split('~')[0]);

    /// <summary>An arrow stays on the string as long as a hand holds it there.</summary>
    public static bool IsAfterShot(string name) =>
        name.Split('~')[0] is "loose" or "hurt" or "dodge" or "weary" or "flying" or "fall" or "crouch" or "cheer";

    /// <summary>
    /// The poses are those of a blade. A staff stands clear of the face, a bow stays in the far hand, a crossbow is levelled. Whoever has a
    /// shield or a second weapon keeps the first one behind him, where both can be seen.
    /// </summary>
    private HeroPose Holding(Hold? hold, bool usesBothHands, string name)
    {
        bool isOnGuard = name.StartsWith("ready", StringComparison.Ordinal);
        return hold switch
        {
            _ when usesBothHands && isOnGuard => this with { WeaponHand = WeaponHand + new SKPoint(100, -16), WeaponAngle = WeaponAngle + 98 },
            Hold.Staff when isOnGuard => this with { WeaponHand = WeaponHand + new SKPoint(126, -30), WeaponAngle = WeaponAngle + 76 },
            Hold.Bow when !Aims => WithBow(hasArrow: !IsAfterShot(name)),
            Hold.Crossbow when isOnGuard => this with { FrontHand = FrontHand + new SKPoint(20, 24), WeaponAngle = WeaponAngle - 24 },
            // The shot throws its nose up.
            Hold.Crossbow when Aims => this with
            {
                FrontHand = new(-120, Open ? 40 : 76),
                WeaponHand = new(Open ? -70 : -96, 70),
                WeaponAngle = Open ? -78 : -90,
                Aims = false,
                Open = false
            },
            _ => this
        };
    }

    /// <summary>The bow is in the far hand, and the near one keeps the arrow on its string.</summary>
    private HeroPose WithBow(bool hasArrow)
    {
        SKPoint bow = new(Lies ? FrontHand.X : MathF.Min(FrontHand.X - 46, -140), Math.Clamp(FrontHand.Y - 10, 30, 96));
        return this with
        {
            FrontHand = bow,
            WeaponHand = hasArrow ? bow + new SKPoint(-8, -40) : WeaponHand,
            WeaponAngle = Lies ? -16 : -16 - Turn / 2,
            Aims = true
        };
    }

    private static HeroPose Between(HeroPose from, HeroPose to, float share)
    {
        return (share < 0.5f ? from : to) with
        {
            Lean = Mix(from.Lean, to.Lean),
            Nod = Mix(from.Nod, to.Nod),
            Turn = Mix(from.Turn, to.Turn),
            Lift = Mix(from.Lift, to.Lift),
            WeaponAngle = Mix(from.WeaponAngle, to.WeaponAngle),
            Hips = Way(from.Hips, to.Hips),
            FrontFoot = Way(from.FrontFoot, to.FrontFoot),
            BackFoot = Way(from.BackFoot, to.BackFoot),
            FrontHand = Way(from.FrontHand, to.FrontHand),
            WeaponHand = Way(from.WeaponHand, to.WeaponHand, from.WeaponAngle - to.WeaponAngle > 100 ? 66 : 0)
        };

        float Mix(float a, float b) => a + (b - a) * share;
        // A hand that swings goes over the shoulder, not through the chest.
        SKPoint Way(SKPoint a, SKPoint b, float arc = 0) => new(Mix(a.X, b.X), Mix(a.Y, b.Y) - arc * MathF.Sin(share * MathF.PI));
    }
}

namespace VantorGames.Art.Heroes;

/// <summary>
/// Where a standing figure has its parts. It looks to the left; the ground below it is 0, 0 and up is negative. "Front" is the side towards
/// the enemy, the weapon lies in the other hand, the one nearer to us.
/// </summary>
internal sealed record HeroPose
{
    /// <summary>Degrees by which the body leans back (or, when negative, forward), and the head on top of that.</summary>
    public float Lean { get; init; }
    public float Nod { get; init; }
    public SKPoint Hips { get; init; } = new(0, 0);
    public SKPoint FrontFoot { get; init; } = new(-56, 0);
    public SKPoint BackFoot { get; init; } = new(64, 0);
    public SKPoint FrontHand { get; init; } = new(-170, -250);
    public SKPoint WeaponHand { get; init; } = new(170, -250);
    public float WeaponAngle { get; init; } = 12;
    /// <summary>The front hand is open, not a fist.</summary>
    public bool Open { get; init; }
    /// <summary>Another face than usual: numbers of mouth, brows and eyes.</summary>
    public (int Mouth, int Brows, int Eyes)? Face { get; init; }
    /// <summary>The whole figure is turned by these degrees, and lifted.</summary>
    public float Turn { get; init; }
    public float Lift { get; init; }
    /// <summary>What the far hand sends out.</summary>
    public bool Casts { get; init; }

    private static readonly (int, int, int) Shouting = (2, 4, 4), Aching = (6, 2, 8), Happy = (2, 3, 6), Grim = (6, 4, 4);

    private static readonly Dictionary<string, HeroPose> Poses = new()
    {
        ["stand"] = new() { FrontHand = new(-144, -190), WeaponHand = new(152, -204), WeaponAngle = 16 },
        ["breathe"] = new() { FrontHand = new(-147, -198), WeaponHand = new(155, -212), WeaponAngle = 15, Hips = new(0, -6), Nod = -1.5f },
        ["ready"] = new()
        {
            Lean = -5, Hips = new(4, 16), FrontFoot = new(-112, 0), BackFoot = new(104, 0), FrontHand = new(-196, -330),
            WeaponHand = new(170, -320), WeaponAngle = 30
        },
        ["ready2"] = new()
        {
            Lean = -4, Hips = new(2, 6), FrontFoot = new(-112, 0), BackFoot = new(104, 0), FrontHand = new(-194, -344),
            WeaponHand = new(174, -334), WeaponAngle = 27
        },
        ["walk"] = new()
        {
            Lean = -7, Hips = new(0, 10), FrontFoot = new(-132, -6), BackFoot = new(120, -26), FrontHand = new(-130, -230),
            WeaponHand = new(176, -300), WeaponAngle = 20
        },
        ["walk_past"] = new()
        {
            Lean = -6, Nod = 1, Hips = new(0, -8), FrontFoot = new(-6, 0), BackFoot = new(44, -70), FrontHand = new(-160, -246),
            WeaponHand = new(168, -290), WeaponAngle = 17
        },
        ["walk_on"] = new()
        {
            Lean = -7, Hips = new(0, 10), FrontFoot = new(124, -26), BackFoot = new(-126, -6), FrontHand = new(-186, -264),
            WeaponHand = new(150, -276), WeaponAngle = 13
        },
        ["walk_back"] = new()
        {
            Lean = -6, Nod = 1, Hips = new(0, -8), FrontFoot = new(44, -70), BackFoot = new(-6, 0), FrontHand = new(-168, -250),
            WeaponHand = new(162, -286), WeaponAngle = 16
        },
        ["windup"] = new()
        {
            Lean = 14, Nod = -6, Hips = new(30, 18), FrontFoot = new(-96, 0), BackFoot = new(130, 0), FrontHand = new(-190, -360),
            WeaponHand = new(220, -430), WeaponAngle = 58, Face = Grim
        },
        ["strike"] = new()
        {
            Lean = -19, Nod = 8, Hips = new(-46, 28), FrontFoot = new(-200, 0), BackFoot = new(150, 0), FrontHand = new(40, -330),
            WeaponHand = new(-226, -340), WeaponAngle = -74, Face = Shouting
        },
        ["shoot"] = new()
        {
            Lean = 2, Hips = new(10, 10), FrontFoot = new(-110, 0), BackFoot = new(110, 0), FrontHand = new(62, -390), WeaponHand = new(-214, -396),
            WeaponAngle = -4, Face = Grim
        },
        ["draw"] = new()
        {
            Lean = 4, Hips = new(14, 12), FrontFoot = new(-110, 0), BackFoot = new(116, 0), FrontHand = new(-120, -396), WeaponHand = new(-206, -392),
            WeaponAngle = -2, Face = Grim
        },
        ["loose"] = new()
        {
            Lean = 8, Nod = -4, Hips = new(20, 14), FrontFoot = new(-110, 0), BackFoot = new(122, 0), FrontHand = new(150, -420),
            WeaponHand = new(-226, -380), WeaponAngle = -14, Open = true, Face = Shouting
        },
        ["gather"] = new()
        {
            Lean = 12, Nod = -8, Hips = new(26, 20), FrontFoot = new(-96, 0), BackFoot = new(126, 0), FrontHand = new(-60, -470),
            WeaponHand = new(214, -400), WeaponAngle = 34, Open = true, Casts = true, Face = Grim
        },
        ["jab"] = new()
        {
            Lean = -16, Nod = 6, Hips = new(-40, 26), FrontFoot = new(-190, 0), BackFoot = new(140, 0), FrontHand = new(-290, -360),
            WeaponHand = new(200, -330), WeaponAngle = 48, Face = Shouting
        },
        ["block"] = new()
        {
            Lean = 10, Nod = -2, Hips = new(18, 42), FrontFoot = new(-120, 0), BackFoot = new(132, 0), FrontHand = new(-176, -400),
            WeaponHand = new(186, -270), WeaponAngle = 50, Face = Grim
        },
        ["spell"] = new()
        {
            Lean = -8, Nod = -4, Hips = new(-10, 10), FrontFoot = new(-130, 0), BackFoot = new(110, 0), FrontHand = new(-250, -410),
            WeaponHand = new(190, -440), WeaponAngle = 20, Open = true, Casts = true, Face = Shouting
        },
        ["hurt"] = new()
        {
            Lean = 22, Nod = 14, Hips = new(44, 24), FrontFoot = new(-90, -30), BackFoot = new(126, 0), FrontHand = new(-150, -420),
            WeaponHand = new(250, -330), WeaponAngle = 72, Open = true, Face = Aching
        },
        ["dodge"] = new()
        {
            Lean = 34, Nod = -22, Hips = new(70, 84), FrontFoot = new(-140, 0), BackFoot = new(140, 0), FrontHand = new(-80, -300),
            WeaponHand = new(290, -260), WeaponAngle = 64, Open = true, Face = (5, 3, 1)
        },
        ["fall"] = new()
        {
            Lean = 6, Nod = 12, Hips = new(0, 0), FrontFoot = new(-120, -60), BackFoot = new(60, -24), FrontHand = new(-190, -330),
            WeaponHand = new(220, -420), WeaponAngle = 100, Open = true, Turn = 84, Lift = -216, Face = (8, 0, 3)
        },
        ["cheer"] = new()
        {
            Lean = 3, Nod = -5, Hips = new(0, -6), FrontFoot = new(-74, 0), BackFoot = new(84, 0), FrontHand = new(-190, -540),
            WeaponHand = new(200, -470), WeaponAngle = 22, Lift = -24, Face = Happy
        },
        ["crouch"] = new()
        {
            Lean = -4, Nod = 3, Hips = new(0, 46), FrontFoot = new(-84, 0), BackFoot = new(94, 0), FrontHand = new(-196, -330),
            WeaponHand = new(196, -320), WeaponAngle = 30, Face = Happy
        },
        ["flying"] = new()
        {
            Lean = 30, Nod = 18, Hips = new(40, 10), FrontFoot = new(-170, -70), BackFoot = new(40, -30), FrontHand = new(-210, -440),
            WeaponHand = new(240, -450), WeaponAngle = 10, Open = true, Turn = 40, Lift = -190, Face = Aching
        },
        ["weary"] = new()
        {
            Lean = -16, Nod = -14, Hips = new(-6, 70), FrontFoot = new(-96, 0), BackFoot = new(110, 0), FrontHand = new(-150, -170),
            WeaponHand = new(176, -190), WeaponAngle = 100, Open = true, Face = (6, 2, 1)
        },
        ["serve"] = new() { FrontHand = new(-186, -330), WeaponHand = new(110, -236), Open = true }
    };

    /// <summary>An unknown name stands. "windup~strike~40" is on its way from one to the other.</summary>
    public static HeroPose Of(string name) => name.Split('~') is [var from, var to, var percent]
        ? Between(Of(from), Of(to), int.TryParse(percent, out int share) ? share / 100f : 0.5f)
        : Poses.GetValueOrDefault(name) ?? Poses["stand"];

    public static bool Exists(string name) => Poses.ContainsKey(name.Split('~')[0]);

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
            WeaponHand = Way(from.WeaponHand, to.WeaponHand, from.WeaponAngle - to.WeaponAngle > 60 ? 110 : 0)
        };

        float Mix(float a, float b) => a + (b - a) * share;
        // A hand that swings goes over the shoulder, not through the chest.
        SKPoint Way(SKPoint a, SKPoint b, float arc = 0) => new(Mix(a.X, b.X), Mix(a.Y, b.Y) - arc * MathF.Sin(share * MathF.PI));
    }
}

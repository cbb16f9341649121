namespace VantorGames.Art.Heroes;

/// <summary>An arm or a leg by its three joints.</summary>
internal readonly record struct Limb(SKPoint Root, SKPoint Joint, SKPoint End)
{
    public float UpperAngle => AngleOf(Joint - Root);
    public float LowerAngle => AngleOf(End - Joint);

    /// <summary>Of the two ways to bend, the joint takes the one that lies towards <paramref name="bend"/>.</summary>
    public static Limb Reaching(SKPoint root, SKPoint goal, float bone, SKPoint bend)
    {
        var way = goal - root;
        float distance = MathF.Max(1, way.Length), half = MathF.Min(distance / 2, bone), aside = MathF.Sqrt(bone * bone - half * half);
        float x = way.X / distance, y = way.Y / distance;
        if (x * bend.Y - y * bend.X < 0)
            aside = -aside;
        return new(root, root + new SKPoint(x * half - y * aside, y * half + x * aside), root + new SKPoint(x * half * 2, y * half * 2));
    }

    private static float AngleOf(SKPoint way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
}

/// <summary>Where a pose puts the joints of somebody of this race and sex; 0, 0 is the ground below the figure.</summary>
internal sealed class Skeleton
{
    private const float LegBone = 102, ArmBone = 94, AnkleHeight = 44, Straight = 0.97f, ShoulderY = -136;
    private static readonly SKPoint Forward = new(-1, -0.2f), Down = new(0.15f, 1), DownAndBack = new(0.7f, 1);

    private readonly float _lean;

    public Skeleton(HeroLook look, HeroPose pose)
    {
        var skull = HeroPortrait.SkullOf(look);
        float legs = LegsOf(look.Race), arms = 0.6f + 0.4f * legs;
        _lean = pose.Lean;
        Breadth = 0.25f + 0.75f * skull.Shoulders;
        Girth = (0.35f + 0.65f * skull.Shoulders) * (look.Female ? 0.92f : 1);
        Waist = look.Female ? 0.82f : look.Race == HeroRace.Dwarf ? 1.14f : 1;
        Hips = new(pose.Hips.X * legs, (pose.Hips.Y - 2 * LegBone * Straight) * legs - AnkleHeight);
        Head = OnTrunk(-14, -176 - 112 * (0.45f + 0.55f * skull.Chin));
        HeadScale = 0.84f * skull.Scale;
        HeadTilt = (pose.Lean + pose.Nod) * 0.6f;
        FarArm = Arm(-70, pose.FrontHand, Down);
        NearArm = Arm(78, pose.WeaponHand, DownAndBack);
        FarLeg = Leg(-28, pose.FrontFoot);
        NearLeg = Leg(30, pose.BackFoot);

        Limb Arm(float x, SKPoint hand, SKPoint bend)
        {
            var shoulder = OnTrunk(x * Breadth, ShoulderY);
            return Limb.Reaching(shoulder, shoulder + new SKPoint(hand.X * arms, hand.Y * arms), ArmBone * arms, bend);
        }

        Limb Leg(float x, SKPoint foot) =>
            Limb.Reaching(Hips + new SKPoint(x * Breadth, 8), new(foot.X * legs, foot.Y * legs - AnkleHeight), LegBone * legs, Forward);
    }

    /// <summary>Width of the trunk, thickness of the limbs, and width of the waist beside the trunk: 1 for a man.</summary>
    public float Breadth { get; }
    public float Girth { get; }
    public float Waist { get; }
    public SKPoint Hips { get; }
    public SKPoint Head { get; }
    public float HeadScale { get; }
    public float HeadTilt { get; }
    public Limb FarArm { get; }
    public Limb NearArm { get; }
    public Limb FarLeg { get; }
    public Limb NearLeg { get; }

    /// <summary>From the upright trunk, whose 0, 0 is the belt, to the leaning one.</summary>
    public SKPoint OnTrunk(float x, float y)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(_lean));
        return new(Hips.X + x * cos - y * sin, Hips.Y + x * sin + y * cos);
    }

    /// <summary>From the standard trunk, for which all clothes are cut, to this one.</summary>
    public SKPoint Tailor(SKPoint p) => OnTrunk(p.X * Breadth * float.Lerp(Waist, 1, Math.Clamp((-p.Y - 20) / 90, 0, 1)), p.Y);

    private static float LegsOf(HeroRace race) => race switch
    {
        HeroRace.Dwarf => 0.74f,
        HeroRace.Gnome => 0.68f,
        HeroRace.Goblin => 0.76f,
        HeroRace.Orc => 1.04f,
        HeroRace.Elf or HeroRace.DarkElf => 1.14f,
        _ => 1
    };
}

namespace VantorGames.Art.Heroes;

internal static partial class HeroFigure
{
    private const float MountScale = 1.72f, RiderScale = 0.76f;

    // Both legs lie in one place, so that the far one is hidden.
    private static readonly HeroPose InSaddle = new()
    {
        Hips = new(0, 56), FrontFoot = new(-4, -4), BackFoot = new(-20, 0), FrontHand = new(-120, 110), WeaponHand = new(84, 96), WeaponAngle = 26
    };

    /// <summary>A hero who rides to the right.</summary>
    /// <param name="stride">From 0 to 1: the mount rocks forth and back once, and the rider against it.</param>
    public static SKImage Riding(HeroLook look, int mount, float stride, int height, Action<Ink>? weapon) =>
        Studio.Figure(WidthAt(height), height, look.Seed, ink =>
        {
            var (rock, rise) = MathF.SinCos(stride * MathF.Tau);
            var pose = InSaddle with { Lean = -4 - 3 * rock, Nod = 2 * rise };
            var (seat, hips) = (Mounts.SeatOf(mount), new Skeleton(look, pose).Hips);
            using var ground = ink.Posed(Width / 2, FootY - 10, 2 * rock, -1, 1);
            using (ink.Posed(-256 * MountScale, -470 * MountScale, 0, MountScale))
                Mounts.Paint(ink, mount);
            using var saddle = ink.Posed(seat.X * MountScale - hips.X * RiderScale,
                seat.Y * MountScale - hips.Y * RiderScale - 4 * rise, 0, RiderScale);
            Paint(ink, look, pose, weapon, null, null);
        }, Width, 8);
}

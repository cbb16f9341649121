namespace VantorGames.Art.Heroes;

/// <summary>
/// One of the troops of a fortress. The face and hat of a rank are the same in the yard, in the list of troops and in battle; comrades wear
/// the same and look otherwise. Who has learnt more has the better weapon.
/// </summary>
internal sealed record Recruit(HeroLook Look, Action<Ink> Hat, WeaponKind Weapon, int WeaponNumber)
{
    private const int Ranks = 3;

    /// <summary>By rank: nightcap, mortarboard and hood. A pointed hat would leave no room for the face.</summary>
    private static readonly int[] MageHats = [9, 5, 3];

    public static Recruit Of(HeroClass calling, int rank, int comrade = 0)
    {
        int dressed = Math.Min(rank, Ranks - 1);
        // Soldiers and mages of one rank stand side by side, and are no twins.
        int n = dressed + (calling == HeroClass.Mage ? 3 : 0) + comrade * 4;
        var look = Guests.Look(calling, HeroRace.Human, calling == HeroClass.Scout, n, 2 + n, n, 1 + n, 2 + n, n * 3 % 10, 2 + n, n, 0);
        int hat = calling == HeroClass.Mage ? MageHats[dressed] : 1 + dressed;
        var (weapon, first) = calling switch
        {
            HeroClass.Mage => (WeaponKind.Staff, 45),
            HeroClass.Scout => (WeaponKind.Bow, 22),
            _ => (WeaponKind.Sword, 24)
        };
        return new(look, Guests.Hat((int)calling + 1, hat, 1 + dressed * 3, (int)calling + dressed), weapon, first + rank);
    }

    public SKImage Portrait(int size) => HeroPortrait.BustInHighHat(Look, size, Hat);

    public SKImage Render(string pose, int height, bool facesRight = false) =>
        HeroFigure.Render(Look, PoseOf(pose), height, facesRight, InHand(pose), Hat);

    public void Place(Ink ink, string pose, float x, float y, int height, bool facesRight = false) =>
        HeroFigure.Place(ink.Canvas, Look, PoseOf(pose), x, y, height, facesRight, InHand(pose), Hat);

    private HeroPose PoseOf(string name) => HeroPose.Of(name, WeaponIcon.HoldOf(Weapon, WeaponNumber % WeaponIcon.Shapes));

    private Action<Ink> InHand(string pose) => ink => WeaponIcon.InHand(ink, Weapon, WeaponNumber, 0.8f, HeroPose.IsAfterShot(pose));
}

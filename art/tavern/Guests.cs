namespace VantorGames.Art.Tavern;

/// <summary>Somebody in the tap-room: who, how, with what on the head and in the hand, and where the feet are.</summary>
internal sealed record Guest(HeroLook Look, string Pose, float X, float Y, int Height, bool FacesRight = false)
{
    public Action<Ink>? Hat { get; init; }
    public Action<Ink>? Holds { get; init; }
    /// <summary>Where the furniture before the guest begins.</summary>
    public int? Counter { get; init; }

    public void Place(Ink ink) => HeroFigure.Place(ink.Canvas, Look, HeroPose.Of(Pose), X, Y, Height, FacesRight, Holds, Hat);

    /// <summary>The part of the scene that the figure can fill.</summary>
    public SKRectI Area => new((int)(X - Height * 0.68f), (int)(Y - Height * 0.95f), (int)(X + Height * 0.68f), Counter ?? (int)(Y + Height * 0.06f));
}

internal static class Guests
{
    /// <summary>Hats with a brim sit higher than helmets.</summary>
    public static Action<Ink> Hat(int hero, int shape, int tier, int dye) => ink =>
    {
        using var _ = ink.Posed(0, hero == 2 ? -74 : hero == 3 ? -24 : 0);
        Headgear.Paint(ink, hero, shape, Grade.Plain(tier, dye));
    };

    private static Action<Ink> Weapon(WeaponKind kind, int number, float scale = 0.85f) => ink => WeaponIcon.InHand(ink, kind, number, scale);
    public static HeroLook Look(HeroClass hero, HeroRace race, bool female, params ReadOnlySpan<int> f) =>
        new(hero, race, female, new(f[0], f[1], f[2], f[3], f[4], f[5], f[6], f[7], f[8]));

    // Mouth, hair, its colour, brows, eyes, beard, nose, ears, marks.
    public static readonly Guest Barkeeper = new(Look(HeroClass.Scout, HeroRace.Human, false, 0, 10, 0, 2, 12, 9, 3, 5, 0), "serve", 700, 968, 640,
        true)
    { Holds = ink => Props.Mug(ink, 4, 16, 84, Palette.Pine), Counter = 700 };
    public static readonly Guest ShellGamer = new(Look(HeroClass.Assassin, HeroRace.Gnome, false, 4, 5, 1, 3, 2, 3, 4, 2, 10), "serve", 1480, 1030,
        640)
    { Hat = Hat(3, 4, 3, 2), Counter = 900 };
    public static readonly Guest CityGuard = new(Look(HeroClass.Warrior, HeroRace.Orc, false, 6, 12, 1, 5, 3, 0, 7, 1, 1), "stand", 1000, 1156, 640,
        true)
    { Hat = Hat(1, 1, 3, 4), Holds = Weapon(WeaponKind.Axe, 24) };

    private const float SeatX = 1800, SeatY = 1300;
    private const int SeatHeight = 820;

    private static Guest Seated(HeroLook look, string pose, Action<Ink>? hat = null, Action<Ink>? holds = null) =>
        new(look, pose, SeatX, SeatY, SeatHeight) { Hat = hat, Holds = holds };

    /// <summary>Those who have a job for you, in the order of their numbers. One of them is there at a time.</summary>
    public static readonly IReadOnlyList<(string Name, Guest Guest)> QuestGivers =
    [
        ("orc", Seated(Look(HeroClass.Berserker, HeroRace.Orc, false, 9, 8, 1, 2, 2, 0, 7, 6, 4), "stand", null, Weapon(WeaponKind.Mace, 16))),
        ("farmer", Seated(Look(HeroClass.Scout, HeroRace.Human, false, 4, 2, 3, 4, 6, 5, 3, 2, 5), "serve", Hat(3, 9, 1, 1), Fork)),
        ("magician", Seated(Look(HeroClass.Bard, HeroRace.Human, false, 1, 0, 1, 3, 2, 2, 8, 5, 10), "spell", Hat(2, 7, 3, 1),
            Weapon(WeaponKind.Staff, 20, 0.6f))),
        ("questgiver", Seated(Look(HeroClass.Bard, HeroRace.Gnome, false, 0, 10, 2, 4, 5, 9, 4, 4, 3), "serve", null, null)),
        ("tourist", Seated(Look(HeroClass.Scout, HeroRace.Gnome, true, 2, 4, 3, 0, 1, 0, 1, 2, 3), "cheer", Hat(3, 4, 2, 3), Map)),
        ("conan", Seated(Look(HeroClass.Berserker, HeroRace.Human, false, 0, 9, 1, 4, 4, 0, 0, 6, 1), "ready", null,
            Weapon(WeaponKind.Sword, 54, 1.05f))),
        ("elf", Seated(Look(HeroClass.Druid, HeroRace.Elf, true, 7, 1, 3, 6, 9, 0, 8, 1, 8), "stand", Hat(3, 7, 3, 3), Weapon(WeaponKind.Bow, 31))),
        ("zindel", Seated(Look(HeroClass.Mage, HeroRace.Goblin, false, 1, 12, 5, 6, 22, 8, 6, 3, 3), "spell", Hat(2, 1, 4, 5),
            Weapon(WeaponKind.Staff, 42))),
        ("paladin", Seated(Look(HeroClass.Warrior, HeroRace.Human, true, 9, 7, 3, 0, 0, 0, 8, 8, 0), "stand", null, Weapon(WeaponKind.Mace, 52))),
        ("wizard", Seated(Look(HeroClass.Mage, HeroRace.Human, false, 0, 1, 5, 5, 3, 8, 2, 3, 0), "serve", Hat(2, 0, 4, 4),
            Weapon(WeaponKind.Staff, 50)))
    ];

    private static void Fork(Ink ink)
    {
        Finish line = new(5, 7, 3, 0);
        ink.Paint(Form.Box(-8, -230, 8, 190, 4), Palette.Oak, line);
        foreach (int i in new[] { -1, 0, 1 })
            ink.Paint(Form.Ribbon(Form.Line(0, -220, i * 34, -250, i * 36, -330), t => 8 - 4 * t), Palette.Iron, line);
    }

    private static void Map(Ink ink) => ink.Sheet(new(new(-90, -70), new(70, -90), new(80, 40), new(-80, 60)), 5, new(5, 8, 3, 0));
}

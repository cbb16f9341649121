/*
 * Sets out the people of the tavern as data and turns them into painted figures. A Guest joins a
 * HeroLook to a pose, a spot and a height; Place hands these to HeroFigure, and Area gives the
 * rectangle of the room that TavernFamily cuts out for the figure. Hats and held things are stored
 * as delegates, so building a guest paints nothing until Place is called with an Ink. The static
 * fields of Guests are filled from top to bottom, so a look has to stand above the guest that uses
 * it, or the guest would get null.
 */
namespace VantorGames.Art.Tavern;

/// <summary>Somebody in the tap-room: who, how, with what on the head and in the hand, and where the feet are.</summary>
internal sealed record Guest(HeroLook Look, string Pose, float X, float Y, int Height, bool FacesRight = false)
{
    public Action<Ink>? Hat { get; init; }
    public Action<Ink>? Holds { get; init; }
    public Action<Ink>? FarHandHolds { get; init; }
    /// <summary>Where the furniture before the guest begins.</summary>
    public int? Counter { get; init; }

    /// <summary>
    /// Hat, Holds and FarHandHolds have the same type and go in by position, with Holds before Hat,
    /// so the compiler would not notice a swap.
    /// </summary>
    public void Place(Ink ink) => HeroFigure.Place(ink.Canvas, Look, HeroPose.Of(Pose), X, Y, Height, FacesRight, Holds, Hat, FarHandHolds);

    /// <summary>The part of the scene that the figure can fill.</summary>
    public SKRectI Area => new((int)(X - Height * 0.68f), (int)(Y - Height * 0.95f), (int)(X + Height * 0.68f), Counter ?? (int)(Y + Height * 0.06f));
}

internal static class Guests
{
    /// <summary>
    /// The numbers are kept in the delegate and reach Headwear when the figure is painted: Hat(3,
    /// 4, 3, 2) wears shape 4 of hero 3 in Grade.Plain(3, 2).
    /// </summary>
    public static Action<Ink> Hat(int hero, int shape, int tier, int dye) => ink => Headwear.Wear(ink, hero, shape, Grade.Plain(tier, dye));

    private static Action<Ink> Weapon(WeaponKind kind, int number, float scale = 0.85f) => ink => WeaponIcon.InHand(ink, kind, number, scale);
    /// <summary>
    /// The span must hold at least nine numbers, in the order noted above the landlord: with fewer
    /// the indexing throws, and further ones are not read.
    /// </summary>
    public static HeroLook Look(HeroClass hero, HeroRace race, bool female, params ReadOnlySpan<int> f) =>
        new(hero, race, female, new(f[0], f[1], f[2], f[3], f[4], f[5], f[6], f[7], f[8]));

    /// <summary>
    /// Gives back a copy in other clothes; the look it is called on stays as it was, so one look
    /// can be dressed in several ways.
    /// </summary>
    public static HeroLook Wearing(this HeroLook look, Cut cut, Tone shirt, Tone over, Tone accent) =>
        look with { Garb = new(cut, shirt, over, accent) };

    // Mouth, hair, its colour, brows, eyes, beard, nose, ears, marks.
    private static readonly HeroLook Landlord = Look(HeroClass.Scout, HeroRace.Human, false, 1, 10, 0, 7, 16, 9, 1, 5, 0)
        .Wearing(Cut.Apron, Palette.Sky, Palette.Linen, Palette.Brick);
    private static readonly HeroLook Gambler = Look(HeroClass.Assassin, HeroRace.Gnome, false, 4, 5, 1, 3, 2, 3, 4, 2, 10)
        .Wearing(Cut.Waistcoat, Palette.Linen, Palette.Teal, Palette.Brick);
    private static readonly HeroLook Sergeant = Look(HeroClass.Warrior, HeroRace.Orc, false, 0, 12, 1, 5, 3, 0, 7, 1, 1) with { Garb = Cast.Watch };

    /// <summary>The three from the tower, in the order of their classes.</summary>
    public static readonly HeroLook[] Companions =
    [
        Look(HeroClass.Warrior, HeroRace.Dwarf, false, 0, 5, 0, 2, 3, 7, 4, 2, 0),
        Look(HeroClass.Mage, HeroRace.Elf, true, 0, 1, 5, 2, 3, 0, 4, 2, 0),
        Look(HeroClass.Scout, HeroRace.Human, false, 0, 7, 2, 2, 3, 0, 4, 2, 0)
    ];

    /// <summary>
    /// Without Counter his area would end at 872 + 640 * 0.06, about 910. With it the bottom is
    /// 690, so the cut-out covers about 254 to 1125 across and 264 to 690 down, and leaves the
    /// furniture before him alone.
    /// </summary>
    public static readonly Guest Barkeeper = new(Landlord, "polish", 690, 872, 640, true)
    {
        Holds = Tools.Rag, FarHandHolds = Tools.Mug, Counter = 690
    };
    public static readonly Guest ShellGamer = new(Gambler, "sit", 1590, 1108, 700) { Hat = Hat(3, 4, 3, 2) };
    /// <summary>
    /// He has no Counter, so his area reaches a little below his feet: 1190 + 660 * 0.06 is 1229.6,
    /// which the cast cuts to 1229.
    /// </summary>
    public static readonly Guest CityGuard = new(Sergeant, "watch", 660, 1190, 660) { Hat = Headwear.KettleHat, FarHandHolds = Tools.Halberd };

    /// <summary>A quest giver waits in the middle of the floor, clear of the fire.</summary>
    private static Guest Waiting(HeroLook look, string pose, Action<Ink>? hat = null, Action<Ink>? holds = null) =>
        new(look, pose, 990, 1176, 700, true) { Hat = hat, Holds = holds };

    /// <summary>Those who have a job for you, in the order of their numbers. One of them is there at a time.</summary>
    public static readonly IReadOnlyList<(string Name, Guest Guest)> QuestGivers =
    [
        ("orc", Waiting(Look(HeroClass.Berserker, HeroRace.Orc, false, 9, 8, 1, 2, 2, 0, 7, 6, 4), "stand", null, Weapon(WeaponKind.Mace, 16))),
        ("farmer", Waiting(Look(HeroClass.Scout, HeroRace.Human, false, 4, 2, 3, 4, 6, 5, 3, 2, 5)
            .Wearing(Cut.Dungarees, Palette.Linen, Palette.Denim, Palette.Brick), "serve", Headwear.StrawHat, Tools.Fork)),
        ("magician", Waiting(Look(HeroClass.Bard, HeroRace.Human, false, 1, 0, 1, 3, 2, 2, 8, 5, 10)
            .Wearing(Cut.Tailcoat, Palette.Linen, Palette.Royal, Palette.Rose), "present", Hat(2, 7, 3, 1), Tools.Cane)),
        ("questgiver", Waiting(Look(HeroClass.Bard, HeroRace.Gnome, false, 0, 10, 2, 4, 5, 9, 4, 4, 3)
            .Wearing(Cut.Waistcoat, Palette.Linen, Palette.Wine, Palette.Ochre), "present", null, Tools.Cane)),
        ("tourist", Waiting(Look(HeroClass.Scout, HeroRace.Gnome, true, 2, 4, 3, 0, 1, 0, 1, 2, 3)
            .Wearing(Cut.Shawl, Palette.Teal, Palette.Rose, Palette.Gold), "polish", Headwear.StrawHat, Tools.Map)),
        ("conan", Waiting(Look(HeroClass.Berserker, HeroRace.Human, false, 0, 9, 1, 4, 4, 0, 0, 6, 1), "ready", null,
            Weapon(WeaponKind.Sword, 54, 1.05f))),
        ("elf", Waiting(Look(HeroClass.Druid, HeroRace.Elf, true, 7, 1, 3, 6, 9, 0, 8, 1, 8), "stand", Hat(3, 7, 3, 3), Weapon(WeaponKind.Bow, 31))),
        ("zindel", Waiting(Look(HeroClass.Mage, HeroRace.Goblin, false, 1, 12, 5, 6, 22, 8, 6, 3, 3), "spell", Hat(2, 1, 4, 5),
            Weapon(WeaponKind.Staff, 42))),
        ("paladin", Waiting(Look(HeroClass.Warrior, HeroRace.Human, true, 9, 7, 3, 0, 0, 0, 8, 8, 0), "stand", null, Weapon(WeaponKind.Mace, 52))),
        ("wizard", Waiting(Look(HeroClass.Mage, HeroRace.Human, false, 0, 1, 5, 5, 3, 8, 2, 3, 0), "serve", Hat(2, 0, 4, 4),
            Weapon(WeaponKind.Staff, 50)))
    ];
}

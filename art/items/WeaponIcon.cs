namespace VantorGames.Art.Items;

internal enum WeaponKind { Sword, Axe, Mace, Staff, Bow }

/// <summary>Where a weapon is gripped, and how its bearer stands.</summary>
internal enum Hold { Hilt, Haft, Staff, Bow, Crossbow }

/// <summary>Weapons round 0, 0, about 560 units long, with the handle below. Every kind has ten shapes.</summary>
internal static partial class WeaponIcon
{
    public const int Shapes = 10;

    // Pictures that share a sound in a fight show the same kind of weapon. A scout's other ones are bows.
    private static readonly int[] Swords = [5, 6, 8, 11, 15, 17, 19, 21, 22, 24, 26, 27, 29, 30, 50, 51, 53, 56, 59, 60, 61, 62, 100, 103];
    private static readonly int[] Axes = [7, 10, 13, 16, 20, 23, 25, 28, 52, 54, 57, 63, 68, 101];
    private static readonly int[] Maces = [1, 2, 3, 4, 9, 12, 14, 18, 55, 58, 64, 65, 66, 67, 102, 104, 105, 106, 107];
    private static readonly int[] Crossbows = [4, 8, 9, 10, 57, 59, 60, 68, 100, 103];

    public static (WeaponKind Kind, int Shape) Of(int hero, int index)
    {
        const int Bows = Shapes / 2;
        int place = index >= 100 ? index - 100 : index >= 50 ? index - 50 : index - 1;
        return hero switch
        {
            2 => (WeaponKind.Staff, place % Shapes),
            3 when Crossbows.IndexOf(index) is >= 0 and var crossbow => (WeaponKind.Bow, Bows + crossbow % Bows),
            3 => (WeaponKind.Bow, place % Bows),
            _ when Swords.IndexOf(index) is >= 0 and var sword => (WeaponKind.Sword, sword % Shapes),
            _ when Axes.IndexOf(index) is >= 0 and var axe => (WeaponKind.Axe, axe % Shapes),
            _ => (WeaponKind.Mace, Math.Max(0, Maces.IndexOf(index)) % Shapes)
        };
    }

    public static Hold HoldOf(WeaponKind kind, int shape) => kind switch
    {
        WeaponKind.Sword => Hold.Hilt,
        WeaponKind.Staff => Hold.Staff,
        WeaponKind.Bow => shape < Shapes / 2 ? Hold.Bow : Hold.Crossbow,
        _ => Hold.Haft
    };

    public static void Paint(Ink ink, WeaponKind kind, int shape, Grade grade)
    {
        switch (kind)
        {
            case WeaponKind.Sword:
                Sword(ink, shape, grade);
                break;
            case WeaponKind.Axe:
                Axe(ink, shape, grade);
                break;
            case WeaponKind.Mace:
                Mace(ink, shape, grade);
                break;
            case WeaponKind.Staff:
                Staff(ink, shape, grade);
                break;
            default:
                Bow(ink, shape, grade);
                break;
        }
    }

    /// <summary>The weapon held upright by a hand at 0, 0 of the present pose.</summary>
    public static void InHand(Ink ink, Hold hold, Action<Ink> weapon, float scale)
    {
        // A crossbow is seen from the side, which shortens its bow.
        using var _ = hold == Hold.Crossbow ? ink.Posed(0, 0, 0, scale * 0.62f, scale * 0.86f) : ink.Posed(0, 0, 0, scale);
        using var grip = hold switch { Hold.Bow => ink.Posed(-76, 0), Hold.Hilt => ink.Posed(0, -178), _ => ink.Posed(0, -130) };
        weapon(ink);
    }

    /// <summary>Something from the armoury of monsters and townspeople: the number decides shape and state.</summary>
    public static void InHand(Ink ink, WeaponKind kind, int number, float scale = 1, bool hasShot = false) =>
        InHand(ink, HoldOf(kind, number % Shapes),
            hand => Paint(hand, kind, number % Shapes, Grade.Plain(number / Shapes % 6, 1 + number % 5) with { HasShot = hasShot }), scale);

    /// <summary>The bar that a hand holds: bare wood when shabby, wrapped when better, with a knob at its end.</summary>
    private static void Handle(Ink ink, float top, float bottom, float halfWidth, Grade grade)
    {
        if (grade.Tier == 0)
        {
            ink.Paint(Form.Box(-halfWidth, top, halfWidth, bottom, 5).Wobble(7, 3), Palette.Walnut, new(4, halfWidth * 0.7f, 2, 0));
            ink.Wrapping(top + (bottom - top) * 0.3f, bottom - (bottom - top) * 0.25f, halfWidth + 4, grade.Cloth, 17, 3.4f);
        }
        else
            ink.Wrapping(top, bottom, halfWidth, grade.Cloth, grade.Tier >= 5 ? 15 : 20, 3.4f);
    }

    private static void Pommel(Ink ink, float y, Grade grade)
    {
        float r = 25 * grade.Bulk;
        if (grade.Tier == 0)
            return;
        if (grade.Tier >= 7)
        {
            ink.Paint(Form.Blob(-r, y - r * 0.5f, 0, y - r, r, y - r * 0.5f, r * 1.25f, y + r * 0.4f, 0, y + r * 1.7f, 0, y + r * 1.7f,
                -r * 1.25f, y + r * 0.4f), grade.Fitting, new(4.5f, 10, 3, 0));
            ink.Gem(0, y + r * 0.2f, r * 0.7f, grade.Gem);
        }
        else
        {
            ink.Paint(Form.Oval(0, y, r, r * 0.9f, 0.25f), grade.Fitting, new(4.5f, 9, 3, 0));
            if (grade.Jewelled)
                ink.Gem(0, y, r * 0.55f, grade.Gem);
        }
    }
}

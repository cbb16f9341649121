namespace VantorGames.Art.Items;

public enum WeaponKind { Sword, Axe, Mace, Staff, Bow }

/// <summary>
/// Weapons on a 512-unit ground, handle at the lower left, business end at the upper right.
/// The index (1 to 100) decides grade, silhouette and decoration.
/// </summary>
public static partial class WeaponIcon
{
    public static WeaponKind KindOf(HeroClass hero, int index) => hero switch
    {
        HeroClass.Mage or HeroClass.Druid or HeroClass.Bard => WeaponKind.Staff,
        HeroClass.Scout or HeroClass.DemonHunter => WeaponKind.Bow,
        HeroClass.Assassin or HeroClass.BattleMage => WeaponKind.Sword,
        HeroClass.Berserker => index % 3 == 0 ? WeaponKind.Mace : WeaponKind.Axe,
        _ => (index % 3) switch { 0 => WeaponKind.Mace, 1 => WeaponKind.Sword, _ => WeaponKind.Axe }
    };

    public static SKImage Render(HeroClass hero, int index, int size) => Render(KindOf(hero, index), index, size, (int)hero);

    public static SKImage Render(WeaponKind kind, int index, int size, int salt = 0)
    {
        int seed = Dice.Seed((int)kind, index, salt);
        var grade = WeaponGrade.Of(index, new Dice(seed));
        return Studio.Figure(size, seed, ink => Paint(ink, kind, index, grade), 512, 7, grade.Glow, grade.Tier >= 8 ? ink => Sparks(ink, grade) : null);
    }

    private static void Paint(Ink ink, WeaponKind kind, int index, WeaponGrade grade)
    {
        int shape = (index - 1) % 10;
        // Magic things need room for their glow.
        float scale = (kind == WeaponKind.Axe ? 0.94f : 1) * (grade.Tier >= 6 ? 0.93f : 1);
        using (ink.Posed(256, 256, 45, scale))
        {
            switch (kind)
            {
                case WeaponKind.Sword: Sword(ink, shape, grade); break;
                case WeaponKind.Axe: Axe(ink, shape, grade); break;
                case WeaponKind.Mace: Mace(ink, shape, grade); break;
                case WeaponKind.Staff: Staff(ink, shape, grade); break;
                default: Bow(ink, shape, grade); break;
            }
        }
    }

    /// <summary>The weapon held upright by a hand at 0, 0 of the present pose.</summary>
    internal static void InHand(Ink ink, WeaponKind kind, int index, float scale = 1)
    {
        var grade = WeaponGrade.Of(index, new Dice(Dice.Seed((int)kind, index, 0)));
        using var _ = ink.Posed(0, 0, 0, scale);
        using var grip = kind == WeaponKind.Bow ? ink.Posed(0, 0) : ink.Posed(0, kind is WeaponKind.Sword ? -178 : -130);
        switch (kind)
        {
            case WeaponKind.Sword: Sword(ink, (index - 1) % 10, grade); break;
            case WeaponKind.Axe: Axe(ink, (index - 1) % 10, grade); break;
            case WeaponKind.Mace: Mace(ink, (index - 1) % 10, grade); break;
            case WeaponKind.Staff: Staff(ink, (index - 1) % 10, grade); break;
            default: Bow(ink, (index - 1) % 10, grade); break;
        }
    }

    private static void Sparks(Ink ink, WeaponGrade grade)
    {
        var light = Palette.Mix(grade.Magic, Palette.Cream, 0.6f);
        for (int i = 0; i < 4 + 3 * (grade.Tier - 8); i++)
        {
            // Scattered along the weapon, off its axis.
            float along = ink.Dice.Range(-150, 200), aside = ink.Dice.Pick(-1, 1) * ink.Dice.Range(50, 110);
            ink.Spark(256 + (along + aside) * 0.707f, 256 + (aside - along) * 0.707f, ink.Dice.Range(12, 30), light);
        }
    }

    /// <summary>The bar that a hand holds: bare wood when shabby, wrapped when better, with a knob at its end.</summary>
    private static void Handle(Ink ink, float top, float bottom, float halfWidth, WeaponGrade grade)
    {
        if (grade.Tier == 0)
        {
            ink.Paint(Form.Box(-halfWidth, top, halfWidth, bottom, 5).Wobble(7, 3), Palette.Walnut, new(4, halfWidth * 0.7f, 2, 0));
            ink.Wrapping(top + (bottom - top) * 0.3f, bottom - (bottom - top) * 0.25f, halfWidth + 4, grade.Grip, 17, 3.4f);
        }
        else ink.Wrapping(top, bottom, halfWidth, grade.Grip, grade.Tier >= 5 ? 15 : 20, 3.4f);
    }

    private static void Pommel(Ink ink, float y, WeaponGrade grade)
    {
        float r = 25 * grade.Bulk;
        if (grade.Tier == 0) return;
        if (grade.Tier >= 7)
        {
            ink.Paint(Form.Blob(-r, y - r * 0.5f, 0, y - r, r, y - r * 0.5f, r * 1.25f, y + r * 0.4f, 0, y + r * 1.7f, 0, y + r * 1.7f, -r * 1.25f, y + r * 0.4f),
                grade.Fitting, new(4.5f, 10, 3, 0));
            ink.Gem(0, y + r * 0.2f, r * 0.7f, grade.Gem);
        }
        else
        {
            ink.Paint(Form.Oval(0, y, r, r * 0.9f, 0.25f), grade.Fitting, new(4.5f, 9, 3, 0));
            if (grade.Jewelled) ink.Gem(0, y, r * 0.55f, grade.Gem);
        }
    }
}

/*
 * Paints the tools that go in a monster's hand. The methods share one signature and keep no state,
 * so Person takes any of them as its Tool, or the closure that Held or Served returns. Up is
 * negative y. Person turns the tool at the wrist and paints the fist after it, so whatever crosses
 * 0, 0 is covered by the fingers. Within a method, later calls cover earlier ones, which is how
 * the joints between parts are hidden.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>What monsters hold. The fist is at 0, 0; nothing reaches more than 60 units to the right or 230 up.</summary>
internal static class Gear
{
    /// <summary>One of the belongings, small enough to be held up.</summary>
    public static Action<Ink> Held(Action<Ink> thing) => ink => Put(ink, thing, 0, -4, 0.52f);

    /// <summary>
    /// The thing goes first, so the rim of the tray, at -40, covers its underside.
    /// </summary>
    public static Action<Ink> Served(Action<Ink> thing) => ink =>
    {
        Put(ink, thing, 0, -34, 0.46f);
        ink.Metal(Form.Blob(-64, -40, -64, -40, 64, -40, 64, -40, 44, -24, -44, -24), Silver, Trim);
    };

    public static void Axe(Ink ink) => WeaponIcon.InHand(ink, WeaponKind.Axe, 22, 0.6f);
    public static void Besom(Ink ink) => Put(ink, Belongings.Broom, 0, -190, 0.85f, 180);
    public static void Brolly(Ink ink) => Put(ink, Belongings.Umbrella, -10, 40, 0.74f);
    public static void Pick(Ink ink) => Put(ink, Belongings.Pickaxe, 0, 50, 0.7f);

    /// <summary>
    /// The blade starts at -34 and the grip ends at -30; the guard, from -42 to -24, has to come
    /// last to hide that joint.
    /// </summary>
    public static void Sword(Ink ink)
    {
        Rod(ink, Bog, 8, 0, 36, 0, -30);
        ink.Rivet(0, 40, 12, Brass);
        ink.Metal(Form.Poly(-17, -34, -20, -180, 0, -218, 20, -180, 17, -34), Silver, Detail);
        ink.Stroke(Form.Line(0, -48, 0, -176), 5, Iron);
        ink.Metal(Form.Box(-44, -42, 44, -24, 8), Brass, Trim);
    }

    /// <summary>
    /// The stick runs 200 below the fist. Person cuts tools off at the ground, so a short bearer's
    /// cane doesn't poke through it.
    /// </summary>
    public static void Cane(Ink ink)
    {
        Rod(ink, Soot, 7, 0, -40, 0, 200);
        ink.Rivet(0, -46, 17, Gold);
    }

    public static void Staff(Ink ink)
    {
        ink.Limb(Walnut, 8, 11, 1, 0, 210, 4, 0, -6, -110, 4, -140);
        ink.Gem(2, -160, 27, Witch);
    }

    public static void Wand(Ink ink)
    {
        Rod(ink, Soot, 5, 0, 30, 0, -110);
        ink.Paint(Form.Oval(0, -126, 13, 13).Tufts(1, 16, 19), Candle, Trim);
    }

    /// <summary>
    /// The notch in the head, from -14 to 14 across and -170 to -130 down, makes the open jaw.
    /// </summary>
    public static void Wrench(Ink ink)
    {
        ink.Metal(Form.Box(-11, -110, 11, 50, 8), Steel, Detail);
        ink.Metal(Form.Blob(-14, -170, -14, -170, -14, -130, -14, -130, 14, -130, 14, -130, 14, -170, 14, -170, 42, -136, 20, -96,
            -20, -96, -42, -136), Steel, Detail);
    }

    public static void Hammer(Ink ink)
    {
        Rod(ink, Oak, 9, 0, 60, 0, -120);
        ink.Metal(Form.Box(-56, -170, 56, -96, 10), Steel, Detail);
        ink.Metal(Form.Box(-13, -174, 13, -92, 4), Brass, Trim);
    }

    public static void Cleaver(Ink ink)
    {
        Rod(ink, Walnut, 9, 0, 36, 0, -50);
        ink.Metal(Form.Poly(12, -44, 12, -164, -62, -170, -56, -50), Steel, Detail);
        // Palette.Ink is written in full because Ink is also the name of a type here.
        ink.Fill(Form.Oval(-6, -146, 7, 7), Palette.Ink);
    }

    public static void Fork(Ink ink)
    {
        Rod(ink, Walnut, 7, 0, 190, 0, -110);
        foreach (int i in new[] { -1, 0, 1 })
            ink.Horn(Form.Line(0, -100, i * 32, -126, i * 34, -196), 10, Steel, 0);
    }

    public static void Rapier(Ink ink)
    {
        ink.Metal(Form.Poly(-6, -30, 0, -226, 6, -30), Silver, Trim);
        ink.Metal(Form.Blob(-36, -22, -36, -22, 0, -50, 36, -22, 36, -22), Gold, Trim);
    }

    public static void RollingPin(Ink ink)
    {
        Rod(ink, Oak, 8, 0, 34, 0, -196);
        ink.Paint(Form.Box(-23, -166, 23, -36, 10), Pine, Detail);
    }

    public static void Duster(Ink ink)
    {
        Rod(ink, Oak, 6, 0, 30, 0, -90);
        ink.Paint(Form.Oval(0, -124, 32, 48).Tufts(2, 22, 18, 0, -0.7f), Rose, Detail);
    }

    /// <summary>
    /// The lash comes first and starts at -60, so the handle, which goes up to -70, covers its
    /// root.
    /// </summary>
    public static void Whip(Ink ink)
    {
        ink.Limb(Leather, 6, 3, 0, 0, -60, -14, -150, 34, -196, 54, -130, 36, -70, 52, -30);
        Rod(ink, Bog, 8, 0, 34, 0, -70);
    }

    public static void Oar(Ink ink)
    {
        Rod(ink, Oak, 8, 0, 200, 0, -110);
        ink.Paint(Form.Blob(0, -80, 26, -120, 26, -204, 26, -204, -26, -204, -26, -204, -26, -120), Oak, Detail);
    }

    public static void Quill(Ink ink)
    {
        ink.Paint(Form.Blob(0, -30, -26, -100, 20, -186, 20, -186, 32, -100).Tufts(1, 20, 7, 0, -0.6f), Cream, Detail);
        ink.Stroke(Form.Line(-2, 54, 0, -60, 14, -160), 6);
    }

    /// <summary>
    /// The weights begin 34 from the middle (72 - 38) and the bar ends at 60, so its ends vanish
    /// inside them.
    /// </summary>
    public static void Dumbbell(Ink ink)
    {
        Rod(ink, Steel, 7, 0, 60, 0, -60);
        foreach (int side in Sides)
            ink.Metal(Form.Oval(0, side * 72, 40, 38), Slate, Detail);
    }

    public static void Pliers(Ink ink)
    {
        Put(ink, Belongings.Tooth, 0, -112, 0.4f);
        // Both arms change sides on the way up: one goes from -8 at -40 to 30 at -96, passing 0
        // near -52, where the rivet covers the crossing.
        foreach (int side in Sides)
            Rod(ink, Steel, 7, -side * 14, 46, -side * 8, -40, side * 30, -96, side * 22, -132);
        ink.Rivet(0, -56, 8, Brass);
    }

    /// <summary>A hand mirror on a long stick, for looking at oneself.</summary>
    public static void Vanity(Ink ink)
    {
        Rod(ink, Gold, 6, 0, 36, 0, -110);
        ink.Paint(Form.Oval(0, -150, 44, 54).Tufts(1, 20, 6, round: true), Gold, Detail);
        ink.Metal(Form.Oval(0, -150, 31, 41), Palette.Sky, Trim);
    }
}

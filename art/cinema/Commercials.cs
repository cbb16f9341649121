/*
 * Paints a commercial of six seconds for one of the shops. Paint looks up the script of the shop,
 * lets tasks paint its room and a dim copy of that, and hands three shots to Reel.Shoot. The shots
 * are taken side by side, so they may only read the pictures they share. Shoot returns when the
 * last shot is taken, and only then does Paint dispose of the pictures.
 */
using static VantorGames.Art.Cinema.Reel;

namespace VantorGames.Art.Cinema;

/// <summary>The shops of the town that pay for commercials.</summary>
public enum Advertiser { Weapons, Magic, Stables }

/// <summary>A commercial has three shots of two seconds: the shop, its wares in turning rays, and its name.</summary>
public static class Commercials
{
    public const int Shots = 3, Seconds = 6;

    /// <summary>
    /// With two seconds to a shot this makes 16 pictures a shot and 48 in all, 125 milliseconds
    /// apart.
    /// </summary>
    private const int PicturesPerSecond = 8;

    /// <param name="View">The part of the room that the camera begins with.</param>
    private sealed record Script(RoomScene Room, SKRect View, SKColor Cloth, Sign Sign, Func<int, SKImage> Ware);

    /// <param name="lines">One for each shot.</param>
    public static Film Paint(Advertiser shop, string name, IReadOnlyList<string> lines)
    {
        var script = ScriptOf(shop);
        var room = Task.Run(script.Room.Whole.Paint);
        // This task waits for the room, out of which the dusk is made, while the sign and the
        // wares are painted below.
        var dusk = Task.Run(() => AtDusk(room.Result));
        using var sign = GameIcon.RenderThing(script.Sign, 320);
        SKImage[] wares = [.. Enumerable.Range(0, 3).Select(script.Ware)];
        var film = Shoot(
        [
            (ink, passed) => Shop(ink, room.Result, script.View, passed),
            (ink, passed) => Wares(ink, dusk.Result, wares, passed),
            (ink, passed) => Name(ink, dusk.Result, sign, name, script.Cloth, passed),
        ], lines, Seconds / Shots, PicturesPerSecond);
        room.Result.Dispose();
        dusk.Result.Dispose();
        foreach (var ware in wares)
            ware.Dispose();
        return film;
    }

    /// <summary>
    /// The wares are named from left to right, so the second is the one shown largest. Each view is
    /// 16 to 9 like the screen, or the room would be stretched.
    /// </summary>
    private static Script ScriptOf(Advertiser shop) => shop switch
    {
        Advertiser.Weapons => new(Shops.WeaponsByDay, SKRect.Create(1040, 40, 1520, 855), Palette.Brick, Sign.WeaponShop,
            number => ItemFamily.Render(((string[])["itm2_5_1", "itm1_14_1_1", "itm3_2_1_1"])[number], 480)),
        Advertiser.Magic => new(Shops.Magic, SKRect.Create(1040, 20, 1520, 855), Palette.Plum, Sign.MagicShop,
            number => ItemFamily.Render(((string[])["itm10_57_1", "itm6_53_1_2", "itm10_53_1"])[number], 480)),
        _ => new(Stables.Good, SKRect.Create(0, 0, 2560, 1440), Palette.Teal, Sign.Stable, number => Mounts.Render(((int[])[0, 3, 1])[number], 480))
    };

    private static void Shop(Ink ink, SKImage room, SKRect view, float passed)
    {
        // The view is a copy, so each picture starts from the whole of it. Halfway through, 53 of
        // 1520 are gone from either side, and the room seems to come nearer.
        view.Inflate(-0.07f * passed * view.Width, -0.07f * passed * view.Height);
        ink.Canvas.DrawImage(room, view, SKRect.Create(Wide, High), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>They jump in one after the other, the best in the middle and last.</summary>
    private static void Wares(Ink ink, SKImage room, SKImage[] wares, float passed)
    {
        Rays(ink, room, passed);
        foreach (var (turn, place) in ((int[])[0, 2, 1]).Index())
        {
            // Jump gives 0 below 0, so a ware stays hidden until its turn: the right one starts
            // when 0.1 of the shot has passed, the middle one at 0.28.
            float size = (place == 1 ? 480 : 380) * Jump(passed * 5 - turn * 0.9f + 0.4f);
            Put(ink, wares[place], 240 + place * 400, place == 1 ? 300 : 340, size, 4 * MathF.Sin(passed * 12 + place * 2));
        }
        Sparkle(ink, passed);
    }

    /// <summary>The board hangs from the shop's emblem.</summary>
    private static void Name(Ink ink, SKImage room, SKImage sign, string name, SKColor cloth, float passed)
    {
        const float middle = 176;
        Rays(ink, room, passed);
        // Painted first, because the emblem then covers the upper ends and the board the lower
        // ones.
        foreach (int side in Sides)
            ink.Stroke(Form.Line(640 + side * 96, middle + 90, 640 + side * 190, 400), 12, Palette.Ink, 1, 1);
        ink.Paint(Form.Oval(640, middle, 150, 150), Palette.Brass, Large);
        ink.Paint(Form.Oval(640, middle, 130, 130), cloth, Large);
        Put(ink, sign, 640, middle, 220 * Jump(passed * 4 + 0.4f), 5 * MathF.Sin(passed * 10));
        NameBoard(ink, name, 640, 456);
        Sparkle(ink, passed);
    }
}

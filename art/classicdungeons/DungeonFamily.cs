/*
 * Answers for five bundles of pictures around the dungeons. Contents lists the names, and Find
 * sends each name to the table of States, to GreatTower, to Map or to Card, and gives null for
 * what it does not know. Both worlds share the names of their maps and differ only in the Isles
 * that Find makes for them. What comes back is a Picture that holds its size and the function that
 * paints it, so a change to the look belongs in those functions, and a change to the names in
 * Contents as well as in the method that reads them.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>What the screens of the dungeons are made of: their maps, the buttons on them, the cards before them and the great tower.</summary>
internal sealed class DungeonFamily : IFamily
{
    private const string Buttons = "dungeonsprites", Cards = "dungeonsoverviewsprites", Tower = "towersprites",
        LightWorld = "dungeonlightworldsprites", ShadowWorld = "dungeonshadowworldsprites";
    /// <summary>
    /// CardCount must be the number of Covers, as Card takes the rest of a division by it for the
    /// index.
    /// </summary>
    private const int CardWidth = 512, CardHeight = 640, CardCount = 6, ColdPortal = 4, FirstOwnPortal = 5;

    /// <summary>
    /// Map takes these names apart again at the slash, so both have to be changed together.
    /// </summary>
    private static readonly string[] MapNames =
    [
        .. Enumerable.Range(0, Isles.Pieces).Select(i => $"background/{i}"),
        .. Enumerable.Range(0, Landmarks.Count).Select(i => $"landmarks/{i}"), "sky_underlay", "bottom_overlay"
    ];

    /// <summary>
    /// Its keys are listed by Contents and looked up by Find, so a new entry needs no other change.
    /// </summary>
    private static readonly Dictionary<string, Picture> States = new()
    {
        ["button"] = Halo(Palette.Cream, 0.16f), ["button_hover"] = Halo(Palette.Cream, 0.7f), ["button_selected"] = Halo(Palette.Candle, 1),
        ["open"] = Plain(Sign.Arena), ["done"] = Plain(Sign.Check), ["closed"] = Plain(Sign.Lock), ["opening"] = Plain(Sign.Key),
        ["hell_hand"] = Picture.Square(360, size => Studio.Figure(size, 1, ink =>
        {
            // It reaches out of the sea, in a ring of foam.
            using var _ = ink.Posed(20, 44, 0, 0.91f);
            ink.Paint(Form.Oval(290, 430, 170, 52), Palette.Linen, Foam);
            // Smaller than the oval of foam before it, so that a ring of that remains round the
            // dark water.
            ink.Paint(Form.Oval(290, 428, 128, 32), Palette.Soot, Foam);
            ink.Limb(Palette.Brick, 56, 48, 6, 296, 400, 286, 340, 270, 260);
            ink.Hand(262, 250, 112, Palette.Brick, 70, Palette.Soot);
            // Five flakes in a bow, at 456 in the middle and 436 at the ends. They come after the
            // arm and hide where it begins.
            for (int i = -2; i <= 2; i++)
                ink.Paint(Form.Oval(292 + 44 * i, 456 - 5 * i * i, 34, 24), Palette.Linen, Foam);
        })),
        ["ship_light"] = Picture.Square(420, size => Studio.Figure(size, 2, ink => QuestPlaces.Ship(ink, 240, 396, 1.22f))),
        ["ship_shadow"] = Picture.Square(420, size => Studio.Figure(size, size, 2, ink =>
        {
            // The same place and size as for the light ship, with the skull painted over it.
            QuestPlaces.Ship(ink, 240, 396, 1.22f);
            Setting.Skull(ink, 236, 266, 80);
        }, 512, 5, ambient: Palette.Hex(0x6C5C94))),
        ["harnock_and_zindle_all_closed"] = Keepers(false), ["harnock_and_zindle_new_key"] = Keepers(true)
    };

    private static Finish Foam => new(3, 5, 2, 0);

    /// <summary>
    /// The place in this list is the number in the name of a cover. They are functions, so that a
    /// cover is painted only when it is wanted. The isles paint in the size of a card themselves;
    /// the others are cut by Cover.
    /// </summary>
    private static readonly Func<SKImage>[] Covers =
    [
        () => new Isles(IsShadow: false).View(5, CardWidth, CardHeight), () => new Isles(IsShadow: true).View(9, CardWidth, CardHeight),
        () => Cover(Portals.Of(FirstOwnPortal)), () => Cover(GreatTower.Inhabited(), 1), () => Cover(Dungeons.Of(14)),
        () => Cover(Dungeons.Of(17))
    ];

    /// <summary>
    /// Only the names of the buttons come from the table that also finds them. Any other name added
    /// here needs its branch in Map, Card or GreatTower.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        (Buttons, States.Keys), (LightWorld, MapNames), (ShadowWorld, MapNames),
        (Tower, ["background", "tower_roof", "window_open", "window_closed"]),
        (Cards, [.. Enumerable.Range(0, CardCount)
            .SelectMany(i => new[] { $"card_covers/{i}", $"card_closed_overlays/{i}" }), "single_portal_closed_for_today", "fight_with_companions",
            "running_swords_man", "running_man", "dragon", "rabbit", "heart", "i_was_here"])
    ];

    public Picture? Find(string bundle, AssetName asset) => bundle switch
    {
        Buttons => States.GetValueOrDefault(asset.Name),
        Tower => GreatTower.Find(asset.Name),
        LightWorld or ShadowWorld => Map(asset.Name, new(IsShadow: bundle == ShadowWorld)),
        Cards => Card(asset.Name),
        _ => null
    };

    /// <summary>
    /// The name must have just the parts shown, and a number where one is due: "background/3" gives
    /// piece 3, while "background/x" and "background/3/1" give null.
    /// </summary>
    private static Picture? Map(string name, Isles isles) => name.Split('/') switch
    {
        ["sky_underlay"] => isles.Horizon,
        ["bottom_overlay"] => isles.Mainland,
        ["background", var number] when int.TryParse(number, out int piece) => isles.Piece(piece),
        ["landmarks", var number] when int.TryParse(number, out int landmark) => isles.Landmark(landmark),
        _ => null
    };

    private static Picture Halo(SKColor light, float strength) => Picture.Square(256, size => Studio.Figure(size, size, 1, ink =>
    {
        // Three glows lie on top of each other, the last one narrower, so that the light gathers
        // towards the middle.
        ink.Glow(256, 256, 250, light, strength);
        ink.Glow(256, 256, 250, light, strength);
        ink.Glow(256, 256, 220, light, strength);
    }, 512, 0, grain: false));

    private static Picture Keepers(bool rejoice) => new(640, 400, () => Studio.Figure(640, 400, 4, ink =>
    {
        // The copies made by "with" change the mouth for this picture only and leave the two
        // keepers in Shops as they are.
        using var left = HeroPortrait.WideBust(Shops.Harnock with { Features = Shops.Harnock.Features with { Mouth = rejoice ? 2 : 6 } }, 240);
        using var right = HeroPortrait.WideBust(Shops.Zindle with { Features = Shops.Zindle.Features with { Mouth = rejoice ? 2 : 6 } }, 240,
            Shops.ZindleHat);
        ink.Canvas.DrawImage(left, -10, 34, ink.Sampling);
        ink.Canvas.DrawImage(right, 270, 34, ink.Sampling);
        // The key that makes them glad is shown beside them, and each looks different.
        if (!rejoice)
            GameIcon.On(ink, Sign.Lock, 320, 76, 120);
    }, 640, 0));

    private static Picture? Card(string name)
    {
        string[] parts = name.Split('/');
        // "card_covers/2" and "card_covers/8" both give 2, and a name without a number gives 0.
        // Only the covers use it: all the closed overlays have the same chains.
        int number = parts.Length > 1 && int.TryParse(parts[1], out int n) ? n % CardCount : 0;
        return parts[0] switch
        {
            "card_covers" => new(CardWidth, CardHeight, Covers[number]) { IsOpaque = true },
            "card_closed_overlays" => new(CardWidth, CardHeight, () => Studio.Figure(CardWidth, CardHeight, 3, Chains, CardWidth, 0)),
            "single_portal_closed_for_today" => new(CardWidth, CardHeight, () => Cover(Portals.Of(ColdPortal))) { IsOpaque = true },
            "fight_with_companions" => new(300, 184, () => Studio.Figure(300, 184, 3, Companions, 300, 3)),
            "heart" => Plain(Sign.Friend, 120),
            "running_swords_man" => Runner(HeroClass.Warrior, "strike"),
            "running_man" => Runner(HeroClass.Bard, "dodge"),
            "dragon" => Picture.Square(300, size => Bestiary.Render(40, size)),
            "rabbit" => Picture.Square(160, size => Studio.Figure(size, 3, Rabbit)),
            "i_was_here" =>
                new(300, 120, () =>
                    Studio.Figure(300, 120, 3, ink => Lettering.Caption(ink, "I was here", 150, 84, 54, Palette.Linen, 0.1f), 300, 0)),
            _ => null
        };
    }

    /// <summary>Half the size of the place is fine enough for a card.</summary>
    private static SKImage Cover(Setting place) => Cover(place.HalfOf(new(720, 0, 1840, Setting.Height)), 0.5f);

    /// <summary>The middle of a painting, which it takes over.</summary>
    private static SKImage Cover(SKImage painting, float scale)
    {
        // Disposes of the painting at the end, so a caller must hand over an image of its own and
        // not use it again.
        using var scene = painting;
        using var surface = SKSurface.Create(new SKImageInfo(CardWidth, CardHeight, SKColorType.Bgra8888, SKAlphaType.Premul));
        // The cut has the shape of a card and is never wider than the painting. At a scale of 0.5,
        // a painting 560 wide gives 700 by either measure, and the cut is 560 by 700. The scale
        // must be that of the painting, for it also sets how far below the top the cut begins.
        float high = Math.Min(1400 * scale, scene.Width * (float)CardHeight / CardWidth), wide = high * CardWidth / CardHeight;
        surface.Canvas.DrawImage(scene, SKRect.Create((scene.Width - wide) / 2, 20 * scale, wide, high), new SKRect(0, 0, CardWidth, CardHeight),
            new SKSamplingOptions(SKFilterMode.Linear));
        return surface.Snapshot();
    }

    private static void Companions(Ink ink)
    {
        // The icons are 126 wide but only 80 apart, so they overlap; the warrior comes last and
        // stands in front.
        foreach (var (sign, x, y) in (ReadOnlySpan<(Sign, float, float)>)[(Sign.Wizard, 70, 104), (Sign.Scout, 230, 110), (Sign.Warrior, 150, 110)])
            GameIcon.On(ink, sign, x, y, 126);
    }

    private static void Chains(Ink ink)
    {
        // Only a thin veil, through which the cover beneath can still be seen.
        ink.Fill(Form.Box(0, 0, CardWidth, CardHeight), Palette.Fade(Palette.Night, 0.15f));
        // Two chains cross in the middle. A step of 24 across and 35 down slants by about 56
        // degrees, to which each link is turned. The steps are 42 long and the links up to 52, so
        // they reach into each other; every second one is narrower, as if seen from its edge.
        foreach (int s in Sides)
            for (int i = 0; i < 19; i++)
                using (ink.Posed(CardWidth / 2 + s * (i - 9) * 24, CardHeight / 2 + (i - 9) * 35, s * 56))
                    ink.Hoop(Form.Oval(0, 0, i % 2 == 0 ? 26 : 22, i % 2 == 0 ? 14 : 6), 13, 7, Palette.Steel);
        // Painted last, over the crossing of the chains.
        GameIcon.On(ink, Sign.Lock, CardWidth / 2, CardHeight / 2, 190);
    }

    /// <summary>
    /// The width comes from HeroFigure for the same height of 240 that is rendered, so these
    /// numbers go together. Only a warrior gets a sword; for another hero the function is null.
    /// </summary>
    private static Picture Runner(HeroClass hero, string pose) =>
        new(HeroFigure.WidthAt(240), 240,
            () => HeroFigure.Render(Guests.Look(hero, HeroRace.Human, false, 6, 3, 2, 4, 5, 0, 3, 2, 0), HeroPose.Of(pose), 240, true,
                hero == HeroClass.Warrior ? ink => WeaponIcon.InHand(ink, WeaponKind.Sword, 22, 0.9f) : null));

    private static void Rabbit(Ink ink)
    {
        Tone fur = Palette.Linen;
        using var _ = ink.Posed(30, 12, 0, 0.9f);
        // The ears reach down to 210 and the head begins at 170, so the head, which is painted
        // later, covers their lower ends.
        foreach (float x in new[] { 200f, 270f })
        {
            ink.Paint(Form.Blob(x - 30, 210, x - 40, 90, x, 20, x + 34, 90, x + 26, 210), fur, new(6, 18, 5, 0));
            ink.Fill(Form.Oval(x, 120, 13, 60), Palette.Rose);
        }
        // From here on the order is from back to front: the body, the haunch, the feet and the
        // foreleg, then the head over them.
        ink.Paint(Form.Blob(120, 420, 110, 300, 200, 250, 330, 280, 410, 380, 400, 460, 150, 470), fur, new(6, 30, 6, 0.4f));
        ink.Paint(Form.Oval(322, 404, 86, 78), fur, new(6, 22, 6, 0));
        foreach (var (x, half) in new[] { (186f, 60f), (330, 82) })
            ink.Paint(Form.Oval(x, 478, half, 24), fur.Lighter(0.2f), new(6, 12, 4, 0));
        ink.Paint(Form.Blob(150, 350, 196, 346, 206, 420, 176, 438, 150, 416), fur, new(6, 14, 4, 0));
        ink.Paint(Form.Oval(230, 260, 110, 90), fur, new(6, 24, 6, 0));
        ink.Paint(Form.Oval(410, 430, 44, 40).Tufts(3, 16, 8), SKColors.White, new(5, 10, 3, 0));
        ink.Eye(190, 244, 22, Palette.Brick, fur, 0.3f, 14);
        ink.Fill(Form.Oval(134, 270, 14, 11), Palette.Rose);
        // Two teeth, 16 wide with a gap of 2, painted after the head because they lie upon it.
        foreach (int s in new[] { 0, 1 })
            ink.Paint(Form.Box(140 + s * 18, 300, 156 + s * 18, 334, 3), Palette.Cream, new(4, 3, 0, 0));
    }
}

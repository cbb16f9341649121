/*
 * Builds the weapon shop, by day and by night, and the magic shop as RoomScene values in static
 * fields. Weapons and MagicShop run while the class is initialised, but the paint and light
 * actions they hand over run only when RoomScene is asked for a picture. The keeper, the counter
 * and what blinks or moves are named Parts, so that they can be drawn alone as well as into the
 * room. Areas are in points of the 2560 x 1440 room, and things drawn about some other point are
 * moved there by Posed.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>Two shops and those who live from them.</summary>
internal static class Shops
{
    private const int KeeperX = 1880, CounterTop = 716, KeeperSize = 880;
    // The wares cover what is below the chest.
    private const int KeeperChin = 436;
    // What stands on the shelf beside the keeper looks out above the wares.
    private const int ShelfTop = 500;
    private static readonly SKRectI NoticeArea = new(1780, 380, 1980, 570);
    /// <summary>
    /// Spans x 1430 to 2330 and y 0 to 726. The counter's picture in the weapon shop begins at y
    /// 690, so the two overlap where the keeper vanishes behind the counter.
    /// </summary>
    private static readonly SKRectI KeeperArea = new(KeeperX - 450, 0, KeeperX + 450, CounterTop + 10);

    /// <summary>
    /// Static fields are set in the order they stand in, and the rooms below read the looks, the
    /// hat and the two areas while they are being built. Keep these above WeaponsByDay and Magic,
    /// or the rooms would get null looks and empty areas.
    /// </summary>
    public static readonly HeroLook Harnock = Guests.Look(HeroClass.Berserker, HeroRace.Orc, false, 0, 4, 1, 2, 9, 0, 7, 6, 3)
        .Wearing(Cut.Apron, Palette.Linen, Palette.Leather, Palette.Brick);
    public static readonly HeroLook Zindle = Guests.Look(HeroClass.Mage, HeroRace.Goblin, false, 1, 12, 5, 6, 22, 8, 6, 3, 3)
        .Wearing(Cut.Shawl, Palette.Royal, Palette.Teal, Palette.Gold);
    /// <summary>
    /// The hat is handed to Keeper apart from the look, so each part that shows Zindle has to pass
    /// it along, or it would be missing from that picture.
    /// </summary>
    public static readonly Action<Ink> ZindleHat = Guests.Hat(2, 1, 4, 5);

    /// <summary>Half shut, shut, half shut, open.</summary>
    private static HeroLook Blinking(HeroLook look, int frame) => look with { Lids = frame switch { 0 or 2 => 0.6f, 1 => 1, _ => 0 } };

    /// <summary>
    /// Whole-number division keeps the tens of Eyes and puts 3 in the last place: 27 becomes 23,
    /// and 4 becomes 3. Both uses of with make copies, so the rested look stays as it was.
    /// </summary>
    private static HeroLook Tired(HeroLook look) =>
        look with { Features = look.Features with { Eyes = look.Features.Eyes / 10 * 10 + 3, Mouth = 3 } };

    /// <summary>
    /// Rare is left to the caller. Each room has a single keeper who is not rare and is painted
    /// into it; the others are pictures to lay over him, and would be painted on top of him if they
    /// were not rare.
    /// </summary>
    private static RoomPart Behind(HeroLook look, Action<Ink>? hat = null) => new(KeeperArea, (ink, _) => Keeper(ink, look, hat));
    private static RoomPart Blink(HeroLook look, Action<Ink>? hat = null) =>
        new(KeeperArea, (ink, frame) => Keeper(ink, Blinking(look, frame), hat)) { Frames = 4 };

    /// <summary>Each holds up a sample of his wares. Zindle stands on something, so both chins are at one height.</summary>
    private static void Keeper(Ink ink, HeroLook look, Action<Ink>? hat)
    {
        var pose = HeroPose.Of("present") with { WeaponHand = new(104, -24), WeaponAngle = 4 };
        // The sample goes by class, not by shop: whoever is not a mage holds the sword.
        Action<Ink> sample = look.Class == HeroClass.Mage ? Tools.Flask : hand => WeaponIcon.InHand(hand, WeaponKind.Sword, 24, 0.66f);
        // The height of this point on the trunk depends on the build, so it is taken off
        // KeeperChin to bring both keepers level. A neck at -500 would place the figure at 936,
        // one at -400 at 836, which lifts the shorter one by 100.
        float neck = new Skeleton(look, pose).OnTrunk(0, -176).Y;
        HeroFigure.Place(ink.Canvas, look, pose, KeeperX, KeeperChin - neck, KeeperSize, false, sample, hat);
    }

    public static readonly RoomScene WeaponsByDay = Weapons(false), WeaponsByNight = Weapons(true);

    /// <summary>
    /// Day and night share the seed, the chamber and the names of the parts. They differ in the
    /// ambient colour, the window, the lights and in which Harnock is rare.
    /// </summary>
    private static RoomScene Weapons(bool night)
    {
        var chamber = new Chamber(Walls.Planks, Palette.Hex(0xB08A5E), Floors.Boards, Palette.Hex(0x8C5C38)) { Posts = [-5.1f, -2.1f, 0.35f, 5.1f] };
        return new(51, night ? Palette.Hex(0x58507C) : Palette.Hex(0x827468), chamber, ink =>
        {
            chamber.Paint(ink);
            Window(ink, 560, 500, 300, 340, night, Palette.Hex(0x7A4C2C));
            // Arms on the wall: the dear ones hang high.
            for (int i = 0; i < 5; i++)
                Item(ink, $"itm1_{4 + i * 5}_{1 + i}_1", 1010 + i % 3 * 130, 330 + i / 3 * 200, 186, i * 8 - 14);
            Item(ink, "itm2_7_4_1", 1530, 420, 150);
            Dummy(ink, 810, 1000, 420, 1, 3, 2);
            // The shelf stays empty here, because the bowl of maces on it is a part, painted after
            // all that this action paints.
            Shelf(ink, 1290, 1640, ShelfTop, Palette.Oak);
            // A barrel of swords for those in a hurry.
            foreach (var (dx, turn, kind) in new[] { (-34f, -14f, 2), (0f, 4f, 7), (32f, 16f, 12), (-8f, -5f, 19) })
                using (ink.Posed(330 + dx, 790, 180 + turn))
                    WeaponIcon.InHand(ink, WeaponKind.Sword, kind, 0.62f);
            // Painted after the swords, so that it covers their lower ends and they seem to stand
            // in it.
            Props.Barrel(ink, 330, 1080, 190, 230, Palette.Oak);
            foreach (float x in new[] { 1290f, 2330f })
                HangingLamp(ink, x, 270, 46);
        }, light =>
        {
            if (!night)
            {
                // 560, 500 is the point the window was given above. Paint and light are separate
                // actions, so a window that moves needs its lamp moved by hand, here and in the
                // night branch, and the shaft as well.
                light.Lamp(560, 500, 900, Palette.Hex(0xB0A080), 0.6f);
                light.Shaft(Form.Poly(430, 380, 690, 360, 1360, 1210, 820, 1330), Palette.Hex(0xFFE2A0), 0.2f, 12, true);
            }
            else
                light.Lamp(560, 500, 420, Palette.Hex(0x6F86C0), 0.5f);
            // The same two x as the hanging lamps in the paint action; change both lists together.
            // Only the strength of the lamp depends on the night, not the haze round it.
            foreach (float x in new[] { 1290f, 2330f })
            {
                light.Haze(x, 280, 230, Palette.Hex(0xFFC060), 0.34f);
                light.Lamp(x, 300, 900, Palette.Hex(0xC88C4C), night ? 0.85f : 0.6f);
            }
            light.Lamp(KeeperX, 460, 620, Palette.Hex(0xB48858), 0.5f);
        })
        {
            // RoomScene.Whole paints the parts that are not rare as this dictionary yields them.
            // The keeper therefore stands ahead of beam, whose counter has to cover his lower
            // edge.
            Parts = new Dictionary<string, RoomPart>
            {
                ["harnock_normal"] = Behind(Harnock) with { Rare = night }, ["harnock_night"] = Behind(Tired(Harnock)) with { Rare = !night },
                ["harnock_normal_blink"] = Blink(Harnock) with { Rare = true }, ["harnock_night_blink"] = Blink(Tired(Harnock)) with { Rare = true },
                ["beam"] = new(new(1180, 690, 2480, 1180), (ink, _) =>
                {
                    Counter(ink, 1260, 2420, 1130, 400, Palette.Hex(0x8A5530), 5);
                    CounterGoods(ink);
                }),
                ["mace_bowl"] = new(new(1240, 290, 1530, 520), (ink, _) => Bowl(ink, 1380, ShelfTop + 2)),
                ["mask_blink"] = new(new(2120, 220, 2290, 440), Mask) { Frames = 4 },
                ["weapon_epic"] = Notice(Sign.Chest)
            }
        };
    }

    private static void CounterGoods(Ink ink)
    {
        Item(ink, "itm5_4_2_1", 2240, 706, 110);
        Item(ink, "itm4_5_3_1", 1560, 700, 120);
        // Each coin lies 7 higher than the last, while x steps by 13 and wraps at 40: the offsets
        // are 0, 13, 26, 39 and 12, so the heap leans back instead of running off to the right.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Oval(2030 + i * 13 % 40, 716 - i * 7, 20, 7), Palette.Gold, Fine);
    }

    /// <summary>Small maces, to take along like sweets.</summary>
    private static void Bowl(Ink ink, float x, float y)
    {
        // The five maces fan out evenly, from -34 degrees at x - 56 to 34 degrees at x + 56, with
        // the middle one upright.
        for (int i = 0; i < 5; i++)
            using (ink.Posed(x - 56 + i * 28, y - 60, -34 + i * 17))
                WeaponIcon.InHand(ink, WeaponKind.Mace, 3 + i * 4, 0.3f);
        // The bowl comes after the maces to hide the ends that stick down into it.
        ink.Paint(Form.Blob(x - 84, y - 66, x - 84, y - 66, x + 84, y - 66, x + 84, y - 66, x + 52, y, x + 52, y, x - 52, y, x - 52, y),
            Palette.Clay, Medium);
        ink.Stroke(Form.Line(x - 76, y - 44, x, y - 38, x + 76, y - 44), 8, Palette.Ochre, 1, 1);
    }

    /// <summary>A mask on the wall. Nobody has ever seen it blink.</summary>
    private static void Mask(Ink ink, int frame)
    {
        // The mask is drawn about x 2390 and then shrunk and moved: 2390 * 0.9 + 54 is 2205, the
        // middle of the area of mask_blink, and y 590 to 784 becomes about 241 to 416. A change to
        // the pose or the shape must still fit that area.
        using var _ = ink.Posed(54, -290, 0, 0.9f);
        ink.Paint(Form.Blob(2390, 590, 2460, 620, 2466, 690, 2430, 760, 2390, 784, 2350, 760, 2314, 690, 2320, 620), Palette.Hex(0xB4683C), Large);
        ink.Paint(Form.Poly(2368, 596, 2412, 596, 2390, 640), Palette.Teal, Fine);
        ink.Paint(Form.Poly(2390, 664, 2405, 710, 2375, 710), Palette.Ochre, Fine);
        // Offsets from 2390 are multiplied by side, so one set of numbers draws both halves of the
        // face.
        foreach (int side in Sides)
        {
            ink.Paint(Form.Ribbon(Form.Line(2390 + side * 46, 612, 2390 + side * 72, 600, 2390 + side * 76, 576), t => 13 - 11 * t),
                Palette.Bone, Fine);
            for (int i = 0; i < 2; i++)
                ink.Stroke(Form.Line(2390 + side * 32, 702 + i * 11, 2390 + side * (64 - i * 6), 698 + i * 14), 6, Palette.Cream);
            // Half shut, shut, half shut, open, as in Blinking. The open eye has to be the last
            // frame, since that is the one painted into the room.
            ink.Eye(2390 + side * 32, 672, 20, Palette.Fel, Palette.Hex(0xB4683C), frame switch { 1 => 1, 0 or 2 => 0.55f, _ => 0.1f });
            ink.Stroke(Form.Line(2390 + side * 56, 632, 2390 + side * 12, 650), 11, null, 0.6f, 0.8f);
        }
        ink.Maw(Form.Blob(2356, 728, 2390, 720, 2424, 728, 2390, 756), 4, 3, 11);
    }

    /// <summary>A plaque that tells of an event. The screen hangs it up where it has room.</summary>
    private static RoomPart Notice(Sign sign) => new(NoticeArea, (ink, _) =>
    {
        // From here 0, 0 is x 1880, y 487, turned by 5 degrees. The 12 makes room for the cord:
        // the nail's top comes to about y 385 and the lowest corner to about 564, both within the
        // area's 380 to 570.
        using var tilt = ink.Posed(NoticeArea.MidX, NoticeArea.MidY + 12, -5);
        ink.Stroke(Form.Line(-60, -62, 0, -96), 6, null, 1, 1);
        ink.Stroke(Form.Line(60, -62, 0, -96), 6, null, 1, 1);
        ink.Paint(Form.Oval(0, -94, 8, 8), Palette.Brass, Fine);
        // The frame goes over the cords, which end at -62, just below its upper edge at -68, so
        // their ends do not show.
        ink.Paint(Form.Box(-86, -68, 86, 70, 12), Palette.Brass, Large);
        ink.Paint(Form.Box(-72, -54, 72, 56, 8), Palette.Wine, Medium);
        GameIcon.On(ink, sign, 0, 0, 104);
    })
    { Rare = true };

    public static readonly RoomScene Magic = MagicShop();

    /// <summary>
    /// One room serves day and night: its window is always the night one, and zindle_night is a
    /// rare part beside the usual Zindle.
    /// </summary>
    private static RoomScene MagicShop()
    {
        var chamber = new Chamber(Walls.Plaster, Palette.Hex(0x9C8AA2), Floors.Tiles, Palette.Hex(0x7E7088))
        {
            Panels = 0.9f, Wood = Palette.Hex(0x5E4050), Posts = [-5.1f, -0.7f, 5.1f], Sway = 1.5f
        };
        Tone shelf = Palette.Hex(0x6E4A68);
        return new(52, Palette.Hex(0x6E6486), chamber, ink =>
        {
            chamber.Paint(ink);
            Window(ink, 1010, 430, 250, 250, true, Palette.Hex(0x7A5470), round: true);
            // Each entry is the height of a board and its two ends.
            foreach (var (y, from, to) in new[]
            {
                (390f, 190f, 790f), (560f, 190f, 790f), (730f, 190f, 790f), (360f, 2290f, 2520f), (540f, 2290f, 2520f)
            })
            {
                // Stopping 120 before the end keeps a row of books, which reaches to x + 120, on
                // the board. A long shelf starts things from x 236 up to 670. A short one starts
                // at 2336 with its limit at 2400, so a second thing fits only if the first is a
                // bottle, which takes 62.
                for (float x = from + 46; x < to - 120;)
                {
                    // 0 gives books, 1 and 2 a jar, 3 and 4 a bottle, and anything above a candle.
                    // Every draw moves the dice on, so one draw more or less changes what comes
                    // after it, on the later shelves too.
                    int what = ink.Dice.Whole(0, 6);
                    if (what == 0)
                    {
                        Books(ink, x - 26, x + 120, y, 110);
                        x += 160;
                    }
                    else if (what < 3)
                    {
                        Jar(ink, x, y + 2, 112, ink.Dice.Pick(Palette.Fel, Palette.Arcane, Palette.Witch, Palette.Ochre, Palette.Rose),
                            ink.Dice.Whole(0, 5));
                        x += 94;
                    }
                    else if (what < 5)
                    {
                        Props.Bottle(ink, x, y + 2, ink.Dice.Range(84, 116),
                            ink.Dice.Pick(Palette.Teal, Palette.Brick, Palette.Leaf, Palette.Plum, Palette.Denim), ink.Dice.Whole(0, 6));
                        x += 62;
                    }
                    else
                    {
                        Props.Candle(ink, x, y, 80);
                        x += 66;
                    }
                }
                // The board is painted after its goods, and covers the feet of the jars and
                // bottles, which are set 2 below its top.
                Shelf(ink, from, to, y, shelf);
            }
            // These three boards are kept out of the loop above because parts stand on them: the
            // front jar, the book, the slimes and the eye. Things chosen by the dice would get in
            // their way.
            Shelf(ink, 1290, 1680, ShelfTop, shelf);
            Shelf(ink, 2130, 2290, 360, shelf);
            Shelf(ink, 2150, 2290, ShelfTop, shelf);
            // A telescope, a globe, and the stairs of books that lead to the top shelf.
            ink.Paint(Form.Ribbon(Form.Line(900, 960, 960, 760), _ => 9), Palette.Brass, Medium);
            ink.Paint(Form.Ribbon(Form.Line(1020, 960, 960, 760), _ => 9), Palette.Brass, Medium);
            // The tube is painted last, over the point at 960, 760 where the legs meet, and widens
            // from 20 to 34 towards its upper end.
            ink.Metal(Form.Ribbon(Form.Line(860, 800, 1080, 690), t => 20 + 14 * t), Palette.Brass, Large);
            // Each book lies 34 above the last and its right edge draws in by 18, from 440 down to
            // 350, which makes the steps. There are six books and four colours, so the fifth
            // starts again with the first colour.
            for (int i = 0; i < 6; i++)
                ink.Paint(Form.Box(230 - i * 3, 1010 - i * 34, 440 - i * 18, 1042 - i * 34, 5),
                    new[] { Palette.Wine, Palette.Fir, Palette.Royal, Palette.Ochre }[i % 4], Medium);
            ink.Paint(Form.Oval(336, 760, 66, 66), Palette.Sky, Large);
            ink.Fill(Form.Blob(296, 750, 330, 716, 356, 740, 340, 780, 310, 790), Palette.Moss);
            ink.Fill(Form.Oval(366, 780, 16, 20), Palette.Moss);
            Rug(ink, 900, 1220, 900, Palette.Plum);
            ink.Contour(Form.Oval(900, 1220, 250, 56), 6, Palette.Fade(Palette.Arcane, 0.8f));
            foreach (var (x, size, goods) in new[] { (1180f, 130f, Pantry.Herbs), (1640f, 140f, Pantry.Herbs), (2040f, 120f, Pantry.Onions) })
                Props.Hanging(ink, x, 246, size, goods);
            for (int i = 0; i < 7; i++)
            {
                float x = 1120 + i * 170, y = 290 + i % 3 * 30;
                ink.Stroke(Form.Line(x, 236, x, y), 3, null, 1, 1);
                ink.Spark(x, y + 16, 20, Palette.Candle);
            }
        }, light =>
        {
            light.Lamp(KeeperX, 520, 760, Palette.Hex(0xC09068), 0.75f);
            light.Lamp(480, 620, 760, Palette.Hex(0xB88860), 0.65f);
            light.Lamp(1290, 330, 560, Palette.Hex(0xC08C50), 0.6f);
            light.Haze(1290, 310, 200, Palette.Candle, 0.3f);
            light.Lamp(2300, 420, 600, Palette.Hex(0xB08888), 0.5f);
            light.Lamp(1010, 430, 420, Palette.Hex(0x7A8CC8), 0.6f);
            light.Haze(900, 1210, 460, Palette.Arcane, 0.2f, 0.4f);
            // The same sums as for the sparks painted above, whose y is 290 + 16 + i % 3 * 30. For
            // i = 4 both give x 1800 and y 336; change the two loops together.
            for (int i = 0; i < 7; i++)
                light.Haze(1120 + i * 170, 306 + i % 3 * 30, 90, Palette.Candle, 0.4f);
            // These glows have fixed places and do not follow the jars that the dice put on the
            // shelves.
            foreach (var (x, y, c) in new[]
            {
                (300f, 340f, Palette.Fel), (620f, 510f, Palette.Arcane), (420f, 680f, Palette.Witch), (1500f, 430f, Palette.Arcane),
                (2260f, 490f, Palette.Fel)
            })
                light.Haze(x, y, 130, c, 0.3f);
        })
        {
            // The order matters here as in the weapon shop. Zindle comes before jar_front, whose
            // counter covers him; the bubbles come after it, as they rise in its jar, and the
            // pages come after the cover they lie on.
            Parts = new Dictionary<string, RoomPart>
            {
                ["zindle_normal"] = Behind(Zindle, ZindleHat), ["zindle_night"] = Behind(Tired(Zindle), ZindleHat) with { Rare = true },
                ["zindle_normal_blink"] = Blink(Zindle, ZindleHat) with { Rare = true },
                ["zindle_night_blink"] = Blink(Tired(Zindle), ZindleHat) with { Rare = true },
                ["background_lamp_flicker"] = new(new(1180, 170, 1400, 420), (ink, _) => HangingLamp(ink, 1290, 300, 46, 170)),
                ["jar_front"] = new(new(1230, 340, 2480, 1180), (ink, _) =>
                {
                    // Counter, jars and bottles make one picture, which is why its area reaches
                    // from the shelf down to the floor. The counter goes first, so that the goods
                    // stand in front of it.
                    Counter(ink, 1300, 2420, 1130, 400, Palette.Hex(0x6E4A68), 5);
                    Jar(ink, 1350, ShelfTop + 2, 150, Palette.Fel, 2);
                    Jar(ink, 2290, 726, 170, Palette.Arcane, 0);
                    Props.Bottle(ink, 2180, 726, 120, Palette.Brick, 1);
                    Props.Bottle(ink, 1530, 728, 110, Palette.Denim, 2);
                }),
                ["jar_glow"] = new(new(1250, 340, 1450, 540), (ink, _) => ink.Glow(1350, 440, 90, Palette.Fel, 0.6f)) { Shines = true },
                ["book_cover"] = new(new(1400, 420, 1630, 520),
                    (ink, _) => ink.Paint(Form.Box(1420, ShelfTop - 34, 1604, ShelfTop + 2, 6), Palette.Fir, Medium)),
                ["book_animation"] = new(new(1400, 330, 1630, 490), Pages) { Frames = 6 },
                ["bat_blink"] = new(new(1330, 0, 1490, 160), Bat) { Frames = 4 },
                ["eye_wobble"] = new(new(2180, 270, 2280, 370),
                    (ink, frame) =>
                        ink.Eye(2232, 326, 34, Palette.Fel, Palette.Rose, 0.1f, 0, -0.4f + 0.16f * (frame < 3 ? frame : 6 - frame)))
                { Frames = 6 },
                ["bubble"] = new(new(1300, 370, 1400, 505), (ink, frame) =>
                {
                    // The five bubbles start 0.23 apart and climb a sixth of the way per frame, so
                    // a seventh frame would equal the first and the loop has no jump. Bubble 4 in
                    // frame 1 is at 0.92 + 0.17, wraps to about 0.09 and so begins again near the
                    // bottom, small.
                    for (int i = 0; i < 5; i++)
                    {
                        float t = (i * 0.23f + frame / 6f) % 1;
                        ink.Paint(Form.Oval(1350 + 26 * MathF.Sin(i * 2.1f), 486 - 80 * t, 4 + 5 * t, 4 + 5 * t), Palette.Fel, Fine);
                    }
                })
                { Frames = 6 },
                ["hat_blink"] = new(new(1820, 170, 1940, 250),
                    (ink, frame) => ink.Eye(1880, 210, 18, Palette.Candle, Palette.Royal, new[] { 0.3f, 1, 0.3f, 0 }[frame]))
                { Frames = 4, Rare = true },
                ["slime_blink_left"] = Slime(1642, ShelfTop, Palette.Fel), ["slime_blink_right"] = Slime(2222, ShelfTop, Palette.Arcane),
                ["slime_blink_top"] = Slime(2160, 360, Palette.Rose),
                ["fork"] = new(new(2040, 620, 2120, 740), (ink, _) =>
                {
                    ink.Paint(Form.Box(2076, 660, 2084, 730, 3), Palette.Silver, Fine);
                    foreach (int i in new[] { -1, 0, 1 })
                        ink.Stroke(Form.Line(2080 + i * 12, 630, 2080 + i * 12, 664), 6, Palette.Silver, 1, 1);
                }),
                ["candle_front_flicker"] = new(new(2080, 560, 2200, 750), (ink, _) => Props.Candle(ink, 2140, 724, 120)),
                ["magic_epic"] = Notice(Sign.Chest),
                ["magic_hourglass_event"] = Notice(Sign.Hourglass)
            }
        };
    }

    /// <summary>
    /// x and y are the middle of its foot on the board. The body of 100 by 74 shrinks to 76 by
    /// about 56, which leaves a margin inside the area.
    /// </summary>
    private static RoomPart Slime(int x, int y, SKColor colour) => new(new(x - 50, y - 80, x + 50, y + 14), (ink, frame) =>
    {
        using var _ = ink.Posed(x, y + 2, 0, 0.76f);
        ink.Paint(Form.Blob(-50, 0, -50, 0, -40, -46, 0, -74, 40, -46, 50, 0, 50, 0), colour, Medium);
        // There must be one number for each of the four frames, with the open eye last for the
        // picture of the whole room.
        foreach (int side in Sides)
            ink.Eye(side * 17, -36, 12, Palette.Ink, colour, new[] { 0.5f, 1, 0.5f, 0 }[frame]);
    })
    { Frames = 4 };

    /// <summary>An open book whose pages turn by themselves.</summary>
    private static void Pages(Ink ink, int frame)
    {
        // Moves the spine from x 2060 to 1512, the middle of book_cover, and the lower edge from y
        // 722 to about 468, just under the top of the cover at 466.
        using var _ = ink.Posed(-342, -182, 0, 0.9f);
        ink.Paint(Form.Poly(1950, 722, 1980, 690, 2140, 690, 2170, 722), Palette.Wine, Medium);
        foreach (int side in Sides)
            ink.Paint(Form.Blob(2060, 716, 2060, 716, 2060 + side * 50, 700, 2060 + side * 98, 712, 2060 + side * 98, 712, 2060 + side * 80, 688,
                2060 + side * 80, 688, 2060 + side * 40, 680, 2060, 694, 2060, 694), Palette.Cream, Fine);
        // The page swings from right to left in six steps of 30 degrees. The added half starts it
        // at 15 degrees and ends it at 165, so it never lies flat on either side: frame 0 puts its
        // tip at about 2149, 675 and frame 5 at about 1971, 675. The 6 must match Frames.
        float a = (frame + 0.5f) / 6 * MathF.PI, x = 2060 + 92 * MathF.Cos(a), y = 700 - 96 * MathF.Sin(a);
        // The page stays fixed to the spine at x 2060. The points halfway to the tip are lifted by
        // 10 and 18, which gives it a bend.
        ink.Paint(Form.Blob(2060, 714, 2060, 714, (2060 + x) / 2 + 8, (714 + y) / 2 - 10, x, y, x, y, x + 4, y - 22, x + 4, y - 22,
            (2060 + x) / 2 + 4, (690 + y) / 2 - 18, 2060, 692, 2060, 692), Palette.Parchment, Fine);
    }

    private static void Bat(Ink ink, int frame)
    {
        // Only a shift: x 1640 becomes 1410, the middle of the part's area, and the thread starts
        // at y -20, above the edge of the room. The bat hangs head down, so the ears are lowest,
        // at 152 of the area's 160.
        using var _ = ink.Posed(-230, -190);
        Tone fur = Palette.Hex(0x8A7494);
        ink.Stroke(Form.Line(1640, 170, 1640, 196), 6, null, 1, 1);
        ink.Paint(Form.Blob(1640, 190, 1674, 220, 1670, 290, 1640, 320, 1610, 290, 1606, 220), fur, Medium);
        foreach (int side in Sides)
        {
            ink.Paint(Form.Blob(1640 + side * 6, 204, 1640 + side * 50, 214, 1640 + side * 56, 290, 1640 + side * 56, 290, 1640 + side * 30, 276,
                1640 + side * 12, 296), fur.Darker(0.4f), Fine);
            ink.Paint(Form.Poly(1640 + side * 8, 314, 1640 + side * 30, 342, 1640 + side * 32, 300), fur, Fine);
            // The eye comes after the wing, whose inner edge passes close by it and could
            // otherwise cover it.
            ink.Eye(1640 + side * 13, 288, 10, Palette.Candle, fur, new[] { 0.5f, 1, 0.5f, 0 }[frame]);
        }
    }
}

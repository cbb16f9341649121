/*
 * Paints six themed rooms and sets their light. Of picks a room by floor number, and each builder
 * calls Vaulted with the wall materials, a callback that paints the furnishings and a callback
 * that places the lamps. The painters work from back to front around x = 1280, with y growing
 * downwards, so moving a call changes what covers what. Many lamp positions are plain numbers that
 * repeat those of candles, torches or fires, and the two have to be changed together.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>Six floors that the lift of the tournament stops at. Nobody gets out improved.</summary>
internal static class Sins
{
    private static readonly SKColor Torch = Palette.Hex(0xD08848), Rosy = Palette.Hex(0xE08898), Frost = Palette.Hex(0xBCD4EC);

    /// <summary>
    /// Floor 1 is reached through the default, as is any number outside 2 to 6, so an unknown
    /// number gives Lust and no exception.
    /// </summary>
    public static Setting Of(int number) => number switch { 2 => Anger(), 3 => Treason(), 4 => Fraud(), 5 => Gluttony(), 6 => Greed(), _ => Lust() };

    /// <summary>
    /// Links start 64 apart as long as y is less than bottom, and a bar ends 54 below its link's
    /// centre. From -20 to 200 the links sit at -20, 44, 108 and 172, and the last bar ends at 226.
    /// If top is not less than bottom, nothing is drawn.
    /// </summary>
    public static void Chain(Ink ink, float x, float top, float bottom)
    {
        for (float y = top; y < bottom; y += 64)
        {
            ink.Contour(Form.Oval(x, y, 15, 25), 17, Palette.Ink);
            ink.Contour(Form.Oval(x, y, 15, 25), 8, Palette.Iron);
            ink.Paint(Form.Box(x - 6, y + 10, x + 6, y + 54, 5), Palette.Steel, Fine);
        }
    }

    private static Setting Lust() =>
        Vaulted(251, Palette.Hex(0x6E5672), new Interior(Bond.Banded, Palette.Hex(0xB87888), Palette.Hex(0xA87880), Rosy, Exit.Left), ink =>
    {
        ink.Paint(Heart(1280, 600, 420), Palette.Gold, Large);
        ink.Paint(Heart(1280, 600, 380), Palette.Hex(0xC84868), new(7, 34, 8, 0.3f));
        // Row 0 has i at -3, -1, 1, 3, row 1 at -2, 0, 2 and row 2 at -1, 1, so the sparks are
        // staggered and narrow with the heart.
        for (int row = 0; row < 3; row++)
            for (int i = row - 3; i <= 3 - row; i += 2)
                ink.Spark(1280 + i * 84, 450 + row * 120, 20, Palette.Wine);
        foreach (int side in Sides)
            using (ink.Posed(1280, 0, 0, side, 1))
                ink.Drape(Form.Blob(0, -20, 0, -20, 600, -20, 600, -20, 570, 600, 610, 990, 610, 990, 470, 990, 470, 990, 510, 600, 330, 250),
                    Palette.Wine, Form.Line(80, 0, 370, 240, 520, 600, 490, 980), Form.Line(580, 0, 570, 300, 560, 600, 590, 980), 6, Large);
        // The bench is of stone.
        foreach (float x in (float[])[960, 1520])
            ink.Paint(Form.Box(x, 900, x + 80, 1030, 8), Palette.Slate, Large);
        ink.Paint(Form.Box(900, 850, 1660, 920, 14), Palette.Stone, Large);
        ink.Paint(Form.Oval(1010, 820, 90, 50, 0.4f), Palette.Cream, Large);
        Skull(ink, 1530, 856, 120);
        GameIcon.On(ink, Sign.Mail, 1400, 820, 90);
        foreach (var (x, foot, size) in new[] { (760f, 1060f, 210f), (830, 1090, 130), (1800, 1070, 230), (1890, 1100, 150) })
            Props.Candle(ink, x, foot, size);
        foreach (var (x, y) in new[] { (620f, 250f), (1980, 380) })
            Caged(ink, x, y);
        for (int i = 0; i < 46; i++)
            ink.Paint(Heart(ink.Dice.Range(300, 2100), ink.Dice.Range(1050, 1400), 15), Palette.Brick, Finish.Bare);
    }, light =>
    {
        Burn(light, Rosy, 760, (780, 860), (1820, 860));
        light.Lamp(1280, 560, 900, Rosy, 0.5f);
    });

    private static Setting Anger() =>
        Vaulted(252, Palette.Hex(0x62485A), new Interior(null, Palette.Hex(0x6E4650), Palette.Hex(0x6A4A4C), Palette.Ember, Exit.Right), ink =>
    {
        // The one who lives here is red himself.
        Tone rock = Palette.Hex(0x7A5468);
        foreach (int side in Sides)
            ink.Horn(Form.Line(1280 + side * 250, 360, 1280 + side * 450, 290, 1280 + side * 480, 70), 66, Palette.Bone, 6);
        ink.Paint(Form.Blob(880, 985, 880, 985, 860, 620, 980, 340, 1280, 250, 1580, 340, 1700, 620, 1680, 985, 1680, 985).Wobble(2, 12, 80),
            rock, new(8, 46, 9, 0.6f));
        // Eye, pupil, brow and nostril are given for the right half and mirrored. The brow follows
        // the eye so that it can cut off the upper part.
        foreach (int side in Sides)
            using (ink.Posed(1280, 0, 0, side, 1))
            {
                ink.Paint(Form.Blob(56, 560, 56, 560, 270, 460, 270, 460, 256, 580, 150, 612), Palette.Candle, Large);
                ink.Fill(Form.Oval(160, 556, 14, 36), Palette.Ink);
                ink.Paint(Form.Poly(16, 500, 300, 366, 330, 446, 30, 574), rock.Darker(0.5f), Large);
                ink.Paint(Form.Oval(44, 660, 26, 17), Palette.Soot, Fine);
            }
        ink.Maw(Form.Blob(1000, 985, 1000, 985, 1040, 780, 1280, 716, 1520, 780, 1560, 985, 1560, 985), 8, 0, 80, 8);
        // One outline serves three times: grown by 14 as the dark rim, as it is for the lava, and
        // shrunk by 24 to keep the spots off the edge. It starts inside the mouth, so it is
        // painted after it.
        var lava = Form.Blob(1100, 950, 1460, 950, 1440, 1020, 1160, 1080, 860, 1140, 720, 1260, 440, 1300, 520, 1150, 820, 1060, 1060, 1010);
        ink.Paint(lava.Grow(14), Palette.Brick, Medium);
        ink.Paint(lava, Palette.Ember, Finish.Bare);
        ink.Spots(lava.Grow(-24), 16, 13, Palette.Candle);
        ink.Flames(1280, 990, 260, 170);
        // The last number is cast to WeaponKind, so renumbering that enum changes these weapons.
        // The rock is painted after its weapon and covers what reaches down to it.
        foreach (var (x, y, turn, kind) in new[] { (720f, 760f, 168f, 0), (1740, 810, 196, 1), (1850, 880, 160, 0) })
        {
            using (ink.Posed(x, y, turn))
                WeaponIcon.InHand(ink, (WeaponKind)kind, (int)x % 30, 0.62f);
            Land.Rock(ink, x, y + 270, 130, Palette.Hex(0x5E4048));
        }
        foreach (var (x, length) in new[] { (560f, 420f), (660, 230) })
            Chain(ink, x, -20, length);
    }, light =>
    {
        Burn(light, Palette.Hex(0xF06038), 900, (1280, 900), (700, 1180));
        light.Lamp(1280, 540, 520, Torch, 0.6f);
    });

    private static Setting Treason() =>
        Vaulted(253, Palette.Hex(0x50567E), new Interior(Bond.Giant, Palette.Hex(0x8490B0), Palette.Hex(0x94A8C8), Frost, Exit.Right), ink =>
    {
        foreach (float x in (float[])[830, 1730])
            Banner(ink, x, 130, 190, 520, Palette.Royal, Sign.Friend);
        // Counting down paints the lowest and widest step first. Steps are 50 high but 44 apart,
        // so each higher one covers 6 of the one below.
        for (int step = 2; step >= 0; step--)
            ink.Paint(Form.Box(960 - step * 70, 920 + step * 44, 1600 + step * 70, 970 + step * 44, 8), Palette.Hex(0x7884A8), Large);
        // Every one of them came from behind.
        foreach (var (x, y, turn) in new[] { (1580f, 470f, 242f), (1610, 680, 274), (990, 520, 112) })
            using (ink.Posed(x, y, turn))
                WeaponIcon.InHand(ink, WeaponKind.Sword, (int)turn % 40, 0.62f);
        ink.Paint(Form.Blob(1080, 920, 1080, 920, 1070, 500, 1280, 370, 1490, 500, 1480, 920, 1480, 920), Palette.Brass, Large);
        ink.Paint(Form.Blob(1120, 820, 1120, 820, 1116, 520, 1280, 416, 1444, 520, 1440, 820, 1440, 820), Palette.Wine, Large);
        ink.Paint(Form.Box(1050, 790, 1510, 860, 24), Palette.Hex(0x9A3444), Large);
        Skull(ink, 1290, 796, 150);
        GameIcon.On(ink, Sign.Tournament, 1280, 640, 150);
        foreach (var (x, y, size) in new[] { (660f, 1060f, 330f), (790, 1090, 170), (1810, 1060, 230) })
            Crystal(ink, x, y, size, Frost);
        for (int i = 0; i < 26; i++)
            ink.Paint(Form.Poly(250 + i * 98, -10, 310 + i * 98, -10, 280 + i * 98, 70 + i * 61 % 150), Frost, Medium);
        for (int i = 0; i < 14; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(500, 2300), ink.Dice.Range(1120, 1400), ink.Dice.Range(60, 170), 9), Palette.Fade(Palette.Moon, 0.4f));
    }, light =>
    {
        light.Lamp(1280, 560, 1100, Palette.Hex(0x8898D0), 0.8f);
        light.Shaft(Form.Poly(1100, 0, 1300, 0, 1640, 1060, 960, 1060), Frost, 0.16f, 40, inAir: true);
    });

    private static Setting Fraud() =>
        Vaulted(254, Palette.Hex(0x5C5878), new Interior(Bond.Brick, Palette.Hex(0x5E8A7A), Palette.Hex(0x7C6C64), Palette.Fel, Exit.Right), ink =>
    {
        ink.Paint(Form.Box(900, 300, 1660, 900), Palette.Hex(0x3A2848), Large);
        // The lids have the colour of the dark opening, so the eyes seem to float in it; change
        // both together. The slant flips at the middle, which makes the pair symmetrical.
        foreach (float x in (float[])[1200, 1360])
            ink.Eye(x, 560, 40, Palette.Fel, Palette.Hex(0x3A2848), 0.4f, x < 1280 ? 14 : -14, slit: true);
        foreach (float x in (float[])[880, 1650])
            ink.Paint(Form.Box(x, 300, x + 34, 1020, 6), Palette.Gold, Medium);
        // Here top is an x, the left end of the stripe's upper edge. Stripes are 80 wide above and
        // 113 below, so the awning spreads from 960 to 1600 at its upper edge to 830 to 1734 at y
        // = 340.
        for (int i = 0; i < 8; i++)
        {
            float left = 830 + i * 113, top = 960 + i * 80;
            ink.Paint(Form.Blob(top, 150, top, 150, top + 80, 150, top + 80, 150, left + 113, 340, left + 113, 340, left + 56, 410,
                left, 340, left, 340), i % 2 == 0 ? Palette.Plum : Palette.Linen, Medium);
        }
        Counter(ink, 860, 1700, 1040, 220, Palette.Hex(0x7A3E54), 4);
        for (int i = 0; i < 3; i++)
            Props.Cup(ink, 1060 + i * 220, 824, 160);
        // No two signs agree, and one has teeth.
        ink.Paint(Form.Box(640, 400, 672, 1080, 6), Palette.Walnut, Medium);
        // The flip is -1, 1, -1, so the first and last boards point left and the middle one right,
        // in frames tilted by 9, -2 and -13 degrees.
        for (int i = 0; i < 3; i++)
            using (ink.Posed(656, 470 + i * 140, 9 - i * 11, i % 2 * 2 - 1, 1))
            {
                ink.Paint(Form.Poly(-130, -48, 100, -48, 170, 0, 100, 48, -130, 48), Palette.Pine, Large);
                if (i != 1)
                    GameIcon.On(ink, i == 0 ? Sign.Gold : Sign.Tavern, 0, 0, 80);
                else
                    ink.Maw(Form.Blob(-90, -20, -90, -20, 0, -12, 100, -22, 100, -22, 50, 30, -50, 30), 6, 4, 18);
            }
        Chest(ink, 1810, 1100, 220, true);
        // The outer frame flattens and the inner one turns. A card is therefore turned first and
        // then squashed to 0.45 of its height, as if it lay on the floor; swapped, the squash
        // would turn along with the card.
        foreach (var (x, y, turn) in new[] { (900f, 1180f, 20f), (990, 1210, 70), (1640, 1290, 130), (620, 1300, 50), (2000, 1220, 100) })
            using (ink.Posed(x, y, 0, 1, 0.45f))
            using (ink.Posed(0, 0, turn))
            {
                ink.Paint(Form.Box(-44, -62, 44, 62, 8), Palette.Cream, Medium);
                ink.Paint(Heart(0, 0, 26), Palette.Brick, Finish.Bare);
            }
        foreach (float x in (float[])[760, 1800])
            HangingLamp(ink, x, 260, 44);
    }, light => Burn(light, Palette.Hex(0xC8B060), 900, (760, 270), (1800, 270), (1280, 900)));

    private static Setting Gluttony() =>
        Vaulted(255, Palette.Hex(0x685668), new Interior(Bond.Brick, Palette.Hex(0xA87058), Palette.Hex(0x8C7464), Torch, Exit.Left), ink =>
    {
        Arch(ink, 1280, 970, 720, 700, Palette.Hex(0x3A1C20), Palette.Stone);
        ink.Flames(1280, 970, 620, 480);
        Cauldron(ink, 1280, 1000, 500, Palette.Moss);
        foreach (var (x, turn) in new[] { (1190f, 165f), (1370, 200) })
            using (ink.Posed(x, 540, turn))
                ink.Boot(0, 0, 60, Palette.Leather);
        for (int i = 0; i < 11; i++)
            Props.Hanging(ink, 560 + i * 150, 20 + i % 2 * 30, 190 + i % 3 * 30, i == 0 ? Pantry.Ham : Pantry.Sausages);
        Shelf(ink, 1740, 2060, 560, Palette.Oak);
        for (int i = 0; i < 3; i++)
            Jar(ink, 1800 + i * 100, 562, 100, i == 1 ? Palette.Moss : Palette.Ochre, i);
        for (int tier = 0; tier < 4; tier++)
        {
            // Tiers go from the bottom up: half widths 190, 150, 110, 70 and tops 980, 880, 780,
            // 680. The shift of 0, 4, 16, 36 makes the cake lean further the higher it gets. Tiers
            // are 110 high but 100 apart, so no gap shows.
            float half = 190 - tier * 40, top = 980 - tier * 100, x = 1860 + tier * tier * 4;
            ink.Paint(Form.Box(x - half, top, x + half, top + 110, 18), tier % 2 == 0 ? Palette.Rose : Palette.Walnut, Large);
            // The condition lets tufts grow only below top + 10, so the icing drips while its
            // upper edge stays smooth.
            ink.Paint(Form.Box(x - half - 6, top - 8, x + half + 6, top + 26, 14).Tufts(tier, 44, 20, 0, 1, p => p.Y > top + 10, round: true),
                Palette.Cream, Medium);
        }
        GameIcon.On(ink, Sign.Fruit, 1898, 636, 90);
        Props.Barrel(ink, 760, 1070, 230, 260, Palette.Oak, true);
        // From the bottom up, each plate covers the rear of the one under it, and the sine sways
        // the stack by up to 22 to either side.
        for (int plate = 0; plate < 12; plate++)
            ink.Paint(Form.Oval(760 + 22 * MathF.Sin(plate * 0.7f), 800 - plate * 24, 96, 18), Palette.Linen, Fine);
        foreach (var (x, y) in new[] { (1060f, 1130f), (1560, 1160), (1700, 1320) })
            Stables.Bone(ink, x, y, 110, x);
    }, light =>
    {
        Burn(light, Torch, 1100, (1280, 860));
        light.Lamp(1860, 760, 560, Torch, 0.6f);
    });

    private static Setting Greed() =>
        Vaulted(256, Palette.Hex(0x5E566E), new Interior(Bond.Ashlar, Palette.Hex(0x988870), Palette.Hex(0x84725C), Palette.Gold, Exit.Right), ink =>
    {
        ink.Paint(Form.Oval(1280, 590, 410, 400), Palette.Slate, Large);
        ink.Metal(Form.Oval(1280, 590, 360, 350), Palette.Hex(0x8A8C94), new(8, 40, 9, 0.3f));
        ink.Contour(Form.Oval(1280, 590, 290, 280), 18, Palette.Brass);
        for (int i = 0; i < 16; i++)
        {
            // SinCos returns the sine first. The radii 326 and 316 differ by 10 like those of the
            // door, 360 and 350, so the rivets keep 34 from its rim.
            var (s, c) = MathF.SinCos(i * MathF.Tau / 16);
            ink.Rivet(1280 + c * 326, 590 + s * 316, 17, Palette.Gold);
        }
        for (int i = 0; i < 5; i++)
            using (ink.Posed(1280, 590, i * 72))
            {
                ink.Paint(Form.Box(-17, -190, 17, 0, 8), Palette.Gold, Large);
                ink.Paint(Form.Oval(0, -200, 34, 34), Palette.Gold, Large);
            }
        ink.Paint(Form.Oval(1280, 590, 90, 88), Palette.Brass, Large);
        ink.Eye(1280, 590, 58, Palette.Leaf, Palette.Brass, 0.35f, slit: true);
        // length places the whole sack: with 330 the neck begins at 316 and the sack is centred on
        // 460, covering the end of the chain.
        foreach (var (x, length) in new[] { (600f, 330f), (1760, 130) })
        {
            Chain(ink, x, -20, length);
            ink.Paint(Form.Oval(x, length + 130, 96, 104).Wobble(3, 6, 60), Palette.Pine, Large);
            ink.Paint(Form.Poly(x - 20, length + 34, x - 50, length - 14, x + 50, length - 14, x + 20, length + 34), Palette.Pine, Medium);
            GameIcon.On(ink, Sign.Gold, x, length + 136, 100);
        }
        Hoard(ink, 720, 1060, 800);
        Hoard(ink, 1640, 1040, 520);
        Chest(ink, 1060, 1080, 230, true);
        // Piles hold 14, 10 and 6 coins, built upwards by 15 so that the top coin lies over the
        // rest; the remainder shifts them by 0, 3 or 6.
        for (int pile = 0; pile < 3; pile++)
            for (int coin = 0; coin < 14 - pile * 4; coin++)
                ink.Paint(Form.Oval(1440 + pile * 74 + coin % 3 * 3, 1080 + pile * 14 - coin * 15, 38, 14), Palette.Gold, Fine);
        for (int i = 0; i < 40; i++)
            ink.Paint(Form.Oval(ink.Dice.Range(400, 2200), ink.Dice.Range(1090, 1380), 19, 8), Palette.Gold, Finish.Flat);
        foreach (float x in (float[])[790, 1770])
            Stables.Torch(ink, x, 600);
    }, light =>
    {
        Burn(light, Torch, 800, (790, 540), (1770, 540));
        light.Lamp(1100, 1010, 1200, Palette.Hex(0xE0B050), 0.7f, 0.6f);
    });

    /// <summary>
    /// The outline is drawn for a size of 200 around 0, 0. It is scaled before it is moved, since
    /// the other way round its position would be scaled too.
    /// </summary>
    private static Form Heart(float x, float y, float size) =>
        Form.Blob(0, -90, 0, -90, 90, -170, 200, -90, 140, 60, 0, 180, 0, 180, -140, 60, -200, -90, -90, -170)
            .Scale(size / 200, size / 200, 0, 0).Move(x, y);

    /// <summary>A heart that somebody has lost here.</summary>
    private static void Caged(Ink ink, float x, float y)
    {
        // The remainder sets the start so that a ring ends up at y - 20, close above the cage. For
        // y = 250 it is 230 % 64 - 64 = -26, and the links follow at 38, 102, 166 and 230.
        Chain(ink, x, (y - 20) % 64 - 64, y - 10);
        ink.Paint(Heart(x, y + 150, 56), Palette.Brick, Medium);
        // Bars come after the heart so that they cross it; they spread from one point to 84 on
        // either side, and the base then covers their ends.
        for (int bar = -2; bar <= 2; bar++)
            ink.Paint(Form.Ribbon(Form.Line(x, y + 20, x + bar * 38, y + 90, x + bar * 42, y + 220), _ => 5), Palette.Gold, Finish.Flat);
        ink.Paint(Form.Box(x - 100, y + 214, x + 100, y + 238, 10), Palette.Gold, Medium);
    }
}

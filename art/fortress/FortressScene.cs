/*
 * Makes the pictures of the fortress yard: the empty yard by day or night, the fog, a staked-out
 * plot for each building, the garrison and the labourers. Yard, plots and people share one set of
 * coordinates; a plot or a group of people is a cut-out of it and fits when laid at the corner of
 * its area. Places ties yard and plots together, as Paint treads the ground there and Plot puts
 * the pegs on it. Yard and Plot return a Picture that is given its painting as a function, the
 * others an SKImage.
 */
namespace VantorGames.Art.Fortress;

/// <summary>The yard of the player's own fortress, 2560 x 1440.</summary>
internal static class FortressScene
{
    /// <summary>
    /// Lower edge of the ground that is painted on below the scene. The extra 20 takes it past 1440
    /// + Picture.Beyond.
    /// </summary>
    private const float Foot = 1440 + Picture.Beyond + 20;

    /// <summary>
    /// A plot reaches 120 to either side of the building's base point, 124 above it and 144 - 124 =
    /// 20 below it. What Site paints has to fit in: its pegs end 105 to the side, and the sheet 108
    /// above the base.
    /// </summary>
    public const int FogWidth = 2560, FogHeight = 900, PlotWidth = 240, PlotHeight = 144, PlotAbove = 124;

    /// <summary>Where the garrison stands in the yard.</summary>
    public static readonly SKRectI GarrisonArea = new(700, 700, 1540, 960);

    /// <summary>
    /// Base light of the yard by day. Plot, Garrison and Labourers use it too, together with Sun,
    /// so that they match the yard they are laid over.
    /// </summary>
    private static readonly SKColor Ambient = Palette.Hex(0x8A8276);
    private static readonly Finish Fine = new(3.6f, 6, 2, 0);

    /// <summary>Where the buildings stand: the middle of the base of each.</summary>
    private static readonly (float X, float Y)[] Places =
        [(1240, 740), (1800, 1165), (486, 905), (2046, 1012), (1996, 742), (850, 735), (510, 1170), (980, 1165), (500, 730), (1600, 950), (1392,
            1175), (1660, 690)];

    /// <summary>What is drawn on the plan of each site.</summary>
    private static readonly Sign[] Plans =
        [Sign.Fortress, Sign.Town, Sign.Wood, Sign.Stone, Sign.Gem, Sign.Experience, Sign.Archer, Sign.Soldier, Sign.Mage, Sign.Gold, Sign.Hammer,
            Sign.Defend];

    /// <summary>Iron baskets that the watch carries out at dusk.</summary>
    private static readonly (float X, float Y)[] Fires = [(1180, 846), (1330, 850), (1190, 1010), (1830, 930), (1600, 1225), (742, 1225)];

    /// <summary>The yard before anything is built. The buildings are pictures of their own.</summary>
    public static Picture Yard(bool isNight) => Picture.Scene(new(0, 0, 2560, 1440), area =>
        Studio.Background(area, 4, isNight ? LightMap.Moonlight : Ambient, (ink, light) => Paint(ink, light, isNight)));

    /// <summary>
    /// Later paint covers earlier, so this goes from far to near: surroundings, ground, trodden
    /// sites, the smaller plants, then the big trees and bushes that frame the lower corners. Only
    /// the light differs between day and night, apart from the sky and the fire baskets.
    /// </summary>
    private static void Paint(Ink ink, LightMap light, bool isNight)
    {
        Surroundings(ink, isNight ? Sky.Night : Sky.Noon);
        Ground(ink);
        // The same 24 above the base point that Plot passes to Site, so that the pegs stand on the
        // trodden patch.
        foreach (var (x, y) in Places)
            Trodden(ink, x, y - 24);
        Plants.Tree(ink, 318, 1020, 150, Palette.Hex(0x6A8E48));
        Plants.Tree(ink, 2216, 1000, 170, Palette.Hex(0x6A8E48), TreeKind.Fir);
        foreach (var (x, y) in new[] { (2190f, 1190f), (700f, 1000f) })
            Plants.Bush(ink, x, y, 58, Palette.Hex(0x7A9A4C));
        Plants.Tree(ink, 20, 1330, 560, Palette.Hex(0x55783F));
        Plants.Tree(ink, 2550, 1320, 540, Palette.Hex(0x55783F));
        House.Crate(ink, 330, 1452, 140, Palette.Hex(0x6E5236));
        Plants.Bush(ink, 470, 1470, 150, Palette.Hex(0x5E7A3C));
        Plants.Bush(ink, 2230, 1462, 190, Palette.Hex(0x5E7A3C));
        if (isNight)
            Watchfires(ink, light);
        else
            Sun(light);
        light.Gloom(200, 1500, 800, 0.6f);
        light.Gloom(2400, 1500, 800, 0.6f);
        light.Gloom(1280, 1580, 1500, 0.4f, 0.3f);
        light.Dim(0, 0.45f);
    }

    /// <summary>Banks of fog for the lower part of the yard. They are thin enough to build in.</summary>
    public static SKImage Fog() => Studio.Figure(FogWidth, FogHeight, 31, ink =>
    {
        // Each bank is three ovals, every next one 20 less in half width and 6 less in half
        // height. At 0.1 each they cover about 0.27 where all three overlap, so the ground still
        // shows through.
        for (int i = 0; i < 46; i++)
        {
            // The remainder scatters the banks across the width: i = 6 gives 1266, i = 7 gives
            // 1477 - 1280 = 197. FogWidth / 2 is also the width handed to Studio.Figure below, so
            // both must change together. i % 4 makes four rows, from 70 to 346.
            float x = i * 211 % (FogWidth / 2), y = 70 + i % 4 * 92 + ink.Dice.Around(0, 20), half = ink.Dice.Range(70, 170);
            for (int layer = 0; layer < 3; layer++)
                ink.Fill(Form.Oval(x + layer * 8, y + layer * 3, half - layer * 20, 24 - layer * 6).Wobble(i + layer, 6, 44),
                    Palette.Fade(Palette.Hex(0xC4DCD4), 0.1f));
        }
    }, FogWidth / 2, 0, grain: false);

    private static void Watchfires(Ink ink, LightMap light)
    {
        light.Lamp(1010, 170, 1500, Palette.Hex(0x484E84), 0.4f);
        light.Haze(1010, 170, 760, Palette.Hex(0x6878C0), 0.3f);
        foreach (var (x, y) in Fires)
        {
            ink.CastShadow(x, y, 34, 8, 0.5f);
            foreach (int side in Sides)
                ink.Stroke(Form.Line(x + side * 6, y - 30, x + side * 20, y), 6, null, 1, 1);
            // Painted before the iron bowl, which then hides the foot of the flames.
            ink.Flames(x, y - 38, 44, 54);
            ink.Paint(Form.Poly(x - 26, y - 46, x + 26, y - 46, x + 15, y - 24, x - 15, y - 24), Palette.Iron, Fine);
            light.Lamp(x, y - 20, 230, Palette.Hex(0xD89050), 0.75f, 0.7f);
        }
        // Reads ink.Lights after the loop, when the flames of all the baskets have been painted;
        // inside it, this would run again for each fire.
        light.Shine(ink.Lights);
    }

    /// <summary>
    /// Both ovals get the same wobble, so the larger, darker one shows as an even, soft rim around
    /// the earth.
    /// </summary>
    private static void Trodden(Ink ink, float x, float y)
    {
        Tone earth = Palette.Hex(0xC2A26E);
        ink.Fill(Form.Oval(x, y, 150, 46).Wobble(3, 6, 40), Palette.Fade(earth.Dark, 0.35f));
        ink.Fill(Form.Oval(x, y, 138, 40).Wobble(3, 6, 40), Palette.Fade(earth.Base, 0.9f));
    }

    /// <summary>Pegs, a string and a plan, until somebody builds there.</summary>
    /// <param name="building">From 1, as the game counts them.</param>
    public static Picture Plot(int building)
    {
        // A number below 1 or above 12 throws here, before there is a picture. Plans is read with
        // the same index, but only when the plot is painted, so the two arrays must keep the same
        // length and order.
        var (x, y) = Places[building - 1];
        // For building 1, at 1240, 740, this is the rectangle from 1120, 616 to 1360, 760. Site
        // goes on painting in yard coordinates.
        var area = SKRectI.Create((int)x - PlotWidth / 2, (int)y - PlotAbove, PlotWidth, PlotHeight);
        return new(PlotWidth, PlotHeight, () => Studio.Layer(area, 4, Ambient, ink => Site(ink, x, y - 24, Plans[building - 1]), Sun));
    }

    private static void Site(Ink ink, float x, float y, Sign plan)
    {
        // Half the width in front. The far pegs stand at 0.7 and 0.8 of it, 150 apart against 200,
        // which gives the plot some depth.
        const float half = 100;
        (float X, float Y)[] pegs = [(x - half * 0.7f, y - 22), (x + half * 0.8f, y - 22), (x + half, y + 18), (x - half, y + 18)];
        // The remainder leads from the last peg back to the first and closes the string. In the
        // middle it hangs 11 above the line between the pegs' feet, against 16 at the pegs, so it
        // sags by 5.
        for (int i = 0; i < pegs.Length; i++)
        {
            var (from, to) = (pegs[i], pegs[(i + 1) % pegs.Length]);
            ink.Stroke(Form.Line(from.X, from.Y - 16, (from.X + to.X) / 2, (from.Y + to.Y) / 2 - 11, to.X, to.Y - 16), 3, Palette.Cream, 1, 1);
            ink.Paint(Form.Box(from.X - 5, from.Y - 24, from.X + 5, from.Y + 3, 2), Palette.Oak, Fine);
        }
        Plan(ink, x, y, on => GameIcon.On(on, plan, 0, 0, 48));
    }

    /// <summary>A peg with a sheet that tells what will stand here.</summary>
    /// <param name="plan">Paints round 0, 0, about 48 high.</param>
    public static void Plan(Ink ink, float x, float y, Action<Ink> plan)
    {
        ink.Paint(Form.Box(x - 5, y - 34, x + 5, y + 6, 2), Palette.Walnut, Fine);
        ink.Sheet(new(new(x - 36, y - 84), new(x + 36, y - 80), new(x + 35, y - 22), new(x - 37, y - 26)), 0, Fine);
        // y - 53 is the mean height of the sheet's four corners, so 0, 0 is the middle of the
        // paper for the caller's plan.
        using var _ = ink.Posed(x, y - 53);
        plan(ink);
    }

    /// <summary>Mountains, woods and the rampart, all pale, so that the buildings stand out.</summary>
    private static void Surroundings(Ink ink, Sky sky)
    {
        sky.Paint(ink, 560, 5);
        // The line colour stays on the ink for whatever is painted next. It is mixed half with sky
        // for the mountains and a quarter for the wall, so that distance looks paler, and must be
        // set back at the end, or the yard would get pale outlines too.
        var line = ink.LineColor;
        ink.LineColor = Palette.Mix(line, Palette.Sky, 0.5f);
        Distance.Mountains(ink, 580, 340, Palette.Hex(0x9CAEB8), snow: true, 4);
        Distance.Hills(ink, 480, 26, Palette.Hex(0x8CA884), Palette.Hex(0x668A6C), 5, 0.8f, fertile: false, snow: false);
        ink.LineColor = Palette.Mix(line, Palette.Sky, 0.25f);
        Tone stone = Palette.Hex(0x94908E);
        // Battlements 46 wide with gaps of 32, from -10 to 2610 and so past both edges. Their feet
        // reach down to 546, where the wall, painted next from 540, covers them.
        for (int i = 0; i < 34; i++)
            ink.Paint(Form.Box(-10 + i * 78, 506, 36 + i * 78, 546, 3), stone.Lighter(0.15f), Fine);
        // Goes down to 650, lower than the upper edge of the meadow that Ground paints afterwards,
        // so no gap opens between the two.
        CutStone.Lay(ink, new(new(-20, 540), new(2580, 540), new(2580, 650), new(-20, 650)), stone, Bond.Ashlar, 28);
        for (int i = 0; i < 9; i++)
            Plants.Bush(ink, 130 + i * 290 + ink.Dice.Around(0, 80), 646, ink.Dice.Range(70, 120), Palette.Hex(0x62844E));
        ink.LineColor = line;
    }

    private static void Ground(Ink ink)
    {
        Tone grass = Palette.Hex(0x93A556), path = Palette.Hex(0xD8BC88);
        var meadow = Form.Blob(-20, 1460, -20, 1460, -20, 640, -20, 640, 1280, 626, 2580, 640, 2580, 640, 2580, 1460, 2580, 1460);
        ink.Paint(meadow, grass, Finish.Bare);
        // Carries the meadow on below the scene in the same colour. It begins at 1456, a little
        // above the meadow's end at 1460, so that they overlap.
        ink.Below(() => ink.Extend(meadow, Form.Box(-20, 1456, 2580, Foot), grass));
        ink.Cuts(new(20, 680, 2540, 1430), 80, 40, Palette.Fade(grass.Dark, 0.45f));
        Plants.Meadow(ink, new(20, 660, 2540, 1430), 160, grass, 20);
        // One outline serves for the worn edge, the path, the bounds of the cobbles and the join
        // with the road below. Its ends at 1080 and 1480 on the lower edge have to meet the
        // road's.
        var yard = Form.Blob(1080, 1460, 1080, 1460, 1060, 1330, 800, 1290, 420, 1280, 330, 1210, 480, 1140, 840, 1110, 1060, 1000,
            860, 920, 470, 950, 440, 890, 900, 820, 1140, 770, 1180, 690, 1400, 690, 1430, 770, 1700, 820, 2080, 840, 2110, 900,
            1740, 960, 1560, 1060, 1800, 1150, 2180, 1170, 2220, 1240, 1900, 1290, 1520, 1320, 1480, 1460, 1480, 1460);
        ink.Fill(yard.Grow(16).Wobble(4, 7, 60), Palette.Mix(grass.Base, path.Base, 0.45f));
        ink.Paint(yard.Wobble(2, 5, 50), path, Finish.Bare);
        using (ink.Within(yard))
            for (int i = 0; i < 420; i++)
            {
                // y is taken from the dice before x. Swapping them, or changing the count, shifts
                // the random numbers for what comes after.
                float y = ink.Dice.Range(690, 1440);
                Cobble(ink, ink.Dice.Range(360, 2200), y, path);
            }
        ink.Below(() =>
        {
            // Holds to the end of the block, so the cobbles, the grass and the bushes are cut off
            // above 1446 as well as the road.
            using var _ = ink.Within(Form.Box(-20, 1446, 2580, Foot));
            // The way out of the yard, towards the viewer. Its upper end is hidden, or its green edge would run across.
            var road = Form.Blob(1080, 1400, 1080, 1400, 1083, 1454, 1064, 1600, 960, 1900, 800, 2300, 640, Foot, 640, Foot, 1980, Foot,
                1980, Foot, 1780, 2300, 1610, 1900, 1500, 1600, 1480, 1454, 1496, 1400, 1496, 1400);
            ink.Fill(road.Grow(16).Wobble(4, 7, 60), Palette.Mix(grass.Base, path.Base, 0.45f));
            ink.Extend(yard, road.Wobble(2, 5, 50), path);
            using (ink.Within(road))
                for (int i = 0; i < 190; i++)
                    Cobble(ink, ink.Dice.Range(640, 1980), ink.Dice.Range(1466, Foot), path);
            ink.Cuts(new(20, 1480, 2540, Foot), 70, 60, Palette.Fade(grass.Dark, 0.45f));
            foreach (var (x, y, size) in new[] { (300f, 2010f, 420f), (2300f, 2030f, 460f) })
                Plants.Bush(ink, x, y, size, Palette.Hex(0x55783F));
        });
    }

    private static void Cobble(Ink ink, float x, float y, Tone path)
    {
        // Perspective: the factor grows from 0.44 at y = 690 to 1.43 at 1440, so a radius is about
        // 4 at the least far away and 24 at the most in front. On the road below the scene it goes
        // on growing.
        float r = ink.Dice.Range(9, 17) * (0.4f + (y - 660) / 760);
        ink.Fill(Form.Oval(x, y, r * 1.25f, r * 0.62f, 0.2f).Move(1, 3), Palette.Fade(path.Dark, 0.4f));
        ink.Fill(Form.Oval(x, y, r * 1.25f, r * 0.62f, 0.2f),
            Palette.Mix(path.Base, ink.Dice.Chance(0.5f) ? path.Light : Palette.Stone, 0.35f));
    }

    /// <summary>
    /// Lights the yard by day and also each plot, the garrison and the labourers. The places are in
    /// yard coordinates, so a change here reaches all of them alike.
    /// </summary>
    private static void Sun(LightMap light)
    {
        light.Lamp(760, 40, 1700, Palette.Hex(0xB89A68), 0.35f);
        light.Lamp(1290, 960, 950, Palette.Hex(0x9C8058), 0.34f, 0.5f);
    }

    /// <summary>A fortress without people is a ruin with a good roof. They come when it is built, so they have a picture of their own.</summary>
    public static SKImage Garrison() => Studio.Layer(GarrisonArea, 4, Ambient, People, Sun);

    /// <summary>Until they have quarters, the labourers live in the yard.</summary>
    public static SKImage Labourers() => Studio.Layer(Builders.Area, 5, Ambient, Builders.Paint, Sun);

    private static void People(Ink ink)
    {
        // The index is handed to Recruit.Of and also turns the fifth warrior, alone on the right,
        // to face the others. Mage and scout are painted afterwards because they stand nearer, at
        // 900 and 916.
        foreach (var (i, (x, y)) in new[] { (790f, 872f), (850, 886), (910, 872), (1016, 870), (1436, 870) }.Index())
            Recruit.Of(HeroClass.Warrior, 0, i).Place(ink, "stand", x, y, 150, facesRight: i < 4);
        Recruit.Of(HeroClass.Mage, 0).Place(ink, "cheer", 1250, 900, 150, true);
        Recruit.Of(HeroClass.Scout, 0).Place(ink, "ready", 1110, 916, 150, true);
    }
}

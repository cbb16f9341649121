/*
 * Finds the ornament that stands for an epic or legendary thing and returns it as a delegate. Of
 * looks in Legends from number 100 up and in Epics below that, and gives null where a row is
 * absent, a place is empty or the number falls outside the row. The entries are the small painters
 * further down, or painters from elsewhere that Emblem, Standing and Worn have bound and brought
 * to motif size. Nothing is drawn until the caller runs the delegate with its own Ink, whose pose
 * decides where 0, 0 lies.
 */
namespace VantorGames.Art.Items;

/// <summary>What the name of an epic or legendary thing speaks of, as an ornament of about 200 units round 0, 0.</summary>
internal static class Motifs
{
    /// <summary>
    /// Of subtracts these to get a place in a table, so the order of the entries is tied to the
    /// picture numbers. Weapon 53 of hero 1 is place 3 of its row, Leaves; 108 is place 8 of the
    /// legends and wraps round to Sun. Numbers under 50 or from 69 to 99 miss the 19 places of a
    /// row and give null. Clothes have no 59 and 60, so their rows hold null at places 9 and 10;
    /// without these the later entries would shift.
    /// </summary>
    private const int FirstEpic = 50, FirstLegend = 100;

    /// <summary>
    /// Shared by the painted bodies of the ornaments so that they look alike whichever one a thing
    /// gets.
    /// </summary>
    private static readonly Finish Mass = new(5, 14, 4, 0);

    /// <summary>The eight legends are the same for every slot: sun, ice, ember, jade, dream, moon, blood and night.</summary>
    private static readonly Action<Ink>[] Legends = [Sun, Ice, Fire, Leaves, Cloud, Moon, Heart, Star];

    /// <summary>The epic things of a type and calling, in the order of their names.</summary>
    private static readonly Dictionary<(int Type, int Hero), Action<Ink>?[]> Epics = new()
    {
        [(1, 1)] =
        [
            Standing(Belongings.Scroll), Ice, Standing(Belongings.Door), Leaves, Emblem(Sign.Gold), Standing(Belongings.Wool),
            Standing(Belongings.Tooth), Ice, Emblem(Sign.Bell), Moon, Star, Standing(Belongings.Weight), Emblem(Sign.Constitution), Heart, null,
            Standing(Belongings.Mug), Standing(Belongings.Balance), Fire, Emblem(Sign.Raid)
        ],
        [(1, 3)] =
        [
            Leaves, Ice, Fire, Emblem(Sign.Bard), Sun, Standing(Belongings.Balance), Heart, Emblem(Sign.Mail), Fire, Leaves, Moon, null,
            Standing(Belongings.Apple), Cloud, Emblem(Sign.Mail), Leaves, Sun, Emblem(Sign.Hourglass), Emblem(Sign.Bard)
        ],
        [(2, 1)] =
        [
            Standing(Belongings.Mug), Ice, Fire, Leaves, Standing(Belongings.Books), Emblem(Sign.Wheel), Worn(Hats.Crown), Worn(Hats.TopHat), Fire,
            Standing(Belongings.Flowers), Emblem(Sign.HallOfFame), Standing(Belongings.Scissors), Standing(Belongings.Candlestick), Leaves,
            Standing(Belongings.Tombstone), Emblem(Sign.Dice), Standing(Belongings.Wool), Heart, Emblem(Sign.Lock)
        ],
        [(3, 1)] =
        [
            Standing(Belongings.Mug), Standing(Belongings.Anchor), Fire, Worn(Hats.Crown), Emblem(Sign.Mail), Standing(Belongings.Banner),
            Emblem(Sign.Bard), Ice, Standing(Belongings.Broom), null, null, Standing(Belongings.Wool), Moon, Standing(Belongings.Tooth),
            Standing(Belongings.Cauldron), Leaves, Sun, Heart, Worn(Hats.Laurel)
        ],
        [(3, 2)] =
        [
            Worn(Hats.Mortarboard), Cloud, Standing(Belongings.Wool), Emblem(Sign.MagicShop), Worn(Hats.Mitre), Emblem(Sign.Key), Heart,
            Standing(Belongings.Umbrella), Moon, null, null, Leaves, Star, Fire, Emblem(Sign.Hourglass), Standing(Belongings.Cauldron),
            Emblem(Sign.Mushroom), Worn(Hats.TopHat), Standing(Belongings.Balance)
        ],
        [(3, 3)] =
        [
            Cloud, Standing(Belongings.Barrel), Fire, Standing(Belongings.Lantern), Standing(Belongings.Scroll), Standing(Belongings.Moneybag),
            Standing(Belongings.Teddy), Ice, Emblem(Sign.Key), null, null, Leaves, Emblem(Sign.Mail), Worn(Hats.Bicorne),
            Standing(Belongings.Flowers), Emblem(Sign.Soul), Emblem(Sign.Egg), Standing(Belongings.Apple), Emblem(Sign.Search)
        ],
        [(4, 1)] =
        [
            Star, Standing(Belongings.Anchor), Fire, Emblem(Sign.Mushroom), Cloud, Standing(Belongings.Drum), Ice, null, Fire, null, null,
            Standing(Belongings.Flowers), Standing(Belongings.Barrel), Moon, Ice, Standing(Belongings.Broom), Worn(Hats.Crown), Emblem(Sign.Gold),
            null
        ],
        [(5, 1)] =
        [
            Star, Standing(Belongings.Anchor), Fire, Leaves, Emblem(Sign.Gold), Heart, Standing(Belongings.Teddy), Ice, Emblem(Sign.Bard), null,
            null, Emblem(Sign.Bard), Sun, Moon, Standing(Belongings.Scissors), Ice, Fire, Standing(Belongings.Flowers),
            Standing(Belongings.Barrel)
        ],
        [(7, 1)] =
        [
            null, Standing(Belongings.Anchor), Fire, Emblem(Sign.Luck), Standing(Belongings.Balance), Emblem(Sign.HallOfFame), Emblem(Sign.Mail),
            Moon, Standing(Belongings.Pickaxe), null, null, Leaves, Standing(Belongings.Moneybag), Standing(Belongings.Scroll), Emblem(Sign.Raid),
            Emblem(Sign.Honour), Sun, null, Heart
        ],
        [(9, 1)] =
        [
            null, Standing(Belongings.Bell), Fire, null, Sun, Standing(Belongings.Apple), Emblem(Sign.Raid), null, null, Emblem(Sign.MagicShop),
            Emblem(Sign.Dice), null, Worn(Hats.Tiara), Ice, Emblem(Sign.Mushroom), Worn(Hats.Crown), null, Leaves, Worn(Hats.PlumedHelm)
        ]
    };

    /// <summary>Only weapons and armour have other names for every calling.</summary>
    public static Action<Ink>? Of(int type, int hero, int index) => index >= FirstLegend
        ? Legends[(index - FirstLegend) % Legends.Length]
        : Epics.GetValueOrDefault((type, type is 1 or 3 ? hero : 1))?.ElementAtOrDefault(index - FirstEpic);

    /// <summary>
    /// The sign is bound when the table is built and drawn only when the delegate runs. Sundries
    /// passes 420 to 460 in the place of this 220 for a sign that fills a whole picture.
    /// </summary>
    private static Action<Ink> Emblem(Sign sign) => ink => GameIcon.On(ink, sign, 0, 0, 220);

    /// <summary>
    /// Moves the origin down to 96 and shrinks the thing, so that a drawing that rises from its own
    /// 0, 0 comes to lie round the middle of the motif.
    /// </summary>
    private static Action<Ink> Standing(Action<Ink> thing) => ink =>
    {
        // The pose lasts until the delegate returns, so the thing is drawn under it and the
        // caller's ink gets its old pose back.
        using var _ = ink.Posed(0, 96, 0, 0.9f, 0.8f);
        thing(ink);
    };

    /// <summary>
    /// Like Standing, but with a smaller shift and an enlargement of 1.2, as a hat alone has to
    /// fill the motif.
    /// </summary>
    private static Action<Ink> Worn(Action<Ink> hat) => ink =>
    {
        using var _ = ink.Posed(0, 64, 0, 1.2f);
        hat(ink);
    };

    /// <summary>
    /// The smaller disc covers the middle of the tufted one and leaves its rays and a rim of 12
    /// units; the face must come last or the disc would hide it.
    /// </summary>
    private static void Sun(Ink ink)
    {
        ink.Paint(Form.Oval(0, 0, 76, 76).Tufts(1, 40, 34), Palette.Ember, Mass);
        ink.Paint(Form.Oval(0, 0, 64, 64), Palette.Candle, Mass);
        Dozing(ink);
    }

    private static void Ice(Ink ink)
    {
        // From the outside to the middle, so that the inner crystals overlap the outer ones. For
        // -2 the gem lies at -72, 38 with size 24, for 0 at 0, -6 with size 34; odd places, -1
        // included, take the second colour.
        foreach (int i in new[] { -2, 2, -1, 1, 0 })
            ink.Gem(i * 36, Math.Abs(i) * 22 - 6, 34 - Math.Abs(i) * 5, i % 2 == 0 ? Palette.Arcane : Palette.Moon, 3, i * 20);
    }

    private static void Fire(Ink ink) => ink.Flames(0, 90, 170, 200);

    private static void Leaves(Ink ink)
    {
        // Again the outer ones first, so that the upright leaf ends on top. Leaves fan out by 38
        // degrees each and shrink from 1 over 0.86 to 0.72.
        foreach (int i in new[] { -2, 2, -1, 1, 0 })
        {
            // Declared inside the loop body, so each pose ends with its turn; otherwise the turns
            // and scales would pile up from leaf to leaf.
            using var _ = ink.Posed(0, 66, i * 38, 1 - Math.Abs(i) * 0.14f);
            ink.Paint(Form.Blob(0, 0, 0, 0, -38, -84, 0, -166, 0, -166, 38, -84), i % 2 == 0 ? Palette.Fel : Palette.Leaf, Mass);
            ink.Stroke(Form.Line(0, -10, 0, -136), 5, Palette.Fir);
        }
        // Painted after the loop in the motif's own space, to cover the point at 0, 66 where the
        // feet of the leaves meet.
        ink.Gem(0, 58, 27, Palette.Brick);
    }

    private static void Cloud(Ink ink)
    {
        ink.Paint(Form.Oval(0, 6, 88, 60).Tufts(2, 62, 20, round: true), Palette.Mix(Palette.Witch, Palette.Cream, 0.65f), Mass);
        Dozing(ink);
    }

    private static void Moon(Ink ink)
    {
        // The two horns, 40, -98 and 70, 74, are given twice, as are the pointed ends of the other
        // blobs here; move both copies together. The gem then sits in the hollow between them.
        ink.Paint(Form.Blob(40, -98, 40, -98, -56, -74, -88, 10, -36, 88, 70, 74, 70, 74, -4, 44, -18, -24), Palette.Candle, Mass);
        ink.Gem(42, -8, 30, Palette.Arcane);
    }

    private static void Heart(Ink ink)
    {
        // The lower tip and the notch between the lobes are the doubled points.
        ink.Paint(Form.Blob(0, 96, 0, 96, -90, -10, -58, -78, 0, -44, 0, -44, 58, -78, 90, -10), Palette.Brick, Mass);
        ink.Fill(Form.Oval(-50, -34, 15, 21), Palette.Fade(Palette.Cream, 0.8f));
    }

    private static void Star(Ink ink)
    {
        ink.Paint(Form.Poly(0, -110, 26, -26, 96, 0, 26, 26, 0, 110, -26, 26, -96, 0, -26, -26), Palette.Cream, Mass);
        ink.Gem(0, 0, 27, Palette.Royal);
    }

    /// <summary>
    /// The face that Sun and Cloud share, drawn on top of their finished bodies. The middle of each
    /// eye line lies 10 units below its ends, which makes the lids look closed.
    /// </summary>
    private static void Dozing(Ink ink)
    {
        foreach (float x in new[] { -26f, 26f })
            ink.Stroke(Form.Line(x - 15, -10, x, 0, x + 15, -10), 7, null, 0.7f, 0.7f);
        ink.Stroke(Form.Line(-20, 24, 0, 36, 22, 22), 7, null, 0.7f, 0.7f);
    }
}

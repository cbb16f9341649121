/*
 * Turns an asset name into a picture for the masters in its table and, on stage, for other
 * monsters too. Find parses the name and picks a route: a commoner in costume, a belonging by
 * itself, or a master. An unbeaten master on stage goes through OnStage and InGlory, otherwise
 * straight to Alone. InGlory itself ends in Alone, so both views share one body painter. The table
 * is built once and only read afterwards.
 */
using static VantorGames.Art.Monsters.Belongings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// The monsters as the legendary dungeon shows them ("monsters_dot/m5045_dot"): commoners with more pixels, and the masters of the floors
/// half as wide again, in their glory and between their belongings. Anywhere else a master is square, like all monsters.
/// </summary>
internal sealed class BossFamily : IFamily
{
    /// <summary>
    /// InDungeon is matched as a prefix, so "monsters_dot/m5045_dot" counts, while Gallery has to
    /// match whole.
    /// </summary>
    private const string InDungeon = "monsters_dot", Gallery = "dot/bosses";
    private const int Square = 720, Commoner = 1240, Height = 1240, Width = Height * 3 / 2;
    /// <summary>
    /// A figure is laid out 512 units wide and the stage 768, which leaves (768 - 512) / 2 = 128 on
    /// either side. The stage picture is 1860 by 1240 pixels, and 1860 / 768 and 1240 / 512 both
    /// give about 2.42, so these numbers have to change together.
    /// </summary>
    private const float Design = 768, Beside = (Design - 512) / 2;

    private sealed record Boss(Body Body, Action<Ink> Left, Action<Ink> Right, Action<Ink, SKColor> Glory, SKColor Colour);

    /// <summary>
    /// These have to stand above the table: static fields are initialised in the order they are
    /// written, and a table built first would copy empty colours.
    /// </summary>
    private static readonly SKColor Pink = Palette.Hex(0xF080B0), Fire = Palette.Ember, Gold = Palette.Candle, Ice = Palette.Arcane,
        Violet = Palette.Witch, Green = Palette.Fel;

    /// <summary>
    /// Contents lists each key, so a new row is enough to announce a master. A number given twice
    /// does not throw; the later row silently replaces the earlier one.
    /// </summary>
    private static readonly Dictionary<int, Boss> All = new()
    {
        [5045] = new(SweetMasters.Crumble, Clutter.Cookies, Cauldron, Glories.Peppermint, Violet),
        [5072] = new(SweetMasters.Liquorice, Clutter.Cane, Clutter.Lollipop, Glories.Peppermint, Pink),
        [5044] = new(SweetMasters.Queen, Tooth, Clutter.Gumdrops, Glories.Peppermint, Gold),
        [5073] = new(Tyrants.Oven, Logs, Clutter.Cookies, Glories.Peppermint, Fire),
        [5142] = new(SweetMasters.ToffeeHound, Apple, Clutter.Cookies, Glories.Peppermint, Ice),
        [5144] = new(SweetMasters.Gummy, Clutter.Gumdrops, Clutter.Lollipop, Glories.Peppermint, Pink),
        [5146] = new(SweetMasters.Marquis, Teacup, Mirror, Glories.Peppermint, Pink),
        [5148] = new(SweetMasters.OldWoman, Cauldron, Broom, Glories.Peppermint, Fire),

        [5141] = new(MineMasters.Foreman, Pickaxe, Clock, Glories.Geode, Gold),
        [5143] = new(MineMasters.Drowned, Anchor, Bucket, Glories.Geode, Green),
        [5145] = new(MineMasters.Vein, Crystals, Crystals, Glories.Geode, Pink),
        [5147] = new(Tyrants.Heart, Moneybag, Crystals, Glories.Geode, Fire),
        [5214] = new(Tyrants.Canary, Lantern, Pickaxe, Glories.Geode, Gold),
        [5215] = new(MineMasters.Pump, Bucket, Cog, Glories.Geode, Fire),
        [5216] = new(MineMasters.Digger, Pickaxe, Bomb, Glories.Geode, Gold),
        [5217] = new(MineMasters.King, Moneybag, Trophy, Glories.Geode, Gold),

        [5159] = new(Tyrants.HatStand, Clutter.HatPile, Umbrella, Glories.Orrery, Violet),
        [5160] = new(TowerMasters.Librarian, Books, Ladder, Glories.Orrery, Gold),
        [5172] = new(TowerMasters.Gardener, Bucket, Flowers, Glories.Orrery, Violet),
        [5168] = new(TowerMasters.Reflection, Mirror, Potion, Glories.Orrery, Ice),
        [5226] = new(Tyrants.Hat, Clutter.HatPile, Mirror, Glories.Orrery, Violet),
        [5227] = new(TowerMasters.Index, Books, Scroll, Glories.Orrery, Gold),
        [5228] = new(TowerMasters.Compost, Clutter.Snapper, Bucket, Glories.Orrery, Violet),
        [5229] = new(TowerMasters.Mind, Hourglass, Spyglass, Glories.Orrery, Ice),

        [5197] = new(PartyMasters.UmbrellaKing, Clutter.HatPile, Moneybag, Glories.Rosette, Gold),
        [5198] = new(Tyrants.Conga, Drum, Tuba, Glories.Rosette, Pink),
        [5199] = new(PartyMasters.Buffet, Roast, Mug, Glories.Rosette, Pink),
        [5200] = new(PartyMasters.Child, Present, Drum, Glories.Rosette, Ice),
        [5236] = new(PartyMasters.CloakroomLady, Laundry, Clutter.HatPile, Glories.Rosette, Green),
        [5237] = new(PartyMasters.DanceMaster, Lute, Flowers, Glories.Rosette, Pink),
        [5238] = new(PartyMasters.Caterer, Cauldron, Roast, Glories.Rosette, Ice),
        [5239] = new(PartyMasters.Cake, Present, Balloons, Glories.Rosette, Gold),
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Gallery, All.Keys.Select(MonsterName.Of))];

    /// <summary>
    /// Gives null when the name does not parse, and for a commoner asked for off stage.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset)
    {
        if (MonsterName.Parse(asset) is not { } name)
            return null;
        bool isOnStage = bundle == Gallery || bundle.StartsWith(InDungeon, StringComparison.Ordinal);
        if (!All.ContainsKey(name.Number))
            return isOnStage ? Picture.Square(asset.Size ?? Commoner, size => Costume.Render(name, size, outline: 3.6f)) : null;
        // Their belongings are part of their glory.
        if (name.IsProp)
            return Picture.Square(asset.Size ?? Square, size => Costume.RenderProp(name.Number, size));
        // A beaten master is square even in the dungeon. The staged picture has a fixed size and
        // ignores asset.Size, which the square ones follow.
        return isOnStage && !name.IsBeaten
            ? OnStage(name.Number, name.Mood)
            : Picture.Square(asset.Size ?? Square, size => name.Render(size, name.Number, 6, ink => Alone(ink, name)));
    }

    /// <summary>
    /// The number needs a row in the table, or the lookup in InGlory throws when the picture is
    /// painted.
    /// </summary>
    public static Picture OnStage(int number, Mood mood) =>
        new(Width, Height, () => Studio.Figure(Width, Height, number, ink => InGlory(ink, new(number, mood)), Design, 3.4f));

    private static void Alone(Ink ink, MonsterName name, float spare = 0)
    {
        var role = new Role(name.Number, IsBoss: true);
        var beast = new Beast(0, name.Mood, new Dice(name.Number)) { Temper = role.Temper, IsBeaten = name.IsBeaten };
        Costume.Paint(ink, role, All[name.Number].Body, beast, spare);
    }

    /// <summary>
    /// Painted from back to front, so the master overlaps his disc and belongings. The belongings
    /// stand 90 units from either edge, at x = 90 and 768 - 90 = 678, and the master is moved 128
    /// to the right to stand in the middle.
    /// </summary>
    private static void InGlory(Ink ink, MonsterName name)
    {
        var boss = All[name.Number];
        using (ink.Posed(Design / 2, 250))
            boss.Glory(ink, boss.Colour);
        Features.Put(ink, AtRest.Of(boss.Left), 90, 440, 0.66f);
        Features.Put(ink, AtRest.Of(boss.Right), Design - 90, 440, 0.66f);
        using (ink.Posed(Beside, 0))
            Alone(ink, name, Beside);
    }
}

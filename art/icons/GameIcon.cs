namespace VantorGames.Art.Icons;

/// <summary>All small signs of the user interface. One object each, at most three colours, readable at 40 pixels.</summary>
internal enum Sign
{
    // sections of the menu
    Tavern, Arena, WeaponShop, MagicShop, Stable, Dungeons, Fortress, Mail, Guild, HallOfFame, Wheel, Dealer, Town,
    // what a player owns and earns
    Gold, Silver, Mushroom, Hourglass, LuckyCoin, Wood, Stone, Soul, Experience, Honour, Key, Egg, Mirror, Metal, Splinter, Level, Album,
    // what a player does
    Close, Previous, Next, Back, Chat, Options, Help, Leave, Search, Write, Bin, Reply, Pin, Lock, Check, Dice, Info, Compare,
    Backpack, Chest, Swap, Plus, Minus, Speed, Skip, Renew, Female, Male, Friend, Ignore, Clock, Warning, World, Brush, Sell, Save, List,
    Language, Sound, Bell,
    // fighting
    Attack, Defend, Raid, Catapult, Portal, Hammer, Soldier, Archer, Mage,
    // the numbers of a hero
    Strength, Dexterity, Intelligence, Constitution, Luck, Damage, Armour, Evasion, Resistance, Critical, Life,
    // callings
    Warrior, Wizard, Scout, Assassin, BattleMage, Berserker, DemonHunter, Druid, Bard,
    // people and places that the menu has no room for
    Hero, Pet, Cups, Guard, Toilet, Witch, Smithy, Lure, Gem, Workshop, Calendar, Flag, Statistics, Video, Fruit, Tournament, Ticket, FruitBasket,
    OpenLetter, Members, News
}

/// <summary>Paints signs on a 128-unit ground. Lines are thicker than on pictures, since signs are seen at a third of that size.</summary>
internal static partial class GameIcon
{
    private static readonly Finish Large = new(3.6f, 9, 2.8f, 0), Part = new(3.2f, 6, 2, 0), Tiny = new(2.8f, 3, 0, 0);

    public static SKImage Render(Sign sign, int size) => Studio.Sign(size, (int)sign + 11, ink => Paint(ink, sign));

    /// <summary>The sign as a thing on a stage, with a line like those of all that stands there.</summary>
    public static SKImage RenderThing(Sign sign, int size) => Studio.Sign(size, (int)sign + 11, ink => Paint(ink, sign), outline: 1.2f);

    /// <summary>The sign as a part of a larger picture, for instance on the board above a shop door.</summary>
    internal static void On(Ink ink, Sign sign, float x, float y, float size)
    {
        using var _ = ink.Posed(x - size / 2, y - size / 2, 0, size / 128);
        Paint(ink, sign);
    }

    private static void Paint(Ink ink, Sign sign)
    {
        using var _ = ink.Posed(64, 64, 0, 0.93f);
        using var room = ink.Posed(-64, -64);
        if (sign <= Sign.Town)
            Section(ink, sign);
        else if (sign <= Sign.Album)
            Resource(ink, sign);
        else if (sign <= Sign.Bell)
            Action(ink, sign);
        else if (sign <= Sign.Mage)
            Battle(ink, sign);
        else if (sign <= Sign.Life)
            Number(ink, sign);
        else if (sign <= Sign.Bard)
            Calling(ink, sign);
        else
            People(ink, sign);
    }

    /// <summary>A sword that stands upright on its point of balance at 0, 0; about 110 units long.</summary>
    private static void Sword(Ink ink, Tone metal, Tone hilt, float length = 66)
    {
        ink.Paint(Form.Blob(-9, 18, -9, 18, -9, 18 - length, -9, 18 - length, 0, 4 - length, 0, 4 - length, 9, 18 - length, 9, 18 - length, 9, 18,
            9, 18), metal, Part);
        ink.Fill(Form.Poly(0, 6 - length, 8, 18 - length, 8, 17, 0, 17), Palette.Fade(metal.Dark, 0.7f));
        ink.Paint(Form.Box(-5, 22, 5, 44, 2), Palette.Leather, Tiny);
        ink.Paint(Form.Box(-20, 15, 20, 25, 4), hilt, Part);
        ink.Paint(Form.Oval(0, 46, 7.5f, 7), hilt, Tiny);
    }

    private static void Coin(Ink ink, float x, float y, float radius, Tone metal)
    {
        ink.Paint(Form.Oval(x, y, radius, radius), metal, new(3.6f, radius * 0.24f, radius * 0.08f, 0));
        ink.Contour(Form.Oval(x, y, radius * 0.7f, radius * 0.7f), 2.6f, Palette.Fade(metal.Dark, 0.95f));
    }

    private static void Star(Ink ink, float x, float y, float radius, Tone tone, Finish finish, int points = 5, float inner = 0.46f)
    {
        var xy = new float[points * 4];
        for (int i = 0; i < points * 2; i++)
        {
            var (s, c) = MathF.SinCos(-MathF.PI / 2 + i * MathF.PI / points);
            float r = i % 2 == 0 ? radius : radius * inner;
            (xy[2 * i], xy[2 * i + 1]) = (x + c * r, y + s * r);
        }
        ink.Paint(Form.Poly(xy), tone, finish);
    }

    private static Form ShieldForm(float x, float y, float w, float h) =>
        Form.Blob(x - w, y - h * 0.82f, x - w, y - h * 0.82f, x, y - h, x + w, y - h * 0.82f,
        x + w, y - h * 0.82f, x + w * 0.94f, y + h * 0.2f, x, y + h, x, y + h, x - w * 0.94f, y + h * 0.2f);

    public static Form HeartForm(float x, float y, float r) =>
        Form.Blob(x, y + r, x, y + r, x - r * 0.98f, y + r * 0.04f, x - r * 0.92f, y - r * 0.7f,
        x - r * 0.36f, y - r * 0.86f, x, y - r * 0.4f, x, y - r * 0.4f, x + r * 0.36f, y - r * 0.86f, x + r * 0.92f, y - r * 0.7f, x + r * 0.98f,
        y + r * 0.04f);

    private static void Toadstool(Ink ink, float x, float y, float size)
    {
        float s = size / 100;
        ink.Paint(Form.Blob(x - 15 * s, y - 44 * s, x + 15 * s, y - 44 * s, x + 17 * s, y - 20 * s, x + 25 * s, y, x, y + 5 * s,
            x - 25 * s, y, x - 17 * s, y - 20 * s), Palette.Linen, new(3.4f, 9 * s, 2, 0));
        var cap = Form.Blob(x - 52 * s, y - 40 * s, x - 44 * s, y - 74 * s, x, y - 99 * s, x + 44 * s, y - 74 * s, x + 52 * s, y - 40 * s, x + 30 * s,
            y - 33 * s, x, y - 30 * s, x - 30 * s, y - 33 * s);
        ink.Paint(cap, Palette.Hex(0xC9482F), new(3.6f, 12 * s, 3, 0));
        using (ink.Within(cap))
            foreach (var (dx, dy, r) in new[]
            {
                (-24f, -62f, 10f), (6f, -82f, 9f), (26f, -56f, 9f), (-2f, -50f, 7f), (-46f, -42f, 6f), (48f, -40f, 6f)
            })
                ink.Fill(Form.Oval(x + dx * s, y + dy * s, r * s, r * 0.84f * s), Palette.Cream);
    }

    /// <summary>A fat arrow that points to the right of the present pose.</summary>
    private static Form ArrowForm(float length, float width) =>
        Form.Poly(-length, -width * 0.42f, 0, -width * 0.42f, 0, -width, length, 0, 0, width, 0,
        width * 0.42f, -length, width * 0.42f);
}

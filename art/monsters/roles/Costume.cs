namespace VantorGames.Art.Monsters;

/// <summary>Paints a monster in its role: under its hat, beside its belongings, and a boss a third larger and in a mantle.</summary>
internal static class Costume
{
    private const float Ground = 482, BesideProp = 0.73f, Alone = 0.78f, Boss = 0.98f, Margin = 12;
    /// <summary>People are slighter than beasts, and are painted larger for it.</summary>
    private const float Slight = 1.1f;

    /// <summary>Where a hat sits: the middle of the brow, the size of the hat, and its tilt in degrees.</summary>
    private readonly record struct Brow(float X, float Y, float Size, float Tilt = 4);

    /// <summary>Who plays itself shares its body with its relations, and is built as tall, slim or stout as its variant says.</summary>
    private static readonly (float Width, float Height, float Lean)[] Builds = [(1, 1, 0), (0.88f, 1.13f, 0.1f), (1.08f, 0.86f, -0.05f)];

    private static readonly Dictionary<Body, Brow> Brows = new()
    {
        [Animals.Wolf] = new(226, 82, 0.85f), [Animals.Bear] = new(226, 66, 1), [Animals.Boar] = new(190, 190, 0.95f, -6),
        [Animals.Rat] = new(236, 116, 0.85f), [Animals.Toad] = new(240, 104, 1), [Animals.Spider] = new(208, 196, 1),
        [Animals.Snake] = new(194, 70, 0.95f), [Animals.Vulture] = new(230, 54, 0.8f), [Brutes.Ogre] = new(190, 80, 0.95f, 0),
        [Brutes.Troll] = new(198, 94, 1), [Brutes.Cyclops] = new(238, 52, 0.9f), [Brutes.Bull] = new(198, 104, 0.9f, -4),
        [Folk.Goblin] = new(242, 106, 1.2f, 0), [Folk.Hag] = new(228, 102, 1.05f, 0), [Folk.Yeti] = new(242, 104, 1.1f),
        [Folk.Crab] = new(250, 122, 1.05f), [Folk.Snail] = new(168, 146, 0.65f), [Folk.Clockwork] = new(252, 60, 1.05f, 0),
        [Folk.Bat] = new(262, 172, 1.1f), [Folk.Kraken] = new(264, 98, 1.25f), [Oddities.Slime] = new(256, 136, 1.2f),
        [Oddities.Toadstool] = new(256, 62, 1.1f), [Oddities.Treant] = new(264, 104, 1.2f), [Oddities.Golem] = new(256, 84, 1),
        [Oddities.Flytrap] = new(250, 52, 1), [Oddities.Mimic] = new(260, 52, 1.1f, -4), [Oddities.Scarecrow] = new(262, 66, 1.15f),
        [Oddities.Soup] = new(250, 80, 1.1f), [Spirits.Imp] = new(244, 86, 1), [Spirits.Dragon] = new(238, 76, 0.9f),
        [Spirits.Blaze] = new(260, 256, 1.2f), [Spirits.Grimoire] = new(256, 72, 1.15f, -4), [Spirits.Armour] = new(248, 62, 1.05f),
        [Spirits.Watcher] = new(262, 112, 1.2f), [Spirits.Cake] = new(262, 170, 1.2f), [Undead.Skeleton] = new(232, 52, 0.9f),
        [Undead.Zombie] = new(232, 52, 0.88f, -10), [Undead.Ghost] = new(252, 78, 1.2f), [Undead.Mummy] = new(238, 66, 0.98f),
        [Farmyard.Hare] = new(238, 112, 0.9f), [Farmyard.Goose] = new(192, 56, 0.65f), [Farmyard.Ram] = new(156, 186, 0.8f),
        [Myths.Gargoyle] = new(250, 120, 1), [Myths.Harpy] = new(256, 106, 1.05f), [Rogues.Vampire] = new(252, 98, 1.05f),
        [Waters.Walrus] = new(226, 92, 1.1f), [Waters.Crocodile] = new(250, 58, 0.8f), [Waters.Turtle] = new(134, 160, 0.8f),
        [Crawlers.Beetle] = new(196, 150, 0.9f), [Household.Teapot] = new(256, 170, 1)
    };

    public static SKImage Render(MonsterName name, int size, float outline = 6)
    {
        var role = Roles.Of(name.Number);
        if (name.IsAlone)
            role = role with { Prop = null };
        return name.Render(size, Bestiary.SeedOf(name.Number), outline, ink =>
        {
            var (usualBody, beast) = Bestiary.Of(name.Number, name.Mood);
            beast = beast with { Variant = role.Variant ?? beast.Variant, Hat = role.Hat, Heads = role.Heads, Temper = role.Temper };
            Paint(ink, role, role.Body ?? usualBody, beast with { IsBeaten = name.IsBeaten });
        });
    }

    /// <summary>Only its belongings, where its feet would be. The picture of a monster that has none is empty.</summary>
    public static SKImage RenderProp(int number, int size) => Studio.Figure(size, Bestiary.SeedOf(number), ink =>
    {
        if (Roles.Of(number).Prop is not { } prop)
            return;
        using var _ = ink.Posed(254, Ground - 6, 0, 0.8f);
        ink.CastShadow(4, -4, 90, 14, 0.5f);
        prop(ink);
    }, 512, 6);

    /// <param name="spare">Room beside the square, on each side, in a picture that is wider.</param>
    public static void Paint(Ink ink, Role role, Body body, Beast beast, float spare = 0)
    {
        // It is measured calm, so that it keeps its size and place when its mood changes.
        var calm = beast with { Mood = Mood.Calm, IsBeaten = false, Dice = new(role.Number) };
        var reach = Extent.Of(role.Number, draft => Dressed(draft, role, body, calm));
        float left = Margin - spare, right = 512 - Margin + spare;
        float wanted = role.IsBoss ? Boss : (role.Prop is null ? Alone : BesideProp) * (body.Target is Person ? Slight : 1);
        float tallest = Math.Min((Ground - 6 - Margin) / (470 - reach.Top), (512 - 2 * Margin) / reach.Height);
        float scale = Math.Min(wanted, Math.Min((right - left) / reach.Width, tallest));
        float x = Math.Min(role.IsBoss || role.Prop is null ? 254 : 300, right - (reach.Right - 256) * scale);
        x = Math.Max(x, left + (256 - reach.Left) * scale);
        using (ink.Posed(x, Math.Min(Ground - 6, 512 - Margin - (reach.Bottom - 470) * scale), 0, scale))
        using (ink.Posed(-256, -470))
            Dressed(ink, role, body, beast);
        if (role.Prop is null)
            return;
        using var _ = ink.Posed(role.IsBoss ? 90 : 108, Ground, 0, role.IsBoss ? 0.72f : 0.9f);
        ink.CastShadow(4, -4, 90, 14, 0.5f);
        role.Prop(ink);
    }

    private static void Dressed(Ink ink, Role role, Body body, Beast beast)
    {
        var build = Builds[role.Body is null ? beast.Variant % Builds.Length : 0];
        using var _ = ink.Bent(p => new(256 + (p.X - 256) * build.Width - (470 - p.Y) * build.Lean, 470 - (470 - p.Y) * build.Height));
        // A body without a brow in the table puts its hats on by itself.
        bool hasBrow = Brows.TryGetValue(body, out var brow);
        if (role.IsBoss && hasBrow)
            Mantle(ink, beast, Math.Max(190, brow.Y + 60));
        body(ink, beast);
        if (hasBrow)
            Features.Put(ink, role.Hat, brow.X, brow.Y, brow.Size, brow.Tilt);
    }

    private static void Mantle(Ink ink, Beast beast, float shoulders)
    {
        Tone cloth = beast.Dice.Pick(Palette.Wine, Palette.Royal, Palette.Plum, Palette.Brick);
        var mantle = Form.Blob(170, shoulders, 350, shoulders - 14, 440, 310, 500, 452, 500, 452, 400, 446, 280, 458, 150, 446, 56, 452, 56, 452,
            110, 310);
        ink.Paint(mantle, cloth, new(6, 30, 6, 0.5f));
        ink.Strands(Form.Line(170, shoulders + 20, 124, 340, 90, 440), Form.Line(360, shoulders + 20, 424, 330, 468, 440), 9, 8, cloth.Dark);
        ink.Paint(Form.Ribbon(Form.Line(54, 450, 150, 444, 280, 454, 400, 444, 500, 450), _ => 12), Palette.Gold, Finish.Small);
    }
}

namespace VantorGames.Art.Sound.Effects;

/// <summary>The weapons of the game by their classes and types. Each is heard as it strikes out, hits, is blocked and hits hard.</summary>
internal static class Arsenal
{
    /// <summary>From type 1 on: first what everybody carries, then bare hands and beasts, and from the tenth on the weapons of legends.</summary>
    private static readonly (string Weapon, Magic? Magic)[] Warrior =
    [
        ("mace", null), ("sword", null), ("axe", null), ("mace", null), ("claw", null),
        ("fist", null), ("splat", null), ("stone", null), ("sword", Magic.Arcane), ("mace", Magic.Frost),
        ("sword", Magic.Thunder), ("axe", Magic.Fire), ("mace", Magic.Thunder), ("sword", Magic.Frost), ("sword", Magic.Arcane),
        ("axe", Magic.Frost), ("sword", Magic.Fire), ("axe", Magic.Thunder), ("mace", Magic.Arcane), ("sword", Magic.Thunder)
    ];

    /// <summary>The first four are also the runes on other weapons.</summary>
    private static readonly Magic[] Mage = [Magic.Frost, Magic.Thunder, Magic.Fire, Magic.Arcane];

    private static readonly (string Weapon, Magic? Magic)[] Scout =
    [
        ("bow", null), ("bow", null), ("crossbow", null), ("bow", null), ("claw", null),
        ("fist", null), ("bow", null), ("bow", null), ("bow", null), ("bow", Magic.Frost),
        ("bow", Magic.Thunder), ("crossbow", Magic.Fire), ("bow", Magic.Fire), ("crossbow", Magic.Thunder), ("bow", Magic.Arcane),
        ("bow", Magic.Frost), ("crossbow", Magic.Arcane), ("bow", Magic.Thunder), ("bow", Magic.Fire), ("crossbow", Magic.Frost)
    ];

    public static readonly Dictionary<string, Recipe> Sounds = new(Enumerable.Range(1, Warrior.Length).SelectMany(type =>
        Modes(1, type, Warrior[type - 1]).Concat(type == 6 ? Modes(2, type, ("fist", null)) : Spells(type)).Concat(Modes(3, type, Scout[type - 1]))))
    {
        ["sounds/misc/berserker_rage"] = new(Rage, Loud.Blow),
        ["sounds/bard/bard_sound_bad"] = new(dice => Song(dice, 0), Loud.Coin),
        ["sounds/bard/bard_sound_medium"] = new(dice => Song(dice, 1), Loud.Coin),
        ["sounds/bard/bard_sound_good"] = new(dice => Song(dice, 2), Loud.Coin),
    };

    private static IEnumerable<KeyValuePair<string, Recipe>> Modes(int hero, int type, (string Name, Magic? Magic) weapon) =>
    [
        Sound(hero, type, 's', dice => Weapons.Swing(weapon.Name, dice, weapon.Magic)),
        Sound(hero, type, 'n', dice => Weapons.Hit(weapon.Name, "leather", "normal", dice, weapon.Magic)),
        Sound(hero, type, 'b', Weapons.Block),
        Sound(hero, type, 'k', dice => Weapons.Hit(weapon.Name, "plate", "critical", dice, weapon.Magic))
    ];

    private static IEnumerable<KeyValuePair<string, Recipe>> Spells(int type)
    {
        var magic = Mage[(type - 1) % Mage.Length];
        return
        [
            Sound(2, type, 's', magic.Cast), Sound(2, type, 'n', dice => magic.Strike(0.6f, dice)),
            Sound(2, type, 'b', Weapons.Block), Sound(2, type, 'k', dice => magic.Strike(1, dice))
        ];
    }

    /// <summary>
    /// Hard blows carry far by themselves, and spells are also the runes that sound together with a weapon. Whoever strikes out leaves room for
    /// what follows a moment later.
    /// </summary>
    private static KeyValuePair<string, Recipe> Sound(int hero, int type, char mode, Func<Dice, Clip> make) =>
        new($"sounds/wpns/w{hero}_{type % 4}/wpn_{hero}_{type}_{mode}",
            new(make, Loud.Blow - (hero == 2 || mode == 'k' ? 2 : 0) - (mode == 's' ? 2 : 0), Takes: 3));

    private static Clip Rage(Dice dice) => new Sketch(2.2f, Space.Hall, dice)
        .From(-7).Ring(Drum.Great, 0, 0.2f, 1, Drum.Dum, Drum.Dum, Drum.Dum).From(2)
        .Cry(0.1f, 1.1f, new Throat(108, 1.25f, 0.75f, 0.3f), 1, (0, -2), (0.35f, 8), (0.7f, 7), (1, -3)).Finish();

    /// <summary>The good bard knows the song. The middling one knows most of it. The bad one has a string left.</summary>
    private static Clip Song(Dice dice, int talent)
    {
        var sketch = new Sketch(3, Space.Hall, dice);
        return talent switch
        {
            2 => sketch.Ring(Plucked.Lute, 0, 0.14f, 0.8f, 62, 66, 69, 74, 73, 74, 78).From(-5).Ring(Plucked.Lute, 0, 0.42f, 0.7f, 50, 57, 62)
                .From(-7).Chimes(0.98f, 0.1f, 81, 86).Finish(),
            1 => sketch.Ring(Plucked.Lute, 0, 0.19f, 0.8f, 62, 66, 69, 67, 66, 64, 62).From(-5).Ring(Plucked.Lute, 0, 0.57f, 0.7f, 50, 57, 50)
                .Finish(),
            _ => sketch.Ring(Plucked.Lute, 0, 0.21f, 0.8f, 62, 66, 68).Ring(Plucked.Lute, 0.95f, 0.2f, 0.9f, 63, 61).From(-2)
                .Knock(1.5f, Material.Stick, 900, 3400, 0.8f)
                .Slide(1.5f, 0.3f, 900, 320, 0.4f, 0.05f).From(-4, 0.4f).Knock(2.1f, Material.Clay, 700, 2600, 0.8f).Finish()
        };
    }
}

/*
 * Finds the accent colour for a painting from its bundle and asset names. The lookup first settles
 * which of the two names counts, then tries an exact match, then the beginnings of names, and at
 * last the number of a dungeon. The first hit wins, and null means that the place has no accent.
 * Names are compared by case.
 */
using System.Globalization;

namespace VantorGames.Art.Scenery;

/// <summary>The colour that the eye remembers of a place. The wood of the panels before it takes on some of it.</summary>
internal static class Accents
{
    private const int FirstDungeon = 51;

    /// <summary>
    /// These must stay above the two tables, since static fields are set in written order and the
    /// tables copy the colours while they are being built.
    /// </summary>
    private static readonly SKColor Sea = Palette.Hex(0x00767B), Crimson = Palette.Hex(0xA01C3C), Patina = Palette.Hex(0x006A50),
        Violet = Palette.Hex(0x66358C), Ember = Palette.Hex(0xB03820), Dusk = Palette.Hex(0x40408A), Moss = Palette.Hex(0x366E20),
        Russet = Palette.Hex(0xA0481C), Honey = Palette.Hex(0xA07818);

    /// <summary>By the name of the painting, or of its bundle where others are called like it.</summary>
    private static readonly Dictionary<string, SKColor> Places = new()
    {
        ["hero"] = Palette.Hex(0x005A78), ["post"] = Palette.Hex(0x0058B0), ["hall_of_fame"] = Palette.Hex(0x5444B4),
        ["bg_options"] = Patina, ["bg_registration"] = Violet, ["bg_classselect"] = Violet, ["bg_wheel"] = Crimson,
        ["guildbackground0"] = Crimson, ["guildbackground1"] = Crimson, ["guildbackground2"] = Crimson,
        ["weapon_background_day"] = Russet, ["weapon_background_night"] = Russet, ["magic_background"] = Violet,
        ["blacksmithsprites"] = Palette.Hex(0x345A88), ["witchsprites"] = Moss, ["witch"] = Moss,
        ["arena_day"] = Ember, ["arena_night"] = Dusk, ["tavern/toiletsprites"] = Patina, ["tavern/toiletcleansprites"] = Patina,
        ["location_pets_shadow"] = Violet, ["location_pets_light"] = Honey, ["location_pets_earth"] = Moss,
        ["location_pets_fire"] = Ember, ["location_pets_water"] = Palette.Hex(0x005A98), ["location_tower"] = Dusk,
        ["location_underworld"] = Ember, ["bg_underworld"] = Ember, ["stable/stableevil"] = Violet
    };

    /// <summary>By the beginning of the name: portals, floors of the tournament, floors and gates of the legendary dungeon.</summary>
    private static readonly (string Start, SKColor Color)[] Kinds =
    [
        ("location_portal_", Violet), ("location_gt_", Ember),
        ("dot/treat_rooms01", Russet), ("dot/treat_rooms02", Violet), ("dot/treat_rooms03", Honey), ("dot/treat_rooms04", Ember),
        ("dot/gloria_rooms01", Russet), ("dot/gloria_rooms02", Sea), ("dot/gloria_rooms03", Dusk), ("dot/gloria_rooms04", Crimson),
        ("dot/wizard_rooms01", Violet), ("dot/wizard_rooms02", Moss), ("dot/wizard_rooms03", Patina), ("dot/wizard_rooms04", Dusk),
        ("dot/birthday_rooms01", Crimson), ("dot/birthday_rooms02", Violet), ("dot/birthday_rooms03", Moss), ("dot/birthday_rooms04", Crimson),
        ("dot/", Dusk)
    ];

    public static SKColor? Of(string bundle, string asset)
    {
        // Such asset names say nothing of the place, so the bundle speaks for them: "background"
        // in "witchsprites" is looked up as "witchsprites" and gives Moss.
        string name = asset is "background" or "dealer_night" || asset.EndsWith("_room", StringComparison.Ordinal) ? bundle : asset;
        if (Places.TryGetValue(name, out var accent))
            return accent;
        // The first fitting beginning wins, so a general one must stand below its special cases.
        // With "dot/" at the top, the rooms listed by name would all turn Dusk.
        foreach (var (start, color) in Kinds)
            if (name.StartsWith(start, StringComparison.Ordinal))
                return color;
        // Takes the asset, not the chosen name. "location51" gives Sea, "location50" gives null,
        // and a name with no plain number after "location" fails to parse and gives null too.
        bool isDungeon = asset.StartsWith("location", StringComparison.Ordinal)
            && int.TryParse(asset.AsSpan("location".Length), CultureInfo.InvariantCulture, out int number) && number >= FirstDungeon;
        return isDungeon ? Sea : null;
    }
}

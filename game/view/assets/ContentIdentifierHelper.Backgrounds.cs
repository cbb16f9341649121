/*
 * Turns a kind of background and an index into the bundle and asset name of its picture. NamesOf
 * holds the whole table without folder or quality suffix; GetAssetBundlePath and GetAssetName add
 * these, and GetIdentifier joins both into one ContentIdentifier. The methods for pets and
 * dungeons only choose kind and index and then take the same path, while the dungeon worlds build
 * their names themselves. BgOverlayProvider reads these names again to choose what moves in front,
 * so a changed name can change the overlay as well.
 */
using System.Globalization;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

public static partial class ContentIdentifierHelper
{
    // Behind the places of the quests come those of the dungeons.
    private const int FirstDungeonBackground = 50;

    /// <summary>
    /// The position is the number of the PetType, as GetPetBackground casts it, so the order must
    /// follow that enum: 0 is shadow, 4 is water.
    /// </summary>
    private static readonly string[] Habitats = ["shadow", "light", "earth", "fire", "water"];

    public static ContentIdentifier GetIdentifier(BackgroundType bgType, int index) =>
        new(typeof(Sprite), GetAssetBundlePath(bgType, index), GetAssetName(bgType, index));

    /// <summary>
    /// With smaller pictures the suffix goes on the folder and on the file: Tower gives
    /// "locations_sd/towerbackground_sd".
    /// </summary>
    public static string GetAssetBundlePath(BackgroundType bgType, int index) => $"locations{Suffix}/{NamesOf(bgType, index).File}{Suffix}";

    public static string GetAssetName(BackgroundType bgType, int index) => NamesOf(bgType, index).Asset + Suffix;

    /// <summary>
    /// An index outside the list, negative ones included, gives an empty string and no exception;
    /// the asset name then ends after "location_pets_".
    /// </summary>
    public static string ToPetHabitat(int index) => Habitats.ElementAtOrDefault(index) ?? "";

    public static ContentIdentifier GetPetBackground(PetType petType) => GetIdentifier(BackgroundType.Pets, (int)petType);

    /// <summary>Where a dungeon is. The tower and the portal of the light world have places of their own.</summary>
    public static ContentIdentifier GetBackgroundIdentifier(GameModel model, DungeonType type, bool isShadow) => type switch
    {
        DungeonType.Tower when !isShadow => GetIdentifier(BackgroundType.Tower, 0),
        DungeonType.SinglePortal when !isShadow => GetIdentifier(BackgroundType.Portal, (int)model.Dungeons.PlayerPortalLocation),
        _ => GetIdentifier(BackgroundType.Quest, (int)type + FirstDungeonBackground)
    };

    /// <summary>
    /// Both worlds share the type DungeonWorldSprites, so the type alone could not tell them apart.
    /// The bundle is written in small letters and the asset in mixed case:
    /// "dungeonlightworldsprites" holds "DungeonLightWorldSprites".
    /// </summary>
    public static ContentIdentifier GetDungeonWorldIdentifier(bool isShadow)
    {
        string world = isShadow ? "Shadow" : "Light";
        return new(typeof(DungeonWorldSprites), $"dungeon{world.ToLowerInvariant()}worldsprites{Suffix}", $"Dungeon{world}WorldSprites{Suffix}");
    }

    /// <summary>
    /// Files count from 0, but portal and quest assets count from 1: quest 0 is "questbackground0"
    /// with "location01". A dungeon type of 17 becomes index 67 and so "location68", the name
    /// BgOverlayProvider knows as the shadow portal. Work has one picture for index 0 and another
    /// for all other indexes. Kinds without an index in their names ignore it, and a kind that is
    /// not listed falls through to the quest names instead of failing.
    /// </summary>
    private static (string File, string Asset) NamesOf(BackgroundType type, int index)
    {
        // Invariant, so that the names do not depend on the culture of the player's device.
        string i = index.ToString(CultureInfo.InvariantCulture);
        return type switch
        {
            BackgroundType.Pets => ("petsbackground" + i, "location_pets_" + ToPetHabitat(index)),
            BackgroundType.FortressDay => ("fortressdaybackground", "bg_fort"),
            BackgroundType.FortressBattle => ("fortressbattlebackground", "fortress_battle"),
            BackgroundType.Underworld => ("underworldbackground", "location_underworld"),
            BackgroundType.UnderworldBuildings => ("underworldbuildingsbackground", "bg_underworld"),
            BackgroundType.GuildRaid => ("guildraidbackground", "location_raid"),
            BackgroundType.GuildBattle => ("guildbattlebackground", "location_battle"),
            BackgroundType.Portal => ("portalbackground" + i, string.Create(CultureInfo.InvariantCulture, $"location_portal_{index + 1}")),
            BackgroundType.Tower => ("towerbackground", "location_tower"),
            BackgroundType.Wheel => ("wheelbackground", "bg_wheel"),
            BackgroundType.Work => ("workbackground" + (index == 0 ? "" : i), index == 0 ? "bg_guard" : "bg_guard_day"),
            BackgroundType.ArenaDay => ("arenadaybackground-ol", "arena_day"),
            BackgroundType.ArenaNight => ("arenanightbackground-ol", "arena_night"),
            BackgroundType.Options => ("optionsbackground", "bg_options"),
            BackgroundType.Hydra => ("hydrabackground", "location_hydra"),
            BackgroundType.Registration => ("registrationbackground", "bg_registration"),
            BackgroundType.Guild => ("guildbackground" + i, "guildbackground" + i),
            BackgroundType.GoldenFrameGuy => ("goldenframeguy_portrait", "goldenframeguy_portrait"),
            BackgroundType.AdventCalendar => ("adventcalendarbackground", "bg_adventcalendar"),
            BackgroundType.Calendar => ("calendarbackground", "bg_calendar"),
            BackgroundType.ClassSelectBg => ("classselectbackground", "bg_classselect"),
            BackgroundType.GuildTournament => ("gtbackground" + i, "location_gt_" + i),
            _ => ("questbackground" + i, string.Create(CultureInfo.InvariantCulture, $"location{index + 1:00}"))
        };
    }
}

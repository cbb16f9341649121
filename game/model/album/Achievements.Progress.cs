/*
 * Works out how far an achievement has progressed and how far it has to go. GetMax picks the
 * target from the id alone, without asking whether this world has that achievement. GetStatus does
 * ask, then reads the current value from the dungeons, buildings, calendar, album or attributes,
 * and takes it from the server's list for the rest.
 */
using static VantorGames.HarnockAndZindle.AlbumModel.AchievementType;

namespace VantorGames.HarnockAndZindle.AlbumModel;

/// <summary>How far the player has come. What the rest of the model knows already counts before the server's value.</summary>
public sealed partial class Achievements
{
    /// <summary>
    /// Caps each side of CountDigging, so that one cannot make up for the other: levels 60 and 20
    /// count as 50 + 20 = 70, and only 50 on both sides reach the 100 of GetMax.
    /// </summary>
    private const int DiggingLevels = 50;
    private const int December = 12;

    /// <summary>The progress that an achievement takes, or 0 when it comes at once.</summary>
    public static long GetMax(int id) => (AchievementType)id switch
    {
        PLAYER => 3,
        SEVENDAYONLINEINAROW => 7,
        HEROOFOSTEROS or SHADOWPLAY or UNBEATABLE or BIGSPENDER or TRUSTED or WITCHCRAFTUNDONE or MORDOR or YOUTUBER => 10,
        LEGENDARYEQUIPMENT or BIRTHDAYDUNGEON or BIRTHDAYSHADOW => 10,
        >= NORDICDUNGEON and <= GREEKGODSHADOW or >= DRAGONSDUNGEON and <= GIANTMONSTERSSHADOW => 10,
        WELLFEEDED => 15,
        GOTTHETURN or CHOCOLATEFLASH => 20,
        FKK => 24,
        THIRTYDAYSONLINE => 30,
        DARKWANDERER => Portals.Levels,
        RAIDER or STORYTELLER or LUCKYMUSHROOM or MINEEXPERT or LORDOFDIGGER or DAILYRUSH or ATTR100 => 100,
        HURRIKAN or LUCKYLORD or UNDERWORLDKILL1000HEROS or ATTR1000 => 1000,
        ATTR10000 => 10_000,
        UNDERWORLDHARVEST25000000GOLD or UNDERWORLDHARVEST25000000SOULS => 25_000_000,
        _ => 0,
    };

    /// <summary>Half of the digging is done in the gem mine, and half in the gold pit.</summary>
    public static long CountDigging(long gemMine, long goldPit) => Math.Min(DiggingLevels, gemMine) + Math.Min(DiggingLevels, goldPit);

    /// <summary>
    /// The result is not cut off at GetMax: a highest attribute of 250 is returned as 250 for
    /// ATTR100 too.
    /// </summary>
    public long GetStatus(int id)
    {
        // Exists alone is not enough, because AmountOfAchievements falls back on the server
        // version while the list is null. Until the list arrives, even the values taken from the
        // model stay 0.
        if (!Exists(id) || ListOfAchievements == null) return 0;
        // The last case skips the done values to reach the progress values. With 207 entries there
        // are 103 achievements, so id 1 reads index 103 and id 103 reads index 205; index 206 is
        // the extra one.
        return (AchievementType)id switch
        {
            STORYTELLER => Light(DungeonType.Tower),
            HURRIKAN => Shadow(DungeonType.Twister),
            HEROOFOSTEROS => Light(DungeonType.Easteros_B),
            SHADOWPLAY => Shadow(DungeonType.Easteros_B),
            WITCHCRAFTUNDONE => Shadow(DungeonType.Academy_B),
            MORDOR => Shadow(DungeonType.Ring_B),
            YOUTUBER => Shadow(DungeonType.YTDungeon),
            NORDICDUNGEON => Light(DungeonType.Nordic),
            NORDICSHADOW => Shadow(DungeonType.Nordic),
            GREEKGODSDUNGEON => Light(DungeonType.Greek),
            GREEKGODSHADOW => Shadow(DungeonType.Greek),
            BIRTHDAYDUNGEON => Light(DungeonType.Birthday),
            BIRTHDAYSHADOW => Shadow(DungeonType.Birthday),
            DRAGONSDUNGEON => Light(DungeonType.Dragons),
            DRAGONSSHADOW => Shadow(DungeonType.Dragons),
            HORRORDUNGEON => Light(DungeonType.Horror),
            HORRORSHADOW => Shadow(DungeonType.Horror),
            SUPERHEROESDUNGEON => Light(DungeonType.Superheroes),
            SUPERHEROESSHADOW => Shadow(DungeonType.Superheroes),
            ANIMEDUNGEON => Light(DungeonType.Anime),
            ANIMESHADOW => Shadow(DungeonType.Anime),
            GIANTMONSTERSDUNGEON => Light(DungeonType.GiantMonsters),
            GIANTMONSTERSSHADOW => Shadow(DungeonType.GiantMonsters),
            DARKWANDERER => Math.Clamp(Root.Dungeons.PortalLevel, 0, Portals.Levels),
            LORDOFDIGGER => CountDigging(
                Root.Fortresses.Own.GetBuildingLevel(BuildingType.GemMine), Root.Underworld.GetBuildingLevel(UnderworldBuildingType.GoldPit)),
            CHOCOLATEFLASH => Root.Server.EstimatedServerDateTime.Month == December ? Math.Max(0, (int)Root.Calendar.Bonus) : 0,
            LEGENDARYEQUIPMENT => Root.Album.LegendaryAlbum.Found,
            ATTR100 or ATTR1000 or ATTR10000 => Root.Players.Own.Stats.GetHighestAttribute,
            _ => ListOfAchievements.ElementAtOrDefault(AmountOfAchievements + id - 1),
        };
    }

    /// <summary>
    /// A dungeon without an entry counts as 0, and a negative entry is raised to 0.
    /// </summary>
    private int Light(DungeonType type) => Math.Max(0, Root.Dungeons.DungeonProgressLight.GetValueOrDefault(type));
    private int Shadow(DungeonType type) => Math.Max(0, Root.Dungeons.DungeonProgressShadow.GetValueOrDefault(type));
}

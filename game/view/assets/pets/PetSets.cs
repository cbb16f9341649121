/*
 * Maps the sprite and sound sets of pets, stables, album, calendar and idle game to their
 * locations, keyed by the type that holds the loaded content.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where the asset sets of pets, stables, album, calendar, the idle game and celebrations lie.</summary>
internal static class PetSets
{
    /// <summary>
    /// A type must be its own key here, since the lookup goes by exact type: PetMediumSprites
    /// derives from PetSmallSprites and still has its own entry. A repeated key would replace the
    /// earlier one.
    /// </summary>
    public static readonly Dictionary<Type, SetLocation> Locations = new()
    {
        [typeof(PetUnlockSprites)] = new("petunlocksprites"),
        [typeof(StableSprites)] = new("stable/stablesprites"),
        [typeof(AdventCalendarSprites)] = new("adventcalendarsprites"),
        [typeof(PetSmallSprites)] = new("petsmallsprites") { HasOneQuality = true },
        [typeof(PetMediumSprites)] = new("petmediumsprites") { HasOneQuality = true },
        [typeof(SmallAchievementSprites)] = new("achievements/smallachievementsprites") { HasOneQuality = true },
        [typeof(AlbumSprites)] = new("albumsprites") { HasOneQuality = true },
        [typeof(AlbumBookSprites)] = new("albumbooksprites"),
        [typeof(IdleGameShopSprites)] = new("idlegame/idlegameshopsprites"),
        [typeof(IdleGameCompletedSprites)] = new("idlegame/idlegamecompletedsprites"),
        [typeof(MountSounds)] = new("sounds/mountsounds", "MountSounds") { HasOneQuality = true },
    };
}

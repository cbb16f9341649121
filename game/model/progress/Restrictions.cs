/*
 * Answers yes-or-no questions about the own player by reading the game model afresh on each call,
 * so an answer follows the model at once and there is nothing to reset. Level checks go through
 * Level and include the threshold itself; the others look at what the player owns or has built.
 * Players.Own and its Character are read without a null check, so the model must be filled before
 * a level is asked for.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What is open to the own player. The server decides in the end; this enables buttons and shows hints.</summary>
public static partial class Restrictions
{
    public const int GuildTutorialLevel = OpensAt.Guild;
    public const int MirrorTutorialLevel = OpensAt.Mirror;
    public const int ToiletTutorialLevel = OpensAt.Toilet;
    public const int FortressUnlockLevel = OpensAt.Fortress;
    public const int WitchUnlockLevel = OpensAt.Witch;
    public const int BlacksmithUnlockLevel = OpensAt.Blacksmith;
    public const int IdleGameUnlockLevel = OpensAt.IdleGame;

    /// <summary>
    /// Level 10 still skips for free, and level 11 is the first that does not.
    /// </summary>
    private const int LastFreeSkipLevel = 10;

    private static readonly ItemIdentifier PetNest = new(ItemType.Egg, 22);

    public static bool CanSendMail(GameModel gameModel) => Level(gameModel) >= OpensAt.Mail;
    /// <summary>Beginners need not wait for a quest.</summary>
    public static bool FreeQuestSkip(GameModel gameModel) => Level(gameModel) <= LastFreeSkipLevel;
    public static bool WitchUnlocked(GameModel gameModel) => Level(gameModel) >= WitchUnlockLevel;
    public static bool BlacksmithUnlocked(GameModel gameModel) => Level(gameModel) >= BlacksmithUnlockLevel;
    public static bool CanBuildFortress(GameModel gameModel) => Level(gameModel) >= FortressUnlockLevel;
    public static bool HasIdleGame(GameModel gameModel) => Level(gameModel) >= IdleGameUnlockLevel;
    /// <summary>
    /// The level alone is not enough: until Pets.Own.Dungeon has entries the answer stays false,
    /// whatever the level.
    /// </summary>
    public static bool HasPets(GameModel gameModel) => Level(gameModel) >= OpensAt.Pets && gameModel.Pets.Own.Dungeon.Length > 0;
    public static bool HasPetNest(GameModel gameModel) => gameModel.Players.Own.OwnInventory.HasItemOfType(PetNest);
    public static bool HasCompanions(GameModel gameModel) => gameModel.Towers.Own.Companions.Length > 0;
    /// <summary>
    /// Through HasPets this also depends on the level, so companions and pet data below
    /// OpensAt.Pets still give false.
    /// </summary>
    public static bool HasDiceGame(GameModel gameModel) => HasPets(gameModel) && HasCompanions(gameModel);
    public static bool HasUnderworld(GameModel gameModel) => gameModel.Underworld.HasBuilding(UnderworldBuildingType.HeartOfDarkness);
    public static bool HasDoll(GameModel gameModel) => gameModel.Players.Own.Doll != null;

    /// <summary>Only the mirror lets a player fight while he is busy.</summary>
    public static bool CanAttackPlayer(GameModel gameModel) =>
        gameModel.GameStateMachine.ActionStatus == ActionStatus.None || gameModel.Players.Own.Mirror;

    /// <summary>
    /// All three must hold: a gem mine, the level, and at least AlbumCounts.OfGrail entries, so 999
    /// are too few and 1000 suffice.
    /// </summary>
    public static bool CanFindHolyGrail(GameModel gameModel) =>
        gameModel.Fortresses.Own.HasBuilding(BuildingType.GemMine)
        && Level(gameModel) >= OpensAt.HolyGrail && gameModel.Album.AlbumCount >= AlbumCounts.OfGrail;

    private static int Level(GameModel gameModel) => gameModel.Players.Own.Character.Level;
}

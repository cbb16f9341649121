namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The way from the door of a dungeon into the fight behind it.</summary>
public static class DungeonGameActionHelper
{
    private static readonly string[] Fights =
    [
        "PlayerDungeonBattle", "PlayerShadowBattle", "PlayerTowerBattle", "PlayerPortalBattle", "PetsDungeonFight"
    ];

    /// <summary>The server has been asked and has not answered.</summary>
    public static bool IsUnderWay => Array.Exists(Fights, ARequest.IsRequestInProgress);

    public static AGameAction EnterDungeon(GameModel model, DungeonType type, bool isShadow)
    {
        int floor = DungeonHelper.GetDungeonLevel(model, type, isShadow) + 1;
        return type switch
        {
            DungeonType.SinglePortal when !isShadow => OpenPlayerPortal(),
            DungeonType.Tower when !isShadow => OpenTower(model.Towers.Own.CurrentLevel),
            // The tower of the shadow is asked for in the words of the light.
            _ => new FightDungeonCommand(type, isShadow && type != DungeonType.Twister, floor,
                new OpenClassicDungeonFightScreenCommand(type, floor, isShadow) { UserTriggered = true })
        };
    }

    public static AGameAction OpenPlayerPortal() => new FightPlayerPortalCommand(Show(FightType.PlayerPortal));

    public static AGameAction OpenTower(int level) => new FightTowerCommand(new OpenTowerFightCommand(level) { UserTriggered = true });

    public static AGameAction EnterPetDungeon(PetType petType, int petID) =>
        new FightPetsDungeonCommand(petType, petID, Show(FightType.PetsDungeon));

    private static OpenFightScreenCommand Show(FightType type) => new(type, isReplay: false, level: 0) { UserTriggered = true };
}

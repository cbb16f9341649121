namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The waits between fights, and the demon portal of the player.</summary>
public sealed partial class Dungeons
{
    private const int PortalLevels = 50;
    private const int PortalFloors = 10;
    private const int FirstPortalEnemy = 550;

    public double SecondsLeft => DungeonQuestNextFreeTry - Now;
    public bool HasFreeTry => SecondsLeft <= 0;
    public double SecondsLeftPet => DungeonPetNextFreeTry - Now;
    public bool HasFreePetTry => SecondsLeftPet <= 0;

    public int PlayerPortalAct => Math.Min(PortalLevel, PortalLevels - 1) / PortalFloors + 1;
    public int PlayerPortalFloor => Math.Min(PortalLevel, PortalLevels - 1) % PortalFloors + 1;
    public int PlayerPortalEnemy => PortalLevel + FirstPortalEnemy;
    public int PlayerPortalLocation => (PortalLevel + PortalLevels) / PortalFloors;

    public DungeonState PortalState
    {
        get
        {
            var own = Root.Players.Own;
            if (own.Character.Level < OpensAt.Portal) return DungeonState.Closed;
            if (own.Stats.PlayerPortalBonus >= PortalLevels) return DungeonState.Done;
            return Root.Server.EstimatedServerDateTime.DayOfYear == LastPortalFightDay ? DungeonState.ClosedForToday : DungeonState.Open;
        }
    }

    public int NextTowerLevel => DungeonProgressLight.GetValueOrDefault(DungeonModel.DungeonType.Tower) + 1;

    private double Now => Root.Server.EstimatedServerTime;
}

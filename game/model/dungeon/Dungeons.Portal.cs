/*
 * Turns stored server times and portal progress into waits, positions and a portal state.
 * Everything is computed on reading against the estimated server time, so a wait runs out without
 * an update and turns negative afterwards.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The waits between fights, and the demon portal of the player.</summary>
public sealed partial class Dungeons
{
    public double SecondsLeft => DungeonQuestNextFreeTry - Now;
    public bool HasFreeTry => SecondsLeft <= 0;
    public double SecondsLeftPet => DungeonPetNextFreeTry - Now;
    public bool HasFreePetTry => SecondsLeftPet <= 0;

    /// <summary>
    /// Capped at the last level, so a finished portal stays in its last act. With acts of 10
    /// levels, 23 beaten enemies would give act 23 / 10 + 1 = 3 and floor 23 % 10 + 1 = 4.
    /// </summary>
    public int PlayerPortalAct => Math.Min(PortalLevel, Portals.Levels - 1) / Portals.LevelsOfAct + 1;
    public int PlayerPortalFloor => Math.Min(PortalLevel, Portals.Levels - 1) % Portals.LevelsOfAct + 1;
    public int PlayerPortalEnemy => PortalLevel + Portals.FirstDemon;
    public int PlayerPortalLocation => (PortalLevel + Portals.Levels) / Portals.LevelsOfAct;

    public DungeonState PortalState
    {
        get
        {
            // The order decides: too low a level hides the other states, and a finished portal
            // reports Done even on a day with a fight.
            var own = Root.Players.Own;
            if (own.Character.Level < OpensAt.Portal) return DungeonState.Closed;
            if (own.Stats.PlayerPortalBonus >= Portals.Levels) return DungeonState.Done;
            return Root.Server.EstimatedServerDateTime.DayOfYear == LastPortalFightDay ? DungeonState.ClosedForToday : DungeonState.Open;
        }
    }

    /// <summary>
    /// A tower without an entry counts as 0 beaten levels, so the next one is 1.
    /// </summary>
    public int NextTowerLevel => DungeonProgressLight.GetValueOrDefault(DungeonModel.DungeonType.Tower) + 1;

    private double Now => Root.Server.EstimatedServerTime;
}

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>When the legendary dungeon is open, and what another run costs: strength comes back within a day, mushrooms pay for the rest.</summary>
public sealed partial class Dungeons
{
    public IADungeonType OpenDungeonType => (long)Now >= OpenTime && (long)Now <= CloseTime ? DungeonType : IADungeonType.None;
    public double DotSecondsLeft => CloseTime - Now;
    /// <summary>Until the rewards are gone too.</summary>
    public double DotSecondsLeftWithGracePeriod => CloseTimeWithGracePeriod - Now;

    public float DotLifePercent => Math.Clamp(((long)Now - IADungeonLastTry) / (float)Periods.Day, 0, 1);
    public long DotLifeMax => Root.Players.Own.LifeBarValue;
    public long DotLifeCurrent => Math.Clamp((long)MathF.Floor(DotLifePercent * DotLifeMax), 0, DotLifeMax);
    public int DotFullLifeMushroomCost => DungeonRuns.GetLifePrice((long)Now - IADungeonLastTry);
    public int DotEnterMushroomCost => DotFullLifeMushroomCost;
}

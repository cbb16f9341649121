namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class OwnPlayer
{
    /// <summary>Newcomers wait a day before they attack for their guild.</summary>
    public bool CanGuildAttack => Root.Server.EstimatedServerTime >= GuildJoinDate + Periods.Day;

    /// <summary>By the clock of this device.</summary>
    public long EstimatedNextFreePetBattle => (long)(NextFreePetBattle + Root.Server.ServerTimeDelta);
    public long HydraFightSecondsLeft => NextFreePetBattle - (long)Root.Server.EstimatedServerTime;
    public bool CanFightHydraToday => GuildPetBattlesLeft > 0;
    public bool CanFightHydraFree => CanFightHydraToday && NextFreePetBattle < Root.Server.EstimatedServerTime;

    /// <summary>What a mount brings its new owner, in coins.</summary>
    public long EnvironmentReward => Mounts.GetPresent(Character.Level);

    public string GenderString => Sex.Length > 0 ? Sex : Character.Gender == Gender.Female ? "f" : "m";

    /// <summary>A first level is no level-up.</summary>
    public void SetLevel(int value)
    {
        int old = Character.Level;
        Character.Level = value;
        if (old != 0 && old < value) EventBus.Instance?.OnPlayerLevelUp();
    }
}

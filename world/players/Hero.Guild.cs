namespace VantorGames.World.Players;

internal sealed partial class Hero
{
    private const string TournamentRow = "tournament";

    /// <summary>0 without a guild.</summary>
    public long GroupID { get => Get(); set => Set(value); }
    public long GroupJoinDate { get => Get(); set => Set(value); }
    public long TreasureSkill { get => Get("groupskillgold"); set => Set(value, "groupskillgold"); }
    public long InstructorSkill { get => Get("groupskillexp"); set => Set(value, "groupskillexp"); }
    public long GuildPetSkill { get => Get("groupskillpet"); set => Set(value, "groupskillpet"); }
    /// <summary>The battles of the guild that he has seen.</summary>
    public long SeenBattles { get => Get("eventtriggercount"); set => Set(value, "eventtriggercount"); }
    public long HydraFights { get => Get("grouppetbattlecount"); set => Set(value, "grouppetbattlecount"); }
    public bool RefusesGuilds { get => Get("nogroupinvite") > 0; set => Set(value ? 1 : 0, "nogroupinvite"); }
    public long NextHydraFight { get => Get("nextfreegrouppetbattledate"); set => Set(value, "nextfreegrouppetbattledate"); }

    /// <summary>His way through the tournament of the guilds.</summary>
    public TournamentRecord Tournament
    {
        get => new(Row(TournamentRow, TournamentRecord.Size)); set => value.Numbers.CopyTo(Row(TournamentRow, TournamentRecord.Size));
    }
    /// <summary>Until then the latest prize of a tournament shines behind the portrait.</summary>
    public ref long TournamentPrizeUntil => ref Row("tournamentprize", 1)[0];
    /// <summary>By so many seconds the golden, the silver and the bronze one end before the latest.</summary>
    public long[] TournamentPrizeEndsEarlier => Row("tournamentprizeearlier", 3);

    /// <summary>Until then the tournament does not count him for his guild, because he has come out of another.</summary>
    public ref long NewInGuildUntil => ref Row("newinguild", 1)[0];
}

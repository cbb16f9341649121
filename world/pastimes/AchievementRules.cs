using static VantorGames.HarnockAndZindle.AlbumModel.AchievementType;

namespace VantorGames.World.Features;

/// <summary>
/// Some achievements can be told by looking at a hero; for the others, the rules of the world count his deeds here. Each stays his, and adds to
/// all his attributes.
/// </summary>
internal static partial class AchievementRules
{
    public static Report[] Reports { get; } = [(_, hero) => $"achievement:{string.Join('/', GetRow(hero))}"];

    /// <summary>He has done it once more, or so much more of it.</summary>
    public static void Advance(Hero hero, AchievementType type, long by = 1) => SetProgress(hero, type, GetProgress(hero, type) + by);

    /// <summary>For what has to be done in a row.</summary>
    public static void AdvanceOrBreak(Hero hero, AchievementType type, bool goesOn) =>
        SetProgress(hero, type, goesOn ? GetProgress(hero, type) + 1 : 0);

    /// <summary>He has opened a door of the calendar. Only those of December count, and the book shows how many of them are open.</summary>
    public static void NoteDoor(Hero hero, bool isDecember) => SetProgress(hero, CHOCOLATEFLASH, isDecember ? hero.CalendarDoors : 0);

    /// <summary>Before the hero is noted as seen.</summary>
    public static void PassTime(Hero hero, long now)
    {
        long daysAway = now / Day - hero.LastSeen / Day;
        if (daysAway == 0) return;
        foreach (var type in (ReadOnlySpan<AchievementType>)[SEVENDAYONLINEINAROW, THIRTYDAYSONLINE])
            SetProgress(hero, type, daysAway == 1 ? GetProgress(hero, type) + 1 : 1);
        if (DateTimeOffset.FromUnixTimeSeconds(now) is { Month: 12, Day: 6 }) Advance(hero, NIKOLAUS);
    }

    /// <summary>However far he had come then, he has come at least.</summary>
    public static void KeepProgress(Hero hero, Hero then)
    {
        long[] now = GetRow(hero), before = GetRow(then);
        for (int i = 0; i < now.Length; i++) now[i] = Math.Max(now[i], before[i]);
    }

    public static void NoteDevice(Hero hero, string device)
    {
        if (hero.FirstDevice.Length == 0) hero.FirstDevice = device;
        else if (device != hero.FirstDevice) Advance(hero, CROSSPLATTFORM);
    }

    /// <summary>He has lured somebody of this rank in the hall of fame into his underworld, and beaten him.</summary>
    public static void NoteLured(Hero hero, long rank)
    {
        Advance(hero, UNDERWORLDKILL1000HEROS);
        // The book shows no bar for this one, so it is counted with the other.
        if (GetProgress(hero, UNDERWORLDKILL1000HEROS) >= 25) Advance(hero, UNDERWORLDKILL25ADVENTURES);
        if (rank is > 0 and <= 1000) Advance(hero, UNDERWORLDBEATTOP1000);
        if (rank is > 0 and <= 100) Advance(hero, UNDERWORLDBEATTOP100);
        if (rank == 1) Advance(hero, UNDERWORLDBEATNUMBERONE);
    }

    /// <summary>What a new hero brings along is his without a celebration.</summary>
    public static void CatchUp(Hero hero, Realm realm)
    {
        while (GrantNext(hero, realm) != None) HeroStats.Update(hero);
    }

    /// <summary>A reply has room for one. A second comes with the next.</summary>
    /// <returns>Whether there was one.</returns>
    public static bool Announce(Call call)
    {
        var type = GrantNext(call.Hero, call.Realm);
        if (type != None) call.Say("newachievement", (int)type);
        return type != None;
    }

    /// <summary>Whether each is done, then how far each has come, and one number more.</summary>
    public static long[] GetRow(Hero hero) => hero.Row("achievement", 2 * Achievements.Newest + 1);

    public static bool IsDone(Hero hero, AchievementType type) => GetRow(hero)[(int)type - 1] > 0;

    private static long GetGoal(AchievementType type) => Math.Max(1, Achievements.GetMax((int)type));

    private static long GetProgress(Hero hero, AchievementType type) => GetRow(hero)[Achievements.Newest + (int)type - 1];

    /// <summary>What has reached its goal stays there.</summary>
    private static void SetProgress(Hero hero, AchievementType type, long progress)
    {
        if (GetProgress(hero, type) < GetGoal(type)) GetRow(hero)[Achievements.Newest + (int)type - 1] = Math.Clamp(progress, 0, GetGoal(type));
    }

    private static AchievementType GrantNext(Hero hero, Realm realm)
    {
        foreach (var (type, measure) in Measures)
            if (!IsDone(hero, type)) SetProgress(hero, type, measure(hero));
        foreach (var (type, isReached) in Conditions)
            if (!IsDone(hero, type) && isReached(hero)) SetProgress(hero, type, 1);
        NoteGuild(hero, realm);
        for (var type = None + 1; (int)type <= Achievements.Newest; type++)
        {
            if (IsDone(hero, type) || GetProgress(hero, type) < GetGoal(type)) continue;
            GetRow(hero)[(int)type - 1] = 1;
            foreach (ref long attribute in hero.Attribut) attribute += Achievements.Worth;
            return type;
        }
        return None;
    }

    private static void NoteGuild(Hero hero, Realm realm)
    {
        if (realm.Guilds.Find(hero.GroupID) is not { } guild) return;
        var rank = guild.GetRank(hero.PlayerID);
        if (rank is GuildRankType.None or GuildRankType.Invited) return;
        SetProgress(hero, RAIDER, guild.RaidLevel);
        if (guild.HydraMaxLevel >= GuildFights.Hydras) Advance(hero, HYDRAKILLER);
        if (rank is GuildRankType.Officier or GuildRankType.Leader) Advance(hero, LORD);
        if (rank != GuildRankType.Leader) return;
        Advance(hero, KING);
        if (!IsDone(hero, KINGOFKINGS) && realm.Guilds.GetRank(guild.GroupID) == 1) Advance(hero, KINGOFKINGS);
    }
}

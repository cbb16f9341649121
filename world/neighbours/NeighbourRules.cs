using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.World.Features;

/// <summary>What others do while a hero is away: they challenge him, run against his fortress, and write.</summary>
internal static class NeighbourRules
{
    /// <summary>Nobody finds more than this when he comes back after a long time.</summary>
    private const int MostDays = 3;
    private const int DaysBetweenLetters = 4;
    private const long Season = 60 * Day;
    /// <summary>From a plain hut nothing can be carried off.</summary>
    private const int LeastFortress = 2;
    private const int MostLetters = 60;

    /// <param name="lastSeen">When he went away.</param>
    /// <param name="nights">That have passed since.</param>
    public static void BeginDay(Hero hero, Realm realm, long lastSeen, long nights)
    {
        if (hero.Level < OpensAt.Mail || lastSeen == 0) return;
        (int Number, Cause Cause) visitor = default;
        for (long day = Math.Min(nights, MostDays); day > 0; day--)
        {
            visitor = Challenge(hero, realm, GetMoment());
            if (hero.GetBuilding(BuildingType.Fortress) < LeastFortress) continue;
            long hour = GetMoment();
            if (hour > hero.FortressProtectionTimerFull) visitor = Raid(hero, realm, hour);
        }
        long[] lastLetter = hero.Row("neighbours", 1);
        if (realm.Now / Day - lastLetter[0] / Day is >= 0 and < DaysBetweenLetters) return;
        int newcomer = realm.Guilds.Find(hero.GroupID) is { } guild ? GuildLife.FindNewcomer(guild, since: lastLetter[0]) : 0;
        lastLetter[0] = realm.Now;
        if (newcomer == 0 || !Write(hero, realm, newcomer, Cause.JoinedGuild)) Write(hero, realm, visitor.Number, visitor.Cause);

        long GetMoment() => lastSeen + (long)((realm.Now - lastSeen) * realm.Chance.NextDouble());
    }

    /// <summary>A letter that he has not had for longest: of this cause, or of any that holds.</summary>
    private static bool Write(Hero hero, Realm realm, int sender, Cause cause)
    {
        if (FriendRules.GetStatus(hero, Crowd.GetID(sender)) == FriendStatus.Ignore) return false;
        string? monster = AlbumRules.FindMonster(hero, realm.Chance) is > 0 and var id ? QuestLocaHelper.MonsterTextID(id) : null;
        long[] read = hero.Row("letters", MostLetters);
        // There is more to talk about than fights.
        bool comesToThePoint = cause == Cause.JoinedGuild || realm.Chance.Next(2) == 0;
        var letters = Words.Spoken.NeighbourLetters;
        var (place, letter) = letters.Index()
            .Where(entry => entry.Item.Cause == cause || (cause != Cause.JoinedGuild && Holds(entry.Item.Cause)))
            .MinBy(entry => (read[entry.Index], entry.Item.Cause == cause == comesToThePoint ? 0 : 1, realm.Chance.Next()));
        // Rather nothing than the same again.
        if (read[place] > 0 && realm.Now - read[place] is >= 0 and < Season) return false;
        read[place] = realm.Now;
        string name = Crowd.GetName(sender), text = Fill(letter.Text);
        MailRules.Deliver(hero, name, Fill(letter.Subject), Fill(Words.Spoken.LetterForm, hero.Name, text, name), realm.Now);
        return true;

        bool Holds(Cause other) => other switch
        {
            Cause.Any => true,
            Cause.NoGuild => hero.GroupID == 0 && hero.Level >= OpensAt.Guild,
            Cause.Album => hero.HasAlbum && monster != null,
            _ => false
        };
        string Fill(string words, params object?[] values) => string.Format(CultureInfo.InvariantCulture, words,
            values.Length > 0 ? values : [monster == null ? "" : Core.Loca.LocaProvider.Localize(monster), hero.Level]);
    }

    private static (int Number, Cause Cause) Challenge(Hero hero, Realm realm, long date)
    {
        int number = ArenaRules.FindEqual(hero, side: 0, realm.Chance);
        var (me, battle, rival) = (Duelist.Of(hero), new BattleReport(FightType.PVP), Crowd.Meet(number));
        bool won = battle.Fight(Duelist.Of(rival), me, realm.Chance) == me;
        long honor = Stakes.Settle(realm, ArenaRules.Standings, hero, rival, won);
        hero.Honor += honor;
        CombatLogRules.Note(hero, rival.Name, won, FightType.PVP, date, battle.Write(new battlerewardDataType { won = won ? 1 : 0, honor = honor }));
        return (number, won ? Cause.WonDuel : Cause.LostDuel);
    }

    private static (int Number, Cause Cause) Raid(Hero hero, Realm realm, long date)
    {
        int number = FortressAttackRules.FindNeighbour(hero, realm);
        bool won = FortressAttackRules.Defend(hero, Crowd.Meet(number), date, realm);
        return (number, won ? Cause.HeldFortress : Cause.LostFortress);
    }
}

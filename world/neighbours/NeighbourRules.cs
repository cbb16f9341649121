using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.World.Features;

/// <summary>What others do while a hero is away: they challenge him, run against his fortress, and write.</summary>
internal static class NeighbourRules
{
    /// <summary>Nobody finds more than this when he comes back after a long time.</summary>
    private const int MostDays = 3;
    private const int DaysBetweenLetters = 4;
    // Whoever is new in the post has something to open sooner.
    private const int FirstLetters = 3, DaysBetweenFirstLetters = 2;
    private const long Season = 60 * Day;
    /// <summary>Nobody runs against a plain hut.</summary>
    private const int LeastFortress = 3;
    private const int MostLetters = 60;
    private const string ReadLetters = "letters";

    /// <param name="lastSeen">When he went away.</param>
    /// <param name="nights">That have passed since.</param>
    public static void BeginDay(Hero hero, Realm realm, long lastSeen, long nights)
    {
        if (hero.Level < OpensAt.Mail || lastSeen == 0) return;
        Visit visit = default;
        for (long day = Math.Min(nights, MostDays); day > 0; day--)
        {
            visit = Challenge(hero, realm, GetMoment());
            if (hero.GetBuilding(BuildingType.Fortress) < LeastFortress) continue;
            long hour = GetMoment();
            if (hour > hero.FortressProtectionTimerFull) visit = Raid(hero, realm, hour);
        }
        // Somebody who has nothing new to answer has something else to tell.
        if (hero.PenFriend > 0 && !Write(hero, realm, new(hero.PenFriend, Cause.Answer, lastSeen)))
            Write(hero, realm, new(hero.PenFriend, Cause.Any, lastSeen));
        hero.PenFriend = 0;
        long[] lastLetter = hero.Row("neighbours", 1);
        int pause = hero.Row(ReadLetters, MostLetters).Count(date => date > 0) < FirstLetters ? DaysBetweenFirstLetters : DaysBetweenLetters;
        long days = realm.Now / Day - lastLetter[0] / Day;
        if (days >= 0 && days < pause) return;
        // Newcomers introduce themselves, but not one after the other.
        int newcomer = !IsLastOfNewcomer() && realm.Guilds.Find(hero.GroupID) is { } guild
            ? GuildLife.FindNewcomer(guild, since: Math.Max(lastLetter[0], hero.GroupJoinDate)) : 0;
        bool isWritten = newcomer > 0 && Write(hero, realm, new(newcomer, Cause.JoinedGuild, realm.Now));
        if (isWritten || Write(hero, realm, visit)) lastLetter[0] = realm.Now;

        bool IsLastOfNewcomer()
        {
            var (date, letter) = hero.Row(ReadLetters, MostLetters).Zip(Words.Spoken.NeighbourLetters).MaxBy(known => known.First);
            return date > 0 && letter.Cause == Cause.JoinedGuild;
        }
        long GetMoment() => lastSeen + (long)((realm.Now - lastSeen) * realm.Chance.NextDouble());
    }

    /// <summary>A letter that he has not had for longest: of the visitor's cause, or of any that holds.</summary>
    private static bool Write(Hero hero, Realm realm, Visit visit)
    {
        var (sender, cause, date) = visit;
        if (FriendRules.GetStatus(hero, Crowd.GetID(sender)) == FriendStatus.Ignore) return false;
        string? monster = AlbumRules.FindMonster(hero, realm.Chance) is > 0 and var id ? QuestLocaHelper.MonsterTextID(id) : null;
        long[] read = hero.Row(ReadLetters, MostLetters);
        // There is more to talk about than fights.
        bool hasReason = cause is Cause.JoinedGuild or Cause.Answer, comesToThePoint = hasReason || realm.Chance.Next(2) == 0;
        int place = Words.Spoken.NeighbourLetters.Index()
            .Where(entry => entry.Item.Cause == cause || (!hasReason && Holds(entry.Item.Cause)))
            .MinBy(entry => (read[entry.Index], entry.Item.Cause == cause == comesToThePoint ? 0 : 1, realm.Chance.Next())).Index;
        // Rather nothing than the same again.
        if (read[place] > 0 && realm.Now - read[place] is >= 0 and < Season) return false;
        read[place] = realm.Now;
        MailRules.Deliver(hero, Crowd.GetName(sender), $"{place}", $"{monster}/{hero.Level}",
            date + (long)((realm.Now - date) * realm.Chance.NextDouble()));
        return true;

        bool Holds(Cause other) => other switch
        {
            Cause.Any => true,
            Cause.NoGuild => hero.GroupID == 0 && hero.Level >= OpensAt.Guild && realm.Guilds.GetGuildOf(sender) > 0,
            Cause.Album => hero.HasAlbum && monster != null,
            _ => false
        };
    }

    /// <summary>
    /// Such a letter is kept by its number and by what it speaks of, so that it is read in the language of the game. Nothing for one in words.
    /// </summary>
    public static (string Subject, string Text)? Read(Hero hero, Letter letter)
    {
        bool isNumber = int.TryParse(letter.Subject, NumberStyles.None, CultureInfo.InvariantCulture, out int place);
        if (!isNumber || Crowd.GetNumber(letter.Sender) == 0 || letter.Text.Split('/') is not [var monster, var level]) return null;
        if (Words.Spoken.NeighbourLetters.ElementAtOrDefault(place) is not { } written) return null;
        object[] values = [monster.Length > 0 ? LocaProvider.Localize(monster, LocaSettings.FirstPart) : "", level];
        return (Fill(written.Subject, values), Fill(Words.Spoken.LetterForm, hero.Name, Fill(written.Text, values), Crowd.Translate(letter.Sender)));

        static string Fill(string words, params object[] values) => string.Format(CultureInfo.InvariantCulture, words, values);
    }

    private static Visit Challenge(Hero hero, Realm realm, long date)
    {
        int number = ArenaRules.FindEqual(hero, side: 0, realm);
        var (me, battle, rival) = (Duelist.Of(hero), new BattleReport(FightType.PVP), ArenaRules.Prepare(hero, realm.MeetInCrowd(number)));
        bool won = battle.Fight(Duelist.Of(rival), me, realm.Chance) == me;
        long honor = Stakes.Settle(realm, ArenaRules.Standings, hero, rival, won);
        hero.Honor += honor;
        CombatLogRules.Note(hero, rival.Name, won, FightType.PVP, date, battle.Write(new battlerewardDataType { won = won ? 1 : 0, honor = honor }));
        return new(number, won ? Cause.WonDuel : Cause.LostDuel, date);
    }

    private static Visit Raid(Hero hero, Realm realm, long date)
    {
        int number = FortressAttackRules.FindNeighbour(hero, realm);
        bool won = FortressAttackRules.Defend(hero, realm.MeetInCrowd(number), date, realm);
        return new(number, won ? Cause.HeldFortress : Cause.LostFortress, date);
    }

    /// <summary>Who has done something, and when. The letter about it comes later.</summary>
    private readonly record struct Visit(int Number, Cause Cause, long Date);
}

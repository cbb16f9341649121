using static VantorGames.HarnockAndZindle.Rules.GuildPlaces;

namespace VantorGames.World.Features;

/// <summary>Battles between guilds, and raids.</summary>
internal static class GuildFightRules
{
    private const int GatherSeconds = 60;
    /// <summary>So long before the attack a guild hears of it that has heroes of its own.</summary>
    private const int NoticeSeconds = 5 * Minute;
    private const int RestSeconds = 600;
    private const int RevengeSeconds = Hour;
    private const int Comrades = 6;
    private const int RaidMonsters = 4;
    private const int StakeOfEquals = 50, PartOfLead = 4;
    /// <summary>Neighbours in the hall of fame are up to 200 apart, and beating one who stands a little lower is to count, too.</summary>
    private const int PartOfOwnLead = 20;
    /// <summary>Each knight adds one part of so many to the life of those who fight for his guild.</summary>
    private const int LifeShareOfKnight = 5000;

    public static RequestTable Requests { get; } = new()
    {
        ["GroupAttackDeclare"] = DeclareAttack,
        ["GroupRaidDeclare"] = DeclareRaid,
        ["GroupReadyAttack"] = call => TakePart(call, JoinsAttack, call.Guild.AttackTarget),
        ["GroupReadyDefense"] = call => TakePart(call, JoinsDefense, call.Guild.DefenseTarget),
        ["GroupIncreaseBuilding"] = LoadCatapult,
        ["GroupGetBattle"] = Watch,
    };

    /// <summary>What it costs to attack a guild.</summary>
    public static long GetPrice(GuildRecord guild) => 500 + guild.Honor * 2;

    /// <summary>Fights the battles whose time has come, also of guilds that their heroes have left.</summary>
    public static void PassTime(Realm realm)
    {
        foreach (long id in realm.Guilds.Kept.Where(known => IsTime(realm, known)).Select(known => known.GroupID).ToArray())
        {
            var guild = realm.Guilds.Find(id)!.Copy();
            PassTime(realm, guild);
            realm.Guilds.Keep(guild);
        }
    }

    public static void PassTime(Realm realm, GuildRecord guild)
    {
        while (IsTime(realm, guild)) Fight(realm, guild);
    }

    private static bool IsTime(Realm realm, GuildRecord guild) =>
        GetTime(guild.AttackTarget, guild.AttackTime) <= realm.Now
        || (GetTime(guild.DefenseTarget, guild.DefenseTime) <= realm.Now && !IsAtWar(realm.Guilds.Find(guild.DefenseTarget), guild));

    /// <summary>Both have written it down. There is one battle then, and it is fought when the attacker's time has come.</summary>
    private static bool IsAtWar(GuildRecord? attacker, GuildRecord defender) =>
        attacker != null && attacker.AttackTarget == defender.GroupID && defender.DefenseTarget == attacker.GroupID;

    private static void Fight(Realm realm, GuildRecord guild)
    {
        if (GetTime(guild.AttackTarget, guild.AttackTime) <= realm.Now)
        {
            long target = guild.AttackTarget;
            if (target == GuildFights.RaidTarget) Raid(realm, guild);
            else if (target > 0) Attack(realm, guild, target);
            // A target below 0 stands for the rest after the battle.
            (guild.AttackTarget, guild.AttackTime) = target > 0 ? (-target, guild.AttackTime + RestSeconds) : (0, 0);
            guild.SendHome(JoinsAttack);
        }
        else
        {
            if (realm.Guilds.Find(guild.DefenseTarget) is { } enemy) Fight(realm, guild, enemy, JoinsDefense);
            EndDefence(guild);
        }
    }

    private static void EndDefence(GuildRecord guild)
    {
        (guild.DefenseTarget, guild.DefenseTime) = (0, 0);
        guild.SendHome(JoinsDefense);
    }

    /// <summary>The leader or an officer calls the guild together, and whoever wants to come has some minutes.</summary>
    public static void SetOut(GuildRecord guild, long target, long declarer, long time)
    {
        (guild.AttackTarget, guild.AttackTime, guild.AttackDeclarer) = (target, time, declarer);
        Gather(guild, JoinsAttack);
    }

    public static void Threaten(GuildRecord guild, long enemy, long time)
    {
        (guild.DefenseTarget, guild.DefenseTime) = (enemy, time);
        Gather(guild, JoinsDefense);
    }

    /// <summary>
    /// A guild of the crowd writes down none of its wars. To the other side it is shown with its half of them, and with those of its members
    /// who take part.
    /// </summary>
    public static void ShowWar(GuildRecord shown, GuildRecord other)
    {
        if (IsAtWar(other, shown) || IsAtWar(shown, other)) return;
        if (other.AttackTarget == shown.GroupID) Threaten(shown, other.GroupID, other.AttackTime);
        if (other.DefenseTarget != shown.GroupID) return;
        (shown.AttackTarget, shown.AttackTime) = (other.GroupID, other.DefenseTime);
        Gather(shown, JoinsAttack);
    }

    private static long GetTime(long target, long time) => target == 0 ? long.MaxValue : time;
    private static long GetTime(GuildRecord guild, int code) => code == JoinsAttack ? guild.AttackTime : guild.DefenseTime;

    private static void DeclareAttack(Call call)
    {
        var guild = call.Guild;
        var target = call.Realm.Guilds.Find(call.Amount(0));
        call.Need(target != null && target.GroupID != guild.GroupID, "group not found");
        if (target == null) return;
        // On the page of the enemy the client joins an attack by declaring it again.
        if (guild.AttackTarget == target.GroupID)
        {
            TakePart(call, JoinsAttack, target.GroupID);
            return;
        }
        bool hasHeroes = HasHeroes(call.Realm, target);
        call.Need(!hasHeroes || target.DefenseTarget == 0);
        Declare(call, target.GroupID, GetPrice(target), hasHeroes ? NoticeSeconds : GatherSeconds);
        if (hasHeroes) call.Afterwards(() => Warn(call.Realm, target.Copy(), guild, call.Hero.Name));
    }

    private static bool HasHeroes(Realm realm, GuildRecord guild) => realm.Heroes.Values.Any(hero => hero.GroupID == guild.GroupID);

    /// <summary>Its heroes may come to defend it.</summary>
    private static void Warn(Realm realm, GuildRecord guild, GuildRecord attacker, string declarer)
    {
        Threaten(guild, attacker.GroupID, attacker.AttackTime);
        realm.Guilds.Keep(guild);
        GuildNews.TellOf(realm, guild.GroupID, GuildNewsKind.Threatened, declarer, realm.Now);
    }

    private static void DeclareRaid(Call call)
    {
        call.Need(call.Hero.Level >= GuildFights.RaidLevel && call.Guild.RaidLevel < GuildFights.Raids);
        Declare(call, GuildFights.RaidTarget, PriceCalculations.GuildRaidPrice, GatherSeconds);
    }

    private static void Declare(Call call, long target, long price, int seconds)
    {
        var guild = call.Guild;
        call.NeedRank(GuildRankType.Officier);
        call.Need(guild.AttackTarget == 0);
        call.Pay(Resource.Silver, price);
        SetOut(guild, target, call.Hero.PlayerID, call.Now + seconds);
        TakePart(call, JoinsAttack, target);
    }

    private static void TakePart(Call call, int code, long target)
    {
        var guild = call.Guild;
        int place = guild.FindMember(call.Hero.PlayerID);
        call.Need(target > 0);
        call.Need(guild.GetRank(call.Hero.PlayerID) == GuildRankType.Leader || call.Now >= call.Hero.GroupJoinDate + Day, "not 24 hours member");
        if (place >= 0) guild.SignUp(place, code);
    }

    /// <summary>Some of the others always come along: those who have looked in last.</summary>
    private static void Gather(GuildRecord guild, int code)
    {
        long time = GetTime(guild, code);
        int[] called = [.. Enumerable.Range(0, GuildPlaces.Count)
            .Where(place => guild.GetNumber(place) > 0 && !guild.Joins(place, code))
            .OrderByDescending(place => Crowd.GetLastSeen(guild.GetNumber(place), time)).Take(Comrades)];
        foreach (int place in called) guild.SignUp(place, code);
    }

    private static void Attack(Realm realm, GuildRecord guild, long target)
    {
        if (realm.Guilds.Find(target) is not { } enemy || !Fight(realm, guild, enemy, JoinsAttack)) return;
        // Whoever was beaten comes back for more. Where heroes are, they decide whom to attack.
        if (guild.DefenseTarget == 0 && !HasHeroes(realm, enemy)) Threaten(guild, target, realm.Now + RevengeSeconds);
    }

    private static bool Fight(Realm realm, GuildRecord guild, GuildRecord enemy, int code)
    {
        var battle = new BattleReport(FightType.Battle) { Sides = ((guild.GroupID, guild.Name), (enemy.GroupID, enemy.Name)) };
        var defender = IsAtWar(guild, enemy) ? enemy.Copy() : null;
        var others = defender != null ? GetFighters(realm, defender, JoinsDefense)
            : Lead(realm, enemy, enemy.Members.Take(Comrades + 1).Select(id => realm.Meet(id)!));
        bool won = battle.FightAll(GetFighters(realm, guild, code), others, realm.Chance);
        long honor = guild.Honor;
        End(realm, guild, (enemy.Name, enemy.Honor), code, battle, won);
        if (defender == null) return won;
        End(realm, defender, (guild.Name, honor), JoinsDefense, battle, !won);
        EndDefence(defender);
        realm.Guilds.Keep(defender);
        return won;
    }

    /// <summary>What a battle between guilds means for one of them.</summary>
    private static void End(Realm realm, GuildRecord guild, (string Name, long Honor) enemy, int code, BattleReport battle, bool won)
    {
        int part = won && enemy.Honor < guild.Honor ? PartOfOwnLead : PartOfLead;
        long stake = Stakes.Get(guild.Honor, enemy.Honor, won, StakeOfEquals, part);
        long honor = won ? stake : -Math.Min(stake, guild.Honor);
        guild.Honor += honor;
        guild.Catapult = 0;
        long date = GetTime(guild, code);
        Remember(realm, guild, code, battle, won, honor, enemy.Name, date);
        string kind = (code, won) switch
        {
            (JoinsAttack, true) => GuildNewsKind.AttackWon,
            (JoinsAttack, false) => GuildNewsKind.AttackLost,
            (_, true) => GuildNewsKind.DefenseWon,
            _ => GuildNewsKind.DefenseLost
        };
        GuildNews.Tell(realm, guild.GroupID, kind, date, enemy.Name, Math.Abs(honor));
    }

    private static void Raid(Realm realm, GuildRecord guild)
    {
        var battle = new BattleReport(FightType.Raid);
        long level = GuildFights.RaidLevel + guild.RaidLevel * 2, monster = GuildFights.GetRaidMonster(guild.RaidLevel);
        var monsters = Enumerable.Range(0, RaidMonsters).Select(i => Monsters.Of(monster, level + 2 * i, Monsters.Wild));
        bool won = battle.FightAll(GetFighters(realm, guild, JoinsAttack), monsters, realm.Chance);
        Remember(realm, guild, JoinsAttack, battle, won, honor: 0, $"{guild.RaidLevel + 1}", guild.AttackTime);
        GuildNews.Tell(realm, guild.GroupID, won ? GuildNewsKind.RaidWon : GuildNewsKind.RaidLost, guild.AttackTime, guild.RaidLevel + 1);
        if (won) guild.RaidLevel++;
    }

    /// <summary>
    /// The weakest go first, behind the catapult. A battle without a single fight cannot be watched, so somebody is always at home.
    /// </summary>
    private static List<Duelist> GetFighters(Realm realm, GuildRecord guild, int code)
    {
        var fighters = Lead(realm, guild, Enumerable.Range(0, GuildPlaces.Count)
            .Where(place => guild.Joins(place, code)).Select(place => realm.Meet(guild.MemberID[place])).OfType<Hero>());
        if (fighters.Count == 0) return Lead(realm, guild, [realm.Meet(guild.Members.First())!]);
        fighters[0].Shots = guild.Catapult;
        return fighters;
    }

    /// <summary>By their levels, and with the knights of all halls behind them.</summary>
    private static List<Duelist> Lead(Realm realm, GuildRecord guild, IEnumerable<Hero> members)
    {
        List<Duelist> fighters = [.. members.OrderBy(hero => hero.Level).Select(Duelist.Of)];
        long knights = GuildRules.GetKnights(realm, guild);
        foreach (var fighter in fighters) fighter.Life = fighter.MaxLife += fighter.MaxLife * knights / LifeShareOfKnight;
        return fighters;
    }

    /// <param name="date">Nobody may have looked in for days since then.</param>
    private static void Remember(
        Realm realm, GuildRecord guild, int code, BattleReport battle, bool won, long honor, string enemy, long date)
    {
        // The battle may be fought while a hero acts, and what is changed in him then does not last. So the guild keeps who was there.
        var fighters = realm.Heroes.Keys.Where(id => guild.FindMember(id) is >= 0 and var place && guild.Joins(place, code));
        guild.Battles++;
        guild.Battle = new(enemy, won, battle.Type, date, [.. (guild.Battle?.Fighters ?? []).Union(fighters)]);
        guild.Story = string.Join('&', battle.Write(new battlerewardDataType { won = won ? 1 : 0, grouphonor = honor }));
    }

    private static void LoadCatapult(Call call)
    {
        call.Need(call.Number(0, 0, 0) == 0 && call.Guild.Catapult < GuildFights.CatapultSize, "building maxed");
        call.Pay(Resource.Mushrooms, 1);
        call.Guild.Catapult++;
        GuildNews.Tell(call, GuildNewsKind.GaveMushrooms, 1);
    }

    /// <summary>
    /// Shows the last battle, or only takes note that it was. Whoever has watched it may keep it, and sees it again when the answer got lost.
    /// </summary>
    private static void Watch(Call call)
    {
        bool isWatching = call.Flag(0), isNew = call.Guild.Battles > call.Hero.SeenBattles;
        call.Need(call.Guild.Battles > 0);
        call.Hero.SeenBattles = call.Guild.Battles;
        if (call.Guild.Battle is { Fighters: { } fighters } last && fighters.Contains(call.Hero.PlayerID))
        {
            AchievementRules.Advance(call.Hero, AchievementType.GROUPHOUR);
            call.Guild.Battle = last with { Fighters = [.. fighters.Where(id => id != call.Hero.PlayerID)] };
        }
        if (!isWatching) return;
        call.Messages.Add(call.Guild.Story);
        if (isNew && call.Guild.Battle is var (enemy, won, type, date, _))
            CombatLogRules.Add(call.Hero, enemy, won, type, Math.Min(date, call.Now), [call.Guild.Story]);
    }
}

/*
 * Handles the requests by which a hero founds, joins, leaves and runs a guild, and writes what the
 * client sees of guilds. Requests leads each request name to a handler, which checks its
 * conditions with Need and NeedRank and changes call.Hero and call.Guild. Mail, the membership of
 * other heroes and the dissolving of a guild wait in call.Afterwards. Found and Join meet in
 * Enter, which ties hero and guild together. For display, Enliven fills a copy of the guild with
 * current values, which WriteOwn and LookAt write out.
 */
namespace VantorGames.World.Features;

/// <summary>Guilds and their members.</summary>
internal static class GuildRules
{
    private const int Offers = 20;
    /// <summary>
    /// With the founder these take 21 of the fifty places, so 29 stay empty for invitations, which
    /// cannot use an open chair.
    /// </summary>
    private const int FirstChairs = 20;
    private const string NoGuild = "group not found";

    // An open place names its language by the number in this list, from 1; 0 stands for any.
    private static readonly string[] Languages = [.. Core.Loca.LocaProvider.SupportedLanguages];
    private static readonly string LanguageList = $"languagecodelist.s:{string.Join(';', Languages.Select((code, i) => $"{code},{i + 1}"))}";

    /// <summary>
    /// Joining and accepting an invitation share one handler, because FindPlaceFor looks for the
    /// hero's own invited place before any open one.
    /// </summary>
    public static RequestTable Requests { get; } = new()
    {
        ["GroupFound"] = Found,
        ["GroupJoin"] = call => Join(call, call.Text(0)),
        ["GroupInviteAccept"] = call => Join(call, call.Text(0)),
        ["GroupJoinList"] = ListOpen,
        ["GroupLookAt"] = LookAt,
        ["GroupInviteMember"] = Invite,
        ["GroupRemoveMember"] = Remove,
        ["GroupDestroy"] = Destroy,
        ["GroupSetDescription"] = Describe,
        ["GroupSetJoinSlot"] = OpenPlace,
        ["GroupSetLeader"] = SetLeader,
        ["GroupSetOfficer"] = call => SetRank(call, GuildRankType.Officier),
        ["GroupSkillIncrease"] = IncreaseSkill,
    };

    public static Report[] Reports { get; } = [(_, _) => LanguageList, WriteOwn];

    /// <summary>Everything about the own guild travels together: the client reads names and ranks beside the numbers.</summary>
    private static string? WriteOwn(Realm realm, Hero hero)
    {
        if (hero.GroupID == 0 || realm.Guilds.Find(hero.GroupID) is not { } guild) return null;
        // A pet skill at its highest level has no next step, so its price is written as 0/0.
        var (treasure, instructor, pet) = (GetSkillPrice(hero.TreasureSkill), GetSkillPrice(hero.InstructorSkill),
            hero.GuildPetSkill < PetLevels.Highest ? GetSkillPrice(hero.GuildPetSkill) : default);
        long[] members = guild.MemberID.ToArray();
        var shown = Enliven(realm, guild);
        shown.TournamentChestsYesterday = TournamentRules.GetChestsOfYesterday(realm, hero);
        return $"owngroupsave.groupsave:{shown}&{Describe(realm, guild, "own")}"
            + $"&owngroupknights.s:{string.Join(',', members.Select(id => GetKnights(realm, id)))}"
            + $"&owngrouppotion.s:{string.Join(',', members.SelectMany(GetPotions).Select(potion => $"{potion.Type},{potion.Power}"))}"
            + string.Create(CultureInfo.InvariantCulture,
                $"&groupskillprice:{treasure.Silver}/{treasure.Mushrooms}/{instructor.Silver}/{instructor.Mushrooms}/{pet.Silver}/{pet.Mushrooms}");

        // Each place yields the same number of pairs, 0,0 where there is nobody or no potion, so
        // that the position in the list still tells whose potion it is.
        IEnumerable<(long Type, long Power)> GetPotions(long id) => Enumerable.Range(0, PotionEffects.AtOnce).Select(place =>
            Crowd.GetNumber(id) is > 0 and var number ? Crowd.GetPotion(number, place)
            : realm.Heroes.TryGetValue(id, out var member) ? (member.PotionTyp[place], member.PotionPower[place]) : default);
    }

    /// <summary>
    /// Sums over Members, so invited guests add nothing here, though the list in WriteOwn has an
    /// entry for every place.
    /// </summary>
    public static long GetKnights(Realm realm, GuildRecord guild) => guild.Members.Sum(id => GetKnights(realm, id));

    private static long GetKnights(Realm realm, long id) =>
        Crowd.GetNumber(id) is > 0 and var number ? Crowd.GetKnights(number, realm.Guilds.GetLevel(number))
        : realm.Heroes.GetValueOrDefault(id)?.HallOfKnights ?? 0;

    /// <summary>The crowd comes and goes, and nobody writes down when.</summary>
    private static GuildRecord Enliven(Realm realm, GuildRecord guild)
    {
        // Callers write display values into the result, so it must be a copy: the guild itself
        // keeps its stored numbers.
        var shown = guild.Copy();
        (shown.Knights, shown.SpecialFlags) = (GetKnights(realm, guild), TournamentRules.GetPrizeOf(realm, guild));
        for (int i = 0; i < GuildPlaces.Count; i++)
        {
            if (realm.Heroes.TryGetValue(shown.MemberID[i], out var hero))
            {
                shown.MemberSeen[i] = Math.Max(shown.MemberSeen[i], hero.LastSeen);
                // Adds only the difference in level, so the sign-up codes on top survive. A stored
                // code + 50 with a hero now at level 52 becomes code + 52.
                shown.MemberLevel[i] += hero.Level - shown.GetLevel(i);
            }
            if (Crowd.GetNumber(shown.MemberID[i]) is not (> 0 and var number)) continue;
            shown.MemberSeen[i] = realm.GetLastSeen(number);
            // Most of them look into the portal when they come.
            if (number % 4 != 0) shown.MemberPortalDate[i] = shown.MemberSeen[i];
        }
        return shown;
    }

    /// <summary>
    /// Names follow the order of the places, empty ones included, so that each stands at the same
    /// index as its id and rank in the numbers.
    /// </summary>
    private static string Describe(Realm realm, GuildRecord guild, string side) =>
        $"{side}groupname.s:{guild.Name.EscapeString()}&{side}grouprank:{realm.Guilds.GetRank(guild.GroupID)}"
        + $"&{side}groupdescription.s:{AllGuilds.GetWords(guild)}"
        + $"&{side}groupmember.s:{string.Join(',', guild.MemberID.ToArray().Select(id => realm.GetName(id).EscapeString()))}";

    private static void Found(Call call)
    {
        var hero = call.Hero;
        // Unescaped and trimmed first, so that the length and the forbidden signs are checked on
        // the name as people read it.
        string name = call.Text(0).UnescapeString().Trim();
        call.Need(hero.GroupID == 0);
        call.Need(name.Length is >= Writing.ShortestName and <= Writing.LongestName && name.Any(char.IsLetter)
            && name.AsSpan().IndexOfAny('/', '|') < 0 && call.Realm.Guilds.Find(name) == null, "groupname is not available");
        // PortalEnemyLife is a percentage: 100 lets the first demon start unhurt, while 0 would
        // leave it a single point of life. The words start as a bare separator, with nothing on
        // either side.
        var guild = new GuildRecord(new long[GuildRecord.Size], name, "§")
        {
            GroupID = call.Realm.Guilds.LastID + 1, Honor = 100, PortalEnemyLife = 100
        };
        guild.TryAdd(hero.PlayerID, hero.Level, GuildRankType.Leader, call.Now);
        // A new hall has chairs for whoever looks for a guild. The leader may put them away.
        for (int chair = 0; chair < FirstChairs; chair++) guild.TryOpenPlace(Math.Max(1, hero.Level / 2));
        Enter(call, guild);
    }

    /// <summary>Whoever missed the answer joins once more, and is a member already.</summary>
    private static void Join(Call call, string name)
    {
        // Works on a copy, which becomes the guild of the call only in Enter.
        var guild = call.Realm.Guilds.Find(name)?.Copy();
        if (guild != null && guild.GroupID == call.Hero.GroupID) return;
        call.Need(call.Hero.GroupID == 0);
        int place = guild?.FindPlaceFor(call.Hero, GetLanguage(call.Text(1))) ?? -1;
        call.Need(guild != null, NoGuild);
        call.Need(place >= 0, "group is full");
        // Everything below needs a guild and a real place; Remove would index outside its columns
        // with -1.
        if (guild == null || place < 0) return;
        // Clears the open chair or the invitation first: TryAdd needs an empty place and turns
        // down an id that is already listed. It takes the first empty place, so with 1 empty and 3
        // open the hero lands on 1.
        guild.Remove(place);
        guild.TryAdd(call.Hero.PlayerID, call.Hero.Level, GuildRankType.Member, call.Now);
        // What has happened since a hero was last there is told before he comes, but his place is his already.
        call.Afterwards(() => GuildLife.PassTime(call.Realm, guild.GroupID));
        Enter(call, guild);
        // Must follow Enter, since Tell reads the id from call.Guild at once.
        GuildNews.Tell(call, GuildNewsKind.Joined);
    }

    /// <summary>
    /// The hero must already have his place in the guild: NoteSkills looks him up there and would
    /// index with -1 otherwise.
    /// </summary>
    private static void Enter(Call call, GuildRecord guild)
    {
        (call.Hero.GroupID, call.Hero.GroupJoinDate) = (guild.GroupID, call.Now);
        guild.NoteSkills(call.Hero);
        call.Guild = guild;
        call.Afterwards(() =>
        {
            ChatRules.Introduce(call.Realm, guild.GroupID);
            // Looks the guild up anew, because time may have passed for it since Join. Starting
            // from its present count keeps battles from before his coming from counting as unseen.
            call.Hero.SeenBattles = call.Realm.Guilds.Find(guild.GroupID)!.Battles;
        });
    }

    private static void ListOpen(Call call)
    {
        var realm = call.Realm;
        int language = GetLanguage(call.Text(0));
        // The rank is numbered before the filter, so it is the true one: if only the first and
        // fourth guild have room, they are listed as 1 and 4. A guild that is not found compares
        // as null and drops out.
        var open = from ranked in realm.Guilds.GetRanking().Index()
                   let guild = realm.Guilds.Find(ranked.Item.ID)
                   where guild?.FindPlaceFor(call.Hero, language) >= 0
                   select $"{ranked.Index + 1},{guild.GroupID},{guild.Name.EscapeString()},{realm.GetName(guild.Leader).EscapeString()},"
                       + $"{guild.Members.Count()},{guild.Honor}";
        call.Say("joinablegrouplist.s", string.Join(';', open.Take(Offers)));
    }

    /// <summary>
    /// Counts from 1 as LanguageList does. An unknown code gives -1 + 1 = 0, which means any
    /// language when a place is opened, and only places for all languages when one is sought.
    /// </summary>
    private static int GetLanguage(string code) => Array.IndexOf(Languages, code) + 1;

    private static void LookAt(Call call)
    {
        var guild = call.Realm.Guilds.Find(call.Text(0));
        call.Need(guild != null, NoGuild);
        if (guild == null) return;
        var shown = Enliven(call.Realm, guild);
        if (call.Realm.Guilds.Find(call.Hero.GroupID) is { } own && own.GroupID != guild.GroupID) GuildFightRules.ShowWar(shown, own);
        call.Say("othergroup.groupsave",
            $"{shown}&{Describe(call.Realm, guild, "other")}&othergroupfightcost:{GuildFightRules.GetPrice(guild)}");
    }

    private static void Invite(Call call)
    {
        call.NeedRank(GuildRankType.Officier);
        long id = call.Amount(0);
        // Whoever missed the answer invites once more.
        if (call.Guild.GetRank(id) == GuildRankType.Invited) return;
        var guest = call.Realm.Meet(call.Text(0));
        call.Need(guest is { GroupID: 0, RefusesGuilds: false }, "player not interested");
        // TryAdd fails without a wholly empty place, and also if the guest is already listed. The
        // invitation then holds that place until it is accepted or removed.
        call.Need(guest != null && call.Guild.TryAdd(id, guest.Level, GuildRankType.Invited, call.Now), "group is full");
        if (guest != null) TellRank(call, RankAction.Invite, guest.PlayerID);
        string guild = call.Guild.Name;
        call.Afterwards(() => MailRules.Deliver(call.Realm, id, call.Hero.Name, MailRules.Invitation, guild));
    }

    /// <summary>Who removes himself leaves. Whoever missed the answer asks once more, and finds it done.</summary>
    private static void Remove(Call call)
    {
        var hero = call.Hero;
        long id = call.Amount(0);
        if (id == hero.PlayerID && hero.GroupID == 0) return;
        var guild = call.Guild;
        int place = guild.FindMember(id);
        if (place < 0) return;
        if (id == hero.PlayerID)
        {
            GuildNews.Tell(call, GuildNewsKind.Left);
            TournamentRules.Leave(hero, call.Now);
            hero.GroupID = 0;
            // Opens a chair again for half his level, at least 1: a member of level 40 leaves one
            // for level 20. If he led the guild, the lead passes on.
            guild.Vacate(place);
        }
        else
        {
            call.NeedRank(GuildRankType.Officier);
            // A greater number is a lower rank, so an officer can remove members and guests but no
            // other officer.
            call.Need(id != guild.Leader && guild.GetRank(id) > guild.GetRank(hero.PlayerID));
            TellRank(call, RankAction.ThrowOut, id);
            // Chosen before the place is cleared below, as HasMember could no longer tell a member
            // from a guest afterwards.
            string news = guild.HasMember(place) ? MailRules.ThrownOut : MailRules.NoInvitation;
            call.Afterwards(() =>
            {
                ThrowOut(call.Realm, id, guild);
                MailRules.Deliver(call.Realm, id, hero.Name, news, guild.Name);
            });
            guild.Remove(place);
        }
        // Open chairs and guests do not count as members, so a guild that has only those left is
        // dissolved.
        if (!guild.Members.Any()) call.Afterwards(() => call.Realm.Guilds.Dissolve(guild.GroupID));
    }

    private static void Destroy(Call call)
    {
        var guild = call.Guild;
        call.NeedRank(GuildRankType.Leader);
        // The client has to name the guild's own id, which serves as confirmation.
        call.Need(call.Amount(0) == guild.GroupID);
        call.Hero.GroupID = 0;
        call.Afterwards(() =>
        {
            call.Realm.Guilds.Dissolve(guild.GroupID);
            foreach (long member in call.Realm.Heroes.Keys) ThrowOut(call.Realm, member, guild);
        });
    }

    /// <summary>
    /// Does nothing for an id without a hero or for a hero of another guild, which lets Destroy
    /// call it for everybody and Remove call it for mere guests.
    /// </summary>
    private static void ThrowOut(Realm realm, long id, GuildRecord guild)
    {
        if (realm.Heroes.GetValueOrDefault(id) is not { } member || member.GroupID != guild.GroupID) return;
        TournamentRules.ThrowOut(member, realm.Now);
        member.GroupID = 0;
    }

    private static void Describe(Call call)
    {
        call.NeedRank(GuildRankType.Leader);
        // A slash in the description is escaped, one outside of it is none of ours.
        call.Need(call.Text(0).Split('§', 2) is [_, var words] && words.UnescapeString().Length <= Writing.LongestText, "description too long");
        // Kept still escaped and with its separator, though the length was measured on the
        // unescaped description.
        call.Guild.Words = call.Text(0);
    }

    /// <summary>-1 opens another place, and level 0 closes one.</summary>
    private static void OpenPlace(Call call)
    {
        call.NeedRank(GuildRankType.Leader);
        int place = call.Number(0, -1, GuildPlaces.Count - 1);
        // The client lets leaders dream of levels that nobody reaches.
        long level = Math.Min(call.Amount(1), Growth.HighestLevel);
        if (place < 0)
        {
            call.Need(level > 0 && call.Guild.TryOpenPlace(level, GetLanguage(call.Text(2))), "group is full");
            return;
        }
        // Only an open chair may be changed or closed here; members and guests go through Remove.
        // A changed chair keeps its language.
        call.Need(call.Guild.MemberID[place] == GuildPlaces.Open);
        if (level == 0) call.Guild.Remove(place);
        else call.Guild.MemberLevel[place] = level;
    }

    /// <summary>Who names himself takes over from a leader who has been away for too long.</summary>
    private static void SetLeader(Call call)
    {
        var guild = call.Guild;
        int own = guild.FindMember(call.Hero.PlayerID), leader = guild.FindMember(guild.Leader);
        // Without a leader, Leader is 0 and FindMember gives -1, so that case also goes the
        // ordinary way.
        if (call.Amount(0) != call.Hero.PlayerID || own < 0 || leader < 0 || own == leader)
        {
            SetRank(call, GuildRankType.Leader);
            return;
        }
        call.NeedRank(GuildRankType.Member);
        // Uses the enlivened copy, because the stored date can be older than the leader's last
        // visit. Only whole days count: 9 days and 23 hours are 9.
        long daysAway = (call.Now - Enliven(call.Realm, guild).MemberSeen[leader]) / Day;
        call.Need(GuildFights.CanRevolt(guild.GetRank(call.Hero.PlayerID) == GuildRankType.Officier, daysAway));
        // Has to come before Appoint, after which guild.Leader is already the new one.
        GuildNews.Tell(call, GuildNewsKind.Overthrown, call.Realm.GetName(guild.Leader));
        guild.Appoint(own);
    }

    /// <summary>
    /// The action travels as its number, so the order of RankAction is part of what the client
    /// reads: MakeOfficer gives #ra#time member#2#name.
    /// </summary>
    private static void TellRank(Call call, RankAction action, long member) =>
        GuildNews.Tell(call, GuildNewsKind.Ranked, (int)action, call.Realm.GetName(member));

    /// <summary>An officer who is named once more is a member again, and a new leader takes the old one's place.</summary>
    private static void SetRank(Call call, GuildRankType rank)
    {
        call.NeedRank(GuildRankType.Leader);
        var guild = call.Guild;
        int place = guild.FindMember(call.Amount(0)), own = Math.Max(0, guild.FindMember(call.Hero.PlayerID));
        // The test for place >= 0 comes first, since HasMember would index with -1.
        call.Need(place >= 0 && place != own && guild.HasMember(place), "player not found");
        if (place < 0) return;
        bool isPlain = guild.GetRankAt(place) == rank;
        // Told before the change: Appoint moves the chosen member to place 0 and shifts those
        // before him down, so MemberID[place] would then name somebody else.
        TellRank(call, rank == GuildRankType.Leader ? RankAction.MakeLeader : isPlain ? RankAction.MakeMember : RankAction.MakeOfficer,
            guild.MemberID[place]);
        if (rank == GuildRankType.Leader) guild.Appoint(place);
        else guild.MemberRank[place] = (long)(isPlain ? GuildRankType.Member : rank);
    }

    private static void IncreaseSkill(Call call)
    {
        var (hero, guild) = (call.Hero, call.Guild);
        var skill = (GroupSkill)call.Number(0, 0, 2);
        long level = skill switch
        {
            GroupSkill.Treasure => hero.TreasureSkill,
            GroupSkill.Instructor => hero.InstructorSkill,
            _ => hero.GuildPetSkill
        };
        // The client tells the level that it saw, so that a second click buys nothing twice. No pet learns more than it has levels.
        call.Need(level == call.Amount(1) && level < (skill == GroupSkill.Pet ? PetLevels.Highest : GuildSkills.Highest), "skill is maxed");
        var (silver, mushrooms) = GetSkillPrice(level);
        call.Pay(Resource.Silver, silver);
        call.Pay(Resource.Mushrooms, mushrooms);
        // Either payment may have been refused, and then neither news nor skill may follow.
        if (call.Refusal != null) return;
        GuildNews.Tell(call, GuildNewsKind.GaveSilver, silver);
        if (mushrooms > 0) GuildNews.Tell(call, GuildNewsKind.GaveMushrooms, mushrooms);
        switch (skill)
        {
            case GroupSkill.Treasure:
                hero.TreasureSkill++;
                break;
            case GroupSkill.Instructor:
                hero.InstructorSkill++;
                break;
            default:
                hero.GuildPetSkill++;
                break;
        }
        // Copies the raised skill into his place and adds up Treasure and Instructor again, so it
        // must come after the switch.
        guild.NoteSkills(hero);
    }

    /// <summary>
    /// Takes the level already reached and gives the price of the next: at level 0 it is that of
    /// level 1.
    /// </summary>
    public static (long Silver, long Mushrooms) GetSkillPrice(long level) =>
        (PriceCalculations.CalculateGuildBuildingPrice((int)level + 1,
            mushroomMode: false), PriceCalculations.CalculateGuildBuildingPrice((int)level + 1, mushroomMode: true));
}

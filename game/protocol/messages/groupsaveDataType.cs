/*
 * Applies a guild message to the model: it finds or creates the guild, copies over what was sent,
 * rebuilds the member slots and marks the guild as dirty. Handle leads the way, with WriteGuild
 * for the guild's own values and WriteMembers for everything that is kept per slot. A null
 * property means that nothing was sent for it, so the value on the model stays. Names, knights and
 * potions are not properties of this class; they come from other entries of the same response and
 * are matched to members by position.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class groupsaveDataType
{
    public override void Handle(GameModel model, Response response)
    {
        // Without an ID there is no guild to look up, so the model stays untouched.
        if (groupid is not { } id)
        {
            Log.Error("Can not handle groupsaveDataType if groupid is missing!");
            return;
        }
        var guild = model.Guilds.GetGuild(id);
        if (guild == null)
        {
            // A delta relies on stored values for whatever it leaves out, so an unknown guild ends
            // the handling here. Only a full message may create one.
            if (IsDelta)
            {
                Log.Error($"Can not handle groupsaveDataType delta if group data is not saved on the model! GroupID: {id}");
                return;
            }
            // The name is set here alone, on creation. For a guild already on the model,
            // WriteGuild copies other values but no name.
            guild = new Guild(model) { ID = id, Name = GetName(model, response) };
            model.Guilds.AddGuild(guild);
        }
        guild.TimeStamp = response.GetTimeStamp(model);
        WriteGuild(guild);
        WriteMembers(guild, response);
        // Comes after WriteMembers because it takes the guild with its slots and names already up
        // to date.
        model.Messages.AddGuildMembersToChatCache(guild);
        response.AddDirtyModel(guild);
    }

    private string GetName(GameModel model, Response response)
    {
        // The own player's stored guild name wins if it has any length. Otherwise the name is read
        // from the response, and a missing entry gives an empty name rather than null.
        if (IsOwn && model.Players.Own.GuildName is { Length: > 0 } known) return known;
        return response.TryGetMessage(IsOwn ? "owngroupname" : "othergroupname", out var name) ? name.AsString() ?? "" : "";
    }

    private void WriteGuild(Guild guild)
    {
        // Each line falls back to the current value when its property is null. A zero that was
        // sent is not null and does overwrite.
        guild.Honor = honor ?? guild.Honor;
        guild.MemberCount = membercount ?? guild.MemberCount;
        guild.JoinSlotCount = joinslots ?? guild.JoinSlotCount;
        guild.Invitees = invitees ?? guild.Invitees;
        guild.RaidLevel = dungeonlevel ?? guild.RaidLevel;
        guild.NextAttackDungeon = nextattackdungeon ?? guild.NextAttackDungeon;
        guild.AttackDeclarer = attackdeclarer ?? guild.AttackDeclarer;
        guild.AttackTarget = attacktargetgroupid ?? guild.AttackTarget;
        guild.AttackTime = attacktime ?? guild.AttackTime;
        guild.DefenseTarget = defensetargetgroupid ?? guild.DefenseTarget;
        guild.DefenseTime = defensetime ?? guild.DefenseTime;
        guild.LeaderLastCheck = leaderlastcheck ?? guild.LeaderLastCheck;
        guild.LeaderLastLogin = leaderlastlogin ?? guild.LeaderLastLogin;
        guild.FightTrigger = eventtriggercount ?? guild.FightTrigger;
        guild.LastAutoSaveTime = lastautosavetime ?? guild.LastAutoSaveTime;
        guild.HallOfKnightsLevel = fortressgroupbonus ?? guild.HallOfKnightsLevel;
        guild.FortressGroupPower = fortressgrouppower ?? guild.FortressGroupPower;
        guild.CatapultMushrooms = building0 ?? guild.CatapultMushrooms;
        guild.TreasureSkill = building2 ?? guild.TreasureSkill;
        guild.InstructorSkill = building3 ?? guild.InstructorSkill;
        guild.GuildPortalLevel = devildungeonlevel ?? guild.GuildPortalLevel;
        guild.PortalEnemyLifePercent = enemylifepercent ?? guild.PortalEnemyLifePercent;
        guild.EnemyLifePart1 = enemylifepart1 ?? guild.EnemyLifePart1;
        guild.EnemyLifePart2 = enemylifepart2 ?? guild.EnemyLifePart2;
        guild.LastDevilRefreshDay = lastdevilrefreshday ?? guild.LastDevilRefreshDay;
        guild.PetID = (int?)grouppetid ?? guild.PetID;
        guild.MaxPetLevel = (int?)grouppetlevel ?? guild.MaxPetLevel;
        guild.PetAttributes = guild.PetAttributes.AddDelta(grouppetattribut);
        guild.HydraLevel = (int?)grouppetbosslevel ?? guild.HydraLevel;
        guild.HydraMaxLevel = (int?)grouppetbossmax ?? guild.HydraMaxLevel;
        guild.HydraLife = grouppetbosslife ?? guild.HydraLife;
        guild.HydraLifeMax = grouppetbosslifemax ?? guild.HydraLifeMax;
        guild.LastHydraDefeat = grouppetbosslastdefeatdate ?? guild.LastHydraDefeat;
        guild.LastHydraBattle = grouppetbosslastbattle ?? guild.LastHydraBattle;
        guild.SpecialFlags = (GuildSpecialFlags?)specialflags ?? guild.SpecialFlags;
        guild.TournamentRewardLevelYesterday = tournamentrewardlevelyesterday ?? guild.TournamentRewardLevelYesterday;
    }

    private void WriteMembers(Guild guild, Response response)
    {
        for (int i = 0; i < GuildPlaces.Count; i++)
        {
            var old = guild.GetSlot(i);
            // The sent ID comes first, then that of the slot's member, then 0 for a slot without
            // one. A sent 0 beats the old ID: with 52 in the slot and 0 sent, id is 0 and the
            // member is removed.
            long id = memberid?[i] ?? old?.ID ?? 0;
            if (id == 0) guild.RemoveMember(i);
            else guild.AddMember(i, GetMember(i, id, old ?? new GuildMember(id)));
        }
        string side = guild.IsOwnGuild ? "own" : "other";
        // Runs after the slots are filled, since it updates members by slot number. An empty name
        // is skipped but still counts as a position, so later names stay aligned.
        foreach (var (i, name) in GetList($"{side}groupmember").Index())
            if (name.Length > 0) guild.UpdateMemberName(i, name);
        // Knights and potions are read only if both the message and the guild on the model count
        // as own.
        if (!IsOwn || !guild.IsOwnGuild) return;

        foreach (var (i, knights) in GetList("owngroupknights").Index())
            guild.UpdateKnights(i, (int)WireNumber.Whole(knights));
        // The list is flat: type and power in turn, with a group of potions per member. So 1, 10,
        // 0, 0, 5, 25 gives the first member a potion of type 1 and power 10, then null, then type
        // 5 and power 25. A group that does not hold exactly three entries is skipped.
        var potions = GetList("owngrouppotion").Chunk(2).Select(GetPotion).Chunk(PotionEffects.AtOnce);
        foreach (var (i, three) in potions.Index())
            if (three is [var one, var two, var last]) guild.UpdatePotions(i, one, two, last);

        // A missing entry gives an empty list, so the loops above simply do nothing.
        string[] GetList(string name) => response.TryGetMessage(name, out var list) ? list.AsList() : [];
    }

    /// <summary>Of other guilds only rank and level are known, and the languages of open slots.</summary>
    private GuildMember GetMember(int i, long id, GuildMember old) => new(id)
    {
        Rank = membergrouprank?[i] is { } rank ? ModelEnumExtensions.ToGuildRankType(rank) : old.Rank,
        RawLevel = memberlevel?[i] ?? old.RawLevel,
        OnlineStatus = (IsOwn || id < 0 ? memberonlinestatus?[i] : null) ?? old.OnlineStatus,
        LastFightDate = (IsOwn ? memberlastfightdate?[i] : null) ?? old.LastFightDate,
        GoldSkill = (IsOwn ? membergoldskill?[i] : null) ?? old.GoldSkill,
        XPSkill = (IsOwn ? memberexpskill?[i] : null) ?? old.XPSkill,
        PetSkill = (IsOwn ? memberpetskill?[i] : null) ?? old.PetSkill,
    };

    /// <summary>
    /// Gives null unless there are exactly two strings, both whole numbers, with a type above zero.
    /// Returning null instead of dropping the pair keeps the following potions in their places.
    /// </summary>
    private static Potion? GetPotion(string[] typeAndPower) =>
        typeAndPower is [var type, var power]
        && int.TryParse(type, NumberStyles.Integer, CultureInfo.InvariantCulture, out int kind) && kind > 0
        && int.TryParse(power, NumberStyles.Integer, CultureInfo.InvariantCulture, out int strength)
            ? new Potion(kind, -1, strength) : null;
}

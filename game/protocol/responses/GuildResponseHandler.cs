/*
 * Fills guilds from replies that spread one guild over several messages. The main message,
 * "owngroupsave" or "othergroup", is handled first; then CompleteGuild adds name, rank, fight cost
 * and description from their own messages in the same response. For the own guild, name and rank
 * are also copied to the player. Skill prices and the list of guilds to join are handled
 * separately.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

internal static class GuildResponseHandler
{
    /// <summary>
    /// Names with null do nothing by themselves. Those for name, rank, description and fight cost
    /// are picked up by CompleteGuild, so they take effect only beside a main message.
    /// </summary>
    public static MessageTable Messages { get; } = new()
    {
        ["owngroupsave"] = (model, guild, response) =>
        {
            // Has to run before the completion, which looks the guild up in the model and would
            // otherwise work on what was there before.
            MessageTable.Complex(isOwn: true)(model, guild, response);
            CompleteOwnGuild(model, response);
        },
        ["othergroup"] = (model, guild, response) =>
        {
            MessageTable.Complex(isOwn: false)(model, guild, response);
            // The guild is found by the ID in the message itself. Without an ID or a matching
            // guild, the extra messages are dropped.
            if (guild is groupsaveDataType { groupid: { } id } && model.Guilds.GetGuild(id) is { } other) CompleteGuild(other, "other", response);
        },
        ["groupskillprice"] = SetSkillPrices,
        ["joinablegrouplist"] = SetJoinableGuilds,
        ["lastgroupfightexp"] = MessageTable.NotHandled("LastGroupFightExp"),
        ["owngroupname"] = null,
        ["owngrouprank"] = null,
        ["owngroupdescription"] = null,
        ["owngroupmember"] = null,
        ["owngroupknights"] = null,
        ["owngrouppotion"] = null,
        ["owngroupattack"] = MessageTable.NotHandled("OwnGroupAttack"),
        ["owngroupdefense"] = MessageTable.NotHandled("OwnGroupDefense"),
        ["othergroupname"] = null,
        ["othergrouprank"] = null,
        ["othergroupdescription"] = null,
        ["othergroupmember"] = null,
        ["othergroupfightcost"] = null,
        ["othergroupattack"] = MessageTable.NotHandled("OtherGroupAttack"),
        ["othergroupdefense"] = MessageTable.NotHandled("OtherGroupDefense"),
    };

    private static void CompleteOwnGuild(GameModel model, Response response)
    {
        var own = model.Players.Own;
        if (model.Guilds.GetGuild(own.GuildID) is not { } guild) return;
        CompleteGuild(guild, "own", response);
        // Copies from the guild, so it has to follow CompleteGuild. The check keeps the player's
        // own value when this reply did not tell it.
        if (response.HasMessage("owngroupname")) own.GuildName = guild.Name;
        if (response.HasMessage("owngrouprank")) own.GuildRank = guild.Rank;
    }

    /// <summary>What stands beside the data of a guild in the same reply.</summary>
    private static void CompleteGuild(Guild guild, string side, Response response)
    {
        // The side is "own" or "other" and completes the message name, as in "owngroupname". A
        // missing message leaves its value alone.
        if (response.TryGetMessage($"{side}groupname", out var name)) guild.Name = name.AsString() ?? guild.Name;
        if (response.TryGetMessage($"{side}grouprank", out var rank)) guild.Rank = rank.AsLong();
        if (response.TryGetMessage($"{side}groupfightcost", out var cost)) guild.FightCost = cost.AsLong();
        if (response.TryGetMessage($"{side}groupdescription", out var text)) SetDescription(guild, (text as StringDataType)?.Value ?? "");
    }

    /// <summary>The coat of arms stands before the description; a guild without one gets it from its id.</summary>
    private static void SetDescription(Guild guild, string text)
    {
        // "abc§Hello" gives the arms "abc" and the description "Hello". Without the mark the index
        // is -1, so the description starts at 0 and is the whole text. With the mark in front, the
        // arms come from the ID and the mark is cut off.
        int mark = text.IndexOf('§');
        guild.COA = mark < 1 ? new COA((int)guild.ID) : new COA(text[..mark]);
        guild.Description = text[(mark + 1)..].UnescapeString();
    }

    private static void SetSkillPrices(GameModel model, ADataType message, Response response)
    {
        // Four prices are required, or nothing changes. The pet prices are the rest and are taken
        // only if both are there.
        if (message.AsLongArray() is not [var treasuryCoins, var treasuryMushrooms, var instructorCoins, var instructorMushrooms, .. var pet]) return;
        var own = model.Players.Own;
        (own.TreasurySkillPriceCoins, own.TreasurySkillPriceMushrooms) = (treasuryCoins, treasuryMushrooms);
        (own.InstructorSkillPriceCoins, own.InstructorSkillPriceMushrooms) = (instructorCoins, instructorMushrooms);
        if (pet is [var petCoins, var petMushrooms, ..]) (own.GuildPetSkillPriceCoins, own.GuildPetSkillPriceMushrooms) = (petCoins, petMushrooms);
        response.AddDirtyModel(own);
    }

    private static void SetJoinableGuilds(GameModel model, ADataType message, Response response)
    {
        // A failed response keeps the old list and its time of update.
        if (!response.Success) return;
        model.Guilds.JoinableGuildsLastUpdate = model.Server.EstimatedServerTime;
        model.Guilds.JoinableGuilds.Clear();
        foreach (string[] entry in message.AsEntries())
        {
            // Entries with fewer than six parts or without a positive ID are left out.
            if (entry is not [var rank, var id, var name, var leader, var members, var honor, ..] || WireNumber.Whole(id) <= 0) continue;
            var guild = new Guild(model)
            {
                ID = WireNumber.Whole(id),
                Rank = WireNumber.Whole(rank),
                Name = name,
                MemberCount = WireNumber.Whole(members),
                Honor = WireNumber.Whole(honor),
            };
            // Only the name of the leader is told, so the member gets ID 0 and is the one member
            // added, whatever MemberCount says.
            guild.AddMember(0, new GuildMember(0) { Name = leader, Rank = GuildRankType.Leader });
            model.Guilds.JoinableGuilds.Add(guild);
        }
    }
}

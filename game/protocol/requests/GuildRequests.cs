namespace VantorGames.HarnockAndZindle.Network.Requests;

public sealed class GroupAttackDeclareRequest(long groupID) : ARequest("GroupAttackDeclare", groupID);
public sealed class GroupChatRequest(string text) : ARequest("GroupChat", text.EscapeString());
public sealed class GroupDestroyRequest(long groupID) : ARequest("GroupDestroy", groupID);
public sealed class GroupFoundRequest(string groupName) : ARequest("GroupFound", groupName.EscapeString());
/// <param name="requestBattle">The fight is to be shown, not only refreshed.</param>
public sealed class GroupGetBattleRequest(bool requestBattle) : ARequest("GroupGetBattle", requestBattle);
public sealed class GroupIncreaseBuildingRequest(GuildBuildingType buildingType) : ARequest("GroupIncreaseBuilding", buildingType);
/// <param name="groupID">As the invitation names the guild.</param>
public sealed class GroupInviteAcceptRequest(string groupID, long messageID) : ARequest("GroupInviteAccept", groupID, messageID);
public sealed class GroupInviteMemberRequest(long playerID) : ARequest("GroupInviteMember", playerID);
public sealed class GroupJoinListRequest(string languageCode) : ARequest("GroupJoinList", languageCode);
public sealed class GroupJoinRequest(string group, string languageCode) : ARequest("GroupJoin", group, languageCode);
/// <param name="group">Name of a guild, or its id in digits.</param>
public sealed class GroupLookAtRequest(string group) : ARequest("GroupLookAt", group);
/// <summary>A mail to all members.</summary>
public sealed class GroupMessageSendAroundRequest(string subject, string text)
    : ARequest("GroupMessageSendAround", subject.EscapeString(), text.EscapeString());
public sealed class GroupPetBattleRequest(bool useCoin) : ARequest("GroupPetBattle", useCoin);
public sealed class GroupPortalBattleRequest() : ARequest("GroupPortalBattle");
public sealed class GroupRaidDeclareRequest() : ARequest("GroupRaidDeclare");
public sealed class GroupReadyAttackRequest() : ARequest("GroupReadyAttack");
public sealed class GroupReadyDefenseRequest() : ARequest("GroupReadyDefense");
/// <param name="playerID">The own player leaves the guild.</param>
public sealed class GroupRemoveMemberRequest(long playerID) : ARequest("GroupRemoveMember", playerID);
/// <summary>Coat of arms and description travel together; the sign between them is never escaped.</summary>
public sealed class GroupSetDescriptionRequest(string coatOfArms, string description)
    : ARequest("GroupSetDescription", $"{coatOfArms}§{description.EscapeString()}");
/// <param name="slotIndex">-1 opens another slot.</param>
/// <param name="level">0 closes the slot.</param>
public sealed class GroupSetJoinSlotRequest(int slotIndex, int level, string languageCode = "")
    : ARequest("GroupSetJoinSlot", slotIndex, level, languageCode)
{
    private readonly long _openBefore = OpenPlaces;

    protected override bool HasHappened => slotIndex < 0 && OpenPlaces > _openBefore;

    private static long OpenPlaces => GameModelManager.CurrentGameModel.Guilds.Own?.JoinSlotCount ?? 0;
}
public sealed class GroupSetLeaderRequest(long playerID) : ARequest("GroupSetLeader", playerID);
/// <summary>Makes an officer of a member, and a member of an officer.</summary>
public sealed class GroupSetOfficerRequest(long playerID) : ARequest("GroupSetOfficer", playerID)
{
    private readonly GuildRankType? _rankBefore = GetRank(playerID);

    protected override bool HasHappened => GetRank(playerID) != _rankBefore;

    private static GuildRankType? GetRank(long playerID) => GameModelManager.CurrentGameModel.Guilds.Own?.GetMember(playerID)?.Rank;
}
public sealed class GroupSetPetIdRequest(int petID) : ARequest("GroupSetPetId", petID);

public enum GroupSkill { Treasure = 0, Instructor = 1, Pet = 2 }

/// <param name="currentSkillLevel">Before the increase, so that a second click buys nothing twice.</param>
public sealed class GroupSkillIncreaseRequest(GroupSkill skillIndex, int currentSkillLevel)
    : ARequest("GroupSkillIncrease", skillIndex, currentSkillLevel);

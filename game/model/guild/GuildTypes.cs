/*
 * Numbers guild ranks, fight readiness and buildings; a default building value reads as Catapult.
 */
namespace VantorGames.HarnockAndZindle.GuildsModel;

public enum GuildRankType { None = 0, Leader = 1, Officier = 2, Member = 3, Invited = 4 }

public enum GuildFightStatus { None = 0, Ready = 1, NotReady = 2 }

public enum GuildBuildingType { Catapult = 0 }

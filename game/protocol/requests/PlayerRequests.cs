/*
 * Carries the requests about a character: looking one up, the scrapbook, attributes, potions,
 * mounts, the gold frame, face, description, flag and group invitations. Each class gives its
 * server name and parameters to ARequest, or to AQueuedRequest for raising an attribute, and none
 * handles the reply itself. A few override a property of the base class.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <param name="player">Name of a player, or his id in digits.</param>
public sealed class PlayerLookAtRequest(string player) : ARequest("PlayerLookAt", player);
/// <summary>What the own album holds.</summary>
public sealed class PlayerPollScrapbookRequest() : ARequest(RequestNames.PlayerPollScrapbook);
public sealed class PlayerScrapbookCorruptRequest() : ARequest("PlayerScrapbookCorrupt");

/// <param name="attributeIndex">From 1.</param>
public sealed class PlayerAttributeIncreaseRequest(int attributeIndex, int newAttributeLevel = 0)
    : AQueuedRequest(RequestNames.PlayerAttributIncrease, attributeIndex, newAttributeLevel)
{
    protected override bool IsMeantAgain => true;
}

/// <param name="potionIndex">From 1.</param>
public sealed class PlayerPotionKillRequest(int potionIndex) : ARequest("PlayerPotionKill", potionIndex);
public sealed class PlayerMountBuyRequest(int mountIndex) : ARequest("PlayerMountBuy", mountIndex);
public sealed class PlayerGoldFrameBuyRequest() : ARequest("PlayerGoldFrameBuy");
public sealed class PlayerHideGoldFrameRequest(bool hide) : ARequest("PlayerHideGoldFrame", hide)
{
    protected override bool CanUseParameterless => true;
}

public sealed class PlayerSetFaceRequest(Race race, Gender gender, FaceData faceData) : ARequest("PlayerSetFace", race, gender, faceData);
/// <summary>
/// Escapes the description itself, so callers pass it as it was typed.
/// </summary>
public sealed class PlayerSetDescriptionRequest(string newDescription) : ARequest("PlayerSetDescription", newDescription.EscapeString())
{
    protected override bool CanUseParameterless => true;
}

/// <param name="countryCode">Two letters.</param>
public sealed class PlayerSetFlagRequest(string countryCode) : ARequest("PlayerSetFlag", countryCode);

/// <summary>
/// The numbers answer the "no" in the request's name, so accepting is 0 and refusing is 1.
/// RequestHelper.AsString writes an enum as its number, so changing these values changes what the
/// server is told.
/// </summary>
public enum AcceptGroupInviteFlag { Accept = 0, DontAccept = 1 }

public sealed class PlayerSetNoGroupInviteRequest(AcceptGroupInviteFlag flag) : ARequest("PlayerSetNoGroupInvite", flag);

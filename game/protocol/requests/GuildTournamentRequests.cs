/*
 * Covers the guild tournament: joining, fighting, claiming rewards, rankings, tickets and the
 * snack shop. Each class passes its values straight to the base, except that the shop's slot is
 * shifted by one, so slot 0 goes out as 1. Battle and final claim take their names from
 * RequestNames; change them there.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

public sealed class GroupTournamentBattleRequest(GuildTournamentCurrency currency) : ARequest(RequestNames.GroupTournamentBattle, currency);
public sealed class GroupTournamentClaimDailyRequest() : ARequest("GroupTournamentClaimDaily");
public sealed class GroupTournamentClaimDailyYesterdayRequest() : ARequest("GroupTournamentClaimDailyYesterday");
/// <summary>The final reward.</summary>
public sealed class GroupTournamentClaimRequest() : ARequest(RequestNames.GroupTournamentClaim);
public sealed class GroupTournamentJoinRequest() : ARequest("GroupTournamentJoin");
/// <summary>The rewards of all brackets.</summary>
public sealed class GroupTournamentPreviewRequest() : ARequest("GroupTournamentPreview");
public sealed class GroupTournamentRankingOwnGroupRequest() : ARequest("GroupTournamentRankingOwnGroup");
/// <param name="snackSlot">From 0; the server counts from 1.</param>
public sealed class GroupTournamentShopBuyRequest(int snackSlot, GuildTournamentSnackType type, long cost, GuildTournamentSnackCurrency currency)
    : ARequest("GroupTournamentMerchantBuy", snackSlot + 1, type, cost, currency);
public sealed class GroupTournamentShopRerollRequest() : ARequest("GroupTournamentMerchantReroll");
/// <summary>
/// Goes out, and into the log, as "GroupTournamentBuy"; the shop's requests are the ones with
/// "Merchant" in their names.
/// </summary>
public sealed class GroupTournamentTicketBuyRequest(int ticketAmount) : ARequest("GroupTournamentBuy", ticketAmount);

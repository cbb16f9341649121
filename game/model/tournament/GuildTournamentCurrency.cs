/*
 * Numbers the two means of payment; the default is a ticket.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

public enum GuildTournamentCurrency { TournamentTicket = 0, Mushroom = 1 }

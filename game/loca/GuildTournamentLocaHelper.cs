/*
 * Supplies the texts for the snacks of the guild tournament: their titles, descriptions, prices
 * and number of fights. Titles and descriptions differ only in the template given to
 * GetSnackTextID. The price depends on the tickets in the current game model, so it must be asked
 * for again when they change.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

public static class GuildTournamentLocaHelper
{
    public static string GetSnackTitleTextID(GuildTournamentSnackType type) => GetSnackTextID("gt_snack_{0}_title", type);
    public static string GetSnackDescriptionTextID(GuildTournamentSnackType type) => GetSnackTextID("gt_snack_{0}_description", type);

    /// <summary>Who runs out of tickets pays with mushrooms.</summary>
    public static string GetSnackCurrencyString(GuildTournamentSnackPurchaseData purchase)
    {
        // The currencies are not mixed: with 3 tickets and a cost of 5, the price shows 5
        // mushrooms.
        bool hasTickets = GameModelManager.CurrentGameModel.GuildTournament.Tickets >= purchase.Cost;
        string icon = hasTickets ? ResourceLocaHelper.Icon("gt_ticket", 0) : ResourceLocaHelper.Icon("mushroom", 3);
        return string.Create(CultureInfo.InvariantCulture, $"{icon} {purchase.Cost}");
    }

    public static string LocalizeFights(long count) =>
        count == 1 ? LocaProvider.Localize("gt_snack_one_fight") : LocaProvider.Localize("gt_snack_fights", count.ToNumberString());

    private static string GetSnackTextID(string template, GuildTournamentSnackType type) =>
        LocaHelper.GetTextIDFromTemplateKey(template, (int)type, 0, int.MaxValue, 2);
}

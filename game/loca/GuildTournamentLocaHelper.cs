using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

public static class GuildTournamentLocaHelper
{
    public static string GetSnackTitleTextID(GuildTournamentSnackType type) => $"gt_snack_{((long)type).ToLeadingZeroesString(2)}_title";
    public static string GetSnackDescriptionTextID(GuildTournamentSnackType type) => $"gt_snack_{((long)type).ToLeadingZeroesString(2)}_description";

    /// <summary>Who runs out of tickets pays with mushrooms.</summary>
    public static string GetSnackCurrencyString(GuildTournamentSnackPurchaseData purchase)
    {
        bool hasTickets = GameModelManager.CurrentGameModel.GuildTournament.Tickets >= purchase.Cost;
        string icon = hasTickets ? ResourceLocaHelper.Icon("gt_ticket", 0) : ResourceLocaHelper.Icon("mushroom", 3);
        return string.Create(CultureInfo.InvariantCulture, $"{icon} {purchase.Cost}");
    }
}

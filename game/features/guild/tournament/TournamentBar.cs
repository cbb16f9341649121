using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pages of the tournament in an upright window.</summary>
internal enum TournamentPage { Ranking, Monster, Shop }

/// <summary>Those pages in the bar at the foot.</summary>
internal static class TournamentBar
{
    public static void Add(FramePanel bar, GuildTournament tournament, TournamentPage current, Action<TournamentPage> open)
    {
        Add(IconProvider.GTRankingGold, TournamentPage.Ranking);
        Add(IconProvider.GTMonsterViewGold, TournamentPage.Monster);
        var shop = Add(IconProvider.GTShopGold, TournamentPage.Shop);
        if (!tournament.IsInteractionFrameActive) Disable(shop);

        Image Add(Sprite sign, TournamentPage page) => bar.AddBottomButton(sign, page == current ? null : () => open(page));
    }

    /// <param name="sign">Of a button in the bar that leads nowhere just now.</param>
    public static void Disable(Image sign)
    {
        sign.Node.GetAbove<Button>()!.Interactable = false;
        sign.SetAlpha(0.3f);
    }
}

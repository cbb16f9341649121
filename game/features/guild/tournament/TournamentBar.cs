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
        Add(IconProvider.GTShopGold, TournamentPage.Shop, tournament.IsInteractionFrameActive);

        void Add(Sprite sign, TournamentPage page, bool isOpen = true) =>
            bar.AddBottomButton(sign, page == current ? null : () => open(page), interactable: isOpen);
    }
}

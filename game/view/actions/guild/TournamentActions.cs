using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <param name="reachedNewLevel">A fight has just been won.</param>
/// <param name="showGuild">The ranking begins at this guild; it may be empty.</param>
public sealed class StartGuildTournamentCommand(bool reachedNewLevel = false, string showGuild = "") : AUIAction
{
    protected override void DoExecute()
    {
        var tournament = GameModel.GuildTournament;
        if (OpenClientUpdateDialog.IsNeeded(GameModel)) return;
        bool isRunning = tournament.CurrentTournamentType != GuildTournamentType.None;
        if (isRunning && !tournament.IsInClaimPhase && GameModel.Players.Own.Character.Level < GuildTournament.LevelRequierement)
            Refuse("dot_min_level", $"{GuildTournament.LevelRequierement}");
        else if (!tournament.IsActive && !tournament.IsInClaimPhase) Refuse("dot_enter_locked");
        else if (!tournament.Joined && !tournament.IsInClaimPhase) Open(ScreenType.GuildTournamentIntro);
        else
        {
            var properties = new GuildTournamentScreenProperties(reachedNewLevel, showGuild);
            if (!ScreenManager.IsPortrait) Open(ScreenType.GuildTournamentRanking, properties, ScreenPosition.Left);
            else Open(showGuild.Length > 0 ? ScreenType.GuildTournamentRanking : ScreenType.GuildTournamentInteractionFrame, properties);
        }
    }
}

/// <param name="reachedNewLevel">A fight has just been won; the points are counted up.</param>
/// <param name="showGuild">The ranking begins at this guild; it may be empty.</param>
public sealed class GuildTournamentScreenProperties(bool reachedNewLevel, string showGuild) : IScreenProperties
{
    public bool ReachedNewLevel { get; set; } = reachedNewLevel;
    public string ShowGuild { get; set; } = showGuild;
    public bool ShowShop { get; set; }
}

namespace VantorGames.HarnockAndZindle.View;

public enum GuildScreenTab { None = 0, Description = 1, Skills = 2, Hydra = 3 }

public sealed class GuildScreenProperties(Guild? guild, bool showMemberList) : IScreenProperties
{
    public GuildScreenTab Tab { get; set; }
    public Guild? Guild { get; set; } = guild;
    public bool ShowMemberList { get; set; } = showMemberList;
    /// <summary>A coat of arms that somebody has proposed.</summary>
    public COA? SuggestedCOA { get; set; }
    public HZSourceScreenInfo? SourceScreenInfo { get; set; }
}

/// <param name="reachedNewLevel">A fight has just been won; the points are counted up.</param>
/// <param name="showGuild">The ranking begins at this guild; it may be empty.</param>
public sealed class GuildTournamentScreenProperties(bool reachedNewLevel, string showGuild) : IScreenProperties
{
    public bool ReachedNewLevel { get; set; } = reachedNewLevel;
    public string ShowGuild { get; set; } = showGuild;
    public bool ShowShop { get; set; }
}

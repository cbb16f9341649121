/*
 * Draws one place of the guild ranking: the guild that holds it, dots while its entry is awaited,
 * or a dash where the ranking has already ended.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One guild in the ranking.</summary>
public sealed class GuildTournamentGuildItem : AStandingRow
{
    private const float Height = 70;

    private readonly Label _guildText = new();

    public GuildTournamentGuildItem() : base(Height, rankWidth: 104) => this.With(_guildText.At(136, 0, 480, Height));

    /// <param name="entry">Nothing while it is on its way, and for a place that no guild holds.</param>
    public void UpdateItem(int rankIndex, GuildTournamentRank? entry, GameModel model)
    {
        if (entry == null)
        {
            // Places count from 1: with a MaxRank of 40, place 41 is vacant, while place 40
            // without an entry is still on its way.
            bool isVacant = rankIndex > model.Ranking.GuildTournament.MaxRank;
            (_guildText.Text, _guildText.Role) = (isVacant ? "-" : "...", Role.Quiet);
            ShowStanding(rankIndex.ToNumberString(), isVacant ? "" : "...", Role.Quiet, isOwn: false);
            return;
        }
        // While the tournament runs the own guild is known by its name, afterwards by the rank
        // reached, which needs no current guild.
        bool isOwn = model.GuildTournament.IsActive ? model.Guilds.Own?.Name == entry.GuildName : entry.Rank == model.GuildTournament.Rank;
        (_guildText.Text, _guildText.Role) = (entry.GuildName, isOwn ? Role.Link : Role.Text);
        ShowStanding(entry.Rank.ToNumberString(), WithSign(entry.Points, Sign.Tournament), _guildText.Role, isOwn);
    }
}

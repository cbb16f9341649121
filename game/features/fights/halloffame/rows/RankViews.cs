/*
 * Fills the rows of guilds, fortresses, pets and the underworld from their entries. The rows that
 * belong to a hero go through WritePlayer, which picks the colour, and differ in the number they
 * show and in the ranking they ask about earlier attacks. Guild rows choose their own colour and
 * call Write directly.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed class GuildRankView : ARankView<GuildRank>
{
    /// <summary>In the list of all worlds an entry has its world in place of the leader.</summary>
    public bool IsGlobal { get; set; }

    public override void SetData(GuildRank entry)
    {
        string detail = IsGlobal ? WorldSelectLocaHelper.GetLocalizedWorldName(entry.LeaderName) : entry.LeaderName;
        Write(entry.GuildName, detail, entry.Member.ToString(CultureInfo.InvariantCulture), entry.Honor.ToNumberString(), GetColor(entry));
    }

    private SKColorF GetColor(GuildRank entry)
    {
        bool hasOwnName = entry.GuildName == GameModel.Players.Own.GuildName;
        // LeaderName holds the world here, so the own guild needs both its name and this world to
        // match. Attacks do not colour this list.
        if (IsGlobal) return hasOwnName && IsThisWorld(entry.LeaderName) ? OwnColor : DefaultColor;
        if (hasOwnName) return OwnColor;
        // A guild that cannot be attacked looks like one already attacked. The own guild has
        // returned above and does not get this colour.
        return !entry.IsAttackable || Ranking.Guild.HasAttacked(entry.GuildName) ? HasAttackedColor : DefaultColor;
    }
}

public sealed class FortressRankView : ARankView<FortressRank>
{
    public override void SetData(FortressRank entry) =>
        WritePlayer(entry.PlayerName, entry.GuildName, entry.Upgrade.ToNumberString(), entry.Honor, Ranking.Fortress.HasAttacked(entry.PlayerName));
}

public sealed class PetsRankView : ARankView<PetsRank>
{
    public override void SetData(PetsRank entry) =>
        WritePlayer(entry.PlayerName, entry.GuildName, entry.Number.ToNumberString(), entry.Honor, Ranking.Pets.HasAttacked(entry.PlayerName));
}

public sealed class UnderworldRankView : ARankView<UnderworldRank>
{
    public override void SetData(UnderworldRank entry) =>
        WritePlayer(entry.PlayerName, entry.GuildName, entry.Level.ToNumberString(), entry.Honor, Ranking.Underworld.HasAttacked(entry.PlayerName));
}

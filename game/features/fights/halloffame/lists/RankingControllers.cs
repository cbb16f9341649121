/*
 * Ties the shared ranking list to each kind of entry by naming its row view, its entry type and
 * the command that opens an entry. The base class calls GetShowCommand from ShowEntry once the
 * selected entry is loaded, and SetRankView on a row before it gets its data. The two global lists
 * leave GetShowCommand at its null default, so a selection there opens nothing, and mark their
 * rows as global instead.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed class HeroRankingController : ARankingController<HeroRankView, HeroRank>
{
    /// <summary>The player is looking for somebody to lure into the underworld.</summary>
    public bool ShowLureButton { get; set; }

    protected override ACommand GetShowCommand(HeroRank entry) =>
        ShowPlayer(entry, RankingType.Heroes, ShowLureButton ? CharacterScreenMode.Underworld : CharacterScreenMode.Other);
}

public sealed class GuildRankingController : ARankingController<GuildRankView, GuildRank>
{
    /// <summary>
    /// ReportNotFound picks its text by this type, which would otherwise stay at Player.
    /// </summary>
    public GuildRankingController() => ListControllerType = ListControllerType.Guild;

    protected override ACommand GetShowCommand(GuildRank entry) => new ShowGuildCommand(entry.GuildName, WayBackTo(entry, RankingType.Guilds));
}

public sealed class FortressRankingController : ARankingController<FortressRankView, FortressRank>
{
    protected override ACommand GetShowCommand(FortressRank entry) => ShowPlayer(entry, RankingType.Fortresses);
}

public sealed class PetsRankingController : ARankingController<PetsRankView, PetsRank>
{
    protected override ACommand GetShowCommand(PetsRank entry) => ShowPlayer(entry, RankingType.Pets);
}

public sealed class UnderworldRankingController : ARankingController<UnderworldRankView, UnderworldRank>
{
    protected override ACommand GetShowCommand(UnderworldRank entry) => ShowPlayer(entry, RankingType.Underworld);
}

public sealed class GlobalHeroRankingController : ARankingController<HeroRankView, HeroRank>
{
    /// <summary>
    /// SetData reads this flag, so it has to be set first; ShowRow keeps that order.
    /// </summary>
    protected override void SetRankView(HeroRankView cellView) => cellView.IsGlobal = true;
}

public sealed class GlobalGuildRankingController : ARankingController<GuildRankView, GuildRank>
{
    public GlobalGuildRankingController() => ListControllerType = ListControllerType.Guild;

    protected override void SetRankView(GuildRankView cellView) => cellView.IsGlobal = true;
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The best of all worlds. They are too far away for a visit, but their last fight can be watched.</summary>
public sealed class GlobalHallOfFameScreen : AHallOfFameScreen
{
    private readonly RankingController<HeroRank, PlayerGetHallOfFameGlobalRequest> _heroes;
    private readonly RankingController<GuildRank, GroupGetHallOfFameGlobalRequest> _guilds;
    private readonly WoodButton _showFight = new("halloffame_last_fight");

    public GlobalHallOfFameScreen() : this(HallsOfFame.OfAllWorlds()) { }

    private GlobalHallOfFameScreen(
        (HallOfFame[] Halls, RankingController<HeroRank, PlayerGetHallOfFameGlobalRequest> Heroes,
        RankingController<GuildRank, GroupGetHallOfFameGlobalRequest> Guilds) halls)
        : base(halls.Halls, isGlobal: true)
    {
        (_heroes, _guilds) = (halls.Heroes, halls.Guilds);
        _heroes.SelectionChanged += UpdateButtonState;
        _guilds.SelectionChanged += UpdateButtonState;
    }

    public override ScreenType Type => ScreenType.GlobalHallOfFame;

    protected override Component Foot() => _showFight.OnClick(OnWatchLatestFightClicked);

    protected override void SetTab(int tab, long rank)
    {
        base.SetTab(tab, rank);
        UpdateButtonState();
    }

    protected override void OnAskingChanged() => UpdateButtonState();

    private void UpdateButtonState() => _showFight.Interactable = Active.List.SelectedIndex > 0 && !IsAsking;

    private void OnWatchLatestFightClicked()
    {
        // These lists name the world where others have the guild or the leader.
        if (Active.Type == RankingType.GlobalHeroes && _heroes.Selected is { } hero)
            Watch(new GetLastPlayerFightGlobalRequest(hero.Rank, hero.GuildName), FightOrigin.GlobalHallOfFameHeroes);
        else if (Active.Type == RankingType.GlobalGuilds && _guilds.Selected is { } guild)
            Watch(new GetLastGroupFightGlobalRequest(guild.Rank, guild.LeaderName), FightOrigin.GlobalHallOfFameGuilds);
    }

    private void Watch(ARequest request, FightOrigin origin) => Ask(request, response =>
    {
        if (response.Success) new OpenFightScreenCommand(FightType.Battle, origin) { UserTriggered = true }.Execute();
    });
}

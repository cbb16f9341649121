/*
 * Shows heroes and guilds of all worlds on two tabs and lets the player watch the last fight of
 * the selected entry. A click on a tab first asks for the player's own rank in that list, and the
 * answer opens the tab there through AtOwnRank. Selection, tab and running requests together
 * decide whether the fight button can be pressed, so a change in any of them has to lead to
 * UpdateButtonState.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The best of all worlds. They are too far away for a visit, but their last fight can be watched.</summary>
public sealed class GlobalHallOfFameScreen : AHallOfFameScreen
{
    private readonly GlobalHeroRankingController _heroes = new();
    private readonly GlobalGuildRankingController _guilds = new();
    private readonly WoodButton _showFight = new("halloffame_last_fight");

    public GlobalHallOfFameScreen() => _heroes.OnSelectionChanged = _guilds.OnSelectionChanged = UpdateButtonState;

    public override ScreenType Type => ScreenType.GlobalHallOfFame;

    protected override bool IsGlobal => true;

    private string World => GameModel.Server.CurrentServerDomain;

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Either guild type opens the guilds; whatever else was asked for opens the heroes.
        if (CurrentRankingType is RankingType.GlobalGuilds or RankingType.Guilds) SetGuildTab(StartRank);
        else SetHeroTab(StartRank);
    }

    /// <summary>
    /// AtOwnRank notes the choice before the question goes out. If the player chooses something
    /// else before the answer, SetHeroTab is not called.
    /// </summary>
    public void OnHeroesClicked() => GameModel.Players.Own.DynamicGlobalHeroRank(AtOwnRank(SetHeroTab), World);
    public void OnGuildsClicked() => GameModel.Players.Own.DynamicGlobalGuildRank(AtOwnRank(SetGuildTab), World);

    public void OnWatchLatestFightClicked()
    {
        if (OpenTab == HeroesTab) RequestLastPlayerFight();
        else RequestLastGroupFight();
    }

    protected override RankingTab[] MakeTabs() =>
    [
        new("halloffame_heroes", "halloffame_level", _heroes, OnHeroesClicked),
        new("halloffame_guilds", "halloffame_members", _guilds, OnGuildsClicked),
    ];

    protected override Component FootButton() => _showFight.OnClick(OnWatchLatestFightClicked);

    protected override void SetBottomContent(FramePanel framePanel)
    {
        base.SetBottomContent(framePanel);
        framePanel.AddBottomButton(IconProvider.LatestFightIcon, OnWatchLatestFightClicked);
    }

    protected override void OnAskingChanged() => UpdateButtonState();

    private void SetHeroTab(long rank)
    {
        // This has to come first: it sets OpenTab, through which UpdateButtonState finds the list
        // whose selection counts.
        ShowTab(HeroesTab, _heroes, GameModel.Ranking.GlobalHero, rank);
        UpdateButtonState();
    }

    private void SetGuildTab(long rank)
    {
        ShowTab(GuildsTab, _guilds, GameModel.Ranking.GlobalGuild, rank);
        UpdateButtonState();
    }

    /// <summary>
    /// SelectedIndex counts from 1, so 0 means that nothing is selected. OnAskingChanged calls this
    /// again when a request begins or ends.
    /// </summary>
    private void UpdateButtonState() => _showFight.Interactable = ActiveController.SelectedIndex > 0 && !IsAsking;

    // These lists name the world where others have the guild or the leader.
    private void RequestLastPlayerFight()
    {
        // The button in the bar does not depend on _showFight, so without a selection the click
        // ends here and no request is sent.
        if (_heroes.SelectedEntry is { } hero)
            Watch(new GetLastPlayerFightGlobalRequest(hero.Rank, hero.GuildName), FightOrigin.GlobalHallOfFameHeroes);
    }

    private void RequestLastGroupFight()
    {
        if (_guilds.SelectedEntry is { } guild)
            Watch(new GetLastGroupFightGlobalRequest(guild.Rank, guild.LeaderName), FightOrigin.GlobalHallOfFameGuilds);
    }

    private void Watch(ARequest request, FightOrigin origin) => Ask(request, response =>
    {
        if (response.Success) new OpenFightScreenCommand(FightType.Battle, origin) { UserTriggered = true }.Execute();
    });
}

/*
 * Shows the five rankings of one world, each with its own controller, tab and ranking in the
 * model. On opening, SetTab turns the requested type into a tab and begins at the requested rank.
 * A click on a tab asks for the player's own rank in that ranking instead, and AtOwnRank passes
 * the answer to the same setter. The setters differ just in what they hand to ShowTab.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The rankings of this world. Whoever is selected is shown beside his list.</summary>
public sealed class HallOfFameScreen : AHallOfFameScreen
{
    /// <summary>
    /// These continue HeroesTab = 0 and GuildsTab = 1 and are places in the array from MakeTabs:
    /// UnderworldTab = 4 is its fifth entry. Whoever moves an entry there must change the number
    /// here, or ShowTab shows one list and fills another.
    /// </summary>
    public const int FortressesTab = 2, PetsTab = 3, UnderworldTab = 4;

    private readonly HeroRankingController _heroes = new();
    private readonly GuildRankingController _guilds = new();
    private readonly FortressRankingController _fortresses = new();
    private readonly PetsRankingController _pets = new();
    private readonly UnderworldRankingController _underworlds = new();

    public override ScreenType Type => ScreenType.HallOfFame;

    protected override bool IsGlobal => false;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        _heroes.ShowLureButton = Properties.ShowLureButton;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        SetTab(CurrentRankingType);
    }

    /// <summary>
    /// The tab changes when the rank arrives, not at the click, and stays as it is if another
    /// choice was made meanwhile.
    /// </summary>
    public void OnHeroesClicked() => GameModel.Players.Own.DynamicHeroRank(AtOwnRank(SetHeroTab));
    public void OnGuildsClicked() => GameModel.Players.Own.DynamicGuildRank(AtOwnRank(SetGuildsTab));
    public void OnFortressClicked() => GameModel.Players.Own.DynamicFortressRank(AtOwnRank(SetFortressTab));
    public void OnPetsClicked() => GameModel.Players.Own.DynamicPetsRank(AtOwnRank(SetPetTab));
    public void OnUnderworldClicked() => GameModel.Players.Own.DynamicUnderworldRank(AtOwnRank(SetUnderworldTab));

    protected override RankingTab[] MakeTabs() =>
    [
        new("halloffame_heroes", "halloffame_level", _heroes, OnHeroesClicked),
        new("halloffame_guilds", "halloffame_members", _guilds, OnGuildsClicked),
        new("halloffame_forts", "halloffame_upgrades", _fortresses, OnFortressClicked),
        new("halloffame_pets", "halloffame_number", _pets, OnPetsClicked),
        new("halloffame_below", "halloffame_level", _underworlds, OnUnderworldClicked),
    ];

    /// <summary>
    /// FindMe empties the search, and an empty search looks for the player's guild in a list of
    /// guilds, otherwise for his name.
    /// </summary>
    protected override Component FootButton() => new WoodButton("halloffame_find_me").OnClick(FindMe);

    private void SetTab(RankingType type)
    {
        // A global guild type, carried over from the other screen, still finds the guilds here; a
        // type without a case of its own falls to the heroes.
        Action<long> setTab = type switch
        {
            RankingType.Guilds or RankingType.GlobalGuilds => SetGuildsTab,
            RankingType.Fortresses => SetFortressTab,
            RankingType.Pets => SetPetTab,
            RankingType.Underworld => SetUnderworldTab,
            _ => SetHeroTab,
        };
        // StartRank is at least 1, so a rank of 0 in the properties begins at the top.
        setTab(StartRank);
    }

    private void SetHeroTab(long rank) => ShowTab(HeroesTab, _heroes, GameModel.Ranking.Hero, rank);
    private void SetGuildsTab(long rank) => ShowTab(GuildsTab, _guilds, GameModel.Ranking.Guild, rank);
    private void SetFortressTab(long rank) => ShowTab(FortressesTab, _fortresses, GameModel.Ranking.Fortress, rank);
    private void SetPetTab(long rank) => ShowTab(PetsTab, _pets, GameModel.Ranking.Pets, rank);
    private void SetUnderworldTab(long rank) => ShowTab(UnderworldTab, _underworlds, GameModel.Ranking.Underworld, rank);
}

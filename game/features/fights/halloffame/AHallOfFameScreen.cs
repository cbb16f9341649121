using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A tab of a hall of fame.</summary>
/// <param name="NumberID">The heading of what the list counts beside the honour.</param>
public sealed record RankingTab(string TitleID, string NumberID, AListController List, Action Clicked);

/// <summary>Rankings on tabs, with a search by name or rank.</summary>
public abstract partial class AHallOfFameScreen : AHZScreen<RankingScreenProperties>
{
    public const int HeroesTab = 0, GuildsTab = 1;

    private static readonly ContentIdentifier Background = new(typeof(Sprite), "rooms", "hall_of_fame");

    public RankingType CurrentRankingType => Properties.RankingType;

    protected override NavigationSection NavigationSection => NavigationSection.HallOfFame;
    protected override string AmbientSound => "halloffame";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(FlagSprites)), Background];

    /// <summary>The members of a guild, who cover the ranking, leave first.</summary>
    public override bool StopScreenClosing
    {
        get
        {
            if (!HasSubscreen(ScreenType.GuildMemberList)) return base.StopScreenClosing;
            ClosePanesAt(ScreenPosition.Left);
            ActiveController.SelectEntry(ActiveController.SelectedIndex, clickedOnEntry: false);
            return true;
        }
    }

    protected abstract bool IsGlobal { get; }
    protected int OpenTab { get; private set; }
    protected AListController ActiveController => _pages[OpenTab].List;
    protected long StartRank => Math.Max(1, Properties.Rank);

    // A phone's keyboard has its own button to end the writing.
    private Signal<string> SearchEntered => ScreenManager.IsPortrait ? _search.EndedEdit : _search.Submitted;

    public override void OnOpenScreen()
    {
        _place.Sprite = ContentManager.GetContent<Sprite>(Background);
        // The player may have left by choosing the other side.
        _worlds.SetSelectionOption(IsGlobal ? 1 : 0);
    }

    /// <summary>Without a text it looks for the player himself, or for his guild.</summary>
    public void OnSearchClicked()
    {
        // These signs separate the parts of a request, so no name has them.
        string wanted = _search.Value = string.Concat(_search.Value.Split('/', ':', '&', '|')).Trim();
        var own = GameModel.Players.Own;
        if (wanted.Length == 0) wanted = ActiveController.ListControllerType == ListControllerType.Guild ? own.GuildName : own.Name;
        ActiveController.Search(wanted);
    }

    public void StartMobileSearch()
    {
        _search.Value = "";
        _search.FocusInstantly();
    }

    public static void HOFSwitchButtonClicked() => new OpenRankingCommand(RankingType.ToggleServerGlobal).Execute();

    protected abstract RankingTab[] MakeTabs();

    protected override void OpenSubscreens() => ShowNoPlayer();
    protected override void RegisterEvents() => SearchEntered.Add(OnSearchEntered);
    protected override void UnregisterEvents() => SearchEntered.Remove(OnSearchEntered);

    public override void OnPlayerLogout() => _search.SetSilently("");

    protected override void HandleKeyInput()
    {
        if (HasSubscreen(ScreenType.GuildMemberList)) return;
        if (Keys.WentUp(Key.Up)) ActiveController.Previous(clickOnEntry: false);
        if (Keys.WentUp(Key.Down)) ActiveController.Next(clickOnEntry: false);
    }

    protected void ShowTab<TView, TEntry>(int tab, ARankingController<TView, TEntry> list, IRanking<TEntry> ranking, long rank)
        where TView : ARankView<TEntry>, new() where TEntry : class, IRankItem
    {
        _tabs.Tab = OpenTab = tab;
        for (int i = 0; i < _pages.Length; i++) _pages[i].List.Shown = i == tab;
        _numberHeading.TextID = _pages[tab].NumberID;
        list.Init(ranking, rank);
    }

    /// <summary>Takes the answer to the question for the own rank, unless the player has chosen something else by then.</summary>
    protected Action<RankingType, long> AtOwnRank(Action<long> setTab)
    {
        var choice = ScreenManager.Choices.Choose(setTab);
        return (_, rank) =>
        {
            if (!choice.Stands || !Visible) return;
            ClosePanesAt(ScreenPosition.Left);
            ShowNoPlayer();
            setTab(rank);
        };
    }

    protected void FindMe()
    {
        _search.Value = "";
        OnSearchClicked();
    }

    /// <summary>The list of all worlds never opens anybody, so it keeps no place for him.</summary>
    private void ShowNoPlayer()
    {
        if (ScreenManager.IsLandscape && !IsGlobal) new ShowPlayerCommand("", ScreenPosition.Right, CharacterScreenMode.None).Execute();
    }

    /// <summary>The old tab stays open until it is known where the new one begins.</summary>
    private void OnTabClicked(RankingTab page)
    {
        _tabs.Tab = OpenTab;
        page.Clicked();
    }

    private void OnSearchEntered(string text)
    {
        if (ScreenManager.IsLandscape) _search.Await();
        OnSearchClicked();
    }
}

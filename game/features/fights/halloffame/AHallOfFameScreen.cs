using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lists of those who are better, and of those who are not.</summary>
public abstract partial class AHallOfFameScreen : AHZScreen<RankingScreenProperties>
{
    private const int FirstGlobal = 100;

    protected override NavigationSection NavigationSection => NavigationSection.HallOfFame;
    protected override string AmbientSound => "halloffame";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(FlagSprites)), Background];

    /// <summary>The list of the open tab.</summary>
    protected HallOfFame Active { get; private set; }

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Guild, 1);

    protected override void OpenSubscreens() => ShowNoPlayer();
    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() => _place.Sprite = ContentManager.GetContent<Sprite>(Background);

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        int tab = Array.FindIndex(_halls, hall => (int)hall.Type % FirstGlobal == (int)Properties.RankingType % FirstGlobal);
        SetTab(Math.Max(0, tab), Math.Max(1, Properties.Rank));
    }

    protected override void HandleKeyInput()
    {
        if (HasSubscreen(ScreenType.GuildMemberList)) return;
        if (Keys.WentUp(Key.Up)) Active.List.Previous();
        if (Keys.WentUp(Key.Down)) Active.List.Next();
    }

    /// <param name="rank">0 while it is not known yet; nobody is chosen then.</param>
    protected virtual void SetTab(int tab, long rank)
    {
        // First, because the tab reports whoever turns to it.
        Active = _halls[tab];
        _tabs.Tab = tab;
        for (int i = 0; i < _halls.Length; i++) _halls[i].List.Shown = i == tab;
        (_otherHeading.TextID, _numberHeading.TextID) = (Active.OtherID, Active.NumberID);
        Active.Init(GameModel, rank);
    }

    protected static void ShowNoPlayer()
    {
        if (ScreenManager.IsLandscape) new ShowPlayerCommand("", ScreenPosition.Right, CharacterScreenMode.None).Execute();
    }

    /// <summary>Opens a list where the player himself stands.</summary>
    private void OnTabClicked(int tab)
    {
        if (_halls[tab] == Active) return;
        ClosePanesAt(ScreenPosition.Left);
        ShowNoPlayer();
        SetTab(tab, rank: 0);
        FindMe();
    }

    private void FindMe()
    {
        var asked = Active;
        asked.FindOwn(GameModel.Players.Own, (_, rank) =>
        {
            if (Visible && asked == Active) asked.Init(GameModel, Math.Max(1, rank));
        });
    }

    /// <summary>What separates the parts of a request cannot be part of a name.</summary>
    private void OnSearchClicked()
    {
        string wanted = string.Concat(_search.Value.Split('/', ':', '&', '|')).Trim();
        _search.Value = wanted;
        if (wanted.Length > 0) Active.List.Search(wanted);
        else FindMe();
    }

    private static void Switch() => new OpenRankingCommand(RankingType.ToggleServerGlobal).Execute();
}

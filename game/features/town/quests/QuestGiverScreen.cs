/*
 * Lets the player look through the offered quests and take one. OnTavernModelChanged repaints
 * guest and tabs and ends in Choose, which fills the page and sets the buttons; a change of tab
 * leads to Choose as well. The selected tab is the record of the choice, and no second index is
 * kept. Accepting turns it into a command, after a question if the backpack is full.
 */
using VantorGames.Core.Helper;
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three quests, of which the player takes one.</summary>
public sealed partial class QuestGiverScreen : AHZScreen<NullScreenProperties>
{
    private const double SparkleSeconds = 0.3;
    private const float SparkleSize = 0.6f;

    /// <summary>
    /// Set by OnTavernModelChanged and kept for the greeting.
    /// </summary>
    private int _guest;
    private double _nextSparkle;

    public override ScreenType Type => ScreenType.QuestGiver;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)),
        ContentIdentifierHelper.GetIdentifier(typeof(TavernLifeSprites))];

    private int CurrentQuestIndex => _tabs.Tab;
    private Quest[] Offers => GameModel.Tavern.Quests;

    protected override void RegisterEvents() => Listen(GameModel.Tavern, OnTavernModelChanged);
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    /// <summary>
    /// The order counts: the tab is reset first so that the repaint shows the first quest, and the
    /// repaint sets _guest before its voice is played.
    /// </summary>
    public override void OnOpenScreen()
    {
        _tabs.Tab = 0;
        OnTavernModelChanged();
        QuestGivers.PlayQuestGiverSound(_guest);
    }

    public override void OnRefocusScreen() => OnTavernModelChanged();

    /// <summary>The tabs of quests with high stakes sparkle, along their upper edge where they have no numbers.</summary>
    public override void Frame()
    {
        base.Frame();
        // Real time sets the pace, so each tab with high stakes gets at most one sparkle every 0.3
        // seconds, whatever the frame rate.
        if (Clock.RealTime < _nextSparkle) return;
        _nextSparkle = Clock.RealTime + SparkleSeconds;
        // The smaller of the two counts keeps the index within both the tabs and the offers.
        for (int i = 0; i < Math.Min(QuestScenes.Offers, Offers.Length); i++)
            if (QuestLocaHelper.IsHighStakesQuest(Offers[i]))
                UIParticleManager.SpawnSparkle(Node, EdgeOfTab(i))?.Rect.SizeDelta *= SparkleSize;
    }

    /// <summary>
    /// A random place between 10 and 90 percent of the tab's width, and 5 percent of its height
    /// beyond the edge.
    /// </summary>
    private System.Numerics.Vector2 EdgeOfTab(int index) =>
        _tabs.TabButtons[index].Rect.GetWorldPositionWithPivotOffset(new(Scatter.Between(0.1f, 0.9f), 1.05f));

    protected override void HandleKeyInput()
    {
        // The first match wins. If setting out isn't possible, the same confirmation falls through
        // to the beer.
        if (IsConfirmedFor(_setOut) && _setOut.IsInteractable) OnAcceptClicked();
        else if (IsConfirmed && _beer.Shown) OpenBarkeeper();
        else if (Keys.WentDown(Key.Up) || Keys.WentDown(Key.Left)) GotoPreviousQuest();
        else if (Keys.WentDown(Key.Down) || Keys.WentDown(Key.Right)) GotoNextQuest();
    }

    /// <summary>
    /// Adding the count before the remainder keeps the index from going negative: with three
    /// offers, tab 0 leads to (0 + 3 - 1) % 3 = 2.
    /// </summary>
    private void GotoPreviousQuest() => _tabs.SetTab((CurrentQuestIndex + QuestScenes.Offers - 1) % QuestScenes.Offers);
    private void GotoNextQuest() => _tabs.SetTab((CurrentQuestIndex + 1) % QuestScenes.Offers);

    private void OnSwiped(int step)
    {
        // The quest is changed first, so that it is the new one that slides in.
        if (step < 0) GotoPreviousQuest();
        else GotoNextQuest();
        _page.SlideIn(step);
    }

    private void OnTavernModelChanged()
    {
        // With fewer offers than tabs the screen stays as it is, since the loops and Choose would
        // read past the end.
        if (Offers.Length < QuestScenes.Offers) return;
        _guest = QuestLocaHelper.QuestGiverIndex(Offers);
        ShowGuest(_guest);
        for (int i = 0; i < QuestScenes.Offers; i++) ShowTab(i, Offers[i]);
        // Joins gold and experience of the offers, such as "(100, 50) (80, 60) (90, 40)", so the
        // text changes whenever one of these numbers does.
        _setOut.Promise = string.Join(' ', Offers.Select(quest => (quest.Gold, quest.XP)));
        Choose(CurrentQuestIndex);
    }

    private void Choose(int quest)
    {
        if (Offers.Length < QuestScenes.Offers) return;
        SetQuestInfos(Offers[quest]);
        UpdateButtons();
    }

    private void UpdateButtons()
    {
        var (tavern, own) = (GameModel.Tavern, GameModel.Players.Own);
        // The beer takes the place of setting out only if it can help. With no adventure and no
        // beer left, _setOut stays visible but can't be pressed.
        bool canDrink = !tavern.CanStartAdventure && tavern.BeerBought < tavern.MaxBeer;
        // Blocked while a request is under way; OnAskingChanged runs this again when that changes.
        _setOut.Interactable = tavern.CanStartAdventure && !IsAsking;
        _setOut.Shown = !canDrink;
        _beer.Shown = canDrink;
        _mount.Shown = own.Mount == 0;
        _travel.TextID = own.Mount == 0 ? "quest_on_foot" : "quest_on_mount";
    }

    protected override void OnAskingChanged() => UpdateButtons();

    /// <summary>
    /// A full backpack brings a question first, and its OK leads to the same OpenAdventure.
    /// </summary>
    private void OnAcceptClicked()
    {
        if (!GameModel.Players.Own.OwnInventory.InventoryFull) OpenAdventure();
        else
            new OpenDialogAction(new DialogScreenProperties
            {
                TitelTextID = "tavern_full_backpack_title", ContentTextID = "tavern_full_backpack_text",
                Sign = Sign.Backpack,
                ForceShowCancelButton = true, OKAction = OpenAdventure
            }).Execute();
    }

    /// <summary>Whoever has confirmed it once is not asked about the full backpack again.</summary>
    private void OpenAdventure() =>
        Ask(new TavernStartAdventureCommand(CurrentQuestIndex + 1, ignoreFullBackpack: true, new OpenAdventureCommand().UnlessLate()));

    private void OnRewardItemClicked()
    {
        // No reward, a scroll and the random epic item open no comparison.
        if (Offers[CurrentQuestIndex].Reward is { Type: not (ItemType.None or ItemType.Scroll), RawPicIndex: not RandomEpicRawPicIndex } item)
            ItemCompareMenu.Open(DragDropArea.None, 0, item);
    }

    private static void OnNoMountClicked() => new OpenStableCommand(forceStable: true).Execute();
    private static void OpenBarkeeper() => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: true)).Execute();
}

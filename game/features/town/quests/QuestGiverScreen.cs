using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three quests, of which the player takes one.</summary>
public sealed partial class QuestGiverScreen : AHZScreen<NullScreenProperties>
{
    private const int Quests = 3;

    private int _guest;

    public override ScreenType Type => ScreenType.QuestGiver;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets))];

    private Quest[] Offers => GameModel.Tavern.Quests;

    protected override void RegisterEvents() => GameModel.Tavern.Register(Refresh);
    protected override void UnregisterEvents() => GameModel.Tavern.Unregister(Refresh);

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        _tabs.Tab = 0;
        Refresh();
        QuestGivers.Greet(_guest);
    }

    public override void OnRefocusScreen() => Refresh();

    protected override void HandleKeyInput()
    {
        if (IsConfirmed && _setOut.IsInteractable) SetOut();
        else if (IsConfirmed && _beer.Shown) HaveBeer();
        else if (Keys.WentDown(Key.Up) || Keys.WentDown(Key.Left)) _tabs.SetTab((_tabs.Tab + Quests - 1) % Quests);
        else if (Keys.WentDown(Key.Down) || Keys.WentDown(Key.Right)) _tabs.SetTab((_tabs.Tab + 1) % Quests);
    }

    private void Refresh()
    {
        if (Offers.Length < Quests) return;
        _guest = QuestLocaHelper.QuestGiverIndex(Offers);
        ShowGuest(_guest);
        for (int i = 0; i < Quests; i++) ShowTab(i, Offers[i]);
        Choose(_tabs.Tab);
    }

    private void Choose(int quest)
    {
        if (Offers.Length < Quests) return;
        ShowQuest(Offers[quest]);
        var (tavern, own) = (GameModel.Tavern, GameModel.Players.Own);
        bool canDrink = !tavern.CanStartAdventure && tavern.BeerBought < tavern.MaxBeer;
        _setOut.Interactable = tavern.CanStartAdventure && !IsAsking;
        _setOut.Shown = !canDrink;
        _beer.Shown = canDrink;
        _mount.Shown = own.Mount == 0;
        _travel.TextID = own.Mount == 0 ? "quest_on_foot" : "quest_on_mount";
    }

    protected override void OnAskingChanged() => Choose(_tabs.Tab);

    private void SetOut()
    {
        if (!GameModel.Players.Own.OwnInventory.InventoryFull) Leave();
        else
            new OpenDialogAction(new DialogScreenProperties
            {
                TitelTextID = "tavern_full_backpack_title", ContentTextID = "tavern_full_backpack_text",
                Sign = Sign.Backpack,
                ForceShowCancelButton = true, OKAction = Leave
            }).Execute();
    }

    /// <summary>Whoever has confirmed it once is not asked about the full backpack again.</summary>
    private void Leave() => Ask(new TavernStartAdventureCommand(_tabs.Tab + 1, ignoreFullBackpack: true, new OpenAdventureCommand().UnlessLate()));

    private static void HireMount() => new OpenStableCommand(forceStable: true).Execute();
    private static void HaveBeer() => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: true)).Execute();
}

using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The smallest room of the tavern. It takes things from the backpack, and gives a better one back when it is full.</summary>
public sealed partial class ToiletScreen : AInventoryScreen<NullScreenProperties>
{
    private const double SparkleSeconds = 0.6;

    private double _nextSparkle;

    protected override StagePage UprightPage => StagePage.Right;
    public override ScreenType Type => ScreenType.Toilet;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => Tavern.IsCleaningEvent ? "halloffame" : "toilet";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(ToiletSprites))];
    public override ACommand AfterCloseClickedAction => new OpenTavernCommand(forceOpenTavern: true);

    private Tavern Tavern => GameModel.Tavern;

    protected override void RegisterEvents()
    {
        Tavern.Register(Refresh);
        Tavern.FlushedEvent += OnFlushed;
    }

    protected override void UnregisterEvents()
    {
        Tavern.Unregister(Refresh);
        Tavern.FlushedEvent -= OnFlushed;
    }

    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForToilet()];

    public override void OnOpenScreen()
    {
        Paint();
        ShowOwnHero();
        OpenBackpackPanel();
        Refresh();
        if (!GameModel.Achievements.IsFinished((int)AchievementType.THATWASABOUTTIME)) new PollAction().Execute();
    }

    public override void OnRefocusScreen() => OpenBackpackPanel();

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    public override void Frame()
    {
        base.Frame();
        if (!Tavern.ToiletFull || Clock.GameTime < _nextSparkle) return;
        _nextSparkle = Clock.GameTime + SparkleSeconds;
        UIParticleManager.SpawnSparkle(_bowl,
            _bowl.Rect.LocalToWorld(_bowl.Rect.Center)
                + new System.Numerics.Vector2(GameLoop.Current.Chance.Next(-160, 160), GameLoop.Current.Chance.Next(-20, 90)));
    }

    /// <summary>What is worn has to be taken off first.</summary>
    private static void Take(DraggableItem thing)
    {
        if (thing.Area.IsEquipment())
            FloatingTextManager.Create(thing, LocaProvider.Localize("floating_error_drop_item_first").Colorize(ColorProvider.FontColors.Red));
        else ItemActionHelper.ThrowIntoToilet(thing.Area, thing.SlotNumber, thing.Item!);
    }

    private void Flush()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.ToiletFlushTry, SoundType.Effect);
        _pull.PlayFromStart();
        Ask(new ExecuteActionAction(() => Tavern.FlushToilet()));
    }

    private void OnFlushed(int slot)
    {
        SoundPlayer.LoadAndPlay(SoundPaths.ToiletFlush, SoundType.Effect);
        if (GameModel.Players.Own.OwnInventory.Backpack.ElementAtOrDefault(slot) is { Type: not ItemType.None } item)
        {
            SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
            ItemSprites.LoadItem(sprite => FloatingTextManager.Create(_bowl, sprite), item.Identifier);
        }
        _flash.Shown = true;
        _glow.PlayFromStart();
    }
}

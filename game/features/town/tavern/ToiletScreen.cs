/*
 * Runs the toilet screen from opening to closing: it paints the scene, keeps the backpack panel
 * open beside it, and handles the flush. A click on the chain only asks for a flush; the flash and
 * the reward wait for the tavern's FlushedEvent. Frame keeps the hint current and adds sparkles
 * while the tank is full.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The toilet of the tavern. It takes things from the backpack, and gives a better one back when it is full.</summary>
public sealed partial class ToiletScreen : AInventoryScreen<NullScreenProperties>
{
    private const double SparkleSeconds = 0.6;

    /// <summary>
    /// Game time before which no further sparkle appears. It starts at zero, so a full tank
    /// sparkles straight away.
    /// </summary>
    private double _nextSparkle;

    protected override StagePage UprightPage => StagePage.Right;
    public override ScreenType Type => ScreenType.Toilet;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => Tavern.IsCleaningEvent ? "halloffame" : "toilet";
    /// <summary>
    /// Paint leaves the scene untouched when these sprites are not loaded.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(ToiletSprites))];
    public override ACommand AfterCloseClickedAction => new OpenTavernCommand(forceOpenTavern: true);

    private Tavern Tavern => GameModel.Tavern;

    protected override void RegisterEvents()
    {
        Listen(Tavern, OnTavernModelChanged);
        Tavern.FlushedEvent += OnFlushed;
    }

    /// <summary>
    /// Must match the subscription in RegisterEvents, or a reopened screen would handle one flush
    /// twice.
    /// </summary>
    protected override void UnregisterEvents() => Tavern.FlushedEvent -= OnFlushed;

    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForToilet()];

    public override void OnOpenScreen()
    {
        Paint();
        ShowOwnHero();
        OpenBackpackPanel();
        // Fills in the values at once, without waiting for the next model change.
        OnTavernModelChanged();
        if (!GameModel.Achievements.IsFinished((int)AchievementType.THATWASABOUTTIME)) new PollAction().Execute();
    }

    public override void OnRefocusScreen() => OpenBackpackPanel();

    public override void OnCloseScreen() => PanelManager.Instance?.BackpackPanel.ClosePanel();

    public override void Frame()
    {
        base.Frame();
        ShowHint();
        if (!Tavern.ToiletFull || Clock.GameTime < _nextSparkle) return;
        _nextSparkle = Clock.GameTime + SparkleSeconds;
        UIParticleManager.SpawnSparkle(_bowl,
            _bowl.Rect.LocalToWorld(_bowl.Rect.Center)
                + new System.Numerics.Vector2(GameLoop.Current.Chance.Next(-160, 160), GameLoop.Current.Chance.Next(-20, 90)));
    }

    /// <summary>
    /// The order must match the placeholders of the "toilet_tank" text. The share is not cut here
    /// as it is in _level: 0.756 is passed on as 75.6.
    /// </summary>
    private string[] GetTankValues() =>
        [Tavern.ArcaneXP.ToNumberString(), Tavern.ToiletXPNext.ToNumberString(), (Tavern.TankFillAmount * 100).ToNumberStringOptionalDecimals()];

    /// <summary>
    /// Sound and chain answer the click at once, whatever becomes of the request.
    /// </summary>
    private void OnFlushClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.ToiletFlushTry, SoundType.Effect);
        _pull.PlayFromStart();
        Ask(new ExecuteActionAction(() => Tavern.FlushToilet()));
    }

    private void OnFlushed(int toiletItemSlotIndex)
    {
        SoundPlayer.LoadAndPlay(SoundPaths.ToiletFlush, SoundType.Effect);
        ShowRewardItem(toiletItemSlotIndex);
        // Shown before the glow starts; the refresh at its end decides whether it stays.
        _flash.Shown = true;
        _glow.PlayFromStart();
    }

    private void ShowRewardItem(int toiletItemSlotIndex)
    {
        // An index outside the backpack yields null and an empty slot has type None; both end here
        // without jingle or picture.
        if (GameModel.Players.Own.OwnInventory.Backpack.ElementAtOrDefault(toiletItemSlotIndex) is not { Type: not ItemType.None } item) return;
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        // The sprite comes through a callback, so the item floats up only once its picture is
        // there.
        ItemSprites.LoadItem(sprite => FloatingTextManager.Create(_bowl, sprite), item.Identifier);
    }
}

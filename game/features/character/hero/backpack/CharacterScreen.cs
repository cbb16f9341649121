/*
 * Runs the backpack screen from opening to closing. Opening sets the room's picture and shows the
 * own hero, then either arranges the upright page with its action places and chest or, in
 * landscape, writes the description; the backpack panel follows in both cases. Upright, the event
 * bus reports the active item, and the action places work out for themselves whether they take it.
 * Closing shuts the panel and the chest.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The own hero at home: himself at the left, his own words and his backpack at the right.</summary>
public sealed partial class CharacterScreen : AInventoryScreen<CharacterScreenProperties>
{
    private static readonly ContentIdentifier Room = new(typeof(Sprite), "rooms", "hero");

    public override ScreenType Type => ScreenType.Character;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Room];

    /// <summary>Whoever came from a dungeon to make room goes back there.</summary>
    public override ACommand? AfterCloseClickedAction =>
        SourceScreenInfo is { SourceScreenType: ScreenType.DungeonEnd or ScreenType.DotMultiReward }
            ? new EnterDungeonAction()
            : base.AfterCloseClickedAction;

    protected override void RegisterEvents()
    {
        if (ScreenManager.IsPortrait) EventBus.Instance?.OnActiveItemChangedEvent += OnActiveItemChanged;
    }

    /// <summary>
    /// Does not ask for the orientation, since taking off a handler that was not added does
    /// nothing.
    /// </summary>
    protected override void UnregisterEvents() => EventBus.Instance?.OnActiveItemChangedEvent -= OnActiveItemChanged;

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Room);
        ShowOwnHero();
        if (ScreenManager.IsPortrait) OpenPage();
        else _description.Show(GameModel.Players.Own);
        OpenBackpackPanel(showRope: false);
        SoundPlayer.LoadAndPlay(SoundPaths.Backpack, SoundType.Effect);
    }

    public override void OnRefocusScreen()
    {
        OpenBackpackPanel(showRope: false);
        GetSubScreen<CharacterPortraitScreen>(ScreenType.CharacterPortrait)?.TryUnlockNewMirrorShard();
    }

    public override void OnCloseScreen()
    {
        PanelManager.Instance?.BackpackPanel.ClosePanel();
        // The chest is made in LayOutUpright, so this is null where that has not run.
        _chest?.CloseChest();
    }

    /// <summary>
    /// Needs LayOutUpright to have run, for it makes the slots and the chest. A place set inactive
    /// here takes no item at all, because SetForItem asks Active first.
    /// </summary>
    private void OpenPage()
    {
        foreach (var slot in _actionSlots)
            slot.Active = slot.Area switch
            {
                DragDropArea.Toilet => GameModel.Tavern.Aura > 0,
                DragDropArea.Witch => Restrictions.WitchUnlocked(GameModel),
                DragDropArea.UseWithBlacksmith => Restrictions.BlacksmithUnlocked(GameModel),
                _ => true
            };
        bool hasChest = GameModel.Players.Own.OwnInventory.ChestSize > 0;
        ArrangePage(hasChest);
        if (hasChest) _chest!.OpenChest();
    }

    private void OnActiveItemChanged(Item? item, DragDropArea area, int slotNumber)
    {
        foreach (var slot in _actionSlots) slot.SetForItem(item, GameModel);
    }
}

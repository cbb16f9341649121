namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Upright it is the page of the backpack: the chest above it, and below it, near the thumb, what can be done with an item.</summary>
public sealed partial class CharacterScreen
{
    private const float ActionSize = 108, ActionPitch = 146, ActionsHeight = 156;

    private static readonly DragDropArea[] ActionAreas =
    [
        DragDropArea.SmartEquip, DragDropArea.Toilet, DragDropArea.Witch, DragDropArea.UseWithBlacksmith, DragDropArea.WeaponShop, DragDropArea.Dump
    ];

    private readonly Board _actions = new();
    private readonly Panel _chestPanel = new();
    private readonly Group _actionRow = new();
    private readonly Label _actionsHint = new Label("item_actions_hint") { Role = Role.Quiet }.Centered();
    private ItemActionSlot[] _actionSlots = [];
    private ChestComponent? _chest;

    protected override StagePage UprightPage => StagePage.Right;

    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        _actionSlots = [.. ActionAreas.Select(area => new ItemActionSlot(area, ActionSize))];
        foreach (var (i, slot) in _actionSlots.Index()) _actionRow.With(slot.At(55 + i * ActionPitch, 0));
        stage.AddChild(_chestPanel.OnColumns(6, 6, top: 10, bottom: 506).With((_chest = new ChestComponent()).At(46, 28, 856, 440)));
        stage.AddChild(_actions.With(_actionsHint.At(40, 34, 868, 56), _actionRow));
    }

    /// <summary>A chest takes the room of the sign and of the hint.</summary>
    private void ArrangePage(bool hasChest)
    {
        (_chestPanel.Shown, _sign.Shown, _actionsHint.Shown) = (hasChest, !hasChest, !hasChest);
        _actions.OnColumns(6, 6, top: hasChest ? 1208 : 1096, bottom: hasChest ? 1412 : StageGrid.Bottom);
        _actionRow.At(0, hasChest ? 30 : 108, Upright.Pane, ActionsHeight);
        PanelManager.Instance?.BackpackPanel.UprightRoom = hasChest ? (510, 1204) : (StageGrid.Top, 1072);
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The bowl. What is worn has to be taken off before it goes in.</summary>
internal sealed class ToiletSlot : DropPlace
{
    protected override void Take(DraggableItem source)
    {
        if (source.Area.IsEquipment())
            FloatingTextManager.Create(source, LocaProvider.Localize("floating_error_drop_item_first").Colorize(ColorProvider.FontColors.Red));
        else ItemActionHelper.ThrowIntoToilet(source.Area, source.SlotNumber, source.Item!);
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The bowl. What is worn has to be taken off before it goes in.</summary>
internal sealed class ToiletSlot() : DropPlace(Take)
{
    private static void Take(DraggableItem thing)
    {
        if (thing.Area.IsEquipment())
            FloatingTextManager.Create(thing, LocaProvider.Localize("floating_error_drop_item_first").Colorize(ColorProvider.FontColors.Red));
        else ItemActionHelper.ThrowIntoToilet(thing.Area, thing.SlotNumber, thing.Item!);
    }
}

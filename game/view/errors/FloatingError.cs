using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Refusals about a thing in the player's hand are told in a few red words beside it.</summary>
public static class FloatingError
{
    private static readonly HashSet<string> AtTheThing =
    [
        "target item not found", "egg is not ready", "no potion downgrade", "item has no gem", "item has no socket", "item cannot get a socket",
        "need more arcane", "need more metal", "need more gold", "need more coins", "no more dismantle today", "no more potions",
        "you cannot sell from here", "no backspace free", "the witch does not want this item today", "class cannot use this item",
        "you can only spend from your backpack", "drop item first", "item does not belong here", "decription to long", "source item not found",
        "move not allowed",
    ];

    private static readonly HashSet<string> InTheMiddle =
    [
        "cannot enchant empty item slot", "description too long", "valid email required", "group not found"
    ];

    private static readonly Dictionary<string, string> Irregular = new()
    {
        ["decription to long"] = "floating_error_description_too_long",
        ["source item not found"] = "error_sync",
        ["move not allowed"] = "floating_error_drop_item_first",
    };

    /// <summary>What the player has dragged last, while it is there; otherwise the middle of the screen.</summary>
    public static Node LastSlot =>
        DraggableItem.MostRecentlyDraggedTransform is { ActiveInTree: true } slot ? slot : FloatingTextManager.Center;

    /// <summary>Tells whether it is one of these errors.</summary>
    public static bool TryShowFloatingError(Response response)
    {
        string error = response.ErrorMessage ?? "";
        bool isAtThing = AtTheThing.Contains(error);
        if (!isAtThing && !InTheMiddle.Contains(error)) return false;
        string textID = Irregular.GetValueOrDefault(error) ?? $"floating_error_{error.Replace(' ', '_')}";
        FloatingTextManager.CreateLocalized(isAtThing ? LastSlot : FloatingTextManager.Center, textID)?.Text.Color = ColorProvider.FontColors.Red;
        return true;
    }
}

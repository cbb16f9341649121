namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The own player's equipment, backpack and the chest in the fortress.</summary>
public sealed class OwnInventory(GameModel root) : Inventory(root)
{
    public Item[] BaseBackpack { get; set; } = [];
    /// <summary>The first slots add to the backpack, the others are the fortress chest.</summary>
    public Item[] BackpackExtension { get; set; } = [];

    public override void ResetModel()
    {
        base.ResetModel();
        BaseBackpack = BackpackExtension = [];
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The right page, as it is. The hero and the door to the neighbour are in the bar.</summary>
public sealed partial class ShopScreen
{
    protected override StagePage UprightPage => StagePage.Right;
    protected override InventoryButton[] InventoryButtons => [InventoryButton.ForShop(Properties.ShopType, GameModel)];
}

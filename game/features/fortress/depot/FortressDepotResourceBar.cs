namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Wood or stone in a store. It changes its colour when the store is full, and again when it overflows.</summary>
public sealed class FortressDepotResourceBar(ResourceType resourceType)
    : ResourceBar(resourceType == ResourceType.Wood ? Sign.Wood : Sign.Stone, resourceType == ResourceType.Wood ? Dye.Leaf : Dye.Denim)
{
    protected override SKColor? GetLiquid() => ShownAmount > Max ? Dye.Brick : ShownAmount == Max ? Dye.Ochre : null;

    protected override string GetToolTipText()
    {
        string name = ResourceLocaHelper.GetResourceTypeDisplayText(resourceType, useSmall: true).MakeWhite();
        return $"{name} \n{(ShownAmount > Max ? GetAmountText().MakeRed() : GetAmountText().MakeYellow())}";
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One of the six things that the blacksmith does.</summary>
/// <param name="Name">As it stands in the ids of its texts.</param>
/// <param name="Mushrooms">Its price in mushrooms, where they are taken.</param>
internal sealed record SmithWork(BlacksmithAction Action, DragDropArea Area, string Name, Sign Sign, int Mushrooms = 0)
{
    public static readonly SmithWork
        Socket = new(BlacksmithAction.SocketUpgrade, DragDropArea.BlacksmithAddSocket, "addsocket", Sign.Gem, Smithy.SocketMushrooms),
        Extract = new(BlacksmithAction.GemExtraction, DragDropArea.BlacksmithRemoveStone, "removestone", Sign.Gem, Smithy.GemMushrooms),
        Upgrade = new(BlacksmithAction.AttributeUpgrade, DragDropArea.BlacksmithUpgradeItem, "upgradeitem", Sign.Hammer),
        Dismantle = new(BlacksmithAction.Dismantling, DragDropArea.BlacksmithDismantle, "dismantle", Sign.Metal),
        Look = new(BlacksmithAction.ChangeLook, DragDropArea.BlacksmithLook, "look", Sign.Brush, Blacksmith.ChangeLookMushroomPrice),
        Runes = new(BlacksmithAction.SwitchRunes, DragDropArea.BlacksmithRunes, "rune", Sign.Swap, Blacksmith.SwitchRunesMushroomPrice);

    private static readonly SmithWork[] All = [Socket, Extract, Upgrade, Dismantle, Look, Runes];

    /// <param name="area">That of a work, or the one in which it is paid with mushrooms.</param>
    public static SmithWork At(DragDropArea area) => All.First(work => work.Area == area || work.Area.MakePaid() == area);

    /// <summary>In metal and arcane splinters. For dismantling it is what the player gets.</summary>
    public Price GetPrice(Item item) => Action switch
    {
        BlacksmithAction.SocketUpgrade => Price.Of(PriceCalculations.GetBlacksmithAddingGemSocketPricing(item)),
        BlacksmithAction.GemExtraction => Price.Of(PriceCalculations.GetBlacksmithRemoveStonePricing(item)),
        BlacksmithAction.AttributeUpgrade => Price.Of(PriceCalculations.GetBlacksmitUpgradePricing(item)),
        BlacksmithAction.Dismantling => Price.Of(Blacksmith.GetDismantleReward(GameModelManager.CurrentGameModel, item)).NotOwed,
        _ => Price.Free
    };
}

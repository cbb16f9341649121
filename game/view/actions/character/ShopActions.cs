namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens a shop; in the shop itself it leads on to whoever works next door.</summary>
/// <param name="shopOnly">Does not lead on.</param>
public sealed class OpenShopCommand(ShopType shopType, bool shopOnly = false) : AUIAction
{
    protected override void DoExecute()
    {
        bool isMagic = shopType == ShopType.Magic;
        if (!shopOnly && ScreenManager.GetScreen<ShopScreenProperties>(ScreenType.Shop)?.Properties.ShopType == shopType)
        {
            (isMagic ? (AUIAction)new OpenWitchCommand() : new OpenBlacksmithCommand()).Execute();
            return;
        }
        if (isMagic) HZScreenSwitchState.MagicShop = true;
        else HZScreenSwitchState.WeaponShop = true;
        Open(ScreenType.Shop, new ShopScreenProperties(shopType));
    }
}

public sealed class OpenBlacksmithCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (!Restrictions.BlacksmithUnlocked(GameModel) || IsOpen(ScreenType.Blacksmith)) return;
        HZScreenSwitchState.WeaponShop = false;
        Open(ScreenType.Blacksmith);
    }
}

public sealed class OpenWitchCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (!Restrictions.WitchUnlocked(GameModel) || IsOpen(ScreenType.Witch)) return;
        HZScreenSwitchState.MagicShop = false;
        Open(ScreenType.Witch);
    }
}

/// <summary>Opens the merchant, who sells to the band of the idle game.</summary>
public sealed class OpenMerchantCommand() : OpenDialogAction<NullScreenProperties>(ScreenType.Merchant, NullScreenProperties.Properties);

/// <summary>Puts on what the doll wears, and the other way round.</summary>
public sealed class SwapItemsAction(DragDropArea selectedDummy) : AUIAction
{
    protected override void DoExecute() => new PlayerSwitchItemsRequest(selectedDummy).Execute();
}

public sealed record ShopScreenProperties(ShopType ShopType) : IScreenProperties;

/// <summary>An item on its way to the anvil.</summary>
/// <param name="TargetArea">What the blacksmith shall do.</param>
public sealed record BlackSmithActionDialogScreenProperties(Item Item, DragDropArea SourceArea, int SourceSlot, DragDropArea TargetArea)
    : IScreenProperties
{
    public int TargetSlot { get; init; }
    /// <summary>Runs after every move that the server has agreed to.</summary>
    public Action? OnSuccess { get; init; }
}

/*
 * Describes one entry of the bottom bar, either a single button or a switch between two
 * neighbouring places. The factories choose the icons and commands, and AInventoryScreen calls
 * AddTo for each entry when it fills the bar. Whether RightCommand is set decides which of the two
 * kinds is added.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The way to a place that deals with items, or a switch between two that lie next door to each other, in the bar at the foot.</summary>
public sealed class InventoryButton(Sprite icon, ACommand command, ScreenType screenType)
{
    /// <summary>
    /// Null for a single button, which GetActiveSide then counts as left.
    /// </summary>
    private readonly Func<bool>? _isLeft;

    public InventoryButton(Sprite leftIcon, Sprite rightIcon, ACommand leftCommand, ACommand rightCommand, ScreenType screenTypeLeft,
        Func<bool> getIsLeftFunc) : this(leftIcon, leftCommand, screenTypeLeft) =>
        (RightIcon, RightCommand, _isLeft) = (rightIcon, rightCommand, getIsLeftFunc);

    public Sprite LeftIcon => icon;
    public ACommand LeftCommand => command;
    public ScreenType ScreenTypeLeft => screenType;
    public Sprite? RightIcon { get; }
    public ACommand? RightCommand { get; }

    /// <summary>
    /// The side is given as a function, so it is asked anew each time the bar is filled, not fixed
    /// at creation.
    /// </summary>
    public static InventoryButton ForToilet() => new(IconProvider.TavernIcon, IconProvider.ToiletIcon, new OpenTavernCommand(forceOpenTavern: true),
        new OpenToiletCommand(), ScreenType.Tavern, () => HZScreenSwitchState.Tavern);

    /// <summary>A switch once the blacksmith or the witch next door receives the player.</summary>
    public static InventoryButton ForShop(ShopType shop, GameModel model)
    {
        var open = new OpenShopCommand(shop, shopOnly: true);
        // The guarded case must stand before the plain one of the same shop. Magic with the witch
        // still locked gives a single button; a shop type other than Magic gets the weapon shop.
        return shop switch
        {
            ShopType.Magic when Restrictions.WitchUnlocked(model) => new(IconProvider.MagicShopIcon, IconProvider.WitchIcon, open,
                new OpenWitchCommand(), ScreenType.Shop, () => HZScreenSwitchState.MagicShop),
            ShopType.Magic => new(IconProvider.MagicShopIcon, open, ScreenType.Shop),
            _ when Restrictions.BlacksmithUnlocked(model) => new(IconProvider.WeaponShopIcon, IconProvider.BlacksmithIcon, open,
                new OpenBlacksmithCommand(), ScreenType.Shop, () => HZScreenSwitchState.WeaponShop),
            _ => new(IconProvider.WeaponShopIcon, open, ScreenType.Shop)
        };
    }

    public DualButton.Side GetActiveSide() => _isLeft?.Invoke() == false ? DualButton.Side.Right : DualButton.Side.Left;

    internal void AddTo(FramePanel bar, ScreenType current)
    {
        // A switch keeps both commands wherever the player is. A single button gets no command
        // while its own screen is the current one.
        if (RightCommand is { } right) bar.AddBottomSwitch(LeftIcon, RightIcon, GetActiveSide(), LeftCommand.Execute, right.Execute);
        else bar.AddBottomButton(LeftIcon, current == ScreenTypeLeft ? null : LeftCommand.Execute);
    }
}

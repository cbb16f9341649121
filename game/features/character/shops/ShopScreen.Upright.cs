namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The right page, as it is. The hero and the door to the neighbour are in the bar.</summary>
public sealed partial class ShopScreen
{
    protected override StagePage UprightPage => StagePage.Right;

    protected override void SetBottomContent(FramePanel framePanel)
    {
        var (shop, neighbour) = IsMagic ? (Sign.MagicShop, Sign.Witch) : (Sign.WeaponShop, Sign.Smithy);
        framePanel.AddBottomSwitch(Artwork.Of(shop), Artwork.Of(neighbour), DualButton.Side.Left, null, GoNextDoor);
        HeroBar.Add(framePanel, GameModel, hasBackpack: false);
        _nextDoor.Hidden();
    }
}

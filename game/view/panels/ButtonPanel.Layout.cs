/*
 * Builds the drawers, ties each to its section and sets them out in the space handed in. The
 * constructor adds them, sends their clicks and other pointer modes to Answer, and leaves the
 * tooltip and the beta button hidden until other parts of the class show them. Arrange only places
 * what is already there, so it can run again for a new space.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class ButtonPanel : IInCabinet
{
    /// <summary>
    /// The order counts: Arrange uses the index as the place, and ButtonsEnabled reads the first
    /// drawer for all. A section added here needs an arm in WayTo, or a click on it throws.
    /// </summary>
    private readonly NavigationButton[] _drawers =
    [
        new(NavigationSection.Tavern, Sign.Tavern, "nav_tavern"), new(NavigationSection.Arena, Sign.Arena, "nav_arena"),
        new(NavigationSection.WeaponShop, Sign.WeaponShop, "nav_weapon_shop"), new(NavigationSection.MagicShop, Sign.MagicShop, "nav_magic_shop"),
        new(NavigationSection.Stable, Sign.Stable, "nav_stable"), new(NavigationSection.Dungeons, Sign.Dungeons, "nav_dungeons"),
        new(NavigationSection.Fortress, Sign.Fortress, "nav_fortress"), new(NavigationSection.Mail, Sign.Mail, "nav_mail"),
        new(NavigationSection.Guild, Sign.Guild, "nav_guild"), new(NavigationSection.HallOfFame, Sign.HallOfFame, "nav_hall_of_fame"),
        new(NavigationSection.Wheel, Sign.Wheel, "nav_wheel"), new(NavigationSection.Dealer, Sign.Dealer, "nav_dealer")
    ];

    private readonly SmallButton _betaBanner = new("nav_beta");
    private readonly ToolTip _notAvailable = new()
    {
        GetText = TellWhyNotAvailable, ToolTipCanvas = ToolTipCanvasType.Navigation
    };

    /// <summary>
    /// The wiggle order at the end relies on Stable and Dungeons being among the drawers.
    /// </summary>
    public ButtonPanel()
    {
        foreach (var drawer in _drawers)
        {
            this.With(drawer);
            drawer.ClickAction.Bind(mode => Answer(drawer, mode));
        }
        // Over the drawers only: purse and portrait above them can be used.
        this.With(_notAvailable.Hidden(), _betaBanner.Hidden().OnClick(OnBetaBannerClicked)).Fill();
        (GetButtonForSection(NavigationSection.Stable)!.Hint.WiggleOrder, GetButtonForSection(NavigationSection.Dungeons)!.Hint.WiggleOrder) = (1, 2);
    }

    public void Arrange(in CabinetSpace space)
    {
        for (int i = 0; i < _drawers.Length; i++)
        {
            space.PutDrawer(_drawers[i], i);
            _drawers[i].Arrange(space);
        }
        space.PutOverDrawers(_notAvailable);
        _betaBanner.At(WindowFit.OpenCabinet - 160, space.Height - 160, 124, 56);
    }
}

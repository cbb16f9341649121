/*
 * Turns what the pointer does on a drawer into a command. Answer parts clicks from the other
 * modes: a click goes to Go, which puts away what is open and then runs the command from WayTo,
 * while the rest goes to Highlight, which marks a place in the town. Go needs a GameModel, as it
 * releases responses held there.
 */
using VantorGames.HarnockAndZindle.View.UIActions;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Where the drawers lead.</summary>
public sealed partial class ButtonPanel
{
    private static AUIAction WayTo(NavigationSection section) => section switch
    {
        NavigationSection.Tavern => new OpenTavernCommand(),
        NavigationSection.Arena => new OpenArenaCommand(),
        NavigationSection.WeaponShop => new OpenShopCommand(ShopType.Weapon),
        NavigationSection.MagicShop => new OpenShopCommand(ShopType.Magic),
        NavigationSection.Stable => new OpenStableCommand(),
        NavigationSection.Dungeons => new OpenDungeonsOverviewCommand(),
        NavigationSection.Fortress => new OpenFortressCommand(),
        NavigationSection.Mail => new OpenInboxCommand(),
        NavigationSection.Guild => new OpenOwnGuildCommand(),
        NavigationSection.HallOfFame => new OpenRankingCommand(RankingType.ToggleServerGlobal),
        NavigationSection.Wheel => new OpenWheelCommand(),
        NavigationSection.Dealer => new OpenDealerCommand(),
        _ => throw new ArgumentOutOfRangeException(nameof(section), section, "No drawer leads there.")
    };

    private void Answer(NavigationButton drawer, InteractionMode mode)
    {
        if (mode == InteractionMode.Clicked) Go(drawer);
        else Highlight(drawer, mode);
    }

    private void Go(NavigationButton drawer)
    {
        // A hint that has been followed is over. The setter stops the flashing at once, but if the
        // section has news of its own, the next Update lights the drawer again.
        if (drawer.NavigationSection == ForceFlashSection) ForceFlashSection = NavigationSection.None;
        if (ScreenManager.IsPortrait) PanelManager.Instance?.FramePanel.CloseMenu();
        Fold();
        VantorContextMenu.Close();
        ItemCompareMenu.Close();
        PanelManager.Instance?.ChatPanel?.IsVisible = false;
        // The screen that is left has held it back.
        GameModel!.PostponedResponses.Release(PostponedResponses.Outcome);
        // Comes last, so that menus are closed and the held responses released before the command
        // runs.
        WayTo(drawer.NavigationSection).Execute();
    }

    /// <summary>The place that a drawer leads to lights up in the town.</summary>
    private void Highlight(NavigationButton drawer, InteractionMode mode)
    {
        // Where a guard fails, the last arm returns the section itself: Tavern becomes Toilet only
        // with the toilet unlocked and the tavern on screen, and otherwise stays Tavern.
        var place = drawer.NavigationSection switch
        {
            NavigationSection.Tavern when GameModel!.Tavern.IsToiletUnlocked && ScreenManager.Instance?.CurrentScreenType == ScreenType.Tavern =>
                NavigationSection.Toilet,
            NavigationSection.Stable when Restrictions.HasPets(GameModel!) || Restrictions.HasPetNest(GameModel!) => NavigationSection.Pets,
            // Nobody in the town stands for them.
            NavigationSection.Mail or NavigationSection.Dealer => NavigationSection.None,
            var section => section
        };
        if (place != NavigationSection.None) new NavigationButtonHighlightCommand(place, mode).Execute();
    }
}

using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.TutorialModel;

namespace VantorGames.Road.Tests;

/// <summary>Whatever he has done, the game must go on afterwards.</summary>
internal sealed partial class RoughPlayer
{
    private const int MostDialogs = 30, GrownLevel = 100;

    /// <summary>The screens behind each drawer. Which of them opens depends on what the hero has, and on what he is doing.</summary>
    private static readonly Dictionary<NavigationSection, ScreenType[]> Places = new()
    {
        [NavigationSection.Tavern] = [ScreenType.Tavern, ScreenType.Adventure, ScreenType.Work, ScreenType.Fight, ScreenType.Calendar],
        [NavigationSection.Arena] = [ScreenType.Arena, ScreenType.IdleGame],
        [NavigationSection.WeaponShop] = [ScreenType.Shop],
        [NavigationSection.MagicShop] = [ScreenType.Shop],
        [NavigationSection.Stable] = [ScreenType.Stable, ScreenType.Pets],
        [NavigationSection.Dungeons] = [ScreenType.DungeonsOverview],
        [NavigationSection.Fortress] = [ScreenType.Fortress, ScreenType.Underworld],
        [NavigationSection.Mail] = [ScreenType.Inbox, ScreenType.ToDo],
        [NavigationSection.Guild] = [ScreenType.GuildInfo, ScreenType.GuildMemberList, ScreenType.GuildFound, ScreenType.HallOfFame],
        [NavigationSection.HallOfFame] = [ScreenType.HallOfFame],
        [NavigationSection.Wheel] = [ScreenType.Wheel, ScreenType.Calendar],
        [NavigationSection.Dealer] = [ScreenType.InAppPurchase],
    };

    private static PanelManager Panels => PanelManager.Instance!;

    /// <summary>Presses each drawer of the menu from the town, and fails when it does not lead to its place.</summary>
    public void TryEveryDrawer()
    {
        CalmDown();
        // The window of a service may still lie over the game.
        if (InputHandler.BlockKeyInputs) _road.Press(Key.Escape);
        // A session that has ended shows only with the next request.
        _road.Run(new PollRequest());
        if (!Road.Model.Server.IsConnected) EnterWorld();
        foreach (var drawer in Panels.ButtonPanel.Node.GetAllBelow<NavigationButton>(hidden: true))
        {
            GoToTown();
            Assert.Empty(Road.Model.PostponedResponses.PostponedMessageTypes);
            var places = Places[drawer.NavigationSection];
            Assert.True(drawer.Interactable, $"The drawer {drawer.NavigationSection} is switched off.");
            Note($"tries the drawer {drawer.NavigationSection}");
            if (ScreenManager.IsPortrait) Panels.FramePanel.ButtonPanelVisible = true;
            CalmDown();
            Stage.Click(drawer);
            CalmDown();
            bool isThere = places.Contains(Road.Screen) || places.Contains(Road.Top);
            Assert.True(isThere || ExplainsWhyNot(drawer.NavigationSection),
                $"The drawer {drawer.NavigationSection} leads to {Road.Top} over {Road.Screen}.");
        }
    }

    /// <summary>Some places are shut to a young hero, and the arena to a busy one.</summary>
    private static bool ExplainsWhyNot(NavigationSection section) => section switch
    {
        NavigationSection.Arena => Road.Top == ScreenType.Dialog && !Restrictions.CanAttackPlayer(Road.Model),
        NavigationSection.Dungeons => Road.Top == ScreenType.FeatureLocked && Road.Model.Players.Own.Character.Level < GrownLevel,
        _ => false
    };

    private void GoToTown()
    {
        for (int step = 0; step < MostDialogs; step++)
        {
            bool isCovered = ScreenManager.Instance!.CurrentDialog != null || Panels.ChatPanel.IsVisible || VantorContextMenu.IsOpen;
            if (!isCovered && Road.Screen == ScreenType.Town) return;
            Note("makes for the town");
            _road.Run(isCovered ? new CloseCurrentScreenAction() : new OpenTownCommand(checkCalendar: false));
            CalmDown();
        }
        Assert.Fail($"There is no way from {Road.Top} to the town.");
    }
}

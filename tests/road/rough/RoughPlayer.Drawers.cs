using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.TutorialModel;

namespace VantorGames.Road.Tests;

/// <summary>Whatever he has done, the game must go on afterwards.</summary>
internal sealed partial class RoughPlayer
{
    private const int MostDialogs = 30;

    private static PanelManager Panels => PanelManager.Instance!;

    /// <summary>Presses each drawer of the menu from the town, and fails when it leads nowhere.</summary>
    public void TryEveryDrawer()
    {
        CalmDown();
        // A session that has ended shows only with the next request.
        _road.Run(new PollRequest());
        if (!Road.Model.Server.IsConnected) EnterWorld();
        foreach (var drawer in Panels.ButtonPanel.Node.GetAllBelow<NavigationButton>(hidden: true))
        {
            GoToTown();
            bool isMissing = drawer.Section == NavigationSection.Dealer && !ScreenManager.Instance!.Pool.Has(ScreenType.InAppPurchase);
            if (isMissing || !drawer.Interactable) continue;
            Note($"tries the drawer {drawer.Section}");
            if (ScreenManager.IsPortrait) Panels.FramePanel.ButtonPanelVisible = true;
            CalmDown();
            Stage.Click(drawer);
            CalmDown();
            Assert.True(Road.Top != ScreenType.Town, $"The drawer {drawer.Section} opens nothing.");
        }
    }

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

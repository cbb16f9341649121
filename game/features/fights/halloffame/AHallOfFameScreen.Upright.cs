namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The list fills the page, and a row opens its hero as another page. The choice of worlds and the search are in the bar.</summary>
public abstract partial class AHallOfFameScreen
{
    protected override StagePage UprightPage => StagePage.Left;

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomSwitch(IconProvider.LocalListIcon, IconProvider.GlobalListIcon, IsGlobal ? DualButton.Side.Right : DualButton.Side.Left,
            IsGlobal ? HOFSwitchButtonClicked : null, IsGlobal ? null : HOFSwitchButtonClicked);
        framePanel.AddBottomButton(IconProvider.SearchIcon, StartMobileSearch);
    }
}

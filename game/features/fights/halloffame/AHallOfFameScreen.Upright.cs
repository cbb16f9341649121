namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The list, as it is; a row opens the hero as a page. The choice of worlds is in the bar.</summary>
public abstract partial class AHallOfFameScreen
{
    protected override StagePage UprightPage => _isGlobal ? StagePage.Middle : StagePage.Left;

    protected override void SetBottomContent(FramePanel framePanel)
    {
        _worlds.Hidden();
        framePanel.AddBottomSwitch(IconProvider.LocalListIcon, IconProvider.GlobalListIcon, _isGlobal ? DualButton.Side.Right : DualButton.Side.Left,
            _isGlobal ? Switch : null, _isGlobal ? null : Switch);
        framePanel.AddBottomButton(IconProvider.SearchIcon, _search.FocusInstantly);
    }
}

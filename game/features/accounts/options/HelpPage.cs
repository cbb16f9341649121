namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What one can know, the keys, and where others answer.</summary>
internal sealed partial class HelpPage : Component
{
    private static Config? Config => GameModelManager.CurrentGameModel.Config;

    public void Leave() => _access.Leave();

    /// <summary>Only doors with somebody behind them are shown.</summary>
    public void Refresh()
    {
        _manual.Shown = Support.HasManual;
        _support.Shown = Support.HasSupport;
        _forum.Shown = Config?.link_forum.Length > 0;
        _networks.Node.DestroyChildren();
        foreach (var network in Config?.social_network_buttons ?? [])
        {
            if (network.page_url.Length == 0) continue;
            var door = new SmallButton().OnClick(() => JavaScriptCalls.OpenURL(network.page_url));
            door.Text!.Text = network.network_name;
            _networks.With(door);
        }
        _doors.Shown = _manual.Node.ActiveSelf || _support.Node.ActiveSelf || _forum.Node.ActiveSelf || _networks.Node.Children.Count > 0;
        FitSheet();
    }
}

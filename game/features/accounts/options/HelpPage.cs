namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What one can know, the keys, and where others answer.</summary>
internal sealed partial class HelpPage : Component
{
    private static readonly string[] Networks = ["facebook", "instagram", "twitter", "youtube", "discord", "twitch"];

    private static Config? Config => GameModelManager.CurrentGameModel.Config;

    public void Leave() => _access.Leave();

    /// <summary>Only doors with somebody behind them are shown.</summary>
    public void Refresh()
    {
        _manual.Shown = Support.HasManual;
        _support.Shown = Support.HasSupport;
        _forum.Shown = Config?.link_forum.Length > 0;
        _networks.Node.DestroyChildren();
        foreach (string network in Networks)
        {
            if (PageAt(network) is { Length: > 0 } page)
                _networks.With(new SmallButton($"social_network_{network}").OnClick(() => JavaScriptCalls.OpenURL(page)));
        }
        _networks.Shown = _networks.Node.Children.Count > 0;
        _doors.Shown = _manual.Node.ActiveSelf || _support.Node.ActiveSelf || _forum.Node.ActiveSelf || _networks.Shown;
        FitSheet();
    }

    private static string? PageAt(string network) =>
        Config?.social_network_buttons.FirstOrDefault(button => button.network_name == network)?.page_url
        ?? WebConstants.SocialPages.GetValueOrDefault(network);
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The help page of the options: an overview with the keys, and below it the ways to manual, support, forum and social networks.</summary>
internal sealed partial class HelpPage : Component
{
    private static readonly string[] Networks = ["facebook", "instagram", "twitter", "youtube", "discord", "twitch"];

    private static Config? Config => GameModelManager.CurrentGameModel.Config;
    private bool HasHelpers => _manual.Shown || _support.Shown || _forum.Shown;

    public void Leave() => _access.Leave();

    private void Knock()
    {
        _access.Knock();
        FitText();
    }

    /// <summary>Only doors with somebody behind them are shown.</summary>
    public void Refresh()
    {
        _manual.Shown = Support.HasManual;
        _support.Shown = Support.HasSupport;
        _forum.Shown = Config?.link_forum.Length > 0;
        foreach (var (network, button) in Networks.Zip(_networks.Node.Children)) button.SetActive(PageAt(network).Length > 0);
        _networks.Shown = Networks.Any(network => PageAt(network).Length > 0);
        _doors.Shown = HasHelpers || _networks.Shown;
        FitSheet();
    }

    private static string PageAt(string network) =>
        Config?.social_network_buttons.FirstOrDefault(button => button.network_name == network)?.page_url
        ?? WebConstants.SocialPages.GetValueOrDefault(network, "");
}

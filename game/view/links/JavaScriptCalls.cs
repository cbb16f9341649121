namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a web page round the game does for it. Without one, the system opens addresses.</summary>
public static class JavaScriptCalls
{
    /// <param name="url">Without a scheme it is a page of the current world.</param>
    public static void OpenURL(string url)
    {
        if (!url.StartsWith("http", StringComparison.Ordinal) && !url.StartsWith("mailto", StringComparison.Ordinal))
            url = $"https://{GameModelManager.CurrentGameModel.Server.CurrentServerDomain}/{url.TrimStart('/')}";
        Log.Info($"Open URL: {url}");
        GameLoop.Current.Window.OpenAddress(url);
    }
}

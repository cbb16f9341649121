namespace VantorGames.HarnockAndZindle.Services;

/// <summary>The web page that the game runs in.</summary>
public interface IHostingPage
{
    /// <summary>Its answer to "LoadFromLocalStorage": the value, which is empty for a key that it does not know.</summary>
    event Action<string>? LocalStorageLoaded;

    string Address { get; }
    string UserAgent { get; }

    /// <returns>The result of the page's function; 0 when it has none.</returns>
    int Invoke(string name, params string[] arguments);
}

public static class URLInfo
{
    /// <summary>Empty where the game does not run in a page.</summary>
    public static string PageAddress => GameModelManager.CurrentGameModel.Services.Page?.Address ?? "";

    public static string GetCurrentDomain(bool withScheme) =>
        !Uri.TryCreate(PageAddress, UriKind.Absolute, out var page) ? "" : withScheme ? $"{page.Scheme}://{page.Host}" : page.Host;
}

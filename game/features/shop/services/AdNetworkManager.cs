/*
 * Passes offer walls from the platform's service to the TV model while the component is shown.
 * OnAdChanged stores the wall, or null when there is none. A finished wall or regained window
 * focus leads to RequestAgain, which asks for another only if it is needed.
 */
namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Keeps an offer wall ready: it asks for the next when the player comes back from one, or from outside the game.</summary>
public sealed class AdNetworkManager : Component
{
    private static TV TV => GameModelManager.CurrentGameModel.TV;
    private static IOfferWall? Wall => GameModelManager.CurrentGameModel.Services.OfferWall;

    protected override void OnShown()
    {
        if (Wall is not { } wall) return;
        wall.AdChanged += OnAdChanged;
        wall.AdFinished += RequestAgain;
        wall.Failed += OnFailed;
        GameLoop.Current.Window.FocusChanged += OnFocusChanged;
    }

    protected override void OnHidden()
    {
        // Each handler added in OnShown is removed here; one left out would be called twice after
        // the next showing.
        if (Wall is not { } wall) return;
        wall.AdChanged -= OnAdChanged;
        wall.AdFinished -= RequestAgain;
        wall.Failed -= OnFailed;
        GameLoop.Current.Window.FocusChanged -= OnFocusChanged;
    }

    private void OnAdChanged(Action? ad)
    {
        Log.Info(ad != null ? "An offer wall is available." : "No offer wall is available.");
        TV.OfferwallAd = ad;
    }

    private void OnFailed(string description) => Log.Warning($"The offer wall has failed: {description}");

    private void OnFocusChanged(bool hasFocus)
    {
        if (hasFocus) RequestAgain();
    }

    private void RequestAgain()
    {
        // A request goes out only when the service is initialized and no wall is waiting, so
        // frequent focus changes do not replace one that is ready.
        if (TV is not { OfferwallAd: null, OfferwallInitialized: true }) return;
        Log.Info("Requesting the offer wall again.");
        new RequestOfferWallCommand().Execute();
    }
}

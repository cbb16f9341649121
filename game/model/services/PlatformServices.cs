namespace VantorGames.HarnockAndZindle.Services;

/// <summary>
/// What the device offers beside its screen. The program joins them before the game starts; what a device lacks stays absent.
/// Every service calls back on the game's thread.
/// </summary>
public sealed class PlatformServices
{
    public IStore? Store { get; set; }
    public IRewardedVideos? Videos { get; set; }
    public IOfferWall? OfferWall { get; set; }
    public ISupportChat? SupportChat { get; set; }
    public IHostingPage? Page { get; set; }
    public IAttribution? Attribution { get; set; }
    public IAppAnalytics? AppAnalytics { get; set; }
    public IPushService? Push { get; set; }
    public INotificationScheduler? Reminders { get; set; }
    /// <summary>By the full names of their methods.</summary>
    public Dictionary<string, ISignOnProvider> SignOn { get; } = [];
}

namespace VantorGames.HarnockAndZindle.Services;

/// <summary>
/// What the device offers beside its screen. The program joins them before the game starts; what a device lacks stays absent.
/// Every service calls back on the game's thread.
/// </summary>
public sealed class PlatformServices
{
    public IAttribution? Attribution { get; set; }
    public IAppAnalytics? AppAnalytics { get; set; }
    public IPushService? Push { get; set; }
}

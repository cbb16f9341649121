using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A world has not opened yet. Two shopkeepers wait before its gate, and so does the player.</summary>
public abstract class AServerStartScreen : AHZScreen<NullScreenProperties>
{
    private static readonly SKColor Gold = new(0xFFEFBF41);

    private bool _countdownEnded;

    protected override string AmbientSound => "prestart_ambient";
    protected override float AmbientVolumeFactor => 4;

    /// <summary>For an address that is confirmed before the gate opens.</summary>
    protected static string EarlyMushrooms => AccountGifts.GetMushrooms(isPreLaunch: true).ToNumberString().Colorize(Gold);
    protected static PrestartCommonAssets? CommonAssets => ContentManager.GetContent<PrestartCommonAssets>();
    protected Server Server => GameModel.Server;
    private protected GateView Gate { get; } = new();

    /// <summary>The gate has built both of its forms already.</summary>
    protected override void LayOutUpright(Node stage) { }

    protected abstract void SetTitle(string world, string date, string time);
    protected abstract void ShowTimeLeft(int seconds);
    protected abstract void OnCountdownEnded();

    public override void OnOpenScreen()
    {
        _countdownEnded = false;
        var start = Server.ToWallClock(Server.ServerStartTime);
        SetTitle(WorldSelectLocaHelper.GetLocalizedWorldName(Server.CurrentServerDomain), TimeLocaHelper.LocalizeDate(start),
            TimeLocaHelper.LocalizeTime(start, "hh:ii"));
    }

    public override void Frame()
    {
        base.Frame();
        ShowTimeLeft(Server.SecondsTillServerStart);
        // In its last second no whole one is left, but the world is still closed.
        if (_countdownEnded || Server.IsPreLaunch) return;
        _countdownEnded = true;
        OnCountdownEnded();
    }
}

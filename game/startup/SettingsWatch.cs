using System.Numerics;
using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Tells the player of files that had to be repaired, and warns him for as long as the disk refuses to save his game.</summary>
public sealed class SettingsWatch : Component, IFrameStep
{
    /// <summary>Over everything, also over the notice of a lost connection.</summary>
    private const int Order = 115;
    private const double RetrySeconds = 2;

    private readonly SettingsFolder? _folder = GameLoop.Current.SettingsFolder;
    private readonly Board _warning = new(
        new Icon(Sign.Warning, 100).At(40, 46),
        new Label("settings_not_saved_title", 38) { Role = Role.Bad }.At(164, 26, 750, 52),
        new Paragraph("settings_not_saved_text", Sizes.Note).At(164, 82, 750, 90));
    private double _nextTry;

    public SettingsWatch()
    {
        Node.Add(new CanvasOrder { Order = Order });
        // What lies under the warning stays in use.
        Node.Add(new Group { TakesHits = false });
        this.Fill().With(_warning.Hidden());
        // Between the title of a screen and its close tool, or upright under the top bar.
        var (anchor, offset) = ScreenManager.IsPortrait ? (0.5f, new Vector2(0, -Upright.TopBar - 16)) : (1, new Vector2(-170, -16));
        _warning.Rect.AnchorMin = _warning.Rect.AnchorMax = _warning.Rect.Pivot = new(anchor, 1);
        (_warning.Rect.Position, _warning.Rect.SizeDelta) = (offset, new(948, 192));
    }

    /// <summary>A dialog that opened earlier would be closed by the next screen of the start.</summary>
    private static bool HasArrived =>
        ScreenManager.Instance is { IsLoading: false, CurrentScreen: { Visible: true, Type: not ScreenType.AutoLogin } };

    public void Frame()
    {
        if (_folder == null) return;
        if (_folder.Repairs.Count > 0 && HasArrived) TellOfRepairs(_folder.Repairs);
        _warning.Shown = _folder.IsSavingFailing;
        if (!_warning.Node.ActiveSelf || Clock.RealTime < _nextTry) return;
        _nextTry = Clock.RealTime + RetrySeconds;
        GameLoop.Current.Await(Task.Run(_folder.SaveAgain), ShowWhetherSaved);
    }

    private void ShowWhetherSaved(Task<bool> saving) => _warning.Alive()?.Shown = !saving.Result;

    private static void TellOfRepairs(List<FileRepair> repairs)
    {
        bool hasLostWorld = repairs.Exists(repair => repair is { Name: "world.json", IsRestored: false });
        Tell(repairs.FindAll(repair => !repair.IsRestored), "settings_renewed_title",
            hasLostWorld ? "settings_world_renewed_text" : "settings_renewed_text");
        Tell(repairs.FindAll(repair => repair.IsRestored), "settings_restored_title", "settings_restored_text");
        repairs.Clear();
    }

    private static void Tell(List<FileRepair> repairs, string titleTextID, string contentTextID)
    {
        if (repairs.Count == 0) return;
        string names = string.Join(", ", repairs.Select(repair => repair.Name));
        DialogScreen.Open(titleTextID, contentTextID, PopupType.Queueable, contentTextValues: [names]);
    }
}

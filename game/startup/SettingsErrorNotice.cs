using VantorGames.Engine.Input;
using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Stands in place of the game when its settings cannot be used, and says what a person has to do about it.</summary>
public sealed class SettingsErrorNotice : Component, IFrameStep
{
    /// <summary>Over the first picture of the game.</summary>
    private const int Order = 110;
    /// <summary>A second copy of the game leaves by itself when its notice can have been read.</summary>
    private const double ReadingSeconds = 10;

    private readonly bool _isSecondCopy;

    public SettingsErrorNotice(SettingsException error)
    {
        _isSecondCopy = error.Fault == SettingsFault.InUse;
        var (titleTextID, textID) = error.Fault switch
        {
            SettingsFault.InUse => ("settings_in_use_title", "settings_in_use_text"),
            SettingsFault.Unreadable => ("settings_unreadable_title", "settings_unreadable_text"),
            SettingsFault.WrongLine => ("settings_mistake_title", "settings_wrong_line_text"),
            _ => ("settings_mistake_title", "settings_wrong_field_text"),
        };
        var text = new Paragraph("", 34) { Text = LocaProvider.Localize(textID, Path.GetFileName(error.Location), error.Place) };
        var location = new Paragraph("", Sizes.Note) { Text = error.Location, Role = Role.Quiet };

        Node.Add(new CanvasOrder { Order = Order });
        Node.Add(new Image { Color = Veil.Color(0.55f), TakesHits = true });
        var notice = new Parchment(
            new Ribbon(titleTextID).At(154, -44, 640, 104),
            text.Centered().At(74, 104, 800, 200),
            location.Centered().At(74, 300, 800, 120),
            new MainButton("settings_quit").OnClick(Quit).At(284, 424, 380, 120)).Sized(948, 600);
        this.Fill().With(notice);
        // Under the name of the game.
        notice.Rect.Position = new(0, -330);
    }

    public void Frame()
    {
        if (GameLoop.Current.Input.WentDown(Key.Return)) Quit();
    }

    protected override void OnStarted()
    {
        if (_isSecondCopy) Run(Leave());
    }

    private static IEnumerator<Wait> Leave()
    {
        yield return Wait.RealSeconds(ReadingSeconds);
        Quit();
    }

    private static void Quit() => GameLoop.Current.Window.Close();
}

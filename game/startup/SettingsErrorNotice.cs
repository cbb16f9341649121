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
        var dialog = Dialog.Middle(titleTextID, [new Column(text, location)], new MainButton("settings_quit").OnClick(Quit))
            .About(Sign.Warning).InPlace();
        // There is no stage yet, so the dialog gets one whose middle is that of the window, under the name of the game.
        var stage = new Group().With(dialog).Sized(2 * StageGrid.Middle, StageGrid.Height);
        this.Fill().With(stage);
        stage.Rect.Position = new(0, -330);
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

/*
 * Provides rows for the settings page, with a label on the left and a switch or slider on the
 * right. Each row here gets one function that reads the setting and one that changes it. A
 * player's change goes to the setter; Refresh goes the other way, reads the setting anew and moves
 * the control silently, so that showing a value does not set it.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One thing that the player can set. It shows what holds, and changes it at once.</summary>
internal abstract class OptionRow : Component
{
    public const float Width = 840;

    protected OptionRow(string textID, string noteID = "")
    {
        Name = new Label(textID);
        if (noteID.Length == 0) this.With(Name.At(0, 0, 620, 64));
        else this.With(new Line(Name.High(64), new Note(noteID).High(60).Grows()).At(0, 0, 720, 64));
        this.Sized(Width, ScreenManager.IsPortrait ? 88 : 68);
    }

    protected Label Name { get; }

    /// <summary>Reads what holds, without changing it.</summary>
    public abstract void Refresh();
}

internal sealed class SwitchRow : OptionRow
{
    private readonly Switch _switch = new();
    private readonly Func<bool> _get;

    public SwitchRow(string textID, Func<bool> get, Action<bool> set, string noteID = "") : base(textID, noteID)
    {
        _get = get;
        this.With(_switch.OnChange(set).At(728, 2, 112, 60));
    }

    public override void Refresh() => _switch.SetIsOnSilently(_get());
}

/// <summary>An amount in ten steps, with what it comes to in percent.</summary>
internal sealed class SliderRow : OptionRow
{
    private readonly AmountSlider _slider = new() { Max = 10, WholeNumbers = true };
    private readonly Label _amount = new Label { Role = Role.Link }.ToRight();
    private readonly Func<float> _get;

    public SliderRow(string textID, Func<float> get, Action<float> set) : base(textID)
    {
        _get = get;
        // The delegates run in this order: the setting is changed first, then the percentage
        // follows the slider.
        this.With(_slider.OnChange(set + ShowAmount).At(330, 2, 340, 60), _amount.At(676, 2, 158, 60));
    }

    public override void Refresh()
    {
        _slider.SetValueSilently(_get());
        ShowAmount(_get());
    }

    /// <summary>
    /// Step 7 becomes "70%", with the same digits in whatever language the game runs.
    /// </summary>
    private void ShowAmount(float step) => _amount.Text = string.Create(CultureInfo.InvariantCulture, $"{step * 10:0}%");
}

/// <summary>What the chat blinks for. Its name says what is chosen, after a colon.</summary>
internal sealed class ChatAlertRow : OptionRow
{
    private readonly AmountSlider _slider = new() { Max = (int)ChatAlertLevel.AllMessages, WholeNumbers = true };
    private readonly Func<ChatAlertLevel> _get;

    public ChatAlertRow(Func<ChatAlertLevel> get, Action<ChatAlertLevel> set) : base("")
    {
        _get = get;
        // The name is written after the setter has run, because ShowLevel reads the level back
        // through _get.
        _slider.OnChange(level =>
        {
            set((ChatAlertLevel)(int)level);
            ShowLevel();
        });
        this.With(_slider.At(Width - 300, 2, 300, 60));
    }

    public override void Refresh()
    {
        _slider.SetValueSilently((int)_get());
        ShowLevel();
    }

    private void ShowLevel()
    {
        string text = LocaProvider.Localize($"chat_blink_setting_{(int)_get()}");
        // Only the first colon divides, so "Blink: all" gives "Blink" and " all", and the level
        // turns white. A text without a colon is shown whole.
        Name.Text = text.Split(':', 2) is [var what, var level] ? $"{what}:{level.MakeWhite()}" : text;
    }
}

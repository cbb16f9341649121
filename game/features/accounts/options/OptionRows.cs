using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One thing that the player can set. It shows what holds, and changes it at once.</summary>
internal abstract class OptionRow : Component
{
    public const float Width = 840;

    protected OptionRow(string textID, string noteID = "")
    {
        var name = new Label(textID);
        this.With(name.At(0, 0, 620, 64));
        if (noteID.Length > 0) this.With(new Note(noteID).At(name.PreferredSize.X + 20, 2, 400, 64));
        this.Sized(Width, ScreenManager.IsPortrait ? 88 : 71);
    }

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

    public override void Refresh() => _switch.SetSilently(_get());
}

/// <summary>An amount in ten steps, with what it comes to.</summary>
internal sealed class SliderRow : OptionRow
{
    private readonly AmountSlider _slider = new();
    private readonly Label _amount = new Label { Role = Role.Link }.ToRight();
    private readonly Func<float> _get;
    private readonly Func<float, string> _describe;

    /// <param name="describe">Percent, when nothing is given.</param>
    public SliderRow(string textID, Func<float> get, Action<float> set, int steps = 10, Func<float, string>? describe = null) : base(textID)
    {
        (_get, _describe) = (get, describe ?? (value => string.Create(CultureInfo.InvariantCulture, $"{value * 10:0} %")));
        (_slider.Max, _slider.WholeNumbers) = (steps, true);
        _slider.OnChange(value =>
        {
            set(value);
            _amount.Text = _describe(value);
        });
        this.With(_slider.At(330, 2, 340, 60), _amount.At(676, 2, 164, 60));
    }

    public override void Refresh()
    {
        float value = _get();
        _slider.SetSilently(value);
        _amount.Text = _describe(value);
    }
}

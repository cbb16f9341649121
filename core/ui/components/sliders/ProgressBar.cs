/*
 * Only displays a value, so it takes no input. Each change passes through Set, which refreshes the
 * text and the glow before handing the value to the slider. The text takes its placeholders from
 * SecondaryValues, or from the value alone if there are none.
 */
using VantorGames.Core.Loca;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>Shows how far something has come, with a text about it and a glow once it has begun.</summary>
public class ProgressBar : Slider
{
    public ProgressBar() => (Interactable, Transition) = (false, Transition.None);

    public Node? Glow { get; set; }
    public LocaText? ProgressText { get; set; }
    /// <summary>The value comes before the <see cref="SecondaryValues"/>.</summary>
    public bool UseValueForText { get; set; } = true;
    public string ValueFormat { get; set; } = "";

    public bool ShowGlow { get => Glow?.ActiveSelf == true; set => Glow?.SetActive(value); }
    public bool TextVisible { get => ProgressText?.Node.ActiveSelf == true; set => ProgressText?.Node.SetActive(value); }

    /// <summary>What else the text tells.</summary>
    public IReadOnlyList<string> SecondaryValues
    {
        // An empty list stays empty even with UseValueForText, which lets SetProgressText fall
        // back to ValueFormat.
        get => UseValueForText && field.Count > 0 ? [Value.ToString(LocaProvider.CurrentCultureInfo), .. field] : field;
        set
        {
            field = value;
            SetProgressText(Value);
        }
    } = [];

    public void SetProgressText(float input)
    {
        if (ProgressText is not { TextID.Length: > 0 }) return;
        // The copy keeps the stored list apart from the array that LocaText holds on to and may
        // write into.
        string[] values = [.. SecondaryValues];
        if (values.Length == 0) values = [input.ToString(ValueFormat, LocaProvider.CurrentCultureInfo)];
        else if (UseValueForText) values[0] = input.ToString(LocaProvider.CurrentCultureInfo);
        ProgressText.SetValues(values);
    }

    protected override void Set(float input, bool sendCallback = true)
    {
        SetProgressText(input);
        ShowGlow = input > 0;
        base.Set(input, sendCallback);
    }
}

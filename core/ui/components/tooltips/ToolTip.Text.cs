using System.Text;
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components.Controls;

namespace VantorGames.Core.UI.Components;

public partial class ToolTip
{
    private const int ShortText = 25, WordsInLine = 6;

    private string[]? _values;
    private bool _valuesDirty;

    /// <summary>One text id, or several with spaces between them.</summary>
    public string ToolTipTextID
    {
        get;
        set
        {
            field = value;
            if (!CloseOnClick) UpdateText();
        }
    } = "";

    /// <summary><see cref="ToolTipTextID"/> is the text itself.</summary>
    public bool UseText { get; set; }
    /// <summary>Gives the whole text.</summary>
    public Func<string>? GetText { get; set; }
    public LocaSettings Settings { get; set; } = LocaSettings.None;
    public IndexSelection? IndexSelection { get; set; }
    public bool AutoBreakInPortrait { get; set; } = true;
    /// <summary>Room between the lines, in hundredths of their height.</summary>
    public float LineSpacing { get; set; } = 5;

    public Func<string[]>? GetValues
    {
        get;
        set
        {
            field = value;
            SetDirty();
        }
    }

    /// <summary>Asks for the values again when the text is shown next.</summary>
    public void SetDirty() => _valuesDirty = true;

    public void UpdateText()
    {
        if (_window.Alive() is not { } window) return;
        window.Text.LineSpacing = 1 + LineSpacing / 100;
        if (GetText != null || UseText) ShowPlain(window.Text, GetText?.Invoke() ?? ToolTipTextID);
        else Localize(window.Text);
        window.FitText();
    }

    /// <summary>Breaks a long text before every sixth word. Texts with tags stay as they are, unless they are forced.</summary>
    public static string BreakString(string input, bool force = false)
    {
        if (input.Length < ShortText || !input.Contains(' ') || input.Contains('<') && !force) return input;
        var broken = new StringBuilder();
        foreach (var (i, word) in input.Split(' ').Index())
        {
            if ((i + 1) % WordsInLine == 0) broken.Append('\n');
            broken.Append(word);
            if (!word.EndsWith('\n')) broken.Append(' ');
        }
        return broken.ToString();
    }

    /// <summary>Makes a text smaller that would be too wide for a tooltip.</summary>
    public static string Shrink(string text, float maxWidth)
    {
        var window = ToolTipPool.GetToolTip(ToolTipManager.Instance!.ScreenToolTipCanvas);
        float width = window.Text.Measure(text).X;
        ToolTipPool.ReturnToolTip(window);
        return maxWidth >= width ? text : $"<size={(int)(100 * maxWidth / width)}%>{text}</size>";
    }

    public static void Shrink(string[] texts, float maxWidth)
    {
        for (int i = 0; i < texts.Length; i++) texts[i] = Shrink(texts[i], maxWidth);
    }

    private static void ShowPlain(LocaText label, string text)
    {
        label.TextID = "";
        label.Text = text;
    }

    private void Localize(LocaText label)
    {
        bool hasSeveral = ToolTipTextID.Contains(' ');
        if (_valuesDirty && GetValues != null) _values = GetValues();
        _valuesDirty = false;
        // The settings may be shared with other texts, so the breaking goes into a copy.
        label.Settings = AutoBreakInPortrait && (hasSeveral || ScreenManager.IsPortrait)
            ? Settings with { PostProcess = text => BreakString(text) }
            : Settings;
        label.Selections = IndexSelection is { } selection ? [selection] : null;
        label.Values = _values == null ? null : [_values];
        label.Separator = "";
        label.SetTextIDs(ToolTipTextID.Split(' '));
    }
}

using VantorGames.Core.UI.Animations;
using VantorGames.Engine.Input;
using VantorGames.Engine.Text;

namespace VantorGames.Core.UI.Components;

/// <summary>
/// What rises at the foot of a phone while a field is written in. It may cover that field, so a line of its own repeats the text.
/// </summary>
/// <param name="sheet">Hangs below the lower edge of the window until it is needed.</param>
/// <param name="inputLine">The upper part of the sheet, with <paramref name="echo"/> on it.</param>
/// <param name="standIn">Takes the place of <paramref name="inputLine"/> while that is hidden.</param>
/// <param name="echo">Is edited, so that a caret may stand behind its last letter.</param>
/// <param name="caret">Lies on <paramref name="echo"/>.</param>
public sealed class TouchKeyboard(Node sheet, Node inputLine, Node standIn, TextBlock echo, Node caret)
    : SingletonBehaviour<TouchKeyboard>, IFrameStep, IKeepsFocus
{
    private const float RiseSeconds = 0.15f;
    private const float CaretWidth = 4;
    private const int EchoedLetters = 36, LettersAfterCaret = 8;

    private float _risen;
    private (string? Text, int Caret) _echoed;

    /// <summary>In layout units, as far as it has risen.</summary>
    public float Height => Ease.OutQuad(_risen) * sheet.Rect.Height;
    public float InputLineHeight => HidesInput ? 0 : inputLine.Rect.Height;

    /// <summary>For a field that keeps itself above the keyboard, and so needs no repeating.</summary>
    public bool HidesInput
    {
        get => !inputLine.ActiveSelf;
        set
        {
            inputLine.SetActive(!value);
            standIn.SetActive(value);
        }
    }

    /// <summary>Ends the writing; in a field of one line that is the Return key, unless it waits for its button.</summary>
    public static void Finish()
    {
        if (VantorInputField.ActiveInputField is { IsMultiLine: false, WaitsForButton: false } field) field.OnKey(new RawInput.KeyDown(Key.Return));
        else GameLoop.Current.Focus.Select(null);
    }

    public void Frame()
    {
        var field = GameLoop.Current.Focus.Selected is VantorInputField { IsEditing: true } edited ? edited : null;
        if (field != null) Echo(field.Label, field.Caret);
        float risen = Math.Clamp(_risen + (field != null ? 1 : -1) * Clock.UnscaledDelta / RiseSeconds, 0, 1);
        if (risen == _risen) return;
        _risen = risen;
        sheet.SetActive(risen > 0);
        sheet.Rect.Position = new(0, Height);
    }

    /// <summary>Repeats what stands round the caret in its line, as the field shows it: a password stays dots, and tags stay unseen.</summary>
    private void Echo(TextBlock label, int at)
    {
        if ((label.Value, at) == _echoed) return;
        _echoed = (label.Value, at);
        string shown = label.Letters;
        at = Math.Min(at, shown.Length);
        int start = shown.AsSpan(0, at).LastIndexOf('\n') + 1, end = shown.IndexOf('\n', at) is >= 0 and var next ? next : shown.Length;
        int first = WholeLetter(Math.Max(start, Math.Min(end, at + LettersAfterCaret) - EchoedLetters));
        int last = WholeLetter(Math.Min(end, first + EchoedLetters));
        string before = first > start ? "…" : "";
        echo.Value = before + shown[first..last] + (last < end ? "…" : "");
        var edge = echo.EdgeOf(before.Length + at - first);
        caret.Rect.PlaceAt(edge.Left, edge.Top, CaretWidth, edge.Height);

        int WholeLetter(int index) => index < end && char.IsLowSurrogate(shown[index]) ? index + 1 : index;
    }
}

/// <summary>Tells a screen how far it has to move its input to keep it above the keyboard.</summary>
public static class TouchKeyboardHelper
{
    public static int GetTouchKeyboardAreaHeight() => GetHeightAndroid(includeInput: true);

    /// <summary>Pixels of the window; 0 where there is no such keyboard.</summary>
    public static int GetHeightAndroid(bool includeInput)
    {
        if (TouchKeyboard.Instance is not { } keyboard) return 0;
        float height = includeInput ? keyboard.Height : Math.Max(0, keyboard.Height - keyboard.InputLineHeight);
        return (int)MathF.Round(height * GameLoop.Current.PixelsPerUnit);
    }
}

using VantorGames.Core.UI.Animations;
using VantorGames.Engine.Input;
using VantorGames.Engine.Text;

namespace VantorGames.Core.UI.Components;

/// <summary>
/// What rises at the foot of a phone while a field is written in. It may cover that field, so a line of its own repeats the text.
/// </summary>
/// <param name="sheet">Hangs below the lower edge of the window until it is needed.</param>
/// <param name="inputLine">The upper part of the sheet, with <paramref name="echo"/> on it.</param>
public sealed class TouchKeyboard(Node sheet, Node inputLine, TextBlock echo) : SingletonBehaviour<TouchKeyboard>, IFrameStep, IKeepsFocus
{
    private const float RiseSeconds = 0.15f;
    private const int EchoedLetters = 36;

    private float _risen;
    private string? _echoed;

    /// <summary>In layout units, as far as it has risen.</summary>
    public float Height => Ease.OutQuad(_risen) * sheet.Rect.Height;
    public float InputLineHeight => inputLine.Rect.Height;

    /// <summary>Ends the writing; in a field of one line that is the Return key.</summary>
    public static void Finish()
    {
        if (VantorInputField.ActiveInputField is { IsMultiLine: false } field) field.OnKey(new RawInput.KeyDown(Key.Return));
        else GameLoop.Current.Focus.Select(null);
    }

    public void Frame()
    {
        var field = GameLoop.Current.Focus.Selected is VantorInputField { IsEditing: true } edited ? edited : null;
        if (field != null) Echo(field.Label.Value);
        float risen = Math.Clamp(_risen + (field != null ? 1 : -1) * Clock.UnscaledDelta / RiseSeconds, 0, 1);
        if (risen == _risen) return;
        _risen = risen;
        sheet.SetActive(risen > 0);
        sheet.Rect.Position = new(0, Height);
    }

    /// <param name="shown">As the field shows it, so that a password stays dots.</param>
    private void Echo(string shown)
    {
        if (shown == _echoed) return;
        _echoed = shown;
        string line = shown[(shown.LastIndexOf('\n') + 1)..];
        int first = Math.Max(0, line.Length - EchoedLetters);
        if (first > 0 && char.IsLowSurrogate(line[first])) first++;
        echo.Value = first > 0 ? $"…{line[first..]}" : line;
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

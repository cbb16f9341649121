using System.Text;

namespace VantorGames.Engine.Widgets;

public partial class TextInput : IFocusTarget
{
    private const string Picture = "\uFFFC";

    private string _composed = "";
    private int _composedCaret;

    public virtual void OnText(string text)
    {
        OnComposing("", 0);
        Write(text);
    }

    public virtual void OnComposing(string text, int caret)
    {
        if (text == _composed || text.Length > 0 && !IsEditing) return;
        if (_editor.HasChoice) Write("");
        (_composed, _composedCaret) = (text, Math.Clamp(caret, 0, text.Length));
        ShowValue();
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        // Fast writers let go of the last letter after the Return that ends the writing, and it must not be a shortcut then.
        if (IsEditing && key.Key is >= Key.A and <= Key.Keypad9 or Key.Space or >= Key.Minus) GameLoop.Current.Input.Take(key.Key);
        var modifiers = key.Modifiers & ~KeyModifiers.Shift;
        // While the input method is at work the keys are its own. Control and Alt together write letters on many keyboards.
        if (_composed.Length > 0) return true;
        if (modifiers.HasFlag(KeyModifiers.Alt)) return false;
        bool isCommand = modifiers == KeyModifiers.Control;
        // Whoever has clicked on a text to read it still walks through the screen with the arrows.
        bool isWalk = IsReadOnly && key.Modifiers == KeyModifiers.None && !GameLoop.Current.Focus.IsVisible;
        return isCommand && UseClipboard(key.Key) || Move(key, isCommand) && !isWalk || IsEditing && Edit(key, isCommand);
    }

    private bool UseClipboard(Key key)
    {
        var clipboard = GameLoop.Current.Window.Clipboard;
        switch (key)
        {
            case Key.A:
                ChooseAll();
                return true;
            case Key.V:
                Write(clipboard.Text);
                return true;
            case Key.C or Key.X:
                if (Mode == InputMode.Password || !_editor.HasChoice) return true;
                clipboard.Text = _editor.Chosen.Replace(Picture, "");
                if (key == Key.X) Write("");
                return true;
            default: return false;
        }
    }

    private bool Edit(RawInput.KeyDown key, bool byWord)
    {
        switch (key.Key)
        {
            case Key.Backspace:
                Erase(_editor.Previous(_editor.Caret, byWord));
                return true;
            case Key.Delete:
                Erase(_editor.Next(_editor.Caret, byWord));
                return true;
            // With Shift it is the way out. Whoever only walks past from control to control needs none.
            case Key.Tab when IsMultiLine && !key.Modifiers.HasFlag(KeyModifiers.Shift) && (_hasWritten || !GameLoop.Current.Focus.IsVisible):
                Write("\t");
                return true;
            case Key.Return when IsMultiLine:
                Write("\n");
                return true;
            case Key.Return:
                GameLoop.Current.Focus.Select(null);
                Submitted.Raise(_value);
                return true;
            default: return false;
        }
    }

    private void Erase(int to)
    {
        if (!_editor.HasChoice) _editor.MoveTo(to, extends: true);
        Write("");
    }

    /// <summary>Puts what may be written of a text in the place of what is chosen.</summary>
    private void Write(string text)
    {
        if (!IsEditing) return;
        _hasWritten = true;
        text = Permitted(text);
        if (text.Length == 0 && !_editor.HasChoice) return;
        _editor.Replace(text);
        if (_editor.Text == _value) ShowCaret();
        else Set(_editor.Text, sendCallback: true);
    }

    private string Permitted(string text)
    {
        text = text.ReplaceLineEndings("\n");
        // Passwords are often copied with the end of their line.
        if (!IsMultiLine) text = text.TrimEnd('\n').Replace('\n', ' ').Replace('\t', ' ');
        var permitted = new StringBuilder();
        foreach (char letter in text)
        {
            bool isText = letter is '\n' or '\t' || !char.IsControl(letter);
            if (isText && (letter != ' ' || Mode != InputMode.Mail) && Accepts(letter)) permitted.Append(letter);
        }
        int room = MaxLength > 0 ? Math.Max(0, MaxLength - _editor.Text.Length + _editor.Chosen.Length) : int.MaxValue;
        if (permitted.Length > room) permitted.Length = room > 0 && char.IsHighSurrogate(permitted[room - 1]) ? room - 1 : room;
        return permitted.ToString();
    }
}

namespace VantorGames.Engine.Widgets;

public enum InputMode
{
    Text = 0,
    /// <summary>Shows dots and is never copied.</summary>
    Password = 1,
    /// <summary>Has no spaces.</summary>
    Mail = 2
}

/// <summary>A text that the player writes, or reads and copies from.</summary>
public partial class TextInput : Selectable
{
    private readonly TextEditor _editor = new();
    private string _value = "";
    private bool _isActive, _hasWritten;

    public Signal Selected { get; } = new();
    public Signal Deselected { get; } = new();
    public Signal<string> Changed { get; } = new();
    /// <summary>The player has finished writing, in whatever way.</summary>
    public Signal<string> EndedEdit { get; } = new();
    /// <summary>Return was pressed in a text of one line.</summary>
    public Signal<string> Submitted { get; } = new();

    public string Value { get => _value; set => Set(value, sendCallback: true); }
    public InputMode Mode { get; set => Change(ref field, value); }
    /// <summary>Return begins a new line, and long lines are broken.</summary>
    public bool IsMultiLine { get; set => Change(ref field, value); }
    /// <summary>Can only be read and copied from. Its tags are obeyed.</summary>
    public bool IsReadOnly { get; set => Change(ref field, value); }
    /// <summary>Adds tags that colour what is shown and change no letter of it.</summary>
    public Func<string, string>? Paint { get; set => Change(ref field, value); }
    /// <summary>How many characters the player may write; 0 for any number.</summary>
    public int MaxLength { get; set; }
    /// <summary>Which characters the player may write.</summary>
    public Func<char, bool> Accepts { get; set; } = _ => true;
    /// <summary>What is typed goes here.</summary>
    public bool IsEditing => _isActive && !IsReadOnly;
    /// <summary>Before which character of the shown text the next one goes.</summary>
    public int Caret => _editor.Caret + _composedCaret;

    public void SetSilently(string value) => Set(value, sendCallback: false);

    public override void OnSelect()
    {
        base.OnSelect();
        (_isActive, _hasWritten) = (true, false);
        // Tab writes over a line, but a longer text is not lost to the next key. A press places the caret itself, and a long text must
        // not move away under it first.
        if (GameLoop.Current.Focus.IsVisible && !IsMultiLine) ChooseAll();
        else if (GameLoop.Current.Pointer.Pressed != Node) MoveCaretToEnd();
        Selected.Raise();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        Leave();
        Deselected.Raise();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        Leave();
    }

    /// <summary>Every change of the whole text passes here.</summary>
    protected virtual void Set(string value, bool sendCallback)
    {
        if (value == _value) return;
        _value = value;
        ShowValue();
        if (sendCallback) Changed.Raise(value);
    }

    private void Leave()
    {
        if (!_isActive) return;
        bool wasEditing = IsEditing;
        _isActive = false;
        OnComposing("", 0);
        PlaceCaret(_editor.Caret);
        if (!wasEditing) return;
        GameLoop.Current.Window.StopTextInput();
        EndedEdit.Raise(_value);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        ShowValue();
    }
}

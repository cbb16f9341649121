using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// What somebody looks for in a list. Until it is found, the next letters belong here, since Return may have come too early. Then the keys are
/// the list's.
/// </summary>
public sealed class SearchField(string hintID) : Field(hintID)
{
    // Nothing has been written since Return.
    private bool _waits;

    /// <summary>Return begins the search.</summary>
    public Field Searches(Action search) => OnSubmit(_ =>
    {
        Await();
        search();
    });

    /// <summary>Return was pressed, and the answer may take a while. For nothing there is none.</summary>
    public void Await()
    {
        if (Value.Trim().Length == 0) return;
        Focus();
        _waits = true;
    }

    public void Found()
    {
        if (_waits && IsEditing) GameLoop.Current.Focus.Select(null);
        _waits = false;
    }

    /// <summary>The next letter begins another search, unless that has been begun already.</summary>
    public void NotFound()
    {
        if (_waits || !IsEditing) WriteAnew();
        _waits = false;
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        if (key.Key is not (Key.Up or Key.Down)) _waits = false;
        return base.OnKey(key);
    }
}

/*
 * Steps through a ring of sprites, one per press, and raises OptionSelectedEvent with the new
 * index. A left press or an accepted key leads to SelectNext, which moves the enumerator, shows
 * the sprite and then raises the event. SetSelectionOption shows a choice silently.
 */
using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>One of several options.</summary>
public interface IMultiSelectionButton
{
    int CurrentSelection { get; }
    /// <summary>Chooses without telling anybody.</summary>
    void SetSelectionOption(int index);
}

/// <summary>A button that shows the next of its options with every press.</summary>
public class MultiSelectionButton : VantorButton, IMultiSelectionButton
{
    private CircularEnumerator<Sprite> _options = new([], 0);

    /// <summary>One picture for each option.</summary>
    public IReadOnlyList<Sprite> Sequence
    {
        get;
        set
        {
            field = value;
            // The enumerator holds the list it was made with, so a new list needs a new one. The
            // index is carried over and wraps: 4 with three sprites becomes 1. While the list is
            // empty the index is kept as given, so a selection may be set before the sprites.
            SetSelectionOption(CurrentSelection);
        }
    } = [];
    public Image? SelectionImage { get; set; }
    public Signal<int> OptionSelectedEvent { get; } = new();
    public int CurrentSelection => _options.CurrentIndex;
    public override bool IsHeard => OptionSelectedEvent.IsHeard;

    public void SetSelectionOption(int index)
    {
        _options = new(Sequence, index);
        ShowOption();
    }

    /// <summary>Does what a press does.</summary>
    public void SelectNext()
    {
        if (!_options.MoveNext())
        {
            Log.Error("MultiSelectionButton: Atleast one selection must be offered!");
            return;
        }
        ShowOption();
        OptionSelectedEvent.Raise(CurrentSelection);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button == PointerButton.Left && IsInteractable) SelectNext();
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        if (!base.OnKey(key)) return false;
        // Repeats from a held key are swallowed: they return true but do not move on.
        if (!key.IsRepeat && IsInteractable) SelectNext();
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ShowOption();
    }

    private void ShowOption()
    {
        if (SelectionImage != null && Sequence.Count > 0) SelectionImage.Sprite = _options.Current;
    }
}

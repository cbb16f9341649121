using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A row of buttons of which one is selected.</summary>
public class MultiSelectionList : Component, IMultiSelectionButton
{
    public IReadOnlyList<VantorButton> Buttons
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < value.Count; i++)
            {
                int index = i;
                value[i].Clicked.Bind(() => OnOptionSelected(index, invokeEvent: true));
            }
        }
    } = [];

    public Signal<int> OptionSelectedEvent { get; } = new();
    /// <summary>The selected button lights up, where it has an image for that.</summary>
    public bool HighlightSelectedButton { get; set; }
    public bool EnableClickOnSelectedButton { get; set; }
    public int CurrentSelection { get; set; }

    /// <summary>Too large a number means the last one.</summary>
    public void SetSelectionOption(int index) => OnOptionSelected(Math.Min(index, Buttons.Count - 1), invokeEvent: false);

    public virtual void OnOptionSelected(int index, bool invokeEvent)
    {
        CurrentSelection = index;
        if (invokeEvent) OptionSelectedEvent.Raise(index);
        for (int i = 0; i < Buttons.Count; i++)
        {
            Buttons[i].Interactable = EnableClickOnSelectedButton || i != index;
            if (Buttons[i].Node.Get<HighlightedImage>() is { } image) image.Highlighted = i == index && HighlightSelectedButton;
        }
    }
}

/*
 * Lays out one segment per text and marks the chosen one. OnOptionSelected repaints all segments
 * from the chosen index and UsableOptions. Setting that limit selects the current option again, so
 * that the new limit shows at once.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>One of two or three ways to see the same, 88 high.</summary>
public sealed class Choice : MultiSelectionList
{
    private static readonly SKColor Other = new(0xFFD9BE92), Unusable = new(0xFF8F7B63);

    private readonly Segment[] _options;

    public Choice(params string[] textIDs)
    {
        Node.Add(Artwork.Frame("choice"));
        Buttons = _options = [.. textIDs.Select((textID, i) => new Segment(textID, i, textIDs.Length, size: 32))];
        foreach (var option in _options) Node.AddChild(option);
        SetSelectionOption(0);
    }

    /// <summary>Those after so many are greyed, and cannot be chosen.</summary>
    public int UsableOptions
    {
        get;
        set
        {
            field = value;
            SetSelectionOption(CurrentSelection);
        }
    } = int.MaxValue;

    public Choice OnChange(Action<int> handler)
    {
        OptionSelectedEvent.Bind(handler);
        return this;
    }

    public override void OnOptionSelected(int index, bool invokeEvent)
    {
        base.OnOptionSelected(index, invokeEvent);
        for (int i = 0; i < _options.Length; i++)
        {
            _options[i].Look.Sprite = Artwork.Part("choice_on");
            _options[i].Look.Enabled = i == index;
            // The chosen one is tested first and stays cream even beyond the limit. With
            // UsableOptions at 2 of three and index 0, the colours are Cream, Other, Unusable.
            _options[i].Caption.Fill(20, 0, 20, 4).Color = i == index ? Caption.Cream : i < UsableOptions ? Other : Unusable;
            // This only takes away: an option that is already off stays off.
            _options[i].Interactable &= i < UsableOptions;
        }
    }
}

namespace VantorGames.Core.UI.Components;

/// <summary>A button whose label is set by the id of its text. One without a label ignores that.</summary>
public class TextButton : VantorButton
{
    public virtual string TextID
    {
        get => Text?.TextID ?? "";
        set => Text?.TextID = value;
    }
}

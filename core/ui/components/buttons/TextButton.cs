using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A plain button with a label.</summary>
public class TextButton : Button
{
    public LocaText? Text => field ??= Node.GetBelow<LocaText>();

    public string TextID
    {
        get => Text?.TextID ?? "";
        set
        {
            if (Text != null) Text.TextID = value;
        }
    }
}

/*
 * Turns one or several ids into the shown Text by way of LocaProvider. Setting TextID or values
 * localizes at once, while Selections, Settings, Separator and the flags are only stored. Set
 * those first, or call Localize afterwards.
 */
using VantorGames.Core.Loca;

namespace VantorGames.Core.UI.Components;

/// <summary>A text field that shows the text of an id in the current language, with its values filled in.</summary>
public class LocaText : VantorText
{
    private const char Comma = ',';

    /// <summary>Several ids stand with commas between them.</summary>
    public string TextID
    {
        get;
        set
        {
            field = value ?? "";
            if (field.Length == 0) Text = "";
            else Localize();
        }
    } = "";

    /// <summary>Stands between the texts of several ids.</summary>
    public string Separator { get; set; } = " ";
    public bool NoBreaks { get; set; }
    public bool OnlyFirstPart { get; set; }
    /// <summary>The values of each id.</summary>
    public string[][]? Values { get; set; }
    public IndexSelection[]? Selections { get; set; }
    public LocaSettings? Settings { get; set; }

    public Func<string, string>? PreProcess
    {
        get => Settings?.PreProcess;
        set => Settings = (Settings ?? new()) with { PreProcess = value };
    }

    public Func<string, string>? PostProcess
    {
        get => Settings?.PostProcess;
        // The copy leaves a shared settings object as it was. Once Settings exists, NoBreaks and
        // OnlyFirstPart no longer count.
        set => Settings = (Settings ?? new()) with { PostProcess = value };
    }

    public void SetTextIDs(params string[] textIDs) => TextID = string.Join(Comma, textIDs);

    public void SetValues(params string[] values) => SetValues([values]);

    public void SetValues(string[][] values)
    {
        Values = values;
        Localize();
    }

    public void SetValue(int index, string value)
    {
        if (Values is not [var first, ..] || index < 0 || index >= first.Length) return;
        // This writes into the array that the caller handed over, and only into the values of the
        // first id.
        first[index] = value;
        Localize();
    }

    public void SetIndexSelection(IndexSelection selection) => Selections = [selection];
    public void RemoveIndexSelection() => Selections = null;
    public void RemoveValues() => Values = null;

    public void Localize()
    {
        // Without an id the Text stays as it is, so one that was set directly survives OnStarted.
        if (TextID.Length == 0) return;
        var settings = Settings ?? (NoBreaks ? LocaSettings.NoBreaks : OnlyFirstPart ? LocaSettings.FirstPart : LocaSettings.None);
        if (TextID.Contains(Comma)) Text = LocaProvider.Localize(TextID.Split(Comma), settings, Separator, Selections, Values);
        else if (Values is not [var values]) Text = LocaProvider.Localize(TextID, settings);
        else Text = LocaProvider.Localize(TextID, settings, Selections is [var selection, ..] ? selection : IndexSelection.All, values);
    }

    protected override void OnStarted() => Localize();
}

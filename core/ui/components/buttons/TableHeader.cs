using VantorGames.Core.Loca;

namespace VantorGames.Core.UI.Components;

/// <summary>The titles of a table's columns, cut from one translated line: each begins where the line sets a new column.</summary>
public sealed class TableHeader(string textID, params VantorText[] headerTexts) : Component
{
    private const string Column = "<pos=";

    protected override void OnShown()
    {
        string[] titles = LocaProvider.Localize(textID).Split(Column, StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < Math.Min(titles.Length, headerTexts.Length); i++) headerTexts[i].Text = titles[i][(titles[i].IndexOf('>') + 1)..];
    }
}

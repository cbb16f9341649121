using System.Text.RegularExpressions;
using Group = VantorGames.Engine.Drawing.Group;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The description of an item, set for a page: its picture and name, a row for each number, and the rest as running text.</summary>
internal sealed partial class ItemSheet : Column
{
    private const float PictureSize = 116, RowHeight = 42, TextSize = 34, Inset = 16;
    // From the right edge of a row to the end of the item's number, the worn item's, and the difference.
    private static readonly float[] ComparedEnds = [300, 160, Inset];

    private readonly Group _picture = new Group().Sized(PictureSize, PictureSize);
    private readonly Label _place = new("", Sizes.Body) { Role = Role.Quiet };
    private readonly Caption _name = new Caption("", Sizes.Ribbon) { Wraps = true }.ToLeft();
    private readonly Column _lines = new Column().Apart(0);
    private readonly Scroller _scroller;

    /// <param name="corner">Stands at the end of the title.</param>
    public ItemSheet(Component? corner = null)
    {
        var title = new Line(_picture, new Column(_place, _name).Apart(0).Grows()).Apart(Gap.Group);
        if (corner != null) title.With(corner);
        this.With(title, _scroller = new Scroller(_lines));
    }

    /// <param name="info">As <see cref="ItemToolTipHelper.GetItemInfo"/> writes it, beginning with the name.</param>
    /// <param name="isCompared">The numbers leave room for the columns of a comparison.</param>
    public void Show(string place, Item item, string info, bool isCompared)
    {
        string[] lines = info.Replace("<br>", "\n").Split('\n');
        _picture.Node.DestroyChildren();
        _picture.With(new ItemView(item, PictureSize));
        (_place.Text, _place.Shown, _name.Text) = (place, place.Length > 0, lines[0].RemoveTags());
        _name.Color = item.IsEpic || item.IsLegendary ? Dye.Pale(Rarity.Of(item)) : Caption.Cream;
        _lines.Node.DestroyChildren();
        foreach (string line in lines.Skip(1).Where(line => line.RemoveTags().Trim().Length > 0))
        {
            string[] cells = ColumnEnd().Split(line);
            if (cells.Length == 1) _lines.With(new Paragraph { Text = line, Margins = new(Inset, 4, Inset, 0) });
            else _lines.With(cells[0].Length > 0 ? Row(cells, isCompared) : Heading(cells[1]));
        }
        _scroller.ScrollToTop();
    }

    private static Image Row(string[] cells, bool isCompared)
    {
        var row = Artwork.Frame("row").High(RowHeight).With(new Label("", TextSize) { Text = cells[0] }.Fill(Inset, 0, Inset, 0));
        foreach (var (cell, end) in cells.Skip(1).Zip(isCompared ? ComparedEnds : [Inset]))
            row.With(new Label("", TextSize) { Text = cell }.ToRight().Fill(Inset, 0, end, 0));
        return row;
    }

    /// <summary>Says whose the second number is.</summary>
    private static Group Heading(string text) =>
        new Group().High(30).With(new Note { Text = text }.ToRight().Fill(Inset, 0, ComparedEnds[1], 0));

    [GeneratedRegex(@"<end=\d+>")]
    private static partial Regex ColumnEnd();
}

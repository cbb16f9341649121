/*
 * Creates the labels of a ranking row and lays them out in the columns of RankColumns, scaled to
 * the width of the row. PlaceColumns runs on a resize and at the end of Write, because the signs
 * beside the name can change with the entry. PlaceSigns lets a subclass take room from the name's
 * column before name and detail share the rest.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class ARankView<T>
{
    private readonly Label _rank = new("", TextSize), _name = new("", TextSize);
    private readonly Label _detail = new("", ScreenManager.IsPortrait ? 30 : Sizes.Note);
    private readonly Label _number = new Label("", TextSize).ToRight(), _honor = new Label("", TextSize).ToRight();

    protected ARankView() : base(RankColumns.RowHeight - RowGap) => this.With(_rank, _name, _detail, _number, _honor);

    protected static SKColorF DefaultColor => Roles.OnWood[Role.Text];
    protected static SKColorF OwnColor => Roles.OnWood[Role.Link];
    protected static SKColorF HasAttackedColor => Roles.OnWood[Role.Disabled];
    protected static float InnerHeight => RankColumns.RowHeight - RowGap - 2;

    private static SKColorF OwnGuildColor => Roles.OnWood[Role.Good];
    private static float TextSize => ScreenManager.IsPortrait ? 36 : 30;

    protected override void OnResized() => PlaceColumns();

    /// <summary>Puts signs at the ends of the name's column, and tells what they leave of it.</summary>
    protected virtual (float Left, float Width) PlaceSigns(float left, float width) => (left, width);

    private void PlaceColumns()
    {
        Put(_rank, RankColumns.Rank, RankColumns.Name);
        Put(_number, RankColumns.Number, RankColumns.Honour);
        Put(_honor, RankColumns.Honour, RankColumns.End);
        var column = RankColumns.Between(RankColumns.Name, RankColumns.Number, Rect.Width);
        var (left, width) = PlaceSigns(column.Left, column.Width);
        // The two boxes overlap a little: the name covers 0 to 0.58 of the inner height, the
        // detail 0.48 to 0.98.
        _name.At(left, 0, width, 0.58f * InnerHeight);
        _detail.At(left, 0.48f * InnerHeight, width, 0.5f * InnerHeight);
    }

    private void Put(Label text, float from, float to)
    {
        // At a row width of 852 the rank gets left 26 and width 136 - 26 - 10 = 100.
        var (left, width) = RankColumns.Between(from, to, Rect.Width);
        text.At(left, 0, width, InnerHeight);
    }
}

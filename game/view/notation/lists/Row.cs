namespace VantorGames.HarnockAndZindle.View;

/// <summary>A line in a list. The whole line is the button.</summary>
public abstract class Row : VantorListItem, IGround
{
    public const float RowGap = 4;

    /// <param name="height">62 for numbers, 82 to 90 in lists, 96 with two lines.</param>
    protected Row(float height) => Dress(this, height);

    public Roles Roles => Roles.OnWood;

    /// <summary>Gives the look of a row to an item that has another base.</summary>
    public static void Dress(VantorListItem item, float height)
    {
        var look = Artwork.Frame("row").Fill(0, 0, 0, RowGap);
        item.SelectedOverlay = Artwork.Frame("row_selected").Fill(0, 0, 0, RowGap).Hidden();
        item.With(look, item.SelectedOverlay);
        item.Button = item.Node.Add(new VantorButton
        {
            Target = look, Transition = Transition.SpriteSwap, Sprites = new StateSprites { Highlighted = Artwork.Part("row_hover") },
            NoChildDisabledState = true
        });
        var rect = item.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (new(0, 1), new(1, 1), new(0.5f, 1), new(0, height + RowGap));
    }
}

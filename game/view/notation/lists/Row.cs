namespace VantorGames.HarnockAndZindle.View;

/// <summary>A line in a list. The whole line is the button.</summary>
public abstract class Row : VantorListItem, IGround
{
    public const float RowGap = 4;

    /// <param name="height">62 for numbers, 82 to 90 in lists, 96 with two lines.</param>
    protected Row(float height)
    {
        var look = Artwork.Frame("row").Fill(0, 0, 0, RowGap);
        SelectedOverlay = Artwork.Frame("row_selected").Fill(0, 0, 0, RowGap).Hidden();
        this.With(look, SelectedOverlay);
        Button = Node.Add(new VantorButton
        {
            Target = look, Transition = Transition.SpriteSwap, Sprites = new StateSprites { Highlighted = Artwork.Part("row_hover") },
            NoChildDisabledState = true
        });
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot, Rect.SizeDelta) = (new(0, 1), new(1, 1), new(0.5f, 1), new(0, height + RowGap));
    }

    public Roles Roles => Roles.OnWood;
}

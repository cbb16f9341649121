namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// One line of running text, in the middle of its height. A long one uses its room, then shrinks a little, then ends in dots and
/// tells the whole in a tooltip.
/// </summary>
public class Label : LocaText
{
    public Label(string textID = "", float size = Sizes.Body)
    {
        (Size, MinSize, Wraps, EndsInDots, VerticalAlign) = (size, Sizes.Note, false, true, VerticalAlign.Middle);
        TextID = textID;
        Node.Add(new WholeText(this));
    }

    public Role Role
    {
        get; set
        {
            field = value;
            TakeColor();
        }
    }

    protected override void OnCreated() => TakeColor();

    private void TakeColor() => Color = (Node.GetAbove<IGround>()?.Roles ?? Roles.OnWood)[Role];
}

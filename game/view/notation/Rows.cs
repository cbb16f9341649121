namespace VantorGames.HarnockAndZindle.View;

/// <summary>A line in a list. The whole line is the button.</summary>
public abstract class Row : VantorListItem, IGround
{
    private const float Gap = 4;

    /// <param name="height">62 for numbers, 82 to 90 in lists, 96 with two lines.</param>
    protected Row(float height)
    {
        var look = Artwork.Frame("row").Fill(0, 0, 0, Gap);
        SelectedOverlay = Artwork.Frame("row_selected").Fill(0, 0, 0, Gap).Hidden();
        this.With(look, SelectedOverlay);
        Button = Node.Add(new VantorButton
        {
            Target = look, Transition = Transition.SpriteSwap, Sprites = new StateSprites { Highlighted = Artwork.Part("row_hover") }, NoChildDisabledState = true
        });
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot, Rect.SizeDelta) = (new(0, 1), new(1, 1), new(0.5f, 1), new(0, height + Gap));
    }

    public Roles Roles => Roles.OnWood;
}

/// <summary>Rows for any number of entries. Its scroll bar stands in the frame at its right.</summary>
public sealed class RowList<TRow> : VantorScrollList where TRow : Row, new()
{
    public RowList() : base(() => new TRow())
    {
        VerticalBar = new ScrollRail();
        BarVisibility = BarVisibility.WhenNeeded;
        Node.AddChild(VerticalBar);
    }

    /// <summary>Shows so many entries, and each of them when it comes into view.</summary>
    public void Show(int count, Action<TRow, int> show)
    {
        GetCount = () => count;
        GetData = index => index;
        UpdateItemAction = (index, row, _) => show((TRow)row, index);
        ForceUpdateList();
    }
}

/// <summary>Shows which part of something long is in view. It stands at the right edge, outside.</summary>
public sealed class ScrollRail : ScrollBar
{
    public ScrollRail() : base(Engine.Layout.Axis.Vertical, Artwork.Frame("scrollbar_thumb"))
    {
        Node.Add(Artwork.Frame("scrollbar"));
        Node.AddChild(Handle).Rect.Stretch();
        Transition = Transition.None;
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot) = (new(1, 0), new(1, 1), new(0, 0.5f));
        (Rect.SizeDelta, Rect.Position) = (new(28, 0), new(6, 0));
    }
}

/// <summary>A number of a hero with its sign and name, 62 high.</summary>
public sealed class NumberRow : Component, IGround
{
    private const float DifferenceWidth = 110;

    private readonly Label _value = new Label().ToRight(), _difference = new Label("", Sizes.Note).ToRight();
    private readonly Note _name;

    public NumberRow(Sign sign, string textID = "")
    {
        Node.Add(Artwork.Frame("row"));
        _name = new Note(textID);
        this.With(new Icon(sign, 44).At(12, 9), _name.Fill(64, 0, 18, 0), _value.Fill(64, 0, 18, 0), _difference.Fill(64, 0, 18, 0)).Sized(340, 62);
    }

    public Roles Roles => Roles.OnWood;

    public string Value
    {
        set
        {
            _value.Text = value;
            Place(_difference.Text.Length > 0 ? DifferenceWidth : 0);
        }
    }

    /// <summary>Against another hero or another thing: what is more is good.</summary>
    public void Compare(long difference)
    {
        (_difference.Text, _difference.Role) = (difference.ToString("+#,0;-#,0;0", LocaProvider.CurrentCultureInfo), difference < 0 ? Role.Bad : Role.Good);
        Place(DifferenceWidth);
    }

    /// <summary>The name gives way to the number.</summary>
    private void Place(float difference)
    {
        _value.Fill(64, 0, 18 + difference, 0);
        _name.Fill(64, 0, 26 + difference + _value.PreferredSize.X, 0);
    }
}

namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class BackpackPanel
{
    private const int Columns = 5, Rows = 4;
    private const float SlotSize = 146, Pitch = 176, Left = 50, Width = 948, Height = 912;
    /// <summary>Above the first row: with the name of the panel, and with only the rope.</summary>
    private const float Head = 126, Rim = 56;
    private const float WholeTop = 488, DrawerTop = 1032, TightRim = 46, TightPitch = 152, SpareBelowRows = 36;
    /// <summary>
    /// The drawer comes out from behind a board at the foot of the window. A shade lies on the rows while more are below. Where all rows have
    /// room, it hangs free.
    /// </summary>
    private const float FrontHeight = 36, ShadeHeight = 110, InnerFoot = 56, BelowDrawer = 40;

    private readonly Slot[] _slots = [.. Enumerable.Range(0, Columns * Rows).Select(_ => new Slot(SlotSize))];
    private readonly Group _title = new(), _grid = new();
    // Takes the place of the name where that has no room.
    private readonly Ribbon _ribbon = new("backpack_title");
    private readonly Note _places = new Note().ToRight();
    private readonly SlidablePanel _drawer;
    private readonly Icon _way = new(Sign.Next, 40);
    private readonly Group _front = new();
    private float _foot = StageGrid.Height, _pitch = Pitch, _pulledUp;
    private int _rowsInView = Rows;
    private readonly Image _shade = new(SpriteProvider.LinearGradientBottom) { Color = SKColors.Black };

    public BackpackPanel()
    {
        _drawer = Node.Add(new SlidablePanel(Pitch, Place));
        foreach (var slot in _slots) _grid.With(slot);
        this.With(new Panel(
            _title.Fill().With(new Caption("backpack_title").ToLeft().At(Left + 16, 52, 484, 50), _places.At(500, 56, 382, 44)),
            _grid.At(0, Head, Width, Rows * Pitch),
            _drawer.Rope.With(Artwork.Frame("rope").Fill(0, 4, 0, 4), Artwork.Frame("small").At(102, -6, 116, 60), _way.At(140, 4))
                .At(314, -4, 320, 48).Tip("backpack_rope")).Fill());
        this.With(_front.With(_shade.At(20, 0, Width - 40, ShadeHeight), new Board().At(-10, ShadeHeight, Width + 20, 140)));
        this.With(_ribbon.At((Width - 480) / 2, -54, 480, 104));
        Node.SetActive(false);
    }

    /// <summary>Where the panel hangs: whole, or as a drawer of which as many rows look out as have room.</summary>
    private void Place(float pulledUp)
    {
        _pulledUp = pulledUp;
        if (ShowRope) this.At(StageGrid.X(6), DrawerTop - pulledUp, Width, IsDrawerWhole ? HeightOf(_pitch) : Height);
        else this.OnColumns(6, 6, WholeRoom.Top + UnusedHeight, WholeRoom.Bottom);
        _front.Shown = ShowRope && !IsDrawerWhole;
        _front.At(0, _foot - FrontHeight - ShadeHeight - DrawerTop + pulledUp);
        _shade.Color = SKColors.Black.WithAlpha((byte)(_drawer.Rope.Shown ? Math.Max(0, 190 * (1 - pulledUp / Pitch)) : 0));
        _way.Rect.Turn = pulledUp > 0 ? -90 : 90;
    }

    /// <summary>A small backpack is as high as its rows. It hangs low, and the room above it is seen.</summary>
    private float UnusedHeight => RowCount < Rows && _title.Shown ? (Rows - RowCount) * Pitch + SpareBelowRows : 0;

    private (float Top, float Bottom) WholeRoom => ScreenManager.IsPortrait ? UprightRoom : (WholeTop, WholeTop + Height);

    /// <summary>The drawer has room for all its rows, and for its lower edge.</summary>
    private bool IsDrawerWhole => HeightOf(TightPitch) <= _foot - DrawerTop - BelowDrawer;

    private float HeightOf(float pitch) => Rim + (RowCount - 1) * pitch + SlotSize + InnerFoot;

    /// <summary>Where it has less room than it needs, the name hangs over the edge and the rows move together.</summary>
    private void ArrangeRows()
    {
        _foot = Math.Max(StageGrid.Height, Node.GetAbove<WindowFit>()?.Free.Bottom ?? 0);
        bool isTight = !ShowRope && WholeRoom.Bottom - WholeRoom.Top < Height;
        (_title.Shown, _ribbon.Shown) = (!ShowRope && !isTight, isTight);
        _grid.At(0, isTight ? TightRim : ShowRope ? Rim : Head);
        _pitch = isTight ? TightPitch : ShowRope ? FitRows() : Pitch;
        for (int i = 0; i < _slots.Length; i++)
        {
            _slots[i].At(Left + i % Columns * Pitch, i / Columns * _pitch);
            _slots[i].Shown = i < RowCount * Columns || ShowRope && !IsDrawerWhole;
        }
        Place(_pulledUp);
    }

    /// <summary>Returns how far apart the rows of the drawer are.</summary>
    private float FitRows()
    {
        float room = _foot - DrawerTop - Rim - SlotSize - (IsDrawerWhole ? InnerFoot + BelowDrawer : FrontHeight);
        _rowsInView = IsDrawerWhole ? RowCount : Math.Min(Rows, 1 + (int)(room / TightPitch));
        return Math.Min(Pitch, room / Math.Max(1, _rowsInView - 1));
    }
}

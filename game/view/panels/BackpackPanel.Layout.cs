namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class BackpackPanel
{
    private const int Columns = 5, Rows = 4;
    private const float SlotSize = 146, Pitch = 176, Left = 50, Width = 948, Height = 912;
    /// <summary>Above the first row: with the name of the panel, and with only the rope.</summary>
    private const float Head = 126, Rim = 56;
    private const float WholeTop = 488, DrawerTop = 1032, TightRim = 46, TightPitch = 152;

    private readonly Slot[] _slots = [.. Enumerable.Range(0, Columns * Rows).Select(_ => new Slot(SlotSize))];
    private readonly Group _title = new(), _grid = new();
    private readonly Note _places = new Note().ToRight();
    private readonly SlidablePanel _drawer;

    public BackpackPanel()
    {
        _drawer = Node.Add(new SlidablePanel(Pitch, Place));
        foreach (var slot in _slots) _grid.With(slot);
        this.With(new Panel(
            _title.Fill().With(new Caption("backpack_title").ToLeft().At(Left + 16, 52, 484, 50), _places.At(500, 56, 382, 44)),
            _grid.At(0, Head, Width, Rows * Pitch),
            _drawer.Rope.With(Artwork.Frame("rope").Fill()).At(394, -2, 160, 44).Tip("backpack_rope")).Fill());
        Node.SetActive(false);
    }

    /// <summary>Where the panel hangs: whole, or as a drawer at the foot of which two rows look out.</summary>
    private void Place(float pulledUp)
    {
        if (ShowRope) this.At(StageGrid.X(6), DrawerTop - pulledUp, Width, Height);
        else this.OnColumns(6, 6, WholeRoom.Top, WholeRoom.Bottom);
    }

    private (float Top, float Bottom) WholeRoom => ScreenManager.IsPortrait ? UprightRoom : (WholeTop, WholeTop + Height);

    /// <summary>Where it has less room than it needs, the name goes and the rows move together.</summary>
    private void ArrangeRows()
    {
        bool isTight = !ShowRope && WholeRoom.Bottom - WholeRoom.Top < Height;
        _title.Shown = !ShowRope && !isTight;
        _grid.At(0, isTight ? TightRim : ShowRope ? Rim : Head);
        for (int i = 0; i < _slots.Length; i++) _slots[i].At(Left + i % Columns * Pitch, i / Columns * (isTight ? TightPitch : Pitch));
        Place(0);
    }
}

namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class BackpackPanel
{
    private const int Columns = 5, Rows = 4;
    private const float SlotSize = 146, Pitch = 176, Left = 50, Width = 948, Height = 912;
    /// <summary>Above the first row: with the name of the panel, and with only the rope.</summary>
    private const float Head = 126, Rim = 56;

    private readonly Slot[] _slots = [.. Enumerable.Range(0, Columns * Rows).Select(_ => new Slot(SlotSize))];
    private readonly Group _title = new(), _grid = new();
    private readonly Note _places = new Note().ToRight();
    private readonly VantorButton _rope = new() { Transition = Transition.None };

    public BackpackPanel()
    {
        for (int i = 0; i < _slots.Length; i++) _grid.Node.AddChild(_slots[i].At(Left + i % Columns * Pitch, i / Columns * Pitch));
        this.With(new Panel(
            _title.Fill().With(new Caption("backpack_title").ToLeft().At(Left, 50, 500, 50), _places.At(500, 54, 398, 44)),
            _grid.At(0, Head, Width, Rows * Pitch),
            _rope.With(Artwork.Frame("rope").Fill()).At(394, -2, 160, 44).Tip("backpack_rope").OnClick(PullRope)).Fill());
        Node.SetActive(false);
    }

    /// <summary>Where the panel hangs: whole, or as a drawer at the foot of which two rows look out.</summary>
    private void Place(float top) => this.At(StageGrid.X(6), top, Width, Height);
}

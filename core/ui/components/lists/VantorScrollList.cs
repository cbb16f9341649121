using VantorGames.Engine.Layout;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A list of any length. A few rows more than can be seen take turns in showing its entries.</summary>
public partial class VantorScrollList : VantorScrollRect, IFrameStep
{
    public const int ExtraItems = 4;
    /// <summary>The list may move by so many rows before another row is needed.</summary>
    public const int UpdateDelta = 2;

    private const int NothingRendered = -1000;

    private readonly List<VantorListItem> _items = [];
    private int _renderedTopIndex = NothingRendered;
    private float _renderedOffset = -1;

    public VantorScrollList(Func<VantorListItem> listItemTemplate) : this(listItemTemplate, new Node { Name = "rows" }) { }

    private VantorScrollList(Func<VantorListItem> listItemTemplate, Node rows) : base(new Node(rows) { Name = "view" }, rows)
    {
        ListItemTemplate = listItemTemplate;
        Node.AddChild(Viewport);
        Viewport.Add(new Mask());
        Viewport.Rect.Stretch();
        rows.Rect.Stretch();
        (rows.Rect.AnchorMin, rows.Rect.Pivot) = (new(0, 1), new(0, 1));
    }

    /// <summary>Makes a row; its height is that of all rows.</summary>
    public Func<VantorListItem> ListItemTemplate { get; }
    /// <summary>Shows an entry on a row. Without it nothing can be shown.</summary>
    public Action<int, VantorListItem, object?>? UpdateItemAction { get; set; }
    /// <summary>Where the entries come from when there is no <see cref="Data"/>.</summary>
    public Func<int, object?>? GetData { get; set; }
    public Func<int>? GetCount { get; set; }
    /// <summary>The top of an entry, in lists whose rows differ in height.</summary>
    public Func<int, float>? GetY { get; set; }
    public Func<float>? GetListHeight { get; set; }
    /// <summary>New rows lie behind the others.</summary>
    public bool AddItemsAsFirstSibling { get; set; }
    /// <summary>Missing entries have their rows too.</summary>
    public bool RenderNullEntries { get; set; }
    /// <summary>A scroll bar that is always there has no handle while everything fits.</summary>
    public bool HideScrollbarHandle { get; set; }

    public IReadOnlyList<object?>? Data
    {
        get;
        set
        {
            field = value;
            Invalidate();
        }
    }

    public int ItemCount => Data?.Count ?? GetCount?.Invoke() ?? 0;

    public float ItemHeight
    {
        get
        {
            if (_items.Count == 0) AddRow();
            return _items[0].Rect.SizeDelta.Y;
        }
    }

    /// <summary>Shows all entries anew, at once or in the next frame.</summary>
    public void ForceUpdateList(bool immediate = false)
    {
        Invalidate();
        if (immediate) UpdateContent();
    }

    public void Frame() => UpdateContent();

    public override void LateFrame()
    {
        UpdateContent();
        ReportSelection();
        base.LateFrame();
        ScrollToRequest();
        UpdateContent();
    }

    protected override void OnStarted() => WheelSensitivity = ItemHeight;

    protected override void OnResized() => Invalidate();

    private float ViewHeight => Viewport.Rect.Height;
    private float Offset => Math.Max(0, Content.Rect.Position.Y);

    private void Invalidate() => (_renderedTopIndex, _renderedOffset) = (NothingRendered, -1);

    private void UpdateContent()
    {
        if (Offset == _renderedOffset) return;
        if (Vertical) Content.Rect.Height = GetListHeight?.Invoke() ?? ItemHeight * ItemCount;
        _renderedOffset = Offset;
        UpdateList();
        UpdateHandle(VerticalBar, Vertical, Axis.Vertical);
        UpdateHandle(HorizontalBar, Horizontal, Axis.Horizontal);
    }

    private void UpdateHandle(ScrollBar? bar, bool scrolls, Axis axis)
    {
        if (bar == null || !scrolls || !HideScrollbarHandle || BarVisibility != BarVisibility.Permanent) return;
        bar.Handle.SetActive(Content.Rect.Size.Along(axis) > Viewport.Rect.Size.Along(axis));
    }
}

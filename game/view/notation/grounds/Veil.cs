namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Darkens what lies behind a dialog and keeps the pointer from it. Where several lie over each other only the topmost darkens, so that the
/// game stays in sight.
/// </summary>
public sealed class Veil : Component, IFitsWindow
{
    private readonly Image _picture;
    private Node? _root;

    public Veil()
    {
        _picture = Node.Add(new Image { IsPlate = true, TakesHits = true });
        Node.Add(new Underlay());
    }

    /// <summary>A question covers the whole window; with the dialog of a scene the cabinet stays in use.</summary>
    public bool SparesCabinet { get; set; }

    public static SKColor Color(float strength) => new SKColor(0x1A, 0x0E, 0x18).WithAlpha((byte)(255 * strength));

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    protected override void OnShown()
    {
        _root = Node.Scene!.Root;
        DarkenTopmost(_root.GetAllBelow<Veil>());
    }

    protected override void OnHidden() => DarkenTopmost(_root!.GetAllBelow<Veil>().Where(veil => veil != this));

    public void Fit(WindowFit window)
    {
        var area = WindowFit.SeenBy(this, SparesCabinet ? window.Free : window.Whole);
        Rect.PlaceAt(area.Left, area.Top, area.Width, area.Height);
    }

    private static void DarkenTopmost(IEnumerable<Veil> veils)
    {
        bool isSceneDark = false, isCabinetDark = false;
        foreach (var veil in veils.Reverse())
        {
            bool isNeeded = !isSceneDark || !isCabinetDark && !veil.SparesCabinet;
            veil._picture.Color = Color(!isNeeded ? 0 : veil.SparesCabinet ? 0.42f : 0.55f);
            (isSceneDark, isCabinetDark) = (true, isCabinetDark || !veil.SparesCabinet);
        }
    }
}

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Darkens what lies behind a dialog and keeps the pointer from it.</summary>
public sealed class Veil : Component, IFitsWindow
{
    private readonly Image _picture;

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
        _picture.Color = Color(SparesCabinet ? 0.42f : 0.55f);
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    public void Fit(WindowFit window)
    {
        var area = WindowFit.SeenBy(this, SparesCabinet ? window.Free : window.Whole);
        Rect.PlaceAt(area.Left, area.Top, area.Width, area.Height);
    }
}

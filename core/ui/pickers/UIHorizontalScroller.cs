using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Components;

/// <summary>Slides something slowly to the side, once or to and fro. Only the gallery uses it.</summary>
public sealed class UIHorizontalScroller : Component, IFrameStep
{
    private float _offset;

    public LayoutRect? Target { get; set; }
    public float MinX { get; set; } = -1242;
    public float MaxX { get; set; }
    /// <summary>Seconds for the whole way.</summary>
    public float ScrollDuration { get; set; } = 30;
    /// <summary>From <see cref="MinX"/> to <see cref="MaxX"/>.</summary>
    public bool MinToMax { get; set; }
    public bool PingPong { get; set; }

    public float Offset
    {
        get => _offset;
        set
        {
            _offset = value;
            Frame();
        }
    }

    public void Frame()
    {
        float step = (MaxX - MinX) / ScrollDuration * Clock.SmoothDelta;
        _offset = Math.Clamp(_offset + (MinToMax ? step : -step), MinX, MaxX);
        if (PingPong && _offset == (MinToMax ? MaxX : MinX)) MinToMax = !MinToMax;
        var rect = Target ?? Rect;
        rect.Position = rect.Position with { X = _offset };
    }

    protected override void OnShown() => Offset = MinToMax ? MinX : MaxX;
}

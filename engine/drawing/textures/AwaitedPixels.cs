namespace VantorGames.Engine.Drawing;

/// <summary>The pixels that a picture has asked for and not got yet. What needs them is drawn anew when they come.</summary>
internal sealed class AwaitedPixels
{
    private readonly record struct Order(Task Work, Node For, bool LeavesGap);

    private readonly List<Order> _orders = [];

    public bool IsEmpty => _orders.Count == 0;

    /// <summary>Something could not be drawn at all, not even coarsely.</summary>
    public bool HasGap => _orders.Exists(static order => order.LeavesGap);

    /// <summary>The best pixels that the texture has now, if any.</summary>
    /// <param name="detail">Pixels of the picture for one of the texture.</param>
    public SKImage? Look(Texture texture, float detail, Node user)
    {
        // Asked in this order, pixels that come in between are drawn twice and never missed.
        var work = texture.Improve(detail);
        var pixels = texture.Look();
        if (work != null && !_orders.Contains(new(work, user, pixels == null))) _orders.Add(new(work, user, pixels == null));
        return pixels;
    }

    public void RedrawArrived()
    {
        for (int i = _orders.Count - 1; i >= 0; i--)
        {
            if (!_orders[i].Work.IsCompleted) continue;
            _orders[i].For.Redraw();
            _orders.RemoveAt(i);
        }
    }

    public void WaitForAll()
    {
        foreach (var order in _orders) order.Work.Wait();
        RedrawArrived();
    }
}

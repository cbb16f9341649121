namespace VantorGames.Engine.Window;

/// <summary>
/// Gives memory back to the system while the player does nothing. The runtime keeps what it has once needed, and a waiting game makes too
/// little garbage to bring about a collection.
/// </summary>
public sealed class IdleCollector
{
    private const double IdleSeconds = 2;
    private const long WorthBytes = 12 << 20;

    private long _allocatedThen;

    /// <summary>Stops the game for a frame or two, if enough has gathered.</summary>
    public void Collect(double idleSeconds = IdleSeconds)
    {
        if (idleSeconds < IdleSeconds || GC.GetTotalAllocatedBytes() - _allocatedThen < WorthBytes) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.Trim();
        _allocatedThen = GC.GetTotalAllocatedBytes();
    }
}

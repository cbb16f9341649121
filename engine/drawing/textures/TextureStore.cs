using System.Diagnostics;

namespace VantorGames.Engine.Drawing;

/// <summary>Keeps the pixels of lazy textures within a limit that grows with the window. What the scene shows always stays.</summary>
public sealed class TextureStore
{
    private const long Megabyte = 1 << 20;

    private static readonly long TidyTicks = Stopwatch.Frequency / 2, GraceTicks = Stopwatch.Frequency * 2;

    private readonly Lock _lock = new();
    private readonly HashSet<LazyTexture> _held = [];
    private readonly List<SKImage> _spent = [];
    private int _gameThread;
    private long _tidiedAt;

    /// <summary>Pixels of the window for one layout unit.</summary>
    public float Detail { get; internal set; } = 1;
    public long Bytes { get; private set; }
    /// <summary>How often the game has stood still for pixels.</summary>
    public int MadeOnGameThread { get; private set; }
    /// <summary>Room for the interface and a few screens.</summary>
    public long Limit => Megabyte * (Detail > 0.6f ? 144 : Detail > 0.51f ? 72 : 56);

    internal bool IsGameThread => Environment.CurrentManagedThreadId == _gameThread;

    /// <summary>Frees what has been replaced, and what was seen longest ago. Runs between two pictures, when no pixels are in use.</summary>
    internal void Tidy(Node scene)
    {
        _gameThread = Environment.CurrentManagedThreadId;
        long now = Stopwatch.GetTimestamp();
        if (now - _tidiedAt < TidyTicks) return;
        _tidiedAt = now;
        if (Bytes > Limit) Free(scene, Limit * 7 / 8, seenBefore: now - GraceTicks);
        else DisposeSpent();
    }

    /// <summary>Frees what the scene does not show, until no more than so many bytes are left.</summary>
    public void FreeUnseen(Node scene, long goal = 0) => Free(scene, goal, seenBefore: Stopwatch.GetTimestamp());

    /// <summary>The game has ended.</summary>
    internal void FreeAll()
    {
        LazyTexture[] all;
        lock (_lock) all = [.. _held];
        foreach (var texture in all) texture.TryForget();
        DisposeSpent();
    }

    internal void Note(LazyTexture texture, long bytesBefore, SKImage? spent)
    {
        lock (_lock)
        {
            Bytes += texture.Bytes - bytesBefore;
            if (spent != null) _spent.Add(spent);
            if (texture.IsReady) _held.Add(texture);
            else _held.Remove(texture);
            if (texture.IsReady && IsGameThread) MadeOnGameThread++;
        }
    }

    internal void Release(LazyTexture texture)
    {
        texture.TryForget();
        if (IsGameThread) DisposeSpent();
    }

    private static void TouchShown(Node node)
    {
        var (components, children) = (node.Components, node.Children);
        for (int i = 0; i < components.Count; i++)
        {
            var texture = components[i] switch
            {
                Image image => image.ShownSprite?.Texture,
                RawImage image => image.Texture,
                Mask mask => mask.Sprite?.Texture,
                _ => null
            };
            texture?.Touch();
        }
        for (int i = 0; i < children.Count; i++)
            if (children[i].ActiveSelf) TouchShown(children[i]);
    }

    private void Free(Node scene, long goal, long seenBefore)
    {
        TouchShown(scene);
        while (Bytes > goal)
            if (Oldest(seenBefore)?.TryForget() != true) break;
        DisposeSpent();
    }

    private LazyTexture? Oldest(long seenBefore)
    {
        LazyTexture? oldest = null;
        lock (_lock)
            foreach (var texture in _held)
                if (!texture.IsKept && texture.LastSeen < (oldest?.LastSeen ?? seenBefore)) oldest = texture;
        return oldest;
    }

    private void DisposeSpent()
    {
        lock (_lock)
        {
            foreach (var image in _spent) image.Dispose();
            _spent.Clear();
        }
    }
}

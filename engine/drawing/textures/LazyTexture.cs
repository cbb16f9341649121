using System.Diagnostics;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// A texture whose pixels come and go. They are made beside the game, no finer than the window shows them, and the store takes them back
/// when nobody has looked for long. Its width and height stay the same whatever pixels it holds.
/// </summary>
public abstract class LazyTexture(string name, TextureStore store) : Texture(name)
{
    private const int MostShrink = 4;
    // Small pictures are often drawn larger than they are, and cost little.
    private const int SmallArea = 256 * 256;
    private const float UnseenStretch = 1.02f;

    private readonly Lock _making = new();
    private volatile Held? _held;
    private volatile bool _isLent, _isBroken;
    private Task? _order;

    private sealed record Held(SKImage Image, int Shrink);

    /// <summary>It is needed all the time, so it keeps its pixels.</summary>
    public bool IsKept { get; init; }
    /// <summary>It never has more than half its pixels in each direction.</summary>
    public bool IsReduced { get; init; }
    /// <summary>It is made at its full size in any window, as it was asked for in the pixels that are needed.</summary>
    public bool IsExact { get; init; }
    public override bool IsReady => _held != null;

    public override SKImage Image
    {
        get
        {
            _isLent = true;
            return Fetch(ShrinkFor(1));
        }
    }

    /// <summary>A timestamp of the stopwatch.</summary>
    internal long LastSeen { get; private set; }
    internal long Bytes => _held?.Image.Info.BytesSize64 ?? 0;

    public override void Prepare()
    {
        if (store.IsGameThread) Order(ShrinkFor(store.Detail));
        else Fetch(ShrinkFor(store.Detail));
    }

    public override T Read<T>(Func<SKImage, T> read)
    {
        // Only the game's thread disposes pixels, so it need not wait for finer ones that are being made.
        if (store.IsGameThread) return read(Look() ?? Fetch(ShrinkFor(store.Detail)));
        lock (_making) return read(Fetch(ShrinkFor(store.Detail)));
    }

    public override void Dispose()
    {
        store.Release(this);
        base.Dispose();
    }

    /// <summary>The picture with its width and height divided by 1, 2 or 4. Runs on any thread.</summary>
    protected abstract SKImage Make(int shrink);

    internal override SKImage? Look()
    {
        Touch();
        return _held?.Image;
    }

    internal override SKImage Await(float detail = 0) => Fetch(ShrinkFor(Math.Max(detail, store.Detail)));

    internal override Task? Improve(float detail) => Order(ShrinkFor(_held == null ? Math.Max(detail, store.Detail) : detail));

    internal override void Touch() => LastSeen = Stopwatch.GetTimestamp();

    /// <summary>Gives up its pixels, unless they are being made or read just now.</summary>
    internal bool TryForget()
    {
        if (!_making.TryEnter()) return false;
        Replace(null);
        _making.Exit();
        return true;
    }

    /// <summary>Drawing samples the next finer halving of a picture anyway, so finer pixels than these would never be seen.</summary>
    private int ShrinkFor(float detail)
    {
        int shrink = IsReduced ? 2 : 1;
        if (IsExact || Width * Height <= SmallArea) return shrink;
        while (shrink < MostShrink && detail * shrink * 2 <= UnseenStretch) shrink *= 2;
        return shrink;
    }

    private Task? Order(int shrink)
    {
        if (_isBroken || _held?.Shrink <= shrink) return null;
        return _order is { IsCompleted: false } ? _order : _order = Start(shrink);
    }

    private Task Start(int shrink) => Task.Run(() =>
    {
        try
        {
            Fetch(shrink);
        }
        catch (Exception error)
        {
            _isBroken = true;
            Faults.Report(error);
        }
    });

    private SKImage Fetch(int shrink)
    {
        Touch();
        if (_held is { } ready && ready.Shrink <= shrink) return ready.Image;
        lock (_making)
        {
            if (_held is { } meanwhile && meanwhile.Shrink <= shrink) return meanwhile.Image;
            var made = new Held(Make(shrink), shrink);
            Touch();
            Replace(made);
            return made.Image;
        }
    }

    private void Replace(Held? next)
    {
        var last = _held;
        _held = next;
        // Whoever has asked for the image itself may still hold it; the collector frees that one.
        store.Note(this, last?.Image.Info.BytesSize64 ?? 0, spent: _isLent ? null : last?.Image);
    }
}

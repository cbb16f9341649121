namespace VantorGames.Core.UI.Animations;

/// <summary>
/// Changes and calls, each at its time, played as one. It can be played again; every change begins where things are then.
/// </summary>
public sealed class Sequence
{
    /// <summary>What happens between two times. <c>Begin</c> looks at how things are and tells how they change from 0 to 1.</summary>
    private sealed record Part(float From, float To, Func<float, float> Curve, Func<Action<float>> Begin)
    {
        public Action<float>? Show { get; set; }
        public bool IsOver { get; set; }
    }

    private readonly List<Part> _parts = [];
    private Routine? _routine;
    private float _now;

    /// <summary>1 is the speed that it was made for.</summary>
    public float TimeScale { get; set; } = 1;
    public float Length { get; private set; }
    /// <summary>Not before it was started, nor after its end, nor when its owner was hidden meanwhile.</summary>
    public bool IsPlaying => _routine is { IsRunning: true };
    /// <summary>For a routine that goes on when it is over.</summary>
    public Wait End => Engine.Scene.Wait.Until(() => !IsPlaying);

    public Sequence Call(float at, Action action) => Add(at, at, Ease.Linear, () => _ => action());

    /// <summary>From the value that is there when its time comes to another one.</summary>
    public Sequence Change(float from, float to, Func<float, float> ease, Func<float> get, Action<float> set, float goal) => Add(from, to, ease, () =>
    {
        float start = get();
        return passed => set(start + (goal - start) * passed);
    });

    public Sequence Change(float from, float to, Func<float, float> ease, Func<Vector2> get, Action<Vector2> set, Vector2 goal) =>
        Add(from, to, ease, () =>
    {
        var start = get();
        return passed => set(Vector2.Lerp(start, goal, passed));
    });

    /// <summary>Any change; <paramref name="show"/> gets 0 to 1.</summary>
    public Sequence Change(float from, float to, Func<float, float> ease, Action<float> show) => Add(from, to, ease, () => show);

    /// <summary>Nothing happens until then.</summary>
    public Sequence Wait(float until)
    {
        Length = Math.Max(Length, until);
        return this;
    }

    /// <summary>Plays it from its beginning, as long as the owner is shown.</summary>
    public void Play(Component owner)
    {
        _routine?.Stop();
        _now = 0;
        foreach (var part in _parts) (part.Show, part.IsOver) = (null, false);
        _routine = owner.Run(Steps());
    }

    /// <summary>Leaves everything as it is.</summary>
    public void Stop() => _routine?.Stop();

    /// <summary>Jumps to the end; all that was still to happen happens now.</summary>
    public void Complete()
    {
        if (!IsPlaying) return;
        _routine!.Stop();
        ShowAt(Length);
    }

    private IEnumerator<Wait> Steps()
    {
        var clock = GameLoop.Current.Clock;
        for (ShowAt(0); _now < Length; ShowAt(Math.Min(Length, _now + clock.Delta * TimeScale))) yield return Engine.Scene.Wait.Frame;
    }

    private Sequence Add(float from, float to, Func<float, float> ease, Func<Action<float>> begin)
    {
        _parts.Add(new(from, to, ease, begin));
        return Wait(to);
    }

    private void ShowAt(float time)
    {
        _now = time;
        foreach (var part in _parts)
        {
            if (part.IsOver || time < part.From) continue;
            part.IsOver = time >= part.To;
            (part.Show ??= part.Begin())(part.IsOver ? 1 : part.Curve((time - part.From) / (part.To - part.From)));
        }
    }
}

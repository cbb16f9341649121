namespace VantorGames.Core.UI.Components;

/// <summary>Shows one of several things at a time, one after the other. Those that are switched off are left out. Only the gallery uses it.</summary>
public sealed class CanvasGroupCycle(params Group[] groups) : Component, IFrameStep
{
    private int _current = -1;
    private double _shownSince;

    /// <summary>Seconds that each is there.</summary>
    public float SwitchRate { get; set; } = 2;
    /// <summary>Seconds in which it appears, and vanishes.</summary>
    public float FadeSpeed { get; set; } = 0.2f;

    public void Frame()
    {
        if (_current < 0 || !IsThere(_current)) SwitchTo(FindNext());
        if (_current < 0) return;
        var group = groups[_current];
        float step = Clock.Delta / FadeSpeed;
        if (Clock.GameTime - _shownSince < SwitchRate) group.Alpha = Math.Min(1, group.Alpha + step);
        else if (FindNext() == _current) _shownSince = Clock.GameTime;
        else
        {
            group.Alpha = Math.Max(0, group.Alpha - step);
            if (group.Alpha == 0) SwitchTo(FindNext());
        }
    }

    protected override void OnShown()
    {
        _current = -1;
        SwitchTo(FindNext());
        if (_current >= 0) groups[_current].Alpha = 1;
    }

    private bool IsThere(int index) => groups[index] is { IsGone: false, Node.ActiveSelf: true };

    private int FindNext()
    {
        for (int step = 1; step <= groups.Length; step++)
            if ((_current + step + groups.Length) % groups.Length is var next && IsThere(next)) return next;
        return _current;
    }

    private void SwitchTo(int index)
    {
        if (index == _current) return;
        foreach (var group in groups)
            if (!group.IsGone) group.Alpha = 0;
        (_current, _shownSince) = (index, Clock.GameTime);
    }
}

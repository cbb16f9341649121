namespace VantorGames.HarnockAndZindle.View;

/// <summary>Lies over a face and shuts its eyes now and then.</summary>
internal sealed class Eyelids : Component, IFrameStep
{
    private const double Every = 4.1, Seconds = 0.14;

    private readonly HeroPicture _head, _shut = new();

    public Eyelids(HeroPicture head)
    {
        _head = head;
        this.With(_shut.Fill());
    }

    public void Frame()
    {
        bool areShut = Clock.RealTime % Every < Seconds && _head is { Enabled: true, IsUpToDate: true } && _shut.IsUpToDate;
        _shut.Tint = areShut ? SKColors.White : SKColors.Transparent;
    }

    /// <summary>The face has changed.</summary>
    public void Follow() => _shut.Subject = _head.Subject.StartsWith("bust/", StringComparison.Ordinal) ? _head.Subject + "+shut" : "";
}

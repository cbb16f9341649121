namespace VantorGames.Core.UI.Animations;

/// <summary>The clips of an element. A trigger starts one; between them it rests in <see cref="Idle"/>.</summary>
public class Animator : Component
{
    public const string Idle = "Idle", Stop = "Stop";

    private readonly Dictionary<string, Sequence> _clips = [];
    private Sequence? _playing;
    private string _state = Idle;

    /// <summary>The trigger of the clip that plays, or <see cref="Idle"/>.</summary>
    public string State => _playing is { IsPlaying: true } ? _state : Idle;

    /// <summary>Holds for the clip that plays, too.</summary>
    public float Speed
    {
        get;
        set
        {
            field = value;
            _playing?.TimeScale = value;
        }
    } = 1;

    public Animator With(string trigger, Sequence clip)
    {
        _clips[trigger] = clip;
        return this;
    }

    /// <summary>A clip that does not exist is over at once. "Stop" ends the one that plays where it is.</summary>
    public virtual void SetTrigger(string trigger)
    {
        _playing?.Stop();
        (_state, _playing) = (trigger, _clips.GetValueOrDefault(trigger));
        if (_playing == null) return;
        _playing.TimeScale = Speed;
        _playing.Play(this);
    }
}

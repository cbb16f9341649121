namespace VantorGames.Engine.Sound;

/// <summary>A place that sounds come from: it holds one clip of its own, and plays any others once over it.</summary>
public sealed class SoundSource(SoundMixer mixer)
{
    private Voice? _own;

    /// <summary>The clip that <see cref="Play"/> plays. Another one ends the last.</summary>
    public SoundClip? Clip
    {
        get;
        set
        {
            if (field == value) return;
            Stop();
            field = value;
        }
    }

    public bool Loop { get; set; }
    /// <summary>For all that plays here, from 0 to 1.</summary>
    public float Volume { get; set; } = 1;
    /// <summary>Speed and height of all that plays here: 2 is an octave up.</summary>
    public float Pitch { get; set; } = 1;
    public bool IsPlaying => mixer.Plays(this);
    public bool IsPaused { get; private set; }

    /// <summary>Switching it off ends everything that plays here.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!value) mixer.End(this);
            IsPaused = false;
        }
    } = true;

    /// <summary>Where the clip is, in seconds.</summary>
    public float Time
    {
        get => _own == null ? 0 : (float)(_own.At / SoundClip.Rate);
        set
        {
            if (_own == null) return;
            bool plays = mixer.End(_own);
            _own = new Voice(this, Clip!, 1) { At = Math.Max(0, value) * SoundClip.Rate };
            if (plays) mixer.Start(_own);
        }
    }

    /// <summary>Plays the clip from its start.</summary>
    public void Play()
    {
        Stop();
        if (Clip != null && Enabled) mixer.Start(_own = new Voice(this, Clip, 1));
    }

    /// <summary>Plays a clip to its end, over whatever plays already.</summary>
    public void PlayOnce(SoundClip clip, float volume = 1)
    {
        if (Enabled) mixer.Start(new Voice(this, clip, volume));
    }

    public void Stop()
    {
        if (_own != null) mixer.End(_own);
        _own = null;
        IsPaused = false;
    }

    public void Pause()
    {
        if (_own != null && mixer.End(_own)) IsPaused = true;
    }

    /// <summary>Goes on where it was paused.</summary>
    public void Resume()
    {
        if (!IsPaused || _own == null) return;
        IsPaused = false;
        mixer.Start(_own);
    }

    internal bool Owns(Voice voice) => voice == _own;
}

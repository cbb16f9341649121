/*
 * Fetches a clip from the web, unpacks it in a task and then plays it frame by frame. Play does
 * nothing until Prepare has brought a clip. Frame moves the time on, asks for the picture that
 * belongs to it and raises Ended. Downloads and decoded pictures arrive later, so each is checked
 * against the present Address or clip, which Unload or another Prepare may have changed meanwhile.
 */
namespace VantorGames.Engine.Video;

/// <summary>
/// Brings a video from an address, and plays it into a texture. Pictures are decoded beside the game thread; late ones are left out.
/// </summary>
public sealed class VideoPlayer : Component, IFrameStep
{
    private const int LargestVideo = 128 << 20;

    private readonly SoundSource _sound = new(GameLoop.Current.Sound);
    private VideoClip? _clip;
    /// <summary>
    /// The picture last asked for, even if it proved damaged. Unload sets -1, which PictureAt never
    /// returns, so the first picture of the next clip is not taken for one already shown.
    /// </summary>
    private int _picture;
    private bool _isDecoding;
    private double _time;

    public event Action? Prepared;
    /// <summary>The video cannot be played, for this reason.</summary>
    public event Action<string>? Failed;
    public event Action? Ended;

    public PixelTexture Texture { get; } = new("video", 1, 1);
    public string Address { get; private set; } = "";
    public bool IsPrepared => _clip != null;
    public bool IsPlaying { get; private set; }
    public float Volume { get => _sound.Volume; set => _sound.Volume = value; }

    /// <summary>Where it is, in seconds.</summary>
    public double Time
    {
        get => _time;
        set
        {
            // There is no upper limit here: in a clip of 8 seconds, 9 makes Play start over at 0,
            // at once when playing, otherwise when Play is next called.
            _time = Math.Max(0, value);
            if (IsPlaying) Play();
        }
    }

    /// <summary>Ends with <see cref="Prepared"/> or <see cref="Failed"/>, unless another video is asked for before.</summary>
    public void Prepare(string address)
    {
        Unload();
        Address = address;
        var game = GameLoop.Current;
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri)) game.Post(() => End(null, "This is no address."));
        else
            game.Web.Send(new WebRequest(uri) { MostBytes = LargestVideo }, reply =>
            {
                if (reply.Outcome != WebOutcome.Answered) End(null, reply.Error);
                else
                    game.Await(Task.Run(() => VideoClip.Read(reply.Body)),
                        clip => End(clip.IsFaulted ? null : clip.Result, "This kind of video cannot be played."));
            });

        void End(VideoClip? clip, string error)
        {
            // Unload empties Address, so a reply for a video given up no longer matches. If one
            // address was asked for twice, the first clip to arrive is kept.
            if (IsGone || Address != address || IsPrepared) return;
            _clip = clip;
            if (clip == null) Failed?.Invoke(error);
            else Prepared?.Invoke();
        }
    }

    public void Play()
    {
        if (_clip == null) return;
        if (_time >= _clip.Seconds) _time = 0;
        IsPlaying = true;
        _sound.Clip = _clip.Sound;
        _sound.Play();
        _sound.Time = (float)_time;
    }

    public void Pause()
    {
        IsPlaying = false;
        _sound.Stop();
    }

    public void Stop()
    {
        Pause();
        _time = 0;
    }

    /// <summary>Lets go of the video, which is many megabytes. Its last picture stays.</summary>
    public void Unload()
    {
        Stop();
        (Address, _clip, _picture, _sound.Clip) = ("", null, -1, null);
    }

    void IFrameStep.Frame()
    {
        if (_clip == null) return;
        // The sound leads, so that pictures keep step with it. Once it ends, or without one, the
        // clock counts on: 5 seconds of sound in a clip of 8 leave 3 to the clock.
        if (IsPlaying) _time = _sound.IsPlaying ? _sound.Time : _time + Clock.UnscaledDelta;
        ShowPicture(_clip);
        if (!IsPlaying || _time < _clip.Seconds) return;
        // Pausing comes before the event, or it would undo a Play called by a listener.
        Pause();
        Ended?.Invoke();
    }

    protected override void OnHidden() => Pause();

    protected override void OnDestroyed() => Texture.Dispose();

    private void ShowPicture(VideoClip clip)
    {
        int next = clip.PictureAt(_time);
        // One picture is decoded at a time. With pictures at 0, 40 and 80 ms, if the first takes
        // 100 ms, the one at 80 is next and the one at 40 is skipped.
        if (_isDecoding || next == _picture) return;
        (_isDecoding, _picture) = (true, next);
        GameLoop.Current.Await(Task.Run(() => clip.Decode(next)), picture =>
        {
            _isDecoding = false;
            // A picture that comes too late has no other owner and is disposed of here; a damaged
            // one leaves the texture as it is.
            if (IsGone || clip != _clip) picture.Result?.Dispose();
            else if (picture.Result != null) Texture.Replace(picture.Result);
        });
    }
}

using VantorGames.Core.Sounds;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Video;

namespace VantorGames.Core.UI;

/// <summary>
/// A video over everything. It begins with a picture, and with buttons that go away while it runs and come back when it is clicked.
/// </summary>
public sealed class VideoPlayerUI : Component
{
    private readonly Group _whole, _video, _controls;
    private readonly Node _before;

    private Routine? _fade, _appearance;
    private bool _isSkipping;

    /// <param name="whole">All of it.</param>
    /// <param name="before">The picture that is there until the video begins.</param>
    /// <param name="video">Shows <see cref="Player"/>.</param>
    /// <param name="controls">The three buttons.</param>
    public VideoPlayerUI(Group whole, Node before, Group video, Group controls, VantorButton skip, VantorButton play, VantorButton pause)
    {
        (_whole, _before, _video, _controls) = (whole, before, video, controls);
        (SkipButton, PlayButton, PauseButton) = (skip, play, pause);
        play.Clicked.Bind(Play);
        pause.Clicked.Bind(Pause);
        whole.Shown = false;
    }

    public VideoPlayer Player { get; } = new();
    /// <summary>The picture that is there until the video begins.</summary>
    public Image? PreviouslyImage => _before.Get<Image>();
    public VantorButton SkipButton { get; }
    public VantorButton PlayButton { get; }
    public VantorButton PauseButton { get; }
    /// <summary>Seconds that the buttons stay while the video runs.</summary>
    public float VisibilityDuration { get; set; } = 3;
    /// <summary>Seconds of every change.</summary>
    public float FadeDuration { get; set; } = 3;

    /// <param name="action">Runs when all of it has appeared.</param>
    public void Open(Action? action = null)
    {
        (_isSkipping, _fade) = (false, null);
        _whole.Shown = true;
        (_whole.Alpha, _video.Alpha, _controls.Alpha) = (0, 0, 1);
        _before.SetActive(true);
        ShowButtonsFor(isPlaying: false);
        Player.Stop();
        Player.Volume = SoundPlayer.MainVolume;
        PlayerFadeIn(action);
    }

    public void Play()
    {
        _before.SetActive(false);
        ShowButtonsFor(isPlaying: true);
        Track(Fade(_video, 1, () =>
        {
            HideButtons(delay: false);
            if (Player.IsPrepared) Player.Play();
        }));
    }

    public void Pause()
    {
        Player.Pause();
        ShowButtons();
    }

    public void ToggleButtons()
    {
        if (_controls.Alpha > 0 && Player.IsPlaying) HideButtons(delay: false);
        else ShowButtons();
    }

    public void ShowButtons()
    {
        ShowButtonsFor(Player.IsPlaying);
        Track(Fade(_controls, 1, () =>
        {
            if (Player.IsPlaying) HideButtons(delay: true);
        }));
    }

    public void HideButtons(bool delay) => Track(Fade(_controls, 0, () =>
    {
        foreach (var button in new[] { SkipButton, PlayButton, PauseButton }) button.Shown = false;
    }, delay ? VisibilityDuration : 0));

    /// <summary>Ends it. Only the first call counts.</summary>
    public void Skip(Action? action = null)
    {
        if (_isSkipping) return;
        _isSkipping = true;
        StopActiveCoroutine();
        action?.Invoke();
        PlayerFadeOut(() => _whole.Node.SetActive(false));
    }

    private void PlayerFadeIn(Action? action) => Appear(1, action);
    private void PlayerFadeOut(Action? action) => Appear(0, action);
    private void StopActiveCoroutine() => _fade?.Stop();

    /// <summary>It may be skipped before it is all there, and opened again before it is gone.</summary>
    private void Appear(float goal, Action? then)
    {
        _appearance?.Stop();
        _appearance = Run(Fade(_whole, goal, then));
    }

    private void ShowButtonsFor(bool isPlaying)
    {
        SkipButton.Shown = true;
        PlayButton.Shown = !isPlaying;
        PauseButton.Shown = isPlaying;
    }

    private void Track(IEnumerator<Wait> fade)
    {
        StopActiveCoroutine();
        _fade = Run(fade);
    }

    private IEnumerator<Wait> Fade(Group group, float goal, Action? then, float delay = 0)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        while (group.Alpha != goal)
        {
            float step = Clock.Delta / FadeDuration;
            group.Alpha = goal > group.Alpha ? Math.Min(goal, group.Alpha + step) : Math.Max(goal, group.Alpha - step);
            yield return Wait.Frame;
        }
        then?.Invoke();
    }
}

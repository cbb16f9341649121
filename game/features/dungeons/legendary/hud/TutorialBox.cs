namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hint for beginners on a parchment, with an arrow at the door that it is about.</summary>
internal sealed class TutorialBox : Column
{
    private const float FadeDelay = 0.1f, FadeSeconds = 1 / 3f;

    private readonly Group _group = new();
    private readonly Caption _title = new Caption("", 42).ToLeft();
    private readonly Paragraph _text = new();
    private readonly Switch _toggle = new("tip_never_show_again");
    private readonly PointingArrow _arrow = new();
    private string _prefKey = "";
    private Sequence? _fadeOut;

    public TutorialBox()
    {
        var close = new Tool(Sign.Close).OnClick(Hide);
        var sheet = new Parchment().Holding(new Column(_title, _text).Apart(0), new Line(_toggle.OnChange(OnTutorialCheckboxClicked)));
        // Upright, a swipe that begins here still chooses.
        if (ScreenManager.IsPortrait) sheet.Node.GetBelow<DyedWood>()!.TakesHits = false;
        this.With(sheet.With(close.OnCorner().Floating(), _arrow.Floating())).Node.Add(_group);
    }

    public void Show(DotHint hint, DungeonDoor? door)
    {
        _fadeOut?.Stop();
        (_prefKey, _title.TextID, _text.TextID) = (hint.PrefKey, hint.TitleID, hint.TextID);
        _arrow.Sprite = Core.Content.ContentManager.GetContent<DotUISprites>()?.TutorialArrow;
        _arrow.Shown = door != null;
        PointAt(door == DungeonDoor.Left ? -1 : 1);
        (_toggle.IsOn, _group.Alpha, Shown) = (false, 1, true);
        new PlayVoiceAction($"dot/{hint.Voice}", hint.Voice).Execute();
    }

    public void Hide()
    {
        if (Shown) SoundPlayer.StopVoice();
        Shown = false;
    }

    /// <summary>Fades as far as something else has come in.</summary>
    public void GiveWay(float share)
    {
        if (_fadeOut is not { IsPlaying: true }) _group.Alpha = 1 - share;
    }

    /// <summary>At a door: up from the floor, or upright down from the head of the page.</summary>
    private void PointAt(int side)
    {
        float at = 0.5f + side * 0.34f;
        if (ScreenManager.IsPortrait) _arrow.PointDown(at);
        else _arrow.PointUp(at);
    }

    private void OnTutorialCheckboxClicked(bool isOn)
    {
        if (!isOn || _fadeOut is { IsPlaying: true }) return;
        DotTutorial.MarkAsNotAgain(_prefKey);
        _fadeOut = new Sequence().Change(FadeDelay, FadeDelay + FadeSeconds, Ease.Linear, passed => _group.Alpha = 1 - passed);
        _fadeOut.Call(_fadeOut.Length, Hide).Play(this);
    }
}

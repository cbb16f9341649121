/*
 * Lets the player choose the length of a guard shift and sends the request to start it. The slider
 * or the arrow keys set the hours, and ShowShift turns them into duration, pay and end time.
 * Because the end time moves on with the clock, Frame renews it whenever the minute changes. The
 * click or the confirm key leads to OnStartWorkClicked, which opens the next screen only after the
 * server has agreed.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Here the player takes a shift of the city guard: so many hours for so much gold.</summary>
public sealed class CityGuardScreen : AHZScreen<NullScreenProperties>
{
    private readonly Image _face = new();
    private readonly Paragraph _words = new();
    private readonly AmountSlider _hours = new() { Min = 1, Max = Shifts.LongestHours, WholeNumbers = true, Value = 1 };
    private readonly Amount _pay = new(Sign.Gold, "city_guard_pay"), _shift = new(Sign.Clock, "city_guard_shift"),
        _end = new(Sign.Bell, "city_guard_until");
    private readonly MainButton _start = new("city_guard_start");
    /// <summary>
    /// Minute of the hour for which ShowEnd last wrote the end time; Frame compares it with the
    /// clock to avoid writing the text every frame.
    /// </summary>
    private int _shownMinute;

    public override ScreenType Type => ScreenType.CityGuard;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites))];

    private int Hours => (int)_hours.Value;

    protected override Node BuildLayout() => Dialog.Middle("city_guard_title",
        [_words, new Stepper(_hours.OnChange(_ => ShowShift())), new Columns(_shift, _pay, _end)],
        _start.OnClick(OnStartWorkClicked)).About(new PictureFrame(_face)).OfScene();

    /// <summary>
    /// A change in the state machine redraws the shift, as the wages per hour are read from there.
    /// </summary>
    protected override void RegisterEvents() => Listen(GameModel.GameStateMachine, ShowShift);
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        _face.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.CityguardPortraitSprite;
        _words.TextID = "city_guard_text";
        _start.Interactable = true;
        ShowShift();
        new PlayGreetingVoiceAction("guards", "").Execute();
    }

    public override void Frame()
    {
        if (_shownMinute != Clock.UtcNow.Minute) ShowEnd();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Left)) DecreaseHours();
        else if (Keys.WentUp(Key.Right)) IncreaseHours();
        else if (IsConfirmedFor(_start)) OnStartWorkClicked();
    }

    private void IncreaseHours() => _hours.Value = Math.Min(Hours + 1, Shifts.LongestHours);
    /// <summary>
    /// Stays within the slider's range: at 1 hour, Max(0, 1) leaves it at 1.
    /// </summary>
    private void DecreaseHours() => _hours.Value = Math.Max(Hours - 1, 1);

    private void ShowShift()
    {
        _shift.Value = LocaProvider.Localize(Hours > 1 ? "hour_plural" : "hour_singular", Hours.ToNumberString());
        _pay.Value = ResourceLocaHelper.LocalizeCoinsNoIcon(GameModel.GameStateMachine.WagesPerHour * Hours, showSilver: true);
        _start.Promise = ResourceLocaHelper.LocalizeCoinsNoIcon(GameModel.GameStateMachine.WagesPerHour, showSilver: true);
        ShowEnd();
    }

    private void ShowEnd()
    {
        var now = Clock.UtcNow;
        _shownMinute = now.Minute;
        // The hours are added in UTC and only then turned into local time, so the shift keeps its
        // true length even if the local clock is changed during it.
        _end.Value = TimeLocaHelper.LocalizeWorkTime(Clock.ToLocal(now.AddHours(Hours)));
    }

    /// <summary>
    /// Locks the button while a request is under way, so that a second click cannot send another.
    /// </summary>
    protected override void OnAskingChanged() => _start.Interactable = !IsAsking;

    private void OnStartWorkClicked()
    {
        var work = new OpenCityGuardCommand().UnlessLate();
        Ask(new PlayerWorkStartRequest(Hours)
        {
            ResponseAction = response =>
            {
                // A refused request leaves the player here with his chosen hours.
                if (response.Success) work.Execute();
            }
        });
    }
}

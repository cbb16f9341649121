/*
 * Fades a hand that slides between two arrows in and out once, then hides it and notes in the
 * preferences that it was shown. OnShown starts the fade afresh and hides it at once where it has
 * no use; Frame then moves alpha and hand until the fade has ended. The two share the alpha of the
 * group and _fadeInDone, which tells the way the fade goes.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A glove on a slip of paper that shows, once on each phone, that something can be swiped. It lies at the foot of the page unless
/// it is placed.
/// </summary>
public sealed class SwipeIndicator : Component, IFrameStep
{
    private const float FadeInSeconds = 1, FadeOutSeconds = 4, Speed = 3, HandWay = 60, ArrowDistance = 130;
    private const float Length = 340, Thickness = 72, HandSize = 88, Top = 1340;

    /// <summary>
    /// Without hits, the swipe it invites to reaches what lies beneath.
    /// </summary>
    private readonly Group _group = new() { Alpha = 0, TakesHits = false };
    private readonly Image _hand = new(Artwork.Part("swipe_hand"));
    private readonly string _key;
    private readonly Vector2 _direction;
    private bool _fadeInDone;

    /// <param name="uniqueId">What it is remembered by; without one it is shown every time.</param>
    public SwipeIndicator(string uniqueId, bool horizontalSwipe = true)
    {
        _key = uniqueId.Length > 0 ? $"swipe_shown_{uniqueId.ToLowerInvariant()}" : "";
        _direction = horizontalSwipe ? Vector2.UnitX : Vector2.UnitY;
        Node.Add(_group);
        var (width, height) = horizontalSwipe ? (Length, Thickness) : (Thickness, Length);
        // Lying or upright, the slip ends at the same height: 1340 + 72 - 72 + 72 and 1340 + 72 -
        // 340 + 340 are both 1412.
        this.With(Artwork.Frame("card").Fill(), Arrow(Sign.Previous, -1), Arrow(Sign.Next, 1), _hand.Sized(HandSize, HandSize))
            .At(StageGrid.Middle - width / 2, Top + Thickness - height, width, height);

        Icon Arrow(Sign sign, int side)
        {
            var arrow = new Icon(sign, 48);
            (arrow.Rect.Position, arrow.Rect.Turn) = (side * ArrowDistance * _direction, horizontalSwipe ? 0 : 90);
            return arrow;
        }
    }

    public bool HasBeenShowBefore
    {
        get => _key.Length > 0 && GameLoop.Current.Preferences.Get(_key, 0) == 1;
        set
        {
            if (_key.Length == 0) return;
            var preferences = GameLoop.Current.Preferences;
            if (value) preferences.Set(_key, 1);
            else preferences.Delete(_key);
            preferences.Save();
        }
    }

    public void Hide()
    {
        _group.Alpha = 0;
        Node.SetActive(false);
    }

    public void Frame()
    {
        // A tutorial holds up the fade only until it has been full once; after that it runs out
        // under any dialog.
        if (!_fadeInDone && ScreenManager.Instance?.CurrentDialogType == ScreenType.Tutorial) return;
        // The clamp lets alpha reach exactly 1 and 0, which the tests below wait for.
        _group.Alpha = Math.Clamp(_group.Alpha + Clock.UnscaledDelta / (_fadeInDone ? -FadeOutSeconds : FadeInSeconds), 0, 1);
        _fadeInDone |= _group.Alpha >= 1;
        _hand.Rect.Position = HandWay * MathF.Sin(Speed * (float)Clock.RealTime) * _direction;
        // Alpha may also be 0 at the very start, so it counts as the end only after the fade in.
        if (!_fadeInDone || _group.Alpha > 0) return;
        Hide();
        // Set only here, so a hint that was taken away halfway comes again the next time.
        HasBeenShowBefore = true;
    }

    protected override void OnShown()
    {
        (_group.Alpha, _fadeInDone) = (0, false);
        if (!ScreenManager.IsPortrait || !DeviceInfo.IsMobile || HasBeenShowBefore) Hide();
    }
}

/*
 * Shows one numbered calendar window: its picture, reward, number, check mark and two shutters.
 * Setup must come before State, because the State setter reads the number, the sprites and the
 * base scale of the reward that Setup stores. State then decides the whole look in one go, and
 * Frame only adds movement on top of it. CalendarScreen drives the rest from outside, through
 * RewardAlpha, Swing and CheckTransform.
 */
using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One window of the calendar, with its number and its reward.</summary>
public sealed class CalendarDoor : VantorButton, IFrameStep
{
    public const float Width = 220, Height = 280;

    // From the middle of the window to the hinge of a shutter, and how wide an open one looks from the front.
    private const float Hinge = 78, OpenShutter = -0.4f, ContentSize = 120;

    private static readonly SKColorF ActiveColor = SKColors.White, InactiveColor = new(0.5f, 0.5f, 0.5f);

    private readonly Image _doorImage = new(), _numberImage = new(), _checkMarkImage = new();
    private readonly Image[] _shutters = [new() { IsMirrored = true }, new()], _starsNumber = [new(), new()], _starsCheckmark = [new(), new()];
    private readonly Group _reward = new();
    private readonly CalendarRewardComponent _content = new();
    private readonly Caption _contentText = new("", Sizes.Number);
    private AdventCalendarSprites? _sprites;
    private int _number;
    private float _contentBaseScale = 1;

    public CalendarDoor()
    {
        (Transition, NoChildDisabledState) = (Transition.None, true);
        this.Sized(Width, Height).With(
            _doorImage.Fill(), _shutters[0].At(0, 0, Width, Height), _shutters[1].At(0, 0, Width, Height),
            _reward.Fill().With(_content.At(50, 94, ContentSize, ContentSize), _contentText.At(14, 232, Width - 28, 38)),
            _numberImage.At(80, 10, 60, 60), _starsNumber[0].At(30, 14, 46, 46), _starsNumber[1].At(144, 14, 46, 46),
            _checkMarkImage.At(118, 160, 76, 76), _starsCheckmark[0].At(92, 186, 40, 40), _starsCheckmark[1].At(168, 138, 40, 40));
        // Each shutter gets its pivot at its own hinge, so Swing can narrow it by scale alone.
        // With 78 / 220 = 0.355 the pivots lie at about 0.145 and 0.855 of the width.
        _shutters[0].Rect.MovePivot(new(0.5f - Hinge / Width, 0.5f));
        _shutters[1].Rect.MovePivot(new(0.5f + Hinge / Width, 0.5f));
    }

    public CalendarReward Reward { get; private set; }

    public LayoutRect CheckTransform => _checkMarkImage.Rect;

    /// <summary>
    /// Null when the reward has no picture; the screen then sends nothing flying.
    /// </summary>
    public Sprite? ContentSprite => _content.Sprite;

    /// <summary>How much a shut door gives away of its reward.</summary>
    public float RewardAlpha
    {
        get;
        // The given value is kept even where it isn't applied: 0.3 on a claimed door reads back as
        // 0.3 while its reward stays at full alpha. A new State doesn't reapply it; the next
        // assignment does, and the screen makes one every frame.
        set => (field, _reward.Alpha) = (value, State is CalendarDoorState.NotClaimed or CalendarDoorState.Claimable ? value : 1);
    }

    public new CalendarDoorState State
    {
        get;
        set
        {
            // Setting the same state again is not a waste: it also resets the scales and the turn
            // that Frame and the claim animation leave at whatever they last reached.
            field = value;
            bool isToday = value == CalendarDoorState.Claimable, isLast = value == CalendarDoorState.LastClaimed;
            var doors = value == CalendarDoorState.Claimed ? _sprites?.DoorOpened : isToday || isLast ? _sprites?.DoorCanOpen : _sprites?.DoorClosed;
            // None leaves the picture as it was; every other state picks its set by the number,
            // which counts from 1.
            if (value != CalendarDoorState.None) _doorImage.Sprite = doors?.At(_number - 1);
            var color = value is CalendarDoorState.Claimed or CalendarDoorState.None ? InactiveColor : ActiveColor;
            (Interactable, Rect.Scale, _numberImage.Rect.Scale, CheckTransform.Scale) = (isToday, new(isToday ? 1.065f : 1), new(1), new(1));
            (_content.Rect.Scale, _content.Rect.Turn) = (new(_contentBaseScale), 0);
            _numberImage.Color = _contentText.Tint = color.Mix(ActiveColor, 0.4f);
            _content.Light(color, glints: isToday);
            _doorImage.SetGlint(isToday);
            _numberImage.SetGlint(isToday);
            _checkMarkImage.Shown = isLast || value == CalendarDoorState.Claimed;
            foreach (var star in _starsNumber) star.Shown = isToday;
            // Shutters belong only to the two states that use the DoorCanOpen picture.
            foreach (var part in _starsCheckmark.Concat(_shutters)) part.Shown = isToday || isLast;
            // Today's door begins shut. During a claim the next step of PlayClaim overrides this.
            Swing(isToday ? 0 : 1);
        }
    }

    /// <param name="number">From 1.</param>
    public void Setup(int number, AdventCalendarSprites sprites, CalendarReward reward)
    {
        (_number, _sprites, Reward) = (number, sprites, reward);
        (_numberImage.Sprite, _checkMarkImage.Sprite) = (sprites.DoorNumbers.At(number - 1), sprites.OpenedCheckmark);
        foreach (var star in _starsNumber.Concat(_starsCheckmark)) star.Sprite = sprites.Star;
        foreach (var shutter in _shutters) shutter.Sprite = sprites.Shutters.At(number - 1);
        _content.Reward = reward;
        _contentText.Text = CalendarRewards.CaptionOf(reward);
        // Only single pieces of XP and Arcane are reduced. Amounts of 2 or 3 keep 1, as the heap
        // already makes each piece smaller.
        _contentBaseScale = reward switch
        {
            { Type: CalendarRewardType.XP, Amount: <= 1 } => 0.9f,
            { Type: CalendarRewardType.Arcane, Amount: <= 1 } => 0.8f,
            { Type: CalendarRewardType.LevelUp } => 1.25f,
            _ => 1
        };
    }

    /// <param name="open">From 0, where the shutters meet, to 1.</param>
    public void Swing(float open)
    {
        // The width runs from 1 to -0.4: 0.3 at half open, 0 at about 0.71, and mirrored beyond
        // that, with the shutter on the outer side of its hinge.
        foreach (var shutter in _shutters) shutter.Rect.Scale = new(float.Lerp(1, OpenShutter, open), 1);
    }

    public void Frame()
    {
        // The number shifts the time, so that neighbouring doors don't move in step.
        float time = (float)Clock.GameTime + _number * 14.37f;
        if (_starsCheckmark[0].Shown) ImageExtensions.AnimateStars(_starsCheckmark, time);
        if (State != CalendarDoorState.Claimable) return;
        ImageExtensions.AnimateStars(_starsNumber, time);
        (_content.Rect.Scale, _content.Rect.Turn) = (new(_contentBaseScale + 0.2f * MathF.Cos(3 * time)), 5 * MathF.Sin(4 * time));
        // Swings between 0.8 and 1.2. The reward swings by the same 0.2 around its own base scale,
        // so a LevelUp goes from 1.05 to 1.45.
        _numberImage.Rect.Scale = new(1 + 0.2f * MathF.Sin(3 * time));
    }
}

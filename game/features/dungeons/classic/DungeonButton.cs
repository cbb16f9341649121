/*
 * Draws one dungeon on the map and keeps its look in step with its state. SetLevel takes the
 * player's numbers, works out the state from them and writes the texts, while the State setter
 * swaps the sign, recolours the landmark and decides whether a click counts. Hover, selection and
 * state share one redraw, UpdateButtonImage. Clicks and the explanation of a shut dungeon go to
 * the DungeonsScreen that was handed in. StartOpeningAnimation plays the unlocking, and Frame
 * sways the sign while the dungeon is open.
 */
using VantorGames.Core.Helper;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A dungeon on the map of its world: open, shut, done, or just being unlocked.</summary>
public sealed partial class DungeonButton : VantorButton, IFrameStep
{
    private const float Rise = 30, RiseSeconds = 0.3f, StepsPerSecond = 15;
    private static readonly SinusSmoothing RiseCurve = new(Rise, 20);

    private readonly DungeonsScreen _dungeonsScreen;
    private readonly ToolTip _toolTip = new();
    private int _step;
    private bool _isShadow;

    public DungeonButton(DungeonType type, DungeonsScreen dungeonsScreen)
    {
        (Type, _dungeonsScreen, Transition, NoChildDisabledState) = (type, dungeonsScreen, Transition.None, true);
        BuildLayout();
        this.OnClick(OnDungeonClicked);
        Node.Add(_toolTip);
        // A delegate and not a fixed text: it reads the level and the shadow flag at the time of
        // the call, so a later SetLevel shows without touching the tip.
        _toolTip.GetText = () =>
        {
            var (title, description) = GetTitleAndDescription(_isShadow);
            return LocaProvider.Localize("dungeon_popup", title, description, Hint);
        };
    }

    public DungeonType Type { get; }
    public int CurrentLevel { get; private set; }
    public int MaxLevel { get; private set; }
    /// <summary>The lock, or what has taken its place.</summary>
    public Node StateImage => _stateImage.Node;

    /// <summary>Light falls on what has been unlocked and not been looked at since.</summary>
    public bool HasRays { set => _rayImage.Shown = value; }

    /// <summary>
    /// The swords stand in for the sign, so setting this shows one and hides the other.
    /// </summary>
    public bool IsAnimatingSwords
    {
        get => _swordAnimation.Shown;
        set => (_swordAnimation.Shown, _stateImage.Shown) = (value, !value);
    }

    public bool Selected
    {
        get;
        set
        {
            field = value;
            UpdateButtonImage();
        }
    }

    public bool Hovered
    {
        get;
        set
        {
            field = value;
            UpdateButtonImage();
        }
    }

    /// <summary>
    /// Hides the State of the base class, so code that holds the button as a VantorButton does not
    /// reach this setter. Without sprites the pictures stay as they were, but colours, clicks and
    /// tip still follow the value.
    /// </summary>
    public new DungeonState State
    {
        get;
        set
        {
            field = value;
            if (DungeonSprites is { } sprites)
            {
                _stateImage.Sprite = sprites.GetDungeonStateSprite(value, out var size);
                _stateImage.Rect.SizeDelta = size * SignScale;
                (_swordAnimation.Sprite, _swordAnimation.Rect.SizeDelta) = (sprites.OpenSprite, size * SignScale);
            }
            // ClosedForToday keeps the cream title and the bright landmark of Open but takes no
            // click; Opening takes clicks but has no progress to show.
            bool hasProgress = value is DungeonState.Open or DungeonState.ClosedForToday;
            Interactable = value is DungeonState.Open or DungeonState.Opening;
            _stateImage.Tint = value == DungeonState.ClosedForToday ? Resting : SKColors.White;
            _landmark.Tint = hasProgress || value is DungeonState.Done or DungeonState.Opening ? SKColors.White : Locked;
            _title.Color = hasProgress ? Caption.Cream : Roles.OnWood[Role.Quiet];
            FitPlate(hasProgress);
            // Frame turns the sign only while the dungeon is open, so the last angle would
            // otherwise stay on it.
            if (value != DungeonState.Open) _stateImage.Rect.Turn = 0;
            // A lock is explained by the map.
            _toolTip.Enabled = value != DungeonState.Closed;
            // Comes last, because the Hovered setter redraws the button and that reads
            // Interactable, which is set above.
            Hovered = false;
        }
    }

    /// <summary>
    /// The level to fight is one above CurrentLevel and at least 1: a level of 3 gives 4, one of -1
    /// gives 1.
    /// </summary>
    private string Hint => State == DungeonState.Done
        ? LocaProvider.Localize("dungeon_completed_hint")
        : LocaProvider.Localize("dungeon_level_hint_regular", Math.Max(CurrentLevel + 1, 1).ToNumberString(),
            DungeonHelper.GetMaxLevel(Type, isShadow: false).ToNumberString());

    public void SetLevel(int level, bool isShadow, int maxLevel, int monsterLevel)
    {
        (CurrentLevel, MaxLevel, _isShadow) = (level, maxLevel, isShadow);
        // Levels first, then State, then the floor text, because Hint reads both CurrentLevel and
        // State.
        _title.Text = GetTitleAndDescription(isShadow).Title;
        State = DungeonHelper.GetDungeonState(level, maxLevel);
        (_floorText.Max, _floorText.Value) = (Math.Max(1, maxLevel), Math.Max(0, level));
        // A negative maxLevel puts the bare level in place of the hint; the Max of the bar is
        // still held at 1 or more.
        _floorText.Text.Text = maxLevel < 0 ? level.ToNumberString() : Hint;
        if (State == DungeonState.Open) _levelText.Text = monsterLevel.ToNumberString();
    }

    public (string Title, string Description) GetTitleAndDescription(bool isShadow)
    {
        string nameID = DungeonLocaHelper.DungeonNameTextID((int)Type + 1);
        // Up to BlackSkullFortress in enum order, the description is the second part of the name
        // text and isShadow changes nothing; later dungeons have a text of their own that depends
        // on it.
        string description = Type <= DungeonType.BlackSkullFortress
            ? LocaProvider.Localize(nameID, LocaSettings.SecondPart)
            : LocaProvider.Localize(DungeonLocaHelper.DungeonCommentTextID((int)Type + 1, isShadow));
        return (DungeonLocaHelper.PrependWithDungeonNumber(LocaProvider.Localize(nameID, LocaSettings.FirstPart), Type), description);
    }

    public void OnDungeonClicked()
    {
        // Sets Open whatever the state was, so that an Opening dungeon counts as open from its
        // first click.
        State = DungeonState.Open;
        (IsAnimatingSwords, HasRays) = (false, false);
        _dungeonsScreen.OnDungeonClicked(Type);
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        // The button's own tip is off while Closed, so the one of the map is filled instead.
        if (State == DungeonState.Closed) _dungeonsScreen.UpdateConditionTooltip(this);
        Hovered = true;
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        Hovered = false;
        // A finger has to be lifted before anybody can read.
        if (!DeviceInfo.IsMobile) _dungeonsScreen.DeactivateConditionTooltip();
    }

    /// <summary>What is open is never quite still.</summary>
    public void Frame()
    {
        // Time is cut into fifteenths of a second: 2.0 and 2.05 seconds both give step 30, and the
        // second call returns early.
        int step = (int)(Clock.GameTime * StepsPerSecond);
        if (step == _step || State != DungeonState.Open || Pace.IsCovered(this)) return;
        _step = step;
        // The type goes in as an offset, so that neighbours do not sway in unison.
        _stateImage.Rect.Turn = 3 * Wave.Sine(5, 10 * (int)Type);
        if (!IsAnimatingSwords) return;
        _swordAnimation.Rect.Turn = _stateImage.Rect.Turn;
        // Scales between 1.1 and 1.4: a wave of 0.5 gives 1.25, and the negative half rests at
        // 1.1.
        _swordAnimation.Rect.Scale = new(1.1f + 0.3f * Math.Clamp(Wave.Sine(5, 5 * (int)Type), 0, 1));
    }

    /// <summary>Its plate fades where a sign hangs before the map.</summary>
    public void MakeRoomFor(Engine.Layout.LayoutRect sign)
    {
        const float fade = 24;
        // The gap between the two rectangles on both axes, negative where they overlap; the larger
        // one counts. Touching or apart leaves the plate full, an overlap of 12 gives 1 - 12 / 24
        // = 0.5, and from 24 on it is gone.
        var apart = System.Numerics.Vector2.Abs(sign.WorldToLocal(_plate.Rect.WorldCenter) - sign.Center) - (sign.Size + _plate.Rect.Size) / 2;
        _plate.Alpha = Math.Clamp(1 + Math.Max(apart.X, apart.Y) / fade, 0, 1);
    }

    /// <summary>The lock rattles, rises, turns into a key and falls open, and the landmark takes its colours.</summary>
    public void StartOpeningAnimation(Action onDone)
    {
        Run(Open());

        // Starts from Closed, which keeps Interactable off while the lock rattles.
        IEnumerator<Wait> Open()
        {
            (HasRays, State) = (true, DungeonState.Closed);
            yield return this.Move(RiseSeconds, Ease.Linear, passed =>
            {
                float seconds = passed * RiseSeconds;
                _stateImage.Rect.Turn = 20 * MathF.Sin(20 * seconds) * MathF.Cos(1.5f * seconds);
                _landmark.Tint = Locked.Mix(SKColors.White, passed);
                Pose(1 + passed, Rise * passed * RiseCurve.Evaluate(Rise * passed));
            }).End;
            // Swaps the sign at the top of the rise; the setter also straightens it and lets
            // clicks through from here on.
            State = DungeonState.Opening;
            Pose(2.5f, Rise);
            yield return Wait.Seconds(0.1f);
            yield return this.Move(RiseSeconds, Ease.Linear, passed => Pose(float.Lerp(2.5f, 1, passed), Rise * (1 - passed))).End;
            // The angle is i in radians, not in twelfths of a circle, so the sparkles go round
            // about 1.75 times without meeting the same spot.
            for (int i = 0; i < 12; i++)
                UIParticleManager.SpawnSparkle(Node, _landmark.Rect.WorldCenter + new System.Numerics.Vector2(MathF.Cos(i), MathF.Sin(i)) * 150);
            yield return Wait.Seconds(0.2f);
            IsAnimatingSwords = true;
            onDone();
        }
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        // The same pose in which the opening ends, so that a button hidden halfway does not come
        // back raised.
        Pose(1, 0);
        Hovered = false;
    }

    private void UpdateButtonImage()
    {
        if (DungeonSprites is not { } sprites) return;
        // Selection wins over hover, and hover counts only where a click would. A selected dungeon
        // that takes no click shows it by its focus and larger landmark alone.
        _buttonImage.Sprite = Selected ? sprites.ButtonSelectedSprite : Hovered && Interactable ? sprites.ButtonHoverSprite : sprites.ButtonSprite;
        _buttonImage.Shown = Interactable;
        _landmark.Rect.Scale = new(Selected ? SelectedScale : 1);
        _focus.Shown = Selected;
    }
}

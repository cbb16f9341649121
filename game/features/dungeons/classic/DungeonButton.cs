using VantorGames.Core.Content;
using VantorGames.Core.Helper;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A dungeon on the map of its world: open, shut, done, or just being unlocked.</summary>
public sealed class DungeonButton : VantorButton, IFrameStep
{
    public const float Side = 116;

    private const float IconShare = 0.78f, Rise = 30, RiseSeconds = 0.3f, StepsPerSecond = 20;
    private static readonly SinusSmoothing RiseCurve = new(Rise, 20);

    private readonly Image _frame = new(), _rays = new(Artwork.Particle("rays")), _icon = new(), _swords = new();
    private readonly Caption _floor = new("", 36);
    private readonly Badge _level = new(Dye.Denim);
    private readonly ToolTip _toolTip = new();
    private int _step;
    private bool _isShadow;

    /// <param name="textsAtRight">Where the road leaves room for them.</param>
    public DungeonButton(DungeonType type, bool textsAtRight)
    {
        (Type, Transition, NoChildDisabledState) = (type, Transition.None, true);
        this.With(
            _rays.At(-70, -70, Side + 140, Side + 140).Hidden(), _frame.Fill(), _icon.At(Side / 2, Side / 2, 0, 0),
            _swords.At(Side / 2, Side / 2, 0, 0).Hidden(),
            _floor.At(textsAtRight ? Side + 4 : -108, 32, 104, 50), _level.At(textsAtRight ? Side - 36 : -16, Side - 42)).Sized(Side, Side);
        _frame.TakesHits = true;
        _icon.Rect.Pivot = _swords.Rect.Pivot = new(0.5f);
        Node.Add(_toolTip);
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
    public Node Sign => _icon.Node;
    /// <summary>The pointer has come to a dungeon that is shut, or left it.</summary>
    public event Action<DungeonButton, bool>? LockLookedAt;

    /// <summary>Light falls on what has been unlocked and not been looked at since.</summary>
    public bool HasRays { set => _rays.Shown = value; }

    public bool HasSwords
    {
        get => _swords.Node.ActiveSelf;
        set
        {
            _swords.Shown = value;
            _icon.Shown = !value;
        }
    }

    public bool Selected
    {
        get;
        set
        {
            field = value;
            ShowFrame();
        }
    }

    public DungeonState DungeonState
    {
        get;
        set
        {
            field = value;
            if (ContentManager.GetContent<DungeonSprites>() is { } sprites)
            {
                _icon.Sprite = sprites.GetDungeonStateSprite(value, out var size);
                _icon.Rect.SizeDelta = size * IconShare;
                (_swords.Sprite, _swords.Rect.SizeDelta) = (sprites.OpenSprite, new(96 * IconShare));
            }
            bool isOpen = value is DungeonState.Open or DungeonState.ClosedForToday;
            _icon.Tint = value == DungeonState.ClosedForToday ? new SKColorF(0.5f, 0.5f, 0.5f) : SKColors.White;
            _floor.Shown = isOpen;
            _level.Shown = isOpen;
            Interactable = value is DungeonState.Open or DungeonState.Opening;
            if (value != DungeonState.Open) _icon.Rect.Turn = 0;
            // A lock is explained by the map.
            _toolTip.Enabled = value != DungeonState.Closed;
            ShowFrame();
        }
    }

    private string Hint => DungeonState == DungeonState.Done
        ? LocaProvider.Localize("dungeon_completed_hint")
        : LocaProvider.Localize("dungeon_level_hint_regular", Math.Max(CurrentLevel + 1, 1).ToNumberString(),
            DungeonHelper.GetMaxLevel(Type, isShadow: false).ToNumberString());

    public void SetLevel(int level, bool isShadow, int maxLevel, int monsterLevel)
    {
        (CurrentLevel, MaxLevel, _isShadow) = (level, maxLevel, isShadow);
        DungeonState = DungeonHelper.GetDungeonState(level, maxLevel);
        _floor.Text = maxLevel < 0 ? level.ToNumberString() : $"{(level + 1).ToNumberString()}/{maxLevel.ToNumberString()}";
        if (DungeonState == DungeonState.Open) _level.Text = monsterLevel.ToNumberString();
    }

    public (string Title, string Description) GetTitleAndDescription(bool isShadow)
    {
        string nameID = DungeonLocaHelper.DungeonNameTextID((int)Type + 1);
        string description = Type <= DungeonType.BlackSkullFortress
            ? LocaProvider.Localize(nameID, LocaSettings.SecondPart)
            : LocaProvider.Localize(DungeonLocaHelper.DungeonCommentTextID((int)Type + 1, isShadow));
        return (DungeonLocaHelper.PrependWithDungeonNumber(LocaProvider.Localize(nameID, LocaSettings.FirstPart), Type), description);
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        _frame.OverrideSprite = IsInteractable && !Selected ? ContentManager.GetContent<DungeonSprites>()?.ButtonHoverSprite : null;
        if (DungeonState == DungeonState.Closed) LockLookedAt?.Invoke(this, true);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        _frame.OverrideSprite = null;
        LockLookedAt?.Invoke(this, false);
    }

    /// <summary>What is open is never quite still.</summary>
    public void Frame()
    {
        int step = (int)(Clock.GameTime * StepsPerSecond);
        if (step == _step || DungeonState != DungeonState.Open) return;
        _step = step;
        float time = step / StepsPerSecond;
        _icon.Rect.Turn = 3 * Wave.Sine(5, 10 * (int)Type);
        if (!HasSwords) return;
        _swords.Rect.Turn = _icon.Rect.Turn;
        _swords.Rect.Scale = new(1.1f + 0.3f * Math.Clamp(Wave.Sine(5, 5 * (int)Type), 0, 1));
    }

    /// <summary>The lock rattles, rises, turns into a key and falls open.</summary>
    public void StartOpeningAnimation(Action onDone)
    {
        Run(Open());

        IEnumerator<Wait> Open()
        {
            (HasRays, DungeonState) = (true, DungeonState.Closed);
            yield return this.Move(RiseSeconds, Ease.Linear, passed =>
            {
                float seconds = passed * RiseSeconds;
                _icon.Rect.Turn = 20 * MathF.Sin(20 * seconds) * MathF.Cos(1.5f * seconds);
                Pose(1 + passed, Rise * passed * RiseCurve.Evaluate(Rise * passed));
            }).End;
            DungeonState = DungeonState.Opening;
            Pose(2.5f, Rise);
            yield return Wait.Seconds(0.1f);
            yield return this.Move(RiseSeconds, Ease.Linear, passed => Pose(float.Lerp(2.5f, 1, passed), Rise * (1 - passed))).End;
            for (int i = 0; i < 12; i++)
                UIParticleManager.SpawnSparkle(Node,
                    Rect.WorldPosition + new System.Numerics.Vector2(Side * MathF.Cos(i), Side * MathF.Sin(i)) * 0.6f);
            yield return Wait.Seconds(0.2f);
            HasSwords = true;
            onDone();
        }
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        Pose(1, 0);
        _frame.OverrideSprite = null;
    }

    private void Pose(float scale, float height) => (_icon.Rect.Scale, _icon.Rect.Position) = (new(scale), new(Side / 2, -Side / 2 + height));

    private void ShowFrame()
    {
        if (ContentManager.GetContent<DungeonSprites>() is not { } sprites) return;
        _frame.Sprite = Selected ? sprites.ButtonSelectedSprite : sprites.ButtonSprite;
        _icon.Rect.Scale = new(Selected ? 1.25f : 1);
    }
}

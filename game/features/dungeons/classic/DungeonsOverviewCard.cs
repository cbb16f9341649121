/*
 * Shows one dungeon world in the state it is given, and reports clicks and hovering to its owner
 * through CardClickedAction and EnterHoverState. UpdateCard stores state and key count first, then
 * derives visibility, tints and texts from them. Between updates, Frame runs the fade, the wiggle,
 * the pulse and the countdown. OpeningRoutine plays the unlocking and then calls back, upon which
 * the owner sets the new state with another UpdateCard. OnHidden undoes what an interrupted
 * animation may have left behind.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The way into one world below, or what is still missing for it.</summary>
public sealed partial class DungeonsOverviewCard : ADungeonsOverviewCard, IFrameStep, IPointerOver
{
    private const float AlphaPerSecond = 3;
    private const float BurnSeconds = 0.75f, JumpSeconds = 0.4f, GlintSeconds = 1.4f, PointerStep = 5;
    /// <summary>
    /// Wiggle, pulse and countdown move in twelve steps a second, not in every frame.
    /// </summary>
    private const int StepsPerSecond = 12, Stars = 20;

    private static readonly SKColorF DisabledCoverColor = new(0.5f, 0.52f, 0.6f), DisabledBackgroundColor = new SKColor(151, 160, 185),
        NormalCoverColor = new(0.85f, 0.85f, 0.85f);
    private static readonly SKColor DisabledHeaderColor = new(196, 176, 120);
    private static readonly (string TitleID, string TextID)[] Names =
    [
        ("light_world", "light_world_overview_description"), ("tutorial_title_shadow_dungeons", "shadow_world_overview_description"),
        ("lists_fight_type_6", "single_portal_overview_description"), ("tower_name", "tower_overview_description"),
        ("dungeon_15_title", "twister_overview_description"), ("yt_dungeon", "yt_dungeon_overview_description")
    ];

    private readonly GameModel _model;
    /// <summary>
    /// The opacity the card is heading for; base.Alpha holds the one shown and follows it in Frame.
    /// </summary>
    private float _goalAlpha = 1;
    private int _step;
    private bool _hoveredOn;
    private System.Numerics.Vector2 _lastCursorPosition;

    /// <summary>The pointer is at the card with this place in the row.</summary>
    public event Action<int>? EnterHoverState;

    public Action<DungeonCardType>? CardClickedAction { get; init; }
    public DungeonCardType Type { get; }
    public DungeonState State { get; private set; }
    public int AvailableKeys { get; private set; }
    /// <summary>Unlocked, and not entered since.</summary>
    public bool IsNew { get; set; }
    public bool OutOfScreen { get; set; }

    public override float Alpha { get => _goalAlpha; set => _goalAlpha = Math.Clamp(value, 0, 1); }

    public bool Highlighted
    {
        get => _glow.Node.ActiveSelf;
        set
        {
            // Comes first, because Highlighted is read back from the glow and OpenCoverColor
            // depends on it.
            _glow.Shown = value;
            if (State == DungeonState.Open) _cover.Tint = OpenCoverColor;
            // Frame pulses the scale only while highlighted, so it has to be put back here.
            if (!value) _body.Rect.Scale = new(1);
        }
    }

    private SKColorF OpenCoverColor => Highlighted ? SKColors.White : NormalCoverColor;
    /// <summary>
    /// ClosedForToday and Done do not count as locked: such worlds show a description instead of
    /// conditions, and no chains.
    /// </summary>
    private bool IsLocked => State is DungeonState.None or DungeonState.Closed or DungeonState.Unavailable;

    public void UpdateCard(DungeonState state, string levelText, int keys)
    {
        (State, AvailableKeys) = (state, keys);
        _keys.UpdateAmount(keys);
        _keys.WiggleOrder = CardIndex + 3;
        _levelText.Text = levelText;
        _levelPlate.Shown = levelText.Length > 0 && !IsLocked;
        _companions.Shown = !IsLocked && Type.IsCompanionSupported();
        _done.Shown = state == DungeonState.Done;
        _chains.Shown = IsLocked;
        _timer.Shown = state == DungeonState.ClosedForToday;
        _cover.OverrideSprite = state == DungeonState.ClosedForToday ? _closedForToday : null;
        _cover.Tint = state == DungeonState.Open ? OpenCoverColor : state == DungeonState.ClosedForToday ? SKColors.White : DisabledCoverColor;
        _areaName.Text.Color = state == DungeonState.Open ? Caption.Cream : DisabledHeaderColor;
        SetColor(state == DungeonState.Open ? SKColors.White : DisabledBackgroundColor);
        _enter.Interactable = state == DungeonState.Open;
        _enter.TextID = state switch
        {
            DungeonState.Open => "dungeon_enter",
            DungeonState.Done => "dungeon_done",
            DungeonState.ClosedForToday => "dungeon_tomorrow",
            _ => "dungeon_shut"
        };
        ShowTimer();
        Describe();
    }

    public override void OnCardClicked()
    {
        // Button and body both end up here, so closed cards and cards outside the view are turned
        // away in this one place.
        if (State != DungeonState.Open || OutOfScreen) return;
        // Straightens a new card, which may be caught in the middle of its wiggle.
        Rect.Turn = 0;
        CardClickedAction?.Invoke(Type);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        _hoveredOn = true;
        ReportHover();
    }

    public void OnPointerExit(PointerEvent pointer) => _hoveredOn = false;

    public void Frame()
    {
        // A pointer that moves takes the selection back from the keys.
        var pointer = GameLoop.Current.Input.Pointer;
        // Takes a move of more than 5 units since the last frame; a resting pointer leaves the
        // keys' selection alone.
        if (_hoveredOn && (pointer - _lastCursorPosition).Length() > PointerStep) ReportHover();
        _lastCursorPosition = pointer;
        // Moves by at most 3 per second, so a full fade takes a third of a second; a smaller
        // remainder is taken in one go.
        if (base.Alpha != _goalAlpha)
            base.Alpha += Math.Clamp(_goalAlpha - base.Alpha, -AlphaPerSecond * Clock.Delta, AlphaPerSecond * Clock.Delta);
        int step = (int)(Clock.GameTime * StepsPerSecond);
        // A covered card stops here without noting the step, so it carries on as soon as it is
        // uncovered.
        if (step == _step || Pace.IsCovered(this)) return;
        _step = step;
        float time = (float)step / StepsPerSecond;
        if (IsNew) Rect.Turn = MathF.Sin(10 * time) * MathF.Cos(time);
        // Swings between 1.025 and 1.045.
        if (Highlighted) _body.Rect.Scale = new(1.035f + 0.01f * MathF.Sin(3 * time));
        if (step % StepsPerSecond == 0) ShowTimer();
    }

    /// <summary>The chains burn away, and the card jumps for joy.</summary>
    public IEnumerator<Wait> OpeningRoutine(Action onDone)
    {
        _chains.Material = new("burning", Effects.Dissolve);
        _chains.Shown = true;
        yield return this.Move(BurnSeconds, Ease.Linear, passed => _chains.Material.Set("_Value", passed)).End;
        _chains.Shown = false;
        _chains.Material = Material.Plain;
        // Runs alongside: its 1.4 seconds outlast the jump of 0.4, so onDone comes before the
        // shine has ended.
        Glint();
        for (int i = 0; i < Stars; i++)
            UIParticleManager.SpawnStar(Node, _cover.Rect.WorldCenter, Scatter.Around(2.5f, 2.5f), headStart: 0.2f, sizeMin: 20, sizeMax: 64);
        yield return this.Move(JumpSeconds, Ease.Linear, Jump).End;
        onDone();
    }

    private void ReportHover()
    {
        // Upright, UpdateIndices selects the middle card instead, so hovering counts only in
        // landscape.
        if (State == DungeonState.Open && !OutOfScreen && ScreenManager.IsLandscape) EnterHoverState?.Invoke(CardIndex);
    }

    private void Jump(float passed)
    {
        // At the end the scale is set to exactly 1, whatever the curve returns there.
        _body.Rect.Scale = new(passed < 1 ? 1 + 0.12f * Ease.Arc(passed) : 1);
        _cover.Tint = DisabledCoverColor.Mix(SKColors.White, passed);
        SetColor(DisabledBackgroundColor.Mix(SKColors.White, passed));
    }

    private void Glint()
    {
        // A copy of its own, because the progress of the shine is written into the material.
        var glint = _cover.Material = MaterialProvider.Glint.Copy();
        new Sequence()
            .Change(0, GlintSeconds, Ease.Linear, passed => GlintHelper.UpdateGlintByPercentage(glint, passed))
            .Call(GlintSeconds, () => _cover.Material = Material.Plain)
            .Play(this);
    }

    protected override void OnHidden()
    {
        (Highlighted, _hoveredOn) = (false, false);
        Rect.Turn = 0;
        _chains.Material = _cover.Material = Material.Plain;
    }

    private void ShowTimer()
    {
        if (State != DungeonState.ClosedForToday) return;
        var now = _model.Server.EstimatedServerDateTime;
        // Counts down to the end of the server's day: at 21:30:15 it reads 02:29:44, and at
        // 23:59:59 it reads 00:00:00.
        _timerText.Text = string.Create(System.Globalization.CultureInfo.InvariantCulture,
            $"{23 - now.Hour:D2}:{59 - now.Minute:D2}:{59 - now.Second:D2}");
    }

    private void Describe()
    {
        var conditions = IsLocked ? DungeonLocaHelper.GetUnlockConditions(Type) : [];
        // Runs over the rows, not the conditions, so a row without a condition is handed the
        // default value instead of being skipped.
        for (int i = 0; i < _conditions.Length; i++) _conditions[i].UpdateCondition(conditions.ElementAtOrDefault(i));
        _conditionList.Shown = IsLocked;
        _description.Shown = !IsLocked;
        // Done outranks the type's own text; the Tower's bonus line appears only from one
        // completed level on.
        _description.Text = IsLocked ? "" : State == DungeonState.Done ? LocaProvider.Localize("dungeon_completed_hint") : Type switch
        {
            DungeonCardType.SinglePortal => DescribePortal(),
            DungeonCardType.Tower when _model.Towers.Own.CompletedLevels is > 0 and var levels =>
                $"{LocaProvider.Localize(Names[(int)Type].TextID)}\n"
                + $"{LocaProvider.Localize("tower_bonus_info", levels.ToNumberString()).Colorize(Roles.OnWood[Role.Link])}",
            _ => LocaProvider.Localize(Names[(int)Type].TextID)
        };
    }

    private string DescribePortal()
    {
        int bonus = _model.Players.Own.Stats.PlayerPortalBonus;
        string text = State == DungeonState.ClosedForToday
            ? LocaProvider.Localize("portal_cooldown_notice_overview").Colorize(Roles.OnWood[Role.Quiet])
            : LocaProvider.Localize(Names[(int)Type].TextID);
        text += $"\n{LocaProvider.Localize("demon_life_bar", ((int)_model.Dungeons.PlayerPortalEnemyLife).ToNumberString())}";
        // The bonus is added without a line break of its own, and left out at 0.
        return bonus > 0 ? $"{text}{LocaProvider.Localize("health_portal_bonus", bonus.ToNumberString())}" : text;
    }
}

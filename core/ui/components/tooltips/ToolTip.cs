using VantorGames.Core.UI.Components.Controls;
using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

public enum ToolTipCanvasType { None = 0, LeftScreen = 1, RightScreen = 2, Screen = 3, Navigation = 4 }

public enum ToolTipOffsetMode
{
    /// <summary>An edge of the window lies at the point.</summary>
    ToolTipPivot = 0,
    /// <summary>The window keeps its distance from the point.</summary>
    Border = 1
}

/// <summary>Explains what lies under the pointer.</summary>
public partial class ToolTip : Component, IHitArea, IPointerOver, ILateStep
{
    private const double RestSeconds = 0.35, LongPressSeconds = 0.5;
    private const float FadePerSecond = 10;

    private ToolTipWindow? _window;
    private double _visibleFrom;

    public static List<ToolTipWindow> VisibleTooltips { get; } = [];

    /// <summary>Shown and hidden together with this one.</summary>
    public IReadOnlyList<ToolTip> LinkedToolTips { get; set; } = [];
    public ToolTipCanvasType ToolTipCanvas { get; set; } = ToolTipCanvasType.Screen;
    public bool CloseOnClick { get; set; } = true;
    public bool DisableWithButton { get; set; }
    /// <summary>The text may change while it is shown.</summary>
    public bool Updateable { get; set; }
    public Sprite? CustomBackground { get; set; }
    public bool IsShowing { get; private set; }

    /// <summary>Stays, wherever the pointer is.</summary>
    public bool ForceShow
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) ForceHide = false;
            if (value) ShowAll();
            else Hide();
        }
    }

    public bool ForceHide
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!value) return;
            ForceShow = false;
            Hide();
        }
    }

    /// <summary>Asked when the pointer comes, also by way of something else on the same object.</summary>
    protected virtual bool IsNeeded => true;

    private static Node? FrameOf(ToolTipCanvasType type) => ToolTipManager.Instance?.For(type);
    private static bool IsTouched => GameLoop.Current.Input.Touches.Count > 0;
    private bool IsForced => ForceShow || ForceHide;

    /// <summary>A mouse has clicked, or a finger has begun to pull or pinch. A finger that only rests is what asks for the tooltip.</summary>
    private bool IsInTheWay => IsTouched
        ? GameLoop.Current.Pointer.Dragged != null || GameLoop.Current.Input.Touches.Count > 1
        : CloseOnClick && GameLoop.Current.Input.WentDown(PointerButton.Left);

    /// <summary>Removes all that are shown.</summary>
    public static void CloseAll()
    {
        foreach (var window in VisibleTooltips) window.Node.Destroy();
        VisibleTooltips.Clear();
    }

    public virtual bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnPointerEnter(PointerEvent pointer)
    {
        bool isOff = DisableWithButton && Node.Get<Button>() is { IsInteractable: false };
        if (!IsForced && !isOff && IsNeeded && GameLoop.Current.Input.Touches.Count < 2) ShowAll();
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        if (!IsForced) Hide();
        HideLinked();
    }

    public void Show()
    {
        if (FrameOf(ToolTipCanvas) is not { } frame || !ToolTipPool.IsInitialized) return;
        if (_window.Alive() == null)
        {
            _window = ToolTipPool.GetToolTip(frame);
            _window.Group.Alpha = 0;
            VisibleTooltips.Add(_window);
            // What the pointer asks for is never covered by what opens along with it.
            if (ForceShow) _window.Node.ToBack();
            else _window.Node.ToFront();
            _visibleFrom = Clock.RealTime + (ForceShow ? 0 : IsTouched ? LongPressSeconds : RestSeconds);
        }
        _window!.Background.OverrideSprite = CustomBackground;
        IsShowing = true;
        UpdateText();
        UpdatePosition(direct: true);
    }

    public void Hide()
    {
        IsShowing = false;
        if (_window is not { } window) return;
        _window = null;
        VisibleTooltips.Remove(window);
        if (!window.IsGone) ToolTipPool.ReturnToolTip(window);
    }

    public void ShowLinked()
    {
        foreach (var linked in LinkedToolTips) linked.Show();
    }

    public void HideLinked()
    {
        foreach (var linked in LinkedToolTips) linked.Hide();
    }

    public void LateFrame()
    {
        if (_window.Alive() is not { } window) return;
        if (!IsForced && IsInTheWay)
        {
            Hide();
            HideLinked();
            return;
        }
        if (Updateable) UpdateText();
        UpdatePosition(direct: true);
        if (Clock.RealTime < _visibleFrom) return;
        window.Group.Alpha = Math.Min(1, window.Group.Alpha + FadePerSecond * Clock.UnscaledDelta);
        // A long press asks for the tooltip, and must not click the button as well.
        if (IsTouched && !IsForced) GameLoop.Current.Pointer.CancelClick();
    }

    protected override void OnHidden()
    {
        Hide();
        HideLinked();
    }

    private void ShowAll()
    {
        Show();
        ShowLinked();
    }
}

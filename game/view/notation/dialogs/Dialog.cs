using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A parchment in the middle of the stage, with everything behind it veiled. It takes a title, a body and buttons, and places ribbon,
/// close tool and foot row itself. It is as high as what it holds; where the window is too low for that, a <see cref="Scroller"/> in
/// the body gives way. The parts of the body stand below each other, and the buttons as in a <see cref="Foot"/>.
/// </summary>
public sealed partial class Dialog : Component
{
    public const float SmallWidth = 948, MiddleWidth = 1110, LargeWidth = 1720;

    // Ribbon and close tool hang over the upper edge, and the picture of a button has a free margin of its own.
    private const float BelowRibbon = 96, BelowButtons = 60, RibbonRise = 44, RibbonHeight = 104;
    private const float Highest = 110, Lowest = 1330, UprightHighest = 160, UprightLowest = 1408;
    private const float AsideWidth = 720, AsideTop = 200;

    private readonly Veil _veil = new();
    private readonly Whole _whole = new() { Along = Align.Center, Spacing = Gap.Row };
    private readonly Column _tabbed = new() { Spacing = -Tabs.Behind };
    private readonly Parchment _sheet = new();
    private readonly Column _content = new() { Spacing = Gap.Group };
    private readonly Column _body;
    private readonly Tool _closeTool = new(Sign.Close);
    private Action? _close;

    private Dialog(float width, Ribbon? title, ReadOnlySpan<Node> body, ReadOnlySpan<Node> buttons)
    {
        _body = new Column(body).Apart(Gap.Group);
        _content.With(_body.Grows());
        if (buttons.Length > 0) _content.With(new Foot(buttons) { CentersSingle = width == SmallWidth });
        float inset = _sheet.Inset;
        float top = title == null && ScreenManager.IsPortrait ? inset : BelowRibbon;
        _sheet.Holding(new Edges(inset, top, inset, buttons.Length > 0 ? BelowButtons : inset), _content);
        this.Fill().With(_veil, _whole.With(_tabbed.With(_sheet)));
        if (ScreenManager.IsPortrait) _whole.Rect.Pivot = new(0.5f, 1);
        Width = width;
        if (title != null) Hang(title);
        _sheet.With(_closeTool.OnCorner().Floating().OnClick(Close));
    }

    /// <summary>A question.</summary>
    public static Dialog Small(Ribbon title, ReadOnlySpan<Node> body, params ReadOnlySpan<Node> buttons) => new(SmallWidth, title, body, buttons);

    /// <summary>One thing with its numbers and its price.</summary>
    public static Dialog Middle(Ribbon title, ReadOnlySpan<Node> body, params ReadOnlySpan<Node> buttons) => new(MiddleWidth, title, body, buttons);

    /// <summary>A story, a table to play at, or many things to choose from.</summary>
    public static Dialog Large(Ribbon title, ReadOnlySpan<Node> body, params ReadOnlySpan<Node> buttons) => new(LargeWidth, title, body, buttons);

    /// <summary>Tabs take the place of the ribbon.</summary>
    public static Dialog Large(Tabs tabs, ReadOnlySpan<Node> body, params ReadOnlySpan<Node> buttons)
    {
        var dialog = new Dialog(LargeWidth, null, body, buttons);
        dialog._tabbed.Node.AddChild(dialog._tabRow.With(tabs.High(Tabs.Height))).ToBack();
        return dialog;
    }

    /// <summary>For one that has more or less to tell than its kind. In an upright window all are one pane wide.</summary>
    public float Width
    {
        get => _whole.Rect.Width;
        set
        {
            float width = ScreenManager.IsPortrait ? Upright.Pane : value;
            var (top, bottom) = ScreenManager.IsPortrait ? (UprightHighest, UprightLowest) : (Highest, Lowest);
            _whole.At(StageGrid.Middle - width / 2, top, width, bottom - top);
        }
    }

    /// <summary>Whether it has a close tool. In an upright window the tool of the top bar closes the dialog of a scene.</summary>
    public bool CanClose { set => _closeTool.Shown = value && !(ScreenManager.IsPortrait && _veil.SparesCabinet); }

    /// <summary>The dialog belongs to the scene behind it: the cabinet stays in use.</summary>
    public Dialog OfScene()
    {
        _veil.SparesCabinet = true;
        CanClose = true;
        return this;
    }

    /// <summary>A small one that need not be read at once: it stands at the side, and veils nothing.</summary>
    public bool StandsAside
    {
        set
        {
            _veil.Shown = !value;
            _whole.Along = value ? Align.Start : Align.Center;
            Width = value ? AsideWidth : SmallWidth;
            if (value && ScreenManager.IsLandscape) _whole.At(StageGrid.Right - StageGrid.Margin - AsideWidth, AsideTop);
        }
    }

    /// <summary>A notice that stands in place of something else. It veils nothing and has no close tool.</summary>
    public Dialog InPlace()
    {
        _veil.Node.Destroy();
        CanClose = false;
        return this;
    }

    /// <summary>For one that is no screen of its own. Otherwise the close tool closes the screen.</summary>
    public Dialog OnClose(Action close)
    {
        _close = close;
        return this;
    }

    protected override void OnShown() => this.Move(0.16f, Ease.OutCubic, passed => _whole.Zoom = 0.96f + 0.04f * passed);

    private void Hang(Ribbon title)
    {
        title.Node.Add(new TextWidth(title.Text, around: 240, atLeast: 640, atMost: Width - 208));
        _sheet.With(title.AtUpperEdge(RibbonRise, 0, RibbonHeight));
        // Upright the sign of the screen hangs right above, so the ribbon needs room of its own.
        if (ScreenManager.IsPortrait) _tabbed.Padding = new(0, RibbonRise - Gap.Row, 0, 0);
    }

    private void Close()
    {
        if (_close != null) _close();
        else Node.GetAbove<AScreen>()!.OnCloseClicked();
    }

    /// <summary>Is drawn smaller where it is too high for its room and nothing in it gives way.</summary>
    private sealed class Whole : Column
    {
        private float _share = 1;

        public float Zoom { get; set => Rect.Scale = new(_share * (field = value)); } = 1;

        public override void Place(Axis axis)
        {
            base.Place(axis);
            if (axis == Axis.Horizontal || !ScreenManager.IsPortrait) return;
            _share = Math.Min(1, Rect.Height / Minimum(axis));
            Rect.Scale = new(_share * Zoom);
        }
    }
}

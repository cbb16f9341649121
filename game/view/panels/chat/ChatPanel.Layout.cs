/*
 * Builds the chat drawer and connects its parts. The constructor lays out the log, the suggestion
 * and the input field, hands them to a ConsoleView, and ties the console's events to the scroll
 * position. Fit places the drawer again for upright windows, and ChatField turns special keys into
 * calls on the view or on Completes.
 */
using VantorGames.Engine.Input;
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class ChatPanel : IFitsWindow
{
    /// <summary>The drawer covers the right edge of the stage and moves nothing.</summary>
    private const float Width = 760;
    /// <summary>
    /// Counted from the foot, the field reaches from 62 to 62 + 92 = 154, the suggestion from 158
    /// to 202, and the tray starts at 208. A change to one height has to move the parts above it.
    /// </summary>
    private const float Inset = 56, FieldBottom = 62, SignSize = 76, BubbleSize = 440;

    private readonly Panel _drawer;
    private readonly ConsoleView _view;
    private readonly ChatLog _log = new();
    private readonly Scroller _lines;
    private readonly ChatField _input = new();
    private readonly Note _suggestion = new() { Role = Role.Link };

    public ChatPanel()
    {
        _lines = new Scroller(_log);
        var silence = new Paragraph("chat_empty", Sizes.Body) { Role = Role.Quiet, VerticalAlign = VerticalAlign.Middle }.Centered();
        float width = ScreenManager.IsPortrait ? Upright.Width : Width, toolSize = DeviceInfo.IsMobile ? 88 : 72;
        var bubble = new Image(Artwork.Of(Sign.Chat)) { PreserveAspect = true, Tint = new(1, 1, 1, 0.07f) };
        (bubble.Rect.AnchorMin, bubble.Rect.AnchorMax, bubble.Rect.Pivot) = (new(0.5f, 0), new(0.5f, 0), new(0.5f, 0));
        (bubble.Rect.Position, bubble.Rect.SizeDelta) = (new(0, 20), new(BubbleSize));
        _drawer = new Panel(
            new Icon(Sign.Chat, SignSize).At(Inset, 90 - SignSize / 2),
            new Caption("nav_chat", Sizes.Sign).ToLeft().At(Inset + SignSize + 16, 52, width - 340, 76),
            new Tool(Sign.Close, toolSize).At(width - Inset - toolSize, 90 - toolSize / 2).OnClick(() => IsVisible = false).WideOnly(),
            new Tray(bubble, silence.Fill(60), _lines.Fill(12, 12, 8, 12)).Fill(Inset, 142, Inset, 208),
            _suggestion,
            _input);
        AtFoot(_suggestion, Inset + 24, 158, 44);
        AtFoot(_input, Inset, FieldBottom, 92);
        // Anchored to the stage's right edge with its pivot on its own left edge, the drawer
        // starts just outside the stage at position 0.
        _drawer.Rect.Stretch();
        (_drawer.Rect.AnchorMin, _drawer.Rect.Pivot) = (new(1, 0), new(0, 0.5f));
        (_drawer.Rect.Position, _drawer.Rect.SizeDelta) = (default, new(Width, 0));
        _view = new ConsoleView(Console, _drawer.Node, _log, _input);
        // The view needs the field in its constructor, so the field can learn of the view only
        // now. Until then the arrow keys do nothing.
        _input.View = _view;
        Console.LogChanged += written =>
        {
            // A null log counts as an empty one, here and in the line count.
            silence.Shown = written is null or [];
            KeepPlace(written?.Length ?? 0);
        };
        Console.OnSubmitEvent += _ => ShowNewest();
        // Only in the open drawer the lines find out how long they are.
        _view.Opened += ShowNewest;
        Rect.Stretch();
        this.With(_drawer, _view);
        if (DeviceInfo.IsMobile) AddSendTool();
    }

    /// <summary>Upright it is a page of its own between the bars.</summary>
    public void Fit(WindowFit window)
    {
        // In the wide layout the anchors from the constructor hold. Upright, this call replaces
        // the constructor's Width with Upright.Width, for which caption and close tool were
        // measured.
        if (!ScreenManager.IsPortrait) return;
        _drawer.At((window.Rect.Width - Upright.Width) / 2, Upright.TopBar, Upright.Width, window.Free.Height);
    }

    private void AddSendTool()
    {
        var send = new Tool(Sign.Next, 92).Tip("chat_send").OnClick(() => _view.OnSubmit(returnUsed: false));
        send.Rect.AnchorMin = send.Rect.AnchorMax = send.Rect.Pivot = new(1, 0);
        send.Rect.Position = new(-Inset, FieldBottom);
        // Makes room for the tool: 92 for its size and 12 as a gap. AtFoot must have placed the
        // field before, since it sets the width anew.
        _input.Rect.OffsetMax -= new System.Numerics.Vector2(104, 0);
        _drawer.With(send);
    }

    private static void AtFoot(Component part, float inset, float bottom, float height)
    {
        // The part is as wide as its parent less the inset on both sides: in the drawer of 760, an
        // inset of 56 leaves 760 - 112 = 648.
        part.Rect.Stretch(inset, 0, inset, bottom);
        (part.Rect.AnchorMax, part.Rect.Pivot) = (new(1, 0), new(0.5f, 0));
        (part.Rect.Position, part.Rect.SizeDelta) = (new(0, bottom), new(-2 * inset, height));
    }

    /// <summary>The arrows bring back what was written before.</summary>
    private sealed class ChatField : Field
    {
        public ChatField() : base("chat_hint") => MaxLength = Writing.LongestLine;

        public ConsoleView? View { get; set; }
        /// <summary>Tab writes out the name that is offered, and leads nowhere else.</summary>
        public Action? Completes { get; set; }

        public override bool OnKey(RawInput.KeyDown key)
        {
            // With Alt, Return changes to the full screen and back.
            if (key.Key == Key.Return && key.Modifiers.HasFlag(KeyModifiers.Alt)) return true;
            if (key is { Key: Key.Tab, Modifiers: KeyModifiers.None })
            {
                // The key counts as used even when there is nothing to complete, so Tab does not
                // reach the base field.
                Completes?.Invoke();
                return true;
            }
            if (key.Key is not (Key.Up or Key.Down)) return base.OnKey(key);
            View?.LeafInput(key.Key == Key.Up ? -1 : 1);
            return true;
        }
    }
}

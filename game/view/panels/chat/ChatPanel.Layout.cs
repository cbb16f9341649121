using VantorGames.Engine.Input;
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class ChatPanel
{
    /// <summary>The drawer covers the right edge of the stage and moves nothing.</summary>
    private const float Width = 700;

    private readonly ConsoleView _view;
    private readonly ChatField _input = new();
    private readonly Note _suggestion = new() { Role = Role.Link };

    public ChatPanel()
    {
        var log = new Paragraph("", Sizes.Note) { Wraps = true };
        var lines = new Scroller(log);
        var drawer = new Panel(
            new Caption("nav_chat").ToLeft().At(60, 34, Width - 220, 64),
            new Tool(Sign.Close, 72).At(Width - 116, 32).OnClick(() => IsVisible = false),
            lines.Fill(52, 120, 40, 210),
            _suggestion,
            _input);
        AtFoot(_suggestion, 60, 140, 44);
        AtFoot(_input, 40, 44, 92);
        drawer.Rect.Stretch();
        (drawer.Rect.AnchorMin, drawer.Rect.Pivot) = (new(1, 0), new(0, 0.5f));
        (drawer.Rect.Position, drawer.Rect.SizeDelta) = (default, new(Width, 0));
        _view = new ConsoleView(Console, drawer.Node, log, _input);
        _input.View = _view;
        Console.LogChanged += _ => this.Run(ShowNewest(lines));
        Rect.Stretch();
        this.With(drawer, _view);
    }

    private static void AtFoot(Component part, float inset, float bottom, float height)
    {
        part.Rect.Stretch(inset, 0, inset, bottom);
        (part.Rect.AnchorMax, part.Rect.Pivot) = (new(1, 0), new(0.5f, 0));
        (part.Rect.Position, part.Rect.SizeDelta) = (new(0, bottom), new(-2 * inset, height));
    }

    private static IEnumerator<Wait> ShowNewest(Scroller lines)
    {
        yield return Wait.EndOfFrame;
        lines.VerticalPosition = 0;
    }

    /// <summary>The arrows bring back what was written before.</summary>
    private sealed class ChatField() : Field("chat_hint")
    {
        public ConsoleView? View { get; set; }

        public override bool OnKey(RawInput.KeyDown key)
        {
            // With Alt, Return changes to the full screen and back.
            if (key.Key == Key.Return && key.Modifiers.HasFlag(KeyModifiers.Alt)) return true;
            if (key.Key is not (Key.Up or Key.Down)) return base.OnKey(key);
            View?.LeafInput(key.Key == Key.Up ? -1 : 1);
            return true;
        }
    }
}

using VantorGames.Core.UI.Components;

namespace VantorGames.App.Tour;

/// <summary>The pointer. It goes only where it really meets what is meant, and pulls a list or a painting until that is in sight.</summary>
internal sealed partial class Visitor
{
    // Longer than a double click, and long enough for most of what moves after a click.
    private const double PauseSeconds = 0.5, TooltipSeconds = 0.8;
    private const int DragSteps = 5, MostPulls = 8;
    private const float LongestPull = 0.4f;

    // Shares of a rectangle, from its middle outwards: a painted place is hit only where it is painted.
    private static readonly Vector2[] Tries =
    [
        .. (from x in Enumerable.Range(1, 15) from y in Enumerable.Range(1, 15) select new Vector2(x, y) / 16)
            .OrderBy(share => Vector2.Distance(share, new(0.5f)))
    ];

    private static readonly Vector2 Outside = new(-100);

    private Node Root => game.Loop.Scene.Root;

    public Visitor Click(Target what) => Tap(what).MoveAway();

    /// <summary>For what depends on chance, such as skipping a fight that may be over already.</summary>
    public Visitor ClickIfThere(Target what) => Aim(what) == null ? this : Click(what);

    /// <summary>Shows a tooltip: rests the mouse there, or holds a finger on it until the next act.</summary>
    public Visitor PointAt(Target what)
    {
        var point = Reach(what);
        Do(game.Loop.Input.MouseIsFinger ? new RawInput.Pressed(point) : new RawInput.Moved(point));
        return Wait(TooltipSeconds);
    }

    public Visitor Drag(Target what, Target onto)
    {
        var start = Reach(what);
        Do(new RawInput.Pressed(start));
        // Some places take things only while one is in the hand.
        var lifted = start - new Vector2(0, 4 * game.Loop.Pointer.DragThreshold);
        Move(start, lifted);
        var end = Find(onto);
        Move(lifted, end);
        return LetGo(end).MoveAway();
    }

    private Visitor Tap(Target what)
    {
        var point = Reach(what);
        Log.Info($"Click on {what} at {(int)point.X} {(int)point.Y}");
        return Do(new RawInput.Moved(point)).Do(new RawInput.Pressed(point)).LetGo(point);
    }

    private Visitor LetGo(Vector2 point) => Do(new RawInput.Released(point)).Wait(PauseSeconds);

    /// <summary>Out of the window, so that nothing lights up or shows a tooltip by chance.</summary>
    private Visitor MoveAway() => Do(new RawInput.Moved(Outside));

    private void Move(Vector2 from, Vector2 to)
    {
        for (int step = 1; step <= DragSteps; step++) Do(new RawInput.Moved(Vector2.Lerp(from, to, (float)step / DragSteps)));
    }

    private Vector2 Reach(Target what)
    {
        // A finger that was left on something is taken off without a tap.
        if (game.Loop.Input.Touches.Count > 0) MoveAway().LetGo(Outside);
        game.WaitUntil(() => what.Find(Root).Any(), () => $"On {Top}, {what} is not there.");
        game.WaitUntil(() => !Glides(what), () => $"On {Top}, {what} never stands still.");
        for (int pulls = 0; pulls < MostPulls && Aim(what) == null; pulls++) PullIntoSight(what);
        return Find(what);
    }

    private bool Glides(Target what) => what.Find(Root).FirstOrDefault()?.GetAbove<GlidingScrollView>() is { IsGliding: true };

    private Vector2 Find(Target what)
    {
        Vector2? point = null;
        game.WaitUntil(() => (point = Aim(what)) != null, () => $"On {Top}, {what} is covered, switched off or out of sight.");
        return point!.Value;
    }

    /// <summary>The pixel at which the pointer meets it, if there is one.</summary>
    private Vector2? Aim(Target what)
    {
        foreach (var node in what.Find(Root))
        {
            var control = ControlOf(node);
            if (control.Get<Selectable>() is { IsInteractable: false }) continue;
            foreach (var share in Tries)
            {
                var point = node.Rect.LocalToWorld(node.Rect.Min + share * node.Rect.Size);
                if (Root.Rect.Contains(point) && what.Holds(node, point) && IsWithin(game.Loop.Pointer.TopAt(point), control)) return Pixels(point);
            }
        }
        return null;
    }

    private void PullIntoSight(Target what)
    {
        if (what.Find(Root).FirstOrDefault() is { } node)
        {
            var sight = Areas.InSight(node);
            var (middle, place) = (new Vector2(sight.MidX, sight.MidY), node.Rect.WorldCenter);
            var size = new Vector2(sight.Width, sight.Height);
            var pull = Vector2.Clamp(middle - place, -size * LongestPull, size * LongestPull);
            pull = new(place.X < sight.Left || place.X > sight.Right ? pull.X : 0, place.Y < sight.Top || place.Y > sight.Bottom ? pull.Y : 0);
            var grip = Tries.Select(share => middle + (share - new Vector2(0.5f)) * size).FirstOrDefault(IsFree, middle);
            if (pull != Vector2.Zero) Pull(Pixels(grip), Pixels(grip + pull));
        }
        Wait(PauseSeconds);
    }

    /// <summary>A pull that begins on a slider or a thing moves that instead.</summary>
    private bool IsFree(Vector2 point) => game.Loop.Pointer.TopAt(point)?.GetAbove<IPointerDrag>() is not Selectable;

    private void Pull(Vector2 from, Vector2 to)
    {
        Do(new RawInput.Pressed(from));
        Move(from, to);
        // A hand that has come to rest gives no swing.
        Wait(PauseSeconds);
        LetGo(to);
    }

    private Vector2 Pixels(Vector2 point)
    {
        var half = Root.Rect.Size / 2;
        return new Vector2(point.X + half.X, half.Y - point.Y) * game.Loop.PixelsPerUnit;
    }

    /// <summary>A caption or a sign stands for the control that it lies on.</summary>
    private static Node ControlOf(Node node)
    {
        for (var above = node; above != null; above = above.Parent)
            if (above.Components.Any(part => part is Selectable or IPointerClick or IPointerDrop)) return above;
        return node;
    }

    private static bool IsWithin(Node? node, Node other) => node != null && (node == other || IsWithin(node.Parent, other));
}

/*
 * Lends out windows from a stack of returned ones, placing each under the asked frame, and builds
 * a new one from the template when the stack runs out.
 */
namespace VantorGames.Core.UI.Components.Controls;

/// <summary>Lends windows to tooltips.</summary>
public sealed class ToolTipPool : SingletonBehaviour<ToolTipPool>
{
    private readonly Stack<ToolTipWindow> _pool = new();

    public required Func<ToolTipWindow> Template { get; init; }

    public static ToolTipWindow GetToolTip(Node frame)
    {
        var pool = Instance!;
        while (pool._pool.TryPop(out var free))
        {
            // A returned window stays under its last frame and may be destroyed while it waits.
            if (free.IsGone) continue;
            free.Node.SetParent(frame);
            free.Shown = true;
            return free;
        }
        var window = pool.Template();
        frame.AddChild(window);
        return window;
    }

    public static void ReturnToolTip(ToolTipWindow window)
    {
        window.Shown = false;
        Instance?._pool.Push(window);
    }
}

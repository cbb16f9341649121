/*
 * Counts or destroys the direct children that are active themselves.
 */
namespace VantorGames.Core.Helper;

public static class TransformExtensions
{
    public static int ActiveChildCount(this Node node) => node.Children.Count(child => child.ActiveSelf);

    public static void DestroyActiveChildren(this Node root)
    {
        // Backwards, a child that leaves the list moves none still to be visited.
        for (int i = root.Children.Count - 1; i >= 0; i--)
            if (root.Children[i].ActiveSelf) root.Children[i].Destroy();
    }
}

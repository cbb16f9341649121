using VantorGames.Engine.Widgets;

namespace VantorGames.Core.Helper;

public static class ScrollRectExtension
{
    /// <summary>Where the content has to be for a child to stand in the middle of the view, or as near to it as the ends allow.</summary>
    /// <param name="distance">How far beyond the child the middle is.</param>
    public static Vector2 GetContentScrollGoal(this ScrollView scrollView, Node child, Vector2 distance = default)
    {
        scrollView.Node.Scene?.Layout.Run();
        var (content, view) = (scrollView.Content.Rect, scrollView.Viewport.Rect.Size);
        var place = content.WorldToLocal(child.Rect.WorldPosition);
        return new(
            scrollView.Horizontal ? Goal(place.X, distance.X, content.Width, view.X) : 0,
            scrollView.Vertical ? Goal(place.Y, distance.Y, content.Height, view.Y) : 0);
    }

    private static float Goal(float place, float distance, float content, float view)
    {
        float hidden = content - view, half = view / 2;
        if (hidden <= 0) return 0;
        float beyond = place > content - half ? -distance : distance;
        return Math.Clamp(Math.Abs(place) + beyond - half, 0, hidden) * (place > 0 ? -1 : 1);
    }
}

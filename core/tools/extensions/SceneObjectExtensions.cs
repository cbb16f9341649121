using VantorGames.Engine.Input;

namespace VantorGames.Core.Helper;

public static class SceneObjectExtensions
{
    /// <summary>The first one below the object, not on it.</summary>
    public static T? GetComponentInChildrenOnly<T>(this Node node, bool includeInactive = false) where T : class =>
        node.Children.Where(child => includeInactive || child.ActiveSelf)
            .Select(child => child.GetBelow<T>(includeInactive)).FirstOrDefault(found => found != null);

    /// <summary>Colours every image of the object and below it, also the hidden ones.</summary>
    public static void SetColorOfChildren(this Node node, SKColorF color)
    {
        foreach (var image in node.GetAllBelow<Image>(hidden: true)) image.Color = color;
    }

    public static void SetBrightnessOfChildren(this Node node, float brightness) => node.SetColorOfChildren(new(brightness, brightness, brightness));
}

public static class SelectableExtensions
{
    public static bool HasFocus(this IFocusTarget target) => GameLoop.Current.Focus.Selected == target;
}

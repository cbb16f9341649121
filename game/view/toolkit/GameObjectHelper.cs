namespace VantorGames.HarnockAndZindle.View;

/// <summary>Takes children away. Only the gallery uses it.</summary>
public static class GameObjectHelper
{
    public static void RemoveFirstActiveChild(Node parent) => parent.Children.FirstOrDefault(child => child.ActiveSelf)?.Destroy();
}

namespace VantorGames.HarnockAndZindle.View;

public static class GameObjectHelper
{
    public static void RemoveFirstActiveChild(Node parent) => parent.Children.FirstOrDefault(child => child.ActiveSelf)?.Destroy();
}

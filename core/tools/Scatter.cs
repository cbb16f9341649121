namespace VantorGames.Core.Tools;

/// <summary>Chance for effects, from the loop's source that a test can seed.</summary>
public static class Scatter
{
    private static Random Chance => GameLoop.Current.Chance;

    public static float Between(float from, float to) => float.Lerp(from, to, Chance.NextSingle());

    /// <summary>So far to either side of 0.</summary>
    public static float Around(float reach) => Between(-reach, reach);

    public static Vector2 Around(float reachX, float reachY) => new(Around(reachX), Around(reachY));

    public static T OneOf<T>(IReadOnlyList<T> choices) => choices[Chance.Next(choices.Count)];
}

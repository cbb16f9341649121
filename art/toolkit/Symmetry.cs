namespace VantorGames.Art.Toolkit;

/// <summary>Most things have a left and a right.</summary>
internal static class Symmetry
{
    /// <summary>What a form is multiplied by to stand on the left, and on the right.</summary>
    public static readonly int[] Sides = [-1, 1];
}

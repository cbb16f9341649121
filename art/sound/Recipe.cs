namespace VantorGames.Art.Sound;

/// <summary>One sound of the game.</summary>
/// <param name="Make">The same dice make the same sound.</param>
/// <param name="Decibels">How much louder it plays than it was made, beside all the others.</param>
/// <param name="Takes">More than one for what is heard again and again.</param>
internal sealed record Recipe(Func<Dice, Clip> Make, float Decibels = 0, int Takes = 1)
{
    /// <summary>What is played in it, for whoever wants to read along.</summary>
    public Piece? Music { get; init; }
}

/// <summary>How loud things are beside each other.</summary>
internal static class Loud
{
    public const float Button = -9, Coin = -5, Blow = -5, Noise = -10, Music = -2;

    /// <summary>Nobody strikes three times alike: each take of a common blow is softer than the last.</summary>
    public static float Ease(Dice dice) => 2 * dice.Take;
}

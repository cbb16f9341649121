/*
 * Joins an amount to its good, which decides how the number is written.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>So much of one good.</summary>
public readonly record struct Cost(Good Good, long Amount)
{
    public string Number => Good.Write(Amount);

    public override string ToString() => $"{Artwork.InText(Good.Sign)} {Number}";
}

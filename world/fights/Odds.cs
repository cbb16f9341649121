namespace VantorGames.World.Fights;

/// <summary>How hard a monster is to beat.</summary>
/// <param name="Monster">So many hits it stands.</param>
/// <param name="Hero">So many of its hits a hero stands.</param>
/// <param name="Regard">How much the hero counts as he is, from 0 to 1. The rest is what he could be at the level of the monster.</param>
internal readonly record struct Odds(double Monster, double Hero, double Regard = 0)
{
    /// <summary>Its life is measured by what he could be alone, or it would grow while he learns to strike harder and comes back.</summary>
    public bool HasLifeOfItsOwn { get; init; }
    /// <summary>All that a hero can do counts, also his luck and the craft of his calling, so that nobody has it easier than others.</summary>
    public bool IsFair { get; init; }
}

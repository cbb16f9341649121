namespace VantorGames.World.Players;

/// <summary>What somebody writes about. The one who writes has fought or joined himself.</summary>
internal enum Cause
{
    Any,
    WonDuel,
    LostDuel,
    HeldFortress,
    LostFortress,
    JoinedGuild,
    NoGuild,
    Album,
    /// <summary>The hero has written to him.</summary>
    Answer,
}

/// <param name="Text">With {0} for a monster of the album, and {1} for the level.</param>
internal sealed record NeighbourLetter(Cause Cause, string Subject, string Text);

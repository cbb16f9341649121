namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Who is on which side of a battle. The own side is always the left one, but the server puts the guild that attacks, or the pet that does,
/// at the left. Faces, bars and blows all follow this one answer.
/// </summary>
public readonly record struct BattleSides(Battle Battle, OwnPlayer Own)
{
    public (List<Fighter> Left, List<Fighter> Right) Fighters =>
        IsFirstMirrored ? (Battle.FightersRight, Battle.FightersLeft) : (Battle.FightersLeft, Battle.FightersRight);

    /// <summary>Of the guilds, or of those whose pets fight.</summary>
    public (string Left, string Right) Names =>
        IsFirstMirrored ? (Battle.RightGuildName, Battle.LeftGuildName) : (Battle.LeftGuildName, Battle.RightGuildName);

    private bool IsFirstMirrored => Battle[0] is { } first && IsMirrored(first);

    public (Combatant Left, Combatant Right) Of(Fight fight) =>
        IsMirrored(fight) ? (fight.RightCombatant, fight.LeftCombatant) : (fight.LeftCombatant, fight.RightCombatant);

    /// <summary>Whoever was attacked in the arena or in his fortress stands at the right.</summary>
    public bool IsOwnAtRight(Fight fight) => fight.Kind.OwnSide == OwnSide.Right || Of(fight).Right.ID == Own.ID;

    public bool HasRightWon(Fight fight) => fight.HasRightWon != IsMirrored(fight);

    private bool IsMirrored(Fight fight) => fight.Kind.OwnSide switch
    {
        OwnSide.OfOwnGuild => Own.GuildID > 0 && Battle.RightGuildID == Own.GuildID,
        OwnSide.Swapped => true,
        _ => false
    };
}

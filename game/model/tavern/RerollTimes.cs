namespace VantorGames.HarnockAndZindle.Models;

/// <summary>From when on new offers are free, in server time.</summary>
public sealed class RerollTimes(GameModel root) : AModel<GameModel>(root)
{
    public long Quest { get; set; }
    /// <summary>The weapon shop.</summary>
    public long Harnock { get; set; }
    /// <summary>The magic shop.</summary>
    public long Zindle { get; set; }
    /// <summary>The day on which the witch last changed her mind.</summary>
    public long Witch { get; set; }
    /// <summary>What another fortress to attack costs, in coins.</summary>
    public long FortressRerollPrice { get; set; }
    public long ArenaEnemy { get; set; }
    public long Adventure { get; set; }
    public long FreeDiceRoll { get; set; }

    public override void ResetModel() =>
        Quest = Harnock = Zindle = Witch = FortressRerollPrice = ArenaEnemy = Adventure = FreeDiceRoll = 0;
}

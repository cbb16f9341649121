namespace VantorGames.HarnockAndZindle.BattleModel;

/// <summary>A participant of one side of a battle: a member by id, or a named unit with its number out of a total.</summary>
public sealed class Fighter
{
    public int ID { get; set; }
    public int Number { get; set; }
    public int Total { get; set; }
    public string Name { get; set; } = "";
    public bool IsFirstRound { get; set; }
    public bool IsAdditional { get; set; }
}

/*
 * Holds one fight as settable data; CombatLog picks its list by IsMarked and sorts it by Date.
 */
namespace VantorGames.HarnockAndZindle.MessageModel;

public sealed class CombatLogEntry
{
    public long ID { get; set; }
    public string Enemy { get; set; } = "";
    public bool Won { get; set; }
    public FightType FightType { get; set; }
    public int Date { get; set; }
    public CombatLogStatus Status { get; set; }
    public bool IsMarked { get; set; }
}

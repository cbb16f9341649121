/*
 * Holds one side of a fight as plain data that Fight reads: it compares ID with the attacker of a
 * round to tell the two sides apart.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed class Combatant : ICharacter
{
    public long ID { get; set; }
    public string Name { get; set; } = "";
    public int Level { get; set; }
    /// <summary>
    /// Fight divides the winner's remaining life by this to get his share, and answers 0 where this
    /// is 0.
    /// </summary>
    public long LifeMax { get; set; }
    public long LifeStart { get; set; }
    public long Strength { get; set; }
    public long Dexterity { get; set; }
    public long Intelligence { get; set; }
    public long Constitution { get; set; }
    public long Luck { get; set; }
    public FaceData Portrait { get; set; } = new();
    public Race Race { get; set; }
    public Gender Gender { get; set; }
    public Class Class { get; set; }
    /// <summary>Switched by the replay while it plays.</summary>
    public bool DruidBearRage { get; set; }
    public Item? Weapon { get; set; }
    public Item? Shield { get; set; }
}

namespace VantorGames.HarnockAndZindle.StableModel;

/// <summary>Each mount has a name for good riders and one for evil riders.</summary>
public enum MountType
{
    None = 0,
    Cow = 1, Pig = Cow,
    Horse = 2, Wolf = Horse,
    Tiger = 3, Raptor = Tiger,
    GriffinDragon = 4, DragonGriffin = GriffinDragon,
}

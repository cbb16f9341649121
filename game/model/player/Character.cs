/*
 * Holds the traits that players, companions and fighters share, and derives two answers from them.
 * The main attribute comes from the class through the ClassValues table, and the attitude comes
 * from the race.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>Who somebody is and looks like: a player, a companion or a fighter.</summary>
public interface ICharacter
{
    FaceData Portrait { get; set; }
    string Name { get; set; }
    int Level { get; set; }
    Gender Gender { get; set; }
    Class Class { get; set; }
    Race Race { get; set; }
}

public sealed class Character : ICharacter
{
    public FaceData Portrait { get; set; } = new();
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public Gender Gender { get; set; }
    public Class Class { get; set; }
    public Race Race { get; set; }

    /// <summary>
    /// Looked up on each read, so it follows a change of Class.
    /// </summary>
    public AttributeType MainAttribute => GetMainAttribute(Class);

    public static AttributeType GetMainAttribute(Class character) => ClassValues.Get(character).MainAttribute;
}

public static class CharacterHelper
{
    /// <summary>
    /// The ranges rely on the numeric order of Race, so a race inserted between two bounds takes on
    /// that side's attitude. Values outside both ranges give None.
    /// </summary>
    public static Attitude GetAttitude(ICharacter character) => character.Race switch
    {
        >= Race.Human and <= Race.Gnome => Attitude.Good,
        >= Race.Orc and <= Race.Demon => Attitude.Evil,
        _ => Attitude.None,
    };
}

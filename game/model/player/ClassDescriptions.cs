namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>The ids of the texts that present a class.</summary>
public readonly record struct ClassDescription(Class Class, string Name, string Description);

public static class ClassDescriptions
{
    public static ClassDescription Get(Class character) =>
        character == Class.None ? default : new(character, $"class_name_{(int)character}", $"class_info_{(int)character}");
}

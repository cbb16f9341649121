namespace VantorGames.Engine.Storage;

public enum SettingsFault { InUse, Unreadable, WrongLine, WrongField }

/// <summary>The settings cannot be used until a person has seen to them. Nothing in them has been replaced.</summary>
/// <param name="location">The file, or the folder that is in use.</param>
/// <param name="place">The field, or the number of the line. Never a value, which may be a secret.</param>
public sealed class SettingsException(SettingsFault fault, string location, string place = "") : Exception(fault switch
{
    SettingsFault.InUse => $"Another copy of the program is using {location}.",
    SettingsFault.Unreadable => $"{location} cannot be read.",
    SettingsFault.WrongLine => $"{location} has a mistake in line {place}.",
    _ => $"{location} has a mistake in the field {place}.",
})
{
    public SettingsFault Fault => fault;
    public string Location => location;
    public string Place => place;
}

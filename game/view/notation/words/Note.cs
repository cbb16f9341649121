namespace VantorGames.HarnockAndZindle.View;

/// <summary>A label below or beside something: smaller and quieter.</summary>
public sealed class Note : Label
{
    public Note(string textID = "") : base(textID, Sizes.Note) => Role = Role.Quiet;
}

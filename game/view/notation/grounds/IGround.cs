namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something that texts stand on; their colours follow from it.</summary>
public interface IGround
{
    Roles Roles { get; }
}

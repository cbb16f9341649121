namespace VantorGames.Core.Loca;

/// <summary>The texts of one language.</summary>
public interface ILocalization
{
    string Language { get; }
    /// <summary>The text as it is stored, or an empty one.</summary>
    string GetTranslation(string textID);
    bool HasTranslation(string textID);
    /// <summary>Later texts replace and complete the ones that are there.</summary>
    void UpdateLoca(ReadOnlySpan<byte> bytes);
}

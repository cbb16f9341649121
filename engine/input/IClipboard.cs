namespace VantorGames.Engine.Input;

/// <summary>The text that programs of this desktop hand to each other.</summary>
public interface IClipboard
{
    string Text { get; set; }
}

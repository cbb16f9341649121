namespace VantorGames.HarnockAndZindle.BlacksmithModel;

public enum BlacksmithAction
{
    None = 0, SocketUpgrade = 1, AttributeUpgrade = 2, Dismantling = 3, GemExtraction = 4, ChangeLook = 5,
    SwitchRunes = 6,
}

public readonly record struct BlacksmithPrice(int Metal, int Arcane);

/// <summary>Where an item lies; slots count from 1.</summary>
public readonly record struct ItemPosition(DragDropArea Area, int Index);

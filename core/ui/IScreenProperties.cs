namespace VantorGames.Core.UI;

/// <summary>What a screen is opened with.</summary>
public interface IScreenProperties;

/// <summary>The model of the whole game, as far as the screens' framework knows it.</summary>
public interface IGameModel;

public enum ScreenPosition { Default = 0, Left = 1, Right = 2, Inner = 3 }

public enum PopupType
{
    /// <summary>A full screen or a pane beside one.</summary>
    None = 0,
    /// <summary>A dialog that the player asked for.</summary>
    UserTriggered = 1,
    /// <summary>A dialog that the game opens at once.</summary>
    Automatic = 2,
    /// <summary>A dialog of the game that waits for its turn.</summary>
    Queueable = 3
}

public enum ScreenManagerMode { Landscape = 0, Portrait = 1, Console = 2 }

public enum ScreenTransition { None = 0, Crossfade = 1, FadeOverBlack = 2 }

using VantorGames.App.Devices;
using VantorGames.Core.Tools;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.World;

namespace VantorGames.App;

/// <summary>What the program is started for.</summary>
internal enum Job { Play, Tour, Gallery, Sheets, Sounds, Help }

/// <summary>What the command line asks for. Whatever is null was not mentioned.</summary>
internal sealed record Options
{
    public Job Job { get; init; }
    /// <summary>Gets the pictures, sheets or sounds.</summary>
    public string Folder { get; init; } = "";
    /// <summary>The sheets or sounds that are wanted; all, when there are none.</summary>
    public string[] Names { get; init; } = [];
    /// <summary>The screens of the tour; all, when there are none.</summary>
    public IReadOnlyList<ScreenType> Screens { get; init; } = [];
    /// <summary>The tour measures instead of taking pictures.</summary>
    public bool MeasuresSpeed { get; init; }
    /// <summary>Nothing has been painted or played before.</summary>
    public bool IsCold { get; init; }

    /// <summary>The level of the ready-made hero.</summary>
    public int? Hero { get; init; }
    /// <summary>What the clocks of the player and of the world show at the start.</summary>
    public DateTimeOffset? Date { get; init; }
    public Device Device { get; init; } = Device.Desktop;
    public string? Language { get; init; }
    public bool? HasReducedPictures { get; init; }
    public SKSizeI? Size { get; init; }

    /// <summary>Chooses the language and the pictures as a player would have before this start.</summary>
    public void ApplyTo(GameLoop game)
    {
        if (Language != null) game.Preferences.Set("language", Language);
        if (HasReducedPictures is { } isReduced) AppParameters.ParseParameter(isReduced ? "sd" : "hd");
        GameModelManager.CurrentGameModel.Settings.LoadFromPreferences();
    }
}

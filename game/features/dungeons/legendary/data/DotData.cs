using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All that a theme of the legendary dungeon has of its own: colours, places, monsters, lines, noises and its fire.</summary>
public sealed class DotData
{
    private static IADungeonType _loadedType;
    private static DotData? _loadedData;

    private IADungeonType _theme;

    /// <summary>That of the current run; nothing until a screen has loaded it.</summary>
    public static DotData? Current
    {
        get
        {
            var theme = GameModelManager.CurrentGameModel.Dungeons.DungeonType;
            if (theme == _loadedType && _loadedData != null) return _loadedData;
            (_loadedType, _loadedData) = (theme, ContentManager.GetContent<DotData>(GetIdentifier(theme)));
            _loadedData?._theme = theme;
            return _loadedData;
        }
    }

    /// <summary>The frames of a torch.</summary>
    public Sprite[] Flames { get; init; } = [];
    public DotInfo Info => field ??= DotThemes.InfoOf(_theme);
    public DotMonsterMapping MonsterMapping => field ??= DotBestiary.MappingOf(_theme);
    public DotVoiceMapping VoiceMapping => field ??= new();
    public DotAmbientSoundInfo AmbientMapping => field ??= DotThemes.NoisesOf(_theme);

    public static ContentIdentifier GetIdentifier(IADungeonType dungeonType)
    {
        string asset = "dot_data_" + dungeonType.ToString().ToLowerInvariant();
        return new(typeof(DotData), "dot/" + asset, asset);
    }
}

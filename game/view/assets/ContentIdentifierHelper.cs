using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Says in which bundle a picture, a sound or a set of them lies, and under which name. Bundles and client must agree letter for letter.
/// </summary>
public static partial class ContentIdentifierHelper
{
    private const string SdSuffix = "_sd";

    private static readonly Dictionary<Type, SetLocation> Sets = new(
    [
        .. AccountSets.Locations,
        .. TownSets.Locations,
        .. CharacterSets.Locations,
        .. DungeonSets.Locations,
        .. GuildSets.Locations,
        .. FortressSets.Locations,
        .. PetSets.Locations,
        .. ShopSets.Locations,
    ]);

    /// <summary>The game was started with smaller pictures.</summary>
    public static bool UseSdGraphics => Model.Settings.SdGraphicsInUse;
    public static string Suffix => UseSdGraphics ? SdSuffix : "";

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>The one data asset of a class.</summary>
    public static ContentIdentifier GetIdentifier(Type type)
    {
        var set = LocationOf(type);
        string suffix = set.HasOneQuality ? "" : Suffix;
        return new(type, set.Bundle + suffix, (set.Asset ?? AsAssetName(set.Bundle)) + suffix);
    }

    private static SetLocation LocationOf(Type type) => type.Name switch
    {
        nameof(TownSprites) when SeasonHelper.IsWinter => new("town/townwintersprites"),
        nameof(BaseTavernSprites) when Model.Server.IsSpeed => new("tavern/basetavernspeedserver", "basetavernspeedserversprites"),
        nameof(ToiletSprites) when Model.Tavern.IsCleaningEvent => new("tavern/toiletcleansprites"),
        _ => Sets.GetValueOrDefault(type) ?? throw Unknown(type)
    };

    private static ArgumentException Unknown(Type type) => new("Could not find ContentIdentfier for type " + type.FullName);

    /// <summary>The folder of a path.</summary>
    public static string AsAssetBundle(string path) => path.LastIndexOfAny(['/', '\\']) is >= 0 and var slash ? path[..slash].Replace('\\', '/') : "";

    public static string AsAssetName(string path) => path[(path.LastIndexOfAny(['/', '\\']) + 1)..];
}

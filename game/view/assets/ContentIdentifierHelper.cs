using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Says in which bundle a picture, a sound or a set of them lies, and under which name. Bundles and client must agree letter for letter.
/// </summary>
public static partial class ContentIdentifierHelper
{
    private const string SdSuffix = "_sd";

    /// <summary>The sets of pictures by their classes. One that bears another name than its bundle has it behind a colon.</summary>
    private static readonly Dictionary<string, string> Sets = new()
    {
        ["DungeonSprites"] = "dungeonsprites", ["AlbumBookSprites"] = "albumbooksprites", ["CompanionSprites"] = "companionsprites",
        ["YellowPortalSprites"] = "yellowportalsprites", ["TowerSprites"] = "towersprites", ["WitchSprites"] = "witchsprites",
        ["BlacksmithSprites"] = "blacksmithsprites", ["ShopSprites"] = "shopsprites", ["PetUnlockSprites"] = "petunlocksprites",
        ["TownSprites"] = "town/townsprites", ["TownAnimationSprites"] = "town/townanimationsprites",
        ["TavernAssets"] = "tavern/tavernassets", ["BaseTavernSprites"] = "tavern/basetavern:basetavernsprites",
        ["TavernLifeSprites"] = "tavern/tavernlife", ["ToiletSprites"] = "tavern/toiletsprites", ["TavernSubScreenSprites"] = "tavern/subscreensprites:TavernSubScreenSprites",
        ["TavernAdventCandleHolder"] = "tavern/events/advent:TavernScreenCandleHolderAdvent",
        ["EventIconSprites"] = "eventicons:EventIconSprites", ["RegistrationClassSprites"] = "registration/registrationclasssprites",
        ["WheelSprites"] = "wheel/wheelsprites", ["StableSprites"] = "stable/stablesprites", ["LandscapeFrameSprites"] = "ui/landscapeframesprites",
        ["AdventCalendarSprites"] = "adventcalendarsprites", ["DungeonsOverviewSprites"] = "dungeonsoverviewsprites",
        ["AnimatedOverlaySprites"] = "animatedoverlaysprites",
        ["EventIntroSprites"] = "dot/dotintrosprites", ["DotOverviewAssets"] = "dot/overviewassets:dotoverviewassets",
        ["DotDoorSpritesSpecial"] = "dot/doorsspecial", ["DotBuffSprites"] = "dot/buffs", ["DotGemOfFateSprites"] = "dot/gemsoffate",
        ["DotWinSprites"] = "dot/win", ["DotModeSelectSprites"] = "dot/modeselectsprites:DotModeSelectSprites",
        ["DotModeSelectPortraitSprites"] = "dot/modeselectportraitsprites:DotModeSelectPortraitSprites",
        ["DotModeSprites"] = "dot/modesprites:DotModeSprites", ["DotMultiRewardSprites"] = "dot/multirewardsprites:DotMultiRewardSprites",
        ["PrestartOverlayAssets"] = "prestart/prestartoverlayassets", ["PrestartCommonAssets"] = "prestart/prestartcommonassets",
        ["PrestartIngameAssets"] = "prestart/prestartingameassets",
        ["IdleGameShopSprites"] = "idlegame/idlegameshopsprites", ["IdleGameCompletedSprites"] = "idlegame/idlegamecompletedsprites",
        ["GTRankingSprites"] = "gt/gtrankingsprites", ["GTInteractionFrameSprites"] = "gt/gtinteractionframesprites",
        ["GTSnackSprites"] = "gt/gtsnackssprites", ["GTDailyRewardSprites"] = "gt/gtdailyreward",
    };

    /// <summary>Those that come in one quality.</summary>
    private static readonly Dictionary<string, string> SetsOfOneQuality = new()
    {
        ["FlagSprites"] = "flagsprites", ["RuneSprites"] = "runesprites", ["AlbumSprites"] = "albumsprites", ["GuildSprites"] = "guildsprites",
        ["FortressSprites"] = "fortresssprites", ["COASprites"] = "coasprites", ["PlayerIconSprites"] = "playericonsprites",
        ["ToolSprites"] = "toolsprites", ["PetSmallSprites"] = "petsmallsprites", ["PetMediumSprites"] = "petmediumsprites",
        ["SmallAchievementSprites"] = "achievements/smallachievementsprites", ["TavernTabSprites"] = "tavern/taverntabsprites",
        ["MountSounds"] = "sounds/mountsounds:MountSounds", ["DotUISprites"] = "dot/ui:dotui", ["DiceGameComponent"] = "dicegame3d",
    };

    /// <summary>The player has chosen smaller pictures.</summary>
    public static bool UseSdGraphics => Model.Settings.SdGraphics;
    public static string Suffix => UseSdGraphics ? SdSuffix : "";

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>The one data asset of a class.</summary>
    public static ContentIdentifier GetIdentifier(Type type) =>
        SetsOfOneQuality.TryGetValue(type.Name, out string? path) ? Split(type, path, "") : Split(type, PathOf(type), Suffix);

    private static string PathOf(Type type) => type.Name switch
    {
        nameof(TownSprites) when SeasonHelper.IsWinter => "town/townwintersprites",
        nameof(BaseTavernSprites) when Model.Server.IsSpeed => "tavern/basetavernspeedserver:basetavernspeedserversprites",
        nameof(ToiletSprites) when Model.Tavern.IsCleaningEvent => "tavern/toiletcleansprites",
        _ => Sets.GetValueOrDefault(type.Name) ?? throw Unknown(type)
    };

    private static ContentIdentifier Split(Type type, string path, string suffix)
    {
        string[] names = path.Split(':');
        return new(type, names[0] + suffix, (names.Length > 1 ? names[1] : AsAssetName(path)) + suffix);
    }

    private static ArgumentException Unknown(Type type) => new("Could not find ContentIdentfier for type " + type.FullName);

    /// <summary>The folder of a path.</summary>
    public static string AsAssetBundle(string path) => path.LastIndexOfAny(['/', '\\']) is >= 0 and var slash ? path[..slash].Replace('\\', '/') : "";

    public static string AsAssetName(string path) => path[(path.LastIndexOfAny(['/', '\\']) + 1)..];
}

/*
 * Ties the places of the town to a sprite, a text key and a function that creates the command or
 * dialog they lead to. Those functions read the game model when they are called, so level, quest
 * status and rank count as they are at that moment. BuildingOf maps a navigation section to its
 * place, and both TryGet methods answer from it with the picture to highlight.
 */
using System.Diagnostics.CodeAnalysis;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where each place leads.</summary>
public sealed partial class TownScreen
{
    /// <summary>
    /// Field initialisers can't reach the instance, so these functions use only static members:
    /// Game, Own, PassGate and GreetFromFrameSeller. The blacksmith and the witch lead to an
    /// explaining dialog as long as their restriction holds, and the cat leads to the running
    /// adventure during a quest, otherwise to the quest giver.
    /// </summary>
    private readonly TownPlace
        _fortress = new(TownSpriteType.Fortress, "town_fortress", () => new OpenFortressCommand()),
        _dungeons = new(TownSpriteType.Dungeon, "town_dungeons", PassGate),
        _cityGuard = new(TownSpriteType.CityWall, "town_city_guard", () => new OpenCityGuardCommand()),
        _hallOfFame = new(TownSpriteType.HOF, "town_hall_of_fame",
            () => new OpenRankingCommand(RankingType.Heroes, Own.HeroRank)),
        _guild = new(TownSpriteType.Guild, "town_guild", () => new OpenOwnGuildCommand()),
        _weaponShop = new(TownSpriteType.WeaponShop, "town_weapon_shop", () => new OpenShopCommand(ShopType.Weapon)),
        _magicShop = new(TownSpriteType.MagicShop, "town_magic_shop", () => new OpenShopCommand(ShopType.Magic)),
        _blacksmith = new(TownSpriteType.Blacksmith, "town_blacksmith", () => Restrictions.BlacksmithUnlocked(Game)
            ? new OpenBlacksmithCommand() : new OpenDialogAction("blacksmith_level_too_low_title", "blacksmith_level_too_low_text")),
        _arena = new(TownSpriteType.Arena, "town_arena", () => new OpenArenaCommand()),
        _tavern = new(TownSpriteType.Tavern, "town_tavern", () => new OpenTavernCommand { IgnoreDungeon = true }),
        _witch = new(TownSpriteType.Witch, "town_witch", () => Restrictions.WitchUnlocked(Game)
            ? new OpenWitchCommand() : new OpenDialogAction("no_witch_title", "no_witch_text")),
        _well = new(TownSpriteType.Well, "town_well", () => new OpenCharacterCommand()),
        _stables = new(TownSpriteType.Stable, "town_stables", () => new OpenStableCommand()),
        _pets = new(TownSpriteType.Pets, "town_pets", () => new OpenPetsCommand()),
        _notices = new(TownSpriteType.TodoDisplay, "town_notices",
            () => new OpenDialogAction<NullScreenProperties>(ScreenType.ToDo, NullScreenProperties.Properties)),
        _waggon = new(TownSpriteType.Wheel, "town_wheel", () => new OpenWheelCommand()),
        _dealer = new(TownSpriteType.Dealer, "town_dealer", () => new OpenDealerCommand()),
        _frameSeller = new(TownSpriteType.GoldenFrameGuy, "town_frame_seller", () => new OpenGoldenFrameGuyCommand())
        {
            PointerEntered = GreetFromFrameSeller
        },
        _cat = new(TownSpriteType.TreesAndCrates, "town_cat",
            () => Game.GameStateMachine.ActionStatus == ActionStatus.Questing ? new OpenAdventureCommand() : new OpenQuestGiverCommand());

    /// <summary>
    /// Read anew on each access, so a place follows when another model becomes the current one.
    /// </summary>
    private static GameModel Game => GameModelManager.CurrentGameModel;
    private static OwnPlayer Own => Game.Players.Own;

    /// <summary>
    /// The assignment within the comparison fills the out parameter, which stays null for a section
    /// without a place here.
    /// </summary>
    public bool TryGetBuildingImage(NavigationSection section, [NotNullWhen(true)] out HighlightedImage? component) =>
        (component = BuildingOf(section)) != null;

    bool IShowsPlaces.TryGetHighlightComponent(NavigationSection route, [NotNullWhen(true)] out HighlightedImage? component) =>
        TryGetBuildingImage(route, out component);

    /// <summary>
    /// Both dungeon sections share one gate. Places without an arm, such as the well or the witch,
    /// are not found by section, so they are neither highlighted nor scrolled to for a tip.
    /// </summary>
    private TownPlace? BuildingOf(NavigationSection section) => section switch
    {
        NavigationSection.Tavern => _tavern,
        NavigationSection.Arena => _arena,
        NavigationSection.WeaponShop => _weaponShop,
        NavigationSection.MagicShop => _magicShop,
        NavigationSection.Stable => _stables,
        NavigationSection.Fortress => _fortress,
        NavigationSection.Guild => _guild,
        NavigationSection.HallOfFame => _hallOfFame,
        NavigationSection.Wheel => _waggon,
        NavigationSection.Dealer => _dealer,
        NavigationSection.Dungeon or NavigationSection.Dungeons => _dungeons,
        NavigationSection.Pets => _pets,
        _ => null
    };

    /// <summary>
    /// A draw above 0.2, say 0.5, plays a greeting; 0.2 or less picks a line by the gender of the
    /// player's character.
    /// </summary>
    private static void GreetFromFrameSeller()
    {
        const string voice = "goldenframeguy/hover";
        const double shareOfFlattery = 0.2;
        if (GameLoop.Current.Chance.NextDouble() > shareOfFlattery) new PlayGreetingVoiceAction(voice, "").Execute();
        else new PlayVoiceAction(voice, Own.Character.Gender == Gender.Male ? "greetings_male" : "greetings_female", variantCount: 0).Execute();
    }

    /// <summary>
    /// Plays the gate's sound before it hands over the command, so call it only when the command is
    /// wanted.
    /// </summary>
    private static OpenDungeonsOverviewCommand PassGate()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.DungeonGate, SoundType.Effect);
        return new OpenDungeonsOverviewCommand();
    }
}

/*
 * Tells from a hero's present state how far he is with an achievement. Measures yields a number
 * for those with a bar, Conditions a plain yes or no, and the small functions below build or share
 * the tests of both tables. GrantNext runs through the two tables, skips what is already done, and
 * hands the results to SetProgress, which cuts them to the goal. Only then does it look for one to
 * grant. Below its goal a measured value may fall again, but once the goal is reached it stays.
 */
using static VantorGames.HarnockAndZindle.AlbumModel.AchievementType;

namespace VantorGames.World.Features;

/// <summary>The achievements that can be told by looking at a hero.</summary>
internal static partial class AchievementRules
{
    // Gems of the largest of the three sizes.
    private const int FirstRoyalGem = 3 * ItemPictures.OfGemSize;
    /// <summary>
    /// BEWITCHED asks for this many worn things with an enchantment. Worn leaves out empty places,
    /// so these don't count towards it.
    /// </summary>
    private const int EnchantedPlaces = 9;

    /// <summary>Those that have a bar in the album, and how far he has come.</summary>
    private static readonly (AchievementType Type, Func<Hero, long> Measure)[] Measures =
    [
        (STORYTELLER, hero => hero.Tower.TowerLevel),
        (DARKWANDERER, hero => hero.Portal[0]),
        (BIGSPENDER, hero => hero.Beers),
        (GOTTHETURN, hero => hero.LuckyTurnsToday),
        (LUCKYLORD, hero => hero[Resource.LuckyCoins]),
        (WELLFEEDED, hero => hero.Pets.PetStatus.ToArray().Sum()),
        (TRUSTED, FriendRules.CountFriends),
        (LEGENDARYEQUIPMENT, AlbumRules.CountLegendaries),
        (LORDOFDIGGER, hero => Achievements.CountDigging(
            hero.GetBuilding(BuildingType.GemMine), hero.Tower.GetBuilding(UnderworldBuildingType.GoldPit))),
        (ATTR100, HighestAttribute), (ATTR1000, HighestAttribute), (ATTR10000, HighestAttribute),
        (HEROOFOSTEROS, Light(DungeonType.Easteros_B)), (SHADOWPLAY, Shadow(DungeonType.Easteros_B)),
        (HURRIKAN, Shadow(DungeonType.Twister)), (YOUTUBER, Shadow(DungeonType.YTDungeon)),
        (WITCHCRAFTUNDONE, Shadow(DungeonType.Academy_B)), (MORDOR, Shadow(DungeonType.Ring_B)),
        (NORDICDUNGEON, Light(DungeonType.Nordic)), (NORDICSHADOW, Shadow(DungeonType.Nordic)),
        (GREEKGODSDUNGEON, Light(DungeonType.Greek)), (GREEKGODSHADOW, Shadow(DungeonType.Greek)),
        (BIRTHDAYDUNGEON, Light(DungeonType.Birthday)), (BIRTHDAYSHADOW, Shadow(DungeonType.Birthday)),
        (DRAGONSDUNGEON, Light(DungeonType.Dragons)), (DRAGONSSHADOW, Shadow(DungeonType.Dragons)),
        (HORRORDUNGEON, Light(DungeonType.Horror)), (HORRORSHADOW, Shadow(DungeonType.Horror)),
        (SUPERHEROESDUNGEON, Light(DungeonType.Superheroes)), (SUPERHEROESSHADOW, Shadow(DungeonType.Superheroes)),
        (ANIMEDUNGEON, Light(DungeonType.Anime)), (ANIMESHADOW, Shadow(DungeonType.Anime)),
        (GIANTMONSTERSDUNGEON, Light(DungeonType.GiantMonsters)), (GIANTMONSTERSSHADOW, Shadow(DungeonType.GiantMonsters)),
    ];

    /// <summary>
    /// A test that holds sets the progress to 1, and it is asked again at each GrantNext until the
    /// achievement is done. Ranks must be above 0, so a hero without one passes none of the three,
    /// while rank 1 passes all of them. COLLECTOR doubles the entries instead of halving the total,
    /// so that an odd total rounds up: of 5, 3 are needed. For JUWLER a single worn thing with
    /// Sockel 1 spoils it, 0 does not, and at least one must be above 1. The rune entries need
    /// IDLERUNES1 and its followers to be numbered in the order of BandMilestones.Runes.
    /// </summary>
    private static readonly (AchievementType Type, Func<Hero, bool> IsReached)[] Conditions =
    [
        (FINALYEIGHTEEN, hero => hero.Level >= 18),
        (SUPERHERO, hero => hero.Level >= 100),
        (SUPERSUPERHERO, hero => hero.Level >= 200),
        (HERO, hero => hero.Rank is > 0 and <= 1000),
        (ELITE, hero => hero.Rank is > 0 and <= 100),
        (TOPOFTHEICEBERG, hero => hero.Rank == 1),
        (WANDERER, hero => hero.GetProgress(isShadow: false).Take(9).All(floors => floors >= 10)),
        (SHADOWTRAVELER, hero => DungeonHelper.MapTypes.Any(dungeon => hero.GetProgress(isShadow: true)[(int)dungeon] > 0)),
        (DRAGONRIDER, hero => hero.Mount == 4),
        (PETFRIEND, hero => hero.Pets.PetCount > 0),
        (LOADOFPETS, hero => hero.Pets.PetCount >= 50),
        (GOTTOCATCHTHEMALL, hero => hero.Pets.PetCount >= 100),
        (PETTRAINER, hero => hero.Pets.PetLevel.ContainsAnyInRange(100, long.MaxValue)),
        (MYSELFANDME, hero => hero.Mirror),
        (FINDTHEGRAIL, hero => hero.HasGrail),
        (THATWASABOUTTIME, hero => hero.Tower.GetBuilding(UnderworldBuildingType.TimeMachine) > 0),
        (ANUAL, hero => hero.LastSeen - hero.RegistrationDate >= 365 * Day),
        (MUSHROOMER, hero => GetProgress(hero, LUCKYMUSHROOM) > 0),
        (SUPPORTER, hero => hero.MushroomsBought > 0),
        (COLLECTOR, hero => 2 * hero.AlbumEntries >= AlbumRules.Entries),
        (FIRSTLEGENDARY, hero => AlbumRules.CountLegendaries(hero) > 0),
        (ALLITEMSLOTS, hero => !hero.HasRoom),
        (DRESSED, hero => IsDressed(hero, DragDropArea.Inventory, item => true)),
        (DUMMYEQUIPMENT, hero => IsDressed(hero, DragDropArea.Doll, item => true)),
        (EPIC, hero => IsDressed(hero, DragDropArea.Inventory, IsEpic)),
        (EPICCOMPANION, hero => Enumerable.Range(0, TowerRecord.Companions).Any(i => IsDressed(hero, DragDropArea.TowerCompanion1 + i, IsEpic))),
        (JUWLER, hero => IsDressed(hero, DragDropArea.Inventory, item => item.Sockel != 1) && Worn(hero).Any(item => item.Sockel > 1)),
        (BLACKSTONE, hero => Worn(hero).Any(item => item.Sockel >= FirstRoyalGem)),
        (BEWITCHED, hero => Worn(hero).Count(item => item.EnchantmentTyp > 0) >= EnchantedPlaces),
        (UNDERWORLDALL5, Underworld(5)), (UNDERWORLDALL10, Underworld(10)), (UNDERWORLDALL15, Underworld(15)),
        .. BandMilestones.Runes.Select((runes, i) => (IDLERUNES1 + i, (Func<Hero, bool>)(hero => hero.Idle.RunesTotal >= runes))),
        (IDLECOMPLETED, hero => hero.Idle.RunesTotal > ArenaManager.RunesAbsoluteMax),
        (IDLEBUILDING25, hero => !hero.Idle.Level.ContainsAnyInRange(0, 24)),
    ];

    /// <summary>
    /// Places count from 0 here. The query is lazy: it reads the hero when it is enumerated, and
    /// again with each further enumeration.
    /// </summary>
    public static IEnumerable<Slot> Worn(Hero hero) => Enumerable.Range(0, Hero.Places).Select(hero.Worn).Where(item => !item.IsEmpty);

    /// <summary>Luck does not count.</summary>
    private static long HighestAttribute(Hero hero) => hero.Attribut[..(int)AttributeType.Luck].ToArray().Max();

    /// <summary>
    /// Gives back a function, so that the table can be built once and still read the hero as he is
    /// at each call. The number of the dungeon is the index into his progress, and SetProgress cuts
    /// what is above the goal.
    /// </summary>
    private static Func<Hero, long> Light(DungeonType dungeon) => hero => hero.GetProgress(isShadow: false)[(int)dungeon];

    /// <summary>
    /// Like Light, but from the shadow progress, the same numbers that SHADOWTRAVELER looks
    /// through.
    /// </summary>
    private static Func<Hero, long> Shadow(DungeonType dungeon) => hero => hero.GetProgress(isShadow: true)[(int)dungeon];

    /// <summary>
    /// One building below the level is enough to fail. Underworld(5) looks for any level from 0 to
    /// 4, so a building that still stands at 0 spoils it too.
    /// </summary>
    private static Func<Hero, bool> Underworld(int level) => hero => !hero.Tower.BuildingLevel.ContainsAnyInRange(0, level - 1);

    /// <summary>
    /// Legendary things pass as epic ones. A slot whose ToItem gives null matches neither pattern
    /// and does not pass.
    /// </summary>
    private static bool IsEpic(Slot item) => item.ToItem() is { IsEpic: true } or { IsLegendary: true };

    /// <summary>Every place in which the wearer can have something holds something that fits.</summary>
    private static bool IsDressed(Hero hero, DragDropArea area, Func<Slot, bool> fits) => Enumerable.Range(0, Hero.Places).All(place =>
        hero.GetPlace(area, place + 1) is { } item
        && (item.IsEmpty ? Inventory.Takes(place, hero.GetWearer(area)) == ItemType.None : fits(item)));
}

using VantorGames.HarnockAndZindle.AlbumModel;
using static VantorGames.HarnockAndZindle.AlbumModel.AchievementType;

namespace VantorGames.World.Features;

/// <summary>The achievements that can be told by looking at a hero. Each stays his, and adds to all his attributes.</summary>
internal static class AchievementRules
{
    private const int Count = 103;
    private const int Worth = 5;

    private static readonly (AchievementType Type, Func<Hero, bool> IsReached)[] Goals =
    [
        (FINALYEIGHTEEN, hero => hero.Level >= 18),
        (SUPERHERO, hero => hero.Level >= 100),
        (SUPERSUPERHERO, hero => hero.Level >= 200),
        (HERO, hero => hero.Rank is > 0 and <= 1000),
        (ELITE, hero => hero.Rank is > 0 and <= 100),
        (TOPOFTHEICEBERG, hero => hero.Rank == 1),
        (WANDERER, hero => hero.GetProgress(isShadow: false).Take(9).All(floors => floors >= 10)),
        (STORYTELLER, hero => hero.Tower.TowerLevel >= 100),
        (DARKWANDERER, hero => hero.Portal[0] >= 50),
        (SHADOWTRAVELER, hero => hero.GetProgress(isShadow: true).Take(DungeonMap.Count).Any(floors => floors > 0)),
        (DRAGONRIDER, hero => hero.Mount == 4),
        (BIGSPENDER, hero => hero.Beers >= 10),
        (GOTTHETURN, hero => hero.LuckyTurnsToday >= 20),
        (LUCKYLORD, hero => hero[Resource.LuckyCoins] >= 1000),
        (PETFRIEND, hero => hero.Pets.PetCount > 0),
        (LOADOFPETS, hero => hero.Pets.PetCount >= 50),
        (GOTTOCATCHTHEMALL, hero => hero.Pets.PetCount >= 100),
        (PETTRAINER, hero => hero.Pets.PetLevel.ContainsAnyInRange(100, long.MaxValue)),
        (MYSELFANDME, hero => hero.Mirror),
        (FINDTHEGRAIL, hero => hero.HasGrail),
        (THATWASABOUTTIME, hero => hero.Tower.GetBuilding(UnderworldBuildingType.TimeMachine) > 0),
        (ANUAL, hero => hero.LastSeen - hero.RegistrationDate >= 365 * 86_400),
        (ATTR100, hero => hero.Attribut.ContainsAnyInRange(100, long.MaxValue)),
        (ATTR1000, hero => hero.Attribut.ContainsAnyInRange(1000, long.MaxValue)),
    ];

    public static Report[] Reports { get; } = [(_, hero) => $"achievement:{string.Join('/', GetRow(hero))}"];

    /// <summary>What a hero brings along when he enters is his without a celebration.</summary>
    public static void CatchUp(Hero hero)
    {
        while (GrantNext(hero) != None) Figures.Count(hero);
    }

    /// <summary>A reply has room for one. A second comes with the next.</summary>
    public static void Announce(Call call)
    {
        if (GrantNext(call.Hero) is not None and var type) call.Say("newachievement", (int)type);
    }

    /// <summary>Whether each is done, then how far each has come, and one number more.</summary>
    private static long[] GetRow(Hero hero) => hero.Row("achievement", 2 * Count + 1);

    private static AchievementType GrantNext(Hero hero)
    {
        long[] row = GetRow(hero);
        var type = Array.Find(Goals, goal => row[(int)goal.Type - 1] == 0 && goal.IsReached(hero)).Type;
        if (type == None) return None;
        (row[(int)type - 1], row[Count + (int)type - 1]) = (1, Achievements.GetMax((int)type));
        foreach (ref long attribute in hero.Attribut) attribute += Worth;
        return type;
    }
}

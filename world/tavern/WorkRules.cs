/*
 * Pays a hero for whole hours spent on guard. Start fixes the wages and the length, Finish pays
 * once the end time has come, and Stop breaks off without pay. ActionStatus keeps the order: a
 * shift begins only from None, and only one that is Working can be stopped or finished.
 */
namespace VantorGames.World.Features;

/// <summary>Shifts of the city guard, and their pay.</summary>
internal static class WorkRules
{
    public static RequestTable Requests { get; } = new()
    {
        ["PlayerWorkStart"] = Start,
        ["PlayerWorkStop"] = Stop,
        ["PlayerWorkFinished"] = Finish,
    };

    public static Report[] Reports { get; } = [(_, hero) => $"wagesperhour:{GetWages(hero)}"];

    /// <summary>Quests bring far more, but not while one sleeps.</summary>
    private static long GetWages(Hero hero) => 2 * Growth.SilverOfQuest(hero.Level) * hero.GetFactor(SpecialSubEvent.Gold);

    private static void Start(Call call)
    {
        int hours = call.Number(0, 1, Shifts.LongestHours);
        call.Need(call.Hero.ActionStatus == ActionStatus.None);
        // Kept for Finish, which pays the better of these and the wages at the end: 100 now, 200
        // then and 3 hours make 600.
        call.Hero.AgreedWages = GetWages(call.Hero);
        call.Hero.BeginAction(ActionStatus.Working, hours, call.Now, hours * Hour);
    }

    private static void Stop(Call call)
    {
        call.Need(call.Hero.ActionStatus == ActionStatus.Working);
        call.Hero.EndAction();
    }

    private static void Finish(Call call)
    {
        var hero = call.Hero;
        call.Need(hero.ActionStatus == ActionStatus.Working && call.Now >= hero.ActionEndTime);
        // Whether it begins or ends on a day that pays more, the whole shift does.
        long reward = Math.Max(hero.AgreedWages, GetWages(hero)) * hero.ActionIndex;
        hero.Gain(Resource.Silver, reward);
        TaskRules.Count(hero, RewardTrackTaskType.WorkedHours, hero.ActionIndex);
        if (hero.ActionIndex == Shifts.LongestHours) AchievementRules.Advance(hero, AchievementType.DRUDGE);
        if (!AchievementRules.Worn(hero).Any()) AchievementRules.Advance(hero, AchievementType.FKK, hero.ActionIndex);
        // Comes last, because pay, task and achievements all read the hours from ActionIndex.
        hero.EndAction();
        call.Say("workreward", reward);
    }
}

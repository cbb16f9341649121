/*
 * Lets a hero open the 24 doors of a calendar in their order and pays out what is behind them.
 * CalendarDoors is both the number of open doors and the index of the next one, and
 * NextCalendarDate is the moment that must have passed before it opens. OpenDoor moves both on,
 * lets CalendarDoors.GetReward turn the door into a reward for this hero, and Give pays it. After
 * the last door PassTime has to set the count back before OpenDoor runs again, or the index would
 * lie beyond the table.
 */
using VantorGames.HarnockAndZindle.CalendarModel;
using static VantorGames.HarnockAndZindle.CalendarModel.CalendarRewardType;

namespace VantorGames.World.Features;

/// <summary>The calendar: every day a hero may open one door, and gets what is behind it.</summary>
internal static class CalendarRules
{
    /// <summary>
    /// Doors of size 1, 2 and 3 give 3, 6 and 9 mushrooms.
    /// </summary>
    private const int MushroomsOfSize = 3;
    /// <summary>With every so many levels there are as many points of an attribute more.</summary>
    private const int LevelsOfAttribute = 25;

    // Small, middle and large things, and the fruits by their number.
    private static readonly CalendarReward[] Doors =
    [
        new(Gold, 1), new(XP, 1), new(Wood, 1), new(AttributBonusStrength, 5), new(Mushrooms, 1), new(Stone, 1),
        new(Hourglass, 1), new(FruitType1, 5),
        new(AttributBonusDexterity, 5), new(Gold, 2), new(StrengthPotion, 1), new(Souls, 1), new(XP, 2),
        new(AttributBonusIntelligence, 5), new(FruitType4, 5),
        new(Mushrooms, 2), new(AttributBonusConstitution, 5), new(Arcane, 1), new(LifePotion, 1), new(Gold, 3), new(AttributBonusLuck, 5), new(XP, 3),
        new(Mushrooms, 3), new(LevelUp, 1),
    ];

    public static RequestTable Requests { get; } = new() { ["PlayerOpenCalender"] = OpenDoor };

    /// <summary>
    /// Lists the doors as they stand in the table, before GetReward has looked at the hero, so the
    /// text is the same for everybody.
    /// </summary>
    public static Report[] Reports { get; } = [(_, _) => $"calenderinfo:{string.Join('/', Doors.Select(door => $"{(int)door.Type}/{door.Amount}"))}"];

    /// <summary>A newcomer has a quarter of an hour to look round before the first door calls him.</summary>
    public static void Begin(Hero hero, long now) => hero.NextCalendarDate = now + 900;

    /// <summary>The day after the last door, a new calendar is hung up.</summary>
    public static void PassTime(Hero hero, long now)
    {
        // The full count stays until the wait is over, so all doors still show as open on the last
        // day. The comparison is the one in OpenDoor, so the count is back at 0 as soon as a door
        // may be opened.
        if (hero.CalendarDoors >= Doors.Length && now > hero.NextCalendarDate) hero.CalendarDoors = 0;
    }

    private static void OpenDoor(Call call)
    {
        var hero = call.Hero;
        call.Need(call.Now > hero.NextCalendarDate);
        // A refused call leaves here, before a door is counted or the date moves.
        if (call.Refusal != null) return;
        int door = (int)hero.CalendarDoors;
        // Has to come before NoteDoor, which stores this raised count as the progress in December.
        hero.CalendarDoors = door + 1;
        hero.NextCalendarDate = Days.GetEnd(call.Now);
        AchievementRules.NoteDoor(hero, isDecember: DateTimeOffset.FromUnixTimeSeconds(call.Now).Month == 12);
        var reward = CalendarDoors.GetReward(Doors[door], (int)hero.Level, hero.Level >= OpensAt.Pets,
            hero.Tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) > 0, AchievementRules.IsDone(hero, AchievementType.IDLECOMPLETED));
        // Give pays the reward while this text is put together, and its result is the amount
        // shown.
        call.Say("calenderreward.s", $"{(int)reward.Type}/{Give(call, reward)}");
    }

    /// <summary>Tells how much it was.</summary>
    private static long Give(Call call, CalendarReward reward)
    {
        var hero = call.Hero;
        int size = reward.Amount;
        switch (reward.Type)
        {
            // The ranges in this switch, and the indexes taken from them, need the reward types to
            // be numbered in the order of the attributes and fruits.
            case >= AttributBonusStrength and <= AttributBonusLuck:
                // The division drops the rest: a door of 5 gives 5 points at level 24, 10 at level
                // 25 and 15 at level 60.
                long points = size * (1 + hero.Level / LevelsOfAttribute);
                hero.Attribut[reward.Type - AttributBonusStrength] += points;
                return points;
            case >= FruitType1 and <= FruitType5:
                return Gain(Resource.Fruit + (reward.Type - FruitType1), size);
            case Hourglass:
                // The size of the door plays no part here.
                return Gain(Resource.HourGlasses, CalendarDoors.Hourglasses);
            case LifePotion:
                return Store(Trinkets.Potion(ItemPictures.LifePotion, hero.Level));
            case >= StrengthPotion and <= LuckPotion:
                return Store(Trinkets.Potion(CalendarDoors.GetPotion(reward.Type), hero.Level));
            case XP:
                long exp = size * Growth.ExpOfQuest(hero.Level);
                Growth.GainExp(hero, exp);
                return exp;
            case LevelUp:
                // The level is paid as experience, on the same way as an XP reward, but the reply
                // names 1 for the level.
                Growth.GainExp(hero, hero.ExpNext);
                return 1;
            default:
                // Whatever is not named above or here is paid as Arcane. At level 50 a small door
                // gives 500 wood or 250 stone, and 6 Arcane.
                return reward.Type switch
                {
                    Gold => Gain(Resource.Silver, 2 * size * Growth.SilverOfQuest(hero.Level)),
                    Mushrooms => Gain(Resource.Mushrooms, size * MushroomsOfSize),
                    Wood => Gain(Resource.Wood, 10 * size * hero.Level),
                    Stone => Gain(Resource.Stone, 5 * size * hero.Level),
                    Souls => Gain(Resource.Souls, 5 * size * hero.Level),
                    _ => Gain(Resource.Arcane, size * (1 + hero.Level / 10)),
                };
        }

        // Returns the amount asked for, for the reply, whatever hero.Gain makes of it.
        long Gain(Resource resource, long amount)
        {
            hero.Gain(resource, amount);
            return amount;
        }

        long Store(Slot potion)
        {
            // Without room in the backpack the call is refused.
            call.Need(hero.TryAddItem(potion.ToOwned()), Refusals.BackpackFull);
            return 1;
        }
    }
}

/*
 * Answers the requests to fight in the dungeons, the tower and at the demon portal, and reports
 * what waits there. A hero's progress holds one number for each dungeon: the foes beaten, which is
 * also the floor of the next one counted from 0, or a negative number while it is closed. Fight
 * checks a request, builds the foe with GetMonster, lets them fight and moves the progress on
 * after a win. Describe builds its foes with the same GetMonster, so the hero is shown what he
 * will meet. The portal keeps its own three numbers in hero.Portal, which FightDemon changes.
 */
namespace VantorGames.World.Features;

/// <summary>The classic dungeons of both worlds, the tower and the demon portal.</summary>
internal static class DungeonRules
{
    /// <summary>The pictures of the dungeons follow those of the quests.</summary>
    private const int FirstPlace = 51;
    /// <summary>
    /// Counted from 1, while LastFloor is counted from 0; IsEpic subtracts 1 from this one only.
    /// </summary>
    private const int EpicFloor = 5;
    private const int LastFloor = 9;
    private const int Neighbours = 2;
    /// <summary>
    /// With a free try long overdue and a pause of P, the first fight sets the next try to now - P,
    /// the second to now, and the third to now + P, so three can follow each other before he has to
    /// wait.
    /// </summary>
    private const int MostFreeFights = 3;
    private const double MonsterStands = 3.5;
    // The first dungeon takes a newcomer nearly as he is.
    private static readonly (double First, double Grown) HeroStands = (9.5, 5.5), Regard = (1, 0.15);
    /// <summary>What a foe teaches, in quests.</summary>
    private const double Lesson = 2 / 3.0;
    private static readonly Odds OddsWithFriends = new(5, 4);

    /// <summary>
    /// Numbers of dungeons and floors in these requests are counted from 1, those in the code from
    /// 0.
    /// </summary>
    public static RequestTable Requests { get; } = new()
    {
        ["PlayerDungeonOpen"] = call => call.Number(0, 0, 1),
        // The tower of the shadow is asked for in the words of the light, where the tower has a request of its own.
        ["PlayerDungeonBattle"] = call => Fight(call, ReadType(call), call.Flag(1), isShadow: ReadType(call) == DungeonType.Twister),
        ["PlayerShadowBattle"] = call => Fight(call, ReadType(call), call.Flag(1), isShadow: true),
        ["PlayerTowerBattle"] = call =>
        {
            // The floor asked for must be the one after the last beaten, so a request repeated
            // after a win is refused. This relies on TowerLevel keeping step with the progress,
            // which Fight sees to.
            call.Need(call.Number(0, 1, 100) == call.Hero.Tower.TowerLevel + 1);
            Fight(call, DungeonType.Tower, call.Flag(1), isShadow: false);
        },
        ["PlayerPortalBattle"] = FightDemon,
        ["PlayerTowerBuyLevel"] = RaiseCompanion,
    };

    /// <summary>
    /// The portal's second number is stored as the percentage of life the demon has lost, and sent
    /// as what he has left: 30 becomes 70.
    /// </summary>
    public static Report[] Reports { get; } =
    [
        (_, hero) =>
            $"dungeonprogresslight:{string.Join('/', hero.GetProgress(isShadow: false))}"
            + $"&dungeonprogressshadow:{string.Join('/', hero.GetProgress(isShadow: true))}"
            + Describe(hero, isShadow: false) + Describe(hero, isShadow: true),
        (_, hero) => $"portalprogress:{hero.Portal[0]}/{100 - hero.Portal[1]}/{hero.Portal[2]}",
        (_, hero) => TowerRules.IsOpen(hero)
            ? $"owntower.towersave:{hero.Tower}&owntowerlevel:{DungeonMap.GetLevel(DungeonType.Tower, false, 0) + hero.Tower.TowerLevel}"
            : null,
    ];

    private static DungeonType ReadType(Call call) => (DungeonType)(call.Number(0, 1, DungeonMap.Count) - 1);

    /// <summary>Who waits on the next floor of each open dungeon, and who guards something.</summary>
    private static string Describe(Hero hero, bool isShadow)
    {
        string world = isShadow ? "shadow" : "light";
        // The place in the progress is the type of the dungeon. The floor of the demon portal is
        // taken from hero.Portal instead, and a hero below its level gets Closed there, so that
        // the filter for negative floors drops it.
        var open = hero.GetProgress(isShadow).Take(DungeonMap.Count).Index()
            .Select(dungeon => (Type: (DungeonType)dungeon.Index, Floor: (int)dungeon.Item))
            .Select(dungeon => IsDemon(dungeon.Type, isShadow)
                ? (dungeon.Type, Floor: hero.Level >= OpensAt.Portal ? (int)hero.Portal[0] : DungeonKeys.Closed)
                : dungeon)
            .Where(dungeon => dungeon.Floor >= 0).ToArray();
        if (open.Length == 0) return "";
        var next = open.Select(dungeon => (dungeon.Type, Monster: GetMonster(hero, dungeon.Type, dungeon.Floor, isShadow)));
        return $"&currentdungeonenemies{world}:"
            + string.Join('/', next.Select(enemy =>
                $"{NumberOf(enemy.Monster)}/{(int)enemy.Type + 1}/{enemy.Monster.Level}/{(int)enemy.Monster.Class}/{(int)ElementOf(enemy.Type)}"))
            + $"&dungeonenemies{world}:{string.Join('/', open.SelectMany(dungeon => GetNeighbours(hero, dungeon.Type, dungeon.Floor, isShadow)))}";
    }

    /// <summary>Those who live up to two floors away from the next fight.</summary>
    private static IEnumerable<string> GetNeighbours(Hero hero, DungeonType type, int floor, bool isShadow)
    {
        // Cut off at both ends: at floor 0 it lists 0 to 2, and in a finished dungeon of 10
        // floors, where the progress is 10, it lists 8 and 9.
        int last = Math.Min(floor + Neighbours, DungeonHelper.GetMaxLevel(type, isShadow) - 1);
        for (int i = Math.Max(0, floor - Neighbours); i <= last; i++)
            yield return IsDemon(type, isShadow)
                ? $"{Portals.FirstDemon + i}/{(int)type + 1}/{(int)DungeonRewardType.None}"
                : $"{DungeonMap.GetMonster(type, i)}/{(int)type + 1}/{(int)GetReward(hero, type, i, isShadow)}";
    }

    /// <summary>
    /// The two are flags, so a floor that is both epic and guarded shows both.
    /// </summary>
    private static DungeonRewardType GetReward(Hero hero, DungeonType type, int floor, bool isShadow) =>
        (IsEpic(floor) ? DungeonRewardType.Epic : 0)
        | (floor == DungeonKeys.Foes - 1 && KeyRules.IsGuarded(hero, type, isShadow) ? DungeonRewardType.Key : 0);

    /// <summary>
    /// In the shadow world the same type is an ordinary dungeon, with foes from the map and its
    /// floor from the progress.
    /// </summary>
    private static bool IsDemon(DungeonType type, bool isShadow) => type == DungeonType.SinglePortal && !isShadow;

    private static ElementalType ElementOf(DungeonType type) => type switch
    {
        DungeonType.MagmaStream or DungeonType.Hell or DungeonType.Dragons => ElementalType.Fire,
        DungeonType.FrostBloodTemple or DungeonType.Easteros => ElementalType.Ice,
        DungeonType.Greek => ElementalType.Lightning,
        _ => ElementalType.None
    };

    /// <summary>
    /// Floors count from 0, so these are 4 and 9, 14 and 19: the fifth and the tenth of every ten.
    /// </summary>
    private static bool IsEpic(int floor) => floor % 10 is EpicFloor - 1 or LastFloor;

    /// <summary>
    /// Sets the progress back to the first floor whatever it was, so it must not be called for a
    /// dungeon already begun.
    /// </summary>
    public static void Open(Hero hero, DungeonType type, bool isShadow)
    {
        hero.GetProgress(isShadow)[(int)type] = 0;
        if (type == DungeonType.Tower && !isShadow) TowerRules.Open(hero);
    }

    /// <summary>
    /// A monster carries its picture number negated in the first part of its face; turning the sign
    /// gives the number of the map again.
    /// </summary>
    private static long NumberOf(Duelist foe) => foe.IsMonster ? -foe.Face[0] : MonsterPictures.OwnHero;

    /// <summary>It has no number of its own, and glass does not take as much as a hero.</summary>
    private static Duelist GetMirrorImage(Hero hero)
    {
        var image = Duelist.Of(hero);
        image.ID = 0;
        // Both values are set, so the image begins unhurt with two thirds of the hero's life: 900
        // becomes 600.
        image.Life = image.MaxLife = hero.Life * 2 / 3;
        return image;
    }

    private static Duelist GetMonster(Hero hero, DungeonType type, int floor, bool isShadow)
    {
        if (IsDemon(type, isShadow)) return Demons.For(hero, Portals.FirstDemon, floor);
        // Must come before the monsters are made, as this number stands for the hero himself and
        // not for a monster.
        if (DungeonMap.GetMonster(type, floor) == MonsterPictures.OwnHero) return GetMirrorImage(hero);
        var (number, level) = (DungeonMap.GetMonster(type, floor), DungeonMap.GetLevel(type, isShadow, floor));
        // Where companions may join, the odds are the same on all floors; elsewhere they glide
        // with the level of the foe. Fight asks the same question before it brings the companions
        // along, and the two must agree.
        var odds = type.ToCardType(isShadow).IsCompanionSupported()
            ? OddsWithFriends
            : new Odds(MonsterStands, Growth.Glide(HeroStands, level), Growth.Glide(Regard, level)) { HasLifeOfItsOwn = true };
        var monster = Monsters.For(hero, number, level, odds);
        monster.Element = ElementOf(type);
        return monster;
    }

    private static void Fight(Call call, DungeonType type, bool isPaid, bool isShadow)
    {
        var hero = call.Hero;
        long[] progress = hero.GetProgress(isShadow);
        int floor = (int)progress[(int)type], floors = DungeonHelper.GetMaxLevel(type, isShadow);
        // Refuses a closed dungeon, whose floor is negative, and a finished one, whose floor
        // equals the number of floors.
        call.Need(floor >= 0 && floor < floors);
        // Each foe is beaten once, so what he guards must not be lost.
        call.Need(hero.HasRoom || (!IsEpic(floor) && ToiletRules.FindKey(hero) == null), Refusals.NoRoom);
        // A paid fight neither waits for the free try nor puts it off.
        if (isPaid) call.Pay(Resource.Mushrooms, 1);
        else call.Need(call.Now >= hero.DungeonNextFreeTry);
        // Progress and the time of the free try change only below this line, so new conditions
        // belong above it.
        if (call.Refusal != null) return;
        // Whoever comes once a day finds what he has missed, up to a point.
        if (!isPaid)
            hero.DungeonNextFreeTry = Math.Max(hero.DungeonNextFreeTry, call.Now - (MostFreeFights - 1) * Pauses.Dungeon) + Pauses.Dungeon;

        bool isTower = type == DungeonType.Tower && !isShadow;
        var kind = isTower ? FightType.Tower : isShadow ? FightType.Shadow : FightType.ClassicDungeon;
        var battle = new BattleReport(kind, FirstPlace + (int)type);
        var monster = GetMonster(hero, type, floor, isShadow);
        bool hasFriends = type.ToCardType(isShadow).IsCompanionSupported();
        bool won = battle.FightAll([.. hasFriends ? TowerRules.GetCompanions(hero) : [], Duelist.Of(hero)], [monster], call.Chance);
        var reward = new Reward();
        if (won)
        {
            // Must be counted before KeyRules.Earn, which reads the same progress: otherwise the
            // last foe would not hand over his key with this win.
            progress[(int)type]++;
            if (isTower) hero.Tower.TowerLevel = progress[(int)type];
            // Silver follows the level of the foe, experience that of the hero, with fractions cut
            // off.
            reward = new(2 * Growth.SilverOfQuest(monster.Level), (long)(Lesson * Growth.ExpOfQuest(hero.Level)),
                IsEpic(floor) ? Wares.Find(hero, Quality.Epic, call.Chance) : ToiletRules.FindKey(hero));
            KeyRules.Earn(hero);
        }
        reward.Give(call, battle, won, $"{NumberOf(monster)}");
    }

    /// <summary>One try a day, and the demon keeps the wounds of the last.</summary>
    private static void FightDemon(Call call)
    {
        var hero = call.Hero;
        // The day of the year in UTC; the portal remembers it to allow one try a day.
        int today = DateTimeOffset.FromUnixTimeSeconds(call.Now).DayOfYear;
        long level = hero.Portal[0];
        call.Need(hero.Level >= OpensAt.Portal && level < Portals.Levels && hero.Portal[2] != today);
        if (call.Refusal != null) return;
        // Noted before the fight, so a lost one uses up the day as well.
        hero.Portal[2] = today;
        var demon = Demons.For(hero, Portals.FirstDemon, level);
        // With 30 percent lost, 5000 becomes 3500. At least 1 is left, so that rounding cannot
        // bring him in dead.
        demon.Life = Math.Max(1, demon.MaxLife * (100 - hero.Portal[1]) / 100);
        var battle = new BattleReport(FightType.PlayerPortal);
        var me = Duelist.Of(hero);
        bool won = battle.Fight(me, demon, call.Chance) == me;
        // A demon left with 1250 of 5000 has lost 75 percent. With less than one percent left the
        // sum gives 100, which is held at 99. A win clears the wounds for the next demon.
        hero.Portal[1] = won ? 0 : Math.Min(99, 100 - demon.Life * 100 / demon.MaxLife);
        // The bonus equals the number of demons beaten. The level read above stays as it was, so
        // the reward still names the demon just fought.
        if (won) hero.PortalLifeBonus = ++hero.Portal[0];
        new Reward(Exp: won ? 2 * Growth.ExpOfQuest(hero.Level) : 0).Give(call, battle, won, $"{Portals.FirstDemon + level}");
    }

    private static void RaiseCompanion(Call call)
    {
        var companion = call.Hero.Tower.Companion(call.Number(0, 1, TowerRecord.Companions) - 1);
        // The client names the level it wants, so a repeated request cannot raise him twice. Level
        // 0 means there is no companion yet, and none may outgrow the hero.
        call.Need(companion.Level > 0 && companion.Level < call.Hero.Level && call.Amount(1) == companion.Level + 1);
        // The price was worked out from the present level by TowerRules.UpdateCompanions.
        call.Pay(Resource.Silver, companion.Price);
        companion.Level++;
    }
}

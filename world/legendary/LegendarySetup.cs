namespace VantorGames.World.Legendary;

/// <summary>Puts a hero where it would take hours of walking and much luck to get.</summary>
internal static class LegendarySetup
{
    /// <summary>A new run, with the hero before two doors.</summary>
    /// <param name="theme">None for that of the season.</param>
    /// <param name="room">The rooms that lie behind him: 24 is before the first boss, 99 before the last.</param>
    public static Hero StartRun(this Hero hero, Realm realm, IADungeonType theme = IADungeonType.None, int room = 0, int keys = 0,
        bool isUltimate = false)
    {
        var all = hero.Legendary;
        all.OwnTheme = theme;
        LegendaryRules.Begin(hero, realm.Now, isUltimate, realm.Chance);
        (all.Run.Room, all.Run.Keys) = (room, keys);
        LegendaryFloors.ShowDoors(all.Run, all.Gems, realm.Chance);
        return hero;
    }

    public static Hero SetDoors(this Hero hero, DungeonStep left, DungeonStep right, DungeonTrap leftTrap = default, DungeonTrap rightTrap = default)
    {
        var run = hero.Legendary.Run;
        (run.StepType[0], run.StepType[1], run.DoorTrap[0], run.DoorTrap[1]) = ((long)left, (long)right, (long)leftTrap, (long)rightTrap);
        return hero;
    }

    /// <summary>In the middle of a room of his run, as if he had left the game there.</summary>
    /// <param name="number">Of the room; the one he was at when none is given.</param>
    public static Hero PutInRoom(this Hero hero, Realm realm, DungeonStep room, long? value = null, int? number = null)
    {
        var (all, run) = (hero.Legendary, hero.Legendary.Run);
        run.Room = Math.Max(1, number ?? run.Room);
        run.Level = (run.Room - 1) / DungeonRuns.RoomsOfFloor;
        all.PlanRoom(room, value);
        LegendaryRules.Enter(all, DungeonStep.Dark, realm.Chance);
        return hero;
    }

    /// <summary>What he would have found on the way to where he stands, a gem from each guard included.</summary>
    public static Hero WithFinds(this Hero hero, Random chance)
    {
        var all = hero.Legendary;
        long room = all.Run.Room;
        (all.Found[0], all.Found[1], all.Found[2], all.Found[3]) = (room / 4, room / 20, room / 5, room * 2_076_500);
        for (int floor = 0; floor < Math.Min(3, room / DungeonRuns.RoomsOfFloor); floor++) all.Gems.Take(2 + 7 * floor + chance.Next(7));
        foreach (var (market, at) in LegendaryFloors.Markets.Index()) all.Markets[market] = at <= room ? 1 : 0;
        return hero;
    }

    public static Hero SetLife(this Hero hero, long life)
    {
        hero.Legendary.Run.PlayerHealth = hero.Legendary.Run.PlayerHealthLast = life;
        return hero;
    }

    public static Hero Die(this Hero hero, Realm realm, int hoursAgo)
    {
        hero.SetLife(0).Legendary.Run.Status = DungeonStatus.Dead;
        hero.LegendaryLastTry = realm.Now - hoursAgo * 3600L;
        return hero;
    }

    /// <summary>The last guard has fallen, and his chest waits.</summary>
    public static Hero FinishRun(this Hero hero, Realm realm)
    {
        hero.Legendary.Run.Room = DungeonRuns.Rooms;
        LegendaryRules.Reward(hero.WithFinds(realm.Chance), realm.Chance);
        hero.Legendary.Finish();
        return hero;
    }

    /// <inheritdoc cref="LegendaryState.PlanRoom"/>
    public static Hero SetNextRoom(this Hero hero, DungeonStep room, long? value = null)
    {
        hero.Legendary.PlanRoom(room, value);
        return hero;
    }
}

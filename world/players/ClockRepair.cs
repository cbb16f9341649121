namespace VantorGames.World.Players;

/// <summary>
/// Puts a hero's times right after the computer's clock was wrong, by snapshots of how he was whenever he went away. When it was ahead and comes
/// back, he comes back with it: a day that he has had goes on where he left it, what ended only by the clock is his again, and whatever he has
/// begun since moves along. When it was behind and is put right, he goes on from where it went wrong.
/// </summary>
internal static class ClockRepair
{
    private const string OfDays = "day", OfAbsences = "absence", OfStepsBack = "stepback";
    private const int MostDays = 40, MostAbsences = 10;
    /// <summary>Whoever says nothing for so long was away.</summary>
    private const int AwaySeconds = 5 * Minute;

    /// <summary>Keeps how he was, and repairs what a wrong clock has done. Comes before the time that he was away does anything to him.</summary>
    public static void Check(Hero hero, GuildRecord? guild, long now)
    {
        if (hero.LastSeen == 0) return;
        if (Math.Abs(now - hero.LastSeen) >= AwaySeconds || now / Day != hero.LastSeen / Day)
        {
            List<long> day = [hero.LastSeen];
            hero.VisitDay(numbers => day.AddRange(numbers), guild);
            hero.KeepSnapshot(OfDays, [.. day], MostDays);
            PutRight(hero, guild, now);
            List<long> absence = [hero.LastSeen, now];
            hero.VisitTimes(numbers => absence.AddRange(numbers));
            hero.VisitLeases(numbers => absence.AddRange(numbers));
            if (now >= hero.LastSeen) hero.KeepSnapshot(OfAbsences, [.. absence], MostAbsences);
            else if (FindLeap(hero, now) == null) hero.KeepSnapshot(OfStepsBack, [.. absence], MostAbsences);
        }
        if (now < hero.LastSeen) TurnBack(hero, guild, now);
    }

    /// <summary>Whether he has had this day before. Then it goes on, and brings nothing new.</summary>
    public static bool TryReopenDay(Hero hero, GuildRecord? guild, long now)
    {
        if (hero.GetSnapshots(OfDays).FirstOrDefault(snapshot => snapshot[0] / Day == now / Day) is not { } today) return false;
        hero.VisitDay(Restore(today, 1), guild);
        return true;
    }

    /// <summary>The clock was set back, to before he was last seen.</summary>
    public static void TurnBack(Hero hero, GuildRecord? guild, long now)
    {
        long[]? before = FindLeap(hero, now);
        Move(hero, hero.LastSeen - now, before, datedAfter: before == null ? 0 : now);
        guild?.TurnBack(hero.LastSeen, now);
        var then = before == null ? null : ReadAbsence(before);
        if (then != null) ReturnLeases(hero, then, now);
        LegendaryRules.TurnBack(hero, then, now);
        TurnBackDay(hero, guild, now);
    }

    /// <summary>
    /// A leap over the moment at which the clock was set back puts it right. A clock that has been right since then gets there step by step.
    /// Nothing moves further than the clock, so that no wait becomes longer.
    /// </summary>
    private static void PutRight(Hero hero, GuildRecord? guild, long now)
    {
        foreach (long[] snapshot in hero.GetSnapshots(OfStepsBack).ToArray())
        {
            long left = snapshot[0], by = left - snapshot[1], leap = now - hero.LastSeen;
            if (left > Math.Max(now, hero.LastSeen)) continue;
            hero.DropSnapshot(OfStepsBack, snapshot);
            if (hero.LastSeen >= left || leap < by / 2) continue;
            Move(hero, -Math.Min(by, leap), snapshot, datedAfter: 0);
            var then = ReadAbsence(snapshot);
            ReturnLeases(hero, then, now);
            LegendaryRules.PutRight(hero, then, left);
            TryReopenDay(hero, guild, hero.LastSeen = left);
        }
    }

    /// <summary>If the clock went wrong while he was away, then whatever has not changed since is still right.</summary>
    private static long[]? FindLeap(Hero hero, long now) =>
        hero.GetSnapshots(OfAbsences).LastOrDefault(snapshot =>
            snapshot[0] <= now && now < snapshot[1] && hero.LastSeen - now <= snapshot[1] - snapshot[0]);

    /// <summary>Whatever he has by the wrong clock becomes so many seconds earlier.</summary>
    /// <param name="snapshot">Times that are still as they stand there are right.</param>
    /// <param name="datedAfter">Letters and fights that are not are right.</param>
    private static void Move(Hero hero, long by, long[]? snapshot, long datedAfter)
    {
        int next = 2;
        hero.VisitTimes(times =>
        {
            foreach (ref long time in times)
            {
                long known = snapshot?[next++] ?? 0;
                if (time != known && time != 0) time -= by;
            }
        });
        foreach (ref double start in hero.Idle.TimerStart)
            if (start > 0) start = Math.Max(0, start - by);
        foreach (var (i, letter) in hero.Letters.ToArray().Index())
            if (letter.Date > datedAfter) hero.Letters[i] = letter with { Date = letter.Date - by };
        foreach (var (i, fight) in hero.Fights.ToArray().Index())
            if (fight.Date > datedAfter) hero.Fights[i] = fight with { Date = fight.Date - by };
        if (hero.NewInGuildUntil > hero.LastSeen) hero.NewInGuildUntil -= by;
    }

    private static Hero ReadAbsence(long[] snapshot)
    {
        var then = new Hero();
        var restore = Restore(snapshot, 2);
        then.VisitTimes(restore);
        then.VisitLeases(restore);
        return then;
    }

    private static void ReturnLeases(Hero hero, Hero then, long now)
    {
        if (then.MountDurationTo > now && then.Mount >= hero.Mount)
            (hero.Mount, hero.MountDurationTo) =
                (then.Mount, then.Mount == hero.Mount ? Math.Max(then.MountDurationTo, hero.MountDurationTo) : then.MountDurationTo);
        for (int i = 0; i < PotionEffects.AtOnce; i++)
        {
            if (then.PotionTyp[i] == 0 || then.PotionTime[i] <= now) continue;
            int place = hero.PotionTyp.IndexOf(then.PotionTyp[i]);
            if (place < 0) place = hero.PotionTyp.IndexOf(0);
            if (place < 0) continue;
            (hero.PotionTyp[place], hero.PotionPower[place], hero.PotionTime[place]) =
                (then.PotionTyp[i], then.PotionPower[i], Math.Max(then.PotionTime[i], hero.PotionTime[place]));
        }
        if (then.TrackSeason != hero.TrackSeason)
            (hero.TrackSeason, hero.TrackPoints, hero.TrackClaimed) = (then.TrackSeason, then.TrackPoints, then.TrackClaimed);
        if (then.Tournament.Level > 0 && then.Tournament.Since != hero.Tournament.Since) hero.Tournament = then.Tournament;
        // Without a fight he falls, floor by floor.
        hero.Tournament.Level = Math.Max(hero.Tournament.Level, then.Tournament.Level);
        // Those that have ended since go again.
        if (then.TournamentPrizeUntil > now && (hero.TournamentPrizeUntil == 0 || hero.TournamentPrizeUntil == then.TournamentPrizeUntil))
            (hero.SpecialFlags, hero.TournamentPrizeUntil) = (hero.SpecialFlags | then.SpecialFlags, then.TournamentPrizeUntil);
        AchievementRules.KeepProgress(hero, then);
    }

    /// <summary>To where he left this day, or the last that he had before it.</summary>
    private static void TurnBackDay(Hero hero, GuildRecord? guild, long now)
    {
        long[]? last = now / Day == hero.LastSeen / Day ? null : hero.GetSnapshots(OfDays).LastOrDefault(snapshot => snapshot[0] / Day <= now / Day);
        if (last != null) hero.VisitDay(Restore(last, 1), guild);
        else hero.CloseDay(now);
        hero.LastSeen = Math.Min(now, last?[0] ?? now);
    }

    /// <summary>What an older world has not written down stays as it is.</summary>
    private static Visit Restore(long[] snapshot, int next) => numbers =>
    {
        if (next < snapshot.Length) snapshot.AsSpan(next, numbers.Length).CopyTo(numbers);
        next += numbers.Length;
    };
}

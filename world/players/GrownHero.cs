using static VantorGames.World.Players.Resource;

namespace VantorGames.World.Players;

/// <summary>
/// Somebody with a past, for whoever wants to see the game from a later level on. He has what has opened on his way, and more of it the longer
/// ago that was. From <see cref="HeroStart.Grown"/> on he can go everywhere.
/// </summary>
internal static partial class GrownHero
{
    private const int Guild = 5;
    private const int GuildDays = 200;
    private const int Potion = 11;
    private const int PotionPower = 25;
    private const int Things = 400;
    private const int Monsters = 90;
    private const int CalendarDoors = 9;
    private const double BandNotes = 2e7;
    private static readonly long[] BandLevels = [160, 118, 85, 60, 31, 8];

    public static void Make(Hero hero, Realm realm, int level)
    {
        hero.Level = level;
        (hero.TutorialStatus, hero.HasValidMail) = (Tutorial.AllTutorialsCompletetd, true);
        hero.Honor = IsGrown(hero) ? 9000 : Crowd.GetHonor(FindNeighbours(hero));
        Beginnings.Raise(hero, realm.Chance);
        Fill(hero, realm.Chance);
        Open(hero, realm);
        Train(hero, realm);
        JoinGuild(hero, realm);
        Remember(hero, realm);
    }

    private static bool IsGrown(Hero hero) => hero.Level >= HeroStart.Grown;

    /// <summary>How much he has by now of something that begins to grow with the level after it has opened.</summary>
    /// <param name="grown">What a grown hero has of it.</param>
    private static long Part(Hero hero, int opensAt, double grown) =>
        (long)(grown * Math.Clamp((hero.Level - opensAt) / (double)(HeroStart.Grown - opensAt), 0, 1));

    private static void Fill(Hero hero, Random chance)
    {
        // Whoever is on his way up spends nearly all that he earns.
        foreach (var resource in (ReadOnlySpan<Resource>)[Mushrooms, HourGlasses, LuckyCoins])
            hero.Gain(resource, IsGrown(hero) ? 500 : hero.Level / 3);
        hero.Gain(Silver, (IsGrown(hero) ? 2000 : 10) * Growth.SilverOfQuest(hero.Level));
        foreach (var resource in (ReadOnlySpan<Resource>)[Metal, Arcane]) hero.Gain(resource, Part(hero, OpensAt.Blacksmith, 20_000));
        hero.Gain(Souls, Part(hero, OpensAt.Underworld, 20_000));
        for (int element = 0; element < 5; element++) hero.Gain(Fruit + element, Part(hero, OpensAt.Pets, 40 + 15 * element));
        foreach (var (type, quality) in ((ItemType, Quality)[])
            [(ItemType.Weapon, Quality.Good), (ItemType.Ring, Quality.Epic), (ItemType.Shoes, Quality.Simple)])
        {
            var thing = Wares.Make(hero, type, hero.Level < Wares.FirstEpicLevel ? Quality.Simple : quality, chance).ToOwned();
            // The smith has something to do.
            thing.Sockel = 0;
            hero.TryAddItem(thing);
        }
        hero.TryAddItem(Trinkets.Potion(hero.Level, chance));
    }

    private static void Open(Hero hero, Realm realm)
    {
        if (hero.Level >= OpensAt.Album) AlbumRules.Open(hero);
        AlbumRules.Discover(hero, (int)Part(hero, OpensAt.Album, Things), (int)Part(hero, OpensAt.Album, Monsters));
        (hero.CalendarDoors, hero.NextCalendarDate) = (Part(hero, HeroStart.New, CalendarDoors), realm.Now - 1);
        if (hero.Level >= OpensAt.Doll) hero.ReceiveDoll();
        if (hero.Level >= OpensAt.NewWheel) hero.WheelType = WheelType.New;
        if (hero.Level >= OpensAt.IdleGame)
            IdleRules.Found(hero, [.. BandLevels.Select(level => Part(hero, OpensAt.IdleGame, level))], Part(hero, OpensAt.IdleGame, BandNotes));
        if (hero.Level >= OpensAt.Toilet)
        {
            hero.Aura = Math.Max(1, Part(hero, OpensAt.Toilet, 10));
            hero.ToilettExpNext = ToiletRules.GetTank(hero.Aura);
            hero.ArcaneExp = hero.ToilettExpNext - 1;
        }
        FindShards(hero);
        Explore(hero, realm.Chance);
        Build(hero, realm.Now);
        Dig(hero, realm.Now);
    }

    /// <summary>One with each level, until the mirror is whole.</summary>
    private static void FindShards(Hero hero)
    {
        long found = Math.Clamp(hero.Level - OpensAt.Mirror, 0, MirrorShards.Count);
        hero.Mirror = found == MirrorShards.Count;
        if (hero.Mirror) hero.MirrorPiece = (long)MirrorTiles.All;
        else for (int shard = 1; shard <= found; shard++) hero.MirrorPiece |= UnlockRules.GetTile(shard);
    }

    /// <summary>His pets, what he has drunk, and what he rides.</summary>
    private static void Train(Hero hero, Realm realm)
    {
        if (hero.Level >= OpensAt.Pets) RaisePets(hero.Pets, Math.Max(1, Part(hero, OpensAt.Pets, 13)), level => Part(hero, OpensAt.Pets, level));
        PetRules.PassTime(hero, realm);
        // He has found the nest long ago.
        if (hero.Level >= OpensAt.Pets) hero.TryUseUnlock(UnlockType.PetNest, 0);
        (hero.Mount, hero.MountDurationTo) = (1 + Part(hero, HeroStart.New, 3), hero.RegistrationDate + 14 * Day);
        for (int i = 0; i < PotionEffects.AtOnce; i++)
            (hero.PotionTyp[i], hero.PotionPower[i], hero.PotionTime[i]) = (Potion + 2 * i, PotionPower, hero.RegistrationDate + (i + 1) * Day);
    }

    /// <param name="count">Of each element. Their habitats are explored as far as that.</param>
    private static void RaisePets(PetsRecord pets, long count, Func<long, long> grow)
    {
        for (int pet = 0; pet < pets.PetLevel.Length; pet++)
        {
            var (element, number) = Math.DivRem(pet, Pets.OfElement);
            pets.PetLevel[pet] = number < count ? Math.Max(1, grow(100 - number * 8 - element * 3)) : 0;
        }
        pets.Dungeon[..Pets.Elements].Fill(count);
        (pets.PetSelected, pets.Honor) = (1, 640);
    }

    /// <summary>A grown hero leads it, and whoever led it before is an officer now.</summary>
    private static void JoinGuild(Hero hero, Realm realm)
    {
        if (hero.Level < OpensAt.Guild) return;
        long id = IsGrown(hero) ? AllGuilds.GetID(Guild) : FindGuild(hero, realm);
        var guild = realm.Guilds.Find(id)!.Copy();
        if (IsGrown(hero) && guild.MemberID[0] > 0 && realm.Heroes.ContainsKey(guild.Leader)) return;
        if (!guild.TryAdd(hero.PlayerID, hero.Level, GuildRankType.Member, realm.Now)) return;
        if (IsGrown(hero)) guild.Appoint(guild.FindMember(hero.PlayerID));
        realm.Guilds.Keep(guild);
        (hero.GroupID, hero.GroupJoinDate, hero.SeenBattles) =
            (guild.GroupID, realm.Now - Part(hero, OpensAt.Guild, GuildDays) * Day, guild.Battles);
        (hero.TreasureSkill, hero.InstructorSkill, hero.GuildPetSkill) =
            (Part(hero, OpensAt.Guild, 30), Part(hero, OpensAt.Guild, 25), Part(hero, PetLevels.Grown, 90));
        guild.NoteSkills(hero);
    }

    /// <summary>The guild of one of his neighbours, but not of whoever has attacked his fortress.</summary>
    private static long FindGuild(Hero hero, Realm realm)
    {
        int first = FindNeighbours(hero);
        long besiegers = realm.Guilds.GetGuildOf(first + Rivals[Besieger]);
        return Enumerable.Range(first, Crowd.Count).Select(realm.Guilds.GetGuildOf).First(guild => guild > 0 && guild != besiegers);
    }
}

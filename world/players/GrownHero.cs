using static VantorGames.World.Players.Resource;

namespace VantorGames.World.Players;

/// <summary>Somebody with years behind him, for whoever wants to see the whole game at once.</summary>
internal static partial class GrownHero
{
    private const int Level = 150;
    private const int Guild = 5;
    private const int GuildDays = 200;
    private const int Potion = 11;
    private const int PotionPower = 25;
    private const int Things = 400;
    private const int Monsters = 90;
    private const int CalendarDoors = 9;
    private const double BandNotes = 2e7;
    private static readonly long[] BandLevels = [160, 118, 85, 60, 31, 8];

    public static void Make(Hero hero, Realm realm)
    {
        hero.Level = Level;
        (hero.TutorialStatus, hero.HasValidMail, hero.Honor) = (Tutorial.AllTutorialsCompletetd, true, 9000);
        Beginnings.Raise(hero, realm.Chance);
        Fill(hero, realm.Chance);
        Open(hero, realm);
        Train(hero, realm);
        JoinGuild(hero, realm);
        Remember(hero, realm);
    }

    private static void Fill(Hero hero, Random chance)
    {
        foreach (var resource in (ReadOnlySpan<Resource>)[Mushrooms, HourGlasses, LuckyCoins]) hero.Gain(resource, 500);
        // Enough for the next level of his fortress.
        hero.Gain(Wood, 30_000);
        foreach (var resource in (ReadOnlySpan<Resource>)[Stone, Souls, Metal, Arcane]) hero.Gain(resource, 20_000);
        foreach (var resource in (ReadOnlySpan<Resource>)[SafeWood, SafeStone]) hero.Gain(resource, 6_000);
        for (int element = 0; element < 5; element++) hero.Gain(Fruit + element, 40 + 15 * element);
        hero.Gain(Silver, 2000 * Growth.SilverOfQuest(Level));
        foreach (var (type, quality) in ((ItemType, Quality)[])
            [(ItemType.Weapon, Quality.Good), (ItemType.Ring, Quality.Epic), (ItemType.Shoes, Quality.Simple)])
        {
            var thing = Wares.Make(hero, type, quality, chance).ToOwned();
            // The smith has something to do.
            thing.Sockel = 0;
            hero.Store(thing);
        }
        hero.Store(Trinkets.Potion(hero.Level, chance));
    }

    private static void Open(Hero hero, Realm realm)
    {
        (hero.Aura, hero.WheelType, hero.Mirror, hero.MirrorPiece) = (10, WheelType.New, true, (long)MirrorTiles.All);
        (hero.ArcaneExp, hero.ToilettExpNext) = (4, 5);
        hero.ReceiveDoll();
        AlbumRules.Open(hero);
        AlbumRules.Discover(hero, Things, Monsters);
        (hero.CalendarDoors, hero.NextCalendarDate) = (CalendarDoors, realm.Now - 1);
        IdleRules.Found(hero, BandLevels, BandNotes);
        for (var dungeon = DungeonType.DesecratedCatacombs; (int)dungeon < DungeonMap.Count; dungeon++)
            DungeonRules.Open(hero, dungeon, isShadow: false);
        for (var dungeon = DungeonType.DesecratedCatacombs; dungeon < DungeonType.Easteros; dungeon++)
            DungeonRules.Open(hero, dungeon, isShadow: true);
        DungeonRules.Open(hero, DungeonType.Twister, isShadow: true);
        // The first dungeons are behind him, and he has begun the next.
        for (int dungeon = 0; dungeon < 9; dungeon++) hero.GetProgress(isShadow: false)[dungeon] = Math.Min(10, 14 - dungeon);
        Equip(hero, realm.Chance);
        hero.BuildingLevel.Fill(6);
        (hero.BuildingLevel[0], hero.BuildingLevel[3], hero.FortressHonor) = (9, 8, 9000);
        foreach (var (unit, count) in ((UnitType, int)[])[(UnitType.Soldier, 14), (UnitType.Mage, 4), (UnitType.Archer, 12)])
            hero.SetUnits(unit, count);
        hero.HallOfKnights = 5;
        FortressRules.Count(hero, realm.Now);
        hero.Tower.BuildingLevel.Fill(7);
        (hero.Tower.BuildingLevel[0], hero.Tower.BuildingLevel[1]) = (9, 5);
        UnderworldRules.Open(hero, realm.Now);
        // The stores above and below have been filling since the morning.
        hero.StoresCounted = hero.Tower.StoresCounted = realm.Now - 4 * Hour;
    }

    /// <summary>Those who fight beside him wear what somebody of their calling wears.</summary>
    private static void Equip(Hero hero, Random chance)
    {
        for (int i = 0; i < TowerRecord.Companions; i++)
        {
            var companion = hero.Tower.Companion(i);
            var model = new Hero { Class = companion.Class, Level = companion.Level };
            for (int place = 0; place < Hero.Places; place++)
                if (Inventory.Takes(place, companion.Class) is not ItemType.None and var type)
                    companion.Worn(place).Put(Wares.Make(model, type, Quality.Good, chance).ToOwned());
        }
        TowerRules.Count(hero);
    }

    /// <summary>His pets, what he has drunk, and what he rides.</summary>
    private static void Train(Hero hero, Realm realm)
    {
        for (int pet = 0; pet < hero.Pets.PetLevel.Length; pet++)
            hero.Pets.PetLevel[pet] = pet % 20 < 13 ? Math.Max(1, 100 - pet % 20 * 8 - pet / 20 * 3) : 0;
        hero.Pets.Dungeon[..5].Fill(13);
        (hero.Pets.PetSelected, hero.Pets.Honor) = (1, 640);
        PetRules.Pass(hero, realm);
        // He has found the nest long ago.
        hero.TryUseUnlock(UnlockType.PetNest, 0);
        (hero.Mount, hero.MountDurationTo) = (4, hero.RegistrationDate + 14 * Day);
        for (int i = 0; i < PotionEffects.AtOnce; i++)
            (hero.PotionTyp[i], hero.PotionPower[i], hero.PotionTime[i]) = (Potion + 2 * i, PotionPower, hero.RegistrationDate + (i + 1) * Day);
    }

    /// <summary>He leads it, and whoever led it before is an officer now.</summary>
    private static void JoinGuild(Hero hero, Realm realm)
    {
        var guild = realm.Guilds.Find(GuildHall.GetID(Guild))!.Copy();
        if (guild.MemberID[0] > 0 && realm.Heroes.ContainsKey(guild.Leader)) return;
        if (!guild.TryAdd(hero.PlayerID, hero.Level, GuildRankType.Member, realm.Now)) return;
        guild.Appoint(guild.FindMember(hero.PlayerID));
        realm.Guilds.Keep(guild);
        (hero.GroupID, hero.GroupJoinDate, hero.SeenBattles) = (guild.GroupID, realm.Now - GuildDays * Day, guild.Battles);
        (hero.TreasureSkill, hero.InstructorSkill, hero.GuildPetSkill) = (30, 25, 90);
        guild.NoteSkills(hero);
    }
}

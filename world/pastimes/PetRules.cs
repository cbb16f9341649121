/*
 * Keeps a hero's pets: the client's requests, the report on them, the daily reset, and the fights
 * in the habitat and against rivals. Pets are numbered from 1, in blocks of Pets.OfElement, so pet
 * - 1 is the index into PetLevel and PetStatus, and (pet - 1) / Pets.OfElement is the element.
 * PassTime opens the nest and chooses the first opponent; FightPlayer chooses the next one after
 * every battle. PetLevel is the source of the totals and of PetBonus, so Count has to run after a
 * level has changed.
 */
using VantorGames.HarnockAndZindle.PetsModel;

namespace VantorGames.World.Features;

/// <summary>Pets: they hatch, eat, fight, and make their master stronger.</summary>
internal static class PetRules
{
    private const int LevelsOfPercent = 100;
    private const int DungeonRest = Hour;
    private const int FightRest = 900;
    private const int FirstEnemyLevel = 2, LevelsOfFloor = 5;
    private const int FruitOfNest = 6;
    /// <summary>
    /// A rival's team has 60 to 110 percent of the hero's levels, as a remainder by 51 runs from 0
    /// to 50.
    /// </summary>
    private const int WeakestPercent = 60, PercentRange = 51;
    /// <summary>How far up and down the hall of pets a rival is looked for.</summary>
    private const int Reach = 100;

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerGetPets"] = _ => { },
        ["PetsGetStats"] = ShowStats,
        ["PetsSelect"] = Select,
        ["PlayerPetFeed"] = Feed,
        ["PetsDungeonFight"] = FightHabitat,
        ["PetsPvPFight"] = FightPlayer,
    };

    public static Report[] Reports { get; } =
    [
        (_, hero) =>
        {
            if (hero.Level < OpensAt.Pets) return null;
            (hero.Pets.SmithMetal, hero.Pets.SmithArcane) = (hero[Resource.Metal], hero[Resource.Arcane]);
            // GetDefence counts elements from 0, but the text carries them from 1, as ShowStats
            // does.
            return $"ownpets.petssave:{hero.Pets}&petsdefensetype:{GetDefence(hero.Pets) + 1}&petsrank:{hero.Pets.Rank}";
        },
    ];

    /// <summary>
    /// PetStatus holds how often each pet has been fed and HasAttacked which elements have fought a
    /// rival, so clearing them allows new meals and attacks.
    /// </summary>
    public static void BeginDay(Hero hero)
    {
        hero.Pets.PetStatus.Clear();
        hero.Pets.HasAttacked.Clear();
    }

    /// <summary>Whoever is old enough gets the nest, with the first egg of each element and something to eat.</summary>
    public static void PassTime(Hero hero, Realm realm)
    {
        var pets = hero.Pets;
        // PlayerID is also the mark that the nest has been given: it is 0 until the next statement
        // sets it, so a later call stops here.
        if (hero.Level < OpensAt.Pets || pets.PlayerID != 0) return;
        (pets.PlayerID, pets.Honor, pets.PetSelected) = (hero.PlayerID, Math.Max(100, pets.Honor), 1);
        hero.AddUnlock(UnlockType.PetNest, 0);
        for (int element = 0; element < Pets.Elements; element++)
        {
            // Floors already won count: none gives level 2, three give 2 + 5 * 3 = 17.
            // FightHabitat adds the same step after a win, so both must agree.
            pets.DungeonEnemyLevel[element] = FirstEnemyLevel + LevelsOfFloor * pets.Dungeon[element];
            // Where the first pet of the element has hatched, neither egg nor fruit is given
            // again.
            if (pets.PetLevel[element * Pets.OfElement] > 0) continue;
            hero.AddUnlock(UnlockType.Pet, element * Pets.OfElement + 1);
            hero.Gain(Resource.Fruit + element, FruitOfNest);
        }
        Count(hero);
        FindOpponent(hero, realm);
    }

    /// <summary>
    /// Numbers out of range and pets that already have a level are ignored, so a repeated hatch
    /// cannot throw a fed pet back to level 1.
    /// </summary>
    public static void Hatch(Call call, int pet)
    {
        if (pet is < 1 or > Pets.Elements * Pets.OfElement || call.Hero.Pets.PetLevel[pet - 1] > 0) return;
        call.Hero.Pets.PetLevel[pet - 1] = 1;
        Count(call.Hero);
        call.Say("petshatchindex", pet);
    }

    /// <summary>
    /// Starts from zero and reads only the levels, so it may run any number of times. A level of 0
    /// means that the pet has not hatched.
    /// </summary>
    public static void Count(Hero hero)
    {
        var pets = hero.Pets;
        (pets.PetCount, pets.PetLevelTotal) = (0, 0);
        for (int element = 0; element < Pets.Elements; element++)
        {
            long levels = 0;
            foreach (long level in pets.GetTeam(element))
            {
                levels += level;
                if (level > 0) pets.PetCount++;
            }
            // Whole percents only: 250 levels in one element give 2, and 99 give nothing.
            pets.PetBonus[element] = levels / LevelsOfPercent;
            pets.PetLevelTotal += levels;
        }
    }

    private static int GetMonster(int pet) => Pet.FirstMonster + pet - 1;

    /// <summary>Cubs scratch and cuff, and those of fire singe.</summary>
    private static Duelist GetFighter(int pet, long level)
    {
        var weapon = (PetType)((pet - 1) / Pets.OfElement) == PetType.Fire ? ItemType.Fire : pet % 2 == 0 ? ItemType.Claw : ItemType.Swoosh;
        // A pet without a level fights at level 1, so callers may pass 0.
        return Monsters.Of(GetMonster(pet), Math.Max(1, level), 1, weapon);
    }

    private static Duelist GetOwnFighter(Hero hero, int pet) => GetFighter(pet, hero.Pets.PetLevel[pet - 1]).OnOwnSide();

    /// <summary>
    /// Pet numbers in a request go through here: the argument must lie in the range of pets, and a
    /// pet with level 0 is refused.
    /// </summary>
    private static int ChoosePet(Call call, int index)
    {
        int pet = call.Number(index, 1, Pets.Elements * Pets.OfElement);
        call.Need(call.Hero.Pets.PetLevel[pet - 1] > 0, "this pet is not in your collection");
        return pet;
    }

    private static void ShowStats(Call call)
    {
        int pet = ChoosePet(call, 0);
        // Built by the same method as the fighters in battle, so that the figures shown follow the
        // same rules.
        var fighter = GetFighter(pet, call.Hero.Pets.PetLevel[pet - 1]);
        call.Say("ownpetsstats.petsstats", new petsstatsDataType
        {
            petindex = pet,
            level = fighter.Level,
            _class = (long)fighter.Class,
            attribut = [.. fighter.Attributes.Select(value => (long?)value)],
            damagemin = fighter.DamageMin,
            damagemax = fighter.DamageMax,
            armor = fighter.Protection * fighter.Level,
            element = (pet - 1) / Pets.OfElement + 1,
        }.Write());
    }

    private static void Select(Call call) => call.Hero.Pets.PetSelected = ChoosePet(call, 0);

    private static void Feed(Call call)
    {
        // The client tells the fruit that it saw, so that a second click feeds nothing twice.
        call.Need(call.Amount(1) == Enumerable.Range(0, Pets.Elements).Sum(call.Hero.GetFruit));
        Feed(call, ChoosePet(call, 0));
    }

    /// <summary>With a fruit of the hero.</summary>
    public static void Feed(Call call, int pet)
    {
        var (hero, pets) = (call.Hero, call.Hero.Pets);
        // This overload can be called with a number that ChoosePet has not seen. The range comes
        // first in the condition, because pet - 1 would otherwise miss the array.
        call.Need(pet is >= 1 and <= Pets.Elements * Pets.OfElement && pets.PetLevel[pet - 1] > 0, "this pet is not in your collection");
        // The lines below use the pet as an index, so they must not be reached with a refused
        // number.
        if (call.Refusal != null) return;
        int element = (pet - 1) / Pets.OfElement;
        int meals = hero.Enjoys(SpecialSubEvent.PetDay) ? Pets.MaxFeedsPerDayEvent : Pets.MaxFeedsPerDay;
        call.Need(pets.PetStatus[pet - 1] < meals, "pet is not hungry");
        // True only if every element has at least Pets.OfElement floors won; a single element
        // short of that makes it false.
        bool hasSearchedAll = !pets.Dungeon[..Pets.Elements].ContainsAnyExceptInRange(Pets.OfElement, long.MaxValue);
        call.Need(pets.PetLevel[pet - 1] < PetLevels.GetHighest(hasSearchedAll), "pet is maxed out");
        // One that still lies in the backpack will do.
        if (hero.GetFruit(element) > 0 || !hero.TryTake(ItemType.Egg, ItemPictures.FirstFruit + element)) call.Pay(Resource.Fruit + element, 1);
        pets.PetLevel[pet - 1]++;
        pets.PetStatus[pet - 1]++;
        // The guild keeps its own level of its pet, so the leader's feeding is passed on, after
        // the increase so that the new level arrives. GroupID is asked first, so that a hero
        // without a guild never gets to call.Guild.
        if (hero.GroupID > 0 && call.Guild.PetID == pet && call.Guild.Leader == hero.PlayerID)
            GuildMonsterRules.Adopt(call.Guild, pet, pets.PetLevel[pet - 1]);
        TaskRules.Count(hero, RewardTrackTaskType.PetsFed);
        Count(hero);
    }

    /// <summary>Each floor guards the egg of the next pet, and fruit.</summary>
    private static void FightHabitat(Call call)
    {
        var (hero, pets) = (call.Hero, call.Hero.Pets);
        bool isPaid = call.Flag(0);
        int element = call.Number(1, 1, Pets.Elements) - 1, floor = call.Number(2, 1, Pets.OfElement), pet = ChoosePet(call, 3);
        // Only the floor after the last one won can be fought: after four wins that is floor 5. As
        // floor ends at Pets.OfElement, an element that has been won completely offers no more
        // fights.
        call.Need(floor == pets.Dungeon[element] + 1);
        if (isPaid) call.Pay(Resource.Mushrooms, 1);
        else call.Need(call.Now >= hero.PetDungeonNextFreeTry);
        if (call.Refusal != null) return;
        // Only a free try starts the hour of rest; a paid one neither waits for the timer nor
        // moves it.
        if (!isPaid) hero.PetDungeonNextFreeTry = call.Now + DungeonRest;
        // The floor is guarded by the pet with the same place in its element, so floor 3 of the
        // first element holds pet 3.
        int enemy = element * Pets.OfElement + floor;
        var battle = new BattleReport(FightType.PetsDungeon);
        var mine = GetOwnFighter(hero, pet);
        bool won = battle.Fight(mine, GetFighter(enemy, pets.DungeonEnemyLevel[element]), call.Chance) == mine;
        if (won)
        {
            pets.Dungeon[element]++;
            // Floor and enemy level move together and only after a win, so a lost floor is met
            // again at the same strength.
            pets.DungeonEnemyLevel[element] += LevelsOfFloor;
            hero.Gain(Resource.Fruit + element, 3 * hero.GetFactor(SpecialSubEvent.PetDay));
            // The egg is given only while the guard's own kind has not hatched for this hero.
            if (pets.PetLevel[enemy - 1] == 0) hero.AddUnlock(UnlockType.Pet, enemy);
        }
        new Reward(Exp: won ? Growth.ExpOfQuest(hero.Level) / 2 : 0).Give(call, battle, won, $"{GetMonster(enemy)}");
    }

    /// <summary>Puts an attack of the hero's first pet on a stronger one into the combat log.</summary>
    public static void RememberAttack(Hero hero, int rival, long date, Random chance)
    {
        string enemy = Crowd.GetName(rival);
        var battle = new BattleReport(FightType.PetsAttack) { Sides = ((hero.PlayerID, hero.Name), (Crowd.GetID(rival), enemy)) };
        // The rival sends the first pet of the second element at the highest level. The hero's pet
        // 1 may still be unhatched, since GetFighter lifts level 0 to 1.
        bool won = battle.FightAll([GetOwnFighter(hero, 1)], [GetFighter(Pets.OfElement + 1, PetLevels.Highest)], chance);
        CombatLogRules.Add(hero, enemy, won, FightType.PetsAttack, date, battle.Write(new battlerewardDataType { won = won ? 1 : 0 }));
    }

    /// <summary>The element with which the rival defends.</summary>
    private static int GetDefence(PetsRecord pets) => (int)(pets.EnemyID % Pets.Elements);

    /// <summary>The levels of the pets of one element, from the best down: neither of the best-fed element nor of a forgotten one.</summary>
    private static long[] GetMiddleTeam(PetsRecord pets)
    {
        long[][] teams = [.. Enumerable.Range(0, Pets.Elements)
            .Select(element => pets.GetTeam(element).ToArray().Where(level => level > 0).OrderDescending().ToArray())
            .Where(team => team.Length > 0).OrderBy(team => team.Sum())];
        // With an even number of teams this takes the stronger of the middle two: index 1 of two,
        // index 2 of four. A hero without pets gets a single level 1, so that GetDefenders does
        // not divide by zero.
        return teams.Length > 0 ? teams[teams.Length / 2] : [1];
    }

    /// <summary>His defenders are about as many and as strong as the hero's pets of one element.</summary>
    private static void FindOpponent(Hero hero, Realm realm)
    {
        var hall = HallOfFameRules.Pets;
        // The clamp leaves room for the random step on both sides: rank 5 becomes 101, and the
        // result lies between 1 and 201. The hall needs at least 2 * Reach + 1 places, or
        // Math.Clamp throws.
        int number = (int)Math.Clamp(hall.GetRank(hero, realm), Reach + 1, hall.CrowdCount - Reach) + realm.Chance.Next(-Reach, Reach + 1);
        long[] team = GetMiddleTeam(hero.Pets);
        // An odd number has one pet fewer, but at least one. For number 230 and a team of 30, 15
        // and 5, the count stays 3 and the percentage is 60 + 26 = 86, which makes 43 levels. The
        // total stored is never below the count, so there is a level for each pet.
        long count = Math.Max(1, team.Length - number % 2), levels = team.Sum() * (WeakestPercent + number % PercentRange) / 100;
        (hero.Pets.EnemyID, hero.Pets.EnemyPets, hero.Pets.EnemyLevels) = (Crowd.GetID(number), count, Math.Max(count, levels));
    }

    /// <summary>His pets are fed as the hero's are: where one of those gets most of the fruit, so does the first of his.</summary>
    private static IEnumerable<Duelist> GetDefenders(PetsRecord pets)
    {
        int count = (int)Math.Clamp(pets.EnemyPets, 1, Pets.OfElement);
        long[] team = [.. GetMiddleTeam(pets).Take(count)];
        // Shares the stored total out in the proportions of the hero's middle team as it is now.
        // With 43 levels and a team of 30, 15 and 5, this gives 25, 12 and 4.
        long[] levels = [.. Enumerable.Range(0, count).Select(i => Math.Max(1, pets.EnemyLevels * team.ElementAtOrDefault(i) / team.Sum()))];
        // The first pet takes what rounding has left over, here 43 - 12 - 4 = 27, so that the sum
        // is the stored total again.
        levels[0] = pets.EnemyLevels - levels.Skip(1).Sum();
        return levels.Select((level, i) => GetFighter(GetDefence(pets) * Pets.OfElement + i + 1, level));
    }

    private static void FightPlayer(Call call)
    {
        var (hero, pets) = (call.Hero, call.Hero.Pets);
        bool isPaid = call.Flag(0);
        int element = call.Number(2, 1, Pets.Elements) - 1;
        // The client has to name the opponent who is stored now, so a request for one already
        // replaced is refused. Each element may attack once until BeginDay clears the mark.
        call.Need(call.Amount(1) == pets.EnemyID && pets.HasAttacked[element] == 0);
        call.Need(pets.GetTeam(element).ContainsAnyExcept(0), "this pet is not in your collection");
        if (isPaid) call.Pay(Resource.Mushrooms, 1);
        else call.Need(call.Now >= pets.NextFreeFight);
        if (call.Refusal != null) return;
        if (!isPaid) pets.NextFreeFight = call.Now + FightRest;
        pets.HasAttacked[element] = 1;
        int first = element * Pets.OfElement;
        var mine = Enumerable.Range(first + 1, Pets.OfElement).Where(pet => pets.PetLevel[pet - 1] > 0)
            .Select(pet => GetOwnFighter(hero, pet));
        string enemy = call.Realm.GetName(pets.EnemyID);
        var battle = new BattleReport(FightType.PetsAttack) { Sides = ((hero.PlayerID, hero.Name), (pets.EnemyID, enemy)) };
        // The defenders are read from EnemyID, EnemyPets and EnemyLevels, so the fight must come
        // before FindOpponent overwrites them.
        bool won = battle.FightAll(mine, GetDefenders(pets), call.Chance);
        if (call.Realm.Meet(pets.EnemyID) is { } rival) pets.Honor += Stakes.Settle(call.Realm, HallOfFameRules.Pets, hero, rival, won);
        if (won) AchievementRules.Advance(hero, AchievementType.PETSHOPBOY);
        // Read after the honour has been settled, so that the rank belongs to the new honour.
        pets.Rank = HallOfFameRules.Pets.GetRank(hero, call.Realm);
        if (won) hero.Gain(Resource.Fruit + element, 2 * hero.GetFactor(SpecialSubEvent.PetDay));
        FindOpponent(hero, call.Realm);
        // Uses the name taken before the battle, because EnemyID already points to the next
        // opponent.
        new Reward(Exp: won ? Growth.ExpOfQuest(hero.Level) / 4 : 0).Give(call, battle, won, enemy);
    }
}

/*
 * Checks when achievements are won, both by the rules themselves and by the requests that a player
 * sends. A table pairs achievement types with a goal and a way to bring a hero there, and one test
 * walks it with a single hero. The other tests look at the client's model, where a won achievement
 * has to be finished, full in the book or celebrated after a poll. Each test begins a world of its
 * own and disposes of it at the end.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.AlbumModel;
using VantorGames.HarnockAndZindle.PaymentModel;
using VantorGames.World.Features;
using VantorGames.World.Players;
using static VantorGames.HarnockAndZindle.AlbumModel.AchievementType;

namespace VantorGames.World.Tests;

public sealed class AchievementTests
{
    /// <summary>The number that the album names, and how a hero gets that far.</summary>
    private static readonly (AchievementType Type, long Goal, Action<Hero, long> Reach)[] Goals =
    [
        (ATTR100, 100, (hero, value) => hero.Attribut[2] = value),
        (FINALYEIGHTEEN, 18, (hero, level) => hero.Level = level),
        (SUPERHERO, 100, (hero, level) => hero.Level = level),
        (SUPERSUPERHERO, 200, (hero, level) => hero.Level = level),
        (STORYTELLER, 100, (hero, floors) => hero.Tower.TowerLevel = floors),
        (DARKWANDERER, 50, (hero, demons) => hero.Portal[0] = demons),
        (BIGSPENDER, 10, (hero, beers) => hero.Beers = beers),
        (GOTTHETURN, 20, (hero, turns) => hero.LuckyTurnsToday = turns),
        (WELLFEEDED, 15, (hero, meals) => hero.Pets.PetStatus[..(int)meals].Fill(1)),
        (PETFRIEND, 1, (hero, pets) => hero.Pets.PetCount = pets),
        (LOADOFPETS, 50, (hero, pets) => hero.Pets.PetCount = pets),
        (GOTTOCATCHTHEMALL, 100, (hero, pets) => hero.Pets.PetCount = pets),
        (PETTRAINER, 100, (hero, level) => hero.Pets.PetLevel[7] = level),
        (DRAGONRIDER, 4, (hero, mount) => hero.Mount = mount),
        (ATTR1000, 1000, (hero, value) => (hero.Attribut[2], hero.Attribut[4]) = (value, 9000)),
        (WANDERER, 10, (hero, floors) => hero.GetProgress(isShadow: false).AsSpan(0, 9).Fill(floors)),
        (NORDICDUNGEON, 10, (hero, floors) => hero.GetProgress(isShadow: false)[(int)DungeonType.Nordic] = floors),
        (HURRIKAN, 1000, (hero, floors) => hero.GetProgress(isShadow: true)[(int)DungeonType.Twister] = floors),
        (THATWASABOUTTIME, 1, (hero, level) => hero.Tower.BuildingLevel[(int)UnderworldBuildingType.TimeMachine - 1] = level),
        (UNDERWORLDALL5, 5, (hero, level) => hero.Tower.BuildingLevel.Fill(level)),
        (UNDERWORLDALL15, 15, (hero, level) => hero.Tower.BuildingLevel.Fill(level)),
        (IDLEBUILDING25, 25, (hero, level) => hero.Idle.Level.Fill(level)),
        (IDLERUNES2, 1_000_000_000_000, (hero, runes) => hero.Idle.RunesTotal = runes),
        (ANUAL, 365, (hero, days) => hero.RegistrationDate = hero.LastSeen - days * 86_400),
        (SUPPORTER, 1, (hero, mushrooms) => hero.MushroomsBought = mushrooms),
        (DRESSED, 10, (hero, places) => Dress(hero, places, picture: 1)),
        (EPIC, 10, (hero, places) => Dress(hero, places, picture: 50)),
        (BEWITCHED, 9, (hero, places) => AchievementRules.Worn(hero).Take((int)places).ToList().ForEach(item => item.EnchantmentTyp = 11)),
        (BLACKSTONE, 30, (hero, gem) => hero.Worn(0).Sockel = gem),
        (ALLITEMSLOTS, 5, (hero, places) => Enumerable.Range(0, (int)places).ToList().ForEach(place => hero.Stored(place).Put(hero.Worn(0)))),
        (UNDERWORLDKILL25ADVENTURES, 25, (hero, lured) => Enumerable.Range(0, lured < 25 ? 24 : 1).ToList()
            .ForEach(_ => AchievementRules.NoteLured(hero, rank: 5000)))
    ];

    /// <summary>
    /// All rows share one hero, so their order counts. The level rows rise from 18 over 100 to 200,
    /// and the rows for enchantments, gems and storage use the items that the DRESSED and EPIC rows
    /// have put on. A row whose achievement is already won by an earlier one fails at goal - 1.
    /// </summary>
    [Fact]
    public void An_achievement_comes_with_the_last_step_to_its_goal_and_no_sooner()
    {
        using var game = new PlayedWorld().Begin();
        var realm = game.World.Realm;
        var hero = realm.Find("Anna")!;
        foreach (var (type, goal, reach) in Goals)
            foreach (long step in (long[])[goal - 1, goal])
            {
                // The step is the value to be reached, not an increase. UNDERWORLDKILL25ADVENTURES
                // differs: its rule counts calls, so the row makes 24 of them at the first step
                // and one more at the second, 25 in all.
                reach(hero, step);
                AchievementRules.CatchUp(hero, realm);
                // Types count from 1 and the row from 0, hence the - 1. The type stands in both
                // tuples so that a failure names the achievement.
                Assert.Equal((type, step == goal), (type, hero.Row("achievement", 0)[(int)type - 1] > 0));
            }
    }

    [Theory]
    [InlineData("2026-12-08", 18, false)]
    [InlineData("2026-12-08", 19, true)]
    [InlineData("2026-11-08", 19, false)]
    public void Sweets_are_for_those_who_open_the_twentieth_door_in_December(string date, int doors, bool isDone)
    {
        using var game = new PlayedWorld().Begin();
        // Pass takes seconds, so the date becomes its distance from the realm's clock. A date
        // without an offset is read as local midnight; the eighth lies far enough from both ends
        // of the month that no time zone moves it into another.
        game.Pass((DateTimeOffset.Parse(date, CultureInfo.InvariantCulture) - DateTimeOffset.FromUnixTimeSeconds(game.World.Realm.Now)).TotalSeconds);
        // The request opens one more door: 18 + 1 stays one short of the twentieth, 19 + 1 reaches
        // it, and the same 19 in November earns nothing.
        game.World.Realm.Find("Anna")!.CalendarDoors = doors;
        game.Do(new PlayerOpenCalenderRequest());
        Assert.Equal(isDone, game.Model.Achievements.IsFinished((int)CHOCOLATEFLASH));
        // The book shows the same.
        Assert.Equal(isDone, game.Model.Achievements.GetStatus((int)CHOCOLATEFLASH) >= Achievements.GetMax((int)CHOCOLATEFLASH));
    }

    [Fact]
    public void One_that_is_reached_when_the_dealer_shows_his_wares_is_celebrated_after_it()
    {
        using var game = new PlayedWorld().Begin();
        game.World.Realm.Find("Anna")!.Level = 18;
        bool isShown = false;
        // The level is set before this request, so the achievement is already due while the
        // catalog is fetched. Pass(0) has to bring the reply without moving the clock, and the
        // poll after it must still report the achievement.
        new GetShopCatalogRequest(PaymentPlatformID.Steam, _ => isShown = true, () => { }).Execute();
        game.Pass(0);
        Assert.True(isShown);
        game.Do(new PollRequest());
        Assert.Contains((int)FINALYEIGHTEEN, game.Model.Achievements.NewAchievements);
    }

    [Fact]
    public void The_second_of_two_that_are_reached_at_once_is_celebrated_after_a_new_login_too()
    {
        using var game = new PlayedWorld().Begin();
        var hero = game.World.Realm.Find("Anna")!;
        AchievementRules.Advance(hero, DICE5);
        AchievementRules.Advance(hero, NIKOLAUS);
        game.Do(new PollRequest());
        int first = Assert.Single(game.Model.Achievements.NewAchievements);
        game.Enter("Anna", login: 2);
        game.Do(new PollRequest());
        // Either of the two may come first. Taking the first from the sum leaves the other, so a
        // repeat of the first fails as well.
        Assert.Equal((int)DICE5 + (int)NIKOLAUS - first, Assert.Single(game.Model.Achievements.NewAchievements));
    }

    /// <summary>
    /// Fills the places from 0 to places - 1 with items of the type that each place takes. With 9
    /// the tenth place stays as it was: for EPIC it still holds picture 1 from the DRESSED row, and
    /// only the step to 10 changes it.
    /// </summary>
    private static void Dress(Hero hero, long places, int picture)
    {
        for (int place = 0; place < places; place++)
            hero.Worn(place).Put(new Slot { Type = Inventory.Takes(place, hero.GetWearer(DragDropArea.Inventory)), PicIndex = picture });
    }
}

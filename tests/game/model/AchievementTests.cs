/*
 * Tests how the achievements are counted, ordered for the album and measured. Each test fills the
 * model of a fresh TestWorld, mostly by assigning ListOfAchievements, and then asks Achievements
 * for results. Progress comes partly from that list and partly from other areas of the model, such
 * as dungeons, buildings and attributes.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class AchievementTests : IDisposable
{
    private readonly TestWorld _world = new();
    private Achievements Achievements => _world.Model.Achievements;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A reported list decides the amount by half its length, rounded down: 207 values give 103 and
    /// 121 give 60. Without a list the version decides, except in the last row, where the test
    /// domain gets 103 despite version 100. The pages agree with five achievements each, rounded up
    /// to an even number: 103 needs 21, which becomes 22.
    /// </summary>
    [Theory]
    [InlineData(207, 0, "s1.game.net", 103, 22)]
    [InlineData(121, 0, "s1.game.net", 60, 12)]
    [InlineData(0, 0, "s1.game.net", 0, 0)]
    [InlineData(null, 1985, "s1.game.net", 103, 22)]
    [InlineData(null, 1984, "s1.game.net", 93, 20)]
    [InlineData(null, 1882, "s1.game.net", 90, 18)]
    [InlineData(null, 100, "s1.test1.net", 103, 22)]
    public void A_world_has_as_many_achievements_as_it_reports(int? values, int version, string domain, int amount, int pages)
    {
        (_world.Model.Server.Version, _world.Model.Server.CurrentServerDomain) = (version, domain);
        // Null and empty differ: null falls back on the version, while an empty list means no
        // achievements.
        Achievements.ListOfAchievements = values is { } count ? new long[count] : null;
        Assert.Equal((amount, pages), (Achievements.AmountOfAchievements, Achievements.Pages));
        // Indices start at 0 and ids at 1, so both calls ask for the first value past the end and
        // must answer without throwing.
        Assert.Equal(AchievementType.None, Achievements.GetAchievementFromIndex(amount));
        Assert.False(Achievements.IsFinished(amount + 1));
    }

    [Fact]
    public void The_album_shows_each_achievement_once()
    {
        Achievements.ListOfAchievements = new long[207];
        var shown = Enumerable.Range(0, 103).Select(Achievements.GetAchievementFromIndex).ToList();
        // Sorting makes this a check that each id from 1 to 103 occurs once; the next line pins
        // two places of the display order.
        Assert.Equal(Enumerable.Range(1, 103), shown.Order().Select(type => (int)type));
        Assert.Equal((AchievementType.FINALYEIGHTEEN, AchievementType.IDLECOMPLETED), (shown[0], shown[75]));
    }

    [Theory]
    [InlineData(AchievementType.RAIDER, 12, 100)]             // the server's value
    [InlineData(AchievementType.DARKWANDERER, 50, 50)]
    [InlineData(AchievementType.MORDOR, 6, 10)]
    [InlineData(AchievementType.NORDICDUNGEON, 0, 10)]        // a dungeon that was never reported
    [InlineData(AchievementType.LORDOFDIGGER, 62, 100)]
    [InlineData(AchievementType.CHOCOLATEFLASH, 0, 20)]       // it is January
    [InlineData(AchievementType.ATTR1000, 500, 1000)]         // luck does not count
    [InlineData(AchievementType.LORD, 0, 0)]
    public void Progress_follows_the_rest_of_the_game(AchievementType type, long status, long max)
    {
        var model = _world.Model;
        Achievements.ListOfAchievements = new long[207];
        // The progress values come after the first 103 entries, and this one is what RAIDER
        // reports as 12.
        Achievements.ListOfAchievements[103 + 3] = 12;
        model.Dungeons.PortalLevel = 80;
        // Only this dungeon gets an entry, so NORDICDUNGEON has to read as 0 rather than fail on a
        // missing key.
        model.Dungeons.DungeonProgressShadow[DungeonType.Ring_B] = 6;
        model.Fortresses.Own.BuildingLevel = [0, 0, 0, 0, 60];
        model.Underworld.BuildingLevel = [1, 0, 12];
        model.Calendar.Bonus = 5;
        // ATTR1000 expects 500, the higher of strength and dexterity; their sum would be 510.
        var stats = model.Players.Own.Stats;
        (stats.Strength, stats.Dexterity, stats.Luck) = (10, 500, 9000);
        Assert.Equal((status, max), (Achievements.GetStatus((int)type), Achievements.GetMax((int)type)));
    }
}

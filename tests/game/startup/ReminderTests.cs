/*
 * Checks the reminders shown outside the game: the file that remembers them, the titles that lead
 * back to a hero, and the plan of what to announce when. The model comes from a TestWorld;
 * ReminderPlan.Make reads its fortress and gives pairs of type and time in seconds.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Tests.Startup;

public sealed class ReminderTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly string _file = Path.GetTempFileName();

    private GameModel Model => _world.Model;

    /// <summary>
    /// The file is a row of four-byte integers: the id, the number of entries, then three numbers
    /// for each entry. In the first case 9 becomes 10 and one of three entries survives. A negative
    /// count is read as none, and an entry that is cut off is dropped.
    /// </summary>
    [Theory]
    [InlineData(new[] { 9, 3, 5, 7, 3, 0, 7, 4, 5, 7, 0 }, new[] { 10, 1, 5, 7, 3 })]   // entries with a 0 are skipped
    [InlineData(new[] { 65534, 0 }, new[] { 0, 0 })]                                    // ids begin again
    [InlineData(new[] { 4, -1, 5, 7, 3 }, new[] { 5, 0 })]
    [InlineData(new[] { 4, 2, 5, 7, 3, 6 }, new[] { 5, 1, 5, 7, 3 })]                   // cut off
    public void The_state_file_is_read_as_far_as_it_makes_sense(int[] before, int[] afterOneID)
    {
        File.WriteAllBytes(_file, [.. before.SelectMany(BitConverter.GetBytes)]);
        var state = NotificationState.Load(_file);
        state.TakeID();
        state.Save(_file);
        Assert.Equal(afterOneID.SelectMany(BitConverter.GetBytes), File.ReadAllBytes(_file));
    }

    [Theory]
    [InlineData("s12.hzgame.de", "Ana@DE 12: ", "Ana @ 12 DE: quest finished")]
    [InlineData("w5.hzgame.net", "Ana@INT 5: ", "Ana@INT #5")]
    public void A_title_leads_back_to_its_hero(string world, string prefix, string otherSpelling)
    {
        (Model.Server.CurrentServerDomain, Model.Players.Own.ID, Model.Players.Own.Character.Name) = (world, 7, "Ana");
        // A second hero called Ana in another world makes the name alone ambiguous, so the title
        // has to be matched by world too. That is also why a title without a world finds nobody.
        PlayerPrefHandling.AddPlayer(new PlayerData { PlayerID = 8, Name = "Ana", Server = "s1.hzgame.de" });
        PlayerPrefHandling.SavePlayer(Model, "secret");
        string title = Notification.Create(NotificationType.Adventure, 2000, Model, 1).Title;
        Assert.StartsWith(prefix, title);
        Assert.All([title, otherSpelling], text => Assert.Equal(7, PlayerPrefHandling.GetPlayerFromNotificationTitle(text)?.PlayerID));
        Assert.Null(PlayerPrefHandling.GetPlayerFromNotificationTitle("Ana: quest finished"));
    }

    [Fact]
    public void A_store_is_announced_for_when_it_will_be_full()
    {
        var fortress = Model.Fortresses.Own;
        (fortress.BuildingLevel, fortress.ResourceTimestamp) = ([1, 1, 1], 1000);
        (fortress.StoneInStore, fortress.StoneInStoreMax, fortress.StonePerHour, fortress.StoneMax) = (100, 400, 60, 1000);
        // The store lacks 400 - 100 = 300 stone. At 60 an hour that takes 5 hours or 18000
        // seconds, which added to the timestamp 1000 gives 19000.
        Assert.Equal([(NotificationType.StoneFinished, 19000L)], ReminderPlan.Make(Model));
        // The player's own stone now equals StoneMax, and the store is no longer announced
        // although it still has room.
        Model.Ressources.Stone = 1000;
        Assert.Empty(ReminderPlan.Make(Model));
    }

    [Fact]
    public void Soldiers_of_whom_the_world_has_told_only_half_are_not_announced()
    {
        // A start without a finish time must be left out of the plan rather than announced for
        // time 0.
        Model.Fortresses.Own.UnitsBuildStartTime = [1, 0, 0];
        Assert.Empty(ReminderPlan.Make(Model));
        Model.Fortresses.Own.UnitsBuildFinishTime = [5000, 0, 0];
        Assert.Equal([(NotificationType.UnitsFinished, 5000L)], ReminderPlan.Make(Model));
    }

    public void Dispose()
    {
        File.Delete(_file);
        _world.Dispose();
    }
}

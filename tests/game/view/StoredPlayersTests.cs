/*
 * Characters are saved through PlayerPrefHandling into the preferences of the running game, and
 * the tests check the list that comes back. Some tests write single keys to the store themselves,
 * to imitate entries that are doubled, damaged or numbered in another way. Others reach the store
 * through a logout, a new face or the account list of the browser. The Save helper turns the one
 * player of the model into whoever is to be stored, so the last call also decides who is playing.
 */
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class StoredPlayersTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Characters_are_kept_with_their_passwords_and_come_back_in_order()
    {
        Save(5, "Anna", "Öl & Essig");
        Save(6, "Ben", "x");
        Save(7, "Cara", "");                        // has nothing to come back with
        Save(5, "Anna", "");                        // keeps her password
        Assert.Equal([("Anna", "Öl & Essig"), ("Ben", "x")], PlayerPrefHandling.GetPlayers().Select(player => (player.Name, player.Password)));
        // The stored text must not show the password in plain form. The keys end in the number of
        // the slot, and Anna, saved first, has slot 1.
        Assert.DoesNotContain("Essig", GameLoop.Current.Preferences.Get("password1", ""), StringComparison.Ordinal);

        PlayerPrefHandling.SwapPlayers(PlayerPrefHandling.FindPlayer("Anna")!, PlayerPrefHandling.FindPlayer("Ben")!);
        Assert.Equal(["Ben", "Anna"], PlayerPrefHandling.GetPlayers().Select(player => player.Name));
        // The result tells whether there was something to delete, so the second call for the same
        // ID and world gives false.
        Assert.True(PlayerPrefHandling.DeleteProfile(6, "s1.game.net"));
        Assert.False(PlayerPrefHandling.DeleteProfile(6, "s1.game.net"));
        Assert.Equal("Anna", Assert.Single(PlayerPrefHandling.GetPlayers("s1.game.net")).Name);
    }

    [Fact]
    public void A_name_means_whoever_has_entered_with_it_last()
    {
        // Two IDs share one name here. The one saved last is found by the name and listed first.
        Save(5, "Anna", "old");
        Save(6, "Anna", "new");
        Assert.Equal("new", PlayerPrefHandling.FindPlayer("Anna")!.Password);
        Assert.Equal([6, 5], PlayerPrefHandling.GetPlayers().Select(player => player.PlayerID));
        // Both are saved again under new names. The list still has two entries in the same order,
        // so the ID finds the old entry and a changed name adds none.
        Save(5, "Berta", "old");
        Save(6, "Cara", "new");
        Assert.Equal(["Cara", "Berta"], PlayerPrefHandling.GetPlayers().Select(player => player.Name));
    }

    [Fact]
    public void Whoever_was_listed_a_second_time_as_new_is_listed_once_when_he_has_entered()
    {
        Save(5, "Anna", "secret");
        IPreferences store = GameLoop.Current.Preferences;
        // Slot 2 becomes a copy of slot 1 with the same server and name, but with -1 for an ID and
        // no password. Saving ID 5 must merge the two, and the empty password given there must not
        // wipe out the stored one.
        store.Set("playerID2", -1);
        foreach (string key in (string[])["server", "playerName"]) store.Set($"{key}2", store.Get($"{key}1", ""));
        Assert.Equal(2, PlayerPrefHandling.GetPlayers().Count);
        Save(5, "Anna", "");
        Assert.Equal((5, "secret"), Assert.Single(PlayerPrefHandling.GetPlayers().Select(player => (player.PlayerID, player.Password))));
    }

    [Fact]
    public void A_character_can_be_kept_for_another_world_than_the_current_one()
    {
        Save(5, "Anna", "here");
        PlayerPrefHandling.SavePlayer(_world.Model, "there", otherServerDomain: "s2.game.net");
        Assert.Equal([("s1.game.net", "here"), ("s2.game.net", "there")],
            PlayerPrefHandling.GetPlayers().Select(player => (player.Server, player.Password)));
    }

    [Fact]
    public void A_damaged_password_is_none_and_a_plain_one_counts()
    {
        Save(5, "Anna", "secret");
        IPreferences store = GameLoop.Current.Preferences;
        // The prefix marks an encoded password. With the prefix and a text that cannot be decoded
        // the password is empty, while a text without the prefix is taken as it stands.
        store.Set("password1", PasswordEncryption.EncodedPrefix + "4G");
        Assert.Equal("", PlayerPrefHandling.GetPlayers()[0].Password);
        store.Set("password1", "plain");
        Assert.Equal("plain", PlayerPrefHandling.GetPlayers()[0].Password);
    }

    [Theory]
    [InlineData(7)]
    [InlineData(1234)]      // beyond all slots
    public void A_character_whose_keys_are_numbered_by_his_id_is_there_once_also_after_he_has_played(int id)
    {
        IPreferences store = GameLoop.Current.Preferences;
        // The texts lie under keys such as server7, numbered by the ID and not by a slot. Slot 4
        // names the same ID but has no texts of its own, so it must not bring a second entry.
        foreach (string key in (string[])["playerID4", $"playerID{id}"]) store.Set(key, id);
        (string, string)[] texts = [("server", "s1.game.net"), ("playerName", "Anna"), ("password", "secret")];
        foreach (var (key, text) in texts) store.Set($"{key}{id}", text);
        // The first round reads the entry as it was found, the second after it has been saved in
        // the usual way. A save that left the old keys in force would list Anna twice.
        for (int visit = 0; visit < 2; visit++)
        {
            Assert.Equal((id, "secret"), Assert.Single(PlayerPrefHandling.GetPlayers().Select(player => (player.PlayerID, player.Password))));
            Save(id, "Anna", "secret");
        }
    }

    [Fact]
    public void A_logout_remembers_until_when_the_character_is_busy()
    {
        Save(5, "Anna", "secret");
        (_world.Model.GameStateMachine.ActionStatus, _world.Model.GameStateMachine.ActionEndTime) = (ActionStatus.Questing, 1090);
        new LogoutCommand("test").Execute();
        var anna = PlayerPrefHandling.GetPlayers()[0];
        // The end at 1090 less the test clock at 1000 leaves 90 seconds.
        Assert.Equal((PlayerAction.Adventure, 90), (anna.ActionType, anna.GetNextActionTime(UnixTimestamp.UtcSeconds)));
    }

    [Fact]
    public void A_new_face_is_remembered()
    {
        Save(5, "Anna", "secret");
        new SaveCharacterCommand(new PlayerData { Race = Race.Orc, Portrait = new FaceData { Hair = 4 } }).Execute();
        // The new face is checked only after the server has agreed. The password has to outlast
        // this save, which is not given one.
        _world.Transport.Answer("success:");
        var anna = PlayerPrefHandling.GetPlayers()[0];
        Assert.Equal((Race.Orc, 4, "secret"), (anna.Race, anna.Portrait.Hair, anna.Password));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // as a page may hand it over: in quotes
    public void Of_the_browsers_list_only_valid_strangers_are_offered(bool isQuoted)
    {
        // Anna is left out although her ID differs, because her world and name are already stored.
        // Ben shares the ID 5 with the stored Anna but belongs to another world, so he is offered.
        // The empty record is not valid.
        const string List = """[{"domain":"s1.game.net","user":"Anna","playerId":9},{"domain":"s2.game.net","user":"Ben","playerId":5},{}]""";
        Save(5, "Anna", "secret");
        VantorStorage.LoadAccounts(isQuoted ? $"\"{List.Replace("\"", "\\\"")}\"" : List);
        Assert.Equal("Ben", Assert.Single(VantorStorage.GetImportableAccounts()).user);
    }

    [Fact]
    public void A_face_comes_back_from_the_browser_as_it_went()
    {
        // Each feature has a number of its own, so that two mixed up on the way would be noticed.
        var look = new FaceData
        {
            Mouth = 1, Hair = 2, HairColor = 3, Brows = 4, Eyes = 5, Beard = 6, Nose = 7, Ears = 8, Special = 9, Special2 = 10
        };
        var record = VantorStorageAccount.Of(new PlayerData { Portrait = look });
        // Hair, brows and beard carry the hair colour in their hundreds: colour 3 with hair 2
        // gives 302, with brows 4 gives 304 and with beard 6 gives 306. The others are written as
        // they are.
        Assert.Equal([1, 302, 304, 5, 306, 7, 8, 9, 10, 0], record.face!);
        Assert.Equivalent(look, record.ToPlayerData().Portrait);
    }

    public void Dispose() => _world.Dispose();

    private void Save(int id, string name, string password)
    {
        (_world.Model.Players.Own.ID, _world.Model.Players.Own.Character.Name) = (id, name);
        PlayerPrefHandling.SavePlayer(_world.Model, password);
    }
}

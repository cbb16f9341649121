/*
 * Checks that names, guild texts, chat and letters follow the language that is set at the moment,
 * and that what was named in one language is still understood in another. The tests switch the
 * static LocaProvider.CurrentLanguage while they run, so the class saves it for each test and puts
 * it back in Dispose.
 */
using VantorGames.Core.Loca;
using VantorGames.World.Guilds;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class WordsTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so this holds the language from before that test
    /// and Dispose restores it even after a failure.
    /// </summary>
    private readonly string _language = LocaProvider.CurrentLanguage;

    public void Dispose() => LocaProvider.CurrentLanguage = _language;

    [Fact]
    public void Everybody_is_found_by_the_name_that_he_had_in_another_language()
    {
        var (guilds, people) = (new AllGuilds([]), Enumerable.Range(1, Crowd.Count));
        string[] languages = ["en", "de"];
        foreach (string language in languages)
        {
            LocaProvider.CurrentLanguage = language;
            string[] names = [.. people.Select(Crowd.GetName)], guildNames = [.. guilds.GetRanking().Select(guild => guilds.GetName(guild.ID))];
            // Names are gathered in one language and looked up while the other is set, once in
            // each direction.
            LocaProvider.CurrentLanguage = languages.First(other => other != language);
            Assert.Equal(people, names.Select(Crowd.GetNumber));
            Assert.Equal(guilds.GetRanking().Select(guild => guild.ID), guildNames.Select(name => guilds.Find(name)!.GroupID));
            // No gathered name may also be a person's name in the language now set; otherwise a
            // lookup could succeed without knowing the other language.
            Assert.Empty(names.Concat(guildNames).Intersect(people.Select(Crowd.GetName)));
        }
    }

    [Fact]
    public void A_guild_describes_itself_in_the_language_of_the_game_until_somebody_rewrites_it()
    {
        LocaProvider.CurrentLanguage = "en";
        var guild = new AllGuilds([]).Find(AllGuilds.GetID(1))!;
        string english = AllGuilds.GetWords(guild);
        LocaProvider.CurrentLanguage = "de";
        Assert.NotEqual(english, AllGuilds.GetWords(guild));
        // Words of its own replace the description that depends on the language, so they read the
        // same in German.
        guild.Words = "§Come in!";
        Assert.Equal("§Come in!", AllGuilds.GetWords(guild));
    }

    [Fact]
    public void The_chat_of_a_guild_names_everybody_in_the_language_of_the_game()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        LocaProvider.CurrentLanguage = "en";
        game.Do(new GroupRemoveMemberRequest(game.Model.Guilds.Own!.Item(5)!.ID));
        string english = game.Model.Messages.ChatHistory[0];
        LocaProvider.CurrentLanguage = "de";
        game.Enter("Anna", login: 2);
        // The name is what follows the last '#' of a chat line.
        string[] names = [.. new[] { english, game.Model.Messages.ChatHistory[0] }.Select(line => line.Split('#')[^1])];
        Assert.NotEqual(names[0], names[1]);
        Assert.Equal(Crowd.Translate(names[0]), names[1]);
    }

    [Fact]
    public void A_neighbours_letter_is_read_in_the_language_of_the_game()
    {
        using var game = new PlayedWorld().Begin();
        game.World.Realm.Find("Anna")!.Level = 30;
        game.Pass(24 * 3600);
        // The index starts at 0, so the logins are 2, 3 and so on.
        foreach (var (login, words) in Words.Languages.Index())
        {
            LocaProvider.CurrentLanguage = words == Words.German ? "de" : "en";
            game.Enter("Anna", login + 2);
            var letter = game.Model.Messages.MessageList.Single();
            game.Do(new PlayerMessageViewRequest(letter.ID));
            // The subject may carry the hero's level, 30. Putting the place {1} back makes it
            // comparable with the templates.
            Assert.Contains(letter.Subject.Replace("30", "{1}"), words.NeighbourLetters.Select(known => known.Subject));
            Assert.EndsWith(letter.Sender, game.Model.Messages.GetMessageFromID(letter.ID)!.Text);
        }
    }

    [Fact]
    public void All_languages_have_as_much_to_say()
    {
        Assert.All(Words.Languages, words => Assert.Equal(Count(Words.English), Count(words)));

        // Compares the lengths list by list, and for the neighbours' letters also their causes in
        // order, so the same letter has the same cause in each language.
        static int[] Count(Words words) =>
        [
            words.Bynames.Length, words.GuildNouns.Length, words.GuildHomes.Length, words.GuildAdjectives.Length, words.GuildMottos.Length,
            words.GuildRules.Length, words.Moods.Length, words.Answers.Length, words.Calls.Length, words.Letters.Length,
            .. words.NeighbourLetters.Select(letter => (int)letter.Cause)
        ];
    }
}

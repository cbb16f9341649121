using System.Text.RegularExpressions;
using VantorGames.Core.Loca;

namespace VantorGames.World.Features;

/// <summary>The chat of the guilds, and whispers between players.</summary>
internal static class ChatRules
{
    private const int Lines = 50;
    private const int AnswerPercent = 40, AnswerPercentOfQuestion = 80;
    // After so many seconds, as long as it takes to write a line, or to hear that somebody is there and come.
    private static readonly (int Least, int Most) Moment = (3, 10), LongMoment = (15, 45);
    private const int TimeLength = 6;

    public static RequestTable Requests { get; } = new()
    {
        ["GroupChat"] = Talk,
        ["PlayerWhisper"] = Whisper,
    };

    public static Report[] Reports { get; } = [WriteHistory];

    /// <summary>Also of a guild that has never talked: the client holds whispers back until it has the history.</summary>
    private static string? WriteHistory(Realm realm, Hero hero)
    {
        if (hero.GroupID <= 0) return null;
        var talk = Find(realm, hero.GroupID);
        // The client takes a time of 0 for "nothing heard yet", and would not announce the first line.
        return $"chathistory({Math.Max(talk.Lines.Count, 1)}).s:{string.Join('/', talk.Lines)}&chattime:{talk.Count + 1}";
    }

    private static void Talk(Call call)
    {
        var guild = call.Guild;
        string text = call.Text(0);
        call.Need(text.UnescapeString().Length is > 0 and <= Writing.LongestLine, "text too long");
        call.Afterwards(() =>
        {
            Add(call.Realm, guild.GroupID, Write(call.Realm, call.Hero.Name, text, call.Now), call.Now);
            FindAnswer(call, guild, text.UnescapeString());
        });
    }

    /// <summary>
    /// The first who speaks on a day gets an answer, even if somebody has to come for it. Later it depends on who is there and feels like it.
    /// </summary>
    private static void FindAnswer(Call call, GuildRecord guild, string text)
    {
        var (realm, chance, talk) = (call.Realm, call.Chance, Find(call.Realm, guild.GroupID));
        // Whoever is about to answer has heard this, too.
        if (talk.Answer is { } other && other.Date - call.Now <= LongMoment.Most) return;
        int[] members = [.. guild.Members.Select(Crowd.GetNumber).Where(number => number > 0 && !IsIgnored(call, number))];
        int[] listeners = [.. members.Where(realm.IsHere)];
        bool isFirst = talk.LastAnswer / Day != call.Now / Day;
        int percent = text.Contains('?') ? AnswerPercentOfQuestion : AnswerPercent;
        if (members.Length == 0 || (!isFirst && (listeners.Length == 0 || chance.Next(100) >= percent))) return;
        int speaker = listeners.Length > 0 ? listeners[chance.Next(listeners.Length)] : members.MaxBy(realm.GetLastSeen);
        var (least, most) = listeners.Length > 0 ? Moment : LongMoment;
        talk.Answer = new(call.Now + chance.Next(least, most), speaker, Answer(call, text, talk.Lines));
    }

    /// <summary>Whoever wanted to say something has said it by now.</summary>
    public static void PassTime(Realm realm, long guild)
    {
        if (realm.Talks.GetValueOrDefault(guild) is not { Answer: { } answer } talk || answer.Date > realm.Now) return;
        (talk.Answer, talk.LastAnswer) = (null, answer.Date);
        Say(realm, guild, answer.Speaker, answer.Text, answer.Date);
    }

    private static void Whisper(Call call)
    {
        var other = call.Realm.Meet(call.Text(0));
        call.Need(other != null, "player not found");
        call.Need(call.Text(1).UnescapeString().Length is > 0 and <= Writing.LongestLine, "text too long");
        if (other == null) return;
        if (Crowd.GetNumber(other.PlayerID) is > 0 and var number)
        {
            if (!call.Realm.IsHere(number) || IsIgnored(call, number)) return;
            long date = call.Now + call.Chance.Next(Moment.Least, Moment.Most);
            Send(call.Hero.PlayerID, date, other.Name, Answer(call, call.Text(1).UnescapeString(), []).EscapeString());
        }
        else if (!FriendRules.Ignores(call.Realm, other.PlayerID, call.Hero.PlayerID))
            Send(other.PlayerID, call.Now, call.Hero.Name, call.Text(1));

        void Send(long receiver, long date, string name, string text) =>
            call.Afterwards(() => call.Realm.Whispers.Add((receiver, date, Write(call.Realm, name, text, date))));
    }

    public static bool HasWhispers(Realm realm, Hero hero) => realm.Whispers.Exists(whisper => IsFor(hero, whisper, realm.Now));

    /// <summary>What has been whispered to a hero, the last first. Nobody hears it twice.</summary>
    public static string[] TakeWhispers(Realm realm, Hero hero)
    {
        string[] lines = [.. realm.Whispers.Where(whisper => IsFor(hero, whisper, realm.Now)).OrderByDescending(whisper => whisper.Date)
            .Select(whisper => whisper.Line)];
        realm.Whispers.RemoveAll(whisper => IsFor(hero, whisper, realm.Now));
        return lines.Length > 0 ? [$"chatwhisper.s:{string.Join('/', lines)}"] : [];
    }

    private static bool IsFor(Hero hero, (long Receiver, long Date, string Line) whisper, long now) =>
        whisper.Receiver == hero.PlayerID && whisper.Date <= now;

    private static bool IsIgnored(Call call, int number) => FriendRules.GetStatus(call.Hero, Crowd.GetID(number)) == FriendStatus.Ignore;

    /// <summary>Something that fits what was said, and that nobody has said lately.</summary>
    private static string Answer(Call call, string text, List<string> lines)
    {
        var words = Words.Spoken;
        string[] answers = Has(known => known.Thanks) ? words.AnswersToThanks
            : Has(known => known.Greeting) ? words.AnswersToGreeting
            : text.Contains('?') ? words.AnswersToQuestion
            : words.Answers;
        answers = [.. answers.Select(answer => string.Format(CultureInfo.InvariantCulture, answer, call.Hero.Name))];
        string[] fresh = [.. answers.Where(answer => !lines.Exists(line => line.EndsWith(answer.EscapeString(), StringComparison.Ordinal)))];
        return fresh.Length > 0 ? fresh[call.Chance.Next(fresh.Length)] : answers[call.Chance.Next(answers.Length)];

        // Whatever the language of the game is, people greet in their own.
        bool Has(Func<Words, string> getPattern) =>
            Array.Exists(Words.Languages, known => Regex.IsMatch(text, getPattern(known), RegexOptions.IgnoreCase | RegexOptions.CultureInvariant));
    }

    /// <summary>Somebody of the crowd talks in his guild.</summary>
    public static void Say(Realm realm, long guild, int speaker, string text, long date)
    {
        Add(realm, guild, Write(realm, Crowd.GetName(speaker), text.EscapeString(), date), date);
        Find(realm, guild).Speakers[speaker] = date;
    }

    /// <summary>A line as the client reads it. What has happened before others is told before them.</summary>
    /// <param name="date">Not before a hero of the guild was last there: what the client has shown stays as it is.</param>
    public static void Add(Realm realm, long guild, string line, long date)
    {
        var talk = Find(realm, guild);
        long now = realm.Now;
        // A date that is still to come is from before the clock was set back.
        int later = talk.Dates.TakeWhile(other => other > date && other <= now).Count();
        talk.Lines.Insert(later, line);
        talk.Dates.Insert(later, date);
        if (talk.Lines.Count > Lines) talk.Lines.RemoveAt(Lines);
        if (talk.Dates.Count > Lines) talk.Dates.RemoveAt(Lines);
        talk.Count++;
    }

    /// <summary>
    /// The client shows as many lines as the count has grown by. Whoever comes from another guild has heard all of this one only when its count
    /// is higher by all of them.
    /// </summary>
    public static void Introduce(Realm realm, long guild)
    {
        var talk = Find(realm, guild);
        talk.Count = realm.Talks.Values.Max(known => known.Count) + talk.Lines.Count;
    }

    /// <summary>Everybody in it is called what he is called in the language of the game.</summary>
    private static Talk Find(Realm realm, long guild)
    {
        if (!realm.Talks.TryGetValue(guild, out var talk)) realm.Talks.Add(guild, talk = new Talk());
        if (talk.Language == LocaProvider.CurrentLanguage) return talk;
        talk.Language = LocaProvider.CurrentLanguage;
        for (int i = 0; i < talk.Lines.Count; i++) talk.Lines[i] = Translate(talk.Lines[i]);
        return talk;
    }

    private static string Translate(string line)
    {
        if (line.StartsWith('#')) return string.Join('#', line.Split('#').Select(TranslateName));
        int end = line.IndexOf(":§", StringComparison.Ordinal);
        return end < 0 ? line : TranslateName(line[..end]) + line[end..];
    }

    /// <param name="name">Of a player or a guild, perhaps after the time.</param>
    private static string TranslateName(string name)
    {
        int start = name.Length > TimeLength && name[2] == ':' ? TimeLength : 0;
        return name[..start] + AllGuilds.Translate(Crowd.Translate(name[start..]));
    }

    private static string Write(Realm realm, string name, string text, long date) =>
        $"{WriteTime(realm, date)} {name.EscapeString()}:§ {text}";

    /// <summary>The client shows the hour as it is written, so it has to be that of the player's computer.</summary>
    public static string WriteTime(Realm realm, long date) => TimeZoneInfo
        .ConvertTime(DateTimeOffset.FromUnixTimeSeconds(realm.ToUtc(date)), realm.Settings.Clock.LocalTimeZone)
        .ToString("HH:mm", CultureInfo.InvariantCulture);
}

/// <summary>What a guild has said, the last first.</summary>
internal sealed class Talk
{
    public List<string> Lines { get; init; } = [];
    /// <summary>Of the lines. Older worlds have not written them down.</summary>
    public List<long> Dates { get; init; } = [];
    public int Count { get; set; }
    /// <summary>In which those of the crowd have their names in it.</summary>
    public string Language { get; set; } = "";
    /// <summary>When each of the crowd has said something last, by their numbers.</summary>
    public Dictionary<int, long> Speakers { get; init; } = [];
    /// <summary>What somebody is about to say.</summary>
    public ChatAnswer? Answer { get; set; }
    /// <summary>When a hero was answered last.</summary>
    public long LastAnswer { get; set; }

    public Talk Copy() => new()
    {
        Lines = [.. Lines], Dates = [.. Dates], Count = Count, Language = Language, Speakers = new(Speakers), Answer = Answer, LastAnswer = LastAnswer
    };
}

/// <param name="Speaker">His number in the crowd.</param>
internal sealed record ChatAnswer(long Date, int Speaker, string Text);

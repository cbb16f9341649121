using VantorGames.Core.Loca;

namespace VantorGames.World.Features;

/// <summary>The chat of the guilds, and whispers between players.</summary>
internal static class ChatRules
{
    private const int Lines = 50;
    private const int AnswerPercent = 40;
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
        string[] others = [.. guild.Members.Where(id => IsListening(id, call.Now)).Select(call.Realm.GetName)];
        bool isAnswered = others.Length > 0 && call.Chance.Next(100) < AnswerPercent;
        string answer = Answer(call), other = isAnswered ? others[call.Chance.Next(others.Length)] : "";
        call.Afterwards(() =>
        {
            Say(call.Realm, guild.GroupID, call.Hero.Name, text);
            if (isAnswered) Say(call.Realm, guild.GroupID, other, answer.EscapeString());
        });
    }

    private static void Whisper(Call call)
    {
        var other = call.Realm.Meet(call.Text(0));
        call.Need(other != null, "player not found");
        call.Need(call.Text(1).UnescapeString().Length is > 0 and <= Writing.LongestLine, "text too long");
        if (other == null) return;
        if (Crowd.GetNumber(other.PlayerID) > 0)
        {
            if (IsListening(other.PlayerID, call.Now) && FriendRules.GetStatus(call.Hero, other.PlayerID) != FriendStatus.Ignore)
                call.Say("chatwhisper.s", Write(call.Realm, other.Name, Answer(call).EscapeString()));
        }
        else if (!FriendRules.Ignores(call.Realm, other.PlayerID, call.Hero.PlayerID))
            call.Afterwards(() => call.Realm.Whispers.Add((other.PlayerID, Write(call.Realm, call.Hero.Name, call.Text(1)))));
    }

    private static string Answer(Call call) => Words.Spoken.Answers[call.Chance.Next(Words.Spoken.Answers.Length)];

    private static bool IsListening(long id, long now) => Crowd.GetNumber(id) is > 0 and var number && Crowd.IsHere(number, now);

    public static void Say(Realm realm, long guild, string name, string text) => Add(realm, guild, Write(realm, name, text));

    /// <summary>A line as the client reads it.</summary>
    public static void Add(Realm realm, long guild, string line)
    {
        var talk = Find(realm, guild);
        talk.Lines.Insert(0, line);
        if (talk.Lines.Count > Lines) talk.Lines.RemoveAt(Lines);
        talk.Count++;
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
        return name[..start] + GuildHall.Translate(Crowd.Translate(name[start..]));
    }

    private static string Write(Realm realm, string name, string text) => $"{WriteTime(realm, realm.Now)} {name.EscapeString()}:§ {text}";

    /// <summary>The client shows the hour as it is written, so it has to be that of the player's computer.</summary>
    public static string WriteTime(Realm realm, long date) => TimeZoneInfo
        .ConvertTime(DateTimeOffset.FromUnixTimeSeconds(date), realm.Settings.Clock.LocalTimeZone).ToString("HH:mm", CultureInfo.InvariantCulture);
}

/// <summary>What a guild has said, the last first.</summary>
internal sealed class Talk
{
    public List<string> Lines { get; init; } = [];
    public int Count { get; set; }
    /// <summary>In which those of the crowd have their names in it.</summary>
    public string Language { get; set; } = "";

    public Talk Copy() => new() { Lines = [.. Lines], Count = Count, Language = Language };
}

using VantorGames.Core.Loca;

namespace VantorGames.World.Features;

/// <summary>The mailbox.</summary>
internal static class MailRules
{
    /// <summary>Subjects by which the client knows what a guild has decided; the text is its name.</summary>
    public const string ThrownOut = "1", NoInvitation = "3", Invitation = "5";

    private const int Capacity = 100;
    private const int All = -1;
    // News have no id; the client asks for them by their date.
    private const int News = 0;
    private const string NewsText = "news_post_text";

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerMessageView"] = call => Read(call, letter => letter.ID == call.Amount(0)),
        ["PlayerNewsView"] = ReadNews,
        ["PlayerMessageSend"] = Send,
        ["PlayerMessageDelete"] = Delete,
        ["GroupMessageSendAround"] = SendAround,
        // No mail leaves this computer.
        ["PlayerInviteFriend"] = call => call.Need(MailValidator.IsValidMail(call.Text(0)), "valid email required"),
    };

    public static Report[] Reports { get; } =
    [
        (_, _) => $"inboxcapacity:{Capacity}",
        (_, hero) => "messagelist.s:" + string.Concat(hero.Letters.Select(letter =>
            $"{letter.ID},{Crowd.Translate(letter.Sender).EscapeString()},{(int)letter.Status},"
            + $"{Tell(hero, letter).Subject.EscapeString()},{letter.Date};")),
    ];

    /// <summary>
    /// Only heroes have a mailbox. The people of the crowd answer when they feel like it, which is never. Whoever missed the answer to his letter
    /// sends it once more, so the same letter takes the place of one that nobody has read.
    /// </summary>
    public static void Deliver(Realm realm, long receiver, string sender, string subject, string text)
    {
        if (!realm.Heroes.TryGetValue(receiver, out var hero)) return;
        hero.Letters.RemoveAll(letter => letter.Status == MessageStatus.Unread
            && (letter.Sender, letter.Subject, letter.Text) == (sender, subject, text));
        Deliver(hero, sender, subject, text, realm.Now);
    }

    /// <summary>The post shows news above all letters, so those that have been read leave as soon as there is something else.</summary>
    public static void BeginDay(Hero hero)
    {
        if (!hero.Letters.Exists(static letter => letter.ID != News)) return;
        hero.Letters.RemoveAll(static letter => letter is { ID: News, Status: not MessageStatus.Unread });
        Count(hero);
    }

    public static void Deliver(Hero hero, string sender, string subject, string text, long date, MessageStatus status = MessageStatus.Unread)
    {
        long id = hero.Letters.Select(letter => letter.ID).DefaultIfEmpty().Max() + 1;
        hero.Letters.Insert(0, new Letter(id, sender, status, subject, date, text));
        if (hero.Letters.Count > Capacity) hero.Letters.RemoveAt(hero.Letters.FindLastIndex(static letter => letter.ID != News));
        Count(hero);
    }

    /// <summary>News that tell a hero that the post is open. The town shows them until they are read.</summary>
    public static void Welcome(Hero hero, long date, MessageStatus status = MessageStatus.Unread)
    {
        if (hero.Letters.Exists(letter => letter.ID == News)) return;
        hero.Letters.Add(new Letter(News, "admin_news", status, "news_post_title", date, NewsText));
        Count(hero);
    }

    /// <summary>News are kept by the ids of their texts, so that everybody reads them in the language of the game.</summary>
    private static (string Subject, string Text) Tell(Hero hero, Letter letter)
    {
        if (letter.ID == News) return (Localize(letter.Subject), Localize(letter.Text));
        return NeighbourRules.Read(hero, letter) ?? (letter.Subject, letter.Text);

        static string Localize(string text) => LocaProvider.HasLoca(text) ? LocaProvider.Localize(text) : text;
    }

    /// <summary>They may have left at midnight, and the client has not heard of it yet. With the answer it does.</summary>
    private static void ReadNews(Call call)
    {
        if (call.Hero.Letters.Exists(letter => letter.ID == News)) Read(call, letter => letter.ID == News && letter.Date == call.Amount(0));
        else call.Say("messagetext.s", LocaProvider.Localize(NewsText).EscapeString());
    }

    private static void Read(Call call, Predicate<Letter> isWanted)
    {
        var letter = Find(call, isWanted);
        int place = call.Hero.Letters.IndexOf(letter);
        if (place >= 0 && letter.Status == MessageStatus.Unread) call.Hero.Letters[place] = letter with { Status = MessageStatus.Read };
        Count(call.Hero);
        call.Say("messagetext.s", Tell(call.Hero, letter).Text.EscapeString());
    }

    private static void Send(Call call)
    {
        call.Need(call.Hero.Level >= OpensAt.Mail);
        var receiver = call.Realm.Meet(call.Text(0));
        // The dealer throws away whatever is no order.
        call.Need(receiver != null || DealerRules.IsDealer(call.Text(0)), "recipient not found");
        if (receiver != null) Write(call, receiver.PlayerID, call.Text(1), call.Text(2));
        // Somebody of the crowd writes back by the next day.
        if (receiver != null && Crowd.GetNumber(receiver.PlayerID) is > 0 and var friend) call.Hero.PenFriend = friend;
        int answered = call.Hero.Letters.FindIndex(letter => letter.ID != News && letter.ID == call.Amount(3));
        if (answered >= 0) call.Hero.Letters[answered] = call.Hero.Letters[answered] with { Status = MessageStatus.Replied };
    }

    private static void SendAround(Call call)
    {
        call.NeedRank(GuildRankType.Member);
        foreach (long member in call.Guild.Members)
            if (member != call.Hero.PlayerID) Write(call, member, call.Text(0), call.Text(1));
    }

    private static void Write(Call call, long receiver, string subject, string text)
    {
        (subject, text) = (subject.UnescapeString(), text.UnescapeString());
        // A subject of one or two digits is one of the server's own mails.
        call.Need(subject.Length <= Writing.LongestSubject && text.Length <= Writing.LongestText
            && !(subject.Length <= 2 && subject.All(char.IsDigit)), "too many messages");
        if (!FriendRules.Ignores(call.Realm, receiver, call.Hero.PlayerID))
            call.Afterwards(() => Deliver(call.Realm, receiver, call.Hero.Name, subject, text));
    }

    private static void Delete(Call call)
    {
        var letters = call.Hero.Letters;
        long id = call.Text(0) == "-1" ? All : call.Amount(0);
        call.Need(letters.RemoveAll(letter => id == All || letter.ID == id) > 0 || id == All, "message not found");
        Count(call.Hero);
    }

    private static Letter Find(Call call, Predicate<Letter> isWanted)
    {
        var letter = call.Hero.Letters.Find(isWanted);
        call.Need(letter != null, "message not found");
        return letter ?? new Letter(0, "", MessageStatus.Read, "", 0, "");
    }

    private static void Count(Hero hero) =>
        (hero.MessageCount, hero.UnreadMessages) = (hero.Letters.Count, hero.Letters.Count(letter => letter.Status == MessageStatus.Unread));
}

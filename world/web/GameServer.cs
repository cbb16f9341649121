using System.Security.Cryptography;
using System.Text;
using System.Web;

namespace VantorGames.World.Web;

/// <summary>The host of the game world: it deciphers requests, knows who sent them, and answers with what has changed.</summary>
internal sealed class GameServer(Realm realm, WorldSettings settings)
{
    private const string DefaultCryptoID = "0-00000000000000";
    private const int SessionLength = 32;

    // No report tells of these, so a new login has to when their answer was lost.
    private static readonly string[] Celebrations = ["reward:", "newachievement:"];

    private readonly Dictionary<string, Session> _sessions = [];
    private long _acts;

    /// <summary>The last request was a poll that changed nothing worth keeping.</summary>
    public bool WasQuiet { get; private set; }
    /// <inheritdoc cref="Call.MustBeKept"/>
    public bool MustBeKept { get; private set; }

    /// <summary>The reply is the same in every country. A Swedish computer, for one, writes a minus that no client can read.</summary>
    public WebReply Answer(WebRequest request)
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        try
        {
            return Hear(request);
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }
    }

    private WebReply Hear(WebRequest request)
    {
        WasQuiet = MustBeKept = false;
        realm.Tournaments.CloseEnded(realm);
        var query = HttpUtility.ParseQueryString(request.Address.Query);
        string sent = query["req"] ?? "", cryptoID = sent[..Math.Min(sent.Length, DefaultCryptoID.Length)];
        var session = _sessions.GetValueOrDefault(cryptoID);
        if (session == null && cryptoID != DefaultCryptoID) return Refuse(Refusals.NoKey);
        if (Decipher(sent[cryptoID.Length..], session) is not { Length: > SessionLength } line || line[SessionLength] != '|')
            return Refuse(Refusals.Nonsense);

        string[] question = line[(SessionLength + 1)..].Split(':', 2);
        string[] arguments = question.Length < 2 ? [] : question[1].Split('/');
        _ = long.TryParse(query["c"], out long number);
        if (Catalogue.WithoutSession.TryGetValue(question[0], out var act)) return Enter(new Call(realm, new Hero(), arguments), act, number);
        if (session?.ID != line[..SessionLength] || !realm.Heroes.TryGetValue(session.HeroID, out var hero)) return Refuse(Refusals.NoSession);
        if (!session.Accepts(number, realm.Now)) return Refuse(Refusals.NotNow);
        session.Celebrated = [];
        if (!Catalogue.Requests.TryGetValue(question[0], out act)) return Refuse(Refusals.Unknown);
        WasQuiet = question[0] == "Poll" && HasNoNews(session, hero);
        // The band earns between any two polls. That follows from the time alone, so it need not be kept.
        if (WasQuiet) return Reply(Reports.WriteOnly(IdleRules.Reports, session, realm, hero));
        return Play(new Call(realm, hero.Copy(), arguments), act, session);
    }

    public bool IsSessionOf(Hero hero, string sessionID) =>
        _sessions.Values.Any(session => session.HeroID == hero.PlayerID && session.ID == sessionID);

    /// <summary>Nothing for what was not enciphered with this key.</summary>
    private string? Decipher(string text, Session? session)
    {
        byte[] cipher = new byte[text.Length];
        if (!Convert.TryFromBase64String(text.Replace('-', '+').Replace('_', '/'), cipher, out int length)) return null;
        try
        {
            return AESUtils.DecryptStringFromBytes(cipher[..length],
                session == null ? settings.Key : Encoding.ASCII.GetBytes(session.CryptoKey), settings.IV);
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    /// <summary>Nobody is in the world yet. Whoever proves who he is gets a session, and his older one ends.</summary>
    private WebReply Enter(Call call, Action<Call> act, long number)
    {
        _acts++;
        act(call);
        if (call.Refusal != null) return Refuse(call.Refusal, call.Messages);
        call.Commit();
        if (call.Entering is not { } hero) return Reply(call.Messages);
        bool isNew = hero.LastSeen == 0;
        Days.PassTime(hero, realm);
        UpdateHero(hero);
        // What he has reached since he was last here is celebrated with the next polls.
        if (isNew) AchievementRules.CatchUp(hero, realm);
        var session = new Session(hero.PlayerID, number);
        foreach (var old in _sessions.Values.Where(old => old.HeroID == hero.PlayerID).ToArray())
        {
            _sessions.Remove(old.CryptoID);
            session.Celebrated = old.GetMissed(number);
        }
        session.Celebrated = [.. session.Celebrated, .. ChatRules.TakeWhispers(realm, hero)];
        _sessions.Add(session.CryptoID, session);
        return Reply([$"sessionid:{session.ID}", $"cryptoid:{session.CryptoID}", $"cryptokey:{session.CryptoKey}", .. call.Messages,
            .. session.Celebrated, .. Reports.Write(session, realm, hero)]);
    }

    /// <summary>Writing all reports only to compare them costs many times what the rest of a poll does.</summary>
    private bool HasNoNews(Session session, Hero hero)
    {
        Days.PassTime(hero, realm);
        return session.HeardAt == MomentOf(hero) && !DealerRules.HasNews(hero) && !ChatRules.HasWhispers(realm, hero);
    }

    private Moment MomentOf(Hero hero) => new(_acts, realm.Now / 60, hero.GetFingerprint(), realm.Guilds.GetFingerprint(),
        realm.Talks.GetValueOrDefault(hero.GroupID)?.Count ?? 0);

    private WebReply Play(Call call, Action<Call> act, Session session)
    {
        _acts++;
        Days.PassTime(call.Hero, realm);
        act(call);
        if (call.Refusal != null) return Refuse(call.Refusal);
        // A page has no room for one.
        bool hasAchieved = call.Page == null && AchievementRules.Announce(call);
        GuildNews.Compare(call, before: realm.Heroes[call.Hero.PlayerID]);
        ShopRules.RestockAfterLevelUp(call.Hero, call.Chance);
        TaskRules.GiveFirstTasks(call.Hero, realm);
        call.Commit();
        UpdateHero(call.Hero);
        MustBeKept = call.MustBeKept;
        session.Celebrated = [.. call.Messages.Where(message => Celebrations.Any(name => message.StartsWith(name, StringComparison.Ordinal)))];
        if (call.Page != null) return WebReply.Answer(call.Page);
        string[] whispers = ChatRules.TakeWhispers(realm, call.Hero);
        session.Celebrated = [.. session.Celebrated, .. whispers];
        var news = Reports.Write(session, realm, call.Hero, call.Untold);
        // Another achievement may be waiting, so the next poll has to look.
        session.HeardAt = hasAchieved ? null : MomentOf(call.Hero);
        return Reply([.. call.Messages, .. whispers, .. news]);
    }

    /// <summary>What follows from all that he has, and from his guild.</summary>
    private void UpdateHero(Hero hero)
    {
        HallOfFameRules.UpdateRanks(hero, realm);
        hero.PortalDamageBonus = realm.Guilds.GetPortalLevel(hero.GroupID);
        HeroStats.Update(hero);
        QuestOffers.Update(hero, realm);
    }

    private WebReply Refuse(string words, IEnumerable<string>? hints = null) => Reply([$"error:{words}", .. hints ?? []]);

    private WebReply Reply(IEnumerable<string> messages) => WebReply.Answer($"timestamp:{realm.Now}&{string.Join('&', messages)}");
}

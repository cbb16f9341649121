using System.Security.Cryptography;
using System.Text;
using System.Web;

namespace VantorGames.World.Web;

/// <summary>The host of the game world: it deciphers requests, knows who sent them, and answers with what has changed.</summary>
internal sealed class GameServer(Realm realm, WorldSettings settings)
{
    private const string DefaultCryptoID = "0-00000000000000";
    private const int SessionLength = 32;

    private readonly Dictionary<string, Session> _sessions = [];

    public WebReply Answer(WebRequest request)
    {
        var query = HttpUtility.ParseQueryString(request.Address.Query);
        string sent = query["req"] ?? "", cryptoID = sent[..Math.Min(sent.Length, DefaultCryptoID.Length)];
        var session = _sessions.GetValueOrDefault(cryptoID);
        if (session == null && cryptoID != DefaultCryptoID) return Reply([("error", Refusals.NoKey)]);
        if (Decipher(sent[cryptoID.Length..], session) is not { Length: > SessionLength } line || line[SessionLength] != '|')
            return Reply([("error", Refusals.Nonsense)]);
        string[] question = line[(SessionLength + 1)..].Split(':', 2);
        string[] arguments = question.Length < 2 ? [] : question[1].Split('/');
        if (Catalogue.WithoutSession.TryGetValue(question[0], out var act)) return Reply(Enter(new Call(realm, new Hero(), arguments), act));
        return Reply(
            session?.ID != line[..SessionLength] || !realm.Heroes.TryGetValue(session.HeroID, out var hero) ? [("error", Refusals.NoSession)]
            : !long.TryParse(query["c"], out long number) || !session.Accepts(number, realm.Now) ? [("error", Refusals.NotNow)]
            : !Catalogue.Requests.TryGetValue(question[0], out act) ? [("error", Refusals.Unknown)]
            : Play(new Call(realm, hero.Copy(), arguments), act, session));
    }

    /// <summary>Nothing for what was not enciphered with this key.</summary>
    private string? Decipher(string text, Session? session)
    {
        byte[] cipher = new byte[text.Length];
        if (!Convert.TryFromBase64String(text.Replace('-', '+').Replace('_', '/'), cipher, out int length)) return null;
        try
        {
            return AESUtils.DecryptStringFromBytes(cipher[..length], session == null ? settings.Key : Encoding.ASCII.GetBytes(session.CryptoKey), settings.IV);
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    /// <summary>Nobody is in the world yet. Whoever proves who he is gets a session, and his older one ends.</summary>
    private IEnumerable<(string, string)> Enter(Call call, Action<Call> act)
    {
        act(call);
        if (call.Refusal != null) return [("error", call.Refusal), .. call.Messages];
        call.End();
        if (call.Entering is not { } hero) return call.Messages;
        Days.Pass(hero, realm);
        foreach (var old in _sessions.Values.Where(old => old.HeroID == hero.PlayerID).ToArray()) _sessions.Remove(old.CryptoID);
        var session = new Session(hero.PlayerID);
        _sessions.Add(session.CryptoID, session);
        return
        [
            ("sessionid", session.ID), ("cryptoid", session.CryptoID), ("cryptokey", session.CryptoKey),
            .. call.Messages, .. Reports.Write(session, realm, hero),
        ];
    }

    private IEnumerable<(string, string)> Play(Call call, Action<Call> act, Session session)
    {
        Days.Pass(call.Hero, realm);
        act(call);
        if (call.Refusal != null) return [("error", call.Refusal)];
        Figures.Count(call.Hero);
        realm.Heroes[session.HeroID] = call.Hero;
        call.End();
        return [.. call.Messages, .. Reports.Write(session, realm, call.Hero)];
    }

    private WebReply Reply(IEnumerable<(string Header, string Content)> messages)
    {
        var text = new StringBuilder(4096).Append(CultureInfo.InvariantCulture, $"timestamp:{realm.Now}");
        foreach (var (header, content) in messages) text.Append('&').Append(header).Append(':').Append(content);
        return WebReply.Answer(text.ToString());
    }
}

/*
 * Answers a provider's requests about the heroes tied to its sign-on method, as plain text
 * replies. Each request must carry a token that SignOnTokens recomputes from the shared key, the
 * method and the expiry. The account list needs nothing more, a login needs a hero who already has
 * the method, and all else needs a running session of that hero too. Logins leave their ticket in
 * the realm, and ties are kept on the hero.
 */
using System.Collections.Specialized;
using System.Security.Cryptography;
using System.Text;
using System.Web;
using VantorGames.HarnockAndZindle.Sso;

namespace VantorGames.World.Web;

/// <summary>The sign-on server. It knows which heroes a provider vouches for, and gives them a ticket with which they enter the world.</summary>
internal sealed class SignOnHost(Realm realm, GameServer game)
{
    /// <summary>
    /// In hex digits, so a ticket holds 16 random bytes.
    /// </summary>
    private const int TicketLength = 32;

    public WebReply Answer(WebRequest request)
    {
        var query = HttpUtility.ParseQueryString(request.Address.Query);
        string method = query["method"] ?? "", procedure = request.Address.AbsolutePath.TrimStart('/');
        // The token is bound to the method, so one made for another method fails here, before any
        // hero is looked up.
        if (!SignOnTokens.IsGood(realm.Settings.SignOnKey, method, query["token"] ?? "", realm.ToUtc(realm.Now))) return Refuse("invalid token");
        if (procedure == SsoRequest.ProcedureAccountList) return List(method);
        if (Find(query) is not { } hero) return Refuse("player not found");
        if (procedure == SsoRequest.ProcedureAccountLogin) return LogIn(hero, method);
        // Only who is in the world as this hero may change whom it believes.
        if (!game.IsSessionOf(hero, query["sessionid"] ?? "")) return Refuse(Refusals.NoSession);
        return procedure switch
        {
            SsoRequest.ProcedureAccountStatus => Success,
            SsoRequest.ProcedureAccountConnect => Tie(hero, [.. hero.SignOns.Union([method])]),
            SsoRequest.ProcedureAccountDisconnect => Tie(hero, [.. hero.SignOns.Except([method])]),
            _ => ContentHost.NotFound,
        };
    }

    private static WebReply Success => WebReply.Answer("success:");

    private static WebReply Refuse(string words) => WebReply.Answer($"error:{words}");

    /// <summary>
    /// Null for another world, an unreadable number or an unknown hero. A parameter given twice is
    /// joined with a comma, so it matches nothing either.
    /// </summary>
    private Hero? Find(NameValueCollection query) =>
        query["serverid"] == $"{ConfigHost.WorldID}" && long.TryParse(query["playerid"], CultureInfo.InvariantCulture, out long id)
            ? realm.Heroes.GetValueOrDefault(id)
            : null;

    private WebReply List(string method) => WebReply.Answer($"{method}{SsoAccount.MessageSuffix}.s:" + string.Concat(
        from hero in realm.Heroes.Values
        where hero.SignOns.Contains(method)
        select FormattableString.Invariant($"{hero.PlayerID},{hero.Name.EscapeString()},{ConfigHost.WorldID};")));

    private WebReply LogIn(Hero hero, string method)
    {
        if (!hero.SignOns.Contains(method)) return Refuse("unknown token not found");
        // One ticket per hero: a second login overwrites the first.
        string ticket = realm.SignOnTickets[hero.PlayerID] = RandomNumberGenerator.GetHexString(TicketLength, lowercase: true);
        return WebReply.Answer(FormattableString.Invariant($"sessionid:{ticket}&playerid:{hero.PlayerID}"));
    }

    private static WebReply Tie(Hero hero, string[] methods)
    {
        // Taking away the only method would leave a hero without valid mail no way in, so his list
        // stays as it was.
        if (methods.Length == 0 && !hero.HasValidMail) return Refuse(Words.Spoken.NoOtherWayIn);
        hero.SignOns = methods;
        return Success;
    }
}

/// <summary>What the local providers say of the player. Only they and the world of one installation have the key.</summary>
internal static class SignOnTokens
{
    /// <param name="expires">In Unix seconds.</param>
    public static string Make(string key, string method, long expires)
    {
        string end = expires.ToString(CultureInfo.InvariantCulture);
        // For method "m" and expiry 100 it signs "m 100" and gives "100." with 64 hex digits.
        return $"{end}.{Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes($"{method} {end}")))}";
    }

    /// <summary>
    /// The expiry is read from the token itself, but changing it changes the expected signature. At
    /// 100 a token that expires at 100 is already refused, and without a key every token is.
    /// </summary>
    public static bool IsGood(string key, string method, string token, long now) =>
        key.Length > 0 && long.TryParse(token.Split('.')[0], CultureInfo.InvariantCulture, out long expires) && expires > now
        && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(Make(key, method, expires)), Encoding.UTF8.GetBytes(token));
}

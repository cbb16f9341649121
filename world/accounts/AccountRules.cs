/*
 * Creates, admits, changes and deletes the accounts of players. Requests maps the name of a
 * request to its handler, which reads its arguments from the call by position. Login, deletion and
 * the changes of mail and password all go through Prove, which finds the hero and checks a hash
 * made of his stored password and a rising count. Conditions are reported with call.Need, and
 * changes to an existing account are mostly handed to call.Afterwards instead of being made on the
 * spot.
 */
using System.Security.Cryptography;
using System.Text;

namespace VantorGames.World.Features;

/// <summary>Who the players are, and how they prove it. Nothing here needs a session.</summary>
internal static class AccountRules
{
    private const int ServerVersion = 2016;
    /// <summary>
    /// SHA-1 yields 20 bytes, which are 40 hex digits.
    /// </summary>
    private const int HashLength = 40;
    private const string LoginCountTooLow = "login count to low";
    private const string WrongMail = "mail is wrong";

    public static RequestTable Requests { get; } = new()
    {
        ["getserverversion"] = call => call.Say("serverversion", ServerVersion),
        ["AccountCheck"] = Check,
        ["AccountCreate"] = Create,
        ["AccountLogin"] = Login,
        ["AccountLoginSSOClient"] = LoginWithTicket,
        ["AccountDelete"] = Delete,
        ["AccountMailChange"] = ChangeMail,
        ["AccountPasswordChange"] = ChangePassword,
        // No letter leaves this world. Its owner gets back in through LocalWorld.ResetPassword.
        ["AccountPasswordForget"] = call => call.Need(false, Refusals.Unknown),
        // It comes without a session, so the token vouches for nobody. The local support chat checks none.
        ["PlayerHelpshiftAuthtoken"] = call => call.Say("helpshiftauthtoken.s", RandomNumberGenerator.GetHexString(HashLength)),
    };

    /// <summary>
    /// Takes the plain password and keeps only its salted hash. The realm's salt must stay the
    /// same, or no stored password can be matched again.
    /// </summary>
    public static void SetPassword(Realm realm, Hero hero, string password) => hero.Password = Hash(password + realm.PasswordSalt);

    /// <summary>Who asks for "hero@world" is told the address of that world.</summary>
    private static void Check(Call call)
    {
        string domain = call.Realm.Settings.Domain;
        if (call.Text(0).EndsWith($"@{domain}", StringComparison.OrdinalIgnoreCase)) call.Say("addserver.s", domain);
        CheckName(call, call.Text(0));
    }

    private static void CheckName(Call call, string name)
    {
        // At least one letter is required, so "12345" is refused. Realm.Meet takes a text of
        // nothing but digits for an id and would never look for such a name.
        bool isPossible = name.Length is >= Writing.ShortestName and <= Writing.LongestName && name.Trim() == name && name.Any(char.IsLetter)
            && name.All(Writing.IsOfName)
            && !name.StartsWith("admin", StringComparison.OrdinalIgnoreCase);
        call.Need(isPossible, Refusals.NameImpossible);
        // Realm.Find ignores case, so "Anna" is taken once there is an "ANNA". It knows only the
        // heroes of players, hence the second look among the crowd and the dealers.
        call.Need(call.Realm.Find(name) == null && !IsNeighbour(name), Refusals.NameTaken);
    }

    private static bool IsNeighbour(string name) => Crowd.GetNumber(name) != 0 || DealerRules.IsDealer(name);

    private static void Create(Call call)
    {
        CheckName(call, call.Text(0));
        call.Need(call.Text(1).Length > 0, Refusals.WrongPassword);
        var hero = call.Hero;
        hero.Name = call.Text(0);
        SetPassword(call.Realm, hero, call.Text(1));
        hero.Mail = call.Text(2);
        hero.Gender = (Gender)call.Number(3, 1, 2);
        hero.Race = (Race)call.Number(4, 1, 8);
        hero.Class = (Class)call.Number(5, 1, 9);
        Looks.ReadFace(call, call.Text(6));
        // LastID also remembers heroes who were removed. The first hero of an empty world gets
        // 100_001, and if 100_005 was the highest and is deleted, the next one is still 100_006.
        hero.PlayerID = call.Realm.LastID + 1;
        hero.RegistrationDate = call.Now;
        Beginnings.Begin(hero, call.Realm);
    }

    private static void Login(Call call)
    {
        if (Prove(call, call.Text(0), call.Text(1), 2) is { } hero) Welcome(call, hero, device: call.Text(3));
    }

    private static void LoginWithTicket(Call call)
    {
        long id = call.Amount(1);
        // Remove stands first, so the ticket is used up even when the text sent does not match it.
        // The hero is looked up last, since he may have been deleted after the ticket was issued.
        if (call.Realm.SignOnTickets.Remove(id, out string? ticket) && ticket == call.Text(0) && call.Realm.Heroes.TryGetValue(id, out var hero))
            Welcome(call, hero, device: call.Text(2));
        else call.Need(false, "invalid token");
    }

    private static void Welcome(Call call, Hero hero, string device)
    {
        AchievementRules.NoteDevice(hero, device);
        call.Afterwards(() => StableRules.BeginSession(hero));
        call.Say("serverversion", ServerVersion);
        // The id is padded to eight digits: 100_001 becomes HZ-00100001.
        call.Say("webshopid", $"HZ-{hero.PlayerID:D8}");
        call.Say("skipallow", 1);
        call.Say("skipvideo", 1);
        call.Entering = hero;
    }

    private static void Delete(Call call)
    {
        if (Prove(call, call.Text(0), call.Text(1), 2) is not { } hero) return;
        call.Need(hero.Mail == call.Text(3), WrongMail);
        // The hero is taken out of the realm only afterwards, because Prove has queued a change to
        // him as well.
        call.Afterwards(() => call.Realm.Remove(hero.PlayerID));
    }

    private static void ChangeMail(Call call)
    {
        // Name, proof and count stand at 2, 3 and 4 here, behind the old and the new address, not
        // at 0, 1 and 2 as in the other requests.
        if (Prove(call, call.Text(2), call.Text(3), 4) is not { } hero) return;
        // Whoever missed the answer still gives the old address, and the new one is his already.
        call.Need(!hero.HasValidMail || hero.Mail == call.Text(0) || hero.Mail == call.Text(1), WrongMail);
        call.Need(MailValidator.IsValidMail(call.Text(1)), "valid email required");
        call.Afterwards(() => hero.Mail = call.Text(1));
    }

    private static void ChangePassword(Call call)
    {
        if (Prove(call, call.Text(0), call.Text(1), 2) is not { } hero) return;
        CheckHash(call, call.Text(3));
        // The client sends the finished hash, not the password as in Create, so it is stored as it
        // comes. Hashing it again here would lock the player out.
        call.Afterwards(() => hero.Password = call.Text(3));
    }

    /// <summary>Each proof counts once, so one that somebody has listened to is worth nothing.</summary>
    private static Hero? Prove(Call call, string name, string proof, int countIndex)
    {
        // Null means that the name is unknown or the count is stale. A wrong password is reported
        // through call.Need alone.
        int count = call.Number(countIndex, 0, int.MaxValue);
        if (call.Realm.Find(name) is not { } hero)
        {
            // A neighbour is there, too, but nobody knows his password.
            call.Need(false, IsNeighbour(name) ? Refusals.WrongPassword : "player not found");
            return null;
        }
        // With a LoginCount of 4, a count of 4 is refused and the client is told 5. Gaps are
        // allowed, so 5 and 9 both pass, and the one used becomes the new LoginCount.
        if (count <= hero.LoginCount)
        {
            call.Need(false, LoginCountTooLow);
            call.Say("login count", hero.LoginCount + 1);
            return null;
        }
        // The count is appended as plain digits to the stored hash, and both are hashed together.
        // The proof changes with every count, though the password stays the same.
        string expected = Hash(hero.Password + count.ToString(CultureInfo.InvariantCulture));
        call.Need(CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(expected), Encoding.UTF8.GetBytes(proof)), Refusals.WrongPassword);
        call.Afterwards(() => hero.LoginCount = count);
        return hero;
    }

    /// <summary>
    /// Only the form can be checked. Capital digits are refused because Prove hashes this text
    /// itself, and "AB" would give another proof than "ab".
    /// </summary>
    public static void CheckHash(Call call, string hash) =>
        call.Need(hash.Length == HashLength && hash.All(char.IsAsciiHexDigitLower), Refusals.WrongPassword);

#pragma warning disable CA5350 // Every client proves its password with this hash.
    private static string Hash(string text) => Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(text)));
#pragma warning restore CA5350
}

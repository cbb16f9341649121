/*
 * Mails a hero one voucher code and redeems it from a web form. VoucherNumber 0 means that none
 * was issued yet; VoucherEnd 0 beside a number means that it is used. Redeem books the mushrooms
 * as owed, and DealerRules.Announce hands them over with a later poll.
 */
using System.Text.Json;

namespace VantorGames.World.Features;

/// <summary>The voucher service. The dealer sends every new customer a code, which is good once and for him alone.</summary>
internal static class Vouchers
{
    public const string Path = "/voucher";

    private const int Mushrooms = 10, LastsSeconds = 30 * Day;

    public static string CodeOf(Hero hero) => FormattableString.Invariant($"CAP{hero.VoucherNumber}");

    public static void IssueFirst(Hero hero, Realm realm)
    {
        // The number stays after redeeming, so showing the catalog again issues no second code.
        if (hero.VoucherNumber > 0) return;
        (hero.VoucherNumber, hero.VoucherEnd) = (realm.Chance.Next(10_000, 100_000), realm.Now + LastsSeconds);
        var (subject, text) = Words.Spoken.Voucher;
        DealerRules.Write(hero, subject, string.Format(CultureInfo.InvariantCulture, text, CodeOf(hero), Mushrooms), realm.Now);
    }

    public static WebReply Redeem(Realm realm, WebRequest request)
    {
        var hero = realm.FindCustomer(request.Form?.GetValueOrDefault("paymentstring") ?? "");
        string code = request.Form?.GetValueOrDefault("coupon") ?? "";
        if (hero is not { VoucherNumber: > 0 } || !CodeOf(hero).Equals(code, StringComparison.OrdinalIgnoreCase)) return Refuse("not found");
        // A used code has the end 0 and so fails the same test as an expired one; just the message
        // differs. At the very second of its end a code is expired.
        if (hero.VoucherEnd <= realm.Now) return Refuse(hero.VoucherEnd == 0 ? "already used" : "expired");
        hero.VoucherEnd = 0;
        hero.MushroomsOwed += Mushrooms;
        return WebReply.Answer(JsonSerializer.Serialize(new { status = "ok", message = "" }));
    }

    private static WebReply Refuse(string message) =>
        WebReply.Answer(JsonSerializer.Serialize(new { status = "error", message })) with
        {
            Outcome = WebOutcome.Refused,
            Status = 400,
            Error = "400 Bad Request"
        };
}

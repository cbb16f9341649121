/*
 * Lists the picture sets of the mushroom dealer and finds the painter for each name in them.
 * Contents and Find must agree: a name added to the first needs a branch in the second. Booths and
 * portraits are told apart by the beginning of the bundle, while everything below "dealer/" is
 * chosen by the asset's name alone.
 */
namespace VantorGames.Art.Market;

/// <summary>The mushroom dealer, what he shows and what he wants for it: "mushroomdealer/xmas_night", "dealerportrait/portrait_sale" and the sets below "dealer".</summary>
internal sealed class MarketFamily : IFamily
{
    private const string Booths = "mushroomdealer/", Portraits = "dealerportrait/", Basic = "dealer/basicoffer", Special = "dealer/specialoffer", Eyes = "dealer/dealersprites", Pointing = "dealer/specialofferanimations";
    private const int PortraitSize = 640, Guys = 6;

    /// <summary>
    /// A season needs an entry here to be listed and one in Season for its own dress, or it gets
    /// that of "default". The three with "winter" need none there, because Season.Of cuts that
    /// ending off.
    /// </summary>
    private static readonly string[] Seasons = ["default", "crazy", "anniversary", "xmas", "easter", "halloween", "october", "blackfriday", "sale", "newyear", "defaultwinter", "crazywinter", "salewinter"];
    /// <summary>
    /// The same names go into three sets, and Find gives the same pictures for all of them.
    /// </summary>
    private static readonly string[] EyeNames = [.. Enumerable.Range(0, Dealer.Looks).Select(i => $"dealer_eyes/{i}")];

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
    [
        .. Seasons.SelectMany(season => new[] { season + "_day", season + "_night" }).Select(name => (Booths + name, (IEnumerable<string>)["bg_" + name])),
        .. Seasons.Select(season => ($"{Portraits}portrait_{season}", (IEnumerable<string>)["dealerportrait_" + season])),
        (Basic, ["basic_offer_background", "bonus_badge", "vourcher_button", "offer_wall_button", .. Enumerable.Range(0, Guys).Select(i => $"mushroom_guys/{i}")]),
        (Special + "default", ["offer_background", "dealer", .. EyeNames]), (Eyes, EyeNames), (Pointing, ["dealer_finger", .. EyeNames])
    ];

    public Picture? Find(string bundle, AssetName asset)
    {
        string name = asset.Name;
        if (bundle.StartsWith(Booths, StringComparison.Ordinal))
        {
            // "bg_xmas_night" becomes bg, xmas and night, so a season's name must not contain an
            // underscore. Any third word but "night" means day.
            string[] words = name.Split('_');
            return words.Length < 3 ? null : new(Dealer.Width, Dealer.Height, () => Dealer.Render(words[1], words[2] == "night")) { IsOpaque = true };
        }
        // Takes what follows the first underscore: "dealerportrait_sale" gives "sale".
        if (bundle.StartsWith(Portraits, StringComparison.Ordinal)) return Picture.Square(PortraitSize, size => Dealer.Portrait(name[(name.IndexOf('_') + 1)..], size)) with { IsOpaque = true };
        if (!bundle.StartsWith("dealer/", StringComparison.Ordinal)) return null;
        string[] parts = name.Split('/');
        // "mushroom_guys/3" gives 3; a name without a number after the slash counts as 0.
        int number = parts.Length > 1 && int.TryParse(parts[1], out int n) ? n : 0;
        return parts[0] switch
        {
            "dealer_eyes" => Dealer.Eyes(number),
            "dealer" => Picture.Square(PortraitSize, size => Dealer.Portrait("default", size)),
            "mushroom_guys" => Picture.Square(300, size => Studio.Figure(size, 40 + number, ink => Offers.Guy(ink, number))),
            "basic_offer_background" or "offer_background" => Offers.Card(name[0] == 'o'),
            "bonus_badge" => Token.Painted(160, ink => Token.Star(ink, 64, 64, 60, Palette.Brick, Token.Large, 14, 0.84f)),
            "vourcher_button" => Token.Plain(Sign.Ticket, 160), "offer_wall_button" => Token.Plain(Sign.Video, 160),
            "dealer_finger" => Picture.Square(240, size => Studio.Figure(size, 3, Offers.Finger)),
            _ => null
        };
    }
}

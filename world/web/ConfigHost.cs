/*
 * Builds one JSON document from the settings when the host is constructed, and sends that same
 * text for each request to the configuration path. Later changes to the settings therefore don't
 * show in it. All other paths get the 404 reply that ContentHost shares.
 */
using System.Text.Json;
using VantorGames.Core.Loca;

namespace VantorGames.World.Web;

/// <summary>Tells the client of this world before it starts.</summary>
internal sealed class ConfigHost(WorldSettings settings)
{
    /// <summary>The functions of the hosting page.</summary>
    public const string VideoFunction = "showVideo", OfferWallFunction = "showOffers";
    public const int WorldID = 1;

    private const string International = "xx";

    /// <summary>
    /// The property names are the JSON keys, so renaming one changes what the client reads. Without
    /// a ListedDomain, Domain stands in both places and the coupon address is filled in. With a
    /// different ListedDomain, that one is listed and the coupon address is empty.
    /// </summary>
    private readonly string _document = JsonSerializer.Serialize(new
    {
        server_domain = settings.ListedDomain ?? settings.Domain,
        language_code = LanguageDetection.GetLanguageFromSystemLanguage("en"),
        allow_world_selection = true,
        resource_directory = $"https://{settings.ContentDomain}",
        servers = new[] { new { i = WorldID, d = settings.ListedDomain ?? settings.Domain, c = International, t = 0, r = DateTime.UnixEpoch } },
        dungeon_video_url = $"https://{settings.ContentDomain}{LocalWorld.DungeonFilm}",
        tv_poll_interval_short = 5,
        tv_poll_interval_long = 60,
        tv_function_name = VideoFunction,
        tracking = new Dictionary<string, object> { [DealerRules.PaymentDone] = new { } },
        payment = new
        {
            extras = new
            {
                // The heroes of another world are not known here.
                coupons = new
                {
                    api = (settings.ListedDomain ?? settings.Domain) == settings.Domain
                    ? $"https://{settings.ContentDomain}{Vouchers.Path}"
                    : ""
                },
                offerwall = new { function = OfferWallFunction, parameters = (string[])["<playerid>_<paymentid>_<serverid>_<gameid>"] },
            },
        },
    });

    /// <summary>
    /// The path must match exactly, case included. A query string is not part of AbsolutePath and
    /// makes no difference.
    /// </summary>
    public WebReply Answer(WebRequest request) =>
        request.Address.AbsolutePath == "/config1.php" ? WebReply.Answer(_document) : ContentHost.NotFound;
}

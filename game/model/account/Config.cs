/*
 * Turns the JSON configuration into an object and prepares its worlds for lookup. Parse is the way
 * in: it deserializes through the generated ConfigJson context, then ParseServers spreads the
 * servers array over the lists by country, the domain-to-number table and the count of open
 * worlds. Nested objects, strings and arrays start out empty rather than null, so a path such as
 * payment.extras.offerwall.parameters can be read even when the document lacks it.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The remote configuration. Its members carry the names of the document, and whatever it leaves out stays empty.</summary>
public sealed partial class Config
{
    public int beta_available_classes { get; set; }
    public string beta_no_dealer_title { get; set; } = "";
    public string beta_no_dealer { get; set; } = "";
    public string beta_not_available { get; set; } = "";
    public string beta_tutorial_title { get; set; } = "";
    public string beta_tutorial { get; set; } = "";
    public string beta_scenario_title { get; set; } = "";
    public string beta_scenario { get; set; } = "";

    public bool allow_world_selection { get; set; }
    /// <summary>
    /// Stands in as Server.CurrentServerDomain as long as no domain has been set there.
    /// </summary>
    public string server_domain { get; set; } = "";
    /// <summary>
    /// Raw input for ParseServers. Adding a world here later does not bring it into the country
    /// lists; AddWorld does that.
    /// </summary>
    public GameWorld[] servers { get; set; } = [];
    public string resource_directory { get; set; } = "";
    public int language_version { get; set; }
    public string language_code { get; set; } = "";
    public string language_path { get; set; } = "";

    public string required_app_version { get; set; } = "";
    public string recommended_app_version { get; set; } = "";
    public string required_client_version_min { get; set; } = "";

    public string link_forum { get; set; } = "";
    public string link_manual { get; set; } = "";
    public string link_support { get; set; } = "";
    public string link_speed_hof { get; set; } = "";

    public int tv_poll_interval_short { get; set; }
    public int tv_poll_interval_long { get; set; }
    public string tv_function_name { get; set; } = "";
    public string dungeon_video_url { get; set; } = "";

    public SocialNetworkButton[] social_network_buttons { get; set; } = [];
    public SSO sso { get; set; } = new();
    /// <summary>The settings of each tracking event; "url" is the address to call.</summary>
    public Dictionary<string, Dictionary<string, string>> tracking { get; set; } = [];
    public Payment_Config payment { get; set; } = new();

    /// <summary>Fails with a <see cref="JsonException"/> when the document is none of ours. A null counts as left out.</summary>
    public static Config Parse(string json)
    {
        // A document that yields no object ends in a JsonException too, so callers have one
        // failure to catch.
        var config = JsonDocuments.Read(json, ConfigJson.Default.Config) ?? throw new JsonException("It is empty.");
        // Has to follow the deserialization, since it reads servers, and needs a running GameLoop
        // for its clock. Without it GetWorlds would return empty lists and GetServerID would know
        // no configured domain.
        config.ParseServers();
        return config;
    }
}

public sealed record SocialNetworkButton(string network_name = "", string share_function = "", string page_url = "", bool allow_sso = false);

public sealed record SSO(string domain = "");

public sealed class Payment_Config
{
    public Coupons coupons { get; set; } = new();
    public Extras extras { get; set; } = new();
}

public sealed class Extras
{
    /// <summary>
    /// Separate from the coupons directly under payment: payment.coupons.api and
    /// payment.extras.coupons.api are two values.
    /// </summary>
    public Coupons coupons { get; set; } = new();
    public Offerwall offerwall { get; set; } = new();
}

public sealed record Coupons(string api = "");

public sealed class Offerwall
{
    public string function { get; set; } = "";
    public string[] parameters { get; set; } = [];
}

[JsonSerializable(typeof(Config))]
internal sealed partial class ConfigJson : JsonSerializerContext;

using System.Text.Json;

namespace VantorGames.World.Web;

/// <summary>Tells the client of this world before it starts.</summary>
internal sealed class ConfigHost(WorldSettings settings)
{
    private const string International = "xx";

    private readonly string _document = JsonSerializer.Serialize(new
    {
        server_domain = settings.ListedDomain ?? settings.Domain,
        language_code = "en",
        allow_world_selection = true,
        resource_directory = $"https://{settings.ContentDomain}",
        servers = new[] { new { i = 1, d = settings.ListedDomain ?? settings.Domain, c = International, t = 0, r = DateTime.UnixEpoch } },
    });

    public WebReply Answer(WebRequest request) =>
        request.Address.AbsolutePath == "/config1.php" ? WebReply.Answer(_document) : ContentHost.NotFound;
}

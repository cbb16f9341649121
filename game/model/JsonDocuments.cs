using System.Text.Json;
using System.Text.Json.Nodes;

namespace VantorGames.HarnockAndZindle.Models;

internal static class JsonDocuments
{
    /// <summary>What a server has set to null counts as left out. Throws <see cref="JsonException"/> for a text that is no document.</summary>
    public static JsonNode? ParseWithoutNulls(string json)
    {
        using var document = JsonDocument.Parse(json.TrimStart('\uFEFF'));
        return WithoutNulls(document.RootElement.Clone());
    }

    private static JsonNode? WithoutNulls(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Array => new JsonArray([.. element.EnumerateArray().Select(WithoutNulls).Where(item => item != null)]),
        JsonValueKind.Object => new JsonObject(element.EnumerateObject()
            .Select(member => KeyValuePair.Create(member.Name, WithoutNulls(member.Value)))
            .Where(member => member.Value != null).DistinctBy(member => member.Key)),
        _ => JsonValue.Create(element),
    };
}

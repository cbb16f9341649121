using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace VantorGames.HarnockAndZindle.Models;

internal static class JsonDocuments
{
    /// <summary>What a server has set to null counts as left out. Throws <see cref="JsonException"/> for a text that is no such document.</summary>
    public static T? Read<T>(string json, JsonTypeInfo<T> type) where T : class
    {
        using var document = JsonDocument.Parse(json.TrimStart('\uFEFF'));
        try
        {
            return WithoutNulls(document.RootElement).Deserialize(type);
        }
        // Half a letter is good JSON until it is read.
        catch (InvalidOperationException error)
        {
            throw new JsonException(error.Message, error);
        }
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

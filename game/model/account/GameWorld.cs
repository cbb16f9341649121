using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>A game world of the configuration.</summary>
/// <param name="i">Its number.</param>
/// <param name="d">Its domain.</param>
/// <param name="c">The country or category that it is listed under.</param>
/// <param name="t">Its kind.</param>
/// <param name="p">When players may register before it opens, or nothing.</param>
/// <param name="r">When it opens.</param>
public sealed record GameWorld(
    int i = 0, string d = "", string c = "", GameWorldType t = GameWorldType.Standard,
    [property: JsonConverter(typeof(UtcDate))] DateTime p = default, [property: JsonConverter(typeof(UtcDate))] DateTime r = default)
{
    /// <summary>The opening in Unix seconds, for a world that was still closed when it was listed.</summary>
    [JsonIgnore] public long SecondsToServerstart { get; set; }

    public bool IsAnnounced(DateTime now) => p > now;
    public bool TakesRegistrations(DateTime now) => p != default && p < now && r > now;
}

/// <summary>Dates count as UTC unless they say otherwise.</summary>
internal sealed class UtcDate : JsonConverter<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        DateTime.TryParse(
            reader.GetString(), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date)
            ? date : default;

    public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}

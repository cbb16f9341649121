namespace VantorGames.Art.Monsters;

/// <summary>
/// What an asset's name asks for: "monster12", then "+angry", "+hurt", "+beaten" or, of people, "+proud", then "+alone" for a picture
/// without its belongings. Those alone are "monster12+prop".
/// </summary>
internal sealed record MonsterName(
    int Number, Mood Mood = Mood.Calm, bool IsBeaten = false, bool IsAlone = false, bool IsProp = false, bool IsProud = false)
{
    private const string Prefix = "monster";

    public static string Of(int number) => Prefix + number;

    public static MonsterName? Parse(AssetName asset)
    {
        string[] parts = asset.Name.Split('+');
        return parts[0].StartsWith(Prefix, StringComparison.Ordinal) && int.TryParse(parts[0].AsSpan(Prefix.Length), out int number)
            ? From(number, parts) : null;
    }

    /// <param name="parts">The name, split at its plus signs.</param>
    public static MonsterName From(int number, string[] parts)
    {
        string? state = parts.ElementAtOrDefault(1);
        var mood = state switch { "hurt" or "beaten" => Mood.Hurt, "angry" => Mood.Angry, _ => Mood.Calm };
        return new(number, mood, state == "beaten", state == "beaten" || parts.Contains("alone"), state == "prop", state == "proud");
    }

    /// <summary>The painter paints it standing; one that is beaten is laid on its back.</summary>
    public SKImage Render(int size, int seed, float outline, Action<Ink> paint) =>
        IsBeaten ? Knockout.Render(size, seed, outline, paint) : Studio.Figure(size, seed, paint, 512, outline);
}

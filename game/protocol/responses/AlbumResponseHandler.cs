/*
 * Writes the achievement and album parts of a server reply into the model. Messages maps each
 * message name to its handler, and both books of the album share GetFlags, which turns Base64 text
 * into flags. An achievement list or book that cannot be read leaves the old one in place.
 */
using System.Buffers.Text;

namespace VantorGames.HarnockAndZindle.Network.Responses;

internal static class AlbumResponseHandler
{
    private const int BitsOfByte = 8;

    public static MessageTable Messages { get; } = new()
    {
        ["achievement"] = SetAchievements,
        ["newachievement"] = (model, achievement, _) => model.Achievements.NewAchievements.Add((int)achievement.AsLong()),
        ["scrapbook"] = (model, things, _) => model.Album.FoundThings = GetFlags(things, highestFirst: true) ?? model.Album.FoundThings,
        ["legendaries"] = (model, things, _) => model.Album.FoundLegendaries = GetFlags(things, highestFirst: false) ?? model.Album.FoundLegendaries,
    };

    private static void SetAchievements(GameModel model, ADataType message, Response response)
    {
        var achievements = model.Achievements;
        achievements.ListOfAchievements = message.AsLongArray() ?? achievements.ListOfAchievements;
        // DisplayedUnlock.Add stands last, so only finished achievements are recorded there, and a
        // later list does not announce them again.
        foreach (int achievement in achievements.NewAchievements)
            if (achievements.IsFinished(achievement) && achievements.DisplayedUnlock.Add(achievement))
                EventBus.Instance?.OnAchievementUnlocked(achievement);
    }

    /// <summary>One flag for each bit. The two books of the album disagree on where a byte begins.</summary>
    private static bool[]? GetFlags(ADataType message, bool highestFirst)
    {
        // Some servers write the code as mails have it, and others as addresses do.
        string text = (message.AsString() ?? "").Replace('+', '-').Replace('/', '_');
        // Null means unreadable, unlike an array of false flags, so the callers keep what they
        // had.
        if (text.Length == 0 || !Base64Url.IsValid(text)) return null;
        byte[] bytes = Base64Url.DecodeFromChars(text);
        bool[] flags = new bool[bytes.Length * BitsOfByte];
        for (int i = 0; i < flags.Length; i++)
        {
            // For the byte 00000101, highest first sets flags 5 and 7, lowest first sets flags 0
            // and 2.
            int bit = highestFirst ? BitsOfByte - 1 - i % BitsOfByte : i % BitsOfByte;
            flags[i] = (bytes[i / BitsOfByte] >> bit & 1) != 0;
        }
        return flags;
    }
}

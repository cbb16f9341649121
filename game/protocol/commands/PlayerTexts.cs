namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>What players write for others to read.</summary>
public static class PlayerTexts
{
    public const int MaxLength = 1500;

    /// <summary>Without tags, not too long, and plain, as it will come back from the server.</summary>
    public static string Clean(string text)
    {
        text = PlainText.From(TagStripper.StripBadTags(text));
        if (text.Length <= MaxLength) return text;
        // Some signs have two halves, and one alone would be sent as garbage.
        return text[..(char.IsHighSurrogate(text[MaxLength - 1]) ? MaxLength - 1 : MaxLength)];
    }
}

/// <summary>Why a line did not get through stands in the chat itself.</summary>
internal static class ChatErrors
{
    private const string Red = "FE0000FF";

    /// <param name="idStart">Begins the id of the text; the server's words end it.</param>
    public static void Show(Response response, string idStart, string otherwise = "error_", string otherwiseEnd = "")
    {
        if (response.Success || response.IsLost) return;
        string error = (response.ErrorMessage ?? "").Replace(' ', '_');
        string id = LocaProvider.HasLoca(idStart + error) ? idStart + error : otherwise + error + otherwiseEnd;
        ConsoleController.Instance?.AppendLogLine($"<color=#{Red}>{LocaProvider.Localize(id)}</color>");
        response.ErrorHandled = true;
    }
}

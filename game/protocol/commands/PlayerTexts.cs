namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>What players write for others to read.</summary>
public static class PlayerTexts
{
    /// <summary>Without tags, not too long, and plain, as it will come back from the server.</summary>
    public static string Clean(string text, int longest = Writing.LongestText)
    {
        text = PlainText.From(TagStripper.StripBadTags(text));
        if (text.Length <= longest) return text;
        // Some signs have two halves, and one alone would be sent as garbage.
        return text[..(char.IsHighSurrogate(text[longest - 1]) ? longest - 1 : longest)];
    }
}

/// <summary>Why a line did not get through stands in the chat itself.</summary>
internal static class ChatErrors
{
    private const string Red = "FE0000FF";

    /// <param name="idStart">Begins the id of the text; the server's words end it. Without such a text the error's usual one is shown.</param>
    public static void Show(Response response, string idStart, Action? onLost)
    {
        if (response.IsLost) onLost?.Invoke();
        if (response.Success || response.IsLost) return;
        ConsoleController.Instance?.AppendLogLine($"<color=#{Red}>{GetText(response, idStart)}</color>");
        response.ErrorHandled = true;
    }

    private static string GetText(Response response, string idStart)
    {
        string ofChat = idStart + response.ErrorMessage?.Replace(' ', '_');
        if (LocaProvider.HasLoca(ofChat)) return LocaProvider.Localize(ofChat);
        string usual = ErrorLocaHelper.GetErrorMessage(response, out bool isTextID);
        return isTextID ? LocaProvider.Localize(usual) : usual;
    }
}

namespace VantorGames.App.Tour;

/// <summary>Something is said in the chat, so that one can see it.</summary>
internal static class TourTalk
{
    private static readonly string[] Lines =
    [
        "Who has taken my chair?", "/me looks under the table", "Raid at eight. Bring a torch :party:", "/help"
    ];

    public static void Begin()
    {
        foreach (string line in Lines) new HandleChatInputCommand(line).Execute();
        new ShowChatCommand(show: true).Execute();
    }

    public static void End() => new ShowChatCommand(show: false).Execute();
}

namespace VantorGames.World.Web;

/// <summary>The few pages and files that the client fetches.</summary>
internal static class ContentHost
{
    private const string Corrections = "/delta/hzgame_";

    // One text without a name and without a word: the languages are right as they came.
    private static readonly byte[] NoCorrections = [0, 0];

    private static readonly Dictionary<string, string> Pages = new()
    {
        ["terms_en.html"] =
            """
            <h1>Terms of use</h1>
            This world runs on your own computer. You may do in it whatever it lets you do.
            <ul>
            <li>Quests end when they end. Complaints go to the barkeeper, who cannot read.</li>
            <li>Whoever loses a fight has lost it.</li>
            <li>Mushrooms are not a currency outside of town.</li>
            </ul>
            """,
        ["privacy_en.html"] =
            """
            <h1>Privacy</h1>
            Your heroes live in one file on this computer, and nobody else can read it.
            Your password is not in that file, only something that it can be checked against.
            Nothing is sent anywhere. The ravens are for show.
            """,
        ["cancellation_en.html"] =
            """
            <h1>Cancellation</h1>
            You may leave this world at any time, and without a word. It keeps your heroes until you come back.
            Whoever wants to be forgotten deletes them in the list of heroes.
            There is nothing to pay back, because the dealer never took anything.
            """,
        ["imprint_en.html"] =
            """
            <h1>Imprint</h1>
            Vantor Games
            Second door behind the tavern, mind the step.
            """,
    };

    public static WebReply NotFound { get; } = new(WebOutcome.Refused, 404, [], new Dictionary<string, string>(), "404 Not Found");

    public static WebReply Answer(WebRequest request)
    {
        string path = request.Address.AbsolutePath;
        if (path.Contains(Corrections, StringComparison.Ordinal)) return WebReply.Answer(NoCorrections);
        return Pages.TryGetValue(path[(path.LastIndexOf('/') + 1)..], out string? page) ? WebReply.Answer(page) : NotFound;
    }
}

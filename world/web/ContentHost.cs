/*
 * Serves two kinds of content: fixed pages held in memory, and the wordings of the day read from
 * disk. Answer decides by the path alone, and takes the day from the time that the caller hands
 * in. Paths of the corrections always get a reply, if need be the empty one, while an unknown page
 * gets a 404. Nothing is kept between requests.
 */
using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.World.Web;

/// <summary>The few pages and files that the client fetches.</summary>
internal static class ContentHost
{
    /// <summary>The people of the town speak in so many ways, one a day.</summary>
    private const int Wordings = 7;
    /// <summary>
    /// What follows this in the path, up to the extension, is taken as the language.
    /// </summary>
    private const string Corrections = "/delta/hzgame_";

    // One text without a name and without a word: today all is said as it came with the game.
    private static readonly byte[] NoCorrections = [0, 0];

    /// <summary>
    /// The keys are bare file names with the language in them, compared with case. A language
    /// without an entry of its own gets a 404, not the English page.
    /// </summary>
    private static readonly Dictionary<string, string> Pages = new()
    {
        ["terms_en.html"] =
            """
            <h1>Terms of use</h1>
            This world runs on your own device. You may do in it whatever it lets you do.
            <ul>
            <li>Quests end when they end. Complaints go to the barkeeper, who will nod.</li>
            <li>Whoever loses a fight has lost it.</li>
            <li>Mushrooms are not a currency outside of town.</li>
            </ul>
            """,
        ["privacy_en.html"] =
            """
            <h1>Privacy</h1>
            Your heroes live in one file on this device, and nobody else can read it.
            Your password is not in that file, only something that it can be checked against.
            Nothing is sent anywhere. The pigeons are for show.
            """,
        ["cancellation_en.html"] =
            """
            <h1>Cancellation</h1>
            You may leave this world at any time, and without a word. It keeps your heroes until you come back.
            If you would rather be forgotten, delete them in the list of heroes.
            There is nothing to pay back, because the dealer only ever took painted money.
            """,
        ["imprint_en.html"] =
            """
            <h1>Legal notice</h1>
            Vantor Games
            Second door behind the tavern, mind the step.
            """,
        ["terms_de.html"] =
            """
            <h1>Nutzungsbedingungen</h1>
            Diese Welt läuft auf deinem eigenen Gerät. Du darfst darin alles tun, was sie dich tun lässt.
            <ul>
            <li>Aufträge enden, wenn sie enden. Beschwerden nimmt der Wirt entgegen. Er nickt dann.</li>
            <li>Wer einen Kampf verliert, hat ihn verloren.</li>
            <li>Außerhalb der Stadt sind Pilze kein Zahlungsmittel.</li>
            </ul>
            """,
        ["privacy_de.html"] =
            """
            <h1>Datenschutz</h1>
            Deine Helden wohnen in einer einzigen Datei auf diesem Gerät, und niemand sonst kann sie lesen.
            Dein Passwort steht nicht darin, nur etwas, womit es sich prüfen lässt.
            Nichts wird irgendwohin geschickt. Die Tauben sind Dekoration.
            """,
        ["cancellation_de.html"] =
            """
            <h1>Widerruf</h1>
            Du darfst diese Welt jederzeit verlassen, auch ohne ein Wort. Sie hebt deine Helden auf, bis du wiederkommst.
            Wer vergessen werden möchte, löscht seine Helden in der Heldenauswahl.
            Zurückzuzahlen gibt es nichts, denn der Händler hat immer nur gemaltes Geld genommen.
            """,
        ["imprint_de.html"] =
            """
            <h1>Impressum</h1>
            Vantor Games
            Zweite Tür hinter der Taverne, Vorsicht, Stufe.
            """,
    };

    /// <summary>
    /// One shared instance, which ConfigHost returns as well.
    /// </summary>
    public static WebReply NotFound { get; } = new(WebOutcome.Refused, 404, [], new Dictionary<string, string>(), "404 Not Found");

    public static WebReply Answer(WebRequest request, long now)
    {
        string path = request.Address.AbsolutePath;
        // This comes before the pages, so a path with this marker never ends in a 404. Dividing
        // the time by Day gives whole days, so the wording changes when a new one begins.
        if (path.Contains(Corrections, StringComparison.Ordinal)) return WebReply.Answer(ReadWordsOfDay(path, now / Day));
        // Only the part after the last slash counts: "/any/folder/terms_en.html" finds
        // "terms_en.html". Without a slash LastIndexOf gives -1, and the whole path is the name.
        return Pages.TryGetValue(path[(path.LastIndexOf('/') + 1)..], out string? page) ? WebReply.Answer(page) : NotFound;
    }

    /// <summary>
    /// Days 0 to 6 read the files numbered 1 to 7. Day 7 gives (7 + 1) % 7 + 1 = 2, and day 14
    /// gives (14 + 2) % 7 + 1 = 3, so the same weekday moves on by one each week.
    /// </summary>
    private static byte[] ReadWordsOfDay(string path, long day)
    {
        // "/delta/hzgame_en.txt" gives "en".
        string language = Path.GetFileNameWithoutExtension(path[(path.IndexOf(Corrections, StringComparison.Ordinal) + Corrections.Length)..]);
        // Each week begins one further on, so that whoever only comes on Sundays hears all of them, too.
        string file = Path.Combine(RequestLanguageCommand.Folder, "days", $"{language}-{(day + day / Wordings) % Wordings + 1}");
        // The language comes from the request, so it has to be a supported one before the disk is
        // asked. The file is read anew each time, so a replaced one counts at once.
        return LocaProvider.SupportedLanguages.Contains(language) && File.Exists(file) ? File.ReadAllBytes(file) : NoCorrections;
    }
}

/*
 * Holds the German letters that people of the crowd send to a hero, as fixed data without logic.
 * NeighbourRules reads such a list through Words.Spoken.NeighbourLetters: its Write chooses an
 * entry by cause and by how long ago the hero had it, and puts the entry's position in the mail
 * instead of the words. When the mail is shown, its Read looks the position up again, fills in the
 * placeholders and wraps the text in Words.Spoken.LetterForm. The order of the entries is
 * therefore part of what is saved with a hero.
 */
namespace VantorGames.World.Players;

/// <summary>
/// The cause names how things went for the hero, while the writer is the other side: under WonDuel
/// the loser writes, under HeldFortress those who failed to get in. LetterForm adds the hero's name
/// and the sender's around the text, so an entry has neither greeting nor signature. Subject and
/// text both go through string.Format with two values, so a literal brace must be doubled and {2}
/// would throw. {1} is the level and works under every cause; {0} is empty when no monster was
/// found, so it belongs to Album, which is chosen only when there is one.
/// </summary>
internal static class GermanLetters
{
    /// <summary>
    /// Add new entries at the end: one put in the middle would change the words of letters already
    /// in the post and shift the dates in the hero's "letters" row. That row has 60 places, so
    /// index 59 is the last that Write can use. For example, a mail with subject "25" and text
    /// "/12" has no monster and level 12, and reads "Stufe 12!". If its place is gone, the bare
    /// "25" and "/12" are shown. JoinedGuild and Answer accept no other cause, so each needs at
    /// least one entry, and more entries mean fewer letters withheld within the 60 days of a
    /// Season.
    /// </summary>
    public static readonly NeighbourLetter[] All =
    [
        new(Cause.WonDuel, "Mein Zahn",
            "Er muss noch in der Arena liegen, ungefähr da, wo ich lag.\n\nWenn du ihn findest, behalt ihn. Du hast ihn dir verdient."),
        new(Cause.WonDuel, "Unser Zweikampf",
            "Eine Woche lang hatte ich ihn geplant. Es gab eine Zeichnung mit Pfeilen.\n\nDu kanntest die Zeichnung nicht. Das war unfair."),
        new(Cause.WonDuel, "Gut getroffen",
            "Ich habe allen erzählt, ihr wärt zu viert gewesen.\n\nSollte jemand fragen, sieh bitte aus wie vier."),
        new(Cause.WonDuel, "Gibst du Unterricht?",
            "Ich griff dich an und wachte auf einem Wagen voller Rüben auf.\n\n"
            + "Wie macht man das? Deine Hälfte, meine ich. Meine kann ich auswendig."),
        new(Cause.WonDuel, "Rechnung über einen Helm",
            "Du hast ihn von innen verbeult. Der Schmied wüsste gern, wie.\n\nIch auch. Er hat ihn eingerahmt."),
        new(Cause.LostDuel, "Nichts für ungut",
            "Ich habe gewonnen und fühle mich seitdem schlecht. Na ja, seit dem Mittagessen.\n\n"
            + "Darum wollte ich dir sagen: Du fällst sehr schön."),
        new(Cause.LostDuel, "Du hast etwas verloren",
            "Deinen Stolz. Er lag im Sand, und ich wäre fast daraufgetreten.\n\n"
            + "Ich habe ihn auf die Mauer am Tor gelegt. Bisher hat ihn keiner genommen."),
        new(Cause.LostDuel, "Ein Rat, ganz umsonst",
            "Heb den Schild vor dem Schlag. Danach ist er nur noch schwer.\n\nDas weiß ich von dir, seit unserem Zweikampf."),
        new(Cause.LostDuel, "Ich habe dich besiegt!",
            "Ich besiege sonst nie jemanden. Meine Mutter, der Bäcker und die Ziege wissen es schon.\n\n"
            + "Bitte komm nicht wieder. Ich möchte es so in Erinnerung behalten."),
        new(Cause.LostDuel, "Das ging ja schnell",
            "Ich hatte Brote für die Pause dabei.\n\nÜb ein wenig, und dann machen wir das noch einmal. Bis Freitag halten sie sich."),
        new(Cause.HeldFortress, "Deine Festung",
            "Wir sind dagegengelaufen, alle vier. Eine gute Festung.\n\n"
            + "Einer von uns wüsste gern, wer sie gebaut hat, sobald er wieder sprechen kann."),
        new(Cause.HeldFortress, "Unsere Leiter",
            "Sie lehnt noch an deiner Festung. Sie war geliehen.\n\nKönntest du sie herüberwerfen? Nicht jetzt. Sag Bescheid."),
        new(Cause.HeldFortress, "Eine Beschwerde",
            "Wir haben deine Festung angegriffen, und keiner hatte das Öl heiß gemacht.\n\nSonst war alles sehr ordentlich. Drei Sterne."),
        new(Cause.LostFortress, "Schön hast du es",
            "Wir haben uns deine Festung angesehen, während du weg warst.\n\nDie Tür klemmt jetzt ein wenig. Das waren wir."),
        new(Cause.LostFortress, "Es fehlt nichts",
            "Wir wollten nur wissen, ob es geht. Es geht.\n\nVielleicht stellst du jemanden an die Tür. Jemand Waches, meine ich."),
        new(Cause.LostFortress, "Von deinen Gästen",
            "Danke für den Abend. Niemand hielt uns auf, also haben wir in deiner Festung Suppe gekocht.\n\n"
            + "Es ist noch etwas da. Bilde ein paar Schützen aus, dann bringen wir nächstes Mal unsere eigene mit."),
        new(Cause.JoinedGuild, "Die neue Schlafmütze",
            "Ich bin jetzt in deiner Gilde. Ich koche und ich schnarche, und nur eins davon gut.\n\n"
            + "Wohin mit meinem Pferd? Es steht schon in der Halle."),
        new(Cause.JoinedGuild, "Welcher Löffel ist meiner?",
            "Ich bin neu in der Gilde, und keiner sagt mir etwas. Nun sitze ich auf dem Stuhl, auf dem nie einer sitzt.\n\nWas passiert jetzt?"),
        new(Cause.JoinedGuild, "Ich habe gepackt",
            "Ich bin neu in der Gilde. Dabei habe ich zwei Fackeln, einen Hut und noch einen Hut.\n\n"
            + "Gibt es etwas, wovor ich Angst haben sollte? Ich würde gern früh damit anfangen."),
        new(Cause.NoGuild, "Ganz allein?",
            "Ich sah dich allein vorbeigehen und dachte: so viele Schläge, und niemand zum Teilen.\n\n"
            + "Tritt einer Gilde bei oder gründe eine. Es tut genauso weh, aber in Gesellschaft."),
        new(Cause.NoGuild, "Suchst du noch?",
            "Du kämpfst allein, isst allein und spülst allein. In einer Gilde würdest du nur allein spülen.\n\n"
            + "Die nehmen fast jeden. Mich haben sie auch genommen."),
        new(Cause.Album, "Ist das wahr?",
            "Man sagt, das hier ist in deinem Album: {0}.\n\nGepresst, oder bewegt es sich noch?"),
        new(Cause.Album, "Zwei gegen eins",
            "Ich habe von deinem Album gehört. Für „{0}“ gäbe ich dir zwei Goblins.\n\nEs sind gute Goblins. Einer kann pfeifen."),
        new(Cause.Album, "Eine Familiensache",
            "Ich habe in dein Album geschaut, und da war sie, die vermisste Verwandtschaft: {0}.\n\nDa steckt das also. Mutter lässt grüßen."),
        new(Cause.Album, "Falsch beschriftet",
            "In deinem Album steht „{0}“. Ich bin dem begegnet, und es besteht auf einer anderen Schreibweise.\n\n"
            + "Für Einzelheiten blieb ich nicht."),
        new(Cause.Any, "Stufe {1}!",
            "Der Wirt hat es an seine Tafel geschrieben: Stufe {1}, und deinen Namen.\n\n"
            + "Meiner steht auch da, unter „muss noch zahlen“. Glückwunsch!"),
        new(Cause.Any, "Eine Frage zu deinen Knien",
            "Du bist jetzt auf Stufe {1}, hört man. Machen deine Knie auch dieses Geräusch?\n\nDer Arzt sagt, das ist Erfahrung."),
        new(Cause.Any, "Die Gans",
            "In der Arena ist eine Gans. Sie hat zweimal gewonnen.\n\nWenn du hingehst, schau ihr nicht in die Augen. Sie hält das für ein Ja."),
        new(Cause.Any, "Elf Kerzen und eine Trommel",
            "Die Rechnung kam zu mir, und dein Name steht darauf.\n\nIch urteile nicht. Ich bitte nur darum, abends früher zu trommeln."),
        new(Cause.Any, "Vermisst: ein Zauberer",
            "Bart, Hut, hört auf „Professor“. Zuletzt gesehen, als er in einen Spiegel lief.\n\nWenn du ihn findest, dreh ihn um."),
        new(Cause.Any, "Ein Kettenbrief",
            "Schreib diesen Brief siebenmal ab, sonst folgt dir ein Frosch.\n\n"
            + "Ich habe ihn nicht abgeschrieben. Der Frosch heißt Herbert, und wir sind sehr glücklich."),
        new(Cause.Any, "Suppe",
            "Ich habe zu viel gekocht. Das war im März.\n\nKomm vorbei und iss mit. Bring das große Schwert mit."),
        new(Cause.Any, "Der Wirt hat Geburtstag",
            "Alle geben etwas für sein Geschenk. Wir dachten an ein sauberes Tuch.\n\n"
            + "Er hatte noch nie eins, darum weiß keiner, ob er es erkennt."),
        new(Cause.Any, "Ein Gedicht",
            "Die Rosen sind rot, und mein Helm ist verbogen.\nIch wollte dir danken, doch das war gelogen.\n\nEs geht um die Leiter."),
        new(Cause.Any, "Ist das deine Katze?",
            "Sie sitzt auf meinem Dach und schaut zu deinem Haus. Am Hals trägt sie einen Zettel, darauf steht „Bald“.\n\n"
            + "Ich dachte, das solltest du wissen."),
        new(Cause.Any, "Der Troll unter der Brücke",
            "Er hat die Preise erhöht. Am Montag schwimmen wir alle hinüber, aus Protest.\n\nSchwimmen kann keiner. Es geht ums Prinzip."),
        new(Cause.Any, "Ich habe von dir geträumt",
            "Du warst eine Lampe, und alle haben sich gefreut.\n\nIsst du auch ordentlich?"),
        new(Cause.Any, "Lärm in der Nacht",
            "Jemand in deiner Straße hat um drei Uhr früh ein Monster angeschrien. Das Monster hat sich beschwert.\n\n"
            + "Einen Namen wollte es nicht nennen. Dabei blieb es sehr höflich."),
        new(Cause.Answer, "Dein Brief",
            "Ich habe ihn zweimal gelesen. Einmal laut, für die Kuh.\n\nSie gibt dir recht."),
        new(Cause.Answer, "Eingerahmt",
            "Mir schreibt sonst nie jemand, darum hängt dein Brief jetzt im Rahmen.\n\n"
            + "Leider komme ich nicht mehr an die Rückseite. Stand da etwas?"),
        new(Cause.Answer, "Eine Antwort",
            "Ja. Oder nein. Deine Handschrift ist sehr frei.\n\nFalls es um Geld ging: nein."),
        new(Cause.Answer, "Post!",
            "Die Taube hat deinen Brief gebracht und ist zum Essen geblieben. Sie sagt, bei dir gibt es nie etwas.\n\n"
            + "Danke fürs Schreiben. Und gib ihr mal was."),
        new(Cause.Answer, "Zu dem, was du schreibst",
            "Ich habe eine ganze Nacht darüber nachgedacht. Dann sah ich, dass ich das Blatt verkehrt herum hielt.\n\n"
            + "Richtig herum ist es noch besser."),
        new(Cause.Answer, "Jedes zweite Wort",
            "Mein Arzt sagt, ich darf mich nicht aufregen. Darum habe ich nur die Hälfte deines Briefs gelesen, gut verteilt.\n\n"
            + "Ich bin dafür, glaube ich."),
        new(Cause.Answer, "Danke für deine Zeilen",
            "Ich habe sie gezählt. Es waren mehrere.\n\nKomm mal vorbei und klopf an. Macht keiner auf, stehe ich hinter der Tür und lausche."),
        new(Cause.Answer, "Dein Brief ist da",
            "Er ist etwas nass und riecht nach Goblin, aber das meiste kann man lesen.\n\n"
            + "In den trockenen Teilen hast du meine volle Unterstützung."),
    ];
}

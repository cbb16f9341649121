/*
 * Supplies the German texts for the same invented players and guilds, again as one Words object
 * without any logic. A player is known by his number, and Crowd turns that number into positions
 * in these lists, so an entry should say the same as the English one at its place. That way a
 * player keeps his byname and his mood in meaning when the language changes. Crowd.Translate
 * relies on this too: it finds the number behind a name in any language and builds the name anew
 * in the spoken one.
 */
namespace VantorGames.World.Players;

/// <summary>
/// Bynames needs at least as many entries as the English list, now 64 in both, because the English
/// count sets the highest position asked for. One fewer here would make Crowd fail with an index
/// out of range, while further ones would never be reached. Position 0 is "Nochmal" where English
/// has "Twice", and position 63 is "Schwelle" for "Doorstep". Bynames follow the first names of men
/// and women alike, so they must suit both. Moods are drawn by a seeded Random from the length of
/// the list, so a longer or shorter one gives many players another description.
/// </summary>
internal static class GermanWords
{
    /// <summary>
    /// Grammar sits partly in the forms. The second of GuildForms adds an "n" to the adjective, so
    /// each has to end in "e": "Sitzende" becomes "Die Sitzenden Raben", while the third form
    /// leaves it as "Sitzende Raben". The first adds no word between noun and home, so homes bring
    /// their own preposition or case, as in "Löffel des Untergangs". Greeting takes "grüß" with any
    /// ending, but "hi" only as a whole word, so "hier" is no greeting. Thanks knows "danke" and
    /// "dankeschön", yet not "danken" or "dank" without "vielen". In Voucher {0} is the code and
    /// {1} the number of mushrooms; the thirty days are plain text.
    /// </summary>
    public static Words All => new()
    {
        Bynames =
        [
            "Nochmal", "Vielleicht", "Klamm", "Ahoi", "Unterhang", "Zwiebel", "Halbtags", "Ohnebrot", "Steckrübe", "Ellbogen", "Linkshand",
            "Meistens", "Weichschuh", "Blechnapf", "Nessel", "Gemach", "Kehrblech", "Zuspät", "Dachs", "Petersilie", "Seitwärts", "Dreizeh",
            "Gänsefuß", "Pfütze", "Hartkäse", "Altseil", "Kerze", "Hintertür", "Schimmel", "Soße", "Socke", "Fingerhut", "Schnupfen", "Rhabarber",
            "Wackel", "Zaunpfahl", "Krümel", "Stumpf", "Gurke", "Eimer", "Mantel", "Nuschel", "Schmalz", "Kastanie", "Wackelzahn", "Schrank",
            "Abkürzung", "Butterbrot", "Niesel", "Kessel", "Leiter", "Senf", "Kiesel", "Zank", "Rostnagel", "Schnarch", "Teelöffel", "Jein", "Essig",
            "Quirl", "Gähn", "Runkel", "Pflaster", "Schwelle",
        ],
        GuildNouns = ["Löffel", "Raben", "Nachbarn", "Laternen", "Rüben", "Vettern", "Leitern", "Gänse", "Stühle", "Legenden"],
        GuildHomes =
        [
            "des Untergangs", "aus dem Graben", "vom Dienstag", "ohne Wohnsitz", "vom Dachboden", "mit Restrisiko", "von vorgestern",
            "der letzten Bank", "des Schicksals", "von nebenan"
        ],
        GuildAdjectives =
        [
            "Halbwilde", "Unbezahlte", "Sitzende", "Zweitbeste", "Ausgeschlafene", "Verirrte", "Unwillige", "Klamme", "Versicherte", "Geliehene"
        ],
        GuildForms = ("{1} {0}", "Die {0}n {1}", "{0} {1}"),
        GuildMottos =
        [
            "Wir bringen zu Ende, was andere angefangen haben, meist in der falschen Reihenfolge. Neue sind willkommen und bekommen einen Wischmopp.",
            "Aus Versehen gegründet, aus Gewohnheit behalten. Raubzug ist um acht, oder wenn die Suppe abgekühlt ist.",
            "Wir suchen jemanden zum Heilen, jemanden zum Kochen und den, der die Leiter hat. Die Stufe ist egal. Die Leiter nicht.",
            "Noch nie eine Schlacht verloren, an die wir uns erinnern. Ruhige Leute, früh im Bett, ein sehr lauter Zwerg.",
            "Unsere Mauer ist dünn und unsere Geduld noch dünner. Besuch klopft bitte an, aber sanft.",
            "Alle für einen, und einer für den Abwasch. Bewerbungen mit Stufe und eigenem Löffel.",
            "Wir haben einen Plan. Er liegt in einer Schublade, und wir suchen jemanden mit dem Schlüssel.",
            "Unübertroffen, außer von einigen. Drachen nur nach Vereinbarung."
        ],
        GuildRules =
        [
            "Jeden Abend ist Treffen. Wer zu spät kommt, bringt Kuchen mit.",
            "Das Katapult ist kein Ersatz für die Treppe.",
            "Das Tier wird vor dem Kampf gefüttert, nicht währenddessen.",
            "Das Passwort ist immer noch dasselbe. Hört auf zu fragen.",
            "Wer den Schatz leert, legt einen neuen hinein."
        ],
        Moods =
        [
            "Ich kam wegen der Abenteuer und blieb wegen der Suppe.",
            "Schwert zu verkaufen. Kaum benutzt. Wirklich kaum.",
            "Mein anderes Reittier ist ein schnelles.",
            "Donnerstags bitte nicht angreifen.",
            "Ich bin nicht klein. Die anderen stehen näher dran.",
            "Suche seit dem Frühling meinen linken Stiefel.",
            "Unbesiegt, ab morgen gerechnet.",
            "Der Drache hat sich entschuldigt. Wir reden wieder.",
            "Bei Fund bitte in der Taverne abgeben.",
            "Die Karte stimmt. Die Gegend war falsch.",
            "Kämpft ehrlich, wenn jemand zuschaut.",
            "Diese Rüstung war mal ein Vorhang.",
            "Frag mich nach meinen Zwiebeln.",
            "Schon zweimal in Rente gegangen. Es hielt nicht.",
            "Ich kenne eine Abkürzung. Wir reden nicht darüber.",
            "In zwei Dörfern gesucht, in keinem eingeladen.",
            "Nur ein blauer Fleck. Der Rest von mir ist auch einer.",
            "Gegen irgendwen musst du ja gewinnen. Gern geschehen.",
            "Meine Mutter glaubt, ich arbeite im Rathaus.",
            "Trau keiner Brücke, die sich bedankt.",
            "Ich kam mit einem Löffel zum Schwertkampf, und alle wurden satt.",
            "Leichter Schlaf, schwere Teller.",
            "Die Prophezeiung meinte meinen Bruder. Der hatte keine Zeit.",
            "Zauberer bitte nicht füttern.",
        ],
        Greeting = @"^\W*(hallo+|hi+|hey+|moin|servus|tach|grüß\w*|guten (morgen|tag|abend))\b",
        Thanks = @"\b(danke(schön)?|vielen dank)\b",
        AnswersToGreeting =
        [
            "Hallo, {0}! Tür zu, es zieht.", "Da bist du ja! Fast hätten wir ohne dich angefangen.",
            "{0}! Dein Stuhl ist noch warm. Das war der Hund.", "Hallo! Stiefel abputzen.", "Hallo, {0}. Hast du was zu essen dabei?",
            "Hallo, hallo. Nicht so laut, der Zwerg schläft.", "Schön, dass du da bist, {0}. Du schuldest mir noch eine Fackel.",
            "Willkommen! Es ist nichts abgebrannt. Fast nichts.",
        ],
        AnswersToThanks =
        [
            "Jederzeit. Na ja, fast jederzeit.", "Nicht der Rede wert. Sag es bloß nicht den anderen.", "Gern geschehen. Das macht zwei Silber.",
            "Wofür? Ich habe geschlafen.", "Gibst du mir das schriftlich? Meine Mutter sammelt so etwas.",
        ],
        AnswersToQuestion =
        [
            "Gute Frage. Frag den Koch.", "Ja, solange es nichts kostet.", "Keine Ahnung, aber ich bin dafür.",
            "Können wir das nach dem Essen klären?", "Das habe ich letzte Woche auch gefragt.", "Frag {0}. Ach, das bist ja du.",
            "Wahrscheinlich. Meistens ist es so.", "Das weiß keiner. Es gab eine Liste, aber die Ziege hat sie gefressen.",
        ],
        Answers =
        [
            "Hm.", "Wer hat heute Nacht Wache?", "Sag ich seit letzter Woche.", "Können wir vorher essen?", "Einverstanden. Wie war die Frage?",
            "Meine Stiefel sind nass.", "Nicht schon wieder.", "Seil mitbringen."
        ],
        Calls =
        [
            "In ein paar Minuten ziehen wir los. Wer kommt mit?", "Alle ans Tor! Wer Stiefel hat, zuerst.",
            "Es geht gleich los. Tragt euch in die Liste ein.", "Eine Schlacht, und keiner muss kochen. Wer macht mit?",
            "Wir brauchen alle. Die anderen dürfen auch mit.",
            "Das war das Horn, nicht der Kessel. Alle raus!", "Wer kommt mit? Ich habe durchgezählt und kam bis eins.",
            "Löffel weg, Schwerter her. Es ist so weit.", "Die Fahne ist schon los. Jemand sollte hinterher.",
            "Die Liste hängt an der Tür. Bisher steht da Gustav, dreimal.", "Uns fehlt noch jemand. Du oder die Ziege.",
            "Niemand muss mitkommen. Aber ich merke mir so was.", "Die oder wir. Ich bin für uns.",
            "Wer mitkommt, kriegt das Pflaster schon vorher.", "Schleift etwas. Irgendetwas. Wir ziehen los.",
        ],
        Letters =
        [
            ("Dein Schwert",
                "Es steckt noch in meinem Drachen.\n\nEr hat sich daran gewöhnt und will es behalten. Könntest du den Drachen abholen?"),
            ("Raubzug am Donnerstag",
                "Bring eine Fackel, ein Seil und etwas zu essen mit.\n\n"
                + "Letztes Mal hattest du Kuchen dabei und keine Fackel. Es war ein guter Kuchen. Gesehen haben wir ihn nicht."),
            ("AW: AW: AW: Die Leiter",
                "Das ist nicht deine Leiter. Das war nie deine Leiter. Auf jeder zweiten Sprosse steht mein Name.\n\nIch schreibe dir vom Dach aus."),
            ("Ehrensache",
                "Du hast mich in der Arena geschlagen, und meine Mutter hat zugesehen.\n\n"
                + "Könntest du nächstes Mal verlieren? Die Suppe ginge auf mich."),
            ("Gefunden: ein Stiefel",
                "Links, braun, nachdenklich. Ist das deiner? Er läuft immer wieder zu deinem Haus.\n\n"
                + "Wenn nicht, auch gut. Die Katze ist schon eingezogen."),
        ],
        NeighbourLetters = GermanLetters.All,
        LetterForm = "Hallo {0}!\n\n{1}\n\nViele Grüße\n{2}",
        NoOtherWayIn = "Gib diesem Konto erst eine E-Mail-Adresse und ein Passwort. Sonst kommst du nie wieder herein.",
        Dealer = "Der Händler",
        Voucher = ("Ein Gutschein für dich",
            "Du hast dir meine Pilze angesehen, und damit sind wir Freunde. Nenn mir an meiner Bude in den nächsten dreißig Tagen den Code {0}, "
            + "und du bekommst {1} davon geschenkt. Ich öffne für alle, die eine E-Mail-Adresse hinterlassen haben. Sag es keinem. Ich habe "
            + "einen Ruf zu verlieren."),
        Receipt = ("Dein Einkauf",
            "Ich habe {0} Pilze in deinen Beutel gelegt{1}. Beim zweiten Zählen kam dasselbe heraus. Beehr mich bald wieder!",
            ", und den Rest dorthin, wo er hingehört"),
    };
}

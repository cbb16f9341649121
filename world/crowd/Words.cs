using VantorGames.Core.Loca;

namespace VantorGames.World.Players;

/// <summary>
/// What the people of the world are called and what they say, in one language. Its lists are as long as those of the others and in the same
/// order, so everybody stays who he is when the player chooses another language, and is found by his name in each of them.
/// </summary>
internal sealed record Words
{
    public static readonly string[] WomensNames =
    [
        "Agda", "Alwine", "Berta", "Brunhild", "Cilla", "Dagmar", "Dorte", "Edda", "Elke", "Fenja", "Frieda", "Gerlinde", "Gundula", "Hedwig",
        "Hilde", "Ida", "Irmgard", "Jutta", "Kunigunde", "Liesel", "Ludmilla", "Magda", "Meta", "Neele", "Olga", "Petra", "Ragna", "Rosalinde",
        "Selma", "Silke", "Thekla", "Trude", "Ulrike", "Vroni", "Waltraud", "Wanda", "Wibke", "Yrsa", "Zita",
    ];

    public static readonly string[] MensNames =
    [
        "Adalbert", "Albin", "Arno", "Balduin", "Bodo", "Cord", "Detlef", "Eberhard", "Egon", "Ewald", "Folke", "Gisbert", "Harm", "Heiner",
        "Holger", "Ingo", "Jost", "Kasimir", "Knut", "Lasse", "Lothar", "Malte", "Mirko", "Norbert", "Odo", "Oswin", "Pelle", "Quirin", "Reimer",
        "Rupert", "Siegbert", "Sven", "Tamme", "Tilo", "Udo", "Urs", "Veit", "Wenzel", "Wigand", "Xaver", "Zacharias",
    ];

    public static readonly string[] FirstNames = [.. WomensNames, .. MensNames];

    public static readonly Words English = EnglishWords.All, German = GermanWords.All;

    public static readonly Words[] Languages = [English, German];

    /// <summary>In the language of the game, as far as they know it.</summary>
    public static Words Spoken => LocaProvider.CurrentLanguage == "de" ? German : English;

    public required string[] Bynames { get; init; }

    // The name of a guild is a noun with a home or an adjective. Each of the three forms puts {0}, which is one of these, beside the noun {1}.
    public required string[] GuildNouns { get; init; }
    public required string[] GuildHomes { get; init; }
    public required string[] GuildAdjectives { get; init; }
    public required (string AtHome, string TheOnly, string OneOfMany) GuildForms { get; init; }

    public required string[] GuildMottos { get; init; }
    public required string[] GuildRules { get; init; }

    /// <summary>What somebody says of himself.</summary>
    public required string[] Moods { get; init; }

    /// <summary>How a line in the chat begins that greets, and what one has in it that thanks.</summary>
    public required string Greeting { get; init; }
    /// <inheritdoc cref="Greeting"/>
    public required string Thanks { get; init; }

    /// <summary>What they say in the chat. {0} is the one who has spoken.</summary>
    public required string[] AnswersToGreeting { get; init; }
    /// <inheritdoc cref="AnswersToGreeting"/>
    public required string[] AnswersToThanks { get; init; }
    /// <inheritdoc cref="AnswersToGreeting"/>
    public required string[] AnswersToQuestion { get; init; }
    /// <summary>What they say whatever they have heard.</summary>
    public required string[] Answers { get; init; }

    /// <summary>How the leader of a guild, or an officer, calls for a raid or a war.</summary>
    public required string[] Calls { get; init; }

    /// <summary>What a grown hero finds in the mailbox, the oldest first.</summary>
    public required (string Subject, string Text)[] Letters { get; init; }

    /// <summary>What neighbours write when they have something to tell. Mailboxes keep the places in this list, so new ones come last.</summary>
    public required NeighbourLetter[] NeighbourLetters { get; init; }

    /// <summary>Around a letter {1} to {0} by {2}.</summary>
    public required string LetterForm { get; init; }

    /// <summary>Of the sign-on, to whoever wants to give up the only way to a hero.</summary>
    public required string NoOtherWayIn { get; init; }

    public required string Dealer { get; init; }

    /// <summary>With its code {0}, for {1} mushrooms.</summary>
    public required (string Subject, string Text) Voucher { get; init; }

    /// <summary>For {0} mushrooms, and {1} when there was more in the package.</summary>
    public required (string Subject, string Text, string More) Receipt { get; init; }
}

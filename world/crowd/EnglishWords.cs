/*
 * Supplies the English texts for the invented players and their guilds: names, mottos,
 * descriptions, chat lines, letters and the dealer's messages. It holds data only, gathered in one
 * Words object. Crowd reads Bynames and Moods from such objects and picks entries by position, so
 * the order and length of those lists matter as much as their wording. Other entries are patterns,
 * either for regular expressions or with numbered places to be filled in.
 */
namespace VantorGames.World.Players;

/// <summary>
/// Crowd divides a name number by the count of first names to find the byname, so the numbers below
/// that count all get "Twice". The 64 English bynames also set the range of name numbers for every
/// language: adding or removing one renames much of the crowd, and too few would make names repeat,
/// on which the dictionary in Crowd throws. It throws as well if two languages share a byname at
/// any position, whatever its case. Names in old letters are found by their exact words, so a
/// reworded byname is no longer recognised there and stays untranslated.
/// </summary>
internal static class EnglishWords
{
    /// <summary>
    /// Each read builds a new object. In GuildForms {1} is the noun; {0} is a home in the first
    /// form and an adjective in the others: "Spoons of Doom", "The Seated Ravens". Homes bring
    /// their own article where they need one. Greeting matches only at the start, after signs or
    /// blanks, and needs a word's end: "hellooo" and "hi!" pass, "history" does not. Thanks matches
    /// anywhere, but not within "thankful". Both are in lower case, so case is up to the matching.
    /// In LetterForm {1} is the letter, between addressee and sender. The third part of Receipt
    /// brings its own comma, to follow "purse" directly.
    /// </summary>
    public static Words All => new()
    {
        Bynames =
        [
            "Twice", "Maybe", "Damp", "Ahoy", "Underhill", "Onion", "Halfday", "Nolunch", "Turnip", "Elbow", "Lefthand", "Mostly", "Softboot",
            "Tinpot", "Nettle", "Slowdown", "Dustpan", "Latecomer", "Badger", "Parsley", "Sideways", "Threetoes", "Goosefoot", "Puddle",
            "Hardcheese", "Oldrope", "Candle", "Backdoor", "Mildew", "Gravy", "Sock", "Thimble", "Nosebleed", "Rhubarb", "Wobble", "Fencepost",
            "Crumb", "Stump", "Pickle", "Bucket", "Overcoat", "Mumble", "Dripping", "Chestnut", "Loosetooth", "Wardrobe", "Shortcut", "Bread",
            "Drizzle", "Kettle", "Ladder", "Mustard", "Pebble", "Quarrel", "Rustnail", "Snore", "Teaspoon", "Undecided", "Vinegar", "Whisk",
            "Yawn", "Beetroot", "Cobble", "Doorstep",
        ],
        GuildNouns = ["Spoons", "Ravens", "Neighbours", "Lanterns", "Turnips", "Cousins", "Ladders", "Geese", "Chairs", "Legends"],
        GuildHomes =
            ["Doom", "the Ditch", "Tuesday", "No Fixed Abode", "the Attic", "Mild Peril", "Yore", "the Back Row", "Fortune", "Next Door"],
        GuildAdjectives =
            ["Mildly Feared", "Unpaid", "Seated", "Second Best", "Well Rested", "Lost", "Reluctant", "Damp", "Insured", "Borrowed"],
        GuildForms = ("{1} of {0}", "The {0} {1}", "{0} {1}"),
        GuildMottos =
        [
            "We finish what others have started, usually in the wrong order. New members are welcome, and will be handed a mop.",
            "Founded by mistake and kept out of habit. We raid at eight, or when the soup has cooled.",
            "We are looking for a healer, a cook and whoever took the ladder. Levels do not matter. Ladders do.",
            "Never beaten in a battle that we remember. Quiet folk, early nights, one very loud dwarf.",
            "Our wall is thin and our patience is thinner. Visitors please knock, but gently.",
            "All for one, and one for the washing-up. Apply with your level and your own spoon.",
            "We have a plan. It is in a drawer, and we are looking for somebody who has the key.",
            "Second to none, and third to several. Dragons by appointment only."
        ],
        GuildRules =
        [
            "We meet every evening. Whoever is late brings cake.",
            "The catapult is not a way to get upstairs.",
            "Feed the pet before the fight, not during it.",
            "The password is still the same. Stop asking.",
            "Whoever empties the treasure puts in a new one."
        ],
        Moods =
        [
            "I came for the adventure and stayed for the soup.",
            "Sword for sale. Slightly used. Very slightly.",
            "My other mount is a faster mount.",
            "Please do not attack on Thursdays.",
            "I am not short. The others stand closer.",
            "Looking for my left boot since spring.",
            "Undefeated, if one counts from tomorrow.",
            "The dragon said sorry. We moved on.",
            "If found, return to the tavern.",
            "I read the map. The map was wrong.",
            "Fights fair, when watched.",
            "This armour was a curtain.",
            "Ask me about my onions.",
            "Retired twice. It did not take.",
            "I know a short cut. We will not speak of it.",
            "Wanted in two villages. Invited in none.",
            "It is only a bruise. So is the rest of me.",
            "Somebody has to lose to you. Happy to help.",
            "My mother thinks I am a clerk.",
            "Never trust a bridge that says thank you.",
            "I brought a spoon to a sword fight, and we all ate well.",
            "Light sleeper, heavy eater.",
            "The prophecy named my brother. He was busy.",
            "Do not feed the wizard.",
        ],
        Greeting = @"^\W*(hello+|hi+|hiya|hey+|howdy|greetings|morning|evening|good (morning|afternoon|evening|day))\b",
        Thanks = @"\b(thanks|thank you|thx)\b",
        AnswersToGreeting =
        [
            "Hello, {0}! Shut the door, there is a draught.", "There you are! We had nearly started without you.",
            "{0}! Your chair is still warm. That was the dog.", "Hello! Wipe your boots.", "Hi, {0}. Have you brought anything to eat?",
            "Hello, hello. Not so loud, the dwarf is asleep.", "Good to see you, {0}. You owe me a torch.",
            "Welcome! Nothing has burnt down. Hardly anything.",
        ],
        AnswersToThanks =
        [
            "Any time. Well, nearly any time.", "Don't mention it. Least of all to the others.", "You are welcome. That will be two silver.",
            "What for? I was asleep.", "Could I have that in writing? My mother collects them.",
        ],
        AnswersToQuestion =
        [
            "Good question. Ask the cook.", "Yes, as long as it costs nothing.", "No idea, but I am for it.", "Can we talk about that after supper?",
            "I asked the same last week.", "Ask {0}. Oh, that is you.", "Probably. It usually is.",
            "Nobody knows. There was a list, but the goat has eaten it.",
        ],
        Answers =
        [
            "Hm.", "Who is on watch tonight?", "I said that last week.", "Can we eat first?", "Agreed. What was the question?", "My boots are wet.",
            "Not again.", "Bring rope."
        ],
        Calls =
        [
            "We leave in a few minutes. Who is coming?", "Everybody to the gate! Those with boots first.",
            "It starts soon. Put your name on the list.", "A fight, and nobody has to cook. Who joins in?",
            "We need everybody. The rest may come, too.",
            "That was the horn, not the kettle. Everybody out!", "Who is coming? I have counted us and got as far as one.",
            "Spoons down, swords up. It is time.", "The flag has left already. Somebody ought to go after it.",
            "The list is on the door. So far it says Gustav, three times.", "We are one short. It will be you or the goat.",
            "Nobody has to come. But I have a good memory.", "It is them or us. I am for us.",
            "Whoever comes along gets a plaster in advance.", "Sharpen something. Anything. We are leaving.",
        ],
        Letters =
        [
            ("Your sword",
                "It is still in my dragon.\n\nHe says keep it, he has got used to it. Could you come and pick up the dragon?"),
            ("Raid on Thursday",
                "Bring a torch, a rope and something to eat.\n\n"
                + "Last time you brought a cake and no torch. It was a good cake. We could not see it."),
            ("Re: Re: Re: The ladder",
                "It is not your ladder. It was never your ladder. It has my name on every second rung.\n\nI am writing this from the roof."),
            ("A question of honour",
                "You beat me in the arena, and my mother was watching.\n\nCould you lose next time? I would pay for the soup."),
            ("Found: one boot",
                "Left, brown, thoughtful. Is it yours? It keeps walking towards your house.\n\nIf not, never mind. The cat has moved in."),
        ],
        NeighbourLetters = EnglishLetters.All,
        LetterForm = "Dear {0},\n\n{1}\n\nYours,\n{2}",
        NoOtherWayIn = "Give this hero an e-mail address and a password first. Otherwise you could never come back.",
        Dealer = "The dealer",
        Voucher = ("A voucher for you",
            "You have looked at my mushrooms, and that makes us friends. Show the code {0} at my booth within thirty days, and you get {1} of them "
            + "for nothing. I open for everybody who has left an e-mail address. Tell nobody. I have a reputation to lose."),
        Receipt = ("Your purchase",
            "I have put {0} mushrooms into your purse{1}. I counted them twice, and the second number was the same. Come again!",
            ", and the rest where it belongs"),
    };
}

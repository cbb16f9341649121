/*
 * Holds the fixed vocabulary for heroes and guilds: names and bynames, the parts of guild names,
 * and the longer texts that guilds and heroes show. It has no logic beyond joining the two lists
 * of first names, which happens once, when the class is initialised. The arrays are shared by
 * whoever reads them, and readonly protects only the reference, so a caller that sorts or
 * overwrites an array changes it for the whole program.
 */
namespace VantorGames.World.Players;

/// <summary>What the people of the world are called, and what they say of themselves.</summary>
internal static class Words
{
    /// <summary>
    /// These 39 names also form the front of FirstNames, so adding or removing one shifts the index
    /// of each man's name there.
    /// </summary>
    public static readonly string[] WomensNames =
    [
        "Agda", "Alwine", "Berta", "Brunhild", "Cilla", "Dagmar", "Dorte", "Edda", "Elke", "Fenja", "Frieda", "Gerlinde", "Gundula", "Hedwig",
        "Hilde", "Ida", "Irmgard", "Jutta", "Kunigunde", "Liesel", "Ludmilla", "Magda", "Meta", "Neele", "Olga", "Petra", "Ragna", "Rosalinde",
        "Selma", "Silke", "Thekla", "Trude", "Ulrike", "Vroni", "Waltraud", "Wanda", "Wibke", "Yrsa", "Zita",
    ];

    /// <summary>
    /// These 41 names follow the women's in FirstNames: index 0 here is index 39 there.
    /// </summary>
    public static readonly string[] MensNames =
    [
        "Adalbert", "Albin", "Arno", "Balduin", "Bodo", "Cord", "Detlef", "Eberhard", "Egon", "Ewald", "Folke", "Gisbert", "Harm", "Heiner",
        "Holger", "Ingo", "Jost", "Kasimir", "Knut", "Lasse", "Lothar", "Malte", "Mirko", "Norbert", "Odo", "Oswin", "Pelle", "Quirin", "Reimer",
        "Rupert", "Siegbert", "Sven", "Tamme", "Tilo", "Udo", "Urs", "Veit", "Wenzel", "Wigand", "Xaver", "Zacharias",
    ];

    /// <summary>
    /// Must stay below the two lists it joins, because static fields are initialised from top to
    /// bottom; placed above them it would spread a null array and the class would fail to load. It
    /// holds 39 + 41 = 80 names, so FirstNames[38] is Zita and FirstNames[39] is Adalbert.
    /// </summary>
    public static readonly string[] FirstNames = [.. WomensNames, .. MensNames];

    /// <summary>
    /// Each of the 64 is a single capitalised word without a space, so a name built with one gains
    /// exactly one word.
    /// </summary>
    public static readonly string[] Bynames =
    [
        "Twice", "Maybe", "Damp", "Ahoy", "Underhill", "Onion", "Halfday", "Nolunch", "Turnip", "Elbow", "Lefthand", "Mostly", "Softboot",
        "Tinpot", "Nettle", "Slowdown", "Dustpan", "Latecomer", "Badger", "Parsley", "Sideways", "Threetoes", "Goosefoot", "Puddle", "Hardcheese",
        "Oldrope", "Candle", "Backdoor", "Mildew", "Gravy", "Sock", "Thimble", "Nosebleed", "Rhubarb", "Wobble", "Fencepost", "Crumb", "Stump",
        "Pickle", "Bucket", "Overcoat", "Mumble", "Dripping", "Chestnut", "Loosetooth", "Wardrobe", "Shortcut", "Bread", "Drizzle", "Kettle",
        "Ladder", "Mustard", "Pebble", "Quarrel", "Rustnail", "Snore", "Teaspoon", "Undecided", "Vinegar", "Whisk", "Yawn", "Beetroot", "Cobble",
        "Doorstep",
    ];

    /// <summary>
    /// Some entries are two words, so a guild name cannot be split back into its parts at the
    /// spaces.
    /// </summary>
    public static readonly string[] GuildAdjectives =
        ["Mildly Feared", "Unpaid", "Seated", "Second Best", "Well Rested", "Lost", "Reluctant", "Damp", "Insured", "Borrowed"];

    /// <summary>
    /// Each noun is a plural, which lets it follow any of the adjectives without an article. One
    /// adjective, one noun and one home give 10 * 10 * 10 = 1000 combinations.
    /// </summary>
    public static readonly string[] GuildNouns =
    [
        "Spoons", "Ravens", "Neighbours", "Lanterns", "Turnips", "Cousins", "Ladders", "Geese", "Chairs", "Legends"
    ];

    /// <summary>
    /// Entries that need an article bring it along in lower case, so they read well in the middle
    /// of a name, after a word such as "of".
    /// </summary>
    public static readonly string[] GuildHomes =
        ["Doom", "the Ditch", "Tuesday", "No Fixed Abode", "the Attic", "Mild Peril", "Yore", "the Back Row", "Fortune", "Next Door"];

    /// <summary>
    /// Each entry is a complete text of two to four sentences, and makes sense without the guild's
    /// name or the other entries.
    /// </summary>
    public static readonly string[] GuildMottos =
    [
        "We finish what others have started, usually in the wrong order. New members are welcome, and will be handed a mop.",
        "Founded by mistake and kept out of habit. We raid at eight, or when the soup has cooled.",
        "We are looking for a healer, a cook and whoever took the ladder. Levels do not matter. Ladders do.",
        "Never beaten in a battle that we remember. Quiet folk, early nights, one very loud dwarf.",
        "Our wall is thin and our patience is thinner. Visitors please knock, but gently.",
        "All for one, and one for the washing-up. Apply with your level and your own spoon.",
        "We have a plan. It is in a drawer, and we are looking for somebody who has the key.",
        "Second to none, and third to several. Dragons by appointment only."
    ];

    /// <summary>
    /// Each rule stands alone and refers to no other, so they can be shown in any order or number.
    /// </summary>
    public static readonly string[] GuildRules =
    [
        "Raid every evening. Whoever is late brings cake.",
        "The catapult is not a way to get upstairs.",
        "Feed the pet before the fight, not during it.",
        "The password is still the same. Stop asking.",
        "Whoever empties the treasure puts in a new one."
    ];

    /// <summary>
    /// None of the 24 lines tells whether the speaker is a man or a woman, so each goes with any
    /// entry of FirstNames. Keep that in mind when adding one.
    /// </summary>
    public static readonly string[] Moods =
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
        "I know a shortcut. We will not speak of it.",
        "Wanted in two villages. Invited in none.",
        "It is only a flesh wound. Most of me is flesh.",
        "Somebody has to lose to you. Happy to help.",
        "My mother thinks I am a clerk.",
        "Never trust a bridge that says thank you.",
        "I brought a spoon to a sword fight, and we all ate well.",
        "Light sleeper, heavy eater.",
        "The prophecy named my brother. He was busy.",
        "Do not feed the wizard.",
    ];
}

namespace VantorGames.Art.Monsters;

/// <summary>Which family a monster belongs to: within a range the families take turns, so that neighbours never look alike.</summary>
internal static class Bestiary
{
    private static readonly Body[] All =
    [
        Folk.Goblin, Animals.Wolf, Oddities.Slime, Animals.Boar, Undead.Skeleton, Animals.Toad, Brutes.Ogre, Oddities.Toadstool,
        Animals.Rat, Undead.Ghost,
        Animals.Spider, Folk.Hag, Oddities.Flytrap, Animals.Bear, Spirits.Imp, Folk.Crab, Undead.Zombie, Animals.Snake,
        Oddities.Scarecrow, Brutes.Troll,
        Folk.Bat, Oddities.Mimic, Brutes.Bull, Folk.Snail, Undead.Mummy, Spirits.Grimoire, Animals.Vulture, Folk.Clockwork,
        Oddities.Treant, Oddities.Soup,
        Spirits.Watcher, Brutes.Cyclops, Spirits.Blaze, Folk.Yeti, Spirits.Armour, Folk.Kraken, Oddities.Golem, Spirits.Cake,
        Hydras.Hydra, Spirits.Dragon
    ];

    /// <summary>Who came later, from the sea, the farm, the kitchen and the stories.</summary>
    private static readonly Body[] Newcomers =
    [
        Farmyard.Rooster, Waters.Shark, Rogues.Pirate, Household.Teapot, Myths.Gargoyle, Crawlers.Scorpion, Farmyard.Hare, Rogues.Cultist,
        Household.Cactus, Waters.Turtle, Myths.Gorgon, Farmyard.Ram,
        Household.Snowman, Crawlers.Bee, Rogues.Cook, Waters.Crocodile, Myths.Harpy, Household.Candle, Farmyard.Hedgehog, Rogues.Jester,
        Waters.Penguin, Myths.Phoenix, Crawlers.Beetle, Household.Shoe,
        Rogues.Vampire, Farmyard.Goose, Rogues.Genie, Waters.Walrus, Myths.Unicorn
    ];

    /// <summary>
    /// Numbers that have families of their own; every other one belongs to everybody. The names of monsters go by what is seen here.
    /// </summary>
    private static readonly (int First, int Last, Body[] Families)[] Ranges =
    [
        (81, 109, Newcomers), (110, 149, All), (150, 178, Newcomers), (179, 192, All),
        (193, 242, [Brutes.Ogre, Hydras.Hydra, Oddities.Golem, Folk.Kraken, Brutes.Cyclops, Spirits.Dragon, Folk.Yeti, Brutes.Bull,
            Oddities.Treant, Brutes.Troll]),
        (400, 499, [Undead.Skeleton, Spirits.Armour, Undead.Ghost, Folk.Bat, Spirits.Watcher, Undead.Mummy, Folk.Clockwork, Spirits.Grimoire,
            Undead.Zombie, Oddities.Mimic]),
        (500, 599, [Spirits.Imp, Spirits.Blaze, Spirits.Watcher, Brutes.Bull, Folk.Bat, Spirits.Dragon, Spirits.Armour, Folk.Kraken,
            Animals.Snake, Oddities.Golem]),
        (600, 619, [Animals.Wolf, Spirits.Armour, Spirits.Dragon, Folk.Goblin, Animals.Bear, Undead.Zombie, Animals.Vulture]),
        (1100, 1119, [Spirits.Grimoire, Folk.Hag, Spirits.Imp, Oddities.Flytrap, Animals.Toad, Spirits.Watcher, Folk.Clockwork]),
        (1120, 1129, [Spirits.Cake, Oddities.Mimic, Oddities.Soup]),
        (1130, 1139, [Spirits.Dragon, Hydras.Hydra]),
        (1140, 1149, [Oddities.Scarecrow, Undead.Ghost, Folk.Bat, Undead.Zombie, Undead.Mummy, Undead.Skeleton]),
        (1150, 1159, [Folk.Clockwork, Animals.Rat, Brutes.Cyclops, Folk.Bat, Animals.Spider]),
        (1160, 1169, [Oddities.Slime, Animals.Toad, Folk.Bat, Oddities.Toadstool, Spirits.Blaze]),
        (1170, 1179, [Folk.Kraken, Folk.Yeti, Hydras.Hydra, Animals.Toad, Oddities.Golem]),
        (1200, 1219, [Folk.Goblin, Brutes.Troll, Animals.Spider, Oddities.Treant, Spirits.Armour, Spirits.Blaze, Animals.Wolf]),
        (1300, 1319, [Hydras.Hydra]),
        (1400, 1409, [Folk.Yeti, Animals.Wolf, Brutes.Troll, Animals.Snake, Brutes.Ogre]),
        (1410, 1419, [Brutes.Cyclops, Hydras.Hydra, Brutes.Bull, Undead.Skeleton, Animals.Snake])
    ];

    /// <summary>The bare body, as large as the picture allows: for statues and coats of arms.</summary>
    public static SKImage Render(int number, int size, Mood mood = Mood.Calm, float outline = 6)
    {
        var (body, beast) = Of(number, mood);
        return Studio.Figure(size, SeedOf(number), ink => Paint(ink, body, beast), 512, outline);
    }

    public static int SeedOf(int number) => Dice.Seed(71, number);

    public static (Body Body, Beast Beast) Of(int number, Mood mood)
    {
        var (place, families) = (Math.Max(0, number - 1), All);
        foreach (var range in Ranges)
            if (number >= range.First && number <= range.Last)
                (place, families) = (number - range.First, range.Families);
        int variant = place / families.Length + number switch
        {
            // The first hundreds go through the colours one by one.
            >= 110 and <= 149 => 2,
            >= 150 and <= 178 => 1,
            >= 179 and <= 192 => 3,
            _ => families == All || families == Newcomers ? 0 : 1 + number % 3
        };
        return (families[place % families.Length], new(variant, mood, new Dice(SeedOf(number))));
    }

    /// <summary>Monsters fill their space of 512 units; on the picture there is room for the ink round them.</summary>
    private static void Paint(Ink ink, Body body, Beast beast)
    {
        using var _ = ink.Posed(254, 476, 0, 0.87f);
        using var origin = ink.Posed(-256, -470);
        body(ink, beast);
    }
}

using VantorGames.Bench;

using VantorGames.Bench.Road;

// dotnet run -c Release --project bench [-- a word of the rows to measure]
// dotnet run -c Release --project bench -- road [a word of the players to follow]
if (args is ["road", ..])
{
    Travellers.Follow(args.ElementAtOrDefault(1) ?? "");
    return;
}

(string Name, Func<Figure> Measure)[] rows =
[
    ("heavy scene, OpenGL", () => HeavyScene.Frame(usesGraphicsCard: true)),
    ("heavy scene, no graphics card", () => HeavyScene.Frame(usesGraphicsCard: false)),
    ("heavy scene, resting, no graphics card", () => HeavyScene.Frame(usesGraphicsCard: false, isCached: true)),
    ("idle frame", HeavyScene.IdleFrame),
    ("idle frame, memory", HeavyScene.IdleBytes),
    ("own player's save read and applied", Replies.OwnPlayer),
    ("login reply read and applied", Replies.Login),
    ("a hundred polls without news", Replies.HundredPolls),
    ("a world with everybody ready", Worlds.Ready),
    ("a request sent, answered and applied", Worlds.Request),
    ("a poll without news, memory", Worlds.PollBytes),
    ("start to first picture", () => Start.Until("First picture")),
    ("start to the usable screen", () => Start.Until("Usable screen"))
];

foreach (var (name, measure) in rows)
    if (args.Length == 0 || args.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase)))
        Console.WriteLine($"{name,-44}{measure()}");

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The classes in the order in which a new player goes through them.</summary>
internal static class Classes
{
    public static readonly IReadOnlyList<Class> InOrder =
    [
        Class.Warrior, Class.Mage, Class.Scout, Class.Assassin, Class.Warlock, Class.Berserker, Class.Druid, Class.DemonHunter, Class.Bard
    ];

    public static bool Exists(Class character) => InOrder.Contains(character);

    public static Class Any() => InOrder[GameLoop.Current.Chance.Next(InOrder.Count)];

    /// <summary>A world for trying things out may offer only some. One that offers none has forgotten to say.</summary>
    public static IEnumerable<Class> Available(GameModel model)
    {
        int offered = model.Server is { IsPublicBeta: true, IsDev: false, IsTest: false } ? model.Config?.beta_available_classes ?? 0 : 0;
        var some = InOrder.Where(character => (offered & (2 << (int)character)) != 0).ToArray();
        return some.Length > 0 ? some : InOrder;
    }

    /// <summary>The next one on a side that is offered. After the last comes the first.</summary>
    public static Class? Neighbour(Class current, int step, IReadOnlyCollection<Class> offered)
    {
        int index = InOrder.ToList().IndexOf(current);
        if (index < 0 && step < 0) index = 0;
        for (int tried = 0; tried < InOrder.Count; tried++)
        {
            index = (index + step + InOrder.Count) % InOrder.Count;
            if (offered.Contains(InOrder[index])) return InOrder[index];
        }
        return null;
    }
}

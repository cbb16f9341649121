namespace VantorGames.Art.Sound.Places;

/// <summary>What one hears in each place.</summary>
internal static class Loops
{
    public static readonly Dictionary<string, Recipe> Sounds = new Dictionary<string, Func<Dice, Clip>>
    {
        ["tavern"] = Tavern.Render,
        ["town_day"] = Town.Day,
        ["town_night"] = Town.Night,
        ["blacksmith"] = Smithy.Render,
    }.ToDictionary(loop => $"sounds/ambient/{loop.Key}/{loop.Key}", loop => new Recipe(loop.Value, Loud.Loop));
}

namespace VantorGames.Art.Sound;

/// <summary>Every sound of the game by its path. A path that ends with # stands for any number there.</summary>
internal static class Catalogue
{
    public static readonly IReadOnlyDictionary<string, Recipe> Sounds = new[] { Things.Sounds, Jingles.Sounds, Loops.Sounds }
        .SelectMany(sounds => sounds).ToDictionary();

    public static Recipe? Find(string path) =>
        Sounds.TryGetValue(path, out var recipe) ? recipe : Sounds.GetValueOrDefault(path.TrimEnd("0123456789".ToCharArray()) + "#");
}

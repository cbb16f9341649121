namespace VantorGames.World.Players;

/// <summary>Faces travel as one text of numbers.</summary>
internal static class Looks
{
    private const int Parts = 9;
    // Ten colours of hair, in the hundreds.
    private const int Highest = 1099;
    private const int HairColors = 4;

    // What has the colour of the hair carries it in its hundreds.
    private static readonly int[] ColoredParts = [1, 2, 4];

    public static void ReadFace(Call call, string text)
    {
        string[] parts = text.Split(',');
        call.Need(parts.Length is Parts or Parts + 1, Refusals.Nonsense);
        for (int i = 0; i < Parts; i++)
        {
            bool isNumber = int.TryParse(parts.ElementAtOrDefault(i), NumberStyles.None, CultureInfo.InvariantCulture, out int part);
            call.Need(isNumber && part <= Highest, Refusals.Nonsense);
            call.Hero.Face[i] = part;
        }
    }

    public static void Invent(Hero hero, Random chance)
    {
        for (int i = 0; i < Parts; i++) hero.Face[i] = chance.Next(10) + 1;
        int color = 100 * (chance.Next(HairColors) + 1);
        foreach (int part in ColoredParts) hero.Face[part] += color;
    }
}

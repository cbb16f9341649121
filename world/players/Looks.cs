namespace VantorGames.World.Players;

/// <summary>Faces travel as one text of numbers.</summary>
internal static class Looks
{
    private const int Parts = 9;
    private const int Highest = 999;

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
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies in the rail of the slider and shows from how many soldiers on an attack gets better.</summary>
internal sealed class AdviceTrack : Component
{
    /// <summary>From a sure victory to a sure defeat.</summary>
    private static readonly SKColor[] Grades = [Dye.Leaf, new(0xFF9CAC40), Dye.Ochre, new(0xFFD77C33), Dye.Brick];

    private readonly Image[] _parts = [.. Grades.Select(color => Artwork.Frame("small_fill", color))];
    private readonly Image _noAdvice = Artwork.Frame("small_fill", new(0xFF2B1A16));

    public AdviceTrack() => this.With(_noAdvice.Fill()).With([.. _parts]);

    /// <summary>One colour for each grade, from the worst at the left to the best that can be had. Without advice the rail is black.</summary>
    public void Show(OtherFortress? enemy, OwnFortress own, int soldiers)
    {
        Span<float> ends = stackalloc float[Grades.Length];
        for (int count = 1; count <= soldiers; count++)
            if (enemy?.GetStrategyAdvice(own, count, 0) is >= 0 and var grade) ends[grade] = Math.Min(1, (count + 0.5f) / soldiers);
        float begin = 0;
        for (int grade = Grades.Length - 1; grade >= 0; grade--)
        {
            LiquidBar.Spread(_parts[grade], begin, ends[grade]);
            begin = Math.Max(begin, ends[grade]);
        }
    }
}

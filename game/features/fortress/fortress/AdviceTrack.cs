namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies under the slider and shows from how many soldiers on an attack gets better.</summary>
internal sealed class AdviceTrack : Component
{
    private static readonly SKColor[] Grades = [new(0xFF6E9A4C), new(0xFFA9B04C), new(0xFFD7B23F), new(0xFFD0783A), new(0xFFB4452F)];

    private readonly Image[] _parts = [.. Grades.Select(color => Artwork.Frame("small_fill", color))];

    public AdviceTrack()
    {
        foreach (var part in _parts) Node.AddChild(part);
    }

    /// <summary>One colour for each grade, from the worst at the left to the best that can be had.</summary>
    public void Show(OtherFortress? enemy, OwnFortress own, int soldiers)
    {
        Span<float> ends = stackalloc float[Grades.Length];
        for (int count = 1; count <= soldiers; count++)
            if (enemy?.GetStrategyAdvice(own, count, 0) is >= 0 and var grade) ends[grade] = (float)count / soldiers;
        float begin = 0;
        for (int grade = Grades.Length - 1; grade >= 0; grade--)
        {
            LiquidBar.Spread(_parts[grade], begin, ends[grade]);
            begin = Math.Max(begin, ends[grade]);
        }
    }
}

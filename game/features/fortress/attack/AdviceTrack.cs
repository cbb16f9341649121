namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies in the rail of the slider and shows from how many soldiers on an attack gets better.</summary>
internal sealed class AdviceTrack : Image
{
    private const int Stops = 6;

    /// <summary>From a sure victory to a sure defeat.</summary>
    private static readonly SKColor[] Grades = [Dye.Leaf, new(0xFF9CAC40), Dye.Ochre, new(0xFFD77C33), Dye.Brick];
    private static readonly SKColor NoAdvice = new(0xFF2B1A16);

    public AdviceTrack() : base(SpriteProvider.PixelSprite) => Material = new Material("advice", Effects.TrackGradient);

    /// <summary>The share of the soldiers that is chosen. What lies beyond is only a pale promise.</summary>
    public float Reached { set => Material.Set("_Value", value); }

    /// <summary>One colour for each grade, from the worst at the left to the best that can be had. Without advice the rail is black.</summary>
    public void Show(OtherFortress? enemy, OwnFortress own, int soldiers)
    {
        List<(float Place, int Grade)> changes = [];
        for (int count = 1; count <= soldiers; count++)
            if (enemy?.GetStrategyAdvice(own, count, 0) is >= 0 and var grade && (changes.Count == 0 || grade < changes[^1].Grade))
                changes.Add(((float)count / soldiers, grade));
        for (int stop = 0; stop < Stops; stop++)
        {
            Material.Set($"_Color{stop + 1}", changes.Count == 0 ? NoAdvice : Grades[changes[Math.Min(stop, changes.Count - 1)].Grade]);
            // The first colour lies at the left end and the last at the right one.
            if (stop is > 0 and < Stops - 1) Material.Set($"_Pos{stop + 1}", stop < changes.Count ? changes[stop].Place : 1);
        }
    }
}

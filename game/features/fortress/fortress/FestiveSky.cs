namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What flies over the fortress during its festival: fireworks at night, confetti by day.</summary>
internal sealed class FestiveSky : Component
{
    private readonly ParticleEffectManager _particleEffects = new();
    private readonly Node[] _left = Points(560, 800, 1040), _right = Points(1500, 1760, 2000);

    public FestiveSky() => this.Fill().With(_particleEffects.Fill()).With([.. _left, .. _right]);

    /// <summary>The two halves of the sky keep different times, so that no rhythm shows.</summary>
    public void Start(bool isNight)
    {
        Clear();
        Func<Component> template = isNight ? ParticleEffects.Firework : ParticleEffects.Confetti;
        _particleEffects.Spawn(new(_left, [template]) { Repeat = 2.3f });
        _particleEffects.Spawn(new(_right, [template]) { Repeat = 3.1f, Delay = 0.9f });
    }

    public void Clear() => _particleEffects.CleanUp();

    private static Node[] Points(params float[] lefts) => [.. lefts.Select((left, i) =>
    {
        var point = new Node();
        point.Rect.PlaceAt(left, i % 2 == 0 ? 330 : 240, 0, 0);
        return point;
    })];
}

using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Lets two things sway up and down, the second one farther and a quarter of a swing ahead. Only the gallery uses it.</summary>
public sealed class UpDown(LayoutRect? a, LayoutRect? b) : Component, IFrameStep
{
    private const float ReachOfA = 10, ReachOfB = 35;

    public void Frame()
    {
        a?.LocalPosition = a.LocalPosition with { Y = ReachOfA * Wave.Sine(1) };
        b?.LocalPosition = b.LocalPosition with { Y = ReachOfB * Wave.Sine(1, MathF.PI / 2) };
    }
}

using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The light over the dice. It wanders and flickers, and shadows and faces follow it.</summary>
/// <param name="shine">Hears where it is and how bright, from 0.6 to 1.5.</param>
public sealed class DiceGameFireComponent(Action<Vector3, float> shine) : Component, IFrameStep
{
    public static readonly Vector3 StartPos = new(-0.85f, 1.3f, 0.35f);

    private double _start;

    public void Frame()
    {
        float time = (float)(Clock.GameTime - _start);
        shine(StartPos + new Vector3(Noise(1.56f * time, 0) * 0.5f, Noise(0.5f * time, 0.2f) * 0.05f, 0),
            Noise(0.0123f * time, 3 * time) * 0.9f + 0.6f);
    }

    protected override void OnCreated() => _start = Clock.GameTime;

    /// <summary>Perlin noise, from 0 to 1: a slope at every whole point, blended in between.</summary>
    private static float Noise(float x, float y)
    {
        var (left, top) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (across, down) = (Fade(x - left), Fade(y - top));
        float upper = float.Lerp(Slope(left, top), Slope(left + 1, top), across);
        float lower = float.Lerp(Slope(left, top + 1), Slope(left + 1, top + 1), across);
        return 0.5f + float.Lerp(upper, lower, down) / MathF.Sqrt(2);

        float Slope(int column, int row)
        {
            uint hash = (uint)(column * 374_761_393 + row * 668_265_263);
            var (sin, cos) = MathF.SinCos(((hash ^ hash >> 13) * 1_274_126_177 >> 16) * (MathF.Tau / 65_536));
            return cos * (x - column) + sin * (y - row);
        }

        static float Fade(float share) => share * share * share * (share * (6 * share - 15) + 10);
    }
}

namespace VantorGames.Engine.Sound;

/// <summary>A finished sound: stereo samples, left and right in turn, at <see cref="Rate"/>.</summary>
public sealed class SoundClip(string name, short[] samples)
{
    public const int Rate = 48000;

    public string Name => name;
    public ReadOnlyMemory<short> Samples => samples;
    public float Seconds => samples.Length / 2f / Rate;
}

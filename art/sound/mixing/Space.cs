namespace VantorGames.Art.Sound.Mixing;

/// <summary>
/// The room a sound is heard in. <paramref name="Seconds"/> is the time to fall by 60 dB, <paramref name="Dullness"/> from 0 to 1
/// tells how much of the brightness the walls swallow at each bounce, <paramref name="Longest"/> is the longest way between walls in seconds.
/// </summary>
internal sealed record Space(float Seconds, float Dullness, float Longest, float Delay, (float Seconds, float Gain, float Pan)[] Walls)
{
    /// <summary>Timber, rugs and people: heard as warmth, not as an echo.</summary>
    public static readonly Space Room = new(0.42f, 0.55f, 0.023f, 0.002f,
        [(0.0043f, 0.34f, -0.6f), (0.0071f, 0.32f, 0.5f), (0.0113f, 0.28f, -0.2f), (0.0149f, 0.24f, 0.8f), (0.0197f, 0.2f, -0.8f)]);

    /// <summary>Stone and height: fanfares, the fortress, the dungeons.</summary>
    public static readonly Space Hall = new(1.9f, 0.62f, 0.079f, 0.014f,
        [(0.0137f, 0.4f, 0.7f), (0.0211f, 0.36f, -0.7f), (0.0289f, 0.3f, 0.3f), (0.0367f, 0.26f, -0.4f), (0.0463f, 0.2f, 0.9f),
            (0.0557f, 0.17f, -0.9f)]);

    /// <summary>House fronts around a square: a few soft answers and no tail to speak of.</summary>
    public static readonly Space Square = new(0.9f, 0.8f, 0.083f, 0.02f,
        [(0.031f, 0.22f, -0.8f), (0.047f, 0.2f, 0.8f), (0.071f, 0.14f, -0.3f), (0.089f, 0.1f, 0.5f)]);
}

namespace VantorGames.Core.UI.Animations;

/// <summary>Pulls a value to its goal as fast as it can without swinging past it.</summary>
public static class Spring
{
    /// <param name="smoothTime">About how long the way takes, in seconds.</param>
    /// <returns>The value after <paramref name="seconds"/>.</returns>
    public static float SmoothDamp(float value, float goal, ref float velocity, float smoothTime, float seconds, float maxSpeed = float.MaxValue)
    {
        float stiffness = 2 / smoothTime, reach = maxSpeed * smoothTime;
        float distance = Math.Clamp(value - goal, -reach, reach), decay = MathF.Exp(-stiffness * seconds);
        float pull = (velocity + stiffness * distance) * seconds;
        velocity = (velocity - stiffness * pull) * decay;
        return value - distance + (distance + pull) * decay;
    }
}

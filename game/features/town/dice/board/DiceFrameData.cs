using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The thrown dice after one step of a throw.</summary>
/// <param name="hasCollision">One of them began to touch something in it.</param>
public readonly struct DiceFrameData(DiceGameDiceComponent[] dice, int count, bool hasCollision)
{
    public Vector3[] Pos { get; } = [.. dice.Take(count).Select(die => die.Body.Position)];
    public Quaternion[] Rot { get; } = [.. dice.Take(count).Select(die => die.Body.Rotation)];
    public bool HasCollision => hasCollision;

    /// <returns><see cref="HasCollision"/></returns>
    public bool ApplyTo(DiceGameDiceComponent[] dice, int count)
    {
        for (int i = 0; i < count; i++)
        {
            (dice[i].Body.Position, dice[i].Body.Rotation) = (Pos[i], Rot[i]);
            dice[i].Show();
        }
        return HasCollision;
    }
}

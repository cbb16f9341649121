using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A rigid cube of mass 1. Lengths are metres; x goes to the right, y up and z away from the player.</summary>
public sealed class DieBody
{
    public const float Half = DiceGameComponent.DiceSize / 2;

    // A cube resists turning equally about every axis.
    private const float InverseInertia = 6 / (4 * Half * Half);
    private const float Gravity = 9.81f, FastestSpin = 22, SpinDrag = 0.5f;
    private const float CalmSpeed = 0.01f, CalmSpin = 0.15f, SecondsToSleep = 0.1f;

    private float _calmSeconds;
    private int _touched, _touches;

    public Vector3 Position { get; set; }
    public Quaternion Rotation { get; set; } = Quaternion.Identity;
    public Vector3 Velocity { get; private set; }
    /// <summary>The axis that it turns about, as long as its radians a second.</summary>
    public Vector3 Spin { get; private set; }
    public bool IsAsleep => _calmSeconds >= SecondsToSleep;

    public void Launch(Vector3 velocity, Vector3 spin)
    {
        (Velocity, Spin) = (velocity, spin * Math.Min(1, FastestSpin / Math.Max(FastestSpin, spin.Length())));
        (_calmSeconds, _touched, _touches) = (0, 0, 0);
    }

    /// <summary>The direction of its own x, y or z.</summary>
    public Vector3 Axis(int number) => Vector3.Transform(number switch { 0 => Vector3.UnitX, 1 => Vector3.UnitY, _ => Vector3.UnitZ }, Rotation);

    /// <summary>From its middle to one of the eight corners.</summary>
    public Vector3 Corner(int number) =>
        Vector3.Transform(new Vector3((number & 1) * 2 - 1, (number & 2) - 1, (number & 4) / 2 - 1) * Half, Rotation);

    /// <summary>How far it reaches from its middle in a direction.</summary>
    public float Reach(Vector3 direction)
    {
        var own = Vector3.Abs(Vector3.Transform(direction, Quaternion.Conjugate(Rotation)));
        return Half * (own.X + own.Y + own.Z);
    }

    public Vector3 NearestTo(Vector3 point)
    {
        var own = Vector3.Transform(point - Position, Quaternion.Conjugate(Rotation));
        return Position + Vector3.Transform(Vector3.Clamp(own, new(-Half), new(Half)), Rotation);
    }

    public Vector3 VelocityAt(Vector3 arm) => Velocity + Vector3.Cross(Spin, arm);

    /// <summary>How much faster a point moves in a direction after an impulse of 1 there.</summary>
    public static float Give(Vector3 arm, Vector3 direction) => 1 + InverseInertia * Vector3.Cross(arm, direction).LengthSquared();

    public void Push(Vector3 arm, Vector3 impulse) =>
        (Velocity, Spin) = (Velocity + impulse, Spin + InverseInertia * Vector3.Cross(arm, impulse));

    /// <summary>Notes a contact of this step, and tells whether it is a new one.</summary>
    /// <param name="thing">The number of a side of the board or of another die.</param>
    public bool Touch(int thing)
    {
        _touches |= 1 << thing;
        return (_touched & 1 << thing) == 0;
    }

    public void Fall(float seconds) => Velocity -= Vector3.UnitY * (Gravity * seconds);

    public void Move(float seconds)
    {
        Position += Velocity * seconds;
        Rotation = Quaternion.Normalize(Rotation + new Quaternion(Spin * (seconds / 2), 0) * Rotation);
        Spin *= 1 - SpinDrag * seconds;
        _calmSeconds = Velocity.Length() < CalmSpeed && Spin.Length() < CalmSpin ? _calmSeconds + seconds : 0;
        (_touched, _touches) = (_touches, 0);
    }
}

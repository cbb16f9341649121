using System.Numerics;
using System.Runtime.InteropServices;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The physics of dice on the board. Each step finds where they touch the board and each other, and then corrects their speeds by impulses
/// at these points, several times over, until the contacts agree.
/// </summary>
public sealed class DiceSolver
{
    private const int Substeps = 4, Rounds = 6;
    // Nearer than this is touching. Slower impacts do not bounce, or the dice would never rest.
    private const float Margin = 0.002f, SlowestBounce = 0.4f;
    private const float DieBounce = 0.4f;

    /// <summary>The cloth, three walls that lean outwards, and at the right the chute that the dice fall onto.</summary>
    private static readonly Side[] Board =
    [
        new(Vector3.UnitY, Vector3.Zero, Bounce: 0.42f, Friction: 0.5f),
        new(new(1, 0.15f, 0), new(-0.56f, 0, 0), Bounce: 0.6f, Friction: 0),
        new(new(0, 0.2f, 1), new(0, 0, -0.25f), Bounce: 0.5f, Friction: 0),
        new(new(0, 0.2f, -1), new(0, 0, 0.25f), Bounce: 0.5f, Friction: 0),
        new(new(-1, 1.1f, 0), new(0.56f, 0, 0), Bounce: 0.35f, Friction: 0.05f)
    ];

    private readonly List<Contact> _contacts = [];
    private bool _hasCollision;

    /// <summary>Tells whether a die has begun to touch something.</summary>
    public bool Step(ReadOnlySpan<DieBody> dice, float seconds)
    {
        _hasCollision = false;
        for (int i = 0; i < Substeps; i++) Substep(dice, seconds / Substeps);
        return _hasCollision;
    }

    private void Substep(ReadOnlySpan<DieBody> dice, float seconds)
    {
        _contacts.Clear();
        for (int i = 0; i < dice.Length; i++)
        {
            dice[i].Fall(seconds);
            for (int other = 0; other < i; other++) TouchDie(dice[i], dice[other], Board.Length + other);
            for (int side = 0; side < Board.Length; side++) TouchBoard(dice[i], side, seconds);
        }
        for (int round = 0; round < Rounds; round++)
            foreach (ref var contact in CollectionsMarshal.AsSpan(_contacts)) contact.Solve();
        foreach (var die in dice) die.Move(seconds);
    }

    private void TouchBoard(DieBody die, int number, float seconds)
    {
        var side = Board[number];
        float gap = side.HeightOf(die.Position) - die.Reach(side.Normal);
        if (gap > Margin) return;
        if (gap < 0) die.Position -= side.Normal * gap;
        _hasCollision |= die.Touch(number);
        for (int corner = 0; corner < 8; corner++)
        {
            var arm = die.Corner(corner);
            float height = side.HeightOf(die.Position + arm);
            if (height > Margin) continue;
            // A corner that hovers may still come down as far as it has room.
            _contacts.Add(new(die, null, die.Position + arm, side.Normal, side.Bounce, side.Friction, -Math.Max(0, height) / seconds));
        }
    }

    /// <summary>Dice touch in one point and without friction, so that none stays on top of another.</summary>
    private void TouchDie(DieBody die, DieBody other, int number)
    {
        if (Overlap(die, other) is not var (normal, depth)) return;
        die.Position += normal * (depth / 2);
        other.Position -= normal * (depth / 2);
        _hasCollision |= die.Touch(number);
        var point = other.NearestTo(die.NearestTo((die.Position + other.Position) / 2));
        _contacts.Add(new(die, other, point, normal, DieBounce, friction: 0, leastSpeed: 0));
    }

    /// <summary>The shortest way out of another die. Two boxes are apart if they are so along one of their axes, or across two of them.</summary>
    private static (Vector3 Normal, float Depth)? Overlap(DieBody die, DieBody other)
    {
        var apart = die.Position - other.Position;
        if (apart.LengthSquared() > 12 * DieBody.Half * DieBody.Half) return null;
        (Vector3 Normal, float Depth) least = (default, float.MaxValue);
        for (int i = 0; i < 15; i++)
        {
            var axis = i < 3 ? die.Axis(i) : i < 6 ? other.Axis(i - 3) : Vector3.Cross(die.Axis(i % 3), other.Axis(i / 3 - 2));
            if (axis.LengthSquared() < 1e-4f) continue;
            axis = Vector3.Normalize(Vector3.Dot(axis, apart) < 0 ? -axis : axis);
            float depth = die.Reach(axis) + other.Reach(axis) - Vector3.Dot(axis, apart);
            if (depth <= 0) return null;
            if (depth < least.Depth) least = (axis, depth);
        }
        return least;
    }

    private readonly record struct Side(Vector3 Facing, Vector3 Point, float Bounce, float Friction)
    {
        public Vector3 Normal { get; } = Vector3.Normalize(Facing);

        public float HeightOf(Vector3 point) => Vector3.Dot(point - Point, Normal);
    }

    /// <summary>
    /// A point at which a die touches another one or the board. It remembers its impulses, so that a later round can take some back.
    /// </summary>
    private struct Contact
    {
        private readonly DieBody _die;
        private readonly DieBody? _other;
        private readonly Vector3 _arm, _otherArm, _normal;
        private readonly float _friction, _wantedSpeed;
        private float _pressure;
        private Vector3 _grip;

        public Contact(DieBody die, DieBody? other, Vector3 point, Vector3 normal, float bounce, float friction, float leastSpeed)
        {
            (_die, _other, _normal, _friction) = (die, other, normal, friction);
            (_arm, _otherArm) = (point - die.Position, point - other?.Position ?? default);
            float speed = Vector3.Dot(Velocity, normal);
            _wantedSpeed = speed < -SlowestBounce ? -bounce * speed : leastSpeed;
        }

        private readonly Vector3 Velocity => _die.VelocityAt(_arm) - (_other?.VelocityAt(_otherArm) ?? default);

        public void Solve()
        {
            float pressure = Math.Max(0, _pressure + (_wantedSpeed - Vector3.Dot(Velocity, _normal)) / Give(_normal));
            Push(_normal * (pressure - _pressure));
            _pressure = pressure;

            var slide = Velocity - _normal * Vector3.Dot(Velocity, _normal);
            if (slide.LengthSquared() < 1e-10f) return;
            var grip = _grip - slide / Give(Vector3.Normalize(slide));
            if (grip.Length() > _friction * pressure) grip *= _friction * pressure / grip.Length();
            Push(grip - _grip);
            _grip = grip;
        }

        private readonly float Give(Vector3 direction) => DieBody.Give(_arm, direction) + (_other == null ? 0 : DieBody.Give(_otherArm, direction));

        private readonly void Push(Vector3 impulse)
        {
            _die.Push(_arm, impulse);
            _other?.Push(_otherArm, -impulse);
        }
    }
}

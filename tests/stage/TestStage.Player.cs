using System.Numerics;
using VantorGames.Engine.Input;
using VantorGames.Engine.Scene;

namespace VantorGames.Tests;

/// <summary>What a player does with the mouse and the keys. Each act takes the frames that it needs.</summary>
public sealed partial class TestStage
{
    public void Click(Spot what, PointerButton button = PointerButton.Left)
    {
        var point = Reach(what);
        Do(new RawInput.Pressed(point, button));
        Do(new RawInput.Released(point, button));
    }

    /// <summary>Moves the pointer there.</summary>
    public void PointAt(Spot what) => Do(new RawInput.Moved(Pixels(what.On(this).Point)));

    public void Hold(Spot what, double seconds)
    {
        var point = Reach(what);
        Do(new RawInput.Pressed(point));
        Advance(seconds);
        Do(new RawInput.Released(point));
    }

    /// <summary>Pulls something to another place and lets it go there.</summary>
    public void Drag(Spot from, Spot to, Action? meanwhile = null)
    {
        var (start, end) = (Reach(from), Pixels(to.On(this).Point));
        Do(new RawInput.Pressed(start));
        for (int step = 1; step <= 4; step++) Do(new RawInput.Moved(Vector2.Lerp(start, end, step / 4f)));
        meanwhile?.Invoke();
        Do(new RawInput.Released(end));
    }

    /// <summary>Turns the wheel; positive notches go up.</summary>
    public void Scroll(Spot over, float notches)
    {
        Reach(over);
        Do(new RawInput.Wheel(new(0, notches)));
    }

    public void Press(Key key, KeyModifiers modifiers = KeyModifiers.None)
    {
        Do(new RawInput.KeyDown(key, modifiers));
        Do(new RawInput.KeyUp(key, modifiers));
    }

    public void Type(string text) => Do(new RawInput.Typed(text));

    /// <summary>As fingers do it: each key goes down, writes its letter and comes up. A tab and the end of a line are keys, too.</summary>
    public void WriteOn(string text)
    {
        foreach (char letter in text)
        {
            var key = letter switch { ' ' => Key.Space, '\t' => Key.Tab, '\n' => Key.Return, _ => Key.A + (char.ToLowerInvariant(letter) - 'a') };
            Loop.Input.Add(new RawInput.KeyDown(key));
            if (letter >= ' ') Loop.Input.Add(new RawInput.Typed(letter.ToString()));
            Advance(0.08);
            Do(new RawInput.KeyUp(key));
            Advance(0.05);
        }
    }

    private void Do(RawInput input)
    {
        Loop.Input.Add(input);
        Frame();
    }

    private Vector2 Pixels(Vector2 point)
    {
        var half = Loop.Scene.Root.Rect.Size / 2;
        return new Vector2(point.X + half.X, half.Y - point.Y) * Loop.PixelsPerUnit;
    }

    /// <summary>Moves the pointer there, and makes sure that it meets what it is meant for.</summary>
    private Vector2 Reach(Spot what)
    {
        var spot = what.On(this);
        var point = Pixels(spot.Point);
        Do(new RawInput.Moved(point));
        if (spot.Node is not { } node) return point;
        if (!node.ActiveInTree) throw new InvalidOperationException($"{node.Path} is hidden.");
        if (Loop.Pointer.TopAt(spot.Point) is not { } top) throw new InvalidOperationException($"A pointer goes through {node.Path}.");
        if (!IsWithin(top, node) && !IsWithin(node, top)) throw new InvalidOperationException($"{node.Path} lies under {top.Path}.");
        return point;
    }

    private static bool IsWithin(Node? node, Node other)
    {
        while (node != null && node != other) node = node.Parent;
        return node != null;
    }
}

/*
 * Draws brass along the top and bottom of a panel and hides the piece where another shown panel
 * adjoins. Shown instances share a list and a counter that rises when one appears, disappears or
 * moves. In LateFrame each compares its own place first, then checks its neighbours only if the
 * counter differs from the one it last saw.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The brass on the corners of a panel. Where panels stand on each other, it is only above the upper one and below the lower.</summary>
internal sealed class CornerPlates : Component, ILateStep
{
    private const float Height = 104, MostBetween = 44, LeastShared = 0.5f;

    private static readonly List<CornerPlates> All = [];
    private static int _changes;

    private readonly Image _head = Artwork.Frame("panel_head"), _foot = Artwork.Frame("panel_foot");
    private (Vector2 Min, Vector2 Max) _place;
    private int _seenChanges;

    public CornerPlates()
    {
        Node.AddChild(_head);
        Node.AddChild(_foot);
        (_head.Rect.AnchorMin, _head.Rect.AnchorMax, _head.Rect.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        (_foot.Rect.AnchorMin, _foot.Rect.AnchorMax, _foot.Rect.Pivot) = (new(0, 0), new(1, 0), new(0.5f, 0));
        _head.Rect.SizeDelta = _foot.Rect.SizeDelta = new(0, Height);
    }

    protected override void OnShown()
    {
        All.Add(this);
        _changes++;
    }

    protected override void OnHidden()
    {
        All.Remove(this);
        _changes++;
    }

    public void LateFrame()
    {
        var place = (Rect.LocalToWorld(Rect.Min), Rect.LocalToWorld(Rect.Max));
        // Raising the counter also makes instances that already ran look again at their next
        // LateFrame.
        if (place != _place) _changes++;
        _place = place;
        if (_seenChanges == _changes) return;
        _seenChanges = _changes;
        bool isUnder = false, isUpon = false;
        foreach (var other in All)
        {
            isUnder |= other.StandsOn(this);
            isUpon |= StandsOn(other);
        }
        (_head.Shown, _foot.Shown) = (!isUnder, !isUpon);
    }

    private bool StandsOn(CornerPlates other)
    {
        // A dialog only lies over the page.
        if (other == this || other.Node.GetAbove<CanvasOrder>() != Node.GetAbove<CanvasOrder>()) return false;
        var ((min, max), (lowerMin, lowerMax)) = (_place, other._place);
        // The gap is negative where the panels overlap, and less than 44 either way counts as
        // touching. The shared width must exceed half of the wider panel: beside a width of 800,
        // 500 in common is enough and 300 is not.
        float between = min.Y - lowerMax.Y, shared = Math.Min(max.X, lowerMax.X) - Math.Max(min.X, lowerMin.X);
        return Math.Abs(between) < MostBetween && shared > LeastShared * Math.Max(max.X - min.X, lowerMax.X - lowerMin.X);
    }
}

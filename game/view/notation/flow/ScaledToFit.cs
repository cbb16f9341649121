using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Holds something whose parts have fixed places, such as a table to play at, and draws it smaller where the room is too narrow.</summary>
public sealed class ScaledToFit(Component thing) : LayoutGroup(thing)
{
    private float Share => Math.Min(1, Rect.Width / thing.Rect.Width);

    public override void Place(Axis axis) => thing.Rect.Scale = new(Share);

    protected override LayoutWish Wish(Axis axis) =>
        !thing.Shown ? default
        : axis == Axis.Horizontal ? new(0, thing.Rect.Width, 1) : new(Share * thing.Rect.Height, Share * thing.Rect.Height, 0);
}

namespace VantorGames.Engine.Layout;

/// <summary>
/// Sets its children one after the other, from the left or from the top. Each gets the length it asks for; room that is left over
/// goes to the flexible ones, and where room is missing those that can shrink give way.
/// </summary>
public class Stack(Axis axis, params ReadOnlySpan<Node> children) : LayoutGroup(children)
{
    public Axis Axis { get; set => Change(ref field, value); } = axis;
    public float Spacing { get; set => Change(ref field, value); }
    /// <summary>Where the whole row stands when no child is flexible.</summary>
    public Align Along { get; set => Change(ref field, value); }
    /// <summary>Where each child stands across the row.</summary>
    public Align Across { get; set => Change(ref field, value); } = Align.Center;
    /// <summary>The children fill the stack across the row.</summary>
    public bool Stretch { get; set => Change(ref field, value); }

    public override void Place(Axis axis)
    {
        if (axis == Axis) PlaceAlong(axis);
        else PlaceAcross(axis);
    }

    protected override LayoutWish Wish(Axis axis)
    {
        float minimum = 0, preferred = 0;
        int count = 0;
        var children = Node.Children;
        for (int i = 0; i < children.Count; i++)
        {
            if (!LayoutWish.Counts(children[i])) continue;
            var wish = LayoutWish.Of(children[i], axis);
            count++;
            if (axis == Axis) (minimum, preferred) = (minimum + wish.Minimum, preferred + wish.Preferred);
            else (minimum, preferred) = (Math.Max(minimum, wish.Minimum), Math.Max(preferred, wish.Preferred));
        }
        float fixedRoom = Padding.Both(axis) + (axis == Axis ? Spacing * Math.Max(count - 1, 0) : 0);
        return new(minimum + fixedRoom, preferred + fixedRoom, 0);
    }

    private void PlaceAlong(Axis axis)
    {
        float flexible = 0, yielding = 0;
        var children = Node.Children;
        for (int i = 0; i < children.Count; i++)
        {
            if (!LayoutWish.Counts(children[i])) continue;
            var wish = LayoutWish.Of(children[i], axis);
            flexible += wish.Flexible;
            yielding += wish.Preferred - wish.Minimum;
        }
        float room = Rect.Size.Along(axis) - Preferred(axis), start = Padding.Before(axis);
        if (room > 0 && flexible <= 0) start += Offset(Along, room);
        for (int i = 0; i < children.Count; i++)
        {
            if (!LayoutWish.Counts(children[i])) continue;
            var wish = LayoutWish.Of(children[i], axis);
            float length = wish.Preferred;
            if (room > 0 && flexible > 0) length += room * wish.Flexible / flexible;
            if (room < 0 && yielding > 0) length += Math.Max(room, -yielding) * (wish.Preferred - wish.Minimum) / yielding;
            children[i].Rect.Put(axis, start, length);
            start += length + Spacing;
        }
    }

    private void PlaceAcross(Axis axis)
    {
        float room = Rect.Size.Along(axis) - Padding.Both(axis);
        var children = Node.Children;
        for (int i = 0; i < children.Count; i++)
        {
            if (!LayoutWish.Counts(children[i])) continue;
            var wish = LayoutWish.Of(children[i], axis);
            float length = Stretch || wish.Flexible > 0 ? room : Math.Clamp(room, wish.Minimum, wish.Preferred);
            children[i].Rect.Put(axis, Padding.Before(axis) + Offset(Across, room - length), length);
        }
    }
}

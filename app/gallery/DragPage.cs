/*
 * Builds a grid of slots between which things can be dragged. A Thing handles the drag: it stays
 * in its slot, pale, while a ghost picture follows the pointer. The Slot under the pointer handles
 * the drop and changes the parents, and so a slot holds one thing at most.
 */
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

internal static class DragPage
{
    private static readonly string[] Things = ["mushroom", "key", "egg", "hourglass", "gold"];

    public static Node Build()
    {
        var slots = new Grid { CellSize = new(164, 164), Spacing = new(16), Columns = 6 };
        // 18 slots in 6 columns make 3 rows; the first five slots get a thing and the other 13
        // begin empty.
        for (int i = 0; i < 18; i++) slots.Node.AddChild(new Slot(i < Things.Length ? new Thing(Things[i]) : null));
        return Section("Things can be moved to any slot; where one lies already, they change places.", slots);
    }

    private sealed class Slot : Selectable, IPointerDrop
    {
        public Slot(Thing? thing)
        {
            this.Lit("slot", 164, 164);
            if (thing != null) Node.AddChild(thing);
        }

        public override bool TakesFocus => false;

        public void OnDrop(PointerEvent pointer)
        {
            // Ignores drops of anything but a Thing, and a drop on the slot that it came from.
            if (pointer.Dragged?.Get<Thing>() is not { } thing || thing.Node.Parent is not { } before || before == Node) return;
            // The thing that lies here must be found and moved out before the new one comes in, or
            // the search could find the new one.
            if (Node.GetBelow<Thing>() is { } other) other.Node.SetParent(before);
            thing.Node.SetParent(Node);
        }
    }

    /// <summary>A picture of it follows the pointer; it moves itself only when a slot takes it.</summary>
    private sealed class Thing : Image, IPointerDrag
    {
        private Node? _ghost;

        public Thing(string sign) : base(Sign(sign))
        {
            TakesHits = true;
            this.Sized(100, 100);
        }

        public void OnBeginDrag(PointerEvent pointer)
        {
            _ghost = new Image(Sprite).Sized(110, 110);
            // Without this the ghost would lie under the pointer and catch the drop meant for the
            // slot.
            _ghost.Add(new Group { TakesHits = false });
            // At the root the ghost is free of the slot and the grid, so it can go anywhere in the
            // scene.
            Node.Scene!.Root.AddChild(_ghost);
            Tint = new SKColorF(1, 1, 1, 0.3f);
        }

        public void OnDrag(PointerEvent pointer) => _ghost?.Rect.WorldPosition = pointer.Position;

        public void OnEndDrag(PointerEvent pointer) => PutDown();

        /// <summary>
        /// A thing hidden in the middle of a drag must not leave its ghost behind.
        /// </summary>
        protected override void OnHidden() => PutDown();

        private void PutDown()
        {
            _ghost?.Destroy();
            Tint = SKColors.White;
        }
    }
}

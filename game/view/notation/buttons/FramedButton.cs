namespace VantorGames.HarnockAndZindle.View;

/// <summary>A button in one of the game's frames, which has a picture for each state.</summary>
public abstract class FramedButton : VantorButton, IGround
{
    // The plate is thicker below, so the middle of its face lies above the middle of the picture. A pressed one is deeper.
    private const float Thickness = 0.13f, Depth = 0.04f;

    protected FramedButton(string frame, float width, float height)
    {
        Node.Add(Artwork.Frame(frame));
        Node.AddChild(Face);
        Transition = Transition.SpriteSwap;
        Sprites = new StateSprites
        {
            Highlighted = Artwork.Part(frame + "_hover"), Pressed = Artwork.Part(frame + "_pressed"), Disabled = Artwork.Part(frame + "_disabled")
        };
        Rect.SizeDelta = new(width, height);
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>What is written or painted on the button; it goes down when it is pressed.</summary>
    protected Node Face { get; } = new() { Name = "face" };

    protected override void OnResized() => PlaceFace();

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        PlaceFace();
    }

    private void PlaceFace()
    {
        float height = Rect.Height, down = State == WidgetState.Pressed ? height * Depth : 0;
        Face.Rect.Stretch(0, down, 0, height * Thickness - down);
    }
}

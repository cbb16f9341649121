namespace VantorGames.HarnockAndZindle.View;

/// <summary>Looks like a <see cref="Tool"/>, and shows the next of its pictures with every press.</summary>
public sealed class CyclingTool : MultiSelectionButton
{
    public CyclingTool(float size, params Sprite[] options)
    {
        Node.Add(Artwork.Frame("small"));
        Transition = Transition.SpriteSwap;
        Sprites = new()
        {
            Highlighted = Artwork.Part("small_hover"), Pressed = Artwork.Part("small_pressed"), Disabled = Artwork.Part("small_disabled")
        };
        SelectionImage = new Image { PreserveAspect = true }.Fill(0.2f * size, 0.14f * size, 0.2f * size, 0.26f * size);
        Sequence = options;
        this.Sized(size, size).With(SelectionImage);
    }
}

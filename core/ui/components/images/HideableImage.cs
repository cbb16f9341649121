namespace VantorGames.Core.UI.Components;

/// <summary>An image that can stop showing itself and still be met by pointers.</summary>
public class HideableImage : Image
{
    public bool HideImage { get; set => Change(ref field, value); }

    public override void Draw(in Painter painter)
    {
        if (!HideImage) base.Draw(painter);
    }
}

/*
 * Fills the bar from left to right: each button, caption or borrowed component goes through Put,
 * which sets it at the running left edge and moves that edge on. The edge and the children of the
 * bar belong together, so ClearBottomButtons resets both.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The bar at the foot of an upright window. Every screen fills it anew.</summary>
public sealed partial class FramePanel
{
    private const float Margin = 18, Gap = 10, ButtonTop = 36, CaptionTop = 66, ButtonSize = 214, WideSize = 438;

    private float _nextLeft = Margin;

    public int BottomObjectCount => _bar.Node.Children.Count;

    /// <summary>
    /// An index outside the children gives null and no exception.
    /// </summary>
    public Node? GetBottomObject(int index) => index >= 0 && index < BottomObjectCount ? _bar.Node.Children[index] : null;

    public void ClearBottomButtons()
    {
        _bar.Node.DestroyChildren();
        // Without this the next part would start where the last row ended.
        _nextLeft = Margin;
        ShowCarving();
    }

    /// <summary>Without an action it can only be looked at.</summary>
    public Image AddBottomButton(Sprite? sprite, Action? clickAction, string labelText = "")
    {
        // The icon is what the caller gets back, not the button, so the picture can be changed
        // later.
        var icon = new Image(sprite) { PreserveAspect = true };
        var button = new PictureButton(icon, isOpen: clickAction == null) { Interactable = clickAction != null };
        if (labelText.Length > 0) button.With(new Caption("", 44) { Text = labelText }.Fill(10, ButtonSize - 76, 10, 18));
        if (clickAction != null) button.OnClick(clickAction);
        Put(button, ButtonTop, ButtonSize, ButtonSize);
        return icon;
    }

    public void AddBottomCaption(string caption, Action? clickAction, bool interactable)
    {
        if (clickAction == null)
        {
            Put(Artwork.Frame("plate").With(new Caption("", 44) { Text = caption }.Fill(32, 0, 32, 4)), CaptionTop, WideSize, 150);
            return;
        }
        var button = new WoodButton { Interactable = interactable };
        (button.Text!.Text, button.Text.Size) = (caption, 48);
        Put(button.OnClick(clickAction), CaptionTop, WideSize, 150);
    }

    /// <summary>Something of the screen itself moves into the bar.</summary>
    public void AddBottomObject(Component part, float top) => Put(part, top, part.Rect.Width, part.Rect.Height);

    private void Put(Component part, float top, float width, float height)
    {
        _bar.With(part.At(_nextLeft, top, width, height));
        // A part that comes from a screen may have been hidden there.
        part.Shown = true;
        // Three square buttons stand at 18, 242 and 466, as each takes 214 and a gap of 10.
        _nextLeft += width + Gap;
        ShowCarving();
    }
}

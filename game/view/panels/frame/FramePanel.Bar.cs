namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// The bar at the foot of an upright window, which every screen fills anew. It has room for four buttons; a switch or a caption takes two.
/// </summary>
public sealed partial class FramePanel
{
    /// <summary>The bar is measured finer than the stage: a button of 214 is 172 wide there.</summary>
    public const float ButtonSize = 214, SwitchButtonSize = 438, CaptionHeight = 150;

    private const float ButtonLeftOffset = 18, ButtonPadding = 10, ButtonTopOffset = 36, CaptionSize = 48;

    private readonly List<(Component Part, Node Home)> _borrowed = [];
    private float _nextLeft = ButtonLeftOffset;
    private AScreen? _filledBy;
    private int _clicked;

    public int BottomObjectCount => _bar.Node.Children.Count;

    public Node? GetBottomObject(int index) => index >= 0 && index < BottomObjectCount ? _bar.Node.Children[index] : null;

    public void ClearBottomButtons()
    {
        // A screen that fills the bar again after a press has still the same buttons there.
        var screen = ScreenManager.Instance?.CurrentDialog ?? ScreenManager.Instance?.CurrentScreen;
        _clicked = screen == _filledBy && GameLoop.Current.Pointer.Clicked is { } clicked && clicked.Parent == _bar.Node ? clicked.SiblingIndex : -1;
        _filledBy = screen;
        foreach (var (part, home) in _borrowed)
            if (!home.IsGone) home.AddChild(part.Hidden());
        _borrowed.Clear();
        _bar.Node.DestroyChildren();
        _nextLeft = ButtonLeftOffset;
        ShowCarving();
    }

    /// <summary>Without an action it is where the player is.</summary>
    /// <param name="interactable">False for a way that is barred for now; its drawer stays shut and its sign fades.</param>
    /// <returns>The picture of the sign.</returns>
    public Image AddBottomButton(Sprite? sprite, Action? clickAction, string labelText = "", float maxTextSize = 45, bool interactable = true)
    {
        var button = new BarDrawer(sprite, isOpen: clickAction == null) { Interactable = clickAction != null && interactable };
        if (!interactable) button.Icon!.Color = SKColors.White.WithAlpha(80);
        if (labelText.Length > 0)
        {
            button.Icon!.Fill(40, 22, 40, 70);
            button.With(button.Text = new Caption("", maxTextSize) { Text = labelText }.Fill(10, ButtonSize - 76, 10, 18));
        }
        if (clickAction != null) button.OnClick(clickAction);
        else foreach (var place in _bar.Node.Children) place.Get<DualButton>()?.HasRim = false;
        Put(button.Sized(ButtonSize, ButtonSize));
        return button.Icon!;
    }

    public DualButton AddBottomSwitch(Sprite? left, Sprite? right, DualButton.Side activeSide, Action? leftClickAction, Action? rightClickAction) =>
        Put(new DualButton(left, right, activeSide) { ClickLeftSideAction = leftClickAction, ClickRightSideAction = rightClickAction }
            .Sized(SwitchButtonSize, ButtonSize));

    /// <summary>Without an action it is a plate that only tells something.</summary>
    /// <returns>The words, for those who change them.</returns>
    public LocaText AddBottomCaption(string caption, Action? clickAction, bool interactable = true)
    {
        if (clickAction == null)
        {
            var words = new Caption("", CaptionSize) { Text = caption };
            Put(Artwork.Frame("plate").With(words.Fill(32, 0, 32, 4)).Sized(SwitchButtonSize, CaptionHeight));
            return words;
        }
        var button = new WoodButton { Interactable = interactable }.OnClick(clickAction);
        AddBottomObject(button, SwitchButtonSize);
        button.Text!.Text = caption;
        return button.Text;
    }

    /// <summary>Something of the screen moves into the bar and works on there. When the bar is cleared it goes home, hidden.</summary>
    public void AddBottomObject(Component part)
    {
        if (part.Node.Parent is { } home) _borrowed.Add((part, home));
        Put(part);
    }

    /// <summary>A button of the screen, in the size of a caption.</summary>
    public void AddBottomObject(WordButton button, float width)
    {
        (button.Text!.Size, button.IsTall) = (CaptionSize, true);
        AddBottomObject(button.Sized(width, CaptionHeight));
    }

    /// <summary>Whatever is lower than a button stands at the height of its middle.</summary>
    private T Put<T>(T part) where T : Component
    {
        _bar.With(part.At(_nextLeft, ButtonTopOffset + (ButtonSize - part.Rect.Height) / 2));
        part.Shown = true;
        if (part.Node.SiblingIndex == _clicked) GameLoop.Current.Pointer.Clicked = part.Node;
        _nextLeft += part.Rect.Width + ButtonPadding;
        ShowCarving();
        return part;
    }

    private void ShowCarving() => _carving.Shown = _nextLeft == ButtonLeftOffset && _bar.Node.ActiveSelf;
}

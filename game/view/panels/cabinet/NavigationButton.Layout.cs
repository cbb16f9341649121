/*
 * Builds a drawer and draws its two kinds of change: Arrange follows the openness of the cabinet,
 * ShowState the widget state and Highlighted. Sign and name hang on _face, which moves when the
 * drawer is pressed, while the wood sits on the drawer's own node and stays. Click, enter and exit
 * all leave through ClickAction, told apart by their mode.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class NavigationButton : IInCabinet
{
    private const float SignSize = 84, FoldedSignSize = 58, Down = 4, DisabledAlpha = 0.5f;

    private static readonly SKColorF InShadow = new(0.8f, 0.8f, 0.8f);

    private readonly Image _wood = Artwork.Frame("drawer"), _rim = Artwork.Frame("focus");
    private readonly Node _face = new() { Name = "face" };
    private readonly Icon _sign;
    private readonly NameTag _name;
    private readonly Group _nameGroup = new();

    public NavigationButton(NavigationSection section, Sign sign, string textID)
    {
        (NavigationSection, _textID, Transition) = (section, textID, Transition.None);
        (_sign, _name) = (new Icon(sign, SignSize), new NameTag(textID));
        // Sits on the tag's own node, so that Arrange fades paper, liquid and text together.
        _name.Node.Add(_nameGroup);
        _face.AddChild(_sign);
        _face.AddChild(_name);
        _face.Rect.Stretch();
        Node.Add(_wood);
        this.With(_face, _rim.Fill(2).Hidden(), Hint);
        Clicked.Bind(() => ClickAction.Raise(InteractionMode.Clicked));
        OnEnterAction = () => ClickAction.Raise(InteractionMode.Enter);
        OnExitAction = () => ClickAction.Raise(InteractionMode.Exit);
    }

    /// <summary>How many things wait there.</summary>
    public NumberedNotificationHint Hint { get; } = new();

    public void Arrange(in CabinetSpace space)
    {
        float open = space.Openness;
        // Halfway open the sign measures 71, between 58 and 84, and is 9.5 off the middle.
        _sign.Rect.SizeDelta = new(float.Lerp(FoldedSignSize, SignSize, open));
        _sign.Rect.Position = new(0, 19 * open);
        (_name.Rect.AnchorMin, _name.Rect.AnchorMax, _name.Rect.Pivot) = (Vector2.Zero, Vector2.UnitX, new(0.5f, 0));
        (_name.Rect.SizeDelta, _name.Rect.Position) = (new(-28, 50), new(0, 6));
        space.Fade(_nameGroup);
        Hint.Rect.AnchorMin = Hint.Rect.AnchorMax = Vector2.One;
        Hint.Rect.Position = Vector2.Lerp(new(-14, -20), new(-32, -30), open);
    }

    private void ShowState(WidgetState state)
    {
        bool isDisabled = state == WidgetState.Disabled, isPressed = state == WidgetState.Pressed;
        // The first case that holds wins. A disabled drawer looks disabled even where the player
        // is, and an open one keeps its picture under the pointer, so that a press on it shows
        // only in the tint and the moved face.
        _wood.Sprite = Artwork.Part(
            isDisabled ? "drawer_disabled"
            : Highlighted ? "drawer_open"
            : isPressed || state == WidgetState.Highlighted ? "drawer_hover"
            : "drawer");
        _wood.Tint = isPressed ? InShadow : SKColors.White;
        _sign.Tint = new(1, 1, 1, isDisabled ? DisabledAlpha : 1);
        (_name.IsBright, _name.IsDisabled) = (Highlighted, isDisabled);
        // Opposite insets push the face by 4 without changing its height; any other state puts it
        // back.
        _face.Rect.Stretch(0, isPressed ? Down : 0, 0, isPressed ? -Down : 0);
    }
}

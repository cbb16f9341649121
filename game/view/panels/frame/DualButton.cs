using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Two places that lie next door to each other, in one hollow. The half that the pointer is let go on counts.</summary>
public sealed class DualButton : VantorButton
{
    private const float ActiveAlpha = 0.3f, HalfWidth = 214;

    private readonly Image _leftFront, _rightFront;
    private bool _isOnLeft;

    public enum Side { None, Left, Right }

    public DualButton(Sprite? left, Sprite? right, Side activeSide)
    {
        (_leftFront, _rightFront) = (BarDrawer.Front(activeSide == Side.Left), BarDrawer.Front(activeSide == Side.Right));
        (LeftIcon, RightIcon) = (IconOf(left, isBright: activeSide == Side.Right), IconOf(right, isBright: activeSide == Side.Left));
        (Transition, NoChildDisabledState) = (Transition.None, true);
        this.With(Artwork.Frame("tray").Fill(),
            _leftFront.Fill(10, 10, HalfWidth + 6, 10).With(LeftIcon), _rightFront.Fill(HalfWidth + 6, 10, 10, 10).With(RightIcon));
        Clicked.Bind(() => (_isOnLeft ? ClickLeftSideAction : ClickRightSideAction)?.Invoke());
    }

    public Image LeftIcon { get; }
    public Image RightIcon { get; }
    public Action? ClickLeftSideAction { get; init; }
    public Action? ClickRightSideAction { get; init; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        (IsOnLeft(pointer) ? _leftFront : _rightFront).OverrideSprite = Artwork.Part("drawer_hover");
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        _isOnLeft = IsOnLeft(pointer);
        _leftFront.OverrideSprite = _rightFront.OverrideSprite = null;
    }

    private bool IsOnLeft(PointerEvent pointer) => pointer.Position.X <= Rect.WorldCenter.X;

    private static Image IconOf(Sprite? sign, bool isBright) =>
        new Image(sign ?? SpriteProvider.DefaultSprite) { PreserveAspect = true, Tint = new(1, 1, 1, isBright ? 1 : ActiveAlpha) }.Fill(30);
}

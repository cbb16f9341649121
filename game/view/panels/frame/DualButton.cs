using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// Two places that lie next door to each other, in one hollow. The drawer that the player is in stands open, and the half that the
/// pointer is let go on counts.
/// </summary>
public sealed class DualButton : VantorButton, ILateStep
{
    private const float HalfWidth = 214;

    private readonly Image _leftFront, _rightFront, _rim = BarDrawer.NewRim();
    private bool _isOnLeft;

    public enum Side { None, Left, Right }

    public DualButton(Sprite? left, Sprite? right, Side activeSide)
    {
        (_leftFront, _rightFront) = (BarDrawer.Front(activeSide == Side.Left), BarDrawer.Front(activeSide == Side.Right));
        if (activeSide != Side.None) (activeSide == Side.Left ? _leftFront : _rightFront).With(_rim);
        (LeftIcon, RightIcon) = (IconOf(left), IconOf(right));
        (Transition, NoChildDisabledState) = (Transition.None, true);
        this.With(new DyedWood("tray").Fill(),
            _leftFront.Fill(10, 10, HalfWidth + 6, 10).With(LeftIcon), _rightFront.Fill(HalfWidth + 6, 10, 10, 10).With(RightIcon));
        Clicked.Bind(() => (_isOnLeft ? ClickLeftSideAction : ClickRightSideAction)?.Invoke());
    }

    public Image LeftIcon { get; }
    public Image RightIcon { get; }
    /// <summary>Without its rim the open drawer is only the way to where the player is.</summary>
    public bool HasRim { set => _rim.Shown = value; }
    public Action? ClickLeftSideAction { get; init; }
    public Action? ClickRightSideAction { get; init; }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        _isOnLeft = IsOnLeft(pointer.Position);
    }

    /// <summary>A half lights up under a finger that presses it, and under a mouse that does not.</summary>
    public void LateFrame()
    {
        var light = State == (DeviceInfo.IsMobile ? WidgetState.Pressed : WidgetState.Highlighted) ? Artwork.Part("drawer_hover") : null;
        bool isOnLeft = IsOnLeft(GameLoop.Current.Pointer.Position);
        (_leftFront.OverrideSprite, _rightFront.OverrideSprite) = (isOnLeft ? light : null, isOnLeft ? null : light);
    }

    private bool IsOnLeft(System.Numerics.Vector2 point) => point.X <= Rect.WorldCenter.X;

    private static Image IconOf(Sprite? sign) => new Image(sign ?? SpriteProvider.DefaultSprite) { PreserveAspect = true }.Fill(30);
}

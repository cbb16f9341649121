using VantorGames.Core.UI.Screens;

namespace VantorGames.Core.UI;

/// <summary>Where a screen sits: alone, beside another one, or inside it.</summary>
public abstract partial class AScreen
{
    private ScreenPosition _position;

    public virtual bool ScaleUpInPortraitMode => false;
    public virtual Vector2 ScaleUpInPortraitModeTo => new(1000, 1400);
    public virtual Vector2 ScaleUpPortraitFactor => new(PortraitScaleFactor);
    public virtual Vector2 ScaleUpPortraitOffset => Vector2.Zero;
    /// <summary>How far the screen is pushed aside in an upright window, so that what matters is in it.</summary>
    public virtual float PortraitShift => 0;
    /// <summary>Where panes inside this screen go.</summary>
    public virtual Node? InnerContentRect => null;

    public ScreenPosition Position
    {
        get => _position;
        set
        {
            if (value == ScreenPosition.Inner && ScreenHelper.GetParentScreen(this)?.InnerContentRect is { } inner) Node.SetParent(inner);
            if (ScreenManager.IsPortrait) PlaceInPortrait(value);
            else if (value != _position) PlaceInLandscape(value);
        }
    }

    /// <summary>Runs once, after the layout is built.</summary>
    protected virtual void LayOutUpright(Node stage) { }

    private void PlaceInPortrait(ScreenPosition position)
    {
        var size = ScaleUpInPortraitMode ? ScaleUpInPortraitModeTo : ScreenManager.ScreenContainer.Rect.Size;
        if (Rect.Size != size) Rect.Size = size;
        if (!ScaleUpInPortraitMode && position != ScreenPosition.Inner) Rect.Position = new(PortraitShift, 0);
        if (ScaleUpInPortraitMode && Rect.Scale.X != PortraitScaleFactor)
        {
            Rect.Scale = ScaleUpPortraitFactor;
            Rect.Position = ScaleUpPortraitOffset;
        }
        _position = position == ScreenPosition.Inner ? ScreenPosition.Inner : ScreenPosition.Default;
    }

    private void PlaceInLandscape(ScreenPosition position)
    {
        _position = position;
        Rect.Position = position switch
        {
            ScreenPosition.Right => new(ScreenManager.PaneDistance, Rect.Position.Y),
            ScreenPosition.Inner => Vector2.Zero,
            _ => new(0, Rect.Position.Y)
        };
    }
}

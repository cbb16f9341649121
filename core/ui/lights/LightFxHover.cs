/*
 * Passes pointer events on to a shared LightFxController, which has room for one hovered and one
 * permanent light, so several of these replace each other's choice and clear only their own.
 */
using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Components;

/// <summary>Lets a light shine while the pointer is on its object.</summary>
public sealed class LightFxHover(LightFxController lights, Image light) : Component, IPointerOver, IPointerClick
{
    public bool IsActive { get; set; } = true;

    public bool AlwaysOn
    {
        get;
        set
        {
            field = value;
            if (value) lights.PermanentImage = light;
            else if (lights.PermanentImage == light) lights.PermanentImage = null;
        }
    }

    /// <summary>
    /// IsActive is not asked here, so a direct call works even when entering does nothing.
    /// </summary>
    public void Show()
    {
        if (!AlwaysOn) lights.HoveredImage = light;
    }

    public void Hide()
    {
        if (lights.HoveredImage == light) lights.HoveredImage = null;
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (IsActive) Show();
    }

    public void OnPointerExit(PointerEvent pointer) => Hide();
    public void OnPointerClick(PointerEvent pointer) => Hide();

    protected override void OnCreated() => lights.AddImage(light);
}

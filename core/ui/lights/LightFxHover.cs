using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Components;

/// <summary>Lights up while the pointer is on it.</summary>
public sealed class LightFxHover(LightFxController lights, Image light) : Component, IHitArea, IPointerOver, IPointerClick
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

    public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);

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

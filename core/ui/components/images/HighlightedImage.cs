using VantorGames.Engine.Input;

namespace VantorGames.Core.UI.Components;

/// <summary>Lights up under the pointer.</summary>
public class HighlightedImage : HideableImage, IPointerOver, IPointerClick
{
    private const float HighlightBrightness = 1.4f;

    public HighlightedImage() => TakesHits = true;

    public bool Highlighted
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            MarkMaterial();
        }
    }

    /// <summary>Stays as it is under the pointer, unless it is coloured.</summary>
    public bool DisableHighlighting { get; set; }
    public bool DisableOnClick { get; set; } = true;

    /// <summary>What it is drawn with while it is highlighted; without one it gets brighter.</summary>
    public Material? HighlightMaterial { get; set; }

    /// <summary>What it is drawn with while it is not highlighted.</summary>
    public Material? NormalMaterial
    {
        get;
        set
        {
            field = value;
            CursorManager.SetDefault();
            Highlighted = false;
            MarkMaterial();
        }
    }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        if (HideImage) return;
        if (!DisableHighlighting) CursorManager.SetHand();
        Highlighted = true;
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        CursorManager.SetDefault();
        Highlighted = false;
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (DisableOnClick) Highlighted = false;
    }

    protected override void OnHidden() => Highlighted = false;

    protected override Material GetModifiedMaterial(Material baseMaterial)
    {
        if (!Highlighted || DisableHighlighting && Color == SKColors.White) return NormalMaterial ?? baseMaterial;
        return HighlightMaterial ??= (baseMaterial.Has("_Val") ? baseMaterial.Copy() : new Material("highlight", Effects.Hsv)).Set("_Val",
            HighlightBrightness);
    }
}

using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Components;

/// <summary>Keeps another object as large as this one, with room round it. Only the gallery uses it.</summary>
public sealed class ContentSizeFitterHelper(LayoutRect targetParent) : Component
{
    public bool MaintainParentSize { get; set; } = true;
    public Vector2 ParentSizeOffset { get; set; }
    /// <summary>While this one is smaller in both directions, the other keeps its size.</summary>
    public Vector2 MinSizeToStartMaintain { get; set; }

    protected override void OnResized()
    {
        if (!MaintainParentSize) return;
        if (Rect.Width >= MinSizeToStartMaintain.X || Rect.Height >= MinSizeToStartMaintain.Y) targetParent.Size = Rect.Size + ParentSizeOffset;
    }
}

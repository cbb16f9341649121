namespace VantorGames.HarnockAndZindle.View;

/// <summary>A tab of an <see cref="AccordionMenu"/>, with an icon.</summary>
public sealed class AccordionTab : AAccordionTab
{
    public AccordionTab() : base(titleLeft: 96)
    {
        this.With(Icon.At(24, 12, 56, 56));
        // It points down, and up when it is mirrored.
        Arrow.Rect.Turn = -90;
    }

    public Image Icon { get; } = new() { PreserveAspect = true };

    /// <summary>At every step of its way to another height.</summary>
    public event Action<AccordionTab>? OnSizeChange;

    protected override void ShowState()
    {
        Arrow.Sprite = IsExpanded ? IconProvider.ClassArrowBlue : IconProvider.ClassArrow;
        Arrow.IsMirrored = IsExpanded;
        Background.Sprite = Artwork.Part(IsExpanded ? "drawer_open" : "drawer");
    }

    protected override void OnHeightChanged() => OnSizeChange?.Invoke(this);
}

/// <summary>A tab without a menu: the layout of its parent makes room for it. Only the gallery uses it.</summary>
public sealed class AccordionTabV2() : AAccordionTab(titleLeft: 28)
{
    protected override void ShowState() => Arrow.Rect.Turn = IsExpanded ? -90 : 0;

    protected override void OnHeightChanged() => Node.Parent?.Rect.MarkLayout();
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tray at the foot of a floor's card: what the floor holds, or once it is finished the gem that it has given.</summary>
internal sealed class AreaInfo : Component
{
    private readonly SideBySide _items = new(), _completed = new();

    public AreaInfo(Action onGemsOfFateClicked)
    {
        GemOfFate.Sized(80, 80).With(new Hotspot().OnClick(onGemsOfFateClicked).Fill().Tip("gof_overview_tooltip"));
        _completed.With(GemOfFate, new Label("dot_floor_completed") { Role = Role.Good }).Apart(Gap.Row);
        this.With(new Tray(_items.With(Merchants, Debuff).Apart(Gap.Section).Fill(), _completed.Fill()).Fill());
    }

    public GemOfFate GemOfFate { get; } = new();
    public AreaItem Merchants { get; } = new();
    public AreaItem Debuff { get; } = new();
    public bool IsCompleted { set => (_completed.Shown, _items.Shown) = (value, !value); }
}

/// <summary>Something that a floor holds, with a count where there are several.</summary>
internal sealed class AreaItem : Line
{
    private readonly Caption _amount = new();
    private readonly ToolTip _tooltip = new() { UseText = true };

    public AreaItem() => this.With(Icon.Wide(76).High(76), _amount.Hidden()).Node.Add(_tooltip);

    public Image Icon { get; } = new();

    public void Show(Sprite? icon, string tooltip) => (Icon.Sprite, _tooltip.ToolTipTextID) = (icon, tooltip);

    public void SetAmount(int amount, int total) => (_amount.Text, _amount.Shown) = ($"{amount}/{total}", true);
}

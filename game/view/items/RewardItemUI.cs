namespace VantorGames.HarnockAndZindle.View;

/// <summary>An item that was won: its picture with socket and rune, how many there are, and its tooltip.</summary>
public sealed class RewardItemUI : Component
{
    private const int StackedPotion = 22;

    private readonly ToolTip _itemToolTip = new() { Enabled = false };
    private readonly Caption _itemAmountText = new Caption("", 30).ToRight();
    private ItemView? _picture;

    public RewardItemUI(float size)
    {
        Node.Add(new Image { Color = SKColors.Transparent, TakesHits = true });
        Node.Add(_itemToolTip);
        this.With(_itemAmountText).Hidden();
        Size = size;
    }

    /// <summary>Of the next item.</summary>
    public float Size
    {
        get;
        set
        {
            field = value;
            this.Sized(value, value);
            _itemAmountText.At(12, value - 56, value - 28, 40);
        }
    }

    public SlotFrame? Frame => _picture?.Frame;
    public Sprite? Picture => Frame?.Picture.Sprite;

    /// <summary>Its tooltip stands so far from its middle, where there is room for that, and does not follow the pointer.</summary>
    public RewardItemUI ExplainedAside(float distance)
    {
        if (ScreenManager.IsLandscape) (_itemToolTip.DynamicMode, _itemToolTip.Offset) = (false, new(-distance, 0));
        return this;
    }

    /// <summary>Tells whether there is anything to show; otherwise it hides.</summary>
    public bool SetItem(GameModel model, [NotNullWhen(true)] Item? item)
    {
        _picture?.Node.Destroy();
        _picture = null;
        Node.SetActive(item is { Type: not ItemType.None });
        if (item is not { Type: not ItemType.None }) return false;
        _picture = new ItemView(item, Size).At(0, 0);
        Node.AddChild(_picture).ToBack();
        long amount = item.IsFruit || item is { Type: ItemType.Potion, Index: StackedPotion } ? item.AttributeValues[0] : 0;
        _itemAmountText.Text = amount > 1 ? $"{amount.ToNumberString()}x" : "";
        ItemToolTipHelper.SetItemToolTip(_itemToolTip, model, item, compare: !ScreenManager.IsPortrait,
            forceShowBlacksmithValues: Restrictions.BlacksmithUnlocked(model));
        return true;
    }
}

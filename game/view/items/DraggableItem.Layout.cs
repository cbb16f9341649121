namespace VantorGames.HarnockAndZindle.View;

public partial class DraggableItem
{
    private const float MarkShare = 0.32f;

    private readonly SlotFrame _frame;
    private readonly Image _socket = new Image(Artwork.Part("socket")).Hidden(), _gem = new Image { PreserveAspect = true }.Hidden(),
        _rune = new Image { PreserveAspect = true }.Hidden();
    private readonly VantorButton _upgrade = new VantorButton().Hidden();

    public Image Image => _frame.Picture;

    /// <param name="frame">Shows the thing.</param>
    public DraggableItem(SlotFrame frame, float size)
    {
        _frame = frame;
        Transition = Transition.None;
        float mark = size * MarkShare;
        this.With(_socket.At(size - mark - 4, size - mark - 4, mark, mark), _gem.At(size - mark - 4, size - mark - 4, mark, mark),
            _rune.At(4, size - mark - 4, mark, mark),
            _upgrade.At(2, 2, mark, mark).OnClick(OnUpgradeClicked));
        _upgrade.Node.Add(new Image(Artwork.Of(Sign.Hammer)) { PreserveAspect = true });
        // Upright it only marks the thing: it is too small for a finger.
        _upgrade.Node.Add(new Group { TakesHits = ScreenManager.IsLandscape });
        ToolTip = Node.Add(new ToolTip { DynamicMode = false, Offset = new(0, -size / 2 - 12), Enabled = false, AutoBreakInPortrait = false });
    }

    /// <summary>The thing as it lies in its place.</summary>
    private void Show()
    {
        _frame.IsFilled = Item != null;
        _frame.Rarity = Rarity.Of(Item);
        _frame.IsBetter = false;
        ShowMarks(Item != null);
        if (Item == null) return;
        ItemSprites.LoadItem(_frame.Picture, Item.Identifier);
        if (Item.HasGem) ItemSprites.LoadGem(_gem, Item.Socket);
        if (Item.HasRune) SpriteProvider.SetRuneSprite(_rune, (RuneAttributeType)Item.AttributeTypes[2]);
    }

    private void ShowMarks(bool isShown)
    {
        _socket.Shown = isShown && Item is { HasSocket: true };
        _gem.Shown = isShown && Item is { HasGem: true };
        _rune.Shown = isShown && Item is { HasRune: true };
        _upgrade.Shown = isShown && Item != null && CanBeUpgraded(Item);
    }

    /// <summary>The blacksmith could improve it, and the player could pay him.</summary>
    private static bool CanBeUpgraded(Item item) => Model.Blacksmith.CanPerformAction(item, BlacksmithAction.AttributeUpgrade)
        && Model.Ressources.CanAffordAttributeUpgrade(item) && ItemHelper.IsOwnedByPlayer(item, Model, checkCompanions: true);

    private void OnUpgradeClicked() => ItemActionHelper.OpenBlacksmith(Item!, Area, SlotNumber, DragDropArea.BlacksmithUpgradeItem);
}

namespace VantorGames.HarnockAndZindle.View;

public partial class DraggableItem
{
    private const float MarkShare = 0.32f, HammerShare = 0.24f, RimShare = 0.09f, AboveFinger = 110;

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
            _upgrade.At(size * RimShare, size * RimShare, size * HammerShare, size * HammerShare).OnClick(OnUpgradeClicked));
        _upgrade.Node.Add(new Image(Artwork.Of(Sign.Hammer)) { PreserveAspect = true });
        // Upright it only marks the thing: it is too small for a finger.
        _upgrade.Node.Add(new Group { TakesHits = ScreenManager.IsLandscape });
        ToolTip = Node.Add(new ToolTip { DynamicMode = false, Enabled = false, AutoBreakInPortrait = false });
        PlaceToolTip(new(0, -size / 2 - 12));
    }

    /// <summary>Upright it stands above the thing, whatever is asked for: the hand covers all below.</summary>
    public void PlaceToolTip(System.Numerics.Vector2 offset) => ToolTip.Offset = ScreenManager.IsPortrait ? new(0, AboveFinger) : offset;
}

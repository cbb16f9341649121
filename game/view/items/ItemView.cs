/*
 * Builds an item's picture from a frame with socket, gem and rune images laid on it. Construction
 * ends in the empty state, SetItem fills it and ResetItem empties it again. SetItem leaves the
 * tooltip alone, so Describe must be called for each new item that needs one.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>An item in its frame with socket, gem and rune, only to be looked at.</summary>
public sealed class ItemView : Component
{
    private const float MarkShare = 0.32f, MarkInset = 4, LargestUsual = 240;

    private readonly float _size;

    /// <param name="empty">The sign that stands here without an item.</param>
    public ItemView(float size, Sign? empty = null)
    {
        (_size, Frame) = (size, new SlotFrame(size, empty));
        // With size 100 a mark is 32 wide and far is 64, which leaves the inset of 4 at the far
        // edges.
        float mark = size * MarkShare, far = size - mark - MarkInset;
        this.Sized(size, size).With(Frame, SocketImage.At(far, far, mark, mark), GemImage.At(far, far, mark, mark),
            RuneImage.At(MarkInset, far, mark, mark));
        ResetItem();
    }

    public ItemView(Item item, float size) : this(size) => SetItem(item);

    public SlotFrame Frame { get; }
    public Image SocketImage { get; } = new(Artwork.Part("socket"));
    public Image GemImage { get; } = new() { PreserveAspect = true };
    public Image RuneImage { get; } = new() { PreserveAspect = true };

    public void SetItem(Item item)
    {
        (Frame.IsFilled, Frame.Rarity) = (true, Rarity.Of(item));
        // A size of exactly 240 still takes the usual picture.
        if (_size > LargestUsual) Frame.Thing = ItemSprites.Large(item.Identifier, (int)_size);
        else ItemSprites.LoadItem(Frame.Picture, item.Identifier);
        (SocketImage.Shown, GemImage.Shown, RuneImage.Shown) = (item.HasSocket, item.HasGem, item.HasRune);
        if (item.HasGem) SpriteProvider.SetGemSprite(GemImage, item.Socket);
        // The third attribute type is read as the rune only when HasRune is true, so the check
        // comes first.
        if (item.HasRune) SpriteProvider.SetRuneSprite(RuneImage, (RuneAttributeType)item.AttributeTypes[2]);
    }

    public void ResetItem()
    {
        (Frame.IsFilled, Frame.Rarity) = (false, Rarity.Plain);
        SocketImage.Shown = GemImage.Shown = RuneImage.Shown = false;
        // Switches off a tooltip that exists; none is created here.
        Node.Get<ToolTip>()?.Enabled = false;
    }

    /// <summary>Gives it the item's tooltip, without a comparison.</summary>
    public void Describe(Item item, Class equippedClass = Class.None, bool showPrice = false) => ItemToolTipHelper.SetItemToolTip(
        Node.GetOrAdd<ToolTip>(), GameModelManager.CurrentGameModel, item, equippedClass, showPrice, compare: false);
}

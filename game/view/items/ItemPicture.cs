/*
 * Lays an item's picture, socket, gem and rune over one another as children of fixed size, once,
 * in the constructor; later changes to the item do not show.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>An item in its frame with socket, gem and rune, only to be looked at.</summary>
public sealed class ItemPicture : Component
{
    private const float MarkShare = 0.32f, MarkInset = 4, LargestUsual = 240;

    public ItemPicture(Item item, float size)
    {
        Frame = new SlotFrame(size) { IsFilled = true, Rarity = Rarity.Of(item) };
        // For size 100 a mark measures 32 and far is 100 - 32 - 4 = 64. Gem and socket share the
        // lower right corner, so the socket must be added first; the rune sits lower left.
        float mark = size * MarkShare, far = size - mark - MarkInset;
        this.Sized(size, size).With(Frame);
        if (size > LargestUsual) Frame.Thing = ItemSprites.Large(item.Identifier, (int)size);
        else ItemSprites.LoadItem(Frame.Picture, item.Identifier);
        if (item.HasSocket) Mark(far).Sprite = Artwork.Part("socket");
        if (item.HasGem) ItemSprites.LoadGem(Mark(far), item.Socket);
        if (item.HasRune) SpriteProvider.SetRuneSprite(Mark(MarkInset), (RuneAttributeType)item.AttributeTypes[2]);

        Image Mark(float left)
        {
            var image = new Image { PreserveAspect = true }.At(left, far, mark, mark);
            this.With(image);
            return image;
        }
    }

    public SlotFrame Frame { get; }
}

/*
 * Holds two small message parts: a witch's scroll, with the conversion that merges sent scrolls
 * into stored ones, and a pending reward item with its slot.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>A scroll of the witch.</summary>
public sealed class itemcookedDataType : AComplexDataType
{
    /// <summary>
    /// Gives zeros for slots that had no scroll before.
    /// </summary>
    private static readonly Scroll NoScroll = new(0, 0, 0);

    [MessageOrder(0, 3, 1)] public long? scrollindex { get; set; }
    [MessageOrder(4, 7, 1)] public long? scrollpicindex { get; set; }
    [MessageOrder(8, 11, 1)] public long? cookdate { get; set; }

    public static Scroll[] FromDataType(itemcookedDataType?[]? sent, Scroll[] oldScrolls)
    {
        if (sent == null) return oldScrolls;
        var scrolls = new Scroll[sent.Length];
        for (int i = 0; i < scrolls.Length; i++)
        {
            var old = oldScrolls.ElementAtOrDefault(i) ?? NoScroll;
            // The remainder of null is null, so an index that was not sent still falls through to
            // the old one. One that was sent loses its multiples of OfClass.
            scrolls[i] = new Scroll(
                sent[i]?.scrollindex % ItemPictures.OfClass ?? old.Index,
                sent[i]?.scrollpicindex % ItemPictures.OfClass ?? old.PicIndex,
                sent[i]?.cookdate ?? old.CookDate);
        }
        return scrolls;
    }
}

/// <summary>An item that waits in a slot of the reward screen.</summary>
public sealed class pendingItemType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? slot { get; set; }
    /// <summary>
    /// Positions 4 to 51 are the 48 that an itemDataType spans.
    /// </summary>
    [MessageOrder(4, 51, 1)] public itemDataType? item { get; set; }
}

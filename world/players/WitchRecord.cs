namespace VantorGames.World.Players;

/// <summary>The cauldron of the witch.</summary>
internal sealed class WitchRecord(long[] numbers) : Record<witchdataDataType>(numbers)
{
    public long Exp { get => Get(); set => Set(value); }
    public long ExpNext { get => Get(); set => Set(value); }
    public ItemType TodayItem { get => (ItemType)Get("todayitemtyp"); set => Set((long)value, "todayitemtyp"); }
    public long LastDay { get => Get("lastdayitemreroll"); set => Set(value, "lastdayitemreroll"); }
    /// <summary>0 while she gathers, 1 while she cooks, and -1 when she has nothing left to cook.</summary>
    public long Status { get => Get(); set => Set(value); }
    public long DoneTime { get => Get("cookingcompletedate"); set => Set(value, "cookingcompletedate"); }
    public long CookedCount { get => Get("itemcookedcount"); set => Set(value, "itemcookedcount"); }
    public ScrollRecord Scroll(int number) => Inner(number, static (numbers, first) => new ScrollRecord(numbers, first), "itemscooked");
}

internal sealed class ScrollRecord(long[] numbers, int first) : Record<itemcookedDataType>(numbers, first)
{
    public long ScrollIndex { get => Get(); set => Set(value); }
    /// <summary>Its tens are the type of item that it enchants.</summary>
    public long ScrollPicIndex { get => Get(); set => Set(value); }
    /// <summary>0 until it is cooked.</summary>
    public long CookDate { get => Get(); set => Set(value); }
}

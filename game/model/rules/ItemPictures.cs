namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The numbers of pictures tell what a thing is worth, and of some types also which thing it is.</summary>
public static class ItemPictures
{
    /// <summary>The pictures of a calling begin at a multiple of it.</summary>
    public const int OfClass = 1000;
    public const int FirstEpic = 50, Epics = 19;
    public const int FirstLegendary = 100;
    /// <summary>Of five, in the order of the elements.</summary>
    public const int FirstFruit = 31;
    public const int LifePotion = 16;
    /// <summary>The tens of a gem tell how large it is, and the ones what it raises.</summary>
    public const int OfGemSize = 10;
    public const int ToiletKey = 20;
    /// <summary>Goods that are shown as things. They count as potions.</summary>
    public const int Wood = 17, Stone = 18, Souls = 19, Arcane = 20, Metal = 21, LuckyCoins = 22;
    /// <summary>The larger ones that are sold hold more than one.</summary>
    public static int HourglassesIn(long picture) => picture switch { 2 => 10, 5 => 100, _ => 1 };
    /// <summary>Of those that open doors in the legendary dungeon.</summary>
    public const int RunKey = 9;
}

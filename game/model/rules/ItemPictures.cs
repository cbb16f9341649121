namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The numbers of pictures tell what a thing is worth, and of some types also which thing it is.</summary>
public static class ItemPictures
{
    /// <summary>The pictures of a calling begin at a multiple of it.</summary>
    public const int OfClass = 1000;
    public const int FirstEpic = 50;
    public const int FirstLegendary = 100;
    /// <summary>Of five, in the order of the elements.</summary>
    public const int FirstFruit = 31;
    public const int LifePotion = 16;
    /// <summary>Of those that open doors in the legendary dungeon.</summary>
    public const int RunKey = 9;
}

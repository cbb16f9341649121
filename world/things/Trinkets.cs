namespace VantorGames.World.Players;

/// <summary>Things that are not worn but used up.</summary>
internal static class Trinkets
{
    private const int GemKinds = 7, LegendaryKind = 6;
    private const int Sizes = 3;
    public const int PotionKinds = 5;
    private const int LastsHours = 72;

    // What each size of potion adds, in percent.
    public static readonly int[] Powers = [10, 15, 25];

    /// <summary>The ones of its picture tell what it raises, and the tens how large it is.</summary>
    /// <param name="percent">How strong it is beside others of its size. That makes it no dearer.</param>
    public static Slot Gem(long level, Random chance, bool isLegendary = false, long percent = 100)
    {
        int size = chance.Next(Sizes) + 1, kind = isLegendary ? LegendaryKind : chance.Next(GemKinds);
        return new Slot
        {
            Type = ItemType.Gem, PicIndex = ItemPictures.OfGemSize * size + kind, SockelPower = Math.Max(1, level * size * percent / 500),
            Gold = Growth.SilverOfQuest(level)
        };
    }

    public static Slot Potion(long level, Random chance) =>
        chance.Next(ItemPictures.LifePotion) == 0 ? Potion(ItemPictures.LifePotion, level) : Potion(chance.Next(Sizes * PotionKinds) + 1, level);

    public static Slot Potion(int kind, long level)
    {
        var potion = new Slot { Type = ItemType.Potion, PicIndex = kind, Gold = Growth.SilverOfQuest(level) };
        (potion.AttributTyp[0], potion.AttributValue[0]) = kind == ItemPictures.LifePotion
            ? (PotionEffects.Life, Powers[^1])
            : ((kind - 1) % PotionKinds + 1, Powers[(kind - 1) / PotionKinds]);
        (potion.AttributTyp[1], potion.AttributValue[1]) = (PotionEffects.Hours, LastsHours);
        return potion;
    }
}

namespace VantorGames.HarnockAndZindle.Models;

public sealed class WeaponShop(GameModel root) : AModel<GameModel>(root)
{
    public Item[] Items { get; set; } = [];

    /// <summary>Something out of the ordinary is on offer.</summary>
    public bool HasAnyEpics =>
        Array.Exists(Items, static item => item.IsEpic || item.Type is ItemType.Key or ItemType.Album or ItemType.Egg or ItemType.Doll);

    public override void ResetModel() => Items = [];
}

/// <summary>The shop of Zindle, and the cauldron of the witch beside it.</summary>
public sealed class MagicShop(GameModel root) : AModel<GameModel>(root)
{
    public Item[] Items { get; set; } = [];

    public long CookingCompletDate { get; set; }
    public long XP { get; set; }
    /// <summary>How much the cauldron takes; -1 while the witch wants nothing.</summary>
    public long NextXP { get; set; }
    public long ItemCookedCount { get; set; }
    public long Level { get; set; }
    public long Status { get; set; }
    public ItemType TodayItemType { get; set; }
    public Scroll[] Scrolls { get; set; } = [];
    /// <summary>What an enchantment costs.</summary>
    public long WitchPrice { get; set; }

    public bool HasAnyEpics => Array.Exists(Items, static item => item.IsEpic || item.Type is ItemType.Key or ItemType.Album or ItemType.Egg);
    /// <summary>How far the cauldron is filled, in percent with three decimals.</summary>
    public float Completion => NextXP == 0 ? 0 : MathF.Round((float)XP / NextXP * 100_000) / 1000;
    public bool HasAllScrolls => UnlockedScrolls == Scrolls.Length;
    public int UnlockedScrolls
    {
        get
        {
            int count = 0;
            foreach (var scroll in Scrolls)
                if (scroll.CookDate > 0) count++;
            return count;
        }
    }

    public override void ResetModel()
    {
        Items = [];
        Scrolls = [];
        CookingCompletDate = NextXP = XP = ItemCookedCount = Level = Status = 0;
        TodayItemType = ItemType.None;
    }
}

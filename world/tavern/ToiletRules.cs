/*
 * Lets a hero trade one item a day for progress towards an epic one. Open uses up the key that
 * FindKey provides and lifts Aura from 0 to 1; Load and Flush both need it above 0. Load destroys
 * an item and raises ArcaneExp until it reaches ToilettExpNext, and only then can Flush raise
 * Aura, empty the tank and hand out the new item.
 */
namespace VantorGames.World.Features;

/// <summary>The toilet of the tavern. Whatever goes down comes back as something better.</summary>
internal static class ToiletRules
{
    private const int FirstTank = 3;

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerToilettOpenWithKey"] = Open,
        ["PlayerToilettLoad"] = Load,
        ["PlayerToilettFlush"] = Flush,
    };

    /// <summary>
    /// Null as long as Aura is 0, which means that he has no toilet yet.
    /// </summary>
    public static Report[] Reports { get; } = [(_, hero) => hero.Aura == 0 ? null : $"toilettfull:{(IsFull(hero) ? 1 : 0)}"];

    private static bool IsFull(Hero hero) => hero.ArcaneExp >= hero.ToilettExpNext;

    /// <summary>The next foe in a dungeon has it, once the hero is old enough and has none.</summary>
    public static Slot? FindKey(Hero hero) => hero.Level >= OpensAt.Toilet && hero.Aura == 0 && GetKey(hero) == null
        ? new Slot { Type = ItemType.Key, PicIndex = ItemPictures.ToiletKey }
        : null;

    public static bool IsKey(Slot item) => item is { Type: ItemType.Key, PicIndex: ItemPictures.ToiletKey };

    private static Slot? GetKey(Hero hero) => Enumerable.Range(0, hero.StorageSize).Select(hero.Stored).FirstOrDefault(IsKey);

    public static void Open(Call call)
    {
        var key = GetKey(call.Hero);
        call.Need(call.Hero.Aura == 0);
        call.Need(key != null, "no key");
        key?.Clear();
        (call.Hero.Aura, call.Hero.ToilettExpNext) = (1, FirstTank);
        call.Hero.AddUnlock(UnlockType.Toilet, 0);
    }

    /// <summary>How much goes in before it can be flushed.</summary>
    public static long GetTank(long aura) => FirstTank + aura / 5;

    private static void Load(Call call)
    {
        var (hero, item) = (call.Hero, ItemRules.FindOwned(call, 0));
        call.Need(hero.Aura > 0);
        call.Need(!((DragDropArea)call.Number(0, 0, 999)).IsEquipment(), "drop item first");
        call.Need(!item.ToItem().IsToiletFlushed, "items cannot be flushed twice");
        call.Need(!IsFull(hero), "toilett is full");
        // Day numbers are compared, not 24 hours: one item at 23:59 and the next at 00:01 are both
        // taken.
        call.Need(call.Now / Day > hero.LastToilettDate / Day, "toilett has been used today");
        hero.LastToilettDate = call.Now;
        // An event can make one item count for more, but the cap keeps the tank from overflowing:
        // 2 of 3 with a factor of 2 gives 3.
        hero.ArcaneExp = Math.Min(hero.ToilettExpNext, hero.ArcaneExp + hero.GetFactor(SpecialSubEvent.CleaningDay));
        item.Clear();
    }

    private static void Flush(Call call)
    {
        var hero = call.Hero;
        call.Need(hero.Aura > 0 && IsFull(hero), "toilett is not full");
        // Raised first, so that the new tank and the item both go by the new level: from 4 to 5
        // the tank grows from 3 to 4.
        hero.Aura++;
        (hero.ArcaneExp, hero.ToilettExpNext) = (0, GetTank(hero.Aura));
        // Told before the item is added, because that takes up the free place.
        call.Say("toilettspawnslot", hero.FreePlace + 1);
        var item = Wares.Find(hero, Quality.Epic, call.Chance, hero.Aura);
        // Nobody pays for something with that past.
        item.Gold = 0;
        call.Need(hero.TryAddItem(item), Refusals.BackpackFull);
    }
}

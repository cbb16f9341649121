/*
 * Gives names and types to the numbers of a tower, which stay in a long array and are reached
 * through the Get, Set, All and Inner of Record. An accessor that passes a string names its field
 * outright; one that passes none leaves the choice to its own property name, so renaming such a
 * property can change the field it reaches. TowerRecord hands out a CompanionRecord by number,
 * which starts at an offset of its own, and this in turn hands out the slots of what the companion
 * wears.
 */
namespace VantorGames.World.Players;

/// <summary>The tower with its companions, and the underworld beneath.</summary>
internal sealed class TowerRecord(long[] numbers) : Record<towersaveDataType>(numbers)
{
    /// <summary>
    /// Companion numbers run from 0 to 2: ShopRules draws one with chance.Next(Companions), whose
    /// upper bound is exclusive, and passes it to Companion.
    /// </summary>
    public const int Companions = 3;

    public long PlayerID { get => Get(); set => Set(value); }
    public long TowerLevel { get => Get(); set => Set(value); }
    public long LastTryDate { get => Get(); set => Set(value); }
    /// <summary>A warrior, a mage and a scout.</summary>
    public CompanionRecord Companion(int number) => Inner(number, static (numbers, first) => new CompanionRecord(numbers, first));

    public Span<long> BuildingLevel => All("underworldbuildinglevel");
    public UnderworldBuildingType BuildIndex
    {
        // The casts do not check the number, so one without a named member comes back as an
        // unnamed enum value and raises no error.
        get => (UnderworldBuildingType)Get("underworldbuildindex"); set => Set((long)value, "underworldbuildindex");
    }
    public long BuildStartTime { get => Get("underworldbuildstarttime"); set => Set(value, "underworldbuildstarttime"); }
    public long BuildFinishTime { get => Get("underworldbuildfinishtime"); set => Set(value, "underworldbuildfinishtime"); }
    public long SoulsInStore { get => Get("underworldsoulsinstore"); set => Set(value, "underworldsoulsinstore"); }
    public long SoulsInStoreMax { get => Get("underworldsoulsinstoremax"); set => Set(value, "underworldsoulsinstoremax"); }
    public long SoulsMax { get => Get("underworldsoulsmax"); set => Set(value, "underworldsoulsmax"); }
    public long SoulsMaxNext { get => Get("underworldsoulsmaxnext"); set => Set(value, "underworldsoulsmaxnext"); }
    public long SoulsPerHour { get => Get("underworldsoulsperhour"); set => Set(value, "underworldsoulsperhour"); }
    /// <summary>
    /// Silver is called gold in the field names, here and in the next two properties, so look for
    /// gold when tracing these values through the data.
    /// </summary>
    public long SilverInStore { get => Get("underworldgoldinstore"); set => Set(value, "underworldgoldinstore"); }
    public long SilverInStoreMax { get => Get("underworldgoldinstoremax"); set => Set(value, "underworldgoldinstoremax"); }
    public long SilverPerHour { get => Get("underworldgoldperhour"); set => Set(value, "underworldgoldperhour"); }
    public long StoresUpdated { get => Get("underworldresourcetimestamp"); set => Set(value, "underworldresourcetimestamp"); }
    public long EnemyLevel { get => Get("underworldenemylevel"); set => Set(value, "underworldenemylevel"); }
    public long BattlesToday { get => Get("underworldbattlestoday"); set => Set(value, "underworldbattlestoday"); }
    public long TimeInStore { get => Get("underworldadventuretimeinstore"); set => Set(value, "underworldadventuretimeinstore"); }
    public long TimeInStoreMax { get => Get("underworldadventuretimeinstoremax"); set => Set(value, "underworldadventuretimeinstoremax"); }
    public long TimeOfDayMax { get => Get("underworldadventuretimeperdaymax"); set => Set(value, "underworldadventuretimeperdaymax"); }

    /// <summary>
    /// The enum counts buildings from 1 and the span from 0: building 1 reads BuildingLevel[0]. A
    /// value of 0 would ask for index -1, which a span answers with an IndexOutOfRangeException.
    /// </summary>
    public long GetBuilding(UnderworldBuildingType building) => BuildingLevel[(int)building - 1];
}

/// <summary>A companion, and a unit of the underworld that shares his place.</summary>
internal sealed class CompanionRecord(long[] numbers, int first) : Record<companionDataType>(numbers, first)
{
    /// <summary>
    /// ShopRules takes a level above 0 on companion 0 as the sign that the hero has companions, and
    /// only then makes wares for one of them.
    /// </summary>
    public long Level { get => Get(); set => Set(value); }
    public Class Class { get => (Class)Get("_class"); set => Set((long)value, "_class"); }
    public Span<long> Attribut => All();
    public Span<long> AttributBonus => All();
    public long Armor { get => Get(); set => Set(value); }
    public long DamageMin { get => Get(); set => Set(value); }
    public long DamageMax { get => Get(); set => Set(value); }
    /// <summary>Of the next level, in silver.</summary>
    public long Price { get => Get(); set => Set(value); }
    /// <summary>
    /// Places count from 0 here, while the slots in a request count from 1.
    /// </summary>
    public Slot Worn(int place) => Inner(place, static (numbers, first) => new Slot(numbers, first), "item_equip");
    /// <summary>
    /// Builds a new array on each call, with one Item per place in the order of the places. Empty
    /// places are not left out, so an index in the result is also the number for Worn.
    /// </summary>
    public Item[] GetWorn() => [.. Enumerable.Range(0, Hero.Places).Select(place => Worn(place).ToItem())];

    public long UnitUpgrade { get => Get("underworldunitupgradelevel"); set => Set(value, "underworldunitupgradelevel"); }
    public long UnitCount { get => Get("underworldunitcount"); set => Set(value, "underworldunitcount"); }
    public long UnitAttribute { get => Get("underworldunitattribut"); set => Set(value, "underworldunitattribut"); }
    public long UnitLevel { get => Get("underworldunitlevel"); set => Set(value, "underworldunitlevel"); }
}

/*
 * Plays through upgrades on copies of an item's level and first three attributes, and derives its
 * quality, item level and prices from them. PriceCalculations creates one, steps it with Upgrade
 * or Downgrade and reads UpgradePrice in between. The price rests on the current attributes, so it
 * has to be read afresh after each step. As this is a mutable struct, a method that steps it for
 * its caller must take it by reference, as TakeUpgradesOff does.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>An item on the anvil: the upgrades of this copy go up and down, and the item itself stays as it is.</summary>
internal struct Workpiece(Item item)
{
    private const int OnlyLuck = 5;
    private const int FirstRangedPicture = 1000;

    // Epic jewellery that counts by its luck.
    private static readonly int[] LuckyPictures = [52, 66];

    /// <summary>
    /// The item must have at least three attribute values, also when some are 0.
    /// </summary>
    private int _first = item.AttributeValues[0];
    private int _second = item.AttributeValues[1];
    private int _third = item.AttributeValues[2];

    public int UpgradeLevel { get; private set; } = item.UpgradeLevel;
    public readonly int FirstValue => _first;

    /// <summary>From 1 for one attribute to 3 for epic items.</summary>
    public readonly int Quality
    {
        get
        {
            // These types stand for several attributes in one entry, so the values below would
            // tell too little.
            if (item.AttributeTypes[0] == AttributeCodes.All || Item.IsThreefold(item.AttributeTypes[0])) return 3;
            if (_first < 1 || _second < 1) return 1;
            return _third >= 1 && !HasRune ? 3 : 2;
        }
    }

    /// <summary>
    /// One attribute of 80 on an ordinary item is cut to 60, and 60 to the power of 1.2 gives 136,
    /// the fraction dropped.
    /// </summary>
    public readonly int ItemLevel
    {
        get
        {
            int value = _first;
            if (item.AttributeTypes[0] == AttributeCodes.All) value = Rounded(value * 1.2);
            if (IsRanged) value = Rounded(value * 0.5);
            // Pictures 52, 1052 and 2052 match, 3052 does not. A match also skips the cut to three
            // quarters, even if the item has more than luck.
            if (Array.IndexOf(LuckyPictures, (int)(item.RawPicIndex % 1000)) >= 0 && item.RawPicIndex < 3000)
            {
                if (item.AttributeTypes[0] == OnlyLuck && item.AttributeTypes[1] < 1) value = Rounded(value / 5.0);
            }
            else if (value > 66 && Quality == 1) value = Rounded(value * 0.75);
            return (int)Math.Pow(value, 1.2);
        }
    }

    public readonly BlacksmithPrice UpgradePrice
    {
        get
        {
            // 25, 50 or 75 percent.
            int quality = 25 * Quality;
            // Percentages of the item level for the step from this level to the next. Level 5 at
            // quality 2 takes 400 metal and 50 * 4 = 200 arcane. Levels outside 0 to 19 fall to
            // the last case.
            var (metal, arcane) = UpgradeLevel switch
            {
                0 => (150, 0),
                1 => (200, 1),
                >= 2 and <= 7 => (150 + 50 * UpgradeLevel, quality * (UpgradeLevel - 1)),
                8 => (600, 8 * quality),
                9 => (750, 10 * quality),
                >= 10 and <= 19 => (300 + 50 * UpgradeLevel, quality * (2 * UpgradeLevel - 8)),
                _ => (50, quality),
            };
            return Share(metal, arcane);
        }
    }

    private readonly bool HasRune => ModelEnumExtensions.IsRuneAttribute(item.AttributeTypes[2]);
    private readonly bool IsRanged => item.Type == ItemType.Weapon && item.RawPicIndex >= FirstRangedPicture;

    /// <summary>Percentages of the item's level. The weapons of mages and scouts count twice.</summary>
    public readonly BlacksmithPrice Share(int metalPercent, int arcanePercent)
    {
        int weight = IsRanged ? 2 : 1;
        // The division drops the fraction before the weight doubles it: 50 percent of level 33 is
        // 16, and 32 for a ranged weapon, not 33.
        return new BlacksmithPrice(ItemLevel * metalPercent / 100 * weight, ItemLevel * arcanePercent / 100 * weight);
    }

    public readonly int ByQuality(int simple, int better, int best) => Quality switch { 1 => simple, 2 => better, _ => best };

    public void Upgrade()
    {
        UpgradeLevel++;
        _first = Smithy.Upgrade(_first);
        _second = Smithy.Upgrade(_second);
        // A rune in the third place keeps its value, whatever the upgrades.
        if (!HasRune) _third = Smithy.Upgrade(_third);
    }

    /// <summary>
    /// Afterwards UpgradePrice is the price of the step just taken back. Nothing stops it at level
    /// 0, so the caller has to.
    /// </summary>
    public void Downgrade()
    {
        UpgradeLevel--;
        _first = Lowered(_first);
        _second = Lowered(_second);
        if (!HasRune) _third = Lowered(_third);
    }

    // A step down takes more than a step up gives.
    private static int Lowered(int value) => PriceCalculations.RoundPureBasicEquivalent(value / 1.04f);
    private static int Rounded(double value) => PriceCalculations.RoundPureBasicEquivalent(value);
}

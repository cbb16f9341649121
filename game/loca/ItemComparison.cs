namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>
/// The columns of a tooltip that hold an item against those that are worn in its place: their value, and what one would gain or lose.
/// </summary>
public sealed class ItemComparison
{
    private readonly ItemAttributeValues[] _worn;
    private readonly (int Start, int Width) _columns;

    public ItemComparison(Item item, Item[] worn, Class equippedClass, GameModel model)
    {
        _worn = [.. worn.Select(other => new ItemAttributeValues(other, equippedClass, model))];
        _columns = ItemLocaHelper.GetItemTooltipColumnOffset(worn is [{ Type: ItemType.Weapon }, ..], item is { HasGem: true, UpgradeLevel: > 0 });
    }

    /// <summary>Says what the columns are.</summary>
    public string Heading
    {
        get
        {
            if (_worn.Length == 0) return "";
            string label = LocaProvider.Localize("item_worn_now").DontBreak().Colorize(ColorProvider.FontColors.Description);
            return string.Concat(Enumerable.Range(0, _worn.Length).Select(i => Place(i, 0) + label)) + "\n";
        }
    }

    /// <summary>Something that is worn raises this attribute.</summary>
    public bool Has(int attribute) => Array.Exists(_worn, other => other.Regular[attribute] >= 1);

    /// <summary>What is worn gives as much as the item, and the same in all attributes.</summary>
    public bool IsSameInAll(ItemAttributeValues values) => Array.TrueForAll(_worn, other =>
        other.Regular.SequenceEqual(values.Regular));

    public string CompareSuffix(int value, Func<ItemAttributeValues, int> get, string unit = "")
    {
        var text = new StringBuilder();
        for (int i = 0; i < _worn.Length; i++)
        {
            int other = get(_worn[i]);
            if (value == -1 && other == -1) continue;
            text.Append(Place(i, 0)).Append((other.ToNumberString() + unit).Colorize("#A9A9A9")).Append(Place(i, 1))
                .Append(Difference(value - other, unit));
        }
        return text.ToString();
    }

    private static string Difference(int difference, string unit) => difference switch
    {
        0 => "-",
        > 0 => $"+{difference.ToNumberString()}{unit}".MakeGreen(),
        _ => (difference.ToNumberString() + unit).MakeRed()
    };

    private string Place(int item, int column) => ItemLocaHelper.ColumnEnd(_columns.Start + (2 * item + column + 1) * _columns.Width);
}

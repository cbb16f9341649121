namespace VantorGames.Core.Loca;

/// <summary>Which of the values a text gets, and in which order; without a list all of them as they are.</summary>
public struct IndexSelection(params int[]? indexes)
{
    public static readonly IndexSelection All;

    private int[]? _selectedValueIndecies = indexes;

    public readonly bool IsSet => _selectedValueIndecies is not { Length: 0 };

    public static IndexSelection WithValues(params int[] indexes) => new(indexes);

    public void SetIndecies(params int[] indexes) => _selectedValueIndecies = indexes;

    public readonly string[]? GetSelectedValues(string[]? values) =>
        _selectedValueIndecies == null || values == null ? values : Array.ConvertAll(_selectedValueIndecies, index => values[index]);

    public readonly bool TryGetSelectedValues(string[]? values, out string[]? selectedValues)
    {
        selectedValues = GetSelectedValues(values);
        return IsSet;
    }
}

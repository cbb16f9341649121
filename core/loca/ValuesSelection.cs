/*
 * Wraps the strings that fill a text's wildcards, index 0 for %1, and converts from a string or an
 * array. The factories that take functions or text ids run them at once, so the selection holds
 * finished strings and does not follow a later change of language.
 */
namespace VantorGames.Core.Loca;

/// <summary>The values that fill the wildcards of a text.</summary>
public readonly struct ValuesSelection(string[]? selectedValues)
{
    private const string Discarded = "[]";

    public static readonly ValuesSelection None;

    public string[]? SelectedValues => selectedValues;
    public bool IsSet => selectedValues is { Length: > 0 };

    public static ValuesSelection WithValues(params string[] values) => new(values);

    /// <summary>
    /// A null generator leaves null at its place, so the values behind it keep their numbers.
    /// </summary>
    public static ValuesSelection WithValues(params Func<string>?[] generators) => new(Array.ConvertAll(generators, make => make?.Invoke()!));

    public static ValuesSelection WithLocalizedTextIDs(params string[] ids) => new(Array.ConvertAll(ids, id => LocaProvider.Localize(id)));

    /// <summary>Values for some places; the text does not show what stands at the discarded ones.</summary>
    public static ValuesSelection WithDiscardValues(int[]? discarded, params (int Position, string Value)[]? actual)
    {
        // Positions count from 0 and must lie below the length of both lists together, or the
        // index throws: discarded 0 with actual (1, "x") gives "[]", "x".
        var values = new string[(discarded?.Length ?? 0) + (actual?.Length ?? 0)];
        foreach (int position in discarded ?? []) values[position] = Discarded;
        foreach (var (position, value) in actual ?? [])
        {
            if (values[position] != null)
                Log.Error(
                    $"Supossed actual value placeholder {position + 1} already occupied by dummy value! May result in erroneous lokalisation "
                    + "behaviour!");
            // Reached after the report too: the actual value wins.
            values[position] = value;
        }
        return new(values);
    }

    public static implicit operator ValuesSelection(string value) => new([value]);
    public static implicit operator ValuesSelection(string[] values) => new(values);
    public static implicit operator string[]?(ValuesSelection selection) => selection.SelectedValues;
}

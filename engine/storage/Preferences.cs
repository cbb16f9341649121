/*
 * Keeps every value as text in one dictionary, with numbers in the invariant culture so that they
 * read back the same under any regional setting. Setting and deleting change only memory. The
 * variant with a file fills the dictionary once, when it is constructed, and writes it out whole
 * on Save.
 */
using System.Globalization;

namespace VantorGames.Engine.Storage;

/// <summary>Preferences that are forgotten with the program.</summary>
public class Preferences : IPreferences
{
    protected Dictionary<string, string> Values { get; init; } = [];

    /// <summary>
    /// Text that is no whole number counts as missing: after 2.5 was set, this gives the fallback,
    /// while the float overload gives 2.5.
    /// </summary>
    public int Get(string key, int otherwise) =>
        Values.TryGetValue(key, out string? text) && int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public float Get(string key, float otherwise) =>
        Values.TryGetValue(key, out string? text) && float.TryParse(text, CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public string Get(string key, string otherwise) => Values.GetValueOrDefault(key, otherwise);

    public void Set(string key, int value) => Values[key] = value.ToString(CultureInfo.InvariantCulture);
    public void Set(string key, float value) => Values[key] = value.ToString(CultureInfo.InvariantCulture);
    public void Set(string key, string value) => Values[key] = value;

    public bool Has(string key) => Values.ContainsKey(key);
    public void Delete(string key) => Values.Remove(key);
    public void DeleteAll() => Values.Clear();

    public virtual void Save() { }
}

/// <summary>Preferences in a file, which also fits for passwords and other secrets.</summary>
public sealed class PreferencesFile : Preferences
{
    private readonly KeptFile _file;

    /// <param name="isRight">Checks a key's value, where that has a form of its own.</param>
    public PreferencesFile(KeptFile file, Func<string, string, bool>? isRight = null)
    {
        _file = file;
        // The default pair has a null key, so null tells the reader that no entry is wrong; else
        // it gets the first wrong key.
        Values = file.Read<Dictionary<string, string>>(values => values.FirstOrDefault(IsWrong).Key) ?? [];

        bool IsWrong(KeyValuePair<string, string> entry) => entry.Value == null || isRight?.Invoke(entry.Key, entry.Value) == false;
    }

    public override void Save() => _file.Write(Values);
}

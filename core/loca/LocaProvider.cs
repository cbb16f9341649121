/*
 * Keeps the loaded languages and builds finished texts from them. The chosen language, its culture
 * and the localization in use are static, while the list of loaded ones belongs to the singleton
 * instance. Setting CurrentLanguage only picks from that list; reading CurrentLocalization is what
 * asks RequestLanguageAction for a missing language, and AddLocalization or GiveUpRequest must
 * answer before another request goes out. Localize takes the raw text through the first-part cut,
 * PreProcess, the wildcards, the rich text and PostProcess, in that order.
 */
using System.Text;

namespace VantorGames.Core.Loca;

/// <summary>Turns text ids into texts of the current language.</summary>
public sealed class LocaProvider : SingletonBehaviour<LocaProvider>
{
    public static readonly IReadOnlyList<string> SupportedLanguages =
        ["en", "cs", "da", "de", "el", "es", "fr", "hu", "it", "ja", "ko", "nl", "pl", "pt", "pt-br", "ro", "ru", "sk", "sv", "tr", "zh"];

    /// <summary>
    /// Empty means that no language has been chosen yet; texts then show as their id in brackets.
    /// </summary>
    private static string _currentLanguage = "";
    private static ILocalization? _currentLocalization;
    private static CultureInfo? _currentCultureInfo;
    /// <summary>
    /// Set while a request is open. It is not tied to a language, so choosing another one meanwhile
    /// sends no second request.
    /// </summary>
    private static bool _requestingLanguage;

    /// <summary>
    /// Holds at most one entry per language, which AddLocalization sees to.
    /// </summary>
    private readonly List<ILocalization> _localizations = [];

    /// <summary>Fetches a language that is not loaded yet.</summary>
    public static Action<string>? RequestLanguageAction { get; set; }

    /// <summary>Shown while no other language is there.</summary>
    public ILocalization? DefaultLanguage { get; init; }

    public static string CurrentLanguage
    {
        get => _currentLanguage;
        set
        {
            _currentLanguage = value;
            // A language that is not loaded leaves the old texts in use, though numbers follow the
            // new culture at once.
            _currentLocalization = Loaded(value) ?? _currentLocalization;
            // An empty language keeps the last culture, as it names none of its own.
            if (value.Length > 0) _currentCultureInfo = CultureOf(value);
        }
    }

    /// <summary>How numbers are written. Texts on the wire never use it.</summary>
    public static CultureInfo CurrentCultureInfo => _currentCultureInfo ?? CultureInfo.CurrentCulture;

    /// <summary>The old language goes on until the new one is loaded.</summary>
    public static ILocalization? CurrentLocalization
    {
        get
        {
            if (_currentLocalization?.Language == _currentLanguage) return _currentLocalization;
            if (Loaded(_currentLanguage) is { } loaded) return _currentLocalization = loaded;
            if (!_requestingLanguage && RequestLanguageAction != null)
            {
                // Set before the call: if the action delivers at once, AddLocalization clears the
                // flag, and setting it afterwards would block later requests.
                _requestingLanguage = true;
                RequestLanguageAction(_currentLanguage);
            }
            // Even when the action has just delivered, this read still gives the old or default
            // language; the next read finds the new one.
            return _currentLocalization ?? (IsInitialized ? Instance!.DefaultLanguage : null);
        }
    }

    /// <summary>
    /// Not a mere look: it reads CurrentLocalization and so may start a request.
    /// </summary>
    public static bool IsLocaAvailable => _currentLanguage.Length > 0 && CurrentLocalization != null;

    public bool HasLocalization(string language) => _localizations.Exists(loca => loca.Language == language);

    public static void AddLocalization(ILocalization loca)
    {
        // Comes before the check for an instance, so the request counts as answered even if the
        // localization cannot be kept.
        _requestingLanguage = false;
        if (!IsInitialized) return;
        var loaded = Instance!._localizations;
        int at = loaded.FindIndex(known => known.Language == loca.Language);
        if (at < 0) loaded.Add(loca);
        else loaded[at] = loca;
        // CurrentLocalization compares only the name of the language, so without this it would go
        // on handing out the replaced object.
        if (_currentLocalization?.Language == loca.Language) _currentLocalization = loca;
    }

    /// <summary>The language could not be fetched; the next text that misses it may ask again.</summary>
    public static void GiveUpRequest() => _requestingLanguage = false;

    public static void UpdateLocalization(string language, ReadOnlySpan<byte> bytes)
    {
        // Bytes for a language other than the one in use are ignored.
        if (CurrentLocalization is { } current && current.Language == language) current.UpdateLoca(bytes);
    }

    /// <summary>
    /// A text that is stored but empty counts as missing here, unlike in Localize.
    /// </summary>
    public static bool HasLoca(string textID) => IsLocaAvailable && CurrentLocalization!.GetTranslation(textID).Length > 0;

    /// <summary>
    /// Gives the text with its markup and wildcards unresolved. The bracketed id appears only when
    /// there is no language at all.
    /// </summary>
    public static string GetRawLoca(string textID) => IsLocaAvailable ? CurrentLocalization!.GetTranslation(textID) : $"[{textID}]";

    public static string Localize(string textID, params string[]? values) => Localize(textID, LocaSettings.None, values);

    public static string Localize(string textID, IndexSelection selection, string[]? values) =>
        Localize(textID, LocaSettings.None, selection.GetSelectedValues(values));

    public static string Localize(string textID, LocaSettings settings, IndexSelection selection, string[]? values) =>
        Localize(textID, settings, selection.GetSelectedValues(values));

    public static string Localize(string textID, LocaSettings settings, params string[]? values)
    {
        if (_currentLanguage.Length == 0 || CurrentLocalization is not { } language) return $"[{textID}]";
        string text = language.GetTranslation(textID);
        // Without a separator the whole text is the first part.
        if (settings.OnlyFirstPart && text.IndexOf(LocaSettings.Separator) is >= 0 and var end) text = text[..end];
        if (settings.PreProcess != null) text = settings.PreProcess(text);
        // Values go in before the markup is translated, so tags inside a value are translated as
        // well.
        if (values is { Length: > 0 }) text = Wildcards.ReplaceWildcards(text, values, textID);
        text = HZRichTextHelper.CorrectRichText(text, settings);
        if (settings.PostProcess != null) text = settings.PostProcess(text);
        // An empty result is accepted if the id is empty or the language knows the text; otherwise
        // the id is shown in brackets, so that a missing text can be noticed.
        return text.Length > 0 || textID.Length == 0 || language.HasTranslation(textID) ? text : $"[{textID}]";
    }

    /// <summary>Several texts in one, each with its own values.</summary>
    public static string Localize(string[] textIDs, LocaSettings settings, string separator, IndexSelection[]? selections, string[][]? values)
    {
        var text = new StringBuilder(32);
        for (int i = 0; i < textIDs.Length; i++)
        {
            if (i > 0) text.Append(separator);
            // A missing or shorter list compares as false, so the ids beyond its end are localized
            // without values. The selections below work likewise: without one, a text gets all its
            // values.
            var own = i < values?.Length ? values[i] : null;
            text.Append(Localize(textIDs[i], settings, i < selections?.Length ? selections[i].GetSelectedValues(own) : own));
        }
        return text.ToString();
    }

    /// <summary>
    /// Null also while there is no instance, since the list lives there.
    /// </summary>
    private static ILocalization? Loaded(string language) =>
        IsInitialized ? Instance!._localizations.Find(loca => loca.Language == language) : null;

    /// <summary>
    /// Turns a bare language into one with a region, as number formats need, and copies it so that
    /// the changes below stay with this copy.
    /// </summary>
    private static CultureInfo CultureOf(string language)
    {
        // Chinese and Arabic texts have their numbers written as English ones do.
        var culture = (CultureInfo)CultureInfo.CreateSpecificCulture(language is "zh" or "ar" ? "en" : language).Clone();
        // Decides the decimals of "n" and "f"; formats that name their own count, such as "n0",
        // are not affected.
        culture.NumberFormat.NumberDecimalDigits = 2;
        // French parts its thousands by a narrow space that the game's fonts lack.
        culture.NumberFormat.NumberGroupSeparator = culture.NumberFormat.NumberGroupSeparator.Replace('\u202F', '\u00A0');
        return culture;
    }
}

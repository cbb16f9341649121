/*
 * Shows the current language as a flag button and lets the player change it through a PickList
 * handed in from outside. A click leads from Open through the list to OnLanguageSelected, which
 * saves the choice, redraws the button and tells the server if one is connected.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The language of the game. Only those are offered that the game has all its texts in.</summary>
internal sealed class LanguageOption : Component
{
    private readonly PickList _pick;
    private readonly FlagButton _button = new();

    public LanguageOption(PickList pick)
    {
        _pick = pick;
        this.With(_button.OnClick(Open).Fill());
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static string Current => Model.Settings.Language.Length > 0 ? Model.Settings.Language : LocaProvider.CurrentLanguage;

    public void Refresh()
    {
        _button.ShowChoice(FlagOf(Current), NameOf(Current));
        _button.Shown = !BetaHelper.IsBeta;
    }

    private void Open()
    {
        // The running language joins the list even if it is not among the whole ones. Entries keep
        // the order of this array, so the picked index leads back to its code.
        string[] languages = [.. RequestLanguageCommand.WholeLanguages.Union([LocaProvider.CurrentLanguage])];
        _pick.Open(
            OptionsLocaConstants.HeadingLanguage, [.. languages.Select(code => (FlagOf(code), NameOf(code)))],
            Array.IndexOf(languages, Current), picked => OnLanguageSelected(languages[picked]));
    }

    private void OnLanguageSelected(string language)
    {
        Model.Settings.SetLanguage(language);
        Model.Settings.SaveInPreferences();
        Refresh();
        if (Model.Server.IsConnected) new AccountSetLanguageRequest(language).Execute();
    }

    private static Sprite? FlagOf(string code) => LanguagePicker.FlagOf(code, noFallback: false);

    /// <summary>As its speakers call it.</summary>
    private static string NameOf(string code)
    {
        var culture = CultureInfo.GetCultureInfo(code);
        string name = culture.NativeName;
        // Some cultures write their own name small, so "français" becomes "Français", by the
        // casing rules of that culture.
        return name.Length == 0 ? code : culture.TextInfo.ToUpper(name[0]) + name[1..];
    }
}

/*
 * Shows the flag of the current language on a button, which opens and closes a list of the
 * supported languages with "any" as its last row. Toggle fills the list anew at each opening, and
 * a pick there runs Choose, which closes the list, sets Language and raises Changed. Setting
 * Language from outside changes the flag but raises nothing. _codes gives the order of the rows,
 * so a row's index is also the index of its code.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Lets the player choose a language, or any. The list lies over what is above the button.</summary>
public sealed class LanguagePicker : Component
{
    private const float ListWidth = 460, Width = 120;
    private const int VisibleRows = 7;

    private readonly string _anyCode;
    private readonly Image _flag = new() { PreserveAspect = true };
    private readonly WoodButton _button = new();
    private readonly RowList<PictureRow> _list = new(makesRoomForRail: true);
    private readonly Board _overlay;
    private readonly string[] _codes;

    /// <param name="anyCode">How the server is told that the language does not matter.</param>
    /// <param name="opensLeft">For a button at the right edge of its panel.</param>
    public LanguagePicker(string anyCode, bool opensLeft = false)
    {
        _anyCode = anyCode;
        _codes = [.. LocaProvider.SupportedLanguages.Where(code => code.Length > 0), anyCode];
        _overlay = new Board(_list.Fill(36)).Sized(ListWidth, Math.Min(VisibleRows, _codes.Length) * PictureRow.Pitch + 72);
        _list.OnItemSelected.Bind(Choose);
        // Opening left, the list starts at 120 - 460 = -340, so its right edge meets that of the
        // button. It ends 8 above the button.
        this.With(_button.Tip("guild_language").OnClick(Toggle).With(_flag.Fill(22, 20, 22, 28)).Fill(),
            _overlay.At(opensLeft ? Width - ListWidth : 0, -_overlay.Rect.Height - 8).Hidden()).Sized(Width, 100);
    }

    /// <summary>The player has chosen another one.</summary>
    public event Action? Changed;

    public bool IsOpen => _overlay.Shown;
    /// <summary>
    /// Locks only the button; a list that is already open stays open.
    /// </summary>
    public bool Interactable { set => _button.Interactable = value; }

    /// <summary>Codes that name no language stand for any.</summary>
    public string Language
    {
        get;
        set
        {
            field = value is "" or "00" || value.Trim().Length < 2 ? _anyCode : value;
            _flag.Sprite = FlagOf(field, noFallback: false);
        }
    } = "";

    public void Close() => _overlay.Shown = false;

    internal static Sprite? FlagOf(string code, bool noFallback) =>
        ContentManager.GetContent<FlagSprites>()?.GetLanguageSprite(code.Replace('-', '_'), noFallback);

    public void Toggle()
    {
        _overlay.Shown = !_overlay.Shown;
        if (!_overlay.Shown) return;
        _list.Show(_codes.Length, (row, index) => ShowRow(row, _codes[index]));
        // Silently, since a reported selection would run Choose and close the list again. A
        // language that is not listed gives -1, and the list then starts at its top.
        _list.SelectIndexSilently(Array.IndexOf(_codes, Language));
        _list.ScrollToIndex(Math.Max(0, _list.SelectedIndex));
    }

    private void Choose()
    {
        if (_list.SelectedIndex < 0) return;
        string chosen = _codes[_list.SelectedIndex];
        Close();
        // Picking the current language just closes the list, without raising Changed.
        if (chosen == Language) return;
        Language = chosen;
        Changed?.Invoke();
    }

    private void ShowRow(PictureRow row, string code)
    {
        if (code == _anyCode) row.Show(ContentManager.GetContent<FlagSprites>()?.CountryFallbackSprite, LocaProvider.Localize("country_name_00"));
        else row.Show(FlagOf(code, noFallback: true), LocaProvider.Localize("language_name_" + code.Replace('-', '_')));
    }
}

/*
 * Fetches a page, shows it as text of the game and offers it in the browser or as a PDF.
 * OnOpenScreen shows plain text at once when there is no URL, and otherwise calls Fetch. The
 * answer goes to OnHTMLLoaded, which converts it with PageText, or to OnHTMLError, which may fetch
 * the fallback. The shared _address ties answers to requests: a callback does nothing unless its
 * own address is still awaited.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A page of the operator, read inside the game: terms, privacy and the like.</summary>
public sealed class HTMLDialog : AHZScreen<HTMLDialogProperties>
{
    /// <summary>Where the pages for the game lie. The same ones for the browser, and to print, lie beside them.</summary>
    public const string DirInApp = WebConstants.DirInApp;

    private const string DirHtml = "/html/", DirPdf = "/pdf/", TypeHtml = ".html", TypePdf = ".pdf";
    private static readonly string[] Printable = ["terms", "privacy", "cancellation"];

    private readonly Ribbon _title = new();
    private readonly Paragraph _contentText = new();
    private readonly Scroller _scroller;
    private readonly WoodButton _urlButton = new("page_in_browser"), _pdfButton = new("page_to_print");

    // The page that is awaited. Answers for any other one come too late.
    private string _address = "";

    public HTMLDialog() => _scroller = new Scroller(_contentText);

    public override ScreenType Type => ScreenType.HTML;

    /// <summary>
    /// True only after Fetch was called with the fallback, the one address that differs from
    /// Properties.URL. Empty means that nothing has been fetched since opening, or that the screen
    /// is closed.
    /// </summary>
    private bool HasAskedForFallback => _address.Length > 0 && _address != Properties.URL;
    /// <summary>
    /// Both must hold: the address lies in the directory for the game, and it contains one of the
    /// printable names.
    /// </summary>
    private bool AllowPdfDownload => Properties.URL.Contains(DirInApp) && Printable.Any(Properties.URL.Contains);
    private string BrowserURL => Properties.URL.Replace(DirInApp, DirHtml);

    protected override Node BuildLayout() =>
        Dialog.Middle(_title, [_scroller], _urlButton.OnClick(OnOpenUrlClicked), _pdfButton.OnClick(OnOpenPDFClicked));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // Stays in place until a page with a title of its own has loaded.
        _title.Text.Text = "...";
        _address = "";
        if (Properties == null)
        {
            // Must return before the lines below, which read Properties.
            OnCloseClicked();
            return;
        }
        _pdfButton.Interactable = AllowPdfDownload;
        _urlButton.Interactable = Properties.URL.Length > 0;
        if (Properties.URL.Length == 0) SetContent(Properties.PlainText);
        else
        {
            SetContent("");
            Fetch(Properties.URL);
        }
    }

    /// <summary>
    /// Makes answers that are still under way come too late.
    /// </summary>
    public override void OnCloseScreen() => _address = "";

    private void Fetch(string address)
    {
        // Set before the request goes out, so that its answer is recognised. Answers to an earlier
        // address are ignored from here on.
        _address = address;
        new CustomRequest("HTML Text Download", address, text =>
        {
            if (_address == address) OnHTMLLoaded(text);
        }, error =>
        {
            if (_address == address) OnHTMLError(error);
        }).Send();
    }

    private void OnHTMLLoaded(string text)
    {
        // The mask drops the highest byte and X6 pads to six digits, so 0xFF102030 would become
        // #102030.
        var page = PageText.FromHtml(text, $"#{(uint)Dye.Wine & 0xFFFFFF:X6}");
        if (page.Title.Length > 0) _title.Text.Text = page.Title;
        SetContent(page.Body);
    }

    private void OnHTMLError(string error)
    {
        // The fallback is tried once: when it fails too, HasAskedForFallback is true and the error
        // is shown. The same happens at once if it is empty or equals the first address.
        if (!HasAskedForFallback && Properties.FallbackURL.Length > 0 && Properties.FallbackURL != Properties.URL) Fetch(Properties.FallbackURL);
        else SetContent($"<color=#{Roles.OnParchment.Bad:X6}>ERROR<br>{error.RemoveTags()}</color>");
    }

    /// <summary>At the end stands where the page can be read elsewhere.</summary>
    private void SetContent(string text)
    {
        // The link is added to errors and to the empty text during loading as well, so the page
        // can be reached in each case. Plain text comes without a URL and gets none.
        _contentText.Text = Properties.URL.Length > 0
            ? $"{text.TrimEnd()}<br><br><size=90%>{PageText.ToLink("url:" + BrowserURL, BrowserURL)}</size>"
            : text;
        _scroller.ScrollToTop();
    }

    private void OnOpenUrlClicked()
    {
        // Opens the fallback once that has been asked for, so that the browser shows the same page
        // as the dialog.
        string address = (HasAskedForFallback ? Properties.FallbackURL : Properties.URL).Replace(DirInApp, DirHtml);
        if (address.Length > 0) JavaScriptCalls.OpenURL(address);
    }

    private void OnOpenPDFClicked()
    {
        // Both directory and ending change: terms.html in the directory for the game becomes
        // terms.pdf in the one for printing.
        if (Properties.URL.Length > 0) JavaScriptCalls.OpenURL(Properties.URL.Replace(DirInApp, DirPdf).Replace(TypeHtml, TypePdf));
    }
}

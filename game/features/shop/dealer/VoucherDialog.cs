/*
 * Takes a voucher code, sends it and reports the outcome. A click on the button starts
 * UseVoucherCommand, which answers through OnSuccess or OnError; both let End unlock the button
 * and read the reply before they open a dialog. _isRedeeming allows one request at a time, and
 * _redeemer ties a reply to the player who sent the code.
 */
using System.Text.Json;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Hands the code of a voucher to the service that the configuration names.</summary>
public sealed class VoucherDialog : AHZScreen<NullScreenProperties>
{
    private const string ErrorPrefix = "voucher_error_", Unreadable = "failed to parse response";

    private readonly Field _voucherInput = new("voucher_hint");
    private readonly MainButton _ok = new("voucher_redeem");
    private bool _isRedeeming;
    private string _redeemer = "";

    public override ScreenType Type => ScreenType.Voucher;
    public override bool ComesBack => true;

    private string Code => _voucherInput.Value.Trim();

    protected override Node BuildLayout() => Dialog.Small("voucher_title",
        [new Paragraph("voucher_text"), _voucherInput.OnChange(_ => ShowButton()).Submits(_ok)],
        new WoodButton("cancel").OnClick(OnCloseClicked), _ok.OnClick(OnOKButtonClicked)).About(Sign.Ticket);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // The field is emptied silently, so the button has to be refreshed by hand afterwards.
        _voucherInput.SetSilently("");
        ShowButton();
    }

    public override void OnAfterOpenedScreen() => _voucherInput.Focus();

    private void ShowButton() => _ok.Interactable = !_isRedeeming && Code.Length > 0;

    private void OnOKButtonClicked()
    {
        _redeemer = GameModel.PlayerIDString;
        // The button stays off only if the command has really started; otherwise the player can
        // try again at once.
        _isRedeeming = new UseVoucherCommand(Code, OnSuccess, OnError).TryExecute();
        ShowButton();
    }

    private void OnSuccess(string text)
    {
        if (End(text) is not { } reply) return;
        Close();
        if (reply.status != "ok") return;
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "voucher_title", ContentTextID = "voucher_success", Sign = Sign.Mushroom,
            // What it brings has a celebration of its own.
            OKAction = static () => PollingSystem.Poll(force: true)
        }).Execute();
    }

    private void OnError(string text)
    {
        if (End(text) is not { } reply) return;
        // The server's message becomes a text key: "not found" gives "voucher_error_not_found".
        // Without a text for that key, the trimmed message itself is shown as plain text.
        string message = (reply.message ?? "").Trim(), textID = ErrorPrefix + message.Replace(' ', '_');
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "voucher_error_title",
            Message = LocaProvider.HasLoca(textID) ? LocaProvider.Localize(textID) : PlainText.From(message),
            Sign = Sign.Warning
        }, PopupType.Automatic).Execute();
    }

    /// <returns>Nothing for a reply without a document, or for a hero who has left.</returns>
    private ReedemResponse? End(string text)
    {
        // The lock is released before any return, so a useless reply cannot leave the button
        // disabled.
        _isRedeeming = false;
        ShowButton();
        // Whatever precedes the first brace is cut off: for "ok {...}" the document starts at
        // index 3.
        if (_redeemer != GameModel.PlayerIDString || text.IndexOf('{') is not (>= 0 and var start)) return null;
        try
        {
            return JsonSerializer.Deserialize<ReedemResponse>(text[start..]);
        }
        catch (JsonException)
        {
            Log.Error(Unreadable);
            return new("", Unreadable);
        }
    }

    /// <summary>
    /// The names must match the keys of the reply exactly, since the serializer minds upper and
    /// lower case by default.
    /// </summary>
    private sealed record ReedemResponse(string? status, string? message);
}

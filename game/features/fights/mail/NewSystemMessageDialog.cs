/*
 * Shows news one at a time, while the IDs of further ones wait in a static queue. OnOpenScreen
 * paints the message named by Properties. OnCloseClicked moves on to the next waiting ID through a
 * read command followed by an open command, and really closes only when none is left. Going to the
 * inbox or logging out empties the queue.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>News from those who make the game. What comes meanwhile is shown afterwards.</summary>
public sealed class NewSystemMessageDialog : AHZScreen<NewSystemMessageProperties>
{
    private const float PictureHeight = 380;

    /// <summary>
    /// Static, so that IDs can be added while no dialog exists. They are shown in the order they
    /// came.
    /// </summary>
    private static readonly Queue<long> MsgIds = [];

    private readonly Image _image = new() { PreserveAspect = true };
    private readonly Paragraph _messageText = new();
    private readonly Scroller _scroller;

    public NewSystemMessageDialog() => _scroller = new Scroller(_messageText);

    public static bool IsOpen { get; private set; }

    public override ScreenType Type => ScreenType.NewSystemMessage;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [SystemMessageImageHelper.DefaultPicture];

    public static void AddMessageID(long id) => MsgIds.Enqueue(id);

    protected override Node BuildLayout() => Dialog.Middle("news_dialog_title", [_image.High(PictureHeight), _scroller],
        new WoodButton("mail_to_inbox", Sign.Mail).OnClick(OnInboxClicked), new MainButton("ok").OnClick(OnCloseClicked));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        IsOpen = true;
        SetMessage(Properties.ID);
    }

    private void SetMessage(long id)
    {
        // A message that is gone gives an empty text and the usual picture.
        var message = GameModel.Messages.GetMessageFromID(id);
        _messageText.Text = message == null ? "" : SystemMessageImageHelper.ForParchment(MailLocaHelper.LocalizeBody(message));
        // Properties may name the next news before the picture has loaded, so the ID is compared
        // as well as IsOpen.
        SystemMessageImageHelper.Show(message, _image, () => IsOpen && Properties.ID == id);
        _scroller.ScrollToTop();
    }

    public override void OnCloseScreen() => IsOpen = false;
    public override void OnPlayerLogout() => MsgIds.Clear();

    public override void OnCloseClicked()
    {
        // With 7, 8 and 9 waiting and 7 deleted, one click drops 7 and opens 8, and 9 waits for
        // the next click.
        while (MsgIds.TryDequeue(out long id))
        {
            // It may have been deleted meanwhile.
            if (GameModel.Messages.GetMessageFromID(id) == null) continue;
            new ReadMessageCommand(id, new OpenNewSystemMessageCommand(id)).Execute();
            return;
        }
        Close();
    }

    private void OnInboxClicked()
    {
        // The waiting ones are dropped, so that a later OnCloseClicked does not open them. The
        // inbox is shown instead.
        MsgIds.Clear();
        new OpenInboxCommand { ForceInbox = true }.Execute();
    }
}

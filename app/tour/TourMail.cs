/*
 * Drives the inbox and puts a message of the tour's own into it. The messages live in the current
 * game model, and both Answer and BringNews work on that list, while ShowTab needs the inbox
 * screen to exist.
 */
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.MessageModel;
using VantorGames.HarnockAndZindle.Models;

namespace VantorGames.App.Tour;

internal static class TourMail
{
    /// <summary>
    /// A property and not a field, so that it follows the current model when the next stop starts a
    /// new game.
    /// </summary>
    private static Messages Messages => GameModelManager.CurrentGameModel.Messages;

    /// <summary>
    /// TourStops uses 0 for letters, 1 for fights and 2 for friends.
    /// </summary>
    public static void ShowTab(int tab) =>
        ScreenManager.Instance!.GetScreen<InboxScreenProperties>(ScreenType.Inbox)!.Node.GetAllBelow<Tabs>().First().Tab = tab;

    /// <summary>
    /// Replies to the first message in the list, which therefore must not be empty.
    /// </summary>
    public static void Answer() => new OpenMailCommand(MailScreenMode.Reply, Messages.MessageList[0].ID).Execute();

    public static void BringNews()
    {
        // Sets a new list with the news in front and the former messages behind it, so none of
        // them is lost.
        Messages.SetMessages([new Message
        {
            // This ID must equal the number given to OpenNewSystemMessageCommand below, which
            // finds the message by it.
            ID = 1, Sender = "admin_news", Subject = "The pigeon speaks",
            Text = "She wants a larger cap, or a smaller head. The town council will decide."
        }, .. Messages.MessageList]);
        new OpenNewSystemMessageCommand(1).Execute();
    }
}

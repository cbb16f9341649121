using VantorGames.VantorSystem;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A line of the inbox: a sign, two texts one below the other, and two more at the right.</summary>
public abstract class LetterRow : Row
{
    protected const float DateWidth = 180, RightInset = 18;
    private const float Height = 96, TextLeft = 92;

    private readonly Label _title = new("", 32) { MayEndInDots = true }, _date = new Label("", Sizes.Note).ToRight();
    private readonly Note _below = new(), _time = new Note().ToRight();

    /// <param name="beforeDate">Room that is left free between the texts and the date.</param>
    protected LetterRow(float beforeDate = 0) : base(Height)
    {
        float right = DateWidth + RightInset + beforeDate;
        this.With(Icon.At(14, 12), _title.Fill(TextLeft, 8, right, 48), _below.Fill(TextLeft, 46, right, 12),
            _date.AtRight(RightInset, 12, DateWidth, 40), _time.AtRight(RightInset, 46, DateWidth, 42));
    }

    protected Icon Icon { get; } = new(Sign.Mail, 68);

    /// <param name="isNew">It has not been looked at.</param>
    protected void Write(string title, string below, string date, string time, bool isNew = false)
    {
        (_title.Text, _below.Text, _date.Text, _time.Text) = (title, below, date, time);
        _title.Role = isNew ? Role.Link : Role.Text;
    }

    /// <summary>What the server dates is shown by the clock of this device.</summary>
    protected void WriteAt(string title, string below, int date, bool isNew = false)
    {
        var time = GameModelManager.CurrentGameModel.Server.ToWallClock(date);
        // The upper line has no room for a year, so an earlier one stands beside the hour.
        bool isRecent = time.Date >= VantorDateTime.Yesterday.Date;
        string day = isRecent
            ? TimeLocaHelper.LocalizeMessageDate(time)
            : TimeLocaHelper.LocalizeTime(time, LocaProvider.Localize("time_format_day"));
        string year = isRecent || time.Year == VantorDateTime.Today.Year ? "" : $"{time.Year}, ";
        Write(title, below, day, year + TimeLocaHelper.LocalizeMessageTime(time), isNew);
    }
}

public sealed class MessageItem() : LetterRow(beforeDate: Gap.Row)
{
    public static string SubjectOf(Message message) =>
        message.Subject.Length > 0 ? MailLocaHelper.LocalizeSubject(message.Subject) : LocaProvider.Localize("no_subject");

    public void UpdateItem(Message? message)
    {
        if (message == null) return;
        string sender = message.IsAdminNews ? LocaProvider.Localize("news_dialog_title") : MailLocaHelper.LocalizeSender(message.Sender);
        WriteAt(SubjectOf(message), sender, message.Date, isNew: !message.IsRead);
        Icon.Sign = message.IsAdminNews ? Sign.Bell
            : message.Status == MessageStatus.Replied ? Sign.Reply
            : message.IsRead ? Sign.OpenLetter : Sign.Mail;
    }
}

public sealed class FriendItem : LetterRow
{
    public void UpdateItem(Friend? friend)
    {
        if (friend == null) return;
        bool isIgnored = friend.FriendStatus == FriendStatus.Ignore;
        Write(friend.Name, friend.Guild.Length > 0 ? $"[{friend.Guild}]" : LocaProvider.Localize("lists_no_guild"),
            LocaProvider.Localize("level", friend.Level.ToNumberString()), isIgnored ? LocaProvider.Localize("mail_ignored") : "");
        Icon.Sign = isIgnored ? Sign.Ignore : Sign.Friend;
    }
}

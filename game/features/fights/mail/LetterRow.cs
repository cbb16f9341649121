namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A line of the inbox: a sign, two texts one below the other, and two more at the right.</summary>
public abstract class LetterRow : Row
{
    private const float Height = 96;

    private readonly Label _title = new("", 32), _date = new Label("", 30).ToRight();
    private readonly Note _below = new(), _time = new Note().ToRight();

    protected LetterRow() : base(Height) =>
        this.With(Icon.At(18, 24), _title.Fill(86, 8, 230, 48), _below.Fill(86, 46, 230, 12), _date.Fill(560, 8, 24, 48),
            _time.Fill(560, 46, 24, 12));

    protected Icon Icon { get; } = new(Sign.Mail, 50);

    /// <param name="isNew">It has not been looked at.</param>
    protected void Write(string title, string below, string date, string time, bool isNew = false)
    {
        (_title.Text, _below.Text, _date.Text, _time.Text) = (title, below, date, time);
        _title.Role = isNew ? Role.Link : Role.Text;
        Icon.IsFaded = false;
    }

    /// <summary>What the server dates is shown by the clock of this device.</summary>
    protected void WriteAt(string title, string below, int date, bool isNew = false)
    {
        var time = Server.UnixTimeStampToDateTime(date + GameModelManager.CurrentGameModel.Server.ServerTimeDelta);
        Write(title, below, TimeLocaHelper.LocalizeMessageDate(time), TimeLocaHelper.LocalizeMessageTime(time), isNew);
    }
}

public sealed class MessageItem : LetterRow
{
    public void Show(Message message)
    {
        WriteAt(message.Subject.Length > 0 ? MailLocaHelper.LocalizeSubject(message.Subject) : LocaProvider.Localize("no_subject"),
            MailLocaHelper.LocalizeSender(message.Sender), message.Date, !message.IsRead);
        Icon.Sign = message.IsAdminNews ? Sign.Bell : message.Status == MessageStatus.Replied ? Sign.Reply : Sign.Mail;
        if (message.Status == MessageStatus.Read) Icon.IsFaded = true;
    }
}

public sealed class FriendItem : LetterRow
{
    public void Show(Friend friend)
    {
        Write(friend.Name, friend.Guild.Length > 0 ? $"[{friend.Guild}]" : LocaProvider.Localize("arena_no_guild"),
            LocaProvider.Localize("level", friend.Level.ToNumberString()), "");
        Icon.Sign = friend.FriendStatus == FriendStatus.Ignore ? Sign.Ignore : Sign.Friend;
    }
}

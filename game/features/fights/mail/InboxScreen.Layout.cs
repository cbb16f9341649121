using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class InboxScreen
{
    private const float Left = 48, ListTop = 48, ListHeight = 900, FootTop = 976;

    private readonly Image _place = new();
    private readonly Tabs _tabs = new Tabs("mail_tab_letters", "mail_tab_fights", "mail_tab_friends").WithSigns(Sign.Mail, Sign.Arena, Sign.Friend);
    private readonly RowList<MessageItem> _mails = new();
    private readonly RowList<CombatItem> _fights = new();
    private readonly RowList<FriendItem> _friends = new();
    private readonly Component[] _empty =
    [
        Nothing(Sign.Mail, "mail_no_letters"), Nothing(Sign.Arena, "mail_no_fights"), Nothing(Sign.Friend, "mail_no_friends")
    ];
    private readonly Component[] _feet = [new Image { Enabled = false }, new Image { Enabled = false }, new Image { Enabled = false }];

    private readonly WoodButton _write = new("mail_write", Sign.Write), _burnAll = new("mail_burn_all") { Destroys = true },
        _writeToFriend = new("mail_write", Sign.Write), _removeFriend = new("mail_remove_friend") { Destroys = true },
        _watch = new("mail_watch", Sign.Attack), _revenge = new("revenge");
    private readonly Tool _burn = new(Sign.Bin, 96), _forgetFight = new(Sign.Bin, 96);
    private readonly Caption _mailCount = new Caption("", 40).ToRight(), _pinCount = new Caption("", 40).ToRight();

    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        _feet[MailTab].With(new Line(_write.OnClick(OnNewMessageClicked), _burn.Tip("mail_burn").OnClick(OnDeleteMessage),
            _burnAll.OnClick(OnDeleteAllMessagesClicked), _mailCount.Grows()).Apart(Gap.Sign).Fill());
        _feet[BattlesTab].With(_watch.OnClick(OnViewCombatLogClicked).At(0, 0, 280, 100), _revenge.OnClick(OnRevengeAttackFortressClicked)
            .At(290, 0, 240, 100), _forgetFight.Tip("mail_forget_fight").OnClick(OnDeleteCombatLogClicked).At(546, 2),
            new Icon(Sign.Pin, 44).At(660, 26), _pinCount.At(700, 0, 146, 96));
        _feet[FriendsTab].With(_writeToFriend.OnClick(OnNewMailToFriendClicked).At(0, 0, 280, 100),
            _removeFriend.OnClick(OnRemoveFriend).At(546, 0, 300, 100));
        Component[] lists = [_mails, _fights, _friends];
        _mails.OnItemSelected.Bind(OnMailChosen);
        _fights.OnItemSelected.Bind(OnFightChosen);
        _friends.OnItemSelected.Bind(OnFriendChosen);
        var panel = new Panel();
        for (int i = 0; i < lists.Length; i++)
            panel.With(lists[i].At(Left, ListTop, 852, ListHeight), _empty[i].At(Left, 260, 852, 400), _feet[i].At(Left, FootTop, 852, 100));
        return new Stage(
            new Backdrop(_place.Fill()) { Picture = { Color = SKColors.Transparent }, Shade = 0.2f },
            new Signboard(Sign.Mail, "mail_title"), new ExitButton().OnClick(OnCloseClicked),
            _tabs.OnChange(OnTabClicked).At(630, 172, 880, 92), panel.OnColumns(0, 6, top: 248));
    }

    /// <summary>A row opens its letter or its menu, and the rest is in the bar, so the lists take the room of their feet.</summary>
    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        foreach (var list in (Component[])[_mails, _fights, _friends]) list.At(Left, ListTop, 852, FootTop + 76);
    }

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Guild, 1);

    /// <summary>A list without entries.</summary>
    private static Component Nothing(Sign sign, string textID) =>
        new Image { Enabled = false }.With(new Icon(sign, 200) { IsFaded = true }.At(326, 0),
            new Paragraph(textID, 34) { Role = Role.Quiet }.Centered().At(126, 240, 600, 140));
}

/*
 * Builds the letter sheet with its four pages: reading, writing, sent and empty. The controls are
 * fields, so the rest of the class can fill and switch them, while BuildLayout places them and
 * binds their clicks and input to handlers. Paint supplies the sprites separately. All pages fill
 * the same parchment and share one set of measures, so a change to Width, Inset or FootTop moves
 * them together.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class MailScreen
{
    /// <summary>
    /// Inner comes to 948 - 2 * 66 = 816. The foot reaches from 1068 to 1188.
    /// </summary>
    private const float Width = 948, Inset = 66, Inner = Width - 2 * Inset, FootTop = 1068, FootHeight = 120, LabelWidth = 170;

    // Only upright, where no inbox stands behind the letter.
    private readonly Backdrop? _scene = ScreenManager.IsPortrait ? new Backdrop { Shade = 0.2f } : null;

    // To read.
    private readonly Group _mailContent = new(), _header = new(), _portraitContainer = new();
    private readonly Image _newsletterGraphic = new() { PreserveAspect = true };
    /// <summary>
    /// Two pictures of the same kind, one for the reading page and one for the writing page,
    /// because each page holds its own.
    /// </summary>
    private readonly Image _watermark = Watermark(), _blankPage = Watermark();
    private readonly PortraitComponent _portrait = new();
    private readonly Hotspot _portraitButton = new(), _senderButton = new();
    private readonly SmallBar _levelXpSlider = new(Dye.Teal) { FollowsAtOnce = true };
    private readonly Icon _playerClassIcon = new(Sign.Warrior, 56);
    private readonly Showcase _nonPlayerImage = new(Sign.Mail);
    private readonly Caption _subjectText = new Caption("", 46) { MayEndInDots = true, TakesHits = true }.ToLeft();
    private readonly Label _senderText = new("mail_from", 32);
    private readonly Note _dateText = new();
    private readonly Paragraph _messageText = new("", 34);
    /// <summary>
    /// Created in the constructor, because it wraps _messageText and a field initializer cannot
    /// refer to another instance field.
    /// </summary>
    private readonly Scroller _messageScroll;
    private readonly Column _invitation = new Column().Apart(Gap.Sign);
    private readonly COAView _guildCoatOfArms = new(new Caption("", 46));
    private readonly WoodButton _joinButton = new("mail_join_guild");
    private readonly Note _guildMembers = new Note().Centered();
    private readonly Tool _previous = new(Sign.Previous, 96), _next = new(Sign.Next, 96), _deleteButton = new(Sign.Bin, 96);
    private readonly MainButton _replyButton = new("mail_answer", Sign.Reply);

    // To write.
    private readonly Group _inputMask = new();
    private readonly Field _receiver = new("mail_receiver_hint"), _subject = new("no_subject") { MaxLength = Writing.LongestSubject },
        _content = new("mail_content_hint") { IsMultiLine = true, MaxLength = Writing.LongestText, Margins = new(0, 10, 0, 10) };
    private readonly Switch _guildToggle = new("mail_to_guild");
    private readonly Line _guildRow = new();
    private readonly MainButton _sendButton = new("mail_send", Sign.Write);
    private readonly WoodButton _discardButton = new("mail_discard") { Destroys = true };

    // Sent, or nothing at all.
    private readonly Group _sentContainer = new(), _mailIconCanvas = new(), _checkIconCanvas = new(), _emptyContainer = new();
    private readonly Image _pigeon = new() { PreserveAspect = true }, _carrier = new() { PreserveAspect = true };

    public MailScreen()
    {
        _messageText.Node.Add(new CopyableText(_messageText));
        // A long subject is cut everywhere else.
        _subjectText.Node.Add(new ToolTip { GetText = () => _subjectText.Text });
        _messageScroll = new Scroller(_messageText);
    }

    protected override Node BuildLayout()
    {
        // The mark is centred 250 to the right of the middle, at 474 + 250 = 724, and so overlaps
        // the lower right of the carrier picture.
        _sentContainer.With(
            _mailIconCanvas.With(_carrier.Fill()).Around(Width / 2, 525, 600),
            _checkIconCanvas.With(new Image(Artwork.Of(Sign.Check, 150)).Fill()).Around(Width / 2 + 250, 680, 150),
            new Caption("mail_sent", 46).At(Inset, 790, Inner, 70));
        // Both parts are 600 wide and start at 174, which leaves 174 at the right as well: 174 +
        // 600 + 174 = 948.
        _emptyContainer.With(
            _pigeon.At(174, 300, 600, 450),
            new Paragraph("mail_nothing_chosen", 34) { Role = Role.Quiet }.Centered().At(174, 780, 600, 150));
        // The pages lie on top of each other, so showing two at once would mix their contents.
        var sheet = new Parchment(BuildLetter().Fill(), BuildComposer().Fill(), _sentContainer.Fill(), _emptyContainer.Fill()).OnColumns(0, 6);
        // The scene was decided when the screen was created. Without it the bare sheet is
        // returned; with it the sheet stands on a stage under a signboard.
        return _scene == null ? sheet : new Stage(_scene, new Signboard(Sign.Mail, "mail_title"), sheet);
    }

    private Group BuildLetter()
    {
        // Texts start at 220 + 32 = 252, right of the face, and have 816 - 252 = 564 left.
        const float FaceSize = 220, Beside = FaceSize + 32, Room = Inner - Beside;
        // The picture for senders who are not players and the portrait take the same square, so
        // one has to be hidden while the other shows. The rule starts at 245 and is 3 high, which
        // ends exactly at the header's height of 248.
        _header.High(FaceSize + 28).With(
            _nonPlayerImage.At(0, 0, FaceSize, FaceSize),
            _portraitContainer.Fill().With(
                _portraitButton.OnClick(OnCharacterClicked).With(_portrait.Fill()).At(0, 0, FaceSize, FaceSize),
                _playerClassIcon.At(FaceSize - 44, -10),
                _levelXpSlider.At(Beside, 172, 340, 46)),
            _subjectText.At(Beside, 0, Room, 62),
            _senderButton.OnClick(OnSenderClicked).With(_senderText.Fill()).At(Beside, 66, Room, 48),
            _dateText.At(Beside, 116, Room, 40),
            Rule().At(0, FaceSize + 25, Inner, 3));
        _invitation.With(
            Flow.InMiddle(300, 300, _guildCoatOfArms), _guildCoatOfArms.GuildName, _guildMembers,
            new SideBySide(
                new WoodButton("mail_look_at_guild").OnClick(OnViewGuildClicked), _joinButton.OnClick(OnJoinGuildClicked)));
        // The message scroller grows into whatever height the header, the newsletter picture and
        // the invitation leave. The watermark comes first so that it lies behind the text.
        return _mailContent.With(
            _watermark,
            new Column(_header, _newsletterGraphic.High(380), _messageScroll.Grows(), _invitation).At(Inset, Inset, Inner, FootTop - Inset - Gap.Row),
            Foot(_previous.Tip("mail_newer").OnClick(OnPreviousMessageClicked), _next.Tip("mail_older").OnClick(OnNextMessageClicked), Flow.Spring(),
                _deleteButton.Tip("mail_burn").OnClick(OnDeleteMessageClicked), _replyButton.OnClick(OnReplyClicked)));
    }

    private Group BuildComposer()
    {
        // All three fields report to the same handlers, so whether the letter can be sent is
        // judged on the whole input and not on the field that changed.
        foreach (var field in (Field[])[_receiver, _subject, _content])
        {
            field.OnChange(_ => OnSendInputChanged());
            field.Deselected.Bind(OnInputFieldDeselected);
        }
        // Submitting leads from the receiver to the subject and on to the content. The content has
        // many lines, so it gets no such step.
        _receiver.Submitted.Bind(_ => _subject.Focus());
        _subject.Submitted.Bind(_ => _content.Focus());
        // The letter is written on the parchment itself.
        _content.BackgroundImage!.Enabled = false;
        // The empty group is as wide as the labels, which lines the guild switch up with the
        // fields above and below it.
        return _inputMask.With(
            _blankPage,
            new Column(
                new Line(NameOf("mail_receiver"), _receiver.Grows().High(84)),
                _guildRow.With(new Group().Sized(LabelWidth, 60), _guildToggle.OnChange(OnGuildToggleChanged)),
                new Line(NameOf("mail_subject"), _subject.Grows().High(84)),
                new Line(NameOf("mail_content"), Rule().Wide(Inner - LabelWidth - Gap.Row).High(3)),
                _content.Grows(),
                Rule().High(3)).At(Inset, Inset, Inner, FootTop - Inset - Gap.Row),
            Foot(_discardButton.OnClick(OnDiscardMessageClicked), Flow.Spring(), _sendButton.OnClick(OnSendMessageClicked)));
    }

    private void Paint()
    {
        // Three images share one sprite: the pigeon of the empty page and the watermarks of the
        // reading and writing pages.
        _pigeon.Sprite = _watermark.Sprite = _blankPage.Sprite = ContentManager.GetContent<Sprite>(SystemMessageImageHelper.DefaultPicture);
        _carrier.Sprite = ContentManager.GetContent<Sprite>(SystemMessageImageHelper.LeavingPigeon);
        // Does nothing in a wide window, where there is no scene.
        _scene?.Picture.Sprite = ContentManager.GetContent<Sprite>(InboxScreen.Background);
    }

    /// <summary>
    /// Starts at 948 - 66 - 440 = 442 and ends at 882, the right edge of the content. From top to
    /// bottom it covers 718 to 1048, which leaves 20 above the foot.
    /// </summary>
    private static Image Watermark() =>
        new Image { PreserveAspect = true, Tint = new(1, 1, 1, 0.13f) }.At(Width - Inset - 440, FootTop - 350, 440, 330);

    /// <summary>
    /// Shared by the reading and writing pages, so their buttons stand at the same height.
    /// </summary>
    private static Line Foot(params ReadOnlySpan<Node> buttons) => new Line(buttons).Apart(Gap.Sign).At(Inset, FootTop, Inner, FootHeight);

    private static Image Rule() => new() { Color = Dye.Brass.WithAlpha(150) };

    /// <summary>
    /// The fixed width keeps the fields in one column. FixLabel runs on the finished text, so "To:"
    /// is shown as "To"; it drops colons and brackets anywhere in the text, not just at the end.
    /// </summary>
    private static Label NameOf(string fieldID) => new Label(fieldID) { PostProcess = FixLabel, Role = Role.Quiet }.Wide(LabelWidth);

    /// <summary>Some languages end the name of a field with signs that have no place here.</summary>
    private static string FixLabel(string text) => string.Concat(text.Split(':', '(', ')'));
}

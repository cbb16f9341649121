using VantorGames.Engine.Drawing;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class MailScreen
{
    private const float Width = 948;

    // To read.
    private readonly Image _letter = new() { Enabled = false }, _head = new() { Enabled = false }, _news = new() { Enabled = false },
        _newsPicture = new() { PreserveAspect = true };
    private readonly PortraitComponent _portrait = new();
    private readonly Hotspot _portraitButton = new(), _senderButton = new();
    private readonly Image _known = new() { Enabled = false };
    private readonly ToolTip _experience = new();
    private readonly Badge _level = new(Dye.Denim);
    private readonly Icon _class = new(Sign.Warrior, 56), _nobody = new(Sign.Mail, 170);
    private readonly Caption _subjectText = new Caption("", 46).ToLeft();
    private readonly Label _senderText = new("mail_from", 32);
    private readonly Note _dateText = new();
    private readonly Paragraph _text = new("", 34);
    private readonly Scroller _scroller;
    private readonly Image _invitation = new() { Enabled = false };
    private COAView _guildCoatOfArms = null!;
    private readonly Caption _guildName = new Caption("", 40).ToLeft();
    private readonly Note _guildMembers = new("mail_guild_members");
    private readonly Tool _previous = new(Sign.Previous, 96), _next = new(Sign.Next, 96), _delete = new(Sign.Bin, 96);
    private readonly MainButton _reply = new("mail_answer", Sign.Reply);

    // To write.
    private readonly Image _composer = new() { Enabled = false }, _guildRow = new() { Enabled = false };
    private readonly Field _receiver = new("mail_receiver_hint"), _subject = new("no_subject"),
        _content = new("mail_content_hint") { IsMultiLine = true };
    private readonly Switch _toGuild = new("mail_to_guild");
    private readonly MainButton _send = new("mail_send", Sign.Write);
    private readonly WoodButton _discard = new("mail_discard");

    // Sent.
    private readonly Image _sent = new() { Enabled = false };
    private readonly Group _envelope = new(), _tick = new();
    private float _envelopeTop;

    public MailScreen()
    {
        _text.Node.Add(new CopyableText(_text));
        _scroller = new Scroller(_text);
    }

    protected override Node BuildLayout()
    {
        BuildLetter();
        BuildComposer();
        _envelope.With(new Icon(Sign.Mail, 320).At(0, 0));
        _tick.With(new Icon(Sign.Check, 150).At(0, 0));
        _sent.With(_envelope.At(Width / 2 - 160, 330, 320, 320), _tick.At(Width / 2 + 70, 540, 150, 150),
            new Caption("mail_sent", 46).At(64, 740, Width - 128, 70));
        _envelopeTop = _envelope.Rect.Position.Y;
        return new Parchment(_letter.Fill(), _composer.Fill(), _sent.Fill()).OnColumns(0, 6);
    }

    private void BuildLetter()
    {
        _portraitButton.Node.Add(_experience);
        _portraitButton.OnClick(OnCharacterClicked).With(_portrait.Fill());
        _known.With(_portraitButton.At(0, 0, 220, 220), _level.At(-14, 168), _class.At(176, -14));
        _head.With(_nobody.At(89, 80), _known.At(64, 56, 220, 220),
            _subjectText.At(316, 62, 580, 62), _senderButton.OnClick(OnSenderClicked).With(_senderText.Fill()).At(316, 132, 580, 46),
            _dateText.At(316, 184, 580, 40),
            Line(312));
        _news.With(_newsPicture.At(64, 52, Width - 128, 350));
        _invitation.With((_guildCoatOfArms = new(_guildName)).At(0, -10, 180, 180), _guildName.At(200, 0, 600, 50),
            _guildMembers.At(200, 50, 600, 36),
            new SmallButton("mail_look_at_guild").OnClick(OnViewGuildClicked).At(200, 94, 260, 76),
            new SmallButton("mail_join_guild").OnClick(OnJoinGuildClicked).At(476, 94, 260, 76));
        _letter.With(_head.Fill(), _news.Fill(), _scroller.Fill(64, 330, 44, 210), _invitation.At(64, 874, Width - 128, 170),
            _previous.Tip("mail_newer").OnClick(OpenNewer).At(60, 1086),
            _next.Tip("mail_older").OnClick(OpenOlder).At(164, 1086),
            _delete.Tip("mail_burn").OnClick(OnDeleteMessageClicked).At(430, 1086), _reply.OnClick(OnReplyClicked).At(540, 1074, 348, 120));
    }

    private void BuildComposer()
    {
        const float Left = 64, Right = 300, Room = Width - Right - 64;
        foreach (var field in (Field[])[_receiver, _subject, _content])
        {
            field.OnChange(_ => UpdateWriting());
            field.Deselected.Bind(OnInputFieldDeselected);
        }
        // So large a field would blur.
        _content.BackgroundImage!.Enabled = false;
        _toGuild.OnChange(OnGuildToggleChanged);
        _guildRow.With(_toGuild.At(0, 0, 112, 60));
        _composer.With(Name("mail_receiver").At(Left, 64, 220, 84), _receiver.At(Right, 64, Room, 84),
            Name("mail_subject").At(Left, 166, 220, 84), _subject.At(Right, 166, Room, 84), _guildRow.At(Right, 268, Room, 60),
            Name("mail_content").At(Left, 268, 220, 60), Line(342), _content.At(Left, 346, Width - 128, 700), Line(1050),
            _discard.OnClick(OnDiscardMessageClicked).At(60, 1084, 300, 100), _send.OnClick(OnSendMessageClicked).At(540, 1074, 348, 120));
    }

    private static Image Line(float top) => new Image { Color = Dye.Brass.WithAlpha(150) }.At(60, top, Width - 120, 3);

    /// <summary>What belongs into the field beside it. Some languages end such words with signs that have no place here.</summary>
    private static Label Name(string textID) => new(textID) { PostProcess = text => string.Concat(text.Split(':', '(', ')')), Role = Role.Quiet };
}

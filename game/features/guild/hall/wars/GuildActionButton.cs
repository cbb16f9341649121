using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A drawer of the guild's page: a sign or a face, a name, and below it how things stand.</summary>
public sealed class GuildActionButton : VantorButton, IGround
{
    private const string EndOfName = "</color>";
    // The frame is made for larger pictures.
    private const float FrameSize = 152, SmallFrame = 62;

    private readonly Image _face = Artwork.Frame("drawer"), _rim = Artwork.Frame("focus"), _frame = Artwork.Frame("rim");
    private readonly Caption _name = new Caption("", 34).ToLeft();
    private readonly Paragraph _state =
        new Paragraph("", Sizes.Note) { VerticalAlign = VerticalAlign.Middle, LineSpacing = 0.88f, MayEndInDots = true }.Centered();
    private readonly Icon _check = new(Sign.Check, 56);

    public GuildActionButton(Sign sign)
    {
        Picture = new() { Sprite = Artwork.Of(sign) };
        (Target, Transition) = (_face, Transition.SpriteSwap);
        Sprites = new StateSprites
        {
            Highlighted = Artwork.Part("drawer_hover"), Pressed = Artwork.Part("drawer_hover"), Disabled = Artwork.Part("drawer_disabled")
        };
        _rim.Node.Add(new AlphaFlash { Min = 0.1f, Max = 0.9f, Speed = MathF.Tau / 1.2f });
        _frame.Rect.Scale = new(SmallFrame / FrameSize);
        this.With(_face.Fill(), Backdrop.At(18, 14, 54, 54), Picture.At(18, 14, 54, 54),
            _frame.Around(45, 41, FrameSize).Hidden(), _name, _state.Fill(18, 62, 18, 6),
            _rim.Fill(2).Hidden(), _check.Hidden());
        Node.Add(new ToolTip { GetText = () => Text.Text });
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>Its name, and all that there is to say; <see cref="Refresh"/> shows it.</summary>
    public new LocaText Text { get; } = new() { Settings = new() { PartIndex = -1, PreProcess = JoinColumns } };
    public GrayscaleImage Picture { get; }
    public GrayscaleImage Backdrop { get; } = new() { Enabled = false };

    /// <summary>The picture has its place behind it, and a frame.</summary>
    public void FramePicture()
    {
        Backdrop.Enabled = _frame.Shown = true;
        Place();
    }

    public void Show(string textID, params string[] values)
    {
        Text.Values = values.Length == 0 ? null : [values];
        Text.TextID = textID;
        Refresh();
    }

    /// <param name="isOn">It can be pressed.</param>
    /// <param name="isCalling">The player is expected to do so: the rim breathes and the picture glints.</param>
    /// <param name="isChecked">He has done it.</param>
    public void SetState(bool isOn, bool isCalling = false, bool isChecked = false)
    {
        Interactable = isOn;
        Picture.IsGrayscale = Backdrop.IsGrayscale = !isOn;
        _frame.SetAlpha(isOn ? 1 : 0.5f);
        var glints = Node.GetAbove<MaterialPool>();
        if (isCalling) glints?.GetMaterial(Picture);
        else glints?.ReturnMaterial(Picture);
        _rim.Shown = isCalling;
        // A click that is meant to join must not follow a name instead.
        _state.Node.Get<LinkText>()!.Enabled = !isCalling;
        _check.Shown = isChecked;
    }

    /// <summary>The first part of the text is the name, the next one stands below it. The rest is told by the tooltip.</summary>
    public void Refresh()
    {
        string text = Text.Text;
        int end = text.IndexOf(EndOfName, StringComparison.Ordinal);
        _name.Text = end < 0 ? text : text[(text.IndexOf('>') + 1)..end];
        _state.Text = end < 0 ? "" : text[(end + EndOfName.Length)..].Trim();
    }

    protected override void OnResized()
    {
        base.OnResized();
        Place();
    }

    protected override void OnShown()
    {
        base.OnShown();
        Place();
    }

    private static string JoinColumns(string text) => ScreenManager.IsPortrait ? text.Replace("<tab:100>", " ", StringComparison.Ordinal) : text;

    private void Place()
    {
        float left = _frame.Shown ? 88 : 78;
        _name.At(left, 14, Rect.Width - left - 26, 54);
        _check.At(Rect.Width - 46, -10);
    }
}

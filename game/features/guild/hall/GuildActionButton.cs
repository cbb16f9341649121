namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A drawer of the guild's page: a sign or a face, a name, and below it how things stand.</summary>
public sealed class GuildActionButton : VantorButton, IGround
{
    private const string EndOfName = "</color>";

    private readonly Image _face = Artwork.Frame("drawer"), _rim = Artwork.Frame("focus");
    private readonly Caption _name = new Caption("", 34).ToLeft();
    private readonly Paragraph _state = new Paragraph("", Sizes.Note) { Role = Role.Quiet }.Centered();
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
        this.With(_face.Fill(), Backdrop.At(20, 16, 70, 70), Picture.At(20, 16, 70, 70), _name, _state.Fill(16, 84, 16, 10),
            _rim.Fill(2).Hidden(), _check.Hidden());
        Node.Add(new ToolTip { GetText = () => Label.Text });
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>Its name, and all that there is to say; <see cref="Refresh"/> shows it.</summary>
    public LocaText Label { get; } = new() { Settings = new() { PartIndex = -1 } };
    public GrayscaleImage Picture { get; }
    public GrayscaleImage Backdrop { get; } = new() { Enabled = false };

    /// <summary>Something waits here: the rim breathes and the picture glints.</summary>
    public bool IsCalling { get; private set; }

    public void Show(string textID, params string[] values)
    {
        Label.Values = values.Length == 0 ? null : [values];
        Label.TextID = textID;
        Refresh();
    }

    /// <param name="isOn">It can be pressed.</param>
    /// <param name="isCalling">The player is expected to do so.</param>
    /// <param name="isChecked">He has done it.</param>
    public void SetState(bool isOn, bool isCalling = false, bool isChecked = false)
    {
        (Interactable, IsCalling) = (isOn, isCalling);
        Picture.IsGrayscale = Backdrop.IsGrayscale = !isOn;
        var glints = Node.GetAbove<MaterialPool>();
        if (isCalling) glints?.GetMaterial(Picture);
        else glints?.ReturnMaterial(Picture);
        _rim.Shown = isCalling;
        _check.Shown = isChecked;
    }

    /// <summary>The first part of the text is the name, the next one stands below it. The rest is told by the tooltip.</summary>
    public void Refresh()
    {
        string text = Label.Text;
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

    private void Place()
    {
        _name.At(100, 16, Rect.Width - 116, 70);
        _check.At(Rect.Width - 46, -10);
    }
}

using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A plate on the guild's page: a large sign or a face, a name, and below it how things stand.</summary>
public sealed class GuildActionButton : VantorButton, IGround
{
    private const string EndOfName = "</color>";
    private const float Inset = 18, AfterWords = 28, LargestPicture = 88, NameHeight = 38;

    private readonly Image _face = Artwork.Frame("drawer"), _rim = Artwork.Frame("focus"), _frame = Artwork.Frame("rim");
    private readonly Caption _name = new Caption("", 34).ToLeft();
    private readonly Paragraph _state = new("", Sizes.Note) { LineSpacing = 0.84f, EndsInDots = true, MayEndInDots = true };
    private readonly Icon _check = new(Sign.Check, 56);

    private string _words = "";

    public GuildActionButton(Sign sign)
    {
        Picture = new() { Sprite = Artwork.Of(sign) };
        (Target, Transition, NoChildDisabledState) = (_face, Transition.SpriteSwap, true);
        _rim.Node.Add(new AlphaFlash { Min = 0.4f, Max = 1, Speed = MathF.Tau / 1.2f });
        this.With(_face.Fill(), Backdrop, Picture, _frame.Hidden(), _name, _state, _rim.Fill(2).Hidden(), _check.Hidden());
        Node.Add(new ToolTip { GetText = () => Text.Text });
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>Its name, and all that there is to say; <see cref="Refresh"/> shows it.</summary>
    public new LocaText Text { get; } = new() { Settings = new() { PartIndex = -1, PreProcess = JoinColumns } };
    public GrayscaleImage Picture { get; }
    public GrayscaleImage Backdrop { get; } = new() { Enabled = false };

    /// <summary>The picture has its place behind it, and a frame.</summary>
    public void FramePicture() => Backdrop.Enabled = _frame.Shown = true;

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
        Look("drawer_disabled", isGray: !isOn);
        var glints = Node.GetAbove<MaterialPool>();
        if (isCalling) glints?.GetMaterial(Picture);
        else glints?.ReturnMaterial(Picture);
        _rim.Shown = isCalling;
        // A click that is meant to join must not follow a name instead.
        _state.Node.Get<LinkText>()!.Enabled = !isCalling;
        _check.Shown = isChecked;
    }

    /// <summary>There is nothing to press, only something to know.</summary>
    public void SetNews()
    {
        SetState(isOn: false);
        Look("plate", isGray: false);
    }

    /// <summary>The first part of the text is the name, the next one stands below it. The rest is told by the tooltip.</summary>
    public void Refresh()
    {
        string text = Text.Text;
        int end = text.IndexOf(EndOfName, StringComparison.Ordinal);
        _name.Text = end < 0 ? text : text[(text.IndexOf('>') + 1)..end];
        _words = end < 0 ? "" : text[(end + EndOfName.Length)..].Trim();
        Place();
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

    private void Look(string whileOff, bool isGray)
    {
        Sprites = new StateSprites
        {
            Highlighted = Artwork.Part("drawer_hover"), Pressed = Artwork.Part("drawer_hover"), Disabled = Artwork.Part(whileOff)
        };
        UpdateState(atOnce: true);
        Picture.IsGrayscale = Backdrop.IsGrayscale = isGray;
        _frame.SetAlpha(isGray ? 0.5f : 1);
    }

    /// <summary>Name and state stand together in the middle, whether that takes one line or two.</summary>
    private void Place()
    {
        float height = Rect.Height, picture = Math.Min(LargestPicture, height - 2 * Inset), top = (height - picture) / 2;
        float left = Inset + picture + Gap.Row, width = Rect.Width - left - AfterWords;
        foreach (var layer in (Image[])[Backdrop, Picture]) layer.At(Inset, top, picture, picture);
        _frame.At(Inset - 5, top - 5, picture + 10, picture + 10);
        _check.At(Rect.Width - 46, -10);
        float room = height - NameHeight - Gap.Sign, words = Fit(width, room), nameTop = (height - NameHeight - words) / 2;
        _name.At(left, nameTop, width, NameHeight);
        _state.At(left, nameTop + NameHeight, width, words);
    }

    /// <summary>Each statement has its line, unless there are too many of them for that. The last ones may be left to the tooltip.</summary>
    /// <returns>How high the words are.</returns>
    private float Fit(float width, float room)
    {
        string words = _state.Text = Choose(_words.Split('\n'), text => _state.Measure(text, width).Y <= room);
        if (words.Length == 0) return 0;
        float height = _state.Measure(words, width).Y, line = Math.Max(1, _state.Measure("1\n2", width).Y - _state.Measure("1", width).Y);
        // Only whole lines count: half a line more would push the name over the rim.
        while (height > room && height > line) height -= line;
        return height;
    }

    private static string Choose(string[] statements, Predicate<string> fits)
    {
        for (int told = statements.Length; told > 0; told--)
        {
            for (int joined = 1; joined <= told; joined++)
            {
                string words = string.Join('\n', [string.Join(", ", statements[..joined]), .. statements[joined..told]]);
                if (fits(words)) return words;
            }
        }
        return statements[0];
    }
}

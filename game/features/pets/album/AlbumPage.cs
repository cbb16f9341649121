using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A page of the album, by itself a blank one. It fills itself when it is first shown after the album was opened.</summary>
public class AlbumPage : Component, IGround
{
    public const float Width = 816, Height = 1076;

    /// <summary>What lies inside the printed border.</summary>
    protected const float InnerWidth = 724, InnerHeight = 954;

    private const float BesideSpine = 56, Top = 50;

    private readonly Image _backgroundImage = new() { TakesHits = true };
    private readonly Note _pageNumberText = new Note().Centered();
    private int _initializedForSession;

    public AlbumPage()
    {
        Node.Add(new PictureCache());
        this.With(_backgroundImage.Fill(), Content.With(_pageNumberText.At(0, InnerHeight, InnerWidth, 34)));
    }

    public Roles Roles => Roles.OnParchment;

    internal static AlbumBookSprites? Sprites => ContentManager.GetContent<AlbumBookSprites>();

    protected Group Content { get; } = new();

    /// <summary>From 1; a blank page has none.</summary>
    protected int PageNumber
    {
        get;
        set => (field, _initializedForSession) = (value, 0);
    }

    /// <summary>Puts it on its side of the book.</summary>
    public AlbumPage Lay(bool isLeft)
    {
        SetBackground(isLeft ? Sprites?.PageLeftSprite : Sprites?.PageRightSprite);
        Content.At(isLeft ? Width - InnerWidth - BesideSpine : BesideSpine, Top, InnerWidth, InnerHeight);
        return this.At(isLeft ? 0 : Width, 0, Width, Height);
    }

    public void SetBackground(Sprite? sprite) => _backgroundImage.Sprite = sprite;

    /// <summary>It may be shown next, so its pictures are ordered.</summary>
    public virtual void Prepare() => FillOnce();

    protected override void OnShown() => FillOnce();

    protected virtual void FillPage() { }

    /// <summary>For a page that is left empty.</summary>
    protected static Group Keepsake() => new Group().Fill().With(
        new Image(Sprites?.Flower).At(112, 150, 500, 500),
        new Paragraph("album_empty_page") { Role = Role.Quiet }.Centered().At(130, 680, InnerWidth - 260, 140));

    /// <summary>Developers see what a name belongs to.</summary>
    protected static string Marked(object id, string name) => DebugPanel.IsEnabled ? $"{$"{id}".MakeRed()} {name}" : name;

    /// <summary>Two pictures to a page lie askew, the upper at the left and the lower at the right, each with its name beside it.</summary>
    protected void PasteLarge(int row, AlbumMount mount, LocaText name)
    {
        const float size = 396, margin = 46;
        float top = 62 + row * (size + 36);
        mount.At(row == 0 ? margin : InnerWidth - size - margin, top, size, size).Rect.Turn = row == 0 ? 2.5f : -2;
        Content.With(mount, name.At(row == 0 ? size + 58 : 14, top, InnerWidth - size - 72, size));
    }

    private void FillOnce()
    {
        if (PageNumber == 0 || IsInitialized()) return;
        _pageNumberText.Text = PageNumber.ToNumberString();
        FillPage();
    }

    /// <summary>Whoever hears no must fill the page.</summary>
    private bool IsInitialized()
    {
        bool isInitialized = _initializedForSession == AlbumScreen.Session;
        _initializedForSession = AlbumScreen.Session;
        return isInitialized;
    }
}

/// <summary>Four corners that hold a picture, or wait for one.</summary>
public sealed class AlbumMount : Component
{
    private readonly Image _paper = new(AlbumPage.Sprites?.Mount), _wash = new(AlbumPage.Sprites?.Wash);
    private readonly Image _gap = new() { Color = Roles.OnParchment[Role.Quiet].WithAlpha(32) };

    public AlbumMount(Component picture, SKColor? wash = null)
    {
        _wash.Color = wash?.WithAlpha(190) ?? SKColors.Transparent;
        this.With(_gap.Fill(6), _paper.Fill(), _wash.Fill(4), picture, new Image(AlbumPage.Sprites?.Corners).Fill());
    }

    public bool IsFilled { set => (_paper.Shown, _wash.Shown, _gap.Shown) = (value, value, !value); }
}

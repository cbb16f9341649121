namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DemonPortalTabView
{
    private const float Inset = 48;

    private static readonly SKColor Light = new(0xFF5C8CF0);

    // A page of the tabs, or a smaller pane beside them.
    private readonly Panel _page = new();
    private readonly Board _pane = new();
    private readonly Caption _title = new("guild_portal");
    private readonly Tray _gate = new();
    private readonly GrayscaleImage _demon = new() { PreserveAspect = true };
    private readonly Image _demonShadow = new() { PreserveAspect = true, Color = new SKColor(0, 0, 0, 110) };
    private readonly Image _portal = new() { Color = Dye.Pale(Light) };
    private readonly SpriteFrameAnimation _portalAnimation = new() { TimePerSprite = 0.1f };
    private readonly SmallBar _demonLifeBar = new(Dye.Plum) { Max = 100 };
    private readonly Paragraph _portalText = new Paragraph("", Sizes.Note) { VerticalAlign = VerticalAlign.Middle }.Centered();
    private readonly MainButton _enterButton = new("fight_free");
    private readonly Icon _portalChecked = new(Sign.Check, 72);

    public DemonPortalTabView()
    {
        _portal.Node.Add(_portalAnimation);
        _gate.With(
            new Mask().Fill(6).With(new Image(Artwork.Particle("glow")) { Color = Light }.Fill(-110), _portal.Fill(-70)),
            _demonShadow.Fill(26, 26, 10, 2), _demon.Fill(14), _portalChecked.At(Gap.Sign, Gap.Sign));
        this.With(_page.Fill(), _pane.Fill(), _title, _gate, _demonLifeBar, _portalText, _enterButton.OnClick(OnPortalBattleClicked));
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    /// <summary>The demon stands above the words, or beside them where the view is wider than high.</summary>
    private void Place()
    {
        bool isBeside = Rect.Width > Rect.Height;
        (_page.Shown, _pane.Shown) = (isBeside, !isBeside);
        float left = isBeside ? 548 : Inset, width = Rect.Width - Inset - left, foot = Rect.Height - Inset - 112;
        _title.At(left, isBeside ? 64 : 44, width, 52);
        _enterButton.At(left, foot, width, 112);
        if (isBeside) _gate.At(Inset, Inset, 476, Rect.Height - 2 * Inset);
        else _gate.At(Inset, 98, width, 272);
        _demonLifeBar.At(left, isBeside ? foot - 70 : 376, width, 46);
        _portalText.Size = isBeside ? Sizes.Body : Sizes.Note;
        if (isBeside) _portalText.At(left + Gap.Group, 116, width - 2 * Gap.Group, foot - 186);
        else _portalText.At(left, 422, width, foot - 422);
    }
}

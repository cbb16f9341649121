/*
 * Builds and places the parts of the demon portal view: a gate at the left, the words beside it
 * and the fight button at the right. The constructor nests them once, while Place computes
 * positions from the current size and so runs on showing and on resizing. What the parts show is
 * set by SetDemonInfo.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DemonPortalTabView
{
    private const float GateWidth = 248, ButtonWidth = 260, Rise = 20;

    private static readonly SKColor Light = new(0xFF5C8CF0);

    private readonly Board _pane = new();
    private readonly Caption _title = new Caption("guild_portal").ToLeft();
    private readonly Column _words = new Column { Along = Align.Center }.Apart(0);
    private readonly Tray _gate = new();
    private readonly GrayscaleImage _demon = new() { PreserveAspect = true };
    private readonly Image _demonShadow = new() { PreserveAspect = true, Color = new SKColor(0, 0, 0, 110) };
    private readonly Image _portal = new() { Color = Dye.Pale(Light) };
    private readonly SpriteFrameAnimation _portalAnimation = new() { TimePerSprite = 0.1f };
    private readonly SmallBar _demonLifeBar = new(Dye.Plum) { Max = 100 };
    private readonly Paragraph _portalText = new("", Sizes.Note) { LineSpacing = 0.88f };
    private readonly MainButton _enterButton = new("fight_free") { IsRare = true };
    private readonly Icon _portalChecked = new(Sign.Check, 72);

    public DemonPortalTabView()
    {
        _portal.Node.Add(_portalAnimation);
        // Glow and portal reach past the gate and are cut by the mask; demon and shadow are added
        // outside it, so they may overlap its edges.
        _gate.With(new Mask().Fill(6).With(new Image(Artwork.Particle("glow")) { Color = Light }.Fill(-110), _portal.Fill(-70)));
        this.With(_pane.Fill(), _gate, _demonShadow, _demon, _demonLifeBar, _portalChecked,
            _words.With(_title, _portalText), _enterButton.OnClick(OnPortalBattleClicked));
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    /// <summary>The demon is larger than its gate, and has its life at its feet.</summary>
    private void Place()
    {
        float inset = _pane.Inset, left = inset + GateWidth + Gap.Group, foot = Rect.Height - inset, end = Rect.Width - inset - Gap.Sign;
        float width = end - ButtonWidth - Gap.Group - left, demon = foot + Rise;
        _gate.At(inset - 6, inset - 6, GateWidth, foot - inset + 12);
        // With height 400 and inset 20, foot is 380 and the demon 400 square: it starts 20 above
        // the view and at 14 + (248 - 400) / 2 = -62, centred on the gate. The shadow lies 12
        // further right.
        foreach (var (image, aside) in new[] { (_demonShadow, 12f), (_demon, 0) })
            image.At(inset - 6 + (GateWidth - demon) / 2 + aside, foot - demon, demon, demon);
        _demonLifeBar.At(inset + Gap.Sign, foot - 42, GateWidth - 12 - 2 * Gap.Sign, 46);
        _portalChecked.At(inset, inset);
        _words.At(left, Gap.Group, width, Rect.Height - 2 * Gap.Group);
        _enterButton.At(end - ButtonWidth, (Rect.Height - 120) / 2, ButtonWidth, 120);
    }
}

/*
 * Builds the fixed scene of the toilet screen and turns the fill of the tank into picture
 * positions. The constructor makes the parts and wires clicks, tips and the end of the glow;
 * BuildLayout then puts the finished scene on a stage. Tank, liquid, chain and flash get their
 * sprites later from Paint, and Fill runs at each refresh of the tavern values.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ToiletScreen
{
    private readonly Backdrop _scene;
    private readonly Image _liquid = new() { Kind = ImageKind.Filled, FillDirection = FillDirection.FromBottom }, _tank = new(), _topLight = new(),
        _chain = new(), _flash = new();
    /// <summary>
    /// Neither starts by itself: a click on the chain plays _pull, and a completed flush plays
    /// _glow.
    /// </summary>
    private readonly SpriteFrameAnimation _pull = new() { Loop = false, AutoPlay = false, TimePerSprite = 0.08f }, _glow = new()
    {
        Loop = false, AutoPlay = false, TimePerSprite = 0.12f
    };
    private readonly ToiletSlot _bowl = new();
    private readonly Image _surface = new(SpriteProvider.PixelSprite) { Color = new SKColor(0xFF2B1A16) };
    /// <summary>
    /// Invisible, but it takes hits, so the tooltip added in BuildLayout has an area to answer on.
    /// </summary>
    private readonly Image _tankPlace = new() { Color = SKColors.Transparent, TakesHits = true };
    private readonly Hotspot _chainPlace = new();
    private readonly Caption _aura = new("", 56), _level = new("", 64);
    private readonly Label _hint = new Label().Centered();
    private readonly PointingArrow _pullMe = new() { Sprite = Artwork.Get("dot/ui", "tutorial_arrow") };

    public ToiletScreen()
    {
        _chainPlace.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill()).Tip("toilet_chain").OnClick(OnFlushClicked);
        _chain.Node.Add(_pull);
        _flash.Node.Add(_glow);
        // _flash stays shown while the glow plays, so its end needs a refresh of its own to hide
        // it again.
        _glow.OnAnimationEnded += OnTavernModelChanged;
        _scene = new Backdrop(_liquid, _surface, _tank, _topLight, _chain, _flash, _level.At(1640, 420, 320, 100), _tankPlace.At(1600, 280, 400, 400),
            new Card(new Note("toilet_aura").Centered().Fill(20, 14, 20, 90), _aura.Fill(20, 60, 20, 14)).Tip("toilet_aura_hint")
                .At(1350, 270, 200, 150),
            new Board(_hint.Fill(30, 14, 30, 18)).At(1580, 690, 440, 96), _pullMe.PointLeft().At(2130, 576),
            _chainPlace.At(2030, 290, 140, 500), _bowl.At(1520, 770, 560, 400))
        { KeepsSizeUpright = true };
    }

    /// <summary>The picture of the brew goes on above the brim and below the ground of the tank.</summary>
    private void Fill(float filled)
    {
        // Heights count downward. Half full gives top = 469 and a fill of (680 - 469) / 400 =
        // 0.5275; empty still shows 0.165 and full only 0.89. An overfull tank is capped at 1, so
        // the surface stops at 324.
        const float brim = 324, ground = 614, lowest = 680, height = 400;
        float top = float.Lerp(ground, brim, Math.Min(filled, 1));
        _liquid.FillAmount = (lowest - top) / height;
        _surface.At(1617, top, 353, 6);
    }

    protected override Node BuildLayout()
    {
        // A function, so the numbers are read when the tip asks for them, not when the layout is
        // built.
        _tankPlace.Node.Add(new ToolTip { GetText = () => LocaProvider.Localize("toilet_tank", GetTankValues()) });
        return new Stage(
            _scene,
            new Signboard(Sign.Toilet, "toilet_name"),
            new ExitButton());
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class TownScreen
{
    private const double SecondsBeforeGlide = 5;
    // As far as a high window may see over the town.
    private const float Heaven = 1200;

    private readonly TownPart _background = new(TownSpriteType.Background), _wallFlowers = new(TownSpriteType.CityWallOverlay),
        _lamp = new(TownSpriteType.Lamp);
    private readonly FlipBook _redFlag = new(0.11f), _yellowFlag = new(0.13f), _smoke = new(0.12f), _fire = new(0.1f), _guardFire = new(0.1f);
    private readonly Image _fogOverlay = new Image().Hidden(), _speedServerOverlay = new Image().Hidden(), _guardSdFireOverlay = new();
    // The lanterns of the tavern, the street and the waggon.
    private readonly Group _nightOverlay = new Group { TakesHits = false }
        .With(Lantern(734, 790), Lantern(858, 790), Lantern(1485, 864), Lantern(1508, 1060));
    private readonly TownGuard[] _guards = [new(), new(), new()];
    private readonly TownPets _petFigures = new();
    private readonly Gems _gems = new();
    private readonly Snow _snow = new();
    private readonly Signboard _name = new(Sign.Town, "town_name");
    private readonly EventPortal _portal = new();
    private readonly EventReminder _reminder;

    private readonly TownTimer _questTimer = new(Sign.Clock, Dye.Ochre), _workTimer = new(Sign.Gold, Dye.Leaf),
        _arenaTimer = new(Sign.Arena, Dye.Brick),
        _dungeonTimer = new(Sign.Key, Dye.Plum), _speedTimer = new(Sign.Speed, Dye.Teal);

    private readonly HZScreenScroller _scroller;

    /// <summary>From the back to the front.</summary>
    public TownScreen()
    {
        _reminder = new EventReminder(_portal.Frame);
        var square = new Backdrop(
            _background, _fortress, _dungeons, _cityGuard, _hallOfFame, _wallFlowers, _guild, _weaponShop, _magicShop, _blacksmith,
            _arena, _tavern, _portal.Frame, _portal.Glow.At(2002, 764, 200, 250), _portal.Special,
            _redFlag, _yellowFlag, _smoke, _fire, _portal.Light, new TownLights(_fortress, _dungeons),
            _witch, _well, _stables, _pets, _notices, _waggon, _dealer, _cat, _lamp, _nightOverlay.Fill(), _speedServerOverlay,
            _guards[0], _guards[1], _guards[2], _guardFire, _guardSdFireOverlay, _petFigures, _frameSeller, _gems, new SecretSpots(),
            _fogOverlay.At(0, 540, 2560, 900), _snow.Fill(0, -Heaven, 0, -Heaven),
            _questTimer.Bar.At(736, 556), _workTimer.Bar.At(1580, 420), _arenaTimer.Bar.At(1720, 566), _dungeonTimer.Bar.At(1900, 256),
            _portal.Timer, _portal.News.At(2072, 592));
        _speedServerOverlay.With(Cord(820), Cord(1700));
        _scroller = new HZScreenScroller(square) { Pages = 2.3f, CanZoom = true, AutoScrollUntilUsed = true };
    }

    protected override Node BuildLayout() => new Stage(
        _scroller,
        _name,
        // Where two ropes of pennants meet.
        _speedTimer.Bar.At(1846, 64),
        _reminder,
        new ExitButton(Sign.Leave));

    /// <summary>
    /// The reminder takes the place of the town's name and speaks of the portal, so the town stands still with that in sight below it. Then it
    /// glides back to the tavern.
    /// </summary>
    protected override void LayOutUpright(Node stage)
    {
        base.LayOutUpright(stage);
        // Below the pennants, since the hint to swipe lies at the foot.
        _speedTimer.Bar.At(StageGrid.Middle + 120, 296);
        var hint = new SwipeIndicator("town");
        stage.AddChild(hint);
        _reminder.Toggled = isShown =>
        {
            hint.Shown = _name.Shown = !isShown;
            (_scroller.CanScrollManually, _scroller.OnEnableScrollPercent) = (!isShown, isShown ? 1 : null);
            if (isShown) (_scroller.HasBeenUsed, _scroller.HorizontalNormalizedPosition) = (true, 1);
            else Run(GlideToTavern());
        };
    }

    /// <summary>Whoever has been told of the portal may want to enter it first.</summary>
    private IEnumerator<Wait> GlideToTavern()
    {
        yield return Wait.Seconds(SecondsBeforeGlide);
        if (!_reminder.Shown && _scroller.HorizontalNormalizedPosition == 1) _scroller.FocusChild(_tavern);
    }

    /// <summary>Two ropes of pennants hang on it.</summary>
    private static Image Cord(float x) =>
        new Image(SpriteProvider.PixelSprite) { Color = new SKColor(0xFF6F4629) }.At(x - 4, -Heaven, 8, Heaven + 14);

    private static Image Lantern(float x, float y) => new Image(Artwork.Particle("glow")) { Color = new(1, 0.82f, 0.45f, 0.55f) }.Around(x, y, 130);
}

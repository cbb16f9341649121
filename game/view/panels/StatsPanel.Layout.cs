/*
 * Builds two faces of the panel: _stats for the player and _title for the name of the game, which
 * StatsVisible swaps. Within _stats, _wide holds what needs an open cabinet and _narrow the short
 * amounts for a folded one, while portrait, calling, level and shards serve both. Arrange
 * therefore fades the groups and moves only those four.
 */
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class StatsPanel : IInCabinet
{
    private readonly HeroFace _face = new();
    private readonly VantorButton _hero = new() { Transition = Transition.None };
    private readonly Icon _calling = new(Sign.Warrior, 68), _creator = new(Sign.Brush, 40);
    private readonly Badge _level = new(Dye.Denim);
    private readonly NumberedNotificationHint _shards = new();
    private readonly Caption _name = new Caption("", 36).ToLeft();
    private readonly Note _guild = new() { Wraps = true, MinSize = 22, LineSpacing = 0.85f, VerticalAlign = VerticalAlign.Middle };
    private readonly Purse _goldPurse = new(Sign.Gold), _mushroomPurse = new(Sign.Mushroom);
    private readonly SmallBar _experience = new(Dye.Teal);
    private readonly Tool _dealer = new(Sign.Plus, 68);
    private readonly VantorButton _unsaved = new();
    private readonly Caption _foldedGold = new Caption("", 28) { MinSize = 22 }.ToRight(),
        _foldedMushrooms = new Caption("", 28) { MinSize = 22 }.ToRight();
    /// <summary>
    /// Made in the constructor, since a field initializer cannot refer to the instance methods that
    /// show the numbers.
    /// </summary>
    private readonly RunningNumber _coins, _mushrooms;
    /// <summary>
    /// The alpha of _wide also steers HomeOf: at 0 the purses cannot be seen, and the portrait
    /// stands in for them.
    /// </summary>
    private readonly Group _wide = new(), _narrow = new(), _titleGroup = new();
    private readonly Image _logo = new(SpriteProvider.GameLogoSprite);
    private readonly Icon _emblem = new(Sign.Mushroom, 104);
    private readonly Caption _gameName = new("", 60) { Text = AppInfo.LongName };
    private readonly Component _stats, _title;

    public StatsPanel()
    {
        (_coins, _mushrooms) = (new RunningNumber(ShowCoins), new RunningNumber(ShowMushrooms));
        // The gold purse runs from 262 to 520. The one for mushrooms ends at 458, which leaves
        // room for the button of the dealer beside it.
        _stats = new Image { Enabled = false }.With(
            _coins, _mushrooms,
            _wide.Fill().With(
                _name.At(266, 22, 254, 50),
                _goldPurse.At(262, 82, 258, 60),
                _mushroomPurse.At(262, 148, 196, 60),
                _dealer.At(456, 144).Tip("nav_more_mushrooms").OnClick(OpenDealer),
                _guild.At(266, 212, 254, 60), _creator.At(206, 88).Hidden(),
                _unsaved.At(14, 268, 56, 56).OnClick(OnSaveCharacterClicked).Hidden(),
                _experience),
            _narrow.Fill().With(
                new Icon(Sign.Gold, 38).At(431, 139), _foldedGold.At(466, 138, 66, 40),
                new Icon(Sign.Mushroom, 38).At(431, 185), _foldedMushrooms.At(466, 184, 66, 40)),
            _hero.With(_face.Fill()).OnClick(OpenCharacter),
            _calling, _level, _shards).Fill();
        _unsaved.Node.Add(new Image(Artwork.Of(Sign.Save)));
        // The tip gets a method and not a text, because no player is known while the panel is
        // built.
        _hero.Node.Add(new ToolTip { GetText = Describe, ToolTipCanvas = ToolTipCanvasType.Navigation });
        _title = new Image { Enabled = false }.Fill().With(
            // The bar of an upright window is too low for the names on their board.
            _titleGroup.Fill().With(ScreenManager.IsPortrait ? [_emblem, _gameName.Sized(500, 80)] : [_logo.At(24, 12, 500, 305)]));
        this.With(_stats, _title).Fill();
        // The experience bar gets no place in the tree above. This call is repeated in ShowPlayer,
        // after the save button has been shown or hidden.
        PlaceExperience();
    }

    /// <summary>Where the player keeps something.</summary>
    public Component HomeOf(Sign kind) => _wide.Alpha <= 0 ? _hero : kind switch
    {
        Sign.Gold => _goldPurse,
        Sign.Mushroom => _mushroomPurse,
        Sign.Experience => _experience,
        _ => _hero
    };

    public void Arrange(in CabinetSpace space)
    {
        space.Fade(_wide);
        space.FadeFolded(_narrow);
        space.Fade(_titleGroup);
        space.Put(_hero, open: SKRect.Create(16, 20, 236, 236), folded: SKRect.Create(8, 8, 112, 112));
        space.Put(_calling, open: SKRect.Create(188, 14, 68, 68), folded: SKRect.Create(82, 2, 40, 40));
        // The badge keeps its size of 52 in both places, while the portrait shrinks from 236 to
        // 112.
        space.Put(_level, open: SKRect.Create(36, 214, 52, 52), folded: SKRect.Create(4, 80, 52, 52));
        // Width and height are 0, so only a point is given. It lies within the lower right corner
        // of the portrait, open as well as folded.
        space.Put(_shards, open: SKRect.Create(228, 214, 0, 0), folded: SKRect.Create(104, 106, 0, 0));
    }
}

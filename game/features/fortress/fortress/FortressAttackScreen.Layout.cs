/*
 * Arranges the attack screen in two halves: the opponent's portrait, defenders and loot in one,
 * the adviser and the soldier slider in the other. The controls are made together with the screen
 * object; BuildLayout places them and hooks the slider and buttons to their handlers, which later
 * fill in texts, pictures and prices. The nested Defender shows one element of the enemy's defence
 * and hides itself when that element is absent.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressAttackScreen
{
    private readonly PortraitComponent _portrait = new();
    private readonly Caption _name = new Caption().ToLeft(), _troop = new();
    private readonly Paragraph _info = new("", Sizes.Note), _smileyText = new();
    private readonly Amount _wood = new(Sign.Wood, "fort_loot"), _stone = new(Sign.Stone, "fort_loot");
    /// <summary>
    /// ShowDefence addresses these by index: 0 is the wall, 1 the archers, 2 the mages. A change of
    /// order or number here has to be made there too.
    /// </summary>
    private readonly Defender[] _defenders = [new(), new(), new()];
    private readonly Paragraph _nobody = new("fort_no_defence") { Role = Role.Quiet };
    private readonly AmountSlider _slider = new();
    private readonly AdviceTrack _advice = new();
    private readonly Image _smiley = new() { PreserveAspect = true };
    private readonly Note _reroll = new();
    private readonly WoodButton _change = new("fort_other_neighbour", Sign.Renew) { WorksWhenTooDear = true };
    private readonly MainButton _attack = new("fort_attack", Sign.Attack);

    /// <summary>Theirs in one half, mine in the other.</summary>
    protected override Node BuildLayout()
    {
        var (face, sergeant) = ScreenManager.IsPortrait ? (164f, 184f) : (Dialog.SmallPicture, 380f);
        // Each move of the slider runs OnSoldierSliderChanged, which works out advice and buttons
        // again. The advice track hangs in the slider's own node, so it lies along the slider.
        _slider.OnChange(OnSoldierSliderChanged).Node.AddChild(_advice.Fill(28, 20, 28, 20)).SiblingIndex = 2;
        var theirs = new Column(
            new Line(_portrait.Sized(face, face), new Column(_name, _info).Apart(0).Grows()).Apart(Gap.Group),
            new Tray().Holding(new Columns([.. _defenders, _nobody]) { Narrowest = 200 }),
            new Columns(_wood, _stone));
        var advice = new Column(new Scroller(_smileyText).High(0).Grows(), _troop.ToLeft()).Apart(0);
        var sergeantSays = new Line(new PictureFrame(_smiley).Sized(sergeant, sergeant), advice.Grows()) { Spacing = Gap.Group, Stretch = true };
        var mine = new Tray().Holding(sergeantSays, new Stepper(_slider).Grows());
        return Dialog.Large("fort_attack_title", [new Halves(theirs, mine)],
            _change.OnClick(OnChangeOpponentClicked), _reroll, _attack.OnClick(OnAttackClicked)).OfScene();
    }

    /// <summary>Somebody who stands on the wall, or the wall.</summary>
    private sealed class Defender : Stack
    {
        private readonly Image _figure = new() { PreserveAspect = true };
        private readonly Label _text = new Label("", Sizes.Note) { Wraps = true }.Centered();

        /// <summary>An upright window has no height to spare, so the words stand beside the figure.</summary>
        public Defender() : base(ScreenManager.IsPortrait ? Axis.Horizontal : Axis.Vertical)
        {
            // Axis and size follow the same test and are chosen once, when the Defender is made.
            float size = ScreenManager.IsPortrait ? 88 : 150;
            this.With(_figure.Wide(size).High(size), _text.Grows());
        }

        public void Show(bool isThere, int picture, string name, long level)
        {
            Node.SetActive(isThere);
            // A hidden defender keeps its former picture and text, so callers may pass values
            // worked out from a count of zero without a sprite being loaded.
            if (!isThere) return;
            MonsterSprites.Load(_figure, picture);
            _text.Text = LocaProvider.Localize("fort_defender", name, level.ToNumberString());
        }
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressAttackScreen
{
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly Ribbon _name = new();
    private readonly Badge _level = new(Dye.Denim);
    private readonly Paragraph _info = new("", 34), _smileyText = new();
    private readonly Defender[] _defenders = [new(), new(), new()];
    private readonly Label _nobody = new("fort_no_defence") { Role = Role.Quiet };
    private readonly AmountSlider _slider = new() { WholeNumbers = true };
    private readonly AdviceTrack _advice = new();
    private readonly Tool _fewer = new(Sign.Minus, 72), _more = new(Sign.Plus, 72);
    private readonly Caption _troop = new("", 34);
    private readonly Image _smiley = new() { PreserveAspect = true };
    private readonly Note _reroll = new Note().Centered();
    private readonly WoodButton _change = new("fort_other_neighbour", Sign.Renew);
    private readonly MainButton _attack = new("fort_attack", Sign.Attack);

    protected override Node BuildLayout() => Dialog.Large(new Panel(
        _portrait.At(70, 90, 400, 400), _level.At(86, 112), _name.At(40, 470, 460, 104),
        new Tool(Sign.Close).OnClick(OnCloseClicked).At(1646, -30),
        new Scroller(_info).At(530, 84, 520, 400),
        new Tray(new Heading("fort_defence").At(20, 10, 540, 46), _nobody.Centered().At(20, 150, 540, 80), _defenders[0].At(20, 60),
            _defenders[1].At(20, 176), _defenders[2].At(20, 292)).At(1080, 84, 580, 424),
        _troop.At(530, 486, 520, 60),
        _fewer.OnClick(OnMinusClicked).At(60, 612), _slider.OnChange(OnSoldierSliderChanged).At(150, 604, 820, 60), _advice.At(178, 668, 764, 20),
        _more.OnClick(OnPlusClicked).At(988, 612),
        _smiley.At(1090, 556, 104, 104), _smileyText.At(1214, 520, 440, 190),
        _change.OnClick(OnChangeOpponentClicked).At(60, 730, 480, 100), _reroll.At(560, 750, 560, 60),
        _attack.OnClick(OnAttackClicked).At(1160, 720, 500, 120))).OfScene();

    /// <summary>Somebody who stands on the wall, or the wall.</summary>
    private sealed class Defender : Component
    {
        private readonly Image _figure = new() { PreserveAspect = true };
        private readonly Label _text = new() { Wraps = true };

        public Defender() => this.With(_figure.At(0, 0, 136, 114), _text.At(156, 0, 384, 114)).Sized(540, 114);

        public void Show(bool isThere, int picture, string name, long level)
        {
            Node.SetActive(isThere);
            if (!isThere) return;
            MonsterSprites.Load(_figure, picture);
            _text.Text = LocaProvider.Localize("own_fort_attack_unit_label", name, level.ToNumberString());
        }
    }
}

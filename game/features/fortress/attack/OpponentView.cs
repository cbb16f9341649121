namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The owner of the other fortress, his numbers beside the player's, and what there is to take.</summary>
internal sealed class OpponentView : Column
{
    private const float NumberWidth = 130;

    private readonly PortraitComponent _portrait = new();
    private readonly Icon _nobody = new(Sign.Help, 128);
    private readonly Caption _name = new Caption().ToLeft();
    private readonly Comparison _level = new(Sign.Hero, "fort_attack_level"), _strength = new(Sign.Fortress, "fort_building_name_01"),
        _rank = new(Sign.HallOfFame, "fort_attack_rank");
    private readonly Loot _wood = new(Sign.Wood), _stone = new(Sign.Stone);

    public OpponentView(float faceSize)
    {
        _name.Node.Add(new LinkText(_name));
        var heads = new Line(Flow.Spring(), new Note("fort_attack_theirs").ToRight().Wide(NumberWidth),
            new Note("fort_attack_yours").ToRight().Wide(NumberWidth))
        { Padding = new(0, 0, 16, 0) };
        var numbers = new Column(_name.High(50), heads.High(36), _level, _strength, _rank).Apart(4);
        this.With(new Line(_portrait.With(_nobody).Wide(faceSize), numbers.Grows()) { Spacing = Gap.Group, Stretch = true }.High(faceSize),
            new Columns(_wood, _stone));
    }

    public void Show(GameModel model, Player? opponent, OtherFortress? fortress)
    {
        var own = model.Players.Own;
        _portrait.SetPlayer(opponent, ScreenType.Fortress);
        _nobody.Shown = opponent == null;
        _name.Text = opponent?.Name.ToPlayerNameLink() ?? LocaProvider.Localize("arena_nobody");
        _level.Show(opponent?.Character.Level, own.Character.Level);
        _strength.Show(fortress?.FortressUpgrade, model.Fortresses.Own.FortressUpgrade);
        _rank.Show(opponent?.FortressRank, own.FortressRank);
        _wood.Show(fortress?.Wood ?? 0);
        _stone.Show(fortress?.Stone ?? 0);
    }

    private sealed class Comparison : Component
    {
        private readonly Label _theirs = new Label().ToRight();
        private readonly Note _mine = new Note().ToRight();

        public Comparison(Sign sign, string nameID) => this.Grows().High(40).With(Artwork.Frame("row").Fill(),
            new Line(new Icon(sign, 40), new Note(nameID).Grows(), _theirs.Wide(NumberWidth), _mine.Wide(NumberWidth)).Fill(12, 0, 16, 0));

        public void Show(long? theirs, long mine) => (_theirs.Text, _mine.Text) = (theirs?.ToNumberString() ?? "-", mine.ToNumberString());
    }

    private sealed class Loot : Component
    {
        private readonly Caption _amount = new Caption().ToRight();

        public Loot(Sign sign) => this.High(ScreenManager.IsPortrait ? 80 : 100).With(new DyedWood("tray").Fill(),
            new Line(new Icon(sign, 64), new Label("fort_loot") { Role = Role.Quiet }, _amount.Grows()).Fill(20, 0, 28, 0));

        public void Show(long amount) => (_amount.Text, _amount.Color) = (amount.ToNumberString(), Roles.OnWood[amount < 1 ? Role.Bad : Role.Text]);
    }
}

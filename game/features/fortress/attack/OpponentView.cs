/*
 * Shows whom the player would attack: portrait, name, three numbers against his own, the loot, and
 * the button for another opponent. The constructor lays the same parts out in one of two ways, by
 * the shape of the screen. Show then fills them and can be called repeatedly; it copes with a
 * missing opponent and a missing fortress, each on its own. Clicks on Next and the text of
 * NextIsFree are left to the owner.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The owner of the other fortress, his numbers with the player's below them, what there is to take, and the way to somebody else.</summary>
internal sealed class OpponentView : Column
{
    private readonly PortraitComponent _portrait = new();
    private readonly Icon _nobody = new(Sign.Help, 128);
    private readonly Caption _name = new Caption().ToLeft();
    private readonly Comparison _level = new(Sign.Hero, "fort_attack_level"), _strength = new(Sign.Fortress, "fort_building_name_01"),
        _rank = new(Sign.HallOfFame, "fort_attack_rank");
    private readonly Caption _wood = LootAmount(), _stone = LootAmount();

    public OpponentView(float faceSize)
    {
        _name.Node.Add(new LinkText(_name));
        var numbers = new Columns(_level, _strength, _rank) { Narrowest = 160, Spacing = Gap.Sign };
        // Only a line of its own has room for the longest name.
        var about = new Column(_name.High(46), new Line(NextIsFree.Grows(), Next)).Apart(4);
        var face = _portrait.With(_nobody).Sized(faceSize, faceSize).Wide(faceSize).High(faceSize);
        this.With(new Line(face, about.Grows()) { Spacing = Gap.Group }.AtTop());
        // Upright, the loot is a fourth cell beside the three comparisons. Otherwise numbers and
        // loot go into the column beside the face, below the name and the button.
        if (ScreenManager.IsPortrait)
        {
            // All numbers stand in one row below the face.
            this.Apart(Gap.Row).With(numbers.With(new Group().High(80).Tip("fort_loot").With(Artwork.Frame("row").Fill(),
                new Icon(Sign.Wood, 40).At(8, 0), _wood.ToLeft().Fill(56, 2, 4, 42),
                new Icon(Sign.Stone, 40).At(8, 38), _stone.ToLeft().Fill(56, 40, 4, 4))));
            return;
        }
        about.With(numbers, new Tray().High(72).With(new Line(new Label("fort_loot") { Role = Role.Quiet }, Flow.Spring(),
            new Icon(Sign.Wood, 56), _wood, new Group().Wide(Gap.Group), new Icon(Sign.Stone, 56), _stone)
        { Spacing = Gap.Sign }.Fill(24, 0, 28, 4)));
    }

    /// <summary>Looks for another fortress.</summary>
    public WoodButton Next { get; } = new("fort_next_target") { WorksWhenTooDear = true };
    public Note NextIsFree { get; } = new() { Wraps = true };

    public void Show(GameModel model, Player? opponent, OtherFortress? fortress)
    {
        var own = model.Players.Own;
        _portrait.SetPlayer(opponent, ScreenType.Fortress);
        _nobody.Shown = opponent == null;
        _name.Text = opponent?.Name.ToPlayerNameLink() ?? LocaProvider.Localize("arena_nobody");
        // Without an opponent this is null and not 0, so the comparison does not claim a number
        // that nobody has; the player's own value still appears.
        _level.Show(opponent?.Character.Level, own.Character.Level);
        _strength.Show(fortress?.FortressUpgrade, model.Fortresses.Own.FortressUpgrade);
        _rank.Show(opponent?.FortressRank, own.FortressRank);
        // Without a fortress the loot counts as 0 and takes the colour for bad news in ShowLoot.
        ShowLoot(_wood, fortress?.Wood ?? 0);
        ShowLoot(_stone, fortress?.Stone ?? 0);
    }

    private static Caption LootAmount() => ScreenManager.IsPortrait ? new("", Sizes.SmallButton) : new();

    private static void ShowLoot(Caption text, long amount) =>
        (text.Text, text.Color) = (amount.ToNumberString(), Roles.OnWood[amount < 1 ? Role.Bad : Role.Text]);

    private sealed class Comparison : Component
    {
        private readonly Label _theirs = new();
        private readonly Note _mine = new("fort_attack_yours");

        public Comparison(Sign sign, string nameID) => this.High(80).Tip(nameID).With(Artwork.Frame("row").Fill(),
            new Icon(sign, 42).At(10, 19), _theirs.Fill(60, 4, 6, 36), _mine.Fill(60, 38, 6, 6));

        public void Show(long? theirs, long mine)
        {
            // Null gives a dash, while 0 is a real value and is written as a number.
            _theirs.Text = theirs?.ToNumberString() ?? "-";
            _mine.SetValues(mine.ToNumberString());
        }
    }
}

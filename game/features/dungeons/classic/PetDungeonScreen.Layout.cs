namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PetDungeonScreen
{
    private readonly Image _place = new(), _pet = new() { PreserveAspect = true };
    private readonly Group _bgOverlayContainer = new(), _figure = new();
    private readonly Ribbon _titleText = new(), _petName = new(cloth: Dye.Royal);
    private readonly Caption _monsterNameText = new("", 42), _yours = new("pet_dungeon_yours");
    private readonly MonsterStage _enemy = new();
    private readonly Bar _progress = new(Dye.Brick) { Max = Pets.OfElement };
    private readonly Paragraph _descriptionText = new("", 34) { VerticalAlign = VerticalAlign.Middle }, _coolDownText = new("", 28);
    private readonly Card _story = new();
    private readonly MainButton _okButton = new("fight_free");
    private readonly Panel _panel = new();

    protected override StagePage UprightPage => StagePage.Right;

    /// <summary>The own pet stands at the left and looks at the one in the picture.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        return new Stage(
            new Backdrop(_place.Fill(), _bgOverlayContainer) { Shade = 0.15f },
            _figure.At(714, 440, 720, 720).With(new FloatingThing(_pet, new(0, 14), 1.1f).Fill()),
            _yours.At(774, 1180, 600, 56), _petName.At(714, 1240, 720, 104),
            _panel.OnColumns(6, 6).With(
                _enemy.At(54, 122), _titleText.At(14, 26, 920, 104), _monsterNameText.At(60, 600, 828, 60), _progress.At(54, 684, 840, 58),
                _story.At(54, 774, 840, 250).With(_descriptionText.Fill(40, 26, 40, 26)),
                _coolDownText.At(60, 1084, 420, 110), _okButton.OnClick(Fight).At(494, 1068, 400, 124)),
            new Signboard(Sign.Pet, "pet_dungeon_title"),
            new ExitButton().OnClick(OnCloseClicked));
    }

    /// <summary>The own pet stands on the card.</summary>
    protected override void LayOutUpright(Node stage)
    {
        _yours.Shown = _petName.Shown = false;
        _story.With(_figure.At(14, 10, 230, 230));
        _descriptionText.Fill(260, 20, 30, 20).Size = Sizes.Body;
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonScreen
{
    private const int PreviewCount = 5;
    private const float PreviewStep = DungeonMonsterPreviewUI.Side + 30;

    private readonly Ribbon _titleText = new();
    private readonly Bar _progress = new(Dye.Leaf);
    private readonly MonsterStage _monster = new();
    private readonly Caption _monsterNameText = new("", 42);
    private readonly Badge _level = new(Dye.Denim);
    private readonly Icon _class = new(Sign.Warrior, 84), _beaten = new(Sign.Check, 200);
    private readonly Image _element = new() { PreserveAspect = true, TakesHits = true };
    private readonly Paragraph _descriptionText = new("", 30), _coolDownText = new("", 28);
    private readonly DungeonMonsterPreviewUI[] _monsterPreviews =
    [
        .. Enumerable.Range(0, PreviewCount).Select(i => new DungeonMonsterPreviewUI(isNext: i == PreviewCount / 2))
    ];
    private readonly MainButton _okButton = new("fight_free");

    private readonly Card _card;
    private readonly Group _fight = new(), _previews = new(), _message = new();
    private readonly Image _keepers = new() { PreserveAspect = true };
    private readonly Caption _messageTitle = new("", 54);
    private readonly Paragraph _messageText = new("", 36);

    public DungeonScreen() => _card = new Card(new Scroller(_descriptionText).Fill(32, 24, 54, 24));

    /// <summary>Where the neighbours are not shown, there is more room for words.</summary>
    private void GiveRoom(bool hasNeighbours)
    {
        _card.At(54, 670, 840, hasNeighbours ? 206 : 364);
        _descriptionText.Size = hasNeighbours ? 30 : 38;
    }

    /// <param name="aside">How many more are missing at the right than at the left.</param>
    private void PlacePreviews(int aside) => _previews.At(84 + aside * PreviewStep / 2, 902, 780, DungeonMonsterPreviewUI.Side);

    /// <summary>The monster above, what is said about it, its neighbours, and the way in; or the two shopkeepers with some news.</summary>
    protected override Node BuildLayout()
    {
        for (int i = 0; i < PreviewCount; i++) _previews.With(_monsterPreviews[i].At(i * PreviewStep, 0));
        return new Panel(
            _fight.Fill().With(
                _monster.At(54, 122),
                _titleText.At(14, 26, 920, 104), _progress.At(274, 540, 400, 58),
                _level.At(78, 150), _class.Tip("").At(792, 150), _element.At(800, 246, 72, 72), _beaten.Hidden().At(374, 250),
                _monsterNameText.At(60, 606, 828, 56),
                _card,
                _previews,
                _coolDownText.At(60, 1084, 420, 110), _okButton.OnClick(OnOkButtonClicked).At(494, 1068, 400, 124)),
            _message.Fill().With(
                _keepers.At(74, 150, 800, 500), _messageTitle.At(60, 690, 828, 80), _messageText.Centered().At(90, 800, 768, 320))).OnColumns(0, 6);
    }
}

/*
 * Builds the parts of the replay, ties them to the animations and gives them their places. The
 * constructor lays them out for a wide screen, and LayOutUpright moves those that differ on an
 * upright one. Place runs from Prepare for each battle and sets the fighters' boards for either
 * shape, which also takes back what StepAside did to them for the result.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FightReplay
{
    private const float RoundWidth = 252;

    private readonly FightScene _scene;
    /// <summary>
    /// Both belong to the scene; the replay takes only their boards and unit panels in among its
    /// own parts.
    /// </summary>
    private readonly FightPlace _left, _right;
    private readonly FightAnimationController _animations;
    private readonly StrikeTexts _texts = new();

    // Upright it shares its row with the number of the round.
    private readonly Signboard _title = new(Sign.Attack, atMost: ScreenManager.IsPortrait ? Upright.Pane - RoundWidth - Gap.Row : float.MaxValue);
    private readonly Caption _round = new("", 40);
    private readonly Board _roundSign;
    private readonly VantorText _fightData = new() { Style = TextStyle.Caption, Size = 22 };

    /// <summary>
    /// One picture for each tier of Speeds, so a new tier needs a new picture. The badge shows the
    /// tier divided by FirstSpeed: 1.5, 3 and 6 give the factors 1, 2 and 4.
    /// </summary>
    private readonly CyclingTool _speed = new(96, Artwork.Part("pace_1"), Artwork.Part("pace_2"), Artwork.Part("pace_3"));
    private readonly Badge _speedFactor = new(Dye.Denim);
    private readonly WoodButton _skipFight = new("fight_next"), _skipBattle = new("fight_to_the_end", Sign.Skip);
    private readonly Board _skipBoard;

    /// <param name="scene">Where they fight. The replay lies before it.</param>
    public FightReplay(FightScene scene)
    {
        (_scene, _left, _right, _animations) = (scene, scene.Left, scene.Right, scene.Animations);
        _animations.FightSpeedSetting = Speeds;
        // Bound once for good, unlike AllAnimationsEnded, which is bound anew for each round.
        _animations.PlayerDamagedAction += PlayerDamagedFx;
        // OwnPlace is asked when the text rises, not here, because the own side may change from
        // fight to fight.
        _animations.TextRises += (over, text, kind) => _texts.Show(over.Figure, text, kind, isTaken: OwnPlace.Side == over);
        _roundSign = new Board(_round.Fill(24, 0, 24, 6));
        _skipBoard = new Board(_speed.With(_speedFactor.At(62, -14)).Tip("fight_speed").At(34, 34),
            _skipFight.OnClick(OnSkipFightClicked).At(144, 32, 250, 100), _skipBattle.OnClick(OnSkipBattleClicked).At(408, 32, 360, 100));
        _speed.OptionSelectedEvent.Bind(ChooseSpeed);
        this.With(
            _title,
            _left.Board, _right.Board, _roundSign.At(1434, 210, RoundWidth, 112),
            _left.Units.At(600, 376), _right.Units.At(2520 - UnitPanel.Width, 376), _texts,
            _skipBoard.At(1718, 1246, 802, 164),
            _fightData.At(620, 500, 1900, 800).Hidden());
    }

    /// <summary>
    /// Puts the foot of the board on the bottom of the stage.
    /// </summary>
    private static float UprightOwnTop => StageGrid.Bottom - FighterBoard.Height;

    /// <summary>The foe's board above, the hero's below, and between them the same fight, seen from farther away.</summary>
    public void LayOutUpright()
    {
        float right = Upright.Left + Upright.Pane;
        // The boards are not moved here, since Place sets them for each battle. The round sign and
        // the unit panels have no other upright position.
        _roundSign.At(right - RoundWidth, 30);
        _right.Units.At(right - UnitPanel.Width, 376);
        _fightData.At(Upright.Left, 480, Upright.Pane, 700);
        _left.Units.At(Upright.Left, UprightOwnTop - UnitPanel.HeightOf(1) + Gap.Sign);
    }

    /// <summary>Makes room for the result. What life the two have left can still be read.</summary>
    public void StepAside()
    {
        foreach (var part in (Component[])[_skipBoard, _roundSign, _left.Units, _right.Units]) part.Shown = false;
        if (ScreenManager.IsPortrait) _title.Shown = false;
        _left.Board.IsSmall = _right.Board.IsSmall = true;
        // The small boards stand side by side from this corner, whichever side is the player's.
        var (left, top) = ScreenManager.IsPortrait ? (Upright.Left, 10) : (600, 164);
        _left.Board.At(left, top);
        _right.Board.At(left + FighterBoard.SmallWidth + Gap.Row, top);
    }

    private void Place(bool hasMoreFights)
    {
        _roundSign.Shown = _title.Shown = true;
        _left.Board.IsSmall = _right.Board.IsSmall = false;
        bool isUpright = ScreenManager.IsPortrait;
        _left.Board.At(isUpright ? Upright.Left : 600, isUpright ? UprightOwnTop : 164);
        _right.Board.At(isUpright ? Upright.Left + Upright.Pane - FighterBoard.Width : 1700, 164);
        // An upright window gets the same tools from AddTools, which also reads whether the button
        // for the next fight is shown.
        _skipBoard.Shown = ScreenManager.IsLandscape;
        _skipFight.Shown = hasMoreFights;
        // With a single fight this button takes the room of both: it starts at 144 instead of 408
        // and still ends at 768.
        _skipBattle.At(hasMoreFights ? 408 : 144, 32, hasMoreFights ? 360 : 624, 100);
    }
}

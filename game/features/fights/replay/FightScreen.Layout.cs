/*
 * Builds the fight stage for landscape and works out where everything stands in the replay and in
 * the result. The constructor puts together the boards and panels, and BuildLayout hangs them on
 * the stage, with Ground adding the figures, the effects and the click handlers. ShowReplay then
 * calls PlaceReplay, while ShowResult calls PlaceResult first, because PlaceOfBeaten and
 * PlaceResultUpright read the height that it gives the result panel. Places are measured from the
 * upper left corner, so a larger y is lower. The keep switch exists once and changes its parent
 * between the keep board and the result panel.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FightScreen
{
    // Where the feet of the fighters are, from the upper left corner of the stage.
    private const float GroundY = 1226;
    private const float ResultTop = 300, ResultLeft = 1530, ResultInset = 54, KeepHeight = 84, FootHeight = 180;
    private const float StoryTop = 80, StoryWidth = 828, StoryLine = 50;

    /// <summary>While the result is read, the beaten one lies at the feet of the winner.</summary>
    private static readonly Vector2 BeatenPlace = new(1580, 1372);
    /// <summary>A beaten hero needs so much room between his place and the result, or he is made smaller.</summary>
    private const float BeatenHeight = 520, SmallestBeaten = 0.72f;
    /// <summary>A large monster lies higher than a hero: it is made to fit between the winner and the result.</summary>
    private static readonly Vector2 BeatenMonsterPlace = new(1370, 1392);
    private const float BeatenMonsterScale = 0.7f;

    private readonly FightPlace _left = new(isLeft: true), _right = new(isLeft: false);
    private readonly Node _overlays = new() { Name = "overlays" }, _figures = new() { Name = "figures" }, _effects = new() { Name = "effects" };
    private readonly Image _place = new(), _placeBelow = new();
    private readonly EventOverlay _festival = new();
    private readonly Backdrop _scene;
    private readonly Group _anger = new() { Alpha = 0, TakesHits = false };
    private readonly Image _rays = new(Artwork.Particle("rays"));
    private readonly Shake _ground = new() { ShakePower = new(14) };
    private readonly StrikeTexts _texts = new();
    private readonly FightAnimationController _animations;

    private readonly Signboard _title = new(Sign.Attack);
    private readonly Caption _round = new("", 40);
    private readonly Board _roundSign;
    private readonly VantorText _fightData = new() { Style = TextStyle.Caption, Size = 22 };

    private readonly Switch _keep = new("fight_keep");
    /// <summary>
    /// One picture for each tier of Speeds, in the same order: the selected index also looks up the
    /// tier.
    /// </summary>
    private readonly CyclingTool _speed = new(96, Artwork.Part("pace_1"), Artwork.Part("pace_2"), Artwork.Part("pace_3"));
    private readonly Badge _speedFactor = new(Dye.Denim);
    private readonly WoodButton _skipFight = new("fight_next"), _skipBattle = new("fight_to_the_end", Sign.Skip);
    private readonly Board _keepBoard, _skipBoard;

    private readonly FightResultComponent _result = new();
    private readonly FightResultStats _stats = new();
    private readonly Paragraph _resultText = new("", 34);
    private readonly MainButton _ok = new("fight_go_on");
    private readonly Component _resultPanel;

    public FightScreen()
    {
        _overlays.Rect.Stretch();
        _scene = new Backdrop(_placeBelow.Fill().Hidden(), _place.Fill(), _overlays, _festival) { Picture = { Color = SKColors.Transparent } };
        _place.Node.Add(new PictureCache());
        _animations = new FightAnimationController(_left.Side, _right.Side, _anger) { FightSpeedSetting = Speeds };
        Node.Add(new Engine.Window.FullFrameRate());
        _roundSign = new Board(_round.Fill(24, 0, 24, 6));
        _keepBoard = new Board(_keep.At(44, 50));
        _skipBoard = new Board(_speed.With(_speedFactor.At(62, -14)).Tip("fight_speed").At(34, 34), _skipFight.At(144, 32, 250, 100),
            _skipBattle.At(408, 32, 360, 100));
        _resultPanel = new Panel(_resultText.Centered().At(60, StoryTop, StoryWidth, 2 * StoryLine), _result.Enemy, _stats, _ok);
    }

    private static float LeftX => StageGrid.Middle - FightSide.Distance / 2;
    private static float RightX => StageGrid.Middle + FightSide.Distance / 2;

    protected override Node BuildLayout() => new Stage(
        _scene,
        Ground(),
        _title,
        _left.Board.At(600, 164), _right.Board.At(1700, 164), _roundSign.At(1434, 210, 252, 112),
        _left.Units.At(600, 376), _right.Units.At(2520 - UnitPanel.Width, 376), _texts,
        _keepBoard.At(600, 1246, 560, 164), _skipBoard.At(1718, 1246, 802, 164),
        _result.Sky, _resultPanel.Hidden(), _result.At(ResultLeft - 56, 164, 1060, 240).Hidden(),
        _fightData.At(620, 500, 1900, 800).Hidden());

    /// <summary>Behind the figures the rays, and before them all that flies.</summary>
    private Component Ground()
    {
        var anger = new Image { Color = new SKColorF(0.75f, 0.1f, 0.05f, 0.28f) };
        _figures.Rect.Stretch();
        _effects.Rect.Stretch();
        // Left is added after right and so is in front; ShowReplay restores this order after Pose
        // has changed it.
        _figures.AddChild(_right.Figure);
        _figures.AddChild(_left.Figure);
        _effects.AddChild(_right.Side);
        _effects.AddChild(_left.Side);
        var ground = new Image { Enabled = false }
            .With(_anger.Fill().With(anger.Fill(-600)), _rays.Hidden(), _figures, _effects, _animations);
        ground.Node.Add(_ground);
        _speed.OptionSelectedEvent.Bind(ChooseSpeed);
        _skipFight.OnClick(OnSkipFightClicked);
        _skipBattle.OnClick(OnSkipBattleClicked);
        _ok.OnClick(OnCloseClicked);
        return ground.Fill();
    }

    /// <summary>
    /// Sets both fighters at full size and takes the keep switch back from the result panel.
    /// Without further fights the button that skips the battle also fills the room of the other
    /// one: 144 + 624 ends at 768, just as 408 + 360 does.
    /// </summary>
    private void PlaceReplay(bool hasMoreFights)
    {
        _keepBoard.Node.AddChild(_keep.At(44, 50));
        _skipBattle.At(hasMoreFights ? 408 : 144, 32, hasMoreFights ? 360 : 624, 100);
        foreach (var (place, x, facing) in new[] { (_left, LeftX, 1), (_right, RightX, -1) })
        {
            Stand(place.Figure, new(x, GroundY), 1);
            Stand(place.Side, new(x, GroundY), 1);
            // Stand sets both scales to 1, so the mirroring of the right side must come after it.
            place.Side.Rect.Scale = new(facing, 1);
        }
    }

    /// <summary>The panel is as high as its lines need; what goes beyond its room scrolls.</summary>
    private void PlaceResult(bool won)
    {
        // One line of text gives 80 + 50, text wider than 828 gives 80 + 100, each plus the gap.
        float story = StoryTop + StoryLine * (_resultText.PreferredSize.X > StoryWidth ? 2 : 1) + Gap.Group;
        float top = story + (won ? 0 : FightResultComponent.EnemyHeight), foot = FootHeight + (_keep.Shown ? KeepHeight : 0);
        // What the greatest height leaves for the lines after head, foot and gap. Since lines is
        // never more than this, end + foot stays within 930 upright, and above the bottom of the
        // stage in landscape.
        float room = (ScreenManager.IsPortrait ? UprightResultHeight : StageGrid.Bottom - ResultTop) - top - foot - Gap.Row;
        float lines = Math.Min(_stats.Height, room), end = top + lines + Gap.Row;
        _result.Enemy.At(ResultInset, story);
        _stats.At(ResultInset, top, FightResultStats.Width, lines);
        _resultPanel.Node.AddChild(_keep.At(70, end));
        // 84 lower when the keep switch stands above it, otherwise directly at end.
        _ok.At(ResultInset, end + foot - FootHeight, FightResultStats.Width, 120);
        _resultPanel.At(ResultLeft, ResultTop, Upright.Pane, end + foot);
    }

    /// <summary>With room for the weapon that is raised behind him, at the edge of the stage or before the result.</summary>
    private Vector2 PlaceOfWinner(FightPlace winner) => new(winner == _left ? 1030 : 970, 1160);

    private (Vector2 Feet, float Scale) PlaceOfBeaten(FightFigure figure)
    {
        // The beaten hero shrinks as the panel grows: room is 1072 less its height. A panel of 552
        // or less leaves him whole, one of 620 gives 452 / 520 = 0.87, and from about 698 on he
        // stays at 0.72. A large monster ignores this and has a fixed place and scale.
        float room = BeatenPlace.Y - ResultTop - _resultPanel.Rect.Height;
        return figure.IsLargeMonster ? (BeatenMonsterPlace, BeatenMonsterScale)
            : (BeatenPlace, Math.Clamp(room / BeatenHeight, SmallestBeaten, 1));
    }

    private void ShineBehind(Vector2 feet) => _rays.Around(feet.X, feet.Y - 440, 2300);

    private static void Stand(Component figure, Vector2 feet, float scale)
    {
        // Without width and height the rect is just the point of the feet, so a scale shrinks the
        // figure towards the ground and not towards its middle.
        figure.At(feet.X, feet.Y, 0, 0);
        figure.Rect.Scale = new(scale);
    }
}

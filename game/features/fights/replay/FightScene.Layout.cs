using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FightScene
{
    // Where the feet of the fighters are, from the upper left corner of the stage.
    private const float GroundY = 1226;

    /// <summary>While the result is read, the beaten one lies at the feet of the winner.</summary>
    private static readonly Vector2 BeatenPlace = new(1580, 1410), BeatenAtLeft = new(884, 1380);
    /// <summary>A beaten hero needs so much room between his place and the result, or he is made smaller.</summary>
    private const float BeatenHeight = 580, SmallestBeaten = 0.69f, LargestHero = 0.86f;
    /// <summary>A large monster lies higher than a hero: it is made to fit between the winner and the result.</summary>
    private static readonly Vector2 BeatenMonsterPlace = new(1424, 1392);
    private const float BeatenMonsterScale = 0.76f;

    private const float UprightScale = 0.6f, UprightFeet = 1130;
    /// <summary>Whoever cheers stays below the boards at the head of the page.</summary>
    private const float Headroom = 164 + FighterBoard.SmallHeight, UprightHeadroom = FighterBoard.SmallHeight;
    private const float GroundStretch = 2.6f, GroundOverlap = 4;

    private readonly Node _overlays = new() { Name = "overlays" }, _figures = new() { Name = "figures" }, _effects = new() { Name = "effects" };
    private readonly Image _place = new(), _placeBelow = new();
    private readonly EventOverlay _festival = new();
    private readonly Backdrop _backdrop;
    private readonly Image _rays = new(Artwork.Particle("rays")), _ground = new() { Enabled = false };

    /// <summary>Behind the figures the rays, and before them all that flies.</summary>
    public FightScene()
    {
        _overlays.Rect.Stretch();
        _backdrop = new Backdrop(_placeBelow.Fill().Hidden(), _place.Fill(), _overlays, _festival) { Picture = { Color = SKColors.Transparent } };
        _place.Node.Add(new PictureCache());
        var anger = new Group { Alpha = 0, TakesHits = false };
        Animations = new FightAnimationController(Left.Side, Right.Side, anger);
        Left.Replaced += () => Animations.ResetPlayer(FightAnimationController.LeftIndex);
        Right.Replaced += () => Animations.ResetPlayer(FightAnimationController.RightIndex);
        _figures.Rect.Stretch();
        _effects.Rect.Stretch();
        _figures.AddChild(Right.Figure);
        _figures.AddChild(Left.Figure);
        _effects.AddChild(Right.Side);
        _effects.AddChild(Left.Side);
        _ground.With(anger.Fill().With(new Image { Color = new SKColorF(0.75f, 0.1f, 0.05f, 0.28f) }.Fill(-600)),
            _rays.Hidden(), _figures, _effects, Animations);
        _ground.Node.Add(Shake);
        this.With(_backdrop, _ground.Fill(), new SceneBorder());
    }

    public FightPlace Left { get; } = new(isLeft: true);
    public FightPlace Right { get; } = new(isLeft: false);
    public FightAnimationController Animations { get; }
    /// <summary>Of the ground.</summary>
    public Shake Shake { get; } = new() { ShakePower = new(14) };

    /// <summary>Figures and blows shrink together, round the ground between the two.</summary>
    public void LayOutUpright()
    {
        var field = _ground.Rect;
        field.MovePivot(new(StageGrid.Middle / StageGrid.Right, 1 - GroundY / StageGrid.Height));
        field.Scale = new(UprightScale);
        field.Position += new Vector2(0, GroundY - UprightFeet);
    }

    private Vector2 PlaceOf(FightPlace place) => new(StageGrid.Middle + FightSide.Distance / (place == Left ? -2 : 2), GroundY);

    /// <summary>Each keeps his side, with room for the weapon that is raised behind him.</summary>
    private (Vector2 Feet, float Scale) PlaceOfWinner(FightPlace winner)
    {
        const float feet = 1190;
        var (x, largest) = winner.Figure.IsLargeMonster ? (winner == Left ? 1110 : 1080, 1) : (winner == Left ? 1068 : 1126, LargestHero);
        return (new(x, feet), Math.Min(largest, (feet - Headroom) / winner.Figure.CheerHeight));
    }

    private (Vector2 Feet, float Scale) PlaceOfBeaten(FightPlace beaten, float edge) => beaten == Left ? (BeatenAtLeft, SmallestBeaten)
        : beaten.Figure.IsLargeMonster ? (BeatenMonsterPlace, BeatenMonsterScale)
        : (BeatenPlace, Math.Clamp((BeatenPlace.Y - edge) / BeatenHeight, SmallestBeaten, LargestHero));

    /// <summary>As in a celebration: the two above the ribbon of the result, as large as there is room.</summary>
    private ((Vector2 Feet, float Scale) Winner, (Vector2 Feet, float Scale) Beaten) PlaceResultUpright(FightPlace winner, float edge)
    {
        float ground = edge - 138;
        _place.Move(StepAsideSeconds, Ease.OutCubic, passed => LiftPlace(_rays.Shown ? (UprightFeet - ground) * passed : 0));
        float feet = GroundY + (ground - UprightFeet) / UprightScale;
        float scale = Math.Min(1, (ground - UprightHeadroom) / (winner.Figure.CheerHeight * UprightScale));
        float side = winner == Left ? scale : -scale;
        return ((new(StageGrid.Middle - 380 * side, feet), scale), (new(StageGrid.Middle + 320 * side, feet), scale));
    }

    /// <summary>
    /// The ground rises with the two who stand on it. What that leaves bare beside the panel shows the same picture, reflected at its lower
    /// edge: so the ground goes on without a seam. It is stretched, or whatever stands at the horizon would hang there upside down.
    /// </summary>
    private void LiftPlace(float height)
    {
        float lift = height / _backdrop.Cover;
        _placeBelow.Shown = height > 0;
        _place.Rect.Position = _overlays.Rect.Position = new(0, lift);
        _placeBelow.Rect.Scale = new(1, -GroundStretch);
        _placeBelow.Rect.Position = new(0, lift + GroundOverlap - _place.Rect.Height * (1 + GroundStretch) / 2);
    }

    private void ShineBehind(Vector2 feet) => _rays.Around(feet.X, feet.Y - 440, 2300);

    private static void Stand(Component figure, Vector2 feet, float scale)
    {
        figure.At(feet.X, feet.Y, 0, 0);
        figure.Rect.Scale = new(scale);
    }
}

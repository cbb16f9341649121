using System.Numerics;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The place of a fight, with the two who stand there: as they fight, and then as the winner and the beaten.</summary>
public sealed partial class FightScene : Component
{
    private const float StepAsideSeconds = 0.45f, ShadeOfDefeat = 0.34f;

    private static readonly SKColorF RaysOfDefeat = new(0.55f, 0.72f, 1, 0.45f);

    private Fight? _shown;

    /// <summary>Both take their places again.</summary>
    public void Reset(FightScreenProperties fight)
    {
        _rays.Shown = false;
        _effects.SetActive(true);
        _backdrop.Shade = 0;
        LiftPlace(0);
        _backdrop.Aim = ScreenManager.IsPortrait && fight.FightType == FightType.Quest ? AdventureScreen.PortraitModeBackgroundOffset : 0;
        foreach (var place in (FightPlace[])[Left, Right])
        {
            Stand(place.Figure, PlaceOf(place), 1);
            Stand(place.Side, PlaceOf(place), 1);
            place.Side.Rect.Scale = new(place == Left ? 1 : -1, 1);
        }
        Left.Figure.Node.ToFront();
    }

    public FightPlace OpponentOf(FightPlace place) => place == Left ? Right : Left;

    public void ShowPlaceOf(Fight fight, GameModel model)
    {
        _shown = fight;
        var place = FightScreenContentHelper.GetBackgroundIdentifier(fight, model);
        ContentManager.LoadContent(place, () =>
        {
            if (_shown != fight || ContentManager.GetContent<Sprite>(place) is not { } picture || _place.Sprite == picture) return;
            _place.Sprite = _placeBelow.Sprite = Right.Board.Place = picture;
            Left.Figure.Light = Right.Figure.Light = SceneLight.Of(picture);
            BgOverlayProvider.SetupOverlay(place, _overlays);
        });
    }

    public void ShowFestival(bool isFestival, bool isNight) => _festival.Show(isFestival, isNight);

    /// <summary>The winner cheers, and the other one lies at his feet.</summary>
    /// <param name="edge">Of the result: the two stand beside it, above its lower edge, or upright on its upper one.</param>
    public void ShowResult(bool won, FightPlace winner, float edge)
    {
        var beaten = OpponentOf(winner);
        _effects.SetActive(false);
        _rays.Shown = true;
        (_rays.Color, _backdrop.Shade) = won ? (SKColors.White, 0) : (RaysOfDefeat, ShadeOfDefeat);
        var (cheering, lying) = ScreenManager.IsPortrait
            ? PlaceResultUpright(winner, edge)
            : (PlaceOfWinner(winner), PlaceOfBeaten(beaten, edge));
        ShineBehind(cheering.Feet);
        Pose(winner, motions => motions.Cheer, cheering);
        Pose(beaten, motions => motions.Lie, lying);
    }

    public void Clear()
    {
        _shown = null;
        _place.Sprite = _placeBelow.Sprite = null;
        BgOverlayProvider.ClearOverlay(_overlays);
        Left.Figure.Clear();
        Right.Figure.Clear();
    }

    /// <summary>Who is posed last is in front.</summary>
    private void Pose(FightPlace place, Func<FigureMotions, FigureMotion> motion, (Vector2 Feet, float Scale) to)
    {
        var (figure, from) = (place.Figure, PlaceOf(place));
        (place.IsNew, figure.IsBear) = (false, false);
        figure.DropBelongings();
        figure.ShowSwing(1);
        figure.Play(motion(figure.Motions));
        figure.Node.ToFront();
        figure.Move(StepAsideSeconds, Ease.OutCubic, passed => Stand(figure, Vector2.Lerp(from, to.Feet, passed), float.Lerp(1, to.Scale, passed)));
    }
}

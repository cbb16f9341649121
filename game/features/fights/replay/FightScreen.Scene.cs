/*
 * Switches the stage between the replay and the scene of the result, and loads the picture behind
 * both. ShowReplay undoes what ShowResult leaves: the lifted place, the shade, the hidden boards
 * and the order of the figures. ShowResult first sizes the panel, then poses the winner and the
 * beaten one by the room it leaves.
 */
using System.Numerics;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What is on the stage: the place, the replay, and the scene in which the result is read.</summary>
public sealed partial class FightScreen
{
    private const float StepAsideSeconds = 0.45f, ShadeOfDefeat = 0.34f;

    private static readonly SKColorF RaysOfDefeat = new(0.55f, 0.72f, 1, 0.45f);

    private void ShowReplay(Battle battle)
    {
        _resultPanel.Shown = _rays.Shown = false;
        _effects.SetActive(true);
        _scene.Shade = 0;
        LiftPlace(0);
        _scene.Aim = ScreenManager.IsPortrait && Properties.FightType == FightType.Quest ? AdventureScreen.PortraitModeBackgroundOffset : 0;
        _left.Board.Shown = _right.Board.Shown = _roundSign.Shown = true;
        _skipBoard.Shown = ScreenManager.IsLandscape;
        _keepBoard.Shown = ScreenManager.IsLandscape && _keep.Shown;
        _skipFight.Shown = battle.Fights > 1;
        _title.Shown = true;
        // Needs _skipFight.Shown to be set already, as it decides how wide the other button is.
        PlaceReplay(hasMoreFights: _skipFight.Shown);
        _left.Figure.Node.ToFront();
    }

    /// <summary>The winner cheers, and the other one lies at his feet.</summary>
    private void ShowResult(bool won, FightPlace winner)
    {
        foreach (var part in (Component[])[_skipBoard, _keepBoard, _left.Board, _right.Board, _roundSign, _left.Units, _right.Units])
            part.Shown = false;
        _effects.SetActive(false);
        _resultPanel.Shown = _ok.Interactable = _rays.Shown = true;
        PlaceResult(won);
        (_rays.Color, _scene.Shade) = won ? (SKColors.White, 0) : (RaysOfDefeat, ShadeOfDefeat);
        // Upright, both share one scale; in landscape the winner keeps his size and only the
        // beaten one is fitted below.
        var (winnersPlace, beatenPlace, scale) = ScreenManager.IsPortrait ? PlaceResultUpright() : (PlaceOfWinner(winner), BeatenPlace, 1f);
        ShineBehind(winnersPlace);
        Pose(winner, motions => motions.Cheer, winnersPlace, scale);
        var beaten = OpponentOf(winner);
        if (ScreenManager.IsLandscape) (beatenPlace, scale) = PlaceOfBeaten(beaten.Figure);
        Pose(beaten, motions => motions.Lie, beatenPlace, scale);
    }

    /// <summary>Who is posed last is in front.</summary>
    private void Pose(FightPlace place, Func<FigureMotions, FigureMotion> motion, Vector2 feet, float scale)
    {
        var (figure, from) = (place.Figure, new Vector2(place == _left ? LeftX : RightX, GroundY));
        (place.IsNew, figure.IsBear) = (false, false);
        figure.DropBelongings();
        figure.ShowSwing(1);
        figure.Play(motion(figure.Motions));
        figure.Node.ToFront();
        // Starts from the place in the replay, and feet and scale change together: half way to a
        // scale of 0.72 it is 0.86.
        figure.Move(StepAsideSeconds, Ease.OutCubic, passed => Stand(figure, Vector2.Lerp(from, feet, passed), float.Lerp(1, scale, passed)));
    }

    private void SetBackground(Fight fight)
    {
        var place = BackgroundOf(fight);
        ContentManager.LoadContent(place, () =>
        {
            // The picture can arrive late: it is dropped when another fight is on, when it is
            // missing, or when it already hangs there, and then light and overlay stay too.
            if (Battle?[CurrentFight] != fight || ContentManager.GetContent<Sprite>(place) is not { } picture || _place.Sprite == picture) return;
            _place.Sprite = _placeBelow.Sprite = _right.Board.Place = picture;
            _left.Figure.Light = _right.Figure.Light = SceneLight.Of(picture);
            BgOverlayProvider.SetupOverlay(place, _overlays);
        });
    }

    /// <summary>
    /// A replay and fights of other types than PVP get no festival, even while the event is on.
    /// </summary>
    private void ShowFestival(Fight first) => _festival.Show(
        isFestival: !Properties.IsReplay && first.FightType == FightType.PVP && GameModel.Tavern.IsXPEvent,
        isNight: GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night);

    private ContentIdentifier BackgroundOf(Fight fight) => FightScreenContentHelper.GetBackgroundIdentifier(fight, GameModel);

    private void ClearStage()
    {
        // Without a sprite the next SetBackground cannot take its picture for one already shown,
        // and so sets up light and overlay again.
        _place.Sprite = _placeBelow.Sprite = null;
        BgOverlayProvider.ClearOverlay(_overlays);
        foreach (var place in (FightPlace[])[_left, _right]) place.Figure.Clear();
    }

    private void ShowRound() => _round.Text = LocaProvider.Localize("fight_round", (CurrentRound + 1).ToNumberString());
}

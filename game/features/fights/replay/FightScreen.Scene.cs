using System.Numerics;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What is on the stage: the place, the replay, and the scene in which the result is read.</summary>
public sealed partial class FightScreen
{
    private const float StepAsideSeconds = 0.45f, ShadeOfDefeat = 0.42f;

    private static bool IsDebugging => AppParameters.HasParam("fightdata");

    private void ShowReplay(Battle battle)
    {
        _resultPanel.Shown = _rays.Shown = false;
        _effects.SetActive(true);
        _scene.Shade = 0;
        _left.Board.Shown = _right.Board.Shown = _roundSign.Shown = true;
        _skipBoard.Shown = ScreenManager.IsLandscape;
        _keepBoard.Shown = ScreenManager.IsLandscape && _keep.Shown;
        _skipFight.Shown = battle.Fights > 1;
        _left.Board.Life.IsOver = _right.Board.Life.IsOver = false;
        PlaceReplay(hasMoreFights: _skipFight.Shown);
        _figures.AddChild(_left.Figure);
        _left.Figure.Node.ToFront();
    }

    /// <summary>The own side comes to the front, happy or not, and the other one is seen behind it.</summary>
    private void ShowResult(Battle battle)
    {
        foreach (var part in (Component[])[_skipBoard, _keepBoard, _left.Board, _right.Board, _roundSign, _left.Units, _right.Units])
            part.Shown = false;
        _effects.SetActive(false);
        _texts.HideAll();
        _resultPanel.Shown = _ok.Interactable = true;
        PlaceResult();
        foreach (var place in (FightPlace[])[_left, _right]) (place.IsNew, place.Board.Life.IsOver) = (false, true);
        var (winner, loser) = battle.Won ? (_left.Figure, _right.Figure) : (_right.Figure, _left.Figure);
        winner.Play(winner.Motions.Cheer);
        loser.Play(loser.Motions.Sit);
        _left.Figure.Node.ToFront();
        Walk(_left.Figure, new(LeftX, GroundY), battle.Won ? FrontPlace : BeatenPlace, FrontScale);
        if (battle.Won) Walk(_right.Figure, BackEntrance, BackPlace, BackScale);
        else Walk(_right.Figure, new(RightX, GroundY), WinnersPlace, BackScale);
        _rays.Shown = battle.Won;
        _scene.Shade = battle.Won ? 0 : ShadeOfDefeat;
        if (ScreenManager.IsPortrait) ShowResultUpright();
    }

    private static void Walk(FightFigure figure, Vector2 from, Vector2 to, float scale)
    {
        float before = figure.Rect.Scale.X;
        figure.Move(StepAsideSeconds, Ease.OutCubic,
            passed => Stand(figure, Vector2.Lerp(from, to, passed), before + (scale - before) * passed));
    }

    private void SetBackground(Fight fight)
    {
        var place = BackgroundOf(fight);
        ContentManager.LoadContent(place, () =>
        {
            if (Battle?[CurrentFight] != fight || ContentManager.GetContent<Sprite>(place) is not { } picture || _place.Sprite == picture) return;
            _place.Sprite = _right.Board.Place = picture;
            _left.Figure.Light = _right.Figure.Light = SceneLight.Of(picture);
            BgOverlayProvider.SetupOverlay(place, _overlays);
        });
    }

    private void ShowFestival(Fight first) => _festival.Show(
        isFestival: !Properties.IsReplay && first.FightType == FightType.PVP && GameModel.Tavern.IsXPEvent,
        isNight: GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night);

    private ContentIdentifier BackgroundOf(Fight fight) => FightScreenContentHelper.GetBackgroundIdentifier(fight, GameModel);

    private void ClearStage()
    {
        _place.Sprite = null;
        BgOverlayProvider.ClearOverlay(_overlays);
        foreach (var place in (FightPlace[])[_left, _right]) place.Figure.Clear();
    }

    private void ShowRound() => _round.Text = LocaProvider.Localize("fight_round", (CurrentRound + 1).ToNumberString());
}

using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The foe's board above, the hero's below, and between them the same fight, seen from farther away.</summary>
public sealed partial class FightScreen
{
    private const float UprightScale = 0.6f, UprightFeet = 1130, UprightResultHeight = 930;
    // Of the winner with his raised weapon, and of the page above the ribbon that he may not use.
    private const float CheerHeight = 980, Headroom = 24;
    private const float GroundStretch = 2.6f, GroundOverlap = 4;

    protected override void LayOutUpright(Node stage)
    {
        float right = Upright.Left + Upright.Pane, ownTop = StageGrid.Bottom - FighterBoard.Height;
        _roundSign.At(right - 252, 30);
        _right.Board.At(right - FighterBoard.Width, 164);
        _right.Units.At(right - UnitPanel.Width, 376);
        _left.Board.At(Upright.Left, ownTop);
        _fightData.At(Upright.Left, 480, Upright.Pane, 700);
        _left.Units.At(Upright.Left, ownTop - UnitPanel.HeightOf(1) + Gap.Sign);
        // Figures and blows shrink together, round the ground between the two.
        var field = _figures.Parent!.Rect;
        field.MovePivot(new(StageGrid.Middle / StageGrid.Right, 1 - GroundY / StageGrid.Height));
        field.Scale = new(UprightScale);
        field.Position += new Vector2(0, GroundY - UprightFeet);
    }

    /// <summary>As in a celebration: the panel at the foot, and the two above its ribbon, as large as there is room.</summary>
    private (Vector2 Winner, Vector2 Beaten, float Scale) PlaceResultUpright()
    {
        float top = StageGrid.Bottom - _resultPanel.Rect.Height, ground = top - 160;
        _title.Shown = false;
        UpdateNavigation();
        _resultPanel.At(Upright.Left, top);
        _result.At(StageGrid.Middle - Upright.Width / 2, top - 136, Upright.Width, 240);
        _place.Move(StepAsideSeconds, Ease.OutCubic, passed => LiftPlace(_resultPanel.Shown ? (UprightFeet - ground) * passed : 0));
        float feet = GroundY + (ground - UprightFeet) / UprightScale, scale = Math.Min(1, (ground - Headroom) / (CheerHeight * UprightScale));
        return (new(StageGrid.Middle - 380 * scale, feet), new(StageGrid.Middle + 320 * scale, feet), scale);
    }

    /// <summary>
    /// The ground rises with the two who stand on it. What that leaves bare beside the panel shows the same picture, reflected at its lower
    /// edge: so the ground goes on without a seam. It is stretched, or whatever stands at the horizon would hang there upside down.
    /// </summary>
    private void LiftPlace(float height)
    {
        float lift = height / _scene.Cover;
        _placeBelow.Shown = height > 0;
        _place.Rect.Position = _overlays.Rect.Position = new(0, lift);
        _placeBelow.Rect.Scale = new(1, -GroundStretch);
        _placeBelow.Rect.Position = new(0, lift + GroundOverlap - _place.Rect.Height * (1 + GroundStretch) / 2);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (_resultPanel.Node.ActiveSelf) return;
        framePanel.AddBottomButton(_speed.SelectionImage!.Sprite, Hurry, SpeedFactor);
        framePanel.AddBottomCaption($"{Artwork.InText(Sign.Skip)} {LocaProvider.Localize("fight_to_the_end")}", OnSkipBattleClicked);
        if (_skipFight.Node.ActiveSelf) framePanel.AddBottomButton(Artwork.Of(Sign.Attack), OnSkipFightClicked, LocaProvider.Localize("fight_next"));

        void Hurry()
        {
            _speed.SelectNext();
            UpdateNavigation();
        }
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The foe's board above, the hero's below, and between them the same fight, seen from farther away.</summary>
public sealed partial class FightScreen
{
    private const float UprightScale = 0.58f, UprightFeet = 1120, UprightMiddle = StageGrid.Middle + 16;

    protected override void LayOutUpright(Node stage)
    {
        float right = Upright.Left + Upright.Pane;
        _roundSign.At(right - 252, 30);
        _right.Board.At(right - FighterBoard.Width, 164);
        _right.Units.At(right - _right.Units.Rect.Width, 376);
        _left.Board.At(Upright.Left, StageGrid.Bottom - FighterBoard.Height);
        _left.Units.At(Upright.Left, StageGrid.Bottom - FighterBoard.Height - 130);
        // Figures, blows and numbers shrink together, round the ground between the two.
        var field = _figures.Parent!.Rect;
        field.MovePivot(new((LeftX + RightX) / 2 / StageGrid.Right, 1 - GroundY / StageGrid.Height));
        field.Scale = new(UprightScale);
        field.Position += new System.Numerics.Vector2(UprightMiddle - (LeftX + RightX) / 2, GroundY - UprightFeet);
    }

    /// <summary>As in a celebration: the panel at the foot, and the hero behind its ribbon.</summary>
    private void ShowResultUpright()
    {
        float top = StageGrid.Bottom - _resultPanel.Rect.Height, middle = (LeftX + RightX) / 2;
        float feet = GroundY + (top - 70 - UprightFeet) / UprightScale;
        UpdateNavigation();
        _resultPanel.At(Upright.Left, top);
        _result.At(StageGrid.Middle - Upright.Width / 2, top - 136, Upright.Width, 240);
        Walk(_left.Figure, new(LeftX, GroundY), new(middle, feet), 1);
        Walk(_right.Figure, new(RightX, GroundY), new(RightX + 60, feet), BackScale);
        _rays.At(middle - 1150, feet - 400 - 1150);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        if (_resultPanel.Node.ActiveSelf) return;
        framePanel.AddBottomButton(Artwork.Of(Sign.Speed), Hurry, SpeedFactor);
        framePanel.AddBottomCaption($"{Artwork.InText(Sign.Skip)} {LocaProvider.Localize("fight_to_the_end")}", OnSkipBattleClicked);
        if (_skipFight.Node.ActiveSelf) framePanel.AddBottomButton(IconProvider.ArrowRight, OnSkipFightClicked, LocaProvider.Localize("fight_next"));

        void Hurry()
        {
            ChooseSpeed(_speedTier + 1);
            UpdateNavigation();
        }
    }
}

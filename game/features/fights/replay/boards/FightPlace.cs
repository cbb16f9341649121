using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A side of the screen: its board above, its figure on the ground, and what flies between the two.</summary>
public sealed class FightPlace
{
    private const float PawSeconds = 0.1f;

    public FightPlace(bool isLeft)
    {
        (Board, Side, Units) = (new FighterBoard(isLeft), new FightSide(isLeft), new UnitPanel(isLeft));
        Side.BardNotes.Portrait = Board.Portrait;
    }

    public FighterBoard Board { get; }
    public FightSide Side { get; }
    public UnitPanel Units { get; }
    public FightFigure Figure => Side.Figure;
    /// <summary>Who stands there: a player by his number, others below 0.</summary>
    public long ShownID { get; set; }
    /// <summary>He has not walked in yet, and nobody sees him.</summary>
    public bool IsNew
    {
        get;
        set
        {
            field = value;
            Figure.Body.SetActive(!value);
        }
    }

    /// <summary>False for those who stand there already.</summary>
    public bool Enter()
    {
        if (!IsNew) return false;
        IsNew = false;
        Figure.Play(Figure.Motions.Enter);
        return true;
    }

    /// <summary>The paw of the bear rises before the face, and sinks again.</summary>
    public void UpdateDruidPawImage(bool isShown)
    {
        var portrait = Board.Portrait;
        if (portrait.AllowClassSpecialLayer == isShown) return;
        if (isShown) portrait.AllowClassSpecialLayer = true;
        portrait.SetClassSpecialActive(true);
        var paw = portrait.ClassSpecialImage;
        var (from, to) = isShown ? (0f, 1f) : (1f, 0f);
        paw.Move(PawSeconds, Ease.OutQuad, passed =>
        {
            float share = from + (to - from) * passed;
            paw.SetAlpha(share);
            paw.Rect.Position = PortraitComponentFight.DruidPawPosition * share;
            if (passed < 1 || isShown) return;
            portrait.AllowClassSpecialLayer = false;
            portrait.SetClassSpecialActive(true);
        });
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the calling is, the hero on his podium, the ring of callings; the way on is in the bar.</summary>
public sealed partial class RegisterSelectClassScreen
{
    private const float FigureScale = 0.6f, ArrowTop = 800, ArrowSize = 104;

    protected override void LayOutUpright(Node stage)
    {
        _scene.Aim = 0;
        // He shrinks towards his feet, which stay on the podium.
        _figure.Rect.MovePivot(new(0.5f, 0.05f));
        _figure.Rect.Scale = new(FigureScale);
        _about.StandUpright();
        _next.Hidden();
        _foot.AboveBar(1208);
        _ring.At(104, 14, 740, 172);
        stage.AddChild(_earlier.At(Upright.Left, ArrowTop, ArrowSize, ArrowSize));
        stage.AddChild(_later.At(Upright.Left + Upright.Pane - ArrowSize, ArrowTop, ArrowSize, ArrowSize));
    }

    protected override void SetBottomContent(FramePanel framePanel) => RegistrationPanel.FillBottomBar(framePanel, _next);
}

internal sealed partial class ClassInfo
{
    public void StandUpright()
    {
        this.OnPage(StageGrid.Top, 490);
        _sign.At(50, 44, 96, 96);
        _name.Size = 48;
        _name.At(160, 44, 720, 58);
        _attribute.At(162, 100, 720, 42);
        _text.Size = 30;
        _card.Fill(50, 146, 50, 46);
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One card in the middle; its neighbours peep in from the shade.</summary>
public sealed partial class ArenaScreen
{
    private const float CardPitch = 606, NeighbourScale = 0.88f;

    protected override void LayOutUpright(Node stage)
    {
        stage.GetBelow<CloseButton>()!.Hidden();
        Upright.Narrow(_fightsText.Node.Parent!, Upright.Left + 328, 620);
        // These two are in the bar, and stay out of sight here.
        _coin.At(StageGrid.Right, 0);
        _wait.At(StageGrid.Right, 0);
        ShowCard(1);
    }

    private void ShowCard(int middle)
    {
        for (int i = 0; i < _opponents.Length; i++)
        {
            var card = _opponents[i].At(StageGrid.X(4) + (i - middle) * CardPitch, 168);
            card.Rect.Scale = new(i == middle ? 1 : NeighbourScale);
            card.Shade.Shown = i != middle;
        }
    }

    private void AddToBar(FramePanel framePanel)
    {
        if (Restrictions.HasIdleGame(GameModel))
            framePanel.AddBottomSwitch(IconProvider.ArenaIcon, IconProvider.IdleGameIcon, DualButton.Side.Left, null, OnCoinClicked);
        if (_wait.Node.ActiveSelf) framePanel.AddBottomCaption(_premiumText.Text, null, interactable: false);
    }
}

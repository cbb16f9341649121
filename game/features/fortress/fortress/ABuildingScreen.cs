using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the fortress and the world below it share: a box over each building, and the coin that turns while the two change places.</summary>
public abstract class ABuildingScreen : AHZScreen<BuildingScreenProperties>
{
    private readonly SpriteFrameAnimation _coinAnimator = new() { AutoPlay = false };

    protected ABuildingScreen() => Coin.Icon!.Node.Add(_coinAnimator);

    /// <summary>By the number of the building.</summary>
    public Dictionary<int, BuildingInfoComponent> BuildingInfoBoxes { get; } = [];

    protected Tool Coin { get; } = new(Sign.LuckyCoin);
    /// <summary>The side of the coin that is seen while it lies still.</summary>
    protected virtual int CoinIdleFrame => 0;
    protected int LastCoinFrame => _coinAnimator.FrameCount - 1;

    public override void OnOpenScreen()
    {
        if (_coinAnimator.FrameCount == 0)
        {
            if (ContentManager.GetContent<AnimatedOverlaySprites>() is { } overlays)
                _coinAnimator.LoadAnimation(overlays.CoinFrameSprites, play: false);
            else Log.Error("Can't load coin, AnimatedOverlaySprites missing");
        }
        foreach (var box in BuildingInfoBoxes.Values) box.ResetEmptyBarAnimationValues();
    }

    /// <summary>Somebody has opened the store, so the work goes on.</summary>
    public void Work(BuildingType building) => BuildingInfoBoxes[(int)building].IsWorking = true;

    protected void UpdateCoin()
    {
        if (!Coin.Node.ActiveSelf || _coinAnimator.FrameCount == 0) return;
        var transition = ScreenManager.Transition;
        if (transition.Current != ScreenTransition.FadeOverBlack)
        {
            _coinAnimator.CurrentAnimationFrame = CoinIdleFrame;
            return;
        }
        int frame = (int)MathF.Round(transition.Progress * LastCoinFrame);
        _coinAnimator.CurrentAnimationFrame = ScreenManager.IsOpen(ScreenType.Fortress) ? LastCoinFrame - frame : frame;
    }
}

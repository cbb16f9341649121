using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the fortress and the underworld share: a box at each building, and the coin that turns while the two change places.</summary>
public abstract class ABuildingScreen : AHZScreen<BuildingScreenProperties>, IShowsBuildings
{
    private const int SecondsBetweenFinishes = 5;

    private readonly SpriteFrameAnimation _coinAnimator = new() { AutoPlay = false };
    private double _lastFinishRequest;

    protected ABuildingScreen() => Coin.Icon!.Sized(72, 72).Node.Add(_coinAnimator);

    /// <summary>By the number of the building.</summary>
    public Dictionary<int, BuildingInfoComponent> BuildingInfoBoxes { get; } = [];
    /// <summary>From 0 on, every building is shown at this level.</summary>
    public int DebugForceLevel { get; set; } = -1;

    protected override NavigationSection NavigationSection => NavigationSection.Fortress;
    protected Tool Coin { get; } = new(Sign.LuckyCoin);
    /// <summary>The side of the coin that is seen while it lies still.</summary>
    protected virtual int CoinIdleFrame => 0;
    protected int LastCoinFrame => _coinAnimator.FrameCount - 1;

    /// <summary>Gives every building the picture of its level.</summary>
    public abstract void SetBuildings();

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

    /// <summary>Empties the store of a building, which sets its tool to work again.</summary>
    /// <returns>False when nothing was sent, because its answer is awaited.</returns>
    public bool Gather(ABuildingComponent building, ACommand command)
    {
        if (!AskAbout(building, command)) return false;
        var box = BuildingInfoBoxes[building.Number];
        box.IsWorking = true;
        box.Refresh();
        return true;
    }

    /// <returns>The layer of all boxes, to be laid over the buildings.</returns>
    protected Stage SpawnInfoBoxes(IEnumerable<ABuildingComponent> buildings)
    {
        var layer = new Stage();
        foreach (var building in buildings)
        {
            var box = BuildingInfoBoxes[building.Number] = new BuildingInfoComponent(building);
            var place = building.Place;
            layer.With(box.At(place.X - box.Rect.Width / 2, place.Foot + place.Box - box.Rect.Height / 2));
            if (ScreenManager.IsPortrait) box.AdjustForPortraitMode();
        }
        return layer;
    }

    /// <summary>Lies below the buildings, and shows what will stand there while nothing does.</summary>
    protected static Image LayPlot(BuildingPlace place) => new Image().At(place.X - 120, place.Foot - 124, 240, 144);

    protected static void ShowPlot(Image plot, ABuildingComponent building)
    {
        plot.Shown = building.IsSite;
        LoadOnce(plot, building.Plot);
    }

    protected static void LoadOnce(Image image, ContentIdentifier picture)
    {
        if (!image.Shown || image.Sprite != null) return;
        ContentManager.LoadContent(picture, () => image.Sprite = ContentManager.GetContent<Sprite>(picture));
    }

    protected int GetShownLevel(int level) => DebugForceLevel >= 0 ? DebugForceLevel : level;

    /// <summary>A building whose time is over is reported again and again until the server ends it, but not in every frame.</summary>
    protected bool TryBeginFinishRequest()
    {
        if (Math.Abs(Clock.RealTime - _lastFinishRequest) <= SecondsBetweenFinishes) return false;
        _lastFinishRequest = Clock.RealTime;
        return true;
    }

    protected void UpdateCoin()
    {
        if (!Coin.Shown || _coinAnimator.FrameCount == 0) return;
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

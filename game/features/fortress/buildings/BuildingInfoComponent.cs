namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies at the foot of a building: what is made there, how far it has come, and whether the building can be improved.</summary>
public sealed class BuildingInfoComponent : Component, IFrameStep
{
    private const float DrainPerSecond = 0.5f, UprightScale = 1.3f, ArrowBesideBar = -150;
    // From the middle of the box to the window's edge, with a little air; and how far it may leave its building for that.
    private const float LeftReach = 240, WideReach = 184, RightReach = 196, MostShift = 200;

    private readonly SmallBar _progressBar = new(Dye.Ochre) { FollowsAtOnce = true };
    private readonly Icon _product = new(Sign.Clock, 60);
    private readonly WorkingTool _tool = new();
    private readonly Stage _work;
    private readonly Hotspot _arrow = new();
    private Sign? _shownProduct;
    private long _value = -1, _max = -1;
    private double? _draining;
    private float _shift;

    public BuildingInfoComponent(ABuildingComponent building)
    {
        _progressBar.Text.Fill(24, 0, 16, 2);
        _work = new Stage(
            Artwork.Frame("shadow").Fill(-20), _progressBar.At(22, 5, 200, 46), _product.At(-8, -3), _tool.At(194, -16, 68, 68),
            new Hotspot().Fill().OnClick(building.Click));
        var up = new Icon(Sign.Next, 28);
        up.Rect.Turn = 90;
        _arrow.Sized(48, 48).With(Artwork.Frame("badge", Dye.Leaf).Fill(), up).OnClick(building.ShowInfo);
        _arrow.Node.GetOrAdd<ToolTip>().GetText = () =>
            LocaProvider.Localize(building.Level > 0 ? "building_can_be_improved" : "building_can_be_built",
                LocaProvider.Localize(building.Name), building.CostText).TrimEnd();
        this.With(_work.Hidden(), _arrow.Hidden()).Sized(240, 56);
    }

    public ToolType Tool { set => _tool.Tool = value; }
    public bool IsWorking { get => _tool.IsWorking; set => _tool.IsWorking = value; }
    public bool UpgradePossible { get => _arrow.Shown; set => _arrow.Shown = value; }

    public bool InProgress
    {
        get => _work.Shown;
        set
        {
            if (_work.Shown == value) return;
            _work.Shown = value;
            _arrow.Rect.Position = new(value ? ArrowBesideBar : 0, 0);
        }
    }

    public void AdjustForPortraitMode() => Rect.Scale = new(UprightScale);

    public void SetProgress(long value, long max, ResourceType type) => SetProgressValues(value, max, type switch
    {
        ResourceType.Wood => Sign.Wood,
        ResourceType.Stone => Sign.Stone,
        _ => Sign.Experience
    });

    public void SetProgress(long value, long max, UnderworldResourceType type) => SetProgressValues(value, max, type switch
    {
        UnderworldResourceType.Gold => Sign.Gold,
        UnderworldResourceType.Souls => Sign.Soul,
        _ => Sign.Tavern
    });

    /// <summary>Something takes so many seconds.</summary>
    public void SetTimeProgress(double passed, long duration, Sign product = Sign.Clock)
    {
        long left = Math.Max(0, (long)(duration - passed));
        if (!Take(product, left, duration)) return;
        _progressBar.Value = (float)passed;
        _progressBar.Text.Text = left < TimeSpan.SecondsPerHour ? TimeLocaHelper.LocalizeDuration(left) : TimeLocaHelper.LocalizeSpan(left);
    }

    /// <summary>A full bar with words on it.</summary>
    public void SetTextID(string textID, Sign product)
    {
        if (!Take(product, 1, 1)) return;
        _progressBar.Value = 1;
        _progressBar.Text.Text = LocaProvider.Localize(textID);
    }

    /// <summary>The next amount is shown at once, however much there was before.</summary>
    public void ResetEmptyBarAnimationValues() => (_draining, _shownProduct) = (null, null);

    /// <summary>The tool begins its stroke anew.</summary>
    public void Refresh() => _tool.Restart();

    public void Frame()
    {
        // A folded cabinet lies over the edge of the stage.
        bool isFolded = ScreenManager.IsLandscape && Node.GetAbove<WindowFit>() is { IsFolded: true };
        if (ScreenManager.IsPortrait || isFolded) StayInSight(isFolded ? WindowFit.FoldedCabinet + WideReach : LeftReach);
        if (_draining is not { } level) return;
        level = Math.Max(_value, level - DrainPerSecond * _max * Clock.SmoothDelta);
        _draining = level > _value ? level : null;
        ShowAmount((long)level);
    }

    /// <summary>While its building is pushed over the edge of the window, a bar holds on there for a while, so that it can be read.</summary>
    private void StayInSight(float leftReach)
    {
        var (scene, half) = (Node.Parent!.Rect, GameLoop.Current.Scene.Root.Rect.Width / 2);
        float home = scene.WorldToLocal(Rect.WorldCenter).X - _shift;
        float left = scene.WorldToLocal(new(-half, 0)).X + leftReach;
        float right = scene.WorldToLocal(new(half, 0)).X - RightReach;
        float wanted = InProgress ? Math.Max(left, Math.Min(home, right)) - home : 0, way = Math.Abs(wanted);
        // Beyond its limit it hurries after its building.
        float shift = Math.Sign(wanted) * MathF.Round(Math.Clamp(MostShift - 3 * (way - MostShift), 0, way));
        if (shift == _shift) return;
        Rect.Position += new System.Numerics.Vector2(shift - _shift, 0);
        _shift = shift;
    }

    /// <summary>A store that holds less than before runs down to its new amount.</summary>
    private void SetProgressValues(long value, long max, Sign product)
    {
        double before = _shownProduct == product ? _draining ?? _value : 0;
        if (!Take(product, value, max)) return;
        if (value < before && max > 0) _draining = before;
        else ShowAmount(value);
    }

    /// <returns>False when the bar shows this already.</returns>
    private bool Take(Sign product, long value, long max)
    {
        if (_shownProduct == product && _value == value && _max == max) return false;
        if (_shownProduct != product) (_product.Sign, _progressBar.Liquid) = (product, LiquidOf(product));
        (_shownProduct, _value, _max, _draining) = (product, value, max, null);
        _progressBar.Max = Math.Max(1, max);
        return true;
    }

    private void ShowAmount(long amount)
    {
        _progressBar.Value = amount;
        _progressBar.Text.Text = (_shownProduct == Sign.Gold ? amount / Money.SilverOfGold : amount).ToNumberString();
    }

    private static SKColor LiquidOf(Sign product) => product switch
    {
        Sign.Clock => Dye.Brick,
        Sign.Wood => Dye.Leaf,
        Sign.Stone => Dye.Denim,
        Sign.Gem => Dye.Plum,
        Sign.Experience or Sign.Soul => Dye.Teal,
        _ => Dye.Ochre
    };
}

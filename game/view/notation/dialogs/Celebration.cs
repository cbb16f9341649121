using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Good news on a panel before turning rays, with everything behind it veiled. It takes a title, the news and buttons, and places ribbon
/// and foot row itself. It is as high as what it holds. The parts of the news stand below each other, and their texts in the middle.
/// </summary>
public sealed class Celebration : Component, IFrameStep, IFitsWindow
{
    private const float Width = 948, Inset = 66, BelowRibbon = 144, RibbonWidth = 1060, RibbonHeight = 176, TitleSize = 84;
    // The brass of the panel's upper corners lies under the ribbon.
    private const float RibbonRise = 70;
    private const float Highest = 140, HeroSize = 900, MiddleBesideHero = 1860, UprightLowest = 1602, UprightHeroRise = 750, UprightHeroFace = 400;
    private const float PodiumWidth = 460, PodiumHeight = 400, PodiumX = 816, PodiumTop = 1020;
    private const float GrowSeconds = 0.45f, RaysSize = 2500, RaySteps = 12, DegreesPerSecond = 6;

    // From the middle of the panel's upper edge, along its sides: to the right, downwards, and how large.
    private static readonly (float X, float Y, float Size)[] StarPlaces =
        [(-396, 190, 72), (400, 220, 84), (-424, 320, 48), (420, 360, 52), (-380, 440, 60), (384, 480, 44)];

    private readonly Image _rays = new(Artwork.Particle("rays", 1400));
    private readonly Group _light = new();
    private readonly Mask _scene = new();
    private readonly Column _whole = new() { Along = Align.Center }, _sheet = new();
    private readonly Image[] _stars = [.. StarPlaces.Select(_ => new Image(Artwork.Particle("star/0")))];
    private double _beganAt = double.MinValue;

    public Celebration(Ribbon title, ReadOnlySpan<Node> news, params ReadOnlySpan<Node> buttons)
    {
        Title = title;
        foreach (var part in news) part.Get<Label>()?.Centered();
        var panel = new Panel().Holding(new Edges(Inset, BelowRibbon, Inset, Inset),
            new Column(new Column(news), new Columns(buttons)).Apart(Gap.Section));
        (title.Cloth, title.Glints, title.Text.Size) = (Dye.Brick, true, TitleSize);
        _sheet.With(panel, title.AtUpperEdge(RibbonRise, ScreenManager.IsPortrait ? Upright.Width - Gap.Sign : RibbonWidth, RibbonHeight));
        foreach (var (star, (x, y, size)) in _stars.Zip(StarPlaces))
            _sheet.With(star.At(Width / 2 + x - size / 2, y - size / 2, size, size).Floating());
        // It grows out of its button, or a quick click would miss that.
        _sheet.Rect.Pivot = new(0.5f, 0.15f);
        _light.Node.Add(_scene);
        this.Fill().With(new Veil(), _light.Fill().With(_rays), Sky, _whole.With(_sheet));
        StandAt(StageGrid.Middle);
    }

    public Ribbon Title { get; }
    /// <summary>For stars and confetti. It lies behind the words, and has its origin where the rays have.</summary>
    public Node Sky { get; } = new() { Name = "sky" };

    /// <summary>The hero cheers at the left. Upright, that is behind the ribbon, and the panel goes down over the veiled bar.</summary>
    public Celebration CheeredBy(Component hero)
    {
        if (ScreenManager.IsPortrait)
        {
            _sheet.Node.AddChild(hero.AtUpperEdge(UprightHeroRise, HeroSize, HeroSize)).ToBack();
            _whole.OnPage(Highest, UprightLowest).Along = Align.End;
            ShineFrom(StageGrid.Middle, UprightHeroFace);
        }
        else
        {
            Node.AddChild(new Image(Artwork.Part("podium")).At(PodiumX, PodiumTop, PodiumWidth, PodiumHeight)).SiblingIndex = Sky.SiblingIndex;
            Node.AddChild(hero.At(StageGrid.X(0), StageGrid.Bottom - HeroSize - RibbonHeight, HeroSize, HeroSize)).SiblingIndex = Sky.SiblingIndex;
            StandAt(MiddleBesideHero);
        }
        return this;
    }

    /// <summary>The news is small at first, a little too large then, and fits in the end.</summary>
    public void Jump()
    {
        _beganAt = Clock.GameTime;
        Frame();
    }

    public void Frame()
    {
        _sheet.Rect.Scale = new(0.4f + 0.6f * Ease.OutBack((float)Math.Min((Clock.GameTime - _beganAt) / GrowSeconds, 1)));
        ImageExtensions.AnimateStars(_stars, MathF.Floor((float)Clock.GameTime * RaySteps) / RaySteps);
        // They are large; in small steps they need not be drawn every time.
        _rays.Rect.Turn = MathF.Floor((float)Clock.GameTime * RaySteps) * DegreesPerSecond / RaySteps;
    }

    /// <summary>The light leaves cabinet and bars alone, or nobody could read them.</summary>
    public void Fit(WindowFit window)
    {
        var free = WindowFit.SeenBy(this, window.Free);
        _scene.Padding = new(free.Left, free.Top, StageGrid.Right - free.Right, StageGrid.Height - free.Bottom);
    }

    public void StandAt(float middle)
    {
        _whole.At(middle - Width / 2, Highest, Width, StageGrid.Bottom - Highest);
        ShineFrom(middle, StageGrid.Height / 2);
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    private void ShineFrom(float x, float y)
    {
        _rays.At(x - RaysSize / 2, y - RaysSize / 2, RaysSize, RaysSize);
        Sky.Rect.PlaceAt(x, y, 0, 0);
    }
}

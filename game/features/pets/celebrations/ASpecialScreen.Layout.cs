namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class ASpecialScreen<T>
{
    protected const float PanelWidth = 948;

    private const float GrowSeconds = 0.45f, RaysSize = 2500, RibbonHeight = 176, UprightFoot = 1590;

    private readonly Image _rays = new(Artwork.Particle("rays"));
    private readonly Node _sky = new() { Name = "sky" }, _news = new() { Name = "news" };
    private Champion? _hero;

    /// <summary>The name of the occasion on a ribbon, the news below it, and the button that ends it.</summary>
    /// <param name="hasHero">He cheers at the left.</param>
    protected Node Celebrate(string titleID, float height, bool hasHero, params ReadOnlySpan<Node> news)
    {
        float middle = hasHero ? 1860 : StageGrid.Middle, top = (StageGrid.Height - height) / 2 + RibbonHeight / 3;
        // Upright, the hero cheers from behind the ribbon, and the panel goes down over the veiled bar.
        bool isUpright = ScreenManager.IsPortrait;
        if (isUpright) (middle, top) = (StageGrid.Middle, hasHero ? UprightFoot - height : top);
        float ribbonWidth = isUpright ? Upright.Width - 8 : 1060, raysMiddle = isUpright && hasHero ? top - 260 : top + height / 2;
        _sky.Rect.PlaceAt(middle, top + height / 2, 0, 0);
        _news.Rect.Stretch();
        var panel = new Panel(news);
        panel.With(new MainButton("continue").OnClick(OnContinueClicked).At(66, height - 194, PanelWidth - 132, 124));
        var ribbon = new Ribbon(titleID, Dye.Brick) { Glints = true };
        ribbon.Text.Size = 84;
        _news.AddChild(panel.At(middle - PanelWidth / 2, top, PanelWidth, height));
        _news.AddChild(ribbon.At(middle - ribbonWidth / 2, top - RibbonHeight * 0.62f, ribbonWidth, RibbonHeight));
        var stage = new Stage(new Veil(), _rays.At(middle - RaysSize / 2, raysMiddle - RaysSize / 2, RaysSize, RaysSize));
        if (hasHero) stage.With((_hero = new Champion()).At(isUpright ? middle - 450 : 600, isUpright ? top - 790 : 330, 900, 900));
        return stage.With(_sky, _news);
    }

    protected override void LayOutUpright(Node stage) { }

    /// <summary>The news is small at first, a little too large then, and fits in the end.</summary>
    private void Grow()
    {
        float passed = Math.Clamp((float)(Clock.GameTime - _openTime) / GrowSeconds, 0, 1);
        _news.Rect.Scale = new(0.4f + 0.6f * Ease.OutBack(passed));
    }
}

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Fills what a device has more than the game needs: boards beside an upright page, the game's name above a stage.</summary>
internal sealed class Covers : Component
{
    private const float MinTabletLogoRatio = 1.33544921875f, MinPortraitLogoRatio = 0.4857513f, BestPortraitUIRatio = 0.5625f;
    private const float LogoRatio = 1000f / 610;

    private readonly Image _left = Cover(), _right = Cover(), _logo = new();

    public Covers()
    {
        _right.Rect.Scale = new(-1, 1);
        this.With(_left, _right, _logo.Hidden());
    }

    public bool HasRoomForLogo { private get; set; } = true;

    public void Arrange(System.Numerics.Vector2 window)
    {
        float beside = (window.X - Upright.Width) / 2;
        bool hasCovers = ScreenManager.IsPortrait && DeviceInfo.ScreenRatio > BestPortraitUIRatio;
        // A cover keeps its planks as wide as those of the bars; what is too much of it lies outside the window.
        float width = Math.Max(Upright.Width, beside);
        _left.At(beside - width, 0, width, window.Y).Shown = hasCovers;
        _right.At(window.X - beside, 0, width, window.Y).Shown = hasCovers;
        _logo.Shown = DeviceInfo.IsMobile && (ScreenManager.IsPortrait
            ? HasRoomForLogo && DeviceInfo.OrientationIndependentScreenRatio <= MinPortraitLogoRatio
            : DeviceInfo.ScreenRatio <= MinTabletLogoRatio && WindowFit.KeepsCabinetOpen);
        if (_logo.Node.ActiveSelf) PlaceLogo(window);
    }

    private void PlaceLogo(System.Numerics.Vector2 window)
    {
        var (top, spare, middle) = ScreenManager.IsPortrait
            ? (Upright.TopBar, window.Y - Upright.Height, window.X - Upright.Width / 4)
            : (0, window.Y - StageGrid.Height, (WindowFit.OpenCabinet + window.X) / 2);
        float height = spare / 2 + StageGrid.Gutter;
        _logo.Sprite = SpriteProvider.GameLogoSprite;
        _logo.At(middle - height * LogoRatio / 2, top, height * LogoRatio, height);
    }

    private static Image Cover()
    {
        var cover = new Image(Artwork.Part("shelf_cover")) { TakesHits = true };
        cover.Node.Add(new CanvasOrder { Order = Upright.CoverOrder });
        return cover.Hidden();
    }
}

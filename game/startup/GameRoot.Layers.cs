/*
 * Builds the tree of nodes that the game is drawn in. The constructor makes the curtains and the
 * screen manager first, then the panels, then the shared layers, and at last puts the managers and
 * layers under this node. FitWidth runs at the beginning and again at each resize, and keeps the
 * content within its widest width.
 */
namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The layers of the game, from the back to the front: screens, panels, dialogs, and what flies or floats over them.</summary>
public sealed partial class GameRoot
{
    // Dialogs rise to ScreenManager.DialogOrder.
    private const int FloatingOrder = 30, VideoOrder = 33, LoadingOrder = 35, TooltipOrder = 40, MenuOrder = 50, KeyboardOrder = 60,
        FocusOrder = 120, CurtainOrder = 70;

    private readonly Mask _sides = new();
    private readonly WindowFit _window = new();
    private readonly ScreenManager _screens;
    private readonly PanelManager _panels;

    public GameRoot()
    {
        Node.Add(_sides);
        FitWidth();
        // Made before the screen manager, which takes both in its constructor, though they join
        // the tree only further down.
        var (blackout, darkness) = (Layer(CurtainOrder, Black()), Layer(CurtainOrder, Black()));
        _screens = new ScreenManager(_window.Screens, blackout, darkness);
        ScreenTable.Fill(ScreenManager.ScreenPool);
        _panels = _window.Node.Add(new PanelManager(_window));
        // Kept by name because several owners share them: flying images and floating texts use one
        // layer, and sparks and three of the tooltip canvases another.
        var (tooltips, navigationTooltips, floating) = (Layer(TooltipOrder), Layer(TooltipOrder), Layer(FloatingOrder));
        var video = VideoOverlay.Make();
        // The screens get the same overlay that is put into the video layer below.
        _screens.VideoPlayerUI = video;
        this.With(
            new EventBus(), new LocaProvider(), new KeyInputHandler(), new NotificationManager(), new SettingsWatch(), new DeviceChange(),
            new AdNetworkManager(),
            _screens, _window, floating, tooltips, navigationTooltips,
            Layer(MenuOrder, new VantorContextMenu()), Layer(VideoOrder, video), Layer(LoadingOrder, new LoadingScreen()),
            blackout, darkness, Sparks.Manager(tooltips), new FlyingImageManager { Screen = floating },
            new FloatingTextManager { Screen = floating }, new ToolTipPool { Template = () => new TooltipBoard() },
            new ToolTipManager
            {
                ScreenToolTipCanvas = tooltips, LeftScreenToolTipCanvas = tooltips, RightScreenToolTipCanvas = tooltips,
                ToolTipCanvas = navigationTooltips
            });
        if (DeviceInfo.IsWebGL) this.With(new WebGLVersionChecker());
        if (DeviceInfo.HasSoftwareKeyboard) this.With(Layer(KeyboardOrder, TouchKeyboardSheet.Make()));
    }

    protected override void OnResized() => FitWidth();

    /// <summary>A window that is too wide stays black at both sides, and nothing reaches over them.</summary>
    private void FitWidth()
    {
        // Half of the surplus goes to each side. If the widest width were 2000, a root of 2400
        // would leave 200 left and right, and one of 1800 would leave 0, as Math.Max stops it from
        // going negative. Portrait has no limit.
        float side = ScreenManager.IsPortrait ? 0 : Math.Max(0, GameLoop.Current.Scene.Root.Rect.Width - WindowFit.Widest) / 2;
        Rect.Stretch(side, 0, side);
        // Without side strips there is nothing to cut off, so the mask is off.
        _sides.Enabled = side > 0;
    }

    private static Node Layer(int order, params ReadOnlySpan<Node> children)
    {
        var layer = new CanvasOrder { Order = order };
        layer.Rect.Stretch();
        return layer.With(children);
    }

    private static Image Black() => new Image { Color = SKColors.Black }.Fill();
}

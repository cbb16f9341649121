using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The name of a mode and its button on a board. Its gate in the painting lights up with the button and presses it, but never confirms
/// a price: a double click on the painting must not cost anything.
/// </summary>
internal sealed class DotModeOption : Component
{
    private readonly DotModeBanner _modeBanner = new();
    private readonly LateAppearance _appearance = new();

    public DotModeOption()
    {
        Gate = new PaintedPlace("dot_enter", () =>
        {
            if (IsShown && !Button.IsAsking) Button.Click();
        })
        { IsOnlyLight = true };
        Button.Node.Add(_appearance);
        (Button.OnEnterAction, Button.OnExitAction) = (() => Gate.Highlighted = true, () => Gate.Highlighted = false);
        this.With(new Board(Button.Fill(36, 64, 36, 36)).Fill(), _modeBanner.AtUpperEdge(44, 840, DotModeBanner.Height));
    }

    public MainButton Button { get; } = new(DotLocaConstants.DOT_ENTER);
    public PaintedPlace Gate { get; }

    public void Show(Sprite gate, bool ultimate)
    {
        Gate.Show(gate);
        Gate.Name = ultimate ? "dot_mode_ultimate_tooltip" : "dot_mode_standard_tooltip";
        _modeBanner.Show(ultimate);
        _appearance.Begin();
    }
}

/// <summary>The eyes of the dear gate. They follow the pointer, and blink.</summary>
internal sealed class WatchingEyes : Component, IFrameStep
{
    private const float Near = 700, BlinkEvery = 4.3f, BlinkSeconds = 0.16f;

    private static readonly Vector2 Reach = new(30, 12);

    private readonly Image _pupils = new(), _lids = new();

    public WatchingEyes() => this.Fill().With(_pupils, _lids);

    public void Show(DotModeSelectSprites sprites)
    {
        (_pupils.Sprite, _lids.Sprite) = (sprites.Pupils, sprites.Eyelids);
        _pupils.AsPainted();
        _lids.AsPainted();
    }

    public void Frame()
    {
        var game = GameLoop.Current;
        var toPointer = Rect.WorldToLocal(game.InScene(game.Input.Pointer)) - Rect.WorldToLocal(_lids.Rect.WorldCenter);
        var gaze = ScreenManager.IsPortrait ? new(Wave.Sine(0.9f), -0.4f) : Vector2.Clamp(toPointer / Near, -Vector2.One, Vector2.One);
        _pupils.Rect.Position = Vector2.Round(gaze * Reach);
        _lids.Shown = Clock.GameTime % BlinkEvery < BlinkSeconds;
    }
}

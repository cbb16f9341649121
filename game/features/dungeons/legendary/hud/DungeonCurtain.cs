/*
 * Fades the scene to and from black and lets a coloured border flare up and die away. Open and
 * Flash set the starting values, Frame moves them on by the time passed, and Draw turns them into
 * colours and hides whatever has reached zero.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies over the whole scene: the dark that every view comes out of, and the border that flares when something hurts.</summary>
internal sealed class DungeonCurtain : Component, IFitsWindow, IFrameStep
{
    public const float BorderFadeSpeed = 1.5f;

    /// <summary>
    /// Per second, so a full fade takes half a second.
    /// </summary>
    private const float FadeSpeed = 2;

    private readonly Image _fade = new() { IsPlate = true }, _damageBorder = new() { Kind = ImageKind.Sliced };
    private float _darkness, _borderAlpha, _borderFadeSpeed = BorderFadeSpeed;

    public DungeonCurtain() => this.With(_damageBorder.Fill().Hidden(), _fade.Fill().Hidden());

    /// <summary>
    /// Only the goal. The darkness itself follows in Frame.
    /// </summary>
    public bool Black { get; set; }
    public Sprite BorderPicture { set => _damageBorder.Sprite = value; }

    public void Open()
    {
        (_darkness, Black) = (1, false);
        Draw();
    }

    /// <summary>
    /// The alpha of the colour is overwritten by Draw; only the alpha parameter counts. From 1 at
    /// the usual speed of 1.5 the border is gone after two thirds of a second.
    /// </summary>
    public void Flash(float alpha, SKColorF colour, float fadeSpeed)
    {
        (_borderAlpha, _damageBorder.Color, _borderFadeSpeed) = (alpha, colour, fadeSpeed);
        Draw();
    }

    public void Frame()
    {
        _darkness = Math.Clamp(_darkness + (Black ? FadeSpeed : -FadeSpeed) * Clock.Delta, 0, 1);
        _borderAlpha = Math.Max(0, _borderAlpha - _borderFadeSpeed * Clock.Delta);
        Draw();
    }

    public void Fit(WindowFit window) => Rect.PlaceAt(window.Free.Left, window.Free.Top, window.Free.Width, window.Free.Height);

    /// <summary>
    /// Takes the present size of the window at the start, if a WindowFit stands above it.
    /// </summary>
    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    private void Draw()
    {
        (_fade.Shown, _fade.Color) = (_darkness > 0, new(0, 0, 0, _darkness));
        (_damageBorder.Shown, _damageBorder.Color) = (_borderAlpha > 0, _damageBorder.Color.WithAlpha(_borderAlpha));
    }
}

/*
 * Sets the opacity of a list of lights, frame by frame. When _until has passed, ChooseNext swaps
 * between a blink and a dark pause. The blinking, hovered and permanent lights shine, and the
 * others fade until they are disabled. LightFxHover adds lights and sets the hovered and the
 * permanent one.
 */
using VantorGames.Core.Helper;

namespace VantorGames.Core.UI.Components;

/// <summary>Lets one light after the other blink, and those glow that the pointer is on.</summary>
public sealed class LightFxController(params ReadOnlySpan<Image> staticImages) : Component, IFrameStep
{
    private const int Nothing = -1;

    private readonly List<Image> _lights = [.. staticImages];
    private int _blinking = Nothing, _last = Nothing;
    private double _until;

    /// <summary>Opacity in a second.</summary>
    public float FadeSpeed { get; set; } = 1;
    public float BlinkFrequency { get; set; } = 2;
    /// <summary>Of the intensity, at the darkest.</summary>
    public float BlinkMinAlpha { get; set; } = 0.5f;
    public float BlinkIntensity { get; set; } = 1;
    public float HoverFadeInBoost { get; set; } = 2;
    public (float Min, float Max) BlinkDuration { get; set; } = (3, 6);
    public (float Min, float Max) IdleDuration { get; set; } = (0.5f, 3);
    /// <summary>Nothing blinks by itself.</summary>
    public bool NoRandom { get; set; }
    public Image? HoveredImage { get; set; }
    public Image? PermanentImage { get; set; }

    public void AddImage(Image image)
    {
        // With two entries for one image, Frame would let it shine for one index and fade it for
        // the other.
        if (_lights.Contains(image)) return;
        _lights.Add(image);
        TurnOff(image);
    }

    public void Frame()
    {
        if (Clock.RealTime >= _until) ChooseNext();
        for (int i = 0; i < _lights.Count; i++)
        {
            var light = _lights[i];
            bool isWanted = light == HoveredImage || light == PermanentImage;
            if (isWanted || (i == _blinking && !NoRandom)) Shine(light, isWanted ? HoverFadeInBoost : 1);
            else if (light.Enabled) Fade(light);
        }
    }

    protected override void OnStarted() => _lights.ForEach(TurnOff);

    private static void TurnOff(Image light)
    {
        light.SetAlpha(0);
        light.Enabled = false;
    }

    private static float Between((float Min, float Max) range) => Scatter.Between(range.Min, range.Max);

    /// <summary>After each blink it is dark for a while, and then another light has its turn.</summary>
    private void ChooseNext()
    {
        if (_blinking != Nothing || _lights.Count == 0)
        {
            (_blinking, _until) = (Nothing, Clock.RealTime + Between(IdleDuration));
            return;
        }
        // Leaves out the light that blinked last, unless it is the only one. With 4 lights and
        // _last at 2 the draw is 0 to 2, which gives 3, 0 or 1.
        int others = _last == Nothing || _lights.Count == 1 ? _lights.Count : _lights.Count - 1;
        _last = _blinking = (_last + 1 + GameLoop.Current.Chance.Next(others)) % _lights.Count;
        _until = Clock.RealTime + Between(BlinkDuration);
    }

    private void Shine(Image light, float boost)
    {
        light.Enabled = true;
        float pulse = BlinkMinAlpha + (1 - BlinkMinAlpha) * MathF.Abs(MathF.Sin((float)Clock.RealTime * BlinkFrequency));
        // The opacity climbs by one step at most, but drops at once with the pulse. With the
        // defaults the limit swings between 0.5 and 1.
        light.SetAlpha(Math.Min(light.Color.Alpha + Clock.SmoothDelta * boost * FadeSpeed, BlinkIntensity * pulse));
    }

    private void Fade(Image light)
    {
        light.SetAlpha(light.Color.Alpha - Clock.SmoothDelta * FadeSpeed);
        // A disabled light is passed over by Frame until it has to shine again.
        if (light.Color.Alpha <= 0) TurnOff(light);
    }
}

namespace VantorGames.Core.UI.Components;

/// <summary>Leads the image of its object through some colours, again and again.</summary>
public sealed class UIImageColorChanger : Component, IFrameStep
{
    private SKColorF[] _colors = [SKColors.White];
    private float _time;

    /// <summary>Rounds in a second.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Evenly spaced, from the first to the last.</summary>
    public void SetGradient(params SKColorF[] colors) => _colors = colors;

    public void Frame()
    {
        _time = (_time + Clock.SmoothDelta * Speed) % 1;
        if (Node.Get<Image>() is { } image) image.Color = _colors.At(_time);
    }
}

public static class Gradient
{
    /// <summary>The colour at a place from 0 to 1.</summary>
    public static SKColorF At(this SKColorF[] colors, float place)
    {
        float at = Math.Clamp(place, 0, 1) * (colors.Length - 1);
        int first = Math.Min((int)at, colors.Length - 1);
        return colors[first].Mix(colors[Math.Min(first + 1, colors.Length - 1)], at - first);
    }
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The fire on a torch of the painting.</summary>
internal sealed class TorchFlame : Image, IFrameStep
{
    private const int StepsPerSecond = 10;

    private Sprite[] _frames = [];

    public TorchFlame()
    {
        Material = new("torch", Effects.Hsv);
        Rect.Stretch();
    }

    /// <summary>Takes the colour that fire has on a floor.</summary>
    public void Kindle(DotInfo info, int level)
    {
        _frames = DotData.Current?.Flames ?? [];
        Material.Set("_HueShift", info.GetTorchHue(level)).Set("_Sat", info.GetTorchSaturation(level));
        MarkMaterial();
        Frame();
    }

    // Its place puts it out of step with its neighbours.
    public void Frame()
    {
        if (Sprite != null && Pace.IsCovered(this)) return;
        Sprite = _frames.Length == 0
            ? null
            : _frames[(int)(((long)(Clock.GameTime * StepsPerSecond) + (int)(Rect.AnchorMin.X * 7)) % _frames.Length)];
    }
}

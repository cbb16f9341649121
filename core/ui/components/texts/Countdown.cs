using VantorGames.Core.Sounds;

namespace VantorGames.Core.UI;

/// <summary>Days, hours, minutes and seconds on lamps. It ticks.</summary>
public sealed class Countdown(Image days, Image hours, Image minutes, Image seconds) : Component
{
    private static readonly SKColorF LampColor = new(0, 1, 234 / 255f);

    private int _lastSecond = -1;

    public static void SetValue(Image image, int value, SKColorF color)
    {
        image.IsPlate = true;
        if (image.Material.Effect != Effects.Digits) image.Material = new Material("digits", Effects.Digits);
        image.Material.Set("_Value", value).Set("_Color", color);
        image.MarkMaterial();
    }

    public void UpdateValue(int sec)
    {
        var left = TimeSpan.FromSeconds(Math.Max(0, sec));
        SetValue(days, left.Days, LampColor);
        SetValue(hours, left.Hours, LampColor);
        SetValue(minutes, left.Minutes, LampColor);
        SetValue(seconds, left.Seconds, LampColor);
        if (sec != _lastSecond) SoundPlayer.LoadAndPlay("sounds/misc/prestart_tick", SoundType.Effect, 0.25f);
        _lastSecond = sec;
    }
}

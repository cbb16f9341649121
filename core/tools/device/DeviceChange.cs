/*
 * Polls the window every half second and raises static events when its size or orientation differs
 * from the stored one. OnStarted stores the first state before Watch begins, so the starting size
 * raises nothing. A change undone between two checks goes unnoticed.
 */
namespace VantorGames.Core.Tools;

public enum DeviceOrientation { Portrait, Landscape }

/// <summary>Tells when the window has another size, and when the screen was turned.</summary>
public sealed class DeviceChange : Component
{
    private const double CheckDelay = 0.5;

    private SKSizeI _resolution;
    private DeviceOrientation _orientation;

    public static event Action<Vector2>? OnResolutionChange;
    public static event Action<DeviceOrientation>? OnOrientationChange;

    private static SKSizeI Resolution => GameLoop.Current.Window.Size;

    /// <summary>
    /// A square window counts as landscape.
    /// </summary>
    private static DeviceOrientation Orientation => Resolution.Height > Resolution.Width ? DeviceOrientation.Portrait : DeviceOrientation.Landscape;

    protected override void OnStarted()
    {
        (_resolution, _orientation) = (Resolution, Orientation);
        Run(Watch());
    }

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(CheckDelay);
            if (_resolution != Resolution)
            {
                _resolution = Resolution;
                OnResolutionChange?.Invoke(new Vector2(_resolution.Width, _resolution.Height));
            }
            // From 800 by 600 to 600 by 800 both events come, the size first; to 1000 by 700 just
            // the size event.
            if (_orientation != Orientation)
            {
                _orientation = Orientation;
                OnOrientationChange?.Invoke(_orientation);
            }
        }
    }
}

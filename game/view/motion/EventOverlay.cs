using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What hangs over the arena while its fights teach more than usual. Both halves are the same picture.</summary>
public sealed class EventOverlay : Component
{
    private static readonly SKColorF NightTint = new(0.62f, 0.62f, 0.92f);

    private readonly Image[] _overlays = [new(), new() { IsMirrored = true }];

    public EventOverlay()
    {
        for (int i = 0; i < _overlays.Length; i++) this.With(_overlays[i].At(i * 1280, 0, 1280, 520));
        Rect.Stretch();
        Node.SetActive(false);
    }

    /// <summary>Brings its picture when there is a festival.</summary>
    public void Show(bool isFestival, bool isNight)
    {
        Node.SetActive(false);
        if (!isFestival) return;
        SetOverlayColor(isNight);
        var place = ContentIdentifierHelper.GetEventOverlay(ScreenType.Arena);
        ContentManager.LoadContent(place, () =>
        {
            if (IsGone || ContentManager.GetContent<BackgroundOverlay>(place) is not { Overlay: [var garland, ..] }) return;
            foreach (var overlay in _overlays) overlay.Sprite = garland;
            Node.SetActive(true);
        });
    }

    private void SetOverlayColor(bool isNight)
    {
        foreach (var overlay in _overlays) overlay.Color = isNight ? NightTint : SKColors.White;
    }
}

using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The painting of a dungeon behind its foe, on a <see cref="Backdrop"/>. It is set back, so that its floor begins above the panel.
/// </summary>
internal sealed class DungeonPlace : Component
{
    private const float Width = 1920, Height = 1080, Top = -70;
    private static readonly SKColorF Dusk = new(0.66f, 0.56f, 0.9f);

    // The floor goes on downwards as its own mirror image, so far stretched that nothing but floor is seen of it.
    private readonly Image _painting = new(), _floor = new();

    public DungeonPlace()
    {
        float left = ScreenManager.IsPortrait ? -190 : 840;
        this.With(_floor.At(left, Top + Height - 2, Width, 2.4f * Height), _painting.At(left, Top, Width, Height)).Fill();
        _floor.Rect.Scale = new(1, -1);
        Node.Add(new PictureCache());
    }

    public void Show(ContentIdentifier place, bool isDusk)
    {
        var (showPainting, showFloor) = (_painting.Expect(), _floor.Expect());
        ContentManager.LoadContent(place, () =>
        {
            showPainting(ContentManager.GetContent<Sprite>(place));
            showFloor(ContentManager.GetContent<Sprite>(place));
        });
        Shown = true;
        _painting.Tint = _floor.Tint = isDusk ? Dusk : SKColors.White;
    }

    public void Clear() => (_painting.Sprite, _floor.Sprite, Shown) = (null, null, false);
}

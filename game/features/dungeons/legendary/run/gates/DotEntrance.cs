using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A theme of the legendary dungeon from outside. Its fires burn, and the light in its door breathes.</summary>
internal sealed class DotEntrance : Component
{
    /// <summary>Where the door is on the painting.</summary>
    public const float Door = 800;

    private readonly Backdrop _night;

    /// <param name="uprightZoom">Above 1, the painting comes nearer and rises as far as it can, so that the door shows above a panel.</param>
    public DotEntrance(float uprightZoom = 1)
    {
        _night = ScreenManager.IsPortrait
            ? new Backdrop(Lights()) { Zoom = uprightZoom, Shift = new((1280 - Door) * uprightZoom, 720 * (uprightZoom - 1)) }
            : new Backdrop(Lights());
        this.Fill().With(_night);
    }

    public static Node[] Lights() =>
    [
        new Firelight(520, 0.2f).At(Door, 880), new OpenFire(Door - 296, 690), new OpenFire(Door + 296, 690), Drift.Fireflies()
    ];

    public static List<ContentIdentifier> Preloads(IADungeonType theme, params Type[] sets)
    {
        List<ContentIdentifier> list = [.. sets.Append(typeof(DotUISprites)).Select(ContentIdentifierHelper.GetIdentifier)];
        EventIntroBackground.AddDotBackgroundIdentifiers(list, theme);
        return list;
    }

    /// <summary>Puts things before the door, by their places on the painting.</summary>
    public void Before(params ReadOnlySpan<Node> things) => _night.Picture.With(things);

    public void Show(IADungeonType theme) => EventIntroBackground.SetupDotBackground(theme, _night.Picture);

    /// <summary>Lets go of the large picture.</summary>
    public void Clear() => _night.Picture.Sprite = SpriteProvider.DefaultSprite;
}

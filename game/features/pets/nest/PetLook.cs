using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The sign and the colour of each element.</summary>
internal static class PetLook
{
    private static readonly SKColorF[] Colors =
        [new(0.64f, 0.55f, 0.71f), new(0.91f, 0.81f, 0.54f), new(0.71f, 0.82f, 0.49f), new(0.91f, 0.65f, 0.44f), new(0.37f, 0.55f, 0.80f)];

    public static SKColorF ColorOf(PetType type) => Colors[(int)type];

    public static SKColorF HabitatColorOf(PetType type) => type switch
    {
        PetType.Shadow => ColorProvider.ShadowHabitat,
        PetType.Light => ColorProvider.LightHabitat,
        PetType.Earth => ColorProvider.EarthHabitat,
        PetType.Fire => ColorProvider.FireHabitat,
        _ => ColorProvider.WaterHabitat
    };

    public static Sprite SignOf(PetType type) => Artwork.Get("icons", NameOf(type));

    public static string SignInText(PetType type) => $"<sprite=\"{NameOf(type)}\" index=0>";

    /// <summary>Light behind a pet.</summary>
    public static Image Shine() => new(Artwork.Get("pets", "shine"));

    private static string NameOf(PetType type) => "home_" + ContentIdentifierHelper.ToPetHabitat((int)type);
}

/// <summary>The painting of a habitat behind the stage. Nobody waits for it: until it is there the last one stays, or the habitat's colour.</summary>
internal sealed class HabitatBackdrop
{
    private readonly Image _plain = new();

    public HabitatBackdrop() => Scene = new(_plain.Fill()) { Aim = 1, Shade = 0.3f };

    public Backdrop Scene { get; }

    public void Show(PetType type)
    {
        var (show, place) = (Scene.Picture.Expect(), ContentIdentifierHelper.GetPetBackground(type));
        _plain.Color = PetLook.ColorOf(type).Mix(SKColors.Black, 0.55f);
        ContentManager.LoadContent(place, () =>
        {
            show(ContentManager.GetContent<Sprite>(place));
            _plain.Shown = Scene.Picture.Sprite == SpriteProvider.DefaultSprite;
        });
    }
}


/*
 * Gives each pet element its colours and its sign, the sign either as a sprite or as a tag inside
 * text.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>The sign and the colour of each element.</summary>
internal static class PetLook
{
    /// <summary>
    /// Indexed by the number of the PetType, so the order must follow that enum.
    /// </summary>
    private static readonly SKColorF[] Colors =
        [new(0.64f, 0.55f, 0.71f), new(0.91f, 0.81f, 0.54f), new(0.71f, 0.82f, 0.49f), new(0.91f, 0.65f, 0.44f), new(0.37f, 0.55f, 0.80f)];

    /// <summary>
    /// Only the numbers 0 to 4 have a colour; others throw.
    /// </summary>
    public static SKColorF ColorOf(PetType type) => Colors[(int)type];

    /// <summary>
    /// Any type not named here gets the colour of water.
    /// </summary>
    public static SKColorF HabitatColorOf(PetType type) => type switch
    {
        PetType.Shadow => ColorProvider.ShadowHabitat,
        PetType.Light => ColorProvider.LightHabitat,
        PetType.Earth => ColorProvider.EarthHabitat,
        PetType.Fire => ColorProvider.FireHabitat,
        _ => ColorProvider.WaterHabitat
    };

    public static Sprite SignOf(PetType type) => Artwork.Get("icons", NameOf(type));

    /// <summary>
    /// Uses the same name as SignOf, so text and picture show the same sign.
    /// </summary>
    public static string SignInText(PetType type) => $"<sprite=\"{NameOf(type)}\" index=0>";

    /// <summary>Light behind a pet.</summary>
    public static Image Shine() => new(Artwork.Get("pets", "shine"));

    private static string NameOf(PetType type) => "home_" + ContentIdentifierHelper.ToPetHabitat((int)type);
}

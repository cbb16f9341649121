/*
 * Checks how sets of sprites choose one picture by amount, code or line, and how a fight speed
 * finds its tier. The sprites are blank and differ only in their names, so the name tells which
 * one was chosen. Arguments that the tested method does not need are null.
 */
namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class PictureSetTests
{
    /// <summary>
    /// Runs before each case, so the blank artwork is in place before a sprite is made.
    /// </summary>
    public PictureSetTests() => Artwork.Source = new BlankArtwork();

    /// <summary>
    /// The upper bound belongs to the lower carrier: 35 is still "0" and 36 is "1", 1350 is still
    /// "4" and 1351 is "5".
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(35, "0")]
    [InlineData(36, "1")]
    [InlineData(130, "2")]
    [InlineData(131, "3")]
    [InlineData(1350, "4")]
    [InlineData(1351, "5")]
    public void The_more_mushrooms_the_stronger_who_carries_them(int mushrooms, string carrier) =>
        Assert.Equal(carrier, new BasicOfferSprites(null!, null!, Pictures("0", "1", "2", "3", "4", "5"), null!, null!)
            .GetMushroomGuy(mushrooms).Name);

    /// <summary>
    /// A null language skips the language check. "en_gb" finds a language by its last part but no
    /// country.
    /// </summary>
    [Theory]
    [InlineData("gb", "flag_gb", null)]
    [InlineData("uk", "flag_gb", null)]
    [InlineData("eu", "europe", null)]
    [InlineData("dev", "dev", null)]
    [InlineData("00", "world", null)]
    [InlineData("xx", "world", null)]
    [InlineData("gbr", "world", null)]
    [InlineData("", "world", null)]
    [InlineData(null, "world", "world")]
    [InlineData("en_gb", "world", "lang_gb")]
    public void Flags_are_found_by_their_codes(string? code, string country, string? language)
    {
        var flags = new FlagSprites(Pictures("flag_de", "flag_gb"), Picture("world"), Pictures("lang_gb"), Picture("none"),
            Picture("europe"), Picture("dev"));
        Assert.Equal(country, flags.GetCountrySprite(code, noFallback: false)!.Name);
        // Without the fallback, null must come where the world stood in before.
        Assert.Equal(country == "world" ? null : country, flags.GetCountrySprite(code, noFallback: true)?.Name);
        if (language != null) Assert.Equal(language, flags.GetLanguageSprite(code, noFallback: false)!.Name);
    }

    /// <summary>
    /// Face is the picture that the line asks for, counted from 1. Face 4 lies beyond the three
    /// given, so the default is expected.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(5, 3)]
    [InlineData(6, 4)]
    [InlineData(11, 3)]
    public void A_set_that_is_too_small_shows_the_default_picture(int line, int face)
    {
        var tavern = new TavernSubScreenSprites(null!, null!, Pictures("1", "2", "3"), null!, null!);
        Assert.Equal(face > 3 ? "default" : $"{face}", tavern.GetShellGamerPortrait(line).Name);
    }

    /// <summary>
    /// The tiers begin at 1, 1.5 and 2. A speed of 1.7 stays in tier 1, 0.5 below the first still
    /// counts as tier 0, and 3 stays in the last.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(1.5f, 1)]
    [InlineData(1.7f, 1)]
    [InlineData(3, 2)]
    public void A_speed_belongs_to_the_last_tier_it_reaches(float speed, int tier) =>
        Assert.Equal(tier, new FightSpeedSetting(1, 1.5f, 2).GetTierFromSpeed(speed));

    private static Sprite Picture(string name) => new(name, BlankArtwork.Blank);
    private static Sprite[] Pictures(params string[] names) => [.. names.Select(Picture)];
}

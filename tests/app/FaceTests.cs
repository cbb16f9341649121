/*
 * Paints the bust of a hero once for every number of a feature and compares the pictures by a hash
 * of their pixels. Numbers with the same hash fall into one group, so a choice that looks like
 * another shows up as a group of two or more.
 */
using System.Security.Cryptography;
using VantorGames.Art;
using VantorGames.Engine.Drawing;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.App.Tests;

public sealed class FaceTests
{
    private readonly PaintedAssets _art = new();

    [Theory]
    [InlineData(Race.Human, Gender.Male)]
    [InlineData(Race.Demon, Gender.Female)]
    public void Every_choice_of_a_feature_looks_different_and_none_is_missing(Race race, Gender gender)
    {
        var variety = FaceVariety.Of(race, gender);
        (string Feature, int Count, Action<FaceData, int> Set)[] features =
        [
            ("hair colour", FaceVariety.HairColor, (face, n) => face.HairColor = n), ("hair", variety.Hair, (face, n) => face.Hair = n),
            ("brows", FaceVariety.Brows, (face, n) => face.Brows = n), ("beard", variety.Beard, (face, n) => face.Beard = n),
            ("eyes", variety.Eyes, (face, n) => face.Eyes = n), ("nose", FaceVariety.Nose, (face, n) => face.Nose = n),
            ("ears", variety.Ears, (face, n) => face.Ears = n), ("mouth", FaceVariety.Mouth, (face, n) => face.Mouth = n),
            ("special", FaceVariety.Special, (face, n) => face.Special = n), ("horns", variety.Special2, (face, n) => face.Special2 = n)
        ];
        // A feature without choices would yield a single look and no pair, and fail the check
        // below.
        foreach (var (feature, count, set) in features.Where(feature => feature.Count > 0))
        {
            // One number more than there are choices is tried: with five, 1 to 6, and the only
            // pair must be "1 = 6". AsOrdered keeps the numbers rising within a group, which that
            // text relies on.
            var looks = Enumerable.Range(1, count + 1).AsParallel().AsOrdered().Select(number =>
            {
                // Each number gets a hero of its own, since they are painted in parallel and must
                // differ in this one feature only.
                var hero = new Character { Class = Class.Mage, Race = race, Gender = gender };
                set(hero.Portrait, number);
                return (number, look: LookOf(hero));
            }).GroupBy(face => face.look, face => face.number);
            // Only the one after the last is the first again.
            Assert.Equal([$"{feature} 1 = {count + 1}"],
                looks.Where(same => same.Count() > 1).Select(same => $"{feature} {string.Join(" = ", same)}"));
        }
    }

    private string LookOf(Character hero)
    {
        var picture = (Sprite)_art.Make("heroes", $"bust/{HeroPicture.KeyOf(hero)}@192", typeof(Sprite))!;
        using var pixels = picture.Texture.Image.PeekPixels();
        // The hash stands for all the pixels, so whole pictures need not be kept for the grouping.
        return Convert.ToHexString(SHA256.HashData(pixels.GetPixelSpan()));
    }
}

/*
 * Derives class, race and gender from remainders of a number, and the features from a Dice made
 * with it; Guard fixes class, gender and garb.
 */
namespace VantorGames.Art.Heroes;

/// <summary>People who turn up on more than one picture.</summary>
internal static class Cast
{
    public static readonly Garb Watch = new(Cut.Tabard, Palette.Iron, Palette.Denim, Palette.Ochre);

    /// <summary>
    /// Roll(7) has class 7, race 21 % 8 = 5 and is not female, since 7 % 5 is 2.
    /// </summary>
    public static HeroLook Roll(int number) =>
        new((HeroClass)(number % 9), (HeroRace)(number * 3 % 8), number % 5 > 2, HeroFeatures.Roll(new Dice(number + 400)));

    public static HeroLook Guard(int number) =>
        new(HeroClass.Warrior, (HeroRace)(number * 2 % 5), false, HeroFeatures.Roll(new Dice(number + 60))) { Garb = Watch };
}

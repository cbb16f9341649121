namespace VantorGames.Art.Heroes;

/// <summary>The people who turn up on more than one picture.</summary>
internal static class Cast
{
    public static readonly HeroLook Hero = new(HeroClass.Warrior, HeroRace.Dwarf, false, HeroFeatures.Roll(new Dice(5)) with { Hair = 9, Beard = 5,
        HairColor = 2, Special = 0, Mouth = 4, Nose = 3 });

    public static HeroLook Roll(int number) => new((HeroClass)(number % 9), (HeroRace)(number * 3 % 8), number % 5 > 2,
        HeroFeatures.Roll(new Dice(number + 400)));
}

namespace VantorGames.HarnockAndZindle.View;

/// <summary>How many there are of each feature, counted from 1. What a face cannot have counts 0.</summary>
public readonly record struct FaceVariety(int Hair, int Beard, int Eyes, int Ears, int Special2)
{
    public const int HairColor = 10, Mouth = 10, Brows = 10, Nose = 10, Special = 21;

    public static FaceVariety Of(Race race, Gender gender)
    {
        bool isHuman = race == Race.Human, isMale = gender == Gender.Male, isDemon = race == Race.Demon;
        return new(Hair: isMale ? 13 : 11, Beard: isMale ? 10 : 0, Eyes: isHuman ? 50 : 30, Ears: isHuman ? 20 : 15, Special2: isDemon && !isMale ? 6 : 0);
    }

    /// <summary>Past the last comes the first, and before the first the last.</summary>
    public static int Fit(int wish, int count) => count == 0 ? wish : wish < 1 ? count : (wish - 1) % count + 1;
}

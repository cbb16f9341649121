namespace VantorGames.HarnockAndZindle.View;

/// <summary>How many there are of each feature, counted from 1. What a face cannot have counts 0.</summary>
public readonly record struct FaceVariety(int Hair, int Beard, int Eyes, int Ears, int Special2)
{
    public const int HairColor = 10, Mouth = 10, Brows = 10, Nose = 10, Special = 21;

    public static FaceVariety Of(Race race, Gender gender)
    {
        bool isHuman = race == Race.Human, isMale = gender == Gender.Male, isDemon = race == Race.Demon;
        return new(Hair: isMale ? 13 : 11, Beard: isMale ? 10 : 0, Eyes: isHuman ? 50 : 30, Ears: isHuman ? 20 : 15,
            Special2: isDemon && !isMale ? 6 : 0);
    }

    public static FaceData Any(Race race, Gender gender)
    {
        var variety = Of(race, gender);
        int hair = Roll(variety.Hair);
        return new FaceData
        {
            HairColor = Roll(HairColor), Hair = hair, Brows = Roll(Brows), Beard = Roll(variety.Beard), Eyes = Roll(variety.Eyes), Nose = Roll(Nose),
            Ears = Roll(variety.Ears), Mouth = Roll(Mouth), Special = Roll(Special),
            // A male demon wears his horns for hair.
            Special2 = (race, gender) == (Race.Demon, Gender.Male) ? hair : Roll(variety.Special2)
        };

        static int Roll(int count) => GameLoop.Current.Chance.Next(count) + 1;
    }

    /// <summary>A face to be met by: any hair and complexion, but a smile, open eyes, raised brows and no scars.</summary>
    public static FaceData Friendly(Race race, Gender gender)
    {
        const int Smile = 2, Laugh = 3, CalmEyes = 1, DoeEyes = 8, EyeShapes = 10, ArchedBrows = 1, BushyBrows = 8, Unmarked = 1, Freckles = 6;
        var face = Any(race, gender);
        face.Mouth = Either(Smile, Laugh);
        face.Eyes = (face.Eyes - 1) / EyeShapes * EyeShapes + Either(CalmEyes, DoeEyes);
        face.Brows = Either(ArchedBrows, BushyBrows);
        face.Special = Either(Unmarked, Freckles);
        return face;

        static int Either(int one, int other) => GameLoop.Current.Chance.Next(2) == 0 ? one : other;
    }

    /// <summary>Past the last comes the first, and before the first the last.</summary>
    public static int Fit(int wish, int count) => count == 0 ? wish : wish < 1 ? count : (wish - 1) % count + 1;
}

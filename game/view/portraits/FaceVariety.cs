namespace VantorGames.HarnockAndZindle.View;

/// <summary>How many there are of each feature, counted from 1. What a face cannot have counts 0.</summary>
public readonly record struct FaceVariety(int Hair, int Beard, int Eyes, int Ears, int Special2)
{
    public const int HairColor = 10, Mouth = 10, Brows = 10, Nose = 10, Special = 21;

    public static FaceVariety Of(Race race, Gender gender)
    {
        bool isHuman = race == Race.Human, isMale = gender == Gender.Male, isDemon = race == Race.Demon;
        return new(Hair: isMale ? 13 : 11, Beard: isMale || isDemon ? 10 : 0, Eyes: isHuman ? 50 : 30, Ears: isHuman ? 20 : 15,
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

    /// <summary>A face to be met by: any complexion, but a smile, open eyes, raised brows, a round nose and no scars.</summary>
    public static FaceData Friendly(Race race, Gender gender)
    {
        const int Smile = 2, Laugh = 3, CalmEyes = 1, DoeEyes = 8, EyeShapes = 10, ArchedBrows = 1, BushyBrows = 8, Unmarked = 1, Freckles = 6;
        const int ButtonNose = 1, RoundNose = 2, SmoothChin = 1, BoxedBeard = 5, BraidedBeard = 7, Loose = 2, Ponytail = 3, Curls = 5, Braids = 8;
        var face = Any(race, gender);
        face.Eyes = (face.Eyes - 1) / EyeShapes * EyeShapes + OneOf(CalmEyes, DoeEyes);
        face.Nose = OneOf(ButtonNose, RoundNose);
        face.Special = OneOf(Unmarked, Freckles);
        if (gender == Gender.Male)
        {
            (face.Mouth, face.Brows) = (OneOf(Smile, Laugh), OneOf(ArchedBrows, BushyBrows));
            if (race == Race.Dwarf) face.Beard = OneOf(BoxedBeard, BraidedBeard);
        }
        else (face.Mouth, face.Brows, face.Beard, face.Hair) = (Laugh, ArchedBrows, SmoothChin, OneOf(Loose, Ponytail, Curls, Braids));
        return face;

        static int OneOf(params ReadOnlySpan<int> choices) => choices[GameLoop.Current.Chance.Next(choices.Length)];
    }

    /// <summary>Past the last comes the first, and before the first the last.</summary>
    public static int Fit(int wish, int count) => count == 0 ? wish : wish < 1 ? count : (wish - 1) % count + 1;
}

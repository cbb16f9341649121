/*
 * Merges partial updates into the model. A null array leaves its target alone, and a null element
 * leaves that one value alone. The array overloads return the merged array, so the caller has to
 * store the result, while those for stats and faces write straight into the object they get. The
 * two plain array overloads only supply a conversion; the generic one does the joining.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>Joins what a message carries with what the model has. An element that was not sent stays as it is.</summary>
internal static class DeltaHelper
{
    public static long[] AddDelta(this long[] old, long?[]? sent) => old.AddDelta(sent, static value => value);

    /// <summary>A value keeps its low 32 bits.</summary>
    public static int[] AddDelta(this int[] old, long?[]? sent) => old.AddDelta(sent, static value => (int)value);

    /// <summary>
    /// The result is as long as what was sent, so old elements beyond that length are dropped. A
    /// null past the end of the old array becomes the default of T. Old [5, 6, 7] with sent [null,
    /// 9] gives [5, 9].
    /// </summary>
    public static T[] AddDelta<T, TSent>(this T[] old, TSent?[]? sent, Func<TSent, T> read) where TSent : struct
    {
        // Here the caller gets the same array back, not a copy.
        if (sent == null) return old;
        var joined = new T[sent.Length];
        for (int i = 0; i < joined.Length; i++)
            joined[i] = sent[i] is { } value ? read(value) : i < old.Length ? old[i] : joined[i];
        return joined;
    }

    public static void AddDelta(this IStats stats, long?[]? attributes, long?[]? bonuses)
    {
        // The pattern wants exactly five elements; with any other length none of the five
        // attributes changes. The bonuses are checked on their own in the same way.
        if (attributes is [var strength, var dexterity, var intelligence, var constitution, var luck])
        {
            stats.Strength = (int?)strength ?? stats.Strength;
            stats.Dexterity = (int?)dexterity ?? stats.Dexterity;
            stats.Intelligence = (int?)intelligence ?? stats.Intelligence;
            stats.Constitution = (int?)constitution ?? stats.Constitution;
            stats.Luck = (int?)luck ?? stats.Luck;
        }
        if (bonuses is [var strengthBonus, var dexterityBonus, var intelligenceBonus, var constitutionBonus, var luckBonus])
        {
            stats.StrengthBonus = (int?)strengthBonus ?? stats.StrengthBonus;
            stats.DexterityBonus = (int?)dexterityBonus ?? stats.DexterityBonus;
            stats.IntelligenceBonus = (int?)intelligenceBonus ?? stats.IntelligenceBonus;
            stats.ConstitutionBonus = (int?)constitutionBonus ?? stats.ConstitutionBonus;
            stats.LuckBonus = (int?)luckBonus ?? stats.LuckBonus;
        }
    }

    /// <summary>The colour of the hair travels in the hundreds of the hair, or of the second special part.</summary>
    public static void AddDelta(this FaceData face, long?[]? sent)
    {
        // At least nine elements are needed, or the face stays as it is. The portrait is the rest
        // after them and may be empty; FirstOrDefault then gives null and the old portrait stays.
        if (sent is not [var mouth, var hair, var brows, var eyes, var beard, var nose, var ears, var special, var special2, .. var portrait]) return;
        face.Mouth = (int?)mouth ?? face.Mouth;
        // The remainder of null is null, so ?? still falls back to the old value. A hair of 305
        // gives hair 5 here and colour 3 below.
        face.Hair = (int?)hair % 100 ?? face.Hair;
        face.Brows = (int?)brows % 100 ?? face.Brows;
        face.Eyes = (int?)eyes ?? face.Eyes;
        face.Beard = (int?)beard % 100 ?? face.Beard;
        face.Nose = (int?)nose ?? face.Nose;
        face.Ears = (int?)ears ?? face.Ears;
        face.Special = (int?)special ?? face.Special;
        face.Special2 = (int?)special2 % 100 ?? face.Special2;
        face.SpecialPortrait = (int?)portrait.FirstOrDefault() ?? face.SpecialPortrait;
        // Null or a value below 100 carries no colour and keeps the old one. If both values carry
        // a colour, the second special part wins because it is written last.
        if (hair >= 100) face.HairColor = (int)hair / 100;
        if (special2 >= 100) face.HairColor = (int)special2 / 100;
    }
}

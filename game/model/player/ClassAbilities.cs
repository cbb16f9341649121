/*
 * Gathers the fixed combat numbers of the battlemage, druid and bard, with small formulas that use
 * them. Each helper fetches its row of ClassValues once, when the type is initialised. BardHelper
 * does the most: it measures constitution against intelligence for the length of a song, and turns
 * a song's power into a quality word that also picks the sound.
 */
namespace VantorGames.HarnockAndZindle.Common.Helper;

public static class BattlemageHelper
{
    /// <summary>The percentage of their equipment that warlocks and berserkers get on top.</summary>
    public const float AttributeClassBonus = 11.1111f;
    public const int MaxEnemyDamagePercentage = 33;
    public const float FireballPercentageHPFactor = 0.05f;

    public static readonly float[] FireballLifePercentages = [0.1f, 0.2f, 0.25f];

    public static ClassValues ClassValues { get; } = ClassValues.Get(Class.Warlock);

    /// <summary>
    /// The cast drops the fraction, so a quarter of 999 life is 249. The product is a float, so
    /// very large life values lose their last digits.
    /// </summary>
    public static long FireBallPercentageDamage(long ownLife, float percentage) => (long)(ownLife * percentage);
}

public static class DruidHelper
{
    public const float DiveIncrease = 5;
    public const int DiveMaxChance = 50;
    public const int DiveAttackChance = 25;
    /// <summary>
    /// In percent; DiveAttackDamageFactor is the same amount as a factor, so the two have to change
    /// together.
    /// </summary>
    public const float DiveAttackDamage = 77.5f;
    public const float DiveAttackDamageFactor = 0.775f;
    public const int BearMaxCriticalHitChanceRage = 75;
    public const int BearCriticalHitChanceBonus = 10;
    public const int BearCriticalHitDamageRage = 360;
    public const int NormalFormEvasionChance = 35;

    public static ClassValues ClassValues { get; } = ClassValues.Get(Class.Druid);
}

/// <summary>A bard's song is bad, medium or good, and lasts some rounds.</summary>
public static class BardHelper
{
    public const int EffectCastRate = 4;
    public const int DurationBonusMin = 0;
    public const int DurationBonusMax = 2;
    public const int DurationBonus1 = 1;
    /// <summary>
    /// The share of the intelligence that the constitution must reach. With 1000 intelligence, 500
    /// constitution gives one more round and 750 gives two. GetDurationBonus tests the higher bound
    /// first, because 750 meets both.
    /// </summary>
    public const int DurationBonus1Percent = 50;
    public const int DurationBonus2 = 2;
    public const int DurationBonus2Percent = 75;

    /// <summary>
    /// One entry for each quality, as in the arrays below, and together they make 100.
    /// </summary>
    public static readonly int[] QualityLevelChances = [25, 50, 25];
    public static readonly int[] BaseDurations = [1, 1, 2];
    /// <summary>What each quality adds to the damage, in percent.</summary>
    public static readonly int[] Effects = [20, 40, 60];

    private static readonly string[] BardQuality = ["bad", "medium", "good"];

    public static ClassValues ClassValues { get; } = ClassValues.Get(Class.Bard);
    public static int GetMinDuration => BaseDurations.Min();
    /// <summary>
    /// The longest base duration plus the largest bonus, 2 + 2 = 4 rounds.
    /// </summary>
    public static int GetMaxDuration => BaseDurations.Max() + DurationBonusMax;

    /// <summary>Strong lungs make a song ring longer: their constitution is measured against their intelligence.</summary>
    public static int GetDurationBonus(long intelligence, long constitution) =>
        constitution >= GetNeeded(intelligence, DurationBonus2Percent) ? DurationBonus2
        : constitution >= GetNeeded(intelligence, DurationBonus1Percent) ? DurationBonus1 : DurationBonusMin;

    /// <summary>The constitution for a longer song.</summary>
    public static long GetNeeded(long intelligence, int percent) => intelligence * percent / 100;

    /// <summary>
    /// The power counts from 1, so 1 is bad and 3 is good. Values outside that range are pulled to
    /// the nearest end, so 0 is bad and 9 is good.
    /// </summary>
    public static string ToSongQualityString(int songPower) => BardQuality[Math.Clamp(songPower - 1, 0, BardQuality.Length - 1)];

    /// <summary>
    /// The quality word is part of the file name, so changing a word in BardQuality also changes
    /// which sound is loaded.
    /// </summary>
    public static void PlayInstrument(int songPower) =>
        SoundPlayer.LoadAndPlay("sounds/bard/bard_sound_" + ToSongQualityString(songPower), SoundType.Effect, volume: 0.5f);
}

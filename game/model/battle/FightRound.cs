using System.Globalization;

namespace VantorGames.HarnockAndZindle.BattleModel;

/// <summary>Who attacked, how, and what the defender has left.</summary>
public sealed class FightRound
{
    public const int BardSongStart = 200;
    public const int BardSongEnd = 299;

    /// <summary>Reads the three numbers of a round. What is no number counts as 0.</summary>
    public FightRound(string attacker, string attack, string defenderLife)
    {
        AttackerID = Number(attacker);
        DefenderLife = Number(defenderLife);
        long type = Number(attack);
        AttackType = ModelEnumExtensions.ToAttackType(type);
        // A bard tells how well he sings, and for how long.
        if (type is < BardSongStart or > BardSongEnd) return;
        AttackType = AttackType.BardSong;
        BardSongQuality = (int)(type - BardSongStart) % 10;
        BardSongDuration = (int)(type - BardSongStart) / 10;
    }

    public long AttackerID { get; }
    public AttackType AttackType { get; }
    public long DefenderLife { get; }
    public int BardSongQuality { get; }
    public int BardSongDuration { get; }

    private static long Number(string text) =>
        long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : 0;
}

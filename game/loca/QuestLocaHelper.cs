using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Names of monsters, and the outcome of fights. The other file tells quests.</summary>
public static partial class QuestLocaHelper
{
    public static string MonsterTextID(long id) => id switch
    {
        >= MonsterPictures.FirstCompanion and <= MonsterPictures.LastCompanion =>
            Text($"companion_name_{id - MonsterPictures.FirstCompanion + 1}"),
        >= 900 and <= 918 => "underworld_goblin",
        >= 919 and <= 938 => "underworld_troll",
        >= 939 and <= 999 => "underworld_guardian",
        // The monsters of the raids return in stronger variants.
        >= 1000 and <= 1099 => MonsterTextID(id % 50 + 193),
        _ => $"monster_name_{id.ToLeadingZeroesString(3)}",
    };

    /// <param name="remainingLife">Of the winner, from 0 to 1.</param>
    public static string FightResultTextID(FightType type, float remainingLife, bool won)
    {
        int number = (int)(FightKind.Of(type).IsFortressDefence ? FightType.FortAttack : type);
        string life = remainingLife switch { >= 0.8f => "80", >= 0.5f => "50", >= 0.25f => "25", _ => "0" };
        return Text($"fight_result_text_type_{number}_{(won ? "won" : "lost")}_{life}");
    }

    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}

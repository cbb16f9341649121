/*
 * Dumps a battle as rich text, from the fight on show onwards, with left and right attackers in
 * separate columns. ShowFightData writes the head line, then AppendFight adds one fight after
 * another until none are left or the page is full. All of it goes through Add into one static
 * builder that is cleared at the start of each dump, so two dumps must not overlap.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Writes down all that happens in a battle, for those who build the game.</summary>
public static class FightDataHelper
{
    private const int MostLines = 80, LeftColumn = 50, NumberWidth = 70;

    private static readonly StringBuilder Text = new();

    private static int RightColumn => ScreenManager.IsPortrait ? 490 : 1000;

    public static void ShowFightData(VantorText text, Battle battle, int fightIndex, int roundIndex)
    {
        if (!text.Node.ActiveInTree) return;
        Text.Clear();
        Add($"Fight: {fightIndex}/{battle.Fights}, Round: {roundIndex}/{battle[fightIndex]?.Rounds.Length ?? 0}");
        int lines = 0;
        // A missing fight is passed over, but a full page ends the loop. Fights not on show get -1
        // as their current round, which matches none, so nothing of theirs is marked as current.
        for (int i = fightIndex; i < Math.Max(battle.Fights, fightIndex + 2) && lines <= MostLines; i++)
            if (battle[i] is { } fight && !AppendFight(fight, i, i == fightIndex ? roundIndex : -1, ref lines)) break;
        text.Text = Text.ToString();
    }

    /// <summary>
    /// The last comma of the pattern divides by a thousand: 1,234,567 becomes 1,235 K.
    /// </summary>
    public static string FormatHP(long life) =>
        life < 1000 ? life.ToString(CultureInfo.InvariantCulture) : life.ToString("#,0, K", CultureInfo.InvariantCulture);

    /// <summary>False when there is no room for more.</summary>
    private static bool AppendFight(Fight fight, int number, int current, ref int lines)
    {
        Add($"\n<color=yellow>{number}: ");
        AppendCombatant(fight.LeftCombatant);
        Add($" <color=black><b>-VS-</b></color> ");
        AppendCombatant(fight.RightCombatant);
        Add($"</color>\n");
        for (int r = 0; r < fight.Rounds.Length; r++, lines++)
        {
            // The count runs on across fights: after 78 rounds there is room for one more, after
            // 79 the dump stops.
            if (lines + 2 > MostLines) return false;
            var round = fight.Rounds[r];
            // A blow from the right shares the line of the left one before it, unless the same
            // fighter strikes twice running.
            if (round.AttackerID == fight.LeftCombatant.ID || fight.GetPreviousRound(r)?.AttackerID == round.AttackerID) Add($"\n");
            AppendRound(fight, r, isCurrent: r == current);
        }
        return true;
    }

    private static void AppendCombatant(Combatant one) =>
        Add($"{one.ID}({one.Name},{one.Class},lvl{one.Level})[hpmax:{FormatHP(one.LifeMax)}, start:{FormatHP(one.LifeStart)}]");

    private static void AppendRound(Fight fight, int number, bool isCurrent)
    {
        var round = fight.Rounds[number];
        int column = round.AttackerID == fight.LeftCombatant.ID ? LeftColumn : RightColumn;
        if (isCurrent) Add($"<color=red>");
        Add($"<pos={column}>{number}:<pos={column + NumberWidth}>{round.AttackerID}, {round.AttackType}");
        if (round.AttackType == AttackType.BardSong) Add($"(Q:{round.BardSongQuality},D:{round.BardSongDuration})");
        Add($", def. hp: <color=red>{FormatHP(round.DefenderLife)}</color>");
        if (isCurrent) Add($"</color>");
    }

    /// <summary>
    /// Only interpolated strings convert to FormattableString, so even fixed texts need their
    /// dollar sign.
    /// </summary>
    private static void Add(FormattableString text) => Text.Append(text.ToString(CultureInfo.InvariantCulture));
}

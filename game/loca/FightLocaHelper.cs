/*
 * Maps a fight type to its text ID: FortDefendNoRevenge borrows the text of FortDefend, two types
 * have fixed answers, and the rest go by their number.
 */
namespace VantorGames.HarnockAndZindle.Loca;

public static class FightLocaHelper
{
    public static string GetFightTypeTextID(FightType type) => type switch
    {
        FightType.FortDefendNoRevenge => GetFightTypeTextID(FightType.FortDefend),
        FightType.GuildTournament => "event_name_gt",
        FightType.Empty2 => "",
        _ => LocaHelper.GetTextIDFromBaseKey("lists_fight_type_", (int)type, (int)FightType.PVP, (int)FightType.Underworld, 1),
    };
}

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the sign above a fight says.</summary>
public static class FightTitle
{
    public static string Of(FightScreenProperties shown, Battle battle, Fight first, BattleSides sides)
    {
        bool isOfGuilds = first.Kind.HasNamedSides && battle.LeftGuildName.Length > 0;
        return isOfGuilds ? LocaProvider.Localize("fight_of_guilds", sides.Names.Left.DontBreak(), sides.Names.Right.DontBreak())
            : LocaProvider.Localize(OccasionOf(shown, battle, first) ?? FightLocaHelper.GetFightTypeTextID(first.FightType), LocaSettings.FirstPart);
    }

    /// <summary>The id of the name of the quest or the dungeon. A replay does not know it, and an upright sign has no room for it.</summary>
    private static string? OccasionOf(FightScreenProperties shown, Battle battle, Fight first)
    {
        if (shown.IsReplay || ScreenManager.IsPortrait) return null;
        if (first.FightType == FightType.Quest && !battle.IsTimeMachineBattle) return shown.QuestTitleID;
        bool hasName = shown.DungeonType.IsOnMap() || shown.DungeonType == DungeonType.Twister;
        return first.Kind.IsOnMap && hasName ? DungeonLocaHelper.DungeonNameTextID((int)shown.DungeonType + 1) : null;
    }
}

using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Many against many: those who wait, and the name of the whole.</summary>
public sealed partial class FightScreen
{
    private void SetUnitPanels(Battle battle)
    {
        if (CurrentFight > 0)
        {
            UpdateUnitPanels(battle);
            return;
        }
        var (left, right) = FightersOf(battle);
        _left.Units.Show(WaitingOf(left));
        _right.Units.Show(WaitingOf(right));
    }

    /// <summary>Whoever has lost the last fight sends the next one.</summary>
    private void UpdateUnitPanels(Battle battle)
    {
        if (battle[CurrentFight - 1] is { } last) LoserOf(last).Units.RemoveFirst();
    }

    private (List<Fighter> Left, List<Fighter> Right) FightersOf(Battle battle) =>
        battle[0] is { } fight && IsMirrored(fight) ? (battle.FightersRight, battle.FightersLeft) : (battle.FightersLeft, battle.FightersRight);

    /// <summary>All but the first, each with his number out of how many.</summary>
    private static List<string> WaitingOf(List<Fighter> fighters)
    {
        List<string> names = [];
        int number = 1, count = fighters.Count(fighter => fighter.IsFirstRound);
        foreach (var fighter in fighters.Skip(1).Where(fighter => fighter.IsFirstRound)) Add(fighter, GetFighterName(fighter));
        // Some battles name only one of those who had nothing to do.
        if (fighters.Count > 0 && fighters[^1] is { IsAdditional: true, IsFirstRound: true } last)
            for (int missing = last.Total - fighters.Count; missing > 0; missing--)
                Add(last, LocaProvider.Localize(QuestLocaHelper.MonsterTextID(Math.Abs((long)last.ID)), LocaSettings.FirstPart));
        return names;

        void Add(Fighter fighter, string name) =>
            names.Add($"{name} {LocaProvider.Localize("unit_create_button", $"{++number}", $"{Math.Max(fighter.Total, count)}")}");
    }

    private static string GetFighterName(Fighter fighter)
    {
        string number = fighter.ID.ToString(CultureInfo.InvariantCulture);
        return fighter.Name.Length == 0 || fighter.Name == number || fighter.Name == "-" + number
            ? LocaProvider.Localize(QuestLocaHelper.MonsterTextID(Math.Abs((long)fighter.ID)), LocaSettings.FirstPart)
            : fighter.Name;
    }

    private void SetFightTitle(Battle battle, Fight fight)
    {
        bool isGuildFight = fight.Kind.HasNamedSides && battle.LeftGuildName.Length > 0;
        var (left, right) = IsMirrored(fight) ? (battle.RightGuildName, battle.LeftGuildName) : (battle.LeftGuildName, battle.RightGuildName);
        _title.Text.Text = isGuildFight && ScreenManager.IsLandscape ? LocaProvider.Localize("fight_of_guilds", left, right)
            : LocaProvider.Localize(OccasionOf(battle, fight) ?? FightLocaHelper.GetFightTypeTextID(fight.FightType), LocaSettings.FirstPart);
    }

    /// <summary>The id of the name of the quest or the dungeon. A replay does not know it, and an upright sign has no room for it.</summary>
    private string? OccasionOf(Battle battle, Fight fight) => Properties.IsReplay || ScreenManager.IsPortrait ? null : fight.FightType switch
    {
        FightType.Quest when !battle.IsTimeMachineBattle => Properties.QuestTitleID,
        _ when fight.Kind.IsOnMap && Properties.DungeonType.IsOnMap() =>
            DungeonLocaHelper.DungeonNameTextID((int)Properties.DungeonType + 1),
        _ => null
    };
}

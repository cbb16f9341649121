/*
 * Opens the dungeon screens, from the overview of the worlds down to one dungeon, and the pane of
 * a monster. Each command turns its arguments into one of the property records further down and
 * passes that to the screen. DungeonScreenMode travels along to tell the screen in which state to
 * appear, and only OpenDungeonCommand may send a request first.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The cards of all worlds below.</summary>
public sealed class OpenDungeonsOverviewCommand(DungeonCardType cardType = DungeonCardType.None, bool isUnlock = false)
    : OpenScreenAction<DungeonsOverviewProperties>(ScreenType.DungeonsOverview, new DungeonsOverviewProperties(cardType, isUnlock));

/// <summary>The dungeons of one world.</summary>
public sealed class OpenDungeonsCommand(bool shadow, DungeonType dungeonToFocus, DungeonScreenMode dungeonScreenMode) : AUIAction
{
    protected override void DoExecute()
    {
        // Closes a single dungeon first and looks at the transition afterwards. If one is running
        // then, Dungeons does not open and the call is dropped, not put off.
        if (IsOpen(ScreenType.Dungeon)) ScreenManager.CloseCurrentScreen();
        if (ScreenManager.Transition.Current == ScreenTransition.None)
            Open(ScreenType.Dungeons, new DungeonsScreenProperties(shadow, dungeonToFocus, dungeonScreenMode));
    }
}

public sealed class OpenDungeonCommand(DungeonType type, bool isShadow, DungeonScreenMode screenMode) : AUIAction
{
    public OpenDungeonCommand(DungeonScreenMode screenMode) : this(DungeonType.None, isShadow: false, screenMode) { }

    /// <summary>
    /// The answer to the request is not looked at: once the callback runs, the pane opens whether
    /// Success is true or not.
    /// </summary>
    protected override void DoExecute()
    {
        // Upright, the next enemy appears only with fresh data.
        if (ScreenManager.IsPortrait && screenMode is DungeonScreenMode.NextDungeon or DungeonScreenMode.NextEnemy)
            Fetch(new PlayerDungeonOpenRequest(isShadow), _ => OpenDungeon());
        else OpenDungeon();
    }

    private void OpenDungeon() => OpenPane(ScreenType.Dungeon, new DungeonScreenProperties(type, isShadow, screenMode));
}

public sealed class OpenPreDungeonScreenCommand(DungeonType type, bool isShadow, DungeonScreenMode dungeonScreenMode)
    : OpenScreenAction<PreDungeonsScreenProperties>(ScreenType.PreDungeonScreen, new PreDungeonsScreenProperties(type, isShadow, dungeonScreenMode));

/// <summary>The pane of a monster. Upright there is no room for it.</summary>
/// <param name="monsterID">In digits; anything else is the first monster.</param>
public sealed class ShowMonsterCommand(string monsterID, FightType fightType, ScreenPosition position) : AUIAction
{
    protected override void DoExecute()
    {
        if (ScreenManager.IsPortrait) return;
        // A failed parse leaves 0, so "12" gives 12, while "abc" or an empty text gives 0.
        _ = int.TryParse(monsterID, CultureInfo.InvariantCulture, out int number);
        new OpenSubscreenAction<MonsterPortraitScreenProperties>(
            ScreenType.MonsterPortrait, new MonsterPortraitScreenProperties(number, fightType), position).Execute();
    }
}

public sealed record MonsterPortraitScreenProperties(int MonsterID, FightType FightType) : IScreenProperties;

/// <summary>
/// Only NextDungeon and NextEnemy change what the commands here do; the other modes are merely
/// passed on.
/// </summary>
public enum DungeonScreenMode { Empty = 0, RequireNewKeys = 1, NewKeyDungeon = 2, NextDungeon = 3, NextEnemy = 4, Default = 5 }

public sealed record DungeonsOverviewProperties(DungeonCardType WorldType, bool IsUnlock) : IScreenProperties;

public sealed record DungeonsScreenProperties(bool IsShadow, DungeonType DungeonToSelect, DungeonScreenMode DungeonScreenMode) : IScreenProperties
{
    /// <summary>
    /// Can still be set after creation, unlike the values above, and starts at 0. As part of a
    /// record it counts when two of them are compared.
    /// </summary>
    public int DungeonOpenedIndex { get; set; }
}

public sealed record PreDungeonsScreenProperties(DungeonType Type, bool IsShadow, DungeonScreenMode DungeonScreenMode) : IScreenProperties;

public sealed record DungeonScreenProperties(DungeonType DungeonType, bool IsShadow, DungeonScreenMode ScreenMode) : IScreenProperties;

public sealed record PetDungeonScreenProperties(PetType PetType, int PetID) : IScreenProperties;

/*
 * Runs the fights of the inbox: it fills the list and the pin count, follows the selection, and
 * sends the commands to watch, avenge, delete and pin. _shownCombatID keeps the last chosen fight
 * by id, because its row can change with the log, and OnCombatLogChanged finds the row again by
 * it. A silent selection does not reach OnCombatSelectionChanged, so UpdateBattleCount follows it
 * and brings the buttons up to date.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class InboxScreen
{
    private const int MaxPinBattles = 100;

    private long _shownCombatID;

    private CombatLogEntry? SelectedCombat => GameModel.CombatLog.GetCombatLogFromIndex(_combatList.SelectedIndex);

    private void UpdateBattleCount()
    {
        var log = GameModel.CombatLog;
        // Counted before the rows are filled, since each row must know whether another pin fits:
        // with 99 it does, with 100 it does not.
        int pinned = Enumerable.Range(0, log.Count).Count(i => log.GetCombatLogFromIndex(i) is { IsMarked: true });
        _combatList.Show(log.Count, (row, i) => row.UpdateItem(log.GetCombatLogFromIndex(i), canPin: pinned < MaxPinBattles, OnMarkCombatLogClicked));
        _emptyBattleLog.Shown = log.Count == 0;
        _combatCount.Text = $"{Artwork.InText(Sign.Pin)} {pinned}/{MaxPinBattles}";
        _combatCount.Color = Roles.OnWood[pinned >= MaxPinBattles ? Role.Bad : Role.Text];
        UpdateCombatButtons();
    }

    private void UpdateCombatButtons()
    {
        _showCombatButton.Interactable = _combatDelete.Interactable = SelectedCombat != null;
        // FortDefendNoRevenge is a type of its own and does not show the button.
        _fortressRevengeButton.Shown = SelectedCombat is { FightType: FightType.FortDefend };
    }

    private void OnCombatLogChanged()
    {
        int row = GameModel.CombatLog.GetIndexFromID(_shownCombatID);
        if (row >= 0) _combatList.SelectIndexSilently(row);
        UpdateBattleCount();
        // A negative row means the shown fight is gone from the log, so what stands beside the
        // list no longer fits.
        if (row < 0 && _tabs.Tab == BattlesTab) Refresh();
    }

    private void OnCombatSelectionChanged()
    {
        UpdateCombatButtons();
        if (SelectedCombat is not { } entry) return;
        _shownCombatID = entry.ID;
        if (ScreenManager.IsLandscape)
        {
            ShowBeside(CombatItem.ShowCombat(entry));
            return;
        }
        // The menu gets the own hero's name instead of the "-1" that marks him in the log.
        entry.Enemy = CombatItem.EnemyOf(entry);
        new OpenCombatLogContextMenuAction(entry, OnViewCombatLogClicked).Execute();
    }

    private void OnViewCombatLogClicked()
    {
        if (SelectedCombat is not { } entry) return;
        var watch = new OpenFightScreenCommand(entry.FightType, isReplay: true, level: 0) { UserTriggered = true };
        Ask(new FightViewCombatLogCommand(entry.ID, entry.FightType, watch.UnlessLate()));
    }

    private void OnRevengeAttackFortressClicked()
    {
        if (SelectedCombat is { } entry) new OpenFortressAttackScreen(entry.ID).Execute();
    }

    private void OnDeleteCombatLogClicked()
    {
        if (SelectedCombat is { } entry) Ask(new DeleteCombatLogCommand(entry.ID));
    }

    /// <summary>The pin moves at once, and back again when the server refuses.</summary>
    private void OnMarkCombatLogClicked(long id)
    {
        if (GameModel.CombatLog.GetCombatLogFromID(id) is not { } entry) return;
        ChangeMark(id);
        new MarkCombatLogCommand(id, entry.IsMarked, response =>
        {
            // ChangeMark flips the mark, so calling it again restores the old one.
            if (!response.Success) ChangeMark(id);
        }).Execute();
    }

    private void ChangeMark(long id)
    {
        GameModel.CombatLog.ChangeMark(id);
        // The server may answer after the screen was left; then only the log changes.
        if (!Visible) return;
        _combatList.SelectIndexSilently(GameModel.CombatLog.GetIndexFromID(id));
        UpdateBattleCount();
        // The pin may belong to a fight that was not selected, and the silent selection told
        // nobody. Upright this is left out, because the handler would open the menu.
        if (ScreenManager.IsLandscape && _tabs.Tab == BattlesTab && id != _shownCombatID) OnCombatSelectionChanged();
    }
}

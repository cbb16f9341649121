namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The rival whom the server has chosen. Upright, he and the habitat share a page of their own.</summary>
public sealed partial class PetsScreen
{
    private long _shownEnemyID;

    private bool IsOverlayShown => _opponentContainer.Shown;

    /// <summary>Turns from the pets to their fights, or back. A wide window shows both.</summary>
    public void ToggleAttackPortrait(bool forceOpen = false)
    {
        if (!ScreenManager.IsPortrait) return;
        ShowOverlay(forceOpen || !IsOverlayShown);
        UpdateNavigation();
    }

    private void ShowOverlay(bool isShown) => (_opponentContainer.Shown, _collection.Shown) = (isShown, !isShown);

    private void SetPvPOpponent()
    {
        _opponent.SetFights(Own);
        long id = Own.PvPEnemyID;
        if (id == _shownEnemyID && id > 0) return;
        _shownEnemyID = id;
        _opponent.SetEnemy(null);
        // An answer that is still on its way belongs to the last visit.
        GameModel.Players.ClearPlayerRequest(id);
        if (id > 0 && GameModel.Players.TryGetPlayer(id, SetEnemy, out var enemy, useUpToDatePlayerData: true)) SetEnemy(enemy);

        void SetEnemy(Player? player)
        {
            if (id == _shownEnemyID) _opponent.SetEnemy(player);
        }
    }

    private void Attack(PetType element) => new OpenPetAttackDialog(element, Ask).Execute();

    private void Ask(ACommand fight) => Ask(fight, then: null);
}

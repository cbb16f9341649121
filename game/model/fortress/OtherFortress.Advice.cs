namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What an adviser says before an attack. His grades run from 0, the best, to 4.</summary>
public sealed partial class OtherFortress
{
    private const int NoAdvice = -1;
    private const int LowestGrade = 4;

    /// <summary>
    /// The chance to win with so many soldiers (detail 0), the possible loot (detail 1) or the soldiers sent in vain (detail 2);
    /// -1 when the server gave no advice.
    /// </summary>
    public int GetStrategyAdvice(OwnFortress ownFortress, int soldierAmount, int returnDetail) => SoldierAdvice < 1 ? NoAdvice : returnDetail switch
    {
        -1 or 0 => GetWinningGrade(ownFortress, soldierAmount),
        1 => GetLootGrade(ownFortress, soldierAmount),
        _ => GetSurplusGrade(soldierAmount),
    };

    private int GetWinningGrade(OwnFortress ownFortress, int soldiers)
    {
        // A duel is decided by the better equipment.
        if (soldiers == 1 && SoldierAdvice == 1)
            return ownFortress.GetUnitLevel(UnitType.Soldier) > GetUnitLevel(UnitType.None) ? 0 : LowestGrade;
        if (soldiers >= 1.5f * SoldierAdvice) return 0;
        if (soldiers >= 1.2f * SoldierAdvice) return 1;
        if (soldiers >= SoldierAdvice) return 2;
        return soldiers >= 0.8f * SoldierAdvice ? 3 : LowestGrade;
    }

    private int GetSurplusGrade(int soldiers) =>
        soldiers >= 1.5f * SoldierAdvice ? (int)Math.Clamp(MathF.Round(soldiers - 1.6f * SoldierAdvice), 0, LowestGrade) : 0;

    private int GetLootGrade(OwnFortress ownFortress, int soldiers)
    {
        var soldier = ownFortress.UnitPrices.ElementAtOrDefault(0);
        long loot = Wood + 2 * Stone - soldiers * (soldier.Wood + 2 * soldier.Stone);
        float share = (ownFortress.WoodMax + 2 * ownFortress.StoneMax) / 300f;
        return (loot < 1 ? 1 : 0) + (loot < share ? 1 : 0) + (loot < 2 * share ? 1 : 0) + (loot <= 4 * share ? 1 : 0);
    }
}

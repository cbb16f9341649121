namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What is open to the own player.</summary>
public static class Restrictions
{
    public static bool HasPets(GameModel gameModel) => gameModel.Players.Own.Character.Level >= 75 && gameModel.Pets.Own.Dungeon.Length > 0;
}

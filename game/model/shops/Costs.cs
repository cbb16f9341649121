namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Mushrooms to finish at once what is under way.</summary>
public static class Costs
{
    public static int GemSearchSkipCost(GameModel gameModel) => SkipCost(gameModel, gameModel.Fortresses.Own.GemstoneFinishTime);

    public static int FortressBuildSkipCost(GameModel gameModel, BuildingType building) =>
        gameModel.Fortresses.Own is var fortress && fortress.BuildIndex == building ? SkipCost(gameModel, fortress.BuildFinishTime) : 0;

    public static int UnderworldBuildSkipCost(GameModel gameModel, UnderworldBuildingType building) =>
        gameModel.Underworld.BuildIndex == building ? SkipCost(gameModel, gameModel.Underworld.BuildFinishTime) : 0;

    // The server counts whole seconds, and would charge one more in the second after a price has changed.
    private static int SkipCost(GameModel gameModel, long finishTime) =>
        (int)Prices.GetSkip(finishTime - (long)gameModel.Server.EstimatedServerTime);
}

/*
 * Keeps a short log of metal and arcane amounts, in which the client's predictions stand beside
 * the amounts in the game model. AddResourceHistory can be called from outside with a prediction,
 * and OnResourcesChanged adds the current state while the history is shown. WriteResourceHistory
 * puts the collected lines into the text field that otherwise holds the list of screens.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public enum ResourceHistoryMode { ShowCurrentState = 0, ShowPredictedSubtraction = 1, ShowPredictedAddition = 2 }

/// <summary>Sets what the client expects of the blacksmith beside what the server has made of it.</summary>
public sealed partial class DebugPanel
{
    private const int MostHistoryLines = 21;

    /// <summary>
    /// Static, so the lines do not depend on a particular panel and can be added without one.
    /// </summary>
    private static readonly List<string> ResourceList = [];

    /// <summary>It takes the place of the list of screens.</summary>
    public static bool ShowResourceHistory { get; set; }

    public static void AddResourceHistory(GameModel gameModel, ResourceHistoryMode mode, int metal, int arcane, bool dontAddIfEqual)
    {
        // With 100 metal and 20 arcane in the purse, subtracting 30 and 5 writes those amounts in
        // red and predicts 70 and 15. The purse itself is not changed. For the current state, the
        // two parameters are ignored.
        var purse = gameModel.Ressources;
        string line = mode switch
        {
            ResourceHistoryMode.ShowPredictedAddition =>
                $"(+) {Amounts(metal, arcane)}".MakeGreen() + Prediction(purse.Metal + metal, purse.Arcane + arcane),
            ResourceHistoryMode.ShowPredictedSubtraction =>
                $"(-) {Amounts(metal, arcane)}".MakeRed() + Prediction(purse.Metal - metal, purse.Arcane - arcane),
            _ => Amounts(purse.Metal, purse.Arcane)
        };
        // Compares with the newest line only; the same text may stand further up.
        if (dontAddIfEqual && ResourceList.LastOrDefault() == line) return;
        // The oldest line goes before the new one comes, so there are at most 21.
        if (ResourceList.Count == MostHistoryLines) ResourceList.RemoveAt(0);
        ResourceList.Add(line);
    }

    private static string Prediction(long metal, long arcane) => $" -> <color=yellow>client prediction: {Amounts(metal, arcane)}</color>";

    private static string Amounts(long metal, long arcane) =>
        $"{ResourceLocaHelper.LocalizeMetal(metal, showZero: true)}, {ResourceLocaHelper.LocalizeArcane(arcane, showZero: true)}";

    private void OnResourcesChanged()
    {
        // The zeros are not used in this mode. Skipping equal lines keeps changes to other
        // resources from repeating the last entry.
        if (ShowResourceHistory) AddResourceHistory(GameModel!, ResourceHistoryMode.ShowCurrentState, 0, 0, dontAddIfEqual: true);
    }

    private void WriteResourceHistory()
    {
        _sb.Append("Resource History:");
        foreach (string line in ResourceList) _sb.Append('\n').Append(line);
        Flush(_screenInfoText);
    }
}
